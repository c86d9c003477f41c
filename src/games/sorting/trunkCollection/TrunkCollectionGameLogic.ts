/*
 * Runs one stage: a tap on a trunk with a way out moves it from the grid into a free box, and
 * three of a kind ride off along the belt. A box counts as filled from the tap on, but the test
 * for a group or a loss waits until no trunk is walking. Taps and tools share the grid, the boxes
 * and the undo steps, so the steps are dropped whenever a group leaves or a new load comes. A load
 * is followed by the next as soon as its last trunk is taken.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Draws } from '../../../core/services/Draws';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import {
  assign,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  stage,
  type TouchEvent,
  tween,
} from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { ExitBoardStage, GridPiece, type Placed } from '../../../kits/exitBoard/ExitBoardStage';
import { dealUntil, layOut } from '../../../kits/exitBoard/floor';
import { OneTake } from '../../../kits/input/OneTap';
import { sayAt } from '../../../kits/screen/refusal';
import { canMatch, reshuffle } from '../../../kits/slots/reshuffle';
import { clears, collectCount, firstGroup, loadsOf, quickTap, type TrunkLevel, trunksLeft } from './model';

export class TrunkCollectionTrunk extends GridPiece {
  /** Shown while the trunk can leave. */
  get clickable(): Node {
    return this.node.child('clickable')!;
  }
}

/**
 * What undo needs: the cell that a trunk left, the box it went to and its former place among its
 * siblings.
 */
interface Step {
  rowIndex: number;
  colIndex: number;
  boxIndex: number;
  siblingIndex: number;
}

const random = () => stage.random();

/** One stage: trunks leave the grid for the boxes, and three of a kind ride off to the plane. */
export default class TrunkCollectionGameLogic extends ExitBoardStage<TrunkCollectionTrunk> {
  level!: TrunkLevel;
  /**
   * Prefabs by trunk type. It needs an entry for every type in the level, since createItems looks
   * them up unchecked.
   */
  itemInfoMap!: Record<number, { prefab: Prefab }>;
  /** Of the conveyor. */
  speed = 400;
  /** Trunks on their way to a box. */
  movingNum = 0;
  /**
   * True for the half second in which a load drops in; nextTrunk offers nothing meanwhile.
   */
  isMoveIn = false;
  /**
   * True while the boxes are being reordered, which keeps checkMoveCondition from choosing a
   * second group in between.
   */
  isSort = false;
  /**
   * Taps that can still be undone, the newest last. A step is valid only while its box still holds
   * the same trunk and its cell is empty.
   */
  revokeStack: Step[] = [];
  private readonly takes = new OneTake();

  get isMoving(): boolean {
    return this.movingNum > 0;
  }
  get movePoints(): readonly Node[] {
    return this.node.child('movePointRoot')!.children;
  }
  /** What a quick player would tap, unless it is time to wait for a group or a load. */
  get nextTrunk(): Node | undefined {
    if (this.isMoveIn || firstGroup(this.held) !== undefined) return undefined;
    const cell = quickTap(this.level.floor, this.kinds, this.held);
    return cell && this.items[cell.x][cell.y]!.node;
  }

  override start(): void {
    // The types of all loads must be dealt first, because laying out the grid draws on them.
    this.initItems();
    this.createNewMapItems();
    this.freshTrunkClickable();
  }

  refreshLabel(): void {
    this.countLabel.text = `剩余数量：${this.remainItemCount}`;
    if (this.remainItemCount <= 0) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
  isMapEmpty(): boolean {
    return !this.placed.length;
  }

  onTouchStart(event: TouchEvent): void {
    if (this.takes.tap(event)) return;
    const hit = this.pieceUnder(event.location);
    if (!hit) {
      const locked = this.itemBoxes.find(({ isLock, node }) => isLock && node.holds(event.location));
      if (locked) sayAt(this.node, locked.node.worldPlace, '用“解锁”打开');
      return;
    }
    const { item, row, col } = hit;
    const boxIndex = this.getEmptyBoxIndex();
    // A trunk without a way out, or one for which no box is free, only wobbles; nothing is
    // recorded.
    if (!item.path || boxIndex < 0) {
      item.wobble();
      return;
    }
    SoundMgr.playSound('click');
    // Recorded before the trunk is taken, because take moves the node to the top and its old
    // sibling index would be lost.
    this.revokeStack.push({ rowIndex: row, colIndex: col, boxIndex, siblingIndex: item.node.siblingIndex });
    const box = this.itemBoxes[boxIndex];
    // The box is filled before the walk begins, so a quick second tap finds the next free box
    // instead of this one.
    box.item = this.take(hit);
    this.moveToTarget(item.node, this.getPathPoses(item, box.node));
    this.afterTaking();
  }

  revoke(): void {
    const step = this.revokeStack.pop();
    if (!step) return;
    const { rowIndex, colIndex, boxIndex, siblingIndex } = step;
    // The item is there because the steps are emptied whenever the boxes are reordered or a group
    // leaves them.
    const trunk = this.itemBoxes[boxIndex].item!;
    this.itemBoxes[boxIndex].item = undefined;
    this.items[rowIndex][colIndex] = trunk;
    this.moveToCellPos(trunk.node, rowIndex, colIndex);
    // Nodes may have been destroyed since the tap, so the old index is capped at the last one
    // there is.
    trunk.node.siblingIndex = Math.min(siblingIndex, trunk.node.parent!.children.length - 1);
    this.freshTrunkClickable();
  }
  canShuffleHelp(): boolean {
    const { placed, held, openBoxCount } = this;
    return canMatch({ board: placed.map(({ item }) => item.type), held, room: openBoxCount - held.length });
  }
  shuffleMap(): void {
    const { placed, held, kinds, openBoxCount } = this;
    const trunks = placed.map(({ item }) => item);
    // Builds a trial grid from a copy: only the occupied cells get new types, and the gaps stay. A
    // copy is needed because trunksLeft uses its grid up.
    const gridOf = (mixed: readonly TrunkCollectionTrunk[]) => {
      const grid = kinds.map((line) => [...line]);
      for (const [i, { row, col }] of placed.entries()) grid[row][col] = mixed[i].type;
      return grid;
    };
    reshuffle(this, {
      pieces: trunks,
      leftBy: (mixed) => trunksLeft(this.level.floor, gridOf(mixed), openBoxCount, held),
      nodes: trunks.map(({ node }) => node),
      deal: (mixed) => {
        // Goes through the cells in the same order as gridOf, so the grid that was judged is the
        // one that gets laid.
        for (const [i, { row, col }] of placed.entries()) {
          this.items[row][col] = mixed[i];
          mixed[i].node.siblingIndex = 0;
          this.moveToCellPos(mixed[i].node, row, col, 0.5);
        }
        this.freshTrunkClickable();
      },
    });
  }
  /** Completes the group of which most wait in the boxes, or else the first that the grid holds. */
  pack(): void {
    const { held } = this;
    const onGrid = this.placed.map(({ item }) => item.type);
    const count = (kinds: number[], kind: number) => kinds.filter((one) => one === kind).length;
    // Keeps the held kinds that can reach three with the grid's help, those with most in the boxes
    // first. With 0, 1, 1, 2 held and 2, 0, 0, 1, 2 on the grid, each kind reaches three, and 1
    // wins with two waiting.
    const begun = held
      .filter((kind) => count([...held, ...onGrid], kind) >= collectCount)
      .sort((a, b) => count(held, b) - count(held, a));
    const kind = begun.at(0) ?? firstGroup(onGrid);
    if (kind !== undefined) this._pack(kind);
  }

  private _pack(kind: number): void {
    // At least one box must be free if trunks are to be fetched, since each of them is placed at a
    // free box before it leaves.
    const free = this.itemBoxes.filter(({ isLock, item }) => !isLock && !item);
    const waiting = this.itemBoxes.filter(({ item }) => item?.type === kind).slice(0, collectCount);
    // Fetches only what the boxes lack: with two waiting, one comes from the grid, whether or not
    // it has a way out.
    const fetched = this.placed.filter(({ item }) => item.type === kind).slice(0, collectCount - waiting.length);
    const group = fetched.map((placed, i) => {
      const trunk = this.take(placed);
      // They leave at once, so one free box serves for two.
      assign(trunk.node, this.placeOf(free[i % free.length].node));
      return trunk;
    });
    for (const box of waiting) {
      group.push(box.item!);
      box.item = undefined;
    }
    // Comes before sendAway, so that a grid emptied by the packing already holds the next load
    // when sendAway looks at it.
    this.afterTaking();
    this.sendAway(group);
  }

  private initItems(): void {
    const draws = new Draws(random);
    // Each load is shuffled by itself and judged by whether the quick player clears it. The loads
    // then stand one after another in a single list, and the count covers them all.
    this.itemTypeArr = loadsOf(this.level, random).flatMap((load) =>
      dealUntil(
        () => draws.shuffle(load),
        (mixed) => clears(this.level, mixed),
      ),
    );
    this.remainItemCount = this.itemTypeArr.length;
  }
  private createNewMapItems(): void {
    // The cells that the steps name are filled anew.
    this.revokeStack = [];
    this.createItems();
    this.itemsMoveIn();
  }
  private createItems(): void {
    this.items = layOut(this.level.floor, this.itemTypeArr).map((line, row) =>
      line.map((type, col) => {
        if (type === undefined) return undefined;
        const made = instantiate(this.itemInfoMap[type].prefab);
        this.node.child('trunkRoot')!.add(made, 0);
        this.moveToCellPos(made, row, col);
        return assign(made.get(TrunkCollectionTrunk)!, { type });
      }),
    );
  }
  private itemsMoveIn(): void {
    // Stays true after the last load, because the timer below starts only for a grid with trunks.
    // Readers therefore have to check isMapEmpty as well.
    this.isMoveIn = true;
    for (const { item } of this.placed) {
      // The resting height is read before the trunk is raised by 200, since the tween has to bring
      // it back there.
      const { y } = item.node;
      assign(item.node, { y: y + 200, opacity: 0 });
      tween(item.node).to(0.5, { y, opacity: 255 }).start();
    }
    // Not by the last trunk's arrival: it may be tapped on its way.
    if (!this.isMapEmpty()) tween<TrunkCollectionGameLogic>(this).delay(0.5).set({ isMoveIn: false }).start();
  }
  private freshTrunkClickable(): void {
    // The map is updated first because the loop below relies on each trunk's path.
    this.updateMap();
    for (const { item } of this.placed) {
      item.clickable.active = Boolean(item.path);
      if (item.path) tween(item.node.children[0]).to(0.1, { scale: 1.1 }).to(0.1, { scale: 1 }).start();
    }
  }

  /** Lifts a trunk off the grid. */
  private take({ item, row, col }: Placed<TrunkCollectionTrunk>): TrunkCollectionTrunk {
    this.items[row][col] = undefined;
    this.settle(item.node);
    item.clickable.active = false;
    // As the last sibling the trunk is drawn above the others it passes on its way.
    item.node.siblingIndex = item.node.parent!.children.length - 1;
    return item;
  }
  private afterTaking(): void {
    // Does not wait for the last trunk to reach its box; the new load comes in while it is still
    // walking.
    if (this.isMapEmpty()) this.createNewMapItems();
    this.freshTrunkClickable();
  }
  private moveToTarget(trunk: Node, points: readonly Point[]): void {
    this.movingNum++;
    const walk = tween(trunk);
    for (const point of points) walk.to(0.05, point);
    walk
      .call(() => {
        // Only the last arrival starts the test, so trunks tapped in quick succession are judged
        // together.
        if (--this.movingNum === 0) this.checkMoveCondition();
      })
      .start();
  }

  private checkMoveCondition(): void {
    if (this.isSort) return;
    // A group is looked for before a loss, so full boxes that contain three of a kind do not end
    // the game.
    const kind = firstGroup(this.held);
    if (kind !== undefined) this.sortAndMoveOut(kind);
    else if (this.isBoxesFull()) this.fail();
  }
  private sortAndMoveOut(kind: number): void {
    this.isSort = true;
    this.revokeStack = [];
    const boxes = this.itemBoxes;
    // Swaps the group into the first three boxes. Searching from box i on leaves those already set
    // alone: for kind 0, the boxes 1 0 0 2 0 become 0 1 0 2 0, then 0 0 1 2 0, then 0 0 0 2 1.
    boxes.slice(0, collectCount).forEach((box, i) => {
      const other = boxes.slice(i).find(({ item }) => item?.type === kind)!;
      [box.item, other.item] = [other.item, box.item];
    });
    let seconds = 0;
    for (const { item, node } of boxes) {
      const holdPos = this.placeOf(node);
      // Trunks already at their box are skipped, so if none has to move, the group leaves without
      // the pause of 0.1 seconds.
      if (!item || Math.hypot(item.node.x - holdPos.x, item.node.y - holdPos.y) < 0.01) continue;
      seconds = 0.1;
      tween(item.node).to(seconds, holdPos).start();
    }
    if (seconds) this.scheduleOnce(() => this.startMoveOut(), seconds);
    else this.startMoveOut();
  }
  private startMoveOut(): void {
    this.isSort = false;
    const boxes = this.itemBoxes.slice(0, collectCount);
    const group = boxes.map(({ item }) => item!);
    // The boxes are free before the ride begins, so new taps can use them while the group is still
    // on the belt.
    for (const box of boxes) box.item = undefined;
    this.sendAway(group);
  }
  private sendAway(group: readonly TrunkCollectionTrunk[]): void {
    // Needed here too, since packing gets here without sorting and a tap may have been recorded
    // while the boxes were sorted.
    this.revokeStack = [];
    PlaySoundMgr.playSound('传送');
    Onlooker.cheer(this.node);
    for (const { node } of group)
      this.moveOutItems(node, () => {
        node.destroy();
        this.remainItemCount--;
      });
    // No tap is left that would bring on the test for a group that still waits.
    if (this.isMapEmpty() && !this.isMoving) this.checkMoveCondition();
  }
  private moveOutItems(trunk: Node, done: () => void): void {
    this.settle(trunk);
    const ride = tween(trunk);
    let from: Point = trunk;
    for (const point of this.movePoints) {
      const to = this.placeOf(point);
      // Time is distance over speed, so the pace is the same on every leg. With the belt's points
      // at heights 170 and 344, that leg is 174 long and takes 0.435 seconds at speed 400.
      ride.to(Math.hypot(to.x - from.x, to.y - from.y) / this.speed, { ...to, scale: point.scale });
      from = to;
    }
    ride.call(done).start();
  }
}
