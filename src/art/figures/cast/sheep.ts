import { sheepFace as raw } from '../sheepFace';
import { toy } from '../toy';

export const sheep = /*#__PURE__*/ toy('sheep', raw, ['#F3EEF8', '#CDC4D6', '#FFFFFF']);
