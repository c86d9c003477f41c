/*
 * Draws what a balloon stage shows: balloons in a front and a hazy look, the burst, the dish, the
 * dark veil and three fairgrounds. A colour number is turned into a picture kind by kindOfColor,
 * and both the balloons and the scraps of a burst go through that table, so a balloon bursts into
 * its own colour. level.ts takes the finished pieces and places them.
 */
import carousel from '~icons/fluent-emoji-flat/carousel-horse?raw';
import circus from '~icons/fluent-emoji-flat/circus-tent?raw';
import wheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { asBoard } from '../../../art/scenery/behind';
import { balloon } from '../../../art/things/goods';
import { kindTones } from '../../../art/things/signs';
import type { FigureData, Motion, Picture } from '../../../engine';
import { assign } from '../../../engine';
import { bunting, clouds, floor, hills, place, props, sky, specks } from '../../../kits/screen/layers';
import type { MergingBalloonColorInfo } from './MergingBalloonBalloonCom';
import { MergingBalloonDiskCom } from './MergingBalloonDiskCom';

/** Where each colour stands among the collection's kinds. */
const kindOfColor = [3, 7, 5, 10, 1, 0, 6, 2, 4];

/** Pale, as if in haze, but still of its colour: the player plans with what comes next. */
function shaded(picture: Picture, kind: number): Picture {
  // Works on the SVG text: the kind's three tones are swapped for paler ones wherever they occur
  // literally, and white goes last, tinted with the lip. A tone written in another form would stay
  // as it is.
  const { hi, base, lip } = kindTones(kind);
  const svg = () =>
    [hi, base, lip]
      .reduce((text, colour) => text.replaceAll(colour, mix(colour, '#EDE8F7', 0.34)), picture.svg())
      .replaceAll(white, mix(lip, white, 0.3));
  return { ...picture, name: `mergingBalloon shaded ${picture.name}`, svg };
}

/**
 * The place in the result is the colour, not the kind: entry 0 is drawn as kind 3, entry 1 as kind
 * 7.
 */
export const colorInfos = (width: number): MergingBalloonColorInfo[] =>
  kindOfColor.map((kind, color) => {
    const frontSprite = balloon(kind, false, width);
    // Between them one sees nothing of what stands behind.
    return { color, frontSprite: asBoard({ ...frontSprite }), behindSprite: asBoard(shaded(frontSprite, kind)) };
  });

const shred = (kind: number) =>
  drawing(
    `mergingBalloon shred ${kind}`,
    [-18, -14, 36, 28],
    () => area('M-18 8Q-6-22 18-8Q6-2 8 14Q-4 2-18 8z', kindTones(kind).base),
    2,
  );
const bang = drawing('mergingBalloon bang', [-60, -60, 120, 120], () => area(star(9, 60, 36), white));
/**
 * These names tie together the parts, their motion and the skins, which replace a part's picture
 * by its name.
 */
const shreds = Array.from({ length: 9 }, (_, i) => `shred${i}`);
const bursting: Motion = {
  seconds: 0.45,
  pose(t, part) {
    // Fast at first, then slower: at half time the scraps are already 96 of 110 away.
    const far = 110 * (1 - (1 - t) ** 3);
    // The flash grows from 0.6 to 2.6 and is gone after a third of the time; without the lower
    // limit its opacity would turn negative.
    assign(part('bang'), { scaleX: 0.6 + 2 * t, scaleY: 0.6 + 2 * t, opacity: Math.max(0, 1 - 3 * t) });
    for (const [i, name] of shreds.entries()) {
      // Nine steps of 0.7 radians come to 6.3, almost exactly a full turn, so the scraps spread
      // evenly. The squared term takes up to 50 off y, but only 12.5 at half time.
      const [x, y] = [far * Math.cos(0.7 * i), far * Math.sin(0.7 * i) - 50 * t * t];
      // Scraps keep full opacity for two thirds of the time and reach 0 at the end.
      assign(part(name), { x, y, angle: 40 * i + 300 * t, opacity: Math.min(1, 3 - 3 * t) });
    }
  },
};

/** A balloon bursts; its skins are the colours. */
export const pop: FigureData = {
  name: 'mergingBalloon pop',
  width: 220,
  height: 220,
  parts: ['bang', ...shreds].map((name, i) => ({
    name,
    picture: i ? shred(0) : bang,
    x: 0,
    y: 0,
    pivotX: 0.5,
    pivotY: 0.5,
    hidden: true,
  })),
  names: ['animation'],
  motion: () => bursting,
  skins: Object.fromEntries(
    MergingBalloonDiskCom.ColorSkinString.map((skin, color) => [
      skin,
      Object.fromEntries(shreds.map((name) => [name, shred(kindOfColor[color])])),
    ]),
  ),
};

export const dish = drawing('mergingBalloon dish', [-44, -20, 88, 40], () =>
  [
    oval(0, 8, 44, 17, ink, faded(0.18)),
    oval(0, 4, 44, 17, tone.grey.base),
    oval(0, 0, 44, 17, white),
    oval(0, 1, 28, 9, tone.grey.hi),
  ].join(''),
);

/**
 * level.ts scales it by 400, to 4000 a side, and sets its opacity there.
 */
export const dusk = drawing('mergingBalloon dusk', [0, 0, 10, 10], () => rect(0, 0, 10, 10, 0, ink), 0);

/** The stall on which the disks stand; its upper edge is at the top of the box. */
const stall = (colour: ToneName) =>
  drawing(`mergingBalloon stall ${colour}`, [-351, 0, 702, 150], () =>
    [
      oval(0, 150, 360, 14, ink, faded(0.15)),
      rect(-335, 50, 670, 100, 12, material.woodLip),
      ...Array.from({ length: 9 }, (_, i) =>
        rect(-342 + 76 * i, 20, 76, 112, 36, i % 2 ? tone.paper.base : tone[colour].base),
      ),
      rect(-351, 10, 702, 66, 18, material.woodLip),
      rect(-351, 0, 702, 64, 18, material.wood),
      line('M-330 8H330', material.woodHi, 6),
    ].join(''),
  );

/**
 * The extra layers go to place right after the sky, before the rides, hills and lawn.
 */
const fair = (
  name: string,
  air: string[],
  hill: string,
  lawn: string,
  ride: string,
  ...above: Parameters<typeof place>[1][]
) =>
  place(
    `mergingBalloon ${name}`,
    sky(...air),
    ...above,
    props([wheel, 290, 90, 220], [ride, -300, 120, 150]),
    hills(170, hill),
    floor(lawn, lawn, 330),
  );

/**
 * The list of guests in level.ts is read with the same index and needs one entry for each fair.
 */
export const fairs = [
  {
    stall: stall('berry'),
    paint: fair('noon', ['#1565BE', '#2A93E4', '#9BDEFF'], '#A0E6AC', '#7BD592', circus, clouds, bunting),
  },
  {
    stall: stall('teal'),
    paint: fair('evening', ['#C2609E', '#FF9E7A', '#FFEBC8'], '#C9E39A', '#9FD27F', carousel, clouds, bunting),
  },
  {
    stall: stall('grape'),
    paint: fair('twilight', ['#3B2B7C', '#7A5FCB', '#F6CDEB'], '#A9B9EA', '#8E9CDD', circus, specks(4, 0.7), bunting),
  },
];
