import { ink, white } from '../../../art/palette';
import { disc, drawing, faded, line, oval } from '../../../art/shapes';
import { placed } from '../../../art/svg';
import type { Picture } from '../../../engine';

/** Pictures of the set as items, all of one size. */
export const items = (group: string, raws: readonly string[], size = 90): readonly Picture[] =>
  raws.map((raw, i) => drawing(`${group} ${i}`, [-50, -46, 100, 92], () => placed(raw, 0, 0, size), 4));

/** Fruit in a clear coat of sugar. */
export const candied = (group: string, raws: readonly string[]): readonly Picture[] =>
  raws.map((raw, i) =>
    drawing(
      `${group} ${i}`,
      [-50, -46, 100, 92],
      () =>
        [
          oval(0, 5, 47, 41, '#D9631E', faded(0.5)),
          oval(0, 0, 47, 41, '#FFC56B'),
          oval(0, -2, 43, 37, '#FFE2A6'),
          placed(raw, 0, -1, 74),
          line('M-37-12Q-32-27-17-34', white, 7, faded(0.9)),
          disc(-39, 1, 3.5, white, faded(0.9)),
        ].join(''),
      6,
    ),
  );

/** Someone in a queue, on a shadow. */
export const people = (group: string, raws: readonly string[]): readonly Picture[] =>
  raws.map((raw, i) =>
    drawing(
      `${group} ${i}`,
      [-50, -46, 100, 92],
      () => oval(0, 40, 34, 7, ink, faded(0.18)) + placed(raw, 0, 0, 86),
      4,
    ),
  );
