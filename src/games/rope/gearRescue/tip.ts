/*
 * Turns a board's winning moves into an animated tip without running the physics. Each connector
 * is reduced to a point; a move carries one point to its goal while ropes that are too long for
 * their length pull other points along. The points and the set of fixed ones are changed in place,
 * so each step starts from where the last one ended and the moves must be worked through in order.
 */
import { type ToneName, tone } from '../../../art/drawing/palette';
import { assign, Graphics, type Node, node, type Point } from '../../../engine';
import { movingTip } from '../../../kits/tips/movingTip';
import type { Step } from '../../../kits/tips/solutionMarks';
import { far } from '../common/ropes/settle';
import { type GearLevel, ropeColours } from './level';
import { connectorScale, stone, waitingPlace } from './things';

/** Where a rope is tied to its hook, above the hook's middle. */
const above = 45 * connectorScale;
/** In so many short moves a connector is carried, so that those which its rope pulls trail behind. */
const moves = 40;

/**
 * Drawn along the x axis from 0, the wide dark line first and the narrow one over it, as on the
 * real rope.
 */
function cord(length: number, colour: ToneName): Node {
  const drawn = (lineWidth: number, strokeColor: string) => {
    const line = node('line');
    const pen = line.addComponent(Graphics, { lineWidth, strokeColor });
    pen.moveTo(0, 0);
    pen.lineTo(length, 0);
    pen.stroke();
    return line;
  };
  return node('cord', {}, [drawn(19, tone[colour].lip), drawn(11, tone[colour].base)]);
}

/** The connectors go along with the finger, and pull at those that hang on them. */
export function gearTip(
  level: Node,
  { ropes, stones, gears, solution }: GearLevel & { solution: readonly string[] },
): Node {
  const ropeNodes = level.children.filter(({ name }) => name === 'rope');
  const heads = ropeNodes.map((rope, i) => rope.child(ropes[i][0])!);
  const hooks = ropeNodes.map((rope) => rope.child('hook')!);
  const ends = [...heads, ...hooks];
  /** Where each connector is; two that are joined share a place. */
  const places: Point[] = ends.map(({ x, y }) => ({ x, y }));
  // Pieces are numbered heads first, then hooks, then cords: with two ropes the heads are 0 and 1,
  // the hooks 2 and 3, the cords 4 and 5.
  const hookOf = (rope: number) => ropes.length + rope;
  // Holds the point objects themselves, not their coordinates, so a point must be changed in place
  // to stay fixed.
  const fixed = new Set(places.filter((_, i) => ropes[i]?.[0] === 'peg'));

  function pull(held: Point): void {
    for (const [rope, [, length]] of ropes.entries()) {
      const [a, b] = [places[rope], places[hookOf(rope)]];
      // The part of the distance that is too much: ends 400 apart on a rope of 300 give 0.25. One
      // free end then moves by 100, two by 50 each. Ends in the same place count as 1 apart, which
      // avoids a division by zero.
      const over = 1 - length / (far(a, b) || 1);
      const free = [a, b].filter((end) => end !== held && !fixed.has(end));
      if (over <= 0) continue;
      const way = { x: b.x - a.x, y: b.y - a.y };
      for (const end of free) {
        const share = ((end === a ? 1 : -1) * over) / free.length;
        assign(end, { x: end.x + share * way.x, y: end.y + share * way.y });
      }
    }
  }
  function carry(held: Point, to: Point): void {
    // A copy, because `held` itself is moved in the loop below.
    const from = { ...held };
    for (let i = 1; i <= moves; i++) {
      const share = i / moves;
      assign(held, { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
      // One rope pulls at the next.
      for (const _ of ropes) pull(held);
    }
  }

  const steps = solution.flatMap((word): Step[] => {
    const [verb, ...rest] = word.split(' ');
    if (verb === 'wait') return [];
    const [a, b, c] = rest.map(Number);
    const piece = verb === 'nut' ? a : hookOf(a);
    const [x, y] = verb === 'nut' ? waitingPlace(gears[b], stones[c]) : [stones[b], stone.y + 32];
    // The ring's place is copied, since the ring may be dragged about while the hook is on its
    // way.
    const goal = verb === 'join' ? { ...places[b] } : { x, y };
    const { x: fromX, y: fromY } = places[piece];
    carry(places[piece], goal);
    // A hook on a stone no longer yields to a pull. A joined hook takes over the ring's point
    // object, so from then on whatever moves one moves the other and the pull passes through to
    // the next rope.
    if (verb === 'hook') fixed.add(places[piece]);
    if (verb === 'join') places[piece] = places[b];
    // The other pieces' places are copied as they stand after this move, because later moves
    // change the points again.
    const others = places.flatMap((place, one) => (one === piece ? [] : [{ piece: one, to: { ...place } }]));
    const way = [
      [fromX, fromY],
      [goal.x, goal.y],
    ] as const;
    return [{ ways: [way], taps: 0, moves: [{ piece, to: goal }, ...others] }];
  });
  const cords = ropes.map(([, length], rope) => ({
    piece: ends.length + rope,
    length,
    from: rope,
    to: hookOf(rope),
    above,
  }));
  return movingTip(
    level,
    [...ends, ...ropes.map(([, length], rope) => cord(length, ropeColours[rope]))],
    steps,
    (copyOf) => {
      // The copied ropes hide their own segments, as the cords stand in for them.
      for (const rope of ropeNodes) copyOf(rope.child('segments')!).active = false;
    },
    cords,
  );
}
