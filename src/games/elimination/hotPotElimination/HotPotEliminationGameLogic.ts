/*
 * Runs a stage in which foods are taken from the outer ring of a grid and go to the pot being
 * served or wait in panels. A touch leads through selectFood to toHotPot or the row; a full pot
 * closes the ring, plays its lid and calls moveOut, which brings the next pot and lets
 * panelIntoHotPot send it the waiting foods. The grid and row change at once while the nodes
 * follow by tweens, so isMovingHotPot and movingFoodNum tell when the picture has caught up.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  Component,
  Label,
  type Node,
  type Point,
  pictureNode,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { type Cell, isSameCell } from '../../../kits/grids/cells';
import { notYet } from '../../../kits/input/notYet';
import { OneTake } from '../../../kits/input/OneTap';
import { sayUntilTouch } from '../../../kits/screen/refusal';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { SlotRow } from '../../../kits/slots/SlotRow';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { celebrate, offerRevive } from '../common/shop/parts';
import { alarm, explainLocks, WaitingSlot } from '../common/shop/WaitingSlot';
import { cellPicture, foodPicture, framePicture, hotPotBottomCfgs, hotPotPadding, pitch } from './art';
import { HPHotPotCom, hotpotPrefab } from './HPHotPotCom';
import { creatFoods, eliminateNum, type Food, FoodGrid, type HotPotLevel, leftBy, quickTake } from './model';

/**
 * Also the wait before the waiting foods are sent, so that they fly to a pot that has arrived.
 */
const hotPotMoveTime = 0.5;
const flightTime = 0.3;

/** Where a pot stands, counted from the one that is served. Those that still wait are smaller. */
const potPlace = (past: number) => ({
  x: past * hotPotPadding,
  y: past < 0 ? -16 : 0,
  scale: past < 0 ? 0.84 : 1,
});

export class HotPotEliminationGameLogic extends Component {
  level!: HotPotLevel;
  grid!: FoodGrid;
  row!: SlotRow<Food>;
  /** What all pots of the stage want, in their order. */
  hotPotIds: number[] = [];
  movingFoodNum = 0;
  /** From a pot's third food until the next pot has arrived. */
  isMovingHotPot = false;
  private remianFoodNum = 0;
  /**
   * Points into both hotPotIds and hotPotComs.
   */
  private hotPotIndex = 0;
  /**
   * Served pots stay in the list, hidden, so that a pot's index here equals its index in
   * hotPotIds.
   */
  private readonly hotPotComs: HPHotPotCom[] = [];
  /** The node of each food that was dealt, and the place that it was last sent to. */
  private readonly foodComs = new Map<Food, { node: Node; place: Cell }>();
  private readonly frames = new Map<Cell, Node>();
  /**
   * In the order of the row's slots: selectFood uses the row's firstFree as an index here.
   */
  private itemPanels: WaitingSlot[] = [];
  private foodRoot!: Node;
  private hotPotRoot!: Node;
  private readonly takes = new OneTake();

  override onLoad(): void {
    const { level, node } = this;
    const { hotPotIds, foods } = creatFoods(level, () => stage.random());
    this.hotPotIds = hotPotIds;
    this.grid = new FoodGrid(level.rowColsCfg, foods);
    this.row = new SlotRow<Food>(level.panels, level.locked, ({ id }) => id);
    this.itemPanels = node.all(WaitingSlot);
    explainLocks(node);
    this.foodRoot = node.find('mapRoot/foodRoot')!;
    this.hotPotRoot = node.child('hotPotRoot')!;
    this.countFoods(foods.length);
    this.createCells();
    this.showGrid();
    // Not a frame later: a touch may come first, and needs a pot.
    this.startHotPotMoveIn();
  }
  private startHotPotMoveIn(): void {
    for (const i of [0, 1, 2]) {
      // The pots start three places away and set off half a second apart. The first takes 1 second
      // to the front, the others half a second each. At least three pots are needed, as the result
      // is not checked.
      tween(this.createHotPot()!)
        .delay(i * hotPotMoveTime)
        .to((2 - i || 1) * hotPotMoveTime, potPlace(-i))
        .start();
    }
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.onTouchStart);
    // The revive offered by checkPanelsFull comes back as this event and opens a locked panel.
    this.listenTo(App.inst, EventDef.GameRevive, this.unlockPanel);
  }

  get isAtRest(): boolean {
    return !this.isMovingHotPot && !this.movingFoodNum;
  }
  get advice(): Point | undefined {
    // No advice while the pots move, since a touch on the ring is refused then.
    const place = !this.isMovingHotPot && quickTake(this.grid, this.hotPotIds.slice(this.hotPotIndex));
    return place ? this.foodRoot.toWorld(this.middleOf(place)) : undefined;
  }
  middleOf({ x, y }: Cell): Point {
    const { size } = this.grid;
    // A cell's x is its row and y its column, so they change places here. With five columns,
    // column 0 lies 2 pitches left of the middle and column 2 on it.
    return { x: (y - (size.y - 1) / 2) * pitch, y: (x - (size.x - 1) / 2) * pitch };
  }
  getCurHotPot(): HPHotPotCom {
    return this.hotPotComs[this.hotPotIndex];
  }

  hasLockPanel(): boolean {
    return this.row.locked > 0;
  }
  unlockPanel(): void {
    // The row and its panels have to change together, or a food would fly to a panel that still
    // shows its lock.
    if (this.row.unlock()) this.itemPanels.find((panel) => panel.isLock)!.isLock = false;
  }
  /** Not where only the wanted food could still be taken, and none is on the grid. */
  canShuffleHelp(): boolean {
    return this.row.freeCount > 1 || this.grid.laid.some(({ id }) => id === this.getCurHotPot().id);
  }
  reshuffle(): void {
    const { grid } = this;
    // Only kinds matter for trying out a deal, so the waiting foods are copied as ids and the real
    // row stays as it is.
    const panels = new SlotRow<number>(this.row.slots.length);
    for (const { id } of this.row.pieces) panels.put(id);
    const hotPotIds = this.hotPotIds.slice(this.hotPotIndex);
    const served = this.getCurHotPot().count;
    reshuffle(this, {
      pieces: grid.laid,
      // Tried on a copy of the grid; the real one changes only in deal.
      leftBy: (foods) => leftBy(grid.copy().lay(foods), panels, hotPotIds, served),
      nodes: grid.laid.map((food) => this.foodComs.get(food)!.node),
      deal: (foods) => {
        grid.lay(foods);
        this.showGrid();
      },
    });
  }
  packHotPot(): void {
    // Only what the pot still lacks is taken from the grid: with one food in it, two more. The
    // count is set to full at once, and the ring is closed until the next pot has come.
    const pot = this.getCurHotPot();
    const packed = this.grid.pack(pot.id, eliminateNum - pot.count);
    pot.count = eliminateNum;
    this.isMovingHotPot = true;
    // Has to come before eliminate, which destroys the nodes whose places are read here.
    celebrate(this.node, ...packed.flatMap((food) => this.foodComs.get(food)?.node.worldPlace ?? []));
    for (const food of packed) this.eliminate(food);
    pot.playAddAnim(true);
    this.showGrid();
  }

  /** The full pot has its lid. */
  moveOut(): void {
    // The foods have been counted off before the lid closes. On this way out isMovingHotPot stays
    // true, so the ring takes no more touches.
    if (this.remianFoodNum <= 0) {
      App.inst.dispatchEventWith(EventDef.SubGameOver);
      return;
    }
    // Made before the others are moved, so that it joins their step: the new pot goes from place
    // -3 to -2. Near the end of the stage no id is left and the queue just gets shorter.
    this.createHotPot();
    this.hotPotIndex++;
    for (const [i, { node }] of this.hotPotComs.entries()) {
      const past = this.hotPotIndex - i;
      // Served pots fade, so that the next ones are what catches the eye.
      if (past > 1) node.active = false;
      // A pot may still be on its way in from the start; two tweens would pull it to different
      // places.
      stopTweens(node);
      tween(node)
        .to(hotPotMoveTime, { ...potPlace(past), opacity: past > 0 ? 0 : 255 })
        .start();
    }
    this.scheduleOnce(() => this.panelIntoHotPot(), hotPotMoveTime);
  }

  private createCells(): void {
    const cellRoot = this.node.find('mapRoot/cellRoot')!;
    for (const place of this.grid.places) {
      const frame = this.grid.isRing(place) && pictureNode('kuang', framePicture());
      cellRoot.add(pictureNode('cell', cellPicture(), this.middleOf(place), [frame]));
      if (frame) this.frames.set(place, frame);
    }
  }
  private createHotPot(): Node | undefined {
    // hotPotComs grows by one with each pot, so its length is the index of the next id.
    const id = this.hotPotIds[this.hotPotComs.length];
    if (!id) return undefined;
    const pot = hotpotPrefab(id, UtilsSystem.getRandomFromArr(hotPotBottomCfgs)!, this);
    // Out of sight: three places can be seen.
    assign(pot, potPlace(-3));
    this.hotPotRoot.add(pot);
    this.hotPotComs.push(pot.get(HPHotPotCom)!);
    return pot;
  }

  private checkAllKuang(): void {
    // Frames mark ring places that hold a food; an emptied one loses its frame.
    for (const [place, frame] of this.frames) frame.active = !!this.grid.at(place);
  }
  /** New foods grow on their places, the others slide to theirs. */
  private showGrid(): void {
    this.checkAllKuang();
    for (const place of this.grid.places) {
      const food = this.grid.at(place);
      if (!food) continue;
      // A food that has been taken is no longer in the grid, so its node is left alone here and
      // can go on flying.
      const foodCom = this.foodComs.get(food);
      if (!foodCom) {
        const node = pictureNode('food', foodPicture(food.id), { ...this.middleOf(place), scale: 0 });
        this.foodRoot.add(node);
        this.foodComs.set(food, { node, place });
        tween(node).to(0.2, { scale: 1 }).start();
      } else if (!isSameCell(foodCom.place, place)) {
        foodCom.place = place;
        // This may cut short the growing of a new food, which is why the slide also brings the
        // scale to 1.
        stopTweens(foodCom.node);
        tween(foodCom.node)
          .to(flightTime, { ...this.middleOf(place), scale: 1 })
          .start();
      }
    }
  }

  private onTouchStart(event: TouchEvent): void {
    if (this.takes.tap(event)) return;
    const { location } = event;
    const { grid } = this;
    const { x, y } = this.foodRoot.toLocal(location);
    // The whole square of a cell counts, not just the picture in it.
    const isHit = (spot: Point) => Math.max(Math.abs(spot.x - x), Math.abs(spot.y - y)) <= pitch / 2;
    const place = grid.places.find((one) => isHit(this.middleOf(one)));
    if (!place || !grid.at(place)) return;
    const isRing = grid.isRing(place);
    // Who taps quickly may find a food still sliding out, though it belongs to the ring already.
    const isSlidingOut = [...this.foodComs.values()].some((food) => grid.isRing(food.place) && isHit(food.node));
    // A ring food has to wait while pots change, and so does an inner spot that a food is just
    // sliding across. An inner food with no such neighbour gets the hint about the outer ring.
    if (isRing ? this.isMovingHotPot : isSlidingOut) notYet(location);
    else if (isRing) this.selectFood(place);
    else this.pointOutwards(event);
  }
  /** In the middle of the grid, where it hides none of those that it means. */
  private pointOutwards(event: TouchEvent): void {
    // Lost already.
    if (this.row.isFull) return;
    const { x, y } = this.foodRoot.worldPlace;
    sayUntilTouch(this.node, { x, y: y - 92 }, '先拿外圈的', event);
  }
  private selectFood(place: Cell): void {
    PlaySoundMgr.playSound('点击食材音效');
    // A wanted food is refused too: its flight to the pot goes by way of a free panel.
    if (this.row.isFull) return;
    // Read before the food is put, because that moves firstFree on to the next slot.
    const panel = this.itemPanels[this.row.firstFree].node;
    const food = this.grid.take(place);
    // The wanted food only passes the panel and never enters the row, so it takes up no slot.
    if (food.id === this.getCurHotPot().id) this.toHotPot(food, panel);
    else {
      this.row.put(food);
      this.fly(food, [panel]);
      // Decided at once, without waiting for the food to land.
      this.checkPanelsFull();
    }
    // The grid has changed with the take, so foods that moved up slide out and the frames follow.
    this.showGrid();
  }

  private fly(food: Food, stops: Node[], done = () => {}): void {
    const { node } = this.foodComs.get(food)!;
    // Undoes the scale of the map, so that a food has its full size outside it: a map scale of 0.8
    // gives 1.25.
    const scale = 1 / this.foodRoot.parent!.scale;
    node.zIndex = 1;
    stopTweens(node);
    const flight = tween(node);
    // The node stays a child of foodRoot, so each stop is turned into that root's coordinates. The
    // stops are joined in one tween and take 0.3 seconds each.
    for (const stop of stops) flight.to(flightTime, { ...this.foodRoot.toLocal(stop.worldPlace), scale });
    flight.call(done).start();
  }
  private toHotPot(food: Food, ...via: Node[]): void {
    // Kept for the callback, so that the food counts for the pot it was sent to.
    const pot = this.getCurHotPot();
    // Counted at the start of the flight, so quick taps cannot send a pot more than it holds.
    const isFull = ++pot.count === eliminateNum;
    // The ring closes as soon as the last food sets off, not when it lands.
    this.isMovingHotPot = isFull;
    this.movingFoodNum++;
    // The served pot stands at 0, 0 of hotPotRoot, so the root itself serves as the target.
    this.fly(food, [...via, this.hotPotRoot], () => {
      this.movingFoodNum--;
      PlaySoundMgr.playSound('sink');
      // The lid takes about 0.3 seconds before it calls moveOut, so eliminate has lowered the
      // number of foods by then.
      pot.playAddAnim(isFull);
      this.eliminate(food);
      if (isFull) celebrate(this.node, pot.node.worldPlace);
    });
  }
  private eliminate(food: Food): void {
    this.foodComs.get(food)?.node.destroy();
    this.foodComs.delete(food);
    this.countFoods(this.remianFoodNum - 1);
  }
  private countFoods(left: number): void {
    this.remianFoodNum = left;
    this.node.parent!.find('head/saying/words')!.get(Label)!.text = `剩余食材数量：${left}`;
  }

  private panelIntoHotPot(): void {
    // Must come before the loop: if the waiting foods fill the new pot at once, toHotPot sets it
    // to true again, and that has to last.
    this.isMovingHotPot = false;
    const pot = this.getCurHotPot();
    // Taking them out of the row frees their slots at once. A pot with none yet accepts up to its
    // full number.
    for (const food of this.row.takeKind(pot.id, eliminateNum - pot.count)) this.toHotPot(food);
    this.checkPanelsFull();
  }
  private checkPanelsFull(): void {
    if (!this.row.isFull) return;
    alarm(this.node.child('itemPanelRoot')!);
    // As long as a locked panel is left, the player may have it opened and play on; otherwise the
    // stage is lost.
    if (this.hasLockPanel()) offerRevive('无可放置空格，是否增加空格');
    else MainUIUtils.showGameFail(1);
  }
}
