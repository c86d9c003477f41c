import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { BoxCollider, type Collider, Component, Figure, type Node } from '../../../../engine';
import { JianCiLogic } from './JianCiLogic';

export const fuseSeconds = 2;

/** Blows up when it is struck; a little later a support goes and what lay on it sets off. */
export class ZhaYaoLogic extends Component {
  disNode!: Node;
  sprNode!: Node;
  zhaDanSpine!: Figure;

  override onLoad(): void {
    this.zhaDanSpine = this.node.get(Figure)!;
    this.zhaDanSpine.play('daiji', true);
  }

  onCollisionEnter({ node: other }: Collider): void {
    if (other.name !== 'bullet') return;
    other.remove();
    this.node.removeComponent(this.node.get(BoxCollider)!);
    this.zhaDanSpine.play('baozha', false);
    PlaySoundMgr.playSound('baozha');
    this.scheduleOnce(() => {
      this.disNode.active = false;
      this.sprNode.get(JianCiLogic)!.isCanMove = true;
    }, fuseSeconds);
  }
}
