/*
 * Keeps debug flags in memory; a chosen account index goes to storage as text and leaves
 * `debugAccount` unchanged.
 */
import { engine, perGame } from "@/engine";

/** Switches for developers. */
export class DebugMgr {
  static getInstance = perGame(() => new DebugMgr());

  enableDebugAccount = false;
  enableWriteData = false;
  debugAccount?: string;

  init(): void {}

  setDebugAccountIndex(index: number): void {
    engine.storage.setItem("__DEBUG_ACCOUNT_INDEX__", String(index));
  }
}
