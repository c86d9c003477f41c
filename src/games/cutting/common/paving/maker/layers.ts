import type { Dice } from '../../../../../kits/makers/Dice';
import type { Corner } from '../look';
import { beside, checked, type Draft, groundAt, layPits, type Wish } from './drafts';

/** A ball that meets an edge is thrown up: so the way steps down this far onto a plug, and again off it. */
export const step = 11;

export const box = (x0: number, y0: number, x1: number, y1: number): Corner[] => [
  [x0, y0],
  [x0, y1],
  [x1, y1],
  [x1, y0],
];

/** A gap too deep for either ground: a slab goes in first, and the second cut makes up the rest. */
export function layers(wish: Wish, dice: Dice): Draft | undefined {
  const [x0, width] = [dice.between(-150, -110), dice.between(170, 250)];
  const [x1, rise] = [x0 + width, Math.round(wish.slope * width)];
  const left = groundAt(rise, dice) - 20;
  const [thick, rest] = [dice.between(64, 96, 4), dice.between(44, 108, 8)];
  const low = Math.min(left, left + rise) - thick - rest;
  const floor: Corner[] = [
    [x0, low],
    [x1, low],
  ];
  const under = Math.max(left, left + rise) + 150;
  const above = under + thick + 90;
  const lift = above - low - thick;
  const tall = rest + Math.abs(rise) + dice.between(40, 140);
  const more = dice.between(70, 150);
  const on = (x: number): Corner => [x, Math.round(left + lift + wish.slope * (x - x0))];
  const draft: Draft = {
    ...layPits([{ a: [x0, left + step], b: [x1, left + rise - step], floor, under: floor }], wish),
    soils: [
      { outline: box(x0 - more, under, x1 - 6, under + thick), bolt: [x0 - more + 40, under + thick / 2] },
      { outline: box(x0 + 3, above, x1 - 3, above + tall) },
    ],
    cuts: [
      [
        [x0 + 18, under + thick + beside],
        [x0 + 18, under - beside],
      ],
      [on(x0 - beside), on(x1 + beside)],
    ],
  };
  return checked(draft, [box(x0 + 18, 0, x1 - 6, thick), [[x0 + 3, above], on(x0 + 3), on(x1 - 3), [x1 - 3, above]]]);
}
