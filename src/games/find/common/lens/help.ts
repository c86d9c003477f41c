import { Label, type Node, stage } from '../../../../engine';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { ring } from '../../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../../kits/tips/tipPicture';
import { BMFindNodeLogic } from './BMFindNodeLogic';
import { HiddenTarget } from './HiddenTarget';
import { targetName } from './LensDef';
import { MirroScannerLogic } from './MirroScannerLogic';
import { verdictAt } from './nodes';

/** "2" takes the lens to the third target, "2!" taps twice there too, "done" presses the key. */
export function lensWords(move: string): Solution {
  if (move === 'done') return [{ wait: 0.6 }, { tap: verdictAt }];
  const { mirroNode, hideNode } = stage.root.first(MirroScannerLogic)!;
  const target = hideNode.child(targetName(Number.parseInt(move, 10)));
  if (!target) return [];
  const there: Spot = [target.x, target.y];
  // By a detour, so that it is a drag from anywhere, and a new scan of the same target.
  const detour: Spot = [target.x + (target.x > 0 ? -190 : 190), target.y];
  const pass: Solution = [{ drag: [[mirroNode.x, mirroNode.y], detour, there], for: 0.16 }];
  return move.endsWith('!') ? [...pass, { tap: there, times: 2 }, { wait: 0.9 }] : pass;
}

const notInTips = ['hand', 'dialog', 'clock'];

/** All that the lens would show, with a ring round each target that is still to be found. */
export function lensTip(level: Node): Node {
  const { mirroNode, hideNode } = level.first(MirroScannerLogic)!;
  return solvedTip(level, (copyOf) => {
    copyOf(mirroNode).destroy();
    for (const child of level.children) if (notInTips.includes(child.name)) copyOf(child).active = false;
    for (const target of hideNode.all(HiddenTarget)) {
      // As the lens shows it once it lies right over it.
      const tag = copyOf(target.node).child('hint')?.first(Label);
      if (tag) tag.text = target.hintText;
      if (!(target instanceof BMFindNodeLogic && target.getIsWrong())) {
        target.tipRing = ring([0, 0], 62);
        copyOf(target.node).add(target.tipRing, 0);
      }
    }
  });
}
