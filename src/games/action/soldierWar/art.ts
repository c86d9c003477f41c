/*
 * Draws the field's pictures as vector shapes: fences, conquered ground, the flag, the castle with
 * its bars, the hero's camp, the road and the badge. Each exported function hands `drawing` a
 * name, a box and the shapes, and sizes or tones that vary go into the name as well. Shapes are
 * painted in the order of their list, so what comes later covers what came before. Much of the
 * depth comes from laying a lighter shape over a slightly larger one in another shade.
 */
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { type Ground, grounds } from '../../../art/scenery/seasons';

const stone = { hi: '#E9E4F2', base: '#CFC8E0', lip: '#A89FC4' };
/**
 * `to` is a limit for the last x, which need not be met: from -552 to 520 in steps of 64 makes 17
 * pieces, the last at 472.
 */
const row = (from: number, to: number, step: number, draw: (x: number) => string) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => draw(from + i * step)).join('');

/** Drawn from the foot of its pole. */
const flag = ({ base }: Tones, height: number) =>
  line(`M0 0V${-height}`, material.woodLip, 7) + area(`M3 ${-height}l44 16-44 18z`, base);

/** Seen from above: whoever crosses its stakes is in the camp. The stakes of neighbours leave no gap. */
export const fence = (reach: number) =>
  drawing(`soldierWar fence ${reach}`, [-reach, -reach, 2 * reach, 2 * reach], () => {
    // Keeps the stakes close at whatever size: a reach of 75 gives 23 of them about 18 apart, less
    // than the 20 that a lower disc is wide, so they overlap.
    const stakes = Math.round(reach / 3.2);
    const ring = (y: number, radius: number, colour: string) =>
      Array.from({ length: stakes }, (_, i) => {
        const angle = (2 * Math.PI * i) / stakes;
        return disc((reach - 9) * Math.cos(angle), (reach - 9) * Math.sin(angle) + y, radius, colour);
      }).join('');
    // The dark discs sit 10 lower than the light ones and are painted first, so they show as the
    // sides of the stakes.
    return [
      disc(0, 0, reach - 9, tone.berry.hi, faded(0.5)),
      ring(7, 10, material.woodLip),
      ring(-3, 7.5, material.wood),
    ].join('');
  });

/** Ground in the hero's hands. */
export const taken = (reach: number) =>
  drawing(`soldierWar taken ${reach}`, [-reach, -reach, 2 * reach, 2 * reach], () =>
    [disc(0, 0, reach - 6, tone.sky.base, faded(0.35)), disc(0, 0, reach - 16, white, faded(0.5))].join(''),
  );

export const pennant = () => drawing('soldierWar pennant', [-6, -104, 56, 108], () => flag(tone.sky, 100));

/**
 * Shared by the castle and its bars, so that the two fit. The arch ends at -68 - 54 = -122, which
 * is why `bars` moves it down by 122 to hang from 0.
 */
const doorway = 'M-60 0V-68a60 54 0 0 1 120 0V0z';

/** What shuts the castle's doorway; it hangs from its top. */
export const bars = () =>
  drawing('soldierWar bars', [-60, 0, 120, 122], () =>
    clipped('doorway', at(0, 122, area(doorway, white)), line('M-40 0V122M0 0V122M40 0V122M-60 8H60', ink, 7)),
  );

/** The foes' castle, along the far side of the field. */
export const castle = () =>
  drawing('soldierWar castle', [-560, -230, 1120, 230], () => {
    const tower = [
      rect(-52, -150, 104, 150, 8, stone.lip),
      rect(-52, -150, 88, 144, 8, stone.hi),
      area('M-68-144L0-222L68-144z', tone.berry.lip),
      area('M-68-144L0-222L40-144z', tone.berry.base),
      rect(-18, -112, 28, 48, 14, ink, faded(0.7)),
    ].join('');
    // The battlements reach down to -106 and the wall, painted after them, begins at -120, so
    // their feet are hidden. The towers come last because they stand before the wall.
    return [
      rect(-560, -12, 1120, 26, 0, ink, faded(0.16)),
      row(-552, 520, 64, (x) => rect(x, -146, 42, 40, 6, stone.hi)),
      rect(-560, -120, 1120, 120, 0, stone.base),
      rect(-560, -18, 1120, 18, 0, stone.lip),
      row(
        -550,
        480,
        86,
        (x) => rect(x, -100, 46, 20, 6, stone.hi) + rect(x + 36, -58, 46, 20, 6, stone.lip, faded(0.5)),
      ),
      area('M-78 0V-70a78 70 0 0 1 156 0V0z', stone.hi),
      area(doorway, tone.sun.hi),
      [-270, 270].map((x) => at(x, 0, tower)).join(''),
    ].join('');
  });

/** The hero's own tents behind their fence, down to the foot of the tallest screen. */
export const homeCamp = (ground: Ground) =>
  drawing(`soldierWar home ${ground}`, [-560, 0, 1120, 460], () => {
    // The foot is at 0, so `at` can set the tent down anywhere. The flag comes before the cloth,
    // which hides its pole up to 112 of 150.
    const tent = [
      oval(0, 0, 104, 14, ink, faded(0.16)),
      flag(tone.sun, 150),
      area('M-92 0L0-112L92 0z', tone.sky.lip),
      area('M-92 0L0-112L58 0z', tone.sky.base),
      area('M-52 0L-4-84L26 0z', white),
      area('M-34 0L-6-58L10 0z', tone.sky.deep),
    ].join('');
    const stake = area('M-15 76V18L0 0L15 18V76z', material.woodLip) + area('M-15 70V18L0 0L8 18V70z', material.wood);
    // Stakes 30 wide stand 40 apart, which leaves gaps of 10 with the rail showing through. The
    // nearest tent is painted last, over the two behind it.
    return [
      rect(-560, 4, 1120, 456, 0, grounds[ground].bank),
      rect(-560, 40, 1120, 12, 0, material.woodLip),
      row(-540, 540, 40, (x) => at(x, 0, stake)),
      at(-150, 196, tent, 0.85),
      at(150, 196, tent, 0.85),
      at(0, 270, tent, 1.1),
    ].join('');
  });

/** The same all along, so that it can be stretched. */
export const road = () =>
  drawing(
    'soldierWar road',
    [0, -16, 40, 32],
    () => rect(0, -16, 40, 32, 0, white, faded(0.75)) + rect(0, -10, 40, 20, 0, tone.sun.base),
    0,
  );

/**
 * The base is 6 shorter than the lip under it, which leaves a rim along the bottom.
 */
export const badge = ({ base, lip }: Tones) =>
  drawing(
    `soldierWar badge ${base}`,
    [-54, -27, 108, 54],
    () => rect(-58, -31, 116, 64, 32, white) + rect(-54, -27, 108, 56, 28, lip) + rect(-54, -27, 108, 50, 25, base),
  );
