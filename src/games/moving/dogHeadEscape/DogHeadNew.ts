/*
 * Stands between the player's fingers and the stage during the first lesson. A touch that begins
 * inside the round window is passed to `levelLogic`, and a `MoveOut` event brings the next step.
 * When the steps run out the node switches itself off, which also ends `isTeaching`. The logic,
 * windows, texts and way must be set before `onLoad`, since that runs the first step at once.
 */
import { App } from '../../../core/app/App';
import { assign, Component, Graphics, type Node, stopTweens, type TouchEvent, tween } from '../../../engine';
import { DogHeadEscapeEvent, type DogHeadEscapeGameLogic } from './DogHeadEscapeGameLogic';

const windowRadii = [100, 250];

/** Teaches the tap, then the turn. It lies over the board and hands on only touches that begin in its window. */
export class DogHeadNew extends Component {
  levelLogic!: DogHeadEscapeGameLogic;
  /** The middle of each step's window, and what is said there. */
  poses: readonly Node[] = [];
  descs: readonly Node[] = [];
  /** The way of the hand in the second step. */
  startNode!: Node;
  endNode!: Node;
  maskNode!: Node;
  hand!: Node;
  curStep = 0;
  /**
   * Ids of the touches passed on, so that fingers are told apart and one that began outside stays
   * ignored.
   */
  private readonly handedOn = new Set<number>();

  override onLoad(): void {
    this.maskNode = this.node.child('mask')!;
    this.hand = this.node.child('hand')!;
    this.node.on('start', this.onTouchStart, this);
    this.node.on('move', this.onTouchMove, this);
    this.node.on('end', this.onTouchEnd, this);
    this.node.on('cancel', this.onTouchEnd, this);
    this.listenTo(App.inst, DogHeadEscapeEvent.MoveOut, this.onMoveOut);
    this.levelLogic.isTeaching = true;
    this.runStep();
  }
  override onDisable(): void {
    this.levelLogic.isTeaching = false;
  }

  runStep(): void {
    const middle = this.poses[this.curStep];
    // No window is left: with two poses this happens at the second `MoveOut`.
    if (!middle) {
      this.node.active = false;
      return;
    }
    for (const [i, desc] of this.descs.entries()) desc.active = i === this.curStep;
    if (this.curStep === 0) this.anim1();
    else this.anim2();
    const stencil = this.maskNode.get(Graphics)!;
    // Without this the window of the step before would stay open too.
    stencil.clear();
    stencil.circle(middle.x, middle.y, windowRadii[this.curStep]);
    stencil.fill();
  }
  onMoveOut(): void {
    this.curStep++;
    this.runStep();
  }

  onTouchStart(event: TouchEvent): void {
    const { x, y } = this.maskNode.toLocal(event.location);
    const middle = this.poses[this.curStep];
    if (Math.hypot(x - middle.x, y - middle.y) > windowRadii[this.curStep]) return;
    this.handedOn.add(event.id);
    this.levelLogic.onTouchStart(event);
  }
  onTouchMove(event: TouchEvent): void {
    // The first step drops moves, so a dragged finger still counts as a tap.
    if (this.curStep > 0 && this.handedOn.has(event.id)) this.levelLogic.onTouchMove(event);
  }
  onTouchEnd(event: TouchEvent): void {
    // `delete` answers whether the id was there, so a touch is ended once at most. Cancelled
    // touches come here as well.
    if (this.handedOn.delete(event.id)) this.levelLogic.onTouchEnd(event);
  }

  anim1(): void {
    const { x, y } = this.poses[0];
    assign(this.hand, { x, y });
    tween(this.hand).to(0.2, { scale: 0.9 }).to(0.2, { scale: 1 }).forever().start();
  }
  anim2(): void {
    const [from, to] = [this.startNode, this.endNode].map(({ worldPlace }) => this.node.toLocal(worldPlace));
    // The pulse runs forever and may be stopped at any size, hence the reset to 1.
    stopTweens(this.hand);
    this.hand.scale = 1;
    tween(this.hand).set(from).to(1, to).delay(0.5).forever().start();
  }
}
