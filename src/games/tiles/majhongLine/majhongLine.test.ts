/*
 * Tests the game from the bare path search up to whole stages played by touches. table() enters a
 * real level and returns its logic; most tests then overwrite dealt kinds with fixed ones and let
 * stage.run pass the time that lines, refusals and shuffles take. As taps change nothing while a
 * pair is handled, the length of a run decides which state is seen.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { MahjongTypeArr } from '../common/mahjong/MahjongLineUtil';
import bundle from './bundle';
import { areInStep, freeTiles, lineAToB } from './links';
import { MahjongLineRootLogic } from './MahjongLineRootLogic';
import { MLMapLogic } from './MLMapLogic';
import { findPath, type GridCell } from './paths';

// In a picture spaces part the lines, # is in the way and a dot is free; the expected cells are
// line and column. In '... a#b ...' the straight way is blocked and no single corner helps, so the
// search steps up from 10 to 00, turns there, and turns again at 02 to come down on 12.
test.each([
  ['neighbours', 'ab', true, '00 01'],
  ['the corner on the first line comes first', 'a. .b', true, '00 01 11'],
  ['the other corner', 'a# .b', true, '00 10 11'],
  ['upwards before downwards', '... a#b ...', true, '10 00 01 02 12'],
  ['no second turn between layers', '... a#b', false, undefined],
  ['never outside the grid', 'a#b', true, undefined],
  ['no third turn', 'a#b. .##. ....', true, undefined],
])('paths: %s', (_, picture, mayTurnTwice, expected) => {
  const lines = picture.split(' ');
  const cellOf = (sign: string): GridCell => {
    const line = lines.findIndex((one) => one.includes(sign));
    return [line, lines[line].indexOf(sign)];
  };
  // A cell outside the picture reads as undefined, not as a dot, so it is not free.
  const path = findPath(cellOf('a'), cellOf('b'), ([line, column]) => lines[line]?.[column] === '.', mayTurnTwice);
  expect(path?.map((cell) => cell.join('')).join(' ')).toBe(expected);
});

function table(level = 1) {
  const told = startedWith(bundle, 'MajhongLine', 'bundleMajhongLine');
  enter(GameTypeDef.MajhongLine, level);
  const root = stage.root.first(MahjongLineRootLogic)!;
  const logic = root.levelLogic!;
  // Gives the first tiles of the list these kinds and taps each in turn. It relies on the first
  // two being free and within reach of each other.
  const link = (...ids: string[]) => {
    for (const [i, id] of ids.entries()) {
      logic.crushCptList[i].init(id);
      touch(logic.crushCptList[i].node);
    }
  };
  return { told, root, logic, link };
}

// Three and seven make ten, but only within one suit; two and seven make nine. Winds have to be
// equal.
test.each([
  ['tiao_3', 'tiao_7', 14],
  ['tong_3', 'tiao_7', 16],
  ['wan_2', 'wan_7', 16],
  ['dong', 'dong', 14],
  ['dong', 'xi', 16],
])('%s and %s leave %i tiles', (a, b, left) => {
  // A link is over 0.4 seconds after its line is drawn and a refusal after 0.3, so one second is
  // enough for both.
  const { logic, link } = table();
  link(a, b);
  stage.run(1);
  expect([logic.tilesLeft.length, logic.lastClickItem, logic.isAtRest]).toEqual([left, undefined, true]);
});

test.each([
  ['dong', 1],
  ['tiao_7', 2],
  ['xi', 0],
])('a chosen tile shows its partner, or itself where it has none: %s', (id, expected) => {
  // Three tiles stay: bei, dong and tiao_3. link then turns the first into the given kind and
  // chooses it, so only the other two can be its partner.
  const { logic, link } = table();
  for (const tile of logic.crushCptList.slice(3)) tile.hideNode();
  for (const [i, other] of ['bei', 'dong', 'tiao_3'].entries()) logic.crushCptList[i].init(other);
  link(id);
  expect(logic.crushCptList.indexOf(logic.nextTile!)).toBe(expected);
});

// Tile 12 matches but can't be reached by a line, and the hint to tap has to come all the same.
test.each([
  ['its partner', 1, 'dong', '点一下'],
  ['its twin behind others', 12, 'dong', '点一下'],
  ['another tile', 1, 'xi', undefined],
])('whoever drags a tile to %s (%i, %s) reads %s', (_, index, other, word) => {
  const { logic } = table();
  const [from] = logic.crushCptList;
  const to = logic.crushCptList[index];
  from.init('dong');
  to.init(other);
  touch(from.node, { x: 0, y: 0 }, from.node.toLocal(to.node.worldPlace));
  stage.run(0.5);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test.each([
  [1, true, '线最多拐两个弯'],
  [3, true, '错开半张的，线只能拐一个弯'],
  [1, false, '没有能连的牌了，洗牌吧'],
])('level %i, with another pair left: %s; two alike that no line links: %s', (level, isPairLeft, word) => {
  const { logic } = table(level);
  const map = logic.node.first(MLMapLogic)!;
  const tiles = logic.crushCptList;
  const free = freeTiles(tiles);
  const pairs = free.flatMap((a) => free.map((b) => [a, b] as const)).filter(([a, b]) => a !== b);
  // Level 1 has a single layer, so its pair is in step; in level 3 the pair must come from layers
  // half a tile apart. Both are chosen so that no line links them, while c and d can be linked.
  const [a, b] = pairs.find(([one, other]) => areInStep(one, other) === (level === 1) && !lineAToB(map, one, other))!;
  const [c, d] = pairs.find((pair) => !pair.includes(a) && !pair.includes(b) && lineAToB(map, ...pair))!;
  // Of the others no two match.
  const single = ['tiao_1', 'tiao_2', 'tiao_3', 'tiao_4', 'wan_1', 'wan_2', 'wan_3', 'wan_4', 'tong_1', 'tong_2'];
  // Numbers stop at 4, so two different ones of a suit make 7 at most and never ten. pop gives
  // each remaining tile a kind of its own.
  const kinds = [...single, 'tong_3', 'tong_4', 'dong', 'xi', 'nan', 'zhong', 'fa'];
  for (const tile of free) tile.init([a, b].includes(tile) ? 'bei' : kinds.pop()!);
  if (isPairLeft) d.init(c.crushId);
  touch(a.node);
  touch(b.node);
  stage.run(0.4);
  const said = () => logic.node.child('remark')?.first(Label)?.text;
  expect(said()).toBe(word);
  touch(c.node);
  if (isPairLeft) expect(said()).toBeUndefined();
});

test('a board without a pair says so, whatever led to it', () => {
  // Four tiles stay. The taps on dong and xi come while the two bei are being linked and do
  // nothing, so these two are left without a match, and a shuffle can't change that. The undo
  // brings the bei back, and the next shuffle has a pair to work with.
  const { logic, link } = table();
  const word = () => logic.node.child('remark')?.first(Label)?.text;
  for (const tile of logic.crushCptList.slice(4)) tile.hideNode();
  link('bei', 'bei', 'dong', 'xi');
  stage.run(0.6);
  expect(word()).toBe('没有能连的牌了，洗牌吧');
  stage.run(3);
  logic.mixNode();
  stage.run(0.5);
  expect(word()).toBe('没有能连的牌了，洗牌吧');
  logic.setBack();
  stage.run(3);
  logic.mixNode();
  stage.run(0.5);
  expect(word()).toBeUndefined();
});

test('undo brings back the pair and the kinds from before a shuffle', () => {
  const { told, root, logic, link } = table();
  // The shift gives tiles 0 and 1 the first kind, 2 and 3 the second, and so on, so each kind lies
  // there in twos.
  for (const [i, tile] of logic.crushCptList.entries()) tile.init(MahjongTypeArr[i >> 1]);
  link('bei', 'bei');
  // Read before the line is drawn to its end, so the linked pair still counts.
  const before = logic.tilesLeft.map((tile) => tile.crushId);
  root.onCickMix();
  stage.run(2);
  root.onClickBack();
  // One link made one record, so the second undo has to be refused.
  root.onClickBack();
  expect(logic.tilesLeft.map((tile) => tile.crushId)).toEqual(before);
  expect(told).toEqual(['麻将连连看洗牌', '麻将连连看撤回', '无法再撤回了']);
});

test.each([
  ['offers a revive', 16, true],
  ['lets the last pair win', 2, false],
])('a time-out during a link %s', (_, tiles, isOffered) => {
  // The clock runs out while the pair is still being cleared: of 16 tiles 14 remain and the stage
  // is lost for now, of 2 none remain and it is won.
  const { logic, link } = table();
  for (const tile of logic.crushCptList.slice(tiles)) tile.hideNode();
  link('bei', 'bei');
  logic.countDown.timeCount = 0.01;
  stage.run(5);
  expect(!!UIWind.get(UIDef.Urls.UI.GameReviveUI)?.isShowing).toBe(isOffered);
});

test('lines run square from tile to tile, and lead there and back, also between layers', () => {
  const { logic } = table(3);
  const map = logic.node.first(MLMapLogic)!;
  const tiles = logic.crushCptList;
  // Tiles of different layers can have the same cell on record; such pairs are left out, as there
  // is no way to go between them.
  for (const a of tiles)
    for (const b of tiles.filter((one) => `${one.getRecordPos()}` !== `${a.getRecordPos()}`)) {
      const points = lineAToB(map, a, b);
      expect(!lineAToB(map, b, a)).toBe(!points);
      if (!points) continue;
      expect([points[0], points.at(-1)]).toEqual([a, b].map((tile) => ({ x: tile.startX, y: tile.startY })));
      // Neighbouring points must share x or y, so the half-tile correction at the end of a line
      // may not leave a slant.
      expect(points.slice(1).every(({ x, y }, i) => x === points[i].x || y === points[i].y)).toBe(true);
    }
});
