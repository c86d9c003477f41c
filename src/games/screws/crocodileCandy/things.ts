import type { Solution, Spot } from '../../../kits/replay/solution';

export interface CandyLevel {
  /**
   * One or two towers, a letter for each floor from the top: c coloured candy, w white candy, b a bomb, - nothing,
   * / a slide that leads out of the machine until its pin is pulled.
   */
  towers: string[];
  /** What lies in the funnel below them. */
  bowl: string;
  /** Where the wall between two towers stands. */
  split: number;
  /** The pins to pull, counted from 0 through the towers to the funnel. */
  order: number[];
  /** The steps of `order` after which two bombs meet. */
  blasts: number[];
  solution: Solution;
}

export const ballRadius = 17;
export const bombRadius = 32;
export const ballsInHeap = 10;
export const wallWidth = 18;
export const waterLine = -560;
export const spout = { half: 74, top: -225, bottom: -305, pin: -265 };
export const towerFoot = -110;
const towerHeight = 570;

/** A pin with the room above it. */
export interface Chamber {
  holds: string;
  left: number;
  right: number;
  floor: number;
  top: number;
  /** Where the handle sticks out: −1 left, 1 right. */
  side: number;
  tip: Spot;
  /** Where the pin goes through the wall. */
  heel: Spot;
}

export type Machine = Pick<CandyLevel, 'towers' | 'bowl' | 'split'>;

export const edgesOf = ({ towers, split }: Machine) => (towers.length === 1 ? [-170, 170] : [-245, split, 245]);

export function chambersOf(machine: Machine): Chamber[] {
  const { towers, bowl } = machine;
  const edges = edgesOf(machine);
  const tallest = Math.max(...towers.map(({ length }) => length));
  const chambers = towers.flatMap((tower, t) => {
    const height = Math.floor(Math.min(260, towerHeight / Math.max(tower.length, tallest - 0.6)));
    const [left, right] = [edges[t], edges[t + 1]];
    return [...tower].map((holds, row): Chamber => {
      const floor = towerFoot + (tower.length - 1 - row) * height;
      const side = (towers.length === 1 ? row : t) % 2 ? 1 : -1;
      const [inner, outer] = side > 0 ? [left, right] : [right, left];
      const tip: Spot = [inner, floor + (holds === '/' ? 64 : 0)];
      return { holds, left, right, floor, top: floor + height, side, tip, heel: [outer, floor] };
    });
  });
  const { half, pin: floor } = spout;
  const last = { holds: bowl, left: -half, right: half, floor, top: towerFoot, side: 1 };
  return [...chambers, { ...last, tip: [-half, floor], heel: [half, floor] }];
}

/** How far the middle of a handle stands out of the wall. */
export const handleOut = 56;

export function handleOf({ tip: [ax, ay], heel: [bx, by] }: Chamber): Spot {
  const share = handleOut / Math.hypot(bx - ax, by - ay);
  return [Math.round(bx + (bx - ax) * share), Math.round(by + (by - ay) * share)];
}

/** Under so much wall the opening of a slide ends. */
const lintel = 24;

/** The opening at the lower end of a slide, from its upper edge down. */
export const openingOf = ({ left, right, floor, top, side }: Chamber): readonly [Spot, Spot] => {
  const x = side > 0 ? right : left;
  return [
    [x, top - lintel],
    [x, floor],
  ];
};

/** The glass walls as lines; a slide has none on its lower side. */
export function wallsOf(machine: Machine): (readonly [Spot, Spot])[] {
  const walls: [Spot, Spot][] = [];
  const add = (ax: number, ay: number, bx: number, by: number) =>
    walls.push([
      [ax, ay],
      [bx, by],
    ]);
  const chambers = chambersOf(machine).slice(0, -1);
  for (const [i, { holds, left, right, floor, top, side }] of chambers.entries()) {
    if (chambers[i - 1]?.left !== left) add(left, top, right, top);
    for (const [x, at] of [
      [left, -1],
      [right, 1],
    ])
      add(x, holds === '/' && at === side ? top - lintel : floor, x, top);
  }
  const wide = edgesOf(machine).at(-1)!;
  for (const side of [-1, 1]) {
    // Set back a little, so that nothing catches on it at the foot of a slide.
    add(side * wide, towerFoot - 4, side * spout.half, spout.top);
    add(side * spout.half, spout.top, side * spout.half, spout.bottom);
  }
  return walls;
}

/** Each pin of a machine has its own colour, by which a tip can name it. */
export const pinColours = [
  ['berry', '红'],
  ['sun', '黄'],
  ['sky', '蓝'],
  ['leaf', '绿'],
  ['grape', '紫'],
  ['orange', '橙'],
  ['pink', '粉'],
  ['paper', '白'],
] as const;

export type PinLook = 'pin' | 'match' | 'branch';
export const firstNumbered = 31;
export const pinLookOf = (level: number): PinLook =>
  level < 9 || level >= firstNumbered ? 'pin' : (['pin', 'match', 'branch'] as const)[level % 3];
