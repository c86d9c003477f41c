import first from '~icons/fluent-emoji-flat/1st-place-medal?raw';
import second from '~icons/fluent-emoji-flat/2nd-place-medal?raw';
import third from '~icons/fluent-emoji-flat/3rd-place-medal?raw';
import { emoji } from '../../art/drawing/svg';
import { loader, text } from '../../gui';

const medal = (number: number, markup: string) => emoji(`medal ${number}`, markup, 72);

/** How tall a row of a ranking is. */
export const rankRowHeight = 110;
/** Where the player's own row parts from the list, from the screen's lower edge. */
export const rankFoot = 268;
/** Pages of the controller that `rankPlace` follows: the player's own row, a medal each, all others. */
export const rankPages = 5;
/** The page of the place that an item of a list shows. */
export const rankPage = (index: number): number => Math.min(index + 1, rankPages - 1);

/** The left side of a row: a medal for the first three, a number for the others and for the player. */
export const rankPlace = (controller: string) => ({
  medal: loader({
    w: 72,
    h: 72,
    left: 22,
    top: 16,
    on: { [controller]: [1, 2, 3] },
    when: {
      [controller]: { 1: { icon: medal(1, first) }, 2: { icon: medal(2, second) }, 3: { icon: medal(3, third) } },
    },
  }),
  rank: text('', { left: 12, w: 92, top: 0, h: 104, size: 44, on: { [controller]: [0, 4] } }),
});
