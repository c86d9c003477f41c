/*
 * Holds where one pig lies and shapes it from a head, a body strip and a tail. Setting `length`
 * stretches the body, shifts the tail and sizes the touch area together, so a tween on that one
 * value makes the pig grow. The node is turned once by `dir`, while `forward` gives the same
 * heading in the parent's frame, where the walks and the shake take place.
 */
import { Component, Figure, type Node, type Point, Sprite, tween } from '../../../engine';
import {
  cellLength,
  forwards,
  PigArchCabbageAnim,
  PigArchCabbageDir,
  type PigArchCabbageSpriteInfo,
} from './PigArchCabbageDef';
import type { PigArchCabbageCell } from './PigArchCabbageMap';

/** Its node stands in the middle of the head's cell; in its own frame the body lies towards +y. */
export class PigArchCabbagePig extends Component {
  static readonly Dirs = forwards;
  /**
   * By heading, turning the body's +y to point backwards: 180 lets it hang down behind a pig that
   * heads up, and 90 lays it to the left of one that heads right.
   */
  static readonly Angles = [180, 0, -90, 90];

  /** Row and column of the head. */
  posIndex: Point = { x: 0, y: 0 };
  cellLength = cellLength;
  dir = PigArchCabbageDir.Down;
  type = 1;
  shakeRange = 100;
  /** Head first. */
  occupyCells: PigArchCabbageCell[] = [];
  isShake = false;
  headSpine!: Figure;
  tailNode!: Node;
  bodyNode!: Node;
  touchNode!: Node;
  private _length = 1;

  get forward(): Point {
    return PigArchCabbagePig.Dirs[this.dir];
  }
  /** In cells; a fraction while it grows. */
  get length(): number {
    return this._length;
  }
  set length(length: number) {
    this._length = length;
    // A length set before onLoad finds no nodes to shape yet; onLoad applies it afterwards.
    if (this.bodyNode) this.setLength(length);
  }

  override onLoad(): void {
    this.headSpine = this.node.child('headNode')!.get(Figure)!;
    this.tailNode = this.node.child('tailNode')!;
    this.bodyNode = this.node.child('bodyNode')!;
    this.touchNode = this.node.child('touchNode')!;
    this.node.angle = PigArchCabbagePig.Angles[this.dir];
    this.setLength(this.length);
  }

  setType({ pigBodySprite, pigTailSprite, pigSkin }: PigArchCabbageSpriteInfo): void {
    const tailSpine = this.tailNode.first(Figure)!;
    this.bodyNode.get(Sprite)!.picture = pigBodySprite;
    this.tailNode.child('tailSprite')!.get(Sprite)!.picture = pigTailSprite;
    this.headSpine.skin = pigSkin;
    tailSpine.skin = pigSkin;
    tailSpine.play(PigArchCabbageAnim.Idle, true);
  }
  /** Growing leaves it a hair off its whole length. */
  fixNum(): void {
    this.length = Math.round(this.length);
  }
  hitTest(world: Point): boolean {
    return this.touchNode.holds(world);
  }
  playAnim(name: PigArchCabbageAnim, loop = false): void {
    this.headSpine.play(name, loop);
  }
  shake(): void {
    const { x, y } = this.node;
    this.isShake = true;
    this.playAnim(PigArchCabbageAnim.Hit);
    tween(this.node)
      .to(0.1, { x: x + this.forward.x * this.shakeRange, y: y + this.forward.y * this.shakeRange })
      .to(0.1, { x, y })
      .call(() => {
        this.playAnim(PigArchCabbageAnim.Idle);
        this.isShake = false;
      })
      .start();
  }

  private setLength(length: number): void {
    // The body runs from the middle of the head's cell to the middle of the tail's, one cell less
    // than the length: 3 cells give a body of 202 and a touch area of 303.
    this.bodyNode.height = (length - 1) * this.cellLength;
    this.tailNode.y = this.bodyNode.height;
    this.touchNode.height = length * this.cellLength;
  }
}
