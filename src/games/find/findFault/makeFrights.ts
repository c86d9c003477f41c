import type { Dice } from '../../../kits/makers/Dice';
import type { Spot } from '../../../kits/replay/solution';
import { fill, inTurn } from '../common/faults/makeScene';
import { Arrangement, stockOf } from '../common/scenes/arrange';
import type { Setting } from '../common/scenes/rooms';
import { is, mayBe, middleOf, overlap, type Placed, type Thing, things, touchBoxOf } from '../common/scenes/things';
import { type FrightLevel, noteBox } from './frights';

/** What somebody might find frightening in the dark. */
const creepy = ['insect', 'sharp', 'mouse', 'lizard', 'owl', 'tiger', 'nesting-dolls', 'candle', 'eagle'];
const isHarmless = (thing: Thing) => !creepy.some((tag) => mayBe(thing, tag));
/** Broad enough to wear a face. */
const faces =
  'solid ball teapot television radio printer wrapped-gift backpack luggage amphora toolbox bucket t-shirt top-hat mantelpiece-clock rock wood drum basket jar notebook'.split(
    ' ',
  );

/** As near to its spot as it can be without hiding any spot, and beside the other notes if there is room. */
function notePlaces(targets: readonly Placed[]): Spot[] | undefined {
  const boxes = targets.map(touchBoxOf);
  const free: Spot[] = [];
  for (let x = -205; x <= 185; x += 15)
    for (let y = -450; y <= 290; y += 10) if (!boxes.some((box) => overlap(box, noteBox([x, y])))) free.push([x, y]);
  const notes: Spot[] = [];
  for (const [bx, by] of boxes.map(middleOf)) {
    const far = ([x, y]: Spot) => Math.hypot(0.6 * (x - bx), y - by);
    const cost = (spot: Spot) => far(spot) + (notes.some((note) => overlap(noteBox(note), noteBox(spot))) ? 50 : 0);
    const [best] = [...free].sort((a, b) => cost(a) - cost(b));
    if (!best || far(best) > 170) return undefined;
    notes.push(best);
  }
  return notes;
}

/** A room at night; in the harder ones everyday things have come alive. */
export function makeFrights(day: Setting, hardness: number, dice: Dice) {
  const setting = { ...day, night: true };
  // The night sky is left to the moon and the monsters.
  const stock = stockOf(setting.room).filter((thing) => isHarmless(thing) && !thing.on.includes('air'));
  const count = 5 + Math.round(3 * hardness);
  const alive = hardness < 0.25 ? 0 : Math.round(count * 0.75 * hardness);
  for (let tries = 0; tries < 200; tries++) {
    const room = new Arrangement(setting, dice, 1.1 - 0.12 * hardness);
    const haunted = fill(dice.mix(stock.filter((thing) => faces.some((tag) => is(thing, tag)))), alive, (thing) =>
      room.put(thing, { flaw: 'haunted', apart: 130 }),
    );
    const monsters = fill(dice.mix(things.filter((thing) => is(thing, 'scary'))), count - haunted.length, (thing) =>
      room.put(thing, { astray: true, apart: 130 }),
    );
    const targets = [...monsters, ...haunted];
    const notes = notePlaces(targets);
    if (!notes) continue;
    const others = fill(inTurn(stock, dice, 2), 20 + 12 * hardness, (thing) => room.put(thing));
    const level: FrightLevel = { ...setting, time: 60, targets, others, notes };
    return { idea: haunted.length ? 'things come alive' : 'frights', ...level };
  }
  throw new Error(`No room for the notes in ${setting.room}.`);
}
