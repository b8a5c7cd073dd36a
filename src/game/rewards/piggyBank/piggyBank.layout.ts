/*
 * Builds the piggy bank's screen, with the pig on the left and the sum, the progress bar and the
 * buttons on the right. PiggyRank sits on the screen and finds its nodes by path, such as
 * "pig/figure" or "bank/sum/lbl_curGold", so a name or a nesting changed here must be changed
 * there too. Texts left empty are written by its updateInfo.
 */
import { Button, definePrefab, node, part, Skeleton } from "@/engine";
import {
  CREAM,
  coins,
  paragraph,
  picture,
  progressBar,
  ribbon,
  room,
  roundButton,
  screen,
  sheet,
  text,
  textButton,
  turning,
} from "@/ui";
import { IconBesideText } from "@/ui/IconBesideText";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { videoButton } from "../videoButton";
import { PiggyRank } from "./PiggyRank";

const art = "res/screen/piggy-bank/";
/** Middles of the two halves. */
const PIG = -321;
const BANK = 302;

const light = () => [
  picture("rays", "rays", {
    x: PIG,
    y: -5,
    scale: 2.1,
    opacity: 110,
    parts: [turning],
  }),
  picture("glow", "glow", { x: PIG, y: -15, scale: 2.7 }),
];

/**
 * The Button makes this whole node answer a tap, which PiggyRank turns into a hop. The coins are
 * set off after a payment.
 */
const pig = () =>
  node(
    "pig",
    { x: PIG, y: -40, size: [480, 360] },
    [part(Button, { transition: "none" })],
    [
      picture("shadow", "ground-shadow", { x: -22, y: -178, scale: 2.5 }),
      node("figure", { x: 6, y: -179, scale: 1.14 }, [
        part(Skeleton, { data: "res/skeleton/props/piggybank/piggybank" }),
      ]),
      coins("coins", { x: -58, y: 150 }),
    ],
  );

/**
 * IconBesideText gets the label's name as a text, so renaming lbl_curGold means changing it there
 * as well.
 */
const bank = () =>
  sheet("bank", "navy", { x: BANK, y: -4, size: [610, 262] }, [
    node(
      "sum",
      { y: 55 },
      [part(IconBesideText, { textName: "lbl_curGold", room: 540 })],
      [
        picture("icon", "res/texture/commonUI/gold", { box: [82, 82] }),
        text("lbl_curGold", "0", {
          size: [440, 88],
          font: 70,
          edge: "yellow",
          color: CREAM,
          parts: [part(ScrollNum)],
        }),
      ],
    ),
    progressBar("goldProgress", { y: -27, size: [542, 42], hue: "yellow" }),
    text("lbl_remainder", "", { y: -85, size: [540, 36], font: 26, color: 0xbfe6ff }),
  ]);

/**
 * PiggyRank asks each child of this node for a Button, so nothing without one belongs here.
 */
const buttons = () =>
  node(
    "btnNode",
    { x: BANK, y: -234 },
    [],
    [
      textButton("btn_exchange", "直接领取", { x: -178, y: -2, hue: "blue", kind: "l", width: 254 }),
      videoButton("btn_fiveTimes", "五倍领取", { x: 136, width: 338 }),
    ],
  );

// lbl_tips starts hidden and lies where the buttons are; updateInfo shows one or the other,
// depending on the quota.
definePrefab("res/prefab/view/piggyBank", () =>
  screen(
    "piggyBank",
    part(PiggyRank, { aniType: "fadeIn" }),
    [
      ...light(),
      picture("stand", `${art}stand`, { x: PIG, y: -241 }),
      pig(),
      ribbon("title", "存钱罐", { x: BANK, y: 289, width: 436, font: 50 }),
      picture("bubble", `${art}bubble`, { x: 292, y: 188 }, [
        paragraph("tips", "", { x: 12, y: 4, size: [550, 64], font: 27, lineHeight: 30 }),
      ]),
      bank(),
      buttons(),
      sheet("lbl_tips", "navy", { x: BANK, y: -232, size: [610, 96], active: false }, [
        text("txt", "今日额度已满，请明日再来", { size: [560, 50], font: 32, edge: "blue" }),
      ]),
      roundButton("btn_close", "close", { x: 615, y: 325 }),
    ],
    [room([], false)],
  ),
);
