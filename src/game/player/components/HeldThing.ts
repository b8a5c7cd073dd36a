import type { ChainNode } from "@/game/monsters/components/ChainNode";
import type { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import type { SandwormNode } from "@/game/monsters/components/SandwormNode";

/** What a tentacle can hold: a monster, or one joint of a chain or worm. */
export type HeldThing = MonsterComponent | ChainNode | SandwormNode;
