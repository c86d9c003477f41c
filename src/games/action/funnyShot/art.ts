/*
 * Draws the game's pictures from shapes, sized by the same constants from things that the bodies
 * in level.ts use, so a changed radius or board alters both. Pictures have their origin in the
 * middle and y pointing down, except the panel, whose origin is on the wall's top edge. The cover
 * is no picture but a node with its own Graphics.
 */
import { ink, material, night, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { screwMarkup } from '../../../art/things/metal';
import { assign, component, Graphics, type Node, node, type ParticleRecipe } from '../../../engine';
import { board, bulletRadius, cup, gearRadius, pegRadius, portalRadius, stickLength, wall } from './things';

const around = (width: number, height = width) => [-width / 2, -height / 2, width, height] as const;

export const drop = ({ hi, base, lip }: Tones) =>
  drawing(`funnyShot drop ${base}`, around(2 * bulletRadius), () =>
    [disc(0, 0, bulletRadius + 1, lip), disc(0, -1, bulletRadius - 2, base), oval(-6, -7, 6, 4, hi)].join(''),
  );

const wallColours = {
  cream: ['#FFF6DF', '#F3DFB4'],
  mint: ['#E6FAF1', '#BFE6D6'],
  lilac: ['#F1ECFF', '#D3C6F3'],
} as const;
export type WallColour = keyof typeof wallColours;

/** Large and pale: drops and pegs stand out from them. A few are painted with waves. */
function tiles(left: number, height: number, shade: string): string {
  // Rows that don't fit whole are dropped: a height of 860 gives 830 / 118, so 7.
  const [columns, rows] = [6, Math.floor((height - 30) / 118)];
  const pitch = (wall.width - 20) / columns;
  return Array.from({ length: columns * rows }, (_, i) => {
    const [x, y] = [left + 10 + pitch * (i % columns), 22 + 118 * Math.floor(i / columns)];
    // A chequerboard: tile 8 is column 2 of row 1, and 2 + 1 is odd, so it is dark.
    const isDark = ((i % columns) + Math.floor(i / columns)) % 2 > 0;
    // Only multiples of 11 leave no remainder, so tiles 0, 11, 22 and so on get a wave.
    const wave = (i * 7) % 11 ? '' : line(`M${x + 22} ${y + 56}q18-18 36 0t36 0`, material.waterHi, 9);
    return rect(x + 5, y + 5, pitch - 10, 108, 16, isDark ? shade : white, faded(isDark ? 0.3 : 0.65)) + wave;
  }).join('');
}

/** A wall for water games: a framed board with a gutter below. */
export const panel = (colour: WallColour) =>
  drawing(`funnyShot panel ${colour}`, [-375, -20, 750, wall.top - wall.bottom + 60], () => {
    const [face, shade] = wallColours[colour];
    // y is 0 at the wall's top. The box begins 20 above it, and level.ts hangs the picture by its
    // upper edge at wall.top + 20, so the two tops meet.
    const [x, height] = [-wall.width / 2, wall.top - wall.bottom];
    return [
      rect(x - 14, -10, wall.width + 28, height + 56, 40, material.woodLip),
      rect(x - 14, -20, wall.width + 28, height + 56, 40, material.wood),
      line(`M${x + 20} -12H${-x - 20}`, material.woodHi, 7),
      rect(x, 0, wall.width, height, 26, shade),
      rect(x, 8, wall.width, height - 8, 26, face),
      tiles(x, height, shade),
      rect(x, height, wall.width, 24, 10, material.waterLow),
      rect(x, height, wall.width, 9, 4, material.waterHi),
    ].join('');
  });

/** Of wood, so that no drop of water is taken for one. */
export const peg = () =>
  drawing('funnyShot peg', around(2 * pegRadius + 8), () =>
    [
      disc(0, 6, pegRadius, ink, faded(0.14)),
      disc(0, 0, pegRadius, material.woodLip),
      disc(0, -2, pegRadius - 2, material.wood),
      oval(-4, -6, 5, 3, material.woodHi),
    ].join(''),
  );

export const splash = () =>
  drawing('funnyShot splash', around(90, 60), () =>
    [
      oval(0, 18, 38, 9, tone.sky.base),
      ...[-30, -12, 10, 30].map((x, i) => disc(x, i % 3 ? -12 : 2, i % 2 ? 7 : 5, tone.sky.base)),
    ].join(''),
  );

/**
 * A life beyond 0.3, the cup's default sprayHideTime, would be cut short, for the whole spray is
 * switched off then.
 */
export const spray = (): ParticleRecipe => ({
  pictures: [drop(tone.sky)],
  count: 8,
  life: [0.2, 0.3],
  speed: [250, 480],
  angle: 90,
  spread: 35,
  gravity: 1400,
  scale: [0.5, 0.2],
});

export const stick = () =>
  drawing('funnyShot stick', around(stickLength + 40, 40), () =>
    [
      line(`M${-stickLength / 2} 0h${stickLength}`, material.metalLip, 16),
      line(`M${-stickLength / 2} 0h${stickLength}`, material.metalHi, 8),
      ...[-1, 1].map((side) => at((side * stickLength) / 2, 0, screwMarkup('cross', 15))),
    ].join(''),
  );

export const pad = () =>
  drawing('funnyShot pad', around(board.width, 56), () => {
    // The plate has the size of the body in level.ts; the outline adds 3 on each side.
    const [x, y, width, height] = around(board.width, board.height);
    return [
      rect(x - 3, y - 3, width + 6, height + 6, 14, tone.berry.lip),
      rect(x, y, width, height, 12, tone.berry.base),
      line(`M${x + 14} -5h${width - 28}`, tone.berry.hi, 6),
      disc(0, 0, 23, tone.sun.lip),
      disc(0, 0, 19, tone.sun.base),
      disc(0, 0, 8, white),
    ].join('');
  });

/**
 * The lower plate is centred 66 + 48 / 2 = 90 below the middle, where level.ts puts the count.
 */
export const mount = () =>
  drawing('funnyShot mount', around(170, 250), () =>
    [
      disc(0, 0, 68, material.woodLip),
      disc(0, -3, 63, material.wood),
      rect(-48, 68, 96, 52, 24, tone.sky.deep),
      rect(-48, 66, 96, 48, 24, tone.sky.lip),
    ].join(''),
  );

export const saw = () =>
  drawing('funnyShot saw', around(2 * gearRadius), () =>
    [
      area(
        star(12, gearRadius + 8, gearRadius - 10),
        material.metal,
        `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`,
      ),
      disc(0, 0, 22, ink),
      disc(0, 0, 11, tone.berry.base),
    ].join(''),
  );

export const whirl = ({ hi, base, deep }: Tones, isExit: boolean) =>
  drawing(`funnyShot whirl ${isExit}`, around(2 * portalRadius), () =>
    [
      disc(0, 0, portalRadius + 4, base),
      disc(0, 0, portalRadius - 6, isExit ? white : deep),
      ...[0, 120, 240].map((angle) => at(0, 0, line('M0 0q26-4 22-36', hi, 8), 1, angle)),
    ].join(''),
  );

export const cage = () =>
  drawing('funnyShot cage', around(130), () => disc(0, 0, 64, tone.teal.lip) + disc(0, 0, 54, white));
/**
 * Tips lie 27 + 24 = 51 from the hub, so the turning blades stay within the cage's white disc of
 * 54.
 */
export const blades = () =>
  drawing(
    'funnyShot blades',
    around(110),
    () =>
      [0, 90, 180, 270].map((angle) => at(0, 0, oval(27, 7, 24, 14, tone.teal.base), 1, angle)).join('') +
      disc(0, 0, 11, tone.sun.base),
  );
/**
 * Drawn blowing to the right; a fan with side -1 is mirrored by its node's scaleX.
 */
export const air = () =>
  drawing('funnyShot air', around(260, 120), () =>
    line('M-110-48H60q26 0 26-16M-90 0H120m-18-16 18 16-18 16M-110 48H50q26 0 26 16', tone.teal.base, 8, faded(0.7)),
  );

const [half, low] = [cup.width / 2, cup.height / 2];
/**
 * From the left rim down, round the bottom and up to the right rim. It isn't closed, so the
 * outline leaves the top open.
 */
const glass = `M${-half} ${-low}V${low - 16}q0 16 16 16H${half - 16}q16 0 16-16V${-low}`;
const cupBox = around(cup.width, cup.height);

/**
 * Apart from the front, so that the water can be drawn between the two.
 */
export const cupBack = () => drawing('funnyShot cup back', cupBox, () => area(glass, white, faded(0.7)));
export const cupFront = () =>
  drawing('funnyShot cup front', cupBox, () =>
    [
      line(glass, tone.navy.hi, 17),
      line(glass, white, 9),
      line('M-66-56v70', white, 8, faded(0.8)),
      disc(-28, 14, 8, ink),
      disc(28, 14, 8, ink),
      oval(-48, 34, 12, 7, tone.berry.hi),
      oval(48, 34, 12, 7, tone.berry.hi),
      line('M-14 34q14 16 28 0', ink, 6),
    ].join(''),
  );
/**
 * As large as the cup: FSWaterCup shifts the whole picture up behind a mask rather than stretch
 * it.
 */
export const water = () =>
  drawing(
    'funnyShot water',
    cupBox,
    () =>
      rect(-half, -low, cup.width, cup.height, 0, material.water) +
      rect(-half, -low, cup.width, 10, 0, material.waterHi),
  );

/** Night over the whole range, and rays around the winner. Drawn each time: painted, it would fill a dozen screens. */
export function cover(): Node {
  const pen = component(Graphics, { fillColor: night });
  // Inactive and clear at first: playWinAni takes active for a win already shown, and fades the
  // opacity in.
  const covering = node('bgAni', { active: false, opacity: 0, size: [2400, 2400] }, [pen]);
  pen.rect(-1200, -1200, 2400, 2400);
  pen.fill();
  // Comes after the first fill, or the night would take the rays' colour.
  assign(pen, { fillColor: tone.grape.base, fillAlpha: 0.3 });
  const corner = (degrees: number) => {
    const turn = (degrees * Math.PI) / 180;
    return { x: 1200 * Math.cos(turn), y: 1200 * Math.sin(turn) };
  };
  for (let i = 0; i < 14; i++) {
    // The 14 rays stand about 25.7 degrees apart and are 10 wide, which leaves gaps of about 15.7.
    const middle = (360 * i) / 14;
    pen.polygon([{ x: 0, y: 0 }, corner(middle - 5), corner(middle + 5)]);
    pen.fill();
  }
  return covering;
}
