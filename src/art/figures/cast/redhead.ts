/*
 * Builds the red-haired woman as a toy in two colours.
 */
import raw from '~icons/fluent-emoji-flat/woman-red-hair?raw';
import { toy } from '../build/toy';

export const redhead = /*#__PURE__*/ toy('redhead', raw, ['#12BFB0', '#078377']);
