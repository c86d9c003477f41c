import { Figure } from '../../../engine';
import { PGHIEffect } from './PGHIEffect';

/** A burst that is one round of its figure: straw, dust. */
export class PGHLeafEffect extends PGHIEffect {
  playAnimation(): void {
    const play = this.node.first(Figure)?.play('animation');
    if (play) play.onEnd = () => this.node.destroy();
  }
}
