import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { type Block, cellsOf, lane, side } from './model';
import { SharkRescueLevelConfigJson } from './SharkRescueLevelConfig.json';
import { hardestStart } from './search';

interface Plan {
  idea: string;
  lengths: readonly number[];
  reefs?: number;
  /** The submarine has to go backwards. */
  reverses?: boolean;
  /** Of each board: moves of the shortest answer, and sharks. */
  boards: readonly (readonly [moves: number, sharks: number])[];
}

const mixed = [2, 2, 2, 3];
const plans: Plan[] = [
  {
    idea: 'clear the lane',
    lengths: [2],
    boards: [
      [2, 3],
      [4, 5],
    ],
  },
  {
    idea: 'long sharks need the whole column',
    lengths: [2, 3],
    boards: [
      [5, 5],
      [7, 7],
      [8, 8],
    ],
  },
  {
    idea: 'back away first',
    lengths: mixed,
    reverses: true,
    boards: [
      [7, 6],
      [10, 8],
      [11, 9],
      [13, 9],
    ],
  },
  {
    idea: 'reefs never move',
    lengths: mixed,
    reefs: 2,
    boards: [
      [9, 7],
      [14, 9],
      [15, 9],
      [17, 10],
    ],
  },
  {
    idea: 'a crowded bay',
    lengths: mixed,
    boards: [
      [18, 12],
      [20, 12],
      [22, 12],
    ],
  },
  {
    idea: 'to and fro round a reef',
    lengths: mixed,
    reefs: 1,
    reverses: true,
    boards: [
      [24, 11],
      [26, 11],
      [28, 11],
      [31, 11],
    ],
  },
];

/** Adds sharks and reefs wherever there is room, until there are enough. */
function filled(kept: readonly Block[], { lengths, reefs = 0 }: Plan, sharks: number, dice: Dice): Block[] | undefined {
  const blocks = [...kept];
  for (let tries = 0; tries < 200; tries++) {
    if (blocks.length === 1 + reefs + sharks) return blocks;
    const needsReef = blocks.filter((block) => block[3] === 'reef').length < reefs;
    const kind = needsReef ? 'reef' : dice.pick(['across', 'upright'] as const);
    const length = needsReef ? 1 : dice.pick(lengths);
    const [along, beside] = [dice.between(0, side - length, 1), dice.between(0, side - 1, 1)];
    const block: Block = kind === 'upright' ? [beside, along, length, kind] : [along, beside, length, kind];
    const taken = blocks.flatMap(cellsOf);
    if ((kind === 'upright' || beside !== lane) && !cellsOf(block).some((cell) => taken.includes(cell)))
      blocks.push(block);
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
      const lacksIdea = plan.reverses && !found.solution.some((move) => move.startsWith('0:-'));
      const off = Math.abs(found.solution.length - moves) + (lacksIdea ? 1 : 0);
      if (!off) return found;
      if (off < miss) idle = 0;
      if (off <= miss) [kept, miss] = [found.blocks, off];
    }
    return undefined;
  });
}

export function make() {
  const wanted = plans.flatMap((plan) => plan.boards.map(([moves, sharks]) => ({ plan, moves, sharks })));
  return Object.fromEntries(
    wanted.map(({ plan, moves, sharks }, i) => [
      SharkRescueLevelConfigJson[i].prefabId,
      {
        idea: plan.idea,
        waters: i % 4,
        guided: i === 0 || undefined,
        ...board(plan, moves, sharks, new Dice(seeded(1400 + i))),
      },
    ]),
  );
}
