/*
 * Plays small made-up levels through real touches and compares the price label and the speech
 * bubble with the expected text. The cases cover sums within and outside the tolerance, a coupon,
 * float errors, the turns of the lines, taking portions back and presses during a flight. Time
 * moves only where the stage is run.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';
import { gameBundle } from '../../../kits/gameBundle';
import { FillMedicineGameLogic } from './FillMedicineGameLogic';
import { fillMedicineLevel } from './level';

function open(prices: number[], need: number, tolerance = 0) {
  const levels = { 11001: { unit: '元', need, tolerance, prices, solution: ['1'] } };
  startedWith(gameBundle({ folder: 'fillMedicine', levels, level: fillMedicineLevel }), 'fillMedicine');
  enter(GameTypeDef.FillMedicine);
  const logic = LevelRoot.inst.levelNode!.first(FillMedicineGameLogic)!;
  // Fixed lines replace those of the patient, so the expected texts do not depend on the cast.
  // This has to come after the level is entered, since the dialog exists only then.
  Object.assign(logic.dialog, { rightContent: 'well', excessContent: ['more 1', 'more 2'], noExcessContent: ['less'] });
  const box = (n: number) => logic.node.find(`kuang1/kuang2/${n}`)!;
  return {
    box,
    pan: logic.node.find('cheng/plateNode')!,
    add(n: number) {
      touch(box(n));
      // Longer than the flight of 0.5, so the portion has landed and the boxes accept touches
      // again.
      stage.run(0.8);
    },
    shown: () => `${logic.priceLabel.text} ${logic.node.first(SpeechBubble)!.label.text}`,
  };
}

test.each([
  { prices: [4, 6], need: 10, tolerance: 0, shown: '10.00元 well' },
  { prices: [4, 5.5], need: 10, tolerance: 0.5, shown: '10.00元 well' },
  { prices: [4, 5.4], need: 10, tolerance: 0.5, shown: '9.40元 less' },
  { prices: [12, -2], need: 10, tolerance: 0, shown: '10.00元 well' },
  { prices: [0.1, 0.2], need: 0.3, tolerance: 0, shown: '0.30元 well' },
])('$prices for $need ± $tolerance', ({ prices, need, tolerance, shown }) => {
  // In the third case 4 and 5.4 make 9.4, which is 0.6 short with only 0.5 allowed. With 5.5 the
  // sum of 9.5 passes and is shown as 10.00.
  const shop = open(prices, need, tolerance);
  shop.add(1);
  shop.add(2);
  expect(shop.shown()).toBe(shown);
});

test.each([
  ['tapped', [{ x: 0, y: 0 }]],
  [
    'dragged off',
    [
      { x: 0, y: 0 },
      { x: 0, y: 400 },
    ],
  ],
])('lines take turns, and any portion of the heap can be taken back: %s', (_, way) => {
  const shop = open([11, 5], 10);
  // The sums are 11, 16 and 21, all above 10, so the third line starts the list of two again.
  const seen = [1, 2, 2].map((n) => {
    shop.add(n);
    return shop.shown();
  });
  expect(seen).toEqual(['11.00元 more 1', '16.00元 more 2', '21.00元 more 1']);
  // The touch goes to the portion's picture, because spread has moved it away from the portion's
  // own origin. Taking the 11 off 21 leaves exactly 10.
  touch(shop.pan.children[0].children[0], ...way);
  stage.run(0.6);
  expect(shop.shown()).toBe('10.00元 well');
});

test('a press that ends outside counts, one during a flight does not', () => {
  const shop = open([4, 3], 10);
  // The stage is not run after this press, so the first portion is still under way when box 2 is
  // touched. The 3 is dropped and the total is 4, not 7.
  touch(shop.box(1), { x: 0, y: 0 }, { x: 0, y: 400 });
  shop.add(2);
  expect(shop.shown()).toBe('4.00元 less');
});
