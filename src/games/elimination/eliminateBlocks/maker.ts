import { seeded } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { type BlockBoard, blocksIn, directions, swiper } from './model';

type Swipe = ReturnType<typeof swiper>;
interface State {
  cells: string;
  left: number;
  next: State[];
}

/** In playing order. Cells of one letter get one colour, each "#" its own; `swipes` is the answer's length to aim at. */
const plans: [number: number, idea: string, shape: string, swipes: number][] = [
  [1, 'each colour to its edge', 'aab/aab/ccb', 3],
  [2, 'peel from outside', '.##./####/####/.##.', 6],
  [3, 'peel from outside', '####/#aa#/#aa#/####', 7],
  [4, 'a packed block jams', '####/####/####/####', 9],
  [5, 'gaps shift the lines', '.#.#./#####/#####/.###./..#..', 10],
  [6, 'a packed block jams', '####/####/####/####', 12],
  [11, 'gaps shift the lines', '#####/#...#/#.#.#/#...#/#####', 11],
  [12, 'pairs come apart', 'aabbc/ddeec/fgghh/fiijj/kkll#', 13],
  [13, 'gaps shift the lines', '..#../.###./#####/#####/##.##', 13],
  [14, 'a packed block jams', '#####/#####/#####/#####/#####', 16],
  [15, 'mirrored halves', '.a..a./bcddcb/efggfe/hijjih/.kllk./..mm..', 16],
  [16, 'pairs come apart', 'aabbcc/deeffg/dhhiig/jjkkll/mnnoop/mqqrrp', 18],
  [17, 'gaps shift the lines', '######/##..##/#.##.#/#.##.#/##..##/######', 19],
  [18, 'mirrored halves', 'abccba/deffed/ghiihg/jkllkj/mnoonm/pqrrqp', 21],
  [20, 'gaps shift the lines', '.##.##./#######/#######/#######/.#####./..###../...#...', 23],
  [19, 'a packed block jams', '######/######/######/######/######/######', 26],
];

/** Follows the emptiest boards, swipe by swipe. */
function solve(cells: string, swipe: Swipe, width = 40): string[] | undefined {
  const seen = new Set([cells]);
  let beam = [{ cells, left: blocksIn(cells), way: [] as string[] }];
  while (beam.length && beam[0].way.length < 40) {
    if (!beam[0].left) return beam[0].way;
    beam = beam
      .flatMap((state) =>
        directions.flatMap((direction, edge) => {
          const next = swipe(state.cells, edge);
          if (seen.has(next)) return [];
          seen.add(next);
          return { cells: next, left: blocksIn(next), way: [...state.way, direction] };
        }),
      )
      .sort((a, b) => a.left - b.left)
      .slice(0, width);
  }
}

/** The share of blind players who clear the board sooner or later; counted no further than `limit`. */
function blindWins(cells: string, swipe: Swipe, dice: Dice, limit: number, runs = 100): number {
  // A jammed board goes round the same few states, so each swipe is worked out once.
  const states = new Map<string, State>();
  const stateOf = (text: string) => {
    if (!states.has(text)) states.set(text, { cells: text, left: blocksIn(text), next: [] });
    return states.get(text)!;
  };
  let wins = 0;
  for (let run = 0; run < runs && wins / runs < limit; run++) {
    let state = stateOf(cells);
    for (let i = 0; i < 150 && state.left; i++) {
      const edge = dice.between(0, 3, 1);
      state.next[edge] ??= stateOf(swipe(state.cells, edge));
      state = state.next[edge];
    }
    if (!state.left) wins++;
  }
  return wins / runs;
}

/** Recolours a board a little at a time, towards one that blind swiping jams. */
function boardOf([number, idea, shape, swipes]: (typeof plans)[number]): BlockBoard & { idea: string } {
  const dice = new Dice(seeded(2300 + number));
  const side = shape.split('/').length;
  const edgeIds = dice.mix([0, 1, 2, 3]);
  const swipe = swiper(side, side, edgeIds);
  const parts = [...shape.replaceAll('/', '')].map((sign, i) => (sign === '#' ? `${i}` : sign));
  const names = [...new Set(parts)].filter((name) => name !== '.');
  const anyColours = (some: string[]) => Object.fromEntries(some.map((name) => [name, dice.between(0, 3, 1)]));
  const cellsOf = (colours: Record<string, number>) => parts.map((name) => colours[name] ?? '.').join('');
  /** Infinite for a board that is no better than `bar`, or that an opening of two swipes spoils. */
  const offOf = (cells: string, bar: number) => {
    const counts = [0, 1, 2, 3].map((id) => cells.split(`${id}`).length - 1).sort((a, b) => b - a);
    if (counts[Math.min(4, side) - 1] < blocksIn(cells) / 8) return Number.POSITIVE_INFINITY;
    const blind = number > 2 ? 60 * blindWins(cells, swipe, dice, bar / 60) : 0;
    const off = blind < bar ? blind + Math.abs((solve(cells, swipe)?.length ?? 999) - swipes) / 2 : bar;
    const isFair = () =>
      directions.every((_, a) => directions.every((_, b) => solve(swipe(swipe(cells, a), b), swipe)));
    return off < bar && isFair() ? off : Number.POSITIVE_INFINITY;
  };
  let colours = anyColours(names);
  let least = 99;
  for (let i = 0; least === 99 || (i < 4000 && least > 4.5); i++) {
    const next = { ...colours, ...anyColours(i < 200 || least === 99 ? names : dice.mix(names).slice(0, 2)) };
    const off = offOf(cellsOf(next), least);
    if (off < least) [colours, least] = [next, off];
  }
  const cells = cellsOf(colours);
  return { idea, rows: cells.match(new RegExp(`.{${side}}`, 'g'))!, edgeIds, solution: solve(cells, swipe) };
}

export const make = () => Object.fromEntries(plans.map((plan) => [plan[0], boardOf(plan)]));
