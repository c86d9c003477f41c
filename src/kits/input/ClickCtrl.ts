import { SoundMgr } from '../../core/services/SoundMgr';
import type { Point, TouchEvent } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { PolygonCollider } from '../../engine/overlaps';
import { placeOf } from './isTap';
import { TouchBase } from './TouchBase';

export enum ClickTouchType {
  按下 = 0,
  抬起 = 1,
  同时 = 2,
}

/** Makes a node clickable inside its polygon only. */
export class ClickCtrl extends TouchBase {
  clickEvents: readonly ((event: TouchEvent) => void)[] = [];
  touchType = ClickTouchType.抬起;
  /** A click counts only when the finger is inside the polygon at that moment, or has only rolled off its rim. */
  isCheckTouchEndPolygon = true;
  polygon: readonly Point[] = [];

  override onLoad(): void {
    this.polygon = this.node.get(PolygonCollider)?.points ?? [];
    this.node.hitTest = (point) => this._hitTest(point);
  }
  override onEnable(): void {
    this.node.on('start', this.hearStart, this);
    this.node.on('cancel', this.hearEnd, this);
  }

  _hitTest(point: Point): boolean {
    return pointInPolygon(this.node.toLocal(point), this.polygon);
  }
  _testPointInPolygon(point: Point): boolean {
    return this._hitTest(point);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this._testPointInPolygon(event.location)) return;
    if (this.touchType !== ClickTouchType.按下) this.node.on('end', this.hearEnd, this);
    if (this.touchType !== ClickTouchType.抬起) this._emitClickEvent(event);
  }
  override onTouchEnd(event: TouchEvent): void {
    this.node.off('end', this.hearEnd, this);
    // Who was told of the press waits for its end.
    if (event.interrupted && this.touchType !== ClickTouchType.同时) return;
    this._emitClickEvent(event);
    SoundMgr.playSound('click');
  }

  _emitClickEvent(event: TouchEvent): void {
    // The press has had its click already.
    const place = this.touchType === ClickTouchType.按下 ? event.location : placeOf(event);
    if (!this.isCheckTouchEndPolygon || this._testPointInPolygon(place))
      for (const click of this.clickEvents) click(event);
    event.stop();
  }
}
