import type { Node } from '../../../../engine';
import { tapOn } from '../../../../kits/replay/onStage';
import type { Bot, Goal } from '../../../../kits/replay/solution';
import type { MergeSystem } from './MergeSystem';
import { nextAct } from './player';

/** Plays a merge game by touches, as a person would. */
export const mergeBot =
  (system: MergeSystem): Bot =>
  () => [tapOn(nextTouch(system))];

export const firstRound = (system: MergeSystem): Goal => ({ what: 'rounds', count: () => system.round - 1, least: 1 });

/** A key or a board. While something moves, a touch there does no harm. */
export function nextTouch({ levelCom, model }: MergeSystem): Node {
  const level = levelCom!;
  const key = (name: string) => level.node.child(name)!;
  const act = nextAct(model);
  if (!act) return key('btnSend');
  if (act === 'compose') return key('btnCompose');
  const lifted = level.curMoveBroad;
  const pile = 'open' in act ? act.open : lifted?.pile === act.from ? act.to : (lifted?.pile ?? act.from);
  return level.boardOf(pile).node;
}
