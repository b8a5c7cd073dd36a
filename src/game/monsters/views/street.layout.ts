import { definePrefab, node, part, Skeleton } from "@/engine";
import { Car } from "./Car";
import { IronFence } from "./IronFence";
import { Passerby } from "./Passerby";

// The widths say how near an octopus must come to crush them.
definePrefab("gameRes/prefab/map/car", () => node("car", { size: [250, 110] }, [part(Skeleton), part(Car)]));

definePrefab("gameRes/prefab/map/passerby", () =>
  node("passerby", { size: [60, 137] }, [part(Skeleton), part(Passerby)]),
);

definePrefab("gameRes/prefab/map/ironFence", () =>
  node("ironFence", { size: [430, 147] }, [part(Skeleton), part(IronFence)]),
);
