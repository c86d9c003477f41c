import { Component, Figure, type Play } from '../../../engine';

/** A balloon: its child "待机" stands, its child "爆炸" bursts. */
export class BalloonLogic extends Component {
  balloonId = 0;
  isLife = true;
  private burst?: Play;

  pop(onGone?: () => void): void {
    this.showBurst(true);
    this.burst = this.node.child('爆炸')!.get(Figure)!.play('animation');
    this.burst.onComplete = () => {
      this.node.active = false;
      this.showBurst(false);
      onGone?.();
    };
  }

  /** Brings it back, also out of the middle of its burst. */
  restore(): void {
    if (this.burst) this.burst.onComplete = undefined;
    this.showBurst(false);
    this.node.active = true;
    this.isLife = true;
  }

  private showBurst(shown: boolean): void {
    this.node.child('待机')!.active = !shown;
    this.node.child('爆炸')!.active = shown;
  }
}
