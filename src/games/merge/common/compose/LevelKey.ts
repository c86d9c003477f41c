import type { ToneName } from '../../../../art/drawing/palette';
import { keyBuild, key as keyPicture } from '../../../../art/panels/keys';
import { Component, ease, Sprite, stopTweens, tween } from '../../../../engine';

const beatSeconds = 0.6;

/** One of the level's own keys: its face sinks under the finger. It may draw itself in for a neighbour. */
export class LevelKey extends Component {
  tone: ToneName = 'sun';
  /** Its width beside the neighbour; the side towards the screen's edge stays where it is. */
  narrow = 0;
  /** Swells and shrinks, so that the player sees that there is something to do. */
  calls = false;
  private wide = 0;
  private edge = 0;
  private beat = 0;

  override onLoad(): void {
    const { node } = this;
    this.wide = node.width;
    this.edge = node.x + (Math.sign(node.x) * node.width) / 2;
    node.on('start', () => this.press(true), this);
    for (const end of ['end', 'cancel'] as const) node.on(end, () => this.press(false), this);
  }

  /** What gets hidden under a finger is no longer down. */
  override onDisable(): void {
    this.press(false);
  }

  override update(dt: number): void {
    // It ends where it is at rest.
    if (!this.calls && !this.beat) return;
    this.beat += dt;
    if (this.beat >= beatSeconds) this.beat = 0;
    this.node.scale = 1 + 0.05 * Math.sin((Math.PI * this.beat) / beatSeconds);
  }

  drawIn(isNarrow: boolean): void {
    if (!this.narrow) return;
    const width = isNarrow ? this.narrow : this.wide;
    const x = this.edge - (Math.sign(this.edge) * width) / 2;
    tween(this.node).to(0.2, { width, x }, ease.smooth).start();
  }

  private press(isDown: boolean): void {
    const { node } = this;
    const { sink } = keyBuild(node.height);
    node.get(Sprite)!.picture = keyPicture(this.wide, node.height, this.tone, isDown ? 'down' : 'up');
    const face = node.child('face')!;
    stopTweens(face);
    if (isDown) face.y = this.restY - sink;
    else tween(face).to(0.16, { y: this.restY }, ease.backOut).start();
  }
  /** The face lies above the key's thickness. */
  private get restY(): number {
    return keyBuild(this.node.height).lip / 2;
  }
}
