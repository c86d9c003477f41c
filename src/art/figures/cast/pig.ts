/*
 * Builds the pig from its face emoji; wholePig uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/pig-face?raw';
import { toy } from '../build/toy';

export const pig = /*#__PURE__*/ toy('pig', raw, ['#FF8687', '#E8636B', '#FFC0B5']);
