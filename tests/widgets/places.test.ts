/*
 * Checks by exact numbers where margins, layouts, bars, lists and pages put their nodes. First
 * places are there as soon as a tree is in the scene; time must pass only where a child is shown
 * later or something moves. The scrolling tests share scrollView, which builds a list or pages,
 * and drag, which leaves the finger down so that the test decides when to release it.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Align, endEngine, engine, Layout, node, PageView, ProgressBar, part, ScrollView } from "@/engine";
import { type Run, startEngine } from "../vq/startFramework";

let run: Run;
beforeEach(() => {
  run = startEngine();
});
afterEach(endEngine);

const box = (name: string, width = 100, height = 50) => node(name, { size: [width, height] });

test("margins follow the parent's size", () => {
  // With its anchor at the top left, the corner's x is 500 - 24 - 100 = 376 and its y is 300 - 10
  // = 290.
  const corner = node("corner", { size: [100, 50], anchor: [0, 1] }, [part(Align, { right: 24, top: 10 })]);
  const whole = node("whole", {}, [part(Align, { left: 0, right: 0, top: 0, bottom: 0 })]);
  const parent = node("parent", { size: [1000, 600] }, [], [corner, whole]);
  engine.scene.addChild(parent);
  expect([corner.x, corner.y]).toEqual([500 - 24 - 100, 290]);
  // The right edge is now at 1000, so the corner moves along, while the node held on both sides
  // grows to 2000. No step has to pass for it.
  parent.setSize(2000, 600);
  expect([corner.x, whole.width]).toEqual([1000 - 24 - 100, 2000]);
});

test("rows, columns and grids leave out what is hidden", async () => {
  // Makes new nodes at each call, because every parent needs children of its own.
  const children = () => [box("a"), node("hidden", { size: [100, 50], active: false }), box("b"), box("c")];
  const places = (layout: Partial<Layout>, size: [number, number]) => {
    const parent = node(
      "parent",
      { size },
      [part(Layout, { spacingX: 10, spacingY: 20, ...layout })],
      children(),
    );
    engine.scene.addChild(parent);
    return parent;
  };
  const where = (parent: ReturnType<typeof places>) =>
    parent.children.filter((child) => child.active).map(({ x, y }) => [x, y]);
  const row = places({ type: "row", resize: true }, [0, 50]);
  // Three visible boxes and two gaps: 3 * 100 + 2 * 10 = 320. The first centre is then at -160 +
  // 50 = -110.
  expect(row.width).toBe(320);
  expect(where(row)).toEqual([
    [-110, 0],
    [0, 0],
    [110, 0],
  ]);
  const column = places({ type: "column", resize: true, paddingTop: 5 }, [100, 0]);
  // 3 * 50 for the boxes, 2 * 20 for the gaps and 5 of padding.
  expect(column.height).toBe(195);
  // Two boxes need 210 of the 215, a third would need 320, so the third goes into a second row.
  // Two rows are 50 + 20 + 50 = 120 high.
  const grid = places({ type: "grid", resize: true }, [215, 0]);
  expect(grid.height).toBe(120);
  expect(where(grid)).toEqual([
    [-57.5, 35],
    [52.5, 35],
    [-57.5, -35],
  ]);
  // Now four children count, and "c" moves to the second place of the second row. The layout gets
  // one step to notice.
  grid.get("hidden").active = true;
  await run.pass(0.02);
  expect(grid.get("c").x).toBe(52.5);
});

test("a bar keeps its left end", () => {
  const bar = node("bar", { size: [200, 20] }, [part(ProgressBar, { progress: 0.5 })], [box("bar", 200, 20)]);
  engine.scene.addChild(bar);
  // The left end stays at -100, so a half bar, 100 wide, has its centre at -50.
  expect([bar.get("bar").width, bar.get("bar").x]).toEqual([100, -50]);
  bar.need(ProgressBar).progress = 0;
  expect(bar.get("bar").active).toBe(false);
  bar.need(ProgressBar).progress = 1;
  expect([bar.get("bar").width, bar.get("bar").x]).toEqual([200, 0]);
});

/**
 * The content starts at the edge from which it scrolls: a list hangs from the top, y 200 of a view
 * 400 high, and pages begin at the left, x -150 of a view 300 wide. The layout then stretches it
 * to fit its children.
 */
function scrollView(type: typeof ScrollView, children: ReturnType<typeof box>[]) {
  const isPages = type === PageView;
  const content = node(
    "content",
    { anchor: isPages ? [0, 0.5] : [0.5, 1], x: isPages ? -150 : 0, y: isPages ? 0 : 200, size: [300, 400] },
    [part(Layout, { type: isPages ? "row" : "column", resize: true })],
    children,
  );
  const scroll = node(
    "scroll",
    { size: [300, 400] },
    [part(type)],
    [node("view", { size: [300, 400] }, [], [content])],
  );
  engine.scene.addChild(scroll);
  return scroll.need(type);
}

/**
 * Moves the finger from 0, 0 in equal parts, one engine step for each, so fewer steps mean a
 * faster finger. The caller has to send touchEnd.
 */
async function drag(x: number, y: number, steps = 6): Promise<void> {
  engine.input.touchStart(1, 0, 0);
  for (let i = 1; i <= steps; i++) {
    engine.input.touchMove(1, (x * i) / steps, (y * i) / steps);
    await run.pass(0.01);
  }
}

test("a list glides on, comes back from beyond its ends, and takes the touch from what it holds", async () => {
  const items = Array.from({ length: 10 }, (_, i) => box(`item${i}`, 300, 100));
  let cancelled = 0;
  for (const item of items) item.on("touch-cancel", () => cancelled++);
  const list = scrollView(ScrollView, items);
  await drag(0, 150);
  const released = list.offset.y;
  engine.input.touchEnd(1, 0, 150);
  expect(released).toBeGreaterThan(100);
  // Only the item under the finger had the touch, so only that one is told that the list took it.
  expect(cancelled).toBe(1);
  await run.pass(2);
  expect(list.offset.y).toBeGreaterThan(released + 20);

  list.scrollToTop();
  await drag(0, -200);
  expect(list.offset.y).toBeLessThan(-20);
  engine.input.touchEnd(1, 0, -200);
  await run.pass(1.5);
  expect(list.offset.y).toBeCloseTo(0);

  // Ten items of 100 in a view of 400 leave 600 to scroll, and half of that is 300.
  list.scrollTo(0, 0.5, 0.3);
  await run.pass(0.4);
  expect(list.offset.y).toBeCloseTo(300);
});

test("a flick turns the page, a short pull doesn't", async () => {
  const pages = scrollView(PageView, [box("a", 300, 400), box("b", 300, 400)]) as PageView;
  // 20 a step is quick enough to turn the page, though 60 is far from half of its 300. The later
  // pull makes 1 a step and falls back.
  await drag(-60, 0, 3);
  engine.input.touchEnd(1, -60, 0);
  await run.pass(0.5);
  expect([pages.page, pages.offset.x]).toEqual([1, -300]);
  await drag(40, 0, 40);
  engine.input.touchEnd(1, 40, 0);
  await run.pass(0.5);
  expect([pages.page, Math.round(pages.offset.x)]).toEqual([1, -300]);
});

test("a tap on a turning page doesn't leave it half way", async () => {
  const pages = scrollView(PageView, [box("a", 300, 400), box("b", 300, 400)]) as PageView;
  pages.turnTo(1);
  // Stops in the middle of the turn. A touch that doesn't move must not keep the page there after
  // its release.
  await run.pass(0.15);
  await drag(0, 0, 1);
  engine.input.touchEnd(1, 0, 0);
  await run.pass(0.5);
  expect([pages.page, pages.offset.x]).toEqual([1, -300]);
});

test("the mouse wheel turns whole pages too, one at a time", async () => {
  const pages = scrollView(PageView, [
    box("a", 300, 400),
    box("b", 300, 400),
    box("c", 300, 400),
  ]) as PageView;
  // All five turns of the wheel come before a single step, and still only one page is turned.
  for (let i = 0; i < 5; i++) engine.input.wheel(0, 0, 40);
  await run.pass(0.5);
  expect([pages.page, pages.offset.x]).toEqual([1, -300]);
});
