/*
 * Drives the one who crosses the road, from waiting through the walk to its end. GameStart begins
 * a short delay, after which walk lets onUpdate push the body sideways, until onCollisionEnter
 * ends it through arrive or perish, which both report a GameOver event. Before that, touches may
 * carry the walker or turn it round where the level allows it. Once halt has set isGameOver,
 * collisions count no more. The version must be set before onLoad runs, since touch and sleep
 * settings are read from it there.
 */
import { glyph } from '../../../art/drawing/glyphs';
import { tone } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { assign, type Collider, ease, Figure, type Point, pictureNode, type TouchEvent, tween } from '../../../engine';
import { BodyCircle, RigidBody } from '../../../engine/physics';
import { playInTurn } from '../../../kits/actors/playInTurn';
import { isTap } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import { nudge } from '../../../kits/screen/nudge';
import { plus } from '../common/table/layout';
import { BuildBlockPaveLogicType, GameStart, type RoleReport, tags } from './BuildBlockPaveDef';

/** Who leaves the screen on the left comes back on the right. */
const edge = 501;
/** A swipe to the right of this length or more is no wish to turn. */
const rightSwipe = 100;

/** Walks over whatever has been laid, and reports how that ends. */
export class BBPRoleNodeLogic extends TouchBase {
  gravityScale = 2.5;
  speedX = 110;
  isPlayHit = false;
  canDrag = false;
  canTurnDir = false;
  /** Played once before it sets off. */
  moveAnim_1 = '';
  private version = BuildBlockPaveLogicType.OriginalVersion;
  private isGameOver = false;
  private isWalking = false;
  private isHeld = false;
  /**
   * 1 is to the right, -1 to the left; it goes from 1 to -1 once and does not come back.
   */
  private direction = 1;
  private loadPlace!: Point;
  private body!: RigidBody;
  private figure!: Figure;

  private get isOriginal(): boolean {
    return this.version === BuildBlockPaveLogicType.OriginalVersion;
  }

  override onLoad(): void {
    const { node } = this;
    if (this.isOriginal && (this.canDrag || this.canTurnDir)) super.onLoad();
    this.body = node.get(RigidBody)!;
    this.body.gravityScale = this.gravityScale;
    this.body.maySleep = this.isOriginal;
    this.figure = node.first(Figure)!;
    this.playRoleAnimation('daiji', true);
    this.loadPlace = { x: node.x, y: node.y };
    if (this.canDrag) this.setCarried(true);
    this.listenTo(App.inst, GameStart, this.onGameStart);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.halt);
  }

  setVersion(version: BuildBlockPaveLogicType): void {
    this.version = version;
  }
  playRoleAnimation(name: string, loop: boolean): void {
    this.figure.play(name, loop);
  }
  triggerTurn(): void {
    // Mirrors the whole node, while the direction is set and not flipped. A second call would
    // mirror the picture back and leave the walk going left, so the caller first checks that the
    // direction is still positive.
    this.node.scaleX *= -1;
    this.direction = -1;
    this.showTurn();
  }
  /** Who looks out of the picture looks the same both ways: he spins round and leans where he will go. */
  private showTurn(): void {
    const { node } = this.figure;
    const { scaleX } = node;
    // The walk may begin while the tween of 0.22 s still runs, and the tween would then end on the
    // lean of -12 it started with. This puts the figure upright again afterwards.
    const straighten = () => {
      if (this.isWalking) node.angle = 0;
    };
    const angle = this.isWalking ? 0 : -12;
    // The node has just been mirrored, so the figure starts from the opposite scale, which looks
    // unchanged, and spins from there to its own scale, now seen mirrored.
    tween(node).set({ scaleX: -scaleX }).to(0.22, { scaleX, angle }, ease.quadInOut).call(straighten).start();
    if (this.isWalking) return;
    const heading = pictureNode('heading', glyph('forward', 76, tone.berry.base), { y: 166 });
    this.node.add(heading);
    tween(heading).to(0.25, { x: 12 }).to(0.25, { x: 0 }).forever().start();
  }

  onUpdate(_dt: number): void {
    if (this.isGameOver) this.setSpeed(0);
    else if (this.isWalking) {
      // Set anew on each update, because contacts may slow the body. Only the sideways part is
      // replaced, so falling goes on.
      this.setSpeed(this.speedX * this.direction);
      // Going left from -314 it leaves at -501, comes in at 501 and reaches a goal at 314 from
      // behind, without crossing the gap.
      if (this.canTurnDir && this.direction < 0 && this.node.x <= -edge) this.node.x = edge;
    }
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.isHeld = true;
  }
  override onTouchMove({ delta }: TouchEvent): void {
    if (this.canDrag && this.isHeld) this.node.worldPlace = plus(this.node.worldPlace, delta);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (!this.isHeld) return;
    this.isHeld = false;
    // Letting go puts a held walker back where it was loaded, also when the touch was interrupted.
    assign(this.node, this.loadPlace);
    if (event.interrupted) return;
    if (this.canDrag && isTap(event)) nudge(this.node, { y: 16 }, '拖一拖');
    // A tap has a difference of 0 and turns, as does a swipe to the left; a swipe from -314 to
    // -164 makes 150 and does not.
    if (this.canTurnDir && this.direction > 0 && event.location.x - event.startLocation.x < rightSwipe)
      this.triggerTurn();
  }

  onCollisionEnter(other: Collider, self: Collider): void {
    if (this.isGameOver) return;
    // The goal comes before the test for walking, so touching it wins even if the walk has not
    // begun.
    if (self.tag === tags.body && other.tag === tags.goal) this.arrive();
    else if (this.isOriginal && !this.isWalking) return;
    else if (self.tag === tags.body && other.tag === tags.hazard) this.perish(true);
    else if (this.isOriginal && self.tag === tags.sensitive && other.tag === tags.deadly) this.perish(false);
  }

  private onGameStart(): void {
    if (this.canDrag) this.setCarried(false);
    this.scheduleOnce(() => {
      if (this.isGameOver) return;
      if (this.moveAnim_1) this.figure.play(this.moveAnim_1).onEnd = () => this.walk();
      else this.walk();
    }, 0.3);
  }
  private walk(): void {
    this.isWalking = true;
    this.figure.node.angle = 0;
    this.node.child('heading')?.destroy();
    this.playRoleAnimation('yidong', true);
  }
  private arrive(): void {
    // Lets go of the finger, so that a later release does not carry the winner back to the start.
    if (this.canDrag) this.isHeld = false;
    this.report({ result: true, isPlayYl: false });
    this.isWalking = false;
    playInTurn(this.figure, this.isOriginal && this.isPlayHit ? ['dajia', 'shengli'] : ['shengli']);
    // The halt inside report stops only the sideways speed; this stops the fall or rise too.
    this.body.velocity = { x: 0, y: 0 };
  }
  private perish(loops: boolean): void {
    this.report({ result: false, isPlayYl: true });
    this.playRoleAnimation('shibai2', loops);
  }
  private report(report: RoleReport): void {
    this.halt();
    App.inst.dispatchEventWith(EventDef.GameOver, report);
  }
  private halt(): void {
    this.isGameOver = true;
    this.setSpeed(0);
  }
  private setSpeed(x: number): void {
    this.body.velocity = { x, y: this.body.velocity.y };
  }
  /** Carried, it passes through everything. */
  private setCarried(carried: boolean): void {
    // As a sensor it overlaps without being pushed, and as a kinematic body it is not pulled down
    // by gravity while it hangs on the finger.
    this.node.get(BodyCircle)!.sensor = carried;
    this.body.type = carried ? 'kinematic' : 'dynamic';
  }
}
