import { tone, white } from '../../src/art/drawing/palette';
import { label, type Node, node } from '../../src/engine';
import type { Spot } from '../../src/kits/replay/solution';
import { drawnStep, fill, type Step } from '../../src/kits/tips/solutionMarks';

/** All steps of a solution at once, numbered where there are several. */
export function numberedMarks(steps: readonly Step[]): Node {
  const top = node(
    'marks',
    { zIndex: 10000 },
    steps.map((step) => drawnStep(step)),
  );
  if (steps.length === 1) return top;
  const taken: Spot[] = [];
  for (const [i, { ways, rubs }] of steps.entries()) {
    const [x, y] = ways[0].length === 1 || rubs ? above(ways[0]) : ways[0][0];
    const place = freePlace([Math.max(-side, Math.min(side, x)), y], taken);
    taken.push(place);
    top.add(badge(i + 1, place));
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

function badge(number: number, [x, y]: Spot): Node {
  const made = node('number', { x, y });
  fill(made, white, (pen) => pen.circle(0, 0, 31));
  fill(made, tone.sky.lip, (pen) => pen.circle(0, 0, 25));
  made.add(node('text', {}, [label(String(number), 36, { color: white })]));
  return made;
}
