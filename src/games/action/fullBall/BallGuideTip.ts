import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';

/** Shows how to pour, until a key has been let go. Its words go as soon as drops fall through them. */
export class BallGuideTip extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.BallGuideStep, this.hide);
    this.listenTo(App.inst, EventDef.BallCreateDrop, this.hideWords);
  }

  onReset(): void {
    this.node.active = true;
    this.node.child('words')!.active = true;
  }
  private hideWords(): void {
    this.node.child('words')!.active = false;
  }
  private hide(): void {
    this.node.active = false;
  }
}
