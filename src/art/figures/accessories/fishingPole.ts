/*
 * A mirrored fishing pole, its middle up and right of the hand.
 */
import raw from '~icons/fluent-emoji-flat/fishing-pole?raw';
import type { Accessory } from '../build/castFigure';

export const fishingPole: Accessory = { name: 'fishingPole', raw, on: 'hand', size: 60, x: 14, y: 18, mirrored: true };
