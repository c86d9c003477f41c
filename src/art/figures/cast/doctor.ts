/*
 * Builds the doctor with half from the health-worker emoji.
 */
import raw from '~icons/fluent-emoji-flat/health-worker?raw';
import { half } from '../build/half';

export const doctor = /*#__PURE__*/ half('doctor', raw);
