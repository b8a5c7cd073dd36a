import { type NodeFields, node, part, type SceneNode, Skeleton } from "@/engine";

/** The bird who explains, sells and waits beside the things. */
export const tutorBird = (name: string, fields: NodeFields): SceneNode =>
  node(name, fields, [part(Skeleton, { data: "res/skeleton/tutor/tutor" })]);
