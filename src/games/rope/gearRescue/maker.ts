/*
 * Finds out where to hang the ropes of twelve hand-written drafts. A draft fixes the gears,
 * stones, rope lengths and pegs; places for the other ends are drawn at random, and a layout that
 * passes the cheap distance checks is then played through. A board is kept when the intended moves
 * win, the tempting wrong ones do not, and the win proves steady. The dice are seeded with the
 * level number, so a rerun draws the same layouts.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Point, seeded } from '../../../engine';
import { distanceToSegment } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { type GearLevel, gearLevel, type Head, type Rope } from './level';
import { stone } from './things';
import { gearWords } from './words';

/**
 * A board without the places of its rope ends, which `scatter` adds; a peg comes with its place.
 * Both move lists are split at a comma and a space, and their numbers are positions in the arrays
 * here.
 */
interface Draft {
  idea: string;
  gears: readonly Spot[];
  stones: readonly number[];
  ropes: readonly (readonly [Head, length: number, peg?: Spot])[];
  moves: string;
  /** What a player tries first; it must not win. */
  wrong: string;
}

/**
 * The ending that many drafts share: wait until the magnet of gear 0 has passed the side of stone
 * 0, then lay the nut of rope 0 there.
 */
const lift = 'wait 0 0, nut 0 0 0';

// biome-ignore format: a board in two lines
const drafts: readonly Draft[] = [
  { idea: 'hook first, then the nut', gears: [[0, 360]], stones: [0], ropes: [['nut', 375]],
    moves: `hook 0 0, ${lift}`, wrong: lift },
  { idea: 'a rope that is too long', gears: [[0, 300]], stones: [0], ropes: [['nut', 480], ['nut', 315]],
    moves: 'hook 1 0, wait 0 0, nut 1 0 0', wrong: `hook 0 0, ${lift}` },
  { idea: 'two short ropes make a long one', gears: [[-170, 360]], stones: [130], ropes: [['nut', 190], ['ring', 170]],
    moves: `hook 1 0, join 0 1, ${lift}`, wrong: `hook 0 0, ${lift}` },
  { idea: 'the near gear leaves the rope slack', gears: [[210, 360], [-170, 170]], stones: [-170], ropes: [['nut', 530]],
    moves: `hook 0 0, ${lift}`, wrong: 'hook 0 0, wait 1 0, nut 0 1 0' },
  { idea: 'tie the other stone to the wall', gears: [[170, 350]], stones: [170, -170], ropes: [['nut', 365], ['peg', 350, [-200, 250]]],
    moves: `hook 0 0, hook 1 1, ${lift}`, wrong: `hook 0 0, ${lift}` },
  { idea: 'which piece makes it just long enough', gears: [[160, 360]], stones: [-120], ropes: [['nut', 190], ['ring', 330], ['ring', 160]],
    moves: `hook 2 0, join 0 2, ${lift}`, wrong: `hook 1 0, join 0 1, ${lift}` },
  { idea: 'two gears must bite together', gears: [[-170, 350], [170, 350]], stones: [-170, 170], ropes: [['nut', 365], ['nut', 365]],
    moves: `hook 0 0, hook 1 1, ${lift}, nut 1 1 1`, wrong: `hook 0 0, hook 1 1, ${lift}` },
  { idea: 'a chain of three', gears: [[-220, 360]], stones: [190], ropes: [['nut', 150], ['ring', 130], ['ring', 110]],
    moves: `hook 2 0, join 1 2, join 0 1, ${lift}`, wrong: `hook 2 0, join 0 2, ${lift}` },
  { idea: 'the wall rope needs the piece', gears: [[-170, 300]], stones: [-170, 170], ropes: [['nut', 315], ['peg', 200, [220, 380]], ['ring', 160]],
    moves: `hook 2 1, join 1 2, hook 0 0, ${lift}`, wrong: `hook 1 1, hook 0 0, ${lift}` },
  { idea: 'each gear has its own rope', gears: [[170, 190], [-170, 360]], stones: [170, -170], ropes: [['nut', 375], ['nut', 205], ['nut', 500]],
    moves: 'hook 0 1, hook 1 0, wait 0 0, nut 1 0 0, nut 0 1 1', wrong: 'hook 2 1, hook 1 0, wait 0 0, nut 1 0 0, nut 2 1 1' },
  { idea: 'the ropes cross over', gears: [[170, 360]], stones: [-170, 170], ropes: [['nut', 490], ['peg', 560, [-250, 280]]],
    moves: `hook 0 0, hook 1 1, ${lift}`, wrong: 'hook 0 1, hook 1 0, wait 0 1, nut 0 0 1' },
  { idea: 'two gears and one piece to share out', gears: [[-170, 220], [170, 360]], stones: [-170, 170], ropes: [['nut', 235], ['nut', 130], ['ring', 125]],
    moves: `hook 2 1, join 1 2, hook 0 0, ${lift}, nut 1 1 1`, wrong: `hook 2 1, join 0 2, hook 1 0, wait 0 0, nut 1 0 0, nut 0 1 1` },
];

const point = ([x, y]: Spot): Point => ({ x, y });
const apart = (a: Spot, b: Spot) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** Hangs the ropes up where each end can be seen and taken, or answers nothing. */
function scatter({ gears, stones, ropes }: Draft, dice: Dice): Rope[] | undefined {
  const eyes = stones.map((x): Spot => [x, stone.y]);
  // Pegs count as taken before the first rope is hung, so that no loose end lands on one that
  // comes later in the list.
  const taken = ropes.flatMap(([, , peg]) => (peg ? [peg] : []));
  const isFree = (spot: Spot) =>
    Math.abs(spot[0]) <= 300 &&
    spot[1] > -70 &&
    spot[1] < 420 &&
    gears.every((gear) => apart(gear, spot) > 180) &&
    eyes.every((eye) => apart(eye, spot) > 150) &&
    taken.every((other) => apart(other, spot) > 125);
  const hung: Rope[] = [];
  for (const [head, length, peg] of ropes) {
    // A fresh head may land anywhere in the field. `turn` lies between half a round and a full
    // one, which puts the hook level with the head or lower.
    const from: Spot = peg ?? [dice.between(-300, 300), dice.between(-70, 420)];
    const turn = Math.PI * (1 + dice.random());
    // The ends hang closer together than the rope is long, so it starts slack: 375 gives 337.5,
    // and 480, being over 450, gives 384.
    const span = length * (length > 450 ? 0.8 : 0.9);
    const to: Spot = [
      Math.round(from[0] + span * Math.cos(turn)),
      Math.round(from[1] + span * Math.sin(turn)) - (head === 'ring' ? 88 : 48),
    ];
    // A peg skips the check because it is already in `taken` and would be found too close to
    // itself. One bad end gives up the whole layout, and the caller draws again.
    if (!(peg || isFree(from)) || !isFree(to)) return undefined;
    taken.push(from, to);
    hung.push([head, length, from, to]);
  }
  // A rope must pass more than 70 from the ends of the others. Its own ends are told apart by
  // identity, which works because `taken` holds the very same arrays. The check waits until all
  // ropes hang, since a later end may lie on an earlier rope.
  const isClear = ([, , from, to]: Rope) =>
    taken.every((spot) => spot === from || spot === to || distanceToSegment(point(spot), point(from), point(to)) > 70);
  return hung.every(isClear) ? hung : undefined;
}

function makeLevel(draft: Draft, number: number) {
  // One set of dice serves all attempts. Made anew inside the loop, it would draw the same layout
  // each time.
  const dice = new Dice(seeded(number));
  const { idea, gears, stones } = draft;
  const solution = draft.moves.split(', ');
  // Most of the budget is for drawing: up to two million layouts may be drawn, but no more than
  // twelve are played.
  for (let attempt = 0, trials = 0; attempt < 2e6 && trials < 12; attempt++) {
    const ropes = scatter(draft, dice);
    if (!ropes) continue;
    trials++;
    const board: GearLevel = { gears, stones, ropes };
    const trial = {
      kind: GameTypeDef.GearRescue,
      folder: 'gearRescue',
      // Built anew on each call, so that one play does not inherit the moved nodes of another.
      level: () => gearLevel(board, number),
      words: gearWords,
      solution,
      seconds: 12,
    };
    if (
      !tryLevel(trial).win ||
      tryLevel({ ...trial, solution: draft.wrong.split(', ') }).win ||
      !isSteady(trial, 10, 3)
    )
      continue;
    // Two levels get a guiding hand, the rest undefined. In 210301 it goes from the first rope's
    // hook to the stone's eye, in 210303 from that hook to the head of the last rope, which is a
    // ring.
    const guide = { 210301: [ropes[0][3], [stones[0], stone.y]], 210303: [ropes[0][3], ropes.at(-1)![2]] }[number];
    return { idea, ...board, guide, solution };
  }
  throw new Error(`No board for "${idea}".`);
}

/**
 * The number is key and seed at once. A draft put in the middle shifts all that follow to other
 * seeds, and so to other boards, and away from their texts.
 */
export const make = () => Object.fromEntries(drafts.map((draft, i) => [210301 + i, makeLevel(draft, 210301 + i)]));
