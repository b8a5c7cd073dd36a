/*
 * Fills one line of a pet's values: the name of the property, its value at this level and the one
 * that follows.
 */
import { Label, register } from "@/engine";
import { WHITE } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { PetPropertyName, type PropertyType } from "./petProperties";

const BETTER = 0x35f116;

/** One of a pet's values, now and at the next level. */
export class PetProperty extends Component {
  static {
    register(PetProperty, "PetProperty");
  }

  /**
   * values is indexed by level. With [5, 8, 10], level 1 shows 8 and 10; level 2 is the last and
   * shows the full-level text.
   */
  Init(level: number, values: number[], kind: PropertyType): void {
    const write = (name: string, text: string | number) => {
      this.node.get(name).need(Label).string = String(text);
    };
    const isLast = level >= values.length - 1;
    write("lbl_des", PetPropertyName[kind]);
    write("lbl_cur", values[level] ?? "");
    write("lbl_next", isLast ? "已满级" : values[level + 1]!);
    // White marks a next level that brings no change; a differing value and the full-level text
    // get the other colour.
    this.node.get("lbl_next").color = !isLast && values[level] === values[level + 1] ? WHITE : BETTER;
  }
}
