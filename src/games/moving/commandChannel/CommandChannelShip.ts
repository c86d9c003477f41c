/*
 * Moves one ship and keeps what is needed to undo it. A tap only sets the state; the stage's
 * updates then look one step ahead, and either take that step or stop the ship with a bump.
 * Touching a turn marker hands the ship to a tween, which gives it back to the updates when the
 * turn is done. The picture inside shakes on its own, so bumps never shift the collider or the
 * noted poses.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  BoxCollider,
  type Collider,
  Component,
  Figure,
  type Node,
  type Point,
  type Rect,
  stopTweens,
  tween,
} from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import {
  type CommandChannelArrowInfo,
  CommandChannelMoveState,
  CommandChannelTurnArrow,
  turnMarker,
} from './CommandChannelDef';
import type { CommandChannelGameLogic } from './CommandChannelGameLogic';

const { Stop, Move, Rotate } = CommandChannelMoveState;

/** Sails ahead when it is tapped, turns as its arrows say, and stops before other ships. At angle 0 it heads up. */
export class CommandChannelShip extends Component {
  /** Its turns in order; the last arrow is never used up. */
  arrowInfos: readonly CommandChannelArrowInfo[] = [];
  arrowNodes: readonly Node[] = [];
  /**
   * Above 0 once a turn has begun; undoing sets it back with the pose.
   */
  curArrowIndex = 0;
  moveState: CommandChannelMoveState = Stop;
  /** Units a second. */
  speed = 500;
  /** A tap's move has not been noted yet. */
  clicked = false;
  /** How it lay before each of its moves. */
  readonly moveStack: { x: number; y: number; angle: number; curArrowIndex: number }[] = [];
  /**
   * While this is true, a further hit stops the ship without a new bump.
   */
  isShake = false;
  levelLogic!: CommandChannelGameLogic;
  boxCollider!: BoxCollider;
  shipNode!: Node;
  /** The smoke of a bump. */
  yanwu!: Node;

  /**
   * The arrows must have been filled in before this runs, as the first one is shown here.
   */
  override onLoad(): void {
    this.boxCollider = this.node.get(BoxCollider)!;
    this.shipNode = this.node.find('squeeze/ship')!;
    this.arrowNodes = this.shipNode.children;
    this.yanwu = this.node.child('yanwu')!;
    this.yanwu.active = false;
    this.setCurArrowActive();
  }
  override lateUpdate(): void {
    this.node.child('wake')!.active = this.moveState !== Stop;
  }

  onClickToMove(): void {
    // A turn is finished first: a move noted in the middle of it would be undone to a slanting course.
    if (this.moveState !== Rotate) this.moveState = Move;
    // Also set in a turn; the move is then noted at the first free step after it.
    this.clicked = true;
  }

  onUpdate(dt: number): void {
    if (this.moveState !== Move) return;
    const { node, levelLogic } = this;
    const step = this.stepAhead(dt);
    // Looked for before the step is taken, so a ship stops short of the other instead of inside
    // it.
    const hit = this.willCollide(levelLogic.ships, step.x, step.y);
    if (hit) {
      this.moveState = Stop;
      if (!this.isShake) this.bumpInto(hit, step);
      levelLogic.onShipStop(this);
      return;
    }
    // Noted only once the way is free, so a tap on a blocked ship adds nothing to undo. The pose
    // is the one before this step.
    if (this.clicked) {
      this.moveStack.push({ x: node.x, y: node.y, angle: node.angle, curArrowIndex: this.curArrowIndex });
      levelLogic.pushStep(this);
      this.clicked = false;
      PlaySoundMgr.playSound('船开走音效');
    }
    node.x += step.x;
    node.y += step.y;
  }

  /**
   * Angles grow anticlockwise: at speed 500 and 0.02 s, angle 0 gives 10 up and angle 90 gives 10
   * to the left.
   */
  private stepAhead(dt: number): Point {
    const turned = (this.node.angle * Math.PI) / 180;
    return { x: -Math.sin(turned) * this.speed * dt, y: Math.cos(turned) * this.speed * dt };
  }
  /**
   * Tries a step of a sixtieth of a second without taking it. A list of one ship tells whether
   * that very ship is in the way.
   */
  isHeld(by: readonly CommandChannelShip[] = this.levelLogic.ships): boolean {
    const { x, y } = this.stepAhead(1 / 60);
    return this.moveState === Stop && !!this.willCollide(by, x, y);
  }
  /** Neither gives way, ever. */
  isNoseToNose(): boolean {
    return this.node.active && this.levelLogic.ships.some((other) => this.isHeld([other]) && other.isHeld([this]));
  }
  /** The step is given in the harbour's space. */
  willCollide(ships: readonly CommandChannelShip[], stepX: number, stepY: number): CommandChannelShip | undefined {
    const { x, y, parent } = this.node;
    const box = this.getAABB();
    // Boxes are in world units but the step is not, so it is scaled first. One factor serves both
    // axes, which needs a harbour that is neither rotated nor stretched.
    const { a: scale } = parent!.worldMatrix();
    const next = { ...box, x: box.x + scale * stepX, y: box.y + scale * stepY };
    // Ships behind don't count, even when they overlap, or a ship could not sail away from one it
    // touches. With a step of 0, 10 and another ship 50 below, the product is -500, so it is
    // passed over.
    const isAhead = (other: Node) => (other.x - x) * stepX + (other.y - y) * stepY >= 0;
    return ships.find(
      (ship) => ship !== this && ship.node.active && isAhead(ship.node) && rectsMeet(next, ship.getAABB()),
    );
  }
  getAABB(): Rect {
    return this.boxCollider.worldShape().box;
  }

  onCollisionEnter(other: Collider): void {
    if (other.tag !== turnMarker || this.moveState !== Move) return;
    // With three arrows the ship turns at indexes 0 and 1, and at 2 it sails straight over further
    // markers.
    if (this.curArrowIndex >= this.arrowInfos.length - 1) return;
    const { node } = this;
    // From here onUpdate leaves the ship alone, so only the tween moves it.
    this.moveState = Rotate;
    const { x, y } = node.parent!.toLocal(other.worldShape().centre);
    const isLeft = this.arrowInfos[this.curArrowIndex].arrow === CommandChannelTurnArrow.Left;
    this.curArrowIndex++;
    this.setCurArrowActive();
    // Ends on the marker's centre, which keeps the ship in the middle of its channel. The time
    // keeps its speed: 50 units at 500 take 0.1 s.
    tween(node)
      .to(Math.hypot(x - node.x, y - node.y) / this.speed, { x, y, angle: node.angle + (isLeft ? 90 : -90) })
      .call(() => {
        this.moveState = Move;
      })
      .start();
  }

  setArrowActive(shown: Node): void {
    for (const node of this.arrowNodes) node.active = node === shown;
  }
  setCurArrowActive(): void {
    this.setArrowActive(this.arrowInfos[this.curArrowIndex].node);
  }

  shake(direction: Point): void {
    const turned = Math.atan2(direction.y, direction.x) + (this.node.angle * Math.PI) / 180;
    this.isShake = true;
    // A new shake replaces a running one; its five swings take half a second and end at 0, so the
    // picture always comes back to its place.
    stopTweens(this.shipNode);
    const swing = tween(this.shipNode);
    for (const far of [5, -5, 5, -5, 0]) swing.to(0.1, { x: far * Math.cos(turned), y: far * Math.sin(turned) });
    swing
      .call(() => {
        this.isShake = false;
      })
      .start();
  }

  /**
   * Needs a noted pose, which the stage's stack ensures.
   */
  revoke(): void {
    const { curArrowIndex, ...pose } = this.moveStack.pop()!;
    // A turn still running would overwrite the restored pose and set the ship moving again.
    stopTweens(this.node);
    assign(this.node, pose);
    this.curArrowIndex = curArrowIndex;
    this.setCurArrowActive();
    this.moveState = Stop;
    this.clicked = false;
    // The ship may already have left the harbour.
    this.node.active = true;
    this.levelLogic.onShipStop(this);
  }
  flip(): void {
    this.node.angle += 180;
  }

  private bumpInto(hit: CommandChannelShip, step: Point): void {
    this.shake(step);
    hit.shake({ x: -step.x, y: -step.y });
    PlaySoundMgr.playSound('pengzhuang');
    // The smoke stays where it rose, also when the ship sails on.
    const { yanwu, node } = this;
    const figure = yanwu.get(Figure)!;
    const putBack = () => {
      yanwu.active = false;
      yanwu.remove();
      node.add(yanwu);
    };
    // The bow lies half the collider's length ahead of the centre. It is read in world units
    // because the smoke is about to change its parent.
    const bow = node.toWorld({ x: 0, y: this.boxCollider.size.height / 2 });
    yanwu.remove();
    this.levelLogic.node.add(yanwu);
    yanwu.worldPlace = bow;
    yanwu.active = true;
    figure.play('animation').onComplete = putBack;
  }
}
