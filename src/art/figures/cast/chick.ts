/*
 * Builds the front-facing chick whole, with its main colour given explicitly.
 */
import raw from '~icons/fluent-emoji-flat/front-facing-baby-chick?raw';
import { whole } from '../build/whole';

export const chick = /*#__PURE__*/ whole('chick', raw, { floor: 2, top: 5, main: '#fcd53f' });
