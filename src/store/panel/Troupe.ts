/*
 * On a 1.8 second schedule it picks a random figure other than the last to play 'shengli', then
 * 'daiji' again.
 */
import { Component, Figure, stage } from '../../engine';

/** Lets the figures below it cheer, one after the other. */
export class Troupe extends Component {
  private last?: Figure;

  override onEnable(): void {
    this.schedule(this.next, 1.8);
  }
  override onDisable(): void {
    this.unscheduleAll();
  }

  private readonly next = () => {
    const others = this.node.all(Figure).filter((figure) => figure !== this.last);
    const figure = others[Math.floor(stage.randomLook() * others.length)];
    // A lone figure is picked once; afterwards the filter leaves nobody.
    if (!figure) return;
    this.last = figure;
    figure.play('shengli', 2).onEnd = () => figure.play('daiji', true);
  };
}
