import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine/random';
import { type Drafter, type Made, makeList, type Plan } from '../common/paving/maker/make';
import { choice, imprint, jump, layers, swingingImprint, twins } from './drafts';
import levels from './levels.json';
import { PavingShotLevelConfigJson } from './PavingShotLevelConfig.json';

const presentAt = (level: number) =>
  (levels as unknown as Record<number, Made | undefined>)[PavingShotLevelConfigJson[level - 1].prefabId];

/** Another seed makes other levels. */
const seed = 1;

const level =
  (drafter: Drafter): Drafter =>
  (wish, dice) =>
    drafter({ ...wish, slope: 0 }, dice);

/** What the player has to see, and the level from which it comes. */
const ideas: readonly (readonly [from: number, name: string, drafter: Drafter])[] = [
  [1, 'imprint', level(imprint)],
  [3, 'slantedImprint', imprint],
  [5, 'jump', (wish, dice) => jump(wish, dice, 0)],
  [9, 'choice', level(choice)],
  [14, 'layers', level(layers)],
  [21, 'twins', twins],
  [29, 'highJump', (wish, dice) => jump(wish, dice, dice.between(30, 60))],
  [38, 'slantedChoice', choice],
  [48, 'swingingImprint', level(swingingImprint)],
  [58, 'slantedLayers', layers],
  [69, 'jumpOverPost', (wish, dice) => jump(wish, dice, -dice.between(20, 60), true)],
  [81, 'swingingSlant', swingingImprint],
];
/** How many of the latest ideas take turns. */
const kept = 7;

/** Those in which a figure's outline stands out against the sky. */
const countries = ['noon', 'canyon', 'desert', 'dusk'] as const;

function planOf(number: number): Plan {
  const known = ideas.filter(([from]) => from <= number).slice(-kept);
  const isNew = known.at(-1)![0] === number;
  const [, name, drafter] = isNew ? known.at(-1)! : known[number % known.length];
  const isGolf = number % 3 === 0 && number > 3 && /imprint|choice|layers/i.test(name) && !name.startsWith('swing');
  return {
    idea: { name, drafter },
    aim: isGolf ? 'golf' : 'football',
    ...(isGolf && { slope: -0.2 }),
    needsBall: true,
    // A ball that a bump has slowed shall still arrive.
    grace: 1.5,
    // How steep a ramp has to be is a matter for thought; how exactly it is cut is not.
    ...(name === 'highJump' && { by: 16, replays: 10 }),
    country: countries[number % countries.length],
    hardness: number / PavingShotLevelConfigJson.length,
    isGuided: isNew && ['imprint', 'jump', 'layers'].includes(name),
    random: seeded(seedOf('pavingShot', seed, number)),
  };
}

export const make = () => {
  const boards = makeList({ kind: GameTypeDef.PavingShot, folder: 'pavingShot' }, planOf, presentAt);
  return Object.fromEntries(PavingShotLevelConfigJson.map(({ prefabId }, i) => [prefabId, boards(i + 1)]));
};
