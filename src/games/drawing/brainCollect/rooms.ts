/*
 * Paints the rooms in which the boards are played. A layer is a function from the size of the view
 * to SVG markup, and a room is a stack of them: wall, floor, things along the wall, the table, rug
 * or bench that carries the board, and props in the corners. Widths run from -w to w and y grows
 * downwards, so the floor reaches from the wall's foot to h. Within a layer, what comes later in
 * the string covers what comes before.
 */
import amphora from '~icons/fluent-emoji-flat/amphora?raw';
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import painting from '~icons/fluent-emoji-flat/framed-picture?raw';
import jar from '~icons/fluent-emoji-flat/jar?raw';
import ladder from '~icons/fluent-emoji-flat/ladder?raw';
import clock from '~icons/fluent-emoji-flat/mantelpiece-clock?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import bags from '~icons/fluent-emoji-flat/shopping-bags?raw';
import cart from '~icons/fluent-emoji-flat/shopping-cart?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import casement from '~icons/fluent-emoji-flat/window?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { clipped, disc, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { isHidden } from '../../../art/scenery/behind';
import { across, type Layer, type Place, place, props, sky, stripes } from '../../../kits/screen/layers';

/** Where the back wall meets the floor. */
const wallFoot = -520;
/**
 * A share of 0 keeps the light tone, and a higher one brings it nearer to white.
 */
const pale = (colour: ToneName, share: number) => mix(tone[colour].hi, white, share);

const wall =
  (colour: ToneName): Layer =>
  (v) =>
    sky(pale(colour, 0.2), pale(colour, 0.7))(v) + stripes(white, 0.3, 90)(v);

/** What stands along the back wall. */
const along =
  (...things: string[]): Layer =>
  ({ w }) =>
    across(w, 150, (x, i) => {
      const thing = things[i % things.length];
      const hangs = thing === casement || thing === painting;
      // Hanging things are put 84 above the wall's foot, standing ones only 46.
      const [y, size] = hangs ? [wallFoot - 84, 112] : [wallFoot - 46, 120];
      // On a wide screen there is room between the plaque and the keys.
      const isBeside = Math.abs(x) > 250 && Math.abs(x) < w - 188;
      // With w 600, things between 250 and 412 from the middle skip the hidden check; with w 438
      // or less there is no such strip, and the check decides alone.
      return !isBeside && isHidden(x, y, size) ? '' : placed(thing, x, y, size);
    });

/**
 * Both floors add this last, or their first row would cover the lower edge of the board and its
 * shadow.
 */
const skirting = (w: number) =>
  rect(-w, wallFoot - 16, 2 * w, 20, 0, white) + rect(-w, wallFoot + 4, 2 * w, 8, 0, ink, faded(0.12));

const tiles =
  (colour: ToneName): Layer =>
  ({ w, h }) => {
    // Odd rows are shifted by one tile, 90, which is half the step of 180 and makes the chequered
    // pattern.
    const row = (_: unknown, i: number) =>
      across(w, 180, (x) => rect(x + 90 * (i % 2), wallFoot + 90 * i, 90, 90, 0, pale(colour, 0.35)));
    // Rounded up so that the last row reaches the lower edge: with h 800 the floor is 1320 high
    // and takes 15 rows.
    const rows = Array.from({ length: Math.ceil((h - wallFoot) / 90) }, row);
    return rect(-w, wallFoot, 2 * w, h - wallFoot, 0, '#FFF8EC') + rows.join('') + skirting(w);
  };

const boards: Layer = ({ w, h }) => {
  // One long joint above each row, then the short ones between its boards. These move by 110 from
  // row to row and repeat after three, so that they do not line up.
  const row = (_: unknown, i: number) =>
    `M${-w} ${wallFoot + 76 * i}H${w}${across(w, 320, (x) => `M${x + 110 * (i % 3)} ${wallFoot + 76 * i}v76`)}`;
  const joints = Array.from({ length: Math.ceil((h - wallFoot) / 76) }, row).join('');
  return rect(-w, wallFoot, 2 * w, h - wallFoot, 0, '#FCE3BE') + line(joints, material.woodHi, 4) + skirting(w);
};

/** What the things lie on reaches from behind the farthest of them to the posts. */
const top = (inset: number, fill: string, drop = 0, more = '') =>
  rect(-362 + inset, -494 + inset + drop, 724 - 2 * inset, 920 - 2 * inset, 44 - inset / 2, fill, more);

/**
 * Painted from the floor upwards. The fringe runs from 420 to 450, but the lip covers it down to
 * 434, so only its last 16 show. The discs take turns between a paler tone and that of the field,
 * which makes them look like rings.
 */
const rug =
  (colour: ToneName): Layer =>
  () =>
    [
      line(
        across(280, 20, (x) => `M${x} 420v30`),
        tone[colour].hi,
        8,
      ),
      top(0, tone[colour].lip, 8),
      top(0, tone[colour].base),
      top(12, 'none', 0, `stroke="${white}" stroke-width="4" stroke-dasharray="14 12"`),
      top(24, pale(colour, 0.25)),
      ...[300, 230, 160, 90].map((r, i) => disc(0, -50, r, pale(colour, i % 2 ? 0.25 : 0.42))),
    ].join('');

/**
 * They begin at 400, above the top's lower edge at 426, and must be painted before the top, which
 * hides their upper ends.
 */
const legs = [-310, 270].map((x) => rect(x, 400, 40, 96, 12, material.woodLip)).join('');

const table =
  (colour: ToneName): Layer =>
  () => {
    const check = (x: number, y: number, width: number, height: number) =>
      rect(x, y, width, height, 0, tone[colour].base, faded(0.12));
    // Strips 66 wide at every 132, in both directions: where two faint ones cross, the colour is
    // deeper, as in woven cloth.
    const checks =
      across(360, 132, (x) => check(x - 33, -500, 66, 940)) + across(500, 132, (y) => check(-370, y - 41, 740, 66));
    // The strips are longer than the cloth and are clipped to its rounded shape. The discs along
    // the lower edge reach down to 453, so that they hang out as scallops below the lip, which
    // ends at 436.
    return [
      top(0, ink, 60, faded(0.12)),
      legs,
      across(240, 66, (x) => disc(x, 420, 33, tone[colour].base)),
      top(0, tone[colour].base, 10),
      top(0, tone[colour].base),
      top(10, pale(colour, 0.8)),
      clipped('cloth', top(10, white), checks),
    ].join('');
  };

/** A mat with a grid in a wooden frame. */
const bench =
  (colour: ToneName): Layer =>
  () => {
    // The middle of the mat lies at y -34, hence the shift. The lines stop 4 short of the mat's
    // edges.
    const grid = across(200, 66, (x) => `M${x} -470v872`) + across(330, 66, (y) => `M-338 ${y - 34}h676`);
    return [
      top(0, ink, 60, faded(0.12)),
      legs,
      top(0, material.woodLip, 24),
      top(0, material.woodHi),
      top(20, mix(tone[colour].base, tone[colour].hi, 0.55)),
      line(grid, white, 3, faded(0.3)),
    ].join('');
  };

const corners = (left: string, right: string) => props([left, -318, 590, 140], [right, 318, 610, 130]);

const shop = (colour: ToneName, floor: ToneName) =>
  place(
    `brainCollect shop ${colour}`,
    wall(colour),
    tiles(floor),
    along(casement, jar, bags, teapot, jar),
    table(colour),
    corners(parcel, cart),
  );
/**
 * The name holds only the first colour: parlours that share it, as those of the balls and the
 * fliers do, should share the paper too, or two different rooms bear one name.
 */
const parlour = (colour: ToneName, paper: ToneName) =>
  place(
    `brainCollect parlour ${colour}`,
    wall(paper),
    boards,
    along(casement, clock, plant, plant, painting),
    rug(colour),
    corners(plant, balloon),
  );
const workshop = (colour: ToneName) =>
  place(
    `brainCollect workshop ${colour}`,
    wall('sun'),
    tiles('grey'),
    along(casement, parcel, ladder, amphora, parcel),
    bench(colour),
    corners(ladder, parcel),
  );

/** Where each theme is played. */
export const rooms: Readonly<Record<string, Place>> = {
  fruit: shop('leaf', 'sun'),
  clothes: parlour('pink', 'teal'),
  balls: parlour('sky', 'sun'),
  sweets: shop('pink', 'teal'),
  vehicles: workshop('navy'),
  flowers: shop('sky', 'pink'),
  instruments: parlour('grape', 'pink'),
  vegetables: shop('orange', 'leaf'),
  swimmers: parlour('teal', 'sky'),
  stationery: workshop('leaf'),
  tools: workshop('teal'),
  fliers: parlour('sky', 'sun'),
  food: shop('berry', 'sky'),
};
