import { assign, type Node, stopTweens } from '../../../../engine';
import { RevoluteJoint, RigidBody, WeldJoint } from '../../../../engine/physics';
import { ColliderBox } from './ColliderBox';
import type { FunnyScrewGameLogic } from './FunnyScrewGameLogic';
import { HoleNode } from './HoleNode';
import { ScrewNode } from './ScrewNode';

/** Puts a piece back as it was when this was made. */
type Restore = () => void;

function saveHole(node: Node): Restore {
  const hole = node.get(HoleNode)!;
  const [pinned, overlapping, isWeld] = [[...hole.getCurrWeldBox()], [...hole.colliderNodeArr], hole.isWeld];
  return () => assign(hole, { currWeldBox: [...pinned], colliderNodeArr: [...overlapping], isWeld });
}

function saveScrew(node: Node): Restore {
  const { group, x, y } = node;
  // One that is gone sits in no hole, though an undo may have told it so: another one may sit there by now.
  const connectedBody = node.parent ? node.get(WeldJoint)!.other : undefined;
  return () => {
    stopTweens(node);
    assign(node, { group, x, y });
    node.get(WeldJoint)!.other = connectedBody;
    node.get(RigidBody)!.sync();
  };
}

function saveBox(node: Node): Restore {
  const { group, x, y, angle } = node;
  const body = node.get(RigidBody)!;
  // Without it a board on its only first pin would come back swinging.
  const { fixedRotation } = body;
  const joints = node.getAll(RevoluteJoint).map(({ other, anchor }) => ({ other, anchor }));
  return () => {
    assign(node, { group, x, y, angle });
    for (const joint of node.getAll(RevoluteJoint).reverse()) node.removeComponent(joint);
    for (const joint of joints) node.addComponent(RevoluteJoint, joint);
    assign(body, { fixedRotation, simulated: true });
    body.sync();
  };
}

/** The moves of the running level, to be taken back. Locks, keys, broken screws and the clock are no part of it. */
class _ScrewHistory {
  historyList: { dropNodeArr: Node[]; holeMap: Restore[]; screwMap: Restore[]; boxMap: Restore[] }[] = [];
  holeList: Node[] = [];
  boxList: Node[] = [];
  screwList: Node[] = [];
  funnyScrewGameLogic!: FunnyScrewGameLogic;

  init(logic: FunnyScrewGameLogic): void {
    this.funnyScrewGameLogic = logic;
    this.historyList = [];
    this.holeList = logic.node.all(HoleNode).map(({ node }) => node);
    this.boxList = logic.node.all(ColliderBox).map(({ node }) => node);
    this.screwList = logic.node.all(ScrewNode).map(({ node }) => node);
  }

  record(): void {
    this.historyList.push({
      dropNodeArr: [...this.funnyScrewGameLogic.dropNodeArr],
      holeMap: this.holeList.map(saveHole),
      screwMap: this.screwList.map(saveScrew),
      boxMap: this.boxList.map(saveBox),
    });
  }

  canBack(): boolean {
    return this.historyList.length > 1;
  }

  back(): void {
    if (!this.canBack()) return;
    this.historyList.pop();
    const { dropNodeArr, holeMap, screwMap, boxMap } = this.historyList.at(-1)!;
    const logic = this.funnyScrewGameLogic;
    logic.currSelectScrew?.putDown();
    logic.deselect();
    logic.dropNodeArr = [...dropNodeArr];
    for (const restore of [...holeMap, ...screwMap, ...boxMap]) restore();
    // What a broken screw held hangs from the others alone, and its hole takes a screw again.
    for (const node of this.screwList) {
      const hole = node.get(ScrewNode)!.isBroken && node.get(WeldJoint)!.other?.node;
      if (hole) logic.unpin(hole);
    }
  }
}

export const ScrewHistory = new _ScrewHistory();
