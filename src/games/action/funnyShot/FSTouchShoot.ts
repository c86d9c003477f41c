import { App } from '../../../core/app/App';
import { Component, type TouchEvent } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { FSEventDef } from './FSEventDef';

/** The key that fires while it is held; another finger may move a baffle meanwhile. */
export class FSTouchShoot extends Component {
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    for (const type of ['start', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const isHeld = event.type === 'start';
    this.node.scale = isHeld ? 0.94 : 1;
    App.inst.dispatchEventWith(FSEventDef.StartShoot, isHeld);
  }
}
