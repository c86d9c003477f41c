/*
 * Draws each finished house as a string of SVG shapes, in the order of the plans. Small helpers
 * for roofs, bricks, windows, doors and icing return markup, and the house functions join it from
 * back to front, so whatever comes later covers what came before. Measures follow the plan's
 * boxes: column c begins at x = 65 * c and row r at y = 65 * r. Moving a wall or roof off these
 * lines would make the drawing disagree with the plan.
 */
import bread from '~icons/fluent-emoji-flat/bread?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import croissant from '~icons/fluent-emoji-flat/croissant?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { ink, material, type ToneName, tone, white } from '../../art/drawing/palette';
import { area, at, disc, faded, line, num, rect } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import type { PerHouse } from './plans';

/** The finished houses, drawn over their boxes: 65 from box to box, y down. What lies outside of the plan is cut off. */

/** A roof of rounded tiles. */
function roof(x: number, y: number, w: number, h: number, name: ToneName): string {
  const t = tone[name];
  const [wide, high] = [32.5, 32.5];
  let edge = '';
  for (let row = 0; row * high < h; row++) {
    // Odd rows start half a tile further left and run on until the right edge is covered. At a
    // width of 520 an even row has 16 tiles, an odd one 17, which stick out by 16.25 on both
    // sides.
    const shift = row % 2 ? wide / 2 : 0;
    edge += `M${num(x - shift)} ${num(y + row * high)}`;
    // The radius across is half a tile, so each arc spans its tile exactly; sweep flag 0 makes it
    // hang down, by 13.65.
    for (let i = 0; i * wide < w + shift; i++) edge += `a${wide / 2} ${num(0.42 * high)} 0 0 0 ${wide} 0`;
  }
  // The last strip lies below the roof's own height, as a shadow on the wall. A roof therefore has
  // to be drawn after the wall that it shades.
  return [
    rect(x, y, w, h, 0, t.base),
    line(edge, t.lip, 5, faded(0.55)),
    rect(x, y + h - 14, w, 14, 0, t.lip),
    rect(x, y + h, w, 12, 0, ink, faded(0.12)),
  ].join('');
}

function bricks(
  x: number,
  y: number,
  w: number,
  h: number,
  fill: string,
  joint: string,
  wide = 65,
  high = 32.5,
): string {
  let d = '';
  for (let row = 0; row * high < h; row++) {
    d += `M${x} ${num(y + row * high)}h${w}`;
    // Upright joints stand at 65, 130 and so on in even rows and at 32.5, 97.5 and so on in odd
    // ones. The strict comparison keeps a joint off the right edge.
    for (let bx = row % 2 ? wide / 2 : wide; bx < w; bx += wide) d += `M${num(x + bx)} ${num(y + row * high)}v${high}`;
  }
  return rect(x, y, w, h, 0, fill) + line(d, joint, 3.5, faded(0.5));
}

/** A window by the middle of its pane. */
function pane(x: number, y: number, w: number, h: number, frame: string = white, curtains?: string): string {
  const [l, t] = [x - w / 2, y - h / 2];
  // Side -1 is the left curtain, 1 the right one. The steps across add up to zero (-0.34 + 0.26 +
  // 0.08), so the hem ends straight below the outer corner where the cloth began. It is called
  // only when a colour for the curtains was given.
  const cloth = (side: number) =>
    area(
      `M${x + side * (w / 2 - 6)} ${t + 6}h${-side * 0.34 * w}q${side * 0.05 * w} ${0.4 * h} ${side * 0.26 * w} ${0.6 * h}h${side * 0.08 * w}z`,
      curtains!,
    );
  // The glazing bars come last, so they cross in front of both the gleam and the curtains.
  return [
    rect(l - 3, t + 5, w + 6, h, 12, ink, faded(0.14)),
    rect(l, t, w, h, 12, frame),
    rect(l + 7, t + 7, w - 14, h - 14, 7, tone.sky.hi),
    line(`M${l + 14} ${t + 0.5 * h}L${l + 0.5 * w} ${t + 14}`, white, 8, faded(0.6)),
    curtains ? cloth(-1) + cloth(1) : '',
    line(`M${x} ${t + 7}V${t + h - 7}M${l + 7} ${y}H${l + w - 7}`, frame, 6),
  ].join('');
}

/**
 * Here y is the upper edge of the box, unlike in `pane`, where it is the middle. The wood follows
 * the flowers and covers them where they overlap.
 */
const flowerBox = (x: number, y: number, w: number) =>
  [-0.32, 0, 0.32].map((k, i) => placed(i % 2 ? sunflower : tulip, x + k * w, y - 16, 40)).join('') +
  rect(x - w / 2, y, w, 20, 7, material.woodLip) +
  rect(x - w / 2, y, w, 14, 7, material.wood);

/** A door with a round top; (x, y) is the middle of its sill. */
function door(x: number, y: number, w: number, h: number, name: ToneName): string {
  const t = tone[name];
  // Growing widens the leaf and lifts its top but leaves the sill at y. For w 92 and h 176, a
  // growth of 9 gives a radius of 55; the arch still springs at y - 130 and its top rises from y -
  // 176 to y - 185. The larger white leaf behind thus shows as an even frame.
  const leaf = (grow: number) => {
    const r = w / 2 + grow;
    return `M${x - r} ${y}V${y - h + r - grow}a${r} ${r} 0 0 1 ${2 * r} 0V${y}z`;
  };
  return [
    area(leaf(9), white),
    area(leaf(0), t.base),
    line(`M${x - w / 4} ${y - 8}V${y - h + w / 2}M${x + w / 4} ${y - 8}V${y - h + w / 2}`, t.lip, 5, faded(0.7)),
    disc(x, y - h + w / 2, w / 5, tone.sun.hi, `stroke="${t.lip}" stroke-width="5"`),
    disc(x + 0.34 * w, y - 0.36 * h, 6, tone.sun.base),
  ].join('');
}

/**
 * The roof is a plain rectangle over the two upper rows; its slopes appear only when the picture
 * is cut to the plan. The round window follows the roof because it sits on it.
 */
const cottage = () =>
  [
    rect(65, 130, 390, 260, 0, '#FFF1D6'),
    rect(65, 358, 390, 32, 0, '#D9CDBE'),
    line('M110 358v32M175 358v32M240 358v32M305 358v32M370 358v32M420 358v32', '#B9AB99', 4, faded(0.7)),
    roof(0, 0, 520, 130, 'berry'),
    disc(260, 70, 38, white) + disc(260, 70, 29, tone.sky.hi) + line('M260 41v58M231 70h58', white, 6),
    pane(130, 230, 88, 96, white, tone.pink.hi) + flowerBox(130, 290, 104),
    pane(390, 230, 88, 96, white, tone.pink.hi) + flowerBox(390, 290, 104),
    door(260, 390, 92, 176, 'leaf'),
  ].join('');

/** Icing that runs down from the edge of a layer. */
function icing(x: number, y: number, w: number, fill: string): string {
  const drops = [26, 44, 18, 36, 52, 24];
  let d = `M${x} ${y}H${x + w}V${y + 16}`;
  // The edge is drawn from right to left, one drip of 32.5 at a time, so the width must be a
  // multiple of that: 520 gives 16 drips, 390 gives 12. The deepest reaches 16 + 52 + 16.25 =
  // 84.25 below y.
  for (let i = 0, left = w; left > 0.1; i++, left -= 32.5)
    d += `v${drops[i % 6]}a16.25 16.25 0 0 1-32.5 0v${-drops[i % 6]}`;
  return at(0, 6, area(`${d}z`, ink), 1, 0, faded(0.12)) + area(`${d}z`, fill);
}
const sprinkles = (x: number, y: number, w: number, h: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    // The remainders scatter the sprinkles without chance, so they lie the same in every drawing,
    // at least 14 from the sides and 10 from top and bottom. For the lower layer, i = 8 gives
    // 494.4 % 492 = 2.4, hence x 16.4, and 305.6 % 90 = 35.6, hence y 375.6. The area must be
    // wider than 28 and higher than 20.
    const [px, py] = [x + 14 + ((i * 61.8) % (w - 28)), y + 10 + ((i * 38.2) % (h - 20))];
    return at(
      px,
      py,
      rect(-8, -3.5, 16, 7, 3.5, [tone.sun.base, tone.sky.base, tone.leaf.base, tone.berry.base][i % 4]),
      1,
      47 * i,
    );
  }).join('');

/**
 * The three layers are 520, 390 and 260 wide, as are the plan's rows of 8, 6 and 4 boxes. The
 * icing comes after all layers and sprinkles, so its drips run over them.
 */
const cakeHouse = () =>
  [
    rect(0, 260, 520, 195, 0, '#E0A77A') + sprinkles(0, 330, 520, 110, 26),
    rect(65, 130, 390, 130, 0, '#FFE9C4') + sprinkles(65, 186, 390, 60, 12),
    rect(130, 0, 260, 130, 0, tone.pink.base),
    icing(0, 260, 520, white),
    icing(65, 130, 390, tone.pink.hi),
    icing(130, 0, 260, '#FFF7E6'),
    disc(260, 88, 34, tone.cocoa.lip) + disc(260, 88, 25, '#FFE9A8') + line('M260 63v50M235 88h50', tone.cocoa.lip, 6),
    placed(strawberry, 170, 82, 52) + placed(strawberry, 350, 82, 52),
    placed(cherries, 112, 218, 60) + placed(cherries, 408, 218, 60),
    pane(200, 216, 66, 62, tone.cocoa.lip) + pane(320, 216, 66, 62, tone.cocoa.lip),
    placed(lollipop, 52, 398, 96) + placed(lollipop, 468, 398, 96),
    pane(142, 380, 74, 80, tone.cocoa.lip, tone.berry.hi) + pane(378, 380, 74, 80, tone.cocoa.lip, tone.berry.hi),
    door(260, 455, 92, 138, 'cocoa'),
  ].join('');

function awning(x: number, y: number, w: number, h: number): string {
  const wide = 32.5;
  // Each strip brings its own shadow, no wider than itself, so a later shadow can't darken the
  // strip before it. A width of 520 gives 16 strips, beginning with a berry one.
  return Array.from({ length: Math.round(w / wide) }, (_, i) => {
    const d = `M${x + i * wide} ${y}h${wide}v${h}a${wide / 2} 15 0 0 1-${wide} 0z`;
    return at(0, 8, area(d, ink), 1, 0, faded(0.12)) + area(d, i % 2 ? white : tone.berry.base);
  }).join('');
}

/**
 * The awning is last because its lobes reach down to 130 + 62 + 15 = 207, over the upper edges of
 * the shop window and the door, which begin at 190.
 */
const shop = () =>
  [
    rect(0, 0, 520, 455, 0, tone.teal.hi),
    rect(0, 0, 520, 24, 0, tone.teal.lip),
    line('M0 60H520M0 96H520', tone.teal.base, 4, faded(0.5)),
    rect(122, 36, 276, 84, 30, tone.teal.lip) + rect(122, 30, 276, 82, 30, '#FFF7E6'),
    placed(croissant, 180, 71, 66) + placed(bread, 260, 71, 66) + placed(cupcake, 340, 71, 66),
    rect(0, 408, 520, 47, 0, tone.teal.lip),
    rect(28, 190, 286, 204, 16, white) + rect(38, 200, 266, 184, 10, '#FFE9A8'),
    rect(38, 292, 266, 12, 0, material.woodLip) + rect(38, 376, 266, 12, 0, material.woodLip),
    [doughnut, cupcake, doughnut].map((raw, i) => placed(raw, 88 + 84 * i, 258, 66)).join(''),
    [bread, croissant, bread].map((raw, i) => placed(raw, 88 + 84 * i, 342, 66)).join(''),
    rect(352, 190, 130, 265, 16, white) + rect(364, 202, 106, 253, 8, tone.orange.base),
    rect(378, 216, 78, 120, 10, tone.sky.hi) + line('M392 276L432 228', white, 9, faded(0.6)),
    disc(452, 366, 8, tone.sun.hi),
    awning(0, 130, 520, 62),
  ].join('');

/**
 * The two long roofs run across the tower, so its wall is painted again over them from y 60 to 200
 * before its own roof and the clock. The clock, the sign and the double door share the tower's
 * middle, x = 292.5.
 */
const school = () =>
  [
    bricks(65, 260, 455, 260, '#FFC49A', '#D98A5E'),
    rect(195, 65, 195, 65, 0, '#FFE4C4') + rect(195, 0, 195, 200, 0, '#FFE4C4'),
    roof(65, 130, 455, 65, 'sky') + roof(0, 195, 585, 65, 'sky'),
    area('M195 200V60H390V200z', '#FFE4C4'),
    roof(195, 0, 195, 56, 'sky'),
    disc(292.5, 128, 50, tone.sun.lip) + disc(292.5, 124, 50, tone.sun.base) + disc(292.5, 124, 39, white),
    line('M292.5 124V98M292.5 124L310 134', ink, 7) + disc(292.5, 124, 6, tone.berry.base),
    line('M292.5 90v.1M326.500 124v.1M292.5 158v.1M258.5 124v.1', ink, 6),
    [0, 1].map((row) => [112, 192, 393, 473].map((x) => pane(x, 314 + 112 * row, 58, 78)).join('')).join(''),
    rect(236, 300, 113, 44, 14, white) +
      [0, 1, 2].map((i) => disc(264 + 29 * i, 322, 9, [tone.berry.base, tone.sun.base, tone.leaf.base][i])).join(''),
    rect(232, 364, 121, 156, 12, white) +
      rect(241, 374, 50, 146, 4, tone.berry.base) +
      rect(294, 374, 50, 146, 4, tone.berry.base),
    rect(249, 386, 34, 54, 6, tone.sky.hi) + rect(302, 386, 34, 54, 6, tone.sky.hi),
    disc(284, 464, 5, tone.sun.hi) + disc(301, 464, 5, tone.sun.hi),
  ].join('');

/**
 * The lower edge goes in and up by 20 to the middle and back again, which gives the cloth its two
 * tails. `placedStar` is declared further down; that works because banners are drawn only when a
 * house function is called.
 */
const banner = (x: number, y: number, name: ToneName) =>
  area(`M${x - 24} ${y}h48v92l-24-20l-24 20z`, tone[name].base) +
  rect(x - 30, y - 8, 60, 12, 6, tone.sun.base) +
  placedStar(x, y + 36);
const placedStar = (x: number, y: number) =>
  at(x, y, area('M0-14l4 9l10 1l-7.500 6.500l2.500 10L0 7l-9 5.500l2.500-10L-14-4l10-1z', tone.sun.hi));

const castle = () => {
  const [stone, joint] = ['#D5CDEE', '#9E92C8'];
  const slit = (x: number, y: number) =>
    area(`M${x - 15} ${y + 34}V${y - 10}a15 15 0 0 1 30 0V${y + 34}z`, '#5B4A92') +
    area(`M${x - 8} ${y + 34}V${y - 8}a8 8 0 0 1 16 0V${y + 34}z`, tone.sun.base);
  const battlement = [0, 1, 2, 3].map((i) => rect(195 + 36 * i - 6, 130, 22, 26, 4, joint)).join('');
  // The brickwork also fills the space between the towers, which the plan leaves empty in its two
  // upper rows. The inner gate runs from x 195 to 325, exactly the two columns of walls marked W,
  // so those show the shut gate from the start; its darker rim reaches into the boxes beside them.
  return [
    bricks(0, 65, 520, 455, stone, joint),
    rect(195, 130, 130, 14, 0, '#EDE8FA') + battlement,
    [0, 325].map((x) => roof(x, 0, 195, 78, 'grape')).join(''),
    rect(0, 196, 195, 12, 0, joint, faded(0.6)) + rect(325, 196, 195, 12, 0, joint, faded(0.6)),
    slit(97, 140) + slit(423, 140),
    banner(97, 236, 'berry') + banner(423, 236, 'berry'),
    disc(260, 258, 54, white) + disc(260, 258, 44, tone.sky.base),
    area('M260 214a44 44 0 0 1 44 44h-44zM260 302a44 44 0 0 1-44-44h44z', tone.pink.base),
    line('M260 214v88M216 258h88', white, 6),
    slit(97, 400) + slit(423, 400),
    area('M184 520V404a76 66 0 0 1 152 0V520z', joint) + area('M195 520V406a65 56 0 0 1 130 0V520z', '#6B4A36'),
    line('M227 520V352M260 520V348M293 520V352', '#4A3022', 5),
    placed(pottedPlant, 154, 478, 74) + placed(pottedPlant, 366, 478, 74),
  ].join('');
};

/**
 * The wing's wall is drawn as wide as its roof, up to 650, but below the roof the plan ends at
 * 585, so the roof juts out by one box. The balcony's posts follow the upper windows, since they
 * stand in front of them.
 */
const villa = () =>
  [
    rect(65, 130, 390, 390, 0, '#FFF7E6'),
    rect(455, 195, 195, 325, 0, '#FFD9B8'),
    roof(0, 0, 520, 130, 'orange'),
    roof(455, 195, 195, 65, 'leaf'),
    rect(214, 22, 92, 100, 10, white) + pane(260, 74, 74, 78),
    pane(138, 202, 88, 92, white, tone.sky.base) +
      pane(260, 202, 88, 92, white, tone.sky.base) +
      pane(382, 202, 88, 92, white, tone.sky.base),
    rect(65, 268, 390, 16, 0, tone.orange.lip) + rect(65, 284, 390, 12, 0, ink, faded(0.1)),
    Array.from({ length: 13 }, (_, i) => rect(72 + 30.5 * i, 240, 9, 30, 4, white)).join('') +
      rect(65, 234, 390, 11, 5, white),
    pane(138, 382, 92, 104, white, tone.berry.hi) + flowerBox(138, 446, 108),
    pane(382, 382, 92, 104, white, tone.berry.hi) + flowerBox(382, 446, 108),
    door(260, 520, 100, 196, 'sky'),
    pane(520, 330, 92, 88) + rect(474, 400, 92, 120, 12, white) + rect(482, 410, 76, 110, 6, tone.leaf.base),
    line('M520 414v102', tone.leaf.lip, 5) + disc(510, 466, 5, tone.sun.hi) + disc(530, 466, 5, tone.sun.hi),
    rect(65, 506, 520, 14, 0, '#D9CDBE'),
    placed(pottedPlant, 96, 482, 66),
  ].join('');

/**
 * The type asks for one entry per plan, but the order is up to this list: a swapped pair would put
 * a house on another's boxes. The entries are functions, so nothing is drawn until one is called.
 */
export const houses: PerHouse<() => string> = [cottage, cakeHouse, shop, school, castle, villa];
