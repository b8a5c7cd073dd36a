/*
 * A LotteryEvent under its own name, adding no behaviour.
 */
import { LotteryEvent } from "./LotteryEvent";

export class DragonBoatMgr extends LotteryEvent {}
