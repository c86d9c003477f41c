import { Component, ease, tween } from '../../../engine';

/** Half the way from the key to its twin place at the other edge of the screen. */
const reach = 300;

/** Where the room goes on: a tap slides it there and, at its end, back again. It stays in sight on the way. */
export class RoomKey extends Component {
  pan = 0;

  override onLoad(): void {
    this.node.on('end', this.slide, this);
  }
  override update(): void {
    const side = this.isFar ? -1 : 1;
    this.node.x = side * reach - this.node.parent!.x;
    this.node.scaleX = side;
  }

  private get isFar(): boolean {
    return this.node.parent!.x < -this.pan / 2;
  }
  private slide(): void {
    tween(this.node.parent!)
      .to(0.3, { x: this.isFar ? 0 : -this.pan }, ease.quadInOut)
      .start();
  }
}
