import { endEngine, engine, node } from "@/engine";
import { dim, text } from "@/ui";

/** Ends the game. A host that leaves its window open then shows that it is over. */
export function leaveGame(): void {
  engine.clock.later(() => {
    endEngine();
    engine.scene.addChild(
      node(
        "closed",
        {},
        [],
        [
          dim("night", 1),
          text("title", "游戏已关闭", { y: 30, size: [800, 80], font: 56, edge: "blue" }),
          text("hint", "重新打开就能继续玩", { y: -46, size: [800, 50], font: 30, color: 0x9cc0e2 }),
        ],
      ),
    );
  });
}
