import { ink, tone, white } from '../../art/drawing/palette';
import { disc, drawing } from '../../art/drawing/shapes';
import type { Stroke } from '../../art/things/lines';
import { Graphics, label, type Node, node, pictureNode } from '../../engine';
import { LookLine } from '../drawing/LookLine';
import type { Solution, Spot } from '../replay/solution';

const { base, lip } = tone.sky;
const looks: readonly Stroke[] = [
  { width: 24, colour: ink, alpha: 0.16, below: 6 },
  { width: 24, colour: white },
  { width: 11, colour: base, dashed: [18, 22] },
];

interface Mark {
  number: number;
  /** One place for a tap, several for a drag. */
  way: readonly Spot[];
  /** Goes to and fro. */
  rubs?: boolean;
}

/** The touches of a solution; what a move in the game's own words means, the game says. */
function marksOf(solution: Solution, words?: (move: string) => Solution): Mark[] {
  const marks: Mark[] = [];
  let number = 0;
  const note = (moves: Solution) => {
    for (const move of moves) {
      if (typeof move === 'string') {
        note(words?.(move) ?? []);
        continue;
      }
      if ('tap' in move) marks.push({ number: ++number, way: [move.tap] });
      else if ('drag' in move) {
        marks.push({ number: ++number, way: move.drag, rubs: (move.times ?? 1) > 1 });
        if (move.with) marks.push({ number, way: move.with });
      }
    }
  };
  note(solution);
  return marks;
}

/** Of many moves that begin at the same places only the first ones can be told apart. */
const readable = 6;

function firstReadable(marks: Mark[]): Mark[] {
  const room = marks.length > 12 ? 60 : 30;
  const crowds = marks.some(({ way: [[x, y]] }, i) =>
    marks.slice(0, i).some(({ way: [other] }) => Math.hypot(other[0] - x, other[1] - y) < room),
  );
  return crowds ? marks.filter(({ number }) => number <= readable) : marks;
}

/**
 * What to do, drawn over a level: a dashed line for a drag, a ring for a tap, numbered where there are several. `seenAt`
 * tells where the level shows a point of its solution.
 */
export function solutionMarks(
  solution: Solution,
  words?: (move: string) => Solution,
  seenAt: (spot: Spot) => Spot = (spot) => spot,
): Node {
  const marks = firstReadable(marksOf(solution, words)).map((mark) => ({ ...mark, way: mark.way.map(seenAt) }));
  const top = node('marks');
  for (const { way, rubs } of marks) {
    if (way.length === 1) top.add(ring(way[0]));
    else {
      top.add(dashes(way));
      const end = way.at(-1)!;
      // A finger may rest at the end of its way.
      top.add(arrow(way.findLast(([x, y]) => x !== end[0] || y !== end[1]) ?? end, end));
      if (rubs) top.add(arrow(way[1], way[0]));
    }
  }
  if (marks.length === 1) return top;
  const taken: Spot[] = [];
  for (const { number, way, rubs } of marks) {
    const [x, y] = way.length === 1 || rubs ? above(way) : way[0];
    const place = freePlace([Math.max(-side, Math.min(side, x)), y], taken);
    taken.push(place);
    top.add(badge(number, place));
  }
  return top;
}

/** How far from the middle a number is still seen whole. */
const side = 344;

/** The numbers of what is touched again stand one above the other. */
function freePlace([x, y]: Spot, taken: readonly Spot[]): Spot {
  const isCovered = taken.some((other) => Math.hypot(other[0] - x, other[1] - y) < 30);
  return isCovered ? freePlace([x, y + 54], taken) : [x, y];
}

const above = (way: readonly Spot[]): Spot => [way.reduce((sum, [x]) => sum + x, 0) / way.length, way[0][1] + 62];

function dashes(way: readonly Spot[]): Node {
  const made = node('way');
  const line = made.addComponent(LookLine, { strokeColor: base, looks: new Map([[base, looks]]) });
  line.moveTo(...way[0]);
  for (const spot of way.slice(1)) line.lineTo(...spot);
  line.stroke();
  return made;
}

function arrow([ax, ay]: Spot, [bx, by]: Spot): Node {
  const made = node('arrow', { x: bx, y: by, angle: (Math.atan2(by - ay, bx - ax) * 180) / Math.PI });
  const head = (grown: number) => [
    { x: 26 + 1.6 * grown, y: 0 },
    { x: -16 - grown, y: 26 + 1.4 * grown },
    { x: -16 - grown, y: -26 - 1.4 * grown },
  ];
  fill(made, white, (pen) => pen.polygon(head(7)));
  fill(made, base, (pen) => pen.polygon(head(0)));
  return made;
}

export function ring([x, y]: Spot, radius = 44): Node {
  const made = node('ring', { x, y });
  const pen = made.addComponent(Graphics);
  for (const [width, colour] of [
    [18, white],
    [9, base],
  ] as const) {
    Object.assign(pen, { lineWidth: width, strokeColor: colour });
    pen.circle(0, 0, radius);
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

function badge(number: number, [x, y]: Spot): Node {
  const made = node('number', { x, y });
  fill(made, white, (pen) => pen.circle(0, 0, 31));
  fill(made, lip, (pen) => pen.circle(0, 0, 25));
  made.add(node('text', {}, [label(String(number), 36, { color: white })]));
  return made;
}

/** Each colour on a node of its own: a pen draws everything in one. */
export function fill(parent: Node, color: string, draw: (pen: Graphics) => void): void {
  const layer = node('fill');
  const pen = layer.addComponent(Graphics, { fillColor: color });
  draw(pen);
  pen.fill();
  parent.add(layer);
}
