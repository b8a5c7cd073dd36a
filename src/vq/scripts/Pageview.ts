import { PageView, register } from "@/engine";

/** Pages that turn for drags to the side; all others go on to what lies around or below, such as a list. */
export class Pageview extends PageView {
  static {
    register(Pageview, "Pageview");
  }
}
