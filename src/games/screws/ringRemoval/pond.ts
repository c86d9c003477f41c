/*
 * Draws the pond behind the rings and the small pictures that float on it, as strings of SVG
 * markup. Helpers draw petals, a leaf and reeds around their own origin, and the larger pictures
 * put them in place. Pictures made with drawing carry in their name what they depend on, such as
 * level and size or a tone, so a new parameter belongs in that name as well.
 */
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import duck from '~icons/fluent-emoji-flat/duck?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import flamingo from '~icons/fluent-emoji-flat/flamingo?raw';
import otter from '~icons/fluent-emoji-flat/otter?raw';
import swan from '~icons/fluent-emoji-flat/swan?raw';
import brightFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, fall, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { grounds } from '../../../art/scenery/seasons';

/** The pond through the year. Its water stays pale, so that every ring stands out. */
const seasons = [
  { land: grounds.meadow, water: ['#D5F7F2', '#96DFEE'], blossom: tone.pink.hi },
  { land: grounds.meadow, water: ['#DDF8DC', '#97E3CF'], blossom: tone.sun.hi },
  { land: grounds.autumn, water: ['#E2F7F4', '#9FDDEB'], blossom: tone.berry.base },
  { land: grounds.dusk, water: ['#FFDDE6', '#B9C2F7'], blossom: tone.sun.hi },
  { land: grounds.snow, water: ['#CDEEFF', '#9BD2F5'], blossom: tone.berry.hi },
];
const visitors = [duck, turtle, swan, butterfly, otter, flamingo];

/**
 * One petal points up from the origin and is repeated around it: with five, each stands 72 degrees
 * on from the last, and turn shifts the whole wreath.
 */
const petals = (count: number, length: number, fill: string, edge: string, turn = 0) =>
  Array.from({ length: count }, (_, i) =>
    at(
      0,
      0,
      area(
        `M0 0Q${-0.5 * length} ${-0.6 * length} 0 ${-length}Q${0.5 * length} ${-0.6 * length} 0 0`,
        fill,
        `stroke="${edge}" stroke-width="1.5"`,
      ),
      1,
      turn + (360 * i) / count,
    ),
  ).join('');
/**
 * Both ends of the arc lie 50 from the middle, and the long way round between them leaves the slit
 * of the leaf open.
 */
const pad = () =>
  oval(0, 5, 50, 48, tone.teal.lip, faded(0.2)) +
  area('M0 0L30-40A50 50 0 1 1 12-48.5z', '#8FDB86') +
  line('M0 0L-34-20M0 0L-34 20M0 0V38M0 0L36 14', '#B8EFA6', 3);
const reeds = () =>
  line('M0 0Q-6-50-34-84M6 0Q14-44 44-66M0 0V-100M8 0L22-84', tone.leaf.lip, 6) +
  line('M0-92v-30M21-78l4-26', tone.cocoa.base, 15);

/** Water from side to side, between a far bank and the near one, on which the freed animals gather. */
export const pondPicture = (level: number) => (w: number, h: number) =>
  drawing(
    `ringRemoval pond ${level} ${w} ${h}`,
    [0, 0, w, h],
    () => {
      // The season changes every three levels and starts over after fifteen: level 4 gives 1,
      // level 16 gives 5 % 5 = 0.
      const { land, water, blossom } = seasons[Math.floor(level / 3) % seasons.length];
      // The calls share one series of numbers, so a call put in earlier shifts what is scattered
      // after it.
      const any = chance(level);
      const spare = Math.max(0, h - 1334);
      // Height beyond 1334 is shared out to both banks as well as the water: at 1634 the far bank
      // ends at about 206 and the near one begins at about 1412.
      const [far, near] = [140 + 0.22 * spare, h - 180 - 0.14 * spare];
      const bank = (y: number, edge: number) => {
        // 1 for the bank at the top and −1 for the one at the bottom, so a positive dy reaches
        // into the water on both; the corners reach furthest.
        const inwards = Math.sign(y - edge);
        const points = [50, 4, -12, 2, -14, 6, 54].map((dy, i) => [(w * i) / 6, y + inwards * dy] as const);
        const d = `${curve(points)}V${edge}H0z`;
        // The strokes come before the land, which covers their landward half and leaves the shore
        // on the water's side.
        return [
          line(curve(points), white, 66, faded(0.45)),
          line(curve(points), tone.paper.lip, 40),
          line(curve(points), '#FFEDBD', 30),
          area(d, land.bottom),
        ].join('');
      };
      const flower = (x: number, y: number) =>
        at(x, y, petals(5, 17, any() < 0.5 ? white : blossom, 'none') + disc(0, 0, 5, tone.sun.base));
      const bush = (x: number, y: number) =>
        disc(x, y - 7, 62, land.bushHi) + disc(x, y, 62, land.bush) + flower(x - 20, y + 14) + flower(x + 24, y - 14);
      const many = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i));
      // Painted from back to front, so what stands on a bank has to follow it. The visitor appears
      // only when the picture is higher than 1434.
      return [
        fall('water', ...water),
        rect(0, 0, w, h, 0, 'url(#water)'),
        ...many(9, () => oval(w * any(), h * any(), 90 + 90 * any(), 30 + 24 * any(), white, faded(0.16))),
        ...many(26, () => at(w * any(), h * any(), line('M-24 0q12 9 24 0q12 9 24 0', white, 4, faded(0.55)))),
        bank(far, 0),
        bank(near, h),
        ...many(Math.ceil(w / 100) + 1, (i) => bush(100 * i, far - 125 + 36 * any())),
        ...many(18, () => flower(w * any(), near + 36 + (h - near) * any())),
        ...[0.05, 0.95].map((x) => at(w * x, near - 6, reeds(), 0.9) + at(w * x, far + 34, reeds(), 0.7)),
        ...[0.14, 0.19, 0.82].map((x, i) => oval(w * x, near + 10 + 8 * i, 26 - 4 * i, 16 - 2 * i, material.metal)),
        spare > 100 ? placed(visitors[level % visitors.length], w * (level % 2 ? 0.76 : 0.24), far + 10, 108) : '',
      ].join('');
    },
    0,
  );

export const padPicture = () => drawing('ringRemoval pad', [-50, -50, 100, 100], pad);
/**
 * The upright petal is drawn last, so the coloured one lies over the two white ones at its sides.
 */
export const budPicture = (name: ToneName) =>
  drawing(`ringRemoval bud ${name}`, [-24, -24, 48, 48], () =>
    at(0, 18, [-24, 24, 0].map((turn) => petals(1, 42, turn ? white : tone[name].hi, tone[name].base, turn)).join('')),
  );
export const lilyPicture = (name: ToneName) =>
  drawing(`ringRemoval lily ${name}`, [-54, -54, 108, 108], () => {
    const { hi, base } = tone[name];
    // The inner wreath is turned by 22.5 degrees, half of the 45 between two petals, so its petals
    // show between the outer ones.
    return petals(8, 54, hi, base) + petals(8, 39, white, hi, 22.5) + disc(0, 0, 12, tone.sun.base);
  });
export const ripplePicture = () =>
  drawing('ringRemoval ripple', [-60, -60, 120, 120], () =>
    [56, 42].map((r) => disc(0, 0, r, 'none', `stroke="${white}" stroke-width="${r / 12}"`)).join(''),
  );
export const fishPicture = (i: number) => (i % 2 ? emoji('fish', fish, 70) : emoji('tropical-fish', brightFish, 70));
