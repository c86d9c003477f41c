/*
 * Lets the game logic start one of the parrot's animations by name.
 */
import { Actor } from '../../../kits/actors/Actor';

/** The seller's parrot. */
export class BMBridNodeLogic extends Actor {
  playbridAnim(name: string): void {
    this.play(name);
  }
}
