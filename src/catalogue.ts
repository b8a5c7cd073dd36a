import { library, pictures } from "@/engine";
import type { AssetData } from "@/engine/assets/library";
import type { PictureManifest } from "@/engine/assets/pictures";

// The build writes these; without them the game runs, but shows and plays nothing.
const built = import.meta.glob<unknown>(["../generated/pictures.json", "../generated/sounds.json"], {
  eager: true,
  import: "default",
});

/** Makes everything known that the game can load: tables, pictures, sounds, screens and figures. */
export async function openCatalogue(): Promise<void> {
  const manifest = built["../generated/pictures.json"];
  if (manifest) pictures.use(manifest as PictureManifest);
  const sounds = (built["../generated/sounds.json"] ?? {}) as Record<string, AssetData["sound"]>;
  for (const [key, sound] of Object.entries(sounds)) library.add("sound", key, () => sound);
  const [{ tables }] = await Promise.all([
    import("./tables"),
    import("./layouts").then(({ openLayouts }) => openLayouts()),
  ]);
  for (const [key, table] of Object.entries(tables)) library.add("json", key, () => table);
}
