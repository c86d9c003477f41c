/*
 * Turns lists of raw pictures into item pictures of one box size, either plain or inside a sugar
 * coat. Order is kept, and the name is the group plus the index, so two lists need different
 * groups to keep their names apart.
 */
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, oval } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import type { Picture } from '../../../engine';

/** Pictures of the set as items, all of one size. */
export const items = (group: string, raws: readonly string[], size = 90): readonly Picture[] =>
  raws.map((raw, i) => drawing(`${group} ${i}`, [-50, -46, 100, 92], () => placed(raw, 0, 0, size), 4));

/** Fruit in a clear coat of sugar that takes its colour. */
export const candied = (
  group: string,
  fruits: readonly (readonly [raw: string, coat: ToneName])[],
): readonly Picture[] =>
  fruits.map(([raw, coat], i) =>
    drawing(
      `${group} ${i}`,
      [-50, -46, 100, 92],
      () => {
        // The fruit is placed smaller than a plain item, 72 against 90, so the coat shows around
        // it. The streak and dot come last, as they lie on the sugar.
        const { hi, base, lip } = tone[coat];
        return [
          oval(0, 5, 47, 41, lip),
          oval(0, 0, 47, 41, base),
          oval(0, -2, 42, 36, mix(hi, white, 0.55)),
          placed(raw, 0, -1, 72),
          line('M-37-12Q-32-27-17-34', white, 7, faded(0.95)),
          disc(-39, 1, 3.5, white, faded(0.95)),
        ].join('');
      },
      6,
    ),
  );
