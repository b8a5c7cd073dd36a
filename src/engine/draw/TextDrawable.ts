import { register } from "../core/classes";
import { perGame } from "../core/perGame";
import { Drawable } from "./Drawable";

/** Something that shows a text in the player's language. */
export abstract class TextDrawable extends Drawable {
  static {
    register(TextDrawable, "TextDrawable");
  }
  /** Every text that is assigned passes here; the game translates it. */
  static translate: (text: string) => string = (text) => text;
  private static followers = perGame(() => new Set<TextDrawable>());

  /** Has everything that follows the language look up its text anew. */
  static retranslate(): void {
    for (const one of TextDrawable.followers()) one.show();
  }

  /** The text as it was assigned. */
  source = "";
  protected text = "";

  /** The text as shown. */
  get string(): string {
    return this.text;
  }
  set string(value: string | number) {
    this.source = String(value);
    this.show();
  }

  protected follow(): void {
    TextDrawable.followers().add(this);
    // The language may have changed since the text was assigned.
    this.show();
  }

  protected unfollow(): void {
    TextDrawable.followers().delete(this);
  }

  private show(): void {
    const text = TextDrawable.translate(this.source);
    if (text === this.text) return;
    this.text = text;
    this.layout();
  }

  /** Brings the node's size in line with the text. */
  protected abstract layout(): void;
}
