import { App } from '../../../core/app/App';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { PSItemLogic } from './PSItemLogic';

/** Won when every appliance that is still in the level runs; it can't be lost. */
export class PowerSocketGameLogic extends GameLogicBase {
  isGameOver = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, 'checkGameOver', this.checkWin);
  }

  checkWin(): void {
    const items = this.node.all(PSItemLogic);
    if (this.isGameOver || !items.every((item) => item.getIsSocket())) return;
    this.isGameOver = true;
    for (const item of items) if (item.isPlayShengli2) item.playShengli2();
    this.gameOver(true, this.winDelay);
  }
}
