import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure } from '../../../engine';

/** What fish and shark have in common: the drops that have hit them, and how many they can take. */
export class SeaCreature extends Component {
  waterNum = 20;
  laveNum = 10;
  venomNum = 10;
  readonly hitWaterArr = new Set<number>();
  readonly hitLaveArr = new Set<number>();
  readonly hitVenomArr = new Set<number>();
  protected figure!: Figure;
  private readonly played = new Set<string>();

  override onLoad(): void {
    this.figure = this.node.first(Figure)!;
    this.figure.play('daiji', true);
  }

  playLaveAni(): void {
    this.playOnce('yanjiang', 'huo_1');
  }
  playDuyeAnim(): void {
    this.playOnce('duye', 'du_1');
  }

  protected playOnce(motion: string, sound: string, loops = false): void {
    if (this.played.has(motion)) return;
    this.played.add(motion);
    this.figure.play(motion, loops);
    PlaySoundMgr.playSound(sound);
  }
}
