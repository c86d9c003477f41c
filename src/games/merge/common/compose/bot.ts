import { type Node, stage } from '../../../../engine';
import type { MergeSystem } from './MergeSystem';
import { nextAct } from './player';

/** Plays a merge game by touches, as a person would, and has shown enough when so many rounds are over. */
export function mergeBot(system: MergeSystem, rounds: number): () => boolean {
  let finger: ReturnType<typeof stage.finger> | undefined;
  return () => {
    if (finger) finger = void finger.up();
    else {
      const { x, y } = nextTouch(system).worldPlace;
      finger = stage.finger().down(x, y);
    }
    return system.round > rounds;
  };
}

/** A key or a board. While something moves, a touch there does no harm. */
function nextTouch({ levelCom, model }: MergeSystem): Node {
  const level = levelCom!;
  const key = (name: string) => level.node.child(name)!;
  const act = nextAct(model);
  if (!act) return key('btnSend');
  if (act === 'compose') return key('btnCompose');
  const lifted = level.curMoveBroad;
  const pile = 'open' in act ? act.open : lifted?.pile === act.from ? act.to : (lifted?.pile ?? act.from);
  return level.boardOf(pile).node;
}
