import { TaskEvent } from "./TaskEvent";

export class SuperModelManager extends TaskEvent {}
