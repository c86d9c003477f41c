import raw from '~icons/fluent-emoji-flat/pig?raw';
import { whole } from '../build/whole';

/** The slot lies over the pig's back. */
const slotted = /*#__PURE__*/ raw.replace(
  /<\/g>$|<\/g><\/svg>$/,
  (end) => `<rect x="13.5" y="8.2" width="7.5" height="1.9" rx=".95" fill="#76123A"/>${end}`,
);

/** A piggy bank, which eats coins with "jingbi". */
export const moneyPig = /*#__PURE__*/ whole('moneyPig', slotted, { floor: 2, top: 9, facesLeft: true });
