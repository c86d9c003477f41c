import { seeded } from '../../../engine';
import { area } from '../../../engine/geometry';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { Dice } from '../../../kits/makers/Dice';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { FullBallLevelConfigJson } from './FullBallLevelConfig.json';
import { fullBallRoot, fullBallStage } from './level';
import {
  type ContainerName,
  containers,
  type Drop,
  type FullBallStage,
  keyX,
  keyY,
  outlineOf,
  type ShapeName,
  shapes,
} from './things';

const containerNames = Object.keys(containers) as ContainerName[];
const shapeNames = Object.keys(shapes) as ShapeName[];
/** Radii by the number of keys. */
const sizes = [[], [50], [66, 38], [68, 50, 36], [70, 56, 44, 34]];

/** Empties the keys in the given order. */
const pour = ({ drops }: FullBallStage, order: number[], pause: number): Solution =>
  order.flatMap((i) => [
    { wait: pause },
    { tap: [keyX(i, drops.length), keyY] as const, for: Math.round(22 * drops[i][2]) / 100 },
  ]);

const wins = (stage: FullBallStage, order: number[], pause = 0.5) =>
  tryLevel({
    kind: GameTypeDef.FullBall,
    folder: 'ball',
    root: fullBallRoot,
    level: () => fullBallStage(stage, 0),
    solution: pour(stage, order, pause),
    seconds: 5,
  }).win;

/** The `place`-th stage of the game. It starts too full, and loses one drop after the other until an order fits surely. */
function draft(place: number, seed: number): FullBallStage {
  const dice = new Dice(seeded(12600 + 100 * seed + place));
  const isSecond = place % 2 === 1;
  const container = containerNames[(place + Math.floor(place / 12)) % 12];
  const keys = place === 0 ? 1 : Math.min(4, 2 + Math.floor((place + (isSecond ? 16 : 0)) / 24));
  const known = shapeNames.slice(0, 1 + Math.floor((place + 2) / 5));
  const chosen = [...dice.mix(known), ...known, ...known, ...known];
  if (place < 38) chosen.unshift(...chosen.splice(chosen.indexOf(known.at(-1)!), 1));
  const room = area(containers[container].map(([x, y]) => ({ x, y })));
  const share = place === 0 ? 0.55 : place < 3 ? 0.68 : 0.8;
  const weights = sizes[keys].map((radius) => radius + dice.between(0, 20));
  const total = weights.reduce((sum, weight) => sum + weight);
  let drops = sizes[keys].map((radius, i): Drop => {
    const one = area(outlineOf([chosen[i], radius, 0]));
    return [chosen[i], radius, Math.max(2, Math.round((share * room * weights[i]) / total / one))];
  });
  const bigFirst = [...drops.keys()];
  const orders = [bigFirst, [...bigFirst].reverse()];
  for (let turn = 0; turn < 60; turn++) {
    const stage = { container, drops };
    const best = orders.find((order) => [0.5, 0.1, 0.9].every((pause) => wins(stage, order, pause)));
    if (best) {
      // From left to right the keys stand in an order that overflows, where there is one.
      const others = [[...best].reverse(), dice.mix(best), dice.mix(best)];
      const shown = others.find((order) => !wins(stage, order));
      const row = shown ?? others[0];
      const laid = { container, drops: row.map((i) => drops[i]) };
      const idea = `${container}: ${shown ? (best === bigFirst ? 'big ones first' : 'small ones first') : 'any order'}`;
      return {
        idea,
        ...laid,
        solution: pour(
          laid,
          best.map((i) => row.indexOf(i)),
          0.5,
        ),
      };
    }
    drops = drops.map(([shape, radius, count], i) => [
      shape,
      radius,
      i === turn % keys && count > 1 ? count - 1 : count,
    ]);
  }
  throw new Error(`Stage ${place} never fits`);
}

/** After the first level, a stage in which the order matters is worth a second and a third draft. */
function makeOne(place: number): FullBallStage {
  for (let seed = 0; ; seed++) {
    const stage = draft(place, seed);
    if (place < 3 || seed > place % 2 || !stage.idea?.endsWith('any order')) return stage;
  }
}

/** A heap settles otherwise after every other pause between the keys: drops go until the order fits after all of these. */
const pauses = [0.25, 0.7, 1.3, 0.4, 0.9, 0.5];

function steadied(drafted: FullBallStage): FullBallStage {
  const { container, solution = [] } = drafted;
  const row = [...drafted.drops.keys()];
  const order = solution.flatMap((move) =>
    row.filter((i) => typeof move === 'object' && 'tap' in move && move.tap[0] === keyX(i, row.length)),
  );
  let stage = drafted;
  while (!pauses.every((pause) => wins(stage, order, pause))) {
    const most = Math.max(...stage.drops.map(([, , count]) => count));
    const fullest = stage.drops.findIndex(([, , count]) => count === most);
    const drops = stage.drops.map(([shape, radius, count], i): Drop => [shape, radius, count - Number(i === fullest)]);
    stage = { ...stage, drops };
  }
  if (stage === drafted) return stage;
  const idea = wins(stage, row) ? `${container}: any order` : stage.idea;
  return { ...stage, idea, solution: pour(stage, order, 0.5) };
}

export const make = () =>
  Object.fromEntries(
    FullBallLevelConfigJson.flatMap(({ arrayParam }) => arrayParam as number[]).map((number, place) => [
      number,
      steadied(makeOne(place)),
    ]),
  );
