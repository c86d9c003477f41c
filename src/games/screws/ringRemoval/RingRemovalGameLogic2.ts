import { RingRemovalGameLogic } from './RingRemovalGameLogic';
import { RRRingNodeLogic2 } from './RRRingNodeLogic2';

/** For boards on which each ring forms a group with its animal. */
export class RingRemovalGameLogic2 extends RingRemovalGameLogic {
  protected override findRings(): RRRingNodeLogic2[] {
    const groups = this.node.find('LevelNode/GameNode')!.children;
    return groups.flatMap((group) => group.child('环spine')?.get(RRRingNodeLogic2) ?? []);
  }
}
