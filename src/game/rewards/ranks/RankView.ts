/*
 * Shows the leaderboards behind tabs, with the player's own row beneath the list. Opening the view
 * or choosing one of the game's own boards leads to showBoard, which asks RankManager for a newer
 * board and draws the known one meanwhile; the answer draws it again. curIndex is the tab's place
 * among its siblings and serves as the rankType of the rows, so the order of the tabs is part of
 * the logic. On the friends' tab the list and the own row give way to the host's drawing.
 */
import { register, type SceneNode, Toggle } from "@/engine";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import { hostObject } from "@/platform/hostObject";
import { cheer, comeIn } from "@/ui";
import { fillList } from "@/vq/scripts/fillList";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { lastStage, ownEntry } from "./ownEntry";
import { RankItem, type RankRowData } from "./RankItem";
import type { RankEntry } from "./rankEntry";

/**
 * Must match the position of toggle_friend among the tabs of the layout.
 */
const FRIENDS = 2;

/** The friends are drawn by the host, if it has something to draw them on. */
const canShowFriends = () => vq.adMgr.isQQ && hostObject("qq")?.getOpenDataContext?.()?.canvas?.width > 0;

/** The board of power, that of stages, and on some hosts the friends, whom the host draws itself. */
export class RankView extends UIView {
  static {
    register(RankView, "RankView");
  }
  override exports = sideAds(588, 250);
  /** The tab that is shown. */
  curIndex = 0;
  /**
   * While a board is on its way, an empty list does not yet mean that nobody is on it, so
   * "notRank" stays hidden.
   */
  private isAsking = false;
  private tabs!: SceneNode;

  protected override onInit(): void {
    this.tabs = this.view.get("ToggleContainer");
    for (const tab of this.tabs.children) this.onClick(tab, this.onToggleCall);
    this.onClick(this.view.get("btn_close"), () => this.CloseView());
  }

  protected override onShow(): void {
    this.tabs.get("toggle_friend").active = GameManager.ws.wsconf.isOpenFriendRank && canShowFriends();
    this.view.get("subContextView").active = false;
    this.tabs.children[this.curIndex]!.need(Toggle).isChecked = true;
    this.showBoard();
  }

  private onToggleCall({ node }: Toggle): void {
    this.curIndex = node.siblingIndex;
    const isHosts = this.curIndex === FRIENDS;
    this.view.get("subContextView").active = isHosts;
    if (!isHosts) {
      this.showBoard();
      return;
    }
    this.view.get("rankList").active = this.view.get("notRank").active = false;
    this.showOwn(null);
    vq.adMgr.showFriendRank();
  }

  /** What is known shows at once; a newer board replaces it when it comes. */
  private showBoard(): void {
    const { rankMgr } = GameManager;
    const board = this.curIndex;
    const answered = () => {
      // The answer may come after the view has closed or another tab was chosen. It is then not
      // drawn, but RankManager has already kept the board for the next look.
      if (!this.isValid || this.curIndex !== board) return;
      this.isAsking = false;
      this.updateList();
    };
    // The answer may come within the call.
    this.isAsking = true;
    // False means that the board is still recent and none is on its way; answered will not be
    // called then, so the flag is cleared here.
    if (!(board ? rankMgr.fetchLvRank(answered) : rankMgr.fetchFightRank(answered))) this.isAsking = false;
    this.updateList();
  }

  updateList(): void {
    const { rankMgr, resManager } = GameManager;
    const { curIndex: rankType, view } = this;
    const board = rankType ? rankMgr.levelRankData : rankMgr.fightRankData;
    // Gaps are left out without moving the others up: of [A, null, B], B keeps place 3.
    const rows = (board?.rankList ?? []).flatMap((data, i): RankRowData[] =>
      data ? [{ data, rankType, index: i + 1, isMy: false }] : [],
    );
    view.get("notRank").active = !rows.length && !this.isAsking;
    const list = view.get("rankList");
    list.active = true;
    const sorter = list.need(ScrollSort);
    sorter.initCreate(resManager.uiPool.getPool("rankItem")!, rows, "RankItem");
    const shown = sorter.content.children.filter((row) => row.active);
    for (const [i, row] of shown.entries()) comeIn(row, i, { x: 260 });
    if (!board) {
      this.showOwn(null);
      return;
    }
    const { index, rankData } = rankType ? rankMgr.getLvRank() : rankMgr.getFightRank();
    const own = this.completed(rankData);
    // Kept with the board, so that later draws find the entry there until a newer board replaces
    // it.
    if (own) board.myRankData = own;
    this.showOwn(own && { data: own, rankType, index, isMy: true });
  }

  /** The service may know nothing of the player; the game does, if he has anything to show. */
  private completed(entry: RankEntry | undefined): RankEntry | null {
    // An entry with a userID is taken as it is. On the power board the game's own total can always
    // fill in. On the stage board lastStage does so only if the service sent an entry at all;
    // otherwise there is no own row.
    if (entry?.userID) return entry;
    if (!this.curIndex) return ownEntry({ fight: GameManager.shopManager.getAllFight() });
    return entry ? ownEntry(lastStage()) : null;
  }

  private showOwn(row: RankRowData | null): void {
    const pool = GameManager.resManager.uiPool.getPool("rankItem")!;
    fillList(this.view.get("myRank"), pool, row ? [row] : [], (node, own) => {
      node.need(RankItem).init(own);
      // The node comes from the pool that also serves the list, so it may still stand where it was
      // last used.
      node.setPosition(0, 0);
      comeIn(node, 6, { y: -130 });
    });
    if (row?.index === 1) cheer(this.view.get("stars"));
  }
}
