/*
 * Runs a stage of packing: boxes are dragged from the tray to the grid, where they trade items
 * until a box is full of one kind and is shipped. PackingEliminationMap and its Cartons hold the
 * state, which changes first; the nodes found through boxes and items follow by tweens. A placed
 * box goes through placeBox, playTrade and onMoveOver, which alone decides on win or loss. Touches
 * are taken only while isAtRest holds, so no second move starts during a first.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  Component,
  Figure,
  type Node,
  type Point,
  pictureNode,
  seeded,
  stage,
  type TouchEvent,
  tween,
} from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { notYet } from '../../../kits/input/notYet';
import { sayUntilTouch } from '../../../kits/screen/refusal';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { celebrate, offerRevive } from '../common/shop/parts';
import { alarm } from '../common/shop/WaitingSlot';
import { itemPicture } from './art';
import type { Carton, PackingEliminationItem, PEIndexRect } from './Carton';
import { Orders } from './Orders';
import { boxPrefab, PackingEliminationBox } from './PackingEliminationBox';
import { dealer, type Hop, PackingEliminationMap } from './PackingEliminationMap';
import { Tray } from './Tray';
import { middleOf, type PackingLevel } from './things';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;
/** When the blow falls in the hammer's motion, and when that is over. */
const hammer = { blow: 0.35, gone: 0.7 };

export class PackingEliminationGameLogic extends Component {
  level!: PackingLevel;
  mapCom!: PackingEliminationMap;
  tray!: Tray;
  inBoxRoot!: Node;
  beatTip!: Node;
  /** The boxes placed since the last score that are still on the grid. */
  placeStack: Carton[] = [];
  remainStep = 10;
  isMoving = false;
  isBeating = false;
  isGameOver = false;
  private isResorting = false;
  /**
   * Both reasons can hold at once. onMoveOver sets them, and onGameRevive reads them to know what
   * to mend.
   */
  private isStepLose = false;
  private isCannotHoldLose = false;
  private deal!: () => Carton[];
  private orders!: Orders;
  /**
   * Keyed by the objects themselves, not by item id, so two items of one kind keep separate nodes.
   */
  private readonly boxes = new Map<Carton, PackingEliminationBox>();
  private readonly items = new Map<PackingEliminationItem, Node>();
  private readonly finger = new FirstFinger();

  /**
   * The order matters: the tray needs the finished map, addSteps needs orders, and the tray is
   * filled last because that needs both the tray and the deal.
   */
  override onLoad(): void {
    const { level, node } = this;
    this.inBoxRoot = node.child('inBoxRoot')!;
    this.beatTip = node.child('beatTip')!;
    this.orders = node.parent!.first(Orders)!;
    this.mapCom = new PackingEliminationMap(level).addPresets();
    this.mapCom.onLeave = (box, isFull) => this.onLeave(box, isFull);
    this.tray = new Tray(node.child('dragBoxRoot')!, node.find('map/shadow')!, this.mapCom);
    this.deal = dealer(level, seeded(UtilsSystem.getRandomFromArr(level.seeds)!));
    // Adds the difference, so the count ends at the level's own: with 25 in the level, 15 is added
    // to the initial 10.
    this.addSteps(level.remainStep - this.remainStep);
    for (const carton of this.mapCom.inMapBoxes) {
      const rect = carton.indicesRect!;
      // Rows count from the bottom, so lower boxes are drawn in front: row 0 gets 0, row 3 gets
      // -3.
      this.inBoxRoot.add(assign(this.makeBox(carton).node, middleOf(level.map, rect), { zIndex: -rect.startIndexY }));
    }
    this.createDragBoxes();
  }
  override onEnable(): void {
    for (const type of touchTypes) this.listenTo(this.node.child('touch')!, type, this.onTouch);
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
  }

  get isAtRest(): boolean {
    return !this.isMoving && !this.isBeating && !this.isResorting && !this.isGameOver;
  }

  /** In place of what the tray holds. */
  createDragBoxes(): void {
    this.tray.moveInDragBoxes(this.deal().map((carton) => this.makeBox(carton)));
  }
  /** The box keeps what it has traded, and the step stays used. */
  revoke(): void {
    const carton = this.placeStack.pop();
    if (!carton) return;
    this.mapCom.removeBoxFromMap(carton);
    this.tray.takeBack(this.boxes.get(carton)!);
  }
  /**
   * Only arms the hammer; the next touch on a box strikes. A box still held goes back to the tray
   * first.
   */
  openBeatBox(): void {
    this.tray.putBack();
    this.beatTip.active = true;
  }
  resortBoxItems(): void {
    const { mapCom } = this;
    this.tray.putBack();
    this.isResorting = true;
    const changed = mapCom.resortBoxItems(() => stage.random());
    // The slot is the position among the items, not counting empty slots. That is right only as
    // long as the resort fills each carton from slot 0 without gaps.
    const hops = changed.flatMap((receiver) => receiver.items.map((item, slot) => ({ item, receiver, slot })));
    for (const hop of hops)
      tween(this.lift(hop))
        .to(0.3, this.goalOf(hop))
        .call(() => this.land(hop))
        .start();
    // The flights take 0.3 seconds, so at 0.35 the items have landed in their boxes and a box that
    // now leaves takes them along. Touches stay blocked until then.
    this.scheduleOnce(() => {
      for (const box of changed) mapCom.checkElimination(box);
      this.isResorting = false;
    }, 0.35);
  }

  private makeBox(carton: Carton): PackingEliminationBox {
    const box = boxPrefab(carton).get(PackingEliminationBox)!;
    this.boxes.set(carton, box);
    this.setBoxComItems(box);
    return box;
  }
  private setBoxComItems(box: PackingEliminationBox): void {
    for (const [slot, item] of box.carton.itemComs.entries()) {
      if (!item) continue;
      const made = pictureNode('item', itemPicture(item.itemId), box.slotPlace(slot));
      this.items.set(item, made);
      box.node.add(made);
    }
  }
  private addSteps(count: number): void {
    this.remainStep += count;
    this.orders.showSteps(this.remainStep);
  }

  /**
   * While something moves, a new touch gets the notYet reply and nothing else. An 'end' and a
   * 'cancel' both let go of the held box. With the hammer armed, a start goes to it before the
   * tray, so no box can be picked up.
   */
  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (!this.isAtRest) {
      if (event.type === 'start') notYet(event.location);
    } else if (event.type === 'move') this.tray.drag(event.delta);
    else if (event.type !== 'start') {
      const held = this.tray.release();
      if (held) this.placeBox(held.box, held.rect);
    } else if (this.beatTip.active) this.playBeatAnim(event.location);
    else if (!this.tray.pick(event.location)) this.sayPlaced(event);
  }
  private boxAt(world: Point): Carton | undefined {
    return this.mapCom.inMapBoxes.find((one) => this.boxes.get(one)!.node.holds(world));
  }
  private sayPlaced(touch: TouchEvent): void {
    const carton = this.boxAt(touch.location);
    if (!carton) return;
    // A box still on placeStack can be revoked, and the words point to that; for others they say
    // that it cannot be moved.
    const words = this.placeStack.includes(carton) ? '用“撤回”收回' : '这里的盒子不能动';
    sayUntilTouch(LevelRoot.inst.root, this.boxes.get(carton)!.node.worldPlace, words, touch);
  }

  /**
   * The step is paid and the map updated at once, but trading starts only when the box has landed.
   * The carton is stacked before the trade because onLeave may remove it again.
   */
  private placeBox({ carton, node }: PackingEliminationBox, rect: PEIndexRect): void {
    PlaySoundMgr.playSound('fangxia');
    this.addSteps(-1);
    this.isMoving = true;
    this.placeStack.push(carton);
    node.moveTo(this.inBoxRoot, 'place');
    node.zIndex = -rect.startIndexY;
    this.mapCom.addBoxToMap(carton, rect);
    // An emptied tray is refilled before the trade, so that onMoveOver later judges the new boxes.
    this.checkDragBoxNull();
    tween(node)
      .to(0.2, { ...middleOf(this.level.map, rect), scale: 1 })
      .call(() => this.playTrade(this.mapCom.checkEliminate(carton)))
      .start();
  }
  private checkDragBoxNull(): void {
    if (!this.tray.dragBoxes.some(Boolean)) this.createDragBoxes();
  }
  /**
   * Pulls one hop at a time from the generator, so the map works out the next only after the last
   * has landed. Each takes 0.5 seconds: up, across, down. When no hop comes, the move is over.
   */
  private playTrade(trade: Generator<Hop, void>): void {
    const hop = trade.next().value;
    if (!hop) {
      this.onMoveOver();
      return;
    }
    const goal = this.goalOf(hop);
    const item = this.lift(hop);
    tween(item)
      .to(0.15, { y: item.y + 50, scale: 1.2 })
      .to(0.2, { x: goal.x, y: goal.y + 50 })
      .to(0.15, { ...goal, scale: 1 })
      .call(() => {
        PlaySoundMgr.playSound('xiaomubiao');
        this.land(hop);
        this.playTrade(trade);
      })
      .start();
  }
  /**
   * The item becomes a child of the game's own node for the flight, and goalOf gives its goal in
   * the same coordinates.
   */
  private lift({ item }: Hop): Node {
    const lifted = this.items.get(item)!;
    lifted.moveTo(this.node, 'place');
    return lifted;
  }
  private goalOf({ receiver, slot }: Hop): Point {
    const box = this.boxes.get(receiver)!;
    return this.node.toLocal(box.node.toWorld(box.slotPlace(slot)));
  }
  private land({ item, receiver, slot }: Hop): void {
    this.boxes.get(receiver)!.receive(this.items.get(item)!, slot);
  }

  private onLeave(carton: Carton, isFull: boolean): void {
    const box = this.boxes.get(carton)!;
    // A full box scores, and after a score nothing can be revoked, so the whole stack goes. A box
    // that leaves without being full takes only itself off.
    this.placeStack = isFull ? [] : this.placeStack.filter((other) => other !== carton);
    if (!isFull) {
      box.shrinkAway();
      return;
    }
    celebrate(this.node, box.node.worldPlace);
    // missing is read when the parcel arrives, so the display changes at that moment and not when
    // the box closes.
    box.ship(this.orders.placeOf(carton.ids[0]), () => this.orders.refreshScores(this.mapCom.missing));
  }
  /**
   * Removes a box without any score; beatBox adds its own beforehand, a revive adds none.
   */
  private eliminateSelf(carton: Carton): void {
    const { node } = this.boxes.get(carton)!;
    celebrate(this.node, node.worldPlace);
    this.mapCom.removeBoxFromMap(carton);
    this.placeStack = this.placeStack.filter((other) => other !== carton);
    node.destroy();
  }

  private playBeatAnim(world: Point): void {
    const carton = this.boxAt(world);
    // A touch beside the boxes leaves the hammer armed.
    if (!carton) return;
    this.beatTip.active = false;
    this.isBeating = true;
    const chuizi = this.node.child('chuizi')!;
    chuizi.active = true;
    chuizi.worldPlace = this.boxes.get(carton)!.node.worldPlace;
    chuizi.get(Figure)!.play('animation', false);
    this.scheduleOnce(() => this.beatBox(carton), hammer.blow);
    // By 0.7 the blow at 0.35 has cleared isBeating, so the hammer is hidden, unless another
    // strike has begun in between and still needs it.
    this.scheduleOnce(() => (chuizi.active = this.isBeating), hammer.gone);
  }
  /**
   * Each item in the struck box counts 1 towards the orders, full box or not, and no step is used.
   * If it held anything, that is a score and ends revoking; an empty box leaves the others on the
   * stack.
   */
  private beatBox(carton: Carton): void {
    for (const { itemId } of carton.items) this.mapCom.addScore(itemId, 1);
    if (carton.items.length) this.placeStack = [];
    this.orders.refreshScores(this.mapCom.missing);
    this.eliminateSelf(carton);
    this.isBeating = false;
    this.onMoveOver();
  }

  /**
   * One box of the tray that fits is enough; emptied places are skipped.
   */
  private canHoldInMap(): boolean {
    return this.tray.cartons.some((carton) => carton && this.mapCom.canHoldIn(carton));
  }
  /**
   * A win is checked first, so filling the last order with the last step still wins. Otherwise a
   * loss follows if no steps are left, if no tray box fits, or both, and the offer is worded to
   * match.
   */
  private onMoveOver(): void {
    this.isMoving = false;
    const isWin = this.mapCom.isWin();
    this.isStepLose = this.remainStep <= 0;
    this.isCannotHoldLose = !this.canHoldInMap();
    this.isGameOver = isWin || this.isStepLose || this.isCannotHoldLose;
    if (isWin) {
      App.inst.dispatchEventWith(EventDef.SubGameOver);
      return;
    }
    if (this.isStepLose) alarm(this.orders.node.child('steps')!);
    if (this.isCannotHoldLose) this.tray.refuse();
    if (this.isStepLose)
      offerRevive(this.isCannotHoldLose ? '无可放置空格并步数不足，是否复活' : '您已用尽步数，是否增加5步复活');
    else if (this.isCannotHoldLose) offerRevive('无可放置空格，是否消除两个盒子复活');
  }
  /**
   * Mends each reason that held: five more steps, and room on the grid. The last two boxes go
   * first, then further ones from the end until a tray box fits or the grid is empty. isGameOver
   * stays set until the delayed onMoveOver judges anew, which keeps touches out.
   */
  private onGameRevive(): void {
    if (this.isStepLose) this.addSteps(5);
    if (this.isCannotHoldLose) {
      for (const carton of this.mapCom.inMapBoxes.slice(-2)) this.eliminateSelf(carton);
      while (!this.canHoldInMap() && this.mapCom.inMapBoxes.length) this.eliminateSelf(this.mapCom.inMapBoxes.at(-1)!);
    }
    // The game is resumed after the revive is announced; a second loss must come after that.
    this.scheduleOnce(() => this.onMoveOver());
  }
}
