import type { Node } from '../../../engine';
import { Cabled, register } from '../common/plugs/Cabled';
import { showPlugged } from '../common/plugs/PlugDrag';
import { PSItemLogic } from './PSItemLogic';

/** A wall socket or a strip. Power, and its loss, run down every chain of strips. */
export class PSChaZuoLogic extends Cabled {
  isElectrified = true;
  /** The appliances and the strips that are plugged in here. */
  readonly currTelephoneNode: Node[] = [];
  readonly curChaZuoNode: Node[] = [];

  /** Of a strip's own plug. */
  showAdsorbState(isPlugged: boolean, head: Node, socketNode: Node): void {
    const socket = socketNode.get(PSChaZuoLogic)!;
    showPlugged(head, isPlugged);
    if (isPlugged && socketNode === this.node.parent) return;
    socket.addAbsrobChaZuoNode(isPlugged, this.node);
    if (!isPlugged || socket.isElectrified) this.electrifiedFun(isPlugged);
  }

  /** Doing nothing without a change is what ends chains that loop back. */
  electrifiedFun(isOn: boolean): void {
    if (isOn === this.isElectrified) return;
    this.isElectrified = isOn;
    const light = this.node.child('redLight');
    if (light) light.active = isOn;
    this.updateTelephone(isOn);
    this.updateChaZuo(isOn);
  }
  updateTelephone(isOn: boolean): void {
    for (const item of this.currTelephoneNode) item.get(PSItemLogic)!.showCdAnim(isOn);
  }
  updateChaZuo(isOn: boolean): void {
    for (const strip of this.curChaZuoNode) strip.get(PSChaZuoLogic)!.electrifiedFun(isOn);
  }

  addAbsrobTelephoneNode(isPlugged: boolean, item: Node): void {
    register(this.currTelephoneNode, isPlugged, item);
  }
  addAbsrobChaZuoNode(isPlugged: boolean, strip: Node): void {
    register(this.curChaZuoNode, isPlugged, strip);
  }
}
