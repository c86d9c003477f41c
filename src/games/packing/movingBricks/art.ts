/*
 * Gathers in looks what the shared packing kit draws for the brick game: bricks, carts with a
 * driver, pallet, stand and marker, the building site behind and the hosts. A kind counts from 1
 * and picks tones and sign for both brick and cart, so the two match. A theme counts from 0 and
 * picks the entry of sites that colours sky, town, fence and soil.
 */
import barrier from '~icons/fluent-emoji-flat/construction?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { cap } from '../../../art/figures/accessories/cap';
import { bear } from '../../../art/figures/cast/bear';
import { builder } from '../../../art/figures/cast/builder';
import { mechanic } from '../../../art/figures/cast/mechanic';
import { kindSign, kindTones } from '../../../art/things/signs';
import { component, Figure, node } from '../../../engine';
import type { PackingLooks } from '../../../kits/packingGrid/PackingDef';
import { band, below, boxPart, litTile, row, sky, standing, wheel } from '../../../kits/packingGrid/scenery';

/** A brick from the front and a little from above, with its kind stamped on it. */
function brick(kind: number) {
  // Kind 0 is BrickType.None, while tones and signs count from 0, so Red, which is 1, takes entry
  // 0.
  const t = kindTones(kind - 1);
  // The base is 7 shorter than the lip beneath it, which leaves a darker strip along the lower
  // edge.
  return drawing(`movingBricks brick ${kind}`, [-41, -37, 82, 74], () =>
    [
      rect(-41, -37, 82, 74, 7, t.lip),
      rect(-41, -37, 82, 67, 7, t.base),
      rect(-41, -37, 82, 22, 7, t.hi),
      ...[-24, 0, 24].map((x) => oval(x, -26, 8, 5, t.lip)),
      at(0, 8, kindSign(kind - 1, 36)),
    ].join(''),
  );
}

/**
 * The number of themes is the length of this list, so a new entry is a new theme.
 */
const sites = [
  { time: 'day', town: '#A9C9EC', fence: tone.sky, soil: '#D9B384' },
  { time: 'dusk', town: '#D98F86', fence: tone.teal, soil: '#D2A071' },
  { time: 'dawn', town: '#D9B6D6', fence: tone.leaf, soil: '#DDC29A' },
  { time: 'night', town: '#4A4596', fence: tone.navy, soil: '#9A8497' },
] as const;

/**
 * Drawn from its foot at 0, 0. The zigzags are sized to fit: five of 38 climb the 190 of the mast,
 * and ten of 38 run the 380 of the jib from -70 to 310.
 */
const crane = [
  line('M-12 0V-190M12 0V-190M-70-170H330M-70-190H310', tone.sun.base, 6),
  line(`M-12 0${'l24-19l-24-19'.repeat(5)}M-70-170${'l19-20l19 20'.repeat(10)}`, tone.sun.lip, 4),
  rect(-74, -168, 40, 28, 4, tone.grey.lip),
  rect(12, -166, 36, 32, 6, tone.orange.base),
].join('');

function scenery(theme: number): string {
  const { time, town, fence, soil } = sites[theme];
  const tower = (x: number, i: number) => {
    // Gives two to five floors, different for neighbours: with theme 0, an i of 0, 1, 2, 3 makes
    // 2, 5, 4, 3.
    const floors = 2 + ((i * 3 + theme) % 4);
    const windows = Array.from({ length: floors }, (_, floor) => `M${x - 22} ${-410 - 34 * floor}h12m20 0h12`);
    // The block is 200 high whatever its floors; its lower end disappears behind the hoarding and
    // the soil, which are painted later.
    return rect(x - 46, -404 - 34 * floors, 92, 200, 6, town) + line(windows.join(''), '#FFF3C9', 12, faded(0.6));
  };
  // Back to front: what comes later covers what comes before. The spots on the soil are scattered
  // by arithmetic on i, not by chance, so they stay put when drawn again.
  return [
    sky(time),
    row(104, tower),
    at(-250, -385, crane),
    band(-392, -300, '#F1F0F5'),
    row(30, (x) => rect(x, -392, 10, 92, 0, tone.grey.base, faded(0.3))),
    band(-396, -384, fence.base),
    below(-304, soil),
    band(-304, -292, ink, faded(0.12)),
    band(-200, -182, tone.sun.base),
    row(44, (x) => area(`M${x}-200h22l-14 18h-22z`, '#3A3F5C')),
    row(61, (x, i) => oval(x, 560 + ((i * 47) % 170), 9 + (i % 4), 6, ink, faded(0.12))),
    standing([barrier, -440, 420, 110], [barrier, 440, 160, 110]),
  ].join('');
}

export const looks: PackingLooks = {
  piece: brick,
  // The seats below stand 84 apart, so bricks 82 wide at scale 1 sit side by side with 2 between
  // them.
  box(kind) {
    const t = kindTones(kind - 1);
    return [
      node('driver', { x: -78, y: -62, scale: 1.35 }, [component(Figure, { data: builder })]),
      boxPart(
        'front',
        `movingBricks cart ${kind}`,
        [-50, -40, 310, 110],
        () =>
          [
            light(t),
            oval(110, 64, 140, 8, ink, faded(0.18)),
            line('M-38 22L10 8M30 30l-10 30', material.woodLip, 11),
            area('M-8-24H252L222 34H16z', lit(t)),
            line('M-8-24H252', t.lip, 12),
            disc(92, 8, 24, t.lip),
            at(92, 8, kindSign(kind - 1, 34)),
          ].join(''),
        { zIndex: 1 },
      ),
      wheel(186, -34, 30, tone.sun.base),
    ];
  },
  seats: [38, 122, 206].map((x) => ({ x, y: 60 })),
  seatScale: 1,
  lane: { x: 130, y: 184, scale: 0.86 },
  // Six slats share the height, each 5 short of a sixth so that the frame shows between them. The
  // frame reaches 16 past either side, outside the size asked for.
  ground: (width, height) =>
    drawing(
      'movingBricks pallet',
      [0, 0, width, height],
      () =>
        [
          rect(-16, -4, width + 32, height + 30, 14, '#434C60'),
          rect(-16, -12, width + 32, height + 28, 14, '#6B7590'),
          ...[0, 1, 2, 3, 4, 5].map((i) => rect(-6, (i * height) / 6, width + 12, height / 6 - 5, 6, '#555E78')),
        ].join(''),
      30,
    ),
  slot: drawing('movingBricks stand', [-46, -46, 92, 92], () =>
    [
      rect(-44, -44, 88, 80, 12, white, faded(0.3)),
      ...[-42, -9, 24].map((x) => rect(x, 26, 18, 18, 3, material.woodLip)),
      rect(-46, 16, 92, 14, 4, material.woodHi),
      rect(-46, 38, 92, 8, 3, material.woodGrain),
    ].join(''),
  ),
  // Slightly larger than the size asked for, by 2 in width and 4 in height.
  marker: (width, height) => litTile(white, white, 10)(width + 2, height + 4),
  scenery,
  themes: sites.length,
  hosts: [bear.with({ wears: [cap] }), mechanic],
};
