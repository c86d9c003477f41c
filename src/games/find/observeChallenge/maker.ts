/*
 * Makes the data of all levels from a table of plans. Each entry holds a function that still waits
 * for its dice, and `make` hands it dice seeded by the entry's position, so the same table gives
 * the same boards again. Piles and zippers are solvable by the way they are stacked, whereas pen
 * boards are also played with random taps before they are accepted.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf, stage } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { makePens, type PenPlan } from '../../../kits/makers/pens';
import { tryLevel } from '../../../kits/makers/trial';
import { OCObjNode } from '../../../kits/pens/OCObjNode';
import type { PenBoard } from '../../../kits/pens/penBoard';
import { spotOf } from '../../../kits/replay/spotOf';
import { observeLevel, type Place } from './level';
import { makePile, makeZippers } from './makeLayers';
import type { Shape } from './pile/shapes';

const bright: ToneName[] = ['berry', 'sky', 'sun', 'grape', 'orange', 'teal', 'pink', 'navy'];
const cloth: ToneName[] = ['berry', 'sky', 'leaf', 'grape', 'orange', 'teal', 'pink', 'navy'];
const woods: ToneName[] = ['cocoa', 'orange', 'sun'];

/**
 * `turn` is the step between angles: the lattice passes 45, so its sticks lie at 0, 45, 90 and so
 * on, while the default of 5 looks random.
 */
const pile =
  (count: number, shapes: Shape[], tones = bright, animals = 0, turn = 5) =>
  (dice: Dice) =>
    makePile({ count, shapes, tones, animals, turn }, dice);
const zippers =
  (count: number, turn: number, tones = cloth) =>
  (dice: Dice) =>
    makeZippers({ count, turn, tones }, dice);
/** Whether somebody who taps pens and clips at random clears the table: no clip that is pulled too early may spoil it. */
function randomTapsWin(board: PenBoard, seed: number): boolean {
  // The trial has its own dice, so its taps take nothing from the dice that make the boards.
  const dice = new Dice(seeded(seed));
  const { win } = tryLevel({
    kind: GameTypeDef.ObserveChallenge,
    folder: 'observeChallenge',
    // The place only changes the scenery and the onlooker, so any would serve for the trial.
    level: () => observeLevel({ ...board, place: 'school' }, 1),
    solution: Array.from({ length: 800 }, () => 'any'),
    // The word itself means nothing. Each of the 800 moves picks among the pens on the stage and
    // then taps either the clip or the grip.
    words: () => {
      const pen = dice.pick(stage.root.all(OCObjNode)).node;
      return [{ tap: spotOf(pen.child(dice.pick(['clip', 'grip']))!) }, { wait: 0.6 }];
    },
    seconds: 1,
  });
  // An undecided trial leaves `win` undefined, which counts as a failure here.
  return win === true;
}
/**
 * A board has to be cleared by three independent runs of random taps; the first failure ends the
 * check and has another board drawn. This costs far more than a geometric test, hence the much
 * smaller number passed to `drawUntil` than for a single piece.
 */
const pens = (plan: PenPlan) => (dice: Dice) =>
  drawUntil(plan, 20, () => {
    const board = makePens(plan, dice);
    return [1, 2, 3].every((seed) => randomTapsWin(board, seed)) ? board : undefined;
  });

/**
 * The position in this table gives both the level id and the seed. An entry put in the middle
 * would shift the ids and change the boards of all that follow, so new ones belong at the end,
 * together with a wider id range in the level config.
 */
const plans: [idea: string, place: Place, make: (dice: Dice) => object, guide?: true][] = [
  ['from the top', 'meadow', pile(6, ['stick']), true],
  ['somebody is trapped', 'beach', pile(8, ['plank'], bright, 1)],
  ['broad ends', 'kitchen', pile(9, ['spoon', 'fork'])],
  ['zippers', 'sewing', zippers(6, 15), true],
  ['somebody is trapped', 'snow', pile(11, ['bamboo'], ['leaf', 'lime', 'teal'], 2)],
  ['a clip catches on what lies ahead', 'school', pens({ count: 6, turn: 90, guide: true }), true],
  ['hooks', 'party', pile(10, ['cane', 'lollipop'])],
  ['zippers', 'sewing', zippers(9, 45)],
  ['a clip has to come off', 'studio', pens({ count: 7, turn: 45, clips: true, guide: true }), true],
  ['broad ends', 'workshop', pile(12, ['wrench', 'hammer'])],
  ['twigs reach aside', 'meadow', pile(11, ['branch'], woods, 2)],
  ['woven zippers', 'sewing', zippers(10, 90)],
  ['a lock and its key', 'school', pens({ count: 8, turn: 90, clips: true, locks: 1 })],
  ['corners', 'studio', pile(12, ['ruler', 'square'])],
  ['a lattice', 'autumn', pile(16, ['stick'], bright, 2, 45)],
  ['zippers', 'sewing', zippers(12, 15)],
  ['slanting ways', 'studio', pens({ count: 10, turn: 30, clips: true })],
  ['two colours', 'kitchen', pile(15, ['spoon', 'fork', 'spatula'], ['berry', 'teal'])],
  ['somebody is trapped', 'beach', pile(17, ['plank', 'bamboo'], [...woods, 'teal'], 3)],
  ['two colours', 'sewing', zippers(12, 30, ['navy', 'berry'])],
  ['two keys', 'school', pens({ count: 10, turn: 45, clips: true, locks: 2 })],
  ['hooks', 'party', pile(16, ['cane', 'lollipop', 'stick'])],
  ['one colour', 'snow', pile(19, ['bamboo'], ['leaf'], 2)],
  ['woven zippers', 'sewing', zippers(14, 45)],
  ['two keys', 'studio', pens({ count: 12, turn: 90, clips: true, locks: 2 })],
  ['corners', 'workshop', pile(18, ['wrench', 'hammer', 'square'])],
  ['twigs reach aside', 'autumn', pile(19, ['branch', 'stick'], ['cocoa', 'leaf', 'berry'], 3)],
  ['one colour', 'sewing', zippers(14, 15, ['berry'])],
  ['three keys', 'school', pens({ count: 13, turn: 15, clips: true, locks: 3 })],
  ['one colour', 'kitchen', pile(20, ['spoon', 'fork', 'spatula'], ['sky'])],
  ['three keys', 'studio', pens({ count: 14, turn: 45, clips: true, locks: 3 })],
  ['a haystack', 'meadow', pile(28, ['stick'], bright, 3)],
];

/**
 * Index 0 becomes 41001 and index 31 becomes 41032. `guide` stands after the spread, so the
 * table's value wins over one that comes with the board.
 */
export const make = (): Record<string, unknown> =>
  Object.fromEntries(
    plans.map(([idea, place, board, guide], i) => [
      41001 + i,
      { idea, place, ...board(new Dice(seeded(seedOf(51, 'board', i)))), guide },
    ]),
  );
