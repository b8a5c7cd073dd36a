import { TaskEvent } from "./TaskEvent";

export class PharaohManager extends TaskEvent {}
