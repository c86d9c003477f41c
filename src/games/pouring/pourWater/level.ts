/*
 * Builds the node trees of the game: the frame that stays around the stages, and the stage itself
 * from its level data. The cups' places are worked out first, with one place more than the stage
 * has cups, and cups, coasters and shelves all take their positions from that one result. One cup
 * manager is shared by the node that holds the cups and the guide of the first stage. Written
 * moves become taps on whichever stage is loaded at that moment.
 */
import { confetti, explosion } from '../../../art/figures/effects';
import { cork, shelf } from '../../../art/things/wood';
import { component, Figure, type Node, node, type Point, pictureNode, prefab } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { countDown } from '../../../flow/rules/CountDown';
import { clickInput } from '../../../kits/input/clickInput';
import { type CupPlace, coaster, cupBuild, cupNode, cupSize } from '../../../kits/pouring/cupNode';
import type { CupSlots } from '../../../kits/pouring/cups';
import { pourGuide } from '../../../kits/pouring/PourGuide';
import { pourTaps } from '../../../kits/pouring/pourTaps';
import type { Solution } from '../../../kits/replay/solution';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { bottle, clock } from './art';
import { counterDepth, juiceBar } from './bar';
import type { PourWaterLevel } from './boards';
import { DropIn } from './DropIn';
import { PWCupMgr } from './PWCupMgr';
import { PWCupNodeLogic } from './PWCupNodeLogic';
import { PWPourWaterGameLogic } from './PWPourWaterGameLogic';
import { PWPourWaterRootLogic } from './PWPourWaterRootLogic';

const boardWidth = 702;
/** Below the top row's space for a cup that is lifted. */
const clockDepth = 206;

/** Places for all cups and the extra one, which is the last, and the shelves below them. */
function arrange(cups: number) {
  // The extra cup is counted from the start, so no other cup has to move or shrink when it comes.
  const count = cups + 1;
  const rows = count > 10 ? 3 : 2;
  // Four cups make 5 places in 2 rows, so 3 columns; twelve make 13 places in 3 rows, so 5
  // columns.
  const columns = Math.ceil(count / rows);
  const reach = Math.min(210, boardWidth / columns);
  // With 3 columns reach is 210 and the cap of 1.6 holds; with 5 columns in two rows reach is
  // 140.4, which allows just 1.2.
  const size = Math.min(rows === 3 ? 1.14 : 1.6, reach / 117);
  const { height } = cupSize('tube', size);
  const step = height + (rows === 3 ? 74 : 110);
  const boardHeight = rows * step;
  // The first row is the highest, since y grows upwards. With two rows the shelves lie at 40 and
  // at 40 - step.
  const shelves = Array.from({ length: rows }, (_, row) => (rows - 1 - row) * step + 40 - boardHeight / 2);
  const places: (CupPlace & Point)[] = Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / columns);
    // The last row may be short and is centred by its own count: 5 places in 3 columns leave 2
    // there, at x -105 and 105.
    const inRow = row === rows - 1 ? count - row * columns : columns;
    return { x: ((i % columns) - (inRow - 1) / 2) * reach, y: shelves[row] + height / 2, size, reach };
  });
  return { places, shelves, boardHeight };
}

/**
 * The logic gets the same end node and confetti component that hang in the tree, so it can start
 * them without a search. Both belong to one cup, so each call must build new ones.
 */
const cup = (slots: CupSlots, place: CupPlace): Node => {
  const top = cupSize('tube', cupBuild).height / 2;
  // Inactive at first: an unfinished cup shows no cork.
  const end = node('end', { y: top + 8, active: false }, [
    component(DropIn),
    pictureNode('cork', cork(74 * cupBuild), { anchor: [0.5, 0.4] }),
  ]);
  const lihuaSpine = component(Figure, { data: confetti });
  return cupNode('cup', slots, place, PWCupNodeLogic, {
    endNode: end,
    lihuaSpine,
    over: [end, node('lihua', { y: top, size: [300, 300], scale: cupBuild }, [lihuaSpine])],
  });
};

/**
 * Cups are added in the order of the level data, which the indices in moves such as "3>5" rely on.
 * The guide needs the solution and exists in stage 1 alone.
 */
export function pourWaterStage({ cups, time, solution }: PourWaterLevel, number: number): Node {
  // Made ahead of the tree, because both the cups' node and the guide take this very component.
  const cupMgr = component(PWCupMgr);
  const { places, shelves, boardHeight } = arrange(cups.length);
  // The place after the last cup stays free, though its coaster is drawn; the game logic gets it
  // as the position for an added cup.
  const extra = places[cups.length];
  const { size = 1 } = extra;
  const { height } = cupSize('tube', size);
  return node('pourWater', {}, [
    component(PWPourWaterGameLogic, {
      cupPrefab: prefab('cup', () => cup([0, 0, 0, 0], extra)),
      cupPos: { x: extra.x, y: extra.y },
    }),
    juiceBar(number - 1),
    node('clock', {}, [atEdge('top', clockDepth), countDown(time)]),
    node('board', { size: [boardWidth, boardHeight] }, [
      fitBoard({ above: counterDepth + 56, below: 166 }),
      node('shelves', {}, [
        shelves.map((y) => pictureNode('shelf', shelf(1400), { y: y - 16 - 5 * size })),
        places.map(({ x, y }) => pictureNode('coaster', coaster(), { x, y: y - height / 2 - 5 * size, scale: size })),
      ]),
      node('cups', {}, [cupMgr, cups.map((slots, i) => cup(slots, places[i]))]),
      number === 1 && pourGuide(cupMgr, solution),
    ]),
    node('baozha', { size: [200, 200] }, [atEdge('top', clockDepth), component(Figure, { data: explosion })]),
    clickInput(),
  ]);
}

/**
 * Outlives the single stages, which is why the tools, the aim and the curtain are here and not in
 * pourWaterStage.
 */
export const pourWaterRoot = (): Node =>
  node('pourWater', {}, [
    component(PWPourWaterRootLogic),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'clickBack', marked: false },
      { name: '增加瓶子', icon: bottle, method: 'clickAddCup' },
      { name: '加时', icon: clock, method: 'clickAddTime' },
    ),
    aimAboveKeys('每个瓶子只装一种颜色'),
    stageCurtain(),
  ]);

/**
 * Looks the manager up at each call, since every stage brings its own. A stage must be loaded, or
 * the assertions on levelNode and the manager break.
 */
export const pourWords = (move: string): Solution => pourTaps(move, LevelRoot.inst.levelNode!.first(PWCupMgr)!.node);
