/*
 * Draws a ware as SVG text in two layers, between which the paint goes. blankWare() gives the
 * shadow, the trimmings behind and the bare body; wareFinish() gives the rim and the trimmings on
 * top. Both take the outline at scale 1 and enlarge the whole group. Eyes, mouths and doors drawn
 * here have counterparts in the hidden and features tables of wares.ts, which must move with them.
 */
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line, oval, polygon, rect } from '../../../../art/drawing/shapes';
import { outlineOf, type Ware } from './wares';

const edge = `stroke="${ink}" stroke-width="2.6" stroke-linejoin="round"`;
const thin = (d: string) => line(d, ink, 2.4);
const seam = (d: string) => line(d, ink, 1.8, faded(0.3));
/**
 * Finds what seam() draws by the opacity of 0.3 that ends its tag. A change of that value in
 * seam() must be made here too, and no trimming that should stay on a map may use it. Shine, at
 * 0.65, is kept.
 */
const seams = /<path[^>]*opacity="0.3"\/>/g;
const shine = (d: string) => line(d, white, 5, faded(0.65));
/**
 * The ink line is 5 wider and lies below, which leaves a rim of 2.5 on either side: a cord of 8
 * goes over ink of 13.
 */
const cord = (d: string, colour: string, width = 8) => line(d, ink, width + 5) + line(d, colour, width);
/**
 * Mirrors around x = 0, so the argument holds the right side alone, and whatever is uneven in it
 * comes out reversed on the left.
 */
const both = (right: string) => `${right}<g transform="scale(-1 1)">${right}</g>`;
/**
 * The pupil sits 1 lower than the white, the spark up and to the left. For r = 9 their radii are
 * 5.04 and 1.8.
 */
const eye = (x: number, y: number, r = 9) =>
  disc(x, y, r, white, edge) + disc(x, y + 1, r * 0.56, ink) + disc(x - r * 0.2, y - r * 0.2, r * 0.2, white);
/**
 * Eyes at x -19 and 19, and a mouth that begins 13 below them. The face() of wares.ts repeats
 * these places as circles, so change both together.
 */
const face = (y: number) => both(eye(19, y, 8)) + thin(`M-8 ${y + 13}Q0 ${y + 21} 8 ${y + 13}`);
const { sun, leaf, berry, orange, cocoa } = tone;

/** What makes an outline a thing. It keeps to the rim, where it hides no paint. */
// biome-ignore format: one thing a line
const trimmings: Record<Ware, () => readonly [behind: string, over: string]> = {
  shirt: () => [cord('M0-92V-102A8 8 0 1 0-8-110', material.metal, 3) + cord('M-50-82L0-94L50-82', material.wood, 5), cord('M-27-90Q0-56 27-90', white, 6) + seam('M-66 90H66') + both(seam('M94-42L70-20'))],
  egg: () => [oval(0, 100, 70, 16, material.rope, edge), shine('M-56-48Q-46-80-22-92') + cord('M-66 98Q0 126 66 98', material.rope, 9)],
  kite: () => [cord('M0 104Q30 126 56 104T98 84', white, 2) + area('M44 96L68 112L66 92L48 118z', berry.base, edge) + area('M76 74L96 98L100 78L74 96z', sun.base, edge), seam('M0-112V106M-98-26H98') + face(-66)],
  fish: () => [area('M-44-72Q-10-118 30-62zM-24 74Q6 110 26 62z', orange.hi, edge) + disc(-90, -72, 7, material.waterHi, edge) + disc(-78, -96, 10, material.waterHi, edge), eye(-62, -18, 12) + thin('M-90 14Q-78 24-68 16') + seam('M-40-44Q-22 0-40 44M72-14L88-34M72 14L88 34')],
  balloon: () => [thin('M-26 76L-17 98M26 76L17 98') + rect(-22, 94, 44, 24, 7, material.wood, edge), seam('M0-114C-66-84-60 10-14 78M0-114C66-84 60 10 14 78') + rect(-32, 73, 64, 9, 4, white, edge) + shine('M-80-46Q-72-78-48-92')],
  // The door reaches 17 to either side and from y 61, the top of its arch, to 104: exactly the
  // house's box in hidden.
  house: () => [rect(46, -98, 24, 50, 3, berry.lip, edge), cord('M-98-22L0-108L98-22', cocoa.base) + area('M-17 104V78a17 17 0 0 1 34 0V104z', material.wood, edge) + disc(8, 86, 2.5, ink) + disc(0, -62, 13, material.ice, edge) + thin('M-13-62H13M0-75V-49')],
  heart: () => ['', shine('M-84-44Q-80-74-52-78') + face(46)],
  // The handle's ends, at x 64 and 60, lie inside the body, which is drawn over them and hides
  // where they stop.
  mug: () => [cord('M64-40C112-46 112 52 60 46', orange.hi, 11) + line('M-44-90q-9-9 0-20M-10-90q-9-9 0-20M24-90q-9-9 0-20', white, 5) + oval(-11, 100, 88, 11, orange.hi, edge), oval(-11, -74, 81, 11, white, edge) + oval(-11, -73, 70, 6, cocoa.lip) + shine('M-76-46V0')],
  lantern: () => [cord('M0-96V-114', sun.base, 3) + area('M-6 84H6L14 116H-14z', berry.base, edge), both(seam('M22-84C70-50 70 44 22 78')) + rect(-46, -96, 92, 15, 5, sun.base, edge) + rect(-46, 75, 92, 15, 5, sun.base, edge)],
  // An eye of radius 11 around (36, 18) covers x 25 to 47 and y 7 to 29, the cat's box in hidden.
  cat: () => ['', both(area('M56-62L79-84L81-48z', tone.pink.hi, edge) + eye(36, 18, 11) + thin('M70 40L106 32M70 52L104 58')) + area('M-7 38H7L0 46z', berry.hi, edge) + thin('M-15 52Q-7 61 0 47Q7 61 15 52')],
  vase: () => [both(cord('M42-82C84-98 92-64 76-42', sun.base, 5)), rect(-58, -115, 116, 11, 5, white, edge) + rect(-58, 102, 116, 11, 5, white, edge) + shine('M-80 4Q-78-24-56-38')],
  lolly: () => [rect(-15, 60, 30, 58, 15, material.woodHi, edge), shine('M-64-44Q-62-84-32-98') + face(42)],
  dress: () => [both(oval(56, -92, 16, 19, white, edge)), cord('M-24-108Q0-74 24-108', white, 5) + cord('M-96 93Q0 126 96 93', white, 6) + both(seam('M16-20L34 100') + area('M0-30L18-40V-20z', white, edge)) + disc(0, -30, 5, sun.base, edge)],
  apple: () => [cord('M0-64Q-2-92-12-106', cocoa.base, 6) + area('M0-90Q14-124 52-110Q38-82 0-90z', leaf.base, edge), shine('M-80-18Q-78-52-52-64') + face(56)],
  butterfly: () => [both(thin('M3-54Q8-86 22-96') + disc(22, -96, 5, sun.base, edge)), rect(-7, -44, 14, 112, 7, cocoa.base, edge) + disc(0, -50, 14, cocoa.hi, edge) + both(disc(5, -52, 2.4, ink) + disc(80, -72, 8, white, edge) + disc(68, 78, 6, white, edge))],
  bag: () => [cord('M-42-58C-46-128 46-128 42-58', material.rope, 7), both(disc(42, -50, 6, sun.base, edge)) + seam('M-80-38H80M-92 92H92')],
  mitten: () => ['', rect(-80, 82, 138, 32, 14, white, edge) + seam('M-56 90V106M-34 90V106M-12 90V106M10 90V106M32 90V106') + shine('M-68-48Q-62-86-38-96')],
  // The eyes cover x 10 to 46 and y -74 to -38. The owl's box in hidden starts at x 0, so it takes
  // in the gap between them as well.
  owl: () => [cord('M-92 108H92', cocoa.base, 8), both(eye(28, -56, 18) + oval(26, 104, 13, 7, orange.base, edge) + seam('M84-10Q52 34 76 74')) + area('M-8-44H8L0-26z', orange.base, edge)],
  flower: () => [both(area('M0 112Q40 80 88 104Q50 128 0 112z', leaf.base, edge)), disc(0, 0, 15, sun.hi, edge) + both(disc(5, -3, 2, ink)) + thin('M-5 4Q0 9 5 4')],
  bell: () => [disc(0, 94, 19, sun.base, edge), rect(-101, 76, 202, 14, 7, sun.base, edge) + both(area('M0-98L34-116Q42-98 34-82z', berry.base, edge)) + disc(0, -98, 8, berry.hi, edge) + shine('M-52-18Q-52-56-34-72')],
  cushion: () => [both(disc(97, -100, 10, sun.base, edge) + disc(97, 100, 10, sun.base, edge)), both(seam('M88-90L68-72M88 90L68 72')) + shine('M-72-30Q-72-52-76-62')],
  teapot: () => [cord('M-62-50C-74-128 74-128 62-50', material.rope, 6) + area('M-80 34Q-108 20-108-40L-92-40Q-92-12-76-12z', white, edge) + rect(-54, 88, 108, 15, 6, white, edge), area('M-46-64Q0-96 46-64z', white, edge) + disc(0, -85, 8, sun.base, edge) + shine('M72 0Q70-26 54-40')],
  star: () => ['', face(-62) + shine('M-88-28L-62-36')],
  ball: () => [rect(-17, -112, 34, 18, 4, sun.base, edge), shine('M-80-26Q-70-64-34-80')],
};

export const warePath = (ware: Ware, scale: number): string =>
  polygon(outlineOf(ware, scale).map(({ x, y }) => [x, y]));

/**
 * Enlarges line widths too: the rim of 3.2 becomes 7.7 at scale 2.42. Paths inside must stay at
 * scale 1, or they would grow twice.
 */
const scaled = (scale: number, inner: string) => `<g transform="scale(${scale})">${inner}</g>`;

/** The thing before any paint, around (0, 0). */
export const blankWare = (ware: Ware, scale: number): string =>
  scaled(
    scale,
    area(warePath(ware, 1), ink, 'opacity=".2" transform="translate(0 6)"') +
      trimmings[ware]()[0] +
      area(warePath(ware, 1), '#FFFDF6'),
  );

/** What lies over its paint; a map goes without what would be taken for a border or a region. */
export function wareFinish(ware: Ware, scale: number, isMap = false): string {
  const over = trimmings[ware]()[1];
  // The flower loses everything on top, its middle disc and face included; the other wares lose
  // just their seams.
  const onMap = ware === 'flower' ? '' : over.replace(seams, '');
  return scaled(scale, line(warePath(ware, 1), ink, 3.2) + (isMap ? onMap : over));
}

/** The box of both pictures. */
export const wareBox = (scale: number) => [-112 * scale, -124 * scale, 224 * scale, 248 * scale] as const;
