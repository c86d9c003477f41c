import type { Event } from '../../core/app/Event';
import { AdaptSystem } from '../../core/services/AdaptSystem';
import { stage } from '../../engine';
import { GameLogicBase } from '../../flow/rules/GameLogicBase';

/** The base of levels in which something is cut and somebody must get down or across. */
export class RopeCutRescueGameLogic extends GameLogicBase {
  override winDelay = 1;
  override loseDelay = 1;

  override onLoad(): void {
    super.onLoad();
    // The first child grows until it covers the screen: make it the backdrop, or other screens get another level.
    const [backdrop] = this.node.children;
    if (!backdrop) return;
    // A little more, or the screen's last column of pixels is half that of what lies behind.
    const scale = 1.01 * backdrop.scale;
    const cover = () => {
      backdrop.scale = scale * AdaptSystem.defaultScale;
    };
    cover();
    this.listenTo(stage, 'resize', cover);
  }

  /** Games that hear of the outcome by event replace it. */
  onGameOver(result: boolean | Event): void {
    const win = result === true;
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
