import type { MoveStep } from './moves';
import type { Looks, UIObject } from './object';
import type { Place } from './place';

/** The pages that an object shows on, and how it looks on them, by the parent's controllers. */
interface ByPage {
  /** Shown only on these pages. */
  on?: Readonly<Record<string, number | readonly number[]>>;
  /** What else changes with the page; `else` holds on all pages that are not named. */
  when?: Readonly<Record<string, Readonly<Partial<Record<number | 'else', Looks & Place>>>>>;
}

/** Each controller's number of pages, or how the component itself looks on each. */
export type PageCounts = Readonly<Record<string, number | readonly (Looks & Place)[]>>;
export type MoveTable = Readonly<Record<string, readonly MoveStep[]>>;
export type Children = Readonly<Record<string, Definition>>;

export interface Props extends Looks, Place, ByPage {
  pages?: PageCounts;
  moves?: MoveTable;
  /** The address that a class of its own may be registered for. */
  url?: string;
}

/** How to make an object, any number of times. */
export class Definition<O extends UIObject = UIObject> {
  constructor(
    readonly type: new () => O,
    readonly props: Props,
    readonly children: Children = {},
    /** Shared with all placements of one component. */
    readonly identity: { url?: string } = { url: props.url },
  ) {}

  /** The same component in another place or with other looks. */
  at(props: Props): Definition<O> {
    return new Definition(this.type, { ...this.props, ...props }, this.children, this.identity);
  }
}

/** What a definition makes. */
export type Made<D> = D extends Definition<infer O> ? O : never;
