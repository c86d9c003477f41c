/*
 * Draws the still pictures of the game: the vault behind everything, the floor with its drains,
 * and the flasks, basins, chutes and pins. Every function hands `drawing` a name, a view box and a
 * callback that joins shapes in the order they are painted. The names carry every argument that
 * changes the picture, so two different pictures do not share one. The walls of vessels and chutes
 * follow the same points that level.ts makes solid, so a wall that is seen is also one that stops
 * the liquid.
 */
import droplet from '~icons/fluent-emoji-flat/droplet?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import skull from '~icons/fluent-emoji-flat/skull?raw';
import { ink, material, night, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, fall, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { Spot } from '../../../kits/replay/solution';
import { pathOf } from '../common/water/solid';
import { ParticleType } from './PinDef';
import { basinWall, flaskWall, floorY, mirrored, pitch } from './plumbing';

/** The vaults of the castle: mortar, two bricks, and the floor. */
const vaults = [
  ['#27346E', '#32428A', '#384A96', '#6C7FC4'],
  ['#33205F', '#432C7C', '#4B3388', '#8D74C9'],
  ['#123F4C', '#1A5463', '#1F5E6E', '#58A0A6'],
];

/**
 * The first colour of a pair also rings the emblem on a flask, and level.ts hands the pairs to the
 * renderer of the liquid's surface, so a change here shows in both places.
 */
export const liquidColours = {
  [ParticleType.Water]: [material.water, material.waterHi],
  [ParticleType.Lave]: ['#FF5A24', '#FFD04A'],
  [ParticleType.venom]: ['#8FD11E', '#E4FA8C'],
} as const;

/**
 * The box is as large as the drop node in level.ts, 48 by 48, with the origin in its middle.
 */
const speck = (name: string, inner: string) => drawing(`funnyDrawPin ${name}`, [-24, -24, 48, 48], () => inner, 0);
export const specks = {
  [ParticleType.Water]: speck('glint', oval(0, 0, 16, 7, white, faded(0.16))),
  [ParticleType.Lave]: speck('ember', oval(0, 0, 20, 14, '#FFB02E', faded(0.5))),
  [ParticleType.venom]: speck('bubble', disc(0, 0, 13, 'none', `stroke="#4F8A08" stroke-width="6" ${faded(0.4)}`)),
};

/**
 * The two faint discs overlap, so the glow is stronger near the flame. Handle and collar are
 * painted after the fire and cover its foot.
 */
const torch = (x: number, y: number) =>
  at(
    x,
    y,
    [
      disc(0, -40, 74, tone.sun.hi, faded(0.08)),
      disc(0, -40, 48, tone.sun.hi, faded(0.1)),
      placed(fire, 0, -42, 56),
      area('M-18-18H18L6 44H-6z', tone.cocoa.base),
      rect(-22, -22, 44, 12, 5, tone.grey.lip),
    ].join(''),
  );

/**
 * The frame's stroke of 14 lies half inside the arch, so the opening ends at 56 - 7 = 49, which is
 * where the waves begin and end. The bars come last, to cross all that is behind them.
 */
const barredWindow = (x: number, y: number, stone: string) =>
  at(
    x,
    y,
    [
      area('M-56 60V0a56 56 0 0 1 112 0V60z', '#9EDCFF', `stroke="${stone}" stroke-width="14"`),
      disc(18, -12, 15, '#FFF3B8'),
      area('M-49 30q12-12 24 0t25 0 25 0 24 0V53H-49z', tone.sky.base),
      line('M-19-50V56M19-50V56', stone, 6),
    ].join(''),
  );

/**
 * `variant` has to be 0, 1 or 2, a row of `vaults`; the maker keeps it there with `index % 3`.
 */
export const vault = (variant: number, width: number, height: number) =>
  drawing(
    `funnyDrawPin vault ${variant} ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const [mortar, dark, pale, stone] = vaults[variant];
      const random = chance(variant);
      const bricks: string[] = [];
      // Rows are laid from the floor upwards: -floorY is 480, so the first row starts at 418 and
      // its foot meets the floor. The loop ends once a row would lie wholly above the picture. Odd
      // rows begin half a brick further left, which staggers the joints without a gap at the edge.
      for (let row = 0, y = -floorY - 62; y > -height / 2 - 62; row++, y -= 62)
        for (let x = -width / 2 - (row % 2) * 62; x < width / 2; x += 124)
          bricks.push(rect(x + 3, y + 3, 118, 56, 9, random() < 0.3 ? pale : dark));
      return [
        rect(-width / 2, -height / 2, width, height, 0, mortar),
        ...bricks,
        // Only tall screens have room for them.
        ...(height > 1500 ? [-pitch, 0, pitch].map((x) => barredWindow(x, -572, stone)) : []),
        ...[-1, 1].map((side) => torch(side * 336, 350)),
      ].join('');
    },
    0,
  );

/** The floor, over a canal that takes what the drains let through. */
export const floor = (variant: number) =>
  drawing(`funnyDrawPin floor ${variant}`, [-520, 0, 1040, 460], () => {
    const [mortar, , pale, stone] = vaults[variant];
    return [
      fall('canal', pale, mortar),
      rect(-520, 0, 1040, 460, 0, 'url(#canal)'),
      ...[-2, -1, 0, 1, 2].map((i) =>
        at(
          i * pitch,
          0,
          area('M-70 460V170a70 70 0 0 1 140 0V460z', night, `stroke="${stone}" stroke-width="12" ${faded(0.6)}`),
        ),
      ),
      area(`M-520 230q20-16 40 0${'t40 0'.repeat(25)}V460H-520z`, tone.teal.lip, faded(0.85)),
      rect(-520, 0, 1040, 60, 0, mortar),
      ...Array.from({ length: 11 }, (_, i) => {
        // Eleven slabs run from -537 to 537, a little past both edges of the box. Each is 94 wide
        // in a step of 98, so 4 units of mortar show between them.
        const x = 98 * i - 537;
        return rect(x, 0, 94, 50, 8, stone) + line(`M${x + 12} 9h70`, white, 5, faded(0.3));
      }),
    ].join('');
  });

/** Hangs where the upper row has no flask. */
export const banner = (variant: number) =>
  drawing(`funnyDrawPin banner ${variant}`, [-66, -85, 132, 170], () => {
    const [mortar, , , stone] = vaults[variant];
    return [
      area('M-48-76H48V82L0 56-48 82z', stone, faded(0.55)),
      line('M-62-76H62', stone, 10),
      line('M0-46V30M-24-42v14q0 20 24 20t24-20v-14', mortar, 8),
    ].join('');
  });

export const drain = () =>
  drawing('funnyDrawPin drain', [-84, -22, 168, 44], () =>
    [
      rect(-84, -22, 168, 44, 12, material.metalLip),
      rect(-76, -15, 152, 30, 8, night),
      line('M-54-14v28M-27-14v28M0-14v28M27-14v28M54-14v28', material.metal, 7),
    ].join(''),
  );

/**
 * The narrower stroke on top of the wider one leaves a rim of 4.5 on either side.
 */
const glass = (d: string, name: ToneName) => line(d, tone[name].lip, 19) + line(d, tone[name].hi, 10);
/**
 * Runs down the right wall and up the left one. Without the reversal the outline would jump from
 * the foot back to the rim and cross itself.
 */
const both = (half: readonly Spot[]) => [...half, ...mirrored(half).reverse()];
/**
 * Backs and fronts share this box, so they line up when level.ts puts both at the same spot.
 */
const vesselBox = [-100, -200, 200, 400] as const;

export const flaskBack = () =>
  drawing('funnyDrawPin flask back', vesselBox, () => area(pathOf(both(flaskWall)), white, faded(0.16)));

const emblems: Partial<Record<ParticleType, string>> = {
  [ParticleType.Water]: droplet,
  [ParticleType.Lave]: fire,
  [ParticleType.venom]: skull,
};

export const flask = (kind: ParticleType) =>
  drawing(`funnyDrawPin flask ${kind}`, vesselBox, () => {
    const emblem = emblems[kind];
    // An empty flask has neither an emblem nor a pair of colours, so the lookup is left out for
    // it.
    const ring = kind ? liquidColours[kind][0] : white;
    // The two walls stay separate lines, which leaves the neck open at its foot; `both` would draw
    // a stroke across it, as the basin needs.
    return [
      glass(pathOf(flaskWall) + pathOf(mirrored(flaskWall)), 'grey'),
      line('M-58-164v62', white, 7, faded(0.55)),
      emblem ? disc(0, -164, 27, ink, `stroke="${ring}" stroke-width="5"`) + placed(emblem, 0, -164, 38) : '',
    ].join('');
  });

export const basinBack = () =>
  drawing('funnyDrawPin basin back', vesselBox, () => area(pathOf(both(basinWall)), white, faded(0.22)));

export const basin = (name: ToneName) =>
  drawing(`funnyDrawPin basin ${name}`, vesselBox, () =>
    [glass(pathOf(both(basinWall)), name), line('M-62-164v40', white, 7)].join(''),
  );

/** All chutes of a level, in the level's space. */
export const chutes = (ways: readonly (readonly Spot[])[]) =>
  drawing(`funnyDrawPin chutes ${ways}`, [-320, -280, 640, 560], () => {
    // One path holds all chutes, so each shade of wood is laid along all of them before the next,
    // and no dark edge cuts across a neighbour.
    const d = ways.map(pathOf).join('');
    const bolts = ways.map((way) => {
      // The bolt sits in the middle of the last stretch, so a way needs two points or more. A last
      // stretch from (40, 57) to (32, 23) puts it at (36, -40), since y grows upwards in the level
      // and downwards in a drawing.
      const [[ax, ay], [bx, by]] = way.slice(-2);
      return at((ax + bx) / 2, -(ay + by) / 2, rect(-19, -19, 38, 46, 10, material.metalLip) + disc(0, 19, 4, ink));
    });
    return [
      ...bolts,
      line(d, material.woodLip, 26),
      line(d, material.wood, 17),
      at(0, -3, line(d, material.woodHi, 5)),
    ].join('');
  });

/** Its ring is at (0, 0), and it points left. */
export const pin = (length: number) =>
  drawing(`funnyDrawPin pin ${length}`, [-length, -36, 2 * length, 72], () => {
    const { hi, base, deep } = tone.sun;
    const ring = (colour: string, width: number) =>
      disc(0, 0, 25, 'none', `stroke="${colour}" stroke-width="${width}"`);
    // For a length of 124 the rod runs from -28 to -118. Its start lies within the band of the
    // ring, which reaches from 15 to 35, so no gap shows.
    const rod = `M-28 0H${6 - length}`;
    // Rod and ring take turns shade by shade, so they merge; a whole ring over a whole rod would
    // show an edge where they meet.
    return [
      line(rod, deep, 21),
      ring(deep, 20),
      line(rod, base, 15),
      ring(base, 14),
      line(rod, hi, 5),
      ring(hi, 4),
    ].join('');
  });
