/*
 * Makes the levels from `plans`. For each plan `draft` cuts full boxes into pieces, mixes them by
 * a long random walk from the solved state, and then searches forwards for a way back. A draft
 * that is mixed too little or finds no way gives undefined. `modelOf` supplies the rules of
 * movement for both the walk and the search, and `make` turns the moves found into drag words, so
 * each level carries a solution that was really reached.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { cellsIn, cornerOf, sizeOf } from '../common/grid/shapes';
import { firstOf } from '../common/makers/changes';
import { cutRows } from '../common/makers/regions';
import { dragWord } from '../common/table/Table';
import { layoutOf, piecesOf, type Seat } from './layout';

/**
 * Rows are parted by spaces; `#` is a cell and `.` a gap. Columns times rows must not exceed 32,
 * since a board is kept in the bits of one number; the large heart takes 25.
 */
const shapes = {
  small: '### ###',
  square: '### ### ###',
  heart: '##.## ##### .###. ..#..',
  fir: '.#. ### .#. ###',
  ring: '### #.# ###',
  wide: '#### #### ####',
  roof: '.##. #### ####',
  cup: '#..# #### ####',
  steps: '##.. ###. ####',
  large: '#### #### #### ####',
  round: '.##. #### #### .##.',
  largeHeart: '##.## ##### ##### .###. ..#..',
  notched: '###. #### #### .###',
};

// biome-ignore format: one level to a line
const plans: readonly (readonly [idea: string, shape: keyof typeof shapes, colours: number, pieces: number])[] = [
  ['one colour to a box', 'small', 2, 2],
  ['hearts', 'heart', 2, 3],
  ['round a hole', 'ring', 2, 3],
  ['four colours', 'small', 4, 2],
  ['make room first', 'square', 3, 3],
  ['fir trees', 'fir', 3, 3],
  ['five colours', 'small', 5, 2],
  ['corners that are missing', 'cup', 3, 3],
  ['the box is a puzzle itself', 'wide', 3, 4],
  ['large hearts', 'largeHeart', 3, 4],
  ['stairs', 'steps', 4, 3],
  ['five rings', 'ring', 5, 3],
  ['the box is a puzzle itself', 'round', 3, 4],
  ['little room to park', 'roof', 4, 4],
  ['little room to park', 'wide', 4, 4],
  ['big boxes', 'notched', 3, 5],
  ['big boxes', 'large', 3, 5],
  ['a full shop', 'cup', 5, 4],
  ['a full shop', 'wide', 5, 4],
  ['a full shop', 'wide', 5, 5],
];

/** Boards are bit sets of their cells; a state is each piece's seat. */
function modelOf(boxes: string[][]) {
  const box = cellsIn(boxes[0]);
  const [columns, rows] = sizeOf(box);
  // A cell's bit is its row times the columns plus its column: in a box three wide, cell (1, 1) is
  // bit 4.
  const bitsOf = (cells: typeof box, x = 0, y = 0) =>
    cells.reduce((bits, [cx, cy]) => bits | (1 << ((cy + y) * columns + cx + x)), 0);
  const whole = bitsOf(box);
  const pieces = piecesOf(boxes);
  const bitsAt = (i: number, [, x, y]: Seat) => bitsOf(pieces[i].cells, x, y);
  const grid = Array.from({ length: columns * rows }, (_, n) => [n % columns, Math.floor(n / columns)] as const);
  const allSeats = pieces.map((_, i) =>
    [...boxes.keys(), boxes.length]
      .flatMap((board) => grid.map((cell): Seat => [board, ...cell]))
      .filter((seat) => {
        const [wide, high] = sizeOf(pieces[i].cells);
        // The size is checked before the bits, because a piece over the right edge would wrap:
        // column 3 of row 0 in a box three wide has the same bit as column 0 of row 1. The bits
        // then rule out gaps within the shape.
        return seat[1] + wide <= columns && seat[2] + high <= rows && !(bitsAt(i, seat) & ~whole);
      }),
  );
  const taken = (state: Seat[], board: number, counts: (i: number) => boolean) =>
    state.reduce((bits, seat, i) => (seat[0] === board && counts(i) ? bits | bitsAt(i, seat) : bits), 0);
  // Only cells of the piece's own colour are counted, so a box that is full of mixed colours is
  // not shut.
  const isShut = (state: Seat[], i: number) =>
    taken(state, state[i][0], (n) => pieces[n].colour === pieces[i].colour) === whole;
  const movesOf = (state: Seat[], i: number) => {
    // The piece itself is left out, so it may move onto cells it covers now. Its old seat is among
    // the moves too, so the list is never empty.
    const others = [...boxes.keys(), boxes.length].map((board) => taken(state, board, (n) => n !== i));
    return allSeats[i]
      .filter((seat) => !(bitsAt(i, seat) & others[seat[0]]))
      .map((seat) => state.map((old, n) => (n === i ? seat : old)));
  };
  return { pieces, bitsAt, isShut, movesOf };
}

function draft(dice: Dice, shape: string, colours: number, count: number) {
  const boxes = Array.from({ length: colours }, () => cutRows(dice, shape.split(' '), count));
  const { pieces, bitsAt, isShut, movesOf } = modelOf(boxes);
  const all = [...pieces.keys()];
  // The solved state puts colour 0 in box 0, colour 1 in box 1 and so on, with the last box empty.
  const goal = pieces.map(({ colour, inBox }): Seat => [colour, ...cornerOf(inBox)]);
  // Of a long walk away from the answer, the state with the most colours in each box.
  const mix = (state: Seat[]) => new Set(state.map(([board], i) => `${board} ${pieces[i].colour}`)).size;
  let seats = goal;
  for (let step = 0, state = goal; step < 1500; step++) {
    // Unlike play, the walk may take pieces out of a full box. It has to, as every colour's box is
    // full at its start.
    state = dice.pick(movesOf(state, dice.pick(all)));
    // Equal states replace earlier ones, which favours those further along the walk. A start with
    // a finished box is refused, since its pieces could not be moved.
    if (mix(state) >= mix(seats) && !all.some((i) => isShut(state, i))) seats = state;
  }
  // The solved state scores one for each colour. Twice that is asked for: five colours of two
  // pieces need 10, so that no two pieces of a colour may share a box.
  if (mix(seats) < 2 * colours) return undefined;

  // With two colours every choice of boxes is tried: the first level's hand shows the shortest way.
  const homes =
    colours > 2
      ? [boxes.map((_, i) => i)]
      : [0, 1, 2].flatMap((a) => [0, 1, 2].flatMap((b) => (a === b ? [] : [[a, b]])));
  const ways = homes.flatMap((home) => solve(home) ?? []);
  // Gives undefined if no choice of boxes led to an answer, which rejects the draft.
  return ways.sort((a, b) => a.moves.length - b.moves.length)[0];

  /** Forwards, since full boxes leave the game: always on from the state that seems nearest to the answer. */
  function solve(home: readonly number[]) {
    const goals = goal.map(([colour, x, y]): Seat => [home[colour], x, y]);
    const cost = (state: Seat[]) =>
      all.reduce((sum, i) => {
        if (`${state[i]}` === `${goals[i]}`) return sum;
        // A piece that stands on another's goal cells costs 4 instead of 3, so clearing the way
        // counts as progress even before the piece gets home.
        const blocks = all.some(
          (n) => n !== i && goals[n][0] === state[i][0] && bitsAt(n, goals[n]) & bitsAt(i, state[i]),
        );
        return sum + (blocks ? 4 : 3);
      }, 0);
    const open = [{ state: seats, moves: [] as [number, Seat][], rank: 0 }];
    const seen = new Set([seats.join(' ')]);
    // The limit keeps a hard draft from taking too long; it then counts as unsolved.
    for (let tries = 0; tries < 500 && open.length; tries++) {
      // Sorted from high to low, so `pop` takes the lowest rank.
      const { state, moves } = open.sort((a, b) => b.rank - a.rank).pop()!;
      // The end is judged by shut boxes and not by `goals`, so a colour may have gathered
      // elsewhere than planned. That is why the homes are read from the final state.
      if (all.every((i) => isShut(state, i))) {
        const homes = boxes.map((_, colour) => state[pieces.findIndex((piece) => piece.colour === colour)][0]);
        return { boxes, seats, homes, moves };
      }
      for (const i of all.filter((n) => !isShut(state, n)))
        for (const next of movesOf(state, i)) {
          if (seen.has(next.join(' '))) continue;
          seen.add(next.join(' '));
          // Moves made weigh little beside the pieces still astray: two unblocked ones after five
          // earlier moves rank 6 + 2 = 8. The way found is therefore not sure to be the shortest.
          open.push({ state: next, moves: [...moves, [i, next[i]]], rank: cost(next) + 0.4 * moves.length });
        }
    }
    return undefined;
  }
}

export function make() {
  const levels = plans.map(([idea, shape, colours, count], i) => {
    // The seed hangs on the place in `plans`: the same list gives the same levels again, while
    // moving a plan to another place gives it other dice.
    const dice = new Dice(seeded(seedOf('jigsawClassify', i)));
    const { moves, ...level } = firstOf(`level ${i + 1}`, () => draft(dice, shapes[shape], colours, count));
    const [pieces, { onTable }] = [piecesOf(level.boxes), layoutOf(level.boxes)];
    const solution = moves.map(([piece, seat]) => dragWord(`p${piece}`, onTable(pieces[piece].cells, seat)));
    // Only the first level gets a guide, the first move of its own solution.
    return [213201 + i, { idea, ...level, guide: i ? undefined : moves[0], solution }];
  });
  return Object.fromEntries(levels);
}
