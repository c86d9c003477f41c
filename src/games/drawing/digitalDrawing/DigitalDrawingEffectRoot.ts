/*
 * Answers each ShowAttackEffect event with an effect from the pool at the point sent along and
 * with a sound, so whoever strikes needs no reference to this component, only a point in world
 * space.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point } from '../../../engine';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { DigitalDrawingEventDef } from './DigitalDrawingDef';

/** Shows the dust of each blow. */
export class DigitalDrawingEffectRoot extends EffectPool {
  override onLoad(): void {
    this.listenTo(App.inst, DigitalDrawingEventDef.ShowAttackEffect, this.onShowAttackEffect);
  }
  onShowAttackEffect({ data }: Event<Point>): void {
    this.play(data);
    PlaySoundMgr.playSound('战斗');
  }
}
