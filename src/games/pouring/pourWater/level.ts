import { confetti, explosion } from '../../../art/figures/effects';
import { wallpaper } from '../../../art/scenery/wallpaper';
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
import { backdrop } from '../../../kits/screen/Backdrop';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { bottle, clock } from './art';
import type { PourWaterLevel } from './boards';
import { DropIn } from './DropIn';
import { PWCupMgr } from './PWCupMgr';
import { PWCupNodeLogic } from './PWCupNodeLogic';
import { PWPourWaterGameLogic } from './PWPourWaterGameLogic';
import { PWPourWaterRootLogic } from './PWPourWaterRootLogic';

/** What stands on a shelf has its feet here. */
const feet = -470;
const boardWidth = 684;
const clockHeight = 516;

/** Places for all cups and the extra one, which is the last, and the shelves below them. */
function arrange(cups: number): { places: (CupPlace & Point)[]; shelves: number[] } {
  const count = cups + 1;
  const rows = count > 4 ? 2 : 1;
  const columns = Math.ceil(count / rows);
  const reach = Math.min(rows === 1 ? 176 : 156, boardWidth / columns);
  // Over two rows a leaning cup would reach the clock.
  const size = Math.min(rows === 1 ? 1.45 : 1.18, reach / 117);
  const { height } = cupSize('tube', size);
  const step = height + 100 + 40 * size;
  const lowest = rows === 1 ? -340 : feet;
  const shelves = Array.from({ length: rows }, (_, row) => lowest + (rows - 1 - row) * step);
  const places = Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / columns);
    const inRow = row === rows - 1 ? count - row * columns : columns;
    return { x: ((i % columns) - (inRow - 1) / 2) * reach, y: shelves[row] + height / 2, size, reach };
  });
  return { places, shelves };
}

const cup = (slots: CupSlots, place: CupPlace): Node => {
  const top = cupSize('tube', cupBuild).height / 2;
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

export function pourWaterStage({ cups, time, solution }: PourWaterLevel, number: number): Node {
  const cupMgr = component(PWCupMgr);
  const { places, shelves } = arrange(cups.length);
  const extra = places[cups.length];
  const { size = 1 } = extra;
  const { height } = cupSize('tube', size);
  return node('pourWater', {}, [
    component(PWPourWaterGameLogic, {
      cupPrefab: prefab('cup', () => cup([0, 0, 0, 0], extra)),
      cupPos: { x: extra.x, y: extra.y },
    }),
    backdrop((width, height) => wallpaper(number - 1, width, height)),
    node('shelves', {}, [
      shelves.map((y) => pictureNode('shelf', shelf(1000), { y: y - 16 - 5 * size })),
      places.map(({ x, y }) => pictureNode('coaster', coaster(), { x, y: y - height / 2 - 5 * size, scale: size })),
    ]),
    countDown(time, { y: clockHeight }),
    node('cups', {}, [cupMgr, cups.map((slots, i) => cup(slots, places[i]))]),
    number === 1 && pourGuide(cupMgr, solution),
    node('baozha', { y: clockHeight, size: [200, 200] }, [component(Figure, { data: explosion })]),
    clickInput(),
  ]);
}

export const pourWaterRoot = (): Node =>
  node('pourWater', {}, [
    component(PWPourWaterRootLogic),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'clickBack', marked: false },
      { name: '增加瓶子', icon: bottle, method: 'clickAddCup' },
      { name: '加时', icon: clock, method: 'clickAddTime' },
    ),
    stageCurtain(),
  ]);

export const pourWords = (move: string): Solution => pourTaps(move, LevelRoot.inst.levelNode!.first(PWCupMgr)!.node);
