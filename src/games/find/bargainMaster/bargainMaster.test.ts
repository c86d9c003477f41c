/*
 * Plays short scripted solutions on one small board and reads the result from the two price tags
 * and the ending. The words in a solution name targets by number, with the sound part counted
 * after the flaws.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { lensWords } from '../common/lens/help';
import { verdictAt } from '../common/lens/nodes';
import { BargainMasterGameLogic } from './BargainMasterGameLogic';
import { type BargainLevel, bargainLevel } from './level';

/**
 * The bug and the fly together take 500 down to exactly 400, the floor. The mouse costs more than
 * the whole quote, so finding it shows a price below zero. With four flaws, the battery is target
 * 4.
 */
const board: BargainLevel = {
  ware: 'radio',
  opening: '',
  unit: '元',
  quote: 500,
  floor: 400,
  flaws: [
    { name: 'bug', price: 50, x: -200, y: 0 },
    { name: 'fly', price: 50, x: -200, y: -200, tiny: true },
    { name: 'hole', price: 70, x: 0, y: 0, patches: 2 },
    { name: 'mouse', price: 600, x: 0, y: -200, flees: [{ x: 200, y: -200 }] },
  ],
  parts: { name: 'battery', places: [{ x: 0, y: -340 }] },
};
/**
 * Moves the lens a little and back without leaving the target, so it must not count as a fresh
 * scan.
 */
const wiggle: Move = {
  drag: [
    [0, 0],
    [40, 0],
    [0, 0],
  ],
};

// A row without a last value expects the stage to be undecided still.
test.each<[string, Solution, price: string, floor: string, win?: boolean]>([
  ['a flaw counts once', ['0', '0'], '450元', '???'],
  ['a deal above the floor', ['0', 'done'], '450元', '400元', false],
  ['a deal at the floor', ['0', '1!', 'done'], '400元', '400元', true],
  [
    'the last flaw may still be growing at the press',
    ['0', '1', { tap: [-200, -200], times: 2 }, { tap: verdictAt }],
    '400元',
    '400元',
    true,
  ],
  ['each patch takes a scan', ['2', '2'], '500元', '???'],
  ['the pass after the last scan needs no leaving', ['2', '2', wiggle], '430元', '???'],
  ['scans without leaving are one', ['2', wiggle, wiggle, wiggle], '500元', '???'],
  ['what flees is not found', ['3'], '500元', '???'],
  ['until it is cornered; the price knows no bottom', ['3', '3'], '-100元', '???'],
  ['looking at a sound part does no harm', ['4'], '500元', '???'],
  ['tapping it loses at any price', ['0', '1!', '4!'], '400元', '???', false],
])('%s', (_, solution, price, floor, win) => {
  const ending = tryLevel({
    kind: GameTypeDef.BargainMaster,
    folder: 'bargainMaster',
    level: () => bargainLevel(board, 0),
    solution,
    words: lensWords,
    seconds: 1,
  });
  // Reads the labels rather than the logic's fields, so the writing of the tags is tested as well.
  const textOf = (tag: string) => stage.root.first(BargainMasterGameLogic)!.node.find(`${tag}/price`)!.get(Label)!.text;
  expect([textOf('initPriceNode'), textOf('minPriceNode'), ending.win]).toEqual([price, floor, win]);
});
