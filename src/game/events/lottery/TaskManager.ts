import { LotteryEvent } from "./LotteryEvent";

/** The daily tasks of the dragon-boat event. */
export class TaskManager extends LotteryEvent {}
