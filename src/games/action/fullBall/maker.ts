import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { ordersOf } from '../../../kits/makers/ordersOf';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type Design, designs } from './designs';
import { draft, reach, varied, vesselsFor } from './drafts';
import { FullBallLevelConfigJson } from './FullBallLevelConfig.json';
import { fullBallRoot, fullBallStage } from './level';
import levels from './levels.json';
import { type Drop, type FullBallStage, keyX, keyY, paceOf } from './things';

/** A key, and how long it is held. */
type Press = readonly [key: number, seconds: number];

/** Seconds before the next key. */
type Pause = () => number;
const usual: Pause = () => 0.5;

const pour = ({ drops }: FullBallStage, presses: readonly Press[], pause = usual): Solution =>
  presses.flatMap(([i, seconds]) => [
    // A key that has just poured needs its time.
    { wait: Math.max(pause(), paceOf(drops[i])) },
    { tap: [keyX(i, drops.length), keyY] as const, for: Math.round(100 * seconds) / 100 },
  ]);

const wins = (stage: FullBallStage, presses: readonly Press[], pause = usual) =>
  tryLevel({
    kind: GameTypeDef.FullBall,
    folder: 'ball',
    root: fullBallRoot,
    level: () => fullBallStage(stage, 0),
    solution: pour(stage, presses, pause),
    seconds: 5,
  }).win === true;

/**
 * A heap settles otherwise after every other pause between the keys, and nobody pauses evenly: the right answer has to win
 * 19 times in 20. A stage that was tried so when it was made is only sampled.
 */
function isSteady(stage: FullBallStage, presses: readonly Press[], isKnown = false): boolean {
  const dice = new Dice(seeded(20));
  const pause = () => dice.between(0.15, 1.5, 0.05);
  let lost = 0;
  for (let run = 0; run < 20 && !(isKnown && run === 4 && !lost); run++)
    if (!wins(stage, presses, pause) && ++lost > 1) return false;
  return true;
}

/** Empties a key. */
const all = ({ drops }: FullBallStage, i: number): Press => [i, 1.08 * paceOf(drops[i]) * drops[i][2] + 0.05];
const inOrder = (stage: FullBallStage, order: readonly number[]) => order.map((i) => all(stage, i));

/** What has won a stage: keys by the size of what they pour, and how long each was held. */
interface Answer {
  keys: number;
  presses: readonly Press[];
}
const bySize = ({ drops }: FullBallStage) => [...drops.keys()].sort((a, b) => drops[a][1] - drops[b][1]);

function pressesOf({ drops, solution = [] }: FullBallStage): Press[] {
  const keys = [...drops.keys()];
  return solution.flatMap((move): Press[] =>
    typeof move === 'object' && 'tap' in move
      ? [[keys.find((i) => keyX(i, drops.length) === move.tap[0])!, move.for!]]
      : [],
  );
}

function answerOf(stage: FullBallStage): Answer {
  const sizes = bySize(stage);
  return { keys: sizes.length, presses: pressesOf(stage).map(([i, seconds]) => [sizes.indexOf(i), seconds]) };
}

/** Whether somebody wins who presses as on an earlier stage, and a little longer. */
function isRepeated(stage: FullBallStage, answers: readonly Answer[]): boolean {
  const { drops } = stage;
  const sizes = bySize(stage);
  return answers.some(({ keys, presses }) => {
    if (keys !== drops.length) return false;
    const same = presses.map(([size, seconds]): Press => [sizes[size], seconds + 0.25]);
    const poured = drops.map(() => 0);
    for (const [i, seconds] of same) poured[i] += Math.ceil(seconds / paceOf(drops[i])) + 1;
    return drops.every(([, , count], i) => poured[i] >= count) && wins(stage, same);
  });
}

/** Takes one drop after the other away until the right order fits whatever the pauses. */
function fitted(stage: FullBallStage): FullBallStage | undefined {
  for (let turn = 0; turn < 14; turn++) {
    if (isSteady(stage, inOrder(stage, [...stage.drops.keys()]))) return stage;
    const bulk = stage.drops.map(([, radius, count]) => (count > 1 ? radius * radius * count : 0));
    const most = bulk.indexOf(Math.max(...bulk));
    if (!bulk[most]) return;
    stage = { ...stage, drops: stage.drops.map((drop, i): Drop => [drop[0], drop[1], drop[2] - Number(i === most)]) };
  }
}

/** So many numbers in a row have to win as the first part. */
const leeway = 5;

/**
 * A part of the first key, the second key, the rest of the first, and whatever is left: in the middle of what wins. Where
 * the bottom has a hole too, one of the second key stops it before all else.
 */
function inParts(stage: FullBallStage): Press[] | undefined {
  const [[, , count], [, , large]] = stage.drops;
  const [pace, slow] = stage.drops.map(paceOf);
  const isTwice = stage.second !== undefined || (stage.leak !== undefined && stage.gaps[0] > 0);
  const partly = (part: number): Press[] => [
    ...(isTwice ? [[1, 0.5 * slow] as const] : []),
    [0, (part - 0.5) * pace],
    [1, 1.08 * slow * (large - Number(isTwice)) + 0.05],
    [0, 1.08 * pace * (count - part) + 0.05],
    ...inOrder(stage, [...stage.drops.keys()].slice(2)),
  ];
  const fits = (part: number) => part > 0 && part < count && wins(stage, partly(part));
  // Each long enough row has one of these in it.
  for (let some = leeway; some < count; some += leeway) {
    if (!fits(some)) continue;
    let [least, most] = [some, some];
    while (fits(least - 1)) least--;
    while (fits(most + 1)) most++;
    if (most - least + 1 < leeway) continue;
    const middle = Math.floor((least + most) / 2);
    const steady = [middle, middle + 1, middle - 1].map(partly).find((presses) => isSteady(stage, presses));
    if (steady) return steady;
  }
}

interface Solved {
  stage: FullBallStage;
  presses: Press[];
}

/** The stage with its answer, if nobody wins it who empties one key after the other in another order. */
function solved(first: FullBallStage, design: Design): Solved | undefined {
  const isFixed = ['room', 'rooms', 'side'].includes(design.hole ?? '');
  const stage = isFixed ? first : fitted(first);
  if (!stage) return;
  const presses = design.inParts ? inParts(stage) : inOrder(stage, [...stage.drops.keys()]);
  if (!presses || (isFixed && !isSteady(stage, presses))) return;
  let left = design.most ?? (design.inParts ? 0 : 1);
  for (const order of ordersOf(stage.drops.length)) if (wins(stage, inOrder(stage, order)) && --left < 0) return;
  return { stage, presses };
}

/** A draft with its keys in another row, if it is won by its own answer alone. */
function settled(first: FullBallStage, design: Design, dice: Dice): FullBallStage | undefined {
  if (first.drops.some(([shape, radius]) => shape !== 'plank' && radius * reach(shape).most > 84)) return;
  const found = solved(first, design);
  if (!found) return;
  const { stage, presses } = found;
  const row = dice.pick(ordersOf(stage.drops.length).filter((one) => one.length < 3 || one[0] !== 0));
  const laid = { idea: design.idea, ...stage, drops: row.map((i) => stage.drops[i]) };
  const answer = presses.map(([i, seconds]): Press => [row.indexOf(i), seconds]);
  return { ...laid, solution: pour(laid, answer) };
}

/** With more of one kind: who presses as on an earlier stage lets go too soon. */
function grown(stage: FullBallStage, dice: Dice): FullBallStage {
  const more = dice.pick([...stage.drops.keys()]);
  const by = dice.between(1, 4, 1);
  return {
    ...stage,
    drops: stage.drops.map((drop, i): Drop => (i === more ? [drop[0], drop[1], drop[2] + by] : drop)),
  };
}

/** Earlier stages of the same kind, with their drops in the order that fits. */
function kinOf({ hole, isTwice, inParts, necks }: Design, earlier: readonly FullBallStage[]): FullBallStage[] {
  return earlier.flatMap((stage, place) => {
    const other = designs[place];
    const isKin =
      inParts && other.inParts && !necks && !other.necks && other.hole === hole && other.isTwice === isTwice;
    if (!isKin) return [];
    const keys = [...new Set(pressesOf(stage).map(([i]) => i))];
    // Where there are two holes, a stopper comes before the small ones.
    if (isTwice || hole === 'rooms') keys.splice(0, 2, keys[1], keys[0]);
    return [{ ...stage, drops: keys.map((i) => stage.drops[i]) }];
  });
}

/** In another vessel than the latest ones. */
function makeOne(place: number, answers: readonly Answer[], earlier: readonly FullBallStage[]): FullBallStage {
  const design = designs[place];
  const dice = new Dice(seeded(126 + 7919 * place));
  const kin = kinOf(design, earlier);
  const latest = earlier.slice(-2).map(({ vessel }) => vessel);
  return drawUntil(`${place} ${design.idea}`, 2000, () => {
    const vessel = dice.pick(vesselsFor(design).filter((name) => !latest.includes(name)));
    // What is like a known one fits far more often.
    const parent = dice.pick([undefined, ...kin]);
    let stage = parent ? varied(parent, design, vessel, dice) : draft(design, vessel, dice);
    for (let more = 0; more < 4; more++) {
      const made = settled(stage, design, dice);
      if (!made) return;
      if (design.mayRepeat || !isRepeated(made, answers)) return made;
      stage = grown(stage, dice);
    }
  });
}

/** Here the right answer sometimes loses by its pauses, but nothing steadier near it asks for anything new. They stay. */
const restless = [14, 21, 32];

/** Trying what is there takes two minutes, drafting all anew far longer. */
export function make() {
  const answers: Answer[] = [];
  const made: FullBallStage[] = [];
  const numbers = FullBallLevelConfigJson.flatMap(({ arrayParam }) => arrayParam as number[]);
  return Object.fromEntries(
    numbers.map((number, place) => {
      const isGood = (stage: FullBallStage) =>
        stage.idea === designs[place].idea &&
        wins(stage, pressesOf(stage)) &&
        (restless.includes(number) || isSteady(stage, pressesOf(stage), true)) &&
        (designs[place].mayRepeat || !isRepeated(stage, answers));
      const stage = keepOrMake(levels, number, isGood, () => makeOne(place, answers, made));
      answers.push(answerOf(stage));
      made.push(stage);
      return [number, stage];
    }),
  );
}
