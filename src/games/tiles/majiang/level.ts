/*
 * Builds the node trees of the game: majiangBoard for the level itself, majiangRoot for the table,
 * progress bar, tip and keys around it. The logic is attached as components, and nodes are found
 * by name, as PokerView does with touchBg, backRoot and pokerRoot, so renaming one here breaks its
 * reader.
 */
import { inkSoft, tone, white } from '../../../art/drawing/palette';
import { cat } from '../../../art/figures/cast/cat';
import { pointer } from '../../../art/figures/drawn/pointer';
import { barFill, barTrack, plaque, ribbon } from '../../../art/panels/panels';
import { component, Figure, label, type Node, node, ProgressBar, pictureNode, sprite } from '../../../engine';
import { party } from '../../../kits/screen/party';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { shuffleIcon } from '../common/mahjong/art';
import { flashes, head, table } from '../common/mahjong/table';
import { cutWords } from '../common/parlour/parts';
import { badge, rankIcon, tipIcon } from './art';
import { MajiangLogic } from './MajiangLogic';
import MajiangMoveLevel from './MajiangMoveLevel';

/**
 * The bar runs from x = -40 to 310, and the plaques of the four quarters stand at 47.5, 135, 222.5
 * and 310.
 */
const [barLeft, barLength] = [-40, 350];

/**
 * The board's size of 524 by 818 is that of the tray for 8 by 10 tiles at scale 1; PokerView sets
 * it anew for the map it is given.
 */
export const majiangBoard = (): Node =>
  node('stage', {}, [
    head(cat, []),
    node('board', { size: [524, 818] }, [
      fitBoard({ above: 302, below: 204, side: 18 }),
      component(MajiangMoveLevel),
      node('touchBg'),
      node('backRoot'),
      node('pokerRoot'),
      node('tipRoot', { opacity: 170 }),
      node('finger', { scale: 0.5, active: false }, [component(Figure, { data: pointer })]),
      flashes(),
      pictureNode('animation', ribbon(340, 'sky'), { active: false }, [
        cutWords('words', '洗牌中', 52, tone.sky.deep, { y: 12 }),
      ]),
    ]),
    party(),
  ]);

/**
 * The track is placed by its middle, 175 to the right of barLeft, but the bar by its left edge, so
 * that it can start at barLeft itself; the track's extra 12 leave a rim of 6 at either end.
 */
const progress = () =>
  node('Progress', {}, [
    atEdge('top', 192),
    pictureNode('积分', plaque(134, 100, 28), { x: -126 }, [
      node('title', { y: 26 }, [label('积分', 26, { color: inkSoft })]),
      node('lab', { y: -14 }, [label('0', 40, { color: tone.orange.lip })]),
    ]),
    pictureNode('track', barTrack(barLength + 12, 40), { x: barLeft + barLength / 2, y: -24 }),
    node('mjProgress', { x: barLeft, y: -24, size: [barLength, 28], anchor: [0, 0.5] }, [
      sprite(barFill(barLength, 28), { kind: 'sliced', slice: [14, 0, 14, 0] }),
      component(ProgressBar),
    ]),
    [1, 2, 3, 4].map((i) =>
      pictureNode(`p${i}`, plaque(76, 44, 20, 4), { x: barLeft + (i * barLength) / 4, y: 26, active: false }, [
        node('num', { y: 1 }, [label('', 28, { color: tone.orange.lip })]),
      ]),
    ),
  ]);

function keys(): Node {
  const group = toolKeys(
    { name: '模式', icon: 'list', method: 'onClickND', marked: false },
    { name: '排行', icon: rankIcon, method: 'onClickPM', marked: false },
    { name: '提示', icon: tipIcon, method: 'onClickTip' },
    { name: '洗牌', icon: shuffleIcon, method: 'onClickXP' },
  );
  // Only the last two keys draw on a stock and carry a count, so the order of the keys above
  // matters.
  for (const key of group.children.slice(2))
    key.add(
      pictureNode('lab', badge, { x: key.width / 2 - 18, y: 46 }, [
        node('count', {}, [label('', 28, { color: white })]),
      ]),
    );
  return group;
}

export const majiangRoot = (): Node =>
  node('majiang', {}, [
    component(MajiangLogic),
    table('plum'),
    node('levelRoot'),
    progress(),
    node('tip', { active: false }, [
      atEdge('bottom', 180),
      label('点一点或推一推，让相同的牌在一条线上相见', 28, { color: white }),
    ]),
    keys(),
  ]);
