/*
 * Paints the backdrop of a level, with its empty frames, as one drawing. Each place supplies three
 * painters, for the background, for a frame of given size and for the decoration beside a lone
 * frame; `sceneryPicture` picks the place, sets the frames where the level wants them and joins
 * all the markup. Backgrounds reach well beyond the basic screen, so that taller and wider ones
 * show no bare edge. What is painted later covers what came before.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import lantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { Picture } from '../../../engine';
import {
  band,
  boardFloor,
  bunting,
  type Furniture,
  pale,
  rug,
  shelf,
  tileFloor,
  times,
  wall,
} from '../common/scenes/furniture';
import { type Frame, floorY, type PeekabooLevel, type Place } from './board';

/**
 * A level's `paint` is an index into this list, so changing the order recolours existing levels.
 */
const paints = [tone.sky, tone.pink, tone.teal, tone.grape, tone.orange];
/** On a screen of 750 × 1334, y down. */
const floor = 667 - floorY;

interface Scenery {
  back(paint: Tones): Furniture;
  /** What a silhouette is shown in, from its upper left corner. */
  frame(w: number, h: number, paint: Tones): Furniture;
  /** Stands beside a frame that is alone in its row. */
  beside(x: number): Furniture;
}

/**
 * Half the size is taken off, so things of any size have their foot 22 below the line where the
 * floor begins.
 */
const standing = (raw: string, x: number, size: number) => placed(raw, x, floor + 22 - size / 2, size);

const lamp = (x: number, paint: Tones): Furniture => [
  area(`M${x - 44} 120L${x - 130} 330H${x + 130}L${x + 44} 120z`, white, faded(0.45)),
  line(`M${x} -500V80`, material.metalLip, 5),
  disc(x, 120, 19, tone.sun.hi),
  area(`M${x - 56} 122a56 54 0 0 1 112 0z`, paint.base),
];

/**
 * Two panes of 63 with gaps of 8 fill the width: 8 + 63 + 8 + 63 + 8 = 150.
 */
const upperWindow = (x: number, paint: Tones): Furniture => [
  rect(x, 30, 150, 96, 10, white),
  [8, 79].map((left) => rect(x + left, 38, 63, 80, 5, '#BFE9FF')),
  times(4, (i) => placed(tulip, x + 24 + i * 34, 100, 46)),
  rect(x - 6, 114, 162, 24, 7, paint.lip),
];

const sceneries: Record<Place, Scenery> = {
  gallery: {
    // The lamps hang at the middle and 265 to either side of it, and the rug is centred below
    // them.
    back: (paint) => [
      wall(paint, floor, 'stripes'),
      [110, 375, 640].map((x) => lamp(x, paint)),
      boardFloor(floor),
      rug(375, 1165, 420, 130, paint),
    ],
    // Nested rectangles make the moulding, and the picture begins 17 in from the edge. The hills
    // and the sun are placed from the far edges, so they keep their distance from the border at
    // any size.
    frame: (w, h, paint) => [
      rect(2, 10, w, h, 12, ink, faded(0.15)),
      rect(0, 0, w, h, 12, tone.sun.lip),
      rect(3, 2, w - 6, h - 8, 10, tone.sun.base),
      rect(13, 13, w - 26, h - 26, 4, tone.sun.lip),
      rect(17, 17, w - 34, h - 34, 2, pale(paint.hi, 0.82)),
      area(`M17 ${h - 70}q${w / 4}-44 ${w / 2 - 17} -6t${w / 2 - 17} -14V${h - 17}H17z`, '#D3F2C6'),
      disc(w - 52, 52, 19, tone.sun.hi),
      [8, w - 8].map((x) => [8, h - 8].map((y) => disc(x, y, 14, tone.sun.lip) + disc(x, y - 2, 11, tone.sun.hi))),
    ],
    beside: (x) => [standing(plant, x, 180), shelf(x - 60, 716, 120), placed(cactus, x, 680, 80)],
  },
  garden: {
    // The remainders scatter dots without chance, so the garden looks the same each time: dot 1
    // lies at x = 173 - 125 = 48 and y = 200 + 97 = 297. Every third dot is smaller and takes the
    // level's paint. Dots that fall below the floor line are covered by the lawn, which is painted
    // after them.
    back: (paint) => [
      band(-500, floor, '#BFE9FF'),
      [70, 420, 700].map((x, i) => oval(x, 60 + i * 34, 90, 28, white)),
      times(11, (i) => disc(-125 + i * 100, 226, 68, '#62C57E')),
      band(226, floor, '#62C57E'),
      times(60, (i) =>
        disc(((i * 173) % 1000) - 125, 200 + ((i * 97) % 690), i % 3 ? 12 : 8, i % 3 ? '#86D98C' : pale(paint.hi, 0.3)),
      ),
      band(floor, 1900, '#B7EB9B'),
      band(floor + 70, 1290, '#F8E4BC'),
      times(16, (i) => oval(((i * 211) % 900) - 75, 1020 + ((i * 67) % 240), 30, 10, '#EBCF9C')),
      times(8, (i) => placed(tulip, -10 + i * 110, 1400 + (i % 2) * 24, 76)),
    ],
    // Rounded corners of 76 make the arch. The lower half is then painted over with nearly square
    // corners, first for the hedge and again, 10 further in, for the opening.
    frame: (w, h, paint) => [
      rect(0, 0, w, h, 76, '#3FA663'),
      rect(0, h / 2, w, h / 2, 8, '#3FA663'),
      rect(10, 10, w - 20, h - 12, 68, pale(paint.hi, 0.78)),
      rect(10, h / 2, w - 20, h / 2, 4, pale(paint.hi, 0.78)),
      rect(-4, h - 16, w + 8, 24, 8, material.metal),
      rect(-4, h - 18, w + 8, 15, 7, material.metalHi),
    ],
    beside: (x) => [standing(sunflower, x, 170), standing(tulip, x + 50, 90)],
  },
  shops: {
    // Bricks go in rows 40 apart, three or four to a row because of the division by 3.4: numbers 0
    // to 3 share the first row and number 4 begins the second. The step of 190, wrapped at 1050,
    // shifts the rows against each other.
    back: (paint) => [
      band(-500, floor, pale(paint.hi, 0.35)),
      times(90, (i) =>
        rect(((i * 190) % 1050) - 150, -160 + Math.floor(i / 3.4) * 40, 76, 28, 6, pale(paint.hi, 0.58)),
      ),
      [60, 300, 540].map((x) => upperWindow(x, paint)),
      bunting(150, paints),
      band(floor - 22, floor, paint.lip, faded(0.4)),
      tileFloor(floor, tone.grey),
      band(1300, 1322, tone.grey.base),
      band(1322, 1900, '#8F96B8'),
      times(6, (i) => rect(-120 + i * 180, 1410, 100, 14, 7, white)),
    ],
    // The awning hangs over by 4 on either side and is cut into whole stripes near 44 wide. For w
    // = 300 that is 7 stripes of 308 / 7 = 44. Rounding the count and not the width makes the last
    // stripe end exactly at the edge. Each stripe closes with an arc, which gives the scalloped
    // hem.
    frame: (w, h, paint) => {
      const count = Math.round(w / 44);
      const step = (w + 8) / count;
      return [
        rect(0, 0, w, h, 10, white),
        rect(10, 10, w - 20, h - 22, 6, '#E4F6FF'),
        line(`M28 110l60-60M28 140l40-40M${w - 70} ${h - 34}l42-42`, white, 9),
        rect(-4, h - 14, w + 8, 18, 6, material.wood),
        times(count, (i) =>
          area(`M${i * step - 4} -14h${step}v18a${step / 2} 14 0 0 1 ${-step} 0z`, i % 2 ? white : paint.base),
        ),
      ];
    },
    beside: (x) => standing(plant, x, 170),
  },
  theatre: {
    // The side curtains span -210 to 30 and 720 to 960, so a screen 750 wide shows 30 of each and
    // a wider one shows more. Along the top, golden ovals lie 10 lower than the painted ones over
    // them, and what sticks out forms the trim.
    back: (paint) => [
      band(-500, floor, '#4B3B8F'),
      times(40, (i) =>
        at(((i * 233) % 1000) - 125, ((i * 131) % 1000) - 120, area(star(4, 11, 4), tone.sun.hi, faded(0.7))),
      ),
      [-210, 720].map((x) => [
        rect(x, -500, 240, floor + 500, 0, paint.lip),
        times(6, (i) => rect(x + 10 + i * 40, -500, 18, floor + 500, 9, paint.base)),
      ]),
      band(-500, 110, paint.base),
      times(9, (i) => oval(-125 + i * 125, 110, 72, 52, tone.sun.base) + oval(-125 + i * 125, 100, 70, 52, paint.base)),
      boardFloor(floor),
      oval(375, 1130, 400, 120, white, faded(0.45)),
      band(1320, 1900, paint.lip),
      times(10, (i) => disc(-75 + i * 100, 1322, 15, tone.sun.hi)),
    ],
    // The faint rectangle reaches 8 beyond the frame as a glow. This frame ignores the level's
    // paint.
    frame: (w, h) => [
      rect(-8, -8, w + 16, h + 16, 26, tone.sun.hi, faded(0.25)),
      rect(0, 0, w, h, 16, tone.berry.lip),
      rect(12, 12, w - 24, h - 24, 8, '#FFE9A8'),
      oval(w / 2, h / 2, w / 2 - 22, h / 2 - 20, '#FFF7DA'),
    ],
    beside: (x) => [line(`M${x} 590v80`, tone.sun.base, 5), placed(lantern, x, 730, 140)],
  },
};

/**
 * Flattens nested lists into one string in painting order. Parts that are objects with a `kind`
 * add nothing.
 */
const markup = (part: Furniture): string =>
  typeof part === 'string' ? part : 'kind' in part ? '' : part.map(markup).join('');

/** The place with its empty frames, for a screen of any size. */
export function sceneryPicture({ place, paint, frames }: PeekabooLevel, width: number, height: number): Picture {
  const { back, frame, beside } = sceneries[place];
  // A frame is given by its middle, measured from the screen's middle with y up, and drawn from
  // its upper left corner with y down. One of 200 × 300 at (0, 0) starts at (275, 517).
  const framed = ({ x, y, width: w, height: h }: Frame) =>
    at(375 + x - w / 2, 667 - y - h / 2, markup(frame(w, h, paints[paint])));
  const name = `peekaboo/${place} ${paint} ${frames.map(({ x, width }) => [x, width])} ${width}×${height}`;
  // Three frames leave one alone in its row, so decorations go 270 to either side of the middle
  // line.
  const paintAll = () =>
    markup([back(paints[paint]), frames.map(framed), frames.length === 3 ? [105, 645].map(beside) : []]);
  // The view stays centred on (375, 667), and extra size is shared by opposite sides: a width of
  // 900 starts at x = -75, a height of 1600 at y = -133.
  return drawing(name, [375 - width / 2, 667 - height / 2, width, height], paintAll, 0);
}

/**
 * The red disc leaves a white rim of 5, and a stroke with a dot below it forms the exclamation
 * mark.
 */
export const caughtMark = (): Picture =>
  drawing('peekaboo/caught', [-34, -34, 68, 68], () =>
    [disc(0, 0, 34, white), disc(0, 0, 29, tone.berry.base), line('M0-16V3', white, 10), disc(0, 17, 5.5, white)].join(
      '',
    ),
  );
