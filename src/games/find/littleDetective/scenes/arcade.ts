/*
 * Draws an arcade machine and the things around it, and builds the scene its logic component runs
 * in. The pictures are declared at the top and placed by arcadeScene, which gives the nodes the
 * names and click methods that tie them to the rules. Some things are put down in two forms with
 * the second hidden: time1 lies on time, and renkaixin on renku. Later entries lie over earlier
 * ones, which is how the lid covers the coin.
 */
import invader from '~icons/fluent-emoji-flat/alien-monster?raw';
import coin from '~icons/fluent-emoji-flat/coin?raw';
import { ink, material, night, tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { child } from '../../../../art/figures/cast/child';
import { balloon } from '../../../../art/things/goods';
import { component, type Node, node, pictureNode } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { bunting, shelf, table, tileFloor, wall } from '../../common/scenes/furniture';
import { person, prop, spot, standing } from '../../common/scenes/setPieces';
import { LDLevel10GameLogic } from '../rules/LDLevel10GameLogic';
import { button, drawn, hidden, note, says, scene, writing, zone } from './parts';

/**
 * Coordinates run from the drawing's top left corner. The screen ends 286 down, 304 above the
 * foot; with the machine standing at 860 that is 556, where youxi is placed to fill it with a
 * picture of the same 222 by 170.
 */
const machine = drawn('arcade', 290, 590, () => [
  oval(145, 590, 166, 14, ink, faded(0.16)),
  rect(14, 60, 262, 530, 16, tone.grape.lip),
  rect(0, 0, 290, 100, 22, tone.grape.base) + rect(20, 16, 250, 68, 14, night),
  rect(34, 116, 222, 170, 16, night) + line('M56 176l44-40M60 204l72-68', white, 7, faded(0.15)),
  area('M14 304h262l20 56H-6z', tone.grape.hi) + rect(-6, 356, 302, 22, 8, tone.grape.base),
  line('M74 338v-38', ink, 8) + disc(74, 296, 17, tone.berry.base),
  [tone.sun, tone.leaf, tone.sky].map((paint, i) => oval(156 + i * 42, 334, 16, 11, paint.base)),
  rect(70, 392, 150, 72, 12, tone.sun.base) + rect(92, 404, 12, 48, 6, ink),
  rect(90, 484, 110, 88, 12, night),
]);
/**
 * Made to cover the dark opening at the machine's foot: centred on 578 it spans 516 to 640, and
 * the opening 523 to 633. The nested maps put a rivet in the four corners.
 */
const cover = drawn('cover', 124, 100, () => [
  rect(0, 0, 124, 100, 12, material.metal),
  line('M32 32h60M32 50h60M32 68h60', material.metalLip, 7),
  [12, 112].map((x) => [12, 88].map((y) => disc(x, y, 4, material.metalLip))),
]);
const money = drawn('coin', 96, 96, () => placed(coin, 48, 48, 80));
const game = drawn('game', 222, 170, () => [rect(0, 0, 222, 170, 16, tone.sky.hi), placed(invader, 111, 85, 130)]);
/**
 * Kind, x and y. The tilt is -x / 5, so a balloon at -50 turns by 10 and one at 50 by -10.
 */
const balloons = [
  [0, -50, 50],
  [2, 50, 56],
  [5, -46, -30],
  [3, 46, -26],
];

/**
 * The yingbingBox zone has no picture: it is a 170 by 110 area laid over the yellow panel on the
 * machine, a little larger than the 150 by 72 drawn there.
 */
export const arcadeScene = (): Node =>
  scene(
    {
      name: 'arcade',
      logic: component(LDLevel10GameLogic, { string_1: '硬币藏在盖子后面\n投币以后，看看机顶' }),
      room: () => [
        wall(tone.pink, 770, 'dots'),
        ceiling(tone.grape),
        bunting(236, [tone.sun, tone.sky, tone.berry, tone.leaf]),
        tileFloor(770, tone.grape),
        table(240, 802, 170, 80, tone.sky),
        line('M325 470q-14 160 0 320', white, 4),
        shelf(30, 420, 160),
      ],
      cards: [[50]],
    },
    [
      prop('teddy-bear', 110, 422),
      standing('machine', machine, 578, 860, [writing('投币', 36, -133, tone.sun.deep, 18)]),
      node('time', spot(578, 320), [writing('请投币', 46, 0, tone.sun.hi)]),
      hidden(node('time1', spot(578, 320), [writing('4608', 62, 0, tone.leaf.hi)])),
      hidden(standing('youxi', game, 578, 556)),
      zone('yingbingBox', 578, 690, 170, 110),
      button(
        node(
          'quqiuNode',
          { ...spot(325, 390), size: [210, 240] },
          balloons.map(([kind, x, y]) => pictureNode('balloon', balloon(kind, false, 104), { x, y, angle: -x / 5 })),
        ),
        'clickQiQiu',
      ),
      hidden(button(standing('zhitiao', note, 325, 440), 'clickZhiTiao')),
      person('renku', child, 120, 900, 'shibai'),
      hidden(person('renkaixin', child, 120, 900, 'shengli')),
      says('呜呜，\n我想玩游戏！', 80, 630, 0.1),
      standing('yingbi', money, 578, 846),
      button(standing('gaizi', cover, 578, 848), 'clickGaiZi'),
    ],
  );
