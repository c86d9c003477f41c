/*
 * Makes the boards of all dyeing stages from fixed tables. The level chooses pattern and twist
 * through `planOf`, while the stage number turns the colours; `stageOf` brings both together for
 * `makeBoard`.
 */
import { makeBoard, type Pattern, type Twist } from '../common/dyeing/drafts';
import type { DyeBoard } from '../common/dyeing/strokes';
import type { Paint } from '../common/painting/paints';
import { wares } from '../common/painting/wares';
import { DyeingLevelConfigJson } from './DyeingLevelConfig.json';

const primaries: Paint[] = ['red', 'blue', 'yellow', 'green'];

/** The first levels: the patterns of both stages and the twist. Each idea comes once by itself. */
const opening: [first: Pattern, second: Pattern, twist?: Twist][] = [
  ['check', 'check'],
  ['check', 'lattice'],
  ['check', 'check', 'spare'],
  ['wreath', 'lattice'],
  ['lattice', 'wreath', 'spare'],
  ['sash', 'check'],
  ['check', 'lattice', 'twins'],
  ['wreath', 'lattice', 'double'],
  ['fan', 'ground'],
  ['sash', 'wreath', 'spares'],
  ['ground', 'sash'],
];

const usual: Twist[] = ['double', 'spare', 'twins'];

/** From a level on: the patterns and twists that take turns. */
const chapters: [from: number, patterns: Pattern[], twists: (Twist | undefined)[]][] = [
  [12, ['ground', 'fan', 'sash', 'wreath', 'lattice'], [undefined, 'spare', 'twins']],
  [21, ['check', 'lattice', 'sash', 'ground', 'wreath'], [...usual, ...usual, 'double', 'hidden', 'twins']],
  [31, ['check', 'sash', 'lattice', 'fan', 'wreath'], ['decoys', 'hidden', 'double']],
  [42, ['fan', 'wreath', 'ground', 'sash', 'lattice'], ['spare', 'double']],
];

/**
 * `second` is 0 or 1. Level 13 lies one past its chapter's start at 12: its first stage takes
 * pattern 1, 'fan', its second pattern 2, 'sash', and both take the twist 'spare'.
 */
function planOf(level: number, second: number): [Pattern, Twist?] {
  if (level <= opening.length) return [opening[level - 1][second] as Pattern, opening[level - 1][2]];
  // Takes the last chapter that has begun, so chapters must ascend, and the first must start right
  // after the 11 opening levels.
  const [from, patterns, twists] = chapters.findLast(([first]) => first <= level)!;
  const twist = twists[(level - from) % twists.length];
  // What the first stage hides is plainly missing; in the second one there is another of its colour.
  const own = second && twist === 'hidden' ? 'hiddenTwin' : twist;
  return [patterns[((1 + second) * (level - from)) % patterns.length], own];
}

function stageOf(level: number, second: number, number: number): DyeBoard {
  const [pattern, twist] = planOf(level, second);
  // Second stages have 4 strokes from level 3 on. First stages have 3, but 4 on every fourth level
  // after 20 and on all after 48.
  const count =
    level === 1 ? 2 + second : level === 2 ? 3 : second || level > 48 || (level > 20 && level % 4 === 0) ? 4 : 3;
  // Turns the four colours by the stage number: stage 1 starts with red, stage 2 with blue.
  const colours = primaries.map((_, i) => primaries[(i + number - 1) % 4]);
  return makeBoard('dyeing', number, {
    ware: wares[(7 * (2 * level + second) + Math.floor(level / 12)) % wares.length],
    pattern,
    paints: colours.slice(0, count),
    twist,
    sparePaints: [...colours.slice(count), 'purple', 'orange'],
  });
}

/**
 * Keys are stage numbers; the level is the record's position plus one.
 */
export const make = (): Record<number, DyeBoard> =>
  Object.fromEntries(
    DyeingLevelConfigJson.flatMap(({ arrayParam }, i) =>
      arrayParam!.map((number, second) => [number, stageOf(i + 1, second, number)]),
    ),
  );
