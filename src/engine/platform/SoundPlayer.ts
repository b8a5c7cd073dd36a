import type { Playing, SoundOutput } from "../sound/Audio";
import type { SoundFile } from "../sound/SoundFile";

const FADE = 0.02;
const SILENCE = 0.003;
/** Long pieces are forgotten when they end; short effects stay decoded. */
const SHORT = 12;
const LIMITER = { threshold: -4, knee: 4, ratio: 12, attack: 0.002, release: 0.12 };

/** Plays sounds through Web Audio. Before the first touch browsers keep silent; a loop asked for by then starts with it. */
export class SoundPlayer implements SoundOutput {
  private context: AudioContext | null = null;
  /** Keeps many sounds at once from cracking. */
  private limiter: DynamicsCompressorNode | null = null;
  private buffers = new Map<string, Promise<AudioBuffer>>();

  play(sound: SoundFile, loop: boolean, volume: number, ended: () => void): Playing {
    return new Voice(this, sound, loop, volume, ended);
  }

  prepare(sound: SoundFile): void {
    // Before the first touch nothing can be decoded; the sound then loads when it plays.
    if (this.context) this.buffer(sound).catch(() => {});
  }

  /** Where voices lead to. */
  get output(): AudioNode {
    return this.limiter!;
  }

  /** The context, once the player has touched the page. */
  get running(): AudioContext | null {
    return this.context;
  }

  /** Voices that wait for the first touch. */
  readonly waiting = new Set<Voice>();

  /** To be called at every touch and key: the browser lets sound begin only there. */
  unlock(): void {
    if (!this.context) {
      if (!("AudioContext" in window)) return;
      this.context = new AudioContext({ latencyHint: "interactive" });
      this.limiter = new DynamicsCompressorNode(this.context, LIMITER);
      this.limiter.connect(this.context.destination);
      for (const voice of this.waiting) voice.begin();
      this.waiting.clear();
    }
    if (this.context.state !== "running" && !document.hidden) this.context.resume().catch(() => {});
  }

  /** Keeps quiet while the page is hidden. */
  pause(hidden: boolean): void {
    const change = hidden ? this.context?.suspend() : this.context?.resume();
    change?.catch(() => {});
  }

  buffer({ url, duration }: SoundFile): Promise<AudioBuffer> {
    const known = this.buffers.get(url);
    if (known) return known;
    const load = fetch(url)
      .then((answer) => {
        if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
        return answer.arrayBuffer();
      })
      .then((data) => this.context!.decodeAudioData(data));
    this.buffers.set(url, load);
    const forget = () => this.buffers.delete(url);
    load.then(() => duration > SHORT && forget(), forget);
    return load;
  }
}

/** One sound that plays, or waits to. */
class Voice implements Playing {
  private loudness: number;
  private source: AudioBufferSourceNode | null = null;
  private gain: GainNode | null = null;
  private buffer: AudioBuffer | null = null;
  /** Where the sound begins in its file, and where it goes on. */
  private begins = 0;
  private from = 0;
  private startedAt = 0;
  private paused = false;
  private stopped = false;

  constructor(
    private player: SoundPlayer,
    private sound: SoundFile,
    private loop: boolean,
    volume: number,
    private ended: () => void,
  ) {
    this.loudness = volume;
    if (player.running) this.begin();
    else if (loop) player.waiting.add(this);
    // An effect from before the first touch would come too late to make sense.
    else setTimeout(() => this.finish(), sound.duration * 1000);
  }

  get volume(): number {
    return this.loudness;
  }

  set volume(value: number) {
    this.loudness = value;
    const { running } = this.player;
    if (this.gain && running) this.gain.gain.setTargetAtTime(value, running.currentTime, FADE);
  }

  begin(): void {
    this.player.buffer(this.sound).then(
      (buffer) => {
        this.buffer = buffer;
        this.from = this.begins = this.sound.start ?? onset(buffer);
        if (!this.paused && !this.stopped) this.start();
      },
      () => this.finish(),
    );
  }

  private start(): void {
    const context = this.player.running!;
    const source = context.createBufferSource();
    const gain = context.createGain();
    source.buffer = this.buffer;
    source.loop = this.loop;
    source.loopStart = this.begins;
    source.loopEnd = this.begins + this.sound.duration;
    gain.gain.value = this.loudness;
    source.connect(gain).connect(this.player.output);
    source.onended = () => source === this.source && this.finish();
    source.start(0, this.from);
    this.startedAt = context.currentTime;
    this.source = source;
    this.gain = gain;
  }

  pause(): void {
    if (this.paused) return;
    this.paused = true;
    const { source } = this;
    if (!source) return;
    this.from += this.player.running!.currentTime - this.startedAt;
    if (this.loop) this.from = this.begins + ((this.from - this.begins) % this.sound.duration);
    this.source = null;
    source.stop();
  }

  resume(): void {
    if (!this.paused) return;
    this.paused = false;
    if (this.buffer && !this.stopped) this.start();
  }

  stop(): void {
    this.stopped = true;
    this.player.waiting.delete(this);
    const { source, gain } = this;
    if (!source) return;
    this.source = null;
    const now = this.player.running!.currentTime;
    gain!.gain.setTargetAtTime(0, now, FADE);
    source.stop(now + FADE * 5);
  }

  private finish(): void {
    if (this.stopped) return;
    this.stopped = true;
    this.source = null;
    this.ended();
  }
}

/** Seconds of silence that the file's format put in front. */
function onset(buffer: AudioBuffer): number {
  const samples = buffer.getChannelData(0);
  const most = Math.min(samples.length, 4000);
  for (let i = 0; i < most; i++) {
    if (Math.abs(samples[i]!) > SILENCE) return Math.max(0, i - 64) / buffer.sampleRate;
  }
  return 0;
}
