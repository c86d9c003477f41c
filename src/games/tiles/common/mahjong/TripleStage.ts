import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { SoundMgr } from '../../../../core/services/SoundMgr';
import { UIDef } from '../../../../core/windows/UIDef';
import { UIWind } from '../../../../core/windows/UIWind';
import { assign, Component, type Point, stopTweens, tween } from '../../../../engine';
import { MainUIUtils } from '../../../../flow/levels/MainUIUtils';
import { canMatch } from '../../../../kits/slots/reshuffle';
import { SlotRow } from '../../../../kits/slots/SlotRow';
import { CrushState, type PileTile } from './PileTile';
import { celebrate, pointAt } from './table';
import { nextPick } from './triplePlayer';

const flyTime = 0.1;

/** A stage whose tiles are taken into a bar, where three alike vanish. A full bar loses; one more slot can be had once. */
export abstract class TripleStage<T extends PileTile<unknown>> extends Component {
  /** The tiles on the board, in the order in which they joined it. */
  crushCptList: T[] = [];
  /** The tiles in the bar, in the order in which they were taken. */
  moveCptList: T[] = [];
  /** The reserve: kinds that no tile has got yet. */
  typeList: T['crushId'][] = [];
  /** Moved out of the bar. */
  waitMajhongCptList: T[] = [];
  /** Whether the tiles of the board lie where they belong. */
  isAtRest = false;
  protected bar!: SlotRow<T>;

  get bottomCptList(): T[] {
    return this.bar.pieces;
  }
  get limitBottomNum(): number {
    return this.bar.slots.length;
  }
  /** Whether the extra slot is open. */
  get isAddOne(): boolean {
    return !this.bar.locked;
  }
  /** What a quick player would take now. */
  get nextTile(): T | undefined {
    const held = this.bottomCptList.map((tile) => tile.crushId);
    return nextPick(this.crushCptList, held);
  }

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.GameRevive, this.addContainerPos);
  }

  /** In the space of the tiles that lie in the bar. */
  protected abstract slotPlace(slot: number): Point;
  /** The bar has one more slot. */
  protected abstract onSlotOpened(): void;
  /** Three tiles have vanished. */
  protected onCleared?(): void;

  protected openBar(slots: number): void {
    this.bar = new SlotRow<T>(slots, 1, (tile) => tile.crushId);
  }
  addContainerPos(): void {
    if (this.bar.unlock()) this.onSlotOpened();
  }

  canBackOne(): boolean {
    return this.moveCptList.length > 0;
  }

  /** Not once the bar has too little room for any three alike. */
  canShuffleHelp(): boolean {
    const kindsOf = (tiles: readonly T[]) => tiles.map((tile) => tile.crushId);
    return canMatch({
      board: kindsOf([...this.crushCptList, ...this.waitMajhongCptList]),
      held: kindsOf(this.bottomCptList),
      room: this.bar.freeCount,
      later: this.typeList,
    });
  }

  refreshMask(): void {
    for (const tile of this.crushCptList) tile.refreshMask();
    pointAt(this.node, () => this.nextTile?.node);
  }

  protected flyToBottom(tile: T): void {
    this.crushCptList = this.crushCptList.filter((other) => other !== tile);
    tile.curState = CrushState.InBottom;
    tile.refreshMask();
    this.moveCptList.push(tile);
    const slot = this.bar.putBesideAlike(tile);
    const moved = this.bottomCptList.slice(slot);
    const three = this.bar.takeSet(tile.crushId);
    this.bar.compact();
    for (const [i, one] of moved.entries()) {
      one.bottomIndex = slot + i;
      stopTweens(one.node);
      const flight = tween(one.node).to(flyTime, { ...this.slotPlace(one.bottomIndex), scale: 1, angle: 0 });
      // Those behind make room first, and then close the gap.
      if (three && one !== tile) {
        one.bottomIndex -= 3;
        flight.to(flyTime, this.slotPlace(one.bottomIndex));
      }
      flight.start();
    }
    if (three) this.removeItems(three);
    else this.checkLose();
  }

  /** The latest tile leaves the bar for the board; where it lies there is the caller's matter. */
  protected takeBack(): T {
    const tile = this.moveCptList.at(-1)!;
    this.leaveBar([tile]);
    tile.curState = CrushState.InList;
    this.crushCptList.push(tile);
    return tile;
  }
  protected leaveBar(tiles: readonly T[]): void {
    for (const tile of tiles) {
      stopTweens(tile.node);
      this.bar.remove(tile);
    }
    this.moveCptList = this.moveCptList.filter((tile) => !tiles.includes(tile));
    this.bar.compact();
    this.lineUp();
  }
  /** Puts every tile of the bar on its slot at once. */
  protected lineUp(): void {
    for (const [slot, tile] of this.bottomCptList.entries()) {
      stopTweens(tile.node);
      tile.bottomIndex = slot;
      assign(tile.node, this.slotPlace(slot), { scale: 1, angle: 0 });
    }
  }

  private removeItems(three: T[]): void {
    for (const tile of three) tile.curState = CrushState.Removed;
    this.moveCptList = this.moveCptList.filter((tile) => !three.includes(tile));
    this.unschedule(this.checkFinishGame);
    this.scheduleOnce(this.checkFinishGame, flyTime + 1);
    this.scheduleOnce(() => this.composeAnim(three), flyTime);
  }
  private composeAnim(three: T[]): void {
    SoundMgr.playSound('xiaochu');
    const nodes = three.map((tile) => tile.node);
    celebrate(this.node, nodes);
    for (const node of nodes) tween(node).to(0.1, { scale: 0 }).set({ active: false }).start();
    this.onCleared?.();
  }

  private checkLose(): void {
    if (!this.bar.isFull) return;
    // The full bar shudders: that is what lost the stage.
    for (const { node } of this.bottomCptList)
      tween(node)
        .delay(flyTime)
        .to(0.06, { angle: 6 })
        .to(0.12, { angle: -6 })
        .to(0.06, { angle: 0 })
        .repeat(2)
        .start();
    if (this.isAddOne) MainUIUtils.showGameFail(1);
    else MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI, { selectIndex: 1 }));
  }
  private readonly checkFinishGame = (): void => {
    if (!this.crushCptList.length) App.inst.dispatchEventWith(EventDef.SubGameOver);
  };
}
