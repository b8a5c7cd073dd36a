/*
 * Lays out the two volume rows of the settings screen. Node names are built from the kind, in the
 * same way as VolumeRow puts them together to find them.
 */
import { node, part, type SceneNode, Slider } from "@/engine";
import { picture, pictureButton, roundButton, text } from "@/ui";
import { BAR, type Volume, VolumeRow } from "./VolumeRow";

/**
 * The fill hangs by its left end at -165, so a smaller width shortens it from the right. BAR keeps
 * the slider and the full bar equally long.
 */
const volumeRow = (kind: Volume, label: string, y: number): SceneNode =>
  node(
    `${kind}Node`,
    { y },
    [part(VolumeRow, { kind })],
    [
      text("lbl", label, { x: -262, size: [110, 44], font: 30 }),
      pictureButton(`btn_${kind}Reduce`, "round-minus", { x: -166, scale: 0.68 }),
      node(
        `${kind}Slider`,
        { x: 50, size: [BAR, 48] },
        [part(Slider)],
        [
          picture("trough", "bar-trough", { size: [BAR + 8, 30] }),
          picture(`${kind}Progress`, "bar-fill-blue", { x: -BAR / 2, size: [BAR, 22], anchor: [0, 0.5] }),
          picture("handle", "slider-knob"),
        ],
      ),
      roundButton(`btn_${kind}Add`, "plus", { x: 272, scale: 0.68 }),
    ],
  );

/** Music above, sounds below. */
export const volumeRows = (y: number, distance: number): SceneNode[] => [
  volumeRow("bgm", "音乐", y),
  volumeRow("sound", "音效", y - distance),
];
