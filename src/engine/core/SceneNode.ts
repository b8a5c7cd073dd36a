import { actions } from "../actions/actions";
import type { Component } from "./Component";
import { Change, changes } from "./changes";
import { type ClassOf, type ComponentClass, classNamed } from "./classes";
import { Emitter, type Listener } from "./Emitter";
import type { NodeEvent } from "./NodeEvent";
import { Placement } from "./Placement";
import { runAll } from "./runAll";

/** One thing in the scene, with its children and components. Later children lie on top. */
export class SceneNode extends Placement {
  isValid = true;
  override parent: SceneNode | null = null;
  children: SceneNode[] = [];
  components: Component[] = [];
  activeInHierarchy = false;
  /** Bits of `Change`, for the drawing. */
  changed = 0;
  /** A size that the layout gives stays when the picture changes. */
  fixedSize = false;
  /** The drawing's own counterpart of this node. */
  view: unknown = null;

  private _active = true;
  private _zIndex = 0;
  private bubbling: Emitter | null = null;
  private capturing: Emitter | null = null;

  constructor(public name = "") {
    super();
  }

  /** Siblings with a higher index are drawn later, whatever their order of arrival. */
  get zIndex() {
    return this._zIndex;
  }
  set zIndex(value: number) {
    if (value === this._zIndex) return;
    this._zIndex = value;
    this.parent?.sortChildren();
  }

  protected override mark(what: number): void {
    changes.mark(this, what);
  }

  protected override resized(): void {
    this.mark(Change.content);
    this.emit("size-changed");
  }

  // ---- tree

  addChild(child: SceneNode, index = this.children.length): void {
    if (child === this || child.contains(this))
      throw new Error(`"${child.name}" can't be placed into itself`);
    if (!child.isValid || !this.isValid) return;
    const stays = child.parent !== null && child.activeInHierarchy && this.activeInHierarchy;
    if (child.parent) child.leaveParent(!stays);
    child.parent = this;
    this.children.splice(index, 0, child);
    if (this.children.length > 1) this.sortChildren();
    changes.mark(this, Change.children);
    if (!stays) child.follow();
  }

  /** Takes the node out of the scene and keeps it whole: it goes on when it comes back. */
  removeFromParent(): void {
    if (this.parent) this.leaveParent(true);
  }

  private leaveParent(deactivate: boolean): void {
    const parent = this.parent!;
    parent.children.splice(parent.children.indexOf(this), 1);
    this.parent = null;
    changes.mark(parent, Change.children);
    if (deactivate) this.follow();
  }

  /** Takes out all children and, unless told otherwise, destroys them. */
  removeAllChildren(destroy = true): void {
    for (const child of [...this.children]) destroy ? child.destroy() : child.removeFromParent();
  }

  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }

  set siblingIndex(index: number) {
    const siblings = this.parent?.children;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    siblings.splice(index < 0 ? siblings.length + 1 + index : index, 0, this);
    this.parent!.sortChildren();
  }

  private sortChildren(): void {
    const list = this.children;
    for (let i = 1; i < list.length; i++) {
      if (list[i - 1]!._zIndex > list[i]!._zIndex) {
        list.sort((a, b) => a._zIndex - b._zIndex);
        break;
      }
    }
    changes.mark(this, Change.children);
  }

  contains(node: SceneNode): boolean {
    for (let n: SceneNode | null = node.parent; n; n = n.parent) if (n === this) return true;
    return false;
  }

  /** The first child of that name. */
  child(name: string): SceneNode | null {
    for (const child of this.children) if (child.name === name) return child;
    return null;
  }

  /** A descendant by its path, as "view/bottomBtn/btn_startGame". */
  find(path: string): SceneNode | null {
    let node: SceneNode | null = this;
    for (const name of path.split("/")) {
      if (!node) return null;
      if (name) node = node.child(name);
    }
    return node;
  }

  /** Like `find`, for nodes that the layout must have. */
  get(path: string): SceneNode {
    const found = this.find(path);
    if (!found) throw new Error(`"${this.path}" has no node "${path}"`);
    return found;
  }

  /** The names from the root down to this node. */
  get path(): string {
    return this.parent ? `${this.parent.path}/${this.name}` : this.name;
  }

  // ---- components

  addComponent<T extends Component>(type: ComponentClass<T> | string): T {
    const found = typeof type === "string" ? (classNamed(type) as ComponentClass<T> | undefined) : type;
    if (!found) throw new Error(`No component is called "${type}"`);
    const component = new found();
    component.node = this;
    this.components.push(component);
    changes.mark(this, Change.content);
    if (this.activeInHierarchy) {
      component.runLoad();
      if (this.activeInHierarchy) component.runEnable();
    }
    return component;
  }

  /** The first component of a class, of a class derived from it, or of a registered class name. */
  getComponent<T extends Component>(type: ClassOf<T> | string): T | null {
    const wanted = typeof type === "string" ? classNamed(type) : type;
    if (!wanted) return null;
    for (const component of this.components) if (component instanceof wanted) return component as T;
    return null;
  }

  /** Like `getComponent`, for components that the layout must have. */
  need<T extends Component>(type: ClassOf<T> | string): T {
    const found = this.getComponent(type);
    if (!found)
      throw new Error(`"${this.path}" has no component ${typeof type === "string" ? type : type.name}`);
    return found as T;
  }

  getComponents<T extends Component>(type: ClassOf<T>): T[] {
    return this.components.filter((component) => component instanceof type) as T[];
  }

  /** All components of a class on this node and below, parents first. */
  getComponentsInChildren<T extends Component>(type: ClassOf<T>): T[] {
    const found: T[] = [];
    this.walk((node) => found.push(...node.getComponents(type)));
    return found;
  }

  /** Used by a component that destroys itself. */
  forget(component: Component): void {
    const place = this.components.indexOf(component);
    if (place >= 0) this.components.splice(place, 1);
    if (this.isValid) changes.mark(this, Change.content);
  }

  /** Visits this node and everything below, parents first. */
  walk(visit: (node: SceneNode) => void): void {
    visit(this);
    for (const child of this.children) child.walk(visit);
  }

  // ---- activation

  get active(): boolean {
    return this._active;
  }

  set active(value: boolean) {
    if (value === this._active) return;
    this._active = value;
    changes.mark(this, Change.active);
    this.follow();
  }

  /** Makes the root of a scene live. */
  startAsRoot(): void {
    this.activateTree();
  }

  /** Brings `activeInHierarchy` in line with the parent's, and runs the hooks that follow from it. */
  private follow(): void {
    const active = this._active && Boolean(this.parent?.activeInHierarchy);
    if (active === this.activeInHierarchy) return;
    if (active) this.activateTree();
    else this.deactivateTree();
  }

  private activateTree(): void {
    const started: Component[] = [];
    this.markActive(started);
    // Hooks may build, move or destroy whatever they like; each runs once.
    const each = (hook: "runLoad" | "runEnable") => () =>
      runAll(started, (component) => component.node.activeInHierarchy && component[hook]());
    runAll([each("runLoad"), each("runEnable")], (hooks) => hooks());
  }

  private markActive(started: Component[]): void {
    this.activeInHierarchy = true;
    changes.mark(this, Change.all);
    started.push(...this.components);
    for (const child of this.children) if (child._active) child.markActive(started);
  }

  private deactivateTree(): void {
    const stopped: Component[] = [];
    this.markInactive(stopped);
    runAll(stopped, (component) => !component.node.activeInHierarchy && component.runDisable());
  }

  private markInactive(stopped: Component[]): void {
    this.activeInHierarchy = false;
    stopped.push(...this.components);
    for (const child of this.children) if (child.activeInHierarchy) child.markInactive(stopped);
  }

  /** Ends this node and everything below, at once. */
  destroy(): void {
    if (!this.isValid) return;
    this.removeFromParent();
    this.end();
  }

  /** Parents first, so that a hook can still take a child out and keep it. */
  private end(): void {
    if (!this.isValid) return;
    for (const component of [...this.components]) component.destroy();
    this.isValid = false;
    actions.stop(this);
    changes.mark(this, Change.active);
    for (const child of [...this.children]) if (child.parent === this) child.end();
    this.bubbling = this.capturing = null;
  }

  // ---- actions and events

  /** Stops all tweens of this node; their callbacks are dropped. */
  stopActions(): void {
    actions.stop(this);
  }

  on(event: string, listener: Listener, target?: unknown, capture = false): void {
    this.emitter(capture).on(event, listener, target);
  }

  once(event: string, listener: Listener, target?: unknown): void {
    this.emitter(false).once(event, listener, target);
  }

  off(event: string, listener?: Listener, target?: unknown, capture = false): void {
    (capture ? this.capturing : this.bubbling)?.off(event, listener, target);
  }

  offTarget(target: unknown): void {
    this.bubbling?.offTarget(target);
    this.capturing?.offTarget(target);
  }

  private emitter(capture: boolean): Emitter {
    if (capture) return (this.capturing ??= new Emitter());
    return (this.bubbling ??= new Emitter());
  }

  listensTo(event: string): boolean {
    return Boolean(this.bubbling?.has(event) || this.capturing?.has(event));
  }

  /** Tells this node's own listeners. */
  emit(event: string, ...args: unknown[]): void {
    this.bubbling?.emit(event, ...args);
  }

  /** Sends an event down to this node, through capturing ancestors, and up again. */
  dispatch(event: NodeEvent): void {
    const line: SceneNode[] = [];
    for (let node: SceneNode | null = this; node; node = node.parent) line.push(node);
    event.target = this;
    for (let i = line.length - 1; i > 0 && !event.stopped; i--) {
      event.current = line[i]!;
      line[i]!.capturing?.emit(event.type, event);
    }
    for (let i = 0; i < line.length && !event.stopped; i++) {
      event.current = line[i]!;
      if (i === 0) line[i]!.capturing?.emit(event.type, event);
      if (!event.stopped) line[i]!.bubbling?.emit(event.type, event);
    }
  }
}
