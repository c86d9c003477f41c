/*
 * Draws the places, lanes, cars and ticks of the game as vector pictures. Places and cars take
 * tone and sign from the same list of colours, so a car and the place it wants match by shape as
 * well as by colour. The type or the size is part of each picture's name, which keeps the variants
 * apart.
 */
import { ink, kinds, type ToneName, tone, white, world } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { kindSign } from '../../../art/things/signs';
import { topCar } from '../../../art/things/vehicles';
import { TypeEnum } from './PMType';

const own = (name: string) => `parkMaster ${name}`;
const kerb = '#F4F7FD';
/**
 * Also gives the places their touch size in the level.
 */
export const padRadius = 96;

/** In the order of `TypeEnum`. */
const colours: readonly ToneName[] = ['grey', 'berry', 'sun', 'grape', 'sky', 'leaf'];
/**
 * The sign is found by its tone, so a colour in the list needs an entry of the same tone among the
 * kinds.
 */
const signOf = (type: TypeEnum, size: number, fill?: string) =>
  kindSign(
    kinds.findIndex((kind) => kind.tone === colours[type]),
    size,
    fill,
  );

/**
 * Angles of the eight small signs. They sit 77 from the centre, midway in the coloured band
 * between the radii 63 and 91.
 */
const ring = [0, 45, 90, 135, 180, 225, 270, 315];

/** A round place: its colour and sign show all round the car that stands on it. */
export const pad = (type: TypeEnum) =>
  drawing(
    own(`pad ${type}`),
    [-padRadius, -padRadius, 2 * padRadius, 2 * padRadius],
    () => {
      const t = tone[colours[type]];
      const middle =
        type === TypeEnum.None
          ? line('M-14 32V-32H6a20 20 0 0 1 0 40H-14', white, 12, faded(0.6))
          : disc(0, 0, 91, t.base) +
            disc(0, 0, 63, white) +
            disc(0, 0, 59, mix(t.hi, white, 0.7)) +
            signOf(type, 66, t.base) +
            // A car hides the large one.
            ring.map((angle) => at(0, 0, at(0, -77, signOf(type, 21)), 1, angle)).join('');
      return (
        disc(0, 8, padRadius + 9, ink, faded(0.14)) +
        disc(0, 0, padRadius + 9, kerb) +
        disc(0, 0, padRadius, world.streetRoad) +
        middle
      );
    },
    20,
  );

/** From the rim of one place to the rim of the next, to the right. */
export const lanePicture = (length: number, isOneWay: boolean) =>
  drawing(own(`lane ${length} ${isOneWay}`), [-length / 2, -46, length, 92], () => {
    const half = length / 2;
    // Spread by shares of half the length: on a lane of 200 they stand at -55, 0 and 55. All point
    // right, so the level has to turn the picture from start to end.
    const arrows = [-0.55, 0, 0.55]
      .map((share) => at(share * half, 0, line('M-18 0H16M2-15L17 0L2 15', tone.sun.hi, 9)))
      .join('');
    return [
      rect(10 - half, -52, length - 20, 104, 0, ink, faded(0.08)),
      rect(8 - half, -46, length - 16, 92, 0, kerb),
      rect(-half, -38, length, 76, 0, isOneWay ? '#666D92' : world.streetRoad),
      isOneWay ? arrows : line(`M${24 - half} 0H${half - 20}`, white, 6, 'stroke-dasharray="24 26" opacity=".85"'),
    ].join('');
  });

export const carPicture = (type: TypeEnum) => {
  const car = topCar(colours[type], 146, 80);
  // The outer svg tags are cut off so that the car can share one drawing with its sign.
  const body = car.svg().replace(/^<svg[^>]*>|<\/svg>$/g, '');
  return drawing(own(`car ${type}`), [0, 0, 146, 80], () => body + at(68, 39, signOf(type, 32)));
};

export const tickPicture = () =>
  drawing(
    own('tick'),
    [-26, -26, 52, 52],
    () => disc(0, 0, 26, white) + disc(0, 0, 21, tone.leaf.base) + line('M-10 1L-3 8L10-7', white, 6),
  );
