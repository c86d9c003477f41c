import { SeaCreature } from './SeaCreature';

/** The fish on the dry: water saves it. */
export class CCFishLogic extends SeaCreature {
  override onLoad(): void {
    super.onLoad();
    this.figure.play('jinzhang', true);
  }

  playWinAni(): void {
    this.playOnce('shengli', 'sink', true);
  }
}
