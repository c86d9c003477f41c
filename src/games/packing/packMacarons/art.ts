import cake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import { ink, type ToneName, type Tones, tone, white } from '../../../art/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/shapes';
import { placed } from '../../../art/svg';
import { kindSign, kindTones } from '../../../art/things/signs';
import { mixColors } from '../../../engine';
import { awning, place, sky, specks, stripes } from '../../../kits/scenery/layers';

/** From one macaron in a box to the next. */
export const slotPitch = 72;
export const boxWidth = (capacity: number) => capacity * slotPitch + 28;
export const shelfPitch = 196;
/** What stands on top of the showcase needs this much. */
export const caseTop = 190;

/** A macaron on its edge: two shells and the cream between them. */
export function standingMacaron(kind: number) {
  const t = kindTones(kind);
  const frill = [-42, -28, -14, 0, 14, 28, 42].map((y) => disc(12, y, 6, t.lip)).join('');
  const shell = frill + area('M13-49Q34-49 34-12V12Q34 49 13 49z', lit(t));
  return drawing(`packMacarons macaron ${kind}`, [-38, -56, 76, 112], () =>
    [
      light(t),
      rect(-13, -45, 26, 90, 10, mixColors(t.hi, white, 0.55)),
      shell,
      `<g transform="scale(-1 1)">${shell}</g>`,
      line('M-28-14Q-27-32-20-39', white, 4, faded(0.8)),
      at(0, 0, kindSign(kind, 20, t.deep)),
    ].join(''),
  );
}

const boxFrame = (capacity: number) => [-boxWidth(capacity) / 2, -70, boxWidth(capacity), 140] as const;

/** A long carton, closed at the left and open at the right. */
function carton(name: string, capacity: number, { hi, base, lip }: Tones) {
  const w = boxWidth(capacity) / 2;
  return drawing(`packMacarons ${name} ${capacity}`, boxFrame(capacity), () =>
    [
      oval(0, 68, w + 6, 8, ink, faded(0.2)),
      area(`M${-w} 66V-44Q${-w} -62 ${18 - w} -62H${w - 90}L${w} 10V66z`, base),
      ...Array.from({ length: capacity }, (_, i) =>
        rect(18 - w + i * slotPitch, -4, slotPitch - 8, 60, 24, lip, faded(0.35)),
      ),
      rect(-w, -62, 14, 128, 7, hi),
    ].join(''),
  );
}

export const plainBox = (capacity: number) => carton('plain box', capacity, tone.paper);
export const fullBox = (kind: number, capacity: number) => {
  const { hi, base, lip, deep } = kindTones(kind);
  return carton(`box ${kind}`, capacity, { hi: base, base: hi, lip, deep });
};

/** The carton's low front, with a lace edge. */
function front(capacity: number, edge: string): string {
  const w = boxWidth(capacity) / 2;
  const lace = Array.from({ length: capacity * 3 + 1 }, (_, i) => disc(14 - w + i * 24, 50, 9, white));
  return lace.join('') + rect(-w, 48, 2 * w, 20, 8, white) + rect(-w, 61, 2 * w, 7, 3, edge);
}

export const plainFront = (capacity: number) =>
  drawing(`packMacarons front ${capacity}`, boxFrame(capacity), () => front(capacity, tone.paper.lip));

/** The clear lid and the golden bow of a complete box. */
export function giftFront(capacity: number) {
  const w = boxWidth(capacity) / 2;
  const { hi, base, lip } = tone.sun;
  const loop = (side: number) =>
    area(
      `M0-58C${side * 30} -104 ${side * 72} -84 ${side * 52} -56Q${side * 30} -44 0-58z`,
      base,
      `stroke="${lip}" stroke-width="4"`,
    );
  return drawing(
    `packMacarons gift ${capacity}`,
    boxFrame(capacity),
    () =>
      [
        rect(-w, -62, 2 * w, 124, 18, white, faded(0.22)),
        rect(-w, -62, 2 * w, 124, 18, 'none', `stroke="${white}" stroke-width="6"`),
        front(capacity, base),
        rect(-13, -64, 26, 132, 3, base),
        rect(-4, -64, 8, 132, 0, hi),
        loop(-1),
        loop(1),
        disc(0, -58, 12, hi),
      ].join(''),
    26,
  );
}

/** Where a box can be added. */
export const sparePlace = (capacity: number) =>
  drawing(
    `packMacarons spare ${capacity}`,
    boxFrame(capacity),
    () =>
      rect(8 - boxWidth(capacity) / 2, -50, boxWidth(capacity) - 16, 112, 22, white, faded(0.1)) +
      line('M-18 6H18M0-12V24', white, 8, faded(0.35)),
  );

/** The showcase around its shelves, with the teatime things on top. */
export function showcase(name: ToneName, width: number, rows: number) {
  const { hi, base, lip, deep } = tone[name];
  const [w, h] = [width / 2, (rows * shelfPitch) / 2];
  const shelves = Array.from({ length: rows }, (_, i) => {
    const y = (i + 1) * shelfPitch - h;
    return rect(-w, y - shelfPitch, width, 44, 0, white, faded(0.07)) + rect(-w, y - 14, width, 14, 0, hi);
  });
  return drawing(
    `packMacarons showcase ${name} ${width} ${rows}`,
    [-w - 40, -h - caseTop, width + 80, 2 * (h + caseTop)],
    () =>
      [
        placed(cake, w - 90, -h - 84, 130),
        placed(cupcake, w - 200, -h - 60, 76),
        width > 600 ? placed(teapot, -w + 250, -h - 62, 92) : '',
        ...[-w + 30, w - 70].map((x) => rect(x, h, 40, 58, 12, lip)),
        oval(0, h + 58, w + 20, 12, ink, faded(0.15)),
        rect(-w - 16, -h - 10, width + 32, 2 * h + 38, 20, base),
        rect(-w, -h, width, 2 * h, 8, deep),
        rect(-w, -h, width, 2 * h, 8, lip, faded(0.3)),
        ...shelves,
        rect(-w - 26, -h - 26, width + 52, 26, 13, white),
      ].join(''),
    0,
  );
}

const bakery = (name: ToneName, top: string, low: string) => ({
  case: name,
  wall: place(`macarons ${name}`, sky(top, low), stripes(white, 0.3, 90), specks(6, 0.5), awning(name)),
});

export const bakeries = [
  bakery('pink', '#FFE3F0', '#FFD0D6'),
  bakery('teal', '#DDFBF2', '#B9F0E2'),
  bakery('cocoa', '#FFF3D2', '#FFD9B8'),
  bakery('grape', '#F1E9FF', '#E0D2FF'),
  bakery('navy', '#E3F4FF', '#BFE9FF'),
];
