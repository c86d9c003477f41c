/*
 * Pictures for the table: the lock in the eighth slot, which the stage hides once that slot opens,
 * a cup of tea for decoration, and a faint mat with a dashed edge, wide enough for three tiles set
 * 120 apart.
 */
import locked from '~icons/fluent-emoji-flat/locked?raw';
import teacup from '~icons/fluent-emoji-flat/teacup-without-handle?raw';
import { ink, white } from '../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';

export const lock = emoji('majhongElimination lock', locked, 56);
export const tea = emoji('majhongElimination tea', teacup, 112);

/** Where tiles wait that were moved out of the bar. */
export const mat = drawing('majhongElimination mat', [0, 0, 372, 222], () =>
  [
    rect(0, 0, 372, 222, 30, ink, faded(0.16)),
    rect(10, 10, 352, 202, 22, 'none', `stroke="${white}" stroke-width="3" stroke-dasharray="12 10" ${faded(0.3)}`),
  ].join(''),
);
