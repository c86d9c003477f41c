import { BoxCollider, stage } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import type { Bot, Spot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { AirdropRescueGameLogic } from './AirdropRescueGameLogic';
import { airDrag } from './level';

/** Seconds. The crate drops when the finger is lifted, so the bot times that. */
const press = 0.1;

/** Drops one crate at a time over safe ground, and carries it to the camp. */
export const bot: Bot = () => {
  const { node, check, planes, dropedItems, dropNum, dropSpeed } = stage.root.first(AirdropRescueGameLogic)!;
  const { touching } = check.get(BoxCollider)!;
  const slot = check.x + 96 * ((dropNum % 3) - 1);
  const loose = dropedItems.find(({ node }) => node.y > 0 && !touching.has(node.get(BoxCollider)!))?.node;
  if (loose) {
    const { x, y } = loose.get(RigidBody)!.velocity;
    if (Math.hypot(x, y) > 2) return;
    const from = spotOf(loose);
    const over: Spot = [slot, check.y + 170];
    return [{ drag: [from, [from[0], over[1]], over, over], for: 1.2 }];
  }
  const landing = node.child('landing')!.x;
  const aim = landing === check.x ? slot : landing;
  const lead = (0.93 * dropSpeed) / airDrag;
  const isOver = planes.some(
    ({ node, dirX, speed, isDroped }) => !isDroped && Math.abs(node.x + dirX * (lead + speed * press) - aim) < 12,
  );
  return isOver ? [{ tap: [0, 460], for: press }, { wait: 0.3 }] : undefined;
};
