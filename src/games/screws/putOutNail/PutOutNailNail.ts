import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, Figure, type Node, stopTweens, tween } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { nudge } from '../../../kits/screen/nudge';
import { PutOutNailMouseJoint } from './PutOutNailMouseJoint';

/** Units of way from one tick of the thread to the next. */
const tickWay = 44;
/** A screw that stands further beside its rail has been pushed off it. */
const slack = 1;

/** A screw in its channel, which is its parent: it is out when its marker passes the parent's origin. */
export class PutOutNailNail extends Component {
  levelLogic?: { removeNail(nail: PutOutNailNail): void };
  mouseJoint!: PutOutNailMouseJoint;
  luomao!: Figure;
  groove!: Node;
  isMove = false;
  isPlayedZhuan = false;
  private tickedAt = 0;
  /** Where it last stood on its rail. */
  private railY = 0;

  override onLoad(): void {
    this.mouseJoint = this.node.get(PutOutNailMouseJoint)!;
    this.mouseJoint.putOutNailCom = this;
    this.luomao = this.node.child('luomao')!.get(Figure)!;
    this.luomao.play('daiji', false);
    this.tickedAt = this.node.y;
    this.railY = this.node.y;
  }

  onUpdate(): void {
    if (!this.isBesideRail) this.railY = this.node.y;
    if (!this.isMove) this.luomao.timeScale = 0;
    this.isMove = false;
    if (Math.abs(this.node.y - this.tickedAt) > tickWay) {
      this.tickedAt = this.node.y;
      PlaySoundMgr.playSound('tick');
    }
    this.checkPointOut();
  }
  onGrab(): void {
    PlaySoundMgr.playSound('xuanzhong');
    this.twitch();
  }
  onMove(): void {
    this.isMove = true;
    this.luomao.timeScale = 1;
    if (!this.isPlayedZhuan) this.luomao.play('zhuan', true);
    this.isPlayedZhuan = true;
  }
  /** A hard pull against a slanted tip pushes a screw off its rail. */
  onLetGo(): void {
    if (this.mouseJoint.enabled && this.isBesideRail) assign(this.node, { x: 0, y: this.railY });
  }
  /** It wants to be pulled. */
  onTap(): void {
    nudge(this.luomao.node, { y: 16 }, '滑一滑');
  }
  /** The screw that is in the way shows itself. */
  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (other.body?.type !== 'dynamic') return;
    PlaySoundMgr.playSound('pengzhuang');
    this.twitch();
  }

  checkPointOut(): void {
    if (this.node.parent!.toLocal(this.node.child('outPoint')!.worldPlace).y >= 0) this.onPutOut();
  }
  onPutOut(): void {
    this.mouseJoint.enabled = false;
    this.node.get(RigidBody)!.simulated = false;
    this.node.hitTest = () => false;
    PlaySoundMgr.playSound('ba');
    this.levelLogic?.removeNail(this);
    tween(this.node)
      .to(0.3, { y: this.node.y + 300, opacity: 0 })
      .call(() => this.node.destroy())
      .start();
    tween(this.groove).to(0.5, { opacity: 60 }).start();
  }

  private get isBesideRail(): boolean {
    return Math.abs(this.node.x) > slack;
  }
  private twitch(): void {
    const { node } = this.luomao;
    stopTweens(node);
    tween(node).to(0.06, { scaleX: 1.18 }).to(0.14, { scaleX: 1 }).start();
  }
}
