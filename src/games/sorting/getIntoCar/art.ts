/*
 * Draws everything the packing grid shows in this game and hands it over as one set of looks. The
 * court table ties each kind to a colour and a head, and both the people and their cars read it,
 * which keeps them matched. The palaces table does the same for backgrounds and carpets, chosen by
 * theme index. Shapes are strings of SVG markup joined in painting order, so whatever comes later
 * covers what came before.
 */
import crown from '~icons/fluent-emoji-flat/crown?raw';
import { ink, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { whole } from '../../../art/figures/build/whole';
import { lion } from '../../../art/figures/cast/lion';
import type { PackingLooks } from '../../../kits/packingGrid/PackingDef';
import { band, below, boxPart, litTile, row, sky, wheel } from '../../../kits/packingGrid/scenery';

/**
 * Also the base colour of tone.sun, so on a cloak of that tone gold would not show; the clasp
 * takes the darker lip there.
 */
const gold = tone.sun.base;
/**
 * Drawn in the head's own 100 by 100 box. It starts at y 18, above the face's upper edge at 23, so
 * it belongs in the part painted after the face; crowns and hats follow it to sit on top.
 */
const fringe = (hair: string) => area('M26 44Q24 18 50 18T74 44Q66 32 56 30Q44 38 26 44z', hair);

/** Each highness wears the colour of the car, and a head of their own: what lies behind the face, and before it. */
const court: readonly (readonly [colour: Tones, behind: string, before: string])[] = [
  [
    tone.sky,
    '',
    fringe(tone.sky.base) + area('M33 24L30 5l11 8l9-12l9 12l11-8l-3 19z', gold) + disc(50, 17, 4, tone.sky.base),
  ],
  [
    tone.pink,
    disc(22, 48, 12, tone.pink.base) + disc(78, 48, 12, tone.pink.base),
    fringe(tone.pink.base) + area('M37 21l3-11l5 5l5-11l5 11l5-5l3 11z', gold),
  ],
  [
    tone.berry,
    '',
    area('M30 50Q50 60 70 50Q68 74 50 76T30 50z', white) +
      oval(50, 57, 5, 3, tone.berry.lip) +
      area('M27 28Q20 4 50 5T73 28z', tone.berry.base) +
      rect(25, 24, 50, 10, 5, gold) +
      disc(50, 5, 5, gold),
  ],
  [
    tone.sun,
    '',
    fringe(ink) +
      rect(34, 10, 32, 16, 4, gold) +
      rect(18, 5, 64, 8, 4, tone.sun.lip) +
      line('M22 14v18M29 14v14M71 14v14M78 14v18', tone.sun.hi, 4.5, 'stroke-dasharray="0.1 6"'),
  ],
  [
    tone.grape,
    rect(22, 30, 56, 38, 14, '#E3E8F0'),
    area('M28 30L56 1l16 29z', tone.grape.base) + rect(16, 25, 68, 10, 5, tone.grape.lip) + disc(53, 18, 4, gold),
  ],
  [
    tone.leaf,
    '',
    oval(50, 22, 30, 16, tone.leaf.base) +
      line('M24 28Q44 24 58 8M76 28Q60 26 50 20', tone.leaf.lip, 3) +
      oval(50, 10, 4, 9, white) +
      disc(50, 24, 6, gold),
  ],
  [
    tone.orange,
    rect(22, 28, 56, 36, 14, ink),
    fringe(ink) +
      area('M16 10Q50-6 84 10L72 26H28z', tone.orange.base) +
      disc(50, 15, 7, white) +
      disc(50, 15, 3, gold),
  ],
];

/**
 * One picture per row of court, so kind k is found at index k - 1. Adding a kind means adding a
 * row there, and the cars then get their colour from the same row.
 */
const highnesses = court.map(([t, behind, before], i) => {
  // The order makes the head: hair at the back, face, eyes and cheeks on both sides, mouth, then
  // fringe and headwear. The matrix further down widens it by 1.3 and moves it back by 15, so the
  // middle stays put: 50 × 1.3 - 15 = 50.
  const head = [
    behind,
    oval(50, 44, 23, 21, '#FFDDBA'),
    ...[-1, 1].map((side) => disc(50 + 9 * side, 45, 3.2, ink) + oval(50 + 16 * side, 52, 4, 3, tone.berry.hi)),
    line('M46 54q4 4 8 0', tone.berry.lip, 2.4),
    before,
  ].join('');
  // A great head on a wide cloak fills the cell, which is wider than high.
  const markup = [
    area('M26 56H74Q98 68 100 88Q100 97 50 97T0 88Q2 68 26 56z', t.lip),
    area('M28 56H72Q92 68 93 88Q90 94 50 94T7 88Q8 68 28 56z', t.base),
    disc(50, 85, 5, t === tone.sun ? t.lip : gold),
    oval(50, 71, 27, 8, white),
    `<g transform="matrix(1.3 0 0 1.14 -15 0)">${head}</g>`,
  ].join('');
  return whole(`getIntoCar highness ${i + 1}`, `<svg viewBox="0 0 100 100">${markup}</svg>`);
});

/**
 * The theme number is an index into this list, and its length is reported as the number of themes,
 * so a new entry is picked up without further changes. The fixed types let the time be passed to
 * sky().
 */
const palaces = [
  { time: 'day', wall: '#FFF1DC', roof: tone.sky, floor: '#E4DDF3', carpet: '#6B1F3F' },
  { time: 'dusk', wall: '#FFE0C4', roof: tone.berry, floor: '#F3D9C9', carpet: '#2B2F6B' },
  { time: 'night', wall: '#C9BFEE', roof: tone.grape, floor: '#A99FD6', carpet: '#17505A' },
] as const;

function scenery(theme: number): string {
  const { time, wall, roof, floor } = palaces[theme];
  const shaded = mix(wall, ink, 0.12);
  // x is the middle and y the upper edge. At night the windows are lit in yellow, otherwise they
  // take the dark tone of the roof.
  const window = (x: number, y: number) => rect(x - 9, y, 18, 32, 9, time === 'night' ? tone.sun.hi : roof.lip);
  // All towers stand on y -340, and top is negative, so the wall is -340 - top high: 160 for a top
  // of -500. The roof rises 70 above that, and the flag pole stands on its tip.
  const tower = (x: number, top: number) =>
    [
      rect(x - 32, top, 64, -340 - top, 0, wall),
      rect(x + 16, top, 16, -340 - top, 0, shaded),
      area(`M${x - 42} ${top}l42-70l42 70z`, roof.base),
      area(`M${x} ${top - 68}v-24l28 9l-25 9z`, tone.sun.base),
      window(x, top + 22),
    ].join('');
  // Runs from far to near. The hedge's discs reach from -358 to -294 and hide the feet of the
  // towers; the road begins at -322 and covers their lower part, leaving round tops. Every second
  // row of floor tiles is shifted by 70, one tile, which gives the chequered pattern.
  return [
    sky(time),
    band(-430, -340, shaded),
    row(44, (x) => rect(x - 13, -446, 26, 20, 3, shaded)),
    row(88, (x) => window(x + 44, -412)),
    ...[
      [-420, -470],
      [-250, -500],
      [-110, -450],
      [110, -450],
      [420, -470],
    ].map(([x, top]) => tower(x, top)),
    rect(170, -392, 126, 60, 8, roof.base),
    rect(164, -394, 138, 12, 6, tone.sun.base),
    row(52, (x) => disc(x, -326, 32, '#3FAE66')),
    band(-322, -196, '#7F86A8'),
    row(120, (x) => rect(x, -264, 60, 7, 3, white, faded(0.6))),
    below(-198, floor),
    ...Array.from({ length: 14 }, (_, i) =>
      row(140, (x) => rect(x + 70 * (i % 2), -188 + 70 * i, 70, 70, 0, white, faded(0.35))),
    ),
    band(-200, -186, white),
  ].join('');
}

/** A carpet between golden posts. */
function carpet(width: number, height: number, colour: string): string {
  // Five posts on each side at equal steps, ten in all: a height of 400 puts them at 0, 100, 200,
  // 300 and 400. They stand 16 outside the edge to leave the cells free.
  const posts = [0, 1, 2, 3, 4].flatMap((i) => [-16, width + 16].map((x) => [x, (i * height) / 4]));
  // The darker rectangle is 6 longer at the bottom than the gold one over it, which looks like
  // thickness.
  return [
    rect(-14, -16, width + 28, height + 44, 12, tone.sun.lip),
    rect(-14, -16, width + 28, height + 38, 12, tone.sun.base),
    rect(-7, -9, width + 14, height + 24, 8, colour),
    line(`M8 ${height + 32}h${width - 16}`, tone.sun.lip, 9, 'stroke-dasharray="1 14"'),
    ...posts.map(([x, y]) => disc(x, y + 3, 11, tone.sun.lip) + disc(x, y, 10, tone.sun.hi)),
  ].join('');
}

export const looks: PackingLooks = {
  piece: (kind) => ({ figure: highnesses[kind - 1], scale: 0.72, y: -32 }),
  // The seats lie at the back, the body at zIndex 1 and the door at 2. The door fills exactly the
  // opening drawn in the body, 56 to 118 across, and is anchored at its right edge, x 118, so it
  // turns or narrows towards that side. The three seat positions -124, -46 and 32 appear again in
  // seats below, and both must change together.
  box(kind) {
    const [t] = court[kind - 1];
    return [
      boxPart('back', `getIntoCar seats ${kind}`, [-170, -84, 320, 110], () =>
        [
          ...[-124, -46, 32].map(
            (x) => rect(x - 35, -62, 70, 84, 22, tone.sun.base) + rect(x - 29, -56, 58, 76, 18, tone.paper.base),
          ),
          rect(50, -8, 80, 34, 0, t.deep),
          area(
            'M112-6L96-72h12l40 66z',
            '#D8F3FF',
            `stroke="${tone.sun.base}" stroke-width="5" stroke-linejoin="round"`,
          ),
        ].join(''),
      ),
      boxPart(
        'front',
        `getIntoCar car ${kind}`,
        [-190, -34, 400, 130],
        () =>
          [
            light(t),
            oval(8, 88, 186, 8, ink, faded(0.2)),
            area('M-180 64V16q0-26 26-26H120q76 4 80 44v30z', lit(t)),
            rect(56, -10, 62, 62, 4, t.deep),
            line('M-182 62H202', tone.sun.base, 11),
            placed(crown, -30, 22, 48),
            disc(188, 24, 10, white),
          ].join(''),
        { zIndex: 1 },
      ),
      boxPart(
        'door',
        `getIntoCar door ${kind}`,
        [56, -10, 62, 62],
        () =>
          light(t) +
          rect(56, -10, 62, 62, 4, lit(t), `stroke="${t.lip}" stroke-width="3"`) +
          at(72, 8, line('M-6 0h14', tone.sun.hi, 6)),
        { zIndex: 2, anchor: [1, 0.5], x: 118 },
      ),
      wheel(-118, -62, 29, tone.sun.base),
      wheel(152, -62, 29, tone.sun.base),
    ];
  },
  seats: [-124, -46, 32].map((x) => ({ x, y: 40 })),
  seatScale: 1.1,
  lane: { x: 112, y: 284, scale: 0.84 },
  // The name carries the size and the theme because each of them changes what is drawn.
  ground: (width, height, theme) =>
    drawing(
      `getIntoCar carpet ${width}×${height} ${theme}`,
      [0, 0, width, height],
      () => carpet(width, height, palaces[theme].carpet),
      40,
    ),
  slot: drawing('getIntoCar throne', [-46, -46, 92, 92], () =>
    [
      rect(-32, -44, 64, 70, 26, tone.sun.base),
      rect(-25, -37, 50, 60, 20, '#FFF1DC'),
      line('M-30 30v14M30 30v14', tone.sun.lip, 9),
      rect(-42, 14, 84, 22, 11, tone.sun.base),
      rect(-36, 10, 72, 18, 9, white),
    ].join(''),
  ),
  marker: litTile('#FFF3C9', tone.sun.base),
  scenery,
  themes: palaces.length,
  hosts: [lion],
};
