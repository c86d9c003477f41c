/*
 * Builds the joker as a toy whose head normally winks, and gives it its own animation2 motion,
 * which swaps in a sad face.
 */
import sadRaw from '~icons/fluent-emoji-flat/disappointed-face?raw';
import raw from '~icons/fluent-emoji-flat/winking-face-with-tongue?raw';
import type { Motion } from '../../../engine/figureData';
import { picture, placed } from '../../drawing/svg';
import { toy } from '../build/toy';
import { droop } from '../motions';

const sadHead = /*#__PURE__*/ picture('joker-sad-head', 96, 96, () => placed(sadRaw, 48, 48, 96));

/** Nobody laughs after a loss. */
const sulk: Motion = {
  seconds: 1.2,
  pose(t, part) {
    // The picture is set on every pose call, before droop poses the same parts.
    part('head').picture = sadHead;
    droop.pose(t, part);
  },
};

export const joker = /*#__PURE__*/ toy('joker', raw, ['#229FEA', '#0F6FB6'], { motions: { animation2: sulk } });
