/*
 * Passes the time step to the figures below its node until they have their result. They are looked
 * up at each call, so figures added later count too.
 */
import { Component } from '../../../engine';
import { GCGameObject } from './GCGameObject';
import { GCMoveObject } from './GCMoveObject';

/** The figures below it. */
export class GCGameObjectMgr extends Component {
  getMoveObjNum(): number {
    return this.node.all(GCMoveObject).length;
  }
  onUpdate(dt: number): void {
    for (const object of this.node.all(GCGameObject)) if (!object.isOver) object.onUpdate(dt);
  }
}
