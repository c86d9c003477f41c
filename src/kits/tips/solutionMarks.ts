import { ink, type ToneName, tone, white } from '../../art/drawing/palette';
import { disc, drawing } from '../../art/drawing/shapes';
import type { Stroke } from '../../art/things/lines';
import { assign, Graphics, label, type Node, node, pictureNode } from '../../engine';
import { angleOf } from '../../engine/geometry';
import { LookLine } from '../drawing/LookLine';
import type { Solution, Spot } from '../replay/solution';
import { StepsPlayer } from './StepsPlayer';
import { type Cord, type Gesture, TipSteps } from './TipSteps';

const lookOf = (colour: string): readonly Stroke[] => [
  { width: 24, colour: ink, alpha: 0.16, below: 6 },
  { width: 24, colour: white },
  { width: 11, colour, dashed: [18, 22] },
];

export interface Step extends Gesture {
  colour?: ToneName;
  /** Its taps have no way between them, which would ask for a drag: what is moved shows where it goes. */
  isTapped?: boolean;
  /** From here on only the finger goes straight on; what it aims bounces off. */
  bounce?: Spot;
}

/** The touches of a solution; what a move in the game's own words means, the game says. */
export function stepsOf(solution: Solution, words?: (move: string) => Solution): Step[] {
  return solution.flatMap((move): Step[] => {
    if (typeof move === 'string') return stepsOf(words?.(move) ?? [], words);
    if ('tap' in move) return [{ ways: [[move.tap]], taps: move.times ?? 1 }];
    if (!('drag' in move)) return [];
    return [{ ways: move.with ? [move.drag, move.with] : [move.drag], taps: 0, rubs: (move.times ?? 1) > 1 }];
  });
}

/** One stroke, leg by leg, for one that meets itself or turns back. */
export const strokeSteps = (way: readonly Spot[]): Step[] =>
  way.slice(1).map((to, i) => ({ ways: [[way[i], to]], taps: 0, goesOn: i < way.length - 2 }));

/**
 * What to do, drawn over a level: a dashed line for a drag, a ring for a tap. Several steps are played one after the
 * other. `seenAt` tells where the level shows a point of its solution; `pieces` go along as the steps' poses say, and
 * `cords` hold them.
 */
export function stepMarks(
  steps: readonly Step[],
  seenAt: (spot: Spot) => Spot = (spot) => spot,
  pieces: readonly Node[] = [],
  cords: readonly Cord[] = [],
): Node {
  const seen = steps.map((step) => ({
    ...step,
    ways: step.ways.map((way) => way.map(seenAt)),
    bounce: step.bounce && seenAt(step.bounce),
  }));
  const marks = node('marks', {}, seen.map(drawnStep));
  marks.addComponent(seen.length > 1 ? StepsPlayer : TipSteps, { gestures: seen, pieces, cords });
  return marks;
}

export const solutionMarks = (solution: Solution, words?: (move: string) => Solution): Node =>
  stepMarks(stepsOf(solution, words));

export function drawnStep({ ways, taps, rubs, isTapped, bounce, colour = 'sky' }: Step): Node {
  const { base } = tone[colour];
  const drawn = node('step');
  for (const way of ways) {
    // The second of two taps names an aim; of more, each is for a piece of its own.
    if (isTapped || (taps && way.length > 2)) {
      for (const spot of way) drawn.add(ring(spot));
      continue;
    }
    if (way.length === 1) {
      drawn.add(taps === 2 ? doubleTapMark({ x: way[0][0], y: way[0][1] }, 1.35) : ring(way[0]));
      continue;
    }
    // Who rubs does so on one spot: the arrows lie outside its ends, where neither hides the other.
    const there = rubs ? way : headed(way);
    if (bounce) drawn.add(assign(dashes([bounce, there.at(-1)!], base), { opacity: 80 }));
    drawn.add(dashes(bounce ? [way[0], bounce] : there, base));
    drawn.add(arrow(there.at(-1)!, angleBetween(rubs ? way[0] : there.at(-1)!, way.at(-1)!), base));
    if (rubs) drawn.add(arrow(way[0], angleBetween(way.at(-1)!, way[0]), base));
  }
  return drawn;
}

function dashes(way: readonly Spot[], colour: string): Node {
  const made = node('way');
  const line = made.addComponent(LookLine, { strokeColor: colour, looks: new Map([[colour, lookOf(colour)]]) });
  line.moveTo(...way[0]);
  for (const spot of way.slice(1)) line.lineTo(...spot);
  line.stroke();
  return made;
}

/** From the middle of an arrow to its point. */
const headLength = 26;

/** A way up to the middle of the arrow at its end: whoever is carried along it is let go where the point lies. */
function headed(way: readonly Spot[]): Spot[] {
  const [x, y] = way.at(-1)!;
  const distanceOf = (spot: Spot) => Math.hypot(x - spot[0], y - spot[1]);
  // A finger may rest at the end of its way, or turn there in short steps.
  const last = Math.max(
    0,
    way.findLastIndex((spot) => distanceOf(spot) > headLength),
  );
  const share = headLength / (distanceOf(way[last]) || headLength);
  return [...way.slice(0, last + 1), [x + (way[last][0] - x) * share, y + (way[last][1] - y) * share]];
}

const angleBetween = ([ax, ay]: Spot, [bx, by]: Spot) => angleOf({ x: bx - ax, y: by - ay });

function arrow([x, y]: Spot, angle: number, colour: string): Node {
  const made = node('arrow', { x, y, angle });
  const head = (grown: number) => [
    { x: headLength + 1.6 * grown, y: 0 },
    { x: -16 - grown, y: 26 + 1.4 * grown },
    { x: -16 - grown, y: -26 - 1.4 * grown },
  ];
  fill(made, white, (pen) => pen.polygon(head(7)));
  fill(made, colour, (pen) => pen.polygon(head(0)));
  return made;
}

const { base, lip } = tone.sky;

export function ring([x, y]: Spot, radius = 44, upright = radius): Node {
  const made = node('ring', { x, y });
  const pen = made.addComponent(Graphics);
  for (const [width, colour] of [
    [18, white],
    [9, base],
  ] as const) {
    assign(pen, { lineWidth: width, strokeColor: colour });
    pen.ellipse(0, 0, radius, upright);
    pen.stroke();
  }
  return made;
}

const doubleTapPicture = drawing(
  'double tap',
  [-44, -44, 88, 88],
  () =>
    disc(0, 0, 34, white, `fill-opacity=".4" stroke="${white}" stroke-width="18"`) +
    disc(0, 0, 34, 'none', `stroke="${base}" stroke-width="9"`),
);

/** Says that the piece here wants a double tap. */
export function doubleTapMark({ x, y }: { x: number; y: number }, scale = 1): Node {
  return pictureNode('doubleTap', doubleTapPicture, { x, y, scale }, [
    node('text', {}, [label('双击', 32, { color: white, cut: lip })]),
  ]);
}

/** Each colour on a node of its own: a pen draws everything in one. */
export function fill(parent: Node, color: string, draw: (pen: Graphics) => void): void {
  const layer = node('fill');
  const pen = layer.addComponent(Graphics, { fillColor: color });
  draw(pen);
  pen.fill();
  parent.add(layer);
}
