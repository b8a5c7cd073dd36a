import { type Asset, engine, perGame } from "@/engine";
import { vq } from "./vq";

type Sound = Asset<"sound">;

/** A sound of the bundle "otherRes". */
export interface SoundConf {
  url: string;
  /** Give the clip back after each playback instead of keeping it. */
  recycle: boolean;
}

const BUNDLE = "otherRes";

/** One looping piece of music and any number of effects, loaded at first use. */
export class AudioManager {
  static getInstance = perGame(() => new AudioManager());

  readonly audioPath = "audio/";
  private clips = new Map<string, Sound>();
  /** Loaded ahead of time; a recyclable clip leaves after its first playback. */
  private reloadList = new Map<string, Sound>();
  /** Playbacks whose clips are to be given back. */
  private playing = new Map<number, { clip: Sound; url: string }>();
  private curBGConf: SoundConf | null = null;
  private effectVolume = 1;

  /** Loudness of the effects, 0 to 1. */
  get volume(): number {
    return this.effectVolume;
  }
  set volume(value: number) {
    this.effectVolume = value;
  }

  get volumeBGM(): number {
    return engine.audio.musicVolume;
  }
  set volumeBGM(value: number) {
    engine.audio.musicVolume = value;
  }

  playBGM(conf?: SoundConf | null): void {
    if (!conf) return;
    this.curBGConf = conf;
    const known = this.clips.get(conf.url);
    if (known) {
      engine.audio.playMusic(known.data);
      return;
    }
    this.load(conf, (clip) => {
      // Other music, or none, may have been asked for since.
      if (this.curBGConf === conf) engine.audio.playMusic(clip.data);
    });
  }

  pauseBGM(): void {
    engine.audio.pauseMusic();
  }

  stopBGM(): void {
    this.curBGConf = null;
    engine.audio.stopMusic();
  }

  resumeBGM(): void {
    if (vq.adMgr.isWX && this.curBGConf) this.playBGM(this.curBGConf);
    else engine.audio.resumeMusic();
  }

  /** `started` gets the id by which the effect can be stopped. */
  playEffect(
    conf: SoundConf,
    loop = false,
    started?: (id: number, clip: Sound, conf: SoundConf) => void,
    finished?: () => void,
  ): void {
    const play = (clip: Sound) => {
      const id = engine.audio.playEffect(clip.data, loop, this.effectVolume, () => {
        this.release(id);
        finished?.();
      });
      if (conf.recycle) this.playing.set(id, { clip, url: conf.url });
      started?.(id, clip, conf);
    };
    const known = this.clips.get(conf.url);
    if (known) play(known);
    else this.load(conf, play);
  }

  /** Has an effect ready to play at once. */
  prepare(conf: SoundConf): void {
    if (!this.clips.has(conf.url)) this.load(conf, (clip) => engine.audio.prepare(clip.data));
  }

  /** Gives back the clip of a playback that is over, and what was loaded ahead of time for it. */
  private release(id: number): void {
    const playback = this.playing.get(id);
    if (!playback) return;
    const { clip, url } = playback;
    this.playing.delete(id);
    vq.assetManager.DecCache(clip);
    if (this.reloadList.get(url) === clip) {
      this.reloadList.delete(url);
      vq.assetManager.DecCache(clip);
    }
  }

  stopEffect(id: number): void {
    engine.audio.stopEffect(id);
    this.release(id);
  }

  stopAllEffect(): void {
    engine.audio.stopAllEffects();
    for (const id of [...this.playing.keys()]) this.release(id);
  }

  /** Delivers a clip, with a reference of its own; one that cannot be loaded is left silent. */
  load(conf: SoundConf, done: (clip: Sound) => void): void {
    const deliver = (clip: Sound) => {
      if (!conf.recycle) this.clips.set(conf.url, clip);
      done(clip);
    };
    const preloaded = this.reloadList.get(conf.url);
    if (preloaded) {
      vq.assetManager.AddCache(preloaded);
      deliver(preloaded);
      return;
    }
    vq.assetManager.Load(
      conf.url,
      "sound",
      (error, clip) => {
        if (clip) deliver(clip);
        else vq.log("音乐加载失败!", conf.url, error);
      },
      undefined,
      BUNDLE,
    );
  }

  /** Loads clips ahead of time. */
  reload(paths: string[], done?: (clips: Sound[]) => void): void {
    vq.assetManager.Load(
      paths,
      "sound",
      (error, clips) => {
        if (error) {
          vq.log("预加载音效失败");
          vq.offerRetry("资源加载失败", () => this.reload(paths, done));
          return;
        }
        for (const [i, clip] of clips.entries()) this.reloadList.set(paths[i]!, clip);
        done?.(clips);
      },
      undefined,
      BUNDLE,
    );
  }
}
