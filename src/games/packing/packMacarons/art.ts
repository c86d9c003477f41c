/*
 * Draws the macaron shop as SVG: macarons, cartons with their fronts and lids, the place for a
 * spare box, the showcase and the walls. Box sizes follow from the number of slots through
 * boxWidth, and the parts of a box share boxFrame, so they fit together when laid over each other
 * at one point. Each drawing is named with the values that shape it, so that two different ones
 * don't share a name. The level reuses the measures from here to place its nodes.
 */
import cake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import { ink, type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { kindSign, kindTones } from '../../../art/things/signs';
import { mixColors } from '../../../engine';
import { awning, place, sky, specks, stripes } from '../../../kits/screen/layers';

/** From one macaron in a box to the next. */
export const slotPitch = 72;
/**
 * Four slots give 4 * 72 + 20 = 308, which leaves 10 free at either end of the row.
 */
export const boxWidth = (capacity: number) => capacity * slotPitch + 20;
/** Shelves stand as far apart as a tall phone allows without making the showcase narrower. */
export const shelfPitchOf = (width: number, rows: number) =>
  Math.max(176, Math.min(240, Math.round((1.7 * width - 190) / rows)));
/** What stands on top of the showcase needs this much. */
export const caseTop = 190;

/** A macaron on its edge: two shells and the cream between them. */
export function standingMacaron(kind: number) {
  const t = kindTones(kind);
  const frill = [-54, -36, -18, 0, 18, 36, 54].map((y) => oval(11, y, 5, 9, t.lip)).join('');
  // Only the right half is made; the scale of -1 below mirrors it at x 0 into the left one.
  const shell = frill + area('M11-64Q35-64 35-20V20Q35 64 11 64z', lit(t));
  return drawing(`packMacarons macaron ${kind}`, [-38, -68, 76, 136], () =>
    [
      light(t),
      rect(-12, -59, 24, 118, 10, mixColors(t.hi, white, 0.7)),
      shell,
      `<g transform="scale(-1 1)">${shell}</g>`,
      line('M-29-24Q-28-44-20-53', white, 4, faded(0.8)),
      disc(0, 0, 23, t.lip),
      kindSign(kind, 30),
    ].join(''),
  );
}

/**
 * Left, top, width and height, centred on the origin: for four slots -154, -86, 308 and 172.
 */
const boxFrame = (capacity: number) => [-boxWidth(capacity) / 2, -86, boxWidth(capacity), 172] as const;

/** A long carton, closed at the left and open at the right. */
function carton(name: string, capacity: number, { hi, base, lip }: Tones) {
  const w = boxWidth(capacity) / 2;
  // The hollows are 64 wide at a pitch of 72. With four slots the first has its centre at 14 - 154
  // + 32 = -108, just where the level puts slot 0, so a change on one side needs the other.
  return drawing(`packMacarons ${name} ${capacity}`, boxFrame(capacity), () =>
    [
      oval(0, 68, w + 6, 8, ink, faded(0.2)),
      area(`M${-w} 66V-60Q${-w} -78 ${18 - w} -78H${w - 90}L${w} 10V66z`, base),
      ...Array.from({ length: capacity }, (_, i) =>
        rect(14 - w + i * slotPitch, -24, slotPitch - 8, 80, 24, lip, faded(0.35)),
      ),
      rect(-w, -78, 10, 144, 5, hi),
    ].join(''),
  );
}

export const plainBox = (capacity: number) => carton('plain box', capacity, tone.paper);
export const fullBox = (kind: number, capacity: number) => {
  // hi and base change places: the body is filled with the hi tone of the kind and the closed left
  // edge with its base.
  const { hi, base, lip, deep } = kindTones(kind);
  return carton(`box ${kind}`, capacity, { hi: base, base: hi, lip, deep });
};

/** The carton's low front, with a lace edge. */
function front(capacity: number, edge: string): string {
  const w = boxWidth(capacity) / 2;
  // Three discs to a slot, 24 apart, and one more to end the row: four slots get 13, from x -144
  // to 144.
  const lace = Array.from({ length: capacity * 3 + 1 }, (_, i) => disc(10 - w + i * 24, 52, 8, white));
  return lace.join('') + rect(-w, 48, 2 * w, 20, 8, white) + rect(-w, 61, 2 * w, 7, 3, edge);
}

export const plainFront = (capacity: number) =>
  drawing(`packMacarons front ${capacity}`, boxFrame(capacity), () => front(capacity, tone.paper.lip));

/** The clear lid and the golden bow of a complete box. */
export function giftFront(capacity: number) {
  const w = boxWidth(capacity) / 2;
  const { hi, base, lip } = tone.sun;
  // The side is -1 or 1 and multiplies the x values, so one path makes both loops of the bow.
  const loop = (side: number) =>
    area(
      `M0-68C${side * 30} -114 ${side * 72} -94 ${side * 52} -66Q${side * 30} -54 0-68z`,
      base,
      `stroke="${lip}" stroke-width="4"`,
    );
  // Later parts cover earlier ones: the front lies over the clear lid, the ribbon over both, and
  // the knot over the two loops.
  return drawing(
    `packMacarons gift ${capacity}`,
    boxFrame(capacity),
    () =>
      [
        rect(-w, -80, 2 * w, 142, 18, white, faded(0.22)),
        rect(-w, -80, 2 * w, 142, 18, 'none', `stroke="${white}" stroke-width="6"`),
        front(capacity, base),
        rect(-13, -82, 26, 150, 3, base),
        rect(-4, -82, 8, 150, 0, hi),
        loop(-1),
        loop(1),
        disc(0, -68, 12, hi),
      ].join(''),
    26,
  );
}

/** Where the tool adds a box. It takes no taps, so it must not look like a key. */
export const sparePlace = (capacity: number) =>
  drawing(`packMacarons spare ${capacity}`, boxFrame(capacity), () =>
    rect(
      8 - boxWidth(capacity) / 2,
      -70,
      boxWidth(capacity) - 16,
      132,
      22,
      'none',
      `stroke="${white}" stroke-width="4" stroke-dasharray="14 12" ${faded(0.3)}`,
    ),
  );

/** The showcase around its shelves, with the teatime things on top. */
export function showcase(name: ToneName, width: number, rows: number) {
  const { hi, base, lip, deep } = tone[name];
  // The level places its boxes with the same function and arguments, which keeps them on these
  // shelves.
  const shelfPitch = shelfPitchOf(width, rows);
  const [w, h] = [width / 2, (rows * shelfPitch) / 2];
  const shelves = Array.from({ length: rows }, (_, i) => {
    // The lower edge of a row. Three rows at a pitch of 200 make h 300, and the edges fall at
    // -100, 100 and 300.
    const y = (i + 1) * shelfPitch - h;
    return rect(-w, y - shelfPitch, width, 44, 0, white, faded(0.07)) + rect(-w, y - 14, width, 14, 0, hi);
  });
  // The frame is centred on the origin, so the room for the things on top is reserved below as
  // well. The teapot needs a case wider than 600: two columns of four-slot boxes make 652, a
  // single column only 486.
  return drawing(
    `packMacarons showcase ${name} ${width} ${rows}`,
    [-w - 40, -h - caseTop, width + 80, 2 * (h + caseTop)],
    () =>
      [
        placed(cake, w - 90, -h - 84, 130),
        placed(cupcake, w - 200, -h - 60, 76),
        width > 600 ? placed(teapot, -w + 270, -h - 62, 92) : '',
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

/**
 * Pairs the tone of the showcase with a wall to match, so that a stage picks both by one index.
 */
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
