import { pointer } from '../../art/figures/drawn/pointer';
import { Component, component, Figure, type Node, node } from '../../engine';

class TapGuide extends Component {
  lesson!: { next(): Node | undefined };

  override update(): void {
    const target = this.lesson.next();
    this.node.opacity = target ? 255 : 0;
    if (target) this.node.worldPlace = target.worldPlace;
  }
}

/** A hand that taps on the node that `next` answers, and hides while it answers none. */
export const tapGuide = (next: () => Node | undefined): Node =>
  node('guide', { zIndex: 30, opacity: 0 }, [
    component(Figure, { data: pointer, auto: 'tap' }),
    component(TapGuide, { lesson: { next } }),
  ]);
