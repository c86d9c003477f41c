/*
 * Holds the markup of small signs and turns them into pictures. Each sign is a function that
 * returns SVG on the same grid, `sign` scales that markup and puts it at a given place, and
 * `glyph` makes a picture of its own from one sign. A colour passed to either goes on to the sign;
 * left out, the sign's default holds.
 */
import type { Picture } from '../../engine/picture';
import { ink, tone, white } from './palette';
import { area, disc, drawing, line } from './shapes';
import { placed } from './svg';

/** Signs on keys, drawn on a grid of 32 × 32 like the pictures of the set. Each has the colour of what it does. */
const signs = {
  // Signs without a parameter, like this one, keep their colours whatever colour is passed.
  exit: () =>
    line('M13 6H9a3.5 3.5 0 0 0-3.5 3.5v13A3.5 3.5 0 0 0 9 26h4M13.5 16H26M20.5 10l6 6l-6 6', tone.berry.base, 4.4),
  restart: (c = tone.sky.base) =>
    line('M24 9.6A10.4 10.4 0 1 0 26.4 17', c, 4.4) + area('M28 4v8.2a1.4 1.4 0 0 1-1.4 1.4h-8.2z', c),
  skip: (c = tone.leaf.base) =>
    area('M5 8.4v15.2a2.4 2.4 0 0 0 3.8 2L19.4 18a2.4 2.4 0 0 0 0-4L8.8 6.4a2.4 2.4 0 0 0-3.8 2z', c) +
    line('M26 8v16', c, 5),
  play: (c = tone.leaf.base) =>
    area('M9 7v18a2.6 2.6 0 0 0 4 2.2L26.6 18.2a2.6 2.6 0 0 0 0-4.4L13 4.8A2.6 2.6 0 0 0 9 7z', c),
  back: (c = ink) => line('M20 6L10 16L20 26', c, 5.4),
  forward: (c = ink) => line('M12 6L22 16L12 26', c, 5.4),
  up: (c = ink) => line('M6 20L16 10L26 20', c, 5.4),
  down: (c = ink) => line('M6 12L16 22L26 12', c, 5.4),
  pause: (c = ink) => line('M11 8v16M21 8v16', c, 6),
  close: (c = white) => line('M9 9l14 14M23 9L9 23', c, 5.6),
  plus: (c = white) => line('M16 7v18M7 16h18', c, 5.6),
  minus: (c = white) => line('M7 16h18', c, 5.6),
  undo: (c = tone.sky.base) => line('M10 25h8.5a7 7 0 0 0 0-14H8M12.5 5.5L6.5 11l6 5.5', c, 4.4),
  more: (c = tone.grape.base) => disc(6.5, 16, 3.6, c) + disc(16, 16, 3.6, c) + disc(25.5, 16, 3.6, c),
  // The bullets are lines only 0.1 long and 5 wide, which need round ends to show as dots.
  list: (c = tone.sky.base) => line('M12 8h14M12 16h14M12 24h14', c, 4.4) + line('M5.5 8h.1M5.5 16h.1M5.5 24h.1', c, 5),
  home: (c = tone.sky.base) =>
    area(
      'M14 4.8L4 13.6A2.4 2.4 0 0 0 5.6 18H7v7.5A2.5 2.5 0 0 0 9.5 28h13a2.5 2.5 0 0 0 2.5-2.5V18h1.4A2.4 2.4 0 0 0 28 13.6L18 4.8a3 3 0 0 0-4 0z',
      c,
    ) + area('M13 28v-6a3 3 0 0 1 6 0v6z', white),
  check: (c = white) => line('M7 17l6 6L25 10', c, 5.6),
  sound: (c = tone.sky.base) =>
    area(
      'M4 12.4v7.2A1.9 1.9 0 0 0 5.9 21.5H9l6.2 5.2a1.5 1.5 0 0 0 2.4-1.2v-19a1.5 1.5 0 0 0-2.4-1.2L9 10.5H5.9A1.9 1.9 0 0 0 4 12.4z',
      c,
    ) + line('M22 12a6 6 0 0 1 0 8M25.6 8a11 11 0 0 1 0 16', c, 3.2),
  music: (c = tone.grape.base) => line('M12 22V8.4L25 5.6V19', c, 3.8) + disc(9, 22.6, 4.4, c) + disc(22, 19.6, 4.4, c),
  question: (c = tone.sky.base) => line('M10.5 11.5a5.6 5.6 0 1 1 8.4 5.2c-2 1.2-2.9 2-2.9 4.1M16 27v.1', c, 4.8),
  video: () =>
    disc(16, 16, 15, white) +
    disc(16, 16, 12.4, tone.grape.base) +
    area('M12.6 11v10a1.4 1.4 0 0 0 2.1 1.2L22.6 17.2a1.4 1.4 0 0 0 0-2.4L14.7 9.8A1.4 1.4 0 0 0 12.6 11z', white),
  // Later shapes cover earlier ones: the lip lies 1.6 lower than the equal disc on top of it, so
  // only its lower edge shows.
  coin: () =>
    disc(16, 17.2, 13.8, tone.sun.lip) +
    disc(16, 15.6, 13.8, tone.sun.base) +
    disc(16, 15.6, 10.6, tone.sun.hi) +
    area('M16 8.4l2.2 4.5l5 .7l-3.6 3.5l.9 4.9L16 19.7l-4.5 2.3l.9-4.9l-3.6-3.5l5-.7z', tone.sun.lip),
  // The white disc is 2.9 larger in radius than the green one and remains as a rim.
  done: () =>
    disc(16, 16, 15.5, white) + disc(16, 16, 12.6, tone.leaf.base) + line('M10.6 16.4l3.8 3.8L21.6 12.4', white, 3.8),
  wrong: () =>
    disc(16, 16, 15.5, white) +
    disc(16, 16, 12.6, tone.berry.base) +
    line('M11.6 11.6l8.8 8.8M20.4 11.6l-8.8 8.8', white, 3.8),
} satisfies Record<string, (colour?: string) => string>;

/**
 * Taken from the object itself, so a new sign is known by name at once.
 */
export type GlyphName = keyof typeof signs;
export const glyphNames = Object.keys(signs) as GlyphName[];

/** The markup of a sign, for pictures that hold one: a square of `size` whose middle is (x, y). */
export function sign(name: GlyphName, x: number, y: number, size: number, colour?: string): string {
  // The type lets signs with and without a colour be called alike; an undefined colour brings in
  // the default.
  const draw: (colour?: string) => string = signs[name];
  return placed(`<svg viewBox="0 0 32 32">${draw(colour)}</svg>`, x, y, size);
}

/**
 * Name, size and colour all go into the drawing's name, so that two different glyphs do not share
 * one. With the default size of 56 the sign's middle is at (28, 28).
 */
export function glyph(name: GlyphName, size = 56, colour?: string): Picture {
  return drawing(
    `glyph ${name} ${size} ${colour ?? ''}`,
    [0, 0, size, size],
    () => sign(name, size / 2, size / 2, size, colour),
    0,
  );
}

/** The purple disc on all that costs a video: 44 on small keys, 56 to 62 inside wide ones. */
export const videoMark = (size = 44) => glyph('video', size);
export const coin = (size = 60) => glyph('coin', size);
