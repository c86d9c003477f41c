import { type Figure, stage } from '../../../../engine';
import { Actor } from '../../../../kits/actors/Actor';

/** Who looks for the hidden figure with the player. */
export class FDRoleLogic extends Actor {
  get roleSpine(): Figure | undefined {
    return this.figure;
  }

  playRoleSiKao(): void {
    this.play(stage.randomLook() > 0.5 ? 'sikao1' : 'sikao2');
  }
  playRoleWin(): void {
    this.play('shengli');
  }
  playRoleLose(): void {
    this.play('shibai');
  }
}
