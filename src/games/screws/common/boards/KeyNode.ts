/*
 * Reports the first touch by a board of a falling group as a KeyBeHit event that carries the key's
 * node.
 */
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import { type Collider, Component } from '../../../../engine';
import { FunnyScrewGameEvent } from './FunnyScrewGameEvent';

/** Opens all locks when a falling board touches it, once. */
export class KeyNode extends Component {
  onCollisionEnter(other: Collider, self: Collider): void {
    if (!['upNode', 'downNode', 'dropNode'].includes(other.node.group ?? '')) return;
    // The collider goes before the event, so later boards find nothing to hit.
    this.node.removeComponent(self);
    QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.KeyBeHit, { keyNode: this.node });
  }
}
