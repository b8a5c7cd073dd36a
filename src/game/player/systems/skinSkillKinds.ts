import type { ComponentType } from "@/game/battle/ecs";
import { SkinSkillType } from "@/game/services/gameData";
import { DirBulletComponent } from "../components/DirBulletComponent";
import { LasingComponent } from "../components/LasingComponent";
import { MeleeAtkRateComponent } from "../components/MeleeAtkRateComponent";
import { RangeAtkSpeedComponent } from "../components/RangeAtkSpeedComponent";
import { ScopeRepelComponent } from "../components/ScopeRepelComponent";
import { ShieldComponent } from "../components/ShieldComponent";
import { ShotBlastComponent } from "../components/ShotBlastComponent";
import { SkinAddSpeedComponent } from "../components/SkinAddSpeedComponent";
import type { SkinSkillComponent } from "../components/SkinSkillComponent";
import { SkyDownMissileComponent } from "../components/SkyDownMissileComponent";
import { TrackDecBulletComponent } from "../components/TrackDecBulletComponent";
import { TrackShellsComponent } from "../components/TrackShellsComponent";

/** The record of each kind of head-skin skill. */
export const skinSkillKinds: Readonly<Record<SkinSkillType, ComponentType<SkinSkillComponent>>> = {
  [SkinSkillType.Shield]: ShieldComponent,
  [SkinSkillType.ScopeRepel]: ScopeRepelComponent,
  [SkinSkillType.Lasing]: LasingComponent,
  [SkinSkillType.TrackDecBullet]: TrackDecBulletComponent,
  [SkinSkillType.DirBullet]: DirBulletComponent,
  [SkinSkillType.MeleeAtkRate]: MeleeAtkRateComponent,
  [SkinSkillType.TrackShells]: TrackShellsComponent,
  [SkinSkillType.RangeAtkSpeed]: RangeAtkSpeedComponent,
  [SkinSkillType.MoveSpeed]: SkinAddSpeedComponent,
  [SkinSkillType.ActiveShiled]: ShieldComponent,
  [SkinSkillType.ShotBlast]: ShotBlastComponent,
  [SkinSkillType.SkyDownMissile]: SkyDownMissileComponent,
};
