import { makeBoard, type Pattern, type Twist } from '../common/dyeing/drafts';
import type { DyeBoard } from '../common/dyeing/strokes';
import type { Paint } from '../common/painting/paints';
import { wares } from '../common/painting/wares';
import { DyeingChallengeLevelConfigJson } from './DyeingChallengeLevelConfig.json';

/** Colours that go together and are not taken for each other; the first ones are used first. */
const palettes: Paint[][] = [
  ['blue', 'red', 'yellow', 'green', 'purple', 'brown', 'grey'],
  ['orange', 'cyan', 'purple', 'yellow', 'red', 'grey', 'brown'],
  ['green', 'yellow', 'red', 'purple', 'blue', 'orange', 'grey'],
  ['purple', 'yellow', 'cyan', 'red', 'brown', 'blue', 'grey'],
  ['blue', 'orange', 'green', 'purple', 'yellow', 'red', 'brown'],
];

/** From a level on: the numbers of strokes, patterns and twists that take turns. What is new comes first, and small. */
const chapters: [from: number, counts: number[], patterns: Pattern[], twists?: (Twist | undefined)[]][] = [
  [1, [2, 3], ['check']],
  [3, [3, 4, 4], ['lattice', 'check', 'lattice']],
  [6, [3, 4, 4, 4, 4], ['wreath', 'wreath', 'sash', 'lattice']],
  [11, [3, 4, 4, 4, 4], ['ground', 'ground', 'sash', 'wreath']],
  [16, [3, 4, 4], ['check', 'lattice', 'wreath', 'sash'], ['spare']],
  [23, [3, 4, 4, 4], ['fan', 'fan', 'ground']],
  [29, [4, 4, 5], ['check', 'lattice', 'sash'], ['twins']],
  [36, [5, 4], ['wreath', 'fan', 'sash', 'ground', 'lattice'], [undefined, 'spare']],
  [46, [3, 4, 4, 4], ['check', 'lattice', 'sash', 'ground'], ['double']],
  [53, [5, 4, 5], ['ground', 'fan', 'lattice', 'wreath'], ['twins', 'spare', undefined]],
  [63, [5, 6], ['sash', 'check', 'ground', 'lattice', 'wreath'], ['double', undefined, 'spare', 'twins']],
  [73, [6, 5, 6], ['lattice', 'wreath', 'sash', 'fan', 'ground'], ['twins', 'spare', undefined]],
  // Their tips name colours only, so no two are alike.
  [81, [6], ['sash', 'ground', 'lattice', 'fan', 'wreath']],
];

function boardOf(level: number): DyeBoard {
  const [from, counts, patterns, twists = [undefined]] = chapters.findLast(([first]) => first <= level)!;
  const inTurn = <T>(list: readonly T[]) => list[(level - from) % list.length];
  const colours = palettes[level < 3 ? 0 : level % palettes.length];
  return makeBoard('dyeingChallenge', level, {
    ware: wares[(level - 1) % wares.length],
    pattern: inTurn(patterns),
    paints: colours.slice(0, inTurn(counts)),
    twist: inTurn(twists),
    sparePaint: colours[inTurn(counts)],
  });
}

export const make = (): Record<number, DyeBoard> =>
  Object.fromEntries(DyeingChallengeLevelConfigJson.map(({ prefabId }, i) => [prefabId, boardOf(i + 1)]));
