import { App } from '../../../core/App';
import type { Event } from '../../../core/Event';
import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import type { Point } from '../../../engine';
import { EffectPool } from '../../../kits/EffectPool';
import { DigitalDrawingEventDef } from './DigitalDrawingDef';

/** Shows the dust of each blow. */
export class DigitalDrawingEffectRoot extends EffectPool {
  onLoad(): void {
    App.inst.on(DigitalDrawingEventDef.ShowAttackEffect, this.onShowAttackEffect, this);
  }
  onDisable(): void {
    App.inst.off(DigitalDrawingEventDef.ShowAttackEffect, this.onShowAttackEffect, this);
  }
  onShowAttackEffect({ data }: Event<Point>): void {
    this.play(data);
    PlaySoundMgr.playSound('战斗');
  }
}
