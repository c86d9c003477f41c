/*
 * Builds the policeman with half from the police-officer emoji.
 */
import raw from '~icons/fluent-emoji-flat/police-officer?raw';
import { half } from '../build/half';

export const policeman = /*#__PURE__*/ half('policeman', raw);
