/*
 * Draws vector pictures for the pipe boards and builds the tank, gear and tub figures from them.
 * The table of looks gives a liquid its tones, sign and mark, and the helpers after it pass these
 * to tanks, gears, fillings, ribbons and wishes. Figures start with the look of shui and carry one
 * skin for each liquid, keyed by its LiquidType name. Their poses are computed from the time t,
 * which runs from 0 to 1 within a motion. Inside the drawings y grows downward, while the figures'
 * parts are placed with y upward.
 */
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, rect, star } from '../../../../art/drawing/shapes';
import { liquidSigns } from '../../../../art/things/power';
import type { FigureData, Motion, Picture } from '../../../../engine';
import { assign } from '../../../../engine';
import { tubHeight } from './boards';
import { LiquidType } from './PLCDef';

const { shui, bin, du, huo, neng } = LiquidType;
const frost: Tones = { hi: '#F4FEFF', base: '#BDF3F5', lip: '#3FB4C4', deep: '#17707E' };
const flame: Tones = { hi: '#FFA45E', base: '#FA5A1E', lip: '#C2360A', deep: '#7A1E00' };
const spark: Tones = { hi: '#FFF6A8', base: '#FFDA2E', lip: '#D89400', deep: '#8A5A00' };
const poison: Tones = { hi: '#D89BFF', base: '#A93DF0', lip: '#7420B4', deep: '#45106F' };

/** Every liquid has its sign too, on tanks, wishes and in the pipes. `mark` shows on its colour. */
const looks: Partial<Record<LiquidType, { tones: Tones; sign: string; mark: string }>> = {
  [shui]: { tones: tone.sky, sign: liquidSigns.water, mark: white },
  [bin]: { tones: frost, sign: liquidSigns.ice, mark: frost.lip },
  [du]: { tones: poison, sign: liquidSigns.poison, mark: white },
  [huo]: { tones: flame, sign: liquidSigns.fire, mark: spark.hi },
  [neng]: { tones: spark, sign: liquidSigns.power, mark: spark.deep },
};
/**
 * Pipe and None are left out, as they have no entry in the table of looks. Skins are built from
 * this list, so a new liquid needs a place in both.
 */
export const liquids = [shui, bin, du, huo, neng];
export const tonesOf = (liquid: LiquidType): Tones => looks[liquid]!.tones;

const sign = (liquid: LiquidType, x: number, y: number, scale: number, colour = looks[liquid]!.mark) =>
  at(x, y, area(looks[liquid]!.sign, colour, 'fill-rule="evenodd"'), scale);
/**
 * The darker rim is 3 wide whatever the radius, while the sign grows with it: r 37 scales it by
 * about 1.28, r 29 by exactly 1.
 */
const badge = (liquid: LiquidType, x: number, y: number, r: number) =>
  disc(x, y, r, tonesOf(liquid).lip) + disc(x, y, r - 3, tonesOf(liquid).base) + sign(liquid, x, y, r / 29);

// ── Pipes, as pieces that repeat along a ribbon ──

export const pipeColours = { rim: '#4A4870', metal: material.metalHi, bore: '#6B6C96' };
export const pipeWidth = 54;
/**
 * Its band is 31 wide, one more than the bore of a pipe, so no edge of the bore shows beside the
 * liquid.
 */
export const liquidWidth = 34;

/**
 * Runs 2 past the piece at either end, so a piece of 32 is painted from -2 to 34 and repeats join
 * without a gap.
 */
const band = (length: number, width: number, colour: string) => rect(-2, -width / 2, length + 4, width, 0, colour);
const ribbon = (name: string, length: number, width: number, inner: () => string) =>
  drawing(`pipes ${name}`, [0, -width / 2, length, width], inner, 0);

export const pipeRibbon = ribbon('pipe', 32, pipeWidth, () =>
  [band(32, 50, pipeColours.rim), band(32, 43, pipeColours.metal), band(32, 30, pipeColours.bore)].join(''),
);
export const hoseRibbon = ribbon('hose', 16, pipeWidth, () =>
  [
    band(16, 48, tone.leaf.deep),
    band(16, 42, tone.leaf.base),
    rect(4, -21, 6, 42, 0, tone.leaf.hi),
    band(16, 28, tone.leaf.lip),
    rect(4, -14, 6, 28, 0, tone.leaf.base),
  ].join(''),
);
export const liquidRibbon = (liquid: LiquidType): Picture =>
  ribbon(`liquid ${liquid}`, 64, liquidWidth, () => {
    const { base, hi } = tonesOf(liquid);
    // The quarter turn lays the sign along the ribbon, so it lies sideways on a level stretch and
    // in line with a vertical one.
    const turned = at(20, 0, sign(liquid, 0, 0, 0.56), 1, -90);
    return band(64, 31, base) + turned + disc(46, -6, 3.5, hi) + disc(55, 5, 2.5, hi);
  });
export const droplet = drawing('pipes droplet', [-9, -9, 18, 18], () => disc(0, 0, 8, white), 0);

// ── Fittings; they open to the right ──

export const headPicture = drawing('pipes head', [-50, -42, 100, 84], () =>
  [
    area('M-6-24L24-17V17L-6 24z', tone.sun.lip),
    area('M-6-19L21-13V13L-6 19z', tone.sun.hi),
    rect(-50, -42, 52, 84, 20, white),
    rect(-46, -38, 44, 76, 16, tone.berry.lip),
    rect(-43, -35, 38, 70, 13, tone.berry.base),
    line('M-33-17H-15M-33 0H-15M-33 17H-15', tone.berry.hi, 6),
  ].join(''),
);
export const mouthPicture = drawing('pipes mouth', [-36, -48, 72, 96], () =>
  [
    area('M-34-29L-6-42V42L-34 29z', tone.sun.deep),
    area('M-31-26L-6-38V38L-31 26z', tone.sun.lip),
    line('M-26-15L-12-20', tone.sun.hi, 5),
    rect(-12, -48, 24, 96, 11, tone.sun.deep),
    rect(-9, -45, 18, 90, 8, tone.sun.base),
    line('M0-34V-8', tone.sun.hi, 6),
  ].join(''),
);
export const collarPicture = drawing('pipes collar', [-14, -33, 28, 66], () =>
  [
    rect(-14, -33, 28, 66, 9, pipeColours.rim),
    rect(-10, -29, 20, 58, 6, material.metal),
    line('M0-20V-2', white, 5),
  ].join(''),
);

/** The rings between which lines are drawn: a tap's, a jar's, a device's. */
export const ringPicture = (colour: 'berry' | 'sun' | 'leaf'): Picture =>
  drawing(`pipes ring ${colour}`, [-46, -46, 92, 92], () => {
    const t = tone[colour];
    // The three rims are strokes on the same circle of radius 30, so the widths 30, 23 and 16
    // nest. The widest spans radius 15 to 45, which leaves the centre open and just fits the box
    // of 46.
    const rim = (width: number, stroke: string) =>
      `<circle r="30" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;
    const studs = [45, 135, 225, 315].map((turn) => at(0, 0, disc(30, 0, 4, t.hi), 1, turn));
    return [rim(30, white), rim(23, t.lip), rim(16, t.base), ...studs].join('');
  });

// ── Machines ──

const tank = (liquid: LiquidType) =>
  drawing(`pipes tank ${liquid}`, [-70, -124, 140, 124], () => {
    const t = tonesOf(liquid);
    return [
      light(t),
      rect(-22, -124, 44, 20, 8, pipeColours.rim),
      rect(-18, -120, 36, 14, 5, material.metal),
      rect(-70, -112, 140, 112, 30, t.deep),
      rect(-66, -108, 132, 104, 26, t.lip),
      rect(-66, -108, 132, 92, 26, lit(t)),
      line('M-54-78q1-17 16-19', white, 6, faded(0.85)),
      disc(0, -58, 41, white),
      badge(liquid, 0, -58, 37),
    ].join('');
  });

/**
 * Kept apart from the face, so the wheel can turn while the sign stays upright.
 */
const gear = drawing('pipes gear', [-60, -60, 120, 120], () =>
  [
    area(star(10, 57, 45), pipeColours.rim, `stroke="${pipeColours.rim}" stroke-width="10" stroke-linejoin="round"`),
    area(star(10, 55, 43), material.metal, `stroke="${material.metal}" stroke-width="5" stroke-linejoin="round"`),
  ].join(''),
);
const gearFace = (liquid: LiquidType) =>
  drawing(`pipes converter ${liquid}`, [-40, -40, 80, 80], () => disc(0, 0, 40, white) + badge(liquid, 0, 0, 36));

/**
 * The enum's reverse lookup turns the number into the skin's name: shui becomes an entry 'shui'
 * that swaps only the named part.
 */
const skinsOf = (part: string, picture: (liquid: LiquidType) => Picture) =>
  Object.fromEntries(liquids.map((liquid) => [LiquidType[liquid], { [part]: picture(liquid) }]));

function machine(
  name: string,
  parts: FigureData['parts'],
  skins: FigureData['skins'],
  motions: Record<string, Motion>,
) {
  const motion = (asked: string) => motions[asked];
  return { name, width: 140, height: 140, parts, skins, motion, names: Object.keys(motions) } satisfies FigureData;
}
/**
 * The pivot lies at the foot, so a part that stretches in height stays on the ground.
 */
const standing = { x: 0, y: 0, pivotX: 0.5, pivotY: 0 };
const centred = { ...standing, pivotY: 0.5 };
/**
 * Starts and ends at 0 as t goes from 0 to 1, so a repeated motion has no jump.
 */
const beat = (t: number) => Math.sin(2 * Math.PI * t);

export const sourceFigure = machine(
  'pipes source',
  [{ name: 'tank', picture: tank(shui), ...standing }],
  skinsOf('tank', tank),
  {
    daiji: {
      seconds: 0.9,
      pose(t, part) {
        part('tank').scaleY = 1 + 0.018 * beat(t);
      },
    },
  },
);

export const converterFigure = machine(
  'pipes converter',
  [
    { name: 'gear', picture: gear, ...centred },
    { name: 'face', picture: gearFace(shui), ...centred },
  ],
  skinsOf('face', gearFace),
  {
    daiji: {
      seconds: 0.8,
      pose(t, part) {
        // The star has ten points, so 36 degrees is exactly one tooth: the end of the motion looks
        // like its start, and the loop seems to turn on and on.
        part('gear').angle = -36 * t;
      },
    },
  },
);

// ── Tubs ──

const tubOutline = (inset: number, fill: string, more = '') =>
  rect(-92 + inset, -tubHeight + 30 + inset, 184 - 2 * inset, tubHeight - 30 - 2 * inset, 30 - inset, fill, more);

/**
 * Back and front are two pictures, so the filling and whoever sits in the tub can be shown between
 * them. The wall takes 170 of the 200 in height; the rest is for the metal cap of the front.
 */
export const tubBack = drawing('pipes tub back', [-96, -tubHeight, 192, tubHeight], () =>
  tubOutline(0, '#EAF9FF', faded(0.82)),
);
export const tubFront = drawing('pipes tub front', [-96, -tubHeight, 192, tubHeight], () =>
  [
    tubOutline(0, 'none', `stroke="${material.iceLip}" stroke-width="9"`),
    tubOutline(0, 'none', `stroke="${white}" stroke-width="4"`),
    line('M-76-112V-52', white, 7, faded(0.8)),
    rect(-84, -14, 168, 18, 8, material.woodLip),
    rect(-84, -14, 168, 11, 6, material.wood),
    area(
      'M-30-204H30L62-166H-62z',
      pipeColours.rim,
      `stroke="${pipeColours.rim}" stroke-width="8" stroke-linejoin="round"`,
    ),
    area('M-29-203H29L60-167H-60z', material.metal),
    line('M-26-193L-40-176', white, 5),
  ].join(''),
);

/** For those who wait in no tub. */
export const padPicture = drawing('pipes pad', [-96, -tubHeight, 192, tubHeight], () =>
  [
    area('M-84-8V-86a84 84 0 0 1 168 0V-8z', white, faded(0.8)),
    rect(-92, -16, 184, 20, 9, material.woodLip),
    rect(-92, -16, 184, 12, 6, material.wood),
  ].join(''),
);

const fillPicture = (liquid: LiquidType) =>
  drawing(`pipes fill ${liquid}`, [-88, -84, 176, 84], () => {
    const { base, hi } = tonesOf(liquid);
    const waves = 'M-88-76q22-12 44 0t44 0t44 0t44 0';
    const body = area(`${waves}V0H-88z`, base, faded(0.62)) + line(waves, hi, 7);
    const signs = [sign(liquid, -58, -36, 0.5), sign(liquid, 60, -28, 0.42)].join('');
    // The clip ends at -4 and rounds the lower corners like the tub's. Its upper corners, at -120,
    // lie well above the waves near -76 and cut nothing.
    return clipped(`fill${liquid}`, rect(-88, -120, 176, 116, 26, white), body + signs);
  });
const streamPicture = (liquid: LiquidType) =>
  drawing(`pipes stream ${liquid}`, [-14, 0, 28, 156], () =>
    rect(-13, 0, 26, 156, 10, tonesOf(liquid).base, faded(0.8)),
  );

/**
 * Shared by both idle names. It begins at scale 1, where the pouring ends, so the surface goes on
 * without a jump.
 */
const full: Motion = {
  seconds: 1.6,
  pose(t, part) {
    assign(part('fill'), { opacity: 1, scaleY: 1 + 0.04 * beat(t) });
  },
};

/** The liquid in a tub: none at rest, "zhushui" pours it in. */
export const tubFigure = machine(
  'pipes tub',
  [
    { name: 'stream', picture: streamPicture(shui), x: 0, y: 166, pivotX: 0.5, pivotY: 1, hidden: true },
    { name: 'fill', picture: fillPicture(shui), ...standing, y: 2, hidden: true },
  ],
  Object.fromEntries(
    liquids.map((liquid) => [LiquidType[liquid], { fill: fillPicture(liquid), stream: streamPicture(liquid) }]),
  ),
  {
    zhushui: {
      seconds: 0.8,
      pose(t, part) {
        assign(part('fill'), { opacity: 1, scaleY: t });
        // The stream reaches full length at a sixth of the time, keeps its width until t is 0.8,
        // then thins to nothing: at t 0.9 its width is 0.5.
        assign(part('stream'), { opacity: 1, scaleY: Math.min(1, 6 * t), scaleX: Math.min(1, 5 * (1 - t)) });
      },
    },
    daiji: full,
    zhushui_daiji: full,
  },
);

/** What somebody asks for. */
export const wishPicture = (liquid: LiquidType): Picture =>
  drawing(`pipes wish ${liquid}`, [-42, -42, 84, 84], () =>
    [
      disc(0, 4, 41, ink, faded(0.2)),
      area('M-30 20L-36 46L-8 36z', white),
      disc(0, 0, 41, white),
      badge(liquid, 0, 0, 34),
    ].join(''),
  );

export const iceCoat = drawing('pipes ice coat', [-62, -140, 124, 140], () =>
  [
    rect(-62, -140, 124, 140, 18, '#8FDCF7', faded(0.5)),
    rect(-62, -140, 124, 140, 18, 'none', `stroke="${material.iceLip}" stroke-width="5"`),
    line('M-46-96L-20-124M-46-76L-38-85M30-18L48-38', white, 6),
  ].join(''),
);

// ── The pump house ──

export const brick = { base: '#D9774F', deep: '#7E3A26' };

type WallPattern = 'bricks' | 'planks' | 'tiles' | 'plates';
export interface House {
  pattern: WallPattern;
  wall: string;
  joint: string;
  frame: Tones;
  /**
   * The top colours the upper strip of 26, the body the rest below.
   */
  floor: readonly [top: string, body: string];
}

function joints(pattern: WallPattern, width: number, height: number): string {
  // Width and height of one piece. A plank is as high as the wall, so its pattern has a single
  // row.
  const [across, down] = { bricks: [116, 54], planks: [88, height], tiles: [88, 88], plates: [175, 140] }[pattern];
  let d = '';
  for (let row = 0; row * down < height; row++) {
    const y = row * down;
    d += `M0 ${y}H${width}`;
    // Every second row of bricks starts with a half, at 58 instead of 116, which staggers the
    // joints.
    const first = pattern === 'bricks' && row % 2 ? across / 2 : across;
    // No joint comes closer than 20 to the right edge: at a width of 700 the first row of bricks
    // stops at 580, as 696 would leave a sliver.
    for (let x = first; x < width - 20; x += across) {
      d += `M${x} ${y}V${Math.min(height, y + down)}`;
      if (pattern === 'plates') for (const dx of [-16, 16]) d += `M${x + dx} ${y + 16}h2`;
    }
  }
  return d;
}

/** A wall on two posts under a flat roof, `height` from the roof to the floor; the wall ends `open` above that. */
export const housePicture = ({ pattern, wall, joint, frame }: House, height: number, open: number): Picture =>
  drawing(`pipes house ${pattern} ${wall} ${frame.base} ${open}`, [-12, 0, 724, height], () => {
    const low = height - open;
    const post = (x: number) =>
      rect(x, 10, 20, height - 6, 6, frame.lip) + rect(x + 3, 10, 9, height - 6, 4, frame.base);
    // Fourteen of 51 make 714, from -7 to 707, so the awning hangs over the wall by 7 at both
    // ends.
    const scallops = Array.from({ length: 14 }, (_, i) =>
      area(`M${-7 + 51 * i} 14h51v12a25.5 20 0 0 1-51 0z`, i % 2 ? white : frame.base),
    );
    // The order is the order of painting: the posts cover the ends of the wall, and the roof comes
    // last to hide the tops of posts and scallops.
    return [
      rect(0, 0, 700, low, 0, wall),
      line(joints(pattern, 700, low), joint, 5),
      rect(0, 0, 700, 58, 0, ink, faded(0.08)),
      rect(0, low, 700, 18, 0, ink, faded(0.12)),
      rect(0, low - 10, 700, 20, 6, frame.lip),
      rect(0, low - 10, 700, 11, 5, frame.base),
      post(-10),
      post(690),
      ...scallops,
      rect(-16, -2, 732, 22, 10, frame.lip),
      rect(-16, -2, 732, 14, 7, frame.hi),
    ].join('');
  });

/**
 * The shadow is 34 high and the top strip of 26 lies over it, so 8 of shadow show below the strip.
 * The shapes overhang the width of 160 by 4 at either side, so pieces set side by side show no
 * gap.
 */
export const floorPicture = ({ floor: [top, body] }: House): Picture =>
  drawing(
    `pipes floor ${top}`,
    [0, 0, 160, 420],
    () => rect(-4, 0, 168, 420, 0, body) + rect(-4, 0, 168, 34, 0, ink, faded(0.1)) + rect(-4, 0, 168, 26, 0, top),
    0,
  );
