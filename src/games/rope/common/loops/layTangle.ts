import { type Point, seeded } from '../../../../engine';
import { distanceToSegment, turn } from '../../../../engine/geometry/segments';
import { Dice } from '../../../../kits/makers/Dice';
import type { Spot } from '../../../../kits/replay/solution';
import { far } from '../ropes/settle';
import { letterOf, type RopeColour } from './tangle';

export interface TangleDraft {
  idea: string;
  colours: readonly RopeColour[];
  weave: string;
  face: Spot;
}

/** What a game's look needs: between a knob and another rope's middle, and round the captive's face. */
interface Room {
  clear: number;
  head: number;
}

type Span = readonly [Point, Point];

function crossing([a, b]: Span, [c, d]: Span): Point | undefined {
  const [p, q] = [turn(c, d, a), turn(c, d, b)];
  if (p * q >= 0 || turn(a, b, c) * turn(a, b, d) >= 0) return undefined;
  return { x: a.x + ((b.x - a.x) * p) / (p - q), y: a.y + ((b.y - a.y) * p) / (p - q) };
}

/** How far a layout is from one that can be read at a glance; 0 when it can. */
function faults(spans: readonly Span[], { weave, face: [x, y] }: TangleDraft, { clear, head }: Room): number {
  const short = (has: number, needs: number) => Math.max(0, needs - has);
  const points: Point[] = [];
  // The rope that comes off last lies over the body, or the captive would hang on nothing.
  let sum = 2 * short(40, distanceToSegment({ x, y: y - head - 15 }, ...spans.at(-1)!));
  for (const [i, span] of spans.entries()) {
    const [a, b] = span;
    sum += short(far(a, b), spans.length < 4 ? 600 : spans.length < 6 ? 440 : 340) + short(800, far(a, b));
    sum += short(distanceToSegment({ x, y }, a, b), head);
    for (const [j, other] of spans.slice(0, i).entries()) {
      const [c, d] = other;
      const gaps = [a, b]
        .map((end) => distanceToSegment(end, c, d))
        .concat([c, d].map((end) => distanceToSegment(end, a, b)));
      for (const gap of gaps) sum += short(gap, clear);
      const point = crossing(span, other);
      // Neighbours in the weave must cross: that is what makes the order, or only seems to.
      const [p, q] = [letterOf(i), letterOf(j)];
      if (!point && (weave.includes(p + q) || weave.includes(q + p))) sum += 3 * clear + Math.min(...gaps);
      if (!point) continue;
      const sine = Math.abs(turn(a, b, d) - turn(a, b, c)) / far(a, b) / far(c, d);
      sum += 400 * short(sine, 0.72);
      for (const earlier of points) sum += short(far(point, earlier), 1.25 * clear);
      points.push(point);
    }
  }
  return sum;
}

/** For makers: moves the ropes' ends about until the draft's weave is laid out clearly. */
function layTangle(draft: TangleDraft, room: Room, seed: number) {
  const dice = new Dice(seeded(seed));
  const held = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));
  const near = ({ x, y }: Point, reach: number) => ({
    x: held(x + dice.between(-reach, reach, 5), -280, 280),
    y: held(y + dice.between(-reach, reach, 5), -290, 410),
  });
  for (let attempt = 0; attempt < 200; attempt++) {
    const anywhere = () => near({ x: 0, y: 60 }, 350);
    let spans = draft.colours.map((): Span => [anywhere(), anywhere()]);
    let least = faults(spans, draft, room);
    for (let step = 0; step < 20000 && least > 0; step++) {
      const i = dice.between(0, spans.length - 1, 1);
      const reach = dice.pick([10, 30, 100, 400]);
      const tried = spans.with(i, [spans[i][1], near(spans[i][0], reach)]);
      const sum = faults(tried, draft, room);
      if (sum <= least - 40 * (1 - step / 20000) ** 2 * Math.log(dice.random())) [spans, least] = [tried, sum];
    }
    if (least > 0) continue;
    const { idea, weave, face, colours } = draft;
    const ropes = spans.map(([a, b], i) => [colours[i], [a.x, a.y], [b.x, b.y]] as const);
    const solution = ropes.flatMap(([, tap]) => [{ tap }, { wait: 0.6 }]);
    return { idea, ropes, weave, face, solution };
  }
  throw new Error(`No layout for "${draft.idea}".`);
}

/** All boards of a list, from the prefab number `first` on; the first one shows its tap. */
export const layTangles = (first: number, drafts: readonly TangleDraft[], room: Room) =>
  Object.fromEntries(
    drafts.map((draft, i) => {
      const board = layTangle(draft, room, first + i);
      return [first + i, { ...board, guide: i ? undefined : board.ropes[0][1] }];
    }),
  );
