/*
 * Builds the horse as a mirrored toy; wholeHorse uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/horse-face?raw';
import { toy } from '../build/toy';

export const horse = /*#__PURE__*/ toy('horse', raw, ['#A56953', '#6D4534', '#C98D70'], { mirrored: true });
