/*
 * Builds illustrated scenes: a painted background with different props standing in its fixed
 * places. `scene` turns a seed into plain data, a background name and a list of items, and
 * `scenePicture` turns such data into SVG markup. `backgrounds` serves both: its `places` tell
 * `scene` what may stand where, and its `paint` gives `scenePicture` the backdrop. Coordinates
 * stay in 700 × 500 units until the finished picture is scaled to the size asked for. The choice
 * depends on the order of backgrounds, places and props, so reordering any of them changes what a
 * seed gives.
 */
import type { Picture } from '../../engine/picture';
import { ink, material, tone, white, world } from '../drawing/palette';
import { area, at, chance, clipped, curve, disc, drawing, faded, fall, line, num, oval, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { bushMarkup, cloudMarkup, flowerMarkup, tuftMarkup } from '../things/nature';
import { type Prop, propOf, props } from './props';

/** A place of a background: middle of the lower edge of what stands there, its size, and what may stand there. */
type Place = readonly [x: number, y: number, size: number, tags: string];

interface Background {
  /**
   * Returns bare SVG markup in 700 × 500 units. It may run over the edges, as `scenePicture` clips
   * the result.
   */
  paint(): string;
  /**
   * The order counts twice: `scene` fills the places from first to last, and the items are painted
   * in that order, so a later thing covers an earlier one where they overlap.
   */
  places: readonly Place[];
}

// All backgrounds are 700 × 500.
const wave = (points: readonly (readonly [number, number])[], fill: string, edge: string) => {
  // Closes the curve below the canvas, at y 520 and back to x -20. The points therefore run from x
  // -20 to 720, which keeps the side edges out of view. The shape is painted twice, first in the
  // edge colour and then 7 lower in the fill, so a strip of the edge colour stays visible along
  // the top.
  const d = `${curve(points)}V520H-20Z`;
  return area(d, edge) + at(0, 7, area(d, fill));
};
/**
 * `y` is the top of the board, and places that use the shelf repeat it: the living room shelf at y
 * 170 carries places with y 170. The parts overlap, so their order matters: shadow, lip, board,
 * highlight.
 */
const shelf = (x: number, y: number, width: number) =>
  rect(x, y + 16, width, 12, 0, ink, faded(0.1)) +
  rect(x, y, width, 20, 5, material.woodLip) +
  rect(x, y, width, 13, 5, material.wood) +
  rect(x + 4, y + 2, width - 8, 4, 2, material.woodHi);
/**
 * Eight stripes 44 wide, one every 90: the first starts at x 10 and the last ends at x 684.
 */
const stripes = (fill: string, height: number) =>
  Array.from({ length: 8 }, (_, i) => rect(10 + i * 90, 0, 44, height, 0, fill)).join('');
const boards = (y: number) => {
  // Collects all the seams in one path, so that they are drawn with a single stroke over the
  // floor.
  let d = '';
  // Each turn adds the seam under a row and one upright joint within that row. The joints cycle
  // through x 120, 330 and 540, so neighbouring rows don't line up. For y 322 the seams lie at
  // 364, 406, 448 and 490. The number `line` hides the imported `line` inside this loop only; the
  // call after it is the import again.
  for (let line = y + 42, i = 0; line < 500; line += 42, i++)
    d += `M0 ${line}H700M${120 + 210 * (i % 3)} ${line - 42}v42`;
  return (
    rect(0, y, 700, 500 - y, 0, material.wood) +
    rect(0, y, 700, 7, 0, material.woodLip) +
    line(d, material.woodGrain, 4, faded(0.7))
  );
};
const cloud = (x: number, y: number, scale: number) => at(x, y, cloudMarkup, scale, 0, faded(0.85));

/**
 * `scene` and `scenePicture` look backgrounds up by these keys. `satisfies` checks each entry but
 * keeps the exact keys, which `BackgroundName` is made from; a plain `Record<string, Background>`
 * annotation would widen that type to any string.
 */
export const backgrounds = {
  living: {
    paint: () =>
      [
        rect(0, 0, 700, 500, 0, world.roomWall),
        stripes(world.roomWallHi, 320),
        rect(0, 306, 700, 16, 0, white),
        boards(322),
        oval(350, 424, 250, 46, tone.berry.hi),
        oval(350, 424, 216, 36, '#FFE3E8'),
        shelf(60, 170, 250),
        shelf(400, 130, 240),
      ].join(''),
    places: [
      [100, 170, 74, 'home school music'],
      [184, 170, 72, 'treasure toy school'],
      [266, 170, 74, 'home electric'],
      [446, 130, 70, 'school toy'],
      [524, 130, 72, 'treasure home'],
      [602, 130, 70, 'electric music'],
      [92, 372, 140, 'home'],
      [232, 356, 110, 'home electric plant'],
      [610, 372, 140, 'home plant'],
      [470, 360, 104, 'animal toy'],
      [220, 456, 86, 'animal toy sport'],
      [350, 462, 90, 'toy animal'],
      [482, 456, 84, 'clothes sport worn'],
    ],
  },
  kitchen: {
    paint: () => {
      // Eight columns and five rows. A tile is 84 × 60 on a grid of 90 × 66, which leaves gaps of
      // 6. The last row spans y 264 to 324, and its lower part disappears under the worktop that
      // starts at 300.
      const tiles = Array.from({ length: 40 }, (_, i) =>
        rect((i % 8) * 90 - 8, Math.floor(i / 8) * 66, 84, 60, 8, '#E9FBF6'),
      );
      // The worktop comes after the cupboards because it overlaps their top. Its upper face runs
      // from y 300 to 328, so the places at y 312 and 314 stand on it, not at its edge.
      return [
        rect(0, 0, 700, 500, 0, '#CDEFE6'),
        ...tiles,
        shelf(50, 150, 600),
        rect(0, 310, 700, 190, 0, tone.teal.base),
        rect(0, 334, 700, 14, 0, ink, faded(0.14)),
        ...[20, 190, 360, 530].map(
          (x) => rect(x, 372, 150, 140, 14, tone.teal.lip, faded(0.45)) + rect(x + 50, 388, 50, 9, 4, tone.sun.hi),
        ),
        rect(0, 300, 700, 38, 0, material.woodLip),
        rect(0, 300, 700, 28, 0, material.wood),
        rect(0, 300, 700, 7, 0, material.woodHi),
      ].join('');
    },
    places: [
      [104, 150, 78, 'kitchen drink'],
      [204, 150, 76, 'kitchen food'],
      [304, 150, 78, 'drink food'],
      [404, 150, 76, 'flower kitchen'],
      [504, 150, 78, 'food kitchen'],
      [600, 150, 74, 'food electric'],
      [80, 312, 104, 'kitchen'],
      [196, 314, 92, 'fruit vegetable'],
      [304, 312, 96, 'food'],
      [412, 314, 90, 'vegetable fruit'],
      [520, 312, 98, 'bakery sweet'],
      [630, 314, 92, 'kitchen drink'],
    ],
  },
  school: {
    // The two desks start at x 40 and 380, and their light tops cover y 392 to 416. The places at
    // y 396 stand on them, so moving a desk means moving its three places too.
    paint: () =>
      [
        rect(0, 0, 700, 500, 0, '#D9ECFB'),
        rect(150, 40, 400, 190, 16, material.woodLip),
        rect(150, 36, 400, 188, 16, material.wood),
        rect(164, 50, 372, 158, 8, '#2E7D5B'),
        line('M190 84q30-18 60 0t60 0M196 130h120M196 160h80', '#A7D8C0', 6, faded(0.7)),
        rect(0, 300, 700, 14, 0, white),
        boards(314),
        ...[40, 380].map(
          (x) =>
            rect(x + 20, 420, 18, 80, 0, material.woodLip) +
            rect(x + 242, 420, 18, 80, 0, material.woodLip) +
            rect(x, 392, 280, 34, 8, material.woodLip) +
            rect(x, 392, 280, 24, 8, material.woodHi),
        ),
      ].join(''),
    places: [
      [72, 306, 116, 'school plant'],
      [630, 306, 116, 'school home'],
      [420, 200, 84, 'school toy'],
      [496, 200, 78, 'flies toy'],
      [92, 396, 84, 'school'],
      [178, 396, 82, 'fruit school'],
      [264, 396, 82, 'school electric'],
      [434, 396, 84, 'school music'],
      [520, 396, 82, 'school toy'],
      [606, 396, 82, 'bakery drink'],
      [350, 350, 100, 'animal sport'],
    ],
  },
  park: {
    // Painted from far to near: sky, clouds, far hills, middle hills, path, near hill. The near
    // hill has to follow the path, whose lower end it hides. The id given to `fall` must match the
    // one in `url(#sky)`, or the sky loses its fill.
    paint: () =>
      [
        fall('sky', '#6CC6FB', '#D9F3FF'),
        rect(0, 0, 700, 500, 0, 'url(#sky)'),
        cloud(130, 80, 0.7),
        cloud(540, 110, 0.6),
        wave(
          [
            [-20, 220],
            [150, 190],
            [340, 226],
            [540, 184],
            [720, 214],
          ],
          world.parkFar,
          world.parkFarHi,
        ),
        wave(
          [
            [-20, 290],
            [200, 262],
            [420, 286],
            [720, 256],
          ],
          world.parkMid,
          world.parkMidHi,
        ),
        area('M300 500Q330 400 450 360T560 270L596 272Q600 350 500 390T430 500z', '#FFEFC6'),
        wave(
          [
            [-20, 470],
            [200, 452],
            [420, 474],
            [720, 450],
          ],
          world.parkNear,
          world.parkNearHi,
        ),
        at(90, 420, tuftMarkup),
        at(640, 410, flowerMarkup(white)),
        at(250, 390, flowerMarkup('#FFB4C0')),
      ].join(''),
    places: [
      [90, 290, 150, 'plant'],
      [246, 284, 96, 'plant animal'],
      [640, 276, 150, 'plant'],
      [470, 278, 84, 'flower camp'],
      [330, 96, 84, 'flies'],
      [230, 160, 66, 'flies'],
      [640, 90, 80, 'flies'],
      [80, 430, 96, 'animal sport'],
      [200, 440, 92, 'sport toy'],
      [350, 420, 90, 'road animal'],
      [560, 440, 100, 'animal camp'],
      [654, 440, 78, 'flower sport'],
    ],
  },
  beach: {
    // The water reaches down to y 380, well below the top of the sand, so no gap shows behind the
    // dips of the shoreline. The sand is painted over it and must come later.
    paint: () =>
      [
        fall('sky', '#7FDCF7', '#E3FAF3'),
        rect(0, 0, 700, 500, 0, 'url(#sky)'),
        disc(590, 76, 40, '#FFF6D8'),
        cloud(150, 90, 0.7),
        rect(0, 180, 700, 200, 0, material.water),
        rect(0, 180, 700, 8, 0, material.waterHi),
        line('M60 220h60M300 206h50M520 236h70M180 256h40', material.waterHi, 6, faded(0.7)),
        wave(
          [
            [-20, 312],
            [160, 290],
            [340, 318],
            [520, 292],
            [720, 316],
          ],
          '#F6D084',
          white,
        ),
        oval(520, 420, 150, 30, '#FFE3A3', faded(0.7)),
      ].join(''),
    places: [
      [120, 236, 100, 'sea'],
      [290, 226, 84, 'sea'],
      [460, 240, 104, 'sea'],
      [610, 226, 78, 'sea'],
      [330, 100, 76, 'flies'],
      [450, 130, 66, 'flies'],
      [76, 400, 150, 'plant'],
      [196, 404, 84, 'sweet drink'],
      [306, 420, 88, 'sport toy'],
      [416, 404, 84, 'worn clothes'],
      [530, 440, 92, 'treasure sport'],
      [634, 404, 90, 'fruit animal'],
    ],
  },
  street: {
    paint: () => {
      const fronts = ['#F7C5B4', '#FBE0A6', '#BFE6CF', '#D3CBF2', '#BDD9F5'];
      const houses = fronts.map((fill, i) => {
        // Gives the roofs uneven heights without chance: the factors 0, 3, 2, 1, 0 put the tops at
        // 60, 162, 128, 94 and 60.
        const top = 60 + 34 * ((i * 3) % 4);
        let windows = '';
        // Adds rows of two windows for as long as a row starts above y 220, so taller houses get
        // more: a top of 60 gives rows at 82, 132 and 182, a top of 162 just one at 184. The limit
        // also keeps the windows clear of the pavement at y 250, since the lowest possible row
        // ends before 252 and here at 248.
        for (let y = top + 22; y < 220; y += 50)
          windows +=
            rect(i * 142 + 16, y, 36, 32, 8, white, faded(0.75)) + rect(i * 142 + 78, y, 36, 32, 8, white, faded(0.75));
        // Houses are 132 wide on a step of 142, which leaves gaps of 10. They all end at y 260, so
        // the pavement, painted later from y 250, covers their feet.
        return rect(i * 142 - 2, top, 132, 260 - top, 12, fill) + windows;
      });
      return [
        rect(0, 0, 700, 500, 0, '#BFE3FF'),
        cloud(300, 60, 0.6),
        ...houses,
        rect(0, 250, 700, 250, 0, world.streetWalk),
        rect(0, 250, 700, 7, 0, '#B9C3DC'),
        rect(0, 332, 700, 120, 0, world.streetRoad),
        rect(0, 326, 700, 8, 0, '#F4F7FD'),
        line('M20 392H700', white, 7, 'stroke-dasharray="34 28" opacity=".85"'),
        rect(0, 452, 700, 8, 0, '#F4F7FD'),
      ].join('');
    },
    places: [
      [70, 316, 104, 'plant'],
      [176, 316, 80, 'animal worn'],
      [286, 316, 84, 'clothes road'],
      [400, 316, 80, 'bakery sweet'],
      [512, 316, 84, 'animal school'],
      [626, 316, 104, 'plant home'],
      [130, 392, 112, 'road'],
      [330, 392, 116, 'road'],
      [540, 392, 112, 'road'],
      [230, 452, 110, 'road'],
      [450, 452, 112, 'road'],
      [560, 104, 80, 'flies'],
    ],
  },
  farm: {
    paint: () => {
      // Two rails across the full width; the loop adds a post every 64, from x 30 to 670. The same
      // path is stroked twice below, wide and dark first, then narrower and 3 higher in a light
      // colour, which gives the wood an edge.
      let fence = 'M0 262H700M0 288H700';
      for (let x = 30; x < 700; x += 64) fence += `M${x} 240v64`;
      // The barn stands between the two fields in painting order, so the nearer green field hides
      // its foot. The soil comes after the fence and forms the bed for the places around y 490.
      return [
        fall('sky', '#8FD8FF', '#FFF4D2'),
        rect(0, 0, 700, 500, 0, 'url(#sky)'),
        cloud(480, 70, 0.7),
        wave(
          [
            [-20, 220],
            [180, 196],
            [400, 222],
            [720, 190],
          ],
          '#F5D98A',
          '#FFE9AE',
        ),
        rect(60, 130, 150, 130, 6, tone.berry.base),
        area(
          'M46 138L135 66L224 138z',
          tone.berry.lip,
          `stroke="${tone.berry.lip}" stroke-width="10" stroke-linejoin="round"`,
        ),
        rect(104, 180, 62, 80, 6, '#FFE4DC'),
        line('M108 184l54 72M162 184l-54 72', tone.berry.lip, 6),
        wave(
          [
            [-20, 268],
            [240, 258],
            [460, 270],
            [720, 256],
          ],
          '#A8E08A',
          '#CDF4A8',
        ),
        line(fence, material.woodLip, 11),
        at(0, -3, line(fence, material.woodHi, 8)),
        wave(
          [
            [-20, 440],
            [200, 452],
            [460, 434],
            [720, 450],
          ],
          material.soil,
          material.soilHi,
        ),
        at(660, 420, bushMarkup, 0.6),
      ].join('');
    },
    places: [
      [340, 120, 74, 'flies'],
      [620, 130, 70, 'flies'],
      [300, 250, 92, 'plant'],
      [560, 246, 120, 'plant'],
      [90, 400, 118, 'animal'],
      [214, 372, 96, 'animal'],
      [330, 412, 112, 'animal'],
      [454, 374, 96, 'animal'],
      [572, 410, 110, 'animal road'],
      [130, 490, 70, 'vegetable'],
      [270, 492, 70, 'vegetable fruit'],
      [410, 490, 70, 'vegetable'],
      [560, 492, 72, 'flower tool'],
    ],
  },
  deep: {
    // The word `fish` in the places has a second effect: it lifts the limits in `fits` for props
    // tagged `sea` or `flies`. `scenePicture` also knows this background by its name and leaves
    // out the shadows here, so renaming the key needs a change there.
    paint: () =>
      [
        fall('sea', '#55C8F5', '#1583BE'),
        rect(0, 0, 700, 500, 0, 'url(#sea)'),
        area('M120 0L40 500H190L200 0zM380 0L340 500H500L470 0z', white, faded(0.08)),
        ...[
          [60, 120, 8],
          [84, 90, 5],
          [420, 180, 7],
          [440, 150, 5],
          [640, 240, 9],
        ].map(([x, y, r]) => disc(x, y, r, 'none', `stroke="${white}" stroke-width="4" opacity=".5"`)),
        wave(
          [
            [-20, 420],
            [160, 396],
            [380, 424],
            [560, 400],
            [720, 420],
          ],
          '#F6D084',
          '#FFEBB0',
        ),
        line('M40 410q-16-30 0-60t0-60M66 412q14-24 0-48t0-44M650 414q-16-34 0-64t0-70', tone.leaf.base, 12),
        line('M300 420v-50m0 20l-20-24m20 34l22-30', tone.pink.base, 13),
      ].join(''),
    places: [
      [130, 130, 104, 'fish'],
      [280, 110, 92, 'fish'],
      [440, 140, 116, 'fish'],
      [600, 120, 100, 'fish'],
      [180, 260, 110, 'fish'],
      [350, 270, 100, 'fish'],
      [530, 280, 112, 'fish'],
      [130, 446, 84, 'treasure'],
      [236, 460, 80, 'treasure nature'],
      [392, 452, 86, 'treasure kitchen'],
      [500, 466, 84, 'nature treasure'],
      [600, 452, 80, 'clothes toy'],
    ],
  },
} satisfies Record<string, Background>;

type BackgroundName = keyof typeof backgrounds;
/**
 * Keeps the order in which the backgrounds are written. `scene` picks by index, so adding,
 * removing or moving one changes the background that many seeds lead to.
 */
export const backgroundNames = Object.keys(backgrounds) as BackgroundName[];

/** A thing of a scene: where the middle of its lower edge stands in the 700 × 500 of the background. */
interface SceneItem {
  readonly prop: string;
  readonly x: number;
  readonly y: number;
  readonly size: number;
  /**
   * Left out means not mirrored. `scene` sets it to true or false for each item.
   */
  readonly mirrored?: boolean;
}

/**
 * Plain data, so a changed scene can be made by copying it with other items. The order of `items`
 * is the painting order.
 */
export interface Scene {
  readonly background: BackgroundName;
  readonly items: readonly SceneItem[];
}

/** Swimmers and fliers only come where they can swim or fly. */
const fits = ({ tags }: Prop, wanted: readonly string[]) =>
  ['sea', 'flies'].every((tag) => !tags.includes(tag) || wanted.includes(tag) || wanted.includes('fish')) &&
  wanted.some((tag) => tags.includes(tag));

/**
 * The scene of a seed: a background with different things in its places. `tags` are preferred where they fit.
 * Games change what comes back (leave out, swap, mirror) and paint both with `scenePicture`.
 */
export function scene(seed: number, tags: readonly string[] = [], background?: BackgroundName): Scene {
  const random = chance(seed);
  // Naming a background skips this draw, and the first random number then goes to the first place
  // instead. The same seed can therefore give other things when its own background is passed in.
  // With eight names, a draw of 0.4 gives index 3, the park.
  const chosen = background ?? backgroundNames[Math.floor(random() * backgroundNames.length)];
  const used = new Set<string>();
  const items: SceneItem[] = [];
  for (const [x, y, size, allowed] of backgrounds[chosen].places as readonly Place[]) {
    const words = allowed.split(' ');
    // Leaves the props that are still unused, share at least one word with the place, and are not
    // swimmers or fliers out of their element. A prop tagged `animal flies` is refused by a place
    // for `animal toy`, although `animal` matches, but may stand in one for `flies`.
    const all = props.filter((p) => !used.has(p.name) && fits(p, words));
    // One match is enough, either the colour or a tag. Without any `tags` this list is empty and
    // the choice falls back to everything that fits.
    const preferred = all.filter((p) => tags.some((tag) => tag === p.colour || p.tags.includes(tag)));
    const from = preferred.length ? preferred : all;
    // A place that nothing fits stays empty and uses up no random numbers, so a scene can hold
    // fewer items than its background has places.
    if (!from.length) continue;
    // Each filled place takes two draws, first the prop and then the mirroring. Swapping them, or
    // adding one between, changes the scenes of existing seeds.
    const { name } = from[Math.floor(random() * from.length)];
    used.add(name);
    items.push({ prop: name, x, y, size, mirrored: random() < 0.5 });
  }
  return { background: chosen, items };
}

/**
 * The default height keeps the 7 : 5 shape: a width of 350 gives 250 and a scale of 0.5 both ways.
 * Another height stretches the picture, because the two directions are scaled separately.
 */
export function scenePicture({ background, items }: Scene, width = 700, height = (width * 5) / 7): Picture {
  // Takes in every field of every item; together with the background and the size it makes scenes
  // that differ in a single swap, move or mirroring get different names. A new field that affects
  // the painting belongs here too.
  const name = items.map((i) => `${i.prop} ${i.x} ${i.y} ${i.size} ${i.mirrored ? 'm' : ''}`).join();
  return drawing(
    `scene ${background} ${width}×${height} ${name}`,
    [0, 0, width, height],
    () => {
      const things = items.map(({ prop, x, y, size, mirrored }) => {
        const { raw, tags } = propOf(prop);
        // A flat oval just above the lower edge: for size 100 at y 400 its middle is at 395 and it
        // reaches from 389 to 401. Fliers get none, and neither does anything in `deep`.
        const shadow =
          tags.includes('flies') || background === 'deep'
            ? ''
            : oval(x, y - 0.05 * size, 0.4 * size, 0.06 * size, ink, faded(0.16));
        // Placed around the origin, then moved by the group below. Mirroring thus turns the thing
        // about its own middle and leaves it at the same x. The group moves it to `y - size / 2`,
        // which puts the lower edge on `y`: size 140 at y 372 has its middle at 302.
        const thing = placed(raw, 0, 0, size);
        return `${shadow}<g transform="translate(${x} ${num(y - size / 2)})${mirrored ? ' scale(-1 1)' : ''}">${thing}</g>`;
      });
      const inner = backgrounds[background].paint() + things.join('');
      // Clips in background units and scales afterwards, so the corner radius of 24 shrinks or
      // grows with the picture. The clip also cuts off what the backgrounds paint beyond 700 ×
      // 500.
      return `<g transform="scale(${num(width / 700)} ${num(height / 500)})">${clipped('scene', rect(0, 0, 700, 500, 24, white), inner)}</g>`;
    },
    0,
  );
}
