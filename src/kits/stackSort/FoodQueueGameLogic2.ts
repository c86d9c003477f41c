import { Figure, type Node, type Picture, Sprite } from '../../engine';
import { FinishedStackLogic } from './FinishedStackLogic';

/** Finished stacks become a picture that bursts out. */
export class FoodQueueGameLogic2 extends FinishedStackLogic {
  /** By kind, counted from 1. */
  showSf: readonly Picture[] = [];

  protected fill({ children: [picture, burst] }: Node, kind: number): void {
    picture.get(Sprite)!.picture = this.showSf[kind - 1];
    picture.active = true;
    burst.active = true;
    burst.get(Figure)!.play('baozha_1');
  }
}
