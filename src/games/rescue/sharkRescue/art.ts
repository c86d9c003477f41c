/*
 * Draws the scenery and pieces of the game as SVG markup. Backdrops are stacks of layers, picked
 * by index from `waters`, while blocks, basin and boat are single drawings centred on their own
 * middle. Fish and submarine point to the right and are turned by the level. Sizes follow `pitch`
 * from the game's logic, so pictures and collision boxes have to change together. In here y grows
 * downwards, so heights taken from the level change their sign.
 */
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import island from '~icons/fluent-emoji-flat/desert-island?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { cloudMarkup } from '../../../art/things/nature';
import { hills, type Layer, place, props, sky, specks } from '../../../kits/screen/layers';
import { lane, side } from './model';
import { pitch } from './SREventDef';

/** Where the board's middle and the water's surface lie in the level. */
export const boardY = -80;
/**
 * Counted upwards as in the level, hence the minus wherever a drawing uses it.
 */
export const surfaceY = 345;

const air =
  (high: string, low: string): Layer =>
  ({ w, h }) => {
    // One wave of 50 and 20 more that mirror the one before run from -525 to 525. The area then
    // closes over the top, so the air covers all above this line.
    const crest = `M-525 ${-surfaceY}q25-16 50 0${'t50 0'.repeat(20)}`;
    return fall('air', high, low) + area(`${crest}V${-h}H${-w - 30}z`, 'url(#air)') + line(crest, white, 9, faded(0.8));
  };
const horizon: Layer = () =>
  at(-20, -520, cloudMarkup, 0.9, 0, faded(0.8)) +
  at(290, -580, cloudMarkup, 0.6, 0, faded(0.6)) +
  placed(island, -240, -surfaceY - 72, 190);
/**
 * Every second weed gets one more bend and a darker green: from 640 they reach up to 520 or to
 * 470.
 */
const weeds: Layer = () =>
  [-330, -140, -110, 90, 300, 335]
    .map((x, i) => line(`M${x} 640q-22-30 0-60t0-60${i % 2 ? 't0-50' : ''}`, i % 2 ? '#2CC08B' : '#5FDDA2', 16))
    .join('');
/**
 * The water fills the whole ground first and the air is laid over its upper part, so these layers
 * cannot change places. The five colours are the air's top and bottom, the water's top and bottom,
 * and the sand.
 */
const bay = (name: string, [high, low, shallow, deep, sand]: readonly string[]) =>
  place(
    `sharkRescue ${name}`,
    sky(shallow, shallow, deep),
    specks(9, 0.25),
    air(high, low),
    horizon,
    hills(560, sand),
    weeds,
    props([coral, -220, 540, 150], [coral, 190, 560, 120], [shell, 0, 620, 70]),
  );

/**
 * Levels name their water by its place in this list, so a new one belongs at the end.
 */
export const waters = [
  bay('noon', ['#6CC6FA', '#E4F8FF', '#35B6EE', '#1668B8', '#F6D89A']),
  bay('lagoon', ['#8FD8FF', '#FFF8D6', '#25CDBE', '#0B8293', '#FFE9B8']),
  bay('dusk', ['#FF9F8E', '#FFE6BC', '#6A9BEA', '#4646A8', '#F2BFA0']),
  bay('dawn', ['#B9A2F7', '#FFDDEE', '#3FA5D8', '#174C8F', '#D9CBEA']),
];

/**
 * From the board's middle to its edge.
 */
const half = (side * pitch) / 2;

/** A ring of stones round the board, with a gap and arrows at the exit. */
export const basin = (rises: boolean) =>
  drawing(`sharkRescue basin ${rises}`, [-380, -380, 760, 760], () => {
    // The middle of the exit's lane, measured down from the upper edge. If the exit is above, the
    // same number serves as x.
    const exitY = pitch * (lane + 0.5) - half;
    // 23 places from -345 to 345, about 31 apart, are used on all four sides, so two stones fall
    // together in each corner. Those within 70 of the lane's middle are left out on the exit's
    // side.
    const stones = Array.from({ length: 23 }, (_, i) => (345 * (i - 11)) / 11).flatMap((along, i) =>
      [
        [along, -345],
        [along, 345],
        [-345, along],
        [345, along],
      ]
        .filter(([x, y]) => (rises ? y > -345 || Math.abs(x - exitY) > 70 : x < 345 || Math.abs(y - exitY) > 70))
        .map(([x, y]) => {
          const r = i % 2 ? 15 : 19;
          const { base, lip, hi } = i % 2 ? tone.orange : tone.pink;
          return disc(x, y + 5, r, lip) + disc(x, y, r, base) + disc(x - 5, y - 6, 5, hi);
        }),
    );
    // Reaches from one cell inside the edge to 70 beyond it. It is drawn for the right side; a
    // turn by -90 takes a point x, y to y, -x and so brings it to the top.
    const exit =
      rect(half - pitch, exitY - 52, pitch + 70, 104, 16, tone.leaf.base) +
      line([250, 295, 340].map((x) => `M${x} ${exitY - 24}l22 24-22 24`).join(''), white, 12);
    return [rect(-345, -345, 690, 690, 20, '#B4ECF7'), at(0, 0, exit, 1, rises ? -90 : 0), ...stones].join('');
  });

/**
 * 4 are left free on each side, so neighbouring cells show a seam of 8.
 */
export const cell = () =>
  drawing('sharkRescue cell', [0, 0, pitch, pitch], () => rect(4, 4, pitch - 8, pitch - 8, 18, white, faded(0.28)));

/** From above, swimming to the right. */
export function shark(length: number, colour: ToneName) {
  // Half the shark's length, 5 short at either end: 105 for two cells, 160 for three.
  const r = (length * pitch) / 2 - 5;
  const { base, lip, hi, deep } = tone[colour];
  return drawing(`sharkRescue shark ${length} ${colour}`, [-r, -52, 2 * r, 104], () => {
    // Points of the head are counted back from r, those of the tail forward from -r. A longer
    // shark so keeps its head and tail and is stretched between them.
    const body = `M${r} 0C${r - 6} -30 ${r - 44} -41 ${r - 84} -40C${r - 130} -39 ${60 - r} -24 ${28 - r} -8V8C${60 - r} 24 ${r - 130} 39 ${r - 84} 40C${r - 44} 41 ${r - 6} 30 ${r} 0z`;
    const tail = `M${46 - r} 0Q${28 - r} -36 ${2 - r} -42Q${4 - r} -16 ${16 - r} 0Q${4 - r} 16 ${2 - r} 42Q${28 - r} 36 ${46 - r} 0z`;
    const flank = [
      area(`M${r - 76} -34Q${r - 100} -56 ${r - 136} -52L${r - 118} -26z`, lip),
      line(`M${r - 78} -30q-5 7-3 14M${r - 88} -30q-5 7-3 14`, deep, 3, faded(0.6)),
    ].join('');
    const eye = disc(r - 54, -20, 11, white) + disc(r - 51, -19, 6, ink) + line(`M${r - 67} -27l10 17`, deep, 5);
    // Fin, gills and eye are drawn for the upper half and mirrored over the long axis.
    const both = (markup: string) => `${markup}<g transform="scale(1 -1)">${markup}</g>`;
    const fin = length > 2 ? -6 : -14;
    // Later parts cover earlier ones. The faint plate at the bottom shows the room that the block
    // takes up.
    return [
      rect(-r, -50, 2 * r, 100, 34, base, faded(0.22)),
      area(tail, lip),
      area(body, base, `stroke="${lip}" stroke-width="4" stroke-linejoin="round"`),
      oval(fin, -4, 0.42 * r, 13, hi, faded(0.55)),
      area(`M${fin + 20} 6Q${fin + 4} -22 ${fin - 30} -24Q${fin - 18} -8 ${fin - 26} 6z`, deep),
      both(flank + eye),
      area(`M${r - 34} -24Q${r + 12} 0 ${r - 34} 24Q${r - 26} 0 ${r - 34} -24z`, tone.berry.deep),
      area(`M${r - 32} -22l11 8-9 4 12 5-11 5 11 5-12 5 9 4-11 8q6-22 0-44z`, white),
    ].join('');
  });
}

/** A whale shark from above, swimming to the right: as wide as two others, and it does no harm. */
export const whale = () =>
  drawing('sharkRescue whale', [-105, -105, 210, 210], () => {
    const { base, lip, hi, deep } = tone.teal;
    const both = (markup: string) => `${markup}<g transform="scale(1 -1)">${markup}</g>`;
    const tail = area('M-58 0Q-74-44-102-58Q-100-22-88 0z', lip);
    const fin = area('M34-62Q14-100-36-102Q-30-74-8-50z', lip);
    // One half of the spots, all with y above 0; `both` adds the other half, which makes 18.
    const spots = [
      [-62, 10, 4],
      [-42, 16, 5],
      [-20, 20, 6],
      [-22, 40, 5],
      [4, 22, 7],
      [4, 48, 6],
      [30, 34, 7],
      [30, 58, 5],
      [54, 22, 5],
    ];
    const eye = disc(66, -50, 12, white) + disc(70, -49, 7, ink) + disc(72, -52, 2.5, white);
    // The back fin and the mouth lie on the axis and stay outside `both`, or they would be drawn
    // twice.
    return [
      rect(-105, -103, 210, 206, 44, base, faded(0.22)),
      both(tail + fin),
      area(
        'M100-30C100-60 78-72 46-72C-10-72-44-28-84-9V9C-44 28-10 72 46 72C78 72 100 60 100 30z',
        base,
        `stroke="${lip}" stroke-width="4" stroke-linejoin="round"`,
      ),
      line('M-70 0H50', hi, 9, faded(0.7)),
      both(spots.map(([x, y, r]) => disc(x, y, r, white, faded(0.85))).join('') + eye),
      area('M-6 7Q-16-18-46-20Q-36-6-44 7z', deep),
      line('M84-32Q98 0 84 32', deep, 6),
    ].join('');
  });

/**
 * An upright submarine is turned to the left by a quarter as a whole, so the cat's face is turned
 * back by 90 to stay upright.
 */
export const submarine = (rises: boolean) =>
  drawing(`sharkRescue submarine ${rises}`, [-107, -52, 214, 104], () =>
    [
      light(tone.sun),
      oval(-96, -10, 9, 20, tone.berry.base),
      oval(-96, 24, 9, 20, tone.berry.lip),
      rect(-100, 1, 30, 12, 4, tone.sun.deep),
      rect(-40, -52, 52, 30, 10, tone.orange.base),
      rect(-84, -28, 190, 80, 40, tone.sun.lip),
      rect(-84, -35, 190, 80, 40, lit(tone.sun)),
      disc(46, 4, 38, tone.orange.lip),
      disc(46, 4, 32, '#DFF7FF'),
      at(46, 4, placed(catFace, 0, 0, 58), 1, rises ? 90 : 0),
      ...[-52, -16].map((x) => disc(x, 6, 14, tone.orange.lip) + disc(x, 6, 9, '#DFF7FF')),
    ].join(''),
  );

/**
 * As wide as one cell, a little less than `pitch`, and with no front, so it is never turned.
 */
export const reef = () =>
  drawing(
    'sharkRescue reef',
    [-52, -52, 104, 104],
    () => rect(-50, -50, 100, 100, 24, '#E7C88E') + placed(rock, 0, 4, 100) + placed(coral, 20, -22, 52),
  );

/** Its deck lies 20 above its middle. */
export const boat = () =>
  drawing(
    'sharkRescue boat',
    [-110, -26, 220, 52],
    () =>
      area('M-106-20H106Q90 26 56 26H-66Q-96 20-106-20z', tone.berry.base) +
      rect(-110, -26, 220, 16, 8, white) +
      at(52, 4, `<circle r="14" fill="none" stroke="${white}" stroke-width="8"/>`),
  );
