import { engine } from "@/engine";
import type { SoundConf } from "@/vq/scripts/AudioManager";
import { vq } from "@/vq/scripts/vq";
import type { Table } from "./DataManager";
import { GameManager } from "./GameManager";
import type { AudioRow } from "./rows/lobbyRows";

const CLICK = 16;
/** The same sound within this many milliseconds only gets louder and harsher. */
const CROWDED = 50;

/** The game's sounds and music by their id, and the player's two volumes. */
export class AudioMgr {
  /** The first voices of the tutorials. */
  reloadConf = [32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 44, 45, 46];
  /** What sounds in battles. */
  readonly battleConf = [1, 2, 3, 4, 5, 6, 12, 13, 14, 18, 19, 20, 21, 23, 25, 26, 28, 29, 43];
  /** When a sound began last, by id. */
  private readonly begun = new Map<number, number>();
  isOpenMuise = true;
  isOpenSound = true;
  isOpenBGM = true;
  /** The music asked for last; -1 for none. */
  cleanPlayBGMId = -1;

  constructor() {
    const { sound, bgm } = GameManager.userManager.LocalData;
    vq.audio.volume = sound;
    vq.audio.volumeBGM = bgm;
    const { events } = vq.event;
    vq.event.add(events.GAME_SHOW, this, () => {
      this.resumeBGM();
      vq.log("重启音效");
    });
    vq.event.add(events.GAME_HIDE, this, () => {
      this.pauseBGM();
      vq.log("暂停音效");
    });
  }

  get AudioList(): Table<"audio"> {
    return GameManager.dataManager.getConf("audio");
  }

  get volume(): number {
    this.isOpenSound = vq.audio.volume > 0;
    return vq.audio.volume;
  }

  set volume(volume: number) {
    vq.audio.volume = volume;
    this.isOpenSound = volume > 0;
    this.saveInfo();
    if (!this.isOpenSound) vq.audio.stopAllEffect();
  }

  get volumeBGM(): number {
    this.isOpenBGM = vq.audio.volumeBGM > 0;
    return vq.audio.volumeBGM;
  }

  set volumeBGM(volume: number) {
    vq.audio.volumeBGM = volume;
    this.isOpenBGM = volume > 0;
    this.saveInfo();
    if (this.isOpenBGM && this.cleanPlayBGMId !== -1) this.playBGM(this.cleanPlayBGMId);
    else this.pauseBGM();
  }

  getAudioById(id: number): AudioRow | undefined {
    return this.AudioList?.get(id);
  }

  getConfById(id: number): SoundConf | undefined {
    const row = this.getAudioById(id);
    return row && { url: `audio/${row.url}`, recycle: row.isRecycle };
  }

  addClickEffect(): void {
    this.playEffect(CLICK, false);
  }

  playBGM(id: number): void {
    this.cleanPlayBGMId = id;
    const conf = id === -1 ? undefined : this.getConfById(id);
    if (conf && this.isOpenMuise && this.volumeBGM > 0) vq.audio.playBGM(conf);
  }

  pauseBGM(): void {
    vq.audio.pauseBGM();
  }

  resumeBGM(): void {
    vq.audio.resumeBGM();
  }

  stopBGM(): void {
    this.cleanPlayBGMId = -1;
    vq.audio.stopBGM();
  }

  /** `started` gets the playback's id for `stopEffect`, the clip and the sound id. */
  playEffect(
    id: number,
    loop = false,
    started?: (playback: number, clip: unknown, id: number) => void,
    finished?: () => void,
  ): void {
    const conf = this.getConfById(id);
    if (!conf || !this.isOpenMuise || this.volume <= 0) return;
    if (!loop && !finished && this.isCrowded(id)) return;
    vq.audio.playEffect(conf, loop, (playback, clip) => started?.(playback, clip, id), finished);
  }

  /** For blows that are heard behind others; `loudness` from 0 to 1. */
  playQuietly(id: number, loudness: number): void {
    this.playEffect(id, false, (playback) =>
      engine.audio.setEffectVolume(playback, loudness * vq.audio.volume),
    );
  }

  private isCrowded(id: number): boolean {
    const now = engine.now();
    if (now - (this.begun.get(id) ?? Number.NEGATIVE_INFINITY) < CROWDED) return true;
    this.begun.set(id, now);
    return false;
  }

  stopEffect(playback: number): void {
    vq.audio.stopEffect(playback);
  }

  saveInfo(): void {
    const { userManager } = GameManager;
    userManager.LocalData.sound = vq.audio.volume;
    userManager.LocalData.bgm = vq.audio.volumeBGM;
    userManager.saveLocalData();
  }

  /** Has the battle's sounds at hand, so that the first blow is heard in time. */
  prepareBattle(): void {
    for (const id of this.battleConf) {
      const conf = this.getConfById(id);
      if (conf) vq.audio.prepare(conf);
    }
  }

  /** Loads the tutorials' first voices, so that none comes late. */
  reloadAudio(): Promise<void> {
    const paths = this.reloadConf.map((id) => this.getConfById(id)?.url).filter((url) => url !== undefined);
    return new Promise((resolve) => vq.audio.reload(paths, () => resolve()));
  }
}
