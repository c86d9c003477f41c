import { App } from '../../../core/app/App';
import { Component, tween } from '../../../engine';
import { PenEventDef } from '../../../kits/pens/PenEventDef';

/** The colours of the drawing under the pencils: they come out as the pencils go. */
export class Sketch extends Component {
  pencils = 1;
  private gone = 0;

  override onLoad(): void {
    this.listenTo(App.inst, PenEventDef.CheckGameOver, this.colour);
  }

  private colour(): void {
    // Pale for long, so that the pencils that are left stand out.
    const opacity = 255 * (++this.gone / this.pencils) ** 3;
    tween(this.node).to(0.2, { opacity }).start();
  }
}
