/*
 * Runs one board from the deal to the win. A first touch lifts the end run of a groove into
 * tempNode, and a second one sends it to another groove or back; canTouch then ends the move and
 * lets touches in again. Each settled state is kept in stepInfo as lists of coin nodes, which
 * undo, shuffle and restore build on. The order of totalContainerLogicArr is shared by the stacks
 * of the model, the snapshots and the moves of dealtSolution, so an index means the same groove in
 * all of them.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import {
  Component,
  ease,
  instantiate,
  type Node,
  type Prefab,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { flyIn } from '../../../kits/moving/flyIn';
import { isRefusedDrag, sayWish } from '../../../kits/screen/nudge';
import { sayStuck } from '../../../kits/screen/refusal';
import type { Stack, StackMove } from '../../../kits/stackSort/model';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { endRun, joinColumn, restoreColumns } from '../common/runs/runs';
import { CoinDealer } from './deal';
import { cover, dealToWin, isHopeless, movingCount } from './model';
import { SCContainerNodeLogic } from './SCContainerNodeLogic';
import { CoinsRest, coinY, coveredNum, SCContainerMaxNum } from './SCGameUtil';
import { SCItemNodeLogic } from './SCItemNodeLogic';

const lift = 20;

/** One board: runs of coins go from groove to groove until each is full of its own colour. */
export default class SCGameLogic extends Component {
  itemPrefab!: Prefab;
  maxLayerNum = 5;
  moveTime = 0.2;
  moveSpace = 0.008;
  selectTime = 0.1;
  /**
   * With this set, between minNum and maxNum of the dealt grooves, both included, get their bottom
   * coins covered.
   */
  isHasMark = false;
  minNum = 1;
  maxNum = 3;
  totalContainerLogicArr: SCContainerNodeLogic[] = [];
  /** Every settled state, the present one last. */
  stepInfo: Node[][][] = [];
  tempNode!: Node;
  /** The picked run, top item first. */
  moveNodeArr: Node[] = [];
  /** Where it was picked, and what lay there. */
  source?: { container: SCContainerNodeLogic; stack: Stack };
  isMoving = false;
  /** A way to win, by settled states: what wins the board as it was dealt, and from a shuffle on what wins it since. */
  dealtSolution: StackMove[] = [];
  private readonly taps = new OneTap();

  private get dealer(): CoinDealer {
    return new CoinDealer(() => stage.random(), this.maxLayerNum);
  }

  override onLoad(): void {
    // Both fields must be filled before initGame, which reads the colours and locks of the grooves
    // and puts the coins into them.
    this.tempNode = this.node.find('board/tempNode')!;
    this.totalContainerLogicArr = this.node.all(SCContainerNodeLogic);
    this.initGame();
    for (const container of this.totalContainerLogicArr) {
      this.listenTo(container.node, 'start', (event: TouchEvent) => {
        if (!this.taps.repeatsChoice(event, container === this.source?.container)) this.onTouchConatinerNode(container);
      });
      this.listenTo(container.node, 'cancel', this.onDragOff);
    }
  }
  override onDisable(): void {
    // The blocker goes up in putOn and comes down in canTouch. A board that is disabled in between
    // takes it down here, so that it doesn't outlast the move.
    if (this.isMoving) BlockTouchUI.hide();
  }

  /** Deals again until the board can be won without tools. The containers with a colour come first, the locked ones last. */
  initGame(): void {
    const { dealer } = this;
    const targets = this.totalContainerLogicArr
      .filter(({ isNeedVideo }) => !isNeedVideo)
      .map(({ curColorType }) => curColorType);
    const colors = targets.filter(Boolean);
    const items = colors.flatMap((color) => Array<number>(SCContainerMaxNum).fill(color));
    // Stack j lands in groove j, which is why the order of the grooves matters. With three
    // coloured grooves and one without a colour, 30 coins are dealt as three stacks of ten, and
    // the fourth groove gets an empty stack.
    const { stacks, solution } = dealToWin(targets, () => {
      const dealt = dealer.deal(
        items,
        colors.map(() => SCContainerMaxNum),
      );
      const marked = this.isHasMark ? dealer.choose(dealt.length, this.minNum, this.maxNum) : [];
      return targets.map((_, j) =>
        (dealt[j] ?? []).map((color, i) => color + (marked.includes(j) && i < coveredNum ? cover : 0)),
      );
    });
    this.dealtSolution = solution;
    this.showItemGroup(stacks);
  }
  private showItemGroup(stacks: readonly Stack[]): void {
    for (const [j, stack] of stacks.entries()) {
      const container = this.totalContainerLogicArr[j];
      for (const color of stack) {
        const item = instantiate(this.itemPrefab);
        item.get(SCItemNodeLogic)!.initItemNode(color % cover);
        joinColumn(container.layerNode, [item], coinY);
      }
      // Covers lie at the bottom, so the first coin tells whether the stack is marked. On an empty
      // stack the comparison with undefined is false.
      if (stack[0] > cover) container.setMark();
    }
    // The deal is the first settled state: it can't be undone, and it makes the first move of the
    // solution the one at index 0.
    this.recordStep();
  }

  onTouchConatinerNode(container: SCContainerNodeLogic): void {
    // While a move runs, source and moveNodeArr belong to it, and a second touch would change them
    // under its timers.
    if (this.isMoving || LevelOutcome.isDecided) return;
    PlaySoundMgr.playSound('点击选中');
    if (container.isNeedVideo) this.unlock(container);
    else if (this.source) this.putOn(container);
    else if (container.items.length) this.showSelectState(container);
  }
  /** Who drags the lifted run to another groove learns that a tap sends it there, or why it can't go. */
  private onDragOff(event: TouchEvent): void {
    if (!isDrag(event) || !this.source || this.isMoving) return;
    const grooves = this.totalContainerLogicArr;
    const target = grooves.find(({ node }) => node.holds(event.location));
    if (!target || target.isNeedVideo || target === this.source.container || this.isStuck) return;
    // The run can't go there. If the drag began at the lifted groove and counts as refused, it is
    // handled like a tap on the target, so that the run shakes and falls back.
    if (!movingCount(this.source.stack, target.stack)) {
      const isAtLifted = event.currentTarget === this.source.container.node;
      if (isAtLifted && isRefusedDrag(event, this.taps)) this.onTouchConatinerNode(target);
      return;
    }
    // The last coins in the line above stay in sight.
    const above = grooves.findLast(({ node }) => node.y > target.node.y);
    sayWish(target.node, '点一下', above?.node);
  }
  private unlock(container: SCContainerNodeLogic): void {
    const open = () => {
      // Asked again when the video is over: by then the board may have gone, or another call may
      // have opened the groove.
      if (!container.node.valid || container.isOpening) return;
      container.openContainer();
      PlaySoundMgr.playSound('开槽');
    };
    if (!container.isOpening) QuonSDKMgr.showVideo(open, undefined, '硬币分离开槽');
  }

  showSelectState(container: SCContainerNodeLogic): void {
    // The stack has to be read before the coins leave for tempNode, as it is taken from the
    // children of the layer. It therefore still includes the lifted run.
    this.source = { container, stack: container.stack };
    this.moveNodeArr = endRun(container.layerNode, container.stack);
    for (const item of this.moveNodeArr.toReversed()) {
      item.moveTo(this.tempNode, 'place');
      tween(item).by(this.selectTime, { y: lift }).start();
      item.scale = 1.1;
    }
    tween(this.tempNode).to(0.5, { y: 3 }).to(0.5, { y: -3 }).forever().start();
  }

  private putOn(target: SCContainerNodeLogic): void {
    const { container, stack } = this.source!;
    this.isMoving = true;
    BlockTouchUI.showUI(notYet);
    this.stopFloating();
    // A groove's own run goes back whole. Otherwise movingCount tells how many coins the target
    // takes, judged by the source stack as it was before the lift.
    const count = target === container ? 0 : movingCount(stack, target.stack);
    if (count) {
      // The run is held top first, so splice cuts off its lower end. Of four lifted coins with a
      // count of 3, the lowest one drops back and the upper three stay in moveNodeArr to travel.
      this.dropBack(this.moveNodeArr.splice(count));
      this.moveNode(target);
      return;
    }
    // Coins of one colour on both sides, none of them covered: this refusal stays silent.
    const isOnlyFull = target.getIsSingleType() && stack.every((color) => color === target.stack[0]);
    if (target === container) PlaySoundMgr.playSound('原地放下');
    else if (!isOnlyFull) PlaySoundMgr.playSound('移动失败');
    this.moveBack();
  }

  moveBack(): void {
    tween(this.tempNode)
      .to(0.05, { x: 3 })
      .to(0.05, { x: -3 })
      .repeat(3)
      .set({ x: 0 })
      .call(() => this.dropBack(this.moveNodeArr))
      .delay(0.3)
      .call(() => {
        this.canTouch();
        this.tellIfStuck();
      })
      .start();
  }
  private dropBack(items: readonly Node[]): void {
    const { layerNode } = this.source!.container;
    // The lowest coin joins first, so that the column gets its old order back. Each one is placed
    // 20 above its rest and sinks: at index 6 from -204 to -224.
    for (const item of items.toReversed()) {
      joinColumn(layerNode, [item], (i) => coinY(i) + lift);
      tween(item)
        .to(this.selectTime, { y: item.y - lift, scale: 1 })
        .start();
    }
  }

  /** The run belongs to its new groove at once; what is seen follows. */
  moveNode(target: SCContainerNodeLogic): void {
    const run = this.moveNodeArr.toReversed();
    // Taken before the coins change their parent, since joinColumn puts them at their final places
    // and the flight has to start from where they were seen.
    const places = run.map(({ worldPlace }) => worldPlace);
    joinColumn(target.layerNode, run, coinY);
    target.node.zIndex = 1;
    for (const [i, item] of run.entries()) {
      flyIn(item, [places[i]], {
        seconds: this.moveTime,
        wait: i * this.moveSpace,
        done: () => {
          PlaySoundMgr.playSound('移动放入另一槽位音效');
          if (i === run.length - 1) this.moveEnd(target);
        },
      });
      tween(item).to(this.moveTime, { scale: 1 }).start();
    }
    // The pause must outlast the flight. Ten coins need 0.2 + 9 × 0.008 = 0.272 seconds, so
    // moveEnd has set isFinish before the win is checked, and still finds the source that canTouch
    // clears. Raise moveTime or moveSpace and this has to grow too.
    this.scheduleOnce(() => {
      // Recorded before canTouch sends CoinsRest, because whoever waits for that event picks the
      // next move by the length of stepInfo. The check for a stuck board comes after canTouch:
      // with source still set it would judge the old stack.
      this.recordStep();
      this.canTouch();
      this.checkGameWin();
      this.tellIfStuck();
    }, 0.3);
  }
  moveEnd(target: SCContainerNodeLogic): void {
    target.node.zIndex = 0;
    // Both ends change: the source may lose its finish or be left with its covered coins alone,
    // and the target may be full now.
    for (const container of [this.source!.container, target]) {
      container.checkWin();
      container.hideMark();
    }
    if (target.getIsFinish()) Onlooker.cheer(this.node);
  }
  canTouch(): void {
    this.isMoving = false;
    this.source = undefined;
    this.moveNodeArr = [];
    BlockTouchUI.hide();
    App.inst.dispatchEventWith(CoinsRest);
  }
  checkGameWin(): void {
    // Grooves that ask for no colour are passed over, as checkWin never marks them finished.
    if (this.totalContainerLogicArr.every((one) => !one.curColorType || one.getIsFinish()))
      App.inst.dispatchEventWith(EventDef.SubGameOver);
  }

  private get isStuck(): boolean {
    const { source } = this;
    // A groove whose door is still rising counts as open, or the board could be called stuck just
    // after the player has unlocked a way out.
    const open = this.totalContainerLogicArr.filter(({ isNeedVideo, isOpening }) => !isNeedVideo || isOpening);
    const targets = open.map(({ curColorType }) => curColorType);
    // A lifted run belongs to its groove.
    const stacks = open.map((one) => (one === source?.container ? source.stack : one.stack));
    return isHopeless(stacks, targets);
  }
  /** Nothing here loses, so that without a word one would go on for ever. */
  private tellIfStuck(): void {
    if (this.isStuck) sayStuck(this.node, '再挪也没用了，撤回或洗牌吧');
  }

  recordStep(): void {
    // The lists are copies, so later moves leave them alone, but the coins in them are the live
    // nodes. Covers are not recorded, and an undo doesn't bring them back.
    this.stepInfo.push(this.totalContainerLogicArr.map(({ layerNode }) => [...layerNode.children]));
  }
  getIsCanWithdraw(): boolean {
    return this.stepInfo.length > 1;
  }
  withdrawStep(): void {
    if (!this.getIsCanWithdraw()) return;
    // Drops the present state, so that restore shows the one before it. The finish flags belong to
    // the old arrangement and are worked out again afterwards.
    this.stepInfo.pop();
    this.restore();
    for (const container of this.totalContainerLogicArr) container.checkWin();
  }

  /** Whether a groove holds several colours, be one of them lifted or hidden. */
  canMix(): boolean {
    // A coin's node is named after its colour, covered or not. The snapshot is used because a
    // lifted run is missing from its layer.
    const isMixed = (items: Node[]) => new Set(items.map(({ name }) => name)).size > 1;
    return this.stepInfo.at(-1)!.some(isMixed) || this.totalContainerLogicArr.some(({ isShowMark }) => isShowMark);
  }
  /** Takes the covers away for good, since an undo would scatter them. */
  mixAllNode(): void {
    // Comes first so that lifted coins lie in their grooves again when the items are gathered
    // below.
    this.restore();
    const open = this.totalContainerLogicArr.filter(({ isNeedVideo }) => !isNeedVideo);
    const mixed = open.filter((container) => !container.getIsSingleType());
    for (const container of mixed) container.uncover();
    const items = mixed.flatMap(({ items }) => items);
    const [colors, sizes] = [items.map(({ curColorType }) => curColorType), mixed.map(({ items }) => items.length)];
    const targets = open.map(({ curColorType }) => curColorType);
    const { stacks: dealt, solution } = dealToWin(targets, () => {
      const drawn = this.dealer.deal(colors, sizes);
      // Grooves outside the shuffle give index -1 and keep their stack, yet dealToWin still sees
      // them, as the solution has to fit the whole open board.
      return open.map((container) => drawn[mixed.indexOf(container)] ?? container.stack);
    });
    const stacks = dealt.filter((_, i) => mixed.includes(open[i]));
    // Hands out an existing coin of the wanted colour and removes it from the list, so no node is
    // used twice. The deal holds the same colours as the list, so the search finds one each time.
    const take = (color: number) =>
      items.splice(
        items.findIndex(({ curColorType }) => curColorType === color),
        1,
      )[0].node;
    restoreColumns(
      mixed.map(({ layerNode }) => layerNode),
      stacks.map((stack) => stack.map(take)),
      coinY,
    );
    for (const container of mixed) {
      container.checkWin();
      tween(container.layerNode).set({ scaleY: 0.6 }).to(0.25, { scaleY: 1 }, ease.backOut).start();
    }
    // Runs before recordStep. With three states and a solution of nine moves, indices 0 to 2 stay
    // and the new moves start at 3, which is the index looked up once the shuffle has become the
    // fourth state.
    this.dealtSolution.splice(this.stepInfo.length, Infinity, ...solution);
    this.recordStep();
    this.checkGameWin();
  }

  /** Shows the last snapshot; a lifted run is part of it. */
  private restore(): void {
    this.stopFloating();
    const snapshot = this.stepInfo.at(-1)!;
    // Lifted coins are enlarged to 1.1, and restoreColumns is given only their order and places.
    for (const item of this.moveNodeArr) item.scale = 1;
    this.source = undefined;
    this.moveNodeArr = [];
    restoreColumns(
      this.totalContainerLogicArr.map(({ layerNode }) => layerNode),
      snapshot,
      coinY,
    );
  }
  private stopFloating(): void {
    // The floating repeats for ever, so it has to be stopped, and y set to 0, before the node
    // shakes or takes another run.
    stopTweens(this.tempNode);
    this.tempNode.y = 0;
  }
}
