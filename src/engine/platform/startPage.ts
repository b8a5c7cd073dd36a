/*
 * Builds one running game and wires its parts together. The renderer comes first, because the
 * picture services handed to the engine work through its pages; drawing, input and the loop then
 * need the finished engine. The engine's hide and show events pause and resume the sound.
 */
import type { KeyValueStore } from "../core/services";
import { createEngine, type Engine } from "../Engine";
import { Renderer } from "../render/Renderer";
import { browserServices } from "./browserServices";
import { Frame } from "./Frame";
import { GameLoop } from "./GameLoop";
import { listenToInput } from "./listenToInput";
import { PageStorage } from "./PageStorage";
import { SoundPlayer } from "./SoundPlayer";
import { yieldToNewerWindow } from "./yieldToNewerWindow";

export interface Page {
  engine: Engine;
  loop: GameLoop;
}

/**
 * Begins a game in this page: engine, drawing, sound and input. Fails where nothing can be drawn.
 * Of the windows that keep their texts in the browser's storage only the newest runs.
 */
export async function startPage(
  canvas: HTMLCanvasElement,
  pictureFolder: string,
  storage: KeyValueStore = new PageStorage(),
): Promise<Page> {
  const renderer = await Renderer.create(canvas, pictureFolder);
  const sound = new SoundPlayer();
  const fetcher = {
    openBundle: async () => {},
    loadPictures: (group: string) => renderer.pages.load(group),
    dropPictures: (group: string) => renderer.pages.drop(group),
    openPicture: (group: string, url: string) => renderer.pages.open(group, url),
  };
  const engine = createEngine(browserServices(fetcher, sound, storage));
  renderer.show(engine);
  const frame = new Frame(canvas, renderer, engine);
  listenToInput(canvas, frame, engine, () => sound.unlock());
  engine.events.on("hide", () => sound.pause(true));
  engine.events.on("show", () => sound.pause(false));
  const loop = new GameLoop(engine, renderer);
  // With a store of another kind there is no watch for newer windows.
  if (storage instanceof PageStorage)
    yieldToNewerWindow(storage, () => {
      // This may run again with a later storage event, and nothing here lets the loop go on: the
      // page is loaded anew when the player comes back to it.
      loop.hold();
      sound.pause(true);
      document.body.classList.add("elsewhere");
    });
  return { engine, loop };
}
