import type { Dice } from '../../../kits/makers/Dice';
import { dealStacks } from '../../../kits/makers/stackSort';
import { cupSlots } from '../../../kits/pouring/cups';
import { isFinished, type Stacks } from '../../../kits/stackSort/model';

/** What a stage's cups hold at first, without the empty ones. Some kinds of deals fail now and then. */
type Deal = (colours: readonly number[], dice: Dice) => Stacks | undefined;

const mixed: Deal = (colours, { random }) => dealStacks(colours, cupSlots, 0, random);
/** The first colour fills so many cups that `cups` are full in all. */
const flood =
  (cups: number): Deal =>
  (colours, dice) =>
    mixed([...Array<number>(cups - 1).fill(colours[0]), ...colours], dice);
/** Four cups for every four colours, layered as `depths` say. */
const layered =
  (...depths: string[]): Deal =>
  (colours) =>
    colours.flatMap((_, i) =>
      i % cupSlots ? [] : depths.map((cup) => [...cup].map((depth) => colours[i + Number(depth)])),
    );

/** The kinds of deals, each with what it asks of the player. */
export const deals = {
  mixed: { idea: 'park colours in the empty cups', deal: mixed },
  /** Two cups more than colours, and a gap in each. */
  gaps: {
    idea: 'no cup is empty: the room lies on top of the others',
    deal(colours, dice) {
      const items = dice.mix(colours.flatMap((colour) => Array<number>(cupSlots).fill(colour)));
      const cups = colours.length + 2;
      const fills = Array.from({ length: cups }, (_, i) => Math.floor((items.length + i) / cups));
      const stacks = fills.map((fill) => items.splice(0, fill));
      return stacks.some(({ length }) => length === cupSlots) ? undefined : stacks;
    },
  },
  layers: { idea: 'all cups are alike: gather layer by layer', deal: layered('0123', '0123', '0123', '0123') },
  flood2: { idea: 'one colour fills two cups', deal: flood(2) },
  flood3: { idea: 'one colour fills three cups', deal: flood(3) },
  pairs: {
    idea: 'colours come in twos: one empty cup is enough',
    deal(colours, dice) {
      const halves = dice.mix([...colours, ...colours]);
      const stacks = colours.map((_, i) => [halves[2 * i], halves[2 * i], halves[2 * i + 1], halves[2 * i + 1]]);
      return stacks.some((stack) => isFinished(stack, cupSlots)) ? undefined : stacks;
    },
  },
  turns: { idea: 'two colours take turns in each cup', deal: layered('0101', '1010', '2323', '3232') },
  upended: { idea: 'every second cup is layered upside down', deal: layered('0123', '3210', '0123', '3210') },
  stairs: { idea: 'each cup begins one colour later', deal: layered('0123', '1230', '2301', '3012') },
  /** Each cup lacks one layer, which lies on the next. */
  lids: {
    idea: 'each lid belongs into the next cup',
    deal: (colours) => colours.map((colour, i) => [colour, colour, colour, colours[(i + 1) % colours.length]]),
  },
  sunk: {
    idea: 'one colour lies at the bottom of four cups',
    deal([sunk, ...colours], dice) {
      const rest = dice.mix(colours.flatMap((colour) => Array<number>(cupSlots).fill(colour)));
      return Array.from({ length: colours.length + 1 }, (_, i) =>
        i < cupSlots ? [sunk, ...rest.splice(0, cupSlots - 1)] : rest.splice(0, cupSlots),
      );
    },
  },
} satisfies Record<string, { idea: string; deal: Deal }>;
