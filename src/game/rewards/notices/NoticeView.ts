/*
 * Shows the operators' announcements, one page for each tab, out of `vq.common.noticeData`. A tap
 * on a tab sets `curType`, and `showPage` then either fills the page or shows the empty state.
 * There is a single page node, refilled for each tab, so whatever one announcement sets, the next
 * has to set again or hide. Text, small pictures and a large picture are each optional, and the
 * widths follow from whether the large one is there. Closing the view leads on to an update
 * prompt, the daily sign-in or a skin tip.
 */
import {
  copyNode,
  Label,
  RichText,
  register,
  type SceneNode,
  ScrollView,
  Sprite,
  type Toggle,
  tween,
} from "@/engine";
import { closeBeside } from "@/game/lobby/dialogs/closeBeside";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { fillAdButton } from "@/game/lobby/fillAdButton";
import { GameManager } from "@/game/services/GameManager";
import { Native_Index } from "@/vq/scripts/nativeAds";
import type { NoticeIcon, NoticePage, NoticePicture } from "@/vq/scripts/remoteRecords";
import { UIView } from "@/vq/scripts/UIView";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";
import { vq } from "@/vq/scripts/vq";
import { NoticeIconCell } from "./NoticeIconCell";
import { CELL, COLUMN, PICTURE, SHEET } from "./noticePlaces";

/**
 * The values are the numbers in the names `toggle1` to `toggle4` and the keys into `noticeData`,
 * so a new entry in the middle would shift the pages behind the tabs.
 */
export enum NoticeType {
  NONE,
  NEW_NOTICE,
  HISTORY_NOTICE,
  NEW_CONTENT,
  QUESTION,
}

/** How far a page comes from aside. */
const STEP = 40;

/** The announcements of the operators, a page for each tab. */
export class NoticeView extends UIView {
  static {
    register(NoticeView, "NoticeView");
  }
  /**
   * The sides and the bottom are those of the frame in the layout: 1214 / 2 = 607 and -55 - 556 /
   * 2 = -333. The top lies above the frame's own edge at 223 to take in the tabs at y 250.
   */
  protected override readonly clear = { left: -607, right: 607, bottom: -333, top: 285 };
  override exports = sideAds(538, 250);
  private curType = NoticeType.NEW_NOTICE;
  private page!: SceneNode;
  private list!: SceneNode;
  private big!: SceneNode;
  private goal: NoticePicture["sceneName"];

  protected override onInit(): void {
    const { view } = this;
    this.page = view.get("frame/page");
    this.list = this.page.get("list");
    this.big = this.page.get("bigIcon");
    for (const toggle of view.get("toggles").children) this.onClick(toggle, this.choose);
    this.onClick(view.get("btn_close"), this.closeView);
    this.onClick(this.big.get("btnForward"), this.goForward);
    closeBeside(this, this.closeView, "back");
    const card = view.get("nativeAd");
    const { event } = vq;
    event.add(event.events.ShowNativeAd, this, (type: number) => {
      if (type !== Native_Index.Native_Notice) return;
      fillAdButton(card);
      vq.adMgr.vorrelTrack("NoticeNative");
    });
    event.add(event.events.closeGameAd, this, () => {
      card.active = false;
    });
  }

  protected override onShow(): void {
    vq.adMgr.dotSendEvent("showView_", { notiveView: "1" });
    vq.adMgr.vorrelTrack("showNoticeView");
    this.showPage();
  }

  private choose({ node }: Toggle): void {
    const type = Number(node.name.slice("toggle".length));
    const { page } = this;
    // A quick second tap would otherwise leave two tweens moving the page at once.
    page.stopActions();
    // `curType` still holds the old tab here, so a tab further right brings its page in from the
    // right; it must be changed only after this.
    Object.assign(page, { x: type > this.curType ? STEP : -STEP, opacity: 0 });
    tween(page).to(0.15, { x: 0, opacity: 255 }, "quadOut").start();
    this.curType = type;
    this.showPage();
  }

  private showPage(): void {
    const notice = vq.common.noticeData?.[this.curType];
    this.page.active = Boolean(notice);
    this.view.get("frame/empty").active = !notice;
    if (notice) this.fillPage(notice);
  }

  private fillPage({ title, content, iconList, bigIcon }: NoticePage): void {
    const { list } = this;
    const icons = Array.isArray(iconList) ? iconList : [];
    // With only a large picture the list is hidden and the picture moves to the middle.
    const isWritten = Boolean(title || content || icons.length);
    list.active = isWritten;
    this.fit(bigIcon ? COLUMN : SHEET);
    const lines = list.get("view/content");
    const head = lines.get("title");
    head.active = Boolean(title);
    head.get("txt").need(Label).string = title ?? "";
    const body = lines.get("content");
    body.active = Boolean(content);
    body.need(RichText).string = content ?? "";
    this.showIcons(lines.get("iconList"), icons);
    this.showBig(bigIcon, isWritten);
    list.need(ScrollView).scrollToTop();
  }

  /** Beside a large picture there is half the room. */
  private fit({ x, width }: typeof COLUMN): void {
    const { list } = this;
    const lines = list.get("view/content");
    list.x = x;
    for (const node of [list, list.get("view"), lines, lines.get("title")]) node.width = width;
    // The same margins as in the layout's first build: a sheet of 1120 gives the title 1080 and
    // wraps the text at 1112.
    lines.get("title/txt").width = width - 40;
    lines.get("content").need(RichText).maxWidth = width - 8;
  }

  /** The area is as high as its pictures reach, wherever the operators have put them. */
  private showIcons(area: SceneNode, icons: NoticeIcon[]): void {
    area.active = icons.length > 0;
    for (const [i, icon] of icons.entries()) {
      // The first cell comes from the layout and serves as the pattern. Cells are kept from page
      // to page, and those beyond the current number are hidden below.
      if (!area.children[i]) area.addChild(copyNode(area.children[0]!));
      area.children[i]!.need(NoticeIconCell).init(icon, i);
    }
    for (const [i, cell] of area.children.entries()) cell.active = i < icons.length;
    // Must follow `init`, which sets y. For pictures at 0 and -200 the top is 84 and the low -324,
    // so the area is 408 high with its anchor at 324 / 408, about 0.79. That keeps the origin
    // where the operators' positions count from.
    const heights = area.children.slice(0, icons.length).map(({ y }) => y);
    const top = Math.max(...heights) + CELL.above;
    const low = Math.min(...heights) - CELL.below;
    // Without pictures, `Math.max` and `Math.min` of nothing gave infinite values, which must not
    // reach the node.
    if (!icons.length) return;
    area.height = top - low;
    area.anchorY = -low / area.height;
  }

  private showBig(bigIcon: NoticePicture | undefined, hasText: boolean): void {
    const { big } = this;
    big.active = Boolean(bigIcon);
    if (!bigIcon) return;
    big.x = hasText ? PICTURE.x : 0;
    const picture = big.get("window/icon");
    // Takes away the last page's picture; the placeholder stands in its full-sized frame until the
    // new one has loaded.
    picture.need(Sprite).picture = "";
    const blank = big.get("window/blank");
    blank.active = true;
    this.frameBig(PICTURE);
    this.LoadRemoteImg(picture, bigIcon.icon, () => {
      // A picture without a width leaves the placeholder standing.
      if (!picture.width) return;
      blank.active = false;
      this.frameBig(picture);
    });
    this.goal = bigIcon.sceneName;
    const button = big.get("btnForward");
    button.active = Boolean(this.goal);
    button.get("txt").need(Label).string = bigIcon.btndesc || "立即前往";
    if (bigIcon.btnPath) this.LoadImage(button, bigIcon.btnPath);
  }

  /** The frame closes round the picture, whatever its shape. */
  private frameBig({ width, height }: { width: number; height: number }): void {
    // At the full height of 452 the button lands at 20 - 226 = -206, its place in the layout; a
    // lower picture lifts it along with the frame's edge.
    this.big.get("window").setSize(width, height);
    this.big.get("border").setSize(width + 14, height + 18);
    this.big.get("btnForward").y = 20 - height / 2;
  }

  private goForward(): void {
    const { views } = vq.ui;
    // The goal comes with the announcement's data, so it has to be one of the views' own keys; an
    // unknown name or an inherited one such as `toString` opens nothing.
    if (!this.goal || this.goal === "viewPath" || !Object.hasOwn(views, this.goal)) return;
    vq.ui.openUI(views[this.goal as keyof ViewConfig]);
  }

  private closeView(): void {
    if (this.isLeaving) return;
    const { event, ui, common, sys } = vq;
    // Only the first case that holds is followed: an outdated client is asked to update before any
    // sign-in is offered.
    if (sys.VERSIONC < common.ActivitySwitchData.gameVersion) ui.openUI(ui.views.checkUpdate);
    else if (GameManager.userManager.todayStatusState === 0) ui.openUI(ui.views.signInView);
    else event.trigger(event.events.UpdateSkinTip);
    this.CloseView();
  }
}
