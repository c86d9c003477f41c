import { Component, type Point } from '../../../engine';
import { wayBetween } from './enclosure';
import type { GCFences } from './GCFences';

export abstract class GCDetectionColliderBase extends Component {
  fences!: GCFences;

  abstract get isMeetCondition(): boolean;
}

/** On the end of a fence: another one has to meet it. */
export class GCDetectionColliderPoint extends GCDetectionColliderBase {
  /** The number of its own fence. */
  own = 0;

  get isMeetCondition(): boolean {
    return this.fences.meets(this.fences.placeOf(this.node), this.own);
  }
}

/** On a figure: no way may lead to it from the other side. */
export class GCDetectionColliderRange extends GCDetectionColliderBase {
  otherSide: Point = { x: 0, y: 0 };

  get isMeetCondition(): boolean {
    return !wayBetween(this.otherSide, this.fences.placeOf(this.node), this.fences.lines());
  }
}
