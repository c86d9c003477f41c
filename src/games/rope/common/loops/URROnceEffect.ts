/*
 * Gives effects one way to be started, and one that destroys its node at the end, before the
 * callback runs.
 */
import { Component, Figure } from '../../../../engine';
import type { Done } from './URREventDef';

export abstract class URRIEffect extends Component {
  abstract playAnimation(callback?: Done): void;
}

/** Plays its figure once and is gone. */
export class URROnceEffect extends URRIEffect {
  playAnimation(callback?: Done): void {
    this.node.first(Figure)!.play('animation', false).onEnd = () => {
      this.node.destroy();
      callback?.();
    };
  }
}
