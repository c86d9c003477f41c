import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import SGEventDef from './SGEventDef';

/** What shows the danger until the line is drawn. */
export class BeforeKickOff extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, SGEventDef.DrawLineFinish, this.leave);
  }

  private leave(): void {
    this.node.active = false;
  }
}
