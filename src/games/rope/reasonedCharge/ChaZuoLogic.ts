import type { Node } from '../../../engine';
import { Cabled, register } from '../common/plugs/Cabled';
import { showPlugged } from '../common/plugs/PlugDrag';
import { TelephoneLogic } from './TelephoneLogic';

/** A wall socket, or a strip that has power for good once its own plug is in. */
export class ChaZuoLogic extends Cabled {
  isElectrified = true;
  readonly currTelephoneNode: Node[] = [];

  showAdsorbState(isPlugged: boolean, head: Node): void {
    if (!isPlugged) return;
    const light = this.node.child('redLight');
    if (light) light.active = true;
    this.isElectrified = true;
    showPlugged(head, true);
    this.updateTelephone();
  }
  addAbsrobNode(isPlugged: boolean, phone: Node): void {
    register(this.currTelephoneNode, isPlugged, phone);
  }
  updateTelephone(): void {
    for (const phone of this.currTelephoneNode) phone.get(TelephoneLogic)!.showCdAnim();
  }
}
