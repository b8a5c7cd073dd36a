import { engine, perGame } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { Native } from "./Native";

enum Login_CallBack_INDEX {
  CallBack_pay = 3,
  OFF_LINE = 7,
  ON_LINE = 8,
}

const BUSY = -1;

type PayCallback = (result: { code: number; msg: string; data: unknown }) => void;

/** The bridge to a native app around the game: payments, and news of the network. */
export class NativePay {
  static getInstance = perGame(() => new NativePay());
  private payCallBack: PayCallback | undefined;

  /**
   * A page has no native side, so the callback stays uncalled. Results don't tell what was paid, so there is
   * one payment at a time.
   */
  pay(product: unknown, done: PayCallback): void {
    if (this.payCallBack) {
      done({ code: BUSY, msg: "busy", data: undefined });
      return;
    }
    this.payCallBack = done;
    Native.callClass("SdkManager", "pay", JSON.stringify(product));
  }

  checkNetworkState(): boolean {
    return false;
  }

  /** Called by the native side. */
  onResult(index: number, ...values: unknown[]): void {
    vq.info(`NativePay onResult index = ${index} args =`, values);
    const { events } = vq.event;
    const announce = (event: string) => engine.clock.after(300, () => vq.event.trigger(event));
    if (index === Login_CallBack_INDEX.CallBack_pay) {
      const done = this.payCallBack;
      // A result that comes twice is paid out once.
      this.payCallBack = undefined;
      done?.({ code: Number(values[0]), msg: "", data: values[1] });
    } else if (index === Login_CallBack_INDEX.OFF_LINE) announce(events.OFF_LINE);
    else if (index === Login_CallBack_INDEX.ON_LINE) announce(events.ON_LINE);
  }
}
