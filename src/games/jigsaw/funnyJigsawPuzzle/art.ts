/*
 * Draws the scenery, the plan and the finished thing as markup strings. Drawings have y pointing
 * down while the scene has it pointing up, so heights are negated on their way in. Boards are
 * drawn cell by cell around their middle, with a tile 80 wide for each cell; the finished boat
 * alone is one whole drawing. Plan and result share one box, so the second can take the place of
 * the first.
 */
import bird from '~icons/fluent-emoji-flat/bird?raw';
import { material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { cloudMarkup } from '../../../art/things/nature';
import { type Cell, centreOf } from '../common/grid/shapes';

/**
 * The tiles below are drawn from −40 to 40 with fixed numbers, so a change here alone would leave
 * gaps or overlaps.
 */
export const pitch = 80;

/** A bank from `left` to `right`, whose top lies at a height of the scene. */
const bank = (
  left: number,
  right: number,
  top: number,
  [body, cap]: readonly string[] = [material.soil, material.grass],
) =>
  rect(left, -top, right - left, 800, 14, body) +
  [70, 170, 270, 370]
    .map((down, i) => oval(left + (right - left) * (i % 2 ? 0.65 : 0.4), down - top, 20, 12, white, faded(0.2)))
    .join('') +
  rect(left - 4, -top, right - left + 8, 28, 14, cap);
const water = (top: number) =>
  rect(-360, -top, 720, 400, 0, material.water) +
  line(`M-360 ${-top}${'q20 14 40 0'.repeat(18)}`, material.waterHi, 12);
const moon = ['#8C86C4', '#CFC9F2'];

/** What is seen in the frame, round the board. */
export const sceneries = {
  // Bank tops have to agree with the places of the figures: here the walker starts at a height of
  // 151, and its end scene stops it at −169.
  stairs: () => water(-270) + bank(-380, -100, 151) + bank(220, 380, -169),
  magpies: () =>
    disc(0, -210, 78, '#FFF3B8') +
    line('M0 120q-90 70 0 130t0 140', white, 150, faded(0.14)) +
    [-310, 310].map((x) => at(x, 0, cloudMarkup, 0.9) + at(x, 270, cloudMarkup, 1.1)).join(''),
  launch: () =>
    disc(-200, -200, 64, tone.sky.base) +
    area('M-240-230q50-20 50 14t30 40q-40 30-50-10t-30-44', tone.leaf.hi) +
    bank(-380, -210, -167, moon) +
    bank(110, 380, 153, moon),
  bridge: () => water(-230) + bank(-380, -240, 100) + bank(240, 380, 100),
  boat: () => water(-170) + bank(-380, -262, -20, [tone.grey.lip, tone.grey.base]),
};
export type Story = keyof typeof sceneries;

/** Black and white, with a blue wing. */
const magpie = bird
  .replace('#ca0b4a', '#2B2D55')
  .replace('#212121', white)
  .replace(
    '</g>',
    `${oval(12.4, 19, 4.6, 3.6, white)}${area('M15 16.5H26L29 15V20H21Q16 20 15 16.5z', tone.sky.base)}</g>`,
  );

const block = ({ hi, base, lip }: Tones) =>
  rect(-40, -40, 80, 80, 8, lip) + rect(-38, -39, 76, 72, 8, base) + rect(-30, -33, 60, 8, 4, hi);
const bricks =
  rect(-40, -40, 80, 80, 0, '#FFE3C8') +
  [
    [-38, -38, 76],
    [-40, 2, 38],
    [2, 2, 38],
  ]
    .map(([x, y, wide]) => rect(x, y, wide, 36, 5, '#E2704F'))
    .join('');

/** What a cell of the board turns into; `isTop` where one walks on it. */
const materials: Record<Exclude<Story, 'boat'>, (isTop: boolean) => string> = {
  stairs: (isTop) => block(tone.grey) + (isTop ? rect(-42, -41, 84, 20, 8, tone.berry.base) : ''),
  magpies: () => at(0, 10, cloudMarkup, 0.56),
  launch: (isTop) =>
    block(tone.sky) +
    line('M-24-16L24 22M24-16L-24 22', tone.sky.hi, 6) +
    (isTop ? rect(-42, -41, 84, 18, 6, tone.sun.base) : ''),
  // The railing stands 84 above the cell's middle, beyond its edge at 40; a top cell has no other
  // cell of its column there.
  bridge: (isTop) =>
    bricks +
    (isTop
      ? rect(-42, -41, 84, 20, 4, tone.grey.hi) + line('M-40-84H40M-20-84V-42M20-84V-42', material.woodLip, 8)
      : ''),
};

const boat = () =>
  line('M0-236V90', material.woodLip, 14) +
  area('M14-200Q150-100 200 56H14Z', white) +
  area('M-14-170Q-90-70-130 56H-14Z', tone.sun.hi) +
  area('M6-240L70-222L6-204Z', tone.berry.base) +
  area('M-276 80H276Q240 240 160 240H-160Q-240 240-276 80Z', tone.berry.base) +
  rect(-284, 76, 568, 26, 13, white) +
  [-130, 0, 130].map((x) => disc(x, 160, 27, white) + disc(x, 160, 18, tone.sky.hi)).join('');

const eachCell = (cells: readonly Cell[], draw: (cell: Cell) => string) =>
  cells
    .map((cell) => {
      // With three columns the middles lie at −80, 0 and 80. The y is turned round below because
      // centreOf counts upwards.
      const { x, y } = centreOf([cell], cells, pitch);
      return at(x, -y, draw(cell));
    })
    .join('');
/**
 * Left, top, width and height, centred on the origin. A board of 7 by 6 cells takes 560 by 480,
 * and the railing of the five-row bridge, at −160 − 84 = −244, stays inside −260.
 */
const box = [-290, -260, 580, 520] as const;

/** The plan of what is to be built. */
export const planPicture = (story: Story, cells: readonly Cell[]) =>
  drawing(
    `funnyJigsawPuzzle plan ${story}`,
    box,
    () =>
      eachCell(cells, () => rect(-40, -40, 80, 80, 8, white)) +
      eachCell(cells, () => rect(-36, -36, 72, 72, 12, '#D3B98C') + rect(-36, -30, 72, 66, 12, '#F6E9CF')),
  );

/**
 * Rows count downwards, so a cell is a top one if no cell of its column has a smaller row. With
 * the rows '#...' and '##..', the second cell of the lower row is a top one and the first is not.
 */
export const builtPicture = (story: Story, cells: readonly Cell[]) =>
  drawing(`funnyJigsawPuzzle built ${story}`, box, () =>
    story === 'boat'
      ? boat()
      : eachCell(cells, ([x, y]) => materials[story](!cells.some(([column, row]) => column === x && row < y))) +
        // Before all clouds, or the next one would hide a tail.
        (story === 'magpies' ? eachCell(cells, () => placed(magpie, 0, -4, 66)) : ''),
  );
