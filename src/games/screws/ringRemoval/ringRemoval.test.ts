/*
 * Plays a small board of four rings through tryLevel. The first table checks which series of turns
 * wins, with and without animals; the second checks which touches bring up a remark. Both use the
 * same row, whose gaps point up at the start, away from the grips at 0 and 180.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { ringLevel, ringWords } from './level';
import type { Holder, RingLevel } from './things';

const clasp = (a: number, b: number): Holder => ({
  grips: [
    [a, 0],
    [b, 180],
  ],
});
/** A closed ring grips the first of three that are clasped in a row. */
const row: Omit<RingLevel, 'solution' | 'hasAnimals'> = {
  rings: [0, 54, 54, 54].map((gap, i) => ({ x: 244 * i - 366, y: 0, radius: 92, gap, angle: gap && 90 })),
  holders: [{ owner: 0, grips: [[1, 180]] }, clasp(1, 2), clasp(2, 3)],
};

// In the third case the clasp of rings 1 and 2 stays shut at first, as 2 has turned away before 1
// comes to 0; the last 2:180 brings both gaps to it. In the fourth the gap spans 113 to 167
// degrees and misses the grip at 180.
test.each<[string, string, boolean | undefined]>([
  ['every holder opened in turn', '1:180 1:0 2:180 2:0 3:180', true],
  ['a clasp needs both gaps at once', '1:180 2:180 2:0 1:0 3:180', undefined],
  ['a clasp that was taken again can still be opened', '1:180 2:180 2:0 1:0 3:180 2:180', true],
  ['a gap beside the grip', '1:140 1:0 2:180 2:0 3:180', undefined],
])('%s', (_, turns, win) => {
  for (const hasAnimals of [false, true]) {
    const solution = turns.split(' ');
    let made: Node;
    const level = () => (made = ringLevel({ ...row, hasAnimals, solution }, 1));
    // Reads made, so it can be asked only after level has been called.
    const words = (word: string) => ringWords(word, made);
    expect(
      tryLevel({ kind: GameTypeDef.RingRemoval, folder: 'ringRemoval', level, solution, words, seconds: 2 }).win,
    ).toBe(win);
  }
});

test.each<[string, ring: number, way: Spot[], string?]>([
  ['a tapped ring wants to be dragged', 1, [[0, 60]], '拖一拖'],
  [
    'one that was turned there and back does not',
    1,
    [
      [0, 60],
      [60, 0],
      [0, 60],
    ],
  ],
  ['nor does one that cannot be turned', 0, [[0, 60]]],
])('%s', (_, ring, way, word) => {
  const { x, y } = row.rings[ring];
  const level = () => ringLevel({ ...row, hasAnimals: false, solution: ['1:180'] }, 1);
  const drag = way.map(([dx, dy]): Spot => [x + dx, y + dy]);
  // One spot is tapped, several become a drag of 0.4 seconds.
  const solution: Solution = [way.length > 1 ? { drag, for: 0.4 } : { tap: drag[0] }];
  tryLevel({ kind: GameTypeDef.RingRemoval, folder: 'ringRemoval', level, solution, seconds: 1 });
  // Where the table names no word, the absent remark gives undefined, which is what is expected.
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});
