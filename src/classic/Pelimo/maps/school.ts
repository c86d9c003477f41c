/*
 * Lays out a map of three rooms one above the other, split by inner walls at rows 19 and 12 that
 * leave gaps to walk through. The ground function paints a different floor for each room, and the
 * seams between floors lie under those walls. The outer wall is open on the left at rows 21 to 25,
 * where the finder of id 2 starts.
 */
import abacus from '~icons/fluent-emoji-flat/abacus?raw';
import palette from '~icons/fluent-emoji-flat/artist-palette?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import blueBook from '~icons/fluent-emoji-flat/blue-book?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import crayon from '~icons/fluent-emoji-flat/crayon?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import drum from '~icons/fluent-emoji-flat/drum?raw';
import globe from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import goalNet from '~icons/fluent-emoji-flat/goal-net?raw';
import greenBook from '~icons/fluent-emoji-flat/green-book?raw';
import microscope from '~icons/fluent-emoji-flat/microscope?raw';
import notebook from '~icons/fluent-emoji-flat/notebook?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import slide from '~icons/fluent-emoji-flat/playground-slide?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import { tone, white } from '../../../art/drawing/palette';
import { line, rect } from '../../../art/drawing/shapes';
import { cover, doormat, floor, lawn, partition, scenery, shelves, standing, top, wooden } from './furniture';
import type { MapLook } from './mapPrefab';

/**
 * Used for the outer and the inner walls alike; the left side takes two pieces, rows 8 to 20 and
 * row 26, to leave the entrance between them.
 */
const wall = partition('#7CC4F2');
/**
 * One for each entry of all_pos of id 2, in that order: the backpack belongs to [10, 22], the
 * globe to [10, 11].
 */
const hides = [backpack, drum, pottedPlant, parcel, globe];

/** A school: a classroom above, the hall in the middle, the gym below. */
export const school: MapLook = {
  walls: [
    [wall, 1, 27, 22, 2],
    [wall, 1, 8, 2, 13],
    [wall, 1, 26, 2, 1],
    [wall, 21, 8, 2, 19],
    [wall, 1, 7, 22, 1],
    [wall, 3, 19, 6, 1],
    [wall, 12, 19, 4, 1],
    [wall, 19, 19, 2, 1],
    [top('desk with books', wooden, [notebook, crayon], 44), 6, 21, 3, 2],
    [top('desk with colours', wooden, [palette, crayon], 44), 14, 22, 3, 2],
    [top('desk with abacus', wooden, [abacus], 52), 10, 24, 3, 2],
    [shelves('library', wooden, [books, greenBook, blueBook]), 18, 15, 3, 2],
    [shelves('prizes', tone.sun, [trophy, basketball, microscope]), 18, 10, 3, 2],
    [wall, 3, 12, 5, 1],
    [wall, 12, 12, 5, 1],
    [standing('goal', goalNet, 1.1), 5, 8, 3, 2],
  ],
  covers: hides.map((raw, i) => cover(`school ${i}`, raw)),
  // The three floors meet at y 594 and 874, the middle of the inner walls: row 19 spans 574 to
  // 614, row 12 spans 854 to 894. Shift a wall and its seam must follow. The court lines are
  // placed by hand around the centre of the gym floor, x 80 + 760 / 2 = 460 and y 874 + 200 / 2 =
  // 974, and must come after that floor or it would cover them. The mat, y 350 to 470, fits the
  // entrance at y 334 to 534.
  ground: (view) =>
    [
      lawn(view),
      scenery([
        [tree, 120, 196, 150],
        [tree, 760, 196, 150],
        [bus, 450, 198, 130],
        [slide, 660, 1310, 160],
        [tree, 130, 1300, 150],
        [basketball, 470, 1220, 44],
      ]),
      rect(40, 254, 800, 840, 0, '#FBE3B6'),
      floor.boards(80, 294, 760, 300),
      floor.tiles(80, 594, 760, 280, '#F3F0FB', '#E4DEF5'),
      rect(80, 874, 760, 200, 0, '#F7B37F'),
      line('M120 974H800M460 884V1064', white, 7, 'opacity=".75"'),
      `<circle cx="460" cy="974" r="54" fill="none" stroke="${white}" stroke-width="7" opacity=".75"/>`,
      floor.rug(420, 420, 330, 130, tone.sky),
      doormat(70, 350, tone.leaf),
    ].join(''),
};
