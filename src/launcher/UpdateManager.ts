import { engine, perGame } from "@/engine";
import { settings } from "@/platform/settings";
import { vq } from "@/vq/scripts/vq";

interface Manifest {
  versionCode: number;
  server: string;
  bundles?: Record<string, string>;
}

const KEY = "updateInfo";
const BUILT_IN_VERSION = 10;
const TEN_MINUTES = 600000;

/**
 * Knows whether the content server has something newer, and goes over to it. A page is always as new as its
 * address serves it, so the launcher doesn't ask.
 */
export class UpdateManager {
  static getInstance = perGame(() => new UpdateManager());

  readonly updateFileUrl = `${settings.contentServer}${settings.productFolder}/app/`;
  /** The least app that still does. */
  readonly AppVersion = 1;
  versionCode = BUILT_IN_VERSION;
  newVersionCode: number;
  updateInfo: Manifest | undefined;

  constructor() {
    const stored = parse(engine.storage.getItem(KEY));
    if (stored) this.versionCode = stored.versionCode;
    this.newVersionCode = this.versionCode;
  }

  /** Caches on the way may serve a manifest for ten minutes. */
  get address(): string {
    return `${this.updateFileUrl}?_t=${Math.floor(engine.now() / TEN_MINUTES)}`;
  }

  async checkUpdate(): Promise<true> {
    try {
      const answer = await engine.services.http({ method: "GET", url: this.address, timeout: 5000 });
      const manifest = answer.status === 200 ? parse(answer.text) : undefined;
      if (manifest) {
        this.updateInfo = manifest;
        this.newVersionCode = manifest.versionCode;
      }
    } catch (error) {
      vq.log(this.updateFileUrl, error);
    }
    return true;
  }

  hasNewVersion(): boolean {
    return this.newVersionCode > this.versionCode;
  }

  /** Starts the game again with the fetched version. Content comes from the operator's own server only. */
  doUpdate(): void {
    const { updateInfo } = this;
    const { launch, restart } = engine.services;
    if (!updateInfo || !this.hasNewVersion()) return;
    if (launch.server) {
      if (originOf(updateInfo.server) !== originOf(settings.contentServer)) {
        vq.error("UpdateManager", updateInfo.server);
        return;
      }
      launch.server = updateInfo.server;
    }
    if (updateInfo.bundles) {
      const changed = Object.entries(updateInfo.bundles)
        .filter(([name, version]) => launch.bundleVersions[name] !== version)
        .map(([name]) => name);
      launch.remoteBundles = [...new Set([...launch.remoteBundles, ...changed])];
      launch.bundleVersions = updateInfo.bundles;
    }
    engine.storage.setItem(KEY, JSON.stringify(updateInfo));
    restart();
  }

  upApp(): void {}

  /** Should the app itself be replaced? None tells its version, so always. */
  checkUpApp(): boolean {
    const version = this.getAppVersion();
    return !version || version < this.AppVersion;
  }

  getAppVersion(): number | undefined {
    return undefined;
  }
}

function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

function parse(text: string | null): Manifest | undefined {
  try {
    const value = JSON.parse(text ?? "null");
    return typeof value?.versionCode === "number" ? value : undefined;
  } catch {
    return undefined;
  }
}
