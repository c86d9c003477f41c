import { assign, Component, ease, Figure, type Node, stopTweens, tween } from '../../engine';

/**
 * The look of a box, a truck or a boat. It moves those of these children that it has: every "wheel" turns, the
 * "driver" walks, the "wake" shows while it moves, the "door" slides and the "lid" drops. Pieces sit in "content",
 * before the pale pictures in "wishes".
 */
export class PackingBox extends Component {
  /** Pieces that have taken their seats. */
  landed = 0;
  private lastX = 0;

  get content(): Node {
    return this.node.child('content')!;
  }

  override onLoad(): void {
    this.lastX = this.node.x;
    this.setMoving(false);
  }
  override update(): void {
    const way = this.node.x - this.lastX;
    if (!way) return;
    this.lastX = this.node.x;
    for (const part of this.node.children)
      if (part.name === 'wheel') part.angle -= (way * 360) / (Math.PI * part.width);
  }

  setMoving(isMoving: boolean): void {
    const [driver, wake] = [this.node.child('driver'), this.node.child('wake')];
    driver?.get(Figure)?.play(isMoving ? 'yidong' : 'daiji', true);
    if (wake)
      tween(wake)
        .to(0.25, { opacity: isMoving ? 255 : 0 })
        .start();
  }

  open(): void {
    const door = this.node.child('door');
    if (door) tween(door).to(0.3, { scaleX: 0.12 }, ease.quadOut).start();
  }

  /** It sags under a new piece. */
  admit(place: number): void {
    this.node.child('wishes')!.children[place].active = false;
    tween(this.node).to(0.06, { scaleY: 0.94 }).to(0.2, { scaleY: 1 }, ease.backOut).start();
  }

  shut(): void {
    const [door, lid] = [this.node.child('door'), this.node.child('lid')];
    for (const figure of this.content.all(Figure)) figure.play('shengli', true);
    if (door) {
      stopTweens(door);
      tween(door).to(0.25, { scaleX: 1 }, ease.quadIn).start();
    }
    if (!lid) return;
    const { y } = lid;
    // At once: a tween begins with the next frame, and this one would show the box shut.
    assign(lid, { active: true, y: y + 90, opacity: 0 });
    tween(lid)
      .to(0.22, { y, opacity: 255 }, ease.quadIn)
      .call(() => this.content.destroyChildren())
      .start();
  }
}
