import { engine, perGame } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { Native } from "./Native";
import { whenTouched } from "./whenTouched";

enum Login_CallBack_INDEX {
  CallBack_pay = 3,
  OFF_LINE = 7,
  ON_LINE = 8,
}

export interface PayResult {
  /** 0 for paid. */
  code: number;
  /** Empty in all that comes from the native side. */
  msg: string;
  data?: unknown;
}

type PayCallback = (result: PayResult) => void;

/** The `msg` of a payment that got no result in time. It may still come. */
export const NO_ANSWER = "no answer";
/** Milliseconds that a payment may keep others waiting. */
const PATIENCE = 60_000;

/** The bridge to a native app around the game: payments, and news of the network. */
export class NativePay {
  static getInstance = perGame(() => new NativePay());
  private payCallBack: PayCallback | undefined;
  private hearLate: PayCallback | undefined;
  private readonly unheard: PayResult[] = [];

  /** Results don't tell what was paid, so there is one payment at a time. A page has no native side to give one. */
  pay(product: unknown, done: PayCallback): void {
    if (this.payCallBack) {
      done({ code: -1, msg: "busy" });
      return;
    }
    this.payCallBack = done;
    whenTouched(PATIENCE, () => {
      if (this.payCallBack !== done) return;
      // This touch must not begin another payment before the player has read of this one.
      engine.input.releaseAll();
      this.finish({ code: -1, msg: NO_ANSWER });
    });
    Native.callClass("SdkManager", "pay", JSON.stringify(product));
  }

  private finish(result: PayResult): void {
    const done = this.payCallBack;
    // A result that comes twice is paid out once.
    this.payCallBack = undefined;
    done?.(result);
  }

  /** Takes the results that no buyer waits for; an earlier run's may have come before anybody listened. */
  onLateResult(hear: PayCallback): void {
    this.hearLate = hear;
    for (const result of this.unheard.splice(0)) hear(result);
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
      const result = { code: Number(values[0]), msg: "", data: values[1] };
      if (this.payCallBack) this.finish(result);
      else if (this.hearLate) this.hearLate(result);
      else this.unheard.push(result);
    } else if (index === Login_CallBack_INDEX.OFF_LINE) announce(events.OFF_LINE);
    else if (index === Login_CallBack_INDEX.ON_LINE) announce(events.ON_LINE);
  }
}
