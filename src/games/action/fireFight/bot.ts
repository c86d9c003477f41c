import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Bot } from '../../../kits/replay/solution';
import type { FFCollisionMgr } from './FFCollisionMgr';
import { FireFightGameLogic } from './FireFightGameLogic';
import { ballRadius, cannonY, field } from './things';

const lanes = Array.from({ length: 17 }, (_, i) => 40 * i - 320);

/** Each lane with the balls that would stick for one that goes up there now. */
export function lanesOf({ maskCtrl, operationMgr, boardMgr }: FFCollisionMgr) {
  return lanes.map((x) => {
    const stuck = maskCtrl.attachBallList.filter(({ node }) => Math.abs(node.x - x) < 2 * ballRadius);
    const end = maskCtrl.limit.y + Math.min(0, ...stuck.map(({ node }) => node.y)) - 2 * ballRadius;
    const room = end + field.height / 2 - 2 * ballRadius;
    const gates = operationMgr.ctrls.filter(
      ({ node, velocity }) => node.y < end && Math.abs(node.x + 45 * velocity.x - x) < node.width / 2,
    );
    const isWalled = boardMgr.ctrls.some(
      ({ node }) => node.y < end && Math.abs(node.x - x) < node.width / 2 + ballRadius,
    );
    const balls = gates.reduce((count, gate) => count * gate.getOperateOut(1), isWalled ? 0.4 : 1);
    return { x, gates, worth: room < 0 ? 0 : balls + room / 2000 };
  });
}

/** The field once the fight has begun. */
export function fieldNow(): FFCollisionMgr | undefined {
  const logic = LevelRoot.inst.levelNode?.first(FireFightGameLogic);
  return logic?.startAniFinish ? logic.collisionMgr : undefined;
}

/** A simple player: each shot goes up the lane in which the most balls would stick. */
export const fireFightBot: Bot = () => {
  const now = fieldNow();
  if (!now) return;
  const { x } = lanesOf(now).reduce((best, lane) => (lane.worth > best.worth ? lane : best));
  return [{ tap: [x, -cannonY], for: 0.65 }];
};
