import { Camera, type Node, type Point, stage } from '../../engine';
import type { Hand } from './Hand';
import type { Bot, Move, Solution, Spot, Touch } from './solution';

/** What a replay needs to know of the running level. */
export interface Replayed {
  /** The space in which the solution's points lie. */
  root: Node;
  /** Turns a move in the game's own words into touches, as the level stands now. */
  words?: (move: string) => Solution;
  bot?: Bot;
  /** Hears what the solution asks for in vain; the replay goes on. */
  complain?: (what: string) => void;
  /** Whether the game has announced an event since the last call. */
  heard(event: string): boolean;
  /** Moves a point a little; makers try whether a fingertip is good enough. */
  blur?: (spot: Spot) => Spot;
  /** What is touched in place of each tap and drag, at the same moment. Without an answer nothing is. */
  instead?: (touch: Touch) => Touch | undefined;
  /** Touches in place of an exact and steady finger; whoever plays then lets the hand take the steps. */
  hand?: Hand;
  /** Called before each step in which no finger is at work. The next move is aimed only afterwards. */
  rest?: () => void;
}

const pause = 0.3;
const longestWait = 20;
const dragSpeed = 800;
/** What takes so many times longer than usual is drawn with care. */
const careful = 4;
const stepsIn = (seconds: number) => Math.max(1, Math.round(seconds * 60));

/** Plays a solution: each `next()` puts the touches of one step; the caller then lets the stage take it. */
export function* replay(solution: Solution, level: Replayed): Generator<void, void> {
  let begun = stage.now;
  for (const [i, move] of solution.entries()) {
    const next = solution[i + 1];
    // The picture that takes a hand's touches may also bring what is waited for after them.
    if (level.hand && typeof next === 'object' && 'wait' in next && typeof next.wait === 'string')
      level.heard(next.wait);
    if (typeof move === 'object' && 'wait' in move) {
      yield* resting(wait(move.wait, level), level);
      begun = stage.now;
      continue;
    }
    const at = typeof move === 'object' && 'at' in move ? move.at : undefined;
    if (at !== undefined) yield* resting(until(begun + at * 1000), level);
    else if (i > 0) yield* resting(idle(pause), level);
    yield* play(move, level);
  }
}

function* resting(steps: Generator<void, void>, { rest }: Replayed): Generator<void, void> {
  for (const _ of steps) {
    rest?.();
    yield;
  }
}

function* play(move: Exclude<Move, { wait: unknown }>, level: Replayed): Generator<void, void> {
  if (typeof move === 'string') {
    if (!level.words) throw new Error(`This game has no words for its moves, yet its solution says "${move}".`);
    // They are aimed all at once.
    yield* replay(level.words(move), { ...level, rest: undefined });
  } else if ('bot' in move) yield* leaveToBot(level);
  else {
    const touch = level.instead ? level.instead(move) : move;
    if (touch) yield* 'tap' in touch ? tap(touch, level) : drag(touch, level);
  }
}

function* leaveToBot(level: Replayed): Generator<void, void> {
  if (!level.bot) throw new Error('This game has no bot, yet its solution asks for one.');
  for (;;) {
    const moves = level.bot();
    if (moves) yield* replay(moves, { ...level, rest: undefined });
    level.rest?.();
    yield* taken();
  }
}

/** Until the stage has taken the touches: in the next step, or with the next picture. */
function* taken(): Generator<void, void> {
  const { now } = stage;
  do yield;
  while (stage.now === now);
}

function* until(time: number): Generator<void, void> {
  while (stage.now < time - 1) yield;
}

function* idle(seconds: number): Generator<void, void> {
  for (let steps = stepsIn(seconds); steps > 0; steps--) yield;
}

function* wait(what: number | string, level: Replayed): Generator<void, void> {
  if (typeof what === 'number') {
    yield* idle(what);
    return;
  }
  if (!level.hand) level.heard(what);
  for (let steps = stepsIn(longestWait); steps > 0; steps--) {
    yield;
    if (level.heard(what)) return;
  }
  level.complain?.(`waits for "${what}", which never comes`);
}

function* tap({ tap: spot, times = 1, for: hold }: Extract<Move, { tap: Spot }>, level: Replayed) {
  if (level.hand) yield* level.hand.tap(placeOf(spot, level), times, hold);
  else
    for (let i = 0; i < times; i++) {
      if (i > 0) yield* idle(0.1);
      const { x, y } = placeOf(spot, level);
      const finger = stage.finger().down(x, y);
      yield* idle(hold ?? 0.05);
      finger.up();
    }
  yield* taken();
}

function* drag(move: Extract<Move, { drag: readonly Spot[] }>, level: Replayed): Generator<void, void> {
  const { drag: way, times = 1, with: second } = move;
  const { hand = stage } = level;
  const there = [
    ...way,
    ...Array.from({ length: times - 1 }, (_, i) => (i % 2 ? way.slice(1) : [...way].reverse().slice(1))).flat(),
  ];
  const usual = Math.max(pause, lengthOf(way) / dragSpeed) * times;
  const seconds = move.for ?? usual;
  const placesOf = (spots: readonly Spot[]) => {
    const places = spots.map((spot) => placeOf(spot, level));
    return level.hand?.drag(places, seconds >= careful * usual) ?? places;
  };
  const spots = placesOf(there);
  const others = second ? placesOf(second) : [];
  const legs = Math.max(1, spots.length - 1);
  const legSteps = Math.max(1, Math.round((seconds * 60) / legs));
  const fingers = [spots, others].filter((list) => list.length).map((list, id) => ({ list, finger: hand.finger(id) }));
  for (const { list, finger } of fingers) finger.down(list[0].x, list[0].y);
  yield;
  for (let leg = 0; leg < legs; leg++)
    for (let step = 1; step <= legSteps; step++) {
      for (const { list, finger } of fingers) {
        const from = list[Math.min(leg, list.length - 1)];
        const to = list[Math.min(leg + 1, list.length - 1)];
        const share = step / legSteps;
        finger.move(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
      }
      yield;
    }
  for (const { finger } of fingers) finger.up();
  yield* taken();
}

/** Where the finger goes: to where the level's camera shows the point, and never over the screen's edge. */
function placeOf(spot: Spot, { root, blur, complain }: Replayed): Point {
  const shownAt = ([x, y]: Spot) => {
    const world = root.toWorld({ x, y });
    return Camera.ofLevel?.toScreen(world) ?? world;
  };
  const onScreen = ({ x, y }: Point) => ({
    x: Math.min(stage.right, Math.max(stage.left, x)),
    y: Math.min(stage.top, Math.max(stage.bottom, y)),
  });
  const meant = shownAt(spot);
  const reached = onScreen(meant);
  // Written so that a point that is no number fails too.
  if (!(Math.hypot(meant.x - reached.x, meant.y - reached.y) < 0.5))
    complain?.(`touches ${spot.map(Math.round).join(', ')}, which is off the screen`);
  return blur ? onScreen(shownAt(blur(spot))) : reached;
}

function lengthOf(way: readonly Spot[]): number {
  return way.slice(1).reduce((sum, [x, y], i) => sum + Math.sqrt((x - way[i][0]) ** 2 + (y - way[i][1]) ** 2), 0);
}
