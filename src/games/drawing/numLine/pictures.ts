/*
 * Holds the pictures that joined numbers turn into: spots for the numbers, an outline in one
 * colour, tones and the details on top. Number spots use the level's space with y up, while the
 * drawing has y down, so a spot at 385 belongs to a part drawn near -385. The same outline serves
 * pale as a hint during play and coloured after the win, which keeps the two aligned.
 */
import { type Tones, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  curve,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  oval,
  polygon,
} from '../../../art/drawing/shapes';
import type { Spot } from '../../../kits/replay/solution';

/** What the numbers of a level become once they are joined. */
interface Joined {
  /** The numbers' places, in the level's space. */
  points: readonly Spot[];
  /** In one colour, y down. */
  shape(colour: string): string;
  colours: Tones;
  /** Over the coloured shape. */
  features(): string;
}

const koiBody = 'M0-400C130-400 166-260 160-130C150 30 86 190 0 250C-86 190-150 30-160-130C-166-260-130-400 0-400z';
const koi = (colour: string) =>
  [
    area('M0 130Q-70 290-200 396Q-70 404 0 316Q70 404 200 396Q70 290 0 130z', colour),
    area('M-120-190Q-260-190-292-66Q-200-30-100-30zM120-190Q260-190 292-66Q200-30 100-30z', colour),
    area(koiBody, colour),
  ].join('');

/**
 * Tip, inner foot, inner foot, tip, from left to right with y down. They lie close to the cat's
 * first four numbers with y turned over, so -396 goes with 385.
 */
const ears: readonly Spot[] = [
  [-236, -396],
  [-96, -206],
  [96, -206],
  [236, -396],
];
/**
 * Two areas overlap: a polygon with the ears, its corners rounded by a stroke that adds 15
 * outside, and a closed curve for the head.
 */
const cat = (colour: string) =>
  area(
    polygon([...ears, [274, -6], [-274, -6]]),
    colour,
    `stroke="${colour}" stroke-width="30" stroke-linejoin="round"`,
  ) +
  area(
    curve(
      [
        [0, -222],
        [210, -170],
        [290, -10],
        [196, 226],
        [0, 290],
        [-196, 226],
        [-290, -10],
        [-210, -170],
      ],
      true,
    ),
    colour,
  );
/** Where the outline of a star turns back from a tip to the next. */
const between = ([x, y]: Spot, next: Spot): Spot => [0.28 * (x + next[0]), 0.28 * (y - next[1])];

const whiskers = 'M-150 96L-262 66M-150 126L-262 136M150 96L262 66M150 126L262 136';

/** The tips of a star, clockwise from its top. */
const tips = [0, 1, 2, 3, 4].map((i): Spot => {
  // Steps of 72 degrees: tip 0 is (0, 320) and tip 1 is (276, 99).
  const angle = (2 * Math.PI * i) / 5;
  return [Math.round(290 * Math.sin(angle)), Math.round(320 * Math.cos(angle))];
});
/**
 * y is turned over for each tip, and between supplies the inner corner after it; from tip 0 to tip
 * 1 that is about (77, -117). The modulo joins the last tip to the first, and the stroke of 90
 * swells the outline by 45.
 */
const starfish = (colour: string) =>
  area(
    polygon(tips.flatMap(([x, y], i): Spot[] => [[x, -y], between([x, -y], tips[(i + 1) % 5])])),
    colour,
    `stroke="${colour}" stroke-width="90" stroke-linejoin="round"`,
  );

export const pictures = {
  koi: {
    points: [
      [0, 385],
      [-270, 70],
      [-92, -130],
      [-190, -385],
      [0, -290],
      [190, -385],
      [92, -130],
      [270, 70],
    ],
    shape: koi,
    colours: tone.orange,
    // The white patches are clipped to the body, since their ovals reach past its edge. The bright
    // spots are shifted the same way in both eyes instead of being mirrored.
    features: () =>
      [
        clipped(
          'koi',
          area(koiBody, white),
          disc(0, -420, 92, white) + oval(-120, -60, 130, 96, white) + oval(110, 110, 120, 80, white),
        ),
        line(
          'M0 290Q-60 350-124 372M0 290Q60 350 124 372M-150-120L-232-88M150-120L232-88',
          tone.orange.lip,
          9,
          faded(0.6),
        ),
        ...[-74, 74].map(
          (x) => disc(x, -280, 32, '#2B1E4D') + disc(x - 9, -292, 11, white) + disc(x + 9, -266, 6, white),
        ),
        line('M-26-232Q0-206 26-232', tone.orange.deep, 11),
        ...[-104, 104].map((x) => oval(x, -226, 24, 15, tone.berry.hi, faded(0.9))),
      ].join(''),
  },
  cat: {
    points: [
      [-236, 385],
      [-96, 196],
      [96, 196],
      [236, 385],
      [280, 10],
      [170, -265],
      [-170, -265],
      [-280, 10],
    ],
    shape: cat,
    colours: tone.sun,
    features: () =>
      [
        area('M-218-340L-130-214L-226-170zM218-340L130-214L226-170z', tone.pink.base),
        line('M0-208V-140M-56-202L-44-150M56-202L44-150', tone.orange.base, 20),
        ...[-116, 116].map(
          (x) => oval(x, -20, 36, 46, '#2B1E4D') + disc(x - 11, -38, 13, white) + disc(x + 10, 4, 7, white),
        ),
        ...[-186, 186].map((x) => oval(x, 66, 38, 24, tone.pink.base, faded(0.7))),
        area(
          'M-26 62H26L0 92z',
          tone.berry.base,
          `stroke="${tone.berry.base}" stroke-width="12" stroke-linejoin="round"`,
        ),
        line('M0 96Q-8 144-62 134M0 96Q8 144 62 134', tone.sun.deep, 12),
        line(whiskers, white, 10),
      ].join(''),
  },
  // As everybody draws a star: but here the lines must not cross.
  starfish: {
    points: [0, 2, 4, 1, 3].map((i) => tips[i]),
    shape: starfish,
    colours: tone.orange,
    // Three dots run in from each tip at 0.95, 0.75 and 0.56 of its distance, with radii of 15, 20
    // and 25.
    features: () =>
      [
        ...tips.flatMap(([x, y]) =>
          [0.95, 0.75, 0.56].map((far, i) => disc(far * x, -far * y, 15 + 5 * i, tone.sun.hi, faded(0.8))),
        ),
        ...[-62, 62].map(
          (x) => disc(x, -24, 34, '#2B1E4D') + disc(x - 10, -37, 12, white) + disc(x + 10, -9, 7, white),
        ),
        line('M-34 46Q0 84 34 46', tone.orange.lip, 13),
        ...[-104, 104].map((x) => oval(x, 30, 25, 16, tone.berry.hi, faded(0.9))),
      ].join(''),
  },
} satisfies Record<string, Joined>;
export type PictureName = keyof typeof pictures;

/**
 * Shared by both drawings, so that they cover the same space. It ends at 430, and the koi's tail
 * tips at 396 come to 410 once the lip is drawn 14 lower.
 */
const box = [-320, -430, 640, 860] as const;

/** Lies pale below the numbers, as a promise. */
export const promised = (name: PictureName) =>
  drawing(`numLine promised ${name}`, box, () => `<g ${faded(0.2)}>${pictures[name].shape(white)}</g>`);

export const joined = (name: PictureName) => {
  const { shape, colours, features } = pictures[name];
  return drawing(`numLine joined ${name}`, box, () =>
    [light(colours), at(0, 14, shape(colours.lip)), shape(lit(colours)), features()].join(''),
  );
};
