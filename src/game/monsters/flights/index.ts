import { arrow } from "./arrow";
import { bullet } from "./bullet";
import type { Flight } from "./Flight";
import { fireBall } from "./fireBall";
import { grenade } from "./grenade";
import { iceBall } from "./iceBall";
import { jet } from "./jet";
import { missile } from "./missile";
import { pinball } from "./pinball";
import { shell } from "./shell";
import { venom } from "./venom";
import { venomSplit } from "./venomSplit";

/** In the order in which they fly each frame. The boomerang is moved by its boss. */
export const FLIGHTS: readonly Flight[] = [
  missile,
  fireBall,
  bullet,
  pinball,
  grenade,
  arrow,
  shell,
  iceBall,
  venom,
  venomSplit,
  jet,
];
