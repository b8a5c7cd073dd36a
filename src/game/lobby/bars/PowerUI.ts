import { engine, isValid, Label, register, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { CurrencyBar } from "./CurrencyBar";

/** The player's stamina. It only grows while such a bar runs, which also makes up for the time away. */
export class PowerUI extends CurrencyBar {
  static {
    register(PowerUI, "PowerUI");
  }
  readonly kind = PROPTYPE.POWER;
  private timeBg: SceneNode | null = null;
  private time!: SceneNode;

  protected get value(): number {
    return GameManager.userManager.UserData.power;
  }

  protected override onAwake(): void {
    this.watch("lbl_power", "UPDATE_POWER", this.addPower);
    this.timeBg = this.node.find("time_bg");
    this.time = (this.timeBg ?? this.node).get("lbl_time");
    engine.events.on("vqChangeLanguage", this.changeLanguage, this);
  }

  protected override onClose(): void {
    engine.events.off("vqChangeLanguage", this.changeLanguage, this);
  }

  private changeLanguage(): void {
    if (isValid(this.node)) this.showPower();
  }

  protected override onStart(): void {
    super.onStart();
    this.showPower();
    this.mathStamp();
  }

  override update(): void {
    this.showPower();
    if (this.value < wsconf().maxPower) this.mathStamp();
  }

  /** The countdown to the next point. Between its end and the point it stays at 0. */
  showPower(): void {
    const { maxPower, powerRecoverTime } = wsconf();
    const { power, powerTime } = GameManager.userManager.UserData;
    const left = powerRecoverTime * 1000 + powerTime - engine.now();
    if (power >= maxPower || powerTime <= 0 || left <= 0) {
      this.isShowTime(false);
      return;
    }
    this.isShowTime(true);
    const text = LanguageManager.instance.getText("%s秒后恢复1体力");
    this.time.need(Label).string = format(text, Math.floor(left / 1000));
  }

  private isShowTime(isShown: boolean): void {
    if (!isShown && this.value < wsconf().maxPower) return;
    this.time.active = isShown;
    if (this.timeBg) this.timeBg.active = isShown;
  }

  /** Adds what has grown since the last stamp. A clock that was turned back counts like one that went on. */
  mathStamp(): void {
    const { userManager } = GameManager;
    const { UserData } = userManager;
    const { maxPower, powerRecoverTime } = wsconf();
    const now = engine.now();
    if (!UserData.powerTime) {
      UserData.powerTime = now;
      return;
    }
    const elapsed = Math.floor(Math.abs(UserData.powerTime - now) / 1000);
    if (elapsed <= powerRecoverTime || UserData.power >= maxPower) return;
    UserData.powerTime = now;
    UserData.power = Math.min(UserData.power + Math.floor(elapsed / powerRecoverTime), maxPower);
    // Other devices reckon it themselves, so the cloud needn't hear of it.
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO, false);
    vq.event.trigger(vq.event.events.UPDATE_POWER);
  }

  addPower(): void {
    this.openSource(vq.ui.views.freePower);
  }
}
