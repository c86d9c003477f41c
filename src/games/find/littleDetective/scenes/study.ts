/*
 * Draws a study with a bookcase, a desk and a locked computer, and sets it up for
 * LDLevel4GameLogic. The desk and the monitor are each made by one function with a flag, so their
 * two states share size and outline. In the scene each pair stands at the same point with the
 * second state hidden, as do the two poses of the student.
 */
import lock from '~icons/fluent-emoji-flat/locked?raw';
import sun from '~icons/fluent-emoji-flat/sunrise-over-mountains?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { faded, line, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { student } from '../../../../art/figures/cast/student';
import { component, type Node } from '../../../../engine';
import { ceiling } from '../../common/scenes/ceiling';
import { boardFloor, casement, openCase, rug, soft, table, times, wall, wooden } from '../../common/scenes/furniture';
import { person, prop, standing } from '../../common/scenes/setPieces';
import { LDLevel4GameLogic } from '../rules/LDLevel4GameLogic';
import { button, drawn, handle, hidden, says, scene } from './parts';

const spines = [tone.sky, tone.leaf, tone.sun, tone.grape, tone.teal, tone.orange];
/**
 * Measured from the bottom up, so books of different heights share a shelf line. The height runs
 * from 70 to 93 and depends on i alone: 0 gives 70, 1 gives 83, 2 gives 72. The same book
 * therefore looks the same on every drawing.
 */
const spine = (x: number, bottom: number, i: number) => {
  const [height, paint] = [70 + ((i * 13) % 24), soft(spines[i % 6])];
  return rect(x, bottom - height, 26, height, 4, paint.base) + rect(x + 4, bottom - height + 14, 18, 7, 2, white);
};
/**
 * The list of book counts needs one entry for each of the four rows. Books are 26 wide at steps of
 * 29, so a row of six ends at 20 + 145 + 26 = 191, inside the 220 of the case. Adding 2 * row
 * keeps the rows from repeating the same colours in the same columns.
 */
const bookcase = drawn('bookcase', 220, 498, () => [
  openCase(0, 498, 220, 4, wooden),
  times(4, (row) => times([6, 3, 5, 6][row], (i) => spine(20 + i * 29, 120 + row * 118, i + 2 * row))),
]);
const book = drawn('book', 64, 96, () => [
  rect(0, 0, 64, 96, 6, tone.berry.lip),
  rect(10, 0, 54, 96, 6, tone.berry.base),
  rect(18, 18, 38, 24, 4, white),
]);
/**
 * Opening moves the drawer front from y 26 to 78 and its grip from 48 to 100, both by 52, and
 * bares the dark inside. The filter drops the false that the closed desk leaves in place of that
 * inside.
 */
const desk = (isOpen: boolean) =>
  drawn(`desk ${isOpen}`, 330, 170, () =>
    [
      table(0, 0, 330, 170),
      rect(30, 20, 270, 74, 8, material.woodLip),
      isOpen && rect(44, 26, 242, 60, 6, tone.cocoa.deep),
      rect(38, isOpen ? 78 : 26, 254, 60, 8, material.woodHi),
      rect(135, isOpen ? 100 : 48, 60, 14, 7, material.woodLip),
    ].filter((part) => part !== false),
  );
const monitor = (isLocked: boolean) =>
  drawn(`monitor ${isLocked}`, 240, 240, () => [
    rect(102, 190, 36, 44, 4, tone.grey.lip) + rect(66, 228, 108, 12, 6, tone.grey.base),
    rect(0, 0, 240, 200, 18, ink),
    rect(12, 12, 216, 176, 10, isLocked ? tone.navy.base : tone.sun.hi),
    isLocked
      ? placed(lock, 120, 66, 76) + line('M100 146l20-16l20 16M100 168l20-16l20 16', white, 6, faded(0.5))
      : placed(sun, 120, 100, 170),
  ]);

/**
 * The desk's foot is at 850 and it is 170 high, so its top lies at 680; the monitor and the clock
 * stand on it at 682. Moving the desk means moving these, the hidden open desk and the hidden key
 * as well.
 */
export const studyScene = (): Node =>
  scene(
    {
      name: 'study',
      logic: component(LDLevel4GameLogic, {
        string_1: '第404页：\n答案不在键盘上',
        string_2: '06:30\n新的一天，天天向上！',
      }),
      room: () => [
        wall(tone.sky, 770, 'dots'),
        ceiling(tone.sky),
        boardFloor(770),
        rug(430, 880, 290, 56, tone.grape),
        casement(300, 262, 170, 140, tone.grape),
      ],
      cards: [[56], [50]],
    },
    [
      standing('shujia', bookcase, 134, 800),
      button(handle('book', standing('cover', book, 186, 540), 92), 'clickBook'),
      button(standing('zhuozi1', desk(false), 415, 850), 'clickZhuozi'),
      hidden(standing('zhuozi2', desk(true), 415, 850)),
      standing('xianshiqi1', monitor(true), 376, 682),
      hidden(standing('xianshiqi2', monitor(false), 376, 682)),
      button(handle('nz', prop('alarm-clock', 535, 682, 0.95), 88), 'clickNz'),
      person('ren', student, 655, 905, 'daiji', 1.9),
      hidden(person('ren2', student, 655, 905, 'shengli', 1.9)),
      says('新电脑\n怎么解锁？', 640, 570, 0.9),
      hidden(handle('key', prop('key', 415, 768, 0.85))),
    ],
  );
