import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Bot } from '../../../kits/replay/solution';
import { FireFightGameLogic } from './FireFightGameLogic';
import { ballRadius, cannonY, field } from './things';

const lanes = Array.from({ length: 17 }, (_, i) => 40 * i - 320);

/** A simple player: each shot goes up the lane in which the most balls would stick. */
export const fireFightBot: Bot = () => {
  const logic = LevelRoot.inst.levelNode?.first(FireFightGameLogic);
  if (!logic?.startAniFinish) return;
  const { maskCtrl, operationMgr, boardMgr } = logic.collisionMgr;
  const worth = (x: number) => {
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
    return room < 0 ? 0 : balls + room / 2000;
  };
  const worths = lanes.map(worth);
  return [{ tap: [lanes[worths.indexOf(Math.max(...worths))], -cannonY], for: 0.65 }];
};
