/*
 * Defines the tongue prefab. The body hangs from its top edge, and its vertical fill starts there
 * with nothing shown.
 */
import { definePrefab, node, part, Sprite } from "@/engine";
import { Tongue } from "./Tongue";

definePrefab("gameRes/prefab/bullet/tongue", () =>
  node(
    "tongue",
    {},
    [part(Tongue)],
    [
      node("body", { anchor: [0.5, 1] }, [
        part(Sprite, { type: "filled", fillKind: "vertical", fillStart: 1, fillRange: 0 }),
      ]),
    ],
  ),
);
