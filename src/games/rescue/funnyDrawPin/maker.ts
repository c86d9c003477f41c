/*
 * Turns the hand-written plans of `course` into levels and proves each by playing it. The order of
 * a plan becomes timed drags; the level must be won by its solution and lost by its trap, or
 * making stops with an error. Plans and prefab ids are paired by position, so the table needs a
 * plan for every id.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { FunnyDrawPinLevelConfigJson } from './FunnyDrawPinLevelConfig.json';
import { funnyDrawPinLevel } from './level';
import { type PinLevel, plumbingOf, slide } from './plumbing';

/** `order` names the pins that are slid, by row and column; `trap` is the order that tempts and fails. */
type Plan = readonly [idea: string, rows: string, order: string, trap: string];

// biome-ignore format: a table
const course: readonly Plan[] = [
  ['pull', 'W.L \\./ .o. .F.', '00 21', '02 21'],
  ['trapdoor', 'VW. .>. \\.. .F.', '11 01', '01'],
  ['shark', '.LV .o. .>. .FS', '01 11', '21 01 11'],
  ['drain first', '.W. .L. .<. .F.', '11 21 01', '21 01 11'],
  ['push in', 'W.L }.{ .o. .F.', '10 00 21', '00'],
  ['make lava', '.WV .l. .<. .SF', '01 21 11', '01 11'],
  ['make lava, push in', 'V.W ..l ..{ FS.', '22 02 12', '02 12'],
  ['two trapdoors', 'W.V }.. .>. .FS', '10 21 00', '10 00'],
  ['in and out again', '.LV .V. .{. .SF', '21 11 21 01', '01 11'],
  ['out and in again', 'V.W \\.V ..< SF.', '22 12 22 02', '22 12 02'],
];

/** A flask takes this long to run dry. */
const emptying = 3.5;

function movesOf(rows: readonly string[], order: string): Move[] {
  const { pins } = plumbingOf(rows);
  const moved = new Set<string>();
  const moves = order.split(' ').flatMap((name): Move[] => {
    const pin = pins.get(name)!;
    // The first slide of a pin starts from its state in the level, the second from the opposite
    // one. In "21 11 21 01" pin 21 is pulled, then pushed home. The set cannot tell a third slide
    // from a second, so an order names a pin twice at most.
    const isOut = pin.isOut !== moved.has(name);
    moved.add(name);
    // Pins of flasks lie level, at 0 or 180 degrees, and get the time to run dry; the slanted ones
    // of trapdoors, at 30 or 150, need only a moment.
    return [slide(pin, isOut), { wait: pin.angle % 180 ? 0.2 : emptying }];
  });
  // The flasks fill during the first wait. The last one is cut, as no move follows it.
  return [{ wait: 1.5 }, ...moves.slice(0, -1)];
}

function makeOne([idea, signs, order, trap]: Plan, index: number): PinLevel {
  const rows = signs.split(' ');
  const solution = movesOf(rows, order);
  // The first entry of a solution is the wait, so the hand shows the second, the first drag.
  const guide = idea === 'pull' || idea === 'push in' ? (solution[1] as ReturnType<typeof slide>).drag : undefined;
  const level = { idea, rows, place: index % 3, guide, solution };
  const trial = {
    kind: GameTypeDef.FunnyDrawPin,
    folder: 'funnyDrawPin',
    level: () => funnyDrawPinLevel(level),
    seconds: 10,
  };
  const steady = isSteady({ ...trial, solution }, 10, 4);
  const trapped = tryLevel({ ...trial, solution: movesOf(rows, trap) }).win;
  if (!steady) throw new Error(`Level ${index + 1} is not won by its solution.`);
  // An undecided run gives undefined and is refused as well: the trap has to lose outright.
  if (trapped !== false) throw new Error(`The wrong order does not lose level ${index + 1}.`);
  return level;
}

export const make = () =>
  Object.fromEntries(FunnyDrawPinLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeOne(course[i], i)]));
