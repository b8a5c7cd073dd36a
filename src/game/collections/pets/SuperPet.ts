/*
 * Offers a pet for a number of watched videos, or for money where its pack is on sale. Each video
 * runs through watch and reward: the count is raised, the view is filled again from the saved
 * count, the extra reward is granted, and the pet is handed over once enough videos are counted.
 * The count lives in userManager, not in the view, so progress is kept when the pop-up closes.
 * fill can be called at any time to bring the display up to date.
 */
import { Button, Label, ProgressBar, register, type SceneNode, tween } from "@/engine";
import { buyPack, petCounter } from "@/game/rewards/gifts/buyPack";
import { moneyFields, type RewardEntry, showMoney } from "@/game/rewards/items/rewards";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import type { GiftRow } from "@/game/services/rows/shopRows";
import { comeIn, paintButton, paintEdge, popIn } from "@/ui";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { PetReward } from "./PetReward";
import { PetSkillShow } from "./PetSkillShow";
import { grantVideoReward, showVideoRewards } from "./videoRewards";

/**
 * Ties the view's name to its offer, which types _data[0].
 */
declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    superPet: [offer: { petId: number }];
  }
}

/**
 * For this pet the pack getter picks NAUTILUS_PACK, for any other PACK.
 */
const NAUTILUS = 10000005;
/** The gift packs that bring the pet at once, for money. There is a button for them where the table has them. */
const PACK = 110;
const NAUTILUS_PACK = 111;
/** The tick is seen before the pop-up covers it. */
const PAUSE = 0.5;
/** From one reward to the next. */
export const STEP_WIDTH = 127;

/** A pet that is won by watching, step by step; each video brings something besides. */
export class SuperPet extends UIView<"superPet"> {
  static {
    register(SuperPet, "SuperPet");
  }
  /**
   * 0 stands for no offer; onShow then stops before filling anything.
   */
  private petId = 0;
  private frame!: SceneNode;
  /** The tick is on show. */
  private isStamping = false;

  protected override onInit(): void {
    this.frame = this.view.get("bgFrame");
    this.onClick(this.frame.get("btnLayout/btn_get"), this.watch);
    this.onClick(this.frame.get("btnLayout/btn_pay"), this.pay);
    this.onClick(this.frame.get("btn_close"), () => this.CloseView());
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { superPet: "1" });
    this.petId = this._data[0]?.petId ?? 0;
    if (!this.petId) return;
    this.skillShow.init(this.petId);
    this.fill();
    comeIn(this.frame.get("tank"), 1, { x: -90 });
    // Collected after fill, which prepares the reward cells. The prize comes last, so its entrance
    // has the largest number.
    const cells = [...this.frame.get("reward").children, this.frame.get("prize")];
    for (const [i, cell] of cells.entries()) popIn(cell, 0.15 + 0.05 * i);
  }

  private get skillShow(): PetSkillShow {
    return this.frame.get("tank/skillShow").need(PetSkillShow);
  }

  private get row() {
    return GameManager.petManager.petConf.get(this.petId);
  }

  /**
   * Undefined when the pack is not for sale; this hides the pay button and makes pay do nothing.
   */
  private get pack(): GiftRow | undefined {
    const { giftMgr } = GameManager;
    const id = this.petId === NAUTILUS ? NAUTILUS_PACK : PACK;
    return giftMgr.isForSale(id) ? giftMgr.giftConf.get(id) : undefined;
  }

  private fill(): void {
    const { frame, row, petId } = this;
    if (!row) return;
    // Read anew on each fill, so a call after a video shows the raised count.
    const watched = GameManager.userManager.getPetVideoTime(petId);
    const needed = row.unlock.videoAd ?? 0;
    const write = (path: string, text: string) => {
      frame.get(path).need(Label).string = text;
    };
    write("petName/txt", row.name);
    write("skill_explain/lbl_explain", row.detailDes ?? row.des);
    write("getCondition/conditionCount", `×${needed}`);
    write("btnLayout/btn_get/row/lbl_curGetCount", `(${watched}/${needed})`);
    const rewards = row.adReward ?? [];
    showVideoRewards(frame.get("reward"), rewards, watched);
    this.LoadImage(frame.get("prize/pet"), `texture/pet/${petId}`);
    this.moveTrack(watched);
    this.showButtons();
  }

  /** The line reaches from what has been earned to the next reward. */
  private moveTrack(watched: number): void {
    const track = this.frame.get("track");
    const bar = track.need(ProgressBar);
    // Starting from the present progress lets the line go on smoothly, even when an earlier move
    // was cut short.
    const from = bar.progress;
    // After 2 videos the line is 2 * 127 + 14 = 268 long, divided by the track's width; it stops
    // at the full track.
    const to = Math.min(1, (watched * STEP_WIDTH + 14) / track.width);
    track.stopActions();
    tween(track)
      .each(0.4, (share) => {
        bar.progress = from + (to - from) * share;
      })
      .start();
  }

  private showButtons(): void {
    const { petManager } = GameManager;
    // An answer of 0 already means owned; a negative one means not owned.
    const isOwn = petManager.petIsOwn(this.petId) >= 0;
    const isEarned = petManager.isBuyPetByVideo(this.petId) > 0;
    const get = this.frame.get("btnLayout/btn_get");
    const pay = this.frame.get("btnLayout/btn_pay");
    // The pay button needs a pack and a pet not yet owned. Beside it the other button is narrower
    // and its text smaller.
    pay.active = Boolean(this.pack) && !isOwn;
    get.width = pay.active ? 320 : 380;
    get.need(Button).interactable = !isOwn;
    const row = get.get("row");
    row.scale = pay.active ? 0.82 : 1;
    row.get("icon").active = !isEarned;
    row.get("lbl_curGetCount").active = !isOwn;
    row.get("txt").need(Label).string = isOwn ? "已获得" : "领取";
    // Owned comes before earned: grey for a pet the player has, green for one ready to be taken,
    // purple while videos are still needed.
    const hue = isOwn ? "grey" : isEarned ? "green" : "purple";
    paintButton(get, hue, { kind: "l", textName: "row/txt" });
    paintEdge(row.get("lbl_curGetCount"), hue);
  }

  // ---- by watching

  private watch(): void {
    // Between the stamp and the reward's pop-up no further video may start.
    if (this.isStamping) return;
    const { petId } = this;
    const { petManager } = GameManager;
    // Enough videos are counted already, so the pet is taken without another one.
    if (petManager.isBuyPetByVideo(petId)) {
      petManager.buyPet(petId);
      this.showButtons();
    } else vq.adMgr.playRewardVideo("videoGetPet", `${petId}${videoSuffix()}`, () => this.reward(petId));
  }

  /** The video may end after the pop-up has gone: it counts all the same. */
  private reward(petId: number): void {
    const { petManager, userManager } = GameManager;
    // The answer is the new total: after the first video it is 1, and the cell and reward at index
    // 0 belong to it.
    const watched = userManager.addPetVideoTime(petId);
    const isShown = !this.isLeaving;
    if (isShown) {
      // The cell is painted as received before its tick is stamped.
      this.fill();
      this.frame.get("reward").children[watched - 1]?.need(PetReward).stamp();
    }
    // Looked up by the petId passed in, since the view may be gone by now.
    const extra = petManager.petConf.get(petId)?.adReward?.[watched - 1];
    const granted = extra ? grantVideoReward(extra, "superPet_video") : [];
    // The video that completes the count skips the pause: rewards, pet and event follow at once
    // and the view closes.
    if (petManager.isBuyPetByVideo(petId)) {
      celebrate(granted);
      petManager.buyPet(petId);
      vq.event.trigger(vq.event.events.UPDATE_PET_PROPERTY);
      if (isShown) this.CloseView();
    } else if (isShown) {
      // Held for PAUSE seconds, during which watch ignores touches.
      this.isStamping = true;
      this.scheduleOnce(() => {
        this.isStamping = false;
        celebrate(granted);
      }, PAUSE);
    } else celebrate(granted);
  }

  // ---- for money

  private pay(): void {
    const { pack } = this;
    if (pack) buyPack(pack, petCounter, () => this.CloseView());
  }
}

/**
 * Shows each granted entry by itself. A type listed in moneyFields is passed as an amount under
 * that field's name; any other entry is shown as a skin by its id. Confirming resumes the music.
 */
function celebrate(granted: RewardEntry[]): void {
  const confirm = () => GameManager.AudioMgr.resumeBGM();
  for (const { type, id, count } of granted) {
    const field = moneyFields[type];
    showMoney(field ? { [field]: count, confirm } : { skinId: id, confirm });
  }
}
