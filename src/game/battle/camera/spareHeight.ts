import { DESIGN_HEIGHT, engine } from "@/engine";

/** What a tall screen shows above the usual picture; the ground always lies at its lower edge. */
export const spareHeight = (): number => engine.screen.height - DESIGN_HEIGHT;
