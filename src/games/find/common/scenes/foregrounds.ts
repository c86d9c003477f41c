/*
 * Paints what fills the space below the room: a carpet, a hedge, dunes or a reef. These pieces
 * return paint and no ledges, so no thing is ever placed on them. Within a piece, what comes later
 * covers what came before.
 */
import { ink, type Tones, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { type Furniture, pale, soft, times } from './furniture';

// What lies before the lowest ledge, where tall screens have room to spare. None of it may look like a thing to tap.

export const carpet = (_: Tones, accent: Tones): Furniture => [
  line(times(9, (i) => `M22 ${1240 + i * 18}H728`).join(''), white, 7),
  rect(44, 1228, 662, 184, 18, ink, faded(0.1)),
  rect(44, 1220, 662, 184, 18, soft(accent).base),
  rect(60, 1236, 630, 152, 10, pale(accent.hi, 0.55)),
  line(`M75 1262${'l20-12l20 12'.repeat(15)}M75 1362${'l20 12l20-12'.repeat(15)}`, white, 6),
  times(7, (i) => [
    area(`M${87 + i * 84} 1312l36-32l36 32l-36 32z`, i % 2 ? white : soft(accent).base),
    disc(123 + i * 84, 1312, 9, i % 2 ? soft(accent).base : white),
  ]),
];

/** A row of round tops, filled down to the edge of any screen. */
const mounds = (y: number, shift: number, fill: string): Furniture => [
  times(15, (i) => {
    // The remainder makes the heights look irregular yet the same at each drawing: 0, 37, 30, 23
    // and so on. Tops 168 wide at steps of 122 overlap, so no gap opens above the filled block.
    const [x, top] = [-480 + shift + i * 122, y + ((i * 37) % 44)];
    return disc(x, top + 84, 84, fill) + line(`M${x - 48} ${top + 52}q12-28 42-32`, pale(fill, 0.35), 9);
  }),
  rect(-500, y + 110, 1750, 600, 0, fill),
];

/**
 * The nearer row is shifted by about half a step, so that its tops stand before the dips of the
 * row behind.
 */
export const hedge = (): Furniture => [mounds(1222, 0, '#86D98C'), mounds(1316, 60, '#62C57E')];

export const dunes = (): Furniture => [
  times(9, (i) => oval(90 + i * 70, 1226 + (i % 2) * 26, 17, 8, '#EFD39C')),
  area('M-500 1310Q-100 1240 160 1300T760 1290T1250 1300V1900H-500z', '#FBE2A9'),
  area('M-500 1380Q60 1450 380 1384T1250 1400V1900H-500z', '#F5D490'),
  [150, 560, 690].map((x) => line(`M${x} 1330q-4-34-26-52M${x} 1330v-66M${x} 1330q4-34 28-48`, '#9ED68A', 8)),
];

/**
 * The weeds come first, so that the mounds hide their feet.
 */
export const reef = (_: Tones, accent: Tones): Furniture => [
  times(12, (i) =>
    line(`M${-240 + i * 112} ${1390 + (i % 3) * 22}q-24-40 0-80t0-80`, i % 2 ? '#7FDDBB' : '#5CCBAE', 18),
  ),
  mounds(1316, 30, pale(accent.hi, 0.2)),
];
