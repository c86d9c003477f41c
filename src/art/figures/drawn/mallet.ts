/*
 * Builds a mallet from one picture that swings about the end of its handle, together with marks
 * for the blow. It lists no names, yet answers to all: "daiji" keeps it still, and every other
 * name strikes.
 */
import type { FigureData } from '../../../engine/figureData';
import { material, tone } from '../../drawing/palette';
import { picture } from '../../drawing/svg';
import { assemble, joint, marks } from '../build/parts';
import { hammerBlow, still } from '../motions';

const look = /*#__PURE__*/ picture('mallet', 150, 190, () => {
  const { base, hi, lip } = tone.berry;
  const { wood, woodHi, woodLip } = material;
  return `<rect x="64" y="70" width="24" height="118" rx="11" fill="${woodLip}"/><rect x="64" y="70" width="18" height="116" rx="9" fill="${wood}"/><path d="M70 104V160" stroke="${woodHi}" stroke-width="5" stroke-linecap="round"/><rect x="4" y="12" width="142" height="76" rx="24" fill="${lip}"/><rect x="4" y="4" width="142" height="74" rx="24" fill="${base}"/><path d="M34 5V77M116 5V77" stroke="${tone.sun.base}" stroke-width="12"/><path d="M50 20H84" stroke="${hi}" stroke-width="9" stroke-linecap="round"/>`;
});

/**
 * The joint must sit on the handle's end. In the picture that is x = 140 - 64 = 76, the middle of
 * the handle, and 2 above the lower edge, where the handle stops at 188 of 190.
 */
const build = (): FigureData => ({
  name: 'mallet',
  width: 150,
  height: 190,
  parts: assemble([
    joint('root', [140, -10]),
    { name: 'body', picture: look, left: 64, bottom: -12, at: [140, -10], parent: 'root' },
    ...marks(60),
  ]),
  names: [],
  motion: (name) => (name === 'daiji' ? still : hammerBlow),
});

/** Strikes what lies at (0, 0): the blow falls with the event of its motion. */
export const mallet = /*#__PURE__*/ build();
