import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, tween } from '../../../engine';
import { BBEventDef, type PlayerMove } from './BBDef';
import { BBGameLogic1 } from './BBGameLogic1';
import { BBLine } from './BBLine';
import { joins } from './BBMoveLogic';

/** The place of its ruins among the line's pictures. */
export const ruins = 3;

/** A rotten bridge: it carries one piece once, and breaks behind it. */
export class BBLine1 extends BBLine {
  isBroken = false;
  /** How long whoever walks on it needs. */
  moveTime = 0.5;
  private left = -1;

  override onLoad(): void {
    this.listenTo(App.inst, BBEventDef.ResetPoint, this.onResetPoint);
    this.listenTo(App.inst, BBEventDef.PlayerMove, this.onPlayerMove);
  }

  private onResetPoint({ data }: Event<number>): void {
    this.left = data;
  }
  private onPlayerMove({ data: { id, init } }: Event<PlayerMove>): void {
    if (init || this.isBroken || !joins(this.pair, this.left, id)) return;
    this.isBroken = true;
    BBGameLogic1.inst.moves.updateFloyd([this.pair], false);
    const look = this.node.children[0];
    const { y } = look;
    tween(look)
      .to(this.moveTime / 2, { y: y - 5 })
      .to(this.moveTime / 2, { y })
      .call(() => {
        this.setSpr(ruins);
        PlaySoundMgr.playSound('break');
      })
      .set({ scaleY: 1.3 })
      .to(0.25, { scaleY: 1 }, ease.backOut)
      .start();
  }
}
