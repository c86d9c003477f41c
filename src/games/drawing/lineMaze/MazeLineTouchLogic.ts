/*
 * Fades its node a little with each move event until it is gone. Beginning a line stops the
 * wearing, and dropping that line lets it go on from the opacity reached.
 */
import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { LineMazeEvent } from './LineMazeEvent';

const goneAt = 50;

/** A cover that wears away under the finger, until the line begins. */
export class MazeLineTouchLogic extends Component {
  opacityDelta = 1;
  isCanTouch = true;

  override onLoad(): void {
    this.touchEventOn();
    this.listenTo(App.inst, LineMazeEvent.StartDrawLine, this.touchEventOff);
    this.listenTo(App.inst, LineMazeEvent.DropDrawLine, this.touchEventOn);
  }

  touchEventOn(): void {
    this.isCanTouch = true;
    this.node.on('move', this.touchMove, this, true);
  }
  touchEventOff(): void {
    this.isCanTouch = false;
    this.node.off('move', undefined, this);
  }
  touchMove(): void {
    if (!this.isCanTouch) return;
    this.node.opacity -= this.opacityDelta;
    // From an opacity of 60 with a delta of 1, the tenth move reaches 50 and removes the cover.
    if (this.node.opacity > goneAt) return;
    this.touchEventOff();
    this.node.destroy();
  }
}
