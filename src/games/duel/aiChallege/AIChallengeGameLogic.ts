/*
 * Listens on App.inst for GameOver, whose data says whether the duel was won. A win plays its
 * sound and goes on as SubGameOver, while a loss goes to MainUIUtils and is not announced from
 * here.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { announce } from '../common/turns/announce';

/** Turns the end of a duel into the end of its stage. */
export class AIChallengeGameLogic extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, ({ data: win }: Event<boolean>) => {
      if (win) {
        PlaySoundMgr.playSound('shengli');
        announce(EventDef.SubGameOver);
      } else MainUIUtils.showGameFail(1);
    });
  }
}
