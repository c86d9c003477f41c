import { Component, component, type Node, node, PolygonCollider, pictureNode, stage } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import type { Solution } from '../replay/solution';
import { spotOf } from '../replay/spotOf';
import { guideHand } from '../screen/GuideHand';
import { clipPicture, clipRush, keyBadge, lockPicture, type PenLook, penPicture } from './art';
import { fitTable, tableSize } from './desk';
import { clipEnd, exitDistance, type Lying, onTable, type Pen, penSize, strip } from './layout';
import { OCClipNode } from './OCClipNode';
import { OCLockNode } from './OCLockNode';
import { OCObjNode } from './OCObjNode';

export interface PenBoard {
  /** The lowest first. */
  pens: Pen[];
  /** "p2" slides the pen at index 2 out; "c2" takes its clip off first. */
  solution?: string[];
  /** The hand shows the first move. */
  guide?: boolean;
}

/** No tap is heard while something slides, so the way across the table has to be over before the finger is back. */
const penMoveSpeed = 3000;
const clipMoveSpeed = 1100;

class PenGroups extends Component {
  override onLoad(): void {
    // A stopped clip stays where it is, and could otherwise close another's only way.
    stage.groups.apart('clip', 'clip');
  }
}

function lockNode(pen: Pen, { x, y, angle }: Lying): Node {
  const half = penSize.lockLength / 2;
  return node('lock', { x, y, angle }, [
    component(OCLockNode),
    component(PolygonCollider, { points: strip(-half, half, penSize.lockWidth) }),
    pictureNode('picture', lockPicture(pen.tone)),
  ]);
}

function penNode(pen: Pen, index: number, look: PenLook, locks: Node[]): Node {
  const { x, y, angle, length, tone, clip, grip = 0 } = pen;
  const { body, touch, clipLength, clipWidth } = penSize;
  const isShakeX = Math.abs(Math.cos((angle * Math.PI) / 180)) > 0.7;
  const connectLockArr = locks.map((lock) => lock.get(OCLockNode)!);
  const penMoveEndPos = onTable(pen, exitDistance(pen));
  // Longer than the pen, so that a clip that was stopped at the very end can still be tapped.
  return node(`pen${index}`, { x, y, angle, size: [length + 20, touch] }, [
    component(OCObjNode, { penMoveEndPos, penMoveSpeed, isShakeX, shakeTime: 0.06, connectLockArr }),
    component(PolygonCollider, { points: strip(-length / 2, length / 2 - 10, body) }),
    pictureNode('picture', penPicture(look, tone, length)),
    node('grip', { x: grip }, [locks.length > 0 && pictureNode('key', keyBadge(tone))]),
    node('clip', { x: clip, group: 'clip' }, [
      // Backs off further than it travels in a step: else it would go on touching, and pass at the next tap.
      component(OCClipNode, { clipMoveEndPos: { x: clipEnd(pen), y: 0 }, clipMoveSpeed, clipOffset: 20 }),
      component(PolygonCollider, { points: strip(-clipLength / 2, clipLength / 2, clipWidth) }),
      pictureNode('picture', clipPicture(tone)),
      pictureNode('rush', clipRush(), { x: 62, active: false }),
    ]),
  ]);
}

/** The node "Root" with all pens and their locks. */
export function penBoard({ pens, solution, guide }: PenBoard, look: PenLook): Node {
  const locks = pens.map((pen) => (pen.locks ?? []).map((lock) => lockNode(pen, lock)));
  const hand = (move: string) => {
    const pen = pens[Number(move.slice(1))];
    const { x, y } = onTable(pen, move[0] === 'c' ? pen.clip : (pen.grip ?? 0));
    return guideHand([[x, y]]);
  };
  return node('Root', { size: tableSize }, [
    fitTable(),
    component(PenGroups),
    pens.map((pen, i) => penNode(pen, i, look, locks[i])),
    locks,
    guide && solution && hand(solution[0]),
  ]);
}

export function penWords(move: string): Solution {
  const pens = LevelRoot.inst.levelNode!.all(OCObjNode);
  const { node: pen, penMoveEndPos: end } = pens.find(({ node }) => node.name === `pen${move.slice(1)}`)!;
  const out = [
    { tap: spotOf(pen.child('grip')!) },
    { wait: Math.hypot(end.x - pen.x, end.y - pen.y) / penMoveSpeed + 0.1 },
  ];
  const off = [{ tap: spotOf(pen.child('clip')!) }, { wait: pen.width / clipMoveSpeed }];
  return [{ wait: 0.05 }, ...(move[0] === 'c' ? off : []), ...out];
}
