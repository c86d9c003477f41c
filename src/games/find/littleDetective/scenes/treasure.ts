/*
 * Draws a treasure chest whose gems are to be counted by colour, and the vault around it, for
 * LDLevel8GameLogic. The rows of letters decide which gems the closed chest shows, and the second
 * card gives the order in which the colours are read. The closed and the open chest share one
 * trunk and one position, with the open one hidden at first.
 */
import crown from '~icons/fluent-emoji-flat/crown?raw';
import glasses from '~icons/fluent-emoji-flat/glasses?raw';
import worldMap from '~icons/fluent-emoji-flat/world-map?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, faded, line, oval, rect, star } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { detective } from '../../../../art/figures/cast/detective';
import { component, type Node } from '../../../../engine';
import { band, shelf, times } from '../../common/scenes/furniture';
import { person, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel8GameLogic } from '../rules/LDLevel8GameLogic';
import { button, drawn, hidden, note, says, scene } from './parts';

/** By their first letters: 7 red, 9 blue, 4 green, 6 yellow; the gaps are the lock's. */
const gemRows = ['brybgrb', 'ybr rby', 'rgb ygb', 'byrgbry'];
/**
 * Each gem is drawn around the origin, so that the chest can move it to its cell with at. Every
 * letter used in gemRows needs an entry here, or the call in the chest drawing throws.
 */
const gemShapes: Record<string, () => string> = {
  r: () => area('M0 19C-34-4-14-28 0-10C14-28 34-4 0 19z', tone.berry.base),
  b: () => area('M0-21L19 0L0 21L-19 0z', tone.sky.base),
  g: () => rect(-16, -16, 32, 32, 7, tone.leaf.base),
  y: () => area(star(5, 22, 11), tone.sun.base),
};
const trunk = () => [
  oval(220, 320, 236, 16, ink, faded(0.18)),
  rect(0, 70, 440, 250, 20, material.woodLip),
  [0, 410].map((x) => rect(x, 70, 30, 250, 10, tone.sun.lip)),
];
/**
 * Cells are 52 apart, starting at 64 across and 124 down. The blanks in the two middle rows are in
 * column 3, at x 64 + 156 = 220, which is the middle of the lock plate. They have to stay in the
 * strings: without them the gems to their right would slide one cell left, under the lock.
 */
const shut = drawn('chest', 440, 320, () => [
  trunk(),
  area('M0 84Q0 0 80 0h280q80 0 80 84z', material.wood),
  [70, 340].map((x) => rect(x, 0, 30, 80, 0, tone.sun.base)),
  rect(-4, 68, 448, 20, 8, tone.sun.base),
  rect(34, 96, 372, 212, 12, tone.cocoa.deep),
  gemRows.map((row, y) =>
    [...row].map((kind, x) =>
      kind === ' ' ? '' : at(64 + x * 52, 124 + y * 52, gemShapes[kind]() + disc(-5, -5, 4, white, faded(0.8))),
    ),
  ),
  rect(198, 160, 44, 84, 14, material.metal) + disc(220, 192, 9, ink) + rect(216, 194, 8, 26, 3, ink),
]);
/**
 * The trunk is drawn after the coins and the crown, so it covers whatever of them lies below y 70
 * and they seem to sit inside. The coins step through three heights, 70, 56 and 42, and alternate
 * between two yellows.
 */
const open = drawn('open chest', 440, 320, () => [
  rect(14, -20, 412, 110, 30, tone.cocoa.deep),
  times(16, (i) => disc(50 + i * 23, 70 - (i % 3) * 14, 26, i % 2 ? tone.sun.base : tone.sun.hi)),
  placed(crown, 220, 30, 120),
  trunk(),
  rect(-4, 68, 448, 20, 8, tone.sun.base),
]);
const map = drawn('map', 190, 170, () => [placed(worldMap, 95, 85, 196), disc(95, 8, 9, tone.berry.base)]);
const spectacles = drawn('glasses', 124, 90, () => placed(glasses, 62, 58, 124));
const stick = drawn(
  'stick',
  96,
  240,
  () => line('M62 232L50 44q0-32-24-32t-20 30', tone.cocoa.deep, 17) + line('M60 220L48 44', tone.cocoa.hi, 5),
);

/**
 * Stone blocks are laid from the floor up, with odd rows shifted by 90, half a step. A block of
 * 172 by 76 in a cell of 180 by 84 leaves 8 units of the band behind as the joint. Every fifth
 * block of a row is darker. The floor specks are scattered by multiplication and remainder rather
 * than by chance, so the room looks the same each time.
 */
const vault = () => [
  band(-500, 770, '#D9B98C'),
  times(15, (row) =>
    times(9, (i) =>
      rect(-440 + i * 180 + (row % 2) * 90, 686 - row * 84, 172, 76, 12, (i + row * 2) % 5 ? '#F0D7AE' : '#E8C999'),
    ),
  ),
  band(770, 1900, '#FFF0C8') + band(770, 782, ink, faded(0.1)),
  times(40, (i) => disc(-100 + ((i * 277) % 950), 800 + ((i * 173) % 720), 5, '#EFD39C')),
  shelf(490, 400, 230),
];

/**
 * The card lists red, blue, green, yellow, which turns the gem counts into 7, 9, 4, 6. A change to
 * gemRows or to this order changes the answer. The snake is named 'she' and lies over the note at
 * almost the same point.
 */
export const treasureScene = (): Node =>
  scene(
    {
      name: 'treasure',
      logic: component(LDLevel8GameLogic, { string_1: '数一数宝箱上的宝石\n顺序写在地图上' }),
      room: vault,
      cards: [
        [52, '地图上的字太小了\n根本看不清……'],
        [
          76,
          `[size=44]密码的顺序[/size]\n[color=${tone.berry.lip}]红[/color] [color=${tone.sky.lip}]蓝[/color] [color=${tone.leaf.lip}]绿[/color] [color=${tone.sun.lip}]黄[/color]`,
        ],
        [50],
      ],
    },
    [
      prop('candle', 680, 402),
      button(standing('map', map, 350, 410), 'clickMap'),
      standing('baoxiang', shut, 506, 820),
      hidden(standing('baoxiangkai', open, 506, 820)),
      button(standing('zhituan', note, 520, 905), 'clickZhiTuan'),
      button(prop('snake', 520, 910, 2.6, 'she'), 'clickShe'),
      person('ren', detective, 105, 900, 'jinzhang', 2),
      hidden(person('ren2', detective, 105, 900, 'shengli', 2)),
      says('手杖和眼镜\n都用得上！', 90, 600, 0.1),
      standing('zhang', stick, 232, 860),
      standing('yanjing', spectacles, 565, 402),
    ],
  );
