/*
 * Lays out each level's text as a page and checks that it fits and that its marked characters make
 * sense.
 */
import { expect, test } from 'vitest';
import { type DiaryLevel, pageOf } from '../common/faults/diary';
import levels from './levels.json';

test.each(Object.entries(levels as Record<string, DiaryLevel>))(
  '%s fits its page, and every fault differs from its correction',
  (_, { text }) => {
    const { squares, rows, cell, left } = pageOf(text);
    expect(rows * cell).toBeLessThanOrEqual(732);
    expect(squares.filter(({ shown, right }) => shown === right || /[[\]]/.test(shown))).toEqual([]);
    // An x below left + cell is the first column, where no line may open with punctuation.
    expect(squares.filter(({ shown, at: [x] }) => x < left + cell && /[，。！、]/.test(shown))).toEqual([]);
  },
);
