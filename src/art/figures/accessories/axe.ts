/*
 * A mirrored axe whose middle sits 14 above the hand's.
 */
import raw from '~icons/fluent-emoji-flat/axe?raw';
import type { Accessory } from '../build/castFigure';

export const axe: Accessory = { name: 'axe', raw, on: 'hand', size: 48, x: 4, y: 14, mirrored: true };
