import type { Node } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { TexturePlusOld } from '../../../kits/cutting/TexturePlusOld';
import { guideHand } from '../../../kits/screen/GuideHand';
import type { Served } from '../common/kitchen/foods';
import { IncisionWellGameLogic } from './IncisionWellGameLogic';

/** Where a finger can begin or end a cut: between the scales and the frame's keys. */
const isInReach = ([x, y]: Spot) => Math.abs(x) <= 330 && y <= 80 && y >= -513;

/**
 * A stroke that parts a round food: down through its middle, or, where that begins or ends out of reach, aslant or beside
 * it. None cuts off a quarter: to see that this is asked for is left to the player.
 */
function cutThrough([x, y]: Spot, radius: number): Spot[] {
  const strokes = [0, 60, 110, 150, 190].flatMap((aside) => {
    const half = Math.sqrt(radius ** 2 - aside ** 2) + 30;
    return Array.from({ length: 24 }, (_, i) => {
      const [dx, dy] = [Math.sin((i * Math.PI) / 12), Math.cos((i * Math.PI) / 12)];
      return [half, -half].map((along): Spot => [x + along * dx + aside * dy, y + along * dy - aside * dx]);
    });
  });
  // Where a finger still holds the food high up, none is in reach.
  return strokes.find((stroke) => stroke.every(isInReach)) ?? strokes[0];
}

/** Shows how to cut a food, wherever it has been dragged, until something has been cut or weighed. */
export function cutLesson(level: Node, { at, radius }: Served): Node {
  const rules = level.first(IncisionWellGameLogic)!;
  const way = () => {
    const { x, y } = level.first(TexturePlusOld)?.node ?? { x: 0, y: 0 };
    return cutThrough([at[0] + x, at[1] + y], radius);
  };
  return guideHand(way, () => rules.isUntouched);
}
