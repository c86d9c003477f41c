/*
 * Turns a layout and its rules into the nodes of a stage, and builds the root that stages are
 * shown in. Bar, touch area and frame are measured from where the tiles hang, so they follow the
 * layout. The rules go on to `MahjongLevelCom`, where the board finds them when it loads.
 */
import { panda } from '../../../art/figures/cast/panda';
import { GamingData } from '../../../core/app/GamingData';
import { component, type Node, node, sprite } from '../../../engine';
import { party } from '../../../kits/screen/party';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { shuffleIcon } from '../common/mahjong/art';
import { flashes, head, onTable, saying, table, tapGuide } from '../common/mahjong/table';
import type { ParlourLook } from '../common/parlour/parlour';
import { rosettePrint } from './art';
import { crushItem } from './CrushComponent';
import { barWidth, MahjongBoard } from './MahjongBoard';
import { MahjongGameLogic } from './MahjongGameLogic';
import { MahjongLevelCom } from './MahjongLevelCom';
import { aboveBar, layoutIn, mostFresh, rowStep, shortColumn, type TripleLevel } from './things';

const firstStage = 5;

const looks: ParlourLook[] = ['jade', 'lake', 'plum', 'wine'];

const refills = '一列快拿完时，还会补上新牌哦！';
/** What the host says where something is new. */
const news: Readonly<Record<string, string>> = {
  'read up the columns': '往上看一看，后面藏着什么牌？',
  'straps hold two columns': '有的牌压着两列，先把它拿开！',
  'a narrow bar': '这回格子少，小心别放满！',
  'open at both ends': '牌都躺下啦，从两头往中间拿！',
  'a pyramid': '一座金字塔！从塔尖开始拿吧！',
  'heaps show only their top': '一叠一叠的，下面藏着什么牌？',
  'a pyramid among heaps': '金字塔和牌堆，先拿哪一边？',
  'rows lie across the columns': '横着的牌压住了竖着的，先搬开！',
};

export function tripleStage(level: TripleLevel, number: number): Node {
  const { places, rules, idea = level.idea ?? '' } = layoutIn(level, GamingData.curGameLevel);
  // These defaults must agree with the fields of `MahjongLevelCom`, which gets the same rules
  // without them.
  const { posNum = 6, offY = 0, isUseNewConfig } = rules;
  // The board adds `offY` to the tiles itself; here it is only reckoned with.
  const ys = places.map(([, y]) => y + offY);
  // A refilled column hangs lower than it began.
  const topOf = (x: number) => Math.max(...ys.filter((_, i) => places[i][0] === x));
  // A refill keeps the top of a column and can leave it with `shortColumn + mostFresh` tiles, so
  // the lowest hangs one step fewer than that below the top.
  const refilled = isUseNewConfig ? places.map(([x]) => topOf(x) - (shortColumn + mostFresh - 1) * rowStep) : [];
  // Only an equal x makes a column.
  const isAlone = (x: number) => places.filter((place) => place[0] === x).length === 1;
  const barY = Math.min(...ys, ...refilled) - aboveBar;
  const [top, bottom] = [Math.max(...ys) + 64, barY - 86];
  // Leaves room for the extra slot: six slots are measured as seven, 666 wide.
  const width = Math.max(barWidth(posNum + 1), ...places.map(([x]) => 2 * Math.abs(x) + 92));
  // The anchor keeps y = 0 where the places count from: between 464 and -336 it is 0.42, which is
  // 336 above the lower edge.
  const frame = { size: [width, top - bottom], anchor: [0.5, bottom / (bottom - top)] } as const;
  // An idea without news of its own, such as 'columns refill', gets one of the two general texts.
  // The tiles keep the order of `places`, since the board numbers the layers by it.
  return node('stage', {}, [
    head(panda, [saying(news[idea] ?? (isUseNewConfig ? refills : '凑齐三张就消除，别让格子放满！'))]),
    node('board', frame, [
      onTable(),
      component(MahjongBoard),
      node('touchBg', frame),
      node('bottomBg', { y: barY, size: [0, 156] }, [sprite(undefined)]),
      node('posList'),
      node('level', {}, [component(MahjongLevelCom, rules), places.map(([x, y]) => crushItem({ x, y }, isAlone(x)))]),
      flashes(),
      number === firstStage && tapGuide(),
    ]),
    party(),
  ]);
}

/**
 * The looks take turns: level 5 is jade again.
 */
export const tripleRoot = (): Node =>
  node('mahjong', {}, [
    component(MahjongGameLogic),
    table(looks[(GamingData.curGameLevel - 1) % looks.length], undefined, rosettePrint),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickBack' },
      { name: '洗牌', icon: shuffleIcon, method: 'onClickRefresh' },
      { name: '加一格', icon: 'plus', method: 'onClickAdd' },
    ),
    stageCurtain(),
  ]);
