import type { Event } from '../../../core/app/Event';
import { Figure } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { FFBallType } from './FFDef';
import type { FFMaskRect } from './FFMaskRect';

/** The share of the travel by which a side must lead before its fans show it. */
const clearLead = 0.13;

/** Someone on one side of the fight, who cheers while that side gains ground and trembles while it loses. */
export class FFFan extends Onlooker {
  camp = FFBallType.Self;
  plank!: FFMaskRect;
  private mood = '';
  private isOver = false;

  override update(): void {
    if (this.isOver) return;
    const lead = (0.5 - this.plank.percent) * (this.camp === FFBallType.Self ? 1 : -1);
    this.show(lead > clearLead ? 'shengli' : lead < -clearLead ? 'jinzhang' : 'daiji');
  }

  protected override onOutcome({ data: { win } }: Event<{ win: boolean }>): void {
    this.isOver = true;
    this.show(win === (this.camp === FFBallType.Self) ? 'shengli' : 'shibai');
  }
  private show(mood: string): void {
    if (mood === this.mood) return;
    this.mood = mood;
    this.node.get(Figure)!.play(mood, true);
  }
}
