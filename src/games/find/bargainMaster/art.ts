/*
 * Draws the pictures of the bargaining game: wares, flaws, patches, stickers and the shop. A
 * ware's icon serves three times: polished for the outside, recoloured in blues beneath a drawn
 * inside for the lens, and small on the shop's shelf. Outside and inside are both laid out on 32 ×
 * 32 and enlarged by the same wareScale, so they coincide where the lens moves across them. Flaws,
 * patches and stickers are drawn around the origin instead, so that their position is their
 * middle.
 */
import adhesiveBandage from '~icons/fluent-emoji-flat/adhesive-bandage?raw';
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import battery from '~icons/fluent-emoji-flat/battery?raw';
import birthdayCake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import bug from '~icons/fluent-emoji-flat/bug?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import cockroach from '~icons/fluent-emoji-flat/cockroach?raw';
import droplet from '~icons/fluent-emoji-flat/droplet?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import fly from '~icons/fluent-emoji-flat/fly?raw';
import gear from '~icons/fluent-emoji-flat/gear?raw';
import hole from '~icons/fluent-emoji-flat/hole?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import lowBattery from '~icons/fluent-emoji-flat/low-battery?raw';
import mantelpieceClock from '~icons/fluent-emoji-flat/mantelpiece-clock?raw';
import melon from '~icons/fluent-emoji-flat/melon?raw';
import microbe from '~icons/fluent-emoji-flat/microbe?raw';
import mouse from '~icons/fluent-emoji-flat/mouse?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import pushpin from '~icons/fluent-emoji-flat/pushpin?raw';
import radio from '~icons/fluent-emoji-flat/radio?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import ship from '~icons/fluent-emoji-flat/ship?raw';
import socks from '~icons/fluent-emoji-flat/socks?raw';
import spiderWeb from '~icons/fluent-emoji-flat/spider-web?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import worm from '~icons/fluent-emoji-flat/worm?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { shaded } from '../../../art/figures/build/colour';
import { roomBackdrop } from '../common/lens/art';
import { boardFloor, pale, rug, shelf, soft, times, wall } from '../common/scenes/furniture';
import { type FlawName, type PartName, type WareName, wareScale } from './wares';

/**
 * Joins what make draws at evenly spaced directions around a circle. A count of 4 gives 0, 90, 180
 * and 270 degrees. The x and y lie on a circle of radius 1, so the caller multiplies them by its
 * own radii, which may differ, as 4.6 and 4.4 do for the teddy's body.
 */
const round = (count: number, make: (x: number, y: number, degrees: number) => string) =>
  times(count, (i) => {
    // Radians for the sine and cosine; make also gets the angle in degrees, which is what SVG
    // rotations use.
    const turn = (2 * Math.PI * i) / count;
    return make(Math.cos(turn), Math.sin(turn), (360 * i) / count);
  }).join('');
/**
 * A toothed wheel: the star gives twelve teeth, and the disc fills the body up to their roots.
 * With r = 5 the teeth reach 5, the body 4 and the hub 1.25. The hub has the dark blue of the
 * clock's and the bus's ground, so it looks like a hole there.
 */
const cog = (x: number, y: number, r: number, fill: string) =>
  at(x, y, area(star(12, r, 0.8 * r), fill) + disc(0, 0, 0.8 * r, fill) + disc(0, 0, 0.25 * r, '#16306F'));
const steel = '#3D6BC4';

/** Each ware's picture, and what the lens shows of its inside, on the same 32 × 32. */
const wares: Record<WareName, readonly [outside: string, inside: () => string]> = {
  melon: [
    melon,
    () =>
      disc(16, 18, 12, tone.leaf.base) +
      disc(16, 18, 11.2, '#F1FFD9') +
      disc(16, 18, 10.4, '#FF7383') +
      [3.5, 7.5]
        .map((r) => round(2 * r, (x, y, turn) => at(16 + r * x, 18 + r * y, oval(0, 0, 0.45, 0.24, ink), 1, turn)))
        .join(''),
  ],
  apple: [
    redApple,
    () =>
      oval(11.5, 18.2, 8.7, 10.6, '#FFE9A8') +
      oval(20.5, 18.2, 8.7, 10.6, '#FFE9A8') +
      oval(16, 18, 3.6, 5, '#F6CF7C') +
      line('M16 9V28', '#E5B95C', 0.3) +
      [14.7, 17.3].map((x) => oval(x, 18, 0.6, 1.2, tone.cocoa.lip)).join(''),
  ],
  cake: [
    birthdayCake,
    () => times(6, (i) => rect(3.6, 10 + i * 3.2, 24.8, 3.3, 0.5, ['#FFF3DC', '#F3B95F', '#FF9FB8'][i % 3])).join(''),
  ],
  teddy: [
    teddyBear,
    () =>
      round(7, (x, y) => disc(16 + 4.2 * x, 10 + 4.2 * y, 2.7, '#9CC3F2')) +
      round(9, (x, y) => disc(16 + 4.6 * x, 22 + 4.4 * y, 2.7, '#9CC3F2')) +
      disc(16, 10, 3.6, '#B7D7FA') +
      disc(16, 22, 4, '#B7D7FA'),
  ],
  radio: [
    radio,
    () =>
      rect(3, 11, 26, 15.4, 1.6, '#1E8F62') +
      line('M13 13h5l2 2h7M14 18h4l2 2h7M13 24h6l2-1.5h6M22 12v2M24 21v4', '#E9D27A', 0.3) +
      [5, 3.6, 1.4].map((r, i) => disc(9, 18.7, r, i % 2 ? '#56688F' : '#2E3D63')).join('') +
      rect(21, 16, 5, 2.6, 0.4, '#24304F'),
  ],
  fish: [
    tropicalFish,
    () =>
      oval(14.5, 18.5, 10.6, 10.6, '#FFB9A8') +
      line(
        `M8 18.5H27${times(5, (i) => `M${13 + i * 2.6} ${10.5 + i * 0.9}q-4 ${8 - i * 0.9} 0 ${16 - i * 1.8}`).join('')}`,
        '#FFF3EA',
        0.6,
      ) +
      area('M9 12.5q-6 6 0 12q1.5-6 0-12z', '#FFF3EA') +
      disc(7.8, 17, 0.7, ink),
  ],
  clock: [
    mantelpieceClock,
    () =>
      disc(16, 13, 10, '#16306F') +
      cog(12.5, 10, 5, '#8F7BD8') +
      cog(20.5, 13, 4.2, steel) +
      cog(14, 18, 3.8, '#4A9BB8') +
      line('M18 17L20 25', '#B9A6F0', 0.5) +
      disc(20, 25, 1.6, '#B9A6F0'),
  ],
  ship: [
    ship,
    () =>
      times(8, (i) => rect(5.5 + (i % 4) * 6.1, 16.5 + 5.6 * Math.floor(i / 4), 5.6, 5, 0.6, '#16306F')).join('') +
      line('M7 26H21v-7h6V7', steel, 0.9) +
      rect(18, 23, 9, 4, 1, '#4A9BB8'),
  ],
  house: [
    house,
    () =>
      area('M16 5L26 15V26.5H6V15z', '#F0C9A0') +
      line(
        times(
          6,
          (i) => `M6 ${15 + i * 2}H26${times(5, (k) => `M${7.5 + k * 4 + (i % 2) * 1.6} ${15 + i * 2}v1.5`).join('')}`,
        ).join(''),
        '#D9A577',
        0.25,
      ) +
      line('M16 5L6 15H26zM16 5V15M11 10l5 5l5-5M6 15V26.5H26V15', material.woodLip, 0.7) +
      line('M8 26v-5h13v-4h4', '#6FA8DC', 0.7),
  ],
  bus: [
    bus,
    () =>
      rect(3, 9.5, 26, 16, 1.6, '#16306F') +
      times(4, (i) => line(`M${9 + i * 5} 17h2.6v-4.5`, '#8F7BD8', 1.1)).join('') +
      line('M3.5 19H28.5M8 23H28', steel, 0.6) +
      rect(3.8, 20, 6, 4.4, 0.8, '#4A9BB8') +
      cog(10, 26, 3.6, steel) +
      cog(24, 26, 3.6, steel),
  ],
};

/**
 * Edge of a ware's picture after scaling. The view box and the scale in big both rest on
 * wareScale; if one changed alone, the ware would be cropped or leave a margin.
 */
const side = 32 * wareScale;
/**
 * Scales from the top left corner, where the 32 × 32 layout has its origin, so the layout fills
 * the view box exactly.
 */
const big = (name: string, inner: () => string) =>
  drawing(`bargainMaster/${name}`, [0, 0, side, side], () => at(0, 0, inner(), wareScale));

/** From outside, everything is polished. */
const gloss: Record<WareName, string> = {
  melon: 'M6.2 17q.4-4.6 4-7.2',
  apple: 'M4.6 17q.2-5.6 4.4-7.6',
  cake: 'M3.6 13.4q0-2.8 2.6-2.8',
  teddy: 'M9.6 8.4q.8-3 3.4-4.2',
  radio: 'M3.4 14.2q0-2.8 2.8-2.8',
  fish: 'M9 11q2.4-2.2 5.6-2.4',
  clock: 'M6 10.6q1-4 4.4-6.2',
  ship: 'M3.6 17.6h6',
  house: 'M5 13.4l6-6',
  bus: 'M15 21.6h5',
};
/**
 * A four-pointed star whose waist is 0.3 of its reach, thin enough to read as a glint.
 */
const sparkle = (x: number, y: number, r: number) => at(x, y, area(star(4, r, 0.3 * r), white));

/**
 * The icon comes first because later shapes paint over earlier ones; the gloss and the glints must
 * lie on top. A size of 32 around (16, 16) fills the layout from edge to edge.
 */
export const warePicture = (name: WareName) =>
  big(name, () =>
    [
      placed(wares[name][0], 16, 16, 32),
      line(gloss[name], white, 0.8, faded(0.6)),
      sparkle(2.4, 7.6, 1.7) + sparkle(4.6, 5.2, 0.9) + sparkle(29.6, 26, 1.5),
    ].join(''),
  );
/**
 * Uses the same icon at the same place and size as the outside, so the outline does not jump at
 * the rim of the lens. The inner parts are painted over it, and the suffix keeps this drawing's
 * name apart from the outside one.
 */
export const insidePicture = (name: WareName) =>
  big(`${name} inside`, () => placed(shaded(wares[name][0], '#1F4AA8', '#6CC4F5'), 16, 16, 32) + wares[name][1]());

/**
 * Written as a whole svg on 32 × 32, because it goes through placed just like the imported icons.
 * One long jagged stroke carries three short branches.
 */
const crack = `<svg viewBox="0 0 32 32">${line('M12 2l6 8l-6 5l8 6l-4 9M18 10l8-2M12 15l-7 3M20 21l7 2', ink, 2.4)}</svg>`;
/**
 * The record type demands a picture for each flaw and part name, so a name added in wares.ts does
 * not compile until it has one here. The worm and the web are recoloured, while the other icons
 * keep their own colours.
 */
const small: Record<FlawName | PartName, string> = {
  worm: shaded(worm, '#5A1230', '#E0527A'),
  spiderWeb: shaded(spiderWeb, ink, ink),
  bug,
  microbe,
  hole,
  crack,
  fly,
  cockroach,
  mouse,
  pushpin,
  socks,
  adhesiveBandage,
  lowBattery,
  droplet,
  fire,
  rock,
  mushroom,
  redHeart,
  battery,
  gear,
  lightBulb,
  anchor,
};
/**
 * The view box runs from -38 to 38 both ways, so a flaw's coordinates are those of its middle.
 */
export const flawPicture = (name: FlawName | PartName) =>
  drawing(`bargainMaster/${name}`, [-38, -38, 76, 76], () => placed(small[name], 0, 0, 76));

/** One of the patches under which a flaw was hidden. */
export const patch = (layer: number) =>
  drawing(`bargainMaster/patch ${layer}`, [-44, -44, 88, 88], () => {
    // Layers alternate, 0 grape, 1 orange, 2 grape, so that two patches lying on each other can be
    // told apart.
    const { base, lip } = layer % 2 ? tone.orange : tone.grape;
    // Four stitches to a side, each 6 long and 16 apart, 32 from the middle. They start at -27,
    // -11, 5 and 21, so the last ends at 27 and the row is symmetrical.
    const stitches = times(
      4,
      (i) => `M${-27 + i * 16} -32h6M${-27 + i * 16} 32h6M-32 ${-27 + i * 16}v6M32 ${-27 + i * 16}v6`,
    );
    // The lower rectangle reaches down to 44 and the upper one to 40, which leaves a lip of 4
    // showing at the bottom edge.
    return rect(-42, -40, 84, 84, 12, lip) + rect(-42, -42, 84, 82, 12, base) + line(stitches.join(''), white, 3);
  });

/**
 * From back to front: a faint shadow set 5 lower, the coloured disc, and a white field that leaves
 * a ring 7 wide. level.ts puts a flaw on it at 0.84 of its size, about 64 across a field of 86.
 */
export const stickerGround = drawing('bargainMaster/sticker', [-50, -50, 100, 100], () =>
  [disc(0, 5, 50, ink, faded(0.2)), disc(0, 0, 50, tone.berry.base), disc(0, 0, 43, white)].join(''),
);

/** The shop, with more of the same ware on its shelf and the table on which one is shown. */
export const shop = (name: WareName, paint: ToneName, accent: ToneName) =>
  roomBackdrop(`bargainMaster/shop ${name}`, () => {
    // The awning and the tablecloth share this softened colour, so one accent tone changes both.
    const cloth = soft(tone[accent]);
    // The order is the painting order, from the wall to the shadow on the table, and moving an
    // entry changes what covers it. The scallops of the cloth fit its front: twelve discs of
    // radius 30, 60.2 apart from x = 44, span 14 to about 736, the same as the 722 wide rectangle.
    // Their darker copies lie 8 lower and show as a hem.
    return [
      wall(tone[paint], 420, 'stripes'),
      boardFloor(420),
      times(14, (i) => area(`M${-115 + i * 70} -400h70V70a35 28 0 0 1-70 0z`, i % 2 ? white : cloth.base)),
      shelf(300, 196, 420),
      times(4, (i) => placed(wares[name][0], 360 + i * 100, 160, 84)),
      line('M690 470V372M660 372h60', material.woodLip, 9),
      oval(690, 470, 30, 8, material.woodLip),
      rug(375, 1270, 400, 110, tone[paint]),
      oval(375, 720, 350, 330, white, faded(0.3)),
      [70, 650].map((x) => rect(x, 1100, 30, 190, 10, material.woodLip)),
      area('M70 1000H680L736 1078H14z', pale(cloth.hi, 0.4)),
      times(12, (i) => disc(44 + i * 60.2, 1180, 30, cloth.lip)),
      rect(14, 1074, 722, 108, 8, cloth.base),
      times(12, (i) => disc(44 + i * 60.2, 1172, 30, cloth.base)),
      oval(375, 1054, 230, 16, ink, faded(0.16)),
    ];
  });
