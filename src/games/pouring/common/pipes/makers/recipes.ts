import type { MazeRecipe } from './draftMaze';
import type { NetworkRecipe } from './draftNetwork';

/** The ideas of the hose levels, each in its plainest form. */
export const hoses = {
  plug: { idea: 'plug a hose', sources: 2, receivers: 1, kinds: 1, turns: 2 },
  match: { idea: 'follow the pipes', sources: 2, receivers: 2, kinds: 2, turns: 2 },
  replug: { idea: 'one hose, twice', sources: 3, receivers: 3, kinds: 2, turns: 2 },
  convert: { idea: 'converter', sources: 1, receivers: 2, kinds: 1, relays: 2, converters: 1, turns: 1 },
  pull: { idea: 'pull a hose up', sources: 3, receivers: 2, kinds: 2, pulled: 'upper', turns: 2 },
  fork: { idea: 'one mouth, two tubs', sources: 3, receivers: 3, kinds: 2, shared: 'alike', turns: 2 },
  well: { idea: 'strong pushes weak', sources: 2, receivers: 2, kinds: 2, well: true, turns: 2 },
  order: { idea: 'who comes first', sources: 3, receivers: 2, kinds: 2, shared: 'order', turns: 2 },
  relay: { idea: 'short hoses', sources: 3, receivers: 3, kinds: 2, relays: 2, short: true, turns: 1 },
  gears: { idea: 'two converters', sources: 2, receivers: 3, kinds: 3, relays: 3, converters: 2, turns: 1 },
  split: {
    idea: 'forked converter',
    sources: 2,
    receivers: 3,
    kinds: 2,
    relays: 2,
    relayForks: true,
    converters: 1,
    turns: 1,
  },
  gearOrder: {
    idea: 'converter and order',
    sources: 3,
    receivers: 3,
    kinds: 3,
    relays: 3,
    converters: 1,
    shared: 'order',
    turns: 1,
  },
  gearPull: {
    idea: 'converter, pulled hoses',
    sources: 3,
    receivers: 3,
    kinds: 2,
    relays: 3,
    converters: 1,
    pulled: 'lower',
    turns: 1,
  },
  works: {
    idea: 'the whole works',
    sources: 3,
    receivers: 4,
    kinds: 4,
    relays: 3,
    converters: 2,
    short: true,
    turns: 1,
  },
} satisfies Record<string, NetworkRecipe>;

/** The ideas of the drawn lines. */
export const mazes = {
  around: { idea: 'draw round walls', columns: 3, rows: 4, taps: 1, jars: 1, open: 0.3 },
  two: { idea: 'two lines', columns: 4, rows: 5, taps: 2, jars: 2, open: 0.2, byItself: true },
  splitter: { idea: 'splitter', columns: 4, rows: 5, taps: 1, jars: 2, devices: [3], open: 0.3 },
  tunnel: { idea: 'through the wall', columns: 5, rows: 5, taps: 1, jars: 1, devices: [2], cut: true, open: 0.1 },
  crossed: { idea: 'the nearest is too far', columns: 5, rows: 6, taps: 3, jars: 2, crossed: true, open: 0.04 },
  cutSplit: {
    idea: 'tunnel and splitter',
    columns: 5,
    rows: 6,
    taps: 1,
    jars: 2,
    devices: [2, 3],
    cut: true,
    open: 0.2,
  },
  three: { idea: 'two taps, three jars', columns: 5, rows: 6, taps: 2, jars: 3, devices: [3], open: 0.15 },
  chain: { idea: 'splitter after splitter', columns: 5, rows: 6, taps: 1, jars: 3, devices: [3, 3], open: 0.25 },
} satisfies Record<string, MazeRecipe>;
