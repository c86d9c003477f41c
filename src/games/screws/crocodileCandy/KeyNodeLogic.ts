import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, stopTweens, tween } from '../../../engine';

/** A pin, which slides out of the way when it is tapped. */
export class KeyNodeLogic extends Component {
  endPosX = 0;
  endPosY = 0;
  moveSpeed = 600;

  override onLoad(): void {
    this.endTouch();
  }
  /** Listens for the next tap. */
  endTouch(): void {
    this.node.on('start', this.touchStart, this);
  }

  touchStart(): void {
    const { node, endPosX: x, endPosY: y } = this;
    PlaySoundMgr.playSound('chou');
    stopTweens(node);
    tween(node)
      .to(Math.floor(Math.hypot(x - node.x, y - node.y)) / this.moveSpeed, { x, y })
      .start();
  }
}
