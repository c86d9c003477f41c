import type { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { type Node, seeded } from '../../../../engine';
import { lengthOf, pointInPolygon } from '../../../../engine/geometry';
import { Dice } from '../../../../kits/makers/Dice';
import { drawUntil } from '../../../../kits/makers/drawUntil';
import { isSteady, tryLevel } from '../../../../kits/makers/trial';
import { distanceToWay } from '../../../../kits/makers/ways';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { drawnAt, speeds } from '../rope/speeds';
import { type EnclosureBoard, linkRadius, posts, type Thing, thingRadius } from './board';
import { grownLayout, growths, type Layout, layouts, staggered } from './layouts';
import { strokeRound } from './strokeRound';
import type { Theme } from './theme';

/** What a level is to be like. */
interface Plan {
  prefabId: number;
  layout: Layout;
  theme: string;
  /** From 0 to 1: how full the field is, and how narrow its lanes. */
  hardness: number;
  isGuided?: boolean;
}

interface EnclosureGame {
  kind: GameTypeDef;
  folder: string;
  themes: Readonly<Record<string, Theme>>;
  level(board: EnclosureBoard): Node;
  prefabs: readonly number[];
  /** The levels, from 1, in which the layouts and the themes come for the first time, in their order. */
  layoutsFrom: readonly number[];
  themesFrom: readonly number[];
  /** From this level on, a new theme comes on one of the easier layouts: its riddle is enough. */
  plainFrom?: number;
  /** Levels whose field is grown at once, since their layout would be too easy there. */
  grownAt?: readonly number[];
}

/** What is new comes on an emptier field; in between, the latest layouts and all known themes take turns. */
function plansOf({ prefabs, themes, layoutsFrom, themesFrom, plainFrom = prefabs.length + 1 }: EnclosureGame): Plan[] {
  const dice = new Dice(seeded(prefabs[0]));
  const plans: Plan[] = [];
  for (const [i, prefabId] of prefabs.entries()) {
    const choose = <T>(all: readonly T[], from: readonly number[], latest: number, isFresh: (one: T) => boolean) => {
      const known = [...from.keys()]
        .filter((k) => from[k] <= i + 1)
        .sort((a, b) => from[a] - from[b])
        .map((k) => all[k]);
      const fresh = known.slice(-latest).filter(isFresh);
      return from.includes(i + 1) ? known.at(-1)! : dice.pick(fresh.length ? fresh : known);
    };
    const isNewGround = (name: string) => themes[name].ground !== themes[plans.at(-1)?.theme ?? name].ground;
    const isPlain = i + 1 >= plainFrom && themesFrom.includes(i + 1);
    const easiest = 3 + Math.floor((5 * (i + 1 - plainFrom)) / (prefabs.length - plainFrom));
    const names = Object.keys(layouts) as Layout[];
    const layout = isPlain
      ? dice.pick(names.slice(easiest, easiest + 7))
      : choose(names, layoutsFrom, 7, (one) => plans.slice(-3).every((plan) => plan.layout !== one));
    const theme = choose(
      Object.keys(themes),
      themesFrom,
      14,
      (one) => isNewGround(one) && plans.slice(-5).every((plan) => plan.theme !== one),
    );
    const isNew = layoutsFrom.includes(i + 1) || themesFrom.includes(i + 1);
    const hardness = Math.sqrt(i / (prefabs.length - 1)) * (isPlain ? 0.4 : isNew ? 0.7 : 1);
    plans.push({ prefabId, layout, theme, hardness, isGuided: i === 0 });
  }
  return plans;
}

/** The stroke of somebody who does not look. */
const roundEverything: readonly Spot[] = [
  posts[0],
  [-340, -330],
  [-345, 80],
  [-340, 485],
  [0, 490],
  [340, 485],
  [345, 80],
  [340, -330],
  posts[1],
];

const pointOf = ([x, y]: Spot) => ({ x, y });

function scatter(
  { hardness }: Plan,
  cells: string,
  isStaggered: boolean,
  dice: Dice,
): { wanted: Spot[]; unwanted: Spot[] } {
  const [wanted, unwanted]: Spot[][] = [[], []];
  const side = dice.pick([-1, 1]);
  const stray = 5 + Math.round(6 * hardness);
  const lean = dice.between(-5, 5, 1);
  for (const [row, line] of cells.split(' ').entries())
    for (const [column, cell] of [...line].entries()) {
      if (cell === '.' || (cell > 'Z' && !dice.chance(0.1 + 0.75 * hardness))) continue;
      const aside = isStaggered ? (row % 2 ? 33 : -33) : 0;
      const x = side * ((column - 2) * 132 + aside) + dice.between(-stray, stray, 1);
      const y = 404 - row * 132 + lean * (column - 2) + dice.between(-stray, stray, 1);
      (cell.toUpperCase() === 'O' ? wanted : unwanted).push([x, y]);
    }
  return { wanted, unwanted };
}

/** Every name once before any comes again. */
function named(spots: readonly Spot[], names: readonly string[], dice: Dice): Thing[] {
  const mixed = dice.mix(names);
  return dice.mix(spots).map(([x, y], i) => [mixed[i % mixed.length], x, y]);
}

/** The links of a rope that lies round so many things in a heap at the posts, and some to spare. */
const linksRound = (count: number) =>
  Math.round((1.2 * (2 * Math.PI * (1.12 * thingRadius * Math.sqrt(count) + linkRadius))) / (2 * linkRadius));

function draft(plan: Plan, theme: Theme, dice: Dice, growth?: keyof typeof growths) {
  return drawUntil({ ...plan, growth }, 1_000_000, () => {
    const cells = growth ? grownLayout(growth, plan.hardness, dice) : layouts[plan.layout];
    const { wanted, unwanted } = scatter(plan, cells, !growth && staggered.includes(plan.layout), dice);
    const stroke = strokeRound(wanted, unwanted);
    const outline = stroke.map(pointOf);
    const isClear = (spot: Spot, inside: boolean) =>
      pointInPolygon(pointOf(spot), outline) === inside && distanceToWay(...spot, stroke) > thingRadius;
    if (!wanted.every((spot) => isClear(spot, true)) || !unwanted.every((spot) => isClear(spot, false)))
      return undefined;
    const board: EnclosureBoard = {
      theme: plan.theme,
      wanted: named(wanted, theme.wanted, dice),
      unwanted: named(unwanted, theme.unwanted, dice),
      links: linksRound(wanted.length + 2),
      guide: plan.isGuided ? stroke : undefined,
    };
    return { board, stroke };
  });
}

/** Whether a stroke runs round all that is wanted and nothing else. */
const suits = ({ wanted, unwanted }: EnclosureBoard, stroke: readonly Spot[]): boolean => {
  const outline = stroke.map(pointOf);
  const isInside = ([, x, y]: Thing) => pointInPolygon({ x, y }, outline);
  return wanted.every(isInside) && !unwanted.some(isInside);
};

const kinds = Object.keys(growths) as (keyof typeof growths)[];
/** So many boards of the planned layout are tried; then it is grown, so that strokes of earlier boards don't win. */
const planned = 8;

/** Boards that their stroke wins at every speed and with an unsteady hand, and that a stroke round everything loses. */
export function makeBoards(game: EnclosureGame) {
  const { kind, folder, themes, level } = game;
  /** All strokes so far, and their mirror images. */
  const known: Spot[][] = [];
  const made = (plan: Plan, number: number) => {
    const dice = new Dice(seeded(plan.prefabId));
    for (let tries = game.grownAt?.includes(number + 1) ? planned : 0; tries < 60; tries++) {
      const growth = tries < planned ? undefined : kinds[(number + Math.floor(tries / planned)) % kinds.length];
      const { board, stroke } = draft(plan, themes[plan.theme], dice, growth);
      if (known.some((one) => suits(board, one))) continue;
      const trial = { kind, folder, level: () => level(board), seconds: 12 };
      const wins = (solution: Solution) => tryLevel({ ...trial, solution }).win;
      const solution = [{ drag: stroke, for: Math.round(lengthOf(stroke) / 80) / 10 }];
      if (!wins(solution) || !speeds.every((speed) => speed === 800 || wins(drawnAt(stroke, speed)))) continue;
      if (!isSteady({ ...trial, solution }, 10, 1) || wins([{ drag: roundEverything }])) continue;
      known.push(stroke, stroke.map(([x, y]): Spot => [-x, y]).reverse());
      return { idea: `${growth ?? plan.layout}, ${themes[plan.theme].riddle}`, ...board, solution };
    }
    throw new Error(`No board for ${plan.prefabId} (${plan.layout}).`);
  };
  return Object.fromEntries(plansOf(game).map((plan, i) => [plan.prefabId, made(plan, i)]));
}
