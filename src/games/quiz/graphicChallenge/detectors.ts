import { Component, type Node } from '../../../engine';
import { wayBetween } from './enclosure';
import type { GCFences } from './GCFences';

const outside = { x: 0, y: 800 };

export abstract class GCDetectionColliderBase extends Component {
  fences!: GCFences;

  abstract get isMeetCondition(): boolean;
}

/** On a fence: another one has to meet it, but its ends may stick out past that. */
export class GCDetectionColliderPoint extends GCDetectionColliderBase {
  /** The number of its own fence. */
  own = 0;

  get isMeetCondition(): boolean {
    return this.fences.isJoined(this.own);
  }
}

/** On a figure: no way may lead to it from the other side. */
export class GCDetectionColliderRange extends GCDetectionColliderBase {
  /** Who must not get there; without anybody, the animals must not get out. */
  enemy?: Node;

  get isMeetCondition(): boolean {
    const from = this.enemy ? this.fences.placeOf(this.enemy) : outside;
    return !wayBetween(from, this.fences.placeOf(this.node), this.fences.lines());
  }
}
