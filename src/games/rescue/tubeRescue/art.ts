/*
 * Draws the pieces of the pipe puzzle: wall, tray, pipes, water, fixtures and small signs. Those
 * drawn in `cellBox` have the centre of the cell as their origin, so level.ts can put them on a
 * cell's spot as they are. Pipe and water follow the same two centre lines and the same turning,
 * which keeps the water in its channel. Some shapes must agree with data elsewhere: the pipes with
 * `openings` in flow.ts, stone and chute with the solids in level.ts.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, dashes, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import type { Spot } from '../../../kits/replay/solution';
import { pathOf } from '../common/water/solid';
import { cellSize, side, TubeItemType } from './TubeDef';

/** The world behind, the two colours of the tiles, their joints and the frame. */
export const places = [
  { world: 'canyon', tiles: ['#FFF7E6', '#FCEBCB'], joint: '#E6CB9C', frame: 'cocoa' },
  { world: 'park', tiles: ['#FFF1EC', '#FFE0D8'], joint: '#EDB9AC', frame: 'berry' },
  { world: 'night', tiles: ['#F3FCF8', '#DDF3EB'], joint: '#A9D6C9', frame: 'teal' },
] as const;
export type Place = (typeof places)[number];

const half = cellSize / 2;
const cellBox = [-half, -half, cellSize, cellSize] as const;

/** The tiled wall on its two posts. */
export const wall = ({ world, tiles, joint, frame }: Place) =>
  drawing(`tubeRescue wall ${world}`, [-350, -332, 700, 860], () => {
    const { hi, base, lip } = tone[frame];
    // Half the width of the grid. The tiles run from -edge to edge both ways, and the frame is
    // measured outwards from there.
    const edge = side * half;
    return [
      rect(-330, 300, 660, 228, 0, tiles[1]),
      line('M-220 340v180M-110 340v180M0 340v180M110 340v180M220 340v180', joint, 4),
      rect(-330, 330, 660, 22, 0, ink, faded(0.1)),
      ...[-338, 314].map((x) => rect(x, 300, 24, 228, 6, lip) + rect(x, 300, 12, 228, 6, base)),
      rect(-edge - 20, -edge - 12, 2 * edge + 40, 2 * edge + 40, 30, lip),
      rect(-edge - 20, -edge - 20, 2 * edge + 40, 2 * edge + 38, 30, base),
      line(`M${14 - edge} ${-edge - 12}H${edge - 14}`, hi, 5),
      rect(-edge - 3, -edge - 3, 2 * edge + 6, 2 * edge + 6, 16, joint),
      ...Array.from({ length: side * side }, (_, i) => {
        // Cells count row by row: with six columns, i = 8 is row 1, column 2, and the odd sum 3
        // picks the second colour.
        const [row, column] = [Math.floor(i / side), i % side];
        return rect(column * cellSize - edge + 2, row * cellSize - edge + 2, 100, 100, 13, tiles[(row + column) % 2]);
      }),
    ].join('');
  });

export const tray = (count: number, { frame }: Place) => {
  // Slots are 114 apart, with 9 more at either end. Three slots give 360, with partitions at 123
  // and 237, each 123 from its own end.
  const width = count * 114 + 18;
  return drawing(`tubeRescue tray ${count} ${frame}`, [0, 0, width, 122], () =>
    [
      rect(0, 0, width, 128, 22, tone[frame].lip),
      rect(7, 7, width - 14, 110, 16, tone.paper.base),
      // Without them two bends side by side look like one pipe.
      ...Array.from({ length: count - 1 }, (_, i) => line(`M${123 + 114 * i} 7V117`, tone[frame].lip, 6)),
    ].join(''),
  );
};

export const mark = () =>
  drawing('tubeRescue mark', cellBox, () =>
    rect(-49, -49, 98, 98, 13, tone.leaf.hi, `stroke="${tone.leaf.base}" stroke-width="5"`),
  );

const stroke = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
/** Left to right, and right to down. */
const ways = [`M${-half} 0H${half}`, `M${half} 0A${half} ${half} 0 0 0 0 ${half}`];
/**
 * Orientation 1 is the path as given; each further one turns it a quarter to the left. A bend that
 * opens right and down thus opens up and right at 2, up and left at 3, left and down at 4, the
 * order of its row in `openings`.
 */
const turned = (rota: number, inner: string) => at(0, 0, inner, 1, -90 * (rota - 1));

const collar = (name: ToneName) =>
  rect(half - 15, -36, 15, 72, 5, tone[name].deep) + rect(half - 13, -33, 11, 66, 4, tone[name].hi);

export const pipe = (type: TubeItemType, rota: number, name: ToneName) =>
  drawing(`tubeRescue pipe ${type} ${rota} ${name}`, cellBox, () => {
    const { hi, base, lip, deep } = tone[name];
    const body = stroke(ways[type], deep, 60) + stroke(ways[type], base, 54) + stroke(ways[type], hi, 36);
    // The collar is drawn at the right end. Half a turn brings the second one to the left end of a
    // straight pipe, a quarter turn to the lower end of a bend.
    const other = at(0, 0, collar(name), 1, type === TubeItemType.双向 ? 180 : 90);
    // The channel comes after the collars, so that it runs unbroken to the edge of the cell and
    // joins the next pipe.
    return turned(rota, body + collar(name) + other + stroke(ways[type], lip, 26));
  });

/**
 * The outer stroke is 27 wide against the channel's 26, so no strip of empty channel shows beside
 * the water.
 */
export const water = (type: TubeItemType, rota: number) =>
  drawing(
    `tubeRescue water ${type} ${rota}`,
    cellBox,
    () => turned(rota, stroke(ways[type], material.waterLow, 27) + stroke(ways[type], material.water, 15)),
    0,
  );

/** The plate with which a fixed pipe is screwed to the wall. */
export const plate = () =>
  drawing('tubeRescue plate', cellBox, () =>
    [
      rect(-49, -49, 98, 98, 13, tone.grey.hi, `stroke="${tone.grey.base}" stroke-width="3"`),
      ...[0, 90, 180, 270].map((angle) =>
        at(0, 0, disc(39, 39, 6.5, tone.grey.lip) + line('M36 36l6 6', white, 2), 1, angle),
      ),
    ].join(''),
  );

/** On pipes that turn: an arrow the way they go, round a "1" where they do so once. */
export const badge = (name: ToneName, once: boolean) =>
  drawing(`tubeRescue badge ${name} ${once}`, [-22, -22, 44, 44], () => {
    const { lip } = tone[name];
    return [
      disc(0, 0, 21, white, `stroke="${lip}" stroke-width="3"`),
      once ? line('M-6-6l7-5v22', lip, 6) : line('M-10 5A11 11 0 1 0-6-9', lip, 5) + area('M-14-14V-1H-1z', lip),
    ].join('');
  });

/**
 * The stub has the widths and the collar of a pipe and ends at the right edge, because `routesOf`
 * lets the water set out to the right.
 */
export const tank = () =>
  drawing('tubeRescue tank', cellBox, () =>
    [
      stroke(`M0 0H${half}`, tone.sky.deep, 60),
      stroke(`M0 0H${half}`, tone.sky.base, 54),
      collar('sky'),
      rect(-52, -50, 82, 102, 24, tone.sky.deep),
      rect(-49, -47, 76, 94, 21, tone.sky.base),
      line('M-40-34H18M-40 35H18', tone.sky.hi, 6),
    ].join(''),
  );

export const valve = () =>
  drawing('tubeRescue valve', [-34, -34, 68, 68], () =>
    [
      disc(0, 0, 26, white, `stroke="${tone.berry.lip}" stroke-width="13"`),
      line(dashes(5, 0, 25, -90), tone.berry.lip, 7),
      disc(0, 0, 26, 'none', `stroke="${tone.berry.base}" stroke-width="8"`),
      disc(0, 0, 8, tone.sun.base),
    ].join(''),
  );

/**
 * Three courses of bricks, with gaps of 4, fill -49 to 49. The middle one has widths 22, 46 and
 * 22, the others 47 and 47, which shifts the joints. The backing square has the corners of
 * `stoneOutline` in level.ts.
 */
export const stone = () =>
  drawing('tubeRescue stone', cellBox, () =>
    [
      rect(-52, -52, 104, 104, 10, '#8C3F2E'),
      ...[-49, -15, 19].flatMap((y, row) =>
        (row === 1
          ? [
              [-49, 22],
              [-23, 46],
              [27, 22],
            ]
          : [
              [-49, 47],
              [2, 47],
            ]
        ).map(
          ([x, width]) => rect(x, y, width, 30, 6, '#D9714E') + line(`M${x + 7} ${y + 7}h${width - 14}`, '#F09C76', 4),
        ),
      ),
    ].join(''),
  );

/** A chute that falls to the right. */
// biome-ignore format: a row of points
export const chuteWay: Spot[] = [[-54, 50], [-50, 22], [50, -42]];

/**
 * Drawn along the points from which level.ts also makes the solid bars, so a change to `chuteWay`
 * moves both.
 */
export const chute = () =>
  drawing('tubeRescue chute', cellBox, () =>
    [
      line('M-34-8V40H40', material.woodLip, 9),
      at(0, 6, line(pathOf(chuteWay), ink, 22, faded(0.16))),
      line(pathOf(chuteWay), material.woodLip, 22),
      line(pathOf(chuteWay), material.wood, 14),
      line('M-44-21 46 37', material.woodHi, 4),
    ].join(''),
  );

/** What the turtle dreams of. */
export const wish = () =>
  drawing('tubeRescue wish', [-36, -36, 72, 72], () =>
    [
      disc(0, 0, 33, white, `stroke="${tone.sky.hi}" stroke-width="3"`),
      disc(-22, 40, 7, white),
      area('M0-23Q17-2 17 7a17 17 0 0 1-34 0Q-17-2 0-23z', tone.sky.base),
      line('M-8 6q0 8 7 9', white, 4),
    ].join(''),
  );
