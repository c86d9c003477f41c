/*
 * Draws what surrounds the items: the room behind the stage and the floor beneath them. Both take
 * their colours from one entry of a short list, chosen by the stage's number, and the same count
 * picks the culprit. Pictures are built from back to front, and their names carry what sets one
 * apart from another.
 */
import broom from '~icons/fluent-emoji-flat/broom?raw';
import lotion from '~icons/fluent-emoji-flat/lotion-bottle?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import sponge from '~icons/fluent-emoji-flat/sponge?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { at, clipped, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { bucket } from '../../../art/figures/accessories/bucket';
import { mix } from '../../../art/figures/build/colour';
import { cat, dog, frog, hamster, pig, raccoon } from '../../../art/figures/cast';
import { cloudMarkup } from '../../../art/things/nature';
import { bricks, floor, type Layer, type Place, place, sky, stripes } from '../../../kits/screen/layers';
import { pitch } from './things';

interface Room {
  /**
   * The first of the two also goes into the colour of the room's ground.
   */
  wall: readonly [string, string];
  pattern: Layer;
  /** Of the window's frame and of the floor's rim. */
  trim: ToneName;
  /**
   * Used for the room's ground and, mixed with the trim, for the floor of the stage.
   */
  tiles: string;
}

const rooms: readonly Room[] = [
  { wall: ['#A9E3F7', '#DDF5FB'], pattern: bricks(0.3, 120, 120), trim: 'sky', tiles: '#E3F3FA' },
  { wall: ['#FFDD9C', '#FFF1CF'], pattern: stripes(white, 0.3), trim: 'orange', tiles: '#FFF3DC' },
  { wall: ['#B6EBCB', '#E2F8E9'], pattern: bricks(0.3), trim: 'leaf', tiles: '#E8F7EA' },
  { wall: ['#D5C6FF', '#EFE8FF'], pattern: stripes(white, 0.3, 160), trim: 'grape', tiles: '#F1ECFD' },
  { wall: ['#FFC2D0', '#FFE6E6'], pattern: bricks(0.3, 120, 120), trim: 'pink', tiles: '#FDEEF2' },
];
/**
 * Stages count from 1, and the sixth starts over with the first room: (6 - 1) % 5 = 0.
 */
const roomOf = (number: number) => rooms[(number - 1) % rooms.length];

/** Who made the mess. */
const culprits = [frog, pig, cat, dog, hamster];
/**
 * There are as many culprits as rooms, so each keeps to one room; a longer list on either side
 * would end that pairing.
 */
export const culpritOf = (number: number) => culprits[(number - 1) % culprits.length];
export const cleaner = /*#__PURE__*/ raccoon.with({ dress: ['apron'], wears: [bucket] });

/** Hangs below the display, wherever the top of the screen is. */
const windowOn =
  (trim: ToneName): Layer =>
  ({ h }) => {
    const { hi, base } = tone[trim];
    // The hills reach down to 200 while the pane ends at 110, so the view has to be clipped to the
    // pane below.
    const view = [
      rect(-150, -110, 300, 220, 0, '#BFEAFF'),
      disc(84, -52, 30, '#FFF2B8'),
      at(-70, -40, cloudMarkup, 0.5, 0, faded(0.9)),
      oval(-90, 120, 150, 80, '#A5E3C4'),
      oval(100, 130, 150, 70, '#7BD592'),
    ];
    const frame = mix(hi, white, 0.35);
    return at(
      0,
      250 - h,
      [
        rect(-166, -118, 332, 252, 30, ink, faded(0.1)),
        rect(-166, -126, 332, 252, 30, frame),
        clipped('pane', rect(-150, -110, 300, 220, 18, white), view.join('')),
        line('M0-110V110M-150 0H150', frame, 12),
        rect(-184, 116, 368, 22, 11, mix(base, white, 0.45)),
      ].join(''),
    );
  };

/** Two boards with what a cleaner needs. */
const shelves: Layer = ({ h }) =>
  [
    [-290, plant, sponge],
    [290, lotion, broom],
  ]
    .map(([x, one, other]) =>
      at(
        x as number,
        280 - h,
        rect(-80, 0, 160, 16, 8, white, faded(0.8)) +
          `<g ${faded(0.75)}>${placed(one as string, -34, -36, 76)}${placed(other as string, 38, -32, 66)}</g>`,
      ),
    )
    .join('');

export function roomPlace(number: number): Place {
  const { wall, pattern, trim, tiles } = roomOf(number);
  const ground = mix(wall[0], tone[trim].hi, 0.12);
  // Stages 1 and 6 share this name, and rightly so, because their layers are the same.
  return place(
    `cleanMaster ${number % rooms.length}`,
    sky(...wall),
    pattern,
    windowOn(trim),
    shelves,
    floor(ground, tiles),
  );
}

/** The floor that has to be cleaned: a tile for each cell. */
export function floorPicture(number: number, width: number, height: number) {
  const { trim, tiles } = roomOf(number);
  const { hi, base, lip } = tone[trim];
  // The size is part of the name, because stages with the same room can have floors of different
  // sizes.
  return drawing(
    `cleanMaster floor ${number % rooms.length} ${width}×${height}`,
    [0, 0, width, height],
    () => {
      let all = '';
      // Starts inside the rim and stops before the far one: four columns make a width of 396, so x
      // takes 22, 110, 198 and 286, while 374 is past the limit of 366. Each tile is 82 wide and
      // leaves a gap of 6.
      for (let x = 22; x < width - 30; x += pitch)
        for (let y = 22; y < height - 30; y += pitch) all += rect(x + 3, y + 3, pitch - 6, pitch - 6, 12, white);
      return [
        rect(0, 22, width, height, 36, ink, faded(0.16)),
        rect(0, 14, width, height, 36, mix(lip, white, 0.2)),
        rect(0, 0, width, height, 36, mix(hi, white, 0.4)),
        rect(0, 6, width, height - 6, 34, mix(base, white, 0.35)),
        rect(13, 13, width - 26, height - 26, 24, mix(tiles, base, 0.1)),
        `<g ${faded(0.72)}>${all}</g>`,
      ].join('');
    },
    24,
  );
}
