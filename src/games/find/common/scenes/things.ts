import type { Rect } from '../../../../engine';
import { thingTable } from './thingTable';

/** What bears a thing: a shelf or table, the ground, a hook, a bough, a road, the water's surface, open water, air. */
export type Bearer = 'top' | 'floor' | 'hook' | 'branch' | 'road' | 'water' | 'deep' | 'air';

export interface Thing {
  readonly id: string;
  readonly name: string;
  /** In a scene, at scale 1. */
  readonly width: number;
  readonly height: number;
  /** What its picture covers of its own 32 × 32, once it is turned. */
  readonly cover: Rect;
  readonly turn: number;
  readonly on: readonly Bearer[];
  readonly tags: readonly string[];
}

function read(row: string): Thing {
  const [id, name, size, numbers, on, tags] = row.split(' | ');
  const [x, y, width, height, turn = 0] = numbers.split(' ').map(Number);
  const scale = Number(size) / Math.max(width, height);
  return {
    id,
    name,
    width: Math.round(width * scale),
    height: Math.round(height * scale),
    cover: { x, y, width, height },
    turn,
    on: on.split(' ') as Bearer[],
    tags: tags.split(' '),
  };
}

export const things: readonly Thing[] = thingTable.split('\n').filter(Boolean).map(read);
const byId = new Map(things.map((thing) => [thing.id, thing]));

export function thingOf(id: string): Thing {
  const thing = byId.get(id);
  if (!thing) throw new Error(`No such thing: ${id}`);
  return thing;
}

/** Everybody agrees that it has the tag; its own id counts as one. */
export const is = (thing: Thing, tag: string): boolean => thing.id === tag || thing.tags.includes(tag);
/** At least some players would say so. */
export const mayBe = (thing: Thing, tag: string): boolean => is(thing, tag) || thing.tags.includes(`${tag}?`);

/** What can be wrong with a thing. */
export type Flaw = 'upside' | 'blue' | 'purple' | 'bitten' | 'haunted';

/** A thing in a scene: the middle of its lower edge in the level's space; a negative scale mirrors it. */
export type Placed = readonly [id: string, x: number, y: number, scale: number, on: Bearer, flaw?: Flaw];

/** What its picture covers, at least `least` wide and high. */
export function boxOf([id, x, y, scale]: Placed, least = 0): Rect {
  const thing = thingOf(id);
  const [w, h] = [thing.width * Math.abs(scale), thing.height * Math.abs(scale)];
  const [width, height] = [Math.max(least, w), Math.max(least, h)];
  return { x: x - width / 2, y: y + h / 2 - height / 2, width, height };
}

/** Where a finger finds it. */
export const touchBoxOf = (placed: Placed): Rect => boxOf(placed, 88);

export const middleOf = ({ x, y, width, height }: Rect): [x: number, y: number] => [
  Math.round(x + width / 2),
  Math.round(y + height / 2),
];

export const overlap = (a: Rect, b: Rect): boolean =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
