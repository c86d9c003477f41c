/*
 * Plays the game through real touches on a small stage whose tiles are set by hand, then compares
 * the board as text. In that text a digit is a tile's number, "|" parts the cabinets and "x" is a
 * cabinet that takes no touch. The tiles that move stand at the end of a cabinet's text.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { Label, prefab, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import bundle from './bundle';
import { kongStage } from './level';
import { quickWin } from './model';
import { SaveGSKHLogic } from './SaveGSKHLogic';

/**
 * All tiles are of the first suit: "21" becomes [12, 11].
 */
const ids = (text: string) => [...text].map((n) => 10 + Number(n));

/** Three cabinets as given, and a fourth that opens for a video. "x" is a closed one. */
function table(cabinets: string, ...queue: string[]) {
  const told = startedWith(bundle, 'GSKH', 'bundleGSKH');
  enter(GameTypeDef.GSKH);
  const root = stage.root.first(SaveGSKHLogic)!;
  root.levelNode!.destroy();
  // Stage number 2 leaves out the first-move guide, which belongs to stage 1 alone.
  root.addStage(prefab('stage', () => kongStage({ rows: ['##.v'], waiting: 1, kinds: [2], seconds: 60, arch: 0 }, 2)));
  stage.run(0.1);
  const logic = root.levelLogic!;
  // The tiles that were dealt are overwritten. Three texts fill cabinets 0 to 2, so the video
  // cabinet at index 3 stays as it was built.
  for (const [i, text] of cabinets.split('|').entries()) logic.cabList[i].idList = ids(text);
  logic.queue = queue.map(ids);
  const tap = (...cabs: number[]) => {
    for (const i of cabs) {
      touch(logic.cabList[i].node);
      // Long enough for a move to land and a kong to clear before the next touch.
      stage.run(1.8);
    }
  };
  const board = () =>
    logic.cabList.map((cab) => (cab.isTouch ? cab.idList.map((id) => id % 10).join('') : 'x')).join('|');
  return { root, logic, told, tap, board };
}

// In the first case three 1s are picked up from 2111, but 221 has room for one, so 211 and 2211
// remain. In the video cases the first tap on 3 opens it and the second brings the tile, because
// the selection outlives the opening.
test.each([
  ['only as many as fit move', '2111|221|2', [], [0, 1], '211|2211|2|x'],
  ['another kind refuses', '21|12|', [], [0, 1, 2], '21|12||x'],
  ['a kong closes its cabinet', '21|111|222', [], [0, 1], '2|x|222|x'],
  ['a kong brings the next group', '21|111|', ['2332'], [0, 1], '2|2332||x'],
  ['a video cabinet opens, and the selection stays', '21|1|', [], [0, 3, 3], '2|1||1'],
  ['an emptied video cabinet locks again', '21|1|', [], [0, 3, 3, 3, 1], '2|11||x'],
])('%s', (_, cabinets, queue, taps, after) => {
  const { tap, board } = table(cabinets, ...queue);
  tap(...taps);
  expect(board()).toBe(after);
});

// The advice depends on the rest of the board: an empty cabinet is mentioned only if there is one.
// In the second case the third cabinet holds a tile and the fourth is closed, so none is free.
test.each([
  ['another kind', '21|12|', '接在一样的牌上，或放进空柜'],
  ['another kind, with no empty cabinet', '21|12|2', '只能接在一样的牌上'],
  ['its own kind in a full cabinet', '21|2111|', '这柜放满了'],
])('a run on %s is told why not, until the next touch that is no second half of a double tap', (_, cabinets, word) => {
  const { logic } = table(cabinets);
  const said = () => logic.node.child('remark')?.first(Label)?.text;
  const tap = (cab: number, seconds = 0.4) => {
    touch(logic.cabList[cab].node);
    stage.run(seconds);
  };
  tap(0);
  // Two touches 0.1 seconds apart count as a double tap, and the second must not wipe the message.
  // The later touch on cabinet 0 does.
  tap(1, 0.1);
  tap(1);
  expect([said(), !!LevelRoot.inst.root.child('notYet')]).toEqual([word, false]);
  tap(0);
  expect(said()).toBeUndefined();
});

test('cabinets that can bring no four together any more say so', () => {
  // The ends are 1, 2 and 3 and no open cabinet is empty, so no run has anywhere to go.
  const { logic, tap } = table('2211|3322|13');
  const word = () => logic.node.child('remark')?.first(Label)?.text;
  tap(2);
  touch(logic.cabList[0].node);
  stage.run(1);
  expect(word()).toBe('凑不出杠了，打开临时柜吧');
});

test('undo opens a video cabinet that gets tiles back, and spares one just paid for', () => {
  const { root, told, tap, board } = table('21|1|');
  // The 1 moves to cabinet 2, then cabinet 3 is opened. Undo takes back the move but leaves
  // cabinet 3 open, as it had no part in it.
  tap(0, 2, 3);
  root.onClickBack();
  expect(board()).toBe('21|1||');
  // The 1 goes into cabinet 3 and on to cabinet 1, which locks cabinet 3 again. The first undo has
  // to reopen it to put the tile back, the second empties and locks it, and the third finds
  // nothing to undo.
  tap(0, 3, 3, 1);
  root.onClickBack();
  expect(board()).toBe('2|1||1');
  root.onClickBack();
  root.onClickBack();
  expect([board(), told.at(-1)]).toEqual(['21|1||x', '不可撤回']);
});

// The four 1s lie in cabinets 0 and 1. With a queue the new group fills the gaps in order: 1212
// loses its first and third tile and becomes 3242, and cabinet 1 gets 5 and 6.
test.each([
  [[], '22|x|2|x'],
  [['3456'], '3242|56|2|x'],
])('the removal takes buried tiles too; with the queue %j', (queue, after) => {
  const { root, board } = table('1212|11|2', ...queue);
  root.onClickRemove();
  stage.run(1);
  expect(board()).toBe(after);
});

test('a shuffle waits for a move, and keeps every tile', () => {
  const { root, logic, tap, board } = table('123|31|2');
  tap(0);
  touch(logic.cabList[2].node);
  root.onClickShuffle();
  stage.run(2);
  // Six tiles over three open cabinets follow shuffledPlaces: one each into 2, 1 and 0, then three
  // more into 2, which makes 1, 1 and 4.
  expect(board()).toMatch(/^\d\|\d\|\d{4}\|x$/);
  expect([...board().replace(/\D/g, '')].sort().join('')).toBe('112233');
});

test('whoever empties the cabinet that is lent does without it from then on', () => {
  const cabinets = ['122', '1212', '1'].map(ids);
  const lent = [-1, 2].map((cabinet) => !!quickWin(cabinets, [], (i) => i === cabinet));
  expect(lent).toEqual([true, false]);
});

test('a last move that is in the air when the time runs out wins, and no revive is offered', () => {
  const { root, logic, tap } = table('1|111|');
  tap(0);
  // A bare touch without running the stage keeps the move in flight while the clock is set almost
  // to zero.
  touch(logic.cabList[1].node);
  logic.countDown.timeCount = 0.05;
  stage.run(6);
  expect(UIWind.get(UIDef.Urls.UI.GameReviveUI)?.isShowing).toBeFalsy();
  expect(root.levelLogic?.isGameOver).toBe(false);
});

// The counterpart to the case above: no move is under way, so the end of the time counts.
test('when the time is out a revive is offered', () => {
  const { logic } = table('12|21|');
  logic.countDown.timeCount = 0.1;
  stage.run(5);
  expect(UIWind.get(UIDef.Urls.UI.GameReviveUI)?.isShowing).toBe(true);
});
