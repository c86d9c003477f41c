/*
 * Draws the open country behind a level and the chequered field that can lie on it, both coloured
 * by the ground. The backdrop hands its width and height to paint, which stacks SVG pieces from
 * the sky forward to a hedge at the bottom. Only the parity of the seed reaches paint, so a ground
 * has two views at a given size, and the drawing's name carries ground, parity and size. The field
 * takes its three colours from the same table as the scenery's houses and plants.
 */
import cottage from '~icons/fluent-emoji-flat/house-with-garden?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import sheaf from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import { ink, white } from '../../../../art/drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, fall, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { asBoard, isHidden } from '../../../../art/scenery/behind';
import { countries } from '../../../../art/scenery/countries';
import { type Ground, grounds } from '../../../../art/scenery/seasons';
import { cloudMarkup, flowerMarkup, withoutMoon } from '../../../../art/things/nature';
import type { Picture } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';

interface Sights {
  home: string;
  /** What grows or lies in the foreground. */
  small: string;
  /** The two shades of a field's cells, and its bank. */
  field: readonly [light: string, dark: string, bank: string];
}

/**
 * The Record type demands an entry for each ground, which paint and checkedField rely on when they
 * look theirs up without a check.
 */
const sights: Record<Ground, Sights> = {
  meadow: {
    home: cottage,
    small: sunflower,
    field: ['#E2F8BE', '#D1F0A6', '#5DB657'],
  },
  beach: {
    home: hut,
    small: shell,
    field: ['#FFF8E2', '#FCEDC4', '#DDA95A'],
  },
  autumn: {
    home: hut,
    small: sheaf,
    field: ['#F0F6C4', '#E2EDA8', '#C9803A'],
  },
  snow: {
    home: cottage,
    small: snowman,
    field: ['#C9E8FA', '#B7DDF5', '#6DA9D2'],
  },
  dusk: {
    home: withoutMoon(tent),
    small: mushroom,
    field: ['#DAD3FA', '#C9C0F2', '#4F439E'],
  },
};

/** The grounds in an order in which neighbours differ. */
export const groundOf = (turn: number): Ground => (['meadow', 'autumn', 'snow', 'dusk', 'beach'] as const)[turn % 5];

/** From the top of the screen; a tall one shows more sky. */
const horizonOf = (height: number) => 262 + 0.36 * (height - 1334);

/**
 * Later parts cover earlier ones, so the order of the pushes is the order of depth. Coordinates
 * start at the top left, with y growing downwards.
 */
function paint(ground: Ground, seed: number, width: number, height: number): string {
  const { sky, tree } = countries[ground];
  const { home, small } = sights[ground];
  const colours = grounds[ground];
  // A height of 1334 puts the horizon at 262, one of 1634 at 370.
  const horizon = horizonOf(height);
  const luck = chance(seed);
  // Odd seeds mirror the placing: at a width of 750, a share of 0.17 lies at 127.5 or, mirrored,
  // at 622.5.
  const across = (share: number) => width * (seed % 2 ? 1 - share : share);
  // The wave runs from a tenth of the width outside one edge to a tenth outside the other, so no
  // end shows; the path then closes below the screen's bottom. A negative swing turns crests into
  // troughs.
  const hill = (y: number, swing: number, fill: string) => {
    const points = [-0.1, 0.2, 0.5, 0.8, 1.1].map((x, i) => [x * width, y + swing * Math.sin(2.2 * i + seed)] as const);
    return area(`${curve(points)}V${height}H${-width}z`, fill);
  };
  // The test for hiding measures from the screen's middle, hence the halves taken off. With a size
  // of 116 and 58 seen, the tested box moves down by 29 and covers just the lower half.
  const stand = (raw: string, x: number, y: number, size: number, seen = size) =>
    isHidden(x - width / 2, y + (size - seen) / 2 - height / 2, size, seen) ? '' : placed(raw, x, y, size);
  const parts = [
    fall('sky', ...sky),
    rect(0, 0, width, horizon + 40, 0, 'url(#sky)'),
    disc(across(0.7), horizon - 120, 50, '#FFF6D8'),
    at(across(0.14), horizon - 150, cloudMarkup, 0.7, 0, faded(ground === 'dusk' ? 0.25 : 0.8)),
    at(across(0.9), horizon - 190, cloudMarkup, 0.55, 0, faded(ground === 'dusk' ? 0.2 : 0.7)),
    hill(horizon - 56, 20, colours.hedgeHi),
    hill(horizon - 24, -12, colours.hedge),
    fall('ground', colours.top, colours.bottom),
    hill(horizon, 5, 'url(#ground)'),
    stand(tree, across(0.04), horizon - 44, 124),
    // A tent without its moon fills the lower half of its picture.
    stand(home, across(0.17), horizon - 36, 116, ground === 'dusk' ? 58 : 116),
    stand(tree, across(0.86), horizon - 28, 92),
    stand(tree, across(0.97), horizon - 46, 132),
  ];
  for (let y = horizon + 110; y < height; y += 190)
    parts.push(oval(width * luck(), y, 220, 56, colours.patch, faded(0.5)));
  // Tufts stand on a loose grid, each shifted by up to 120 across and 60 down so that no rows
  // show.
  for (let y = horizon + 50; y < height - 130; y += 96)
    for (let x = 10; x < width; x += 150) {
      // On snow the first test fails and no number is drawn.
      const isFlower = ground !== 'snow' && luck() < 0.3;
      const tuft = line('M0 0q-2-12-10-16M0 0v-20M0 0q2-12 10-16', colours.tuft, 5);
      parts.push(at(x + 120 * luck(), y + 60 * luck(), isFlower ? flowerMarkup(white) : tuft));
    }
  const front = height - 140 - 0.15 * (height - 1334);
  for (const share of [0.06, 0.17, 0.93]) {
    // Things further from the sides stand a little lower: 0.06 adds 3, 0.17 adds 8.5.
    const [x, y, size] = [across(share), front - 34 + 50 * Math.min(share, 1 - share), 76];
    // The hedge covers its foot.
    const [top, seen] = [y - size / 2, front - y + size / 2];
    // Only the part above the hedge's line is tested: at a share of 0.06 that is 69 of 76.
    if (!isHidden(x - width / 2, top + seen / 2 - height / 2, size, seen)) parts.push(placed(small, x, y, size));
  }
  // The darker layer comes second and 10 lower, which leaves a light rim along the top.
  for (const [lower, fill] of [
    [0, colours.hedgeHi],
    [10, colours.hedge],
  ] as const) {
    // Discs 116 wide at steps of 84 overlap, and every second one sits 12 lower, for a bumpy edge.
    // Running 60 past the width closes the right side.
    for (let x = 0, i = 0; x < width + 60; x += 84, i++)
      parts.push(disc(x, front + 54 + lower + 12 * (i % 2), 58, fill));
    parts.push(rect(0, front + 70, width, height - front, 0, fill));
  }
  return parts.join('');
}

/** Open country under a strip of sky, as the background of a level. */
export const countryside = (ground: Ground, seed: number) =>
  backdrop((width, height) =>
    drawing(
      `countryside ${ground} ${seed % 2} ${width}×${height}`,
      [0, 0, width, height],
      () => paint(ground, seed % 2, width, height),
      0,
    ),
  );

/** A field mown in checks, so that its cells can be counted. */
export function checkedField(ground: Ground, rows: number, columns: number, cell: number): Picture {
  const [width, height] = [columns * cell, rows * cell];
  return asBoard(
    drawing(
      `checked field ${ground} ${rows}×${columns} ${cell}`,
      [0, 0, width, height],
      () => {
        const [light, dark, bank] = sights[ground].field;
        // The bank juts out 14 at the sides and the light ground 6, so 8 of bank stay visible
        // there. The shadow lies 10 lower than the bank and shows only beneath it.
        const parts = [
          rect(-14, -4, width + 28, height + 30, 34, ink, faded(0.14)),
          rect(-14, -14, width + 28, height + 30, 34, bank),
          rect(-6, -6, width + 12, height + 12, 26, light),
        ];
        // Dark cells are those whose row and column add up to an odd number: 1, 3, 5 in row 0,
        // then 0, 2, 4 in row 1. The rest stay light from the layer below.
        for (let row = 0; row < rows; row++)
          for (let column = (row + 1) % 2; column < columns; column += 2)
            parts.push(rect(column * cell + 2, row * cell + 2, cell - 4, cell - 4, 16, dark));
        return parts.join('');
      },
      30,
    ),
  );
}
