/*
 * Builds the nodes of a stage from its level data, and the screen that stages are shown in.
 * linkStage centres the tiles on the board and sizes the map to fit, so that MLMapLogic can work
 * out each tile's cell from its position alone. The game logic looks up nodes such as board and
 * levelNode by name, so these names are part of the contract.
 */
import { tone } from '../../../art/drawing/palette';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { tileBack } from '../../../art/panels/tiles';
import { component, Graphics, type Node, node, sprite } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { party } from '../../../kits/screen/party';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { shuffleIcon, tileRim, tileShade, tileSize, timeIcon } from '../common/mahjong/art';
import { flashes, head, onTable, saying, table, tapGuide } from '../common/mahjong/table';
import { MahjongLineGameLogic } from './MahjongLineGameLogic';
import { MahjongLineRootLogic } from './MahjongLineRootLogic';
import { MLCrushComponent } from './MLCrushComponent';
import { MLLevelCom } from './MLLevelCom';
import { MLMapLogic } from './MLMapLogic';
import { cellHeight, cellWidth, type LinkLevel } from './things';

const size = tileSize(81);

/**
 * Back, mask and rim start hidden, and the face has no picture until a kind is dealt.
 */
const tile = (x: number, y: number, layerIndex: number) =>
  node('tile', { x, y, size: [cellWidth, cellHeight] }, [
    component(MLCrushComponent, { layerIndex }),
    node('back', { size, active: false }, [sprite(tileBack(120))]),
    node('face', { size }, [sprite(undefined)]),
    node('mask', { size, active: false }, [sprite(tileShade('#1668C8', '#123F86'))]),
    node('select', { size, active: false }, [sprite(tileRim)]),
  ]);

export function linkStage({ places, typeNum, seconds }: LinkLevel, number: number): Node {
  // Places count in half cells from 0. Four columns end at right = 6, which makes row = 6 / 2 + 3
  // = 6: the four and an empty one on either side.
  const [right, low] = [0, 1].map((axis) => Math.max(...places.map((place) => place[axis])));
  // A ring of empty cells lets lines run round the outside.
  const [row, line] = [right / 2 + 3, low / 2 + 3];
  // With right = 6 a tile at x = 0 stands at 77 * -3 / 2 = -115.5, which is just where the map has
  // column 1 of its 6. The y is turned round, as places count downwards and the board upwards.
  const tiles = places.map(([x, y, layer]) =>
    tile((cellWidth * (x - right / 2)) / 2, (cellHeight * (low / 2 - y)) / 2, layer),
  );
  return node('stage', {}, [
    component(MahjongLineGameLogic),
    component(MLLevelCom, { typeNum }),
    head(rabbit, [
      saying('一样的或同花色凑成10，\n线最多拐两个弯就能连', 350, -20),
      node('clock', { x: 266, y: 70 }, [countDown(seconds)]),
    ]),
    node('board', { size: [cellWidth * (row - 1) + 16, cellHeight * (line - 1) + 16] }, [
      onTable(),
      node('mapNode', {}, [component(MLMapLogic, { line, row })]),
      node('levelNode', {}, tiles),
      node('path', {}, [component(Graphics, { lineWidth: 12, strokeColor: tone.berry.base })]),
      flashes(),
      number === 1 && tapGuide(),
    ]),
    party(),
  ]);
}

/**
 * The keys name their methods as text, so these must match MahjongLineRootLogic letter by letter.
 * The name 撤回 is also part of the path by which backMark finds its node.
 */
export const linkRoot = (): Node =>
  node('majhongLine', {}, [
    component(MahjongLineRootLogic),
    table('lake'),
    node('levelRoot'),
    toolKeys(
      { name: '加时', icon: timeIcon, method: 'onClickAddTime' },
      { name: '撤回', icon: 'undo', method: 'onClickBack', marked: false },
      { name: '洗牌', icon: shuffleIcon, method: 'onCickMix' },
    ),
    stageCurtain(),
  ]);
