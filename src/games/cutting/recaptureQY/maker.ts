import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import { landNames, pairs } from './art';
import { canFree } from './board';
import { firstWithTip, type Idea, ideaOf, isModel, modelOf } from './ideas';
import levels from './levels.json';
import { cornerPlan, cutSorts, plainPlan } from './making/cutPlans';
import { groundPlan } from './making/groundPlan';
import { drinkPlan, helpedPlan } from './making/helpedPlans';
import { fallsToPlain, isSteadyRound, type Made, offBy, trialOf } from './making/judge';
import type { Plan } from './making/plan';
import { isFirst, type Wish, wishOf } from './making/wishes';
import { RecaptureQYLevelConfigJson } from './RecaptureQYLevelConfig.json';

/** Another seed makes other levels. */
const seed = 1;

const planners: Readonly<Record<Idea, (wish: Wish, dice: Dice) => Plan | undefined>> = {
  cut: plainPlan,
  alone: plainPlan,
  drag: helpedPlan,
  carry: helpedPlan,
  rub: helpedPlan,
  drink: drinkPlan,
  corner: cornerPlan,
  ground: groundPlan,
  handle: groundPlan,
};

/** Another seed makes another board of the same wish: some find none that plain players lose. */
const rounds = 4;
/** How far off its wish a board may be and still end the search. */
const leeway = 0.1;

/** The best of some boards. */
function makeLevel(level: number): Made {
  // Where a model would make its own board a second time, another seed makes another one.
  const ownSeed = level >= firstWithTip && isModel(level) ? seed + 1 : seed;
  const found: { made: Made; off: number }[] = [];
  for (let round = 0; round < rounds && found.every(({ off }) => off > leeway); round++) {
    const dice = () => new Dice(seeded(seedOf('recaptureQY', ownSeed + 10 * round, modelOf(level))));
    const start = dice();
    const wish = wishOf(level, start);
    // Many a board asks for slants by itself.
    let made = boardFor({ ...wish, slanted: false }, start);
    if (made && wish.slanted && fallsToPlain(made)) {
      const again = dice();
      made = boardFor(wishOf(level, again), again) ?? made;
    }
    if (made) found.push({ made, off: offBy(made, wish) });
  }
  if (!found.length) throw new Error(`Level ${level} finds no board.`);
  return found.reduce((best, one) => (one.off < best.off ? one : best)).made;
}

function boardFor(wish: Wish, dice: Dice): Made | undefined {
  // Not every ground needs three strokes.
  for (const cuts of [wish.cuts, 2, 1]) {
    if (cuts > wish.cuts) continue;
    // Nor has every ground room for a crowd, or for slants.
    const small = { more: 0, targets: Math.min(2, wish.targets), captors: Math.min(3, wish.captors) };
    for (const slanted of wish.slanted ? [true, false] : [false])
      for (const crowd of [{}, small]) {
        const made = bestOf({ ...wish, ...crowd, cuts, slanted }, dice);
        if (made) return made;
      }
  }
  return undefined;
}

function bestOf(wish: Wish, dice: Dice): Made | undefined {
  const { level, idea } = wish;
  const cuts = idea === 'ground' || idea === 'handle' ? 0 : idea === 'corner' || idea === 'drink' ? 1 : wish.cuts;
  let best: { made: Made; off: number } | undefined;
  for (let tries = 0, found = 0; found < 8 && tries < (wish.slanted ? 3000 : 1500); tries++) {
    const plan = planners[idea](wish, dice);
    if (!plan) continue;
    const { isles, people, board, solution, drink, lines, handle, guide, sort = idea } = plan;
    if (wish.slanted && canFree(board, cuts, true)) continue;
    // Whoever finds no trick, or is one cut short, can't win.
    if (cuts > 0 && canFree(board, idea === 'cut' || idea === 'alone' ? cuts - 1 : cuts)) continue;
    const strokes = solution.flatMap((move) => (typeof move === 'object' && 'drag' in move ? [move.drag] : []));
    const made: Made = {
      idea: cuts > 1 ? `${sort}, ${cuts} cuts` : sort,
      land: landNames[(level - 1 + Math.floor((level - 1) / 6)) % landNames.length],
      ...(idea !== 'alone' && { pair: (Math.floor((level - 1) / 3) + 3 * (level % 3)) % pairs.length }),
      isles,
      people,
      ...(cuts > 0 && { cuts }),
      ...(lines && { lines }),
      ...(drink && { drink }),
      ...(handle && { handle }),
      ...(isFirst(level, idea) && { guide: guide ?? strokes[0] }),
      solution,
    };
    const off = offBy(made, wish, plan.luck);
    if (best && off >= best.off) continue;
    const trial = trialOf(made, solution);
    if (!tryLevel(trial).win || tryLevel({ ...trial, solution: [], seconds: 1 }).win) continue;
    if (!(lines ? isSteadyRound(trial, dice) : isSteady(trial, 10, 4))) continue;
    best = { made, off };
    found++;
    if (!off) break;
  }
  return best?.made;
}

/** Whether a board is about what its level is about, and shows its gesture where that is new. */
function isOfLevel({ idea, guide }: Made, level: number): boolean {
  const wanted = ideaOf(level);
  const [sort] = idea.split(',');
  return (wanted === 'cut' ? cutSorts.includes(sort) : sort === wanted) && Boolean(guide) === isFirst(level, wanted);
}

export const make = () =>
  Object.fromEntries(
    RecaptureQYLevelConfigJson.map(({ prefabId }, i) => [
      prefabId,
      keepOrMake<Made>(
        levels,
        prefabId,
        (present) => isOfLevel(present, i + 1),
        () => makeLevel(i + 1),
      ),
    ]),
  );
