/*
 * Draws the props of these levels as vector pictures. Each exported function hands a name, a box
 * (left, top, width, height) and a callback to drawing; the callback joins its shapes from back to
 * front, with y growing downwards. Functions with parameters put all of them into the name, so
 * that no two variants share one. The scenes place the results as picture nodes, where y grows
 * upwards instead.
 */
import { ink, material, night, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, shade, star } from '../../../art/drawing/shapes';

const { leaf, cocoa, pink, sky, sun, grey, berry, grape } = tone;
/**
 * Calls draw at even steps round a circle, beginning at the right: a count of 12 gives steps of 30
 * degrees. The caller scales cos and sin itself, so the ring may be an ellipse.
 */
const around = (count: number, draw: (cos: number, sin: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) =>
    draw(Math.cos((2 * Math.PI * i) / count), Math.sin((2 * Math.PI * i) / count), i),
  ).join('');
/**
 * Twelve discs sit on the rim of an oval, so the cloud reaches rx + r to each side and ry + r up
 * and down. A box has to leave room for that: the tree's wider crown reaches 180 + 78 = 258 of the
 * 260 units it has.
 */
const puffs = (rx: number, ry: number, r: number, fill: string, y = 0) =>
  oval(0, y, rx, ry, fill) + around(12, (c, s) => disc(rx * c, y + ry * s, r, fill));

/**
 * The foot of the trunk is at y = 0 and everything grows into negative y. The darker crown lies 22
 * units lower than the lighter one and shows beneath it as shade.
 */
export const tree = () =>
  drawing('actionGame tree', [-260, -840, 520, 840], () =>
    [
      oval(0, -4, 130, 16, ink, faded(0.15)),
      area('M-84 0Q-44-40-44-200L-36-560H36L44-200Q44-40 84 0Z', cocoa.base),
      line('M-14-70V-190M16-240V-350M-10-380V-430', cocoa.lip, 9),
      puffs(180, 110, 78, leaf.lip, -630),
      puffs(172, 104, 76, leaf.base, -652),
      line('M-170-720q20-50 76-54M20-790q50-10 84 22', leaf.hi, 14),
    ].join(''),
  );

/**
 * The darker, wider stroke goes first and stays visible as an edge under the lighter one.
 */
export const bough = () =>
  drawing('actionGame bough', [0, -30, 430, 70], () =>
    [line('M10 24Q200 0 410 6', cocoa.lip, 38), line('M10 18Q200-6 410 0', cocoa.base, 30)].join(''),
  );

/**
 * Wing, eye and foot are drawn once for each side, with side as the sign of x. Asleep, the pupil
 * gives way to a curved lid and the wing hangs lower and closer to the body.
 */
export const owl = (isAwake: boolean) =>
  drawing(`actionGame owl ${isAwake}`, [-130, -300, 260, 300], () =>
    [
      area('M-104-210L-100-298L-30-256H30L100-298L104-210Z', cocoa.lip),
      oval(0, -136, 116, 132, cocoa.base),
      oval(0, -84, 72, 74, '#FFE3BC'),
      line('M-38-96q12 14 24 0M14-96q12 14 24 0M-12-62q12 14 24 0', cocoa.hi, 7),
      ...[-1, 1].map((side) =>
        [
          at(side * 106, isAwake ? -140 : -106, oval(0, 0, 26, 66, cocoa.lip), 1, side * (isAwake ? 40 : 6)),
          disc(side * 48, -190, 52, isAwake ? sun.hi : '#FFE3BC'),
          isAwake
            ? disc(side * 46, -190, 29, ink) + disc(side * 46 - 10, -201, 10, white)
            : line(`M${side * 48 - 26} -192q26 28 52 0`, ink, 9),
          line(`M${side * 40 - 12} -8v12m12-12v14m12-14v12`, tone.orange.base, 11),
        ].join(''),
      ),
      area('M-17-168H17L0-132Z', tone.orange.base),
    ].join(''),
  );

/**
 * The stars form a spiral, not a ring: from the first to the last the horizontal radius grows from
 * 130 to 346 while the vertical one shrinks from 330 to 168. Nothing is random, so the sky looks
 * the same each time.
 */
export const nightSky = () =>
  drawing('actionGame night', [-500, -900, 1000, 1800], () =>
    [
      rect(-500, -900, 1000, 1800, 0, night, faded(0.72)),
      around(19, (c, s, i) => at(60 + c * (130 + 12 * i), -420 + s * (330 - 9 * i), area(star(4, 14, 5), sun.hi))),
      area('M150-430a90 90 0 1 0 70 140a76 76 0 0 1-70-140z', sun.hi),
    ].join(''),
  );

/** A shorn sheep, the middle of its belly at (0, 0). */
export const bareSheep = (girth: number) =>
  drawing(`actionGame sheep ${girth}`, [-160, -130, 320, 310], () =>
    [
      oval(0, 176, 120, 16, ink, faded(0.15)),
      line('M-48 0V166M48 0V166', cocoa.deep, 18),
      line(`M-48 0V140M48 0V140`, '#F4A7B4', 20),
      oval(0, 6, 64 + 0.62 * girth, girth, '#F4A7B4'),
      oval(0, 0, 62 + 0.62 * girth, girth - 4, '#FFCDD2'),
      line('M50 0L118-50', '#FFCDD2', 34),
      at(-20, 0, area('M0 12C-30-8-12-24 0-10C12-24 30-8 0 12Z', berry.base), girth / 60),
    ].join(''),
  );

/**
 * The ears come first so that the face covers their inner ends, and the woolly fringe comes after
 * the face to lie on the forehead.
 */
export const sheepHead = () =>
  drawing('actionGame sheep head', [-80, -76, 160, 140], () =>
    [
      at(-56, -10, oval(0, 0, 28, 14, cocoa.base), 1, -24),
      at(56, -10, oval(0, 0, 28, 14, cocoa.base), 1, 24),
      oval(0, 4, 48, 56, '#F3C9A5'),
      puffs(28, 8, 17, white, -48),
      disc(-19, -2, 7, ink),
      disc(19, -2, 7, ink),
      oval(-31, 18, 9, 6, pink.base, faded(0.6)),
      oval(31, 18, 9, 6, pink.base, faded(0.6)),
      line('M0 20v10m-12 3q6 8 12-3q6 11 12 3', ink, 5),
    ].join(''),
  );

/**
 * The white fleece reaches size + 12 to each side but only size - 16 up and down, so it is wider
 * than high. A size of 58 or less would leave its oval without a height.
 */
export const wool = (size: number) =>
  drawing(`actionGame wool ${size}`, [-size - 14, -size + 10, 2 * size + 28, 2 * size - 20], () =>
    [
      puffs(size - 28, size - 56, 44, '#D9D0EC', 8),
      puffs(size - 30, size - 58, 42, white),
      around(5, (c, s) => line(`M${c * size * 0.5 - 14} ${s * size * 0.38}q14 18 28 0`, '#D9D0EC', 7)),
    ].join(''),
  );

/**
 * The nine drips of icing stand 70.2 apart but are 70.4 wide, so neighbours overlap by a hair and
 * show no seam. The last one ends at -316 + 561.6 + 70.4 = 316, flush with the icing above.
 */
export const cake = () =>
  drawing('actionGame cake', [-340, 0, 680, 250], () =>
    [
      oval(0, 226, 336, 26, grey.base),
      oval(0, 218, 336, 26, white),
      rect(-312, 0, 624, 220, 36, '#F4C48F'),
      rect(-312, 130, 624, 30, 0, berry.hi),
      rect(-316, -4, 632, 70, 34, pink.base),
      ...Array.from({ length: 9 }, (_, i) => rect(-316 + 70.2 * i, 20, 70.4, i % 2 ? 70 : 92, 35, pink.base)),
      line('M-286 26q4-12 20-12H-180', white, 9, faded(0.8)),
    ].join(''),
  );

/**
 * The foot stands at y = 0 and the wick rises 12 above the wax. The stripes have fixed places, the
 * highest ending 102 above the foot, so a shorter candle would wear it on its wick; the birthday
 * scene uses 104 and 128.
 */
export const candle = (colour: ToneName, height: number) =>
  drawing(`actionGame candle ${colour} ${height}`, [-16, -height - 14, 32, height + 14], () =>
    [
      line(`M0 ${-height}v-12`, ink, 5),
      rect(-15, -height, 30, height, 8, tone[colour].base),
      line(`M-11-22l22-12M-11-56l22-12M-11-90l22-12`, white, 7, faded(0.8)),
    ].join(''),
  );

/**
 * Its root is at (0, 0), as is that of the wisp, so either can stand on the same wick.
 */
export const flame = () =>
  drawing('actionGame flame', [-22, -62, 44, 62], () =>
    [area('M0-62C34-24 24 0 0 0S-34-24 0-62Z', tone.orange.base), oval(0, -17, 10, 15, sun.hi)].join(''),
  );

export const wisp = () =>
  drawing('actionGame wisp', [-16, -70, 32, 70], () => line('M0-4q-18-14 0-30t0-30', grey.lip, 7, faded(0.6)));

/**
 * Back, seat and arms follow in this order, because the arms have to cover the ends of the other
 * two.
 */
export const sofa = () =>
  drawing('actionGame sofa', [-200, -130, 400, 260], () =>
    [
      line('M-150 100v22M150 100v22', cocoa.lip, 24),
      rect(-176, -130, 352, 200, 50, sky.base),
      rect(-150, -104, 144, 120, 30, sky.hi, faded(0.5)),
      rect(6, -104, 144, 120, 30, sky.hi, faded(0.5)),
      rect(-180, 30, 360, 84, 20, sky.lip),
      rect(-150, 10, 300, 56, 24, sky.hi),
      rect(-200, -24, 66, 136, 30, sky.lip),
      rect(134, -24, 66, 136, 30, sky.lip),
    ].join(''),
  );

export const tail = () =>
  drawing('actionGame tail', [-10, -130, 110, 140], () => {
    // The path is used twice: as a solid orange stroke, then dashed in ink with 12 on and 26 off,
    // which puts a stripe on every 38 units of the curve.
    const way = 'M0 0Q80 0 66-60T90-120';
    return (
      line(way, tone.orange.base, 26) + area(way, 'none', `stroke="${ink}" stroke-width="26" stroke-dasharray="12 26"`)
    );
  });

export const niche = () =>
  drawing('actionGame niche', [-80, -76, 160, 152], () =>
    [rect(-80, -76, 160, 152, 40, cocoa.deep), rect(-80, 60, 160, 16, 8, material.wood)].join(''),
  );

/**
 * The dark body is 12 units taller than the light front and shows as an edge below it. The upper
 * compartment runs from -238 to -88, which is where the scene sets the ice and the cone, at 146
 * and 150 with y upwards.
 */
export const fridge = () =>
  drawing('actionGame fridge', [-130, -260, 260, 520], () =>
    [
      rect(-140, 244, 280, 24, 12, ink, faded(0.15)),
      rect(-130, -260, 260, 516, 36, tone.teal.lip),
      rect(-130, -260, 260, 504, 36, tone.teal.hi),
      rect(-108, -238, 216, 150, 20, material.iceHi),
      rect(-108, -70, 216, 290, 20, material.iceHi),
      rect(-108, -70, 216, 26, 13, material.ice),
      area('M130-70L186-104V270L130 232Z', tone.teal.base),
      line('M168 30v80', white, 12),
    ].join(''),
  );

/**
 * Three inner lines split the frame into four bays, each 160 wide and open at the bottom.
 */
export const carPark = () =>
  drawing('actionGame car park', [-350, -190, 700, 380], () =>
    [
      rect(-350, -180, 700, 380, 36, '#5E6588'),
      rect(-350, -190, 700, 376, 36, '#7F86A8'),
      line('M-320 150V-156H320V150M-160-156V150M0-156V150M160-156V150', white, 9),
    ].join(''),
  );

/**
 * The folds are 61 wide at steps of 60, so that no gap opens between them; the band along the top
 * is drawn last and hides their upper ends.
 */
export const curtain = () =>
  drawing('actionGame curtain', [-150, -170, 300, 340], () =>
    [
      ...[0, 1, 2, 3, 4].map((i) => rect(-150 + 60 * i, -170, 61, 340, 26, i % 2 ? grape.hi : grape.base)),
      rect(-150, -170, 300, 40, 14, grape.lip),
    ].join(''),
  );

export const openWindow = () =>
  drawing('actionGame window', [-136, -150, 272, 300], () =>
    [
      rect(-136, -150, 272, 300, 22, white),
      rect(-118, -132, 236, 256, 12, '#BFE9FF'),
      disc(64, -78, 34, sun.base),
      rect(-144, 120, 288, 28, 12, material.wood),
    ].join(''),
  );

/**
 * The bed comes in two parts so that a sleeper can lie between them. Both use the same box, so
 * they fit together when placed at the same spot.
 */
export const bed = (part: 'frame' | 'quilt') =>
  drawing(`actionGame bed ${part}`, [-190, -210, 380, 420], () =>
    part === 'frame'
      ? rect(-180, -210, 360, 400, 70, material.woodLip) +
        rect(-164, -194, 328, 380, 58, material.woodHi) +
        rect(-130, -130, 260, 130, 50, white)
      : rect(-190, 0, 380, 190, 40, berry.base) +
        rect(-190, -6, 380, 52, 26, white) +
        [-120, -40, 40, 120].map((x, i) => at(x, 86 + 30 * (i % 2), area(star(5, 20, 10), sun.hi))).join('') +
        rect(-196, 156, 392, 54, 22, material.woodLip),
  );

/**
 * The shadow is the same cloud, 8 units lower. The box goes on to y = 300 to hold the small
 * bubbles that trail down to 295.
 */
export const thought = () =>
  drawing('actionGame thought', [-190, -140, 380, 440], () =>
    [
      `<g ${shade(0.1)}>${puffs(136, 84, 52, ink, 8)}</g>`,
      puffs(136, 84, 52, white),
      // Round the speech bubble, down to the cat's ear.
      disc(-4, 162, 24, white),
      disc(4, 218, 17, white),
      disc(-28, 264, 12, white),
      disc(-76, 286, 9, white),
    ].join(''),
  );

export const plate = () =>
  drawing('actionGame plate', [-140, -44, 280, 88], () =>
    [oval(0, 8, 140, 40, sky.lip), oval(0, 0, 140, 40, white), oval(0, 2, 96, 24, '#D6ECFB')].join(''),
  );

export const display = () =>
  drawing('actionGame display', [-110, -56, 220, 112], () =>
    [rect(-110, -56, 220, 112, 32, tone.paper.lip), rect(-104, -46, 208, 96, 27, white)].join(''),
  );

/**
 * All strings meet at (0, 130), the middle of the lower edge. The berry balloon comes last and so
 * lies in front of the other two.
 */
export const balloons = () =>
  drawing('actionGame balloons', [-130, -130, 260, 260], () =>
    (
      [
        [-68, -30, sun],
        [68, -30, grape],
        [0, -62, berry],
      ] as const
    )
      .map(
        ([x, y, { base, lip }]) =>
          line(`M${x} ${y + 60}L0 130`, white, 4) +
          at(x, y, oval(0, 4, 56, 66, lip) + oval(0, 0, 55, 63, base) + line('M-32-16q4-22 22-28', white, 9)),
      )
      .join(''),
  );
