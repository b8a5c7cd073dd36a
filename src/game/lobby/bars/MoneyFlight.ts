import { engine, type Point, Sprite, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { picture } from "@/ui";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { CurrencyBar } from "./CurrencyBar";

const pictures: Partial<Record<PROPTYPE, string>> = {
  [PROPTYPE.GOLD]: "icon/img_gold",
  [PROPTYPE.SHELL]: "icon/icon_shell",
  [PROPTYPE.POWER]: "getUI/powerImg",
  [PROPTYPE.WANNENG_FRAGMENT]: "getUI/debrisImg",
};

const PIECES = 8;
/** Seconds in which the pieces burst out, and then fly. */
const BURST = 0.26;
const FLIGHT = 0.4;
/** Seconds between two pieces. */
const STAGGER = 0.04;

/**
 * Money on its way from where it was won to the bar that counts it. It is the player's already; only the bars
 * wait for it, from the flight's creation on.
 */
export class MoneyFlight {
  private readonly bars: CurrencyBar[];
  private missing: number;

  constructor(
    private readonly kind: PROPTYPE,
    amount: number,
  ) {
    // Nobody knows how much of it has gone into a purse that is full now, so nothing is awaited.
    this.missing = GameManager.userManager.purse.isFull(kind) ? 0 : amount;
    this.bars = engine.scene
      .getComponentsInChildren(CurrencyBar)
      .filter((bar) => bar.kind === kind && bar.enabledInHierarchy);
    for (const bar of this.bars) bar.holdBack(this.missing);
  }

  /** Lets pieces burst out of a place of the scene and fly. Where no bar is in sight, all is counted at once. */
  start(from: Point): void {
    const bar = barInSight(this.kind);
    if (!bar) {
      this.end();
      return;
    }
    const pieces = Math.min(PIECES, this.missing);
    for (let i = 0; i < pieces; i++) this.throwPiece(i, from, bar);
  }

  private throwPiece(index: number, from: Point, bar: CurrencyBar): void {
    const layer = vq.ui.topRoot;
    const piece = picture("money", `res/texture/${pictures[this.kind]}`, { box: [64, 64], scale: 0.3 });
    const start = layer.toLocal(from);
    // Steps of the golden angle, some nearer and some farther, look strewn.
    const angle = 2.4 * index;
    const reach = 76 + 26 * (index % 3);
    const aside = { x: start.x + Math.cos(angle) * reach, y: start.y + Math.sin(angle) * reach };
    const goal = layer.toLocal(bar.sign);
    Object.assign(piece, start);
    layer.addChild(piece);
    tween(piece)
      .to(BURST, { ...aside, scale: 1 }, "quadOut")
      .delay(index * STAGGER)
      // Different paces across and up bend the way.
      .parallel(
        tween(piece).to(FLIGHT, { x: goal.x, scale: 0.62 }, "sineIn"),
        tween(piece).to(FLIGHT, { y: goal.y }, "quadIn"),
      )
      .call(() => {
        piece.destroy();
        if (bar.isValid) bar.hop();
        // The number rolls as long as the others take to land.
        this.end();
      })
      .start();
  }

  /** Lets the bars count it, once. */
  end(): void {
    if (!this.missing) return;
    for (const bar of this.bars) if (bar.isValid) bar.count(this.missing);
    this.missing = 0;
  }
}

/** The topmost bar of that kind that the player can see. */
function barInSight(kind: PROPTYPE): CurrencyBar | null {
  for (const view of vq.ui.viewList.toReversed()) {
    if (view.isLeaving) continue;
    const bar = view.node
      .getComponentsInChildren(CurrencyBar)
      .find((one) => one.kind === kind && one.enabledInHierarchy);
    if (bar) return bar;
    if (hidesAll(view)) return null;
  }
  return null;
}

/** Has the screen a backdrop of its own? Dialogs only dim what lies below them. */
function hidesAll({ node }: UIView): boolean {
  const { width, height } = engine.screen;
  return node.getComponentsInChildren(Sprite).some(({ node: sheet, enabledInHierarchy }) => {
    const bounds = sheet.worldBounds();
    return enabledInHierarchy && bounds.width >= width && bounds.height >= height;
  });
}
