/*
 * Plays one stage in which coins leave a grid for the pig at the front. onLoad draws a deal of
 * coins and pigs and tests it with wins; start lays out the grid and lets three pigs walk in. A
 * tapped coin flies to the front pig if the kinds match, or else waits in a box. A full pig
 * leaves, the queue moves up, and the new front pig first takes its coins from the boxes. Pigs
 * count coins at take-off and movingNum counts those in the air, so leaving and losing wait for
 * the last landing.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  instantiate,
  type Node,
  type Picture,
  type Point,
  type Prefab,
  Sprite,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { ExitBoardStage, GridPiece } from '../../../kits/exitBoard/ExitBoardStage';
import { dealUntil } from '../../../kits/exitBoard/floor';
import { type Cell, isSameCell } from '../../../kits/grids/cells';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { OneTake, OneTap } from '../../../kits/input/OneTap';
import { flyAlong } from '../../../kits/moving/Flight';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { dealCoins, type MoneyLevel, quickTap, wins } from './model';
import { PackMoneyBoxAnim, PackMoneyBoxPig } from './PackMoneyBoxPig';

export interface PackMoneyBoxItemInfo {
  type: number;
  spriteFrame: Picture;
  skin: string;
}

export class PackMoneyBoxItem extends GridPiece {
  get sprite(): Sprite {
    return this.node.first(Sprite)!;
  }
}

/** One stage: coins leave the grid for the pig at the front, or wait in the boxes for theirs. */
export default class PackMoneyBoxGameLogic extends ExitBoardStage<PackMoneyBoxItem> {
  level!: MoneyLevel;
  itemInfos: PackMoneyBoxItemInfo[] = [];
  coinPrefab!: Prefab;
  containerPrefab!: Prefab;
  /**
   * From one pig to the next: three of them stand at x 0, -381 and -762.
   */
  pigPadding = 381;
  moveSpeed = 600;
  /** Coins in wide cells are drawn larger than in the boxes. */
  gridZoom = 1;
  readonly containerMoveTime = 0.5;
  readonly scaleTime = 0.05;

  itemInfoMap = new Map<number, PackMoneyBoxItemInfo>();
  /** The pigs still to come. */
  containerTypes: number[] = [];
  /** Front first. */
  containers: PackMoneyBoxPig[] = [];
  coinPool: PackMoneyBoxItem[] = [];
  /**
   * True from the moment a pig is full until the next one stands in front; coins taken meanwhile
   * go to the boxes.
   */
  isMovingContainer = false;
  /** Coins on their way into the front pig. */
  movingNum = 0;
  isGameOver = false;
  isChangePos = false;
  /**
   * In a Cell of this stage x is the row and y the column.
   */
  selectedItemPos?: Cell;
  private targetRoot!: Node;
  /** A double tap would choose one coin twice, which ends the swap, or send the coin that has just come there. */
  private readonly choices = new OneTap();
  private readonly takes = new OneTake();

  /**
   * One place for each coin of the front pig, filled in order of its curNum.
   */
  get targetPoses(): readonly Node[] {
    return this.targetRoot.children;
  }
  /** What a quick player would tap, unless it is time to wait for the next pig. */
  get nextCoin(): Node | undefined {
    if (this.isMovingContainer || !this.containers.length || this.containers[0].isFull()) return undefined;
    const pigs = this.containers.map(({ type }) => type);
    const cell = quickTap(this.level.floor, this.kinds, pigs);
    return cell && this.map.cells[cell.x][cell.y].node;
  }

  override onLoad(): void {
    super.onLoad();
    this.targetRoot = this.node.child('targetRoot')!;
    this.itemInfoMap = new Map(this.itemInfos.map((info) => [info.type, info]));
    const { pigs, coins } = dealUntil(
      () => dealCoins(this.level, () => stage.random()),
      (deal) => wins(this.level, deal),
    );
    this.containerTypes = pigs;
    this.itemTypeArr = coins;
    // Counts the whole deal, with the coins that don't fit on the grid yet and those that will
    // wait in boxes.
    this.remainItemCount = coins.length;
  }
  override start(): void {
    this.createItems();
    this.freshItemClickable();
    this.createPig(3);
    this.startPigMoveIn();
  }

  refreshLabel(): void {
    this.countLabel.text = `剩余硬币数量：${this.remainItemCount}`;
  }
  getMapItemCount(): number {
    return this.placed.length;
  }

  override onEnable(): void {
    super.onEnable();
    this.listenTo(this.node.child('touch')!, 'end', this.onTouchEnd);
  }
  onTouchStart(event: TouchEvent): void {
    if (this.choices.tap(event)) return;
    if (!this.isChangePos) {
      this.choices.forget();
      if (this.takes.tap(event)) return;
    }
    const { location } = event;
    const hit = this.pieceUnder(location);
    if (!hit) {
      const index = this.itemBoxes.findIndex(({ isLock, node }) => isLock && node.holds(location));
      // The stage may be gone by the time the video ends, so the node is asked before the box is
      // unlocked.
      if (index >= 0) QuonSDKMgr.showVideo(() => this.node.valid && this.unlockBox(index));
    } else if (this.isChangePos) this.changeItem(hit.row, hit.col);
    else if (hit.item.path && !this.isBoxesFull()) this.selectItem(hit.row, hit.col);
    else {
      hit.item.wobble();
      // Coins on their way, or the next pig, may soon leave a box free.
      if (hit.item.path && !this.isGameOver) notYet(location);
    }
  }
  /** Many drag the one coin onto the other, and have chosen the first one as they came down on it. */
  private onTouchEnd(event: TouchEvent): void {
    if (!this.selectedItemPos || !isDrag(event)) return;
    const [from, to] = [event.startLocation, event.location].map((finger) => this.pieceUnder(finger));
    const isChosen = from && isSameCell(this.selectedItemPos, { x: from.row, y: from.col });
    if (isChosen && to && to.item !== from.item) this.changeItem(to.row, to.col);
  }
  override onGameRevive(): void {
    // With the flag down, boxes that fill up again can end the game once more.
    this.isGameOver = false;
    super.onGameRevive();
  }

  startChangePos(): void {
    this.isChangePos = true;
    this.node.child('mask')!.active = true;
  }
  /** Fills the front pig from the grid. */
  pack(): void {
    const [pig] = this.containers;
    // Takes no more than the pig has room for: 3 wanted and 1 there leaves at most 2.
    const taken = this.placed.filter(({ item }) => item.type === pig.type).slice(0, pig.eliminateNum - pig.curNum);
    for (const { item, row, col } of taken) {
      this.flyToContainer(item, pig);
      this.items[row][col] = undefined;
    }
    // A shift moves coins by one row only, so the gaps are closed in reverse. With rows 1 and 2
    // empty, closing row 1 first would bring the coin of row 3 to row 2, and the second shift
    // would then overwrite it.
    for (const { row, col } of taken.reverse()) this.sortFoward(row, col);
    // A coin that was chosen for a swap may have left or moved.
    this.choose(undefined);
    if (!this.placed.length) this.endChangePos();
    this.freshItemClickable();
  }

  private createItems(): void {
    // Goes row by row, so the deal fills row 0 first, and cells left over when it runs out stay
    // undefined.
    this.items = this.map.cells.map((line, row) => line.map((_, col) => this.createCoin(row, col)));
  }
  /** The next coin of the deal, while it lasts. */
  private createCoin(row: number, col: number): PackMoneyBoxItem | undefined {
    const type = this.itemTypeArr.shift();
    if (type === undefined) return undefined;
    const coin = this.coinPool.pop() ?? instantiate(this.coinPrefab).get(PackMoneyBoxItem)!;
    coin.node.moveTo(this.node.child('itemRoot')!, 'local');
    coin.node.active = true;
    coin.type = type;
    // takeOff shrinks the picture to 1, so a coin from the pool needs its zoom again.
    coin.sprite.node.scale = this.gridZoom;
    coin.sprite.picture = this.itemInfoMap.get(type)!.spriteFrame;
    this.moveToCellPos(coin.node, row, col);
    return coin;
  }
  private revertCoin(coin: PackMoneyBoxItem): void {
    // It stays in the tree, so that it ends with the stage.
    coin.node.active = false;
    // Taken out of its place in the pig, or the next hideTargetCoins would gather it and put it
    // into the pool twice.
    coin.node.moveTo(this.node.child('itemRoot')!, 'local');
    this.coinPool.push(coin);
  }
  /**
   * Has to follow each change to the grid, as it does after the start, a take, a swap and a pack,
   * so that cells and coins agree on what can be tapped.
   */
  private freshItemClickable(): void {
    this.updateMap();
    for (const [row, line] of this.items.entries())
      for (const [col, coin] of line.entries()) this.map.cells[row][col].clickable = Boolean(coin?.path);
  }

  private selectItem(row: number, col: number): void {
    PlaySoundMgr.playSound('硬币');
    const coin = this.items[row][col]!;
    // The caller has made sure that a box is free. A coin for the pig needs one too, since its way
    // leads past that box.
    const box = this.itemBoxes[this.getEmptyBoxIndex()];
    const [pig] = this.containers;
    const way = this.getPathPoses(coin, box.node);
    this.takeOff(coin);
    // The moving flag is asked first: after the last pig has gone it stays true, and there is no
    // pig whose type could be read.
    if (this.isMovingContainer || pig.type !== coin.type || pig.isFull()) {
      box.item = coin;
      this.moveToTarget(coin.node, way, () => this.checkBoxFull());
      // The box is taken before the coin gets there, so a loss can already be certain now.
      this.checkBoxFull();
    } else {
      const place = this.commit(pig);
      this.moveToTarget(coin.node, way, () => {
        this.spin(coin);
        this.moveToTarget(coin.node, [this.placeOf(place)], () => this.land(coin, place, pig));
      });
    }
    this.items[row][col] = undefined;
    this.sortFoward(row, col);
    this.freshItemClickable();
  }
  private takeOff(coin: PackMoneyBoxItem): void {
    this.lift(coin);
    tween(coin.sprite.node).to(0.1, { scale: 1 }).start();
  }
  private lift({ node }: PackMoneyBoxItem): void {
    this.settle(node);
    // As the last of its siblings it is drawn over the coins it passes.
    node.siblingIndex = node.parent!.children.length - 1;
  }
  private moveToTarget(coin: Node, points: readonly Point[], done: () => void): void {
    flyAlong(coin, points, this.moveSpeed, { done });
  }
  /** The column closes up behind an emptied cell, and gets a new coin at its back. */
  private sortFoward(row: number, col: number): void {
    // With coins in rows 0 to 3 and row 1 emptied, rows 2 and 3 move to 1 and 2, and the new coin
    // comes to row 3. With nothing behind, it appears in the emptied cell itself.
    let last = row;
    for (let from = row + 1; from < this.items.length; from++) {
      const coin = this.items[from][col];
      if (!coin) continue;
      this.items[from - 1][col] = coin;
      this.items[from][col] = undefined;
      this.moveToCellPos(coin.node, from - 1, col, 0.1);
      last = from;
    }
    const coin = this.createCoin(last, col);
    this.items[last][col] = coin;
    if (!coin) return;
    coin.node.scale = 0;
    tween(coin.node).to(0.2, { scale: 1 }).start();
  }

  /** The pig counts a coin before it is there. Answers its place. */
  private commit(pig: PackMoneyBoxPig): Node {
    // Read before addItem raises curNum, so the first coin gets place 0. As the count rises at
    // once, a second coin tapped during the flight gets the next place, and one too many finds the
    // pig full and goes to a box.
    const place = this.targetPoses[pig.curNum];
    pig.addItem();
    this.movingNum++;
    // A coin in a box still counts as remaining; only the way to a pig lowers this.
    this.remainItemCount--;
    return place;
  }
  private flyToContainer(coin: PackMoneyBoxItem, pig: PackMoneyBoxPig): void {
    const place = this.commit(pig);
    this.takeOff(coin);
    this.spin(coin);
    tween(coin.node)
      .to(0.5, this.placeOf(place))
      .call(() => this.land(coin, place, pig))
      .start();
  }
  private spin({ node }: PackMoneyBoxItem): void {
    const time = this.scaleTime;
    // The height shrinks to 0.3, jumps to -0.3 and grows to -1, then comes back the same way,
    // which looks like a coin turning over. One turn takes four steps of 0.05 seconds, and it goes
    // on until land settles the node.
    tween(node)
      .to(time, { scaleY: 0.3 })
      .set({ scaleY: -0.3 })
      .to(time, { scaleY: -1 })
      .to(time, { scaleY: -0.3 })
      .set({ scaleY: 0.3 })
      .to(time, { scaleY: 1 })
      .forever()
      .start();
  }
  private land({ node }: PackMoneyBoxItem, place: Node, pig: PackMoneyBoxPig): void {
    this.settle(node);
    node.moveTo(place, 'local');
    assign(node, { x: 0, y: 0 });
    // With two coins in the air the first landing leaves 1 and only looks at the boxes; the second
    // reaches 0 and sends a full pig off.
    if (--this.movingNum === 0 && pig.isFull()) this.onContainFull(pig);
    // The last box may have been taken while it flew.
    else this.checkBoxFull();
  }

  private createPig(count: number): void {
    // With too few pigs left none is made, and the queue grows shorter towards the end.
    if (this.containerTypes.length < count) return;
    for (const type of this.containerTypes.splice(0, count)) {
      const made = instantiate(this.containerPrefab);
      // This is the third place in the queue, so a pig added later stands right where it belongs.
      // As the first child it is drawn behind those ahead of it.
      made.x = -2 * this.pigPadding;
      this.node.child('containerRoot')!.add(made, 0);
      const pig = made.get(PackMoneyBoxPig)!;
      pig.init(this.level.eliminateNum, type, this.itemInfoMap.get(type)!.skin);
      this.containers.push(pig);
    }
  }
  private startPigMoveIn(): void {
    PlaySoundMgr.playSound('猪');
    const last = this.containers.length - 1;
    // Three pigs set off at 0, 0.5 and 1 seconds and walk for 1, 0.5 and 0, so they all stand
    // after one second and go at the same speed.
    for (let i = 0; i <= last; i++) this.walk(i, i * 0.5, (last - i) * 0.5, () => this.showTargetCoins());
  }
  /** A pig goes to its place in the queue; the front one says when it is there. */
  private walk(index: number, delay: number, seconds: number, inFront: () => void): void {
    const pig = this.containers[index];
    // The pig may still be on an earlier walk, which would pull it to its old place.
    stopTweens(pig.node);
    pig.playAnim(PackMoneyBoxAnim.Move);
    tween(pig.node)
      .delay(delay)
      .to(seconds, { x: -index * this.pigPadding })
      .call(() => {
        // Filled while it walked in, it is already on its way out.
        if (pig.isFull() && !this.movingNum) return;
        pig.playAnim(PackMoneyBoxAnim.Idle);
        if (index === 0) inFront();
      })
      .start();
  }
  private onContainFull(pig: PackMoneyBoxPig): void {
    this.isMovingContainer = true;
    this.hideTargetCoins();
    PlaySoundMgr.playSound('shengli');
    this.node.first(EffectPool)!.play(this.targetRoot.worldPlace);
    pig.playAnim(PackMoneyBoxAnim.GetCoin, false, () => this.moveOut());
  }
  private moveOut(): void {
    if (this.remainItemCount <= 0) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else PlaySoundMgr.playSound('猪');
    const pig = this.containers.shift()!;
    stopTweens(pig.node);
    pig.playAnim(PackMoneyBoxAnim.Win);
    tween(pig.node).to(1.5, { x: 2000 }).set({ active: false }).start();
    // Comes after the shift, so the new pig joins at the end and the walks below use the new
    // indices.
    this.createPig(1);
    for (const i of this.containers.keys())
      this.walk(i, 0, this.containerMoveTime, () => {
        // Lowered before boxIntoContainer, which raises it again if coins from the boxes alone
        // fill this pig.
        this.isMovingContainer = false;
        this.showTargetCoins();
        this.boxIntoContainer();
      });
  }
  private boxIntoContainer(): void {
    const [pig] = this.containers;
    for (const box of this.itemBoxes) {
      // An empty box has no type, so it is passed over like one with another kind.
      if (box.item?.type !== pig.type || pig.isFull()) continue;
      this.flyToContainer(box.item, pig);
      box.item = undefined;
      this.isMovingContainer = pig.isFull();
    }
    // If no waiting coin suited the new pig, the boxes may still be full, and then the stage is
    // lost.
    this.checkBoxFull();
  }
  private showTargetCoins(): void {
    // The places cover the pig's own sign, so they show the wanted coin palely.
    const { spriteFrame } = this.itemInfoMap.get(this.containers[0].type)!;
    for (const place of this.targetPoses) place.child('wish')!.get(Sprite)!.picture = spriteFrame;
    this.targetRoot.active = true;
    tween(this.targetRoot).to(0.1, { opacity: 255 }).start();
  }
  private hideTargetCoins(): void {
    // Gathered before the fade, so only the coins of the pig that leaves go back to the pool;
    // children without a coin component, such as the wish, drop out.
    const coins = this.targetPoses.flatMap(({ children }) =>
      children.flatMap((coin) => coin.get(PackMoneyBoxItem) ?? []),
    );
    stopTweens(this.targetRoot);
    tween(this.targetRoot, this)
      .to(0.1, { opacity: 0 })
      .call(() => {
        for (const coin of coins) this.revertCoin(coin);
      })
      .start();
  }
  private checkBoxFull(): void {
    // A change of pigs or a coin in the air puts the loss off, since either may still free a box.
    // Both lead to another call of this method.
    if (this.isGameOver || this.isMovingContainer || this.movingNum || !this.isBoxesFull()) return;
    this.isGameOver = true;
    this.fail();
  }

  private changeItem(row: number, col: number): void {
    const [first, second] = [this.selectedItemPos, { x: row, y: col }];
    PlaySoundMgr.playSound('硬币');
    // The first tap only marks a coin; the second clears the mark and goes on to swap.
    this.choose(first ? undefined : second);
    if (!first) return;
    this.endChangePos();
    // The same coin chosen twice ends the swap mode and leaves the grid as it was.
    if (isSameCell(first, second)) return;
    const { items } = this;
    [items[first.x][first.y], items[row][col]] = [items[row][col], items[first.x][first.y]];
    // The first cell still holds its coin, because taps take none during a swap and pack clears
    // the choice.
    for (const { x, y } of [first, second]) {
      this.lift(items[x][y]!);
      this.moveToCellPos(items[x][y]!.node, x, y, 0.2);
    }
    this.freshItemClickable();
  }
  private choose(cell: Cell | undefined): void {
    const marker = this.node.child('selectNode')!;
    this.selectedItemPos = cell;
    marker.active = Boolean(cell);
    if (cell) assign(marker, this.placeOf(this.map.cells[cell.x][cell.y].node));
  }
  private endChangePos(): void {
    this.isChangePos = false;
    this.node.child('mask')!.active = false;
  }
}
