/*
 * Gives the prey its fight and victory animations; PRRPiece handles the dragging.
 */
import { PRRPiece } from './PRRPiece';

/** A prey. */
export class PRRPigNode extends PRRPiece {
  protected readonly isWolf = false;

  playDaJia(): void {
    this.play('dajia');
  }
  protected onPlayerWon(): void {
    this.play('shengli');
  }
}
