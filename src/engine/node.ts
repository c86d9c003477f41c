import { copyOf } from './clone';
import type { Color } from './color';
import type { Component, Props } from './component';
import type { Point, Rect } from './math';
import { apply, invert, type Matrix, multiply, unapply } from './matrix';
import { resolveRefs } from './ref';
import { Change, callBack, runtime } from './runtime';
import type { Listener, TouchEvent, TouchType } from './touchEvent';
import type { Tween } from './tween';

export type Type<C> = abstract new (...args: never[]) => C;

/** What stays when a node moves to another parent: its numbers, its anchor's place in the world, or its whole pose. */
export type Keep = 'local' | 'place' | 'pose';

interface Off extends Point {
  angle: number;
}

const radians = Math.PI / 180;
const nobody: readonly Node[] = [];

export class Node {
  name: string;
  /** False once it is destroyed. */
  valid = true;
  /** Decides a touch in place of the node's own rectangle. */
  hitTest?: (world: Point) => boolean;
  /** Clips the touches of everything below. */
  clip?: (world: Point) => boolean;
  /** Lets a touch through to the nodes below as well. */
  passTouches = false;
  readonly components: Component[] = [];
  listeners?: Listener[];
  tweens?: Tween[];
  /** Grows when it is taken out of the tree, or destroyed: timers of an earlier life are over. */
  life = 0;
  /** What the view has not seen yet, as bits of `Change`. */
  changes = 0;
  /** What the view shows for it. */
  shown?: object;
  /** The scale that a prepared motion is bringing it to: the view paints it for that one from the beginning. */
  growsTo?: number;

  private drawnOff?: Off;
  private up?: Node;
  private below: Node[] = [];
  /** The child list is in somebody's hands: the next change makes a new one. */
  private lent = false;
  private isActive = true;
  private isLive = false;
  private isPrepared = false;
  private px = 0;
  private py = 0;
  private turn = 0;
  private cos = 1;
  private sin = 0;
  private sx = 1;
  private sy = 1;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private alpha = 255;
  private tint: Color = '#FFFFFF';
  private order = 0;
  private ownGroup?: string;
  private ownPace?: number;

  constructor(name = '') {
    this.name = name;
  }

  // ── Place ──

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    if (value === this.px) return;
    this.px = value;
    this.changed(Change.place);
  }
  get y(): number {
    return this.py;
  }
  set y(value: number) {
    if (value === this.py) return;
    this.py = value;
    this.changed(Change.place);
  }
  /** Degrees anticlockwise, never wrapped. */
  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    if (value === this.turn) return;
    this.turn = value;
    this.cos = Math.cos(value * radians);
    this.sin = Math.sin(value * radians);
    this.changed(Change.place);
  }
  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    if (value === this.sx) return;
    this.sx = value;
    this.changed(Change.place);
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    if (value === this.sy) return;
    this.sy = value;
    this.changed(Change.place);
  }
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  get width(): number {
    return this.w;
  }
  set width(value: number) {
    if (value === this.w) return;
    this.w = value;
    this.changed(Change.drawing);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    if (value === this.h) return;
    this.h = value;
    this.changed(Change.drawing);
  }
  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    if (value === this.ax) return;
    this.ax = value;
    this.changed(Change.drawing);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    if (value === this.ay) return;
    this.ay = value;
    this.changed(Change.drawing);
  }

  /** How far off its place the view draws it, such as on its way there. Rules and touches know nothing of it. */
  get behind(): Off | undefined {
    return this.drawnOff;
  }
  set behind(value: Off | undefined) {
    this.drawnOff = value;
    this.changed(Change.place);
  }

  // ── Look ──

  /** 0 to 255, multiplies down the tree. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    if (value === this.alpha) return;
    this.alpha = value;
    this.changed(Change.look);
  }
  /** Tints the node's own drawables only. */
  get color(): Color {
    return this.tint;
  }
  set color(value: Color) {
    if (value === this.tint) return;
    this.tint = value;
    this.changed(Change.drawing);
  }
  /** Drawing order among siblings; never changes `children`. */
  get zIndex(): number {
    return this.order;
  }
  set zIndex(value: number) {
    if (value === this.order) return;
    this.order = value;
    this.up?.changed(Change.children);
  }
  /** Who meets whom, and which cameras see it; inherited. */
  get group(): string | undefined {
    return this.ownGroup ?? this.up?.group;
  }
  set group(value: string | undefined) {
    if (value === this.ownGroup) return;
    this.ownGroup = value;
    this.up?.changed(Change.children);
  }

  // ── Time ──

  /** Undefined: the parent's. 0 stops everything below. */
  get timeScale(): number | undefined {
    return this.ownPace;
  }
  set timeScale(value: number | undefined) {
    runtime.paced += Number(value !== undefined) - Number(this.ownPace !== undefined);
    this.ownPace = value;
  }
  /** The time scale that holds here. */
  get timePace(): number {
    if (!runtime.paced) return 1;
    return this.ownPace ?? this.up?.timePace ?? 1;
  }
  /** Whether its timers and tweens run. */
  get isAwake(): boolean {
    return this.isLive;
  }

  // ── Tree ──

  get parent(): Node | undefined {
    return this.up;
  }
  /** A new list after each change, so a loop over it is safe. */
  get children(): readonly Node[] {
    if (!this.below.length) return nobody;
    this.lent = true;
    return this.below;
  }

  get active(): boolean {
    return this.isActive;
  }
  set active(value: boolean) {
    if (value === this.isActive) return;
    this.isActive = value;
    this.changed(Change.look);
    if (value && this.up?.isLive) this.enter();
    else if (!value && this.isLive) this.exit();
  }
  get activeInTree(): boolean {
    return this.isLive;
  }

  get siblingIndex(): number {
    return this.up ? this.up.below.indexOf(this) : 0;
  }
  set siblingIndex(value: number) {
    const { up } = this;
    if (!up || value === this.siblingIndex) return;
    const rest = up.below.filter((child) => child !== this);
    rest.splice(Math.max(0, value), 0, this);
    up.replaceChildren(rest);
  }

  /** Appends, or puts it at a place; a child that it has already moves there. */
  add(child: Node, at = Number.POSITIVE_INFINITY): void {
    if (!child.valid) throw new Error(`"${child.name}" was destroyed and can't be added to "${this.name}".`);
    for (let node: Node | undefined = this; node; node = node.up)
      if (node === child) throw new Error(`"${child.name}" can't be added below itself.`);
    if (child.up === this) {
      child.siblingIndex = at;
      return;
    }
    child.remove();
    child.up = this;
    this.insert(child, at);
    if (this.isPrepared) child.prepare();
    if (this.isLive && child.isActive) child.enter();
  }

  /** Changes the parent without any life hook while both are active; a running touch goes on. */
  moveTo(parent: Node, keep: Keep): void {
    const world = this.worldMatrix();
    const live = this.isLive;
    if (parent === this.up) this.siblingIndex = Number.POSITIVE_INFINITY;
    else {
      this.up?.replaceChildren(this.up.below.filter((child) => child !== this));
      this.up = parent;
      parent.insert(this, Number.POSITIVE_INFINITY);
      if (parent.isPrepared) this.prepare();
    }
    if (keep !== 'local') this.takePlace(multiply(invert(parent.worldMatrix()), world), keep === 'pose');
    if (live && !parent.isLive) this.exit();
    else if (!live && parent.isLive && this.isActive) this.enter();
  }

  /** Takes it out of the tree. It loses its tweens and timers, keeps its listeners and may come back. */
  remove(): void {
    const { up } = this;
    if (!up) return;
    up.replaceChildren(up.below.filter((child) => child !== this));
    // Disable hooks still find the parent, but are gone from its children.
    if (this.isLive) this.exit();
    this.up = undefined;
    this.quiet();
  }

  destroy(): void {
    if (!this.valid) return;
    this.remove();
    this.quiet();
    const all = this.subtree();
    for (const node of all) node.valid = false;
    for (const node of all) {
      if (node.ownPace !== undefined) node.timeScale = undefined;
      for (const component of node.components) end(component);
      node.listeners = undefined;
    }
  }

  destroyChildren(): void {
    const { children } = this;
    this.replaceChildren([]);
    for (const child of children) {
      if (child.isLive) child.exit();
      child.up = undefined;
      child.destroy();
    }
  }

  child(name: string): Node | undefined {
    return this.below.find((child) => child.name === name);
  }

  /** "a/b", "..", ".". */
  find(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) {
      if (name === '..') node = node?.up;
      else if (name !== '.' && name !== '') node = node?.child(name);
    }
    return node;
  }

  /** A copy of the subtree, not yet in the tree: drawables as they look now, other components as they were made. */
  clone(): Node {
    return copyOf(this);
  }

  // ── Components ──

  get<C>(type: Type<C>): C | undefined {
    for (const component of this.components) if (component instanceof type) return component as C;
    return undefined;
  }
  getAll<C>(type: Type<C>): C[] {
    return this.components.filter((component) => component instanceof type) as C[];
  }
  /** This node included, depth first, parent before child, inactive nodes too. */
  first<C>(type: Type<C>): C | undefined {
    const own = this.get(type);
    if (own) return own;
    for (const child of this.below) {
      const found = child.first(type);
      if (found) return found;
    }
    return undefined;
  }
  all<C>(type: Type<C>): C[] {
    return this.subtree().flatMap((node) => node.getAll(type));
  }

  /** The component works in the next statement. */
  addComponent<C extends Component>(type: new () => C, props?: Props<C>): C {
    const component = make(type, props);
    this.attach(component);
    return component;
  }

  /** Adds a component that was made before. */
  attach(component: Component): void {
    component.node = this;
    this.components.push(component);
    this.changed(Change.drawing);
    component.onAttach?.();
    if (!this.isPrepared) return;
    resolveRefs(component);
    component.build?.();
    if (!this.isLive) return;
    load(component);
    this.follow(component);
  }

  removeComponent(component: Component): void {
    const at = this.components.indexOf(component);
    if (at < 0) return;
    leave(component);
    this.components.splice(at, 1);
    end(component);
    this.changed(Change.drawing);
  }

  /** Brings a component's state in line with its `enabled` and with the node. */
  follow(component: Component): void {
    const should = this.isLive && component.loaded && component.enabled;
    if (should === component.on) return;
    if (should) join(component);
    else leave(component);
  }

  // ── Places in other spaces ──

  /** From this node's space to its parent's. */
  localMatrix(): Matrix {
    const { cos, sin, sx, sy } = this;
    return { a: cos * sx, b: sin * sx, c: -sin * sy, d: cos * sy, tx: this.px, ty: this.py };
  }
  worldMatrix(): Matrix {
    let matrix = this.localMatrix();
    for (let node = this.up; node; node = node.up) matrix = multiply(node.localMatrix(), matrix);
    return matrix;
  }
  toWorld(point: Point): Point {
    return apply(this.worldMatrix(), point);
  }
  toLocal(point: Point): Point {
    return unapply(this.worldMatrix(), point);
  }
  /** The anchor's place in the world. */
  get worldPlace(): Point {
    const { tx, ty } = this.worldMatrix();
    return { x: tx, y: ty };
  }
  set worldPlace(place: Point) {
    const { x, y } = this.up ? this.up.toLocal(place) : place;
    this.x = x;
    this.y = y;
  }

  /** Its own rectangle in its own space, edges included. */
  holds(world: Point): boolean {
    const { x, y } = this.toLocal(world);
    const left = -this.ax * this.w;
    const low = -this.ay * this.h;
    return x >= left && x <= left + this.w && y >= low && y <= low + this.h;
  }
  /** Its own rectangle in the parent's space. */
  box(): Rect {
    return this.boxIn(this.localMatrix());
  }
  worldBox(): Rect {
    return this.boxIn(this.worldMatrix());
  }
  /** Joined with those of all active children. */
  worldBoxOfAll(): Rect {
    let { x, y, width, height } = this.worldBox();
    for (const child of this.below) {
      if (!child.isActive) continue;
      const box = child.worldBoxOfAll();
      const right = Math.max(x + width, box.x + box.width);
      const top = Math.max(y + height, box.y + box.height);
      x = Math.min(x, box.x);
      y = Math.min(y, box.y);
      width = right - x;
      height = top - y;
    }
    return { x, y, width, height };
  }

  // ── Touches ──

  /** The same function and owner is added once. */
  on(type: TouchType, fn: (event: TouchEvent) => void, owner: object, capture = false): void {
    this.listeners ??= [];
    const same = (l: Listener) => l.type === type && l.fn === fn && l.owner === owner && l.capture === capture;
    if (!this.listeners.some(same)) this.listeners = [...this.listeners, { type, fn, owner, capture }];
  }
  /** Without a function: all of that owner. */
  off(type: TouchType, fn: ((event: TouchEvent) => void) | undefined, owner: object): void {
    this.listeners = this.listeners?.filter((l) => !(l.type === type && (!fn || l.fn === fn) && l.owner === owner));
  }

  // ── Life ──

  /** Notes what the view has to look at again. */
  changed(what: number): void {
    if (!runtime.changed) return;
    if (!this.changes) runtime.changed.push(this);
    this.changes |= what;
  }

  /** Finishes what a prefab's function or plain code has put together: references, then `build`. */
  prepare(): void {
    const fresh = this.subtree().filter((node) => !node.isPrepared);
    for (const node of fresh) for (const component of node.components) resolveRefs(component);
    for (const node of fresh) {
      node.isPrepared = true;
      for (const component of [...node.components]) component.build?.();
    }
  }

  /** A copy needs no preparation: it was copied from a node that had it. */
  markPrepared(): void {
    this.isPrepared = true;
  }

  /** Makes this the top of the tree. */
  enterAsRoot(): void {
    this.prepare();
    this.enter();
  }

  /** This node and all below, parent before child. */
  subtree(into: Node[] = []): Node[] {
    into.push(this);
    for (const child of this.below) child.subtree(into);
    return into;
  }

  private insert(child: Node, at: number): void {
    if (at >= this.below.length && !this.lent) {
      this.below.push(child);
      this.changed(Change.children);
    } else {
      const next = [...this.below];
      next.splice(Math.max(0, at), 0, child);
      this.replaceChildren(next);
    }
  }

  private replaceChildren(next: Node[]): void {
    this.below = next;
    this.lent = false;
    this.changed(Change.children);
  }

  private takePlace(local: Matrix, pose: boolean): void {
    this.x = local.tx;
    this.y = local.ty;
    if (!pose) return;
    const length = Math.sqrt(local.a * local.a + local.b * local.b);
    // A mirrored node stays mirrored along the same side.
    const side = this.sx < 0 ? -1 : 1;
    this.angle = Math.atan2(side * local.b, side * local.a) / radians;
    this.scaleX = side * length;
    // What is about to pop up has no width yet.
    this.scaleY = length ? (side * (local.a * local.d - local.b * local.c)) / length : Math.hypot(local.c, local.d);
  }

  private boxIn(m: Matrix): Rect {
    const left = -this.ax * this.w;
    const low = -this.ay * this.h;
    const x = m.a * left + m.c * low + m.tx;
    const y = m.b * left + m.d * low + m.ty;
    const [ax, cx, by, dy] = [m.a * this.w, m.c * this.h, m.b * this.w, m.d * this.h];
    return {
      x: x + Math.min(0, ax) + Math.min(0, cx),
      y: y + Math.min(0, by) + Math.min(0, dy),
      width: Math.abs(ax) + Math.abs(cx),
      height: Math.abs(by) + Math.abs(dy),
    };
  }

  /** The active part of the subtree. */
  private activeSubtree(into: Node[] = []): Node[] {
    into.push(this);
    for (const child of this.below) if (child.isActive) child.activeSubtree(into);
    return into;
  }

  private enter(): void {
    const nodes = this.activeSubtree();
    for (const node of nodes) node.isLive = true;
    for (const node of nodes) for (const component of [...node.components]) if (node.isLive) load(component);
    for (const node of nodes) for (const component of [...node.components]) node.follow(component);
  }

  private exit(): void {
    const nodes = this.subtree().filter((node) => node.isLive);
    for (const node of nodes) node.isLive = false;
    for (const node of nodes) for (const component of [...node.components]) node.follow(component);
  }

  private quiet(): void {
    for (const node of this.subtree()) {
      node.life++;
      for (const tween of node.tweens ?? []) tween.stop();
      node.tweens = undefined;
    }
  }
}

/** Makes a component that waits for its node. */
export function make<C extends Component>(type: new () => C, props?: Props<C>): C {
  const component = new type();
  const given = Object.entries(props ?? {}).filter(([, value]) => value !== undefined);
  component.given = Object.fromEntries(given);
  Object.assign(component, component.given);
  return component;
}

function load(component: Component): void {
  if (component.loaded) return;
  component.loaded = true;
  if (component.onLoad) callBack(component, component.onLoad, undefined);
}

function join(component: Component): void {
  component.joinLoop();
  if (component.onEnable) callBack(component, component.onEnable, undefined);
}

function leave(component: Component): void {
  if (!component.on) return;
  component.leaveLoop();
  component.hearNothing();
  if (component.onDisable) callBack(component, component.onDisable, undefined);
}

function end(component: Component): void {
  component.unscheduleAll();
  component.hearNothing();
  if (component.loaded && component.onDestroy) callBack(component, component.onDestroy, undefined);
}
