/*
 * Runs the arm as a list of contacts, from the shoulder to the newest pillar. In play, each update
 * steers the hand's body by velocity, follows its way in short parts to add, turn or drop the last
 * contact, and draws the line from the hand back to the shoulder. Letting go starts the way back,
 * on which physics is off and the hand is placed step by step along the same contacts; at its end
 * the list shrinks to the shoulder and play goes on. A treasure held on release travels in the
 * hand, and the level is won when it reaches the shoulder.
 */
import { tone } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  type Color,
  Component,
  type Figure,
  Graphics,
  type Node,
  overlaps,
  type Point,
  type PolygonCollider,
  type TouchEvent,
} from '../../../engine';
import { distance, pointInPolygon, rectHolds } from '../../../engine/geometry';
import { physics, RigidBody } from '../../../engine/physics';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { LTColumn } from './LTColumn';
import { LTColumnWrap } from './LTColumnWrap';
import { calcQieDian, radOnePointOnCircle, radTwoPOnR } from './tangents';

/** Units that the hand comes back in one step. */
const backStep = 10;
/** A hand that went further in one step is followed in parts, or the rope would jump over pillars. */
const wrapStep = 10;

/** The arm: follows the finger, wraps round pillars, and pulls back with what it holds. Its node is the shoulder. */
export class LTRope extends Component {
  pointArea!: Node;
  /** The hand. */
  ropeEnd!: Node;
  playerSpine!: Figure;
  /** Shows its first child in play and its second after the win. */
  otherNode!: Node;
  otherPos!: Node;
  buildEdgePolygonCol!: PolygonCollider;
  targetPolygonCol!: PolygonCollider;
  catchTargetRopeColor: Color = tone.sky.base;
  ropeRecoverSpeed = 10;
  ropeDragSpeed = 10;
  outNodeOpacityTime = 1;

  /** Oldest first; the first is the shoulder. */
  columns: LTColumnWrap[] = [];
  /** A finger is down. */
  flag = false;
  isPlayBackAnim = false;
  isCatchTarget = false;
  isGameOver = false;
  /**
   * Index in columns of the contact that the hand is heading for on its way back; it reaches -1
   * once the shoulder is passed.
   */
  private backIndex = 0;
  private mouseWorldPos: Point = { x: 0, y: 0 };
  private buildEdgePolygon: Point[] = [];
  private targetPolygon: Point[] = [];
  private originRopeColor!: Color;
  private ropeRigidBody!: RigidBody;
  private ctx!: Graphics;
  private outNode!: Node;
  private readonly finger = new FirstFinger();
  private readonly newTangentP = { x: 0, y: 0 };
  private readonly ropeEndLinearVelocity = { x: 0, y: 0 };
  private readonly tempVec2 = { x: 0, y: 0 };
  /** The hand's place up to which the rope has been wrapped. */
  private readonly followed = { x: 0, y: 0 };

  get worldPos(): Point {
    return this.node.worldPlace;
  }
  get ropeWorldPos(): Point {
    return this.ropeEnd.worldPlace;
  }
  get lastColumn(): LTColumnWrap {
    return this.columns.at(-1)!;
  }

  override onLoad(): void {
    this.anchor();
    this.ropeRigidBody = this.ropeEnd.get(RigidBody)!;
    this.ctx = this.node.get(Graphics)!;
    this.originRopeColor = this.ctx.strokeColor;
    // World points copied once at load: later tests use the places the building and the treasure
    // had then, even after the treasure has gone into the hand.
    this.buildEdgePolygon = this.buildEdgePolygonCol.worldShape().points.map((point) => ({ ...point }));
    this.targetPolygon = this.targetPolygonCol.worldShape().points.map((point) => ({ ...point }));
    this.outNode = this.buildEdgePolygonCol.node.child('out')!;
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.pointArea.on(type, this.onTouch, this);
  }
  override onDisable(): void {
    // The switches are shared by the whole engine, so an arm disabled on its way back must not
    // leave them off.
    simulate(true);
  }

  override update(dt: number): void {
    this.setOutNodeOpacity(dt);
    if (this.isGameOver) return;
    if (this.isPlayBackAnim) this.renderBackRope();
    else this.renderRope();
    this.checkGameOver();
  }

  onTouchStart(touch: TouchEvent): void {
    this.flag = true;
    this.onTouchMove(touch);
    PlaySoundMgr.playSound('扔绳子');
  }
  onTouchMove({ location }: TouchEvent): void {
    this.mouseWorldPos = { ...location };
  }
  onTouchUp(interrupted = false): void {
    this.flag = false;
    // The treasure becomes a child of the hand at its origin, so the way back carries it along
    // without further code. An interrupted touch takes nothing.
    if (this.isCatchTarget && !interrupted) {
      const target = this.targetPolygonCol.node;
      target.moveTo(this.ropeEnd, 'local');
      target.x = target.y = 0;
      PlaySoundMgr.playSound('dui');
    }
    if (interrupted) {
      // The arm that reached for the thumb of the hand that holds the phone is free at once for the finger that plays.
      this.putHand(this.worldPos);
      // Has to follow putHand, because anchor also takes the hand's present place as the one
      // already followed.
      this.anchor();
    } else this.moveBackRope();
  }

  moveBackRope(): void {
    this.backIndex = this.columns.length - 1;
    this.isPlayBackAnim = true;
    // Without physics the hand can be placed straight through pillars and walls, and its last
    // velocity no longer drives it.
    simulate(false);
  }

  private onTouch(touch: TouchEvent): void {
    if (!this.finger.leads(touch) || this.isPlayBackAnim || this.isGameOver) return;
    // A finger that came down while the arm was on its way back takes the hand with its next move.
    if (touch.type === 'start' || (touch.type === 'move' && !this.flag)) this.onTouchStart(touch);
    else if (touch.type === 'move') this.onTouchMove(touch);
    else this.onTouchUp(touch.interrupted);
  }

  private anchor(): void {
    this.columns = [new LTColumnWrap(this.node, this.worldPos)];
    assign(this.followed, this.ropeWorldPos);
  }

  private renderRope(): void {
    const hand = this.ropeWorldPos;
    this.steer(hand);
    const { followed } = this;
    // Equal parts of at most 10 units: a way of 25 makes 3 parts, taking 1/3, then 1/2, then all
    // of what is left. A hand at rest still gets one pass.
    for (let parts = Math.ceil(distance(followed, hand) / wrapStep) || 1; parts > 0; parts--) {
      followed.x += (hand.x - followed.x) / parts;
      followed.y += (hand.y - followed.y) / parts;
      this.wrap(followed);
    }
    // Not worked out again on the way back, so the release decides and the arm keeps its colour
    // until it is home.
    this.isCatchTarget = pointInPolygon(hand, this.targetPolygon);
    this.draw(this.columns.length - 1);
  }

  private steer(hand: Point): void {
    const { x, y } = this.flag ? this.mouseWorldPos : this.lastColumn.preTangentWorldPos;
    const far = Math.hypot(x - hand.x, y - hand.y);
    // With a finger down, speed grows with distance. Idle, at the default of 10, the hand heads
    // for the last contact at a constant 1000 (far * 10 * 100 / far), and within 10 units it slows
    // to ten times the distance.
    const idleGain = this.ropeRecoverSpeed * (far < this.ropeRecoverSpeed ? 1 : 100 / far);
    const gain = this.flag ? this.ropeDragSpeed : idleGain;
    const velocity = this.ropeEndLinearVelocity;
    // Less than a hair's breadth is rest, so that the hand points ahead and not wherever rounding has it.
    velocity.x = far < 0.01 ? 0 : (x - hand.x) * gain;
    velocity.y = far < 0.01 ? 0 : (y - hand.y) * gain;
    this.ropeRigidBody.velocity = velocity;
    this.ropeEnd.children[0].angle = DataUtil.radToAngle(Math.atan2(velocity.y, velocity.x));
  }

  private wrap(hand: Point): void {
    const last = this.lastColumn;
    const hit = physics.ray(hand, last.preTangentWorldPos);
    const met = hit?.shape.node;
    // Only a pillar other than the last one makes a new contact; the building's edge never does.
    // The last pillar itself falls to the next branch, which lets the rope slide round it.
    if (hit && met && met !== last.column && met !== this.buildEdgePolygonCol.node) {
      const contact = calcQieDian(met.worldPlace, hand, met.width / 2, hit.point, this.tempVec2);
      this.columns.push(new LTColumnWrap(met, contact));
      met.get(LTColumn)?.onLight();
    } else if (hit || this.columns.length > 1) {
      const { columnWorldPos, preTangentWorldPos, radius, rad } = last;
      const tangent = calcQieDian(columnWorldPos, hand, radius, preTangentWorldPos, this.newTangentP);
      const turn = radTwoPOnR(preTangentWorldPos, tangent, columnWorldPos);
      // A changed sign means that the rope has unwound past the point where it met the pillar: rad
      // 0.3 with a turn of -0.5 gives 0.3 * -0.2 < 0. A fresh contact has rad 0, so the product is
      // 0 and it stays.
      if (rad * (rad + turn) < 0) this.drop();
      else {
        last.rad += turn;
        assign(preTangentWorldPos, tangent);
      }
    }
    if (this.columns.length > 1 && this.hasComeLoose()) this.drop();
  }

  /** The rope no longer presses against the last pillar. */
  private hasComeLoose(): boolean {
    const { startWorldPos: start, columnWorldPos, rad } = this.lastColumn;
    const before = this.columns.at(-2)!.preTangentWorldPos;
    // The direction from the pillar's centre through the middle of the arc, the side on which the
    // rope lies. The next line measures how far the previous contact lies out that way. With the
    // centre at (0, 0), start (17, 0) and rad 0, a previous contact at (50, -40) gives 33, which
    // is loose; one at (10, -40) gives -7, which holds.
    const middle = radOnePointOnCircle(start, columnWorldPos) + rad / 2;
    const pull = Math.cos(middle) * (before.x - start.x) + Math.sin(middle) * (before.y - start.y);
    // From 0.5 short of a full turn on, the rope grips whatever the pull, since the middle of the
    // arc then says little about its side.
    return Math.abs(rad) < 2 * Math.PI - 0.5 && pull > 0;
  }

  private drop(): void {
    if (this.columns.length < 2) return;
    const { column } = this.columns.pop()!;
    // Asked after the pop: the rope may have come round the same pillar earlier, and then it keeps
    // its glow.
    if (this.ifOnlyColumn(column)) column.get(LTColumn)?.cancelLight();
  }
  private ifOnlyColumn(pillar: Node): boolean {
    // Index 0 is the shoulder, which is no pillar.
    return !this.columns.some(({ column }, i) => i > 0 && column === pillar);
  }

  private renderBackRope(): void {
    const hand = this.ropeWorldPos;
    const goal = this.columns[this.backIndex].columnWorldPos;
    const far = distance(hand, goal);
    // The angle of the hand as seen from the goal, so the fingers point away from where the arm is
    // being pulled.
    this.ropeEnd.children[0].angle = DataUtil.radToAngle(radOnePointOnCircle(hand, goal));
    // A fixed step for each update, whatever its dt. Nearer than that, the hand is put on the goal
    // and the next older contact becomes the goal; past the shoulder, play begins afresh.
    if (far >= backStep) {
      const share = backStep / far;
      this.putHand({ x: hand.x + (goal.x - hand.x) * share, y: hand.y + (goal.y - hand.y) * share });
    } else if (--this.backIndex >= 0) this.putHand(goal);
    else {
      this.isPlayBackAnim = false;
      this.anchor();
      simulate(true);
    }
    this.draw(this.backIndex);
  }
  private putHand(world: Point): void {
    this.ropeEnd.worldPlace = world;
    this.ropeRigidBody.sync();
  }

  /** From the hand over the records up to `newest` to the shoulder. */
  private draw(newest: number): void {
    const { ctx } = this;
    const hand = this.setCtxNodeSpaceARPos(this.ropeWorldPos);
    ctx.clear();
    ctx.moveTo(hand.x, hand.y);
    // Newest first, as the pen starts at the hand; the shoulder at index 0 is left to the closing
    // line to the node's origin.
    for (let i = newest; i > 0; i--) this.drawColume(this.columns[i]);
    ctx.lineTo(0, 0);
    ctx.strokeColor = this.isCatchTarget ? this.catchTargetRopeColor : this.originRopeColor;
    ctx.stroke();
  }

  private drawColume({ columnWorldPos, startWorldPos, preTangentWorldPos, rad, radius }: LTColumnWrap): void {
    const { ctx } = this;
    const { x, y } = this.setCtxNodeSpaceARPos(columnWorldPos);
    // Half the line's width is added so that the arm lies against the pillar and not across it.
    const reach = radius + ctx.lineWidth / 2;
    const first = radOnePointOnCircle(startWorldPos, columnWorldPos);
    const leaving = radOnePointOnCircle(preTangentWorldPos, columnWorldPos);
    ctx.lineTo(x + reach * Math.cos(leaving), y + reach * Math.sin(leaving));
    if (Math.abs(rad) >= 2 * Math.PI) ctx.circle(x, y, reach);
    else ctx.arc(x, y, reach, DataUtil.radToAngle(first), DataUtil.radToAngle(first + rad));
    // The arc may run either way, so the pen is set to the point of first contact, from which the
    // line to the older one goes on.
    ctx.moveTo(x + reach * Math.cos(first), y + reach * Math.sin(first));
  }
  private setCtxNodeSpaceARPos(world: Point): Point {
    return this.node.toLocal(world);
  }

  private checkGameOver(): void {
    const target = this.targetPolygonCol.node;
    // Tested in play and on the way back alike, but it is the ride in the hand that brings the
    // treasure to the shoulder.
    if (!rectHolds(target.worldBoxOfAll(), this.worldPos)) return;
    target.active = false;
    this.isGameOver = true;
    this.playPlayerAni('shengli', true);
    const [wish, prize] = this.otherNode.children;
    wish.active = false;
    prize.active = true;
    this.ropeEnd.children[0].active = false;
    // The line disappears with its pen. No later update draws with it, because isGameOver is
    // already set.
    this.node.removeComponent(this.ctx);
    PlaySoundMgr.playSound('shengli');
    App.inst.dispatchEventWith(EventDef.GameOver, true);
    this.otherNode.worldPlace = this.otherPos.worldPlace;
  }
  private playPlayerAni(name: string, loop: boolean): void {
    this.playerSpine.play(name, loop);
  }

  private setOutNodeOpacity(dt: number): void {
    const step = (255 * dt) / this.outNodeOpacityTime;
    const isInside = pointInPolygon(this.ropeWorldPos, this.buildEdgePolygon);
    // With the hand inside, the outer picture fades and bares the maze; outside, it returns. A
    // full change takes outNodeOpacityTime, and the clamp keeps the value from 0 to 255.
    this.outNode.opacity = Math.min(255, Math.max(0, this.outNode.opacity + (isInside ? -step : step)));
  }
}

function simulate(on: boolean): void {
  overlaps.enabled = on;
  physics.enabled = on;
}
