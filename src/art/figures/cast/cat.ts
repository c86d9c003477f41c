/*
 * Builds the cat from its face emoji; wholeCat uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/cat-face?raw';
import { toy } from '../build/toy';

export const cat = /*#__PURE__*/ toy('cat', raw, ['#FFB02E', '#F08A1C', '#FFE3A8']);
