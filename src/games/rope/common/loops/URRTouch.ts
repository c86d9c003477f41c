import { App } from '../../../../core/app/App';
import { Component, type TouchEvent } from '../../../../engine';
import { notYet } from '../../../../kits/input/notYet';
import { URREventDef } from './URREventDef';

/** Sends one tap at a time: a second one during a slide would spoil the place to which a rope node returns. */
export class URRTouch extends Component {
  private isBusy = false;

  override onLoad(): void {
    this.node.on('start', this.onTap, this);
  }

  private onTap({ location }: TouchEvent): void {
    if (this.isBusy) {
      notYet(location);
      return;
    }
    this.isBusy = true;
    const callback = () => {
      this.isBusy = false;
    };
    App.inst.dispatchEventWith(URREventDef.ClickRopeNode, { touchPos: location, callback });
  }
}
