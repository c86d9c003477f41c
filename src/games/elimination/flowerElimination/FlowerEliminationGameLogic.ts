/*
 * Runs a game in which tapped flowers leave a layered basket for a pot of their type, or for a row
 * of waiting boxes if no pot takes them. Pots that are finished are replaced from a queue of
 * types, and each new pot first draws matching flowers from the swept ones and the boxes. Flights
 * and pot changes are counted as they start and end, and the result is judged only when none is
 * under way. The tools sweep the boxes, fill a pot or shuffle the basket, and all work on the same
 * lists.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, Component, type Point, stage, type TouchEvent, tween } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { notYet } from '../../../kits/input/notYet';
import { OneTake } from '../../../kits/input/OneTap';
import { nudge } from '../../../kits/screen/nudge';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { SlotRow } from '../../../kits/slots/SlotRow';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { celebrate, offerRevive } from '../common/shop/parts';
import { alarm, WaitingSlot } from '../common/shop/WaitingSlot';
import { FlowerEliminationFlower, flightTime } from './FlowerEliminationFlower';
import { FlowerEliminationPot } from './FlowerEliminationPot';
import { type Bed, coversOf, type FlowerLevel, initItems, lockedBoxes, quickWay } from './model';

const sweep = { from: 1002, speed: 800 };

export class FlowerEliminationGameLogic extends Component {
  level!: FlowerLevel;
  /** Those that still lie in the basket, from the lowest layer up. */
  flowers: FlowerEliminationFlower[] = [];
  pots: FlowerEliminationPot[] = [];
  /**
   * The types of the pots still to come, next one first.
   */
  potTypes: number[] = [];
  /** What the boxes hold, from the moment a flower takes off for them. */
  row!: SlotRow<FlowerEliminationFlower>;
  /**
   * False while the broom is sweeping; taps are then answered but change nothing.
   */
  canTouch = true;
  cleanCount = 0;
  packCount = 0;
  shuffleCount = 0;
  private boxes: WaitingSlot[] = [];
  /**
   * A worked-out order of taking the flowers, which advice follows and a shuffle replaces.
   */
  private way: FlowerEliminationFlower[] = [];
  /**
   * Types of swept flowers. Their nodes are destroyed, but they still count in remainItemCount
   * until a pot takes them.
   */
  private readonly clearedFlowersType: number[] = [];
  private readonly takes = new OneTake();
  /**
   * Flowers not yet sent to a pot, wherever they are: in the basket, in a box or swept.
   */
  private remainItemCount = 0;
  private busyPotNum = 0;
  private moveToBoxNum = 0;

  /**
   * The order matters: the types must be set before the cover state draws the flowers, and the
   * indexes in way refer to the full list, before any flower is taken.
   */
  override onLoad(): void {
    const { types, potTypes, way } = initItems(this.level, () => stage.random());
    this.initFlowers(types);
    this.updateCoverState();
    this.initPots(potTypes);
    this.way = way.map((i) => this.flowers[i]);
    this.boxes = this.node.all(WaitingSlot);
    this.row = new SlotRow(this.level.boxes, lockedBoxes);
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.onClick);
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
  }

  get isAtRest(): boolean {
    return !this.busyPotNum && !this.moveToBoxNum;
  }
  /**
   * Points at the first flower of the way that is still in the basket. While something is moving
   * there is no advice.
   */
  get advice(): Point | undefined {
    return this.isAtRest ? this.way.find((flower) => this.flowers.includes(flower))?.node.worldPlace : undefined;
  }
  isBoxesEmpty(): boolean {
    return !this.row.pieces.length;
  }
  hasEmptyPot(): boolean {
    return this.pots.some((pot) => pot.hasEmpty());
  }
  isFlowersEmpty(): boolean {
    return !this.flowers.length;
  }

  /** The broom sweeps the boxes; their flowers are kept for the pots that will want them. */
  clearBoxFlowers(): void {
    this.cleanCount++;
    this.canTouch = false;
    const chan = this.node.child('chan')!;
    assign(chan, { x: sweep.from, y: this.node.child('boxRoot')!.y, active: true });
    const legs = tween(chan);
    // The broom comes from the right, so it meets the last flowers first.
    const swept = this.row.pieces.reverse();
    // x follows the broom from leg to leg, and each leg lasts its distance divided by 800. From
    // 1002 to a flower at 202 that is one second.
    let { x } = chan;
    for (const flower of swept) {
      this.row.remove(flower);
      this.clearedFlowersType.push(flower.type);
      const { node } = flower;
      legs.to(Math.abs(x - node.x) / sweep.speed, { x: node.x }).call(() => node.moveTo(chan, 'place'));
      x = node.x;
    }
    legs
      .to((x + sweep.from) / sweep.speed, { x: -sweep.from })
      .call(() => {
        // The flowers ride on the broom and are destroyed only once it has left on the other side.
        this.canTouch = true;
        chan.active = false;
        for (const { node } of swept) node.destroy();
      })
      .start();
  }
  /**
   * Needs a pot with room, so hasEmptyPot has to be asked first. The list runs from the lowest
   * layer up; reversed, it gives the upper flowers first. Covered flowers are taken as well, and
   * no more than the pot has room for.
   */
  packOnePot(): void {
    this.packCount++;
    const pot = this.pots.find((one) => one.hasEmpty())!;
    const alike = this.flowers.filter(({ type }) => type === pot.type).reverse();
    for (const flower of alike.slice(0, pot.getEmptyCount())) {
      this.moveOutLayer(flower);
      this.flowerMoveToPot(flower, pot);
    }
  }
  shuffleAll(): void {
    this.shuffleCount++;
    const { flowers } = this;
    const bed = this.bedOf(flowers);
    // Only the types are dealt anew; places and covers stay. A deal is measured by how many
    // flowers quickWay would leave over, and the way is worked out again because the old one
    // belonged to the old types.
    reshuffle(this, {
      pieces: bed.types,
      leftBy: (types) => quickWay({ ...bed, types }).left,
      nodes: flowers.map(({ node }) => node),
      deal: (types) => {
        for (const [i, flower] of flowers.entries()) {
          flower.type = types[i];
          flower.updateSprite();
          tween(flower.node).set({ scale: 0.5 }).to(0.2, { scale: 1 }).start();
        }
        this.way = quickWay({ ...bed, types }).way.map((i) => flowers[i]);
      },
    });
  }
  /**
   * Describes the state to the model in plain numbers. Covers become indexes into the given list,
   * so the covering flowers must be in it too; moveOutLayer sees to that by striking out each
   * flower that leaves.
   */
  private bedOf(flowers: readonly FlowerEliminationFlower[]): Bed {
    const boxes = new SlotRow<number>(this.row.slots.length);
    for (const { type } of this.row.pieces) boxes.put(type);
    return {
      types: flowers.map(({ type }) => type),
      covers: flowers.map(({ coverSelfFlowers }) => coverSelfFlowers.map((over) => flowers.indexOf(over))),
      pots: this.pots.map((pot) => ({ type: pot.type, room: pot.getEmptyCount() })),
      potTypes: this.potTypes,
      boxes,
      swept: this.clearedFlowersType,
    };
  }

  onPotFull(pot: FlowerEliminationPot): void {
    celebrate(this.node, pot.node.worldPlace);
  }
  onPotElimination(pot: FlowerEliminationPot): void {
    this.createNextPot(pot, 0);
  }

  private initFlowers(types: number[]): void {
    this.flowers = this.node.all(FlowerEliminationFlower);
    for (const [i, flower] of this.flowers.entries()) flower.type = types[i];
    this.remainItemCount = types.length;
  }
  private updateCoverState(): void {
    const { flowers } = this;
    // The model's indexes are used directly on the flowers, so the nodes must lie in the same
    // order as the flowers of the level.
    for (const [i, covers] of coversOf(this.level).entries()) {
      flowers[i].coverSelfFlowers = covers.map((over) => flowers[over]);
      flowers[i].updateSprite();
    }
  }
  private initPots(potTypes: number[]): void {
    this.potTypes = potTypes;
    this.pots = this.node.all(FlowerEliminationPot);
    for (const pot of this.pots) {
      pot.owner = this;
      // This takes the types from the same array that potTypes holds, so what stays in it is the
      // queue for later pots.
      if (!pot.isLock) pot.setType(potTypes.shift()!);
    }
  }

  private onClick(event: TouchEvent): void {
    if (this.takes.tap(event)) return;
    const { location } = event;
    const flower = this.flowers.find((one) => one.Clickable && one.hitTest(location));
    const box = this.boxes.find((one) => one.isLock && one.node.holds(location));
    const pot = this.pots.find((one) => one.isLock && one.node.child('lock')!.holds(location));
    // A touch is refused visibly only if it hit something that would have reacted.
    if (!this.canTouch) {
      if (flower ?? box ?? pot) notYet(location);
    } else if (flower) this.ClickedFlower(flower);
    else if (box) this.sell(box, () => this.row.unlock());
    else if (pot) this.sell(pot, () => this.createNextPot(pot, 0));
    else {
      // Nothing open was hit, so the topmost covered flower under the finger shakes to show that
      // it is blocked.
      const covered = this.flowers.findLast((one) => one.hitTest(location));
      if (covered) nudge(covered.node, { x: 12 });
    }
  }
  private sell(place: WaitingSlot | FlowerEliminationPot, opened: () => void): void {
    SoundMgr.playSound('click');
    QuonSDKMgr.showVideo(() => {
      // The video ends later: by then the level may be gone, or the place may have been opened by
      // a revive.
      if (!this.node.activeInTree || !place.isLock) return;
      place.isLock = false;
      opened();
    });
  }

  private ClickedFlower(flower: FlowerEliminationFlower): void {
    const pot = this.potFor(flower.type);
    // With no pot and no free box the flower stays where it is.
    if (!pot && this.row.isFull) return;
    PlaySoundMgr.playSound('点击');
    this.moveOutLayer(flower);
    if (pot) {
      this.flowerMoveToPot(flower, pot);
      return;
    }
    // The box is taken in row at once, so a second tap during the flight gets another one. The
    // result waits until the flower has landed, which is why the delay equals the flight time.
    this.moveToBoxNum++;
    flower.flyTo(this.boxes[this.row.put(flower)].node, 0.76);
    this.scheduleOnce(() => {
      this.moveToBoxNum--;
      this.checkResult();
    }, flightTime);
  }
  /**
   * Uncovers what lay beneath the flower and redraws it. This must come before the flight, since
   * flyTo works out its goal in the space of the node's parent, and the parent changes here.
   */
  private moveOutLayer(taken: FlowerEliminationFlower): void {
    taken.coverSelfFlowers = [];
    for (const flower of this.flowers) {
      flower.coverSelfFlowers = flower.coverSelfFlowers.filter((over) => over !== taken);
      flower.updateSprite();
    }
    this.flowers = this.flowers.filter((flower) => flower !== taken);
    taken.node.moveTo(this.node.child('outRoot')!, 'pose');
  }

  private potFor(type: number): FlowerEliminationPot | undefined {
    return this.pots.find((pot) => pot.canPutIn(type));
  }
  /** Holds the result back until the answer is called. */
  private busy(): () => void {
    // Every call needs its answer called exactly once. If one is left out, isAtRest stays false
    // and the game can neither be won nor lost.
    this.busyPotNum++;
    return () => {
      this.busyPotNum--;
      this.checkResult();
    };
  }
  private flowerMoveToPot(flower: FlowerEliminationFlower, pot: FlowerEliminationPot): void {
    this.remainItemCount--;
    pot.addFlower(flower, this.busy());
  }
  /** The pot comes in with that entry of the queue, if there is one. */
  private createNextPot(pot: FlowerEliminationPot, entry: number): void {
    // An empty queue gives undefined, and the pot then stays without a new type.
    const [type] = this.potTypes.splice(entry, 1);
    if (type === undefined) return;
    const done = this.busy();
    // boxToPot runs before done, so flowers that set off for the new pot are already counted when
    // this change is ticked off, and no result is judged in between.
    pot.setType(type, () => {
      this.boxToPot();
      done();
    });
  }
  private boxToPot(): void {
    // Runs backwards because splice shifts the entries behind i, which have been visited already.
    // The pot is looked up anew for each flower, as the one before may have filled it.
    for (let i = this.clearedFlowersType.length - 1; i >= 0; i--) {
      const pot = this.potFor(this.clearedFlowersType[i]);
      if (!pot) continue;
      this.clearedFlowersType.splice(i, 1);
      this.remainItemCount--;
      pot.activeFlower(this.busy());
    }
    for (const flower of this.row.pieces) {
      const pot = this.potFor(flower.type);
      if (!pot) continue;
      this.row.remove(flower);
      this.flowerMoveToPot(flower, pot);
    }
  }

  private checkResult(): void {
    if (!this.isAtRest) return;
    // Winning is tested first, so a last flower that reaches its pot wins whatever the boxes look
    // like.
    if (this.remainItemCount <= 0) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else if (this.row.isFull) this.lose();
  }
  private lose(): void {
    alarm(this.node.child('boxRoot')!);
    // A revive opens a locked pot, so it is offered only while there is one.
    if (this.pots.some((pot) => pot.isLock)) offerRevive('无可放置空格，是否复活并加一个花盆');
    else MainUIUtils.showGameFail(1);
  }
  private onGameRevive(): void {
    const pot = this.pots.find((one) => one.isLock);
    if (!pot) return;
    pot.isLock = false;
    // The pot opens with the type that fills most boxes, if it is queued: boxes with 3, 5, 3 and a
    // queue of 5, 2, 3 give entry 2. If it is not queued, indexOf gives -1, which splice would
    // take as the last entry; the limit of 0 makes it the next one.
    this.createNextPot(pot, Math.max(0, this.potTypes.indexOf(this.getBoxMaxType())));
  }
  private getBoxMaxType(): number {
    const types = this.row.pieces.map(({ type }) => type);
    const count = (type: number) => types.filter((its) => its === type).length;
    // The sort is stable, so among equal counts the type that comes first in the row wins. An
    // empty row gives undefined, which the caller turns into entry 0.
    return types.toSorted((a, b) => count(b) - count(a))[0];
  }
}
