import { Button } from './button';
import { Com } from './com';
import { type Children, Definition, type Made, type MoveTable, type PageCounts, type Props } from './definition';
import { Input } from './input';
import { List, type ListLooks } from './list';
import { Loader } from './loader';
import type { Transition } from './moves';
import { UIObject } from './object';
import { Text } from './text';

export type ShapeFrom<C, P, M> = {
  ui: { readonly [K in keyof C]: Made<C[K]> };
  pages: { [K in keyof P]: number };
  moves: { readonly [K in keyof M]: Transition };
};
type ComProps<P, M> = Props & { pages?: P; moves?: M };
export type Nothing = Record<never, never>;

/** A component with its children, controllers and transitions. */
export function com<C extends Children = Nothing, P extends PageCounts = Nothing, M extends MoveTable = Nothing>(
  props: ComProps<P, M>,
  children?: C,
): Definition<Com<ShapeFrom<C, P, M>>> {
  return new Definition<Com<ShapeFrom<C, P, M>>>(Com, props, children);
}

interface ButtonLooks {
  /** How far the face sinks under a finger. */
  sinks?: number;
  /** Without the click sound: false. */
  sounds?: boolean;
}

/** A key; children named "title" and "icon" are what its `title` and `icon` set. */
export function button<C extends Children = Nothing, P extends PageCounts = Nothing, M extends MoveTable = Nothing>(
  props: ComProps<P, M> & ButtonLooks,
  children?: C,
): Definition<Button<ShapeFrom<C, P, M>>> {
  return new Definition<Button<ShapeFrom<C, P, M>>>(Button, props, children);
}

interface TextLooks {
  align?: 'left' | 'center' | 'right';
  strong?: boolean;
  /** Understands `[color=#…]…[/color]` and `[size=…]…[/size]`. */
  rich?: boolean;
  /** Breaks into lines at the box's width; without it a long text gets smaller. */
  wraps?: boolean;
  lineHeight?: number;
  /** Free room round the letters of a text without a width. */
  pad?: readonly [x: number, y: number];
}

export const text = (words: string, props: Props & TextLooks = {}) => new Definition(Text, { ...props, text: words });

interface InputLooks {
  prompt?: string;
  maxLength?: number;
  digits?: boolean;
}
export const input = (props: Props & InputLooks) => new Definition(Input, props);

export const loader = (props: Props) => new Definition(Loader, props);

/** An object without children: a ground, an area for touches, a place for engine nodes. */
export const object = (props: Props = {}) => new Definition(UIObject, props);

export function list<R extends UIObject>(row: Definition<R>, props: Props & ListLooks): Definition<List<R>> {
  return new Definition<List<R>>(List, { ...props, row } as Props);
}

/** The resting place of what fills its parent. */
export const screen = { left: 0, right: 0, top: 0, bottom: 0 } as const;
