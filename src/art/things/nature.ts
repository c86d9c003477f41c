import rockPicture from '~icons/fluent-emoji-flat/rock?raw';
import type { Picture } from '../../engine/picture';
import { ink, material, white } from '../drawing/palette';
import { area, disc, drawing, faded, line, oval } from '../drawing/shapes';
import { placed } from '../drawing/svg';

// Markup of small scenery, drawn around its foot; the backgrounds strew it about.

export const cloudMarkup = area(
  'M-74 26a26 26 0 0 1-4-51.7A40 40 0 0 1-4-44a34 34 0 0 1 60 14a28 28 0 0 1 18 56z',
  white,
);

export const tuftMarkup = line('M0 0q-2-12-10-16M0 0v-20M0 0q2-12 10-16', '#74C663', 5);

export const flowerMarkup = (petals: string) =>
  [
    disc(0, -7, 6, petals),
    disc(7, 0, 6, petals),
    disc(0, 7, 6, petals),
    disc(-7, 0, 6, petals),
    disc(0, 0, 5, '#FFC730'),
  ].join('');

export const bushMarkup = [
  oval(0, 22, 70, 12, ink, faded(0.14)),
  area('M-62 24a26 26 0 0 1-2-48a34 34 0 0 1 50-22a32 32 0 0 1 50 10a30 30 0 0 1 26 60z', '#5DBB5A'),
  line('M-52-8a20 20 0 0 1 14-14M-14-34a24 24 0 0 1 26-2', '#8ADB7C', 8),
].join('');

export const cloud = () => drawing('cloud', [-102, -70, 204, 98], () => cloudMarkup, 0);
export const flower = (petals: string = white) =>
  drawing(`flower ${petals}`, [-14, -14, 28, 28], () => flowerMarkup(petals), 0);

/** A rock in the way, on its shadow. */
export function rock(size = 100): Picture {
  return drawing(
    `rock ${size}`,
    [0, 0, size, size],
    () =>
      oval(size / 2, 0.86 * size, 0.46 * size, 0.1 * size, ink, faded(0.16)) +
      placed(rockPicture, size / 2, size / 2, size),
  );
}

/** A pond seen from above, with its dark edge on top. It fills its box with a rounded, slightly uneven bank. */
export function pond(width = 250, height = 200): Picture {
  const bank = 'M-120-20C-124-84-62-108 0-100C62-116 128-84 122-14C134 54 72 98 6 90C-62 104-126 54-120-20z';
  const deep = 'M-104-14C-108-68-54-90 0-82C54-96 112-68 106-10C116 46 62 80 6 72C-54 84-110 44-104-14z';
  const top = 'M-104-2C-108-56-54-76 0-68C54-82 112-56 106 2C112 50 62 80 6 72C-54 84-106 48-104-2z';
  return drawing(`pond ${width}×${height}`, [0, 0, width, height], () => {
    const water = area(bank, '#7FCB6C') + area(deep, material.waterLow) + area(top, material.water);
    const gleam = line('M-62-16h40M16 34h52M-44 44h24', material.waterHi, 8);
    return `<g transform="translate(${width / 2} ${height / 2 + 6 * (height / 200)}) scale(${width / 250} ${height / 206})">${water}${gleam}</g>`;
  });
}

/** The print of a paw, 50 across. */
export const pawMarkup = (colour: string) =>
  oval(0, 12, 25, 18, colour) + [-28, -10, 10, 28].map((x, i) => oval(x, i % 3 ? -17 : -6, 8, 10, colour)).join('');

/** The tent of the set, which stands under a moon of its own: a sky has one already, or the sun. */
export const withoutMoon = (tent: string) => tent.replace(/<path fill="#ffb02e"[^>]*>/, '');
