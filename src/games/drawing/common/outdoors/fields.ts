/*
 * Paints outdoor playing fields as stacks of SVG layers. fencedField picks a scene by its name and
 * hands it the near fence's position; the scene returns its layers from back to front, and later
 * ones cover earlier ones. Helpers make the layers for ground, stripes, scattered bits, fences and
 * the way to the gate, while props sets the icons. The field, y and gate all go into the name of
 * the place, so that different fronts get different names.
 */
import castle from '~icons/fluent-emoji-flat/castle?raw';
import christmasTree from '~icons/fluent-emoji-flat/christmas-tree?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import island from '~icons/fluent-emoji-flat/desert-island?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import farmhouse from '~icons/fluent-emoji-flat/house-with-garden?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import slide from '~icons/fluent-emoji-flat/playground-slide?raw';
import buoy from '~icons/fluent-emoji-flat/ring-buoy?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import sheaf from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import beachUmbrella from '~icons/fluent-emoji-flat/umbrella-on-ground?raw';
import logs from '~icons/fluent-emoji-flat/wood?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, at, chance, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { countries } from '../../../../art/scenery/countries';
import type { Ground } from '../../../../art/scenery/seasons';
import { withoutMoon } from '../../../../art/things/nature';
import { across, hills, type Layer, type Place, place, props, sky, specks } from '../../../../kits/screen/layers';

/**
 * The schoolyard is no Ground, so heaven can't take it, and its scene borrows the meadow's sky.
 */
type Field = Ground | 'schoolyard';

/** The near fence: where it stands, y down, and half the width of its gate if it has one. */
interface Front {
  y: number;
  /**
   * Zero counts as no gate, since way and nearFence test it for truth: then no path is drawn and
   * the fence has no gap.
   */
  gate?: number;
}

/**
 * The upper edge of the field, y down. Ground, strewn bits, surf and far fence are measured from
 * it, but hills and props carry heights of their own and would not follow a change.
 */
const farY = -505;

const land =
  (colour: string, from = farY): Layer =>
  ({ w, h }) =>
    rect(-w, from, 2 * w, h - from, 0, colour);

/** Mown stripes, furrows or drifts. */
const swathes =
  (colour: string, width: number, sway: number): Layer =>
  ({ w }) =>
    Array.from({ length: 8 }, (_, row) => {
      // Each piece is 260 long, just the step of across, so that neighbours join. The t mirrors
      // the q curve: the line rises by half of sway, then dips as far, and a sway of 0 gives
      // straight stripes. Rows stand at -440 to 484, each 70 further right than the one above.
      const waves = across(w, 260, (x) => `M${x + 70 * row - 260} ${-440 + 132 * row}q65 ${-sway} 130 0t130 0`);
      return line(waves, colour, width);
    }).join('');

/** Small and faint, so that it is never taken for a thing to catch. */
const strewn =
  (bit: (i: number) => string, count = 46): Layer =>
  ({ w, h }) => {
    const random = chance(count);
    // The first random number goes to x and the second to y; another draw in between would move
    // the bits. Heights run from farY + 30 to h + 30.
    const one = (_: unknown, i: number) => at(w * (2 * random() - 1), farY + 30 + (h - farY) * random(), bit(i));
    return Array.from({ length: count }, one).join('');
  };
const tufts = (colour: string) => strewn(() => line('M0 0q-2-10-9-14M0 0v-17M0 0q2-10 9-14', colour, 4));

/** What lies before the fence, with the way to the gate. */
const way =
  ({ y: nearY, gate: gateX }: Front, verge: string, colour: string, edge: string): Layer =>
  (v) =>
    land(verge, nearY)(v) +
    (gateX
      ? area(
          `M${-gateX} ${nearY - 6}H${gateX}C110 500 290 520 280 640S330 ${v.h} 340 ${v.h + 20}H-340C-330 ${v.h} -270 760-280 640S-110 500 ${-gateX} ${nearY - 6}z`,
          colour,
          `stroke="${edge}" stroke-width="8"`,
        )
      : '');

/**
 * Runs from `from` towards `to` in either direction. Rails need a left edge and a positive width,
 * but the stakes keep the direction and are counted from `from`.
 */
function fenceRun(from: number, to: number, y: number, face: string, side: string): string {
  const [left, width] = [Math.min(from, to), Math.abs(to - from)];
  // No stake stands at `from` itself, and the last may pass `to`: from 100 to 360 the width is
  // 260, which gives three stakes at 188, 276 and 364.
  const stakes = Array.from({ length: Math.ceil(width / 88) }, (_, i) => from + Math.sign(to - from) * 88 * (i + 1));
  return [
    rect(left, y - 4, width, 14, 7, ink, faded(0.1)),
    ...[46, 24].map((up) => rect(left, y - up, width, 14, 4, side) + rect(left, y - up, width, 9, 4, face)),
    ...stakes.map((x) => rect(x - 11, y - 60, 22, 66, 9, side) + rect(x - 11, y - 60, 16, 62, 8, face)),
  ].join('');
}
/**
 * fenceRun sets no stake at its start, so starting 40 outside the left edge brings the first one
 * to -w + 48.
 */
const farFence =
  (face: string, side: string): Layer =>
  ({ w }) =>
    fenceRun(-w - 40, w, farY + 4, face, side);
/**
 * Both halves run outwards from the gate, so their stakes mirror each other: with a gate of 110
 * the first ones stand at -198 and 198.
 */
const nearFence =
  ({ y, gate: gateX }: Front, face: string, side: string): Layer =>
  ({ w }) =>
    gateX
      ? fenceRun(-gateX, -w, y, face, side) + fenceRun(gateX, w, y, face, side)
      : fenceRun(-w - 40, w, y, face, side);

/**
 * A pair of face and side, in the order in which the fences take them when it is spread.
 */
const timber = [material.woodHi, material.woodLip] as const;
const painted = ['#FFFAF0', '#D9C7A6'] as const;

const autumnTrees: Layer = ({ w }) =>
  across(w, 118, (x, i) => {
    const { hi, base } = tone[(['orange', 'sun', 'berry'] as const)[i % 3]];
    const crown =
      disc(-30, -78, 38, base) + disc(30, -78, 38, base) + disc(0, -112, 44, base) + disc(-12, -118, 22, hi);
    return at(x, farY - 8 - 14 * (i % 2), rect(-9, -60, 18, 80, 4, tone.cocoa.lip) + crown);
  });

/**
 * The water ovals are as large as the white ones but lie 16 higher and are painted later, which
 * leaves a white rim along their lower edge.
 */
const surf: Layer = ({ w }) =>
  across(w, 150, (x, i) => oval(x, farY - 6, 100, 26 + 8 * (i % 2), white)) +
  across(w, 150, (x, i) => oval(x, farY - 22, 100, 26 + 8 * (i % 2), material.water)) +
  across(w, 170, (x, i) => line(`M${x} ${farY - 50 - 44 * (i % 2)}q14 12 28 0q14 12 28 0`, material.waterHi, 5));

/**
 * Of fixed size whatever the screen: it spans -486 to 340, so its middle line lies at -73. The
 * circle ends 0.1 beside its start because SVG leaves out an arc whose two ends coincide.
 */
const court: Layer = () =>
  rect(-356, -486, 712, 826, 40, '#F7B48F') +
  line('M-316-466H316q20 0 20 20V300q0 20-20 20H-316q-20 0-20-20V-446q0-20 20-20zM-336-73H336', '#FFDCC6', 7) +
  line('M0-183a110 110 0 1 0 .1 0zM-130-466a130 130 0 0 0 260 0M-130 320a130 130 0 0 1 260 0', '#FFDCC6', 7);

const heaven = (ground: Ground): Layer => {
  const [high, low] = countries[ground].sky;
  return sky(high, low, low, low);
};

/** Where the screen leaves no room for the logs, nothing glows either. */
const campfire: Layer = (v) => {
  const wood = props([logs, 318, 640, 76])(v);
  // Glow, logs and flame are joined in this order so that the flame stands in front.
  return wood && disc(318, 610, 84, tone.sun.hi, faded(0.22)) + wood + placed(fire, 318, 594, 90);
};

const fields: Record<Field, (front: Front) => Layer[]> = {
  // The side tree stands 90 below the fence line but no lower than 590: a front at 400 puts it at
  // 490, one at 520 at 590.
  meadow: (front) => [
    heaven('meadow'),
    hills(-640, '#8FDBA4', 330),
    props([tree, -310, -590, 150], [farmhouse, -140, -596, 170], [tractor, 110, -570, 110], [tree, 290, -596, 160]),
    land('#A9E67F'),
    swathes('#B9EE93', 64, 0),
    tufts('#86CF66'),
    farFence(...painted),
    way(front, '#7CCF68', '#F6DFAC', '#E7C688'),
    nearFence(front, ...painted),
    props([tree, -335, Math.min(front.y + 90, 590), 190], [sheaf, 325, 610, 110]),
  ],
  autumn: (front) => [
    heaven('autumn'),
    hills(-650, '#F3B777', 330),
    autumnTrees,
    props([house, 170, -590, 160]),
    land('#D5DC7E'),
    swathes('#E2E592', 64, 12),
    strewn((i) => at(0, 0, area('M-11 0Q0-11 11 0Q0 11-11 0', i % 2 ? '#E98B46' : '#F8D57A'), 1, 50 * i)),
    farFence(...timber),
    way(front, '#B9C45A', '#FBE3B0', '#E7C688'),
    nearFence(front, ...timber),
    props([sheaf, -325, Math.min(front.y + 90, 590), 140], [logs, 320, 615, 110]),
  ],
  // The water reaches down to the bottom at first; the sand then covers it from farY on and leaves
  // a strip of sea 135 high. The buoy follows the near fence because it hangs on it.
  beach: (front) => [
    heaven('beach'),
    land(material.water, -640),
    land('#FFE6AE'),
    swathes('#FBDA98', 12, 26),
    strewn(() => disc(0, 0, 4, '#EDC27A') + disc(12, 6, 3, '#EDC27A')),
    surf,
    props([island, -240, -610, 140], [sailboat, 220, -596, 120]),
    way(front, '#F8D48E', material.woodHi, material.wood),
    nearFence(front, white, tone.sky.hi),
    props(
      [palm, -325, Math.min(front.y + 90, 590), 200],
      [beachUmbrella, 325, 610, 140],
      [buoy, 300, front.y - 21, 70],
    ),
  ],
  // Both sheets of ice end at front.y - 62, just above the tips of the near stakes. The upper
  // sheet starts 12 lower, so a rim of the other shows at the top.
  snow: (front) => [
    heaven('snow'),
    hills(-640, '#F4FBFF', 330),
    props([fir, -320, -590, 150], [house, -170, -590, 150], [christmasTree, 10, -596, 160], [house, 180, -580, 130]),
    props([fir, 320, -596, 160]),
    land(white),
    () =>
      rect(-368, -486, 736, front.y + 424, 130, material.iceLip) +
      rect(-368, -474, 736, front.y + 412, 126, material.ice),
    () =>
      line(
        'M-290-330l130-90M-250-310l60-42M-280 220l110-76M-230 232l50-34M170-40l120-84M220-30l50-34M60 270l90-62',
        '#D9F3FF',
        8,
      ),
    farFence(white, tone.cocoa.base),
    way(front, '#F4FBFF', '#D3EAF8', '#E4F3FC'),
    nearFence(front, white, tone.cocoa.base),
    props([fir, -335, Math.min(front.y + 90, 590), 190], [fir, 318, 600, 130]),
  ],
  dusk: (front) => [
    heaven('dusk'),
    specks(3, 0.9),
    hills(-625, '#4B3F9C', 330),
    props(
      [fir, -315, -585, 140],
      [castle, -130, -600, 170],
      [withoutMoon(tent), 150, -575, 130],
      [fir, 305, -590, 150],
    ),
    land('#8B7ED2'),
    swathes('#978BDB', 64, 16),
    tufts('#6F62BD'),
    strewn(() => disc(0, 0, 11, tone.sun.hi, faded(0.2)) + disc(0, 0, 3.5, tone.sun.hi), 22),
    farFence('#B9A6E8', '#5D51AE'),
    way(front, '#6C60BA', '#B5A9EA', '#9486D6'),
    nearFence(front, '#B9A6E8', '#5D51AE'),
    props([fir, -335, Math.min(front.y + 90, 590), 190]),
    campfire,
  ],
  schoolyard: (front) => [
    heaven('meadow'),
    hills(-620, '#8FDBA4', 330),
    props([tree, -300, -590, 150], [slide, -165, -575, 110], [school, 20, -604, 190], [tree, 270, -596, 160]),
    land('#8FD878'),
    court,
    farFence(white, tone.teal.base),
    way(front, '#7CCF68', '#E3E8F0', '#C9CEE0'),
    nearFence(front, white, tone.teal.base),
    props([tree, -335, Math.min(front.y + 90, 590), 190], [slide, 325, 610, 120]),
  ],
};

/** A field seen from above, with a landscape behind its far fence. */
export const fencedField = (field: Field, front: Front): Place =>
  place(`fenced field ${field} ${front.y} ${front.gate}`, ...fields[field](front));
