/*
 * Ties a thing to the piece of ground under it. When a push of ground is announced, it hands its
 * place and node to the shared helper, which may move it and give it a new `gid`.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, type Point, type Rect } from '../../../engine';
import { type MovedPiece, RecaptureQYEvent } from './RecaptureQYDef';
import { RecaptureQYUtils } from './RecaptureQYUtils';

/** Anything that stands on the ground. */
export class RecaptureQYGameObject extends Component {
  _mGid?: number;

  /** The piece of ground that it counts on. */
  get gid(): number | undefined {
    return this._mGid;
  }
  set gid(gid: number | undefined) {
    this._mGid = gid;
  }
  /** No stroke may touch it. */
  get worldRect(): Rect {
    // Needs a child named `Rect`, whose box may differ from the single point that `worldPos`
    // gives.
    return this.node.child('Rect')!.worldBoxOfAll();
  }
  get worldPos(): Point {
    return this.node.worldPlace;
  }

  override onLoad(): void {
    this.listenTo(App.inst, RecaptureQYEvent.CheckPointInSplitPolygon, this.onCheckPoint);
  }

  private onCheckPoint({ data }: Event<MovedPiece>): void {
    const take = (gid: number) => {
      this.gid = gid;
    };
    // `gid` changes only if the helper calls `take`.
    RecaptureQYUtils.splitBlockMoveChild(data, this.worldPos, take, this.node);
  }
}
