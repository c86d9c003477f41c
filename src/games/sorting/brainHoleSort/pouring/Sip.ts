import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Figure } from '../../../../engine';
import { playInTurn } from '../../../../kits/actors/playInTurn';

/** The straw of a full glass: as soon as it is there, the guest drinks. */
export class Sip extends Component {
  guest!: Figure;

  onLoad(): void {
    PlaySoundMgr.playSound('hejiu');
    playInTurn(this.guest, ['hejiu', 'shengli', 'daiji']);
  }
}
