/*
 * Draws walls, floors and furniture as SVG pieces and says in the same breath where things can
 * stand or hang. A builder returns a nested list in which strings are paint and Ledge objects are
 * places, so a shelf and its ledge move together when its numbers change. Paint is laid in list
 * order: shadows come first, fronts and highlights last. The small helpers at the top are shared
 * by the builders here and by the ceilings and foregrounds.
 */
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { mix } from '../../../../art/figures/build/colour';
import type { Bearer } from './things';

// Rooms are drawn on a screen of 750 × 1334, y down, and reach far beyond it for other screens.

/** A stretch on which things stand side by side; from a hook they hang down. */
export interface Ledge {
  /**
   * A thing fits only if its own `on` includes this kind.
   */
  readonly kind: Bearer;
  /**
   * The whole width of a thing has to lie between `left` and `right`, not just its middle.
   */
  readonly left: number;
  readonly right: number;
  /**
   * Where the foot of a standing thing comes, or the top of one that hangs from a hook.
   */
  readonly y: number;
  /** How high a thing may be there. */
  readonly room: number;
  /** Tags of which a thing needs one, where not everything belongs. */
  readonly takes?: readonly string[];
}

/** What is painted, and the places that it offers. */
export type Furniture = string | Ledge | readonly Furniture[];

/**
 * `takes` is written as one string with spaces: 'toy music' becomes two tags. Left out, it stays
 * undefined, and the general rule about what belongs where applies.
 */
export const ledge = (kind: Bearer, left: number, right: number, y: number, room: number, takes?: string): Ledge => ({
  kind,
  left,
  right,
  y,
  room,
  takes: takes?.split(' '),
});

export const times = <T>(count: number, make: (i: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i));
/**
 * The greater the share, the nearer to white.
 */
export const pale = (colour: string, share: number) => mix(colour, white, share);
/**
 * Reaches 500 beyond the screen on both sides. `to` is the lower edge and not a height: from 10 to
 * 36 is a strip of 26.
 */
export const band = (from: number, to: number, fill: string, more = '') =>
  rect(-500, from, 1750, to - from, 0, fill, more);
/**
 * Takes the left edge and width of the furniture and sticks out 16 on either side. `y` is the
 * floor line.
 */
const shadow = (x: number, y: number, width: number) => oval(x + width / 2, y, width / 2 + 16, 13, ink, faded(0.14));

const { wood, woodHi, woodLip } = material;
const cream = tone.paper;

/** A papered wall down to its skirting board. */
export function wall(paint: Tones, bottom: number, paper: 'stripes' | 'dots' | 'tiles' | 'plain'): Furniture {
  const light = pale(paint.hi, 0.74);
  // All four are drawn up and one is picked. Dots and tiles are measured upwards from `bottom`, so
  // the pattern meets the floor in the same way at any height of the wall.
  const patterns = {
    stripes: times(18, (i) => rect(-480 + i * 100, -500, 50, bottom + 500, 0, light)),
    dots: times(14, (row) =>
      times(14, (i) => disc(-270 + i * 100 + (row % 2) * 50, bottom - 70 - row * 84, 12, light)),
    ),
    tiles: line(
      times(22, (i) => `M${-465 + i * 80} -500V${bottom}M-500 ${bottom - i * 80}H1250`).join(''),
      pale(paint.hi, 0.82),
      5,
    ),
    plain: band(bottom - 190, bottom, pale(paint.hi, 0.36)) + band(bottom - 198, bottom - 188, white),
  };
  // The skirting board comes last and covers the foot of the pattern.
  return [band(-500, bottom, pale(paint.hi, 0.56)), patterns[paper], band(bottom - 24, bottom, white)];
}

export function boardFloor(top: number): Furniture {
  // Boards are 74 high. Their joints move on by 115 from row to row and return in every third, so
  // that neighbouring rows never share a joint.
  const seams = times(12, (row) => {
    const y = top + 74 * (row + 1);
    return `M-500 ${y}H1250${times(5, (i) => `M${-380 + i * 340 + (row % 3) * 115} ${y - 74}v74`).join('')}`;
  });
  return [band(top, 1900, '#FBE3C2'), line(seams.join(''), '#EFCB9E', 4), band(top, top + 10, ink, faded(0.1))];
}

/**
 * Only every other tile is painted over the ground. Odd rows move by one tile of 120, which makes
 * the chequered pattern.
 */
export const tileFloor = (top: number, paint: Tones): Furniture => [
  band(top, 1900, pale(paint.hi, 0.8)),
  times(11, (row) =>
    times(7, (i) => rect(-400 + i * 240 + (row % 2) * 120, top + row * 76, 120, 76, 0, pale(paint.hi, 0.56))),
  ),
  band(top, top + 10, ink, faded(0.1)),
];

export const rug = (x: number, y: number, rx: number, ry: number, paint: Tones): Furniture => [
  oval(x, y, rx, ry, pale(paint.hi, 0.2)),
  oval(x, y, rx - 22, ry - 14, pale(paint.hi, 0.7)),
  oval(x, y, rx - 36, ry - 24, pale(paint.hi, 0.45)),
];

/**
 * The lighter board covers the upper 13 of 20, and the remaining 7 show as its front edge.
 */
const plank = (x: number, y: number, width: number) =>
  rect(x, y, width, 20, 6, woodLip) + rect(x, y, width, 13, 6, wood) + rect(x + 5, y + 2, width - 10, 4, 2, woodHi);

/**
 * `y` is the upper edge of the board, and things stand 2 below it so that none seems to float. The
 * brackets are painted first and vanish behind the board.
 */
export const shelf = (x: number, y: number, width: number, room = 108, takes?: string): Furniture => [
  rect(x + 4, y + 14, width - 4, 16, 6, ink, faded(0.1)),
  [x + 26, x + width - 38].map((at) => area(`M${at} ${y + 16}h12v18q-6 8-12 0z`, woodLip)),
  plank(x, y, width),
  ledge('top', x + 4, x + width - 4, y + 2, room, takes),
];

/** An open case of `rows` compartments that stands at `bottom`; `frame` is its colour. */
export function openCase(x: number, bottom: number, width: number, rows: number, frame: Tones, takes?: string) {
  // A compartment of 104 and 14 of frame before the next.
  const pitch = 118;
  // Built upwards from the floor: three rows standing at 1000 put the top at 1000 − 26 − 354 =
  // 620, and the compartments begin at 636, 754 and 872.
  const top = bottom - 26 - rows * pitch;
  // `takes` binds the compartments alone; the ledge on top of the case is left to the general
  // rule.
  return [
    shadow(x, bottom, width),
    rect(x, top, width, bottom - top, 14, frame.lip),
    rect(x, top, width, bottom - top - 12, 14, frame.base),
    rect(x + 10, top + 3, width - 20, 5, 2, frame.hi),
    times(rows, (i) => {
      const y = top + 16 + i * pitch;
      return [
        rect(x + 14, y, width - 28, 104, 6, pale(frame.hi, 0.72)),
        rect(x + 14, y, width - 28, 12, 6, frame.lip, faded(0.22)),
        ledge('top', x + 16, x + width - 16, y + 105, 98, takes),
      ];
    }),
    ledge('top', x + 6, x + width - 6, top + 2, 112),
  ];
}

/** Furniture is painted softer than the things on it. */
export const soft = ({ hi, base, lip, deep }: Tones): Tones => ({
  hi: pale(hi, 0.4),
  base: mix(hi, base, 0.2),
  lip: mix(hi, lip, 0.55),
  deep,
});
export const wooden: Tones = { hi: '#FFEBD0', base: wood, lip: woodLip, deep: woodLip };

export function table(x: number, y: number, width: number, height: number, cloth?: Tones, takes?: string): Furniture {
  // Rounded to whole scallops, which then share the width exactly: a cloth of 300 gets 7, each
  // about 43 wide.
  const scallops = Math.round(width / 44);
  // `height` runs from the table top to the floor, where the shadow lies.
  return [
    shadow(x + 10, y + height, width - 20),
    [x + 22, x + width - 42].map((at) => rect(at, y + 10, 20, height - 8, 7, woodLip)),
    cloth
      ? [
          times(scallops, (i) =>
            disc(x + ((i + 0.5) * width) / scallops, y + 28, width / scallops / 2, soft(cloth).base),
          ),
          rect(x, y - 14, width, 44, 10, soft(cloth).base),
          rect(x, y - 14, width, 26, 10, pale(cloth.hi, 0.7)),
        ]
      : [rect(x + 16, y + 14, width - 32, 20, 4, material.woodGrain), plank(x, y, width)],
    ledge('top', x + 8, x + width - 8, y + 2, 108, takes),
  ];
}

/** A low cupboard with doors; things stand on it. */
export function cupboard(x: number, y: number, width: number, height: number, paint: Tones, takes?: string): Furniture {
  const { hi, base, lip } = soft(paint);
  // At least one door, since the next line divides by the number. A width of 240 gives two doors
  // at steps of 108, each painted 96 wide.
  const doors = Math.max(1, Math.round(width / 115));
  const each = (width - 24) / doors;
  // Even doors have their knob on the right and odd ones on the left, so that the knobs of a pair
  // sit side by side.
  return [
    shadow(x, y + height, width),
    rect(x + 6, y, width - 12, height, 10, lip),
    rect(x + 6, y, width - 12, height - 12, 10, base),
    times(doors, (i) => [
      rect(x + 18 + i * each, y + 34, each - 12, height - 58, 10, hi),
      disc(x + 12 + i * each + (i % 2 ? 24 : each - 24), y + 58, 7, lip),
    ]),
    rect(x, y, width, 22, 8, cream.lip),
    rect(x, y, width, 15, 8, white),
    ledge('top', x + 6, x + width - 6, y + 2, 124, takes),
  ];
}

/**
 * A window with curtains; its sill is a ledge.
 */
export const casement = (x: number, y: number, width: number, height: number, curtain: Tones): Furniture => [
  rect(x, y, width, height, 14, white),
  rect(x + 12, y + 12, width - 24, height - 20, 6, '#BFE9FF'),
  area(`M${x + 12} ${y + height - 8}v-44q${width / 3} -40 ${width - 24} 4v40z`, '#B5E8C8'),
  line(`M${x + width / 2} ${y + 8}v${height - 16}M${x + 8} ${y + height * 0.4}h${width - 16}`, white, 8),
  [1, -1].map((side) => {
    // The right curtain mirrors the left: `side` turns every sideways step of the path around,
    // starting from the outer edge.
    const edge = side > 0 ? x - 14 : x + width + 14;
    return area(
      `M${edge} ${y - 8}h${side * 62}q0 ${height * 0.4} ${side * -42} ${height * 0.58}l${side * 10} ${height * 0.3}h${side * -30}z`,
      soft(curtain).base,
    );
  }),
  rect(x - 24, y - 16, width + 48, 12, 6, woodLip),
  rect(x - 14, y + height - 4, width + 28, 20, 7, cream.lip),
  rect(x - 14, y + height - 4, width + 28, 13, 7, white),
  ledge('top', x - 4, x + width + 4, y + height - 2, 104),
];

/**
 * Things hang from just under the rod, and `room` is measured downwards from there.
 */
export const rail = (x: number, y: number, width: number, room = 116, takes?: string): Furniture => [
  rect(x, y - 4, width, 12, 6, ink, faded(0.1)),
  rect(x, y - 10, width, 11, 5, material.metalLip),
  rect(x, y - 10, width, 6, 3, material.metal),
  [x + 4, x + width - 4].map((at) => disc(at, y - 5, 10, material.metalLip)),
  ledge('hook', x + 12, x + width - 12, y + 8, room, takes),
];

export function sofa(x: number, bottom: number, width: number, paint: Tones): Furniture {
  const { hi, base, lip } = soft(paint);
  // Width of one of two cushions. The 84 is a little less than both arms of 46 together, so the
  // cushions run slightly under the arms, which are painted later. A sofa of 300 gets 108 for
  // each.
  const half = (width - 84) / 2;
  // The ledge lies between the arms and 10 below the upper edge of the seat, so that things seem
  // to rest on the cushion. Its tags keep out what nobody would put on a sofa.
  return [
    shadow(x, bottom, width),
    [x + 30, x + width - 50].map((at) => rect(at, bottom - 30, 20, 32, 6, woodLip)),
    rect(x + 22, bottom - 216, width - 44, 170, 44, base),
    times(2, (i) => rect(x + 44 + i * half, bottom - 200, half - 4, 120, 32, hi)),
    rect(x + 20, bottom - 70, width - 40, 52, 14, lip),
    times(2, (i) => rect(x + 42 + i * half, bottom - 102, half - 2, 44, 18, base)),
    [x, x + width - 46].map((at) => [
      rect(at, bottom - 140, 46, 122, 22, lip),
      rect(at, bottom - 140, 46, 40, 20, base),
    ]),
    ledge('top', x + 48, x + width - 48, bottom - 92, 108, 'toy music hat electric stationery ball yarn wrapped-gift'),
  ];
}

export function bed(x: number, bottom: number, width: number, paint: Tones): Furniture {
  const { hi, base } = soft(paint);
  // The pillow lies at the right end, and the ledge stops short of it, so that things stand on the
  // blanket only.
  return [
    shadow(x, bottom, width),
    rect(x + 10, bottom - 116, width - 20, 60, 20, white),
    oval(x + width - 76, bottom - 126, 52, 24, cream.lip) + oval(x + width - 76, bottom - 130, 52, 22, white),
    rect(x + 10, bottom - 62, width - 20, 34, 6, material.woodGrain),
    rect(x + 14, bottom - 124, width - 134, 84, 22, base),
    times(5, (i) => disc(x + 50 + (i * (width - 210)) / 4, bottom - 84 + (i % 2) * 20, 9, hi)),
    rect(x, bottom - 140, 24, 142, 12, wood),
    rect(x + width - 24, bottom - 214, 24, 216, 12, wood),
    ledge('top', x + 28, x + width - 130, bottom - 118, 108, 'toy music hat electric stationery ball'),
  ];
}

/** Little flags on a string, across the whole wall. */
export const bunting = (y: number, colours: readonly Tones[]): Furniture => [
  line(times(5, (i) => `M${-562 + i * 375} ${y}q187 60 375 0`).join(''), white, 4),
  times(30, (i) => {
    // How far along its arc a flag hangs, with six flags to each arc of 375.
    const t = ((i % 6) + 0.5) / 6;
    const x = -562 + (i + 0.5) * 62.5;
    // 120·t·(1 − t) is the sag of the string's own curve, so the flags stay on it: the third flag,
    // with t about 0.42, hangs some 29 lower than the ends. Changing the 60 in the string's path
    // means changing the 120 here to twice the new number.
    return area(`M${x - 20} ${y + 120 * t * (1 - t)}h40l-20 42z`, soft(colours[i % colours.length]).base);
  }),
];

/** Where the wall ends above; only tall screens show much of it. */
export const cornice = (paint: Tones): Furniture => [
  band(-500, 220, pale(paint.hi, 0.8)),
  times(35, (i) => disc(-475 + i * 50, 228, 25, pale(paint.hi, 0.2))),
  band(200, 226, white),
];

/**
 * Paint without a ledge. The knobs sit 18 from the right or left edge in turn, so that the doors
 * look paired.
 */
export const wallCupboards = (paint: Tones): Furniture => [
  band(270, 286, ink, faded(0.08)),
  band(60, 274, pale(paint.hi, 0.2)),
  times(14, (i) => [
    rect(-494 + i * 125, 72, 113, 188, 10, pale(paint.hi, 0.55)),
    disc(-494 + i * 125 + (i % 2 ? 18 : 95), 232, 7, soft(paint).lip),
  ]),
];
