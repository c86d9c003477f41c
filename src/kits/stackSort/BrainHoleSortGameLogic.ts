import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { GameLogicBase } from '../../flow/rules/GameLogicBase';
import { outcomeOf } from '../../flow/rules/LevelOutcome';

/** What all sorting levels do: they end when one of their pieces announces `GameOver`. */
export class BrainHoleSortGameLogic extends GameLogicBase {
  /** Seconds from the outcome to its banner. */
  succDelta = 1;
  failDelta = 1;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    PlaySoundMgr.playMusic('bgm');
  }

  onGameOver({ data }: Event): void {
    const { win } = outcomeOf(data);
    this.gameOver(win, win ? this.succDelta : this.failDelta);
  }
}
