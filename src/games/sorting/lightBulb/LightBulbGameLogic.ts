/*
 * Runs one stage in which battery runs move between cases. A first tap lifts the end run of a case
 * into tempNode; a second tap returns what does not fit and flies the rest to the tapped case.
 * After a move, changeParent updates the bulb, records the step and looks for a win or a dead end.
 * The settled field holds the contents after the last recorded step and stepQueue the states
 * before it, so undo takes its state from the end of that queue. A curSelectIndex below 0 means
 * that no run is in hand.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  ease,
  instantiate,
  mixColors,
  type Node,
  type Point,
  type Prefab,
  stopTweens,
  tween,
} from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { flyIn } from '../../../kits/moving/flyIn';
import { isFinished, type StackRules } from '../../../kits/stackSort/model';
import { isStuck } from '../../../kits/stackSort/solve';
import { RunStage } from '../common/runs/RunStage';
import { endRun, joinColumn, kindsIn } from '../common/runs/runs';
import { BatteryContainerLogic } from './BatteryContainerLogic';
import { batteryPitch, MaxBatteryNum, slotY } from './LightBulbUtil';

const dusk = '#B9B4E6';

/** One stage: runs of batteries go from case to case until every bulb is lit. */
export default class LightBulbGameLogic extends RunStage<number[][]> {
  moveSpeed = 4000;
  /** In a container's space: the lower edge of a run that is pulled out. */
  selectY = -256;
  moveSpace = 0.03;
  containerPrefab!: Prefab;
  addPos: Point = { x: 0, y: 0 };
  containerRoot!: Node;
  containerLogicArr: BatteryContainerLogic[] = [];
  /** Those with a bulb. */
  checkConLogicArr: BatteryContainerLogic[] = [];
  /** The last settled state. */
  private settled: number[][] = [];

  get holders(): readonly Node[] {
    return this.containerRoot.children;
  }
  protected override lookOf(container: Node): Node {
    return container.child('case')!;
  }
  /** The extra case can still be had: its place is seen. */
  get canAddContainer(): boolean {
    return this.node.find('board/spare')!.active;
  }
  set canAddContainer(can: boolean) {
    this.node.find('board/spare')!.active = can;
  }
  private get lastContainer(): Node {
    return this.containerLogicArr[this.curSelectIndex].itemRoot;
  }

  override onLoad(): void {
    super.onLoad();
    this.containerRoot = this.node.find('board/containerRoot')!;
    this.containerLogicArr = this.containerRoot.all(BatteryContainerLogic);
    this.checkConLogicArr = this.containerLogicArr.filter(({ isShowBulb }) => isShowBulb);
    this.settled = this.containerLogicArr.map(({ config }) => [...config]);
    this.node.child('backdrop')!.color = dusk;
    this.announce();
  }

  protected onTouchHolder(index: number): void {
    const container = this.containerLogicArr[index];
    // A lit case neither gives nor takes batteries. A run that is already in hand stays there.
    if (container.checkFinish()) return;
    if (this.curSelectIndex < 0) {
      if (!container.getIsEmpty()) this.showSelectState(index);
      return;
    }
    this.canNotTouch();
    // Tapping the source again gives room 0, so the whole run goes back. A run of 3 sent to a case
    // with 2 of the same type has room 4 - 2 = 2: two fly and one returns.
    this.spliceNodeArr(index === this.curSelectIndex ? 0 : this.roomIn(container));
    if (this.moveNodeArr.length) this.moveNode(container);
    else {
      PlaySoundMgr.playSound('原地放下');
      this.scheduleOnce(() => {
        this.canTouch();
        this.tellIfStuck();
      }, 0.3);
    }
  }

  /** For how many batteries of the chosen type. */
  private roomIn({ itemRoot: { children } }: BatteryContainerLogic): number {
    // Reads the first battery in hand, so it needs a lifted run. An empty case takes any type and
    // offers 4 places; one that ends in another type offers 0.
    const fits = !children.length || children.at(-1)!.name === this.moveNodeArr[0].name;
    return fits ? MaxBatteryNum - children.length : 0;
  }
  protected takesRun(index: number): boolean {
    const container = this.containerLogicArr[index];
    return !container.getIsFinish() && this.roomIn(container) > 0;
  }

  showSelectState(index: number): void {
    PlaySoundMgr.playSound('拿取');
    this.curSelectIndex = index;
    this.moveNodeArr = endRun(this.lastContainer);
    // The run lists its outermost battery first. That one's centre rests at -256 + 40 = -216 in
    // the case's space, and the next ones follow at steps of 80 towards the closed end.
    const { y } = this.mouthOf(this.holders[index]);
    for (const [j, battery] of this.moveNodeArr.entries()) {
      // A quick finger takes it while it still clicks in.
      stopTweens(battery);
      battery.scaleY = 1;
      battery.moveTo(this.tempNode, 'place');
      battery.zIndex = this.moveNodeArr.length - j;
      tween(battery)
        .to(0.3, { y: y + j * batteryPitch }, ease.quadOut)
        .start();
    }
  }

  /** Keeps so many of the run; the others go back. */
  spliceNodeArr(room: number): void {
    this.moveBack(this.moveNodeArr.splice(room));
  }
  moveBack(batteries: readonly Node[]): void {
    const source = this.lastContainer;
    // Reversed because the innermost battery has to rejoin the column first; otherwise the order
    // in the case would be turned round.
    for (const battery of batteries.toReversed()) {
      stopTweens(battery);
      battery.moveTo(source, 'place');
      battery.zIndex = 0;
      tween(battery)
        .to(0.3, { y: slotY(source.children.length - 1) }, ease.quadOut)
        .start();
    }
  }

  /** The run belongs to its new case at once; what is seen follows through the mouth of the case. */
  moveNode(target: BatteryContainerLogic): void {
    const run = this.moveNodeArr;
    // Taken before joinColumn gives the batteries their new parent, so that the flight can start
    // where they were last seen.
    const places = run.map(({ worldPlace }) => worldPlace);
    const mouth = target.node.toWorld({ x: 0, y: this.selectY + batteryPitch / 2 });
    joinColumn(target.itemRoot, run, slotY);
    // Keeps the arriving batteries above the neighbouring cases until changeParent sets it back.
    target.node.zIndex = 1;
    for (const [j, battery] of run.entries())
      flyIn(battery, [places[j], mouth], {
        speed: this.moveSpeed,
        wait: j * this.moveSpace,
        done: () => this.clickIn(battery),
      });
    // Goes by the clock and not by the landing. With a much lower moveSpeed or a longer moveSpace,
    // the step would be recorded and touch given back while batteries are still in the air.
    this.scheduleOnce(() => this.changeParent(target), 0.3);
  }
  private clickIn(battery: Node): void {
    // Limits the sound to the last battery, so a run clicks in once however long it is.
    if (battery === this.moveNodeArr.at(-1)) PlaySoundMgr.playSound('fangxia');
    tween(battery).to(0.06, { scaleY: 0.86 }, ease.quadOut).to(0.16, { scaleY: 1 }, ease.backOut).start();
  }

  /**
   * The order matters: isAllComplete reads the flag that checkFinish stores, and deadEnd reads the
   * settled state that startRecord takes, so both must be up to date before the win and dead-end
   * checks.
   */
  changeParent(target: BatteryContainerLogic): void {
    target.node.zIndex = 0;
    if (target.checkFinish()) {
      PlaySoundMgr.playSound('亮灯');
      Onlooker.cheer(this.node);
      this.brighten();
    }
    this.canTouch();
    this.startRecord();
    this.checkWin();
    this.tellIfStuck();
  }

  isAllComplete(): boolean {
    // Batteries left in cases without a bulb do not count. The list is made at load, so an added
    // case does not join it.
    return this.checkConLogicArr.every((container) => container.getIsFinish());
  }

  protected override deadEnd(): string | undefined {
    const rules: StackRules = {
      capacity: MaxBatteryNum,
      hasPlaces: true,
      // The same rule as in checkFinish, so the search sees as closed what the player cannot open.
      // The index works because settled keeps the order of containerLogicArr.
      isClosed: (kinds, i) => this.containerLogicArr[i].isShowBulb && isFinished(kinds, MaxBatteryNum),
      isWon: () => false,
    };
    if (!isStuck(rules, this.settled)) return undefined;
    return this.canAddContainer ? '再挪也没用了，用“加一格”吧' : '再挪也没用了，撤回几步吧';
  }

  /**
   * Stores the state before the step, then reads the new one from the nodes. Lifted batteries are
   * not under itemRoot and would be missing, so put them back first.
   */
  startRecord(): void {
    this.stepQueue.push(this.settled);
    this.settled = this.containerLogicArr.map(({ itemRoot }) => kindsIn(itemRoot));
    this.announce();
  }
  revoke(): void {
    // Batteries in hand lie in tempNode, which the rebuilding below does not clear; they have to
    // return to their case first.
    this.putBack();
    this.settled = this.stepQueue.pop() ?? this.settled;
    for (const [i, container] of this.containerLogicArr.entries()) {
      // A state from before the extra case has no entry for it, so that case is emptied but stays
      // on the board.
      container.initBatteryCon(this.settled[i] ?? []);
      container.checkFinish();
    }
    this.brighten();
    this.announce();
  }
  addContainer(): void {
    this.putBack();
    const container = assign(instantiate(this.containerPrefab), this.addPos);
    this.containerRoot.add(container);
    this.containerLogicArr.push(container.get(BatteryContainerLogic)!);
    this.canAddContainer = false;
    this.startRecord();
  }

  private putBack(): void {
    if (this.curSelectIndex < 0) return;
    this.spliceNodeArr(0);
    // Cleared last, because moveBack finds the source case through this index.
    this.curSelectIndex = -1;
  }
  private announce(): void {
    // The current state counts too, so 1 means that there is nothing to undo.
    App.inst.dispatchEventWith('recordNum', { recordNum: this.stepQueue.length + 1 });
  }
  /** Where the outermost battery of a run stands before a container. */
  private mouthOf(container: Node): Point {
    return this.tempNode.toLocal(container.toWorld({ x: 0, y: this.selectY + batteryPitch / 2 }));
  }
  /** Every bulb makes the place lighter. */
  private brighten(): void {
    // With one of four bulbs lit the share is 0.25, a quarter of the way from dusk to white. Undo
    // can lower it again.
    const share = this.checkConLogicArr.filter(({ isFinish }) => isFinish).length / this.checkConLogicArr.length;
    tween(this.node.child('backdrop')!)
      .delay(0.5)
      .to(0.3, { color: mixColors(dusk, '#FFFFFF', share) })
      .start();
  }
}
