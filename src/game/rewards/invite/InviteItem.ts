/*
 * Draws one place of the invitation list and answers its button. InviteView calls initAutorize and
 * then refresh for a cell; refresh stores the row, the guest and the index, and the drawing
 * methods read those fields. A place is free, ready or claimed, as the number of guests and the
 * save's record decide. The button shares a card or claims, and a claim ends by triggering
 * REFRESHEN_INVITE_PLAYER, on which InviteView fills the list again.
 */
import { Label, register, Sprite } from "@/engine";
import { fixCurrency } from "@/game/services/fixCurrency";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { InviteRow } from "@/game/services/rows/lobbyRows";
import { stageTag } from "@/game/services/stageTag";
import { INVITE_TYPE } from "@/platform/platformTypes";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { popIn } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { moneyFields, NO_MONEY, showMoney } from "../items/rewards";
import type { Guest } from "./InviteManager";
import { shareCard } from "./shareCard";

const { INVITE_GIFT } = INVITE_TYPE;
const FACE: [number, number] = [80, 80];
const SIGN: [number, number] = [56, 56];

const looks = {
  ready: { button: "green", words: "lab_1" },
  claimed: { button: "gray", words: "lab_0" },
  free: { button: "yellow", words: "lab_2" },
};

/** One place for friends, with its reward. */
export class InviteItem extends Component {
  static {
    register(InviteItem, "InviteItem");
  }
  private cfg!: InviteRow;
  private playerData: Guest | undefined;
  private curIndex = 0;

  /** The button asks the host for the player before it does anything. */
  initAutorize(): void {
    const button = this.node.get("btn_invite");
    // InviteView calls this at every fill, so a cell that already has the component keeps it, with
    // its one handler.
    if (!button.getComponent(VorrelAuthorizeButton))
      button.addComponent(VorrelAuthorizeButton).init((isIn) => this.onInvite(isIn), vq.ui.views.invite);
  }

  refresh(cfg: InviteRow, friend: Guest | undefined, index: number): void {
    // Must be worked out before playerData is overwritten: the head pops in only when a place that
    // had no guest gets one.
    const isNew = friend && !this.playerData;
    this.cfg = cfg;
    this.playerData = friend;
    this.curIndex = index;
    this.node.get("lab_des").need(Label).string = cfg.num;
    this.showState();
    this.showHead();
    this.showReward();
    const head = this.node.get("head_icon");
    // The second argument grows with the index, so place 0 gets 0.2 and place 3 gets 0.44.
    if (isNew) popIn(head, 0.2 + 0.08 * index);
  }

  private get guests(): number {
    return GameManager.inviteManager.inviteUsersList.length;
  }

  private get isClaimed(): boolean {
    // The record is kept by position in the list, so reordering the invite rows would attach old
    // claims to other rewards.
    return GameManager.userManager.getInviteRecStatus(INVITE_GIFT, this.curIndex) === 1;
  }

  /** The first reward; where there are several, the pet gives way once it is owned. */
  private get rewardData(): InviteRow["reward"][number] {
    const [first, second] = this.cfg.reward;
    // A negative result from petIsOwn counts as not owned. With a pet and coins in the row, the
    // pet is offered until it is owned and the coins from then on.
    const isWanted = first!.type === PROPTYPE.PET && GameManager.petManager.petIsOwn(first!.id ?? 0) < 0;
    return !second || isWanted ? first! : second;
  }

  // ---- drawing

  private showState(): void {
    const { node, guests, cfg } = this;
    const state = guests < cfg.num ? "free" : this.isClaimed ? "claimed" : "ready";
    const { button, words } = looks[state];
    for (const part of ["place", "number"])
      node.get(part).need(Sprite).picture = `res/screen/invite/${part}-${state}`;
    node.get("glow").active = state === "ready";
    // The count replaces the label only on a place that shows a guest but is not full yet: 4
    // guests for a row of 5 read "4/5".
    const isCounting = state === "free" && Boolean(this.playerData);
    const label = node.get("btn_invite/lab");
    const count = node.get("btn_invite/num");
    label.active = !isCounting;
    count.active = isCounting;
    count.need(Label).string = `${Math.min(cfg.num, guests)}/${cfg.num}`;
    this.LoadImage(label, `texture/invite/${words}`);
    this.LoadImage(node.get("btn_invite"), `texture/invite/btn_${button}`);
  }

  private showHead(): void {
    const { playerData } = this;
    const icon = this.node.get("head_icon/icon");
    // A guest without an avatar gets the inviteHead picture, still at the size of a face; only the
    // "add" sign is smaller.
    icon.need(Sprite).box = playerData ? FACE : SIGN;
    if (playerData?.avatarUrl) this.LoadRemoteImg(icon, playerData.avatarUrl);
    else this.LoadImage(icon, `texture/invite/${playerData ? "inviteHead" : "add"}`);
  }

  private showReward(): void {
    const { propManager } = GameManager;
    const { type, id = 0, count } = this.rewardData;
    const isPet = type === PROPTYPE.PET;
    const picture = isPet
      ? `texture/pet/${id}`
      : propManager.propImgPath(propManager.getPropCfg(type)?.id ?? 0);
    this.LoadImage(this.node.get("reward/icon"), picture);
    this.node.get("reward/count").need(Label).string = isPet ? "" : `x${count}`;
  }

  // ---- the button

  onInvite(isAuthorised: boolean): void {
    GameManager.AudioMgr.addClickEffect();
    // The order matters: claim is reached only when authorisation was given, enough guests have
    // come and nothing is recorded for this place.
    if (!isAuthorised) vq.ui.UImodel.showToast("需要授权才可以邀请好友");
    else if (this.guests < this.cfg.num) shareCard(this);
    else if (this.isClaimed) vq.ui.UImodel.showToast("该奖励已领取");
    else this.claim();
  }

  private claim(): void {
    const { type, id: petId = 0, count } = this.rewardData;
    if (type === PROPTYPE.PET) {
      const confirm = () => {
        // The pet is granted when the getPet view calls this, not when it opens, so the record is
        // read again and a second call grants nothing.
        if (this.isClaimed) return;
        GameManager.userManager.pushPet(petId);
        this.claimed();
      };
      vq.ui.open(vq.ui.views.getPet, { ...NO_MONEY, petId, confirm });
      return;
    }
    const field = moneyFields[type as PROPTYPE];
    // A type without a money field is neither granted nor recorded.
    if (!field) return;
    fixCurrency(type, count, "other", stageTag("invite"));
    this.claimed();
    showMoney({ [field]: count });
  }

  private claimed(): void {
    // Recorded before the event is triggered, because the redraw reads isClaimed to choose the
    // picture and button.
    GameManager.userManager.setInviteRecStatus(INVITE_GIFT, this.curIndex);
    vq.ui.UImodel.showToast("领取成功");
    vq.adMgr.dotSendEvent("getInviteReward", { [this.curIndex]: "1" });
    vq.event.trigger(vq.event.events.REFRESHEN_INVITE_PLAYER);
  }
}
