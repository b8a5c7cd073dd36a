/*
 * Fills the scene with samples of what the engine draws: shapes, labels, rich text, a mask and a
 * row of turning sprites. The tree is built on its own and joins the scene in the last step. An
 * engine must have been created before, since its scene is used here.
 */
import { engine, Graphics, Label, Mask, node, part, pictures, Sprite, tween } from "@/engine";
import { RichText } from "@/engine/draw/RichText";
export function demo() {
  const keys = pictures.keys();
  // Wraps round the list: with 100 pictures, 111 gives number 11. The Math.max keeps the division
  // from being by zero when no pictures are known, and the fallback then answers.
  const at = (i: number) => keys[i % Math.max(1, keys.length)] ?? "";
  const root = node(
    "Canvas",
    { size: [1334, 750] },
    [],
    [
      node("g", {}, [
        (n) =>
          n
            .addComponent(Graphics)
            .rect(-600, -300, 1200, 600, { color: 0x35abec, radius: 40 })
            .circle(0, 0, 80, { color: 0xff0000, width: 6 }),
      ]),
      node("t", { y: 250, color: 0xffffff }, [
        part(Label, {
          fontSize: 56,
          bold: true,
          string: "章鱼大作战 Kelvask 123",
          outline: { color: 0x0e4a7b, width: 5 },
        }),
      ]),
      node("p", { y: 160, size: [600, 80] }, [
        part(Label, {
          fontSize: 24,
          overflow: "shrink",
          shadow: { color: 0, x: 2, y: -3, blur: 2 },
          string:
            "这是一段很长的文字,需要自动换行。The quick brown fox jumps over the lazy dog, não é? 0123456789",
        }),
      ]),
      node("r", { x: 0, y: -180 }, [
        part(RichText, {
          fontSize: 26,
          maxWidth: 500,
          string:
            '普通 <color=#ffee00 >黄色</color > <size=40>大</size> <u>下划线</u><br/><b>bold</b> a < b <on click="go" param="1"><u>链接</u></on>',
        }),
      ]),
      node(
        "m",
        { x: -400, y: -50, size: [200, 200] },
        [part(Mask, { radius: 30 })],
        [node("in", {}, [(n) => n.addComponent(Graphics).circle(60, 60, 120, { color: 0xffcc00 })])],
      ),
    ],
  );
  // Twelve sprites from x -550 to 550, with pictures 37 apart in the list; the second, third and
  // fourth each show one special state.
  for (let i = 0; i < 12; i++) {
    const n = node(`s${i}`, { x: -550 + i * 100, y: 0, scale: 0.5 }, [
      part(Sprite, { picture: at(i * 37), grey: i === 1, frozen: i === 2, hidden: i === 3 }),
    ]);
    root.addChild(n);
    // Each round reads the angle afresh, so it goes on from 90 to 180 instead of jumping back.
    tween(n).by(1, { angle: 90 }).forever().start();
  }
  engine.scene.addChild(root);
}
