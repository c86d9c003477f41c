import { SoundMgr } from '../../../core/services/SoundMgr';
import type { PolygonCollider, TouchEvent } from '../../../engine';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { bounce } from '../common/scenes/pieces';
import { report } from '../common/scenes/ReportedLogic';
import { overlap } from './shapeOf';

/** Has to be out of the way before a tap on the marked thing counts. */
export class AGGameObj extends DragCtrl {
  targetCol!: PolygonCollider;

  checkGameOver(event: TouchEvent, mark?: string): void {
    SoundMgr.playSound('click');
    bounce(event.target);
    if (mark && !overlap(this.node, this.targetCol.node)) report(true);
  }
}
