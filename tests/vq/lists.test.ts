/*
 * Checks the two kinds of scrolling list and the pools that supply nodes. ScrollSort keeps a fixed
 * set of equal nodes and moves them on to other entries, while VqScrollView takes nodes from a
 * NodePool for what is in view. The tests drag with made-up touches, let frames go by with
 * run.pass and compare the entries that the nodes show. PoolManage is checked for how it names and
 * loads its pools.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { definePrefab, endEngine, engine, Label, node, part, register, type SceneNode } from "@/engine";
import { scrollList } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { NodePool } from "@/vq/scripts/NodePool";
import { PoolManage } from "@/vq/scripts/PoolManage";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { VqScrollView } from "@/vq/scripts/VqScrollView";
import { type Run, startEngine } from "./startFramework";

class Row extends Component {
  static {
    register(Row, "TestRow");
  }
  shown = -1;
  init(entry: number, index: number) {
    // Entries are ten times their index, so a node that is given the wrong pair fails at once,
    // even in the middle of a drag.
    expect(entry).toBe(index * 10);
    this.shown = index;
  }
}

let run: Run;
beforeEach(() => {
  run = startEngine();
});
afterEach(endEngine);

const entries = (count: number) => Array.from({ length: count }, (_, i) => i * 10);
const row = (size: [number, number]) => node("row", { size }, [part(Row)]);

function sortedList(
  count: number,
  size: [number, number],
  item: [number, number],
  type: "column" | "grid" | "row",
) {
  const list = scrollList("list", {
    size,
    type,
    parts: [part(ScrollSort, { itemWidth: item[0], itemHeight: item[1] })],
  });
  engine.scene.addChild(list);
  const sort = list.need(ScrollSort);
  sort.initCreateByNode(row(item), entries(count), "TestRow");
  return sort;
}

const shown = ({ content }: ScrollSort) =>
  content.children.filter((child) => child.active).map((child) => child.need(Row).shown);

async function pull(x: number, y: number): Promise<void> {
  engine.input.touchStart(1, 0, 0);
  // Twenty moves with a frame after each, so that the list sees a movement and not one leap.
  for (let i = 1; i <= 20; i++) {
    engine.input.touchMove(1, (x * i) / 20, (y * i) / 20);
    await run.pass(1 / 60);
  }
  engine.input.touchEnd(1, x, y);
}

test("a long list has nodes for what fits, and shows every entry where it belongs", async () => {
  const list = sortedList(200, [300, 600], [300, 120], "column");
  // Entries lie 130 apart in a view of 600, so six is the most that can show at once: four whole
  // ones and a part at either end.
  expect(list.showMaxCount).toBe(6);
  expect(shown(list)).toEqual([0, 1, 2, 3, 4, 5]);
  let last = 0;
  // Where the entry would lie if all of them had nodes: it moves as far as the finger, without jumps.
  const place = () => {
    const first = list.content.children[0]!;
    // 130 is the height of 120 and a gap of 10. Adding it once per entry before this one gives the
    // place of entry 0, so the sum must not change when the node moves on to another entry.
    return list.content.y + first.y + first.need(Row).shown * 130;
  };
  last = place();
  engine.input.touchStart(1, 0, 0);
  for (let y = 15; y <= 1500; y += 15) {
    engine.input.touchMove(1, 0, y);
    expect(place() - last).toBeCloseTo(15);
    // Taken before the frame passes, so a jump made during the frame shows up in the next
    // comparison.
    last = place();
    await run.pass(1 / 60);
  }
  engine.input.touchEnd(1, 0, 1500);
  expect(list.content.children).toHaveLength(6);
  expect(list.drawIndex).toBeGreaterThan(8);
  await run.pass(3);
  // Together 10800 back, far more than the 1500 dragged forward, so the list must be stopped by
  // its start and settle at 0.
  for (let i = 0; i < 12; i++) await pull(0, -900);
  await run.pass(2);
  expect(shown(list)).toEqual([0, 1, 2, 3, 4, 5]);
  expect(list.scrollView.offset.y).toBeCloseTo(0);
});

test("short lists, grids and rows", async () => {
  // Three entries fill less than the view, so a pull must not move any node on to another entry.
  const short = sortedList(3, [300, 600], [300, 120], "column");
  await pull(0, 300);
  expect(shown(short)).toEqual([0, 1, 2]);
  // Every pull begins at the same spot, so the old list has to go before the next one is tried.
  short.node.destroy();

  const grid = sortedList(30, [330, 220], [100, 100], "grid");
  // Four rows of three. Nodes move on by whole rows, which is why drawIndex stays a multiple of 3.
  expect(grid.showMaxCount).toBe(12);
  await pull(0, 400);
  expect(grid.drawIndex % 3).toBe(0);
  expect(grid.drawIndex).toBeGreaterThan(0);
  grid.node.destroy();

  const line = sortedList(30, [300, 100], [100, 100], "row");
  await pull(-500, 0);
  expect(line.drawIndex).toBeGreaterThan(0);
  // The first node belongs to the entry at drawIndex.
  expect(shown(line)[0]).toBe(line.drawIndex);
});

test("entries of different sizes get nodes only while they are in view", async () => {
  const pool = new NodePool(
    node("text", { size: [100, 100], anchor: [0.5, 1] }, [part(Label, { overflow: "clamp" })]),
  );
  const list = scrollList("list", {
    size: [300, 250],
    type: "free",
    parts: [part(VqScrollView, { interval: 10 })],
  });
  engine.scene.addChild(list);
  const view = list.need(VqScrollView);
  const fill = (item: SceneNode, index: number) => (item.need(Label).string = index);
  view.init(5, -1, pool, fill);
  // Five entries of 100 with a gap after each make 550, and the last one begins at 4 * 110 = 440.
  expect([view.curSize, view.info[4]!.y]).toEqual([550, 440]);
  await run.pass(0.2);
  const texts = () => view.content.children.map((child) => child.need(Label).string);
  // In a view of 250 the third entry, from 220 to 320, is cut off but still needs a node.
  expect(texts()).toEqual(["0", "1", "2"]);
  // Without an argument it goes to the end: 550 - 250 = 300, where entry 2 still reaches into
  // view.
  view.scrollTo();
  await run.pass(0.2);
  // Sorted, because the order of the children need not be that of the entries.
  expect(texts().sort()).toEqual(["2", "3", "4"]);
  view.clearAll();
  expect(texts()).toEqual([]);
});

test("entries flow in rows", () => {
  const pool = new NodePool(node("cell", { size: [250, 100] }));
  const list = scrollList("list", {
    size: [600, 300],
    type: "free",
    parts: [part(VqScrollView, { interval: 10, isLayout: true })],
  });
  engine.scene.addChild(list);
  const view = list.need(VqScrollView);
  view.init(3, -1, pool, () => {});
  // The left edge is at -300, so the first centre is -300 + 125 = -175 and the next lies 260
  // further. A third cell would need 770 of the 600, so it starts a row at 100 + 10.
  expect(view.info.map(({ x, y }) => [x, y])).toEqual([
    [-175, 0],
    [85, 0],
    [-175, 110],
  ]);
});

test("a pool hands out the node that has waited longest, and none that is in use", async () => {
  const pool = new NodePool(node("thing"));
  const [a, b] = [pool.get(), pool.get()];
  pool.put(a);
  pool.put(b);
  // Putting the same node back twice must not enter it twice, or two users would get it.
  pool.put(a);
  expect([pool.length, pool.get()]).toEqual([2, a]);
  // Its former user shows it again.
  b.active = true;
  engine.scene.addChild(b);
  // b was still waiting in the pool, but it is active again, so a third node is made instead.
  expect(pool.get()).not.toBe(b);
  expect(pool.historiCount).toBe(3);
  pool.autoHatch(15, 10);
  pool.autoHatch(15, 10);
  await run.pass(1);
  // The number is a total, so asking twice still makes 15. Three of them are out: a, b and the one
  // made last.
  expect([pool.historiCount, pool.length]).toEqual([15, 12]);
});

test("a group of pools is found by file names, and loads from its bundle", async () => {
  definePrefab("gameRes/prefab/map/road", () => node("road"));
  await new Promise<void>((resolve) => {
    engine.assets.loadBundle("gameRes", () => resolve());
    // Not awaited, since the bundle loads while this runs and its callback settles the promise.
    run.pass(0.1);
  });
  const group = new PoolManage({ anything: "prefab/map/road" });
  const loaded = group.LoadPoolConf("gameRes");
  await run.pass(0.1);
  expect((await loaded).map((prefab) => prefab.refCount)).toEqual([1]);
  // The last part of the path names the pool; the key in the configuration does not.
  expect(group.getPool("road")!.get().name).toBe("road");
  expect(group.getPool("anything")).toBeUndefined();
});
