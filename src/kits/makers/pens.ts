/*
 * Builds a table of crossing pens that can all leave, along with one order of moves that clears
 * it. `makePens` lets `pack` lay the pens, improve them by trial swaps and add locks, and `rate`
 * scores each candidate with the help of `solve` and `gripOf`. The outlines of a pen are worked
 * out once in `shaped`; the tests for room, ways and grips then compare those outlines. Moves name
 * pens by their index, so a solution holds only for the array order in which it was solved.
 */
import type { ToneName } from '../../art/drawing/palette';
import type { Point } from '../../engine';
import { polygonsMeet } from '../../engine/geometry';
import { clipEnd, exitDistance, isOnTable, type Lying, laid, onTable, type Pen, penSize, strip } from '../pens/layout';
import type { PenBoard } from '../pens/penBoard';
import type { Dice } from './Dice';
import { drawUntil } from './drawUntil';
import { type Leaving, packBackwards } from './leaveFirst';

export interface PenPlan {
  count: number;
  /** Pens point in multiples of this angle. */
  turn: number;
  /** Whether some clip has to come off; false: none needs to. */
  clips?: boolean;
  /**
   * How many pens get a lock, at most one each; a table that ends up with fewer is packed again.
   */
  locks?: number;
  /**
   * Favours boards whose first listed move is a clip move if `clips` is set, else a plain one.
   */
  guide?: boolean;
}

const tones: ToneName[] = ['berry', 'sky', 'sun', 'leaf', 'grape', 'orange', 'teal', 'pink', 'navy', 'lime', 'cocoa'];
const { body, touch, clipLength, clipWidth, lockLength, lockWidth } = penSize;
const air = 8;

/** A pen with the room that it takes and needs. */
function shaped(pen: Pen) {
  const { length, clip } = pen;
  const along = (from: number, to: number, width: number) => laid(pen, strip(from, to, width));
  // Both ways are strips for the clip, not for the whole pen. The full ones are 8 wider than the
  // clip and the sure ones 24 narrower, so something that reaches less than 16 into the side of a
  // way counts as grazing.
  return {
    pen,
    body: along(-length / 2, length / 2 - 10, body),
    touch: along(-length / 2 - 10, length / 2 + 10, touch),
    clip: along(clip - clipLength / 2, clip + clipLength / 2, clipWidth),
    tip: along(length / 2 - 60, length / 2, 20),
    ahead: along(clip, clip + exitDistance(pen) + clipLength / 2, clipWidth + air),
    behind: along(clipEnd(pen) - clipLength / 2 - air, clip, clipWidth + air),
    sureAhead: along(clip, clip + exitDistance(pen), clipWidth - 3 * air),
    sureBehind: along(clipEnd(pen) - clipLength / 2 + 2 * air, clip, clipWidth - 3 * air),
    locks: (pen.locks ?? []).map((lock) => barOf(lock)),
  };
}
type Shaped = ReturnType<typeof shaped>;

const barOf = (lock: Lying, margin = 0) =>
  laid(lock, strip(-lockLength / 2 - margin, lockLength / 2 + margin, lockWidth + 2 * margin));

/** No eye can tell whether a clip gets past something that barely reaches into its way. */
const grazes = (part: Point[], pen: Shaped) =>
  (polygonsMeet(part, pen.ahead) && !polygonsMeet(part, pen.sureAhead)) ||
  (polygonsMeet(part, pen.behind) && !polygonsMeet(part, pen.sureBehind));

/**
 * True means that the two can't lie on one table. Pens may well cross, as long as it stays clear
 * what blocks what and neither clip nor tip is hidden.
 */
function overlap(a: Shaped, b: Shaped): boolean {
  if (grazes(a.body, b) || grazes(b.body, a)) return true;
  if (!polygonsMeet(a.touch, b.touch)) return false;
  // Pens that touch must cross at about 27 degrees or more, whichever way they point: 10 and 190
  // give a sine of 0 and are refused, 0 and 45 give 0.71 and may pass.
  if (Math.abs(Math.sin(((a.pen.angle - b.pen.angle) * Math.PI) / 180)) < 0.45) return true;
  const hides = (one: Shaped, other: Shaped) =>
    polygonsMeet(one.touch, other.clip) || polygonsMeet(one.body, other.tip);
  return hides(a, b) || hides(b, a);
}

const closes = (other: Shaped, way: Point[]) => [other.body, ...other.locks].some((part) => polygonsMeet(part, way));
/**
 * Packing looks only at the way ahead, so a freshly packed board can be solved without any clip
 * moves.
 */
const forwards: Leaving<Shaped> = { overlap, blocks: (other, piece) => closes(other, piece.ahead) };

/** The moves in rounds, or nothing where pens stay for good. A pen is free as soon as one of its two ways is. */
function solve(pens: Shaped[], clips: boolean): string[][] | undefined {
  // Who closes each way is found once by geometry; the rounds below then only ask which of those
  // pens are left. A pen's own body and locks are not counted.
  const closers = (way: 'ahead' | 'behind') =>
    pens.map((pen) => [...pens.keys()].filter((i) => pens[i] !== pen && closes(pens[i], pen[way])));
  const [ahead, behind] = [closers('ahead'), closers('behind')];
  const left = new Set(pens.keys());
  const rounds: string[][] = [];
  while (left.size) {
    const isOpen = (way: number[]) => !way.some((i) => left.has(i));
    // With both ways open the plain move wins: pen 3 gives `p3`, and `c3` only if its way ahead is
    // closed and clips may be used.
    const round = [...left].flatMap((i) => (isOpen(ahead[i]) ? `p${i}` : clips && isOpen(behind[i]) ? `c${i}` : []));
    if (!round.length) return undefined;
    // Pens go only after the whole round is known, so each move of a round is possible from its
    // start.
    for (const move of round) left.delete(Number(move.slice(1)));
    rounds.push(round);
  }
  return rounds;
}

/** A spot on the pen that belongs to it alone. */
function gripOf(own: Shaped, pens: Shaped[]): number | undefined {
  const { length, clip } = own.pen;
  // A key is painted there.
  const half = own.locks.length ? 34 : 14;
  const others = pens.flatMap((other) => (other === own ? other.locks : [other.touch, ...other.locks]));
  // Goes from the tip backwards and takes the first spot that fits: for a length of 400 it tries
  // 100, 90 and so on down to -160.
  for (let x = length / 2 - 100; x > 30 - length / 2; x -= 10) {
    const spot = laid(own.pen, strip(x - half, x + half, 24));
    if (Math.abs(x - clip) > 76 && !others.some((other) => polygonsMeet(other, spot))) return x;
  }
  return undefined;
}

/** Long chains, few pens free at the start, and much of the table covered. */
function rate(pens: Shaped[], { clips, guide }: PenPlan): number {
  const rounds = solve(pens, true);
  if (!rounds || pens.some((pen) => gripOf(pen, pens) === undefined)) return -Infinity;
  const needsClips = !solve(pens, false);
  const lengths = pens.reduce((sum, { pen }) => sum + pen.length, 0);
  const teaches = !guide || rounds[0][0].startsWith(clips ? 'c' : 'p');
  // The right need for clips outweighs the rest. With it, no guide, 4 rounds, 2 pens free at first
  // and 3000 of length, the sum is 1000 + 100 + 40 - 24 + 50 = 1166.
  return (
    (needsClips === Boolean(clips) ? 1000 : 0) +
    (teaches ? 100 : 0) +
    10 * rounds.length -
    12 * rounds[0].length +
    lengths / 60
  );
}

function draft(dice: Dice, { turn, count }: PenPlan): Shaped {
  return drawUntil({ turn, count }, 10_000, () => {
    const length = dice.between(count < 7 ? 400 : 300, 680, 20);
    const [x, y, angle] = [dice.between(-320, 320), dice.between(-550, 550), dice.between(0, 359, turn)];
    const pen: Pen = { x, y, angle, length, tone: 'sun', clip: dice.between(90 - length / 2, length / 2 - 130) };
    return isOnTable(laid(pen, strip(-length / 2, length / 2, clipWidth)), 6) ? shaped(pen) : undefined;
  });
}

const stops = (part: Point[], { ahead, behind }: Shaped) => polygonsMeet(part, ahead) || polygonsMeet(part, behind);

/** Lays a lock across some pen's way, on the bare table, where it makes the board harder. */
function withLock(pens: Shaped[], plan: PenPlan, dice: Dice): Shaped[] {
  let best = { pens, rating: -Infinity };
  for (let i = 0; i < 3000; i++) {
    const [owner, { pen }] = dice.mix(pens);
    const far = pen.length / 2 + dice.between(lockWidth / 2 + air, 200);
    const { x, y } = onTable(pen, dice.chance(0.8) ? far : -far);
    // A bar looks the same after half a turn, so 120 degrees becomes 30 rather than 210.
    const lock = { x: Math.round(x), y: Math.round(y), angle: (pen.angle + 90) % 180 };
    const bar = barOf(lock);
    const room = barOf(lock, air);
    const locks = pens.flatMap((other) => other.locks);
    const taken = [...pens.flatMap((other) => [other.body, other.tip, other.clip]), ...locks];
    // The lock must stop a pen that no other lock stops yet. It may not lie in its owner's own
    // ways, because `solve` wouldn't notice that.
    if (
      owner.locks.length ||
      !isOnTable(bar, 6) ||
      [owner.ahead, owner.behind].some((way) => polygonsMeet(way, bar)) ||
      pens.some((other) => grazes(bar, other)) ||
      !pens.some((other) => stops(bar, other) && !locks.some((one) => stops(one, other))) ||
      taken.some((part) => polygonsMeet(part, room))
    )
      continue;
    const tried = pens.map((one) => (one === owner ? shaped({ ...one.pen, locks: [lock] }) : one));
    const rating = rate(tried, plan);
    if (rating > best.rating) best = { pens: tried, rating };
  }
  return best.pens;
}

/** Packs a board backwards, then swaps pens for others as long as it stays solvable and gets no easier. */
function pack(plan: PenPlan, dice: Dice): Shaped[] {
  let pens = packBackwards(forwards, () => draft(dice, plan), plan.count);
  let rating = rate(pens, plan);
  for (let i = 0; i < 30000; i++) {
    const pen = draft(dice, plan);
    const kept = pens.filter((other) => !overlap(other, pen));
    // A new pen may push out one other at most, so the table never gets emptier.
    if (kept.length < pens.length - 1) continue;
    const tried = [...(kept.length < plan.count ? kept : dice.mix(kept).slice(1)), pen];
    const next = rate(tried, plan);
    // Equal ratings are taken too, which lets the board drift on. One more pen is worth a lower
    // rating, provided that all can still leave.
    if (next >= rating || (tried.length > pens.length && next > -Infinity)) [pens, rating] = [tried, next];
  }
  for (let i = 0; i < (plan.locks ?? 0); i++) pens = withLock(pens, plan, dice);
  return pens;
}

export function makePens(plan: PenPlan, dice: Dice): PenBoard {
  let pens: Shaped[];
  // A full table may have no room for all locks.
  do pens = pack(plan, dice);
  while (pens.filter(({ locks }) => locks.length).length < (plan.locks ?? 0));
  // Solved again under the plan's own terms, as the rating merely disfavours boards that need
  // clips against the plan.
  const solution = solve(pens, Boolean(plan.clips))?.flat();
  if (!solution) throw new Error('These pens cannot all leave.');
  // No other pen has the colour of a key.
  const colours = dice.mix(tones);
  const keyed = pens.filter(({ locks }) => locks.length);
  const plain = colours.slice(keyed.length);
  let next = 0;
  // Call it once per pen: each plain pen moves `next` on, and colours repeat when they run out.
  const toneOf = (pen: Shaped) => (keyed.includes(pen) ? colours[keyed.indexOf(pen)] : plain[next++ % plain.length]);
  return {
    pens: pens.map((one) => ({ ...one.pen, tone: toneOf(one), grip: gripOf(one, pens) })),
    solution,
    guide: plan.guide,
  };
}
