import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Figure, type Node, tween } from '../../../../engine';
import { playInTurn } from '../../../../kits/actors/playInTurn';

/** The straw of a full glass: as soon as it is there, the guest drinks and wishes for nothing more. */
export class Sip extends Component {
  guest!: Figure;
  wish!: Node;

  override onLoad(): void {
    PlaySoundMgr.playSound('hejiu');
    tween(this.wish).to(0.2, { scale: 0 }).start();
    playInTurn(this.guest, ['hejiu', 'shengli', 'daiji']);
  }
}
