import type { OutlineName } from '../../../art/things/outlines';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine/random';
import type { Dice } from '../../../kits/makers/Dice';
import type { Draft, Wish } from '../common/paving/maker/drafts';
import { layers } from '../common/paving/maker/layers';
import { type Drafter, makeList, type Plan } from '../common/paving/maker/make';
import { choice, imprint, jump, swingingImprint, twins } from './drafts';
import levels from './levels.json';
import { PavingShotLevelConfigJson } from './PavingShotLevelConfig.json';

/** Another seed makes other levels. */
const seed = 1;

/** `names` are the figures to choose from. */
type Printer = (wish: Wish, dice: Dice, names?: readonly OutlineName[]) => Draft | undefined;
const level =
  (printer: Printer): Printer =>
  (wish, dice, names) =>
    printer({ ...wish, slope: 0 }, dice, names);

/** What the player has to see. */
const drafters = {
  imprint: level(imprint),
  jump: (wish, dice) => jump(wish, dice, 0),
  slantedImprint: imprint,
  choice: level(choice),
  layers: level(layers),
  twins,
  swingingImprint: level(swingingImprint),
  highJump: (wish, dice) => jump(wish, dice, dice.between(30, 60)),
  slantedChoice: choice,
  slantedLayers: layers,
  jumpOverPost: (wish, dice) => jump(wish, dice, -dice.between(20, 60), true),
  swingingSlant: swingingImprint,
} as const satisfies Record<string, Printer>;
type Idea = keyof typeof drafters;

/** The first levels: nearly every second one shows something new. */
const lessons: readonly (readonly [idea: Idea, figure?: OutlineName])[] = [
  ['imprint', 'heart'],
  ['imprint', 'diamond'],
  ['jump'],
  ['slantedImprint', 'pentagon'],
  ['choice'],
  ['imprint', 'house'],
  ['layers'],
  ['jump'],
  ['twins'],
  ['slantedImprint', 'hexagon'],
  ['choice'],
  ['swingingImprint', 'drop'],
];
/** The level from which each later idea comes. */
const news: readonly (readonly [from: number, idea: Idea])[] = [
  [20, 'highJump'],
  [32, 'slantedChoice'],
  [46, 'slantedLayers'],
  [60, 'jumpOverPost'],
  [75, 'swingingSlant'],
];
/** How many of the latest ideas take turns. */
const kept = 7;

const taught = lessons.map(([idea]) => idea);

function ideaOf(number: number): Idea {
  const fresh = news.find(([from]) => from === number)?.[1];
  const known = new Set([...taught, ...news.filter(([from]) => from < number).map(([, idea]) => idea)]);
  return taught[number - 1] ?? fresh ?? [...known].slice(-kept)[(number + 2) % kept];
}

/** Each new gesture is shown once. */
const guided: readonly number[] = (['imprint', 'jump', 'layers'] as const).map((idea) => taught.indexOf(idea) + 1);

/** Those in which a figure's outline stands out against the sky. */
const countries = ['noon', 'canyon', 'desert', 'dusk'] as const;

/** The usual kick carries the ball over one of two gaps in a row, though it was left open. */
const twinKick = 0.7;
/** So it does on 93. The twins here bear a harder one, which helps the ball over the steps of a rough cut. */
const softKicks: Readonly<Record<number, number>> = { 17: 0.9, 30: 0.8, 49: 0.8, 69: 0.9, 93: 0.7 };

function planOf(number: number): Plan {
  const name = ideaOf(number);
  const figure = lessons[number - 1]?.[1];
  const drafter: Drafter = (wish, dice) => drafters[name](wish, dice, figure && [figure]);
  const isGolf = number % 3 === 0 && number > 3 && /^(slanted)?(imprint|choice|layers)/i.test(name);
  return {
    idea: { name, drafter },
    aim: isGolf ? 'golf' : 'football',
    ...(isGolf && { slope: -0.2 }),
    needsBall: true,
    // A ball that a bump has slowed shall still arrive.
    grace: 1.5,
    // How steep a ramp has to be is a matter for thought; how exactly it is cut is not.
    ...(name === 'highJump' && { by: 16, replays: 10 }),
    ...(name === 'twins' && { kick: twinKick, replays: 24 }),
    ...(number in softKicks && { kick: softKicks[number] }),
    country: countries[number % countries.length],
    hardness: number / PavingShotLevelConfigJson.length,
    isGuided: guided.includes(number),
    random: seeded(seedOf('pavingShot', seed, number)),
  };
}

export const make = () => {
  const game = { kind: GameTypeDef.PavingShot, folder: 'pavingShot' };
  const boardOf = makeList(game, planOf, PavingShotLevelConfigJson, levels);
  return Object.fromEntries(PavingShotLevelConfigJson.map(({ prefabId }, i) => [prefabId, boardOf(i + 1)]));
};
