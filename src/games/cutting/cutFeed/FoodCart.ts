import { Component, Figure, type Node, tween } from '../../../engine';

/** Turns the full box into a cart that its owner pulls away, and lets hungry friends run after it. */
export class FoodCart extends Component {
  load!: Node;
  friends!: Node;

  /** The owner, whose child this is, walks for so many seconds. */
  depart(box: Node, seconds: number): void {
    this.node.active = true;
    for (const part of ['back', 'container', 'front']) box.child(part)!.moveTo(this.load, 'pose');
    tween(this.load).by(0.15, { y: 20 }).start();
    const play = (motion: string) => {
      for (const friend of this.friends.children) friend.get(Figure)!.play(motion, true);
    };
    play('run');
    this.scheduleOnce(() => play('shengli'), seconds);
  }
}
