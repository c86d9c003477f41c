/*
 * Draws what the cutting game shows: the lemon and the words, the pale insides of both, the boards
 * below them, the ornaments of the result pages and the knife. The pictures to be cut and their
 * insides share one size and one outline or letter position, so the same share of the width means
 * the same strip in both. The knife is a figure of parts, which the motion 'a' moves by their
 * names.
 */
import { letter } from '../../art/drawing/letters';
import { ink, material, type Tones, tone, white } from '../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  fall,
  light,
  line,
  lit,
  oval,
  rect,
  star,
} from '../../art/drawing/shapes';
import { assemble, drawn, joint } from '../../art/figures/build/parts';
import type { FigureData, Motion } from '../../engine';

/** What is cut: so wide that the knife's way begins at its left edge. */
const pictureSize = { width: 600, height: 400 } as const;

const { width: w, height: h } = pictureSize;
/**
 * One outline for both the peel and the flesh; a change here keeps them in step.
 */
const peel =
  'M10 206C2 190 12 170 34 166C70 70 180 16 300 16C424 16 530 74 564 164C588 168 598 190 590 208C596 226 586 246 564 250C528 336 424 386 300 386C178 386 72 338 36 248C14 244 4 224 10 206z';

/** Both without a margin, so that strips of it are exact. */
export const lemon = () =>
  drawing(
    'big lemon',
    [0, 0, w, h],
    () => {
      const dots = [
        [150, 150],
        [230, 100],
        [330, 90],
        [420, 130],
        [490, 190],
        [180, 230],
        [280, 190],
        [370, 210],
        [450, 270],
        [240, 300],
        [340, 320],
        [130, 210],
        [400, 330],
        [300, 250],
        [520, 240],
      ].map(([x, y]) => disc(x, y, 7, '#F0A80F', faded(0.45)));
      // Painted from back to front. The first entry defines the gradient that `url(#peel)` refers
      // to. The dark outline lies 8 lower than the bright one and shows as a rim along the bottom.
      return [
        fall('peel', '#FFEE7A', '#FFD52E', '#F9B90F'),
        area(peel, '#D98E06'),
        at(0, -8, area(peel, 'url(#peel)')),
        ...dots,
        line('M92 132Q150 62 262 48', white, 20, faded(0.75)),
        disc(312, 44, 10, white, faded(0.75)),
      ].join('');
    },
    0,
  );

/**
 * The two characters stand in the middle of the left and the right half, at 150 and 450 of 600, so
 * the knife passes them one after the other.
 */
export const words = () =>
  drawing(
    'big words',
    [0, 0, w, h],
    () =>
      [
        [150, '文', tone.berry],
        [450, '字', tone.sky],
      ]
        .map(([x, text, t]) => {
          // Three layers of the same letter: the dark one 24 below the base gives it depth, the
          // bright one lies 6 above.
          const { lip, base, hi } = t as Tones;
          return [
            letter(text as string, x as number, 222, 330, lip, 0.12),
            letter(text as string, x as number, 198, 330, base, 0.12),
            letter(text as string, x as number, 192, 330, hi, 0),
          ].join('');
        })
        .join(''),
    0,
  );

/** What shows of the inside where a slice was cut off: the same outline in a pale colour. */
export const flesh = () => drawing('lemon flesh', [0, 0, w, h], () => at(0, -8, area(peel, '#FFF9D2')), 0);
/**
 * Same places and size as the base layer in `words`. Whoever moves one must move the other, or the
 * pale edge won't fit the letter.
 */
export const core = () =>
  drawing(
    'word core',
    [0, 0, w, h],
    () => letter('文', 150, 198, 330, white, 0.12) + letter('字', 450, 198, 330, white, 0.12),
    0,
  );

/** A board of wood under what is cut. */
export const board = () =>
  drawing('chopping board', [0, 0, 702, 620], () => {
    // The lighter top is 22 shorter than the dark board under it, so 620 - 598 remains visible as
    // the front edge.
    const { wood, woodHi, woodLip, woodGrain } = material;
    return [
      rect(0, 16, 702, 620, 64, ink, faded(0.16)),
      rect(0, 0, 702, 620, 64, woodLip),
      rect(0, 0, 702, 598, 64, wood),
      rect(28, 10, 646, 10, 5, woodHi),
      line('M70 130H300M400 130H610M110 470H360M450 470H640M60 300H180M520 300H650', woodGrain, 9, faded(0.6)),
      rect(320, 536, 62, 34, 17, woodLip),
    ].join('');
  });

/** A sheet for writing, with its squares. */
export const paper = () =>
  drawing('writing paper', [0, 0, 702, 620], () =>
    [
      rect(0, 16, 702, 620, 40, ink, faded(0.16)),
      rect(0, 0, 702, 620, 40, tone.paper.lip),
      rect(0, 0, 702, 606, 40, '#FFFDF6'),
      rect(51, 110, 300, 400, 18, 'none', `stroke="${tone.leaf.hi}" stroke-width="8"`),
      rect(351, 110, 300, 400, 18, 'none', `stroke="${tone.leaf.hi}" stroke-width="8"`),
      line('M201 124V496M501 124V496M66 310H336M366 310H636', tone.leaf.hi, 5, 'stroke-dasharray="6 18" opacity=".7"'),
    ].join(''),
  );

/** On result pages: light behind, and what it lies on. */
export const glow = () =>
  drawing('cut glow', [-200, -200, 400, 400], () =>
    [
      disc(0, 0, 196, tone.sun.hi, faded(0.16)),
      disc(0, 0, 150, tone.sun.hi, faded(0.24)),
      [
        [-170, -60],
        [160, -96],
        [-130, 110],
        [172, 70],
      ].map(([x, y], i) => at(x, y, area(star(4, 26, 8), white), i % 2 ? 0.7 : 1)),
    ]
      .flat()
      .join(''),
  );
export const plate = () =>
  drawing(
    'plate',
    [-190, -40, 380, 90],
    () => oval(0, 8, 190, 38, '#BFC9DE') + oval(0, 0, 190, 38, white) + oval(0, 0, 140, 24, '#E6EEFA'),
  );
export const sheet = () =>
  drawing(
    'small sheet',
    [-190, -130, 380, 260],
    () => rect(-190, -122, 380, 260, 24, tone.paper.lip) + rect(-190, -130, 380, 260, 24, '#FFFDF6'),
  );

/** Wide as rules count it; its cutting edge is on the left. */
const knifeWidth = 120;
/**
 * Length of the blade from the origin to its tip; the outline, the bands of metal and the figure's
 * height all follow from it.
 */
const reach = 560;
/**
 * The tip points up, towards negative y. The straight cutting edge runs at x = -60, which is half
 * of `knifeWidth` to the left of the origin; the game subtracts half the knife's width to find the
 * cut, so the two must agree.
 */
const blade = `M-60-${reach - 6}Q-46-${reach} -34-${reach - 14}Q12-${reach - 60} 16-${reach - 190}V-92H-60z`;

const chop: Motion = {
  seconds: 0.2,
  // `lift` climbs to 1 at t = 0.35 and is back at 0 at 0.6. Halfway down, at 0.475, it is 0.5: the
  // knife is 1.035 times as large, turned by 2 degrees and 7 higher.
  pose(t, part) {
    // Up, then down with a knock.
    const lift = t < 0.35 ? t / 0.35 : t < 0.6 ? 1 - (t - 0.35) / 0.25 : 0;
    const root = part('knife');
    root.scaleX = root.scaleY = 1 + 0.07 * lift;
    root.angle -= 4 * lift;
    // After the landing the knife sinks below its rest by 2.4 and comes back to 0 at t = 1, so the
    // motion ends where it began.
    root.y += 14 * lift - (t > 0.6 ? 6 * (1 - t) : 0);
    // The shadow moves right and down while the knife rises; the growing gap makes the height
    // visible.
    const shadow = part('shadow');
    shadow.x += 26 * lift;
    shadow.y -= 14 * lift;
  },
};

/**
 * The handle comes first, then the blade with its bands clipped to the outline. The collar is
 * last, as it covers the place between -116 and -88 where the two overlap.
 */
const markup = () =>
  [
    light(tone.cocoa),
    rect(-48, -100, 52, 186, 24, tone.cocoa.deep),
    rect(-52, -104, 52, 182, 24, lit(tone.cocoa)),
    rect(-42, -90, 9, 140, 4, tone.cocoa.hi),
    disc(-24, -50, 7, material.metalHi) + disc(-24, 26, 7, material.metalHi),
    clipped(
      'blade',
      area(blade, white),
      [
        rect(-60, -reach, 90, reach, 0, material.metal),
        rect(-60, -reach, 16, reach, 0, white),
        area(`M-60-${reach - 120}L30-${reach - 210}v60L-60-${reach - 180}z`, material.metalHi),
        rect(4, -reach, 20, reach, 0, material.metalLip),
      ].join(''),
    ),
    rect(-66, -112, 86, 24, 10, material.metalLip),
    rect(-66, -116, 86, 22, 10, material.metalHi),
  ].join('');

const box = [-80, -100, 120, reach + 110] as const;

/**
 * The shadow stands outside of 'root', so it doesn't follow the knife and `chop` can move it
 * separately. The names 'shadow' and 'knife' are those that `chop` asks for, and 'a' is what the
 * game plays at a cut.
 */
export const knife: FigureData = {
  name: 'chopping-knife',
  width: knifeWidth,
  height: reach,
  parts: assemble([
    drawn('shadow', 'chopping knife shadow', box, [0, 0], () => at(14, 12, area(blade, ink), 1, 0, faded(0.18))),
    joint('root', [0, 0]),
    drawn('knife', 'chopping knife', box, [-60, 0], markup, 'root'),
  ]),
  names: ['a'],
  motion: (name) => (name === 'a' ? chop : undefined),
};
