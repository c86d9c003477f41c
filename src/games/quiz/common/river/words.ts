/*
 * Translates one move string into a tap or drag on the pieces of the running level, followed by a
 * wait. Places are read from the live ship and players at the call, so each move has to be
 * translated after the one before it has been played.
 */
import type { Solution } from '../../../../kits/replay/solution';
import { spotOf } from '../../../../kits/replay/spotOf';
import { otherSpace } from './RCDef';
import { RCPlayer } from './RCPlayer';
import { RCShip } from './RCShip';
import { RiverChallengeGameLogic } from './RiverChallengeGameLogic';

const belly = { x: 0, y: 60 };

/** The touches of a move in the running level. */
export function riverWords(move: string): Solution {
  const ship = RCShip.inst;
  // The wait slightly outlasts the crossing, so that the next touch finds the ship arrived.
  if (move === 'go') return [{ tap: spotOf(ship.btnGo) }, { wait: ship.moveTime + 0.05 }];
  const player = RiverChallengeGameLogic.inst.node.all(RCPlayer).find(({ mId }) => mId === Number(move.slice(1)))!;
  const from = spotOf(player.node, belly);
  if (move[0] === '!') return [{ tap: from, times: 2 }, { wait: 0.3 }];
  const slotAcross = () => player.around.banks[otherSpace(player.curSpace)].node.child(`${player.mId}`)!;
  const goal = move[0] === '+' ? ship.playerRoot : move[0] === '-' ? player.orignalParent : slotAcross();
  return [{ drag: [from, spotOf(goal, belly)], for: 0.15 }, { wait: 0.15 }];
}
