/*
 * Builds the bomb scene for LDLevel9GameLogic, whose node names and clickShaDai it has to match.
 * The scissors are listed before the sandbags, so the bags cover them until the layers are
 * cleared. The live and the stopped bomb stand on the same spot with the second hidden, and the
 * rules swap them. The scissors and the note have no button because the rules listen to their
 * touches directly.
 */
import { ink, material, night, tone } from '../../../../art/drawing/palette';
import { area, line, rect } from '../../../../art/drawing/shapes';
import { policeman } from '../../../../art/figures/cast/policeman';
import { component, type Node, node, pictureNode } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { boardFloor, casement, shelf, times, wall } from '../../common/scenes/furniture';
import { person, pictureOf, prop, spot, standing } from '../../common/scenes/setPieces';
import { LDLevel9GameLogic } from '../rules/LDLevel9GameLogic';
import { button, drawn, handle, hidden, note, says, scene, writing } from './parts';

/**
 * Both states share one size and body and differ in the wires: one unbroken curve when live, two
 * loose ends when not. isLive is part of the name too, so the two pictures are told apart.
 */
const bomb = (isLive: boolean) =>
  drawn(`bomb ${isLive}`, 240, 190, () => [
    line(isLive ? 'M80 80C50-20 190-20 160 80' : 'M80 80q-12-50 14-70M160 80q14-44-8-72', tone.sun.lip, 9),
    times(
      3,
      (i) => rect(0, 64 + i * 42, 240, 42, 18, tone.berry.lip) + rect(0, 64 + i * 42, 240, 34, 17, tone.berry.base),
    ),
    [24, 196].map((x) => rect(x, 62, 20, 130, 4, ink)),
    rect(48, 88, 144, 76, 12, material.metal) + rect(56, 96, 128, 60, 8, night),
  ]);
/**
 * The corners reach from x - 4 to x + 140, so at a pitch of 136 neighbours overlap by 8.
 */
const sack = (x: number) => [
  area(
    `M${x + 6} 14l-10-12l18 4q54-12 108 0l18-4l-10 12q12 24 0 48l8 10l-18-4q-52 10-104 0l-18 4l8-10q-12-24 0-48z`,
    material.rope,
    `stroke="${material.ropeLip}" stroke-width="4" stroke-linejoin="round"`,
  ),
  line(`M${x + 28} 22q36-8 72 0`, material.ropeHi, 7),
];
/**
 * Two sacks give 272, the full width of the shadai node.
 */
const sacks = (count: number) => drawn(`sandbags ${count}`, 136 * count, 72, () => times(count, (i) => sack(136 * i)));
const helmet = drawn('helmet', 190, 110, () => [
  area('M12 96C8-28 182-28 178 96z', tone.leaf.lip),
  line('M44 52q10-26 36-32', tone.leaf.hi, 9),
  rect(0, 86, 190, 24, 12, tone.leaf.deep),
]);
/**
 * One path draws both diagonals. At size 145 the pen goes 113 down and right, back up 113 without
 * drawing, then 113 down and left.
 */
const crate = (x: number, y: number, size: number) => [
  rect(x, y, size, size, 8, material.woodLip),
  rect(x + 12, y + 12, size - 24, size - 24, 4, material.woodGrain),
  line(`M${x + 16} ${y + 16}l${size - 32} ${size - 32}m0 ${32 - size}l${32 - size} ${size - 32}`, material.wood, 16),
];

/**
 * Layers are listed from the top down, at heights 56, 0 and -56 with 1, 2 and 2 sacks. clickShaDai
 * takes the children in this order, so reordering them would remove lower bags first.
 */
export const bombScene = (): Node =>
  scene(
    {
      name: 'bomb',
      logic: component(LDLevel9GameLogic, { string_1: '输什么密码都会炸！\n只能剪断电线' }),
      room: () => [
        wall(tone.navy, 760, 'plain'),
        ceiling(tone.navy),
        boardFloor(760),
        shelf(40, 380, 400),
        casement(520, 262, 180, 150, tone.orange),
        crate(440, 630, 145),
        crate(585, 630, 145),
      ],
      cards: [[54]],
    },
    [
      ['toolbox', 'flashlight', 'radio'].map((id, i) => prop(id, 110 + i * 130, 382)),
      standing('zhadan', bomb(true), 590, 630, [writing('00:59', 44, -31, tone.berry.hi)]),
      hidden(standing('zhadanting', bomb(false), 590, 630, [writing('--:--', 44, -31, tone.leaf.hi)])),
      person('ren', policeman, 115, 900, 'jinzhang'),
      standing('toukui', helmet, 118, 722),
      handle('jiandao', prop('scissors', 390, 896, 1.1)),
      button(
        node(
          'shadai',
          { ...spot(390, 815), size: [272, 190] },
          [1, 2, 2].map((count, i) =>
            pictureNode('layer', pictureOf(sacks(count)), { y: 56 - i * 56, x: i === 1 ? 12 : 0 }),
          ),
        ),
        'clickShaDai',
      ),
      says('有炸弹！\n我的工具被埋住了！', 100, 560, 0.1),
      standing('zhitiao', note, 640, 880),
    ],
  );
