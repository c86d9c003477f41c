/*
 * Draws a cannon from inline SVG instead of an emoji and assembles it as a cast figure. The
 * wheels, barrel and muzzle flash hang from one root joint, while the shadow is given no parent.
 * Only the barrel takes the outfit's colour.
 */
import { ink, material, tone } from '../../drawing/palette';
import { picture } from '../../drawing/svg';
import { type CastFigure, castFigure, type Outfit } from '../build/castFigure';
import { assemble, drawn, joint, marks } from '../build/parts';
import { muzzle } from '../marks';
import { recoil, still } from '../motions';
import { lasting } from '../moves';

const wheel = /*#__PURE__*/ picture('cannon-wheel', 64, 24, () => {
  const { wood, woodHi, woodLip } = material;
  return `<rect y="2" width="64" height="22" rx="10" fill="${woodLip}"/><rect width="64" height="19" rx="9.5" fill="${wood}"/><path d="M14 6H44" stroke="${woodHi}" stroke-width="5" stroke-linecap="round"/>`.replace(
    '9.5',
    '9.5',
  );
});

/** Seen from above, pointing right: it turns about (0, 0) and its muzzle is at (84, 0). */
export function cannon(more: Outfit = {}): CastFigure {
  const { base, hi, lip } = more.colour ?? tone.sky;
  // The lip colour goes down first and the base colour covers all but its lower edge: the tube's
  // lip ends at y 26 and its base at 18, leaving an 8-unit rim.
  const barrel = () =>
    `<path d="M-34-26H46V26H-34a26 26 0 0 1 0-52z" fill="${lip}"/><path d="M-34-26H46V18H-34a22 22 0 0 1 0-44z" fill="${base}"/><rect x="40" y="-33" width="44" height="66" rx="14" fill="${lip}"/><rect x="40" y="-33" width="44" height="59" rx="14" fill="${base}"/><rect x="-12" y="-28" width="14" height="56" rx="5" fill="${lip}"/><path d="M-32-14H30M52-20H68" stroke="${hi}" stroke-width="8" stroke-linecap="round"/><path d="M80-14Q88 0 80 16z" fill="${ink}"/>`;
  // A wheel's joint is the centre of its 64 by 24 picture: -38 + 32 = -6 and 26 + 12 = 38.
  return castFigure({
    name: `cannon-${base}`,
    width: 170,
    height: 100,
    parts: assemble([
      drawn('shadow', 'cannon-shadow', [-66, -60, 156, 110], [0, 0], () => {
        return `<rect x="-60" y="-26" width="144" height="66" rx="28" fill="${ink}" opacity=".18"/>`;
      }),
      joint('root', [0, 0]),
      { name: 'wheelL', picture: wheel, left: -38, bottom: 26, at: [-6, 38], parent: 'root' },
      { name: 'wheelR', picture: wheel, left: -38, bottom: -50, at: [-6, -38], parent: 'root' },
      drawn('barrel', `cannon-barrel-${base}`, [-64, -36, 154, 72], [-20, 0], barrel, 'root'),
      { name: 'flash', picture: muzzle, left: 76, bottom: -24, at: [92, 0], parent: 'root', hidden: true },
      ...marks(40),
    ]),
    build: { daiji: still, putong_kaipao: recoil, sheji: lasting(0.25, recoil) },
    own: more.motions,
    // Fields in the new outfit override the earlier ones, and those it leaves out are kept.
    again: (outfit) => cannon({ ...more, ...outfit }),
  });
}
