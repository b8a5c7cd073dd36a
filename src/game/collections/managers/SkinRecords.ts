/*
 * Keeps the player's head and tentacle skins as tuples in two arrays of UserLevel, with reading,
 * granting, wearing and cleaning built on them. A read turns a tuple into a separate record, so a
 * change to it counts after write has put it back, and goes out with save. Wear flags are set
 * straight on the stored tuples instead. Since read also runs cleanSkin, which may replace both
 * arrays, an array taken from list must not be kept across a read. A used-up trial skin comes off
 * when checkSkinsWearStatus runs after reduceSkinTry.
 */
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { SkinRecord, SkinTuple } from "@/game/services/records/UserLevel";
import { vq } from "@/vq/scripts/vq";
import { isEmpty, newSkin, toRecord, toTuple } from "./skinTuples";

/**
 * These are compared with what getMCStatus answers, and getAllWearSkins uses kind - 1 as an array
 * index, so the values 1 and 2 matter.
 */
export const HEAD = 1;
export const CLAW = 2;
/** The skin whose ended trial is offered again. */
const DOG_SKIN = 10002;

/** What the player has of each costume, and which are worn. */
export abstract class SkinRecords {
  /**
   * Hands out the stored array itself, not a copy, so writing to it changes the player's data. Any
   * other kind gets a new empty array, in which nothing is ever found.
   */
  protected list(kind: number): SkinTuple[] {
    const { UserLevel } = GameManager.userManager;
    if (kind === HEAD) return UserLevel.headSkinsArr;
    return kind === CLAW ? UserLevel.clawSkinsArr : [];
  }

  protected save(): void {
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
  }

  protected kindOf(id: number): number {
    return GameManager.propManager.getMCStatus(id);
  }

  // Reading

  /** Kind 1 for head skins, 2 for tentacle skins. */
  getSkinData(id: number, kind: number): SkinRecord | undefined {
    // The first tuple with the id wins. The record is a new object; changing it leaves the tuple
    // as it was.
    const tuple = this.list(kind).find((one) => one[0] === id);
    return tuple && toRecord(tuple);
  }

  /**
   * Answers a record even for a skin the player has nothing of: a blank one that is not put in the
   * list.
   */
  protected read(id: number, kind: number): SkinRecord {
    const skin = this.getSkinData(id, kind) ?? newSkin(id);
    // An owned skin has at least level 1. This is set on the record alone and is stored only if a
    // caller writes it back.
    if (skin.isOwn && !skin.level) skin.level = 1;
    // Cleaning may drop the tuple just read, but the record is separate and stays usable.
    this.cleanSkin();
    return skin;
  }

  /** Whichever kind the skin is of. */
  getSkin(id: number): SkinRecord {
    return this.read(id, this.kindOf(id));
  }

  getHeadSkinData(id: number): SkinRecord {
    return this.read(id, HEAD);
  }

  getClawSkinData(id: number): SkinRecord {
    return this.read(id, CLAW);
  }

  isCanUseHeadSkin(id: number): boolean {
    // A trial use is enough to wear a skin; owning it is not required.
    const skin = this.getHeadSkinData(id);
    return skin.isOwn || skin.times > 0;
  }

  isCanUserClawSkin(id: number): boolean {
    const skin = this.getClawSkinData(id);
    return skin.isOwn || skin.times > 0;
  }

  getIsOwnHeadSkin(id: number): boolean {
    return this.getHeadSkinData(id).isOwn;
  }

  getIsOwnClawSkin(id: number): boolean {
    return this.getClawSkinData(id).isOwn;
  }

  getIsWearHeadSkin(id: number): boolean {
    return this.getHeadSkinData(id).isWear;
  }

  getIsWearClawSkin(id: number): boolean {
    return this.getClawSkinData(id).isWear;
  }

  getHeadSkinTryCount(id: number): number {
    return this.getHeadSkinData(id).times;
  }

  getClawSkinTryCount(id: number): number {
    return this.getClawSkinData(id).times;
  }

  getHeadSkinDebris(id: number): number {
    return this.getHeadSkinData(id).debrisCount;
  }

  getClawSkinDebris(id: number): number {
    return this.getClawSkinData(id).debrisCount;
  }

  getHeadAdCount(id: number): number {
    return this.getHeadSkinData(id).adCount;
  }

  getClawAdCount(id: number): number {
    return this.getClawSkinData(id).adCount;
  }

  /** -1 when the octopus wears its own head. */
  getCurWearHeadSkin(): number {
    return this.list(HEAD).find((skin) => skin[3])?.[0] ?? -1;
  }

  getAllWearSkins(): number[] {
    // worn[0] holds the ids of the worn head skins and worn[1] those of the tentacle skins.
    const worn = [HEAD, CLAW].map((kind) =>
      this.list(kind)
        .filter((skin) => skin[3])
        .map(([id]) => id),
    );
    const rows = GameManager.propManager.getAllPropData();
    // Walking the prop table gives the result the table's order and leaves out worn ids that have
    // no row. An id of another kind finds no list in worn and is dropped by the ?. operator.
    return rows.map((row) => row.id).filter((id) => worn[this.kindOf(id) - 1]?.includes(id));
  }

  // Changing

  /** Grants a head skin, trial uses or fragments. Ownership is never taken away. */
  setHeadSkin(id: number, times = 0, debris = 0, own = false): void {
    const write = this.change(this.getHeadSkinData(id), times, debris, own);
    // Goes out on each call, even when no fragments are added. setClawSkin triggers no such event.
    vq.event.trigger(vq.event.events.GainSkinDebris, id);
    this.store(write, HEAD);
  }

  setClawSkin(id: number, times = 0, debris = 0, own = false): void {
    this.store(this.change(this.getClawSkinData(id), times, debris, own), CLAW);
  }

  /** Whichever kind the skin is of. */
  setSkin(id: number, times = 0, debris = 0, own = false): void {
    // Anything that is not a tentacle skin is treated as a head skin.
    if (this.kindOf(id) === CLAW) this.setClawSkin(id, times, debris, own);
    else this.setHeadSkin(id, times, debris, own);
  }

  /**
   * Times and debris are amounts to add, not new totals: 3 uses with times -1 become 2. There is
   * no lower limit here, so callers check before they take something away.
   */
  private change(skin: SkinRecord, times: number, debris: number, own: boolean): SkinRecord {
    // Runs just when ownership goes from false to true, so granting an owned skin again reports
    // nothing.
    if (own && !skin.isOwn) {
      const { id } = skin;
      skin.isOwn = true;
      skin.level ||= 1;
      const player = GameManager.userManager.isNewDayUser ? "newplayer" : "oldplayer";
      vq.adMgr.dotSendEvent("Ownskin", { [id]: "1" });
      vq.adMgr.track("Ownskin", { [player]: id });
      vq.adMgr.track("Ownskin", { totalplayer: id });
    }
    skin.times += times;
    skin.debrisCount += debris;
    return skin;
  }

  private store(skin: SkinRecord, kind: number): void {
    // A grant of nothing for an unknown skin adds no row. An existing row is overwritten even with
    // an empty record, so that its last use or fragment really goes; cleanSkin then drops it.
    if (!isEmpty(skin) || this.getSkinData(skin.id, kind)) {
      this.write(skin, kind);
      this.save();
    }
    this.cleanSkin();
  }

  protected write(skin: SkinRecord, kind: number): void {
    const list = this.list(kind);
    const index = list.findIndex(([id]) => id === skin.id);
    // Replaces the tuple in place, or appends it: with 3 tuples and no match, index is -1 and the
    // new one goes to position 3.
    list[index < 0 ? list.length : index] = toTuple(skin);
  }

  /**
   * Changes the list in memory without calling save, unlike setHeadSkin; the caller has to see to
   * saving.
   */
  saveHeadSkinData(skin: SkinRecord): void {
    this.write(skin, HEAD);
  }

  saveClawSkinData(skin: SkinRecord): void {
    this.write(skin, CLAW);
  }

  addHeadAdCount(id: number): number {
    return this.addAdCount(this.getHeadSkinData(id), HEAD);
  }

  addClawAdCount(id: number): number {
    return this.addAdCount(this.getClawSkinData(id), CLAW);
  }

  /** Whichever kind the skin is of. */
  addSkinAdCount(id: number): number {
    return this.kindOf(id) === CLAW ? this.addClawAdCount(id) : this.addHeadAdCount(id);
  }

  private addAdCount(skin: SkinRecord, kind: number): number {
    // The record is a copy, so the raised count has to be written back. It also keeps a skin that
    // has nothing else from being cleaned away.
    skin.adCount++;
    this.write(skin, kind);
    this.save();
    return skin.adCount;
  }

  /** Drops the records that say nothing any more. */
  cleanSkin(): void {
    const { UserLevel } = GameManager.userManager;
    const hasContent = (tuple: SkinTuple) => !isEmpty(toRecord(tuple));
    // Each read comes through here, so without this early return each read would also save.
    if (UserLevel.headSkinsArr.every(hasContent) && UserLevel.clawSkinsArr.every(hasContent)) return;
    // New arrays take the place of the old ones; loops over the old ones are not disturbed.
    UserLevel.headSkinsArr = UserLevel.headSkinsArr.filter(hasContent);
    UserLevel.clawSkinsArr = UserLevel.clawSkinsArr.filter(hasContent);
    this.save();
  }

  // Wearing

  wearHeadSkinById(id: number, wear: boolean): void {
    // Passing over all head skins keeps at most one worn. With wear false all of them come off,
    // whatever the id.
    for (const skin of this.list(HEAD)) skin[3] = wear && skin[0] === id;
    this.save();
  }

  /** One skin a tentacle; those of other tentacles stay on. */
  wearClawSkinById(id: number, wear: boolean): void {
    const clawOf = (skinId: number) => GameManager.propManager.getPropCfgById(skinId)?.clawId;
    for (const skin of this.list(CLAW)) {
      // Skins with another clawId keep their flag. Among those sharing one, the chosen skin goes
      // on and the rest come off, or all come off when wear is false.
      if (clawOf(skin[0]) === clawOf(id)) skin[3] = wear && skin[0] === id;
    }
    this.save();
  }

  /** After a stage: skins that are worn on trial have one use less. */
  reduceSkinTry(): void {
    // The ids are a list of their own, so setSkin may replace the stored arrays during the loop.
    for (const id of this.getAllWearSkins()) {
      const skin = this.getSkin(id);
      // Owned skins use up no trials, and the check on times keeps the count from going below
      // zero.
      if (skin.isOwn || skin.times <= 0) continue;
      this.setSkin(id, -1);
      // The record was read before setSkin and still has the old count, so 1 means that the last
      // use has just gone.
      if (id === DOG_SKIN && skin.times === 1 && GameManager.ws.wsconf.isOpenAgainSkinTip)
        GameManager.variableManager.againSkinTipId = id;
    }
  }

  /** Takes off what is neither owned nor on trial any more. */
  checkSkinsWearStatus(): void {
    for (const id of this.getAllWearSkins()) {
      const kind = this.kindOf(id);
      const skin = this.read(id, kind);
      // A trial skin with 0 uses left is still stored because its wear flag counts as content.
      // Once the flag is off, the next cleaning can drop it.
      if (skin.isOwn || skin.times > 0) continue;
      if (kind === HEAD) this.wearHeadSkinById(id, false);
      else this.wearClawSkinById(id, false);
    }
  }
}
