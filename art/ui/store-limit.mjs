// The store's page of offers that change with every visit: shelves of three, and their seller.
import * as L from "./src/lib.mjs";
import { card, fit, put, store, tile, whiteCard } from "./src/props-offers.mjs";
const { g, at, circle, rect, path, txt, button, lg, INK } = L;
L.begin();
/**
 * Both helpers return a function of x and y instead of markup, so the offers table can name its
 * pictures before the place of each cell is known.
 */
const I = (name) => (x, y) => fit(`icons/${name}`, x, y, 94), U = (frame, figure) => (x, y) => card(`unlock_${frame}`, figure, x, y, 102);
const offers = [
  ["血量+1", I("heart"), "legend", 50], ["解锁霸王龙", U("claw", "tentacles/trex"), "epic", 100], ["格子数量+1", I("shopGrid"), "rare", 0],
  ["生命+1", I("life"), "legend", 500], ["解锁海星", U("pet", "pets/starfishbuddy"), "epic", 100], ["解锁海螺头盔", U("helmet", "heads/conch"), "rare", 100],
  ["解锁蜂后", U("claw", "tentacles/queen_bee"), "epic", 50], ["解锁青蛙", U("claw", "tentacles/frog"), "epic", 100], ["解锁独角鲸", U("claw", "tentacles/narwhal"), "epic", 150],
];
/**
 * Cells start 294 apart, at 300, 594 and 888, which keeps the space to the left free for the
 * seller.
 */
const X = 300, cw = 274, ch = 222, gap = 20;
/**
 * A price of 0 means sold out: the picture gets a veil and the price tag gives way to a disabled
 * button. The index runs over all nine offers, and i % 3 turns it back into a column.
 */
const cell = ([name, pic, rar, price], i) => { const sold = !price;
  // Only the very first cell gives its name label the id lbl_propName.
  return g(`limitShopItem-${i}`, whiteCard(cw, ch) + tile(12, 44, cw - 24, 106, rar) + pic(cw / 2, 97) + txt(cw / 2, 24, name, 26, { fill: INK, id: i ? "" : "lbl_propName" }) +
    (sold ? rect(12, 44, cw - 24, 106, 20, "#4379AE", 'opacity=".62"') + button(26, 156, cw - 52, 52, "grey", { state: "disabled", r: 24, label: "已售罄", size: 26 })
      : L.priceTag(26, 156, "shells", price, { w: cw - 52, h: 52, id: "buyBtn", size: 33 })), at(X + (i % 3) * (cw + gap), 0)); };
/**
 * Rows stand 248 apart, at 34, 282 and 530. The board reaches 232 below the top of its row, so 16
 * remain before the next one. The seller's counter asks for the gradient "shelf" with an empty
 * list of stops, so this line, which supplies them, has to run first.
 */
const shelves = [0, 1, 2].map((row) => g(`limitShopShow-${row}`, g(row ? "" : "shelf", rect(X - 16, ch - 16, 3 * cw + 2 * gap + 32, 26, 12, "#9C5A34") + rect(X - 16, ch - 18, 3 * cw + 2 * gap + 32, 20, 10, lg("shelf", [[0, "#FFD9A8"], [1, "#D98F5C"]]))) + offers.slice(row * 3, row * 3 + 3).map((o, i) => cell(o, row * 3 + i)).join(""), at(0, 34 + row * (ch + 26)))).join("");
// the seller stands in a niche of the wall, so the shelves can run past him
const niche = g("seller", rect(13, 17, 254, 523, 27, lg("niche", [[0, "#4FA6D6"], [0.6, "#86D0F2"], [1, "#5DB4E2"]])) + path("M13 440H267V513Q267 540 240 540H40Q13 540 13 513Z", lg("counter", [[0, "#FFB38A"], [0.2, "#F4614A"], [1, "#B93443"]])) + rect(13, 430, 254, 20, 8, lg("shelf", [])) +
  rect(13, 17, 254, 84, 0, "#0B3C6F", 'opacity=".16"') + Array.from({ length: 7 }, (_, i) => path(`M${L.R(13 + i * 36.3)} 17H${L.R(49.3 + i * 36.3)}V74A18.100 18.100 0 0 1 ${L.R(13 + i * 36.3)} 74Z`, i % 2 ? "#fff" : "#F4614A")).join("") + rect(13, 17, 254, 12, 0, "#fff", 'opacity=".25"') +
  put("heads/tutor", 134, 446, 1.22, { id: "helper" }) + g("bubble", L.shadow(34, 122, 212, 74, 24, 0.06) + rect(34, 122, 212, 74, 24, "#fff") + path("M128 190L140 214L158 190Z", "#fff") + txt(140, 159, "买了永久有效！", 25, { fill: INK })) + circle(140, 496, 36, "#7E1F36", 'opacity=".45"') + circle(140, 493, 35, lg("seal", [[0, "#FFF0A0"], [0.5, "#FFC533"], [1, "#E08A00"]])) + circle(140, 493, 28, "#FFF3D8") + L.shell(140, 493, 46));
/**
 * The niche comes after the shelves in the string and so paints over them wherever they meet.
 */
export default { "store-limit": L.doc(1334, 750, store(3, shelves + niche)) };
