/*
 * Builds the blond person as a toy in two colours.
 */
import raw from '~icons/fluent-emoji-flat/person-blonde-hair?raw';
import { toy } from '../build/toy';

export const blond = /*#__PURE__*/ toy('blond', raw, ['#F94C6E', '#C22750']);
