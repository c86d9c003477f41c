/*
 * Builds the sheep as a toy; its face comes from a local module, not the icon set.
 */
import { toy } from '../build/toy';
import { sheepFace as raw } from '../sheepFace';

export const sheep = /*#__PURE__*/ toy('sheep', raw, ['#F3EEF8', '#CDC4D6', '#FFFFFF']);
