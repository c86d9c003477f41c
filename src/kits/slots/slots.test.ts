/*
 * Checks the waiting row, the grouped deal and the test for a possible match on small hand-made
 * cases, with letters as kinds.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../engine';
import { dealInGroups } from './deal';
import { canMatch } from './reshuffle';
import { SlotRow } from './SlotRow';

const shown = ({ slots }: SlotRow<string>) => slots.map((piece) => piece ?? '-').join(' ');

test('three alike leave gaps, which are filled first or closed', () => {
  const row = new SlotRow<string>(5, 1, (piece) => piece[0]);
  for (const piece of ['a1', 'b1', 'a2', 'c1']) row.put(piece);
  expect(row.takeSet('a')).toBeUndefined();
  // `a3` fills the last slot, so `d1` is refused until the set has left slots 0, 2 and 4.
  expect([row.put('a3'), row.put('d1'), row.takeSet('a')]).toEqual([4, -1, ['a1', 'a2', 'a3']]);
  const closed = row.copy();
  closed.compact();
  row.put('d1');
  expect([shown(row), shown(closed)]).toEqual(['d1 b1 - c1 -', 'b1 c1 - - -']);
});

test('pieces stand beside their kind, and an opened slot takes one more', () => {
  const row = new SlotRow<string>(4, 1);
  // The second `a` goes in at 1 and pushes `b` on to 2; the last `b` finds all four slots taken.
  expect([...'abacb'].map((piece) => row.putBesideAlike(piece))).toEqual([0, 1, 1, 3, -1]);
  expect([row.unlock(), row.unlock(), row.putBesideAlike('b'), shown(row)]).toEqual([true, false, 3, 'a a b b c']);
});

test('a deal mixes within its groups only, and loses no set', () => {
  const dealt = dealInGroups([...'abcade'], [2, 1], { random: seeded(1) });
  const sorted = (from: number, to?: number) => dealt.slice(from, to).sort().join('');
  // The groups take `ab`, then `c`, and the sets left over, `ade`, are mixed as a third group.
  expect([sorted(0, 6), sorted(6, 9), sorted(9)]).toEqual(['aaabbb', 'ccc', 'aaadddeee']);
  expect(dealt.slice(9).join('')).not.toBe(sorted(9));
});

test.each([
  ['aab', 'bcd', '', 1, false],
  ['aac', 'bcc', '', 1, true],
  ['aab', 'bbcd', '', 2, true],
  ['aaa', 'b', '', 2, false],
  ['bcd', 'aab', 'a', 1, false],
  ['bcd', 'aab', 'a', 2, true],
  ['ab', 'a', 'bb', 2, false],
])(
  'three alike can come together from %s beside %s, with %s to come and room for %i: %s',
  (board, held, later, room, can) => {
    // With `aab` held and an `a` still to come, room for 1 is too little: another piece must be
    // taken first.
    expect(canMatch({ board: [...board], held: [...held], later: [...later], room })).toBe(can);
  },
);
