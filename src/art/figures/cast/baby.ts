/*
 * Makes a toy with two suit colours, so without a belly.
 */
import raw from '~icons/fluent-emoji-flat/baby?raw';
import { toy } from '../build/toy';

export const baby = /*#__PURE__*/ toy('baby', raw, ['#BFE9FF', '#74D2FF']);
