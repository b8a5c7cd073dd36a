/*
 * Turns changes in three skill states of the component into animations. The slam and the face
 * share track 1, while the battery has track 2 and can run beside them.
 */
import { register } from "@/engine";
import { MimebossComponent } from "../components/MimebossComponent";
import { MonsterSp } from "./MonsterSp";

/** Animation of each state of the face on the road, and whether it repeats. */
const FACE: Readonly<Record<number, [name: string, loop: boolean]>> = {
  5: ["hit2", true],
  2: ["hit3", false],
  3: ["hit4", true],
  4: ["hit5", false],
};

export class Mimeboss extends MonsterSp {
  static {
    register(Mimeboss, "Mimeboss");
  }
  /**
   * Starts at 1, the state that leaves track 1 empty, so a resting slam triggers nothing.
   */
  private slam = 1;
  private face = 0;
  private battery = 0;

  protected override onInit(): void {
    super.onInit();
    this.slam = 1;
    this.face = this.battery = 0;
  }

  override update(dt = 0): void {
    super.update(dt);
    const mime = this.comp?.getCompoent(MimebossComponent);
    if (!mime || this.isLoad) return;
    // The slam goes first: a face change in the same update is not stored, so it still differs and
    // shows on the next one.
    if (mime.skill1State !== this.slam) {
      this.slam = mime.skill1State;
      if (this.slam === 1) this.sp.clearTrack(1);
      else if (this.slam === 2) this.sp.setAnimation(1, "pound", false);
    } else if (mime.skill2State !== this.face) {
      this.face = mime.skill2State;
      const animation = FACE[this.face];
      // Face state 2 plays hit3 once; a state without an entry, such as 0, empties the track.
      if (animation) this.sp.setAnimation(1, ...animation);
      else this.sp.clearTrack(1);
    }
    if (mime.skill3State === this.battery) return;
    this.battery = mime.skill3State;
    if (this.battery === 1) this.sp.setAnimation(2, "shoot2");
    else this.sp.setAnimation(2, "shoot3", false);
  }

  /** Only the flash shows a hit. */
  protected override onHit(): void {}
}
