import { type ToneName, tone } from '../../../art/drawing/palette';
import { Graphics, type Node, node, type Point } from '../../../engine';
import { movingTip } from '../../../kits/tips/movingTip';
import type { Step } from '../../../kits/tips/solutionMarks';
import type { PieceMove } from '../../../kits/tips/TipSteps';
import { sagging } from '../common/ropes/sag';
import { far } from '../common/ropes/settle';
import { type GearLevel, ropeColours } from './level';
import { connectorScale, stone, waitingPlace } from './things';

/** Where ropes are tied to a hook, above its middle. */
const onHook = 45 * connectorScale;
/** In so many short moves a connector is carried, so that those which its rope pulls trail behind. */
const moves = 40;

function cord(a: Point, b: Point, length: number, colour: ToneName): Node {
  const [first, ...others] = sagging(a, { x: b.x, y: b.y + onHook }, length);
  const drawn = (lineWidth: number, strokeColor: string) => {
    const line = node('line');
    const pen = line.addComponent(Graphics, { lineWidth, strokeColor });
    pen.moveTo(first.x, first.y);
    for (const { x, y } of others) pen.lineTo(x, y);
    pen.stroke();
    return line;
  };
  return node('cord', { zIndex: -1 }, [drawn(19, tone[colour].lip), drawn(11, tone[colour].base)]);
}

/** The connectors go along with the finger, and pull at those that hang on them. */
export function gearTip(level: Node, { ropes, stones, gears, solution }: GearLevel & { solution: readonly string[] }) {
  const ropeNodes = level.children.filter(({ name }) => name === 'rope');
  const hooks = ropeNodes.map((rope) => rope.child('hook')!);
  const heads = ropeNodes.map((rope, i) => rope.child(ropes[i][0])!);
  const pieces = [...ropeNodes.map((rope) => rope.child('segments')!), ...heads, ...hooks];
  const [head, hook] = [ropes.length, 2 * ropes.length];
  /** Where each connector is; two that are joined share a place. */
  const places: Point[] = pieces.map(({ x, y }) => ({ x, y }));
  const fixed = new Set(ropes.flatMap(([kind], i) => (kind === 'peg' ? [places[head + i]] : [])));
  const shown = [...ropes.keys()];

  function carry(held: Point, { x, y }: Point): void {
    const from = { ...held };
    for (let i = 1; i <= moves; i++) {
      Object.assign(held, { x: from.x + ((x - from.x) * i) / moves, y: from.y + ((y - from.y) * i) / moves });
      for (let pass = 0; pass < ropes.length; pass++)
        for (const [rope, [, length]] of ropes.entries()) {
          const ends = [places[head + rope], places[hook + rope]];
          const over = 1 - length / (far(ends[0], ends[1]) || 1);
          const free = ends.filter((end) => end !== held && !fixed.has(end));
          if (over <= 0) continue;
          const way = { x: ends[1].x - ends[0].x, y: ends[1].y - ends[0].y };
          for (const end of free) {
            const share = ((end === ends[0] ? 1 : -1) * over) / free.length;
            Object.assign(end, { x: end.x + share * way.x, y: end.y + share * way.y });
          }
        }
    }
  }

  const steps = solution.flatMap((word): Step[] => {
    const [verb, ...rest] = word.split(' ');
    if (verb === 'wait') return [];
    const [a, b, c] = rest.map(Number);
    const piece = (verb === 'nut' ? head : hook) + a;
    const begin = { ...places[piece] };
    const before = places.map((place) => ({ ...place }));
    const [x, y] = verb === 'nut' ? waitingPlace(gears[b], stones[c]) : [stones[b], stone.y + 32];
    const goal = verb === 'join' ? { ...places[head + b] } : { x, y };
    carry(places[piece], goal);
    if (verb === 'hook') fixed.add(places[piece]);
    if (verb === 'join') places[piece] = places[head + b];
    const changes: PieceMove[] = [{ piece, to: { ...places[piece] } }];
    for (const [one, place] of places.entries())
      if (one >= head && one !== piece && far(place, before[one]) > 0) changes.push({ piece: one, to: { ...place } });
    const settles = ropes.flatMap(([, length], rope): PieceMove[] => {
      const ends = [head + rope, hook + rope];
      if (!changes.some((change) => ends.includes(change.piece))) return [];
      const old = shown[rope];
      shown[rope] = pieces.push(cord(places[ends[0]], places[ends[1]], length, ropeColours[rope])) - 1;
      return [
        { piece: old, to: { opacity: 0 } },
        { piece: shown[rope], to: { opacity: 255 } },
      ];
    });
    return [
      {
        ways: [
          [
            [begin.x, begin.y],
            [goal.x, goal.y],
          ],
        ],
        taps: 0,
        moves: changes,
        settles,
      },
    ];
  });
  return movingTip(level, pieces, steps);
}
