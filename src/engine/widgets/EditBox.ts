/*
 * Holds a line of text and hands the typing to the platform's text entry service. Typed text comes
 * back through the same setter as text set by code, so both are cut to the maximum length and
 * shown by the labels. While an entry is open both labels are hidden, and they return when the
 * service reports that it is done.
 */
import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { TextEntry } from "../core/services";
import { Label } from "../draw/Label";
import { engine } from "../Engine";

/** A field for text, shown by the label "text", or by "placeholder" while it is empty. Emits "text-changed" and "editing-done". */
export class EditBox extends Component {
  static {
    register(EditBox, "EditBox");
  }
  maxLength = 20;
  private text = "";
  private hint = "";
  /**
   * Ends the open entry. Being set also marks that one is open, which hides the labels and keeps a
   * second touch from opening another.
   */
  private endEntry: (() => void) | null = null;

  get string(): string {
    return this.text;
  }
  /**
   * Cuts only what is assigned now; a later change of maxLength leaves the text as it is. No event
   * is emitted from here, only for typing.
   */
  set string(value: string) {
    this.text = value.slice(0, this.maxLength);
    this.show();
  }

  get placeholder(): string {
    return this.hint;
  }
  set placeholder(value: string) {
    this.hint = value;
    this.show();
  }

  protected override onLoad(): void {
    this.node.on("touch-end", this.edit, this);
    this.show();
  }

  protected override onDisable(): void {
    this.endEntry?.();
  }

  /** Lets the player type. */
  edit(): void {
    if (this.endEntry || !engine.services.editText) return;
    this.endEntry = engine.services.editText({
      text: this.text,
      maxLength: this.maxLength,
      frame: () => this.frame(),
      changed: (text) => {
        this.string = text;
        this.node.emit("text-changed", this);
      },
      done: () => {
        // Must come before the labels are updated, as they stay hidden while this is set.
        this.endEntry = null;
        this.show();
        this.node.emit("editing-done", this);
      },
    });
    this.show();
  }

  private frame(): ReturnType<TextEntry["frame"]> {
    const { x, y, width, height } = this.node.worldBounds();
    const corner = engine.screen.toFrame(x, y + height);
    const far = engine.screen.toFrame(x + width, y);
    // Scales the label's font as the box is scaled on screen: size 24 in a box 50 high that covers
    // 100 there gives 48.
    const fontSize = ((this.label("text")?.fontSize ?? 24) * (far.y - corner.y)) / height;
    return { x: corner.x, y: corner.y, width: far.x - corner.x, height: far.y - corner.y, fontSize };
  }

  private label(name: string): Label | null {
    return this.node?.child(name)?.getComponent(Label) ?? null;
  }

  private show(): void {
    // While the player types, the platform's own field lies over the labels.
    const isShown = !this.endEntry;
    const text = this.label("text");
    const placeholder = this.label("placeholder");
    if (text) {
      text.string = this.text;
      text.node.active = isShown && this.text !== "";
    }
    if (placeholder) {
      // Without a hint the label keeps the words it already has.
      placeholder.string = this.hint || placeholder.string;
      placeholder.node.active = isShown && this.text === "";
    }
  }
}
