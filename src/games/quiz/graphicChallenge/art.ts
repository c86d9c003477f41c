/*
 * Draws what the fence game shows: its cast, fences, marks, handles, pits and heaps. Boards count
 * y upwards and drawings downwards, so full-size pictures along a line go through one helper that
 * flips the spots and then places the node where the line belongs. A fence is made of many small
 * pictures, because Upright has to shift its rails and turn its pickets back whenever the holder
 * is turned.
 */
import henFace from '~icons/fluent-emoji-flat/chicken?raw';
import sheepFace from '~icons/fluent-emoji-flat/ewe?raw';
import girlFace from '~icons/fluent-emoji-flat/girl?raw';
import hamsterFace from '~icons/fluent-emoji-flat/hamster?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import rabbitFace from '~icons/fluent-emoji-flat/rabbit-face?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import { bear } from '../../../art/figures/cast/bear';
import { bee } from '../../../art/figures/cast/bee';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { farmer } from '../../../art/figures/cast/farmer';
import { fox } from '../../../art/figures/cast/fox';
import { ghost } from '../../../art/figures/cast/ghost';
import { girl } from '../../../art/figures/cast/girl';
import { hamster } from '../../../art/figures/cast/hamster';
import { hen } from '../../../art/figures/cast/hen';
import { lion } from '../../../art/figures/cast/lion';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { sheep } from '../../../art/figures/cast/sheep';
import { tiger } from '../../../art/figures/cast/tiger';
import { wizard } from '../../../art/figures/cast/wizard';
import { wolf } from '../../../art/figures/cast/wolf';
import { type Ground, grounds } from '../../../art/scenery/seasons';
import { flower } from '../../../art/things/nature';
import { component, type FigureData, node, type Pieces, pictureNode, seedOf } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { Upright } from './Upright';

interface Cast {
  chaser: FigureData;
  prey: FigureData;
  face: string;
  helper: FigureData;
  /** The colours of the chaser's tail and of its tip. */
  tail: readonly [string, string];
  /** What the chaser says when its helper's match has come. */
  excuse: string;
}

/**
 * Boards name a row by its place in this list, so moving rows would give existing levels other
 * figures.
 */
export const casts: readonly Cast[] = [
  { chaser: wolf, prey: sheep, face: sheepFace, helper: farmer, tail: ['#7B7B84', '#D3D3D3'], excuse: '我只是路过……' },
  { chaser: fox, prey: hen, face: henFace, helper: dog, tail: ['#F3762B', white], excuse: '我是来送鸡蛋的！' },
  { chaser: bear, prey: pig, face: pigFace, helper: bee, tail: ['#8A5A3C', '#A56A48'], excuse: '蜂蜜我不要了！' },
  { chaser: ghost, prey: girl, face: girlFace, helper: wizard, tail: [white, '#E3E8F0'], excuse: '我怕黑，先走了……' },
  {
    chaser: tiger,
    prey: rabbit,
    face: rabbitFace,
    helper: lion,
    tail: ['#FF9A2E', tone.cocoa.deep],
    excuse: '大哥，您先请！',
  },
  {
    chaser: cat,
    prey: hamster,
    face: hamsterFace,
    helper: dog,
    tail: ['#FF9A2E', '#FFC25C'],
    excuse: '我减肥，不吃了！',
  },
];

/** Colours of pieces that stand out from the ground and from the wood of the fixed ones. */
export const tonesOn = (ground: Ground): readonly ToneName[] =>
  ground === 'dusk'
    ? ['sun', 'teal', 'berry', 'lime', 'pink', 'sky']
    : ['berry', 'sky', 'grape', 'teal', 'pink', 'navy'];

const down = (spots: readonly Spot[]) => spots.map(([x, y]): Spot => [x, -y]);

/** A picture drawn about a line, on a node whose origin is that of the line. */
function along(name: string, spots: readonly Spot[], paint: (drawn: Spot[]) => string, margin = 30) {
  const drawn = down(spots);
  const [xs, ys] = [drawn.map(([x]) => x), drawn.map(([, y]) => y)];
  // The margin has to hold the stroke and whatever else sticks out from the line. For [0, 0] to
  // [300, 0] with 30, the box starts at -30, -30 and measures 360 by 60.
  const [left, top] = [Math.min(...xs) - margin, Math.min(...ys) - margin];
  const [width, height] = [Math.max(...xs) + margin - left, Math.max(...ys) + margin - top];
  // The seed tells lines of different shape apart; anything else that changes the picture, such as
  // colour or ground, has to be in the name passed in.
  const picture = drawing(`graphicChallenge ${name} ${seedOf(spots.join())}`, [left, top, width, height], () =>
    paint(drawn),
  );
  // The node stands at the middle of the box, with y pointing up again. In the example that is x =
  // -30 + 180 = 150 and y = 30 - 30 = 0, the middle of the line.
  return pictureNode(name, picture, { x: left + width / 2, y: -top - height / 2 });
}

/** Evenly spaced places on a line, with both its ends. */
function spaced(spots: readonly Spot[], gap: number): Spot[] {
  // Needs at least two spots: with one there are no legs, and reducing an empty list without a
  // start value throws.
  const legs = spots.slice(1).map(([x, y], i) => Math.hypot(x - spots[i][0], y - spots[i][1]));
  const length = legs.reduce((sum, leg) => sum + leg);
  // A whole number of steps makes the last place fall on the end of the line: 300 at a gap of 40
  // gives 7.5, so 8 steps of 37.5 and 9 places.
  const count = Math.max(1, Math.round(length / gap));
  return Array.from({ length: count + 1 }, (_, n) => {
    let [left, i] = [(length * n) / count, 0];
    // Walks off whole legs until the rest lies within leg i. It stops at the last leg, so a
    // rounding error at the far end cannot lead past the spots.
    while (i < legs.length - 1 && left > legs[i]) left -= legs[i++];
    const [[ax, ay], [bx, by], t] = [spots[i], spots[i + 1], left / legs[i]];
    return [ax + (bx - ax) * t, ay + (by - ay) * t];
  });
}

type Paint = ToneName | 'wood';

const tonesOf = (colour: Paint) =>
  colour === 'wood' ? { hi: material.woodHi, base: material.wood, lip: material.woodLip } : tone[colour];

/** A pointed board, or the stout post at the end of a piece. The fence's line runs through its middle. */
const picket = (colour: Paint, isPost: boolean) =>
  drawing(`graphicChallenge picket ${colour} ${isPost}`, [-24, -50, 48, 100], () => {
    const { hi, base, lip } = tonesOf(colour);
    const edge = `stroke="${lip}" stroke-width="4" stroke-linejoin="round"`;
    const shadow = oval(0, 29, 22, 8, ink, faded(0.14));
    if (isPost)
      return shadow + rect(-14, -28, 28, 58, 7, base, edge) + disc(0, -31, 14, hi, edge) + line('M-6-8V20', hi, 4);
    return (
      shadow + area('M-11 28V-20L0-35L11-20V28z', hi, edge) + rect(3, -19, 6, 45, 0, base) + disc(-1, -8, 2.2, lip)
    );
  });

/** A picket fence along a line; its holder may be turned. */
export function fence(spots: readonly Spot[], colour: Paint): Pieces {
  const { base, lip } = tonesOf(colour);
  // The lift is measured upwards on the screen, not across the fence, so Upright works it out anew
  // for each angle; at 90 degrees it goes entirely into the holder's own x.
  const rails = [-13, 9].map((lift) => {
    const bar = along(`rail ${colour}`, spots, (drawn) => {
      // Without its last character the path stays open; closed, it would run a rail straight back
      // from the last spot to the first.
      const way = polygon(drawn).slice(0, -1);
      return line(way, lip, 13) + line(way, base, 6);
    });
    return { node: bar, at: { x: bar.x, y: bar.y }, lift };
  });
  // The posts stand at both ends: with 9 pickets, i % 8 is 0 for 0 and 8. There are at least two
  // places, so the divisor is never 0.
  const pickets = spaced(spots, 40).map(([x, y], i, all) => ({
    node: pictureNode('picket', picket(colour, i % (all.length - 1) === 0)),
    at: { x, y },
    lift: 0,
  }));
  const parts = [...rails, ...pickets].map((part) => part.node);
  // Upright goes on the holder itself, beside the node with the pictures, because it reads the
  // angle of its own node.
  return [component(Upright, { rails, pickets }), node('look', {}, parts)];
}

const traceOn = (ground: Ground) => (ground === 'snow' ? tone.sky.base : ground === 'beach' ? material.woodLip : white);

export const trace = (pen: readonly Spot[], ground: Ground) =>
  along(
    `trace ${ground}`,
    pen,
    (drawn) =>
      area(polygon(drawn), white, faded(0.25)) + line(polygon(drawn), traceOn(ground), 9, 'stroke-dasharray="4 22"'),
  );

/** The pen in one piece, in bloom. */
export function finished(pen: readonly Spot[]) {
  // The pen lists its first corner once, so it is repeated to bring the fence round. A square of
  // 300 makes a ring of 1200: 30 gaps of 40 between pickets, and 8 of 150 between blossoms.
  const ring = [...pen, pen[0]];
  return node('finished', {}, [
    along('lawn', pen, (drawn) => area(polygon(drawn), white, faded(0.45))),
    fence(ring, 'sun'),
    spaced(ring, 160).map(([x, y], i) =>
      pictureNode('blossom', flower(i % 2 ? white : tone.pink.base), { x, y: y - 18, scale: 1.3 }),
    ),
  ]);
}

/** The pen in small, as a pattern to go by. */
export function pattern(pen: readonly Spot[]) {
  const [xs, ys] = [pen.map(([x]) => x), pen.map(([, y]) => y)];
  const [cx, cy] = [xs, ys].map((all) => (Math.min(...all) + Math.max(...all)) / 2);
  // The pen is centred by its bounding box and flipped for drawing. The fixed divisor keeps large
  // and small pens comparable: 600 across becomes 81 on a tile of 104.
  const way = polygon(pen.map(([x, y]) => [(x - cx) / 7.4, (cy - y) / 7.4]));
  return drawing(`graphicChallenge pattern ${seedOf(way)}`, [-52, -52, 104, 104], () =>
    [
      rect(-52, -48, 104, 104, 24, tone.paper.lip),
      rect(-52, -52, 104, 102, 24, white),
      area(way, tone.leaf.hi),
      line(way, material.woodLip, 6),
    ].join(''),
  );
}

export const tie = () =>
  drawing('graphicChallenge tie', [-22, -22, 44, 44], () =>
    [disc(0, 0, 22, white), disc(0, 0, 18, tone.leaf.base), line('M-8 0l6 7l11-13', white, 5)].join(''),
  );

/** A bolt in the ground, so that nobody takes it for a handle. */
export const hinge = () =>
  drawing('graphicChallenge hinge', [-34, -34, 68, 68], () =>
    [
      rect(-25, -20, 50, 48, 12, tone.grey.deep),
      rect(-25, -25, 50, 48, 12, tone.grey.lip),
      disc(0, 1, 16, tone.grey.deep),
      disc(0, -2, 16, material.metalHi),
      line('M-8-6l16 8', tone.grey.deep, 5),
    ].join(''),
  );

export const slider = () =>
  drawing('graphicChallenge slider', [-48, -36, 96, 72], () =>
    [
      rect(-48, -32, 96, 70, 24, tone.sun.lip),
      rect(-48, -36, 96, 66, 24, tone.sun.base),
      line('M-14-16l-14 13l14 13M14-16l14 13l-14 13', white, 8),
    ].join(''),
  );

export const rail = () =>
  drawing('graphicChallenge rail', [-380, -12, 760, 24], () =>
    [line('M-375 0H375', ink, 22, faded(0.16)), line('M-375 0H375', material.metalHi, 8)].join(''),
  );

export const cage = () =>
  drawing('graphicChallenge cage', [-86, -110, 172, 210], () => {
    const bars = 'M-76 90V-20a76 76 0 0 1 152 0V90M-38 90V-30Q-38-96 0-96T38-30V90M0-96V90M-76-14H76';
    // The whole path is stroked wide and dark first, then narrow and light, so no dark edge cuts
    // through where bars cross.
    return line(bars, tone.grey.deep, 11) + line(bars, material.metal, 5) + rect(-86, 80, 172, 22, 10, tone.grey.deep);
  });

export const openEnd = () =>
  drawing('graphicChallenge open end', [-26, -26, 52, 52], () =>
    [disc(0, 0, 26, white), disc(0, 0, 21, tone.berry.base), line('M-8-8L8 8M8-8L-8 8', white, 6)].join(''),
  );

/** Bushy, curled up to the right from its root. */
export const tail = ([fur, tip]: readonly [string, string]) =>
  drawing(`graphicChallenge tail ${fur}`, [-6, -74, 92, 96], () =>
    [
      area('M0 8Q26 22 52 4Q80-16 74-62Q72-74 60-68Q34-50 30-30Q24-8 0-6z', fur),
      area('M74-62Q72-74 60-68Q44-58 36-44Q52-50 56-36Q66-46 75-44Q76-52 74-62z', tip),
    ].join(''),
  );

export const pit = () =>
  drawing('graphicChallenge pit', [-92, -66, 184, 132], () =>
    [
      oval(0, 0, 92, 64, material.soilLip),
      oval(0, -3, 88, 58, material.soil),
      oval(0, 4, 76, 48, '#4A2718'),
      oval(0, 12, 66, 36, '#2E170E'),
    ].join(''),
  );

/** What hides a pit, though not quite. */
export const twigs = (ground: Ground) =>
  drawing(`graphicChallenge twigs ${ground}`, [-92, -66, 184, 132], () => {
    const { bush, bushHi } = grounds[ground];
    const stick = (way: string) => line(way, material.woodLip, 11) + line(way, material.wood, 5);
    const leaf = (x: number, y: number, i: number) =>
      at(x, y, oval(0, 0, 21, 11, i % 2 ? bush : bushHi) + line('M-15 0H15', ink, 2, faded(0.16)), 1, 47 * i);
    // Nine steps of 0.7 radians make 6.3, about a full turn, so the leaves close the ring evenly;
    // two more fill the middle.
    const round = Array.from({ length: 9 }, (_, i) => [62 * Math.cos(0.7 * i), 42 * Math.sin(0.7 * i)]);
    return [
      stick('M-80-16L74 30M-70 28L70-34M-24-56L22 56M30-54L-36 54'),
      ...[...round, [-16, 6], [22, -10]].map(([x, y], i) => leaf(x, y, i)),
    ].join('');
  });

/** The near edge of an open pit, in front of whoever sits in it. */
export const pitRim = (ground: Ground) =>
  drawing(`graphicChallenge pit rim ${ground}`, [-96, 6, 192, 74], () => {
    const { top, tuft } = grounds[ground];
    const edge = 'M-92 4Q-70 50 0 52Q70 50 92 4Q98 74 0 76Q-98 74-92 4z';
    return (
      area(edge, material.soil) +
      line('M-86 18Q-64 52 0 54Q64 52 86 18', material.soilLip, 5) +
      line('M-84 52Q-50 76 0 76Q50 76 84 52', ground === 'meadow' ? tuft : top, 9)
    );
  });

/** Light, middle and dark of what lies about on each ground. */
const heaps: Record<Ground, readonly [string, string, string]> = {
  meadow: ['#FFE58A', '#F2C64E', '#C99324'],
  beach: ['#FFF0C4', '#F3CB80', '#CF9C4C'],
  snow: [white, '#D5ECFA', '#86BBDC'],
  autumn: ['#FFC25C', '#F08A35', '#B9531B'],
  dusk: ['#FFD0EC', '#F59AD0', '#B65A9A'],
};

/** What has been blown over a line; its first post looks out. */
export const heap = (spots: readonly Spot[], ground: Ground) =>
  along(
    `heap ${ground}`,
    spots,
    (drawn) => {
      const [light, base, dark] = heaps[ground];
      // One source feeds the lumps and then the flakes, so an extra call early on would change
      // everything after it.
      const random = chance(drawn.length);
      // A line of 300 has 9 places, which leaves 8 lumps. Shifted by up to 13, with a radius of up
      // to 50 and a shadow 8 lower, a lump reaches at most 71 from the line, just inside the
      // margin of 72.
      const lumps = spaced(drawn, 36)
        .slice(1)
        .map(([x, y]) => [x + 26 * random() - 13, y + 26 * random() - 13, 32 + 18 * random()]);
      const flake = (x: number, y: number, i: number) =>
        ground === 'snow' || ground === 'beach'
          ? disc(x, y, 3 + 3 * random(), light)
          : at(x, y, area('M-19 0Q-6-13 19 0Q-6 13-19 0z', [light, dark, base][i % 3]), 1, 360 * random());
      const flakes = lumps.flatMap(([x, y, r]) =>
        Array.from({ length: 5 }, (_, i) => {
          // The distance runs from 0.3 to 1.1 of the radius, so some flakes lie past the rim of
          // their lump.
          const [turn, far] = [6.3 * random(), r * (0.3 + 0.8 * random())];
          return flake(x + far * Math.cos(turn), y + far * Math.sin(turn), i);
        }),
      );
      // All shadows come before all bodies; drawn lump by lump, each shadow would fall on the lump
      // before it and break the heap up into balls.
      return [
        lumps.map(([x, y, r]) => disc(x, y + 8, r, dark)),
        lumps.map(([x, y, r]) => disc(x, y, r, base)),
        lumps.map(([x, y, r]) => disc(x - 0.2 * r, y - 0.25 * r, 0.6 * r, light, faded(0.35))),
        flakes,
      ]
        .flat()
        .join('');
    },
    72,
  );
