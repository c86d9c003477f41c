/*
 * Paints the full-screen backgrounds as SVG text. world() works out which part of the plane the
 * screen shows, builds a View with one seeded stream of chance, asks an optional Beyond for its
 * share, and hands both to the painter of that name. Each painter stacks its parts from back to
 * front at fixed stage coordinates, so the hills cover the feet of what stands behind them.
 * Stripes, hedges and waves start outside the left edge by whole periods, and so keep their place
 * on the stage when a screen is wider.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import circusTent from '~icons/fluent-emoji-flat/circus-tent?raw';
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import ferrisWheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import framedPicture from '~icons/fluent-emoji-flat/framed-picture?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import tentByNight from '~icons/fluent-emoji-flat/tent?raw';
import windowPicture from '~icons/fluent-emoji-flat/window?raw';
import type { Picture } from '../../engine/picture';
import { world as colour, ink, material, tone, white } from '../drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, fall, line, num, oval, rays, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { bushMarkup, cloudMarkup, flowerMarkup, tuftMarkup, withoutMoon } from '../things/nature';
import { isHidden } from './behind';

/**
 * The icon is changed once, when the module loads; park() and importers share the result.
 */
const tent = withoutMoon(tentByNight);

/** For what else is drawn in these worlds: each importer of a picture of the set gets a copy of its own. */
export { cactus, castle, circusTent, deciduousTree, evergreenTree, ferrisWheel, palmTree, sailboat, tent };

/**
 * WorldName and the keys of painters follow from this list. A name must not contain a space,
 * because worldInSight() splits picture names at spaces.
 */
export const worldNames = ['park', 'meadow', 'canyon', 'shop', 'table', 'sea', 'street', 'room', 'night'] as const;
export type WorldName = (typeof worldNames)[number];

/** The part of the plane that a background covers, in units of the 750 × 1334 stage in its middle. */
export interface View {
  /**
   * At most 0, as is top; right and bottom follow from the screen's size.
   */
  left: number;
  right: number;
  top: number;
  bottom: number;
  seed: number;
  /**
   * One stream of numbers from 0 up to 1 for the whole picture. An added, dropped or moved draw
   * changes what all later ones get.
   */
  chance: () => number;
  /** Every second variant is laid out the other way round. */
  mirrored: boolean;
  /** Whether a plant may stand there. */
  isFree: (x: number, y: number) => boolean;
}

/** What a game's board has round it beyond its world, where the screen shows that. */
export interface Beyond {
  /** Tells one country from another. */
  readonly name: string;
  /** `far` takes the place of a meadow's sky and ground, `near` lies over any world. */
  readonly paint: (view: View) => { far?: string; near: string } | undefined;
}

/**
 * Outline points run from left to right, with y down.
 */
type Points = readonly (readonly [x: number, y: number])[];

const all = (v: View, fill: string, more = '') =>
  rect(v.left, v.top, v.right - v.left, v.bottom - v.top, 0, fill, more);

const band = (v: View, y: number, height: number, fill: string, more = '') =>
  rect(v.left, y, v.right - v.left, height, 0, fill, more);

/**
 * Mirrors a position around the stage's middle at 375, so 604 becomes 146. The thing placed there
 * is not itself turned round.
 */
export const side = (v: View, x: number) => (v.mirrored ? 750 - x : x);

/** A wavy layer with a light edge of 10 on top; beyond the stage its outline goes on as in a mirror. */
export function hill(v: View, outline: Points, edge: string, fill: string, low = v.bottom + 20): string {
  // Mirrored hills also shift in height by up to 12, so that they are not an exact reflection of
  // the others.
  const jitter = v.mirrored ? 12 : 0;
  let points = outline.map(([x, y], i) => [side(v, x), y + jitter * Math.sin(3 * i)] as const);
  // Mirroring makes x run from right to left; the loops below need the smallest x first.
  if (v.mirrored) points = points.reverse();
  // Folds the outline over at its first point until it passes the left edge: one from −40 to 790
  // then starts at −870. The fold point is left out of the copy, so it doesn't appear twice. An
  // outline needs at least two points with different x, or this would never end.
  while (points[0][0] > v.left) {
    const [x] = points[0];
    points = [
      ...points
        .slice(1)
        .map(([px, py]) => [2 * x - px, py] as const)
        .reverse(),
      ...points,
    ];
  }
  // The same at the right end, folding over the last point.
  while (points[points.length - 1][0] < v.right) {
    const [x] = points[points.length - 1];
    points = [
      ...points,
      ...points
        .slice(0, -1)
        .map(([px, py]) => [2 * x - px, py] as const)
        .reverse(),
    ];
  }
  // Closes the shape straight down to low and back. The second copy lies 10 lower, which leaves
  // the edge colour visible as a rim along the top.
  const first = points[0][0];
  const d = `${curve(points)}V${num(low)}H${num(first)}Z`;
  return area(d, edge) + at(0, 10, area(d, fill));
}

/** Whether a board hides most of a thing on the 750 × 1334 stage. */
export const isBehind = (x: number, y: number, width: number, height = width) =>
  isHidden(x - 375, y - 667, width, height);

/** Something of the set, standing pale behind the edge of the next layer. */
const set = (v: View, raw: string, x: number, y: number, size: number, opacity = 0.85) =>
  isBehind(side(v, x), y, size) ? '' : placed(raw, side(v, x), y, size, faded(opacity));

/**
 * Counts as 190 × 90 at full scale when asking whether a board hides it.
 */
const cloud = (v: View, x: number, y: number, scale: number, opacity: number) =>
  isBehind(side(v, x), y, 190 * scale, 90 * scale) ? '' : at(side(v, x), y, cloudMarkup, scale, 0, faded(opacity));

/**
 * Takes one draw. The list must not be empty, or the result is undefined.
 */
const pick = <T>(v: View, list: readonly T[]) => list[Math.floor(v.chance() * list.length)];

/** Flowers and tufts on a loose grid, so that they neither touch nor leave large gaps. */
function flowers(v: View, top: number, bottom: number): string {
  let all = '';
  // Cells are 156 × 118 and a plant strays at most 90 and 70 within its own, so neighbours stay at
  // least 66 apart across or 48 down.
  for (let y = top; y < bottom; y += 118) {
    for (let x = v.left + 60; x < v.right - 30; x += 156) {
      const [px, py, kind] = [x + 90 * v.chance(), y + 70 * v.chance(), v.chance()];
      if (!v.isFree(px, py) || isBehind(px, py, 40)) continue;
      // Out of 1, 0.3 goes to tufts, 0.13 to white flowers and 0.12 to pink ones; the remaining
      // 0.45 of the cells stay empty.
      if (kind < 0.3) all += at(px, py, tuftMarkup);
      else if (kind < 0.55) all += at(px, py, flowerMarkup(kind < 0.43 ? white : '#FFB4C0'), 0.9 + 0.3 * v.chance());
    }
  }
  return all;
}

function park(v: View): string {
  // A pair is drawn as a whole, so that the far and the near sight always differ.
  const [far, near] = pick(v, [
    [ferrisWheel, circusTent],
    [castle, tent],
    [ferrisWheel, hut],
    [circusTent, castle],
  ] as const);
  return [
    fall('sky', '#35ABF7', '#A4E3FF', '#FFF4D2'),
    all(v, 'url(#sky)'),
    at(375, 330, area(rays(12, 1400, 5.6), white), 1, 0, faded(0.13)),
    cloud(v, 96, 236, 0.8, 0.7),
    cloud(v, 690, 330, 0.9, 0.7),
    cloud(v, 84, 590, 0.9, 0.55),
    cloud(v, 420, 640, 0.7, 0.45),
    set(v, far, 643, 687, 190),
    set(v, near, 119, 697, 150),
    hill(
      v,
      [
        [-40, 780],
        [90, 742],
        [250, 784],
        [420, 735],
        [600, 772],
        [790, 730],
      ],
      colour.parkFarHi,
      colour.parkFar,
    ),
    set(v, evergreenTree, 50, 786, 120, 1),
    set(v, evergreenTree, 103, 801, 90, 1),
    set(v, deciduousTree, 704, 786, 140, 1),
    hill(
      v,
      [
        [-40, 860],
        [130, 818],
        [330, 860],
        [540, 808],
        [790, 860],
      ],
      colour.parkMidHi,
      colour.parkMid,
    ),
    hill(
      v,
      [
        [-40, 966],
        [180, 916],
        [400, 935],
        [610, 910],
        [790, 960],
      ],
      colour.parkNearHi,
      colour.parkNear,
    ),
    hill(
      v,
      [
        [-40, 1180],
        [200, 1145],
        [470, 1170],
        [790, 1130],
      ],
      colour.parkFrontHi,
      colour.parkFront,
    ),
    // On lower screens keys lie there.
    v.top < -60 ? flowers(v, 1200, v.bottom) : '',
  ].join('');
}

/** The hedge that carries the keys, row behind row; `toward` is 1 where its edge hangs down, −1 where it stands. */
function hedge(v: View, y: number, toward: 1 | -1): string {
  // Lies 40 outside the screen, so the shifted copies below still cover its edge.
  const end = toward > 0 ? v.top - 40 : v.bottom + 40;
  const outline = (edge: number, shift: number) => {
    // Starts left of the screen by whole scallops of 76, so their joints stay put on the stage:
    // left 0 gives −96 and left −125 gives −172. The 0.01 adds a scallop where the division comes
    // out even.
    const first = -20 - shift - 76 * Math.ceil((v.left < -20 ? -20 - v.left : 0) / 76 + 0.01);
    let d = `M${first} ${num(edge)}`;
    // Going from left to right, sweep 0 bends the arcs downwards and 1 upwards.
    const sweep = toward > 0 ? 0 : 1;
    for (let x = first, i = 0; x < v.right + 20; x += 76, i++) d += `a38 ${i % 2 ? 30.4 : 38} 0 0 ${sweep} 76 0`;
    return `${d}V${num(end)}H${first}z`;
  };
  const front = outline(y, 0);
  // Only the upper hedge casts a shadow on the ground. The darker copy is moved 9 away from the
  // board, leaving a light rim along the edge.
  const parts = [
    toward > 0 ? at(0, 10, area(front, ink), 1, 0, faded(0.1)) : '',
    area(front, colour.meadowHedgeHi),
    at(0, -9 * toward, area(front, colour.meadowHedge)),
  ];
  // Rows follow every 84 from the edge out to the end: the upper hedge at 176 on a screen with top
  // 0 has 216 to fill and gets two more.
  for (let row = 1; row * 84 < Math.abs(end - y); row++) {
    // Odd rows are shifted by half a scallop, so that their bumps sit over the joints of the row
    // before.
    const back = outline(y - 84 * row * toward, row % 2 ? 38 : 0);
    parts.push(area(back, colour.meadowHedgeHi, faded(0.4)), at(0, -7 * toward, area(back, colour.meadowHedge)));
  }
  return parts.join('');
}

function meadow(v: View, far?: string): string {
  // Both ground colours must stay spelled as in grounds.meadow, because recoloured() finds them by
  // their text. When far is given it replaces the filled ground.
  const parts = [fall('ground', '#B9EC94', '#93DB78'), far ?? all(v, 'url(#ground)')];
  const patches: Points = [
    [120, 470],
    [650, 650],
    [150, 830],
    [520, 1110],
    [480, 330],
  ];
  for (const [x, y] of patches) {
    parts.push(
      oval(
        side(v, x) + 40 * v.chance(),
        y + 30 * v.chance(),
        200 + 50 * v.chance(),
        74 + 22 * v.chance(),
        colour.meadowPatch,
        faded(0.6),
      ),
    );
  }
  parts.push(flowers(v, 300, 1060));
  for (const [x, y] of [
    [side(v, 722), 440 + 60 * v.chance()],
    [side(v, 34), 700 + 80 * v.chance()],
  ])
    if (v.isFree(x, y) && !isBehind(x, y, 130, 72)) parts.push(at(x, y, bushMarkup, 0.8));
  // A ground from a Beyond comes without the hedges, which would otherwise cover its upper and
  // lower parts.
  if (!far) parts.push(hedge(v, 176, 1), hedge(v, 1180, -1));
  return parts.join('');
}

/** A flat-topped rock that stands far off. */
const mesa = (v: View, x: number, foot: number, width: number, height: number) => {
  // x is mirrored before the board is asked, so the test concerns the place where the rock will
  // really stand.
  const [middle, top] = [side(v, x), foot - height];
  // Only the flat top moves down by y while the foot stays, so the second copy leaves a light
  // strip of 10 on top.
  const rock = (y: number, fill: string) =>
    area(
      `M${num(middle - width / 2)} ${foot}L${num(middle - 0.34 * width)} ${num(top + y)}H${num(middle + 0.3 * width)}L${num(middle + 0.38 * width)} ${num(top + 0.42 * height)}L${num(middle + width / 2)} ${foot}z`,
      fill,
    );
  return isBehind(middle, foot - height / 2, width, height)
    ? ''
    : rock(0, colour.canyonFarHi) + rock(10, colour.canyonFar);
};

function canyon(v: View): string {
  // It stands where a board lets one see it.
  const sunY = [300, 96].find((y) => !isBehind(side(v, 604), y, 190));
  // sunY is undefined when a board hides both heights, and then neither disc is drawn. This test
  // works because no height in the list is 0.
  const sun = (radius: number, fill: string, more = '') => (sunY ? disc(side(v, 604), sunY, radius, fill, more) : '');
  const rock = mesa(v, 334, 740, 170, 176);
  return [
    fall('sky', '#FFB98C', '#FFDDB0', '#FFF3D6'),
    all(v, 'url(#sky)'),
    sun(104, '#FFF3C9', faded(0.4)),
    sun(76, '#FFF6D8'),
    cloud(v, 150, 290, 0.8, 0.65),
    cloud(v, 660, 420, 0.7, 0.7),
    rock,
    // The hill leaves a sliver of it, which looks like a rock only beside the larger one.
    rock && mesa(v, 440, 740, 110, 112),
    hill(
      v,
      [
        [-40, 720],
        [60, 620],
        [150, 610],
        [240, 700],
        [380, 730],
        [500, 620],
        [610, 610],
        [790, 710],
      ],
      colour.canyonFarHi,
      colour.canyonFar,
    ),
    v.chance() < 0.6 ? set(v, cactus, 214, 806, 96, 0.5) : '',
    v.chance() < 0.5 ? set(v, cactus, 660, 800, 74, 0.4) : '',
    hill(
      v,
      [
        [-40, 860],
        [120, 790],
        [300, 846],
        [480, 800],
        [790, 850],
      ],
      colour.canyonMidHi,
      colour.canyonMid,
    ),
    ...[
      [1020, 986, 1034, 1000],
      [1206, 1252, 1200, 1238],
    ].map(([a, b, c, d]) =>
      hill(
        v,
        [
          [-40, a],
          [220, b],
          [520, c],
          [790, d],
        ],
        colour.canyonMidHi,
        colour.canyonMid,
      ),
    ),
  ].join('');
}

/** A wooden floor, whose far edge lies at a height, and the skirting of the wall over it. */
export function boards(v: View, y: number): string {
  // Collects all joints in one path, so that a single line() draws them.
  let joints = '';
  // Each turn is one row of planks, 86 high, with low as its lower edge. The upright joints shift
  // by 260 from row to row and repeat after three rows. In the first row they begin 10 lower,
  // beneath the strip along the floor's far edge.
  for (let low = y + 86, i = 0; low < v.bottom + 86; low += 86, i++) {
    joints += `M${v.left} ${low}H${v.right}`;
    for (let x = v.left + 90 + 260 * (i % 3); x < v.right; x += 640) {
      joints += `M${num(x)} ${low - 76 - (i ? 10 : 0)}V${low}`;
    }
  }
  return [
    band(v, y - 26, 26, white),
    band(v, y - 6, 6, ink, faded(0.08)),
    band(v, y, v.bottom - y, material.wood),
    band(v, y, 10, material.woodLip),
    line(joints, material.woodGrain, 5, faded(0.7)),
  ].join('');
}

function shop(v: View): string {
  const parts = [fall('wall', '#FFC4CF', '#FFE2DA'), all(v, 'url(#wall)')];
  // Half a period. Normally a white stripe is centred on the stage, from 337.5 to 412.5; in
  // mirrored variants a coloured one is.
  const shift = v.mirrored ? 75 : 0;
  const first = 37.5 - shift - 150 * Math.ceil((37.5 - v.left) / 150);
  for (let x = first; x < v.right; x += 150) parts.push(rect(x, v.top, 75, v.bottom - v.top, 0, white, faded(0.22)));
  return parts.join('');
}

function table(v: View): string {
  const parts = [fall('cloth', '#5E3FB4', '#3B2484'), all(v, 'url(#cloth)')];
  const shift = v.mirrored ? 142.5 : 0;
  // Begins a whole number of periods to the left, at −195 for left 0. The margins on the right and
  // below leave no corner without diamonds, which reach 90 to each side of x.
  for (let x = 90 - shift - 285 * Math.ceil((90 - v.left) / 285); x < v.right + 190; x += 285) {
    for (let y = 20 - 280 * Math.ceil((20 - v.top) / 280); y < v.bottom + 90; y += 280) {
      parts.push(area(`M${num(x)} ${y}l90 90l-90 90l-90-90z`, white, faded(0.05)));
      // The fainter diamond sits half a period across and down, in the gap between four others.
      parts.push(area(`M${num(x + 142.5)} ${y + 140}l90 90l-90 90l-90-90z`, white, faded(0.035)));
    }
  }
  return parts.join('');
}

/** A band of water whose upper edge has even waves of 76. */
function waves(v: View, y: number, fill: string, edge?: string): string {
  // A multiple of 76, a full wave, so that crests keep their place on every screen: −76 for left 0
  // and −228 for left −125.
  const first = -76 * Math.ceil((76 - v.left) / 76);
  // The first half wave rises; each t after it mirrors the last control point, so crests and
  // troughs take turns.
  let d = `M${first} ${y}q19-14 38 0`;
  for (let x = first + 38; x < v.right + 38; x += 38) d += 't38 0';
  d += `V${num(v.bottom + 20)}H${first}z`;
  return edge ? area(d, edge) + at(0, 9, area(d, fill)) : area(d, fill);
}

function sea(v: View): string {
  const parts = [
    fall('sky', '#7FDCF7', '#E3FAF3', '#E3FAF3'),
    all(v, 'url(#sky)'),
    disc(side(v, 610), 210, 84, '#FFF6D8', faded(0.45)),
    disc(side(v, 610), 210, 60, '#FFF6D8'),
    cloud(v, 130, 236, 0.9, 0.85),
    cloud(v, 420, 180, 0.6, 0.7),
    v.chance() < 0.6 ? set(v, palmTree, 150, 326, 96, 0.8) : '',
    hill(
      v,
      [
        [-40, 380],
        [120, 340],
        [300, 392],
        [480, 398],
        [620, 372],
        [790, 384],
      ],
      '#B3EEDA',
      '#8ADBC2',
    ),
    band(v, 410, v.bottom - 410, material.water),
    band(v, 410, 10, material.waterHi),
    v.chance() < 0.6 ? set(v, sailboat, 560, 384, 84, 0.7) : '',
  ];
  // Short glints in three rows at 450, 480 and 510, all above the first wave at 620.
  for (let i = 0; i < 12; i++) {
    const [x, y] = [v.left + (v.right - v.left) * v.chance(), 450 + 30 * (i % 3)];
    parts.push(line(`M${num(x)} ${y}h${num(30 + 40 * v.chance())}`, material.waterHi, 7, faded(0.7)));
  }
  // Each band reaches down past the screen, so the next must be painted later and lie lower to
  // leave a strip of it visible.
  parts.push(
    waves(v, 620, '#3FB4E8', '#6CCDF3'),
    waves(v, 880, material.waterLow, '#4DB5EA'),
    waves(v, 1130, '#1583BE', '#3A9FD4'),
  );
  return parts.join('');
}

function street(v: View): string {
  const fronts = ['#F7C5B4', '#FBE0A6', '#BFE6CF', '#D3CBF2', '#BDD9F5'];
  const parts = [all(v, colour.streetWalk), rect(v.left, v.top, v.right - v.left, 330 - v.top, 0, '#BFE3FF')];
  parts.push(cloud(v, 120, 150, 0.7, 0.8), cloud(v, 560, 130, 0.8, 0.8));
  // Chooses which of the five colours the row of houses begins with.
  const turn = Math.floor(5 * v.chance());
  // Houses stand 154 apart, counted from −8, and further ones are added on the left only when the
  // screen reaches beyond the stage.
  const first = -8 - 154 * Math.ceil((v.left < 0 ? -v.left : 0) / 154);
  for (let x = first, i = turn; x < v.right; x += 154, i++) {
    const top = 128 + 58 * ((i * 3) % 3) + (i % 2 ? 0 : 22);
    parts.push(rect(x, top, 148, 360 - top, 14, fronts[i % 5]), rect(x, top, 148, 10, 5, white, faded(0.5)));
    // Of a house whose roof lies behind a board its windows would be scraps.
    if (isBehind(x + 74, top + 50, 148, 100)) continue;
    for (let y = top + 28; y < 300; y += 58) {
      for (const wx of [22, 86]) parts.push(rect(x + wx, y, 40, 38, 9, white, faded(0.75)));
    }
  }
  parts.push(band(v, 338, 18, '#B9C3DC'), band(v, 338, 6, '#CFD8EC'));
  // Large slabs, so pale that they stay quiet under pieces.
  const slab = 187.5;
  // Slabs of 187.5 put four across the stage. The upright joints lie on multiples of that width,
  // whatever the screen's left edge is.
  let joints = '';
  for (let y = 356 + slab; y < v.bottom; y += slab) joints += `M${v.left} ${y}H${v.right}`;
  for (let x = slab * Math.ceil(v.left / slab); x < v.right; x += slab) joints += `M${x} 360V${v.bottom}`;
  parts.push(line(joints, '#CCD7EC', 5, faded(0.55)));
  // Painted after the joints, so that the road covers them; its dashed line runs at half of its
  // 190.
  const road = 1030;
  parts.push(
    band(v, road - 10, 12, '#F4F7FD'),
    band(v, road, 190, colour.streetRoad),
    band(v, road, 8, ink, faded(0.12)),
    line(`M${v.left + 10} ${road + 95}H${v.right}`, white, 10, 'stroke-dasharray="44 34" opacity=".85"'),
    band(v, road + 190, 12, '#F4F7FD'),
    band(v, road + 202, 8, '#B9C3DC'),
  );
  return parts.join('');
}

function room(v: View): string {
  const floor = 900;
  const parts = [all(v, colour.roomWall)];
  // Stripes of 50 every 100, ending at the floor's far edge.
  for (let x = 10 - 100 * Math.ceil((10 - v.left) / 100); x < v.right; x += 100) {
    parts.push(rect(x, v.top, 50, floor - v.top, 0, colour.roomWallHi));
  }
  parts.push(set(v, windowPicture, 160, 330, 200, 0.55), set(v, framedPicture, 590, 320, 130, 0.55));
  parts.push(boards(v, floor));
  // Comes after boards(), or the floor would cover the foot of the pot.
  if (v.chance() < 0.7) parts.push(set(v, pottedPlant, 690, 842, 150, 0.8));
  return parts.join('');
}

function night(v: View): string {
  const parts = [
    fall('sky', '#241743', '#4A2F93', '#7B4BB5'),
    all(v, 'url(#sky)'),
    at(375, 540, area(rays(18, 1500, 5), tone.grape.hi), 1, 0, faded(0.2)),
    disc(375, 540, 270, tone.pink.base, faded(0.16)),
    disc(375, 540, 200, tone.pink.hi, faded(0.16)),
  ];
  for (let i = 0; i < 26; i++) {
    // Spread over the whole width, but no lower than 900.
    const [x, y] = [v.left + (v.right - v.left) * v.chance(), v.top + (900 - v.top) * v.chance()];
    parts.push(disc(x, y, 2.5 + 3 * v.chance(), white, faded(num(0.25 + 0.4 * v.chance()))));
  }
  return parts.join('');
}

/**
 * The type demands a painter for each name. Only meadow takes far; the others ignore it.
 */
const painters: Record<WorldName, (v: View, far?: string) => string> = {
  park,
  meadow,
  canyon,
  shop,
  table,
  sea,
  street,
  room,
  night,
};

/** What stands on a ground: no plant shall grow there. */
export interface Pieces {
  /** Tells one board from another. */
  readonly name: string;
  /** `x`, `y` on the 750 × 1334 stage, y down. */
  readonly cover: (x: number, y: number) => boolean;
}

/**
 * A full-screen background. The 750 × 1334 stage lies in its middle, so that hedges, horizon and floor
 * stay where the boards expect them on every screen. Each `seed` is another variant.
 */
export function world(
  name: WorldName,
  width = 750,
  height = 1334,
  seed = 0,
  pieces?: Pieces,
  beyond?: Beyond,
): Picture {
  // The surplus is split evenly: width 1000 gives left −125 and right 875. Up to 750 the left edge
  // stays at 0.
  const left = Math.min(0, -(width - 750) / 2);
  const top = Math.min(0, -(height - 1334) / 2);
  // worldInSight() reads the first two words, so "world" and the name must stay in front. The rest
  // tells apart pictures that differ in size, seed, pieces or surroundings.
  return drawing(
    `world ${name} ${width}×${height} ${seed} ${pieces?.name ?? ''} ${beyond?.name ?? ''}`,
    [left, top, width, height],
    () => {
      // Built anew on each call, so that chance starts from the seed again and the markup comes
      // out the same.
      const view = {
        left,
        top,
        right: left + width,
        bottom: top + height,
        seed,
        chance: chance(seed),
        mirrored: seed % 2 === 1,
        // Without pieces, plants may stand everywhere.
        isFree: (x: number, y: number) => !pieces?.cover(x, y),
      };
      // Runs before the painter and on the same stream, so each draw that paint() takes changes
      // the variant of the world behind it. Where it returns undefined, the world is painted
      // alone.
      const { far, near = '' } = beyond?.paint(view) ?? {};
      return painters[name](view, far) + near;
    },
    0,
  );
}
