/*
 * Lights a bomb at its first contact with candy, the crocodile or another bomb, and lets that
 * contact decide which event the app gets. The flag set on lighting turns away later contacts and
 * makes update hold the body still until the node is destroyed.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Collider, Component, Figure, type Node } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { CandyEvent, Tag } from './CrocodileCandyDef';

/** A bomb. Candy, the crocodile or another bomb lights it; it then hangs where it is until it bursts. */
export class ZhaDanLogic extends Component {
  isZha = false;

  setZha(): void {
    this.isZha = true;
  }
  getIsZha(): boolean {
    return this.isZha;
  }

  onCollisionEnter({ tag }: Collider): void {
    if (this.isZha) return;
    const data = { collisionNode: this.node };
    if (tag === Tag.ball) this.explode(CandyEvent.zhaBall, data);
    else if (tag === Tag.crocodile) this.explode(CandyEvent.zhaEYu, data);
    else if (tag === Tag.bomb) this.explode(CandyEvent.zha, data);
  }

  /**
   * The event waits 2 s, the moment at which the motion in art.ts turns from body to blast, and
   * the node goes at 3.2 s, that motion's length.
   */
  explode(event: string, data?: { collisionNode: Node }): void {
    this.setZha();
    this.node.first(Figure)?.play('baozha', false);
    PlaySoundMgr.playSound('baozha');
    this.scheduleOnce(() => App.inst.dispatchEventWith(event, data), 2);
    this.scheduleOnce(() => this.node.destroy(), 3.2);
  }

  override update(): void {
    if (this.isZha)
      assign(this.node.get(RigidBody)!, { fixedRotation: true, gravityScale: 0, velocity: { x: 0, y: 0 } });
  }
}
