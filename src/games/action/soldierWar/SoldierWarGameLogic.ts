/*
 * Turns a stroke of the finger into a queue of cells, `currConnectGround`, and then sends the hero
 * along it. While the finger is down, `drawTo` adds cells and stretches pieces of road. When it
 * lifts, `walk` goes from cell to cell, through `faceUpTo` and `fight` where a soldier stands,
 * until the queue is used up and `rest` checks for the win. `roleWlkIndex` parts the cells already
 * reached from those to come, and `inputNode` is active during the walk. A lost fight ends the
 * chain, since nothing calls `walk` again.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { distance, distanceToSegment } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { nudge } from '../../../kits/screen/nudge';
import { SWGroundLogic } from './SWGroundLogic';
import type { SWSoldierItemLogic } from './SWSoldierItemLogic';

const stepAside = 50;

/**
 * Every camp that the finger enters is next on the hero's way, near or far. He fights in that order, and takes the
 * strength of whoever is weaker; so the finger has to find its way round all others.
 */
export class SoldierWarGameLogic extends GameLogicBase {
  roleLogic!: SWSoldierItemLogic;
  moveSpeed = 300;
  /** How near to its middle a finger touches a cell. */
  touchNum = 50;

  groundNode!: Node;
  roadNode!: Node;
  touchNode!: Node;
  inputNode!: Node;
  lastGroundItemNode!: Node;
  currGroundItemNode?: Node;
  currRoadNode?: Node;
  /**
   * Kept at `currConnectGround.length - 1`: piece 0 joins cells 0 and 1, piece 1 joins cells 1 and
   * 2.
   */
  currRoadIndex = 0;
  currConnectGround: Node[] = [];
  /**
   * Starts at 1 because entry 0 is the cell where the hero already stands.
   */
  roleWlkIndex = 1;
  private readonly finger = new FirstFinger();
  private fingerPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.groundNode = this.node.child('groundNode')!;
    this.roadNode = this.node.child('roadNode')!;
    this.touchNode = this.node.child('gameBg')!;
    this.inputNode = this.node.child('inputNode')!;
    this.inputNode.active = false;
    // The first child has to be the hero's own cell, since the first road begins there and the
    // walk skips it.
    this.lastGroundItemNode = this.groundNode.children[0];
    this.currConnectGround = [this.lastGroundItemNode];
    this.listenTo(this.touchNode, 'start', this.onTouchStart);
    this.listenTo(this.touchNode, 'move', this.onTouchMove);
    this.listenTo(this.touchNode, 'end', this.onTouchEnd);
    this.listenTo(this.touchNode, 'cancel', this.onTouchEnd);
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  private onTouchStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.currRoadNode = undefined;
    if (!this.isOnHero(event.location)) {
      this.askForRoad();
      return;
    }
    this.fingerPos = event.location;
    this.takeRoad();
    PlaySoundMgr.playSound('xuanzhong');
  }

  private onTouchMove(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    // A quick finger may report two places far apart. Going through the steps between them lets
    // the cells on the way be joined too.
    for (const step of stepsBetween(this.fingerPos, event.location)) this.drawTo(step);
    this.fingerPos = event.location;
  }

  private drawTo(finger: Point): void {
    if (!this.currRoadNode) return;
    const cell = this.cellAt(finger);
    // A cell that is already joined is treated like open ground, so none gets into the queue
    // twice.
    if (!cell || this.currConnectGround.includes(cell)) {
      this.stretchRoad(this.roadNode.toLocal(finger));
      return;
    }
    this.stretchRoad(cell);
    PlaySoundMgr.playSound('lianxian');
    tween(cell).to(0.1, { scale: 1.3 }).to(0.1, { scale: 1 }).start();
    this.currConnectGround.push(cell);
    this.currGroundItemNode = cell;
    this.lastGroundItemNode = cell;
    this.currRoadIndex++;
    this.takeRoad();
  }

  private onTouchEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    // Noted before the road is cleared: a stroke begun off the hero has had its nudge in
    // `onTouchStart` and must not get a second one here.
    const isLed = this.currRoadNode !== undefined;
    if (this.currRoadNode) assign(this.currRoadNode, { width: 0, active: false });
    this.currRoadNode = undefined;
    if (event.interrupted) {
      this.wipe();
      return;
    }
    // A tap, or a stroke that was let go before it reached anybody.
    if (isLed && this.roleWlkIndex === this.currConnectGround.length) this.askForRoad();
    this.inputNode.active = true;
    this.walk();
  }

  private askForRoad(): void {
    nudge(this.roleLogic.node, { y: 16 }, '拖一拖');
  }

  /** Joined are only the camps where he has been: the next stroke begins where he stands. */
  private wipe(): void {
    const been = this.roleWlkIndex;
    // With 3 cells reached and 5 joined, pieces 0 and 1 stay, those from 2 on are blanked, the
    // queue shrinks to 3 and piece 2 is next.
    for (const road of this.roadNode.children.slice(been - 1)) assign(road, { width: 0, active: false });
    this.currConnectGround.length = been;
    this.currRoadIndex = been - 1;
    this.lastGroundItemNode = this.currConnectGround[been - 1];
  }

  /** His head and hat rise above his own cell, but hide no other one. */
  private isOnHero(world: Point): boolean {
    const cell = this.cellAt(world);
    return cell ? cell === this.lastGroundItemNode : this.roleLogic.node.holds(world);
  }

  private cellAt(world: Point): Node | undefined {
    const point = this.groundNode.toLocal(world);
    return this.groundNode.children.find((cell) => distance(cell, point) < this.touchNum);
  }

  /** The next piece, if one is left, begins at the last cell. */
  private takeRoad(): void {
    const road: Node | undefined = this.roadNode.children[this.currRoadIndex];
    this.currRoadNode = road;
    // With no piece left `currRoadNode` is undefined, and `drawTo` ignores the rest of the stroke.
    if (!road) return;
    road.x = this.lastGroundItemNode.x;
    road.y = this.lastGroundItemNode.y;
    road.active = true;
  }

  private stretchRoad(to: Point): void {
    const road = this.currRoadNode!;
    // A point 30 further along x and 40 along y gives 53 degrees and a width of 50. Cells lie in
    // `groundNode` and roads in `roadNode`, so the two nodes have to line up.
    road.angle = (Math.atan2(to.y - road.y, to.x - road.x) * 180) / Math.PI;
    road.width = distance(road, to);
  }

  private walk(): void {
    const { roleLogic: hero } = this;
    const cell = this.currConnectGround[this.roleWlkIndex];
    if (!cell) {
      this.rest();
      return;
    }
    hero.playRoleAnim('yidong', true);
    hero.faceLeft(cell.x < hero.node.x);
    const seconds = distance(hero.node, cell) / this.moveSpeed;
    if (this.isOverCamps(hero.node, cell)) hero.leap(seconds);
    tween(hero.node)
      .to(seconds, { x: cell.x, y: cell.y })
      .call(() => {
        hero.faceLeft(false);
        // Counted on arrival, before a fight, so that `walk` picks the next cell after a victory.
        this.roleWlkIndex++;
        const soldier = cell.get(SWGroundLogic)?.soldierLogic;
        if (soldier) this.faceUpTo(soldier);
        else this.walk();
      })
      .start();
  }

  /** Whether somebody still stands on the straight way to a cell. */
  private isOverCamps(from: Point, cell: Node): boolean {
    // Beaten soldiers are inactive and no longer count. The cell he is heading for is left out,
    // because he is to fight there and not to leap.
    return this.groundNode.children.some(
      (other) =>
        other !== cell &&
        other.get(SWGroundLogic)?.soldierLogic?.node.active &&
        distanceToSegment(other, from, cell) < this.touchNum,
    );
  }

  private rest(): void {
    this.inputNode.active = false;
    // Both numbers include the starting cell: with 5 cells the index has to reach 5, so leaving
    // one out means no win yet.
    const isDone = this.roleWlkIndex === this.groundNode.children.length;
    this.roleLogic.playRoleAnim(isDone ? 'shengli' : 'daiji', true);
    if (isDone) this.gameOver(true, this.winDelay);
  }

  private faceUpTo(soldier: SWSoldierItemLogic): void {
    const { roleLogic: hero } = this;
    tween(soldier.node).by(0.1, { x: stepAside }).start();
    tween(hero.node)
      .by(0.1, { x: -stepAside })
      .call(() => {
        soldier.faceLeft(true);
        hero.playRoleAnim('daiji', true);
        // A tie goes to the soldier: against 10 the hero needs at least 11.
        if (hero.hpNum > soldier.hpNum) this.fight(hero, soldier);
        else this.fight(soldier, hero);
      })
      .start();
  }

  private fight(winner: SWSoldierItemLogic, loser: SWSoldierItemLogic): void {
    // Also decides the winner's last step, which undoes the one from `faceUpTo`: the hero went
    // back by 50 and now comes forward by 50, a soldier the other way round.
    const isWon = winner === this.roleLogic;
    tween(winner.node)
      .delay(0.2)
      .call(() => winner.playRoleAnim('gongji', false))
      .delay(0.1)
      .call(() => {
        loser.playRoleAnim('shouji', false);
        loser.playSjAnim();
      })
      .delay(0.3)
      .call(() => {
        loser.playRoleAnim('shibai', true);
        if (!isWon) winner.playRoleAnim('shengli', true);
      })
      .delay(0.1)
      .call(() => {
        loser.node.active = false;
      })
      .by(0.1, { x: isWon ? stepAside : -stepAside })
      .call(() => {
        if (!isWon) {
          this.gameOver(false, this.loseDelay);
          return;
        }
        winner.addHp(loser.hpNum);
        this.walk();
      })
      .start();
  }
}
