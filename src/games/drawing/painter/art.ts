/*
 * Draws what a painter board is made of: bare tiles, painted tiles, raised obstacles and pots of
 * paint. The yards table ties a ground, two paint colours and two obstacle things to a name, and
 * the drawing functions look the yard up there. Tiles and obstacles are drawn around the middle of
 * a cell, so a caller only has to place them on that point.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import pumpkin from '~icons/fluent-emoji-flat/jack-o-lantern?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import type { Ground } from '../../../art/scenery/seasons';

/**
 * The side of a cell. level.ts hands the same number to CellLayout, so drawings and grid keep to
 * one measure.
 */
export const cellSize = 112;
const half = cellSize / 2;
const cellBox = [-half, -half, cellSize, cellSize] as const;

interface Yard {
  ground: Ground;
  /** The paint goes from one colour at the top to the other at the bottom. */
  paint: readonly [ToneName, ToneName];
  /** What stands on the raised beds that stop the painter. */
  things: readonly string[];
}

/**
 * YardName is derived from these keys, so a new entry is a valid name at once. Each yard needs two
 * things, because level.ts asks for kinds 0 and 1.
 */
export const yards = {
  garden: { ground: 'meadow', paint: ['pink', 'orange'], things: [sunflower, tree] },
  beach: { ground: 'beach', paint: ['teal', 'sky'], things: [palm, shell] },
  autumn: { ground: 'autumn', paint: ['grape', 'pink'], things: [pumpkin, mushroom] },
  winter: { ground: 'snow', paint: ['berry', 'grape'], things: [fir, snowman] },
  patio: { ground: 'dusk', paint: ['sky', 'grape'], things: [plant, cactus] },
} as const satisfies Record<string, Yard>;
export type YardName = keyof typeof yards;

/**
 * The 3 units left free on each side make a gap of 6 between neighbours. The upper rect is 6
 * shorter than the lower one, which therefore shows beneath it as a darker edge.
 */
export const bareTile = () =>
  drawing(
    'painter tile',
    cellBox,
    () =>
      rect(3 - half, 3 - half, cellSize - 6, cellSize - 6, 12, '#E2D9CC') +
      rect(3 - half, 3 - half, cellSize - 6, cellSize - 12, 12, '#FFFCF5') +
      disc(-26, 22, 4, '#EAE2D5') +
      disc(28, -24, 5, '#EAE2D5'),
  );

/** `share` is how far down the floor it lies. */
export const paintedTile = (yard: YardName, share: number) =>
  drawing(`painter paint ${yard} ${share}`, cellBox, () => {
    // Share runs from 0 on the top line to 1 on the bottom one, in steps of 0.25 on a floor of
    // five lines. The rect fills the whole cell, without the bare tile's gap, so painted
    // neighbours touch.
    const [top, bottom] = yards[yard].paint.map((name) => tone[name]);
    return (
      rect(-half, -half, cellSize, cellSize, 8, mix(top.base, bottom.base, share)) +
      line('M-36-26q22-12 48-8M-20 30q30 2 54-12M26-30h8', mix(top.hi, bottom.hi, share), 8, faded(0.7))
    );
  });

/**
 * The box reaches 24 beyond the cell above and below, from -80 to 80, because the bed already
 * starts at -64 while the cell's edge is at -56. Growing it equally both ways keeps the picture's
 * middle on the cell's middle.
 */
export const obstacle = (yard: YardName, kind: number) =>
  drawing(`painter obstacle ${yard} ${kind}`, [-half, -half - 24, cellSize, cellSize + 48], () => {
    // Earth in every yard: a coloured bed would look like a painted tile.
    const { hi, base, deep, lip } = tone.cocoa;
    return [
      rect(2 - half, 6 - half, cellSize - 4, cellSize - 6, 18, lip),
      rect(2 - half, -half - 8, cellSize - 4, cellSize - 8, 18, hi),
      rect(10 - half, -half, cellSize - 20, cellSize - 24, 12, base),
      oval(0, 18, 32, 10, deep, faded(0.25)),
      placed(yards[yard].things[kind], 0, -24, 96),
    ].join('');
  });

export const paintPot = (colour: ToneName) =>
  drawing(`painter pot ${colour}`, [-50, -50, 100, 100], () =>
    [
      oval(0, 42, 46, 10, ink, faded(0.16)),
      area('M-36-24H36L31 38Q0 50-31 38z', tone.grey.hi),
      area('M-34 6Q0 16 34 6L32 28Q0 40-32 28z', tone[colour].lip),
      oval(0, -24, 38, 14, white),
      oval(0, -24, 31, 10, tone[colour].base),
      line('M-14-18V0M2-16v8', tone[colour].base, 11),
    ].join(''),
  );
