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

/** The first levels: the number of strokes, the pattern and the twist. Each idea comes once by itself. */
const opening: [count: number, pattern: Pattern, twist?: Twist][] = [
  [2, 'check'],
  [3, 'check'],
  [3, 'lattice'],
  [3, 'check', 'spare'],
  [3, 'wreath'],
  [4, 'lattice'],
  [4, 'sash'],
  [3, 'ground'],
  [4, 'wreath', 'spare'],
  [3, 'fan'],
  [3, 'check', 'twins'],
];

/** From a level on: the numbers of strokes, patterns and twists that take turns. */
const chapters: [from: number, counts: number[], patterns: Pattern[], twists?: (Twist | undefined)[]][] = [
  [12, [4, 4, 3], ['ground', 'sash', 'fan', 'lattice', 'wreath'], [undefined, 'spare', 'twins']],
  [22, [3, 4, 4, 4], ['check', 'lattice', 'sash', 'ground'], ['double', undefined, 'twins']],
  [32, [5, 4], ['wreath', 'fan', 'sash', 'ground', 'lattice'], [undefined, 'spare', 'double']],
  [43, [4], ['check', 'sash', 'lattice', 'wreath'], ['decoys', 'twins', 'hidden']],
  [53, [5, 4, 5], ['ground', 'fan', 'lattice', 'wreath'], ['twins', 'spare', 'hiddenTwin']],
  [63, [5, 6], ['sash', 'check', 'ground', 'lattice', 'wreath'], ['double', 'hidden', 'spare', 'twins']],
  [73, [6, 5, 6], ['lattice', 'wreath', 'sash', 'fan', 'ground'], ['twins', 'spare', 'hiddenTwin']],
  // Their tips name colours only, so no two are alike.
  [81, [6], ['sash', 'ground', 'lattice', 'fan', 'wreath']],
];

/** What a level asks for: the number of strokes, the pattern and the twist. */
function planOf(level: number): (typeof opening)[number] {
  if (level <= opening.length) return opening[level - 1];
  const [from, counts, patterns, twists = [undefined]] = chapters.findLast(([first]) => first <= level)!;
  const inTurn = <T>(list: readonly T[]) => list[(level - from) % list.length];
  return [inTurn(counts), inTurn(patterns), inTurn(twists)];
}

function boardOf(level: number): DyeBoard {
  const [count, pattern, twist] = planOf(level);
  const colours = palettes[level < 3 ? 0 : level % palettes.length];
  return makeBoard('dyeingChallenge', level, {
    ware: wares[(level - 1) % wares.length],
    pattern,
    paints: colours.slice(0, count),
    twist,
    sparePaints: colours.slice(count),
  });
}

export const make = (): Record<number, DyeBoard> =>
  Object.fromEntries(DyeingChallengeLevelConfigJson.map(({ prefabId }, i) => [prefabId, boardOf(i + 1)]));
