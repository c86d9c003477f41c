import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import SGEventDef from './SGEventDef';

/** What shows the danger until the line is drawn. */
export class BeforeKickOff extends Component {
  onLoad(): void {
    App.inst.on(SGEventDef.DrawLineFinish, this.leave, this);
  }
  onDisable(): void {
    App.inst.off(SGEventDef.DrawLineFinish, this.leave, this);
  }

  private leave(): void {
    this.node.active = false;
  }
}
