/*
 * Draws what a labyrinth level shows: the landscape, the building from inside and outside,
 * pillars, hand and treasure. The maze gives the geometry with y up, and down flips it for the
 * pictures; the theme gives colours and emoji. The inside and outside share one frame and one
 * outline, so that they match when the outer one fades over the inner. Chance is seeded with the
 * level's number, which makes a level look the same each time.
 */
import hand from '~icons/fluent-emoji-flat/hand-with-fingers-splayed?raw';
import web from '~icons/fluent-emoji-flat/spider-web?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  chance,
  clipped,
  disc,
  drawing,
  faded,
  line,
  oval,
  polygon,
  rect,
  star,
} from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { asBoard } from '../../../art/scenery/behind';
import type { Picture, Rect } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { clouds, floor, hills, place, props, sky, specks } from '../../../kits/screen/layers';
import { baseY, endsOf, type Maze, middleOf, outlineOf, roomSize, spotOf, type Wall } from './maze';
import type { Theme } from './themes';

/**
 * What makes a picture differ, be it level number, theme or size, belongs in its name, so that two
 * different pictures never share one.
 */
const own = (name: string) => `labyrinthTreasure ${name}`;
/** The pictures of a building lie round the level's origin, and have y down. */
const frame = [-330, -500, 660, 1000] as const;
const down = ([x, y]: Spot): Spot => [x, -y];

export const landscape = ({ name, sky: colours, land: [far, near], plant, flier }: Theme) =>
  place(
    own(name),
    sky(...colours),
    name === 'base' || name === 'igloo' ? specks(4, 0.7) : clouds,
    props([flier, 250, -540, 120]),
    hills(20, far),
    props([plant, -340, 160, 190], [plant, 345, 175, 160]),
    floor(near, mix(near, white, 0.4), -baseY - 14),
    () =>
      [
        [-300, 330],
        [60, 560],
        [210, 350],
        [-90, 690],
        [330, 610],
      ]
        .map(([x, y]) => oval(x, y, 62, 11, far, faded(0.6)))
        .join('') + oval(-190, 522, 76, 16, ink, faded(0.14)),
    props([plant, -120, 720, 120], [plant, 70, 690, 84]),
    props([plant, 285, 410, 170], [plant, 185, 455, 90]),
  );

/**
 * Each wall is a stroke of its own, moved to and drawn, so walls that do not meet are not joined.
 */
const wallsPath = (maze: Maze, walls: readonly Wall[]) =>
  walls
    .map(
      (wall) =>
        `M${endsOf(wall)
          .map((end) => down(spotOf(maze, end)).join(' '))
          .join('L')}`,
    )
    .join('');

/** Rooms and walls. */
export function inside(maze: Maze, { stone }: Theme, number: number): Picture {
  return drawing(own(`inside ${number}`), frame, () => {
    const size = roomSize(maze);
    // Drawn from once for each room, column by column from the bottom; another call in between
    // would shift the webs of all later rooms.
    const random = chance(number);
    const rooms = maze.heights.flatMap((height, column) =>
      Array.from({ length: height }, (_, row) => {
        const [x, y] = down(middleOf(maze, [column, row]));
        const tile = rect(
          x - size / 2 + 3,
          y - size / 2 + 3,
          size - 6,
          size - 6,
          10,
          white,
          faded((column + row) % 2 ? 0.05 : 0.1),
        );
        // About one room in eight gets a web, half a room wide and set towards the upper left.
        return tile + (random() < 0.12 ? placed(web, x - 0.2 * size, y - 0.2 * size, 0.5 * size, faded(0.3)) : '');
      }),
    );
    const walls = wallsPath(maze, maze.walls);
    return [
      area(polygon(outlineOf(maze).map(down)), stone.deep),
      ...rooms,
      at(0, 6, line(walls, stone.lip, 20)),
      line(walls, stone.base, 20),
      at(0, -3, line(walls, stone.hi, 6)),
    ].join('');
  });
}

/** An arch whose foot lies on the outer wall. */
function doorway(maze: Maze, door: Wall, { stone, trim }: Theme): string {
  const [column, row, upright] = door;
  // Half a room along the wall from its first end, which is the middle of the opening.
  const [x, y] = down(spotOf(maze, [column + (upright ? 0 : 0.5), row + (upright ? 0.5 : 0)]));
  // The arch is drawn with its arrow up, as for a door in the bottom wall. The turn makes the
  // arrow point inwards: 90 on the left side, -90 on the right, 180 at the top.
  const turn = upright ? (column < maze.heights.length / 2 ? 90 : -90) : row ? 180 : 0;
  // The widest arch reaches 11 beyond this, so in small rooms it must shrink: a room of 100 gives
  // 38, and 2 * 49 = 98 still fits. From 116 on it stays 46.
  const half = Math.min(46, roomSize(maze) / 2 - 12);
  const arch = (r: number, fill: string) => area(`M${-r} 20V-36a${r} ${r} 0 0 1 ${2 * r} 0V20z`, fill);
  const sign = line('M0 0V-44M-13-31L0-45L13-31', tone.sun.hi, 8);
  return at(x, y, arch(half + 11, trim) + arch(half + 3, stone.lip) + arch(half - 3, stone.deep) + sign, 1, turn);
}

/** Each column of rooms, in the pictures' box. */
const columnsOf = (maze: Maze): Rect[] =>
  maze.heights.map((height, column) => {
    const size = roomSize(maze);
    const [x, y] = down(spotOf(maze, [column, height]));
    // The box counts from its upper left corner and not from the level's origin: an x of -200
    // becomes 130.
    return { x: x - frame[0], y: y - frame[1], width: size, height: height * size };
  });

/** What hides the maze: masonry, roofs, windows, an emblem and the ways in. */
export function outside(maze: Maze, theme: Theme, number: number): Picture {
  const { stone, trim, emblem, name } = theme;
  const building = drawing(own(`outside ${number}`), frame, () => {
    const size = roomSize(maze);
    const random = chance(number);
    const outline = polygon(outlineOf(maze).map(down));
    const top = Math.max(...maze.heights) * size;
    let masonry = '';
    // Every second row is shifted by half a stone. Rows go on while their foot is below the
    // highest roof, and what sticks out over the outline is cut off by the clipping further down.
    for (let row = 0; row * 59 < top; row++)
      for (let x = -354 + 59 * (row % 2); x < 300; x += 118) {
        const y = -baseY - 59 * (row + 1);
        masonry += rect(x + 3, y + 3, 112, 53, 9, mix(stone.base, stone.hi, 0.55 * random()));
        masonry += rect(x + 12, y + 8, 50, 6, 3, white, faded(0.25));
      }
    const roofs = maze.heights.map((height, column) => {
      const [x, y] = down(spotOf(maze, [column, height]));
      if (name === 'pyramid')
        return rect(x - 24, y - 24, size + 48, 34, 6, trim) + rect(x - 24, y - 11, size + 48, 8, 0, tone.sun.hi);
      if (name === 'pagoda')
        return (
          area(`M${x - 46} ${y - 14}q34 0 44-32h${size + 4}q10 32 44 32q-8 28-36 28H${x - 10}q-28 0-36-28z`, trim) +
          rect(x - 8, y - 52, size + 16, 10, 5, tone.sun.base)
        );
      // Castle and base get three battlements on top of the roof. The other themes get drips of 26
      // and 40 by turns, and adding the column makes neighbouring roofs start differently.
      const drips = [0.12, 0.5, 0.88].map((share, i) =>
        name === 'castle' || name === 'base'
          ? rect(x + share * size - 11, y - 40, 22, 30, 5, trim)
          : rect(x + share * size - size / 6, y, size / 3, 26 + 14 * ((i + column) % 2), size / 6, trim),
      );
      return (
        rect(x - 22, y - 14, size + 44, 36, 14, ink, faded(0.12)) +
        drips.join('') +
        rect(x - 24, y - 24, size + 48, 36, 14, trim)
      );
    });
    // The emblem hangs by the lowest of the inner columns, so that it stays on the wall. With two
    // columns or fewer the slice is empty, and top keeps the minimum from being infinite.
    const middle = -baseY - 0.52 * Math.min(...maze.heights.slice(1, -1).map((height) => height * size), top) - 40;
    const windows = [-205, 205].map((x) =>
      at(
        x,
        -baseY - 170,
        rect(-30, -42, 60, 84, 28, stone.lip) +
          rect(-22, -34, 44, 68, 22, tone.sun.hi) +
          line('M0-32V32M-20 0H20', stone.lip, 5),
      ),
    );
    // From back to front: the broad outline, the stones clipped to it with a darker strip on the
    // right, then windows, roofs and emblem, and the doors last so that nothing covers a way in.
    return [
      area(outline, stone.lip),
      line(outline, stone.lip, 40),
      line(outline, stone.base, 26),
      clipped('body', area(outline, white), masonry + rect(150, -500, 200, 800, 0, stone.deep, faded(0.1))),
      ...windows,
      ...roofs,
      disc(0, middle + 7, 98, stone.lip),
      disc(0, middle, 98, trim),
      disc(0, middle, 82, mix(stone.hi, white, 0.5)),
      placed(emblem, 0, middle, 122),
      ...maze.doors.map((door) => doorway(maze, door, theme)),
    ].join('');
  });
  return asBoard(building, columnsOf(maze));
}

/**
 * Half the width of the pillar's box below; the two have to change together.
 */
export const pillarRadius = 17;
export const pillar = ({ name, stone }: Theme) =>
  drawing(
    own(`pillar ${name}`),
    [-17, -17, 34, 34],
    () => disc(0, 3, 18, stone.lip) + disc(0, 0, 17, stone.hi) + disc(0, 0, 9, stone.lip),
  );
/**
 * Twice as wide as the pillar: the inner disc of 17 covers the stone, and the faint one makes a
 * ring of 17 round it.
 */
export const glow = () =>
  drawing(
    own('glow'),
    [-34, -34, 68, 68],
    () => disc(0, 0, 34, tone.sun.hi, faded(0.3)) + disc(0, 0, 17, tone.sun.base) + disc(0, 0, 10, white),
  );

/** Its fingers point to the right. */
export const handPicture = () =>
  drawing(own('hand'), [-38, -38, 76, 76], () => at(8, 0, placed(hand, 0, 0, 76), 1, 90));

export const treasurePicture = ({ name, treasure }: Theme, size: number) =>
  drawing(
    own(`treasure ${name} ${size}`),
    [-size / 2, -size / 2, size, size],
    () => area(star(10, 0.56 * size, 0.42 * size), tone.sun.hi, faded(0.75)) + placed(treasure, 0, 0, 0.84 * size),
  );

/** What the hero thinks of. */
export const wish = ({ name, treasure }: Theme) =>
  drawing(
    own(`wish ${name}`),
    [-64, -64, 128, 128],
    () => disc(56, 44, 8, white) + disc(40, 32, 14, white) + disc(0, -4, 48, white) + placed(treasure, 0, -4, 66),
  );
export const prize = ({ name, treasure }: Theme) => emoji(own(`prize ${name}`), treasure, 170);
