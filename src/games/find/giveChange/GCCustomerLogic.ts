/*
 * Plays a looped animation without restarting one that already runs, or plays it once and then
 * loops 'shengli'.
 */
import { Component, Figure } from '../../../engine';

export class GCCustomerLogic extends Component {
  playSalesAnimation(name: 'beisao' | 'zhaoduo' | 'zhaoshao', loop: boolean): void {
    const figure = this.node.first(Figure)!;
    if (!loop) {
      // Only the right change gets a single nod.
      figure.play(name).onComplete = () => figure.play('shengli', true);
    } else if (figure.playing() !== name) figure.play(name, true);
  }
}
