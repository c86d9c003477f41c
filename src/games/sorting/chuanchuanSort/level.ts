import { explosion } from '../../../art/effects';
import { wallpaper } from '../../../art/wallpaper';
import { component, Figure, type Node, node, type Picture, pictureNode, Sprite } from '../../../engine';
import { backdrop } from '../../../kits/Backdrop';
import type { FoodQueueGameLogic } from '../../../kits/stackSort/FoodQueueGameLogic';
import { FoodQueueGameLogic2 } from '../../../kits/stackSort/FoodQueueGameLogic2';
import { FoodQueueGameLogic3New } from '../../../kits/stackSort/FoodQueueGameLogic3New';
import { finishedFigure } from '../../../kits/stackSort/finishedFigure';
import { finishedPicture } from '../../../kits/stackSort/finishedPicture';
import { tray } from '../../../kits/stackSort/looks/tray';
import { type StackPlaces, stackBoard, stackPlaces, stackTable } from '../../../kits/stackSort/stackBoard';
import { stackGuide } from '../../../kits/stackSort/stackGuide';
import { type ChuanchuanSortLevel, capacityOf, readStacks } from './board';
import { ChuanchuanSortLevelConfigJson } from './ChuanchuanSortLevelConfig.json';
import { lookOf, type ThemeLook } from './looks';
import { themeOf } from './themes';

/** Quick, but each item is seen to land. */
const pace = { moveSpeed: 4200, selectTime: 0.12, slowY: 26, slowTime: 0.16, succDelta: 1.1 };

const kindsIn = (stacks: readonly (readonly number[])[]) => [...new Set(stacks.flat())];

/** What stands in the place of a finished stack, and the rules that show it. */
function finish(
  look: ThemeLook,
  places: StackPlaces,
  kinds: readonly number[],
  capacity: number,
): { logic: FoodQueueGameLogic; displays: Node[] } {
  const { spots, size, holders } = places;
  const filled = (i: number) => ({ ...holders[i], pitch: look.pitch, count: capacity });
  const props = { ...pace, isHide: true, maxFoodName: capacity };
  if (look.isStill) {
    const showSf: Picture[] = [];
    for (const kind of kinds) showSf[kind - 1] = finishedPicture(filled(0), look.item(kind));
    return {
      logic: component(FoodQueueGameLogic2, { ...props, showSf }),
      displays: spots.map((spot) =>
        node('display', { ...spot, scale: size }, [
          node('picture', {}, [component(Sprite, { fit: true })]),
          node('burst', { y: (look.pitch * capacity) / 2, scale: 1.5 }, [component(Figure, { data: explosion })]),
        ]),
      ),
    };
  }
  const items = Object.fromEntries(kinds.map((kind) => [String(kind), look.item(kind)]));
  return {
    logic: component(FoodQueueGameLogic3New, {
      ...props,
      skinNameArr: Array.from({ length: 12 }, (_, i) => String(i)),
    }),
    displays: spots.map((spot, i) =>
      node('display', { ...spot, scale: size }, [
        node('figure', {}, [component(Figure, { data: finishedFigure(filled(i), items) })]),
      ]),
    ),
  };
}

export function chuanchuanSortLevel({ stacks: texts, solution }: ChuanchuanSortLevel, number: number): Node {
  const index = ChuanchuanSortLevelConfigJson.findIndex(({ prefabId }) => prefabId === number);
  const theme = themeOf[index];
  const stacks = readStacks(texts);
  const capacity = capacityOf(stacks);
  const look = lookOf(theme, index);
  const places = stackPlaces(stacks.length, capacity, look);
  const { logic, displays } = finish(look, places, kindsIn(stacks), capacity);
  return node('chuanchuanSort', {}, [
    backdrop((width, height) => wallpaper(index, width, height)),
    look.tray &&
      places.rows.map(({ y, count }) =>
        pictureNode('tray', tray(count * places.width + 40, places.height + 40, look.tray!), { y }),
      ),
    stackTable(logic, places, [...stackBoard(stacks, look, places), node('showNode', {}, displays)]),
    index === 0 && stackGuide(logic, solution),
  ]);
}
