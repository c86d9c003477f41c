/*
 * Draws what the coin game shows: coins, grooves, badges, the shutter and the till, and lists the
 * shops with their keepers and walls. The functions take a colour number of SCColorType and turn
 * it into a shared kind through kindOfColor, which gives both the tones and the sign. Shapes are
 * joined in painting order, so a later one covers an earlier one. Most measures are taken from a
 * centre at 0, and a change to one has to be matched in the box of its drawing.
 */
import candy from '~icons/fluent-emoji-flat/candy?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import gem from '~icons/fluent-emoji-flat/gem-stone?raw';
import bag from '~icons/fluent-emoji-flat/money-bag?raw';
import envelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import { sign } from '../../../art/drawing/glyphs';
import { ink, material, night, type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { cat } from '../../../art/figures/cast/cat';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { kindSign, kindTones } from '../../../art/things/signs';
import {
  awning,
  beams,
  bricks,
  curtains,
  lanterns,
  place,
  planks,
  sky,
  specks,
  stripes,
} from '../../../kits/screen/layers';
import { kindOfColor } from './SCGameUtil';

/**
 * The same size as the box of grooveOf, 2 × 62 by 2 × 220; the two have to change together.
 */
export const groove = { width: 124, height: 440 };

/**
 * Of most coins in a stack only the rim is seen. Each kind has its own: dash, gap and width of lines on it. They differ
 * most between red and green, and between pink and teal, whose colours some players can't tell apart.
 */
const rims: readonly (readonly (readonly [dash: number, gap: number, width: number])[])[] = [
  [[2, 8.7, 3]],
  [],
  [[2.5, 11, 13]],
  [[0, 16.1, 8]],
  [[12.4, 12.4, 12]],
  [[16, 16.2, 6]],
  [[0, 25.8, 12]],
  [[300, 0, 6]],
  [
    [300, 0, 12],
    [300, 0, 5],
  ],
];
const rim = (color: number, { hi, base }: Tones) =>
  rims[color]
    .map(([dash, gap, width], i) => {
      // Round ends lengthen a dash by the width of its line, so short dashes get straight ones. A
      // dash of 0 must have round ends, since they are all that is seen of it: it becomes a dot.
      const ends = dash && dash < 14 ? 'butt' : 'round';
      const look = `stroke="${i ? base : hi}" stroke-width="${width}" stroke-linecap="${ends}"`;
      // A dash of 300 is longer than the way round, 2π × 39.5 or about 248, so such a ring is
      // drawn solid, without a dash pattern.
      return disc(0, 3, 39.5, 'none', dash < 300 ? `${look} stroke-dasharray="${dash} ${gap}"` : look);
    })
    .join('');

/** Colour 0 is the grey cover. */
export function coin(color: number) {
  // Colour 0 has the kind -1, which stands for no kind, so it takes the plain tones here and gets
  // no sign below. Colour 3, for example, becomes kind 5.
  const t = color ? kindTones(kindOfColor[color]) : tone.off;
  return drawing(`separateChanllenge coin ${color}`, [-52, -52, 104, 104], () =>
    [
      disc(0, -5, 51, t.deep),
      disc(0, -2, 50, t.lip),
      disc(0, 3, 48, t.base),
      rim(color, t),
      disc(0, 3, 32, t.lip),
      disc(0, 5, 30, t.hi),
      color ? at(0, 4, kindSign(kindOfColor[color], 40, t.lip)) : '',
      line('M-36-22A44 44 0 0 1-14-38', white, 5, faded(0.75)),
    ].join(''),
  );
}

/** A groove, lined in the colour that it asks for. */
export function grooveOf(color: number) {
  // A groove without a colour gets paper tones and a fixed violet lining.
  const t = color ? kindTones(kindOfColor[color]) : tone.paper;
  return drawing(`separateChanllenge groove ${color}`, [-62, -220, 124, 440], () =>
    [
      rect(-62, -170, 124, 390, 58, t.base),
      rect(-56, -164, 112, 378, 54, night),
      rect(-56, -150, 112, 364, 54, color ? t.deep : '#4A3C78'),
      rect(-12, -120, 24, 300, 12, white, faded(0.06)),
    ].join(''),
  );
}

/**
 * The lip is painted first and reaches to 31, the face over it only to 24, so a strip of the lip
 * stays visible as an edge.
 */
const plate = (fill: string, lip: string) =>
  rect(-52, -25, 104, 56, 20, lip) + rect(-52, -28, 104, 52, 20, fill, `stroke="${white}" stroke-width="4"`);

export function badge(color: number) {
  // Needs a real colour: unlike coin and grooveOf, it has no case for 0.
  const t = kindTones(kindOfColor[color]);
  return drawing(
    `separateChanllenge badge ${color}`,
    [-52, -28, 104, 56],
    () => plate(t.base, t.deep) + at(0, -2, kindSign(kindOfColor[color], 36)),
  );
}
/**
 * Has the same box as badge, so either can stand in the other's place.
 */
export const doneBadge = () =>
  drawing(
    'separateChanllenge done',
    [-52, -28, 104, 56],
    () => plate(white, tone.sun.lip) + sign('check', 0, -2, 42, tone.leaf.base),
  );

/**
 * As wide and tall as the frame in grooveOf, 124 by 390, but centred on 0. The frame starts at
 * -170 and the shutter at -195, so it covers the frame when placed 25 further along.
 */
export const shutter = () =>
  drawing('separateChanllenge shutter', [-62, -195, 124, 390], () =>
    [
      rect(-62, -195, 124, 390, 58, material.metalLip),
      rect(-56, -189, 112, 378, 54, material.metal),
      ...[-130, -90, 90, 130].map((y) => line(`M-44 ${y}H44`, material.metalLip, 5, faded(0.6))),
      line('M-17-8V-24A17 17 0 0 1 17-24V-8', material.metalLip, 10),
      rect(-31, -12, 62, 52, 12, tone.sun.base),
      disc(0, 12, 8, tone.sun.deep),
    ].join(''),
  );

/** The chest that holds the grooves, with its treasures on top. */
export function till(name: ToneName, treasure: string, width: number, height: number) {
  const t = tone[name];
  const [w, h] = [width / 2, height / 2];
  // Only one corner is described; the four scale pairs mirror it into the others. That works
  // because the chest is centred on 0.
  const corner = area(`M${-w} ${-h + 64}V${-h + 26}Q${-w} ${-h} ${26 - w} ${-h}H${64 - w}z`, tone.sun.base);
  // The box is 130 larger above and below, as the bag and the treasure stand out over the top
  // edge.
  return drawing(`separateChanllenge till ${name} ${width}×${height}`, [-w, -h - 130, width, height + 260], () =>
    [
      placed(bag, w - 90, -h - 54, 130),
      placed(treasure, w - 200, -h - 38, 88),
      rect(-w + 6, -h + 30, width, height + 10, 30, ink, faded(0.18)),
      rect(-w, -h, width, height + 28, 28, t.deep),
      rect(-w, -h, width, height, 28, t.lip),
      rect(10 - w, 10 - h, width - 20, height - 20, 20, 'none', `stroke="${t.base}" stroke-width="5"`),
      ...['1 1', '-1 1', '1 -1', '-1 -1'].map((flip) => `<g transform="scale(${flip})">${corner}</g>`),
      rect(-50, h + 6, 100, 14, 7, tone.sun.base),
    ].join(''),
  );
}

/**
 * Each wood names a tone, as till expects for its first argument, and each treasure is a picture
 * for its second.
 */
export const shops = [
  {
    keeper: pig,
    wood: 'cocoa',
    treasure: candy,
    wall: place('coins shop', sky('#FFF3D2', '#FFD9B8'), stripes(white, 0.35), planks, awning('teal')),
  },
  {
    keeper: panda,
    wood: 'berry',
    treasure: envelope,
    wall: place('coins new year', sky('#FFD98A', '#FFA86B'), beams(-300, 0.18), planks, lanterns),
  },
  {
    keeper: frog,
    wood: 'teal',
    treasure: shell,
    wall: place('coins wreck', sky('#8FE6F5', '#2A9FDB'), beams(-900, 0.12), specks(12, 0.3)),
  },
  {
    keeper: fox,
    wood: 'navy',
    treasure: gem,
    wall: place('coins vault', sky('#C9CEE0', '#9AA3C8'), bricks(0.25), planks),
  },
  {
    keeper: cat,
    wood: 'grape',
    treasure: crown,
    wall: place('coins palace', sky('#F1E9FF', '#D8C2FF'), stripes(white, 0.3, 70), planks, curtains('berry')),
  },
] as const;
