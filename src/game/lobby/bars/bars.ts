/*
 * Builds the node trees of the currency bars. Each builder takes `parts` out of the fields, puts
 * its own component before the caller's parts and leaves the rest to currencyBar. The node names
 * passed here are the ones the components look up, so both sides must change together.
 */
import { Layout, type NodeFields, type Part, part, type SceneNode } from "@/engine";
import { currencyBar, paragraph, picture } from "@/ui";
import { CoinUI } from "./CoinUI";
import { DebrisUI } from "./DebrisUI";
import { PowerUI } from "./PowerUI";
import { ShellUI } from "./ShellUI";

type Fields = NodeFields & { parts?: Part[] };

/** Bars for the tops of the lobby's screens. */
export const goldBar = (name: string, { parts = [], ...fields }: Fields = {}): SceneNode =>
  currencyBar(name, "gold", { ...fields, parts: [part(CoinUI), ...parts] }, "coin", "btn_addGold");

export const shellBar = (name: string, { parts = [], ...fields }: Fields = {}): SceneNode =>
  currencyBar(name, "shells", { ...fields, parts: [part(ShellUI), ...parts] }, "lbl_shell", "btn_addShell");

export const shardBar = (name: string, { parts = [], ...fields }: Fields = {}): SceneNode =>
  currencyBar(name, "shards", { ...fields, parts: [part(DebrisUI), ...parts] }, "debris", "btn_addDebris");

/** With the countdown below it. */
export function staminaBar(name: string, { parts = [], ...fields }: Fields = {}): SceneNode {
  const bar = currencyBar(
    name,
    "stamina",
    { ...fields, parts: [part(PowerUI), ...parts] },
    "lbl_power",
    "btn_power",
  );
  const lines = part(Layout, { type: "column", paddingTop: 4, paddingBottom: 5, resize: true });
  // PowerUI looks up both names in onAwake, so they must hang here before the bar wakes. The pill
  // starts hidden because PowerUI leaves it as it is while stamina is short and no countdown runs.
  bar.addChild(
    picture("time_bg", "pill", { y: -25, size: [200, 30], anchor: [0.5, 1], active: false, parts: [lines] }, [
      paragraph("lbl_time", "120秒后恢复1体力", {
        size: [184, 21],
        font: 18,
        lineHeight: 21,
        edge: "blue",
        overflow: "grow",
      }),
    ]),
  );
  return bar;
}
