/*
 * Plays one of several looping motions on the child `thing` of a finished picture, picked by
 * `life`. Every motion ends at rest, with the offsets, angle and scale it touched back at 0 or 1,
 * so that one round runs into the next without a jump. The child should therefore rest in that
 * same state before it starts.
 */
import { Component, ease, type Node, tween } from '../../../../engine';

/**
 * The tween is handed back unstarted, so that sway and wobble can chain more onto it.
 */
const twice = (thing: Node, seconds: number, there: Partial<Node>, back: Partial<Node>) =>
  tween(thing).to(seconds, there, ease.quadOut).to(seconds, back, ease.quadIn);

/** How a finished picture comes alive. */
const lives = {
  hop: (thing: Node) =>
    tween(thing)
      .to(0.1, { scaleX: 1.08, scaleY: 0.9, y: -26 })
      .to(0.22, { scaleX: 0.96, scaleY: 1.05, y: 60, angle: 5 }, ease.quadOut)
      .to(0.2, { scaleX: 1, scaleY: 1, y: 0, angle: 0 }, ease.quadIn),
  drive: (thing: Node) =>
    tween(thing)
      .to(0.2, { x: 40, angle: -5 }, ease.quadOut)
      .to(0.35, { x: -60, angle: 2 }, ease.quadIn)
      .to(0.35, { x: 0, angle: 0 }, ease.backOut),
  float: (thing: Node) =>
    tween(thing)
      .to(0.35, { x: -26, y: 44, angle: -8 }, ease.quadOut)
      .to(0.45, { x: 22, y: -10, angle: 7 })
      .to(0.25, { x: 0, y: 0, angle: 0 }),
  sway: (thing: Node) =>
    twice(thing, 0.14, { angle: 9 }, { angle: 0 }).then(twice(thing, 0.14, { angle: -9 }, { angle: 0 })),
  wobble: (thing: Node) =>
    twice(thing, 0.13, { scaleX: 1.14, scaleY: 0.9 }, { scaleX: 0.93, scaleY: 1.1 }).to(
      0.3,
      { scaleX: 1, scaleY: 1 },
      ease.backOut,
    ),
};
export type Life = keyof typeof lives;

/** The end of a level: the picture, whole and without seams, begins to move. */
export class JPResultAnimLogic extends Component {
  life: Life = 'hop';

  playAnim(): void {
    // The node is shown only now, so the picture may stay hidden during play.
    this.node.active = true;
    lives[this.life](this.node.child('thing')!).forever().start();
  }
}
