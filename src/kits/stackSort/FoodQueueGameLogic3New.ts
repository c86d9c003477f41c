import { Figure, type Node } from '../../engine';
import { FinishedStackLogic } from './FinishedStackLogic';

/** Finished stacks come to life: they cheer once and go on swaying. */
export class FoodQueueGameLogic3New extends FinishedStackLogic {
  /** By kind. */
  skinNameArr: readonly string[] = [];

  skinOf(kind: number): string {
    return this.skinNameArr[kind];
  }

  protected fill({ children: [display] }: Node, kind: number): void {
    const figure = display.get(Figure)!;
    display.active = true;
    figure.skin = this.skinOf(kind);
    figure.play('shengli').onEnd = () => figure.play('shengli2', true);
  }
}
