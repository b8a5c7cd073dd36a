import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { Toggle } from "./Toggle";

/** Lets one of its children's toggles be on at a time. */
export class ToggleGroup extends Component {
  static {
    register(ToggleGroup, "ToggleGroup");
  }
  /** May the player switch the last one off? */
  allowSwitchOff = false;

  get toggles(): Toggle[] {
    return this.node.children
      .map((child) => child.getComponent<Toggle>("Toggle"))
      .filter((toggle) => toggle !== null);
  }

  uncheckOthers(chosen: Toggle): void {
    for (const toggle of this.toggles) if (toggle !== chosen && toggle.isChecked) toggle.isChecked = false;
  }
}
