import { DESIGN_HEIGHT, engine, type Point } from "@/engine";
import { GameMode } from "@/game/services/gameData";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";

/** How far outside the picture monsters may start. */
const BAND = 200;

/** The ground stays at the lower edge; tall screens show more of the sky. */
const BOTTOM = DESIGN_HEIGHT / 2;
const top = () => engine.screen.height - BOTTOM;

const side = () => (engine.random() < 0.5 ? -1 : 1);

/** A random place just outside one quarter of the picture: 1 upper left, 2 upper right, 3 lower left, 4 lower right. */
function getRandomAnglePos(quadrant: number): Vec2 {
  const right = quadrant % 2 === 0 ? 1 : -1;
  const isHigh = quadrant <= 2;
  const w = engine.screen.width / 2;
  const h = isHigh ? top() : BOTTOM;
  const beyondHeight = engine.random() > 0.5;
  const x = beyondHeight ? randomNum(0, w) : randomNum(w, w + BAND);
  const y = beyondHeight ? randomNum(h, h + BAND) : randomNum(0, h);
  return new Vec2(right * x, isHigh ? y : -y);
}

/** Where a monster without a given place appears, by its row's `startPosType`. */
export function getStartPos(
  startPosType: number,
  type: MonsterType,
  octopus: Point,
  gameMode: GameMode,
  boxMonsterDir: number,
): Vec2 {
  const w = engine.screen.width / 2;
  const at = (x: number, y: number) => new Vec2(octopus.x + x, y);
  const around = (quadrant: number) => {
    const pos = getRandomAnglePos(quadrant);
    pos.x += octopus.x;
    return pos;
  };
  switch (startPosType) {
    case 1:
    case 2:
    case 3:
    case 4:
      return around(startPosType);
    case 5:
      return around(randomNum(1, gameMode === GameMode.LAND ? 2 : 4));
    case 6: {
      const fromRight = type === MonsterType.CARRIER && boxMonsterDir !== 2;
      return at((fromRight ? 1 : -1) * (w + BAND * engine.random()), octopus.y + 200);
    }
    case 8:
      return at(-w - BAND, octopus.y);
    case 9:
      return at(w + BAND, octopus.y);
    case 10:
      return at(0, top());
    case 11:
      return at(0, -BOTTOM);
    case 12:
      return at(side() * (w + BAND), octopus.y);
    case 13:
      return at(733.55, -238.354);
    case 14:
      return at(w + BAND, -BOTTOM + 220);
    case 15:
      return at(-w - BAND * engine.random() * side(), octopus.y + 200);
    case 16:
      return at(side() * (w + BAND), octopus.y - 30);
    default:
      return at(0, 0);
  }
}
