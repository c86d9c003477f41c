/*
 * Checks the rules of the card endgame in tables first, then plays turns in the real level with
 * simulated touches. Cards are written as text and turned into values by valuesOf, the helper that
 * also reads the tips. The cards that have to be beaten lie in EMGameData.lastPoker, shared state
 * which the table of the computer's answers sets by hand and the played turns read back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import bundle from './bundle';
import { EMAiLogic } from './EMAiLogic';
import { EMEventDef, EMGameData, EMPokerCombinationType } from './EMDef';
import { EMOptionBtns } from './EMOptionBtns';
import { EMPokerLogic } from './EMPokerLogic';
import { EMPokerUtil } from './EMPokerUtil';
import { endgameLevel } from './level';
import { endgameWords, valuesOf } from './words';

// judgeCardType logs the name of each valid hand.
beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => {}));

// A row without a key compares the name alone, since an empty key cuts both sides down to ''. In
// 9998885554 the threes 999888 form the body, which leaves 5554 as wings: enough cards for two
// pairs, but the 4 has no partner.
test.each([
  ['10JQKA', '顺子', 'A'],
  ['JQKA2', '无效手牌'],
  ['7777', '炸弹', '7'],
  ['77775', '无效手牌'],
  ['333K', '三带一', '3'],
  ['333KK', '三带二', '3'],
  ['333KQ', '无效手牌'],
  ['999955', '四带二', '9'],
  ['99995544', '无效手牌'],
  ['665544', '连对', '6'],
  ['22AAKK', '无效手牌'],
  ['999888777', '飞机', '9'],
  ['99988854', '飞机带翅膀', '9'],
  ['9998885544', '飞机带翅膀', '9'],
  ['999888王炸', '无效手牌'],
  ['9998885554', '无效手牌'],
  ['AAA666555444', '飞机带翅膀', 'A'],
])('%s is %s', (cards, name, key = '') => {
  const { type, max } = EMPokerUtil.judgeCardType(valuesOf(cards));
  expect([EMPokerCombinationType[type], key && max]).toEqual([name, key && valuesOf(key)[0]]);
});

test.each([
  ['34567', '456789', true],
  ['22', '3333', true],
  ['4444', '3333', false],
  ['2222', '王炸', true],
  ['王炸', '2222', false],
  ['3334', '55566', false],
  ['', '34', false],
])('on "%s", %s: %s', (last, next, beats) => {
  expect(EMPokerUtil.compareCard(valuesOf(last), valuesOf(next))).toBe(beats);
});

// An empty second column means that the computer leads, an empty third that it passes.
test.each([
  ['K99555', '', 'K'],
  ['A993', '7', 'A'],
  ['99QQQ', '10', 'Q'],
  ['99JJ4444', '88', '4444'],
  ['88王炸', '34567', '王炸'],
  ['8小王', 'QQ', ''],
  ['5555王炸', '9999', ''],
])('with %s the computer answers "%s" by "%s"', (hand, lying, answer) => {
  EMGameData.lastPoker = valuesOf(lying);
  expect(EMAiLogic.aiSelect(valuesOf(hand))).toEqual(valuesOf(answer));
});

test('a swipe selects, and a refused play leaves the turn with the player', () => {
  startedWith(bundle, 'endgameMaster');
  enter(GameTypeDef.EndgameMaster);
  const { selfMgr, node } = stage.root.first(EMOptionBtns)!;
  // Aims left of the centre, at the strip that the next card leaves free.
  const at = (i: number) => ({ x: selfMgr.cards[i].node.x - 55, y: 0 });
  // Runs over 5, 5, 4, 4 and one step back, which lets go of the last 4; 554 is no valid hand.
  touch(selfMgr.node, at(2), at(3), at(4), at(5), at(4));
  expect(selfMgr.getSelectedPokers().map((card) => card.pokerRealValue)).toEqual(valuesOf('554'));
  touch(node);
  stage.run(2);
  expect([selfMgr.cards.length, selfMgr.getSelectedPokers(), selfMgr.canTouch]).toEqual([7, [], true]);
  expect(node.children.some((button) => button.active)).toBe(false);
  // The refusal can be read, and goes with the next touch.
  const { noRuleTip } = EMPokerLogic.inst;
  expect(noRuleTip.opacity).toBeGreaterThan(128);
  touch(selfMgr.cards[0].node);
  stage.run(0.3);
  expect(noRuleTip.opacity).toBe(0);
});

test('who taps twice to play cards that are refused has not passed', () => {
  startedWith(bundle, 'endgameMaster');
  enter(GameTypeDef.EndgameMaster);
  const { selfMgr, node } = stage.root.first(EMOptionBtns)!;
  const playLowest = () => {
    touch(selfMgr.cards.at(-1)!.node);
    touch(node);
  };
  playLowest();
  stage.run(3);
  expect(EMGameData.lastPoker).toEqual(valuesOf('6'));
  playLowest();
  // After 0.1 s the same spot is tapped again, which must not pass the turn; 0.4 s later the same
  // tap is a real pass and takes the turn.
  stage.run(0.1);
  touch(node);
  expect([selfMgr.cards.length, selfMgr.canTouch]).toEqual([6, true]);
  // The refusal can be read, and so can the cards that have to be beaten.
  const { noRuleTip, putPokerParents } = EMPokerLogic.inst;
  const beaten = putPokerParents[0].children[0].worldBox();
  expect(noRuleTip.worldBox().y).toBeGreaterThan(beaten.y + beaten.height);
  stage.run(0.4);
  touch(node);
  expect(selfMgr.canTouch).toBe(false);
});

test('who cannot beat the last cards loses', () => {
  // The 4 that is left beats neither 9 nor 8, so passing lets the computer play its last card.
  const level = () => endgameLevel({ player: '14 13', computer: '19 18' }, 54017);
  const solution = [{ wait: 0.5 }, '3', { wait: EMEventDef.SetOptionBtnsVisible }, '不出'];
  expect(
    tryLevel({ kind: GameTypeDef.EndgameMaster, folder: 'endgameMaster', level, solution, words: endgameWords }).win,
  ).toBe(false);
});
