import { ImageSource, Texture } from "pixi.js";
import { pictures } from "../assets/pictures";

const KEEP = 3000;

/** The texture pages of the picture groups. A group comes when something shows it. */
export class Pages {
  private ready = new Map<string, Texture[]>();
  private loading = new Map<string, Promise<void>>();
  /** Pages that have arrived, but not on the graphics card. */
  private fresh: Texture[] = [];
  /** Groups that nobody has asked for since they were let go. */
  private unwanted = new Map<string, number>();

  /**
   * @param folder where the pages lie
   * @param changed called when what waits for pictures should look for them again
   * @param shown the groups that something still shows
   * @param upload hands a page to the graphics card
   */
  constructor(
    private folder: string,
    private changed: () => void,
    private shown: () => Set<string>,
    private upload: (page: Texture) => void,
  ) {}

  /** A page's texture; nothing until it has arrived. */
  get(group: string, page: number): Texture | null {
    const pages = this.ready.get(group);
    if (pages) return pages[page] ?? null;
    this.load(group).catch(() => {});
    return null;
  }

  load(group: string): Promise<void> {
    this.unwanted.delete(group);
    if (this.ready.has(group)) return Promise.resolve();
    let load = this.loading.get(group);
    if (!load) {
      load = this.fetch(group);
      this.loading.set(group, load);
      const forget = () => this.loading.delete(group);
      // What still shows a group that failed asks for it again, but not in every frame.
      load.then(forget, async () => {
        await pause(KEEP);
        forget();
        this.changed();
      });
    }
    return load;
  }

  /** A picture from the network, as a group of its own; answers its size. */
  async open(group: string, url: string): Promise<{ width: number; height: number }> {
    const texture = await fetchPage(url, group);
    this.ready.set(group, [texture]);
    return { width: texture.width, height: texture.height };
  }

  /** Resolves when nothing is on its way any more. */
  async settled(): Promise<void> {
    if (this.loading.size) await Promise.allSettled(this.loading.values());
  }

  private async fetch(group: string): Promise<void> {
    const pages = pictures.manifest.groups[group]?.pages ?? [];
    const textures = await Promise.all(pages.map(({ file }) => fetchPage(this.addressOf(file), group)));
    this.ready.set(group, textures);
    this.fresh.push(...textures);
    this.changed();
  }

  /** To be called after each picture: one page at a time, since all that a new scene shows would hold it up. */
  uploadNext(): void {
    const page = this.fresh.shift();
    if (page && !page.destroyed) this.upload(page);
  }

  private addressOf(file: string): string {
    return /^\w+:/.test(file) ? file : this.folder + file;
  }

  /** Nobody holds the group any more; it goes once nothing shows it. */
  drop(group: string): void {
    if (this.ready.has(group)) this.unwanted.set(group, performance.now() + KEEP);
  }

  /** To be called now and then. */
  tidy(): void {
    if (!this.unwanted.size) return;
    const now = performance.now();
    let shown: Set<string> | null = null;
    for (const [group, time] of this.unwanted) {
      if (time > now) continue;
      shown ??= this.shown();
      if (shown.has(group)) {
        this.unwanted.set(group, now + KEEP);
        continue;
      }
      this.unwanted.delete(group);
      for (const texture of this.ready.get(group) ?? []) texture.destroy(true);
      this.ready.delete(group);
    }
  }
}

const pause = (ms: number) => new Promise((wait) => setTimeout(wait, ms));

async function fetchPage(url: string, label: string): Promise<Texture> {
  for (let tries = 0; ; tries++) {
    try {
      const answer = await fetch(url);
      if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
      const resource = await createImageBitmap(await answer.blob());
      return new Texture({ label, source: new ImageSource({ resource, autoGarbageCollect: false }) });
    } catch (error) {
      if (tries === 2) throw error;
      await pause(300 << tries);
    }
  }
}
