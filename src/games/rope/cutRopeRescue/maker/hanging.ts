import { ease } from '../../../../engine';
import type { Dice } from '../../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../../kits/makers/trial';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import {
  exitX,
  gate,
  groundY,
  type Hanger,
  type HangingBoard,
  type PlaceName,
  type Role,
  speeds,
  stature,
} from '../things';
import { trialOf } from './trials';

const standY = groundY + stature.height / 2;
const fallOf = ([, , y]: Hanger) => (y - standY) / speeds.drop;

/** A stroke that crosses the ropes in that order and goes round the others above the beam, and when it cuts each. */
function strokeOf(pieces: readonly Hanger[], order: readonly number[]) {
  const [low, high, aside] = [350, 490, 62];
  const way: Spot[] = [];
  const cuts: number[] = [];
  let length = 0;
  const go = (x: number, y: number) => {
    const [lastX, lastY] = way.at(-1) ?? [x, y];
    length += Math.hypot(x - lastX, y - lastY);
    way.push([x, y]);
  };
  for (const [i, index] of order.entries()) {
    const [, x] = pieces[index];
    const from = way.at(-1)?.[0] ?? x + (order[1] > index ? -aside : aside);
    const side = Math.sign(x - from);
    if (order.slice(i + 1).some((other) => (pieces[other][1] - from) * (pieces[other][1] - x) < 0)) {
      go(from, high);
      go(x - side * aside, high);
    }
    go(x - side * aside, low);
    cuts[index] = (length + aside) / speeds.knife;
    go(x + side * aside, low);
  }
  return { way, cuts };
}

/** Whether all get out when their ropes are cut at these times; their bodies are taken larger by `room`. */
function allEscape(pieces: readonly Hanger[], cuts: readonly number[], room: number): boolean {
  const isWaiting = ([role, x]: Hanger, i: number) =>
    role !== 'prey' &&
    pieces.some(([other, at], j) => other === 'prey' && at > x && cuts[j] > cuts[i] + fallOf(pieces[i]));
  if (pieces.some(isWaiting)) return false;
  for (let t = 0; t < 8; t += 0.05) {
    const now = pieces.map((piece, i) => {
      const [role, x, y] = piece;
      const since = Math.max(0, t - cuts[i]);
      const run = Math.max(0, since - fallOf(piece)) * (role === 'prey' ? speeds.prey : speeds.attacker);
      return { role, x: x + run, y: y + (standY - y) * ease.smooth(Math.min(1, since / fallOf(piece))) };
    });
    const here = now.filter(({ x }) => x < exitX + room);
    const meet = (a: (typeof now)[0], b: typeof a) =>
      a.role !== b.role && Math.abs(a.x - b.x) < stature.width + room && Math.abs(a.y - b.y) < stature.height + room;
    if (here.some((a) => here.some((b) => meet(a, b)))) return false;
  }
  return true;
}

/** An attacker that goes to wait under a prey must find it there, or it would wait for ever. */
const leavesNobodyWaiting = (pieces: readonly Hanger[]) =>
  pieces.every(
    ([role, x]) =>
      role === 'prey' ||
      pieces.every((prey) => prey[0] !== 'prey' || (prey[1] - x - stature.width) / speeds.attacker < fallOf(prey)),
  );

const ordersOf = (items: readonly number[]): number[][] =>
  items.length < 2
    ? [[...items]]
    : items.flatMap((item) => ordersOf(items.filter((other) => other !== item)).map((rest) => [item, ...rest]));

/** `sweeps`: how many of the two straight strokes win. */
export function makeHanging(dice: Dice, place: PlaceName, roles: readonly Role[], sweeps: number, gated?: boolean) {
  const [left, right] = [-280, gated ? 130 : 190];
  const all = [...roles.keys()];
  for (let tries = 0; tries < 40000; tries++) {
    const pitch = Math.min(dice.between(140, 220), (right - left) / (roles.length - 1));
    const first = dice.between(left, right - pitch * (roles.length - 1));
    const pieces = dice
      .mix(roles)
      .map((role, i): Hanger => [role, Math.round(first + i * pitch), dice.between(-220, 220)]);
    if (!leavesNobodyWaiting(pieces)) continue;
    const wins = (order: number[], room: number, pace = 1) =>
      allEscape(
        pieces,
        strokeOf(pieces, order).cuts.map((time) => time * pace),
        room,
      );
    if ([all, all.toReversed()].filter((order) => wins(order, -6)).length !== sweeps) continue;
    // Nobody draws just this stroke: a shorter and a longer one must do too.
    const order = ordersOf(all).find((one) => [0.85, 1, 1.35].every((pace) => wins(one, 12, pace)));
    if (!order) continue;
    const board: HangingBoard = { kind: 'hanging', place, pieces, gated, order };
    const drag = strokeOf(pieces, order).way;
    // With a gate, the finger is lifted a little after the spikes have come out again.
    const after = (late: number): Solution => [{ wait: gate.out + gate.in - 1.5 + late }, { drag, for: 1.5 }];
    if (gated && [0.1, 0.9].some((late) => !tryLevel(trialOf(board, after(late))).win)) continue;
    const solution = gated ? after(0.5) : [{ drag }];
    if (isSteady(trialOf(board, solution))) return { ...board, solution };
  }
  throw new Error(`No hanging board for ${roles}.`);
}
