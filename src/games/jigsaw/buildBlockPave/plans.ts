import type { Trick } from './things';

/** The height of the road at the eight borders of the columns, in half cells. */
const roads = {
  flat: [[0, 0, 0, 0, 0, 0, 0, 0]],
  up: [
    [-1, -1, -1, 0, 1, 1, 1, 1],
    [-1, -1, 0, 0, 0, 1, 1, 1],
    [0, 0, 1, 1, 1, 2, 2, 2],
    [-2, -1, 0, 0, 0, 0, 1, 1],
    [0, 0, 0, 0, 1, 2, 2, 2],
  ],
  hill: [
    [0, 1, 2, 2, 2, 2, 1, 0],
    [-1, 0, 1, 2, 2, 1, 0, 0],
    [0, 0, 1, 2, 2, 1, 0, -1],
  ],
  dip: [
    [1, 0, -1, -2, -2, -1, 0, 1],
    [0, 0, -1, -2, -2, -1, 0, 0],
    [0, -1, -2, -2, -2, -1, 0, 1],
  ],
};

export interface Plan {
  idea: string;
  /** One is drawn. For each column: "#" ground, "p" a pit to fill, "b" deep and bridged, "o" deep and without blocks. */
  gaps: string[];
  pieces: number;
  roads: number[][];
  /** Pits are at most so many cells deep. */
  depth: number;
  /** How many blocks lie turned in the tray. */
  turns?: number;
  /** Blocks that are not needed. */
  spare?: number;
  /** How many cells are cut from corner to corner. */
  slants?: number;
  falls?: boolean;
  /** Without any one of its blocks the road does not hold. */
  needsAll?: boolean;
  nest?: boolean;
  trick?: Trick;
  /** The column on which the walker starts. */
  start?: number;
  wolf?: boolean;
  /** The hand shows the first move. */
  isGuided?: boolean;
}

const small = ['#ppp###', '##pppp#', '#pp#pp#'];
const two = ['ppp#ppp', 'pp#pppp', 'pppp#pp', 'pp##ppp'];
const wide = ['#ppppp#', 'pppppp#', '#pppppp'];
const all = ['ppppppp'];
const bridges = ['pbp#pbp', '#pbbpp#', 'ppbpbpp', 'pbpppbp'];
const peak = ['ppp#ppp'];

const run = (count: number, idea: string, gaps: string[], pieces: number, more: Partial<Plan> = {}): Plan[] =>
  Array(count).fill({ idea, gaps, pieces, roads: roads.flat, depth: pieces > 3 ? 3 : 2, ...more });
const { up, hill, dip } = roads;
const falls = true;
const bases = { falls, needsAll: true };
const nest = { roads: dip, nest: true, falls };

const carry = (gaps: string, pieces: number, wolf = false) =>
  run(1, 'trick: carry the walker', [gaps], pieces, { trick: 'carry', wolf, depth: 3 });
const turn = (gaps: string, pieces: number, start?: number) =>
  run(1, 'trick: round the back of the screen', [gaps], pieces, { trick: 'turn', start, depth: 3 });
const title = (gaps: string, pieces: number) =>
  run(1, 'trick: the title is a road', [gaps], pieces, { trick: 'title', depth: 3 });
const last = (count: number, idea: string, more: Partial<Plan>) =>
  run(count, idea, all, 5, { turns: 3, slants: 2, falls, ...more });

export const plans: readonly Plan[] = [
  // One new thing a level, each alone.
  run(1, 'one block', ['##ppp##'], 1),
  run(1, 'a block for each gap', ['ppp#pp#'], 2),
  run(1, 'turning', ['##ppp##'], 1, { turns: 1 }),
  run(1, 'ramps', ['##ppp##'], 2, { roads: [up[0]] }),
  run(1, 'one block too many', two, 3, { spare: 1 }),
  run(1, 'falling blocks need a base', small.slice(0, 2), 3, bases),
  run(1, 'slanted cuts', small, 3, { slants: 1 }),
  run(1, 'bridges rest on ledges', ['pbp#pbp'], 2, { falls }),
  run(1, 'over a peak', peak, 3, { roads: hill }),
  run(1, 'under the nest', all, 3, nest),
  // Then they take turns, with more blocks.
  run(2, 'blocks share a gap', wide, 3),
  run(3, 'turning', two, 3, { turns: 2 }),
  run(2, 'ramps', [...two, ...wide], 4, { roads: up }),
  run(2, 'falling blocks need a base', wide, 4, bases),
  run(1, 'one block too many', two, 3, { spare: 1, turns: 1 }),
  run(2, 'slanted cuts', wide, 4, { slants: 2, turns: 1 }),
  run(2, 'bridges rest on ledges', bridges, 4, { falls, spare: 1 }),
  run(2, 'over a peak', peak, 4, { roads: hill, turns: 1 }),
  run(2, 'under the nest', all, 4, { ...nest, turns: 1 }),
  run(2, 'ramps', [...two, ...wide], 4, { roads: up }),
  run(2, 'falling blocks need a base', wide, 4, bases),
  run(2, 'slanted cuts', wide, 4, { slants: 2, turns: 1 }),
  run(2, 'bridges rest on ledges', bridges, 4, { falls, spare: 1 }),
  run(2, 'over a peak', peak, 4, { roads: hill, turns: 1 }),
  run(5, 'turned ramps', [...two, ...wide], 4, { roads: up, turns: 2 }),
  run(2, 'under the nest', all, 4, { ...nest, turns: 1 }),
  run(5, 'mirror twins', [...two, ...wide], 4, { spare: 1, turns: 2, slants: 1 }),
  run(5, 'a base for ramps', wide, 5, { roads: up, falls, turns: 1 }),
  run(5, 'turned bridges', bridges, 4, { falls, turns: 3 }),
  run(5, 'slanted bases', wide, 5, { falls, slants: 2, turns: 1 }),
  run(5, 'a peak and twins', peak, 5, { roads: hill, turns: 2, spare: 1 }),
  run(4, 'bridges uphill', bridges, 5, { roads: up, falls, turns: 2 }),
  run(4, 'slants under the nest', all, 5, { ...nest, turns: 2, slants: 1 }),
  run(5, 'building a hill', all, 5, { roads: hill, falls, turns: 2 }),
  carry('oooo#pp', 1),
  last(1, 'slanted ramps', { roads: up, falls: false }),
  turn('oooo#pp', 1),
  last(1, 'slanted ramps', { roads: up, falls: false }),
  title('oooo#pp', 1),
  last(1, 'slanted ramps', { roads: up, falls: false }),
  carry('p#ooooo', 1, true),
  last(1, 'slanted ramps', { roads: up, falls: false }),
  turn('pp#oooo', 2),
  last(1, 'slanted ramps', { roads: up, falls: false }),
  title('pp#oooo', 2),
  last(7, 'a wide pit with twins', { spare: 1 }),
  carry('ppp#ooo', 3, true),
  turn('ppp#ooo', 3, 3),
  last(4, 'a slanted hill', { roads: hill }),
  last(2, 'twins under the nest', { ...nest, spare: 1 }),
  // A festival borrows these five, and its players meet the game here.
  run(1, 'a block for each gap', ['pp#ppp#'], 2, { isGuided: true }),
  run(1, 'turning', two, 3, { turns: 1 }),
  carry('ooo#ppp', 3, true),
  turn('pbp#ooo', 2, 3),
  run(1, 'ramps', [...two, ...wide], 4, { roads: up }),
  last(2, 'six blocks uphill', { roads: up, pieces: 6 }),
  carry('pp#oooo', 2, true),
  turn('pppp#oo', 4, 4),
  last(1, 'six blocks and a twin', { roads: hill, pieces: 6, spare: 1 }),
].flat();
