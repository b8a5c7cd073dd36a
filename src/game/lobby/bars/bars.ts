import { type NodeFields, type Part, part, type SceneNode } from "@/engine";
import { currencyBar, picture, text } from "@/ui";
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
  const countdown = text("lbl_time", "120秒后恢复1体力", { size: [170, 26], font: 17, edge: "blue" });
  bar.addChild(picture("time_bg", "pill", { y: -40, size: [188, 30], active: false }, [countdown]));
  return bar;
}
