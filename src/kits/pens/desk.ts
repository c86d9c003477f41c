/*
 * Draws the desk and the mat on which pieces lie. Small helpers build strings of shapes or path
 * data, each mat combines them in a pale and a strong shade of one tone, and desk() puts the
 * result over the planks. Measures start from the table's size, so the patterns are tuned to a mat
 * of 726 by 1210.
 */
import { ink, material, type ToneName, tone, white } from '../../art/drawing/palette';
import { disc, drawing, faded, line, rect } from '../../art/drawing/shapes';
import { mix } from '../../art/figures/build/colour';
import { node, type Pieces, pictureNode } from '../../engine';
import { backdrop } from '../screen/Backdrop';
import { fitBoard } from '../screen/playArea';
import { table } from './layout';

export type Mat = 'notebook' | 'sketchbook' | 'cutting' | 'gingham' | 'quilt' | 'pegboard';

/**
 * The mat reaches 12 units beyond the table at each side and 25 above and below.
 */
const [w, h] = [table.width + 24, table.height + 50];
const [left, top] = [-w / 2, -h / 2];
const each = (count: number, make: (i: number) => string) => Array.from({ length: count }, (_, i) => make(i)).join('');
/**
 * Three layers, the lowest first: a shadow 14 units down, the edge 6 down, then the sheet, which
 * leaves a thin rim of the edge visible below.
 */
const sheet = (fill: string, edge: string, r = 26) =>
  rect(left, top + 14, w, h, r, ink, faded(0.14)) + rect(left, top + 6, w, h, r, edge) + rect(left, top, w, h, r, fill);
/**
 * Only path data, for line() to stroke. The last rule stays at least 20 units off the lower edge:
 * a pitch of 66 from 110 gives 17 rules, the last at 1166 of 1210.
 */
const rows = (pitch: number, from = pitch) =>
  each(Math.floor((h - from - 20) / pitch) + 1, (i) => `M${left + 14} ${top + from + i * pitch}h${w - 28}`);
const columns = (pitch: number) =>
  each(Math.floor((w - 20) / pitch), (i) => `M${left + (i + 1) * pitch} ${top + 14}v${h - 28}`);

const mats: Record<Mat, (pale: string, strong: string) => string> = {
  // Holes come every second rule, 132 apart, and sit midway between two rules.
  notebook: (pale, strong) =>
    sheet('#FFFDF5', strong, 14) +
    line(rows(66, 110), pale, 4) +
    line(`M${left + 84} ${top + 4}v${h - 8}`, tone.berry.hi, 4) +
    each(9, (i) => disc(left + 38, top + 77 + i * 132, 13, material.woodHi)),
  sketchbook: (_, strong) =>
    sheet(strong, strong) +
    rect(left + 12, top + 12, w - 24, h - 22, 14, '#FFFDF5') +
    each(11, (i) => {
      const x = left + 63 + i * 60;
      // Each ring runs from its hole to 6 units above the sheet.
      return disc(x, top + 36, 9, strong) + line(`M${x} ${top + 36}v-42`, material.metalLip, 8);
    }),
  // A pitch of 60.5 divides both sides evenly, into 12 by 20 squares.
  cutting: (pale, strong) => sheet(pale, strong) + line(rows(60.5) + columns(60.5), white, 3, faded(0.7)),
  // The bands are translucent, so the cloth looks darker where they cross.
  gingham: (pale, strong) =>
    sheet(white, strong, 12) +
    each(5, (i) => rect(left + 66 + i * 132, top, 66, h, 0, pale, faded(0.6))) +
    each(9, (i) => rect(left, top + 44 + i * 132, w, 66, 0, pale, faded(0.6))),
  // Fifteen patches in rows of three. As three is odd, leaving out every odd index gives a
  // chequered pattern.
  quilt: (pale, strong) =>
    sheet(pale, strong, 44) +
    each(15, (i) =>
      i % 2 ? '' : rect(left + 30 + (i % 3) * 222, top + 30 + Math.floor(i / 3) * 230, 222, 230, 10, white, faded(0.4)),
    ) +
    rect(
      left + 18,
      top + 18,
      w - 36,
      h - 36,
      30,
      'none',
      `stroke="${strong}" stroke-width="5" stroke-dasharray="20 14"`,
    ),
  // 11 by 18 holes, 64 apart, with equal margins on opposite sides.
  pegboard: (pale, strong) =>
    sheet(pale, strong) +
    each(11 * 18, (i) => disc(left + 43 + (i % 11) * 64, top + 61 + Math.floor(i / 11) * 64, 6, strong, faded(0.45))),
};

const planks = (width: number, height: number) =>
  drawing(
    `pens/desk ${width}×${height}`,
    [0, 0, width, height],
    () =>
      rect(0, 0, width, height, 0, '#EDBB85') +
      each(Math.ceil(height / 150), (i) => {
        // Shifts the grain from plank to plank: it starts at 0, 270, 540, then 210.
        const [x, y] = [(i * 270) % 600, i * 150];
        return (
          line(`M0 ${y}H${width}`, material.wood, 5) + line(`M${x} ${y + 55}h170M${x + 90} ${y + 95}h110`, '#F6CFA0', 7)
        );
      }),
    0,
  );

/**
 * The table's size, not the mat's: penBoard gives its root the same size and fit, so pens and mat
 * stay aligned.
 */
export const tableSize = [table.width, table.height] as const;
/** Makes a node of `tableSize` lie where the mat lies, on every screen. */
export const fitTable = () => fitBoard({ above: 196, below: 184 });

export const deskTop = () => backdrop(planks);

/** A desk from above, with something spread out on it. */
export function desk(mat: Mat, name: ToneName, onMat: Pieces = []): Pieces {
  const { hi, base } = tone[name];
  const picture = drawing(
    `pens/mat ${mat} ${name}`,
    [left, top, w, h],
    () => mats[mat](mix(hi, white, 0.58), mix(hi, base, 0.4)),
    18,
  );
  // Order matters: the desk lies lowest, then the mat's picture, then whatever is put on it.
  return [deskTop(), node('mat', { size: tableSize }, [fitTable(), pictureNode('picture', picture), onMat])];
}
