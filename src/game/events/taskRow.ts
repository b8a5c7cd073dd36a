/*
 * Builds the row that event tasks share and fills it with the state of one task. `taskRow` lays
 * out the nodes once from the row's size, leaving pictures and texts empty; `showTask` later finds
 * the same nodes by their names and writes a `TaskLook` into them. The two therefore have to agree
 * on node names and on the height factors for the text. `showTask` can run again on the same row
 * whenever its task changes.
 */
import { Button, Graphics, Label, node, type Part, ProgressBar, type SceneNode, Sprite } from "@/engine";
import {
  type ButtonHue,
  INK,
  kit,
  paintButton,
  paragraph,
  picture,
  progressBar,
  text,
  textButton,
} from "@/ui";
import type { BaseUI } from "@/vq/scripts/BaseUI";

const FADED = 0x6c88a4;
const BUTTON = 168;

interface RowOptions {
  size: [width: number, height: number];
  /** Where the reward stands: beside text and bar, or after the bar, which leaves long texts more room. */
  reward?: "beside" | "below";
}

/**
 * The smaller circle is drawn over the larger one, which leaves a rim 3 wide.
 */
const plate =
  (radius: number): Part =>
  (at) => {
    at.addComponent(Graphics)
      .circle(0, 0, radius, { color: 0xbfddf2 })
      .circle(0, 0, radius - 3, { color: 0xe2f3fd });
  };

/** A task of an event: picture, text, progress, reward and button. `showTask` fills it. */
export function taskRow(name: string, row: Part, { size, reward }: RowOptions): SceneNode {
  const [width, height] = size;
  // The columns are worked out from both edges inwards, with x = 0 in the middle. For a row of 900
  // by 120 the button's centre is 450 - 22 - 84 = 344 and the text starts at -450 + 44 + 86.4 =
  // -319.6, which is 20 past the plate.
  const button = width / 2 - 22 - BUTTON / 2;
  const left = -width / 2 + 44 + 0.72 * height;
  // In that row, "beside" ends text and bar at 344 - 84 - 172 = 88. "below" lets the text run to
  // 238 and stops just the bar at 98, with the reward after it. Without `reward` the text also
  // runs to 238, but the reward node then lies under the button, so such rows need tasks without a
  // reward.
  const right = button - BUTTON / 2 - (reward === "beside" ? 172 : 22);
  const barRight = reward === "below" ? right - 140 : right;
  const coin = reward === "below" ? 44 : 54;
  return node(
    name,
    { size },
    [row],
    [
      picture("bg", "panel-light", { size: [width + 8, height + 10], y: -1 }),
      node(
        "plate",
        { x: -width / 2 + 24 + 0.36 * height, y: 3 },
        [plate(0.36 * height)],
        [picture("icon", "", { box: [0.6 * height, 0.6 * height] })],
      ),
      paragraph("lab_des", "", {
        x: left,
        y: 0.17 * height,
        size: [right - left, 0.42 * height],
        anchor: [0, 0.5],
        align: "left",
        font: 25,
      }),
      progressBar("bar", {
        x: (left + barRight) / 2,
        y: -0.14 * height,
        size: [barRight - left, 18],
        hue: "yellow",
      }),
      node(
        "reward",
        reward === "below" ? { x: barRight + 34, y: -0.14 * height } : { x: right + 54, y: 3 },
        [],
        [
          picture("icon", "", { box: [coin, coin] }),
          text("lab_reward", "", {
            x: coin / 2 + 6,
            anchor: [0, 0.5],
            align: "left",
            size: [reward === "below" ? 84 : 66, 36],
            font: 28,
            edge: "yellow",
          }),
        ],
      ),
      textButton("btn_complete", "", {
        x: button,
        y: 0,
        kind: "s",
        width: BUTTON,
        font: 29,
        icon: "video-badge",
        iconSize: 38,
      }),
    ],
  );
}

export interface TaskLook {
  icon: string;
  text: string;
  /** From 0 to 1; without it there is no bar. */
  progress?: number;
  reward?: { icon: string; label: string };
  /** Grey without a hue: nothing is left to do. Purple plays a video. */
  button: { label: string; hue?: ButtonHue };
}

/** Fills a row; `loader` is its component. */
export function showTask(loader: BaseUI, { icon, text: words, progress, reward, button }: TaskLook): void {
  const row = loader.node;
  // A missing hue is the one sign of a finished task: it fades the row, greys the button and
  // disables it.
  const isDone = !button.hue;
  loader.LoadImage(row.get("plate/icon"), icon);
  row.get("plate").opacity = isDone ? 190 : 255;
  row.get("bg").color = isDone ? 0xdce6ef : 0xffffff;

  const label = row.get("lab_des");
  label.need(Label).string = words;
  label.color = isDone ? FADED : INK;
  const hasBar = progress !== undefined;
  // Repeats the factors of `taskRow` for a row with a bar; without one the text is centred and
  // gets more height. Both cases are written, since an earlier fill may have left the other.
  label.y = hasBar ? 0.17 * row.height : 3;
  label.height = (hasBar ? 0.42 : 0.74) * row.height;

  const bar = row.get("bar");
  bar.active = hasBar;
  bar.need(ProgressBar).progress = progress ?? 0;
  bar.get("in/bar").need(Sprite).picture = kit(`bar-fill-${progress === 1 ? "green" : "yellow"}`);

  const prize = row.get("reward");
  prize.active = Boolean(reward);
  prize.opacity = isDone ? 150 : 255;
  if (reward) {
    loader.LoadImage(prize.get("icon"), reward.icon);
    prize.get("lab_reward").need(Label).string = reward.label;
  }

  const press = row.get("btn_complete");
  press.get("icon").active = button.hue === "purple";
  press.get("txt").need(Label).string = button.label;
  paintButton(press, button.hue ?? "grey");
  press.need(Button).interactable = !isDone;
}
