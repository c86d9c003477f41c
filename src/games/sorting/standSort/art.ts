/*
 * Draws the circus look for the shared stack game: animals as acrobats that stack, drums that hold
 * them, and a tent behind. circus() gathers these into the theme that the bundle passes to
 * stackLevel. Only the tent depends on the turn; the troupe, drums and guests stay the same from
 * level to level.
 */
import frog from '~icons/fluent-emoji-flat/frog?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import monkeyFace from '~icons/fluent-emoji-flat/monkey-face?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import tigerFace from '~icons/fluent-emoji-flat/tiger-face?raw';
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import * as who from '../../../art/figures/cast';
import { beams, bunting, curtains, floor, place, sky, stripes } from '../../../kits/screen/layers';
import { holder } from '../../../kits/stackSort/looks/holders';
import { ledge } from '../common/stacks/beds';
import type { StackTheme } from '../common/stacks/level';

/**
 * An acrobat's box is 92 high, so with this step neighbours overlap by 4 and the feet of one reach
 * the hands of the one below.
 */
const pitch = 88;

/** It squats in its costume, with its arms up for the next one's feet. */
const acrobat = ([raw, costume]: readonly [string, ToneName]) =>
  drawing(`standSort acrobat ${costume}`, [-50, -46, 100, 92], () => {
    const { hi, base, lip } = tone[costume];
    // The arms are stroked twice, 14 wide and then 10, which leaves an outline of 2 on each side.
    // The face comes last to cover the top of the body.
    return [
      line('M-20 20Q-44 10-40-36M20 20Q44 10 40-36', lip, 14),
      line('M-20 18Q-43 8-40-36M20 18Q43 8 40-36', base, 10),
      disc(-39, -39, 9, white) + disc(39, -39, 9, white),
      line('M-12 30L-32 38M12 30L32 38', lip, 15),
      oval(0, 24, 27, 19, base),
      at(0, 32, area(star(5, 8, 4), hi)),
      placed(raw, 0, -10, 70),
    ].join('');
  });

/**
 * The drawing is named after the costume alone, so no two members may wear the same tone.
 */
const troupe: readonly (readonly [string, ToneName])[] = [
  [panda, 'berry'],
  [monkeyFace, 'sky'],
  [frog, 'sun'],
  [pigFace, 'leaf'],
  [tigerFace, 'teal'],
  [koala, 'orange'],
];

/** A drum in a spotlight, which reaches as high as the tower may get. */
const drum = holder(
  'drum',
  30,
  70,
  (height, colour) => {
    const { base, lip } = tone[colour];
    // Beam and lamp move up with the height while the drum stays put: for four acrobats, 352 high,
    // the beam begins at -366 and the lamp spans -380 to -362. The beam is painted first, so the
    // drum covers its lower edge.
    return [
      area(`M-26 ${-height - 14}H26L54 4H-54z`, tone.sun.hi, faded(0.3)),
      rect(-28, -height - 28, 56, 18, 9, tone.sun.base),
      rect(-48, 4, 96, 62, 8, base),
      line('M-44 14L-26 56L-9 14L9 56L26 14L44 56', white, 5),
      rect(-53, -2, 106, 16, 8, tone.sun.base),
      rect(-53, 55, 106, 15, 7, lip),
    ].join('');
  },
  112,
);

/** The tent has another look every evening. */
const evenings: readonly (readonly [curtain: ToneName, night: string, light: string, ring: string])[] = [
  ['berry', '#2A1C66', '#4A2F9A', '#F6D596'],
  ['teal', '#5A1F4F', '#A23E78', '#F3E3B5'],
  ['sun', '#7A1E3C', '#C2455A', '#F7CFA0'],
  ['grape', '#0F4A63', '#1F8C9E', '#E9DDB0'],
  ['sky', '#4A2A1C', '#A0603A', '#FBE3A6'],
];
const tent = (turn: number) => {
  // After the fifth evening the looks repeat, so turn 5 shows the berry tent again. The turn must
  // be a whole number from 0 up, or there is no entry to unpack.
  const [curtain, night, light, ring] = evenings[turn % evenings.length];
  return place(
    `tent ${curtain}`,
    sky(night, light),
    stripes(white, 0.07, 150),
    beams(-760, 0.05),
    floor(ring, tone[curtain].base),
    curtains(curtain),
    bunting,
  );
};

export const circus = (turn: number): StackTheme => ({
  items: troupe.map(acrobat),
  pitch,
  holder: drum(['berry', 'sky', 'leaf']),
  place: tent(turn),
  bed: ledge('ring', tone.sun, 0),
  guests: [who.clown, who.girl, who.man, who.boy],
  finish: 'plain',
  isShowNum: true,
  isAlive: true,
});
