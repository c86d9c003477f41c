import type { Point } from '../math';
import type { Picture } from '../picture';
import { stage } from '../stage';
import { Drawable, drawn } from './drawable';

/** What a camera paints into; a sprite shows it like a picture, upside down at scale (1, 1). */
export class RenderTexture implements Picture {
  readonly margin = 0;
  constructor(
    readonly name: string,
    readonly width: number,
    readonly height: number,
  ) {}
  svg(): string {
    return '';
  }
}

const cameras: Camera[] = [];

/** Shows the nodes of its groups as seen from its own node: a level's camera moves the level, never the windows. */
export class Camera extends Drawable {
  @drawn zoom = 1;
  @drawn groups: readonly string[] = [];
  @drawn target?: RenderTexture;

  /** The one that shows a level on the screen, if the running level has one. */
  static get ofLevel(): Camera | undefined {
    return cameras.find(({ target }) => !target);
  }

  override onEnable(): void {
    cameras.push(this);
    stage.seenAt = (node, point) => {
      const group = node.group;
      const camera = group && cameras.find((other) => !other.target && other.groups.includes(group));
      return camera ? camera.toWorld(point) : point;
    };
  }

  override onDisable(): void {
    cameras.splice(cameras.indexOf(this), 1);
  }

  /** The world point under a point of the screen. */
  toWorld({ x, y }: Point): Point {
    const { x: cx, y: cy } = this.node.worldPlace;
    return { x: cx + (x - stage.middle.x) / this.zoom, y: cy + (y - stage.middle.y) / this.zoom };
  }

  /** Where a world point is seen. */
  toScreen({ x, y }: Point): Point {
    const { x: cx, y: cy } = this.node.worldPlace;
    return { x: stage.middle.x + (x - cx) * this.zoom, y: stage.middle.y + (y - cy) * this.zoom };
  }
}
