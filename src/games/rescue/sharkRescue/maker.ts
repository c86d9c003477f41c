/*
 * Makes the boards by trial: each row of `boards` is searched for on its own, and the result is
 * keyed by the prefabId of the level record with the same index. Random blocks are laid round the
 * submarine, hardestStart slides them to the start with the longest way out, and a few of them are
 * exchanged until that way has the wanted number of moves. Boards that rise are sought lying down
 * like the others and are turned only at the end.
 */
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { type Block, cellsOf, lane, moveOf, side } from './model';
import { SharkRescueLevelConfigJson } from './SharkRescueLevelConfig.json';
import { hardestStart } from './search';

interface Plan {
  idea: string;
  lengths: readonly number[];
  reefs?: number;
  /** There is a whale shark, and it has to move. */
  whale?: boolean;
  /** The submarine has to go backwards. */
  reverses?: boolean;
  /** It leaves upwards. */
  rises?: boolean;
}

const mixed = [2, 2, 2, 3];
const clear: Plan = { idea: 'clear the lane', lengths: [2] };
/**
 * An upright shark of length 3 leaves row 2 free only when it stands on rows 3 to 5, at the very
 * bottom.
 */
const long: Plan = { idea: 'long sharks need the whole column', lengths: [2, 3] };
const back: Plan = { idea: 'back away first', lengths: mixed, reverses: true };
const reefs: Plan = { idea: 'reefs never move', lengths: mixed, reefs: 2 };
const crowd: Plan = { idea: 'a crowded bay', lengths: mixed };
const rise: Plan = { idea: 'up to the surface', lengths: mixed, rises: true };
const riseByReefs: Plan = { ...rise, reefs: 2 };
const giants: Plan = { idea: 'nothing but long sharks', lengths: [3] };
const whale: Plan = { idea: 'a whale shark needs two columns', lengths: mixed, whale: true };
const whaleBack: Plan = { ...whale, reverses: true };
const around: Plan = { idea: 'to and fro round a reef', lengths: mixed, reefs: 1, reverses: true };

/** Of each board: its plan, the moves of the shortest answer, and how many sharks there are. */
const boards: readonly (readonly [plan: Plan, moves: number, sharks: number])[] = [
  [clear, 2, 3],
  [long, 4, 4],
  [back, 6, 5],
  [reefs, 7, 6],
  [rise, 7, 7],
  [crowd, 10, 11],
  [whale, 8, 7],
  // A rest between two crowded bays.
  [giants, 6, 5],
  [whaleBack, 11, 8],
  [rise, 14, 10],
  [reefs, 14, 9],
  [whaleBack, 13, 9],
  [around, 18, 10],
  [riseByReefs, 17, 10],
  [crowd, 20, 12],
  [around, 22, 11],
  [reefs, 19, 10],
  [crowd, 24, 12],
  [around, 28, 11],
  [around, 31, 11],
];

const isWhale = ([, , , kind]: Block) => kind === 'whale';

/** Adds sharks and reefs wherever there is room, until there are enough. */
function filled(
  kept: readonly Block[],
  { lengths, reefs = 0, whale }: Plan,
  sharks: number,
  dice: Dice,
): Block[] | undefined {
  const blocks = [...kept];
  for (let tries = 0; tries < 200; tries++) {
    if (blocks.length === 1 + reefs + sharks) return blocks;
    const needsReef = blocks.filter((block) => block[3] === 'reef').length < reefs;
    const needsWhale = whale && !blocks.some(isWhale);
    const kind = needsReef ? 'reef' : needsWhale ? 'whale' : dice.pick(['across', 'upright'] as const);
    const length = needsReef ? 1 : needsWhale ? 2 : dice.pick(lengths);
    // The first cell may be at most side - length along the axis: 4 for length 2, 3 for length 3.
    // A whale shark also stops at column 4, as it fills the next column too.
    const [along, beside] = [dice.between(0, side - length, 1), dice.between(0, side - (needsWhale ? 2 : 1), 1)];
    const stands = kind === 'upright' || kind === 'whale';
    const block: Block = stands ? [beside, along, length, kind] : [along, beside, length, kind];
    const taken = blocks.flatMap(cellsOf);
    // A shark that lies across never leaves its row and a reef never moves, so to the right of the
    // submarine either would bar the lane for good.
    if ((stands || beside !== lane) && !cellsOf(block).some((cell) => taken.includes(cell))) blocks.push(block);
  }
  return undefined;
}

/** Swaps a few blocks at a time, and keeps what comes no farther from the wanted length. */
function board(plan: Plan, moves: number, sharks: number, dice: Dice) {
  return drawUntil({ plan, moves, sharks }, 50, () => {
    let kept: Block[] = [[0, lane, 2, 'across']];
    let miss = Infinity;
    for (let idle = 0; idle < 500; idle++) {
      const rest = dice.mix(kept.slice(1)).slice(dice.between(1, 3, 1));
      const draft = filled([kept[0], ...rest], plan, sharks, dice);
      const found = draft && hardestStart(draft);
      if (!found) continue;
      const needs = (start: string) => found.solution.some((move) => move.startsWith(start));
      const lacksIdea =
        (plan.reverses && !needs('0:-')) || (plan.whale && !needs(`${found.blocks.findIndex(isWhale)}:`));
      // A board that lacks the idea counts as one move farther off: with 11 wanted, 11 moves
      // without it rank like 12 with it.
      const off = Math.abs(found.solution.length - moves) + (lacksIdea ? 1 : 0);
      if (!off) return found;
      // This has to come before miss is lowered. Only a real gain restarts the count of 500; a
      // draft that is merely as good is kept, but uses up a try.
      if (off < miss) idle = 0;
      if (off <= miss) [kept, miss] = [found.blocks, off];
    }
    return undefined;
  });
}

/** A quarter turn to the left: what lay across stands upright, and the exit on the right is now above. */
function risen({ blocks, solution }: { blocks: Block[]; solution: string[] }) {
  // The submarine at column 0, row 2 with length 2 comes to stand in column 2, from row 6 - 0 - 2
  // = 4.
  const turned = blocks.map(([column, row, length, kind]): Block => {
    if (kind === 'across') return [row, side - column - length, length, 'upright'];
    return [row, side - 1 - column, length, kind === 'upright' ? 'across' : kind];
  });
  // Right becomes up, so the sign of a move across flips: "0:4" turns into "0:-4". Down becomes
  // right, and both are positive.
  const moves = solution.map(moveOf).map(([i, cells]) => `${i}:${blocks[i][3] === 'across' ? -cells : cells}`);
  return { blocks: turned, solution: moves, rises: true };
}

export const make = () =>
  Object.fromEntries(
    boards.map(([plan, moves, sharks], i) => {
      // With a seed for each row, changing one row leaves the draws of the others alone, while
      // inserting one shifts the seeds of those after it.
      const found = board(plan, moves, sharks, new Dice(seeded(1400 + i)));
      return [
        SharkRescueLevelConfigJson[i].prefabId,
        { idea: plan.idea, waters: i % 4, guided: i === 0 || undefined, ...(plan.rises ? risen(found) : found) },
      ];
    }),
  );
