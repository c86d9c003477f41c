import { Component, Figure, type Point } from '../../../../engine';

/** The hand of one side: it leaves its home for a move, comes back, and shows at the end how the duel went. */
export abstract class DuelHand extends Component {
  skeleton?: Figure;
  /** Home. */
  nodePos: Point = { x: 0, y: 0 };

  abstract readonly isPlayer: boolean;

  override onLoad(): void {
    this.skeleton = this.node.first(Figure);
    this.nodePos = { x: this.node.x, y: this.node.y };
  }

  /** `win` is the player's. */
  playGameResultAnimation(win: boolean): void {
    this.skeleton?.play(win === this.isPlayer ? 'shengli' : 'shibai');
  }
}
