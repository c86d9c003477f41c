import { cat, pig } from '../../art/figures/cast';
import { Component, component, Figure, type NodeProps, node } from '../../engine';

/** Cat and pig, who watch a game from both sides. */
export class Watchers extends Component {
  /** Both do this, for a moment or until they are told otherwise. */
  react(motion: string, forMoment = true): void {
    for (const one of this.node.children) one.get(Figure)!.play(motion, true);
    this.unschedule(this.wait);
    if (forMoment) this.scheduleOnce(this.wait, 1);
  }
  private readonly wait = () => this.react('daiji', false);
}

/** `away` is how far from the middle they stand. */
export const watchers = (away: number, scale: number, props: NodeProps = {}) =>
  node('cast', props, [
    component(Watchers),
    [cat, pig].map((figure, i) =>
      node('', { x: i ? away : -away, scale }, [component(Figure, { data: figure, auto: 'daiji' })]),
    ),
  ]);
