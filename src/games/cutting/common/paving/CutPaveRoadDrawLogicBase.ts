import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../../engine';
import { IncisionDrawLogicBase } from '../../../../kits/cutting/IncisionDrawLogicBase';
import { placeOf } from '../../../../kits/input/isTap';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { sayAt } from '../../../../kits/screen/refusal';
import { checkCanCut, isInGround } from './grounds';

/** Cuts the ground until the time for drawing is over. */
export class CutPaveRoadDrawLogicBase extends IncisionDrawLogicBase {
  startWorldPoint: Point = { x: 0, y: 0 };
  endWorldPoint: Point = { x: 0, y: 0 };
  protected override readonly sparesTaps = true;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, RopeCutRescueEvent.DrawLineEnd, this.canNotDraw);
  }

  /** A stroke that is under way is dropped. */
  canNotDraw(): void {
    this.closeTouch();
    this.incisionLine.setVisible(false);
  }

  override onTouchStart(event: TouchEvent): void {
    this.startWorldPoint = event.location;
    this.endWorldPoint = event.location;
    super.onTouchStart(event);
  }
  override onTouchMove(event: TouchEvent): void {
    this.endWorldPoint = event.location;
    super.onTouchMove(event);
  }
  override onTouchEnd(event: TouchEvent): void {
    this.endWorldPoint = placeOf(event);
    super.onTouchEnd(event);
  }

  override canCut(): boolean {
    return checkCanCut([this.startWorldPoint, this.endWorldPoint]);
  }
  /** A line through the air or the firm land needs no word; a tap that has slid over a corner does. */
  override cutRefused(at: Point): void {
    const isMeant = this.canCut() || isInGround(this.startWorldPoint) || isInGround(at);
    if (isMeant) sayAt(this.node, at, '从外面下刀，切穿才算');
  }
  override beforeCut(): void {
    PlaySoundMgr.playSound('qiege');
  }
}
