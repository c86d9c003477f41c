/*
 * Answers with a tap when the moment is right and with undefined to let it pass. On the road it
 * first presses the start key, then waits for a car that may go and for pipes that stay clear
 * during its whole passage. With nails it waits until one is a fixed lead away from the hammer.
 * Which of the two applies depends on whether the car logic's node is still valid and on.
 */
import type { Bot, Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { startKey } from './carLevel';
import { hammerX } from './nailLevel';
import { ResponseCCarMgr } from './ResponseCCarMgr';
import { ResponseChallengeGameLogic } from './ResponseChallengeGameLogic';
import { ResponseChallengeGameLogic2 } from './ResponseChallengeGameLogic2';
import { ResponseCNode } from './ResponseCNode';
import type { ResponseCPipe } from './ResponseCPipe';
import { ResponseCPipeGroup } from './ResponseCPipeGroup';
import { car, pipeWidth } from './things';

const tap: Solution = [{ tap: [0, -400] }];
/** It takes only chances that would also do for a finger that comes so many seconds later. */
const slack = 0.25;

/** Where a shuttling pipe will be. */
function placeAfter(
  { node, movePath, curTargetPos, initialVelocity, tweenSpeed }: ResponseCPipe,
  seconds: number,
): number {
  const low = Math.min(movePath[0].x, movePath[1].x);
  const span = Math.abs(movePath[0].x - movePath[1].x);
  // Unfolds the shuttle into a round trip of twice the span, which the return line folds back. On
  // a path from -10 to 10, a pipe at 0 heading left is 30 into the trip; 5 further on, 35 folds to
  // -5.
  const gone =
    (curTargetPos.x > low ? node.x - low : 2 * span - (node.x - low)) + seconds * initialVelocity * tweenSpeed;
  return low + span - Math.abs((gone % (2 * span)) - span);
}

function staysClear(pipe: ResponseCPipe): boolean {
  const reach = (car.length + pipeWidth) / 2;
  // Seconds after launch between which car and pipe overlap lengthwise: about 0.29 to 0.51 for a
  // pipe at y 40.
  const [from, to] = [-reach, reach].map((edge) => (pipe.node.y - car.startY + edge) / car.speed);
  for (let time = from; time < to + slack; time += 0.02)
    if (Math.abs(placeAfter(pipe, time)) < (pipe.node.width + car.width) / 2) return false;
  return true;
}

function drive({ node, canCountDown, curTime }: ResponseChallengeGameLogic): Solution | undefined {
  if (!canCountDown) return [{ tap: startKey }];
  const { pipes, velocityMap } = node.first(ResponseCPipeGroup)!;
  // The forecast assumes a constant pace, so no car starts when the next second on the clock
  // brings a change.
  const isSteady = !velocityMap.has(curTime - 1);
  return node.first(ResponseCCarMgr)!.canListenTouch && isSteady && pipes.every(staysClear) ? tap : undefined;
}

function strike({ node, hitSpine, currSpeed }: ResponseChallengeGameLogic2): Solution | undefined {
  // The blow lands some ten steps after the touch.
  const isDue = (item: ResponseCNode) => Math.abs(spotOf(item.node)[0] - 10 * currSpeed - hammerX) < 20;
  const nails = node.all(ResponseCNode).filter((item) => !item.isWrong && !item.isOnHit);
  return !hitSpine.isPlayGj && nails.some(isDue) ? tap : undefined;
}

export const bot: Bot = () => {
  const cars = ResponseChallengeGameLogic.inst;
  return cars?.node.valid && cars.on ? drive(cars) : strike(ResponseChallengeGameLogic2.inst);
};
