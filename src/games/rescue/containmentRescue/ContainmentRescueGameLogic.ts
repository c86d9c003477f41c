/*
 * Takes a round from setting stakes to the verdict. Touches on the map reach putStake, which marks
 * the cell, remembers the stake in placed and lowers totalNum. The last stake, or a press of the
 * hammer, leads to strike, which ends input; driveIn then plants the stakes one by one, and chase
 * gives the catchers their paths. Their AttackMoveEnd events gather in reported until the round
 * can be judged.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { assign, instantiate, Label, type Node, type Point, type Prefab, type TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { placesOf } from '../../../kits/drawing/StrokeRecorder';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereTap, isTap } from '../../../kits/input/isTap';
import { OneTap } from '../../../kits/input/OneTap';
import { refuseAt, saySettled } from '../../../kits/screen/refusal';
import { assignTargets } from '../common/chase/chase';
import { AttackMoveEnd, CRGameObject, CRGameObjectType } from './CRGameObject';
import { CRMapItemLogic } from './CRMapItemLogic';
import { CRMapNodeLogic } from './CRMapNodeLogic';
import { CRZhuangLogic } from './CRZhuangLogic';

/** Seconds from one blow of the mallet to the next. */
const beat = 0.05;

/** Stakes are set and driven in; then the catchers look for a way round them. */
export class ContainmentRescueGameLogic extends GameLogicBase {
  /** The stakes that are left. */
  totalNum = 20;
  mapNode!: Node;
  zhuangPrefab!: Prefab;
  /** Holds characters and stakes, in the map's space. */
  gameNode!: Node;
  hammer!: Node;
  private Attacker: CRGameObject[] = [];
  private BeAttacker: CRGameObject[] = [];
  private map!: CRMapNodeLogic;
  /**
   * Only the player's stakes, in the order they were set and still loose. The level's own are
   * planted in onLoad and never come here.
   */
  private readonly placed: CRZhuangLogic[] = [];
  /**
   * Entries are counted and not compared, so each catcher has to report exactly once. The list is
   * never emptied: it serves one chase.
   */
  private readonly reported: Node[] = [];
  private readonly finger = new FirstFinger();
  private readonly taps = new OneTap();
  /** The finger came down on a stake of the player's, and has set none since. */
  private isOnStake = false;

  override onLoad(): void {
    super.onLoad();
    this.map = this.mapNode.get(CRMapNodeLogic)!;
    const everyone = this.gameNode.all(CRGameObject);
    this.Attacker = everyone.filter((one) => one.getCurObjectType() === CRGameObjectType.抓捕者);
    this.BeAttacker = everyone.filter((one) => one.getCurObjectType() === CRGameObjectType.被抓捕者);
    // The map's row is the number of cells in one row, which is the number of columns.
    for (const one of everyone) one.initGameObject(this.map.row);
    // An active marker means that the level itself has a stake here. It is planted without
    // lowering totalNum.
    for (const cell of this.mapNode.children) {
      const [marker] = cell.children;
      if (!marker.active) continue;
      marker.opacity = 0;
      this.stakeOn(cell).startPut();
    }
    this.showCount();
    this.map.initMapInfo();
    for (const type of ['start', 'move', 'end'] as const) this.mapNode.on(type, this.onTouchMap, this);
    this.hammer.on('start', this.strike, this);
    this.listenTo(App.inst, AttackMoveEnd, this.onAttackMoveEnd);
  }

  private onTouchMap(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'end') {
      // If isOnStake is still true at the end, the touch began on a stake and has set none.
      if (this.isOnStake && isMereTap(event)) saySettled(event);
      return;
    }
    if (event.type === 'start') this.feel(event);
    // A fingertip that rolls over a border has tapped one cell: the stakes are just enough.
    else if (isTap(event)) return;
    // The count is asked again for each place, since putStake lowers it. With one stake left, a
    // stroke over three free cells sets the first and skips the others.
    for (const place of placesOf(event)) if (this.totalNum) this.putStake(this.mapNode.toLocal(place));
  }
  private feel(event: TouchEvent): void {
    const cells = this.cellsAt(this.mapNode.toLocal(event.location));
    // A true getIsCanPut means that the cell takes no stake; putStake passes over the same cells.
    if (cells.some((cell) => cell.getIsCanPut())) refuseAt(this.node, event.location);
    // The second half of a double tap belongs to the one that has set the stake.
    this.isOnStake = !this.taps.tap(event) && cells.some(({ isPut }) => isPut);
  }
  private cellsAt(point: Point): CRMapItemLogic[] {
    return this.mapNode.all(CRMapItemLogic).filter((cell) => rectHolds(cell.node.box(), point));
  }
  private putStake(point: Point): void {
    // A point may lie in more than one cell, but it sets at most one stake.
    const free = this.cellsAt(point).findLast((cell) => !cell.getIsCanPut() && !cell.getIsPut());
    if (!free) return;
    const stake = this.stakeOn(free.node);
    stake.startDrop();
    free.putObstacle();
    this.isOnStake = false;
    this.placed.push(stake);
    this.totalNum--;
    this.showCount();
    if (this.totalNum === 0) this.strike();
  }

  private stakeOn(cell: Node): CRZhuangLogic {
    const stake = instantiate(this.zhuangPrefab);
    // The stake stands on the cell's lower edge, and the sibling index as zIndex puts stakes of
    // later cells in front.
    this.gameNode.add(assign(stake, { x: cell.x, y: cell.y - cell.height / 2, zIndex: cell.siblingIndex }));
    return stake.get(CRZhuangLogic)!;
  }
  private showCount(): void {
    this.node.child('numLabel')!.first(Label)!.text = `剩余木桩数量:${this.totalNum}`;
  }

  private strike(): void {
    for (const type of ['start', 'move', 'end'] as const) this.mapNode.off(type, this.onTouchMap, this);
    this.hammer.off('start', this.strike, this);
    this.driveIn(this.placed);
  }
  /**
   * Takes the first stake and leaves the rest to the next beat. Three stakes are struck at 0, 0.05
   * and 0.1 seconds and the chase begins at 0.15; with none it begins at once.
   */
  private driveIn([stake, ...rest]: readonly CRZhuangLogic[]): void {
    if (!stake) {
      this.chase();
      return;
    }
    stake.startChui();
    this.scheduleOnce(() => this.driveIn(rest), beat);
  }

  private chase(): void {
    const pursuits = assignTargets(this.Attacker, this.BeAttacker, (a, b) => this.map.findPath(a.curPos, b.curPos));
    for (const [catcher, { path, prey }] of pursuits) catcher.setPath(path, prey);
    // Catchers without a pursuit are started too, because the verdict counts reports from all of
    // them.
    for (const catcher of this.Attacker) catcher.startMove();
  }

  private onAttackMoveEnd({ data }: Event<{ AttackNode: Node }>): void {
    // push returns the new length: with two catchers the first report gives 1 and waits, the
    // second gives 2 and goes on.
    if (this.reported.push(data.AttackNode) < this.Attacker.length) return;
    if (this.BeAttacker.some((captive) => captive.isMark)) {
      this.gameOver(false, this.loseDelay);
      return;
    }
    for (const one of [...this.BeAttacker, ...this.Attacker]) one.playWinAnim();
    this.gameOver(true, this.winDelay);
  }
}
