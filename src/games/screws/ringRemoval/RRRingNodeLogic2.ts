import { Figure, type Node, tween } from '../../../engine';
import type { Gathering } from '../../../kits/actors/Gathering';
import { RRAnimalLogic } from './RRAnimalLogic';
import { RRRingNodeLogic } from './RRRingNodeLogic';

/** A ring round an animal: the ring fades, and the animal leaves in its place. */
export class RRRingNodeLogic2 extends RRRingNodeLogic {
  /** Where the animals go ashore, and how large they are there. */
  shore!: Node;
  bank!: Gathering;
  override fadeTime = 0.05;

  override tweenMove(): void {
    const group = this.node.parent!;
    const animalSpineNode = group.child('动物Spine')!;
    // It runs past those who still wait.
    group.zIndex = 3;
    this.movePos = group.toLocal(this.shore.worldPlace);
    this.moveDis = Math.hypot(this.movePos.x - this.node.x, this.movePos.y - this.node.y);
    tween(this.node)
      .to(0.2, { opacity: 0 })
      .call(() => {
        animalSpineNode.get(RRAnimalLogic)!.playYiDong();
        this.flyOff(animalSpineNode);
        const share = this.shore.worldMatrix().a / animalSpineNode.children[0].worldMatrix().a;
        tween(animalSpineNode).delay(0.1).to(this.tweenTime, { scale: share }).start();
      })
      .start();
  }
  /** Another takes the animal's place, and leaps on from there. */
  protected override fades(): void {
    const { data, node } = this.node.parent!.first(Figure)!;
    this.bank.admit(data!, node.worldPlace);
  }
}
