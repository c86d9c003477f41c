/*
 * Makes a hand with a sleeve in a chosen colour. The colour goes into the sleeve and the names,
 * while the three hand pictures are made once and shared. Motions move the root, which carries
 * hand and sleeve together, or swap the picture of the body alone, and they count on a pose that
 * starts each call at rest with the open hand.
 */
import open from '~icons/fluent-emoji-flat/hand-with-fingers-splayed?raw';
import pinching from '~icons/fluent-emoji-flat/pinching-hand?raw';
import closed from '~icons/fluent-emoji-flat/raised-fist?raw';
import type { Motion } from '../../../engine/figureData';
import { tone } from '../../drawing/palette';
import { picture, placed } from '../../drawing/svg';
import { type CastFigure, castFigure, type Outfit } from '../build/castFigure';
import { assemble, joint } from '../build/parts';
import { along, squash, wave } from '../moves';

const look = (name: string, raw: string) => picture(`hand-${name}`, 110, 110, () => placed(raw, 55, 55, 110));
const flat = /*#__PURE__*/ look('open', open);
const fist = /*#__PURE__*/ look('closed', closed);
const pinch = /*#__PURE__*/ look('pinching', pinching);

const motions: Readonly<Record<string, Motion>> = {
  daiji: {
    seconds: 1.6,
    pose(t, part) {
      part('root').y += 4 * wave(t);
      part('root').angle += 1.5 * wave(t, 0.2);
    },
  },
  // Down onto the piece, shut round it, up again.
  fangzhi_1: {
    seconds: 0.25,
    // The hand goes down by shrinking to 0.9 at half time. The pinch appears at 0.45, about 0.11 s
    // in and just before the lowest point, so the change of picture is hidden in the movement.
    pose(t, part) {
      const size = along(t, 0, 1, 0.5, 0.9, 1, 1);
      part('root').scaleX *= size;
      part('root').scaleY *= size;
      if (t > 0.45) part('body').picture = pinch;
    },
  },
  fangzhi_2: { seconds: 0.25, pose: (_t, part) => (part('body').picture = pinch) },
  fangzhi_3: {
    seconds: 0.25,
    // Takes over the pinch that fangzhi_2 holds and lets go at 0.4, where the hand is smallest.
    // After that no picture is set, so the open hand of the rest pose shows.
    pose(t, part) {
      const size = along(t, 0, 1, 0.4, 0.92, 1, 1);
      part('root').scaleX *= size;
      part('root').scaleY *= size;
      if (t < 0.4) part('body').picture = pinch;
    },
  },
  // A slap: wide open, flat on the table, back.
  gongji: {
    seconds: 0.35,
    pose(t, part) {
      // The hand swells to 1.22 as it is raised and drops to 0.9 between 0.4 and 0.6, which is
      // only 0.07 s: that speed makes the slap.
      const size = along(t, 0, 1, 0.4, 1.22, 0.6, 0.9, 1, 1);
      part('root').scaleX *= size;
      part('root').scaleY *= size;
      part('root').angle += along(t, 0, 0, 0.4, 12, 0.6, -4, 1, 0);
    },
  },
  shengli: {
    seconds: 0.7,
    pose(t, part) {
      part('body').picture = fist;
      part('root').y += 22 * Math.abs(wave(t));
      // The squash runs from 0.05 when the wave is 0, on the ground, through 0 at one half to
      // -0.05 at 1, the top of the hop, where the fist is stretched.
      squash(part('body'), 0.05 - 0.1 * Math.abs(wave(t)));
    },
  },
  shibai: {
    seconds: 1.2,
    pose(t, part) {
      part('root').y -= along(t, 0, 0, 0.3, 16);
      // The last factor fades the shaking in from 0.3 to 0.5 and out from 0.9 to 1, so the tilt of
      // 10 is reached calmly and kept at the end.
      part('body').angle += along(t, 0, 0, 0.4, 10) + 5 * wave(t * 2) * along(t, 0.3, 0, 0.5, 1, 0.9, 1, 1, 0);
    },
  },
};

/** A player's hand that reaches in from below, its palm at (0, 0). The other side's wears another colour and is turned round. */
export function hand(more: Outfit = {}): CastFigure {
  const { base, lip, hi } = more.colour ?? tone.sky;
  const sleeve = picture(`sleeve-${base}`, 84, 330, () => {
    return `<path d="M16 22H68V330H16z" fill="${base}"/><path d="M56 22H68V330H56z" fill="${lip}" opacity=".6"/><rect x="6" y="6" width="72" height="34" rx="15" fill="${lip}"/><rect x="6" y="2" width="72" height="32" rx="15" fill="${base}"/><path d="M20 11H46" stroke="${hi}" stroke-width="6" stroke-linecap="round"/>`;
  });
  return castFigure({
    name: `hand-${base}`,
    width: 110,
    height: 110,
    parts: assemble([
      joint('root', [0, -60]),
      { name: 'body', picture: flat, left: -55, bottom: -50, at: [0, -40], parent: 'root' },
      { name: 'sleeve', picture: sleeve, left: -40, bottom: -366, at: [0, -60], parent: 'root' },
    ]),
    build: motions,
    own: more.motions,
    // The merge is shallow: what the new outfit names wins, and its motions replace the earlier
    // ones as a whole.
    again: (outfit) => hand({ ...more, ...outfit }),
  });
}
