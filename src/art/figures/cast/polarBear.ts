/*
 * Builds the polar bear as a toy from three colours.
 */
import raw from '~icons/fluent-emoji-flat/polar-bear?raw';
import { toy } from '../build/toy';

export const polarBear = /*#__PURE__*/ toy('polarBear', raw, ['#F4F4F4', '#BFC4D4', '#FFFFFF']);
