/*
 * Runs a screw level: it takes taps on screws and holes, moves screws between them and ends the
 * level once every board has dropped. A tap on a screw lifts it, and a tap on a free hole then
 * sends it flying; on landing the boards are pinned to the new hole before the old one lets go.
 * Boards, locks and tips are reached through events on `QuonEventDispatcher`. While something is
 * animated, `inputHolds` keeps the input shut, and the hole search rests as well. Each finished
 * move is recorded in `ScrewHistory`.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import { CommonTipSystem } from '../../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../core/services/SoundMgr';
import { UIDef } from '../../../../core/windows/UIDef';
import { UIWind } from '../../../../core/windows/UIWind';
import { assign, type Node, overlaps, type TouchEvent, tween } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { RigidBody } from '../../../../engine/physics';
import { MainUIUtils } from '../../../../flow/levels/MainUIUtils';
import { CountDown } from '../../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { Onlooker } from '../../../../kits/actors/Onlooker';
import { sayTapSends } from '../../../../kits/screen/nudge';
import { refuseAt, sayStuck, sayUntilTouch } from '../../../../kits/screen/refusal';
import { blocks, hasHoleAt, outlineOf } from './blocking';
import { screwRadius } from './board';
import { FunnyScrewGameEvent as Events, type Selected } from './FunnyScrewGameEvent';
import { HoleNode } from './HoleNode';
import { ScrewGroupUtil } from './ScrewGroupUtil';
import { ScrewHistory } from './ScrewHistory';
import { ScrewNode } from './ScrewNode';

/** Boards that swing may free a hole within so many seconds; it is looked for that often. */
const [swingTime, lookTime] = [3, 0.15];

const send = (type: string, data?: unknown) => QuonEventDispatcher.dispatchEventWith(type, data);

/** Screws move from hole to hole until every board has fallen. */
export class FunnyScrewGameLogic extends GameLogicBase {
  /** Sets the flight's length only while `screwMoveTime` is 0. */
  screwMoveSpeed = 300;
  screwMoveTime = 0.4;
  winDeltaTime = 1;
  /** A root leads on from it; otherwise it is a level of its own. */
  isStage = false;

  /**
   * The lifted screw and, below, the hole it still belongs to; both are set and cleared together.
   */
  currSelectScrew?: ScrewNode;
  currSerlectScrewWeldNode?: Node;
  /**
   * The lifted screw's own z-index, given back by `deselect`.
   */
  lastScrewZindex = 0;
  /** How often breakable screws were put back. */
  clcikTime = 0;
  /**
   * The screw that shows cracks; sending it to a hole starts its count afresh.
   */
  canBreakScrew?: ScrewNode;
  clickInputNode!: Node;
  colliderNodeParent!: Node;
  countDown?: CountDown;
  /**
   * The number of boards at the start, and so the number that must drop for a win.
   */
  checkNum = 0;
  dropNodeArr: Node[] = [];
  isGameOver = false;
  isPlayAnim = false;
  isShowTip1 = true;
  isShowTip2 = true;
  /**
   * Whole seconds since the last tap on a screw or a hole.
   */
  noTouchTime = 0;
  private second = 0;
  /** Seconds since a hole would have taken a screw, and since the last look. */
  private stuckTime = 0;
  private unseenTime = 0;
  /** A key may fly while a screw does: the input opens after the last of them. */
  private inputHolds = 0;

  override onLoad(): void {
    super.onLoad();
    overlaps.enabled = true;
    ScrewGroupUtil.partGroups();
    this.clickInputNode = this.node.child('clickInput')!;
    this.colliderNodeParent = this.node.child('colliderNodeParent') ?? this.node.find('levelNode/colliderNodeParent')!;
    this.countDown = this.node.first(CountDown);
    // Lets the countdown ask whether moves already under way could still win.
    if (this.countDown) this.countDown.mayStillWin = () => this.mayStillWin();
    this.initCheckNum();
    this.listenTo(QuonEventDispatcher, Events.SelectScrew, this.onSelectScrew);
    this.listenTo(QuonEventDispatcher, Events.ClickHole, this.onClickHole);
    this.listenTo(QuonEventDispatcher, Events.KeyBeHit, this.onKeyBeHit);
    this.listenTo(QuonEventDispatcher, Events.DropNode, this.onDropNode);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
    ScrewHistory.init(this);
    ScrewHistory.record();
    for (const screw of ScrewHistory.screwList) {
      this.listenTo(screw, 'start', this.explainLock);
      this.listenTo(screw, 'cancel', this.onDragOff);
    }
  }

  private get boards(): Node[] {
    // Children without an outline are not boards and don't count towards the win.
    return this.colliderNodeParent.children.filter(outlineOf);
  }
  initCheckNum(): void {
    this.checkNum = this.boards.length;
  }

  /**
   * Runs separate clocks: the countdown, the search for holes every 0.15 seconds, and the idle
   * time in whole seconds. Once 15 idle seconds have passed, the tip event is sent again every
   * second until a tap sets `noTouchTime` back.
   */
  override onUpdateFrameLoop(dt: number): void {
    if (!this.isGameOver && this.countDown) {
      this.countDown.onUpdate(dt);
      if (this.countDown.timeCount <= 60) send(Events.ShowTip);
    }
    this.unseenTime += dt;
    if (this.unseenTime >= lookTime) this.lookForHoles();
    this.second += dt;
    if (this.second < 1) return;
    this.second = 0;
    if (++this.noTouchTime >= 15) send(Events.ShowTip);
  }

  private lookForHoles(): void {
    const before = this.stuckTime;
    // The wait starts over as soon as a move is possible, and it doesn't grow during animations or
    // after the end.
    this.stuckTime = this.isGameOver || this.inputHolds || this.canGoOn() ? 0 : before + this.unseenTime;
    this.unseenTime = 0;
    // Speaks only on the look that crosses the limit: going from 2.9 to 3.05 does, from 3.05 to
    // 3.2 does not.
    if (before < swingTime && this.stuckTime >= swingTime) sayStuck(this.node, `没有能用的孔了，${this.wayOut}`);
  }
  /**
   * A breakable screw counts as a move even when no hole is free, since it can be removed without
   * one.
   */
  private canGoOn(): boolean {
    return (
      ScrewHistory.holeList.some(this.takesScrew) ||
      ScrewHistory.screwList.some((screw) => {
        const { isCanBreak, isBroken, isLock } = screw.get(ScrewNode)!;
        return isCanBreak && !isBroken && !isLock;
      })
    );
  }
  /**
   * An arrow function, so that it keeps `this` when handed to `some` and `filter`.
   */
  private readonly takesScrew = (hole: Node): boolean => {
    const { isLock, isWeld } = hole.get(HoleNode)!;
    return !isLock && !isWeld && this.getIsHoleCanWeld(hole);
  };
  /**
   * Undo comes first where a stage offers it. Unlocking is suggested only if a locked hole is
   * clear of boards, as it would be of no use otherwise.
   */
  private get wayOut(): string {
    if (this.isStage && ScrewHistory.canBack()) return '撤回吧';
    const hasLock = ScrewHistory.holeList.some((hole) => hole.get(HoleNode)!.isLock && this.getIsHoleCanWeld(hole));
    return hasLock ? '开锁或重来吧' : '重来吧';
  }

  onSelectScrew({ data: { screwNode, weldNode, isCanBreak } }: Event<Selected>): void {
    SoundMgr.playSound('xuanzhong');
    this.noTouchTime = 0;
    if (this.isShowTip1) this.showHand('HandTip2');
    this.isShowTip1 = false;
    // Who goes on trying hears it again.
    if (this.stuckTime >= swingTime) this.stuckTime = 0;
    const screw = screwNode.get(ScrewNode)!;
    const lifted = this.currSelectScrew;
    // Whatever was lifted goes down first. `deselect` must run before the new screw is noted,
    // because it gives the z-index back to the old one.
    lifted?.moveIntoHole(true);
    this.deselect();
    if (lifted !== screw) {
      this.currSelectScrew = screw;
      this.currSerlectScrewWeldNode = weldNode;
      this.lastScrewZindex = screwNode.zIndex;
      // One more than the number of siblings, to draw the lifted screw over them.
      screwNode.zIndex = screwNode.parent!.children.length + 1;
    } else if (isCanBreak) {
      // The same screw was tapped while lifted, so it has just been put back; the third time
      // breaks it.
      this.canBreakScrew = screw;
      screw.showCracks(++this.clcikTime);
      if (this.clcikTime >= 3) this.breakScrew(screw);
    }
  }

  /** A stage has room for a line that says it all the time. */
  private explainLock(event: TouchEvent): void {
    const screw = event.currentTarget;
    if (this.isStage || this.isGameOver || !screw.get(ScrewNode)!.isLock) return;
    sayUntilTouch(this.node, screw.worldPlace, '板子碰到钥匙，锁就开', event);
  }
  private onDragOff(event: TouchEvent): void {
    if (this.currSelectScrew && !this.inputHolds) sayTapSends(event, ScrewHistory.holeList.filter(this.takesScrew));
  }

  deselect(): void {
    if (this.currSelectScrew) this.currSelectScrew.node.zIndex = this.lastScrewZindex;
    this.currSelectScrew = this.currSerlectScrewWeldNode = undefined;
  }

  private breakScrew(screw: ScrewNode): void {
    // At once, or a seventh tap would lift what is about to vanish.
    screw.isBroken = true;
    // The cracks stay visible for 0.22 seconds before it bursts, and the burst has another 0.25
    // before the screw is removed.
    this.scheduleOnce(() => {
      screw.showBreak();
      PlaySoundMgr.playSound('break');
    }, 0.22);
    this.scheduleOnce(() => {
      screw.node.active = false;
      screw.node.remove();
      // An undo may have brought it back to another hole meanwhile.
      this.release(screw.weldJoint.other!.node);
      // Cleared last, since the line above still needs the joint to find the hole.
      screw.weldJoint.other = undefined;
    }, 0.47);
  }

  onClickHole({ data: { holeNode } }: Event<{ holeNode: Node }>): void {
    this.noTouchTime = 0;
    if (this.isShowTip2 && !this.isShowTip1) {
      this.showHand();
      this.isShowTip2 = false;
    }
    const screw = this.currSelectScrew;
    if (holeNode.children[0]?.active || !screw) return;
    // The cracks heal on any attempt to place the screw, even if the hole turns out to be blocked.
    if (screw === this.canBreakScrew) {
      this.clcikTime = 0;
      screw.showCracks(0);
    }
    // Back into its own hole: no board is pinned or released, so nothing is recorded. The input
    // stays shut until the screw is down.
    if (holeNode === this.currSerlectScrewWeldNode) {
      this.holdInput(1);
      screw.moveIntoHole(true);
      SoundMgr.playSound('fangxia');
      this.scheduleOnce(() => {
        this.deselect();
        this.holdInput(-1);
      }, 0.3);
    } else if (holeNode.get(HoleNode)!.isWeld) return;
    else if (this.getIsHoleCanWeld(holeNode)) this.moveScrewIntoHole(screw, this.currSerlectScrewWeldNode!, holeNode);
    else {
      console.log('被挡住了');
      const blocking = this.colliderNodeParent.children.filter((board) => blocks(board, holeNode));
      // If every blocking board has a hole close by, the holes are merely out of line; otherwise a
      // board really covers the place. This decides which refusal is shown.
      const isAskew = blocking.every((board) => hasHoleAt(board, holeNode, screwRadius));
      refuseAt(this.node, holeNode.worldPlace, isAskew ? '孔没对齐' : '这个孔被板子挡住了');
    }
  }

  getIsHoleCanWeld(hole: Node): boolean {
    return !this.colliderNodeParent.children.some((board) => blocks(board, hole));
  }
  findScrewBoxs(hole: Node): Node[] {
    // The boards that a screw in this hole would go through, and which it must therefore pin.
    return this.colliderNodeParent.children.filter((board) => hasHoleAt(board, hole));
  }

  /**
   * Flies the screw over, swaps the pins on landing and ends the move 0.3 seconds later.
   * `isPlayAnim` stays true for all that time, so the countdown knows that boards may yet fall.
   */
  private moveScrewIntoHole(screw: ScrewNode, from: Node, hole: Node): void {
    this.isPlayAnim = true;
    this.holdInput(1);
    const seconds = this.screwMoveTime || distance(screw.node.worldPlace, hole.worldPlace) / this.screwMoveSpeed;
    screw.flyTo(hole, seconds, () => {
      SoundMgr.playSound('fangxia');
      screw.node.worldPlace = hole.worldPlace;
      // The lift had shifted the picture; without this the screw would sit beside its new hole.
      assign(screw.clickState, { x: 0, y: 0 });
      // Pinned first: a board that has a hole at both places must not fall in between.
      send(Events.RevoluteJoint, { boxNodeArr: this.findScrewBoxs(hole), hole });
      this.release(from);
      screw.moveIntoHole(false);
      screw.weldJoint.other = hole.get(RigidBody);
      hole.get(HoleNode)!.setWeldState(true);
      this.scheduleOnce(() => {
        this.deselect();
        this.holdInput(-1);
        this.isPlayAnim = false;
        // Recorded only when the move is over and nothing is selected any more.
        ScrewHistory.record();
      }, 0.3);
    });
  }

  /**
   * Frees the hole and compares the number of falling boards before and after. This relies on
   * boards changing their group while the event is being sent, as `ColliderBox` does in its
   * handler.
   */
  private release(hole: Node): void {
    const falling = () => this.colliderNodeParent.children.filter(({ group }) => group === 'dropNode').length;
    const before = falling();
    this.unpin(hole);
    if (falling() === before) return;
    PlaySoundMgr.playSound('fall');
    Onlooker.cheer(this.node);
  }

  unpin(hole: Node): void {
    send(Events.UnRevoluteJoint, { revoluteNode: hole });
    hole.get(HoleNode)!.setWeldState(false);
  }

  /**
   * The key flies for 0.5 seconds, waits 0.1 and shrinks for 0.3; the lock waits 0.6 and shrinks
   * for 0.3. Both are gone at 0.9, when they are destroyed and the unlocking is announced.
   */
  onKeyBeHit({ data: { keyNode } }: Event<{ keyNode: Node }>): void {
    const lock = keyNode.parent!.child('suo')!;
    const vanish = (piece: Node) => tween(piece).to(0.3, { scale: 0 });
    this.holdInput(1);
    PlaySoundMgr.playSound('key');
    tween(keyNode).to(0.5, { x: lock.x, y: lock.y }).delay(0.1).then(vanish(keyNode)).start();
    tween(lock).delay(0.6).then(vanish(lock)).start();
    this.scheduleOnce(() => {
      keyNode.destroy();
      lock.destroy();
      this.holdInput(-1);
      send(Events.Unlock);
    }, 0.9);
  }

  /** A board that leaves while a loss is shown is reported again, and counts after a revive. */
  onDropNode({ data: { dropNode } }: Event<{ dropNode: Node }>): void {
    // A board may be reported more than once, but it counts a single time.
    if (this.isGameOver || LevelOutcome.isDecided || this.dropNodeArr.includes(dropNode)) return;
    // `push` returns the new length: with three boards the first two reports stop here and the
    // third wins.
    if (this.dropNodeArr.push(dropNode) < this.checkNum) return;
    this.isGameOver = true;
    if (this.isStage) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else this.gameOver(true, this.winDeltaTime);
  }

  /** A screw leaves its hole, or all boards that are left fall. One that has come to rest needs another move. */
  private mayStillWin(): boolean {
    const isLeaving = (board: Node) =>
      this.dropNodeArr.includes(board) || (board.group === 'dropNode' && board.get(RigidBody)!.awake);
    return this.isPlayAnim || this.node.all(ScrewNode).some(({ isBroken }) => isBroken) || this.boards.every(isLeaving);
  }
  onCountDownTimeFinish(): void {
    // The window for a revive is opened by this callback; accepting it leads to `onGameRevive`.
    MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI));
  }
  onGameRevive(): void {
    if (!this.countDown) return;
    this.countDown.addTime(60);
    CommonTipSystem.showCommonTip('成功加时60秒');
  }

  private holdInput(change: number): void {
    // Every +1 needs its −1, or the input stays shut. If a key of 0.9 seconds and a screw of 0.7
    // start together, the count goes 2, 1, 0 and the input opens at 0.9.
    this.inputHolds += change;
    this.clickInputNode.active = this.inputHolds > 0;
  }
  /**
   * Only `level1` has these hands. At most one is visible, and a call without a name hides both.
   */
  private showHand(shown?: string): void {
    if (this.node.name !== 'level1') return;
    for (const name of ['HandTip1', 'HandTip2']) this.node.child(name)!.active = name === shown;
  }
}
