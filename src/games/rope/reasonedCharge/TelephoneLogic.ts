import { ease, type Node, tween } from '../../../engine';
import { Cabled } from '../common/plugs/Cabled';
import { showPlugged } from '../common/plugs/PlugDrag';
import { ChaZuoLogic } from './ChaZuoLogic';
import { LifeJieMiGameLogic } from './LifeJieMiGameLogic';

/** A phone. Its plug and the plug's heads bear one name, by which the logic knows it. */
export class TelephoneLogic extends Cabled {
  /** Shown exactly while it charges. */
  cdNode!: Node;

  showAdsorbState(isPlugged: boolean, head: Node, socketNode: Node): void {
    const socket = socketNode.get(ChaZuoLogic)!;
    showPlugged(head, isPlugged);
    socket.addAbsrobNode(isPlugged, this.node);
    this.charge(isPlugged && socket.isElectrified, head.name);
  }
  showCdAnim(): void {
    if (!this.cdNode.active) this.charge(true, this.chaTouNode!.name);
  }

  /** The outer head comes off and lays the inner one bare. */
  changeChaTou(): void {
    const [inner, outer] = this.chaTouNode!.children;
    inner.active = true;
    outer.moveTo(this.node, 'place');
    outer.y += 100;
  }
  HeChengChaTou(piece: Node, mergePoint: Node): void {
    piece.moveTo(this.chaTouNode!, 'local');
    piece.x = piece.y = 0;
    mergePoint.active = false;
  }

  private charge(isCharging: boolean, name: string): void {
    this.cdNode.active = isCharging;
    if (isCharging) tween(this.cdNode).set({ scale: 1.2 }).to(0.3, { scale: 1 }, ease.backOut).start();
    this.node.parent!.get(LifeJieMiGameLogic)!.updatCdPhoneNum(isCharging, name);
  }
}
