/*
 * Works out the cutting levels from a list of boards. For each board a random search looks for the
 * lines that give the most pieces of a good size, then checks how many pieces remain sure when the
 * finger trembles. That number becomes the goal, and the lines become the solution after their
 * beginnings have been moved in from the screen's side. The random numbers are seeded by the
 * level's index, so the same board comes out the same each time.
 */
import type { Point } from '../../../engine';
import { alongWay, area, lengthOf, pointInPolygon, segmentMeetsPolygon } from '../../../engine/geometry';
import { seeded, seedOf } from '../../../engine/random';
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import { type FoodName, placedOutline, type Served } from '../common/kitchen/foods';
import { type Stroke, sliced } from '../common/kitchen/slicing';
import { BrainIncisionLevelConfigJson } from './BrainIncisionLevelConfig.json';
import type { IncisionLevel } from './level';

/**
 * The same height as the board's picture in level.ts; moving one means moving the other.
 */
const middle = -148;
const one = (food: FoodName, radius = 280, turn = 0): Served[] => [{ food, radius, at: [0, middle], turn }];
/**
 * Places are given from the board's middle, so a y of 190 becomes 42 in the level.
 */
const many = (radius: number, ...list: (readonly [FoodName, number, number, number?])[]): Served[] =>
  list.map(([food, x, y, turn]) => ({ food, radius, at: [x, middle + y], turn }));

/** What has to be seen, the cuts, and what is cut. The goal is the most that a finger can be sure of. */
const boards: readonly (readonly [idea: string, cuts: number, foods: Served[]])[] = [
  ['crossing', 2, one('pizza')],
  ['hollow', 1, one('cheeseMoon')],
  ['triangle', 3, one('melon')],
  ['inLine', 1, many(100, ['orange', -210, 190], ['kiwi', 20, 60], ['cake', 205, -200])],
  ['hollow', 2, one('sausage', 270)],
  ['teeth', 1, one('zigzag', 270, 30)],
  ['tips', 2, one('star', 300)],
  ['inLine', 2, many(150, ['pizza', -150, 150], ['waffle', 150, -150])],
  ['hollow', 2, one('cheeseMoon', 280, 40)],
  ['triangle', 4, one('pizza', 290)],
  ['teeth', 2, one('waffleComb', 280)],
  ['coil', 1, one('snail', 300)],
  ['tips', 2, one('waffleCross', 280, 20)],
  ['inLine', 2, many(125, ['orange', -180, 170], ['melon', 180, 150], ['mooncake', 0, -170])],
  ['hollow', 3, one('doughnut')],
  ['teeth', 2, one('fir', 300)],
  ['tips', 3, one('star', 300, 15)],
  ['hollowsInLine', 2, many(155, ['cheeseMoon', -140, 140, 45], ['doughnut', 145, -150, 200])],
  ['tips', 2, one('gingerMan', 310)],
  ['teeth', 3, one('goldCrown', 290)],
  ['inLine', 3, many(125, ['kiwi', -170, 170], ['heartCake', 170, 170], ['pizza', -170, -170], ['waffle', 170, -170])],
  ['coil', 2, one('snail', 305, 120)],
  ['hollow', 3, one('cheeseMoon', 295, -60)],
  ['teeth', 3, one('zigzag', 305)],
  ['hollowsInLine', 3, many(160, ['star', -150, 150], ['sausage', 140, -140, 0])],
  ['triangle', 5, one('orange', 305)],
  ['teeth', 3, one('waffleComb', 300, 90)],
  ['hollow', 4, one('doughnut', 305, 100)],
  ['coil', 3, one('snail', 310, 240)],
];

/** A line by its angle and its distance from the board's middle. */
type Line = readonly [angle: number, distance: number];

/** From one side of the board to the other. */
function strokeOf([angle, distance]: Line): Stroke {
  // The line's direction, and below it the point of the line nearest to the board's middle.
  const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
  const [x, y] = [-dy * distance, dx * distance];
  const end = (way: number): Spot => {
    // How far one can go along one axis before meeting the edge at 345; the smaller of the two
    // ways ends the stroke. Angle 0 and distance 100 give a stroke from [-345, -48] to [345, -48].
    // There the step along y is 0, and the tiny number in its place makes that way so long that x
    // decides.
    const reach = (from: number, step: number) => (345 - Math.sign(step) * from) / Math.abs(step || 1e-9);
    const far = way * Math.min(reach(x, way * dx), reach(y, way * dy));
    return [Math.round(x + far * dx), Math.round(middle + y + far * dy)];
  };
  return [end(-1), end(1)];
}

/** To most phones a stroke from the screen's side means "back". A finger needs some room before the food, too. */
const begin = { x: 315, room: 25 };

/** The same cut, begun farther in at either end, if the pieces leave room there. */
function fromFartherIn(stroke: Stroke, pieces: readonly Point[][]): Stroke {
  // A cut is the same from either end, so the other beginning is tried if the first has no room.
  const turned: Stroke = [stroke[1], stroke[0]];
  for (const way of [stroke, turned]) {
    const [[x], end] = way;
    // The part of the way to skip until x is 315 from the middle: from -345 to 345 it is 30 of
    // 690. Zero or less means that the stroke begins far enough in already.
    const share = (Math.abs(x) - begin.x) / Math.abs(end[0] - x);
    if (share <= 0) return way;
    const { place } = alongWay(way, share);
    const roomTo = alongWay(way, share + begin.room / lengthOf(way)).place;
    // Neither the new beginning nor the next 25 of the way may touch food, since only a line that
    // starts outside a piece cuts it.
    if (!pieces.some((piece) => pointInPolygon(place, piece) || segmentMeetsPolygon(place, roomTo, piece)))
      return [[Math.round(place.x), Math.round(place.y)], end];
  }
  return stroke;
}

/**
 * Each stroke cuts what the strokes before it have left.
 */
const cutBy = (whole: Point[][], strokes: readonly Stroke[]) => strokes.reduce((all, one) => sliced(all, one), whole);
/** Pieces count fully only from a size that a finger does not miss. */
const worth = (pieces: Point[][]) => pieces.reduce((sum, one) => sum + Math.sqrt(Math.min(1, area(one) / 1600)), 0);

function makeLevel(index: number): IncisionLevel & Solved {
  const [idea, cuts, foods] = boards[index];
  // Everything below draws from this one row of numbers, so one more or one fewer call changes all
  // that follows.
  const random = seeded(seedOf('brainIncision', index));
  const off = (by: number) => by * (2 * random() - 1);
  const whole = foods.map(placedOutline);
  // Starts from random lines and changes one of them at a time, keeping the change unless it makes
  // the result worse.
  const climb = () => {
    let lines = Array.from({ length: cuts }, (): Line => [off(Math.PI), off(150)]);
    let best = 0;
    for (let i = 0; i < 250 * cuts; i++) {
      // The cube makes small steps common and big ones rare: 0.5 becomes 0.125, which turns the
      // line by at most 0.19 and shifts it by at most 25.
      const size = random() ** 3;
      const next = lines.map(
        ([angle, far], k): Line =>
          k === i % cuts
            ? [angle + off(1.5 * size), Math.max(-280, Math.min(280, far + off(200 * size)))]
            : [angle, far],
      );
      // A piece of 1600 or more counts 1 and one of 400 counts a half, so the search moves away
      // from crumbs even while their number stays the same.
      const value = worth(cutBy(whole, next.map(strokeOf)));
      // Equal results are taken too, so the search can wander over a level stretch instead of
      // stopping there.
      if (value >= best) [lines, best] = [next, value];
    }
    const strokes = lines.map(strokeOf);
    // Shifts each end by up to 10 in both directions, as an unsteady finger would.
    const blur = ([x, y]: Spot): Spot => [x + off(10), y + off(10)];
    const shaky = () =>
      cutBy(
        whole,
        strokes.map(([a, b]) => [blur(a), blur(b)]),
      ).length;
    // The goal is the fewest pieces among the exact cuts and twelve shaky tries. If one of those
    // yields 6 instead of 7, the level asks for 6.
    return { strokes, best, pieces: Math.min(cutBy(whole, strokes).length, ...Array.from({ length: 12 }, shaky)) };
  };
  // A single climb can end on a poor hill, so ten are made. The surest number of pieces decides,
  // then the better sizes.
  const [chosen] = Array.from({ length: 10 }, climb).sort((a, b) => b.pieces - a.pieces || b.best - a.best);
  // Each cut pushes the pieces apart, towards the sides.
  const strokes = chosen.strokes.map((stroke, i) => fromFartherIn(stroke, cutBy(whole, chosen.strokes.slice(0, i))));
  // Only the first level shows the guiding hand, along the first stroke of its solution.
  return {
    idea,
    foods,
    cuts,
    pieces: chosen.pieces,
    ...(!index && { guide: strokes[0] }),
    solution: strokes.map((drag) => ({ drag })),
  };
}

/**
 * The place in the config's list picks the board, so both lists have to keep the same order.
 */
export const make = () =>
  Object.fromEntries(BrainIncisionLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i)]));
