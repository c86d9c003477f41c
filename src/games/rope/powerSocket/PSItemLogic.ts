/*
 * Keeps apart whether the plug sits in a socket and whether the appliance runs. Plugging comes in
 * through showAdsorbState, a change of a strip's power straight through showCdAnim, and each start
 * of running asks the level's logic for a win.
 */
import type { Figure, Node } from '../../../engine';
import { Cabled } from '../common/plugs/Cabled';
import { showPlugged } from '../common/plugs/PlugDrag';
import { PowerSocketGameLogic } from './PowerSocketGameLogic';
import { PSChaZuoLogic } from './PSChaZuoLogic';

/** An appliance: it runs while its plug sits in a socket that has power. */
export class PSItemLogic extends Cabled {
  itemSpine!: Figure;
  /** Shown while it runs. */
  glow?: Node;
  isLoopShengli1 = true;
  isPlayShengli2 = false;
  private isAdsorbed = false;
  private isSocket = false;

  getIsSocket(): boolean {
    return this.isSocket;
  }
  getIsAdsorbed(): boolean {
    return this.isAdsorbed;
  }

  showAdsorbState(isPlugged: boolean, head: Node, socketNode: Node): void {
    const socket = socketNode.get(PSChaZuoLogic)!;
    showPlugged(head, isPlugged);
    this.isAdsorbed = isPlugged;
    socket.addAbsrobTelephoneNode(isPlugged, this.node);
    // In a strip without power the appliance counts as plugged in but stays idle, until the
    // strip's updateTelephone starts it.
    this.showCdAnim(isPlugged && socket.isElectrified);
  }
  showCdAnim(isOn: boolean): void {
    if (isOn && this.isSocket) return;
    // Must be set before checkWin, which reads it through getIsSocket.
    this.isSocket = isOn;
    if (this.glow) this.glow.active = isOn;
    this.itemSpine.play(isOn ? 'shengli' : 'daiji', !isOn || this.isLoopShengli1);
    if (isOn) this.node.parent!.get(PowerSocketGameLogic)!.checkWin();
  }
  playShengli2(): void {
    this.itemSpine.play('shengli2');
  }
}
