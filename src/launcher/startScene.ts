import { Align, BlockInput, Button, Graphics, Label, node, part, type SceneNode, Sprite } from "@/engine";
import { Main } from "./Main";

/** Evening sky over the sea, before any picture has come. */
const SKY = [0xffd9a0, 0xffc58a, 0xffae7e, 0xf4957f, 0xd98092];

function paintSky(sky: SceneNode): void {
  const graphics = sky.addComponent(Graphics);
  const height = 1000 / SKY.length;
  SKY.forEach((color, band) => {
    graphics.rect(-1200, -500 + band * height, 2400, height + 1, { color });
  });
}

const updateTip = () =>
  node(
    "tips",
    { size: [560, 320], active: false },
    [part(BlockInput)],
    [
      node("lbl_title", { y: 100 }, [part(Label, { string: "提示", fontSize: 36 })]),
      node("lbl_content", { y: 20 }, [
        part(Label, { string: "检测到新的APP版本，请前往下载", fontSize: 28 }),
      ]),
      node(
        "button",
        { y: -90, size: [200, 72] },
        [part(Button)],
        [node("txt", {}, [part(Label, { string: "前往", fontSize: 30 })])],
      ),
    ],
  );

/** What stands on the stage before the framework: everything else hangs below "Canvas". */
export const startScene = (): SceneNode =>
  node(
    "Canvas",
    { size: [1334, 750] },
    [part(Main), part(Align, { left: 0, right: 0, top: 0, bottom: 0 })],
    [
      node(
        "bg",
        { size: [1334, 750] },
        [],
        [
          node("sky", {}, [paintSky]),
          node("logo", {}, [part(Sprite, { picture: "res/texture/loading/logo" })]),
          updateTip(),
        ],
      ),
    ],
  );
