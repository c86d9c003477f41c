import { BoxCollider, type Collider, Component, type Node, type Point } from '../../../../engine';
import { SheepGunBulletLogic } from './SheepGunBulletLogic';

/** A portal: once, it sends the shot out of its partner, mirrored. Its grandparent is the shot's parent. */
export class LvNodeLogic extends Component {
  otherLvNode!: Node;
  bulletNode?: Node;
  flyDev?: Point;

  onCollisionEnter({ node: other }: Collider): void {
    if (other.name !== 'bullet') return;
    const bullet = other.get(SheepGunBulletLogic)!;
    this.bulletNode = other;
    this.node.removeComponent(this.node.get(BoxCollider)!);
    this.flyDev = bullet.getFlyDev();
    const { x, y } = this.node.parent!.parent!.toLocal(this.otherLvNode.worldPlace);
    other.x = x;
    other.y = y;
    this.flyDev.x *= -1;
    bullet.startKnife({ data: this.flyDev });
  }
}
