// Two scenes that look and move alike: one of ours, one of the bare drawing library.
import { Container, Sprite as PixiSprite, Texture, WebGLRenderer } from "pixi.js";
import { createEngine, node, part, pictures, Sprite } from "@/engine";
import { browserServices } from "@/engine/platform/browserServices";
import { SoundPlayer } from "@/engine/platform/SoundPlayer";
import { Renderer } from "@/engine/render/Renderer";
import { MemoryStorage } from "@/testing/MemoryStorage";

const FRAMES = 300;
const SIZE = 200;

/** The middle of the script times of many frames, in milliseconds. */
async function median(frame: () => void): Promise<number> {
  const times: number[] = [];
  // The first 30 frames run untimed to warm up; frames 30 to 329 then give exactly 300 times.
  for (let i = 0; i < FRAMES + 30; i++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    // Only the synchronous work of `frame` lies between the two clock readings; the wait for the
    // animation frame stays outside.
    frame();
    if (i >= 30) times.push(performance.now() - start);
  }
  // Of 300 sorted times this takes index 150, the upper of the two in the middle, so a few stray
  // long frames hardly shift the result.
  return times.sort((a, b) => a - b)[FRAMES / 2]!;
}

const canvas = () => Object.assign(document.createElement("canvas"), { width: SIZE, height: SIZE });
/**
 * Both scenes take their positions from here, so they overlap alike. Sprite 6 lands at x 222 % 200
 * = 22 and y 546 % 200 = 146. The pattern repeats after 200 sprites, so 2000 of them lie ten deep.
 */
const place = (i: number) => ({ x: (i * 37) % SIZE, y: (i * 91) % SIZE });

export async function bare(count: number, moving: number): Promise<number> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas: canvas(), width: SIZE, height: SIZE, skipExtensionImports: true });
  const stage = new Container();
  const sprites = Array.from({ length: count }, (_, i) => {
    const sprite = new PixiSprite({ texture: Texture.WHITE, width: 8, height: 8 });
    const { x, y } = place(i);
    sprite.position.set(x, y);
    return stage.addChild(sprite);
  });
  const time = await median(() => {
    // `moving` must not exceed `count`, or `sprites[i]` is undefined and the frame throws.
    for (let i = 0; i < moving; i++) {
      sprites[i]!.x = (sprites[i]!.x + 1) % SIZE;
      sprites[i]!.rotation += 0.02;
    }
    renderer.render(stage);
  });
  renderer.destroy();
  return time;
}

async function ours(count: number, moving: number): Promise<number> {
  const renderer = await Renderer.create(canvas(), "/pictures/");
  // The engine's requests for pictures go to the renderer's own pages; opening a bundle and
  // dropping pictures do nothing here.
  const fetcher = {
    openBundle: async () => {},
    loadPictures: (group: string) => renderer.pages.load(group),
    dropPictures: () => {},
  };
  const engine = createEngine(browserServices(fetcher, new SoundPlayer(), new MemoryStorage()));
  renderer.show(engine);
  renderer.resize(SIZE, SIZE, 1);
  // This needs the manifest that `compare` hands to `pictures.use`, and its group is loaded before
  // the first timed frame.
  const key = pictures.keys()[0]!;
  await renderer.pages.load(pictures.group(key)!);
  const sprites = Array.from({ length: count }, (_, i) =>
    node("sprite", { ...place(i), size: [8, 8] }, [part(Sprite, { picture: key })]),
  );
  engine.scene.addChild(node("all", {}, [], sprites));
  return median(() => {
    for (let i = 0; i < moving; i++) {
      const sprite = sprites[i]!;
      sprite.x = (sprite.x + 1) % SIZE;
      sprite.angle += 1;
    }
    // The engine's step counts towards our time as well as the rendering; the bare scene has only
    // its loop and its rendering.
    engine.step(1 / 60);
    renderer.render(1 / 60);
  });
}

export async function compare(count: number, moving: number): Promise<{ ours: number; bare: number }> {
  pictures.use(await fetch("/generated/pictures.json").then((answer) => answer.json()));
  // The awaits run in the order written, so the bare scene is finished and its renderer destroyed
  // before ours starts.
  return { bare: await bare(count, moving), ours: await ours(count, moving) };
}
