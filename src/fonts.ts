import "@fontsource/baloo-2/latin-600.css";
import "@fontsource/baloo-2/latin-800.css";
import "@fontsource/baloo-2/latin-ext-600.css";
import "@fontsource/baloo-2/latin-ext-800.css";
import "@fontsource/zcool-kuaile/400.css";

/** The letters without which nothing can be measured; the others come when a text needs them. */
export const openFonts = () =>
  Promise.allSettled([600, 800].map((weight) => document.fonts.load(`${weight} 24px "Baloo 2"`, "A1é")));
