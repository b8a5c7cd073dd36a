import { engine, perGame } from "@/engine";
import { AssetManager } from "./AssetManager";
import { AudioManager } from "./AudioManager";
import { CommonData } from "./CommonData";
import { ConstValue } from "./ConstValue";
import { DebugMgr } from "./DebugMgr";
import { btnAction } from "./helpers/btnAction";
import * as dates from "./helpers/dates";
import * as geometry from "./helpers/geometry";
import * as numbers from "./helpers/numbers";
import * as records from "./helpers/records";
import * as texts from "./helpers/texts";
import { LanguageManager } from "./LanguageManager";
import { LanguageType } from "./LanguageType";
import { ListenerManager } from "./ListenerManager";
import { type LocalInfo, readLocalInfo, writeLocalInfo } from "./localInfo";
import { Network } from "./Network";
import type {
  AccountServices,
  AdServices,
  AnalyticsServices,
  ChannelKit,
  PlatformFactories,
  RecorderServices,
} from "./PlatformServices";
import { UIManager } from "./UIManager";

const helpers = { ...numbers, ...geometry, ...dates, ...records, ...texts, btnAction };

type LogLevel = "log" | "info" | "error" | "warn" | "debug" | "table";

/** The services of the framework, in one place for the whole game. */
class Framework {
  ui!: UIManager;
  vorrelSDK!: AccountServices;
  aldSdk!: AnalyticsServices;
  adMgr!: AdServices;
  ttRecorder!: RecorderServices;
  channelKit!: ChannelKit;
  localInfo: LocalInfo = { language: LanguageType.portuguese };
  readonly sys = new ConstValue();
  readonly network = new Network();
  private platform: PlatformFactories | null = null;
  private failedLoads = perGame(() => new Map<() => void, string>());
  private run = perGame(() => ({ isStarted: false }));

  get isStart(): boolean {
    return this.run().isStarted;
  }
  get assetManager(): AssetManager {
    return AssetManager.getInstance();
  }
  get event(): ListenerManager {
    return ListenerManager.getInstance();
  }
  get audio(): AudioManager {
    return AudioManager.getInstance();
  }
  get common(): CommonData {
    return CommonData.getInstance();
  }
  get debugMgr(): DebugMgr {
    return DebugMgr.getInstance();
  }

  /** To be called before the start, by whoever knows the platform layer. */
  usePlatform(factories: PlatformFactories): void {
    this.platform = factories;
  }

  /** Starts the services in their order; works once in each game. */
  async init(): Promise<void> {
    if (this.isStart) return;
    if (!this.platform) throw new Error("The framework has no platform; call usePlatform first");
    this.run().isStarted = true;
    this.ui = new UIManager();
    this.localInfo = readLocalInfo({ language: LanguageType.portuguese });
    this.vorrelSDK = this.platform.vorrelSDK();
    this.aldSdk = this.platform.aldSdk();
    this.adMgr = this.platform.adMgr();
    this.channelKit = this.platform.channelKit();
    this.adMgr.init();
    this.adMgr.fitScreen();
    engine.screen.events.on("frame-changed", () => this.adMgr.fitScreen());
    this.ttRecorder = this.platform.ttRecorder();
    engine.events.on("show", this.onEnterForeground, this);
    engine.events.on("hide", this.onEnterBackground, this);
    this.changeLanguage();
  }

  onEnterForeground(): void {
    this.adMgr.onEnterForeground();
  }

  onEnterBackground(): void {
    this.adMgr.onEnterBackground();
  }

  /** Only one edition follows the player's system; the others begin in Chinese. */
  changeLanguage(): void {
    const system = engine.services.language;
    this.log("==>>>当前语言", system);
    const languages = { es: LanguageType.portuguese, pt: LanguageType.portuguese, zh: LanguageType.chinese };
    const code = system.slice(0, 2) as keyof typeof languages;
    this.localInfo.language = languages[code] ?? LanguageType.english;
    if (!this.adMgr.isGOOGLE) {
      this.localInfo.language = LanguageType.chinese;
      this.saveLocalInfo();
    }
    LanguageManager.instance.setLanguage(this.localInfo.language);
  }

  getlocalInfo(defaults: LocalInfo): LocalInfo {
    return readLocalInfo(defaults);
  }

  /** A full device must not keep the game from starting. */
  saveLocalInfo(): void {
    try {
      writeLocalInfo(this.localInfo);
    } catch (error) {
      this.log("localInfo", error);
    }
  }

  /** Opens a bundle. After a failure the player can have it tried again, until it works. */
  loadBundle(name: string, done?: () => void): void {
    engine.assets.loadBundle(name, (error) => {
      if (!error) {
        done?.();
        return;
      }
      this.error(`资源包加载出错--${name}`, error);
      this.offerRetry("资源加载出错", () => this.loadBundle(name, done));
    });
  }

  /** A bundle that is open already, else null. */
  getBundle(name: string): { name: string } | null {
    return engine.assets.hasBundle(name) ? { name } : null;
  }

  /** Shows what has failed, with a button that tries again as the only way on: everything that failed by then. */
  offerRetry(content: string, retry: () => void): void {
    this.failedLoads().set(retry, content);
    this.remindOfFailures();
  }

  /** To be called when a dialog closes: it may have taken the place of that one. */
  remindOfFailures(): void {
    const waiting = this.failedLoads();
    const content = [...waiting.values()].at(-1);
    if (!content) return;
    const succeed = () => {
      const all = [...waiting.keys()];
      waiting.clear();
      for (const again of all) again();
    };
    this.ui.UImodel.showModal({ content, confirmText: "重新加载", showCancel: false, succeed });
  }

  // ---- logging

  get isDebug(): boolean {
    return this.common.DynamicData.enableDebug;
  }

  get isWx(): boolean {
    return false;
  }

  log = this.logger("log");
  info = this.logger("info");
  error = this.logger("error");
  warn = this.logger("warn");
  debug = this.logger("debug");
  table = this.logger("table");
  cclog = (..._values: unknown[]): void => {};

  private logger(level: LogLevel): (...values: unknown[]) => void {
    return (...values) => {
      if (this.isDebug) console[level](...values);
    };
  }
}

export const vq: Framework & typeof helpers = Object.assign(new Framework(), helpers);
