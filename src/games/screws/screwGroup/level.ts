/*
 * Builds the scene of a stage and of the game round it, and turns solution words into taps.
 * nutStage works out rows, columns and scale from the number of posts, sets a filled container on
 * each place, and hands the board to workshop and the free place to the stage logic. Posts are
 * known by their index in stacks, which is what the guide and nutWords look up, so the order of
 * the containers must not change.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { glyph } from '../../../art/drawing/glyphs';
import { emoji } from '../../../art/drawing/svg';
import { pointer } from '../../../art/figures/drawn/pointer';
import { stars } from '../../../art/figures/effects';
import { wallpaper } from '../../../art/scenery/wallpaper';
import { shelf } from '../../../art/things/wood';
import { GamingData } from '../../../core/app/GamingData';
import { assign, Component, component, Figure, type Node, node, pictureNode, prefab } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { countDown } from '../../../flow/rules/CountDown';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { atEdge } from '../../../kits/screen/playArea';
import { readMove } from '../../../kits/stackSort/model';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { foot, nutFigure, rod } from './art';
import type { NutLevel } from './board';
import { ScrewContainerLogic } from './ScrewContainerLogic';
import ScrewGroupGameLogic from './ScrewGroupGameLogic';
import ScrewGroupGameRootLogic from './ScrewGroupGameRootLogic';
import { ScrewItemLogic } from './ScrewItemLogic';
import { cabinet, workshop } from './workshop';

const [pitchX, pitchY] = [118, 216];

const halfPrefab = (isFront: boolean) =>
  prefab('nut', () =>
    node('nut', {}, [
      component(ScrewItemLogic),
      node('spine', {}, [component(Figure, { data: nutFigure(isFront), auto: 'daiji' })]),
    ]),
  );

/**
 * The rod is a child between hou and qian, so what hangs in the first lies behind it and what
 * hangs in the second in front.
 */
function container(colours: readonly number[] = []): Node {
  const made = node('container', { size: [pitchX, pitchY], anchor: [0.5, 0.15] }, [
    pictureNode('foot', foot(), { y: -6 }),
    node('hou'),
    pictureNode('rod', rod(), { y: 70 }),
    node('qian'),
    pictureNode('done', glyph('done', 36), { y: 146, active: false }),
    node('guang', { y: 90, active: false }, [component(Figure, { data: stars })]),
  ]);
  made
    .addComponent(ScrewContainerLogic, { frontItemPrefab: halfPrefab(true), beforeItemPrefab: halfPrefab(false) })
    .initScrewContainer(colours);
  return made;
}

/** Points at the two posts of the first move, and leaves once a run is put down. */
class NutGuide extends Component {
  word = '';
  override update(): void {
    const { source, isBusy, containerLogicArr } = LevelRoot.inst.levelNode!.first(ScrewGroupGameLogic)!;
    // The move's first post is shown until a source is chosen, then its second.
    const { x, y } = containerLogicArr[readMove(this.word)[source ? 1 : 0]].node;
    assign(this.node, { x, y: y + 50, active: !isBusy });
  }
}

export function nutStage({ stacks, seconds, solution }: NutLevel, number: number): Node {
  // One place stays free for the post that can be bought.
  const rows = stacks.length > 7 ? 3 : 2;
  // The one more is the place to be bought: 7 posts in 2 rows need 4 columns, and the eighth place
  // stays empty.
  const columns = Math.ceil((stacks.length + 1) / rows);
  const [width, height] = [cabinet.width - 2 * cabinet.frame, cabinet.height - 2 * cabinet.frame];
  // 11 posts make 3 rows of 4: the width allows 650 / 472 = 1.38 and the height 900 / 648 = 1.39,
  // so the width decides. With 3 posts both allow more than 2, and the cap of 1.75 holds.
  const scale = Math.min(1.75, (width - 12) / (columns * pitchX), height / (rows * pitchY));
  // The lowest shelf lies on the cabinet's floor.
  const rowY = (row: number) => (rows - 1 - row) * pitchY + 46;
  // Fills row by row from the left, each row centred: with 4 columns x runs -177, -59, 59, 177.
  const place = (i: number) => ({ x: ((i % columns) - (columns - 1) / 2) * pitchX, y: rowY(Math.floor(i / columns)) });
  const board = node('board', { y: -height / 2, scale }, [
    Array.from({ length: rows }, (_, row) =>
      pictureNode('shelf', shelf(Math.round(width / scale)), { y: rowY(row) - 30 }),
    ),
    node('tempNode_hou'),
    node(
      'containerRoot',
      {},
      stacks.map((colours, i) => assign(container(colours), place(i))),
    ),
    node('tempNode'),
    number === 1 &&
      node('guide', { scale: 0.55 }, [
        component(Figure, { data: pointer, auto: 'tap' }),
        component(NutGuide, { word: solution[0] }),
      ]),
  ]);
  // addPos is the first place after the given posts. workshop is told the height the rows fill
  // after scaling, and hangs its tools in what remains.
  return node('stage', {}, [
    component(ScrewGroupGameLogic, {
      moveSpeed: 2400,
      dropSpeed: 1500,
      maxPosY: 165,
      selectY: 165,
      containerPrefab: prefab('container', () => container()),
      addPos: place(stacks.length),
    }),
    workshop(number, rows * pitchY * scale, board),
    node('clock', {}, [atEdge('top', 206), countDown(seconds)]),
  ]);
}

/**
 * The keys name their methods as text, so a method renamed in ScrewGroupGameRootLogic must be
 * renamed here too.
 */
export const nutRoot = (): Node =>
  node('screwGroup', {}, [
    component(ScrewGroupGameRootLogic),
    backdrop((width, height) => wallpaper(GamingData.curGameLevel + 1, width, height)),
    node('levelRoot'),
    toolKeys(
      { name: '重置', icon: 'restart', method: 'onClickReset' },
      { name: '加时', icon: emoji('alarm-clock', alarmClock, 46), method: 'onClickAddTime' },
      { name: '加一格', icon: 'plus', method: 'onClickAddContainer' },
    ),
    aimAboveKeys('每根柱子只留一种颜色'),
    stageCurtain(),
  ]);

/** "3>5" taps the two posts and waits for the nuts to land. */
export function nutWords(word: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  const posts = level.all(ScrewContainerLogic);
  // Aims 70 above each post's origin, where the rod is placed, and converts the point to the
  // level's coordinates because the board is scaled and shifted inside it.
  const taps = readMove(word).map((i) => {
    const { x, y } = level.toLocal(posts[i].node.toWorld({ x: 0, y: 70 }));
    return { tap: [x, y] as const };
  });
  return [...taps, { wait: 1.2 }];
}
