/*
 * Draws the scenery and the cowboy for the lasso game as SVG markup, from hay and ranch to pen and
 * figure. Small helpers such as the bale and the rail return markup round their own origin, and
 * the picture functions shift, scale and stack it. In markup y grows downwards and later pieces
 * cover earlier ones, so the order of each list is the order of depth. The cowboy is put together
 * from separate arm, body and head pictures, which his motions turn and shift by name.
 */
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, fall, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { wave } from '../../../art/figures/moves';
import { grounds } from '../../../art/scenery/seasons';
import type { FigureData, Motion, Point } from '../../../engine';
import type { Herd } from './herd';

const skies = {
  meadow: ['#5FC3F7', '#D9F4FF'],
  autumn: ['#FF9F80', '#FFE9B8'],
  beach: ['#3FBCE8', '#E0FAF4'],
  snow: ['#8FB8E8', '#EAF4FF'],
  dusk: ['#2E2470', '#F2A0B8'],
} as const;

const barn = () =>
  [
    rect(78, -128, 54, 128, 0, material.metal),
    area('M74-126a31 31 0 0 1 62 0z', tone.sky.lip),
    area('M-84 0v-80l26-44l58-26l58 26l26 44v80z', tone.berry.lip),
    line('M-92-74l32-52l60-27l60 27l32 52', white, 12),
    line('M-34-3v-62h68v62zl68-62m-68 0l68 62', white, 6),
    disc(0, -104, 15, tone.sun.hi, `stroke="${white}" stroke-width="6"`),
  ].join('');
/**
 * The origin is at the middle of the foot, so a caller gives the spot where the bale stands and
 * scaling makes it grow upwards.
 */
const bale = () =>
  rect(-56, -62, 112, 68, 16, tone.sun.lip) +
  rect(-56, -66, 112, 60, 16, tone.sun.hi) +
  line('M-26-63v64M26-63v64', material.ropeLip, 5) +
  line('M-14-44h22M-8-26h24M36-36h10M-46-30h10', tone.sun.base, 4);
/** It stands before the track: who comes along is lost from sight for a moment. */
export const hayPicture = () =>
  drawing('catchCow hay', [-105, -330, 210, 340], () =>
    [
      oval(0, -2, 102, 12, ink, faded(0.15)),
      at(0, -8, bale(), 1.7),
      at(5, -118, bale(), 1.65),
      at(-4, -225, bale(), 1.6),
    ].join(''),
  );
const cloud = () => rect(-70, -18, 140, 36, 18, white) + disc(-18, -20, 30, white) + disc(24, -14, 22, white);

/** Sky, hills and barn beyond the track, the yard before it; drawn round the middle of the screen. */
export const ranchPicture = (ground: Herd['ground']) => (w: number, h: number) =>
  drawing(
    `catchCow ranch ${ground} ${w} ${h}`,
    [-w / 2, -h / 2, w, h],
    () => {
      const g = grounds[ground];
      // The tufts take two numbers each and then the hedge one for each bush. Another draw in
      // between, or another count of tufts, moves whatever is drawn after it.
      const any = chance(3);
      // A swell over the left half and its mirror image over the right, since `t` reflects the
      // curve's control point. The edge moves by half of `rise`: 70 lifts the left by 35 and sinks
      // the right by 35, and a negative rise swaps the two.
      const hill = (y: number, rise: number, fill: string) =>
        area(`M${-w / 2} ${y}q${w / 4} ${-rise} ${w / 2} 0t${w / 2} 0V${h / 2}H${-w / 2}z`, fill);
      const tufts = Array.from({ length: 46 }, () =>
        at((any() - 0.5) * w, any() * (h / 2 + 380) - 380, line('M-9-12L0 0v-17M9-12L0 0', g.tuft, 4)),
      );
      const hedge = Array.from({ length: Math.ceil(w / 90) + 1 }, (_, i) => {
        // The bushes sit 10 to 40 above the bottom edge, but never higher than on a screen of
        // 1520. At h = 1334 the edge is at 667 and the bushes' middles at 720 to 750, so that only
        // their tops peep in.
        const [x, y] = [90 * i - w / 2, Math.max(h / 2, 760) - 10 - 30 * any()];
        return disc(x, y - 8, 72, g.hedgeHi) + disc(x, y, 72, g.hedge);
      });
      // The two gradients come first and are then used as `url(#sky)` and `url(#land)`. The sky
      // stops at y = -400; the near hill, whose edge sinks to -405 at the lowest, covers that seam
      // and must come after it.
      return [
        fall('sky', ...skies[ground]),
        fall('land', g.top, g.bottom),
        rect(-w / 2, -h / 2, w, h / 2 - 400, 0, 'url(#sky)'),
        disc(250, -505, 72, white, faded(0.35)),
        disc(250, -505, 50, tone.sun.hi),
        at(40, -530, cloud(), 0.7, 0, faded(0.9)),
        at(-330, -650, cloud(), 1, 0, faded(0.8)),
        hill(-462, 70, g.hedge),
        hill(-425, -40, 'url(#land)'),
        ...tufts,
        at(-215, -395, barn()),
        ...[130, 200, 320].map(
          (x) =>
            rect(x - 6, -450, 12, 36, 4, material.woodLip) +
            disc(x, -468, 32, g.bush) +
            disc(x - 8, -477, 16, g.bushHi),
        ),
        oval(190, 478, 150, 40, g.patch),
        // On lower screens the keys lie there.
        ...(h < 1480
          ? []
          : [
              at(-280, 630, bale()),
              at(-250, 576, bale(), 0.8),
              ground === 'snow' ? '' : placed(sunflower, 240, 590, 110) + placed(sunflower, 320, 570, 130),
            ]),
        ...hedge,
      ].join('');
    },
    0,
  );

/**
 * `y` is near the foot of the posts, which reach from 58 above it to 4 below.
 */
const rail = (y: number) =>
  [
    ...[-44, -22].map(
      (high) =>
        line(`M-180 ${y + high}H180`, material.woodLip, 13) + line(`M-180 ${y + high - 2}H180`, material.woodHi, 8),
    ),
    ...[-180, -90, 0, 90, 180].map(
      (x) => rect(x - 10, y - 58, 20, 62, 8, material.woodLip) + rect(x - 8, y - 58, 14, 57, 7, material.wood),
    ),
  ].join('');

/** The straw and three sides of the pen; `penFront` stands before the animals. */
export const penPicture = () =>
  drawing('catchCow pen', [-200, -180, 400, 360], () => {
    const any = chance(1);
    // The middles keep to 160 either way and to -100 to 120 in height, so a straw of length 20
    // stays on the floor at any angle. Half a turn is enough, as a straw looks the same from both
    // ends.
    const straws = Array.from({ length: 30 }, () =>
      at(320 * any() - 160, 220 * any() - 100, line('M-10 0h20', tone.sun.base, 4), 1, 180 * any()),
    );
    // Both ends vanish behind corner posts: the upper ones behind the rail drawn last here, the
    // lower ones behind `penFront`, whose posts span 82 to 144.
    const sides = 'M-180-155V90M180-155V90';
    return [
      rect(-188, -124, 376, 266, 20, tone.sun.lip, faded(0.5)),
      rect(-182, -120, 364, 254, 16, '#FFEDB0'),
      ...straws,
      line(sides, material.woodLip, 14),
      line(sides, material.woodHi, 7),
      rail(-116),
    ].join('');
  });
/**
 * It has the same box as `penPicture`, so the two fit together when both are placed at one point.
 */
export const penFront = () => drawing('catchCow pen front', [-200, -180, 400, 360], () => rail(140));

/**
 * The order matters if the spots are filled from the start: the first five are at least 113 apart,
 * while the later ones lie in the gaps, the last only about 46 from its nearest neighbour.
 */
export const penSpots: readonly Point[] = [
  [0, -40],
  [-95, 35],
  [90, 30],
  [-95, -105],
  [90, -108],
  [0, 60],
  [-112, -38],
  [108, -42],
  [0, -118],
  [50, 8],
].map(([x, y]) => ({ x, y }));

const skin = '#FFC83D';
/** From his feet: where the arm that swings the lasso begins. */
export const shoulder: Point = { x: -46, y: 176 };

const body = () =>
  drawing('catchCow cowboy', [-90, -210, 180, 210], () =>
    [
      oval(0, -2, 84, 16, tone.cocoa.deep, faded(0.2)),
      line('M-26-92Q-44-64-36-40M26-92Q44-64 36-40', tone.navy.base, 44),
      area('M-58-44h44v44h-66q-2-20 22-22zM58-44h-44v44h66q2-20-22-22z', tone.cocoa.lip),
      rect(-56, -204, 112, 118, 32, tone.sky.base),
      area('M-56-176q2-26 34-28l4 100h-38zM56-176q-2-26-34-28l-4 100h38z', tone.cocoa.base),
      rect(-57, -108, 114, 20, 6, tone.cocoa.deep),
      rect(-16, -112, 32, 28, 8, tone.sun.base),
      area('M-44-196h88L0-142z', tone.berry.base),
      disc(38, -146, 9, tone.sun.hi),
    ].join(''),
  );
/**
 * The arm points straight up from the shoulder at angle 0, so the motions' angles near -150 and
 * -172 let it hang and -50 raises it.
 */
export const sleeve = () =>
  drawing(
    'catchCow sleeve',
    [-24, -100, 48, 100],
    () => line('M0 0V-62', tone.sky.base, 36) + rect(-21, -76, 42, 14, 6, white) + disc(0, -94, 23, skin),
    24,
  );

const face = (isGlad: boolean) =>
  drawing(`catchCow head ${isGlad}`, [-115, -180, 230, 180], () =>
    [
      oval(0, -62, 66, 60, skin),
      ...[-1, 1].map((side) =>
        [
          disc(65 * side, -58, 13, skin),
          oval(42 * side, -40, 12, 8, tone.berry.hi, faded(0.8)),
          oval(25 * side - 4, -62, 8, 11, ink),
          disc(25 * side - 6, -66, 3, white),
        ].join(''),
      ),
      isGlad ? area('M-22-38h36q-2 22-18 22t-18-22z', tone.berry.deep) : line('M-18-24q14-14 28 0', ink, 5),
      area('M-56-104l10-62q4-16 24-10q22 9 44 0q20-6 24 10l10 62z', tone.cocoa.base),
      rect(-55, -128, 110, 20, 4, tone.berry.base),
      area('M-113-134q24 26 113 24q89 2 113-24q4 54-113 52q-117 2-113-52z', tone.cocoa.lip),
    ].join(''),
  );

const mood = (seconds: number, nod: number, tilt: number, arm: number, waving: number): Motion => ({
  seconds,
  // The height is added to while angles and picture are set outright, so the head has to be back
  // at its resting height before each call, or the nods would pile up.
  pose(t, part) {
    part('head').y += nod * wave(t);
    part('head').angle = tilt + nod * wave(t, 0.2);
    // The tilt also picks the face: only a motion with a tilt of exactly 0 smiles.
    part('head').picture = face(tilt === 0);
    part('arm').angle = arm + waving * wave(t);
  },
});

/** His other arm belongs to the lasso, so his shoulders keep still. */
export function cowboy(): FigureData {
  const motions: Record<string, Motion> = {
    daiji: mood(1.4, 3, 0, -150, 4),
    shengli: mood(0.45, 10, 0, -50, 24),
    // Away from the arm with the lasso.
    shibai: mood(2, 2, -20, -172, 2),
  };
  // Each part turns about the middle of its lower edge, which is the shoulder for the arm and the
  // neck for the head. The arm comes first in the list and mirrors the lasso's shoulder to x = 46.
  const part = { x: 0, y: 0, pivotX: 0.5, pivotY: 0 };
  return {
    name: 'catchCow-cowboy',
    width: 180,
    height: 340,
    names: Object.keys(motions),
    parts: [
      { ...part, name: 'arm', picture: sleeve(), x: -shoulder.x, y: shoulder.y },
      { ...part, name: 'body', picture: body() },
      { ...part, name: 'head', picture: face(true), y: 172 },
    ],
    motion: (name) => motions[name],
  };
}
