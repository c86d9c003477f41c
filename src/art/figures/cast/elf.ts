/*
 * Builds the elf with half from the man-elf emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-elf?raw';
import { half } from '../build/half';

export const elf = /*#__PURE__*/ half('elf', raw);
