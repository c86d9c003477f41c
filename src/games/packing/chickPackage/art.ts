/*
 * Supplies the looks that turn the shared packing grid into a farmyard: chicks with hats, trucks
 * in their colours, a straw pen, a nest and three landscapes. Chick and truck both read breeds, so
 * colour and hat match on the two. Everything is gathered in looks, with functions for what
 * depends on kind, size or theme and fixed values for the rest. Kinds count from 1, themes from 0.
 */
import cap from '~icons/fluent-emoji-flat/billed-cap?raw';
import blossom from '~icons/fluent-emoji-flat/blossom?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import sprout from '~icons/fluent-emoji-flat/four-leaf-clover?raw';
import scholar from '~icons/fluent-emoji-flat/graduation-cap?raw';
import ribbon from '~icons/fluent-emoji-flat/ribbon?raw';
import rice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import topHat from '~icons/fluent-emoji-flat/top-hat?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import sunHat from '~icons/fluent-emoji-flat/womans-hat?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { whole } from '../../../art/figures/build/whole';
import { dog } from '../../../art/figures/cast/dog';
import { farmer } from '../../../art/figures/cast/farmer';
import { hen } from '../../../art/figures/cast/hen';
import type { PackingLooks } from '../../../kits/packingGrid/PackingDef';
import { band, below, boxPart, hills, litTile, row, sky, standing, wheel } from '../../../kits/packingGrid/scenery';

/** Every colour has its own hat; the trucks show it, too, for players who can't tell the colours apart. */
const breeds = [
  [tone.sun, sprout],
  [tone.berry, crown],
  [tone.sky, sunHat],
  [tone.leaf, blossom],
  [tone.grape, topHat],
  [tone.pink, ribbon],
  [tone.orange, cap],
  [tone.grey, scholar],
] as const;

/**
 * Gives a complete svg of 100 by 100, since it is used twice: as the figure of the piece and,
 * through placed, as the face in the truck's cab. Feet and wings come before the body, which
 * covers their inner ends, and the hat comes last.
 */
const chickMarkup = (kind: number) => {
  // Kind 1, Yellow, is entry 0, so breeds must keep the order of ChickType. Kind 0, None, has no
  // entry and would throw here.
  const [colour, hat] = breeds[kind - 1];
  const eye = (x: number) => disc(x, 54, 6.5, white) + disc(x + 0.5, 54.5, 4.6, ink) + disc(x + 2, 52.5, 1.6, white);
  const body = [
    line('M39 86v7m-6 1h12M61 86v7m-6 1h12', tone.orange.lip, 4.5),
    at(14, 66, oval(0, 0, 8, 15, colour.lip), 1, 28),
    at(86, 66, oval(0, 0, 8, 15, colour.lip), 1, -28),
    oval(50, 59, 36, 31, colour.lip),
    oval(50, 56, 35, 31, colour.base),
    oval(50, 74, 21, 12, colour.hi),
    eye(36),
    eye(64),
    area('M41 62l9-6l9 6l-9 9z', '#FF9A1F', `stroke="${tone.orange.lip}" stroke-width="2" stroke-linejoin="round"`),
    placed(hat, 52, 21, 40),
  ];
  return `<svg viewBox="0 0 100 100">${body.join('')}</svg>`;
};
/**
 * Built once per breed; looks.piece subtracts 1 again to find its figure.
 */
const chicks = breeds.map((_, i) => whole(`chick ${i + 1}`, chickMarkup(i + 1)));

/**
 * A theme is an index into this list, and looks.themes takes its length, so the count follows a
 * new entry by itself.
 */
const farms = [
  { time: 'day', far: '#A5E3C4', grass: '#7BD06E', plant: sunflower, barn: tone.berry },
  { time: 'dawn', far: '#C6E8B0', grass: '#93D98A', plant: tulip, barn: tone.sky },
  { time: 'dusk', far: '#E9B070', grass: '#B9C95A', plant: rice, barn: tone.orange },
] as const;

function scenery(theme: number): string {
  const { time, far, grass, plant, barn } = farms[theme];
  // Drawn with its foot at 0, so that it can be set down on the grass by that point.
  const house = [
    area('M-72 0V-84L0-136L72-84V0z', barn.base),
    line('M-84-78L0-138L84-78', barn.deep, 14),
    rect(-30, -62, 60, 62, 3, barn.lip, `stroke="${white}" stroke-width="6"`),
    line('M-30-62L30 0M30-62L-30 0', white, 5),
    disc(0, -94, 12, white),
  ].join('');
  // Painted from far to near, with y growing downwards. The grass starts at −396, and house,
  // plants and trees are set at −384 to −376, 12 to 20 below that edge, so none floats above it.
  return [
    sky(time),
    hills(-440, far),
    below(-396, grass),
    at(-238, -380, house),
    standing([plant, -132, -376, 70], [plant, -70, -376, 84], [plant, -8, -376, 72], [plant, 50, -376, 80]),
    standing([tree, 110, -384, 96], [tree, -410, -380, 130], [tree, 400, -380, 130]),
    band(-366, -356, '#F3E6CF'),
    row(44, (x) => rect(x - 8, -384, 16, 56, 8, '#FFFAF0')),
    band(-300, -192, '#E3B77F'),
    band(-200, -188, '#C4894F'),
    row(130, (x, i) => line(`M${x} ${-270 + 44 * (i % 2)}h56`, '#CF9F66', 7)),
  ].join('');
}

/** A pen of straw, fenced on three sides. */
function pen(width: number, height: number): string {
  const random = chance(3);
  // With random() between 0 and 1, a straw starts at x 10 to width − 30 and is 18 long, so it ends
  // at least 12 short of the right edge.
  const straws = Array.from(
    { length: 70 },
    () =>
      `M${Math.round(10 + random() * (width - 40))} ${Math.round(14 + random() * (height - 28))}l18 ${Math.round(12 * random() - 6)}`,
  );
  // Runs down the left, along the bottom and up the right, leaving the top open.
  const rail = `M-12 0V${height + 14}H${width + 12}V0`;
  // Seven posts a side make 6 gaps: a height of 546 gives 560 / 6, about 93 apart. The ends of the
  // bottom row fall on the last posts of the two sides.
  const posts = [0, 1, 2, 3, 4, 5, 6].flatMap((i) => [
    [-12, (i * (height + 14)) / 6],
    [width + 12, (i * (height + 14)) / 6],
    [(i * (width + 24)) / 6 - 12, height + 14],
  ]);
  // The rail is drawn twice, 14 wide and then 8 wide, which leaves an edge of 3 along both sides.
  return [
    rect(-12, -8, width + 24, height + 22, 16, '#FBEBB8'),
    line(straws.join(''), '#EBCB7C', 4),
    line(rail, material.woodLip, 14),
    line(rail, material.wood, 8),
    ...posts.map(([x, y]) => disc(x, y + 3, 12, material.woodLip) + disc(x, y, 11, material.woodHi)),
  ].join('');
}

export const looks: PackingLooks = {
  piece: (kind) => ({ figure: chicks[kind - 1], scale: 0.94, y: -40 }),
  // The bed is the same for every kind and its name leaves the kind out, while the front carries
  // colour, hat and face and so needs the kind in its name. The front's zIndex of 1 lifts it over
  // the bed. The three seats at x −200, −100 and 0 lie within the bed, which spans −256 to 60.
  box(kind) {
    const [colour, hat] = breeds[kind - 1];
    return [
      boxPart(
        'back',
        'chick truck bed',
        [-262, -150, 330, 80],
        () => rect(-256, -146, 316, 70, 10, material.woodLip) + rect(-248, -138, 300, 60, 8, '#FBEBB8'),
      ),
      boxPart(
        'front',
        `chick truck ${kind}`,
        [-266, -190, 500, 210],
        () =>
          [
            light(colour),
            oval(-16, 12, 240, 10, ink, faded(0.18)),
            rect(-262, -50, 490, 26, 12, colour.deep),
            rect(-262, -104, 324, 66, 12, lit(colour)),
            line('M-246-72H44', colour.lip, 6),
            disc(-12, -64, 40, white),
            placed(hat, -12, -64, 60),
            area('M62-38V-166q0-20 20-20h62q18 0 26 16l26 56q30 4 30 32v44z', lit(colour)),
            area('M80-168h60q10 0 14 8l22 48H80z', '#D8F3FF'),
            placed(chickMarkup(kind), 118, -140, 60),
            rect(208, -92, 20, 22, 8, tone.sun.hi),
            line('M84-94h24', colour.deep, 7),
          ].join(''),
        { zIndex: 1 },
      ),
      wheel(-170, 24, 38),
      wheel(140, 24, 38),
    ];
  },
  seats: [-200, -100, 0].map((x) => ({ x, y: 140 })),
  seatScale: 1.2,
  lane: { x: 80, y: 268, scale: 0.66 },
  // The fence reaches beyond the box given here: posts stick out 24 at either side and 29 below
  // the bottom.
  ground: (width, height) => drawing('chick pen', [0, 0, width, height], () => pen(width, height), 34),
  slot: drawing('chick nest', [-46, -46, 92, 92], () =>
    [
      oval(0, 18, 46, 29, material.woodLip),
      oval(0, 12, 46, 28, material.rope),
      oval(0, 9, 33, 17, material.ropeLip),
      line('M-40 22l16 9M-14 33l20 2M18 32l20-10M-36-2l16-9M10-13l22 7', material.ropeHi, 4),
    ].join(''),
  ),
  marker: litTile('#DDF9C4', tone.leaf.base, 16),
  scenery,
  themes: farms.length,
  hosts: [hen, farmer, dog],
};
