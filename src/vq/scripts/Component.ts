import { register } from "@/engine";
import { BaseUI } from "./BaseUI";

/** Base of components that are not screens. */
export class Component extends BaseUI {
  static {
    register(Component, "VqComponent");
  }
}
