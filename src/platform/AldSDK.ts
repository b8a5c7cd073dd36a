/*
 * Shapes game events for the analytics functions on the mini game's global object. send() checks
 * host and arguments before sendData(), while the level methods go to the object directly. Each
 * looks the object up anew and, without one, leaves just a line in the log.
 */
import { perGame } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { HostObject } from "./hostAds";
import { hostObject, miniGame } from "./hostObject";

/** Analytics of some hosts; elsewhere events are only written to the log. */
export class AldSDK {
  static getInstance = perGame(() => new AldSDK());

  /** The event's data is a pair, or its name alone, by what is given besides the name. */
  send(event: unknown, second?: unknown, third?: unknown): void {
    if (!vq.adMgr.isCanUserAld) return;
    const isText = (value: unknown) => typeof value === "string";
    const isGiven = [second, third].filter(isText);
    // A number or object rejects the whole event, but an empty value such as 0 or null passes and
    // is left out.
    if (!isText(event) || [second, third].some((value) => value && !isText(value))) {
      vq.error("错误的阿拉丁事件名", event, second, third);
      return;
    }
    const name = event as string;
    // send("a") sends "a" as data, send("a", "b", "c") sends { b: "c" }, and send("a", "b") sends
    // { a: "b" }.
    if (!isGiven.length) this.sendData(name, name);
    else if (isGiven.length === 2) this.sendData(name, { [second as string]: third });
    else this.sendData(name, { [name]: isGiven[0] });
  }

  sendData(event: string, data: unknown): void {
    const host = this.plugIn();
    vq.log(`阿拉丁事件预览${host ? "" : "1"}: ${event} ->`, data);
    host?.aldSendEvent(event, data);
  }

  sendStartLevel(level: number): void {
    const host = this.plugIn();
    if (host) host.aldStage.onStart(this.stage(level));
    else vq.log(`阿拉丁事件预览3: ${level} 开始关卡`);
  }

  sendEndLevel(level: number): void {
    const host = this.plugIn();
    const end = { event: "complete", params: { desc: "关卡完成" } };
    if (host) host.aldStage.onEnd({ ...this.stage(level), ...end });
    else vq.log(`阿拉丁事件预览2: ${level} 通关关卡`);
  }

  sendUpgrade(level: number): void {
    const host = this.plugIn();
    const { userId } = this.stage(level);
    if (host) host.aldLevel.onSetLevel({ levelId: String(level), levelName: `第${level}级`, userId });
    else vq.log(`阿拉丁事件预览4: ${level} 升级`);
  }

  private plugIn(): HostObject | undefined {
    // A host with `KSGameGlobal` is ruled out first, even if miniGame() would find an object
    // there.
    return hostObject("KSGameGlobal") ? undefined : miniGame();
  }

  private stage(level: number): { stageId: string; stageName: string; userId: string } {
    return { stageId: String(level), stageName: `第${level}关`, userId: String(vq.vorrelSDK.UserID) };
  }
}
