import type { Picture, Point } from '../../../../engine';
import { GraphicSprite } from '../../../../kits/ribbon/GraphicSprite';

/** One half of a loop. Its place among its siblings says what it lies over and under. */
export class URRRopeSprite extends GraphicSprite {
  initialSpriteFrame?: Picture;

  override onLoad(): void {
    super.onLoad();
    this.initialSpriteFrame = this.sprite.picture;
  }

  override stroke(points: readonly Point[], normals: readonly Point[]): void {
    super.stroke(points, normals);
    const { nu } = this.vertices;
    for (const [i, u] of nu.entries()) nu[i] = this.getU(u * this.node.width);
  }
  /** The picture repeats once for each width of the node; its outer twentieths are left out. */
  getU(length: number): number {
    const x = length / this.node.width;
    return Math.min(0.95, Math.max(0.05, x > 1 ? (Math.round(x * 100) % 100) / 100 : x));
  }

  changeSpr(frame?: Picture): void {
    this.sprite.picture = frame;
    this.sprite.markDirty();
  }
  resetSpr(): void {
    this.changeSpr(this.initialSpriteFrame);
  }
}
