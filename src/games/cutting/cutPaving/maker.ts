import { seeded, seedOf } from '../../../engine/random';
import { GameTypeDef } from '../../../flow/GameTypeDef';
import { type Idea, makePaving, type Plan } from '../common/paving/maker/make';
import { CutPavingLevelConfigJson } from './CutPavingLevelConfig.json';

/** Another seed makes other levels. */
const seed = 1;

/** The first levels show one idea each, the hand shows the new cuts. */
const lessons: readonly Partial<Plan>[] = [
  { idea: 'gap', shapes: ['box'], aim: undefined, isGuided: true },
  { idea: 'gap', shapes: ['vee'], aim: 'treat' },
  { idea: 'gap', shapes: ['ledge'], aim: 'friend' },
  { idea: 'slab', aim: undefined, isGuided: true },
  { idea: 'gap', shapes: ['steps'], aim: 'football' },
  { idea: 'gap', shapes: ['box'], rise: 60, aim: 'treat' },
  { idea: 'ramp', aim: undefined, isGuided: true },
  { idea: 'joined', shapes: ['box', 'ledge'], aim: 'toilet' },
  { idea: 'gap', shapes: ['tooth'], aim: undefined },
  { idea: 'slab', aim: 'football' },
  { idea: 'crowd', shapes: ['vee'], aim: 'friend' },
  { idea: 'two', shapes: ['box', 'vee'], aim: undefined, isGuided: true },
  { idea: 'gap', shapes: ['tilt'], rise: -60, aim: 'golf' },
  { idea: 'gap', shapes: ['stairs'], rise: 60, aim: 'treat' },
  { idea: 'swing', shapes: ['vee'], aim: undefined },
];

type Turn = readonly [idea: Idea, aim?: Plan['aim']];

/** Later they take turns, from the level given on. */
const chapters: readonly (readonly [from: number, turns: readonly Turn[]])[] = [
  [
    16,
    [
      ['gap'],
      ['slab', 'friend'],
      ['gap', 'football'],
      ['ramp', 'treat'],
      ['joined'],
      ['crowd', 'toilet'],
      ['gap', 'golf'],
      ['two', 'treat'],
      ['wings'],
      ['gap', 'friend'],
      ['slab', 'football'],
      ['ramp'],
      ['gap', 'treat'],
      ['swing'],
      ['joined', 'football'],
      ['slab', 'toilet'],
      ['crowd', 'friend'],
    ],
  ],
  [
    76,
    [
      ['climb'],
      ['gap', 'football'],
      ['row', 'treat'],
      ['slab'],
      ['crowd', 'friend'],
      ['joined', 'golf'],
      ['wings', 'treat'],
      ['swing'],
      ['two', 'toilet'],
      ['ramp', 'friend'],
      ['row', 'football'],
      ['gap', 'treat'],
      ['climb', 'friend'],
      ['slab', 'football'],
      ['joined'],
      ['crowd', 'golf'],
      ['swing', 'treat'],
      ['two'],
      ['ramp', 'toilet'],
    ],
  ],
  [
    166,
    [
      ['row'],
      ['climb', 'treat'],
      ['crowd', 'football'],
      ['wings', 'friend'],
      ['joined', 'golf'],
      ['two'],
      ['swing', 'football'],
      ['row', 'friend'],
      ['slab', 'treat'],
      ['climb'],
      ['crowd', 'toilet'],
      ['row', 'football'],
      ['two', 'friend'],
      ['gap', 'golf'],
      ['wings', 'football'],
      ['joined', 'treat'],
      ['climb', 'toilet'],
    ],
  ],
];

function planOf(level: number): Plan {
  const random = seeded(seedOf('cutPaving', seed, level));
  const [from, turns] = chapters.findLast(([from]) => from <= level) ?? chapters[0];
  const [idea, aim] = turns[Math.max(0, level - from) % turns.length];
  // Every fifth level is a breather.
  const place = (level - 1) / (CutPavingLevelConfigJson.length - 1);
  const hardness = level % 5 === 1 ? 0.6 * place : Math.min(1, 0.12 + place);
  return { idea, aim, hardness, random, ...lessons[level - 1] };
}

/** Prefab numbers and levels; each is made from its own seed, so they can be made apart. */
export const makeLevels = (levels: readonly number[]) =>
  levels.map(
    (level) =>
      [
        CutPavingLevelConfigJson[level - 1].prefabId,
        makePaving({ kind: GameTypeDef.CutPaving, folder: 'cutPaving' }, level, planOf(level)),
      ] as const,
  );

export const make = () => Object.fromEntries(makeLevels(CutPavingLevelConfigJson.map((_, i) => i + 1)));
