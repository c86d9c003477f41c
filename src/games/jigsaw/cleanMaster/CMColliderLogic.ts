import { App } from '../../../core/app/App';
import { type Collider, Component } from '../../../engine';
import { type ItemContact, itemCollier } from './CleanMasterDef';

/** Tells the items what the colliders of its node run into. */
export class CMColliderLogic extends Component {
  onCollisionEnter(other: Collider, self: Collider): void {
    const contact: ItemContact = { selfNode: self.node, otherNode: other.node, selfTag: self.tag, otherTag: other.tag };
    App.inst.dispatchEventWith(itemCollier, contact);
  }
}
