import { App } from '../../../core/app/App';
import { Component, ease, tween } from '../../../engine';
import { GameStart } from './BuildBlockPaveDef';

/** The start button gives way under the finger and is gone. */
export class PressedOnce extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, GameStart, this.press);
  }

  private press(): void {
    tween(this.node).to(0.25, { scale: 0 }, ease.quadIn).start();
  }
}

/** Floats up as soon as it is shown. */
export class Rising extends Component {
  override onEnable(): void {
    tween(this.node).by(1.2, { y: 190 }, ease.quadOut).start();
  }
}
