export { type Currency, currencyBar, progressBar, slider, tab, toggle } from "./bars";
export { pictureButton, type RoundKind, roundButton, textButton, touchArea } from "./buttons";
export { CREAM, type Hue, hues, INK, SOFT_INK, WHITE } from "./hues";
export { itemCell, type Rarity, rarities, redDot } from "./items";
export { scrollList } from "./lists";
export { dim, fill, panel, type RibbonHue, ribbon, sheet, stick } from "./panels";
export { kit, picture } from "./picture";
export { sky } from "./sky";
export { paragraph, text } from "./text";
