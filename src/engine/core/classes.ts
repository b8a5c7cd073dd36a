import type { Component } from "./Component";

// biome-ignore lint/suspicious/noExplicitAny: abstract classes and classes with any constructor can be looked up
export type ClassOf<T> = abstract new (...args: any[]) => T;
export type ComponentClass<T extends Component = Component> = new () => T;

const byName = new Map<string, ComponentClass>();
const names = new WeakMap<object, string>();

/**
 * Gives a component class the name under which events and layouts know it.
 * Written as `static { register(this, "HomeView") }`, since minified builds lose the real one.
 */
export function register(component: ClassOf<Component>, name: string): void {
  byName.set(name, component as ComponentClass);
  names.set(component, name);
}

export function classNamed(name: string): ComponentClass | undefined {
  return byName.get(name);
}

/** The registered name of a class, or that of its nearest registered ancestor. */
export function nameOfClass(component: object): string {
  for (let c: object | null = component; c; c = Object.getPrototypeOf(c)) {
    const name = names.get(c);
    if (name) return name;
  }
  return "Component";
}
