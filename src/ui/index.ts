export { type Currency, currencyBar, progressBar, tab, toggle } from "./bars";
export {
  type ButtonHue,
  paintButton,
  pictureButton,
  type RoundKind,
  roundButton,
  textButton,
  touchArea,
} from "./buttons";
export { coast, gameName, namePlace } from "./coast";
export { comeIn, comeLate, leap, popIn, stamp } from "./comeIn";
export { CREAM, type Hue, hues, INK, SOFT_INK, WHITE } from "./hues";
export { itemCell, type Rarity, rarities, redDot } from "./items";
export { scrollList } from "./lists";
export { blinking, bobbing, pulsing, rocking, snoring, turning } from "./moves";
export { cover, dim, fill, type PanelOptions, panel, type RibbonHue, ribbon, sheet, stick } from "./panels";
export { kit, picture } from "./picture";
export { Swing } from "./Swing";
export { dialogScreen, room, screen } from "./screens";
export { shake } from "./shake";
export { sky } from "./sky";
export { cheer, coins, stars } from "./stars";
export { paintEdge, paragraph, text } from "./text";
export { tutorBird } from "./tutor";
export { wobble } from "./wobble";
export { words } from "./words";
