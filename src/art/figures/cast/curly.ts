/*
 * Builds the curly-haired woman as a toy in two colours.
 */
import raw from '~icons/fluent-emoji-flat/woman-curly-hair?raw';
import { toy } from '../build/toy';

export const curly = /*#__PURE__*/ toy('curly', raw, ['#4153BE', '#28378A']);
