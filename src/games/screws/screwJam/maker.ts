/*
 * Makes the ten stages by trial. For each, many layouts of screws are drawn at random and coloured
 * along an order in which they can be reached, which becomes the solution. A simulated simple
 * player then measures how easy each one is. Those nearest to the wanted ease are played in the
 * real scene until one proves steady. The random numbers are seeded with the stage's number, so
 * the same code and data give the same stages.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { area, distance } from '../../../engine/geometry';
import { seeded } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady } from '../../../kits/makers/trial';
import { centreOfMass, seatsOn, sparesMarks } from '../common/plates/drafting';
import type { PictureName } from '../common/plates/pictures';
import { depthIn, platesOf, pointOf } from '../common/plates/plates';
import { jamStage, jamWords } from './level';
import { Bench, type Layout, sight } from './model';
import type { JamLevel } from './ScrewJamEvent';

/** `ease`: how often a player shall win who takes the box's colour where it shows, and anything otherwise. */
const stages: [picture: PictureName, colours: number, ease: number, idea: string][] = [
  ['house', 3, 1, 'the colour of the box'],
  ['flower', 4, 0.7, 'park screws to reach those behind'],
  ['fish', 4, 0.8, 'park screws to reach those behind'],
  ['castle', 5, 0.45, 'park the colour of the next box'],
  ['rocket', 5, 0.6, 'park the colour of the next box'],
  ['owl', 6, 0.25, 'free one plate, not many'],
  ['cat', 5, 0.45, 'free one plate, not many'],
  ['train', 6, 0.12, 'every slot counts'],
  ['butterfly', 6, 0.3, 'free one plate, not many'],
  ['crown', 6, 0.05, 'every slot counts'],
];

function layOut(picture: PictureName, dice: Dice): Layout | undefined {
  const plates = platesOf(picture);
  const screws: JamLevel['screws'] = [];
  // Every plate gets a screw in round 1 or the layout is dropped. Round 2 is open to all as well,
  // while rounds 3, 4 and 5 ask for an area of at least 14000, 28000 and 42000, so only large
  // plates get up to five.
  for (const round of [1, 2, 3, 4, 5])
    for (const i of dice.mix([...plates.keys()])) {
      if (area(plates[i].outline) < 14000 * (round - 2)) continue;
      const centre = centreOfMass(plates[i]);
      const free = seats(picture)[i].filter(
        (seat) =>
          screws.every((screw) => distance(pointOf(screw), seat) >= (screw[2] === i ? 88 : 76)) &&
          // On its last screw a plate has to tip to one side.
          Math.abs(seat.x - centre.x) > 8,
      );
      if (!free.length && round === 1) return undefined;
      // From round 2 on, a plate without a free seat simply gets no further screw.
      const seat = dice.pick(free);
      if (seat) screws.push([seat.x, seat.y, i, 0]);
    }
  // Sorted by plate, because solutions name screws by their index and the scene creates them plate
  // by plate.
  return { picture, screws: screws.sort((a, b) => a[2] - b[2]) };
}

/**
 * Seats depend on the picture alone, and `layOut` asks for them at each plate in every round, so
 * they are worked out once.
 */
const known = new Map<PictureName, ReturnType<typeof seatsOn>[]>();

/** A screw is plainly covered or plainly not. */
function seats(picture: PictureName) {
  const plates = platesOf(picture);
  if (!known.has(picture))
    known.set(
      picture,
      plates.map((plate, i) =>
        seatsOn(plate).filter(
          (seat) =>
            sparesMarks(plates, seat) &&
            plates.slice(i + 1).every(({ outline }) => Math.abs(depthIn(outline, seat)) >= 20),
        ),
      ),
    );
  return known.get(picture)!;
}

/** Colours the screws along an order in which they can be reached, each a little before its box comes. */
function deal(layout: Layout, colours: number, dice: Dice) {
  const open = sight(layout);
  const order: number[] = [];
  for (let left = [...layout.screws.keys()]; left.length; left = left.filter((s) => s !== order.at(-1))) {
    // Never empty: a screw on the foremost plate that still has any can't be covered, as only
    // plates in front of it could do so.
    const inSight = open(left);
    // The last one in sight sits on the foremost plate, so the order leans towards clearing the
    // front first.
    order.push(dice.chance(0.6) ? inSight.at(-1)! : dice.pick(inSight));
  }
  const boxes: JamLevel['boxes'] = [];
  const row = dice.mix([1, 2, 3, 4, 5, 6].slice(0, colours));
  // Boxes of two at 2 and 4 keep a single screw from being left over: 10 may go 7, 4, 2, 0.
  // Colours take turns, so neighbouring boxes differ.
  for (let left = order.length; left > 0; left -= boxes.at(-1)![1])
    boxes.push([row[boxes.length % colours], left === 2 || left === 4 || (left > 4 && dice.chance(0.25)) ? 2 : 3]);
  // Up to three colours, screws come exactly in the order of the boxes. Beyond that each is put
  // off by up to nine places, so a later box's screw can come early and has to be parked. The
  // first one stays first and fits the first box.
  const dealt = boxes
    .flatMap(([colour, wanted]) => Array<number>(wanted).fill(colour))
    .map((colour, i) => ({ colour, at: i && colours > 3 ? i + 9 * dice.random() : i }))
    .sort((a, b) => a.at - b.at);
  for (const [i, s] of order.entries()) layout.screws[s][3] = dealt[i].colour;

  const bench = new Bench(boxes);
  const solution: JamLevel['solution'] = [{ wait: 1.1 }];
  for (const [i, s] of order.entries()) {
    const { box } = bench;
    bench.take(layout.screws[s][3]);
    if (bench.isLost) return undefined;
    // A plate left on its last screw swings, so the replay waits 3.5 seconds for it. Each box that
    // leaves asks for 2.2 seconds, so two at once make it 4.4.
    const holders = order.slice(i + 1).filter((other) => layout.screws[other][2] === layout.screws[s][2]).length;
    solution.push(`${s}`, { wait: Math.max(holders === 1 ? 3.5 : 0.6, 2.2 * (bench.box - box)) });
  }
  let wins = 0;
  for (let run = 0; run < 30; run++) {
    const tried = new Bench(boxes);
    let left = order;
    while (left.length && !tried.isLost) {
      const inSight = open(left);
      // Colour decides alone here; this player neither plans ahead nor spares slots.
      const s = inSight.find((one) => layout.screws[one][3] === tried.colour) ?? dice.pick(inSight);
      tried.take(layout.screws[s][3]);
      left = left.filter((other) => other !== s);
    }
    if (!left.length) wins++;
  }
  return { level: { ...layout, boxes, solution }, ease: wins / 30 };
}

function makeStage([picture, colours, ease, idea]: (typeof stages)[number], number: number): JamLevel {
  const dice = new Dice(seeded(number));
  const dealt = Array.from({ length: 150 }, () => {
    const layout = layOut(picture, dice);
    return (layout && deal(layout, colours, dice)) ?? [];
  }).flat();
  // The real scene is slow to play, so only the twelve closest in ease get a trial, the closest
  // first.
  for (const one of dealt.sort((a, b) => Math.abs(a.ease - ease) - Math.abs(b.ease - ease)).slice(0, 12)) {
    const level = { ...one.level, idea };
    const trial = { level: () => jamStage(level, number), solution: level.solution, words: jamWords, seconds: 4 };
    if (isSteady({ kind: GameTypeDef.ScrewJam, folder: 'screwJam', ...trial }, 10, 2)) return level;
  }
  throw new Error(`No stage of the picture "${picture}" can be won.`);
}

export const make = () => Object.fromEntries(stages.map((one, i) => [i + 1, makeStage(one, i + 1)]));
