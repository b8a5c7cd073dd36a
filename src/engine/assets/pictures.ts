/** What the picture build writes down about every picture; see `art/README.md`. */
export interface PictureManifest {
  groups: Record<string, { pages: { file: string; width: number; height: number; density?: number }[] }>;
  /** group, page, x, y, w, h on the page; trimX, trimY, width, height in design pixels */
  pictures: Record<string, [string, number, number, number, number, number, number, number, number, number]>;
  slices?: Record<string, [top: number, right: number, bottom: number, left: number]>;
}

let manifest: PictureManifest = { groups: {}, pictures: {} };

/** All pictures by their key, `bundle/path`. Sizes are known before a picture is loaded. */
export const pictures = {
  use(built: PictureManifest): void {
    manifest = built;
  },
  get manifest(): PictureManifest {
    return manifest;
  },
  has(key: string): boolean {
    return key in manifest.pictures;
  },
  size(key: string): { width: number; height: number } {
    const entry = manifest.pictures[key];
    return entry ? { width: entry[8], height: entry[9] } : { width: 0, height: 0 };
  },
  /** The group that is loaded and released together with this picture. */
  group(key: string): string | undefined {
    return manifest.pictures[key]?.[0];
  },
  slices(key: string): [number, number, number, number] | undefined {
    return manifest.slices?.[key];
  },
  keys(): string[] {
    return Object.keys(manifest.pictures);
  },
  /** A picture that no build knows. It is a group of its own. */
  add(key: string, url: string, { width, height }: { width: number; height: number }): void {
    manifest.groups[key] = { pages: [{ file: url, width, height, density: 1 }] };
    manifest.pictures[key] = [key, 0, 0, 0, width, height, 0, 0, width, height];
  },
};
