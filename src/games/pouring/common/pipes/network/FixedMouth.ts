import { Component, type Node, type TouchEvent } from '../../../../../engine';
import { LevelRoot } from '../../../../../flow/levels/LevelRoot';
import { beckon, highestPlace, refuseAt } from '../../../../../kits/screen/refusal';

/** Funnels, outlets and tanks stay where they are: whoever pulls at one learns what moves instead. */
export class FixedMouth extends Component {
  heads!: Node;
  words!: string;
  private isBusy = false;

  override onLoad(): void {
    // A head that is plugged in lies below, and is still to be taken.
    this.node.passTouches = true;
    this.node.on('start', this.refuse, this);
  }

  private refuse({ location }: TouchEvent): void {
    const heads = this.heads.children;
    if (this.isBusy || heads.some((head) => head.hitTest?.(location))) return;
    this.isBusy = true;
    this.scheduleOnce(() => {
      this.isBusy = false;
    }, 0.6);
    // On a short screen tanks stand higher than words may.
    const at = { x: location.x, y: Math.min(location.y, highestPlace()) };
    refuseAt(LevelRoot.inst.levelNode!, at, this.words);
    for (const head of heads) beckon(head.child('look')!);
  }
}
