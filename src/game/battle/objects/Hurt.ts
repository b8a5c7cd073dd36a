/** One hit. */
export class Hurt {
  constructor(
    /** The player id for hits of an octopus, an entity id otherwise. */
    readonly orgin: string,
    public value: number,
  ) {}
}
