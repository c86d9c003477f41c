import { Component, type Point, tween } from '../../../engine';

/** Lets a gate fade out now and then, and come back at the next of its places. */
export class FFTweenChangePos extends Component {
  randomPos: readonly Point[] = [];
  randomTime = 5;
  changeTweenTime = 0.25;
  isTweening = false;
  private timeCount = 0;
  private randomIndex = 0;

  onUpdate(dt: number): void {
    if (this.isTweening || !this.randomPos.length || !this.randomTime || !this.changeTweenTime) return;
    this.timeCount += dt;
    if (this.timeCount < this.randomTime) return;
    this.timeCount = 0;
    this.randomIndex = (this.randomIndex + 1) % this.randomPos.length;
    this.isTweening = true;
    tween(this.node)
      .to(this.changeTweenTime / 2, { opacity: 0 })
      .set(this.randomPos[this.randomIndex])
      .to(this.changeTweenTime / 2, { opacity: 255 })
      .call(() => {
        this.isTweening = false;
      })
      .start();
  }
}
