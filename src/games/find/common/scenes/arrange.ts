import type { Rect } from '../../../../engine';
import type { Dice } from '../../../../kits/makers/Dice';
import type { Ledge } from './furniture';
import { ledgesOf, type RoomName, rooms, type Setting } from './rooms';
import { type Bearer, boxOf, type Flaw, is, overlap, type Placed, type Thing, things, touchBoxOf } from './things';

/** What belongs in a room and finds a place there. */
export function stockOf(room: RoomName): Thing[] {
  const ledges = ledgesOf({ room, theme: 0 });
  return things.filter(
    (thing) => rooms[room].stock.some((tag) => is(thing, tag)) && ledges.some((ledge) => bears(ledge, thing)),
  );
}

/** A thing shrinks a little to fit under the next shelf, but never below what an eye can tell. */
const smallest = (thing: Thing) => Math.max(0.84, 72 / Math.max(thing.width, thing.height));

/** Shoes leave the floor only for a place that is meant for them. */
const belongs = (thing: Thing, kind: Bearer, takes?: readonly string[]) =>
  takes ? takes.some((tag) => is(thing, tag)) : kind !== 'top' || !is(thing, 'shoe');

const bears = ({ kind, room, left, right, takes }: Ledge, thing: Thing, anywhere = false) =>
  thing.on.includes(kind) &&
  thing.height * smallest(thing) <= room &&
  thing.width <= right - left &&
  (anywhere || belongs(thing, kind, takes));

export interface Wish {
  flaw?: Flaw;
  /** 1 as the set draws it, −1 mirrored; else by chance. */
  side?: 1 | -1;
  /** It may stand where it does not belong. */
  astray?: boolean;
  /** Keeps this far from everything else that asked for distance. */
  apart?: number;
  /** Only where nothing stands yet. */
  onBare?: boolean;
}

/** Puts things into a room one by one, so that each stands on something and none covers another. For makers. */
export class Arrangement {
  private readonly ledges: Ledge[];
  private readonly taken: { placed: Placed; box: Rect; ledge: Ledge; apart?: number }[] = [];

  constructor(
    setting: Setting,
    private readonly dice: Dice,
    /** The scale of things where there is room. */
    private readonly scale = 1,
  ) {
    this.ledges = ledgesOf(setting);
  }

  /** Answers nothing where no place is left. */
  put(thing: Thing, { flaw, side, astray, apart, onBare }: Wish = {}): Placed | undefined {
    const { dice } = this;
    const mirror = side ?? (is(thing, 'sided') && dice.chance(0.5) ? -1 : 1);
    const load = (ledge: Ledge) => this.taken.filter((one) => one.ledge === ledge).length / (ledge.right - ledge.left);
    // The emptiest first, so that no shelf stays bare while another is crammed.
    const ledges = dice.mix(this.ledges.filter((ledge) => bears(ledge, thing, astray) && !(onBare && load(ledge))));
    for (const ledge of ledges.sort((a, b) => load(a) - load(b))) {
      const fitting = Math.min(this.scale, ledge.room / thing.height, (ledge.right - ledge.left) / thing.width);
      const scale = Math.ceil(Math.max(smallest(thing), fitting) * 100) / 100;
      const y = this.heightOn(ledge, thing.height * scale);
      const half = Math.ceil((thing.width * scale) / 2);
      const free: Placed[] = [];
      for (let x = Math.ceil(ledge.left) + half; x <= ledge.right - half; x += 4) {
        const placed: Placed = [thing.id, x, y, mirror * scale, ledge.kind];
        if (this.isFree(placed, apart)) free.push(placed);
      }
      if (!free.length) continue;
      // Near the end of a gap: in its middle a thing would take the room of two.
      const ends = free.filter(([, x], i) => free[i - 3]?.[1] !== x - 12 || free[i + 3]?.[1] !== x + 12);
      const [id, x, , size, on] = dice.pick(dice.chance(0.75) ? ends : free);
      const placed: Placed = flaw ? [id, x, y, size, on, flaw] : [id, x, y, size, on];
      this.taken.push({ placed, box: roomFor(placed), ledge, apart });
      return placed;
    }
    return undefined;
  }

  private heightOn({ kind, y, room }: Ledge, height: number): number {
    if (kind === 'hook') return Math.round(y - height);
    const slack = Math.max(0, room - height);
    const lift = kind === 'air' || kind === 'deep' ? slack : kind === 'floor' ? Math.min(slack, 14) : 0;
    return Math.round(y + lift * this.dice.random());
  }

  private isFree(placed: Placed, apart?: number): boolean {
    const box = roomFor(placed);
    const isNear = ([, x, y]: Placed) => Math.hypot(x - placed[1], y - placed[2]) < (apart ?? 0);
    return this.taken.every((other) => !overlap(other.box, box) && !(other.apart && isNear(other.placed)));
  }
}

/** Its touch area, and some air beside its picture. */
function roomFor(placed: Placed): Rect {
  const touch = touchBoxOf(placed);
  const width = Math.max(touch.width, boxOf(placed).width + 8);
  return { ...touch, x: placed[1] - width / 2, width };
}
