import { Component } from "../core/Component";
import { Change, changes } from "../core/changes";
import { register } from "../core/classes";

/** Something that a node shows. A node has one of them at most. */
export abstract class Drawable extends Component {
  static {
    register(Drawable, "Drawable");
  }
  private _grey = false;
  private _hidden = false;
  private _frozen = false;
  private _struck = false;

  /** Without colour, as disabled buttons are. */
  get grey() {
    return this._grey;
  }
  set grey(value: boolean) {
    this._grey = value;
    this.redraw();
  }
  /** The look of something that can hardly be made out. */
  get hidden() {
    return this._hidden;
  }
  set hidden(value: boolean) {
    this._hidden = value;
    this.redraw();
  }
  /** The look of something under ice. */
  get frozen() {
    return this._frozen;
  }
  set frozen(value: boolean) {
    this._frozen = value;
    this.redraw();
  }
  /** Reddened by a blow; a tint would only darken it. */
  get struck() {
    return this._struck;
  }
  set struck(value: boolean) {
    this._struck = value;
    this.redraw();
  }

  /** To be called whenever a field changes what is seen. */
  protected redraw(): void {
    if (this.node) changes.mark(this.node, Change.content);
  }
}
