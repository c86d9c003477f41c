/*
 * Makes all boards of the game in one go and returns them by level number. The table of runs turns
 * short words into maker functions, which do nothing until `make` calls them. `make` lines the
 * makers up, ties a die to each by its place in the table, moves the boards of the opening to the
 * front and only then draws them. The final position decides the level number and the land, but
 * not the luck.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { makeHanging } from './maker/hanging';
import { makeRoped, makeSwing, type Wish } from './maker/roped';
import type { CutRopeLevel, PlaceName, Role } from './things';

/**
 * Changing this redraws every board. So does, for all boards behind it, adding or removing one in
 * the middle of `runs`, because their index goes into the seed too.
 */
const seed = 35;

type Maker = (dice: Dice, place: PlaceName) => CutRopeLevel & { solution: Solution };

/**
 * One letter for each piece: 'ppa' gives prey, prey, attacker. A letter that is not in here would
 * give undefined without a type error.
 */
const letters: Record<string, Role> = { p: 'prey', a: 'attacker', g: 'ghost', b: 'bewitched' };
const rolesOf = (cast: string) => [...cast].map((letter) => letters[letter]);

/** "ppa5 paa6": a board for each word, with that cast on so many ropes. */
const roped = (boards: string, wish: Partial<Wish> = {}): Maker[] =>
  boards.split(' ').map((word) => (dice, place) => {
    // The group in the pattern keeps the number in the result: 'ppa5' becomes 'ppa', '5' and an
    // empty rest, and 'pppaa10' keeps both digits.
    const [cast, ropes] = word.split(/(\d+)/);
    // The wish is spread last, so a place named in it, such as 'sea', wins over the land that the
    // position would give.
    return makeRoped(dice, { roles: rolesOf(cast), ropes: Number(ropes), place, ...wish });
  });
/**
 * A luck of 1 lifts the upper limit on how often cutting only the prey's ropes may win. What makes
 * these boards hard is the choice among 20, where crossing ropes weigh more than on other grounds.
 */
const barbecue = (boards: string) => roped(boards, { ground: 'grill', place: 'camp', luck: 1, choice: 20 });
/**
 * The words have no number here, as each animal hangs on exactly one rope.
 */
const hanging = (boards: string, sweeps: number, gated?: boolean): Maker[] =>
  boards.split(' ').map((cast) => (dice, place) => makeHanging(dice, place, rolesOf(cast), sweeps, gated));
const swings = (...gaps: number[]): Maker[] => gaps.map((gap) => (dice, place) => makeSwing(dice, place, gap));

/** From boards that hardly anybody loses to the usual ones. */
const rising = ['pa3', 'pa4', 'paa5', 'ppa5', 'paa6'].flatMap((word, i) =>
  roped(word, { luck: 0.9 - 0.1 * i, least: 0.7 - 0.1 * i, choice: 1 }),
);
/**
 * Spread first in a wish, so a run can still set a `choice` of its own after it.
 */
const hard = { luck: 0.13, choice: 8 };

/** Each run of boards, and whether the hand shows the first move of its first one. */
const runs: [idea: string, boards: Maker[], guided?: boolean][] = [
  ['cut only the prey down', roped('pa2 paa4', { ground: 'bare', luck: 1, choice: 1 }), true],
  ['the last rope decides where it falls', rising],
  ['one stroke, from the right side', hanging('pa pa paa ppa', 1), true],
  ['move the attacker that carries it', roped('pa3 paa4 pa4 paa5 ppa5 paa6', { carries: true })],
  ['food down, bombs up', barbecue('ppa4 ppa5 ppaa6 ppaa7')],
  ['drop the attacker on the spikes', roped('pa3 pa4 paa4 paa5 ppa5 paa6', { fate: 'spikes' })],
  ['two that hang on each other', roped('ppa5 ppa5 ppa6 ppaa6 ppaa7', { luck: 0.2 })],
  ['let go in the swing', swings(245, 245, 190)],
  ['one stroke, round the ropes', hanging('paa ppa ppaa paaa pppa', 0)],
  ['slash the ghost', roped('pg3 pga4 pga5 ppg5 ppga6 pgaa7', { place: 'night' }), true],
  ['float up', roped('pa4 paa5 ppa5 ppa6 ppaa6 ppaa7', { place: 'sea', luck: 0.3 })],
  ['food down, bombs up', barbecue('ppaa7 pppa7 ppaa8 pppaa8')],
  ['break the spell', roped('pb3 pba4 pba5 ppb5 pbaa6 ppba7'), true],
  ['lure it over the spikes', roped('pa3 paa4 paa5 ppa5 ppaa7', { fate: 'lured' })],
  ['one stroke, in time with the spikes', [...hanging('pa ppa', 1, true), ...hanging('paa ppa', 0, true)]],
  ['let the hero out first', roped('pa3 pa4 paa5 ppa5 paa6 ppaa7', { fate: 'hero' }), true],
  ['food down, bombs up', barbecue('ppaa8 ppaaa8 pppaa8 pppaa9')],
  ['open and shut the trapdoor', roped('pa3 pa4 paa4 paa5 paa6 paaa7', { fate: 'pit' }), true],
  ['let go in the swing', swings(175, 160, 150)],
  ['float the shark into the mines', roped('paa5 ppa5 ppa6 paa6 ppaa7 ppaa8', { place: 'sea', fate: 'spikes' })],
  ['one stroke, round the ropes', hanging('ppaa ppaa pppa paaa ppaa', 0)],
  ['three to bring down', roped('pppa6 pppa7 pppa7 pppa8 pppaa8 pppaa9', { ...hard, carries: true })],
  ['food down, bombs up', barbecue('pppaa9 ppaaa9 pppaa10 pppaa10')],
  ['the right ghost at the right time', roped('pgg5 ppgg6 ppgg7 ppgg8 ppgga8', { ...hard, place: 'night' })],
  ['a spell and the spikes', roped('pba6 ppba7 ppba8', { ...hard, choice: 4, fate: 'spikes' })],
  [
    'the whole web',
    roped('ppaa7 ppaa8 pppa8 ppaa8 ppaa9 ppaaa9 pppaa9 pppaa9 pppaa9', {
      ...hard,
      choice: 5,
      fate: 'spikes',
      carries: true,
    }),
  ],
];

/** One idea after another: each takes the next board of its run. The runs follow with what is left of them. */
const opening = [
  'cut only the prey down',
  'cut only the prey down',
  'the last rope decides where it falls',
  'one stroke, from the right side',
  'food down, bombs up',
  'slash the ghost',
  'the last rope decides where it falls',
  'float up',
  'break the spell',
  'let go in the swing',
  'let the hero out first',
  'the last rope decides where it falls',
  'open and shut the trapdoor',
];

const lands: readonly PlaceName[] = ['forest', 'blossom', 'jungle', 'autumn', 'snow'];

/** The gesture that is new on this board. */
function guideOf(board: ReturnType<Maker>): readonly Spot[] | undefined {
  // Picks the touch worth showing. A move with two fingers goes first, as the trapdoor needs it.
  // Otherwise the first step that is no cut gives the index, which counts on one touch for each
  // step: for cut, slash it is 1. With cuts alone, `findIndex` gives -1 and the first touch is
  // taken, which is the drag for the hero where there is a hatch.
  const touches = board.solution.filter((move) => typeof move === 'object').filter((move) => !('wait' in move));
  const trick = board.kind === 'roped' ? board.steps.findIndex(([what]) => what !== 'cut') : -1;
  const move = touches.find((one) => 'with' in one) ?? touches[Math.max(0, trick)];
  // A tap becomes a way one unit long, so that a guide is a list of spots in either case.
  if ('tap' in move) return [move.tap, [move.tap[0], move.tap[1] - 1]];
  return 'drag' in move ? move.drag : undefined;
}

export function make() {
  const wishes = runs
    .flatMap(([idea, boards, guided]) => boards.map((maker, i) => ({ idea, maker, guided: guided && !i })))
    // Each keeps its luck wherever it stands.
    .map((wish, i) => ({ ...wish, dice: new Dice(seeded(seedOf(seed, i))) }));
  // Takes the first board left with that idea out of `wishes`, so nothing comes twice. Each name
  // must still have a board in its run: without a match the index is -1, and `splice` would take
  // the last board instead.
  const first = opening.map(
    (idea) =>
      wishes.splice(
        wishes.findIndex((wish) => wish.idea === idea),
        1,
      )[0],
  );
  return Object.fromEntries(
    [...first, ...wishes].map(({ idea, maker, guided, dice }, i) => {
      // The five lands take turns: the first board is in the forest, and so is the sixth.
      const board = maker(dice, lands[i % lands.length]);
      return [30161 + i, { idea, ...board, guide: guided ? guideOf(board) : undefined }];
    }),
  );
}
