import "@fontsource/baloo-2/latin-600.css";
import "@fontsource/baloo-2/latin-800.css";
import "@fontsource/baloo-2/latin-ext-600.css";
import "@fontsource/baloo-2/latin-ext-800.css";
import "@fontsource/zcool-kuaile/400.css";

/** Milliseconds after the start; the first screens have the network for themselves. */
const QUIET = 6000;

/** The letters without which nothing can be measured; the others follow later, or when a text needs them. */
export function openFonts(): Promise<unknown> {
  setTimeout(openAllLetters, QUIET);
  return Promise.allSettled(
    [600, 800].map((weight) => document.fonts.load(`${weight} 24px "Baloo 2"`, "A1é")),
  );
}

/** Everything that the game can say, so that no text appears with gaps. */
async function openAllLetters(): Promise<void> {
  const { tables } = await import("./tables");
  const texts = tables["languages/config/LanguagesConfig"] as { Chinese: string }[];
  const letters = new Set(texts.map(({ Chinese }) => Chinese).join(""));
  await document.fonts.load('24px "ZCOOL KuaiLe"', [...letters].join(""));
}
