/*
 * Drives the panel through which a player's own save and session switches are edited. At init it
 * collects the layout's nodes by name and ties them to the tables of buttons, toggles and
 * sections; at each showing it reads the switches' current values back into the toggles. Presses
 * of buttons and value toggles pass through clickBtn, which fetches the rights before it runs the
 * action. What is typed goes to addItem, jumpToStage or resetByCode, and the scroll list shows the
 * numbers to type there.
 */
import { EditBox, register, type SceneNode, Toggle } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { addEverything, addItem } from "./addItem";
import type { GmEntry } from "./GmPropInfo";
import { ALL_GUIDES, setGuides } from "./guides";
import { jumpToStage, unlockMaps } from "./jumpToStage";
import { panelButtons, panelToggles, sections } from "./panelActions";
import { RESETS, resetByCode } from "./resets";
import { say } from "./say";
import { twoNumbers } from "./twoNumbers";

/**
 * The gmViewType at which the panel hides btnNode and initData, shows btn_unlockLevel and
 * btn_addGold, and shrinks.
 */
const REDUCED = 2;
const NARROW = 840;
const UNIVERSAL_FRAGMENT = 10001;

/** Lets administrators change their own game. Each operation first asks whether they still may. */
export class GMView extends UIView {
  static {
    register(GMView, "GMView");
  }
  /** The layout's nodes by their names. */
  private readonly parts = new Map<string, SceneNode>();

  private get isReduced(): boolean {
    return wsconf().gmViewType === REDUCED;
  }

  /**
   * The name must belong to the layout, and onInit must have run: the assertion hides an undefined
   * that would fail only at its first use.
   */
  private part(name: string): SceneNode {
    return this.parts.get(name)!;
  }

  private toggle(name: string): Toggle {
    return this.part(name).need(Toggle);
  }

  protected override onInit(): void {
    // Of nodes that share a name the last one walked wins, so the names used here have to be
    // unique in the layout.
    this.view.walk((node) => this.parts.set(node.name, node));
    const presses: Record<string, () => unknown> = {
      btn_jumpLevel: this.jumpLevel,
      btn_addProp: this.clickFixProp,
      // Reads the box when the action runs, after the rights have arrived, not when the handler is
      // made.
      btn_addInitData: () => resetByCode(this.typed("initDataEditBox")),
      btn_unlockLevel: this.unlocklevelCall,
      btn_addGold: addEverything,
    };
    for (const group of Object.values(panelButtons))
      for (const [name, { press }] of Object.entries(group)) presses[name] = press;
    // Methods sit in the table unbound, so call hands them the view as this; the arrow functions
    // among them ignore it.
    for (const [name, press] of Object.entries(presses))
      this.onClick(this.part(name), () => this.clickBtn(() => press.call(this)));
    for (const group of Object.values(panelToggles))
      for (const [name, { get, set }] of Object.entries(group))
        this.onClick(this.part(name), () => {
          const toggle = this.toggle(name);
          // The tap has already changed the toggle. It goes back to the stored value until the
          // rights are confirmed: with a flag that is off, a tap leaves true, the toggle shows
          // false again, and only the action sets both flag and toggle to true. A refusal thus
          // leaves the toggle telling the truth.
          const isOn = toggle.isChecked;
          toggle.isChecked = get();
          this.clickBtn(() => {
            set(isOn);
            toggle.isChecked = isOn;
          });
        });
    // One handler serves all the sections, because resetToggle works out each group's visibility
    // afresh.
    for (const name of Object.keys(sections)) this.onClick(this.part(name), this.resetToggle);
    this.onClick(this.part("toggle_checkSkinId"), () => this.showList("toggle_checkSkinId"));
    this.onClick(this.part("toggle_checkinitData"), () => this.showList("toggle_checkinitData"));
    this.onClick(this.part("btn_close"), () => this.CloseView());
    const { isReduced } = this;
    for (const name of ["btnNode", "initData"]) this.part(name).active = !isReduced;
    for (const name of ["btn_unlockLevel", "btn_addGold"]) this.part(name).active = isReduced;
    if (isReduced) this.narrow();
  }

  private narrow(): void {
    const frame = this.part("bgFrame");
    // A frame 1000 wide has 160 to spare, so the close button moves 80 to the left: a centred
    // frame loses half of the difference on each side.
    const spare = frame.width - NARROW;
    frame.width = NARROW;
    this.part("btn_close").x -= spare / 2;
    this.part("tools").x = 0;
  }

  protected override onShow(): void {
    // Has to come before resetToggle, which writes this toggle back into isShowGameToggle and
    // would otherwise overwrite the remembered choice.
    this.toggle("toggle_gameSwitch").isChecked = GameManager.gmManager.isShowGameToggle;
    for (const group of Object.values(panelToggles))
      for (const [name, { get }] of Object.entries(group)) this.toggle(name).isChecked = get();
    this.resetToggle();
    this.showList("toggle_checkSkinId");
    if (!GameManager.userManager.isInGame) GameManager.userManager.checkDay();
  }

  protected override onClose(): void {
    // Clearing the save or the shop renews weaponShop; if it is empty when the panel closes, it is
    // filled here.
    const { shopManager, userManager, customManager } = GameManager;
    // The home screen below has looked after its shop and its map already.
    if (!userManager.UserWelfare.weaponShop.length) shopManager.initShop();
    vq.event.trigger(vq.event.events.SelectGameMode, customManager.curSelectMode);
  }

  /** Only who is an administrator at this moment may go on. */
  clickBtn(action: () => unknown): void {
    const { gmManager, ErrMgr } = GameManager;
    // The answer comes through a callback, possibly after the panel has closed, hence the isValid
    // test before the action touches any nodes.
    gmManager.fetchRights(() => {
      if (!gmManager.isAdministrator) ErrMgr.toastTip("暂无使用权限");
      else if (this.isValid) action();
    });
  }

  /**
   * Carries the section toggles over to their groups, and keeps the state of the game switch in
   * gmManager for the next showing.
   */
  resetToggle(): void {
    for (const [name, { group }] of Object.entries(sections))
      this.part(group).active = this.toggle(name).isChecked;
    GameManager.gmManager.isShowGameToggle = this.toggle("toggle_gameSwitch").isChecked;
  }

  private typed(name: string): string {
    return this.part(name).need(EditBox).string;
  }

  // ---- stages and items

  jumpLevel(): void {
    // The numbers become chapter and stage, so 3 and 2 ask for the second stage of chapter 3 in
    // the current mode. Unreadable text and a stage that doesn't exist get different messages.
    const place = twoNumbers(this.typed("levelEditBox"), "-", " ");
    if (!place) say("关卡输入有误");
    else if (jumpToStage(GameManager.customManager.curSelectMode, ...place)) say("跳关", place.join("-"));
    else say("关卡未解锁,无法操作");
  }

  clickFixProp(): void {
    const item = twoNumbers(this.typed("skinIdEditBox"), " ", "-");
    if (item) addItem(...item);
    else say("需要输入对应的Id和数量");
  }

  unlocklevelCall(): void {
    // Goes by way of jumpToStage, so the player's current stage moves to the end as well, not just
    // the limit.
    unlockMaps();
    setGuides(ALL_GUIDES, true);
    say("已完成");
  }

  // ---- the list of numbers

  /** One of two toggles chooses the list; while both are off it stays as it is. */
  private showList(chosen: "toggle_checkSkinId" | "toggle_checkinitData"): void {
    const other = chosen === "toggle_checkSkinId" ? "toggle_checkinitData" : "toggle_checkSkinId";
    // Switching the other off first keeps at most one of the two on, even when this tap has just
    // switched the chosen one off.
    this.toggle(other).isChecked = false;
    if (!this.toggle(chosen).isChecked) return;
    const entries = chosen === "toggle_checkSkinId" ? this.items() : this.resets();
    const list = this.part("propIDScrollView").need(ScrollSort);
    // The string is the name under which GmPropInfo registers itself; its init takes one of these
    // entries.
    list.initCreateByNode(this.part("gmPropInfo"), entries, "GmPropInfo");
  }

  private items(): GmEntry[] {
    const rows = GameManager.propManager.getAllPropData();
    // The reduced panel offers the first three rows of the table, whatever they are, and the row
    // with id 10001. It therefore depends on the table's order.
    const shown = this.isReduced
      ? [...rows.slice(0, 3), ...rows.filter(({ id }) => id === UNIVERSAL_FRAGMENT)]
      : rows;
    return shown.map(({ id, name }) => entry(id, name));
  }

  private resets(): GmEntry[] {
    return [...RESETS.values()].map(({ code, label }) => entry(code, label));
  }
}

/**
 * The name serves as a language key, for items and resets alike. Only the bare number is copied,
 * so that it can be pasted into an edit box: id 10001 gives "10001".
 */
function entry(id: number, name: string): GmEntry {
  const text = (key: string) => LanguageManager.instance.getText(key);
  const label = text("名称");
  return { tip: `id:    ${id}\n${label}:  ${text(name)}`, copyTip: String(id) };
}
