import { tween } from '../../../engine';
import { RRAnimalLogic } from './RRAnimalLogic';
import { RRRingNodeLogic } from './RRRingNodeLogic';

/** A ring round an animal: the ring fades, and the animal leaves in its place. */
export class RRRingNodeLogic2 extends RRRingNodeLogic {
  tweenMove(): void {
    const animalSpineNode = this.node.parent!.child('动物Spine')!;
    tween(this.node)
      .to(0.2, { opacity: 0 })
      .call(() => {
        animalSpineNode.get(RRAnimalLogic)!.playYiDong();
        this.flyOff(animalSpineNode);
      })
      .start();
  }
}
