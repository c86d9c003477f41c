/*
 * Plays a small board with two cats to seat, by taps and by drags written as from>to, and checks
 * how the level ends. The second group checks what is said when a resident is tapped.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { touchWords } from '../common/table/Table';
import { reasonablePlanningLevel } from './level';

/** Two cats for three cushions; the lower left one is missing. */
const rows = ['o#', '.o'];
/**
 * The pitch is 180, so cell middles lie 90 from the board's centre; boardY adds 110, which gives
 * heights of 200 and 20.
 */
const [left, right, hole, low, stack] = ['-90,200', '90,200', '-90,20', '90,20', '0,-350'];

const play = (solution: string[]) => {
  const level = () => reasonablePlanningLevel({ rows }, 1);
  const trial = { kind: GameTypeDef.ReasonablePlanning, folder: 'reasonablePlanning', level, seconds: 1 };
  return tryLevel({ ...trial, words: touchWords(0.4), solution });
};

// The board's left edge is at -180, so the tap that rolls off starts 4 inside it and ends 4
// outside.
test.each([
  ['corners may touch', [left, low], true],
  ['the last one fights too', [left, right], false],
  ['a hole seats nobody', [hole, right], undefined],
  ['a resident is dragged from the stack', [`${stack}>${left}`, low], true],
  ['a tap may roll off the board', ['-176,200>-184,200', low], true],
  ['one who moves leaves no tag behind', [right, `${right}>${left}`, low], true],
  ['one who is refused is counted again', [right, `${right}>${hole}`, left], undefined],
  ['one who is touched keeps the seat', [left, left, low], true],
])('%s', (_, solution, win) => {
  expect(play(solution).win).toBe(win);
});

// The remark is expected while the resident has no tagIndex, and must be missing once it is
// seated.
test.each([
  ['who waits', [stack], '拖一拖'],
  ['who has a seat', [`${stack}>${left}`, left], undefined],
])('a tap on a resident %s', (_, solution, word) => {
  play(solution);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});
