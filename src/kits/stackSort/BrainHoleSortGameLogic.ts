import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { EventDef } from '../../flow/rules/EventDef';
import { GameLogicBase } from '../../flow/rules/GameLogicBase';
import { outcomeOf } from '../../flow/rules/LevelOutcome';

/** What all sorting levels do: they end when one of their pieces announces `GameOver`. */
export class BrainHoleSortGameLogic extends GameLogicBase {
  /** Seconds from the outcome to its banner. */
  succDelta = 1;
  failDelta = 1;

  onLoad(): void {
    super.onLoad();
    App.inst.on(EventDef.GameOver, this.onGameOver, this);
    PlaySoundMgr.playMusic('bgm');
  }
  onDisable(): void {
    super.onDisable();
    App.inst.off(EventDef.GameOver, this.onGameOver, this);
  }

  onGameOver({ data }: Event): void {
    const { win } = outcomeOf(data);
    this.gameOver(win, win ? this.succDelta : this.failDelta);
  }
}
