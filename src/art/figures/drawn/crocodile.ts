/*
 * Builds a crocodile from two drawings: a lower part, and an upper jaw that turns about its hinge
 * at (-134, 70). The jaw is drawn shut, and each motion adds its own opening to that one angle. A
 * name that is not listed falls back to the wide-open idle.
 */
import type { FigureData, Motion } from '../../../engine/figureData';
import { tone, white } from '../../drawing/palette';
import { assemble, drawn, joint, marks } from '../build/parts';
import { star } from '../marks';
import { along, circling, squash, wave } from '../moves';

/**
 * Teeth are 20 wide and 30 apart, so six from -40 end at 130 with gaps of 10. In SVG y grows
 * downwards, hence -20 for a tooth that points up.
 */
const teeth = (from: number, count: number, y: number, up: boolean) =>
  Array.from({ length: count }, (_, i) => {
    const x = from + i * 30;
    return `<path d="M${x} ${y}l10 ${up ? -20 : 20}l10 ${up ? 20 : -20}z" fill="${white}" stroke="${white}" stroke-width="5" stroke-linejoin="round"/>`;
  }).join('');

const lower = () =>
  `<path d="M-130-70H120Q152-66 150-38Q146 0 96 0H-120Q-160-4-160-40z" fill="${tone.leaf.lip}"/><path d="M-130-74H120Q152-70 150-44Q144-10 96-10H-120Q-156-14-156-44z" fill="${tone.leaf.base}"/><path d="M-104-76H122Q134-74 136-64Q60-48-104-56z" fill="#C22750"/>${teeth(-40, 6, -66, true)}<path d="M-110-26H70" stroke="${tone.leaf.hi}" stroke-width="12" stroke-linecap="round" opacity=".7"/>`;
/**
 * The teeth come first, so that the jaw painted after them covers their roots at y = -70.
 */
const upper = () =>
  `${teeth(-34, 6, -70, false)}<path d="M-150-62Q-160-140-104-146Q-74-146-60-120Q20-114 96-112Q146-112 146-86Q146-66 118-66H-130z" fill="${tone.leaf.lip}"/><path d="M-150-68Q-158-144-104-150Q-74-150-60-124Q20-118 96-118Q144-118 146-92Q140-76 118-76H-130z" fill="${tone.leaf.base}"/><path d="M-34-106Q40-104 84-103" fill="none" stroke="${tone.leaf.hi}" stroke-width="10" stroke-linecap="round"/><circle cx="118" cy="-103" r="6" fill="${tone.leaf.lip}"/><circle cx="-104" cy="-124" r="25" fill="${white}"/><circle cx="-97" cy="-124" r="13" fill="#1C1C1C"/><circle cx="-92" cy="-129" r="4.5" fill="${white}"/>`.replace(
    '4.5',
    '4.5',
  );

const gape = 34;
const motions: Readonly<Record<string, Motion>> = {
  daiji: {
    seconds: 1.6,
    pose(t, part) {
      // Adding works only on a pose that starts from rest at each call; otherwise the gape would
      // pile up.
      part('jaw').angle += gape + 4 * wave(t);
      squash(part('body'), 0.02 * wave(t, 0.2));
    },
  },
  chi: {
    seconds: 0.4,
    pose(t, part) {
      // Starts and ends at gape, so the bite joins the idle without a jump. The first snap is shut
      // at 0.25, which is 0.1 s in; the second opens only to 16.
      part('jaw').angle += along(t, 0, gape, 0.25, 0, 0.5, 16, 0.7, 0, 1, gape);
    },
  },
  shengli: {
    seconds: 0.7,
    pose(t, part) {
      part('jaw').angle += along(t, 0, 0, 0.25, 26, 0.5, 0, 0.75, 26, 1, 0);
      // The absolute value turns both halves of the wave into hops, so the body does not sink
      // below its resting place.
      part('root').y += 16 * Math.abs(wave(t));
      part('root').angle += 3 * wave(t);
    },
  },
  shibai: {
    seconds: 1.2,
    pose(t, part) {
      part('jaw').angle += 5 + 2 * wave(t);
      part('root').angle += 2 * wave(t);
      squash(part('root'), 0.08);
      circling(part, t, star, -100, 0);
    },
  },
};

const build = (): FigureData => ({
  name: 'crocodile',
  width: 320,
  height: 240,
  parts: assemble([
    joint('root', [0, 0]),
    drawn('body', 'crocodile-lower', [-164, -2, 320, 96], [0, 0], lower, 'root'),
    drawn('jaw', 'crocodile-upper', [-164, 44, 316, 112], [-134, 70], upper, 'root'),
    ...marks(160),
  ]),
  names: Object.keys(motions),
  motion: (name) => motions[name] ?? motions.daiji,
});

/** Lies with its mouth wide open for what falls: the gap begins at the left, above (0, 70). */
export const crocodile = /*#__PURE__*/ build();
