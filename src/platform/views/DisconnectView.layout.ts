/*
 * Builds the dialog for a lost connection: a panel with a paragraph and one button whose label
 * sits in a node of its own. DisconnectView reaches these by path below view, as in
 * bgFrame/btnBox/btn_confirm/confirmContent/lbl_confirm, so the nesting is as binding as the
 * names.
 */
import { definePrefab, node, part } from "@/engine";
import { dim, panel, paragraph, text, textButton } from "@/ui";
import { VqLabel } from "@/vq/scripts/VqLabel";
import { DisconnectView } from "./DisconnectView";

// The paragraph is empty until the view is shown. The button's own text lasts until then too,
// since onShow writes over it.
definePrefab("res/prefab/view/disconnectView", () =>
  node(
    "disconnectView",
    { size: [1334, 750] },
    [part(DisconnectView, { aniType: "scale" })],
    [
      dim(),
      node(
        "view",
        {},
        [],
        [
          panel("bgFrame", { size: [620, 380], title: "提示", closed: true }, [
            paragraph("lbl_content", "", { y: 35, size: [520, 130], font: 30 }),
            node(
              "btnBox",
              { y: -105 },
              [],
              [
                textButton("btn_confirm", "", { width: 230 }, [
                  node(
                    "confirmContent",
                    { y: 6 },
                    [],
                    [
                      text("lbl_confirm", "重新连接", {
                        size: [190, 56],
                        font: 32,
                        edge: "green",
                        parts: [part(VqLabel)],
                      }),
                    ],
                  ),
                ]),
              ],
            ),
          ]),
        ],
      ),
    ],
  ),
);
