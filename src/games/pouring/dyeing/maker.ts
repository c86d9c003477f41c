import { makeBoard, type Pattern, type Twist } from '../common/dyeing/drafts';
import type { DyeBoard } from '../common/dyeing/strokes';
import type { Paint } from '../common/painting/paints';
import { wares } from '../common/painting/wares';
import { DyeingLevelConfigJson } from './DyeingLevelConfig.json';

const primaries: Paint[] = ['red', 'blue', 'yellow', 'green'];

/** From a level on: the patterns and twists that take turns, the newest first. */
const chapters: [from: number, patterns: Pattern[], twists: (Twist | undefined)[]][] = [
  [1, ['check'], [undefined]],
  [3, ['lattice', 'check'], [undefined]],
  [5, ['wreath', 'lattice'], [undefined]],
  [8, ['sash', 'wreath', 'check'], [undefined]],
  [12, ['check', 'lattice', 'wreath'], ['spare', undefined]],
  [18, ['ground', 'sash', 'wreath'], [undefined, 'spare']],
  [25, ['fan', 'ground', 'lattice'], [undefined, 'spare']],
  [33, ['check', 'lattice', 'sash'], ['double', 'spare']],
  [42, ['fan', 'wreath', 'ground', 'sash', 'lattice'], ['spare', 'double']],
];

function stageOf(level: number, second: number, number: number): DyeBoard {
  const [from, patterns, twists] = chapters.findLast(([first]) => first <= level)!;
  const count =
    level === 1 ? 2 + second : level === 2 ? 3 : second || level > 48 || (level > 20 && level % 4 === 0) ? 4 : 3;
  const colours = primaries.map((_, i) => primaries[(i + number - 1) % 4]);
  return makeBoard('dyeing', number, {
    ware: wares[(7 * (2 * level + second) + Math.floor(level / 12)) % wares.length],
    pattern: patterns[(level - from + second * (level - from)) % patterns.length],
    paints: colours.slice(0, count),
    twist: twists[(level - from) % twists.length],
    sparePaint: colours[count] ?? 'purple',
  });
}

export const make = (): Record<number, DyeBoard> =>
  Object.fromEntries(
    DyeingLevelConfigJson.flatMap(({ arrayParam }, i) =>
      arrayParam!.map((number, second) => [number, stageOf(i + 1, second, number)]),
    ),
  );
