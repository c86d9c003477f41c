/*
 * Finds a starting board for each draft by trial: it adds spare slots to the sign's corners,
 * scatters the pins, and keeps the first board that needs exactly the wanted number of moves.
 * Wires that run over an unvisited slot are thrown out, both at the start and in the finished
 * sign. The dice are seeded with the level's number, so a changed draft alters its own level only,
 * while a changed order alters each level that gets another number.
 */
import { type Point, seeded } from '../../../engine';
import { distanceToSegment } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import type { Spot } from '../../../kits/replay/solution';
import { cornersOf, placeOf, type SignName } from './signs';

const ideas = {
  trace: 'pull the wire onto the chalk line',
  park: 'park a pin to undo a crossing',
  card: 'only the card shows the figure',
  cross: 'the figure crosses itself',
  tight: 'a single spare slot',
  decoys: 'slots that belong to no corner',
};

type Draft = readonly [SignName, idea: keyof typeof ideas, spare: number, moves: number, chalk?: true];

// biome-ignore format: five levels a line
const drafts: readonly Draft[] = [
  ['tent', 'trace', 2, 1, true], ['kite', 'trace', 3, 2, true], ['house', 'park', 1, 3, true], ['gem', 'card', 3, 3], ['hourglass', 'cross', 1, 3, true],
  ['shield', 'tight', 1, 4], ['fish', 'cross', 3, 4], ['bolt', 'decoys', 5, 5], ['crown', 'tight', 1, 5], ['charm', 'cross', 1, 5],
  ['arrow', 'decoys', 5, 5], ['fox', 'tight', 1, 6], ['candy', 'cross', 4, 5], ['heart', 'tight', 1, 7], ['cat', 'decoys', 5, 7],
  ['boat', 'decoys', 4, 7], ['shirt', 'tight', 1, 8], ['rocket', 'decoys', 4, 8], ['star', 'tight', 1, 9], ['fir', 'tight', 1, 10],
];

const point = ([x, y]: Spot): Point => ({ x, y });
/**
 * Row by row from the upper left: index 13 is [4, 1].
 */
const lattice = Array.from({ length: 81 }, (_, i): Spot => [i % 9, Math.floor(i / 9)]);

/** Each pin goes straight to its slot when that is free; a ring of pins that wait for each other costs one move more. */
function movesTo(start: readonly number[], goal: readonly number[], slots: number) {
  const pins = [...start];
  const moves: [from: number, to: number][] = [];
  for (;;) {
    const astray = [...pins.keys()].filter((i) => pins[i] !== goal[i]);
    if (!astray.length) return moves;
    // A pin whose goal is free can go there at once. Index 0 is a valid pin, hence the tests for
    // undefined.
    const ready = astray.find((i) => !pins.includes(goal[i]));
    const pin = ready ?? astray[0];
    // With none ready, the first stray pin parks on a free slot, so at least one spare is needed.
    // That slot is no stray pin's goal, or that pin would be ready. To turn [1, 0] into [0, 1]
    // with three slots takes 1 to 2, 0 to 1, 2 to 0.
    const to = ready === undefined ? [...Array(slots).keys()].find((slot) => !pins.includes(slot))! : goal[pin];
    moves.push([pins[pin], to]);
    pins[pin] = to;
  }
}

function shortest(pins: readonly number[], slots: number) {
  const n = pins.length;
  // A way of n - 1 steps backwards modulo n: with four pins, shift 1 gives 1, 0, 3, 2. All 2n
  // rounds that win are compared, and a tie goes to the earlier one.
  return [1, n - 1]
    .flatMap((way) => pins.map((_, shift) => pins.map((_, i) => (shift + way * i) % n)))
    .map((solved) => ({ solved, moves: movesTo(pins, solved, slots) }))
    .sort((a, b) => a.moves.length - b.moves.length)[0];
}

/** No wire shall run over a slot that it does not visit. */
const isPlain = (round: readonly Spot[], slots: readonly Spot[]) =>
  round.every((to, i) => {
    // For the first point this is the last one, which closes the wire.
    const from = round.at(i - 1)!;
    // Ends are known by identity, so round must hold the very arrays that are in slots. Equal
    // copies would lie at distance 0 and fail.
    return slots.every(
      (slot) => slot === from || slot === to || distanceToSegment(point(slot), point(from), point(to)) > 0.4,
    );
  });

function makeLevel([sign, idea, spare, wanted, chalk]: Draft, number: number) {
  const dice = new Dice(seeded(number));
  const corners = cornersOf(sign);
  for (let attempt = 0; attempt < 300000; attempt++) {
    const slots = [...corners];
    while (slots.length < corners.length + spare) {
      const spot = dice.pick(lattice);
      // Two steps are 138, more than a slot's size of 108, so a spare slot's box overlaps no
      // other.
      if (slots.every(([x, y]) => Math.hypot(x - spot[0], y - spot[1]) >= 2)) slots.push(spot);
    }
    // For 'park' the pins start on all the corners in a mixed order, so the spare slot is empty;
    // otherwise they may start on spares too.
    const pins = dice.mix([...(idea === 'park' ? corners : slots).keys()]).slice(0, corners.length);
    if (
      !isPlain(
        pins.map((slot) => slots[slot]),
        slots,
      ) ||
      !isPlain(corners, slots)
    )
      continue;
    const { solved, moves } = shortest(pins, slots.length);
    if (moves.length !== wanted) continue;
    const solution = moves.map((move) => ({ drag: move.map((slot) => placeOf(slots[slot])) }));
    return {
      idea: ideas[idea],
      sign,
      slots,
      pins,
      solved,
      chalk,
      guide: number === 88001 ? solution[0].drag : undefined,
      solution,
    };
  }
  throw new Error(`No board for the ${sign}.`);
}

export const make = () => Object.fromEntries(drafts.map((draft, i) => [88001 + i, makeLevel(draft, 88001 + i)]));
