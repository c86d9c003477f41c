/*
 * Runs the level from the first rope to the result. Dragging on the background lays ropes between
 * stakes, and each is announced with a PullRope event. When none is left, drawing stops and
 * startFindPath sends the wolves off; their wolfWalkEnd events are counted until all are accounted
 * for. Pieces that may be dragged are dropped into a quarter of a cell, which the search reads.
 * However the level ends, `end` lets only the first result count.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, instantiate, Label, type Node, type Point, type Prefab, type TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { stakeAt, stretch } from '../common/stakes/StakeRope';
import { FindPos, quarterShifts, type RoleInfo2, type RopeInfo } from './PRRDef';
import { PRRPiece } from './PRRPiece';
import { PRRWolfNode } from './PRRWolfNode';
import { PullRopeRescueMapNode } from './PullRopeRescueMapNode';

/** The player lays a number of ropes; with the last one, every wolf looks for a path to a prey. */
export class PullRopeRescueGameLogic extends GameLogicBase {
  /** Its first child marks the end of a rope that is too short. */
  ropePrefab!: Prefab;
  /**
   * Where a new rope sits within the stake it starts from.
   */
  offPos: Point = { x: 0, y: 0 };
  pigInfoArr: RoleInfo2[] = [];
  wolfInfoArr: RoleInfo2[] = [];
  /**
   * Ropes that are there from the start; they do not count against ropeNum.
   */
  initRopeInfoArr: RopeInfo[] = [];
  ropeMaxLength = 235;
  ropeNum = 3;

  currRopeNum = 0;
  isGameOver = false;
  /** The rope that is being drawn; it is a child of the stake where it began. */
  private currRopeNode?: Node;
  /**
   * The pairs joined so far, those from the start included.
   */
  private readonly lineInfo: RopeInfo[] = [];
  /**
   * Together with wolfEndNodeArr this tells when the walking is over: each wolf ends up in one of
   * the two.
   */
  private readonly wolfHasNoEnd = new Set<Node>();
  private readonly wolfEndNodeArr = new Set<Node>();
  private readonly finger = new FirstFinger();
  private bg!: Node;
  private stakes!: Node;
  private map!: PullRopeRescueMapNode;

  override onLoad(): void {
    super.onLoad();
    this.bg = this.node.child('bg')!;
    this.stakes = this.node.child('zhuangsNode')!;
    this.map = this.node.first(PullRopeRescueMapNode)!;
    this.map.initMapList();
    this.bg.on('start', this.touchBgStart, this);
    this.bg.on('move', this.touchBgMove, this);
    this.bg.on('end', this.touchBgEnd, this);
    this.bg.on('cancel', this.touchBgEnd, this);
    this.currRopeNum = this.ropeNum;
    this.showRopeNum();
    this.scheduleOnce(() => this.initRopeInfo(), 0.1);
    this.initCallback();
    this.listenTo(App.inst, 'moveOut', this.onCheckResult);
    this.listenTo(App.inst, 'gameOver', this.onGameOver);
    this.listenTo(App.inst, 'wolfWalkEnd', this.onWolfWalkEnd);
  }
  override onDisable(): void {
    super.onDisable();
    this.endTouch();
  }

  touchBgStart(event: TouchEvent): void {
    if (!this.finger.leads(event) || this.currRopeNode) return;
    const stake = stakeAt(this.stakes.children, this.stakes.toLocal(event.location));
    if (!stake) return;
    // Stays hidden until the first move gives it a length and a direction.
    this.currRopeNode = assign(instantiate(this.ropePrefab), this.offPos, { width: 0, active: false });
    stake.add(this.currRopeNode);
    PlaySoundMgr.playSound('xuanzhong');
  }
  touchBgMove(event: TouchEvent): void {
    const rope = this.currRopeNode;
    if (!this.finger.leads(event) || !rope) return;
    const startNode = rope.parent!;
    const point = this.stakes.toLocal(event.location);
    // The rope's own stake is left out, so it cannot be joined to itself.
    const endNode = stakeAt(
      this.stakes.children.filter((stake) => stake !== startNode),
      point,
    );
    // Over a stake the rope snaps to its middle, elsewhere it follows the finger.
    const { x, y } = endNode ?? point;
    const way = { x: x - startNode.x, y: y - startNode.y };
    const reaches = stretch(rope, way, Math.hypot(way.x, way.y), this.ropeMaxLength);
    rope.active = true;
    // Turned with a slanting rope, the cross would be a plus.
    assign(rope.children[0], { x: rope.width, angle: -rope.angle, active: !reaches });
    if (!endNode || !reaches) return;
    // The rope is laid during the move, without waiting for the finger to lift. Forgetting it here
    // keeps the end of the same touch from destroying it.
    this.currRopeNode = undefined;
    // A second rope between the same stakes vanishes and costs nothing.
    if (!this.checkPullRope(startNode, endNode)) {
      rope.destroy();
      return;
    }
    // Must come before showRopeNum, which starts the search at once when the count reaches zero;
    // the last rope has to be known by then.
    this.join({ startNode, endNode });
    PlaySoundMgr.playSound('fangxia');
    this.currRopeNum--;
    this.showRopeNum();
  }
  touchBgEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    // Whatever is still in hand has reached no stake, so it goes.
    this.currRopeNode?.destroy();
    this.currRopeNode = undefined;
  }
  endTouch(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.bg.off(type, undefined, this);
  }

  /** Whether the stakes are not joined yet. */
  checkPullRope(a: Node, b: Node): boolean {
    // The direction does not matter: A to B also rules out B to A. The two stakes must differ, or
    // any rope at that stake would match.
    return !this.lineInfo.some(({ startNode, endNode }) => [a, b].every((one) => one === startNode || one === endNode));
  }
  initRopeInfo(): void {
    for (const rope of this.initRopeInfoArr) this.join(rope);
  }
  private join(rope: RopeInfo): void {
    App.inst.dispatchEventWith('PullRope', rope);
    this.lineInfo.push(rope);
  }
  showRopeNum(): void {
    this.node.child('ropeNum')!.first(Label)!.text = `x ${this.currRopeNum}`;
    // At zero the drawing ends for good and the search begins.
    if (this.currRopeNum > 0) return;
    this.endTouch();
    this.startFindPath();
  }

  initCallback(): void {
    // Only pieces that may be dragged at this moment get the handler, so the flag has to be set
    // before the level loads.
    for (const piece of this.node.all(PRRPiece))
      if (piece.isCanDrag) piece.setTouchEndCallback((...drop) => this.onTouchEndCallback(...drop));
  }
  onTouchEndCallback(event: TouchEvent, piece: Node, isWolf: boolean): void {
    const cell = this.findGrid(event);
    if (!cell) {
      piece.get(PRRPiece)!.resetPos();
      return;
    }
    const info = (isWolf ? this.wolfInfoArr : this.pigInfoArr).find(({ roleNode }) => roleNode === piece)!;
    // The map's `row` is the number of cells in one row. With 5, the cell of index 13 is in row 2,
    // column 3.
    info.rolePos = { x: Math.floor(cell.siblingIndex / this.map.row), y: cell.siblingIndex % this.map.row };
    info.currFindPos = this.findGridPos(event, cell);
    piece.worldPlace = cell.worldPlace;
    // From the middle of the cell 50 towards the chosen side, so the piece stands in the quarter
    // that was just stored.
    piece.x += quarterShifts[info.currFindPos][0];
    piece.y += quarterShifts[info.currFindPos][1];
  }
  findGrid({ location }: TouchEvent): Node | undefined {
    const point = this.map.node.toLocal(location);
    // Where cells overlap, the later sibling wins.
    return this.map.node.children.findLast((cell) => rectHolds(cell.box(), point));
  }
  /** On a diagonal the later quarter wins. */
  findGridPos({ location }: TouchEvent, cell: Node): FindPos {
    const { x, y } = cell.toLocal(location);
    // Examples: (30, 30) and the very middle are Right, (-30, -30) is Down and (-30, 30) is Left.
    if (x >= Math.abs(y)) return FindPos.Right;
    if (-y >= Math.abs(x)) return FindPos.Down;
    return -x >= Math.abs(y) ? FindPos.Left : FindPos.Up;
  }

  /** Each wolf takes the first prey that it can reach and that no other has chosen. */
  startFindPath(): void {
    if (this.isGameOver) return;
    // First of all, pieces still in the air go back, so they stand where their stored cell says.
    for (const piece of this.node.all(PRRPiece)) piece.settle();
    for (const wolf of this.wolfInfoArr) {
      const walker = wolf.roleNode.get(PRRWolfNode)!;
      for (const prey of this.pigInfoArr) {
        if (prey.isMark || wolf.isHasEndPos) continue;
        const path = this.map.findPath(wolf.rolePos, prey.rolePos, wolf.currFindPos, prey.currFindPos);
        // An empty path means that this prey is out of reach, and the next one is tried.
        if (!path.length) continue;
        prey.isMark = wolf.isHasEndPos = true;
        walker.startMove(path, true, prey.roleNode);
      }
      if (wolf.isHasEndPos) continue;
      walker.startMove([], false);
      this.wolfHasNoEnd.add(wolf.roleNode);
    }
    // If no wolf has a path, nothing will walk and no event will come, so the win is declared
    // right here.
    if (this.wolfHasNoEnd.size === this.wolfInfoArr.length) this.decide(true);
  }
  onWolfWalkEnd({ data }: Event<{ wolfNode: Node }>): void {
    this.wolfEndNodeArr.add(data.wolfNode);
    PlaySoundMgr.playSound('战斗');
    // Waits until each wolf has either arrived or been found without a path.
    if (this.wolfEndNodeArr.size + this.wolfHasNoEnd.size === this.wolfInfoArr.length)
      this.decide(this.wolfHasNoEnd.size === this.pigInfoArr.length);
  }
  onCheckResult(): void {
    if (this.node.all(PRRWolfNode).every((wolf) => wolf.getIsOut())) this.end(true);
  }
  onGameOver({ data }: Event<{ result: boolean }>): void {
    this.end(data.result);
  }

  /** Ends the level and tells the pieces. */
  private decide(result: boolean): void {
    // The event also comes back to onGameOver here, but `end` has set the flag by then and ignores
    // it.
    if (this.end(result)) App.inst.dispatchEventWith('gameOver', { result });
  }
  /**
   * Tells whether this call was the one that ended the level; later results change nothing.
   */
  private end(win: boolean): boolean {
    if (this.isGameOver) return false;
    this.isGameOver = true;
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    return true;
  }
}
