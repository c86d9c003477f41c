import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { EventDef } from '../../../flow/rules/EventDef';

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
