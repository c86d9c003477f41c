/*
 * Draws the wearers, their happy faces, the colour signs and the ground, and combines them into
 * the settings that a stage picks from. A Wearer holds colours and ready markup for foot and head;
 * wearerPicture stretches the neck to the number of layers and sets those two parts on its ends,
 * while joy lays a second face over the same eyes. Heights run downwards here, so what lies above
 * the feet is negative, and the neck must agree with the neckY and layerHeight by which level.ts
 * places the wool.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { kindSign } from '../../../art/things/signs';
import { beams, bricks, clouds, hills, place, sky, specks, stripes } from '../../../kits/screen/layers';
import { layerHeight } from './woolLayer';

/** From an item's feet to its lowest layer. */
export const neckY = 58;

/** Somebody with a long neck to wrap. Foot and head are drawn around the ends of the neck. */
interface Wearer {
  name: string;
  /**
   * Covers the left 41 of the neck's 50; the remaining 9 show shade.
   */
  neck: string;
  shade: string;
  /**
   * Drawn around the lower end of the neck, with the ground about 58 below it.
   */
  foot: string;
  /**
   * Drawn around the upper end of the neck and without eyes, which wearerPicture adds 36 above
   * that point for everyone.
   */
  head: string;
  /** The colour around the eyes. */
  face: string;
}

/**
 * Adds a mirror image about x = 0, so a cheek at 27 gets its twin at -27.
 */
const both = (markup: string) => `${markup}<g transform="scale(-1 1)">${markup}</g>`;
const cheeks = both(oval(27, -22, 8, 5, tone.berry.hi, faded(0.8)));

/**
 * Later shapes cover earlier ones, so the darker ovals come first. The head's dark oval reaches
 * down to 6 and the pale one to 1, which leaves a rim of 5 as shade.
 */
const alpaca: Wearer = {
  name: 'alpaca',
  neck: '#FFF7E6',
  shade: '#E6CB9C',
  face: '#FFF7E6',
  foot:
    both(rect(10, 26, 20, 32, 7, '#E6CB9C') + rect(10, 50, 20, 8, 4, tone.cocoa.lip)) +
    both(
      disc(36, 22, 21, '#EFDDB9') +
        disc(14, 28, 21, '#EFDDB9') +
        disc(35, 18, 20, '#FFF7E6') +
        disc(13, 22, 22, '#FFF7E6'),
    ),
  head:
    both(at(27, -70, oval(0, 0, 10, 21, '#EFDDB9') + oval(0, 0, 5, 13, tone.pink.hi), 1, 16)) +
    oval(0, -29, 42, 35, '#EFDDB9') +
    oval(0, -32, 41, 33, '#FFF7E6') +
    both(disc(16, -59, 12, white)) +
    disc(0, -64, 14, white) +
    oval(0, -17, 17, 14, '#EFDDB9') +
    line('M-5-23L0-19L5-23M0-19V-13M-7-12Q0-7 7-12', tone.cocoa.deep, 2.5) +
    cheeks,
};

const spool: Wearer = {
  name: 'spool',
  neck: material.woodHi,
  shade: material.wood,
  face: material.woodHi,
  foot:
    area('M-30 0H30Q36 24 56 32H-56Q-36 24-30 0z', material.wood) +
    rect(-58, 32, 116, 26, 12, material.woodLip) +
    rect(-58, 28, 116, 22, 11, material.woodHi),
  head:
    rect(-13, -76, 26, 22, 8, material.wood) +
    rect(-54, -54, 108, 56, 22, material.woodGrain) +
    rect(-54, -60, 108, 55, 22, material.woodHi) +
    line('M-7-22Q0-14 7-22', tone.cocoa.deep, 3) +
    cheeks,
};

/**
 * The hat rises 88 above the neck, within the 96 that wearerPicture leaves for a head.
 */
const snowman: Wearer = {
  name: 'snowman',
  neck: white,
  shade: material.ice,
  face: white,
  foot: oval(0, 27, 56, 32, material.ice) + oval(0, 22, 54, 29, white) + disc(0, 20, 4, ink) + disc(0, 36, 4, ink),
  head:
    disc(0, -28, 38, material.ice) +
    disc(0, -31, 37, white) +
    rect(-22, -88, 44, 30, 6, ink) +
    rect(-34, -64, 68, 8, 4, ink) +
    area('M-4-30L22-22L-4-18z', tone.orange.base) +
    line('M-9-11Q0-5 9-11', ink, 2.5) +
    cheeks,
};

/**
 * The feet come first so that the body hides their upper ends.
 */
const goose: Wearer = {
  name: 'goose',
  neck: white,
  shade: tone.grey.hi,
  face: white,
  foot:
    both(area('M14 40L2 58H34z', tone.orange.base)) +
    oval(0, 22, 50, 27, tone.grey.hi) +
    oval(0, 18, 46, 26, white) +
    both(at(44, 16, oval(0, 0, 11, 22, tone.grey.hi), 1, -20)),
  head:
    line('M0-62q-2-14-12-16M0-62q4-14 12-14', white, 6) +
    oval(0, -29, 38, 36, tone.grey.hi) +
    oval(0, -32, 37, 34, white) +
    oval(0, -15, 17, 10, tone.orange.lip) +
    oval(0, -19, 19, 9, tone.orange.base) +
    cheeks,
};

/**
 * With four layers top is -58 - 216 = -274, and the picture runs from -370 to 0. The neck starts
 * 10 above top and ends 14 below the lowest layer, so head and foot cover its ends without a gap.
 */
export function wearerPicture({ name, neck, shade, foot, head }: Wearer, layers: number) {
  const top = -neckY - layers * layerHeight;
  return drawing(`bunchWool ${name} ${layers}`, [-60, top - 96, 120, 96 - top], () =>
    [
      rect(-25, top - 10, 50, layers * layerHeight + 24, 8, shade),
      rect(-25, top - 10, 41, layers * layerHeight + 24, 8, neck),
      ...Array.from({ length: layers - 1 }, (_, i) => line(`M-16 ${top + (i + 1) * layerHeight}q14 6 28 0`, shade, 3)),
      at(0, -neckY, foot),
      at(0, top, head + both(disc(17, -36, 5.5, ink) + disc(18, -38, 1.8, white))),
    ].join(''),
  );
}

/** Laughing eyes and a heart, laid over the head of who is warm at last. */
export const joy = ({ name, face }: Wearer) =>
  drawing(
    `bunchWool joy ${name}`,
    [-70, -90, 140, 180],
    () =>
      both(disc(17, -36, 8, face) + line('M10-33Q17-44 24-33', ink, 3.5)) +
      at(50, -68, kindSign(0, 30, tone.berry.base), 1, 18),
  );

/**
 * The same sign in faded dark, 2 lower, serves as a shadow under the coloured one.
 */
export const tag = (kind: number) =>
  drawing(
    `bunchWool tag ${kind}`,
    [-14, -14, 28, 28],
    () => at(0, 2, kindSign(kind, 26, ink), 1, 0, faded(0.3)) + kindSign(kind, 26),
  );

/** What a row stands on, from edge to edge. */
const terrace = (top: string, side: string) =>
  drawing(
    `bunchWool terrace ${top}`,
    [-700, -40, 1400, 80],
    () =>
      rect(-700, 30, 1400, 12, 0, ink, faded(0.12)) +
      rect(-700, 0, 1400, 32, 0, side) +
      rect(-700, -22, 1400, 36, 0, top),
    4,
  );

/**
 * The order decides which stages get which setting, and the first wall is also the root's
 * backdrop. Terraces are named by their top colour alone, so each entry needs a top colour of its
 * own.
 */
export const farms = [
  {
    wearer: alpaca,
    ground: terrace('#8FE08C', material.soil),
    wall: place('wool pasture', sky('#5FC3F7', '#BFE9FF'), clouds, hills(-120, '#8CCFB8'), hills(200, '#5DBB86', 340)),
  },
  {
    wearer: spool,
    ground: terrace(material.wood, material.woodLip),
    wall: place('wool workshop', sky('#5B7FA6', '#486A91'), stripes(white, 0.07)),
  },
  {
    wearer: snowman,
    ground: terrace(white, material.iceLip),
    wall: place('wool winter', sky('#4A5BB5', '#8FB4EE'), hills(60, '#7F9FE0', 380), specks(6, 0.8)),
  },
  {
    wearer: goose,
    ground: terrace('#F3D58B', '#C99A4B'),
    wall: place('wool barn', sky('#B5644F', '#96503F'), bricks(0.08)),
  },
  {
    wearer: alpaca,
    ground: terrace('#F4C48F', material.soilLow),
    wall: place(
      'wool sunset',
      sky('#B06FB8', '#FFB48A'),
      beams(200, 0.1),
      hills(0, '#B9748F', 460),
      hills(280, '#915C80', 320),
    ),
  },
];
