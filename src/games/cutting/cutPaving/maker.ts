import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine/random';
import { oneGap } from '../common/paving/maker/drafts';
import { type Idea, makeList, type Plan } from '../common/paving/maker/make';
import { CutPavingLevelConfigJson } from './CutPavingLevelConfig.json';
import levels from './levels.json';

/** Another seed makes other levels. */
const seed = 1;

/** A ball on a good road may be slowed by any bump on it. */
const rollOut = 1;

/** The first levels show one idea each, the hand shows the new cuts. */
const lessons: readonly Partial<Plan>[] = [
  { idea: 'gap', shapes: ['box'], aim: undefined, isGuided: true },
  { idea: 'gap', shapes: ['vee'], aim: 'treat' },
  { idea: 'gap', shapes: ['ledge'], aim: 'friend' },
  { idea: 'slab', aim: undefined, isGuided: true },
  { idea: 'gap', shapes: ['steps'], aim: 'football', rollOut },
  { idea: 'slope', shapes: ['box'], slope: 0.3, aim: 'treat' },
  { idea: 'ramp', aim: undefined, isGuided: true },
  { idea: 'joined', shapes: ['box', 'ledge'], aim: 'toilet' },
  { idea: 'slope', shapes: ['tooth'], aim: undefined },
  { idea: 'slab', aim: 'football', rollOut },
  { idea: 'crowd', shapes: ['vee'], aim: 'friend', isGuided: true },
  { idea: 'peak', shapes: ['box', 'vee'], aim: undefined, isGuided: true },
  { idea: 'slope', shapes: ['tilt'], slope: -0.14, aim: 'golf', rollOut },
  { idea: 'slope', shapes: ['stairs'], slope: 0.35, aim: 'treat' },
  { idea: 'swing', shapes: ['vee'], aim: undefined },
];

/**
 * Festivals begin with levels 11, 51, 61 and 81, and the main line borrows 171, for players who have never cut earth
 * before: easy ones between hard ones.
 */
const firstMeetings: Readonly<Record<number, Omit<Plan, 'random'>>> = {
  51: { idea: 'gap', shapes: ['box'], hardness: 0.1, isGuided: true },
  61: { idea: 'gap', shapes: ['vee'], aim: 'treat', hardness: 0.1, isGuided: true },
  81: { idea: 'gap', shapes: ['ledge'], aim: 'friend', hardness: 0.1, isGuided: true },
  82: {
    idea: { name: 'gentle slope', drafter: oneGap },
    shapes: ['box'],
    slope: 0.3,
    aim: 'treat',
    hardness: 0.1,
  },
  171: { idea: 'gap', shapes: ['vee'], hardness: 0.1, isGuided: true },
};
/**
 * There the same players have to cut twice for the first time: the hand shows how, and the time is longer. Somebody walks,
 * for a ball that is kicked flies over a gap.
 */
const firstPairs = [55, 63, 84];

/** Each of these comes at its level, and then again and again until newer ones have crowded it out. */
const news: readonly (readonly [level: number, idea: Idea])[] = [
  [6, 'slope'],
  [8, 'joined'],
  [11, 'crowd'],
  [12, 'peak'],
  [15, 'swing'],
  [18, 'wedge'],
  [27, 'valley'],
  [36, 'wings'],
  [46, 'climb'],
  [56, 'lid'],
  [67, 'row'],
  [78, 'wedgeAndGap'],
  [90, 'swingingSlope'],
  [102, 'stairs'],
  [114, 'crowdedLid'],
  [126, 'gapAndLid'],
  [140, 'zigzag'],
  [154, 'lidAndStep'],
  [168, 'twoHollows'],
  [182, 'lidBetween'],
  [196, 'dipAndClimb'],
  [211, 'summit'],
  [226, 'allThree'],
];
/** Once they are learnt these are too easy alone, and come only with others. */
const plain: readonly Idea[] = ['wedge', 'wings', 'lid'];
/** From here on a single cut between islands is no puzzle any more. */
const firstCrowdedHollows = 190;
/** How many of the latest ideas take turns. */
const kept = 8;
/** For ways on which a small bump would often make the ball come too late. */
const unhurried = { grace: 0.4, replays: 24 } as const;
/** A row of gaps that is such a way as well. */
const bumpyRow = 80;
/** Every fifth level is a breather, and played with a ball. */
const kicked: readonly Omit<Plan, 'hardness' | 'random'>[] = [
  { idea: 'joined', aim: 'football', rollOut },
  { idea: 'slope', aim: 'golf', slope: -0.14, rollOut },
  { idea: 'crowd', aim: 'football', rollOut },
  // Where the way falls more the ball flies over a gap.
  { idea: 'valley', aim: 'football', slope: 0.05, kick: 1.3, rollOut, ...unhurried },
];
/** On these the usual kick carries the ball over a gap that is badly filled. */
const softKicks: Readonly<Record<number, number>> = { 70: 0.8 };
/** From here on every second breather has ground that is screwed on: what is cut off it first is the floor for the rest. */
const firstLayers = 130;
const aims: readonly Plan['aim'][] = [undefined, 'treat', 'friend', undefined, 'toilet', 'treat', 'friend'];

function planOf(level: number): Plan {
  const plan = usualPlan(level);
  if (!firstPairs.includes(level)) return plan;
  return { ...plan, aim: undefined, kick: undefined, slope: undefined, isGuided: true, draw: 3 };
}

function usualPlan(level: number): Plan {
  const random = seeded(seedOf('cutPaving', seed, level));
  const hardness = Math.min(1, (level < 4 ? 0 : 0.08) + level / CutPavingLevelConfigJson.length);
  const aim = aims[level % aims.length];
  if (level in firstMeetings) return { ...firstMeetings[level], random };
  const lesson = lessons[level - 1];
  if (lesson) return { idea: 'gap', hardness, random, ...lesson };
  const fresh = news.find(([from]) => from === level)?.[1];
  if (fresh) return { idea: fresh, aim, hardness: hardness / 2, random, isGuided: plain.includes(fresh) };
  if (level >= firstLayers && level % 10 === 0)
    return { idea: 'layers', aim: 'football', grace: 1.5, hardness, random, isGuided: level === firstLayers };
  if (level % 5 === 0) {
    const breather = kicked[(level / 5) % kicked.length];
    const kick = softKicks[level] ?? breather.kick;
    return { ...breather, ...(level === bumpyRow && unhurried), kick, hardness, random };
  }
  const known = news
    .filter(([from, idea]) => from < level && (level < from + 10 || !plain.includes(idea)))
    .slice(-kept);
  const [, idea] = known[(level - Math.floor(level / 5)) % known.length];
  const isGrown = idea === 'crowdedLid' && level >= firstCrowdedHollows;
  return { idea: isGrown ? 'crowdedHollows' : idea, aim, hardness, random };
}

export const make = () => {
  const game = { kind: GameTypeDef.CutPaving, folder: 'cutPaving' };
  const boardOf = makeList(game, planOf, CutPavingLevelConfigJson, levels);
  return Object.fromEntries(CutPavingLevelConfigJson.map(({ prefabId }, i) => [prefabId, boardOf(i + 1)]));
};
