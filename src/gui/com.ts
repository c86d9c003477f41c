import { Controller } from './controller';
import type { Children, Definition, PageCounts, Props } from './definition';
import { Transition } from './moves';
import { type Icon, type Looks, UIObject } from './object';
import { create } from './packages';
import type { Place } from './place';
import { report } from './report';

/** What the compiler knows of a component: its children, controllers and transitions. */
export interface Shape {
  ui: object;
  pages: object;
  moves: object;
}
export interface AnyShape {
  ui: Readonly<Record<string, UIObject>>;
  pages: Record<string, number>;
  moves: Readonly<Record<string, Transition>>;
}
/** For classes of a component: `class CoinCom extends Com<ShapeOf<typeof coin>>`. */
export type ShapeOf<D> = D extends Definition<Com<infer S>> ? S : AnyShape;

/** An object that holds others. */
export class Com<S extends Shape = AnyShape> extends UIObject {
  /** Children that the definition names. */
  readonly ui = {} as S['ui'];
  /** Each controller's page, to read and to set. */
  readonly pages = {} as S['pages'];
  readonly moves = {} as S['moves'];
  /** Where the children's nodes hang. */
  protected holder = this.node;
  private list: readonly UIObject[] = [];
  private readonly controllers: Controller[] = [];

  // ── Children ──

  /** In drawing order, a new list after each change. */
  get children(): readonly UIObject[] {
    return this.list;
  }
  getChild(name: string): UIObject | undefined {
    return this.list.find((child) => child.name === name);
  }
  /** "name", "a/b", "../b"; ".." is the parent, "." stays. */
  find(path: string): UIObject | undefined {
    let object: UIObject | undefined = this;
    for (const part of path.split('/')) {
      if (part === '..') object = object?.parent;
      else if (part !== '.') object = object instanceof Com ? object.getChild(part) : undefined;
    }
    return object;
  }

  /** Last, or at a place; a child that it has already moves there. */
  addChild<O extends UIObject>(child: O, at = Number.POSITIVE_INFINITY): O {
    const others = this.list.filter((other) => other !== child);
    const next = others[at];
    if (child.parent !== (this as unknown as Com)) child.removeFromParent();
    child.parent = this as unknown as Com;
    others.splice(Math.min(at, others.length), 0, child);
    this.list = others;
    // Engine nodes may hang between the children, so the place is that of the next child's node.
    const nodes = this.holder.children.filter((node) => node !== child.node);
    this.holder.add(child.node, next ? nodes.indexOf(next.node) : Number.POSITIVE_INFINITY);
    if (this.grayed) child.grayed = true;
    return child;
  }
  removeChild(child: UIObject): void {
    if (!this.list.includes(child)) return;
    this.forget(child);
    child.node.remove();
  }

  // ── Title and icon, as keys, labels and rows have them ──

  get title(): string {
    return (this.getChild('title') as { text?: string } | undefined)?.text ?? '';
  }
  set title(value: string) {
    this.part('title')?.apply({ text: value });
  }
  get icon(): Icon | undefined {
    return (this.getChild('icon') as { icon?: Icon } | undefined)?.icon;
  }
  set icon(value: Icon | undefined) {
    const part = this.part('icon') as { icon?: Icon } | undefined;
    if (part) part.icon = value;
  }

  /** The title's colours. */
  get color(): string | undefined {
    return (this.getChild('title') as Looks | undefined)?.color;
  }
  set color(value: string | undefined) {
    this.part('title')?.apply({ color: value });
  }
  get cut(): string | undefined {
    return (this.getChild('title') as Looks | undefined)?.cut;
  }
  set cut(value: string | undefined) {
    this.part('title')?.apply({ cut: value });
  }

  override get grayed(): boolean {
    return super.grayed;
  }
  override set grayed(value: boolean) {
    super.grayed = value;
    for (const child of this.list) child.grayed = value;
  }

  override clearRowClick(): void {
    super.clearRowClick();
    for (const child of this.list) child.clearRowClick();
  }

  // ── Controllers and transitions ──

  /** The first controller's page. */
  get page(): number {
    return this.controllers[0]?.page ?? 0;
  }
  set page(value: number) {
    if (this.controllers[0]) this.controllers[0].page = value;
    else report(`"${this.name}" has no pages.`);
  }
  /** By name or by place. */
  controller(which: string | number): Controller | undefined {
    return typeof which === 'number' ? this.controllers[which] : this.controllers.find(({ name }) => name === which);
  }
  transition(name: string): Transition | undefined {
    return (this.moves as AnyShape['moves'])[name];
  }

  protected override build({ children }: Definition): void {
    this.makeChildren(children);
  }

  protected override addPages({ props, children }: Definition): void {
    for (const [name, pages] of Object.entries(props.pages ?? {})) this.addController(name, pages, children);
    for (const child of Object.keys(children)) this.followPages(child, children[child].props);
    for (const [name, steps] of Object.entries(props.moves ?? {}))
      Object.assign(this.moves, { [name]: new Transition(this as unknown as Com, steps) });
  }

  protected override resized(): void {
    for (const child of this.list) child.settle();
  }

  private makeChildren(children: Children): void {
    for (const [name, definition] of Object.entries(children)) {
      const child = create(definition, this as unknown as Com);
      child.name = name;
      this.addChild(child);
      Object.assign(this.ui, { [name]: child });
    }
  }

  /** It is no child any more, but can still be seen. */
  protected forget(child: UIObject): void {
    this.list = this.list.filter((other) => other !== child);
    child.parent = undefined;
  }

  private part(name: string): UIObject | undefined {
    const child = this.getChild(name);
    if (!child) report(`"${this.name}" has no "${name}" to set.`);
    return child;
  }

  private addController(name: string, pages: PageCounts[string], children: Children): void {
    const looks = typeof pages === 'number' ? undefined : pages;
    const shows: (() => void)[] = looks ? [followLooks(this, looks, () => controller.page)] : [];
    for (const [child, { props }] of Object.entries(children)) {
      const when = props.when?.[name];
      const object = (this.ui as AnyShape['ui'])[child];
      if (when) shows.push(followLooks(object, when, () => controller.page));
      if (props.on?.[name] !== undefined) shows.push(() => this.followPages(child, props));
    }
    const controller = new Controller(name, looks?.length ?? (pages as number), () => {
      for (const show of shows) show();
    });
    this.controllers.push(controller);
    Object.defineProperty(this.pages, name, {
      enumerable: true,
      get: () => controller.page,
      set: (page: number) => {
        controller.page = page;
      },
    });
    for (const show of shows) show();
  }

  private followPages(child: string, { on }: Props): void {
    if (!on) return;
    (this.ui as AnyShape['ui'])[child].allowed = Object.entries(on).every(([name, pages]) =>
      [pages].flat().includes(this.controller(name)?.page ?? 0),
    );
  }
}

type PageLooks = Readonly<Partial<Record<number | 'else', Looks & Place>>> | readonly (Looks & Place)[];

/** Answers what brings the object's looks in line with the page: what a page doesn't name is as it was without any. */
function followLooks(object: UIObject, pages: PageLooks, page: () => number): () => void {
  const table = pages as Readonly<Partial<Record<number | 'else', Looks & Place>>>;
  const keys = new Set(Object.values(table).flatMap((looks) => Object.keys(looks ?? {})));
  let usual: Record<string, unknown> | undefined;
  return () => {
    usual ??= Object.fromEntries([...keys].map((key) => [key, object.present(key)]));
    object.apply({ ...usual, ...(table[page()] ?? table.else) });
  };
}
