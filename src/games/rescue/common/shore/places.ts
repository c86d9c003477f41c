/*
 * Composes the backdrops for side-view levels out of layers, and pairs each with a ground kind.
 * `sun` and `face` return functions like the other layers, and `place` gets them in painting
 * order, from the sky forwards. The keys of `places` also define `PlaceName`, so the two cannot
 * drift apart.
 */
import { at, disc, faded, line, oval } from '../../../../art/drawing/shapes';
import { clouds, hills, type Layer, place, sky, specks } from '../../../../kits/screen/layers';

/**
 * The wide disc of radius 104 is a faint halo; the solid one of radius 70 comes second and covers
 * its middle.
 */
const sun =
  (x: number, y: number, colour: string): Layer =>
  () =>
    disc(x, y, 104, colour, faded(0.3)) + disc(x, y, 70, colour);

/**
 * Drawn around its own origin and then moved, so it needs the same x and y as the sun it belongs
 * to, and a place after it in the list.
 */
const face =
  (x: number, y: number): Layer =>
  () =>
    at(
      x,
      y,
      line('M-34-8q8-12 16 0M18-8q8-12 16 0', '#C97A1E', 7) +
        line('M-16 16Q0 32 16 16', '#C97A1E', 7) +
        [-44, 44].map((dx) => oval(dx, 12, 11, 7, '#FFB38A', faded(0.8))).join(''),
    );

/** Backgrounds of levels seen from the side, each with the ground that suits it. */
export const places = {
  meadow: {
    ground: 'soil',
    paint: place('rescue meadow', sky('#6CC6FA', '#E4F8FF'), clouds, hills(40, '#BDEBD6'), hills(190, '#9ADFB0', 330)),
  },
  wood: {
    ground: 'soil',
    paint: place('rescue wood', sky('#6CC6FA', '#F4FBE0'), hills(-20, '#C9EECB', 260), hills(160, '#A4DD9F', 300)),
  },
  dusk: {
    ground: 'sand',
    paint: place(
      'rescue dusk',
      sky('#FF9F8E', '#FFE6BC'),
      sun(-190, -60, '#FFF6D6'),
      clouds,
      hills(20, '#F5AE9C'),
      hills(190, '#E58F88', 300),
    ),
  },
  winter: {
    ground: 'snow',
    paint: place(
      'rescue winter',
      sky('#7FA2F0', '#E3DCFF'),
      hills(0, '#B4B9F2'),
      hills(170, '#97A2E6', 320),
      specks(6, 0.8),
    ),
  },
  coast: {
    ground: 'sand',
    paint: place(
      'rescue coast',
      sky('#4DB6F7', '#E9FBFF'),
      sun(230, -520, '#FFF3B0'),
      face(230, -520),
      clouds,
      hills(230, '#A9E2E0', 520),
    ),
  },
} as const;

/**
 * The vistas and slopes are records over this type, so a new place does not compile until it has
 * an entry in both.
 */
export type PlaceName = keyof typeof places;
