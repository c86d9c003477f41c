import { Component, Graphics, Node, type Picture, type Point, Sprite, stage, type TouchEvent, tween } from '../engine';
import { markKey } from '../engine/keys';
import type { Com } from './com';
import type { Definition } from './definition';
import { type Place, placeKeys, resting, stretched } from './place';

/** How a key or any other ground is: waiting, held, not available. */
export type State = 'up' | 'down' | 'off';
/** Draws an object's ground from its size and state. */
export type Skin = (width: number, height: number, state: State) => Picture | undefined;
/** A picture, or its address in a package. */
export type Icon = Picture | string;

/** What can be set on objects, in definitions and by page. */
export interface Looks {
  visible?: boolean;
  touchable?: boolean;
  grayed?: boolean;
  /** Catches all touches on its area. */
  opaque?: boolean;
  alpha?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  sortingOrder?: number;
  skin?: Skin;
  /** One colour all over. */
  fill?: string;
  title?: string;
  icon?: Icon;
  text?: string;
  size?: number;
  color?: string;
  cut?: string;
  font?: string;
  /** The first controller's page. */
  page?: number;
}

interface Rest {
  x: number;
  y: number;
  w?: number;
  h?: number;
}

interface Handler {
  fn: (event: TouchEvent) => void;
  /** Given while a list filled its row: gone when the row is filled again. */
  ofRow: boolean;
}

/** The smallest side that a finger hits well. */
const fingerSize = 88;

/** A click belongs to the innermost object that wants it. */
const clicked = new WeakSet<TouchEvent>();

const nowhere = () => false;

/** Brings an object's own hooks into the life of its node. */
class Life extends Component {
  owner!: UIObject;
  override onEnable(): void {
    this.owner.onEnable?.();
  }
  override onDisable(): void {
    this.owner.onDisable?.();
  }
}
class Beat extends Component {
  owner!: UIObject;
  override update(dt: number): void {
    this.owner.onUpdate?.(dt);
  }
}

/** What gets hidden under a finger is no longer down. */
class Grip extends Component {
  letGo!: () => void;
  override onDisable(): void {
    this.letGo();
  }
}

/** Anything in a window. `x` and `y` count from the parent's upper left corner, y down. */
export class UIObject {
  /** Its origin is the object's upper left corner, y up. */
  readonly node = new Node();
  parent?: Com;
  /** For the game's own use. */
  data: unknown;
  /** True while a list fills a row. */
  static fillsRow = false;

  protected isDown = false;
  private px = 0;
  private py = 0;
  private w = 0;
  private h = 0;
  private ax = 0;
  private ay = 0;
  private shiftX = 0;
  private shiftY = 0;
  private sx = 1;
  private sy = 1;
  private turn = 0;
  private isVisible = true;
  private pageAllows = true;
  private isGray = false;
  private isTouchable = true;
  private catches = false;
  private ground?: Sprite;
  private drawGround?: Skin;
  private area?: Graphics;
  private colour?: string;
  private handlers: Handler[] = [];
  private place?: Place;
  private rest?: Rest;
  private settling = false;

  /** Once everything that the definition names is there. */
  onConstruct?(): void;
  /** Whenever it comes into view, and leaves it. */
  onEnable?(): void;
  onDisable?(): void;
  onUpdate?(dt: number): void;

  constructor() {
    this.node.anchorX = 0;
    this.node.anchorY = 1;
  }

  // ── Making ──

  /** Takes its size, content and looks from a definition. */
  construct(definition: Definition, parent?: Com): void {
    const { props } = definition;
    this.parent = parent;
    if (props.anchor) [this.ax, this.ay] = props.anchor;
    if (parent) this.place = props;
    this.setSize(props.w ?? 0, props.h ?? 0);
    this.settle();
    this.build(definition);
    const { page, ...looks } = Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined));
    this.apply(looks);
    this.addPages(definition);
    if (page !== undefined) this.apply({ page: page as number });
    this.live();
    this.onConstruct?.();
  }

  /** Lets its own hooks be called. */
  protected live(): void {
    if (this.onEnable || this.onDisable) this.node.addComponent(Life, { owner: this });
    if (this.onUpdate) this.node.addComponent(Beat, { owner: this });
  }

  /** Makes what lies inside. */
  protected build(_definition: Definition): void {}

  /** Makes its controllers and transitions, which start from the usual looks: all of them are set by now. */
  protected addPages(_definition: Definition): void {}

  /** Sets looks, and changes the resting place where one of its numbers is among them. */
  apply(props: Looks & Place): void {
    const own = this as unknown as Record<string, unknown>;
    const place: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(props)) {
      if (structure.has(key)) continue;
      if (isPlace(key)) place[key] = value;
      else own[key] = value;
    }
    if (!this.place || !Object.keys(place).length) return;
    this.place = { ...this.place, ...place };
    this.setSize(this.place.w ?? this.w, this.place.h ?? this.h);
    this.settle();
  }

  /** The present value of a look or a number of the resting place. */
  present(key: string): unknown {
    return isPlace(key) ? this.place?.[key] : (this as unknown as Record<string, unknown>)[key];
  }

  /** Takes it away for good. */
  dispose(): void {
    this.removeFromParent();
    this.node.destroy();
  }

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  get name(): string {
    return this.node.name;
  }
  set name(value: string) {
    this.node.name = value;
  }

  // ── Place ──

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    this.px = value;
    this.put();
  }
  get y(): number {
    return this.py;
  }
  set y(value: number) {
    this.py = value;
    this.put();
  }
  setXY(x: number, y: number): void {
    this.px = x;
    this.py = y;
    this.put();
  }
  /** A passing shift that changes neither `x` nor the resting place: for motions. */
  get dx(): number {
    return this.shiftX;
  }
  set dx(value: number) {
    this.shiftX = value;
    this.put();
  }
  get dy(): number {
    return this.shiftY;
  }
  set dy(value: number) {
    this.shiftY = value;
    this.put();
  }
  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.setSize(value, this.h);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.setSize(this.w, value);
  }
  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    this.w = width;
    this.h = height;
    this.node.width = Math.max(0, width);
    this.node.height = Math.max(0, height);
    this.put();
    this.resized();
    this.redraw();
    this.settle();
  }
  /** About its middle. */
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.sx = value;
    this.sy = value;
    this.put();
  }
  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    this.sx = value;
    this.put();
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    this.sy = value;
    this.put();
  }
  /** Degrees anticlockwise, about its middle. */
  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    this.turn = value;
    this.put();
  }

  /** Follows the parent's size: moves and stretches by what its resting place has changed, so what code moved stays moved. */
  settle(): void {
    const { place, parent, rest } = this;
    if (!place || !parent || this.settling) return;
    this.settling = true;
    const { left, right, top, bottom } = place;
    const w = stretched(left, right, parent.width);
    const h = stretched(top, bottom, parent.height);
    this.setSize(
      w === undefined ? this.w : this.w + w - (rest?.w ?? this.w),
      h === undefined ? this.h : this.h + h - (rest?.h ?? this.h),
    );
    const x = resting(left, right, place.dx, parent.width, this.w) + this.ax * this.w;
    const y = resting(top, bottom, place.dy, parent.height, this.h) + this.ay * this.h;
    this.setXY(rest ? this.px + x - rest.x : x, rest ? this.py + y - rest.y : y);
    this.rest = { x, y, w, h };
    this.settling = false;
  }

  /** Its size has changed. */
  protected resized(): void {}

  /** From its own space to the root's, both y down. */
  toRoot({ x, y }: Point = { x: 0, y: 0 }): Point {
    const world = this.node.toWorld({ x, y: -y });
    return { x: world.x - stage.left, y: stage.top - world.y };
  }
  /** From the root's space to its own. */
  toLocal({ x, y }: Point): Point {
    return this.fromWorld({ x: stage.left + x, y: stage.top - y });
  }
  /** From the world, in which levels lie, to its own space. */
  fromWorld(world: Point): Point {
    const { x, y } = this.node.toLocal(world);
    return { x, y: 0 - y };
  }

  private put(): void {
    const { node, w, h, sx, sy, turn } = this;
    const left = this.px - this.ax * w + this.shiftX;
    const top = this.py - this.ay * h + this.shiftY;
    node.scaleX = sx;
    node.scaleY = sy;
    node.angle = turn;
    if (sx === 1 && sy === 1 && turn === 0) {
      node.x = left;
      node.y = 0 - top;
      return;
    }
    // The node's origin is a corner, but the object turns and grows about its middle.
    const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
    node.x = left + w / 2 - (cos * sx * w + sin * sy * h) / 2;
    node.y = -top - h / 2 - (sin * sx * w - cos * sy * h) / 2;
  }

  // ── Look ──

  /** It shows when this and its pages allow it. */
  get visible(): boolean {
    return this.isVisible;
  }
  set visible(value: boolean) {
    this.isVisible = value;
    this.node.active = value && this.pageAllows;
  }
  /** For controllers: whether the present pages show it. */
  set allowed(value: boolean) {
    this.pageAllows = value;
    this.node.active = value && this.isVisible;
  }
  get alpha(): number {
    return this.node.opacity / 255;
  }
  set alpha(value: number) {
    this.node.opacity = 255 * value;
  }
  get grayed(): boolean {
    return this.isGray;
  }
  set grayed(value: boolean) {
    if (value === this.isGray) return;
    this.isGray = value;
    this.redraw();
  }
  get sortingOrder(): number {
    return this.node.zIndex;
  }
  set sortingOrder(value: number) {
    this.node.zIndex = value;
  }
  get skin(): Skin | undefined {
    return this.drawGround;
  }
  set skin(value: Skin | undefined) {
    this.drawGround = value;
    this.redraw();
  }
  get fill(): string | undefined {
    return this.colour;
  }
  set fill(value: string | undefined) {
    this.colour = value;
    this.redraw();
  }
  get state(): State {
    return this.isGray ? 'off' : this.isDown ? 'down' : 'up';
  }

  /** Draws the ground for the present size and state. */
  protected redraw(): void {
    const { w, h, colour } = this;
    const isSeen = w > 0 && h > 0;
    if (colour || this.area) {
      this.area ??= this.node.addComponent(Graphics);
      this.area.clear();
      if (colour && isSeen) {
        this.area.fillColor = colour;
        this.area.rect(0, -h, w, h);
        this.area.fill();
      }
    }
    if (!this.drawGround && !this.ground) return;
    const picture = isSeen ? this.drawGround?.(w, h, this.state) : undefined;
    this.ground ??= this.node.addComponent(Sprite);
    this.ground.picture = picture;
  }

  /** Says no: three short moves sideways. */
  shake(): void {
    this.dx = 0;
    const chain = tween<UIObject>(this);
    for (const to of [10, -10, 10, -10, 10, 0]) chain.to(0.28 / 6, { dx: to });
    chain.start();
  }

  // ── Touches ──

  get touchable(): boolean {
    return this.isTouchable;
  }
  /** False: neither it nor what lies in it feels a touch. */
  set touchable(value: boolean) {
    this.isTouchable = value;
    this.node.clip = value ? undefined : nowhere;
  }
  get opaque(): boolean {
    return this.catches;
  }
  set opaque(value: boolean) {
    if (value) this.catchTouches();
  }

  onClick(fn: (event: TouchEvent) => void): void {
    this.handlers = [...this.handlers, { fn, ofRow: UIObject.fillsRow }];
    this.catchTouches();
  }
  clearClick(): void {
    this.handlers = [];
  }
  /** Drops what was given when the row was filled the last time. */
  clearRowClick(): void {
    if (this.handlers.length) this.handlers = this.handlers.filter(({ ofRow }) => !ofRow);
  }

  /** What a released touch does; code may call it too. */
  click(event: TouchEvent): void {
    for (const { fn } of this.handlers) fn(event);
  }

  /** The finger is on it, or no more. */
  protected press(down: boolean): void {
    this.isDown = down;
  }

  protected get wantsClick(): boolean {
    return this.handlers.length > 0;
  }

  protected catchTouches(): void {
    if (this.catches) return;
    this.catches = true;
    const { node } = this;
    node.hitTest = (world) => this.isHit(node.toLocal(world));
    node.on('start', (event) => this.wantsClick && stage.touches.pressKey(event) && this.press(true), this);
    node.addComponent(Grip, { letGo: () => this.isDown && this.press(false) });
    markKey(node, () => this.wantsClick && this.w < stage.width);
    node.on('cancel', () => this.isDown && this.press(false), this);
    node.on('end', (event) => this.released(event), this);
  }

  private released(event: TouchEvent): void {
    if (this.isDown) this.press(false);
    if (!this.wantsClick || clicked.has(event) || !stage.touches.fires(this.node, event)) return;
    clicked.add(event);
    this.click(event);
  }

  private isHit({ x, y }: Point): boolean {
    const more = (length: number) => (this.wantsClick ? Math.max(0, (fingerSize - length) / 2) : 0);
    const [mx, my] = [more(this.w), more(this.h)];
    return x >= -mx && x <= this.w + mx && -y >= -my && -y <= this.h + my;
  }
}

const structure = new Set(['pages', 'moves', 'on', 'when', 'url']);
const isPlace = (key: string): key is keyof Place => (placeKeys as readonly string[]).includes(key);
