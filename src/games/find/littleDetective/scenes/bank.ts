/*
 * Builds the bank scene for LDLevel5GameLogic: a cash machine with a sign over it, a notice, a bag
 * and an old man. The code is split over two places, 8 in the first card's text and 316 under the
 * sign's letters. The file, the digits, the cash and the cheerful old man start hidden until the
 * rules show them. The bag and the sign get no button, since the rules listen to them directly.
 */
import briefcase from '~icons/fluent-emoji-flat/briefcase?raw';
import notes from '~icons/fluent-emoji-flat/yen-banknote?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { at, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { oldMan } from '../../../../art/figures/cast/oldMan';
import { component, type Node } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { casement, table, tileFloor, times, wall } from '../../common/scenes/furniture';
import { person, standing } from '../../common/scenes/setPieces';
import { LDLevel5GameLogic } from '../rules/LDLevel5GameLogic';
import { miniPad } from './doors';
import { button, drawn, hidden, note, says, scene, writing } from './parts';

/**
 * The prompt written on it is shifted by -36 because the screen's middle is at 99, while the
 * machine's is at 135.
 */
const machine = drawn('cash machine', 270, 520, () => [
  oval(135, 520, 156, 14, ink, faded(0.14)),
  rect(0, 0, 270, 520, 24, tone.sky.lip),
  rect(0, 0, 270, 504, 24, tone.sky.base),
  rect(18, 168, 234, 230, 14, material.metalHi),
  rect(32, 184, 134, 110, 10, tone.navy.deep),
  miniPad(176, 196),
  rect(46, 334, 178, 24, 12, ink),
  line('M60 440h150M60 466h150', tone.sky.lip, 8),
]);
/**
 * The metal strip under the letters is 210 by 48 and ends 130 down, 10 above the foot. With the
 * sign standing at 446 that is 436, where the scratched piece of the same size stands to cover it.
 */
const sign = drawn('sign', 234, 140, () => [
  rect(0, 0, 234, 140, 16, tone.navy.lip),
  rect(12, 82, 210, 48, 10, material.metal),
  line('M34 118l26-22M50 120l22-18M128 118l26-22M170 120l26-22', material.metalLip, 5),
]);
const scratched = drawn('scratched', 210, 48, () => rect(0, 0, 210, 48, 10, white));
const notice = drawn('notice', 170, 190, () => [
  rect(0, 8, 170, 188, 10, ink, faded(0.14)),
  rect(0, 0, 170, 188, 10, white),
  disc(85, 6, 11, tone.berry.base),
  line('M26 100h118M26 126h118M26 152h70', tone.grey.base, 9),
]);
/**
 * The sheet is painted first, so the briefcase lies in front of it.
 */
const bag = drawn('file bag', 130, 130, () => [
  rect(30, 14, 72, 50, 4, white, 'transform="rotate(-8 60 40)"'),
  placed(briefcase, 65, 72, 134),
]);
const cash = drawn('cash', 170, 150, () =>
  times(3, (i) => at(85, 40 + i * 30, placed(notes, 0, 0, 150), 1, i * 9 - 9)),
);
/**
 * Spaced for three characters: offsets -68, 0 and 68 centre them. ATM and 316 share this spacing,
 * which puts 3 under A, 1 under T and 6 under M; a longer text would run off to the right.
 */
const row = (text: string, size: number, y: number, colour: string) =>
  [...text].map((sign, i) => writing(sign, size, y, colour, (i - 1) * 68));

export const bankScene = (): Node =>
  scene(
    {
      name: 'bank',
      logic: component(LDLevel5GameLogic, {
        string_1: '文件编号：8',
        string_2: '先输文件编号，再输ATM\n（招牌掉漆，请勿擦拭）',
      }),
      room: () => [
        wall(tone.sun, 770, 'plain'),
        ceiling(tone.sun),
        tileFloor(770, tone.teal),
        casement(50, 270, 150, 170, tone.teal),
        table(240, 740, 190, 70, tone.teal),
      ],
      cards: [[76], [44]],
    },
    [
      standing('machine', machine, 590, 810, [writing('请输入\n密码', 32, 20, tone.teal.hi, -36)]),
      standing('atm', sign, 590, 446, row('ATM', 68, 28, white)),
      hidden(standing('shuzi', scratched, 590, 436, row('316', 46, 0, tone.berry.base))),
      button(standing('gaoshi', notice, 340, 450, [writing('告示', 50, 44, tone.berry.base)]), 'clickGaoshi'),
      standing('wenjianbao', bag, 335, 738),
      hidden(button(standing('wenjian', note, 335, 700), 'clickWj')),
      hidden(standing('qian', cash, 590, 770)),
      person('ren', oldMan, 120, 900, 'daiji'),
      hidden(person('ren2', oldMan, 120, 900, 'shengli')),
      says('取款密码是啥？\n包要连拍两下才开。', 100, 596, 0.1),
    ],
  );
