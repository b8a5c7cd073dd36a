import { engine, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { wsconf } from "@/vq/scripts/wsconf";
import { BtnGift } from "../buttons/BtnGift";

/** One button for each gift pack that can be had, at the head of their column. */
export function showGifts(column: SceneNode): void {
  const offers = wsconf().giftState.filter(({ id }) => GameManager.giftMgr.isForSale(id));
  for (const { node } of column.getComponentsInChildren(BtnGift)) node.active = false;
  offers.forEach(({ id }, place) => {
    let button = column.child(String(id));
    if (!button) {
      button = GameManager.resManager.uiPool.getPool("btnGift")!.get();
      button.name = String(id);
      column.addChild(button, place);
    }
    button.active = true;
    button.need(BtnGift).setGiftId(id);
  });
}

/** Remembers that a gift pack is due on the home screen. */
export function chooseHomeGift(): void {
  const { variableManager, giftMgr } = GameManager;
  const { randomGift } = wsconf();
  if (variableManager.isShowHomeGift || !randomGift.length) return;
  const id = randomGift[Math.floor(engine.random() * randomGift.length)];
  if (id && giftMgr.isForSale(id)) variableManager.isShowHomeGift = true;
}
