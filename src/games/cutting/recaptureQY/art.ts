/*
 * Supplies the pictures of the game and the casts that a level can pick from. The drawings are
 * built from strings of shapes in the order in which they cover each other, so a part that comes
 * later lies on top. In them y grows downwards, against the outlines of the ground, whose y is
 * turned round on the way in. An island is drawn as a full rectangle of land in the colours of its
 * kind, strewn with patches, tufts and flowers by numbers that start from its size.
 */
import tropicalDrink from '~icons/fluent-emoji-flat/tropical-drink?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  chance,
  clipped,
  curve,
  disc,
  drawing,
  faded,
  line,
  oval,
  polygon,
  rect,
} from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import {
  type CastFigure,
  cat,
  chick,
  cow,
  devil,
  dog,
  dragon,
  fox,
  frog,
  girl,
  goblin,
  hamster,
  koala,
  monkey,
  mouse,
  ogre,
  oldMan,
  panda,
  pig,
  polarBear,
  rabbit,
  raccoon,
  sheep,
  skeleton,
  tiger,
  wolf,
  woman,
} from '../../../art/figures/cast';
import type { SeaName } from '../../../art/scenery/seascape';
import type { Picture, Point } from '../../../engine';
import type { Rim } from './IslandPiece';

// ── Who holds whom ──

interface Side {
  /**
   * The voice is the first half of a sound name, and RecaptureQYUtils.getSoundName adds the
   * outcome: 'haidao' becomes 'haidaoshengli' or 'haidaoshibai'.
   */
  figure: CastFigure;
  /** Its sounds begin with it. */
  voice: 'haidao' | 'shitou' | 'xialuo' | 'yuanhua';
}
const captor = (figure: CastFigure, voice: 'haidao' | 'shitou' = 'haidao'): Side => ({ figure, voice });
const target = (figure: CastFigure, voice: 'xialuo' | 'yuanhua' = 'xialuo'): Side => ({ figure, voice });

/**
 * The captor stands first in each pair and the target second; the type sees two sides but cannot
 * tell them apart, so the order has to be kept by hand.
 */
export const pairs = [
  [captor(wolf), target(girl, 'yuanhua')],
  [captor(wolf, 'shitou'), target(pig)],
  [captor(fox), target(rabbit, 'yuanhua')],
  [captor(ogre, 'shitou'), target(woman, 'yuanhua')],
  [captor(devil), target(mouse)],
  [captor(goblin), target(oldMan)],
  [captor(tiger, 'shitou'), target(sheep, 'yuanhua')],
  [captor(dragon, 'shitou'), target(panda)],
  [captor(skeleton, 'shitou'), target(monkey)],
  [captor(goblin), target(hamster, 'yuanhua')],
] as const satisfies readonly (readonly [Side, Side])[];

/** They all like to be alone. */
export const loners = [cat, dog, pig, rabbit, frog, panda, monkey, cow, koala, raccoon, polarBear, chick].map((one) =>
  target(one),
);

// ── Islands ──

interface Land {
  top: string;
  patch: string;
  tuft: string;
  petals: string;
  rim: Rim;
}

/**
 * The check against SeaName makes a sea without a land, or a misspelt key, a type error, while the
 * exact keys stay known for LandName.
 */
export const lands = {
  meadow: {
    top: '#A5E082',
    patch: '#BDEE9B',
    tuft: '#6FC45F',
    petals: white,
    rim: { side: material.soil, low: material.soilLow, edge: '#D6F9B9', foam: white },
  },
  beach: {
    top: '#FBDD98',
    patch: '#FFEBB9',
    tuft: '#E0B35F',
    petals: '#FF97A8',
    rim: { side: '#E0AA5D', low: '#BF8440', edge: '#FFF6D6', foam: white },
  },
  autumn: {
    top: '#FFCF7C',
    patch: '#FFDF9E',
    tuft: '#E58A3C',
    petals: '#F9603A',
    rim: { side: '#B5704A', low: '#8C5036', edge: '#FFF0C4', foam: white },
  },
  snow: {
    top: '#EAF6FF',
    patch: white,
    tuft: '#AFD3EC',
    petals: '#9CC7F5',
    rim: { side: '#A9CDEB', low: '#7FA9D2', edge: white, foam: '#DDF4FF' },
  },
  cake: {
    top: '#FFC6DE',
    patch: '#FFDCEA',
    tuft: '#F58FBB',
    petals: '#FFF4B8',
    rim: { side: '#F5C886', low: '#DD9C55', edge: '#FFF3F8', foam: white },
  },
  dusk: {
    top: '#9DB7F2',
    patch: '#B4CAFA',
    tuft: '#6F8BDC',
    petals: '#FFE16B',
    rim: { side: '#7C6CC4', low: '#5D4EA3', edge: '#DCE6FF', foam: '#C9C2FF' },
  },
} as const satisfies Record<SeaName, Land>;
export type LandName = keyof typeof lands;
/**
 * Object.keys gives plain strings, hence the cast. The names come in the order written above, so
 * moving an entry moves its index.
 */
export const landNames = Object.keys(lands) as LandName[];

/** An island from above. It fills the outline's box; the pieces show their parts of it. */
export function islandPicture(outline: readonly Point[], land: LandName): Picture {
  const { top, patch, tuft, petals } = lands[land];
  // Twice the farthest distance from the origin, plus 4 to spare on either side: x from -100 to 80
  // gives 2 * 100 + 8 = 208. The box is centred on the origin even if the outline is not.
  const reach = (key: 'x' | 'y') => 2 * Math.max(...outline.map((point) => Math.abs(point[key]))) + 8;
  const [width, height] = [reach('x'), reach('y')];
  // The outline's y points up and the picture's down, so a corner at y 50 is drawn at -50.
  const corners = outline.map(({ x, y }) => [x, -y] as const);
  // Land and corners are part of the name, so that islands of another kind or shape do not share
  // one.
  return drawing(
    `island ${land} ${corners.join(' ')}`,
    [-width / 2, -height / 2, width, height],
    () => {
      // The start number comes from the size: a box of 208 by 108 gives 208 + 756 = 964. The draws
      // below follow one another, so one more call in between shifts all that comes after it.
      const random = chance(Math.round(width + 7 * height));
      const somewhere = () => [(random() - 0.5) * width, (random() - 0.5) * height] as const;
      const parts = [rect(-width / 2, -height / 2, width, height, 0, top)];
      for (let i = 0; i < 7; i++) {
        const [x, y] = somewhere();
        const [rx, ry] = [60 + 70 * random(), 30 + 34 * random()];
        // Six points round an ellipse, 1.047 or a sixth of a turn apart. Each is pulled in or out
        // to between 0.8 and 1.15 of the radius, which makes the patch uneven.
        const blob = [0, 1, 2, 3, 4, 5].map((k) => {
          const r = 0.8 + 0.35 * random();
          return [x + r * rx * Math.cos(k * 1.047), y + r * ry * Math.sin(k * 1.047)] as const;
        });
        parts.push(area(curve(blob, true), patch));
      }
      for (let i = 0; i < 13; i++) {
        const [x, y] = somewhere();
        // Every third one is a flower: 0, 3, 6, 9 and 12 give five flowers, and the other eight
        // are tufts.
        if (i % 3) parts.push(at(x, y, line('M0 0q-2-10-9-13M0 0v-16M0 0q2-10 9-13', tuft, 5)));
        else
          parts.push(
            at(
              x,
              y,
              [0, 72, 144, 216, 288].map((a) => at(0, 0, disc(0, -7, 5, petals), 1, a)).join('') +
                disc(0, 0, 4, tone.sun.base),
            ),
          );
      }
      // The shore is a little darker.
      parts.push(line(polygon(corners), tuft, 22, faded(0.35)));
      // Patches and flowers near the edge reach past the box, and this cuts them off there. It
      // does not follow the shore.
      return clipped('land', rect(-width / 2, -height / 2, width, height, 0, white), parts.join(''));
    },
    0,
  );
}

// ── What tells roles apart ──

const matOf = (name: string, fill: string, rim: string, more = '') =>
  drawing(`mat ${name}`, [-46, -20, 92, 40], () =>
    [oval(0, 3, 44, 17, ink, faded(0.16)), oval(0, 0, 42, 16, rim), oval(0, 0, 36, 12, fill), more].join(''),
  );

export const mats = {
  // Dark and spiky, so that its shape tells it too.
  captor: drawing('mat captor', [-58, -28, 116, 56], () => {
    // Twenty points, 18 degrees apart, in turn at the full radius and at 0.66 of it, make ten
    // spikes: the first point is at (56, 0), the next at about (35, 5).
    const spikes = Array.from({ length: 20 }, (_, i) => {
      const [r, angle] = [i % 2 ? 0.66 : 1, (i * Math.PI) / 10];
      return [56 * r * Math.cos(angle), 26 * r * Math.sin(angle)] as const;
    });
    return area(polygon(spikes), tone.berry.lip) + oval(0, 0, 32, 12, ink);
  }),
  target: matOf('target', '#FFF3B0', tone.sun.base),
  loner: matOf('loner', white, tone.sky.hi),
} as const;

/** Under whoever or whatever the finger can move. */
export const gripRing = drawing('grip ring', [-58, -28, 116, 56], () => {
  const ring = (colour: string, width: number, more = '') =>
    `<ellipse rx="52" ry="22" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;
  // The white dashes are 6 wide on a ring of 11, which leaves 2.5 of the colour showing on both
  // sides.
  return ring(tone.sky.lip, 11) + ring(white, 6, 'stroke-dasharray="15 13"');
});

/** A mooring ring, by which the ground is pulled. */
export const handlePicture = drawing('recapture handle', [-48, -48, 96, 96], () => {
  const ring = (y: number, colour: string, width: number) =>
    `<circle cy="${y}" r="30" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  // The darker ring lies 5 lower and comes first, so that it shows as a lower edge under the
  // lighter one. The plate covers the foot of the rings.
  return [
    ring(4, tone.sky.lip, 20),
    ring(-1, tone.sky.base, 18),
    ring(-1, white, 5),
    rect(-20, 18, 40, 26, 9, tone.grey.lip),
    disc(0, 31, 6, white),
  ].join('');
});

/**
 * The box ends at y 0, so the origin is at the foot of the glass and the drink stands on its place
 * instead of being centred on it.
 */
export const drinkPicture = drawing('drink', [-45, -90, 90, 90], () =>
  [oval(0, -6, 34, 12, ink, faded(0.2)), placed(tropicalDrink, 0, -46, 88)].join(''),
);

/**
 * Begins at x 0 instead of being centred. The radius of 5.5, half the height, makes the ends
 * round.
 */
export const dashPicture = drawing('recapture dash', [0, 0, 22, 11], () => rect(0, 0, 22, 11, 5.5, white));
/** Where a stroke begins. */
export const startPicture = drawing(
  'recapture start',
  [-14, -14, 28, 28],
  () => disc(0, 0, 14, white) + disc(0, 0, 8, tone.sun.base),
);
