/*
 * Plays short strokes against a house of four storeys with two doors and checks both the outcome
 * and how many doors were entered and left. Each row goes through hasty() into tryLevel, and
 * afterwards the counts are read from the logic of the level that was built.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Node } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { oneStrokePassDoorLevel, words } from './level';
import { OneStrokePassDoorGameLogic } from './OneStrokePassDoorGameLogic';
import { sidesOf } from './plan';

/** Four storeys, with doors at (−166, 184) and (166, 0). */
const rooms = ['aaa', 'bbb', 'ccc', 'ddd'];
/**
 * Sides are found by their middle written as text, so the doors don't depend on the order of
 * sidesOf. The first joins the storeys a and b, the second b and c.
 */
const doors = ['-166,184', '166,0'].map((at) => sidesOf(rooms).findIndex((side) => `${side.at}` === at));

/** A stroke that begins with "!" is made in one move. */
function hasty(move: string): Solution {
  if (move[0] !== '!') return words(move);
  const [{ drag }] = words(move.slice(1)) as { drag: Spot[] }[];
  // Just the first and last points remain, covered in a sixtieth of a second, so what lies between
  // them has to be worked out from the straight line.
  return [{ drag: [drag[0], drag.at(-1)!], for: 1 / 60 }];
}

// A door's box reaches 20 to either side of its wall. For the door at 184 the edge is 204, so 205
// is outside and 201 inside; a stroke that ends at 166,5 has entered the second door but not left
// it, hence 2 and 1.
test.each<[string, strokes: string[], entered: number, left: number, win: boolean]>([
  ['entering the last door is enough', ['-166,250 -166,90 166,90 166,5'], 2, 1, true],
  ['lifting the finger loses, and there is no second stroke', ['-166,250 -166,90', '166,90 166,-90'], 1, 1, false],
  ['a door is not passed twice', ['-166,250 -166,90 -166,250 -166,90 166,90 166,-90'], 1, 1, false],
  [
    'a finger trembles on the edge of a door',
    ['-166,250 -166,205 -166,201 -166,207 -166,201 -166,207 -166,90 166,90 166,-90'],
    2,
    1,
    true,
  ],
  ['the place where it is lifted counts', ['-166,250 -166,90 166,90 166,28 166,16'], 2, 1, true],
  ['the line waits at a wall and goes on', ['0,250 0,150 0,250 -166,250 -166,90 166,90 166,-90'], 2, 1, true],
  ['a door behind a wall is out of reach', ['166,250 166,-90'], 0, 0, false],
  ['also for a fast finger', ['!166,250 166,-90'], 0, 0, false],
  ['a fast finger may graze a post, and in and out is one crossing', ['!-232,230 -196,130'], 1, 0, false],
  ['the line begins where the finger leaves a wall', ['0,184 0,250 -166,250 -166,90 166,90 166,5'], 2, 1, true],
  ['also when it goes from there right through a door', ['!-218,176 -200,120'], 1, 0, false],
  ['also when it has looked over another edge before', ['0,184 0,169 0,250 -166,250 -166,190'], 1, 0, false],
  ['but one that begins close to a wall waits there', ['0,200 0,90 166,90 166,-90'], 0, 0, false],
  [
    'a finger that stays on a wall, or only looks over its edge, has done nothing',
    ['-90,184 90,184', '-90,184 90,184 90,199', '-60,184 -40,199 -20,184 60,184', '-166,250 -166,90 166,90 166,5'],
    2,
    1,
    true,
  ],
  ['time runs out', [], 0, 0, false],
])('%s', (_name, solution, entered, left, win) => {
  // Kept outside the trial so that its logic can be read afterwards. The level's clock has 4
  // seconds and the trial 6, which leaves time for the row without a stroke to lose.
  let made!: Node;
  const level = () => (made = oneStrokePassDoorLevel({ theme: 'noon', rooms, doors, seconds: 4 }));
  const trial = { kind: GameTypeDef.OneStrokePassDoor, folder: 'oneStrokePassDoor', level, words: hasty, seconds: 6 };
  expect(tryLevel({ ...trial, solution }).win).toBe(win);
  const { hasCrossInDoor, hasCrossOutDoor } = made.get(OneStrokePassDoorGameLogic)!;
  expect([hasCrossInDoor.length, hasCrossOutDoor.length]).toEqual([entered, left]);
});
