import { Label } from "@/engine";
import { daysLeft } from "@/game/events/eventWindow";
import { GameManager } from "@/game/services/GameManager";
import { text } from "@/ui";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";
import type { HomeButton } from "./homeButtons";

interface Lottery {
  manager: "dragonBoatMgr" | "capsuleToysMgr";
  label: string;
  opens: keyof ViewConfig;
  /** The names of the red dot and of the text below the button. */
  dot: string;
  time: string;
}

/** A lottery's button: there while the event runs, with the days that are left. */
export function lottery({ manager, label, opens, dot, time }: Lottery): HomeButton {
  const event = () => GameManager.activityMgr[manager];
  return {
    label,
    opens,
    // The days stand below the name and need their room in the column.
    look: { dot, dotIn: "button", plate: "purple", size: [96, 116], anchor: [0.5, 64 / 116] },
    children: () => [text(time, "剩余0天", { y: -54, size: [102, 20], font: 18, edge: "blue" })],
    isShown: () => event().activitySwitch,
    hasNews: () => event().hasNews,
    refresh(button) {
      const days = LanguageManager.instance.getText("剩余%s天");
      button.get(time).need(Label).string = format(days, daysLeft(event().window));
    },
  };
}
