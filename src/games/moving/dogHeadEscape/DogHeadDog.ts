/*
 * Shows one dog in its poses, keeps its body, head and touch area at matching lengths, and
 * remembers the cells it lies on. The game logic turns the node and fills `holdCell` and
 * `ocuppyCells`; cells point back through their own `dog`, so both sides must change together.
 * Poses go through `showAnim`, which switches pictures and figures at once.
 */
import { BoxCollider, Component, Figure, type Node, type Point, stage, stopTweens, tween } from '../../../engine';
import type { DogHeadCell } from './DogHeadCell';
import { ahead } from './yard';

/**
 * The values are indices into `pics`, so both must keep the same order.
 */
export enum DogAnimState {
  Normal,
  Drag,
  Collide,
}

/** A long dog. Its node stands on its tail cell, and its body lies along the node's x axis. */
export class DogHeadDog extends Component {
  static readonly normalAnims = ['daiji_1', 'daiji_2', 'daiji_3'];

  /** What the body's pictures are longer than `width`. */
  offset = 20;
  /** How far before the head it can be touched. */
  outset = 65;
  /** The angle at which it gets out. */
  tipAngle = 0;
  /**
   * Stays as it was during a drag, while the cells' own `dog` is cleared; the game logic fills it
   * anew on the drop.
   */
  ocuppyCells: DogHeadCell[] = [];
  /** The tail cell. */
  holdCell!: DogHeadCell;
  isReversed = false;
  private _width = 100;

  get normalPic(): Node {
    return this.node.child('normalPic')!;
  }
  get dragPic(): Node {
    return this.node.child('dragPic')!;
  }
  get collidePic(): Node {
    return this.node.child('collidePic')!;
  }
  /** By `DogAnimState`. */
  get pics(): Node[] {
    return [this.normalPic, this.dragPic, this.collidePic];
  }
  get headNode(): Node {
    return this.node.child('head')!;
  }
  get footNode(): Node {
    return this.node.child('feet')!;
  }
  get headSpine(): Figure {
    return this.headNode.get(Figure)!;
  }
  get footSpine(): Figure {
    return this.footNode.get(Figure)!;
  }
  /** The dust behind a running dog. */
  get tuowei1(): Node {
    return this.node.child('tuowei1')!;
  }
  get collider(): BoxCollider | undefined {
    return this.node.get(BoxCollider);
  }

  get width(): number {
    return this._width;
  }
  /**
   * The pictures and the head grow by `offset`, the node by `outset` as well: a width of 100 gives
   * pictures of 120, the head at 120 and a node of 185.
   */
  set width(width: number) {
    this._width = width;
    for (const pic of this.pics) pic.width = width + this.offset;
    this.headNode.x = width + this.offset;
    this.node.width = width + this.offset + this.outset;
  }
  /** From the middle of the tail cell to that of the head cell. */
  get collideWidth(): number {
    return this.collider?.size.width ?? this.node.width;
  }
  set collideWidth(width: number) {
    const { collider } = this;
    if (!collider) {
      this.width = width;
      return;
    }
    collider.size = { ...collider.size, width };
    // Half the width keeps the box's near end on the tail: 200 wide, it is centred on 100 and runs
    // from 0 to 200.
    collider.offset = { x: width / 2, y: 0 };
  }

  override onLoad(): void {
    this.showAnim(DogAnimState.Normal);
    this.tuowei1.active = false;
  }

  showAnim(state: DogAnimState): void {
    const { collidePic } = this;
    // A collision still running would otherwise call `backState` up to 0.24 seconds later and undo
    // the pose set here, such as that of a dog just picked up.
    stopTweens(collidePic);
    this.activePic(state);
    if (state === DogAnimState.Normal) {
      const { normalAnims } = DogHeadDog;
      this.playAnim(normalAnims[Math.floor(stage.random() * normalAnims.length)]);
    } else if (state === DogAnimState.Drag) this.playAnim('dianji');
    else {
      this.playAnim('pengzhuang');
      // `activePic` has just hidden the normal body; it is needed under the collision picture,
      // which starts out invisible.
      this.normalPic.active = true;
      collidePic.opacity = 0;
      tween(collidePic)
        .to(0.06, { opacity: 255 })
        .delay(0.18)
        .call(() => this.backState())
        .start();
    }
  }
  backState(): void {
    this.showAnim(DogAnimState.Normal);
  }
  activePic(state: DogAnimState): void {
    for (const [i, pic] of this.pics.entries()) pic.active = i === state;
  }
  playAnim(name: string, loop = true, onDone?: () => void): void {
    this.headSpine.play(name, loop);
    const feet = this.footSpine.play(name, loop);
    if (!loop) feet.onComplete = onDone;
  }

  hitTest(world: Point): boolean {
    return this.node.holds(world);
  }
  /**
   * The head is the occupied cell farthest from the tail, where the node stands. The cells must
   * have been filled before, since `reduce` throws on an empty list, and the node must not have
   * moved to another cell since.
   */
  getHeadCell(): DogHeadCell {
    const far = ({ node }: DogHeadCell) => Math.hypot(node.x - this.node.x, node.y - this.node.y);
    return this.ocuppyCells.reduce((head, cell) => (far(cell) > far(head) ? cell : head));
  }

  /** Its cells are free at once. */
  moveOut(): void {
    const { node } = this;
    this.tuowei1.active = true;
    for (const cell of this.ocuppyCells) {
      cell.dog = undefined;
      cell.ocuppyPic.active = false;
    }
    this.showAnim(DogAnimState.Drag);
    // That is 4000 units in 8 seconds. The game logic has already taken the dog off its list, so a
    // win does not wait for the run to end.
    tween(node)
      .to(8, ahead(node, node.angle, 4000))
      .call(() => node.destroy())
      .start();
  }
}
