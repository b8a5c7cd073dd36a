import type { AssetData, AssetKind } from "./library";

/** Something loaded. It goes at the end of the frame in which its last reference is given back. */
export class Asset<K extends AssetKind = AssetKind> {
  isValid = true;
  refCount = 0;
  /** Answers on their way to somebody who will want it. */
  promised = 0;

  constructor(
    readonly kind: K,
    readonly bundle: string,
    readonly path: string,
    readonly data: AssetData[K],
    private unused: (asset: Asset) => void,
  ) {}

  get key(): string {
    return `${this.bundle}/${this.path}`;
  }

  /** The last part of the path, as the file is called. */
  get name(): string {
    return this.path.slice(this.path.lastIndexOf("/") + 1);
  }

  addRef(): void {
    this.refCount++;
  }

  decRef(): void {
    if (this.refCount > 0 && --this.refCount === 0) this.unused(this as unknown as Asset);
  }
}
