/*
 * Shows a screw at rest, lifted, flying, cracked or broken, and decides which boards bump into it.
 * A touch lifts it and sends SelectScrew; the answer comes from outside through flyTo,
 * moveIntoHole or putDown. Two child nodes carry the looks, initialState at rest and clickState
 * when lifted, and turn swaps them while cancelling any swap still waiting.
 */
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import {
  Component,
  ease,
  type Figure,
  type Node,
  type Picture,
  Sprite,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../../engine';
import { BodyCircle, type BodyShape, type Contact, RevoluteJoint, WeldJoint } from '../../../../engine/physics';
import { OneTap } from '../../../../kits/input/OneTap';
import { FunnyScrewGameEvent } from './FunnyScrewGameEvent';

/**
 * Heights of clickState within the node: a lift raises it by 90.
 */
const [restY, liftedY] = [15, 105];

/** A screw in a hole: a peg for every board but those that it pins. */
export class ScrewNode extends Component {
  circleColliderRadius = 30;
  isLock = false;
  isCanBreak = false;
  /** Its heads, from the first crack to the last. */
  cracking: readonly Picture[] = [];
  screwSpine?: Figure;

  weldJoint!: WeldJoint;
  initialState!: Node;
  clickState!: Node;
  lastGroup?: string;
  isMoving = false;
  isBroken = false;
  /**
   * Holds for the first 0.1 seconds after loading, during which onPreSolve switches off every
   * contact.
   */
  disableCollider = true;
  private isLifted = false;
  private readonly taps = new OneTap();

  override onLoad(): void {
    this.node.get(BodyCircle)!.radius = this.circleColliderRadius;
    this.weldJoint = this.node.get(WeldJoint)!;
    this.initialState = this.node.child('initialState')!;
    this.clickState = this.node.child('clickState')!;
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.Unlock, this.onUnlock);
    this.node.on('start', this.touchScrew, this);
    this.scheduleOnce(() => {
      this.disableCollider = false;
    }, 0.1);
  }

  onPreSolve(contact: Contact, _self: BodyShape, { node: board }: BodyShape): void {
    const hole = this.weldJoint.other;
    // A board counts as pinned when one of its joints leads to the same body that this screw is
    // welded to. Without this the peg would push against the board that turns around it.
    const pins = hole && board.group !== 'dropNode' && board.getAll(RevoluteJoint).some(({ other }) => other === hole);
    if (this.disableCollider || pins) contact.enabled = false;
  }

  touchScrew(event: TouchEvent): void {
    if (this.isMoving || this.isLock || this.isBroken) return;
    // One that breaks does so by quick taps.
    if (!this.isCanBreak && this.taps.repeatsChoice(event, this.isLifted)) return;
    this.isLifted = true;
    // Kept so that moveIntoHole can give the group back when the screw returns to its old hole.
    this.lastGroup = this.node.group;
    // This must come before the lift below, because turn stops the tweens of clickState.
    this.turn(this.showLifted, 0.05, 1);
    tween(this.clickState).to(0.1, { y: liftedY }).start();
    QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.SelectScrew, {
      screwNode: this.node,
      weldNode: this.weldJoint.other!.node,
      isCanBreak: this.isCanBreak,
    });
  }

  /** The head flies to a hole while the node stays; the tip, not the head, arrives there. */
  flyTo(hole: Node, seconds: number, done: () => void): void {
    // The shaft rises by 105 within clickState while clickState itself goes to the hole, which
    // leaves the tip on the hole and the head above it.
    const shaft = this.clickState.child('shaft')!;
    // A lift still under way would pull y against the flight.
    stopTweens(this.clickState);
    tween(shaft).to(seconds, { y: liftedY }, ease.quadOut).start();
    // clickState is a child of this node, so the hole's world place has to be turned into local
    // coordinates.
    tween(this.clickState)
      .to(seconds, { ...this.node.toLocal(hole.worldPlace) }, ease.quadOut)
      .call(done)
      .start();
  }

  moveIntoHole(isBack: boolean): void {
    this.isLifted = false;
    if (isBack) this.node.group = this.lastGroup;
    // Touches are ignored until the scheduled call runs.
    this.isMoving = true;
    this.scheduleOnce(() => {
      this.isMoving = false;
    });
    this.turn(this.showAtRest, 0.2, 0);
    tween(this.clickState).to(0.3, { y: restY }, ease.quadOut).start();
  }

  /** Without any motion. */
  putDown(): void {
    this.isLifted = false;
    this.turn(this.showAtRest, 0, 0);
    // turn only schedules this look, so it is also applied at once. The shaft tweens that turn
    // starts then run on a hidden node.
    this.showAtRest();
    this.clickState.y = restY;
    this.isMoving = false;
  }

  /** They grow each time that it is put back. */
  showCracks(times: number): void {
    // Past the last picture the index stays put: with three pictures, the fifth time still shows
    // index 2.
    for (const head of [this.initialState, this.clickState.find('shaft/head')!])
      head.get(Sprite)!.picture = this.cracking[Math.min(times, this.cracking.length - 1)];
  }

  showBreak(): void {
    // From here on touchScrew ignores the screw, and an undo unpins whatever it held.
    this.isBroken = true;
    this.initialState.active = false;
    if (!this.screwSpine) return;
    this.screwSpine.node.active = true;
    this.screwSpine.play('step_1');
  }

  onUnlock(): void {
    this.isLock = false;
  }

  /** Turns out (1) or in (0). Only the newest change of look counts, however quickly the taps come. */
  private turn(show: () => void, delay: number, out: number): void {
    // Cancelling works by function identity, which is why both looks are arrow functions stored in
    // fields and not methods.
    this.unschedule(this.showLifted);
    this.unschedule(this.showAtRest);
    this.scheduleOnce(show, delay);
    const shaft = this.clickState.child('shaft')!;
    const [thread, head] = shaft.children;
    for (const part of [this.clickState, shaft, thread, head]) stopTweens(part);
    tween(shaft)
      .to(0.2, { y: out ? 0 : -restY })
      .start();
    tween(thread)
      .to(out ? 0.1 : 0.18, { scaleY: out })
      .start();
    // Out gives an angle of 360 and a scale of 1.12; in winds back to 0 and 1.
    tween(head)
      .to(out ? 0.35 : 0.2, { angle: 360 * out, scale: 1 + 0.12 * out }, ease.quadOut)
      .start();
  }

  private readonly showLifted = () => {
    this.initialState.active = false;
    this.clickState.active = true;
  };
  private readonly showAtRest = () => {
    this.initialState.active = true;
    this.clickState.active = false;
  };
}
