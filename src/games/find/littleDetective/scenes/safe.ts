/*
 * Draws the pieces of the safe puzzle and lays them out as one scene run by LDLevel1GameLogic. The
 * pictures are set up at the top, and safeScene turns them into named, placed nodes. Both states
 * of the safe and of the raccoon are in the scene from the start, each pair at one spot with the
 * later state hidden, so a switch needs no moving.
 */
import money from '~icons/fluent-emoji-flat/money-bag?raw';
import sunrise from '~icons/fluent-emoji-flat/sunrise-over-mountains?raw';
import basket from '~icons/fluent-emoji-flat/wastebasket?raw';
import { night, tone, white } from '../../../../art/drawing/palette';
import { area, disc, line, rect, star } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { raccoon } from '../../../../art/figures/cast/raccoon';
import { component, type Node, ref } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { boardFloor, shelf, wall } from '../../common/scenes/furniture';
import { person, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel1GameLogic } from '../rules/LDLevel1GameLogic';
import { miniPad } from './doors';
import { button, drawn, hidden, says, scene, writing, zone } from './parts';

/**
 * The darker back reaches down to y 280 and the front only to 266, which leaves a 14-unit strip as
 * the lower edge. Both safe pictures start with it, so the case does not jump when one replaces
 * the other.
 */
const body = () => [rect(0, 10, 240, 270, 24, tone.grey.deep), rect(0, 0, 240, 266, 24, tone.grey.lip)];
const shut = drawn('safe', 240, 280, () => [
  body(),
  rect(20, 20, 200, 226, 14, tone.grey.base),
  miniPad(140, 90),
  disc(80, 132, 44, tone.grey.deep),
]);
const open = drawn('open safe', 240, 280, () => [
  body(),
  rect(20, 20, 200, 226, 14, night),
  placed(money, 120, 160, 170),
]);
const poster = drawn('poster', 220, 220, () => [
  rect(0, 0, 220, 220, 10, tone.sun.lip),
  placed(sunrise, 110, 110, 216),
]);
const bin = drawn('bin', 130, 130, () => placed(basket, 65, 65, 140));
const ball = drawn('paper ball', 88, 88, () => [
  area(star(8, 38, 31), white, `transform="translate(44 44)" stroke="${tone.grey.base}" stroke-width="3"`),
  line('M26 36l18 8l10-16M40 62l8-12l16 4', tone.grey.base, 3),
]);
const mark = drawn('question', 100, 100, () => disc(50, 50, 42, tone.sun.base));

/**
 * The zone 'box' has to follow the safe: with its foot at 820 and a height of 280, the middle is
 * at 680. The piece 'wh' must keep its name, since the logic gets it through ref.
 */
export const safeScene = (): Node =>
  scene(
    {
      name: 'safe',
      logic: component(LDLevel1GameLogic, {
        whNode: ref('wh'),
        string_1: '《问题就是答案》',
        string_2: '别输密码！\n把你的疑问交给保险箱',
      }),
      // Wall and floor meet at 780. The shelf runs from x 40 to 340 at y 380, and the trophy and
      // amphora rest on it at 382.
      room: () => [wall(tone.grape, 780, 'stripes'), ceiling(tone.grape), boardFloor(780), shelf(40, 380, 300)],
      cards: [[60], [48]],
    },
    [
      prop('trophy', 110, 382),
      prop('amphora', 260, 382),
      standing('hiabao', poster, 590, 490),
      standing('bxx1', shut, 590, 820, [writing('?', 64, 8, tone.grey.base, -40)]),
      hidden(standing('bxx2', open, 590, 820)),
      zone('box', 590, 680, 240, 280),
      button(standing('ljt', bin, 370, 850), 'clickLjt'),
      hidden(button(standing('zt', ball, 370, 770), 'clickZt')),
      person('ren', raccoon, 150, 890, 'daiji'),
      hidden(person('xiaotou2', raccoon, 150, 890, 'shengli')),
      says('保险箱的密码是多少', 130, 570),
      standing('wh', mark, 300, 680, [writing('?', 70, 0, white)]),
    ],
  );
