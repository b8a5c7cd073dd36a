/*
 * Starts the engine on a page of its own and lets one browse the exhibits. open fills `rooms`,
 * look filters the current `room` into `found`, and showShelves draws the page of cells that
 * begins at `first`; showOne puts a single exhibit in their place. These functions work together
 * through those variables, and each view is built anew from them. The art is drawn in the scene,
 * while tabs, list and tools are HTML elements.
 */
import "@fontsource/baloo-2/latin-600.css";
import "@fontsource/zcool-kuaile/400.css";
import { engine, Graphics, Label, library, SceneNode, Skeleton } from "@/engine";
import { startPage } from "@/engine/platform/startPage";
import { MemoryStorage } from "@/testing/MemoryStorage";
import { openCatalogue } from "../catalogue";
import { type Exhibit, exhibits } from "./exhibits";

// The team's eye on all art: everything that the game can show or play, on shelves.

const element = <T extends HTMLElement>(name: string) => document.querySelector<T>(name)!;
const [search, tabs, list, tools] = [
  element<HTMLInputElement>("input"),
  element("nav"),
  element("ol"),
  element("footer"),
];
const PANEL = 300;
const CELL = 190;
const MOST_LISTED = 600;

let rooms: Record<string, Exhibit[]> = {};
let room = "skeletons";
let found: Exhibit[] = [];
let first = 0;
const wall = new SceneNode("wall");
const shelves = new SceneNode("shelves");

const button = (text: string, press: () => void, isOn = false): HTMLButtonElement => {
  const made = document.createElement("button");
  made.textContent = text;
  made.className = isOn ? "on" : "";
  made.onclick = press;
  return made;
};

/** The free part of the screen, in the scene's own lengths. */
function space(): { left: number; top: number; width: number; height: number } {
  const { width, height, frameWidth } = engine.screen;
  // The panel's 300 are lengths of the page: a scene 3000 wide in a frame of 1500 makes them 600.
  // The origin is in the middle, so the free part then begins at 600 - 1500 = -900.
  const panel = (PANEL * width) / frameWidth;
  return { left: panel - width / 2, top: height / 2, width: width - panel, height };
}

function clear(): void {
  for (const child of [...shelves.children]) child.destroy();
}

function write(parent: SceneNode, text: string, y: number): void {
  const node = new SceneNode("name");
  const label = node.addComponent(Label);
  Object.assign(label, { fontSize: 13, bold: true, string: text });
  node.color = 0x0e3a5e;
  node.y = y;
  parent.addChild(node);
}

/** A bright wall, since most of the art lives under a sky. */
function paintWall(): void {
  const paint = wall.getComponent(Graphics) ?? wall.addComponent(Graphics);
  const { width, height } = engine.screen;
  paint.clear().rect(-width / 2, -height / 2, width, height, { color: 0x8fcdea });
}

/** A broken exhibit says so in its place. */
function place(exhibit: Exhibit, size: number, parent: SceneNode): SceneNode | null {
  try {
    const node = exhibit.show(size);
    parent.addChild(node);
    return node;
  } catch (error) {
    write(parent, String(error).slice(0, 60), 0);
    console.error(exhibit.key, error);
    return null;
  }
}

/** As many cells as there is room for. */
function showShelves(): void {
  clear();
  tools.replaceChildren();
  const { left, top, width, height } = space();
  const columns = Math.max(1, Math.floor(width / CELL));
  const rows = Math.max(1, Math.floor(height / CELL));
  const count = columns * rows;
  // Brings `first` back into range after turning or resizing. With 50 found and 12 cells the last
  // page begins at floor(49 / 12) * 12 = 48; with none found this gives -12, and the outer max
  // makes it 0.
  first = Math.max(0, Math.min(first, Math.floor((found.length - 1) / count) * count));
  found.slice(first, first + count).forEach((exhibit, i) => {
    const cell = new SceneNode("cell");
    cell.setSize(CELL, CELL);
    // Columns share the whole width: at 1000 there are five, 200 apart, and the first middle lies
    // 100 from the left.
    cell.setPosition(
      left + (width / columns) * ((i % columns) + 0.5),
      top - (height / rows) * (Math.floor(i / columns) + 0.5),
    );
    shelves.addChild(cell);
    place(exhibit, CELL - 50, cell);
    write(cell, exhibit.key.slice(exhibit.key.lastIndexOf("/") + 1), -CELL / 2 + 12);
    cell.on("touch-end", () => showOne(exhibit));
  });
  tools.append(
    button("◀", () => turn(-count)),
    `${first + 1} – ${Math.min(first + count, found.length)} of ${found.length}`,
    button("▶", () => turn(count)),
  );
}

function turn(by: number): void {
  // May leave the range at either end; showShelves corrects it.
  first += by;
  showShelves();
}

function showOne(exhibit: Exhibit): void {
  clear();
  const { left, width, height } = space();
  const cell = new SceneNode("cell");
  cell.x = left + width / 2;
  shelves.addChild(cell);
  const node = place(exhibit, Math.min(width, height) * 0.96, cell);
  const title = document.createElement("b");
  title.textContent = exhibit.key;
  // Going back doesn't touch `first`, so the same page returns.
  tools.replaceChildren(title, button("back", showShelves));
  const rig = node?.getComponentsInChildren(Skeleton)[0];
  // A rig found in another room, such as inside a prefab, gets no buttons. After a failed build
  // there is no node and so no rig.
  if (room === "skeletons" && rig) showMoves(rig);
  if (room === "sounds") play(exhibit.key);
}

async function play(key: string): Promise<void> {
  const { url } = await library.find("sound", key)!();
  const audio = new Audio(url);
  audio.controls = true;
  // Added before playing, so that the controls are there even if the browser refuses to start the
  // sound by itself.
  tools.append(audio);
  await audio.play();
}

/** Animations play as often as they are pressed; a line of their own for skins. */
function showMoves(rig: Skeleton): void {
  for (const name of rig.animations) tools.append(button(name, () => rig.setAnimation(0, name)));
  tools.append(document.createElement("b"));
  // Here `true` only sets the skins apart by their look; it doesn't tell which one is worn.
  for (const name of rig.skins) tools.append(button(name, () => rig.setSkin(name), true));
}

function look(): void {
  // Each word must occur, in any order: "hero view" finds "res/view/hero". An empty search leaves
  // no words, and then every key passes.
  const words = search.value.toLowerCase().split(/\s+/).filter(Boolean);
  found = (rooms[room] ?? []).filter(({ key }) => words.every((word) => key.toLowerCase().includes(word)));
  first = 0;
  tabs.replaceChildren(
    ...Object.keys(rooms).map((name) =>
      button(`${name} ${rooms[name]!.length}`, () => enter(name), name === room),
    ),
  );
  list.replaceChildren(
    ...found.slice(0, MOST_LISTED).map((exhibit) => {
      const line = document.createElement("li");
      line.textContent = exhibit.key;
      line.onclick = () => showOne(exhibit);
      return line;
    }),
  );
  showShelves();
}

function enter(name: string): void {
  room = name;
  look();
}

async function open(): Promise<void> {
  // It leaves the game's own storage alone, so that both can be open side by side.
  const page = startPage(element("canvas"), "pictures/", new MemoryStorage());
  const [{ loop }] = await Promise.all([page, openCatalogue()]);
  Object.assign(globalThis, { engine, kelvask: loop });
  engine.scene.addChild(wall);
  engine.scene.addChild(shelves);
  rooms = exhibits();
  // `#pictures:hero` opens the pictures with "hero" in the search; an unknown room leaves the
  // skeletons.
  const [wanted, text] = decodeURIComponent(location.hash.slice(1)).split(":");
  if (wanted && wanted in rooms) room = wanted;
  search.value = text ?? "";
  search.oninput = look;
  engine.screen.events.on("resize", () => {
    paintWall();
    showShelves();
  });
  paintWall();
  // Must be listening before loop.start, or the first frame could pass unheard.
  engine.events.once("first-frame", () => document.body.classList.add("ready"));
  look();
  loop.start();
}

open();
