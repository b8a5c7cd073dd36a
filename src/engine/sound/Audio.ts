import type { SoundFile } from "./SoundFile";

export interface Playing {
  volume: number;
  /** 1 as recorded, 2 an octave higher and twice as fast. */
  pitch: number;
  pause(): void;
  resume(): void;
  stop(): void;
}

/** Plays sound files; the browser's waits for the first touch, a headless one only keeps the time. */
export interface SoundOutput {
  play(sound: SoundFile, loop: boolean, volume: number, ended: () => void): Playing;
  /** Fetches a sound that will be wanted soon. */
  prepare?(sound: SoundFile): void;
}

/** One looping music channel and any number of effects. */
export class Audio {
  private music: Playing | null = null;
  private musicLoudness = 1;
  private effects = new Map<number, Playing>();
  private nextId = 1;

  constructor(private output: SoundOutput) {}

  playMusic(sound: SoundFile): void {
    this.stopMusic();
    this.music = this.output.play(sound, true, this.musicLoudness, () => {});
  }

  stopMusic(): void {
    this.music?.stop();
    this.music = null;
  }

  pauseMusic(): void {
    this.music?.pause();
  }

  resumeMusic(): void {
    this.music?.resume();
  }

  get musicVolume(): number {
    return this.musicLoudness;
  }

  set musicVolume(value: number) {
    this.musicLoudness = value;
    if (this.music) this.music.volume = value;
  }

  prepare(sound: SoundFile): void {
    this.output.prepare?.(sound);
  }

  /** Answers the id by which the effect can be changed or stopped. */
  playEffect(sound: SoundFile, loop: boolean, volume: number, ended?: () => void): number {
    const id = this.nextId++;
    const playing = this.output.play(sound, loop, volume, () => {
      this.effects.delete(id);
      ended?.();
    });
    this.effects.set(id, playing);
    return id;
  }

  stopEffect(id: number): void {
    this.effects.get(id)?.stop();
    this.effects.delete(id);
  }

  setEffectVolume(id: number, volume: number): void {
    const playing = this.effects.get(id);
    if (playing) playing.volume = volume;
  }

  setEffectPitch(id: number, pitch: number): void {
    const playing = this.effects.get(id);
    if (playing) playing.pitch = pitch;
  }

  stopAllEffects(): void {
    for (const playing of this.effects.values()) playing.stop();
    this.effects.clear();
  }

  stopAll(): void {
    this.stopMusic();
    this.stopAllEffects();
  }
}
