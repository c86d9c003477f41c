/*
 * Moves the crowd as one node along the drawn route and manages its members, who are children of
 * TargetRoot. The stroke event sets the route, checkCollide changes the head count at gates, and
 * the end of the walk announces the attack, after which attack or attackAll sends members to posts
 * around the enemies. The count is kept in a number for the sums and the counter, but the children
 * decide: each update sets it back to how many there are.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { instantiate, Label, type Node, type Point, type Prefab, stage } from '../../../engine';
import { distance, polygonsMeet } from '../../../engine/geometry';
import { RouteMove } from '../../../kits/moving/RouteMove';
import { DigitalDrawingEventDef, DigitalDrawingSpineAni } from './DigitalDrawingDef';
import type { DigitalDrawingDigitCtrl } from './DigitalDrawingDigitCtrl';
import { DigitalDrawingMoveTarget } from './DigitalDrawingMoveTarget';
import type { DigitalDrawingStaticTarget } from './DigitalDrawingStaticTarget';

/** The crowd: it walks the drawn route as one, grows and shrinks at gates, and then goes for the enemies. */
export class DigitalDrawingMoveRoot extends RouteMove {
  cloneNode!: Prefab;
  /** Units a second along the route. */
  touchTime = 100;
  /**
   * Caps how many members new clones may fill up to; members already there are not removed for
   * exceeding it.
   */
  maxShowMoveTargetNum = 50;
  maxCurMoveTargetShowLabelNum = 9999999;
  attackMoveSpeed = 10;
  /** x counts from the screen's left edge to the counter's left side. */
  attackCountLabelPos: Point = { x: 0, y: 0 };
  /** The corners of the box in which new members appear. */
  cloneMinVec2: Point = { x: 0, y: 0 };
  cloneMaxVec2: Point = { x: 0, y: 0 };
  private number = 0;
  private targetRoot!: Node;
  private counter!: Label;

  get curMoveTargetNum(): number {
    return this.number;
  }
  set curMoveTargetNum(number: number) {
    this.number = number;
    this.counter.text = String(Math.min(number, this.maxCurMoveTargetShowLabelNum));
  }
  /** With those that are falling. */
  get liveCount(): number {
    return this.targetRoot.children.length;
  }
  /**
   * A new array at each read, so callers may reverse it or destroy members while going through it.
   */
  private get members(): DigitalDrawingMoveTarget[] {
    return this.targetRoot.children.map((child) => child.get(DigitalDrawingMoveTarget)!);
  }

  override onLoad(): void {
    this.targetRoot = this.node.child('TargetRoot')!;
    this.counter = this.node.first(Label)!;
    // The setter writes to the counter, so the label must be found first. The crowd starts with
    // the members already placed in TargetRoot.
    this.curMoveTargetNum = this.liveCount;
    this.listenTo(App.inst, DigitalDrawingEventDef.SetTouchWayPoint, this.onSetTouchWayPoint);
  }

  onSetTouchWayPoint({ data }: Event<{ ways: readonly Point[] } | undefined>): void {
    this.setWayPoints(data?.ways.map((point) => ({ point })));
  }
  override setMoveConfig(): void {
    super.setMoveConfig();
    // Set after the base class has done its own setup, so touchTime has the last word on the
    // speed.
    this.moveSpeed = this.touchTime;
  }
  beforeMoveCallback(): void {
    for (const member of this.members) {
      member.playAnimation(DigitalDrawingSpineAni.move, true);
      this.setScaleX(member.getSpineNode());
    }
  }
  /**
   * The game logic answers this event by stopping the gate checks and starting the fight.
   */
  moveAllCallback(): void {
    App.inst.dispatchEventWith(DigitalDrawingEventDef.DigitalStartAttack);
  }

  override onUpdate(dt: number): void {
    super.onUpdate(dt);
    for (const member of this.members.reverse()) {
      if (member.canRemove) {
        this.delMoveTarget(member);
        continue;
      }
      member.onUpdate(dt);
      // Done after both the root and the member have moved; earlier, the shadow would trail a step
      // behind.
      member.updateShadowPos(this.node.child('ShadowRoot')!);
      // Who stands lower stands in front.
      member.node.zIndex = -Math.round(member.node.y);
    }
    this.curMoveTargetNum = this.liveCount;
  }

  checkCollide(gates: readonly DigitalDrawingDigitCtrl[]): void {
    for (const member of this.members.filter(({ isClone }) => !isClone))
      for (const gate of gates) {
        // A gate may just have taken this member away.
        if (!member.node.parent) break;
        const overlaps = polygonsMeet(gate.worldPolygon, member.worldPolygon);
        // A gate acts only in the step in which a member enters it. The overlap stored below keeps
        // it quiet until that member has left and come back. For example, 5 members at a gate of
        // times 2 give 10, so five clones are added.
        if (overlaps && !member.getIsCollide(gate.mId)) this.addMoveTarget(gate.getCalculateValue(this.number));
        member.setCollide(gate.mId, overlaps);
      }
  }

  /** Makes the crowd so many, as far as it may grow. The newest members go first. */
  addMoveTarget(number: number): void {
    // A number equal to the present count plays 'dui' as well.
    PlaySoundMgr.playSound(number < this.liveCount ? 'xiaoshi' : 'dui');
    // Set at once, so a second gate met in the same pass reckons with the new number rather than
    // the old one.
    this.curMoveTargetNum = number;
    while (this.liveCount > Math.max(0, number)) this.delMoveTarget(this.members.at(-1)!);
    const { cloneMinVec2: low, cloneMaxVec2: high } = this;
    while (this.liveCount < Math.min(number, this.maxShowMoveTargetNum)) {
      const made = instantiate(this.cloneNode);
      made.x = DataUtil.randomMinToMax(low.x, high.x);
      made.y = DataUtil.randomMinToMax(low.y, high.y);
      made.get(DigitalDrawingMoveTarget)!.setClone();
      this.targetRoot.add(made);
    }
  }
  delMoveTarget(member: DigitalDrawingMoveTarget): void {
    // The shadow hangs in ShadowRoot and not under the member, so it would stay behind if only the
    // member were destroyed.
    member.shadow?.destroy();
    member.node.destroy();
  }

  attack(enemy: DigitalDrawingStaticTarget | undefined): void {
    if (!enemy) return;
    const posts = enemy.roundPosArr;
    // Posts are handed out in turn and shared when there are too few: with 6 posts, the seventh
    // member gets the first one again.
    for (const [i, member] of this.members.entries())
      if (this.takePost(member, enemy, enemy.node.toWorld(posts[i % posts.length]))) member.attack(enemy);
  }
  /** Nobody strikes before all stand on their posts. */
  attackAll(enemies: readonly DigitalDrawingStaticTarget[]): void {
    if (!enemies.length) return;
    for (const [i, member] of this.members.entries()) {
      const enemy = enemies[i % enemies.length];
      // Arrival marks are not taken back, and a removed member leaves both counts, so once the
      // fight has begun it goes on without further walking, even when a shorter list of enemies
      // gives a member another opponent.
      if (this.getAllArriveTargetPosCount() === this.liveCount) member.attack(enemy);
      else if (this.takePost(member, enemy, enemy.attackPos)) member.isArriveTargetPos = true;
    }
  }
  getAllArriveTargetPosCount(): number {
    return this.members.filter((member) => member.isArriveTargetPos).length;
  }

  setCountLabelPos(): void {
    const { node } = this.counter;
    const { x, y } = this.attackCountLabelPos;
    // World x is counted from the middle of the screen. On a stage 750 wide, a counter 100 wide
    // with x = 20 lands at -305, which puts its left side at -355, 20 in from the edge at -375.
    node.worldPlace = this.node.parent!.toWorld({ x: (node.width - stage.width) / 2 + x, y });
  }

  /** Whether the member stands on the post, facing the enemy; else it is sent there. */
  private takePost(member: DigitalDrawingMoveTarget, enemy: DigitalDrawingStaticTarget, world: Point): boolean {
    // Members' positions are measured in TargetRoot, yet the post is converted to this node's
    // space, so TargetRoot must stay unshifted and unscaled here.
    const post = this.node.toLocal(world);
    // An exact match, so the mover has to end on the post itself; stopping just short of it would
    // keep the member from ever striking.
    const isThere = distance(member.node, post) === 0;
    if (isThere) member.getSpineNode().scaleX = enemy.worldPos.x > member.worldPos.x ? 1 : -1;
    else member.moveToTargetPos(post, this.attackMoveSpeed);
    return isThere;
  }
}
