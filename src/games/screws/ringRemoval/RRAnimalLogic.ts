import { Actor } from '../../../kits/actors/Actor';

/** Waits inside a ring, and runs off when that is gone. */
export class RRAnimalLogic extends Actor {
  playYiDong(): void {
    this.play('yidong');
  }
}
