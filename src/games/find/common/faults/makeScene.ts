/*
 * Composes a room for a topic by chance. `draft` places the targets first, while there is most
 * room, and then the things around them; `makeScene` keeps the fullest of several drafts and
 * throws if even that is too thin. A thing may find no place, so the counts are aims and not
 * promises. One `dice` is handed through all steps, so a changed order of calls changes the scene.
 */
import type { Dice } from '../../../../kits/makers/Dice';
import { Arrangement, stockOf } from '../scenes/arrange';
import { type RoomName, rooms, type Setting, themeCount } from '../scenes/rooms';
import { type Placed, type Thing, things } from '../scenes/things';
import type { NamedLevel } from './sceneLevel';
import type { Topic } from './topics';

export const settingOf = (room: RoomName, level: number, dice: Dice): Setting => ({
  room,
  theme: (2 * level) % themeCount,
  mirrored: dice.chance(0.5),
});

/** Each once before any comes again. */
export function* inTurn(list: readonly Thing[], dice: Dice, rounds: number): Generator<Thing, void> {
  for (let round = 0; round < rounds; round++) yield* dice.mix(list);
}

/** Puts things until there are enough, or none is left. */
export function fill(from: Iterable<Thing>, count: number, put: (thing: Thing) => Placed | undefined): Placed[] {
  const placed: Placed[] = [];
  for (const thing of from) {
    // Asked before `put`, so nothing is placed beyond the count, and a count of 0 or less places
    // nothing.
    if (placed.length >= count) break;
    const one = put(thing);
    // A thing without a place is passed over, and the next one gets its chance.
    if (one) placed.push(one);
  }
  return placed;
}

function draft(topic: Topic, setting: Setting, hardness: number, dice: Dice) {
  const stock = stockOf(setting.room);
  const room = new Arrangement(setting, dice, 1.16 - 0.18 * hardness);
  const fitting = (topic.foreign ? things : stock).filter(topic.fits);
  const isOfTargets = topic.flaws || topic.turned || topic.single;
  const rounds = topic.rounds ?? (topic.single ? 1 : fitting.length === 1 ? 9 : 2);
  const most = topic.single ? 3 + Math.round(2 * hardness) : dice.between(4, 5, 1) + Math.round(5 * hardness);
  // The list may run out before `most` is reached: a single fitting thing with its nine rounds
  // gives 9 targets at best, even where 10 are aimed at.
  const count = Math.min(most, fitting.length * rounds);
  const targets = fill(inTurn(fitting, dice, rounds), count, (thing) =>
    room.put(thing, {
      flaw: topic.flaws && dice.pick(topic.flaws),
      side: topic.turned ? -1 : undefined,
      astray: topic.foreign,
      apart: 130,
    }),
  );
  // In flawed, turned and single topics something other than the kind of thing marks a target, so
  // fitting things may lie among the others. Elsewhere they would be right answers that do not
  // count, and are left out.
  const clear = stock.filter((thing) => topic.clear(thing) && (isOfTargets || !topic.fits(thing)));
  const side = topic.turned ? 1 : undefined;
  const put = (thing: Thing) => room.put(thing, { side });
  // At hardness 0.5 the room aims at 31 things; with 7 targets, 24 others are wanted.
  const wanted = Math.round(23 + 15 * hardness) - targets.length;
  if (topic.single) {
    const others: Placed[] = [];
    // The others come in twos, so that only a target is alone of its kind. A pair joins the list
    // only if both halves found a place.
    for (const thing of dice.mix(clear.filter(({ id }) => targets.every(([other]) => other !== id)))) {
      if (others.length >= 16 + 12 * hardness) break;
      const pair = [put(thing), put(thing)];
      if (pair[0] && pair[1]) others.push(pair[0], pair[1]);
    }
    return { targets, others };
  }
  // Things that the topic calls near make up a fifth of the others at hardness 0 and seven tenths
  // at 1. Of 24 wanted at 0.5 that is 10.8, so `fill` stops at 11.
  const others = fill(
    inTurn(clear.filter(topic.near), dice, hardness < 0.5 ? 1 : 2),
    wanted * (0.2 + 0.5 * hardness),
    put,
  );
  const shown = (times: number) =>
    dice.mix(clear.filter(({ id }) => others.filter(([other]) => other === id).length === times));
  // `shown` counts anew at each call: first come things not yet in the room, then those there
  // once.
  for (const times of [0, 1]) others.push(...fill(shown(times), wanted - others.length, put));
  // No shelf stays empty.
  others.push(...fill([...shown(0), ...shown(1)], 6, (thing) => room.put(thing, { side, onBare: true })));
  return { targets, others };
}

/** A room in which the topic's things are to be found; `hardness` runs from 0 to 1. */
export function makeScene(topic: Topic, setting: Setting, hardness: number, dice: Dice) {
  // Furniture is no target, so a room whose furniture carries one of the topic's tags would
  // mislead.
  if (topic.tags.some((tag) => rooms[setting.room].shows.includes(tag)))
    throw new Error(`The furniture of ${setting.room} answers to ${topic.title}.`);
  const drafts = () => Array.from({ length: 6 }, () => draft(topic, setting, hardness, dice));
  // A target weighs as much as three others: 6 among 20 make 38 and beat 5 among 22 with 37.
  const worth = ({ targets, others }: ReturnType<typeof draft>) => 3 * targets.length + others.length;
  const best = () => drafts().reduce((a, b) => (worth(b) > worth(a) ? b : a));
  const isPoor = ({ targets, others }: ReturnType<typeof draft>) => targets.length < 3 || others.length < 9;
  let chosen = best();
  // With the first one that makes at most six rounds of six drafts. Each new round replaces the
  // poor one before it.
  for (let tries = 0; isPoor(chosen) && tries < 5; tries++) chosen = best();
  const { targets, others } = chosen;
  if (isPoor(chosen))
    throw new Error(`${topic.title} in ${setting.room}: ${targets.length} targets among ${others.length} things.`);
  // Harder scenes leave less time: 60 seconds at hardness 0, 50 at 0.5 and 45 at 1.
  const time = topic.single ? 90 : 60 - 5 * Math.round(3 * hardness);
  const level: NamedLevel = { title: topic.title, ...setting, time, targets, others };
  return { idea: topic.idea, ...level };
}
