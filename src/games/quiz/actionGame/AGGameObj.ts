import { SoundMgr } from '../../../core/services/SoundMgr';
import type { PolygonCollider, TouchEvent } from '../../../engine';
import { bounce } from '../common/scenes/pieces';
import { report } from '../common/scenes/ReportedLogic';
import { AGDragCtrl } from './AGDragCtrl';
import { overlap } from './shapeOf';

/** Has to be out of the way before a tap on the marked thing counts. */
export class AGGameObj extends AGDragCtrl {
  targetCol!: PolygonCollider;

  checkGameOver(event: TouchEvent, mark?: string): void {
    SoundMgr.playSound('click');
    bounce(event.target);
    if (mark && !overlap(this.node, this.targetCol.node)) report(true);
  }
}
