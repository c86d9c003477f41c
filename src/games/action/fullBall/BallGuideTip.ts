import { App } from '../../../core/App';
import { Component } from '../../../engine';
import { EventDef } from '../../../flow/EventDef';

/** Shows how to pour, until a key has been let go. */
export class BallGuideTip extends Component {
  onEnable(): void {
    App.inst.on(EventDef.BallGuideStep, this.hide, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.BallGuideStep, this.hide, this);
  }

  onReset(): void {
    this.node.active = true;
  }
  private hide(): void {
    this.node.active = false;
  }
}
