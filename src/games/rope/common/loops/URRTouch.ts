import { App } from '../../../../core/app/App';
import { Component, type TouchEvent } from '../../../../engine';
import { URREventDef } from './URREventDef';

/** Sends every tap; a rope that still moves refuses its own. */
export class URRTouch extends Component {
  onLoad(): void {
    this.node.on('start', this.onTap, this);
  }

  private onTap({ location }: TouchEvent): void {
    App.inst.dispatchEventWith(URREventDef.ClickRopeNode, { touchPos: location });
  }
}
