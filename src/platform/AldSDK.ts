import { perGame } from "@/engine";

/** Analytics of some hosts; elsewhere nothing is sent. */
export class AldSDK {
  static getInstance = perGame(() => new AldSDK());

  send(_event: string, _second?: unknown, _third?: unknown): void {}
  sendData(_event: string, _data: unknown): void {}
  sendStartLevel(_level: number): void {}
  sendEndLevel(_level: number): void {}
  sendUpgrade(_level: number): void {}
}
