/*
 * Runs one stage of crayons and sleeves by touch. A first tap slides a crayon out, a second sends
 * it to an empty holder or back in, and both ways end in updateItem, which clears the choice,
 * tells listeners that the item rests and looks for a win. In flight the crayon is shown by two
 * loose pictures in tempNode, while the holders' own pictures stay in their nodes. isMoving lasts
 * from the second tap to the rest and keeps further touches out.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, Component, ease, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { distance, pointInPolygon } from '../../../engine/geometry';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { sayWish } from '../../../kits/screen/nudge';
import { sayAt } from '../../../kits/screen/refusal';
import { ItemType, PlacementRest } from './PlacementEvent';
import { outPose, PlacementItemLogic, showItem } from './PlacementItemLogic';

/** One stage: crayons go into empty sleeves until each lies in one of its own colour. */
export default class PlacementGameLoigc extends Component {
  moveSpeed = 5000;
  gameRoot!: Node;
  tempNode!: Node;
  itemLogicArr: PlacementItemLogic[] = [];
  /** The holder whose item is slid out. */
  lastClickItem?: PlacementItemLogic;
  /** The empty one that it goes to. */
  curClickItem?: PlacementItemLogic;
  isMoving = false;
  hasMoved = false;
  private readonly taps = new OneTap();
  /** Holders whose item the player has put there. */
  private readonly filled = new Set<PlacementItemLogic>();

  override onLoad(): void {
    this.gameRoot = this.node.find('board/gameRoot')!;
    this.tempNode = this.node.find('board/tempNode')!;
    this.itemLogicArr = this.gameRoot.all(PlacementItemLogic);
    this.gameRoot.on('end', this.touchRootEnd, this);
  }

  touchRootEnd(event: TouchEvent): void {
    const { location, startLocation } = event;
    // A tap counts for the holder where it began, a drag for the one where it ended.
    const touched = this.holderAt(startLocation);
    // A tap may roll over the rim, or onto it.
    const holder = (!isDrag(event) && touched) || this.holderAt(location);
    if (!holder || LevelOutcome.isDecided) return;
    if (this.isMoving) {
      notYet(location);
      return;
    }
    const source = this.lastClickItem;
    if (this.taps.repeatsChoice(event, holder === source)) return;
    SoundMgr.playSound('click');
    if (!source) {
      if (touched && touched !== holder && !touched.isEmpty) {
        sayWish(touched.node, '点一下');
        return;
      }
      if (holder.isEmpty) return;
      this.lastClickItem = holder;
      holder.moveItemOut();
      return;
    }
    this.isMoving = true;
    // Any full holder, the chosen one included, sends the crayon back into its own sleeve and
    // leaves nothing chosen.
    if (holder.isEmpty) this.itemMove(source, holder);
    else source.moveItemIn(() => this.updateItem());
  }

  private holderAt(point: Point): PlacementItemLogic | undefined {
    return this.itemLogicArr.findLast(({ node, clickPolygon }) => pointInPolygon(node.toLocal(point), clickPolygon));
  }

  itemMove(source: PlacementItemLogic, target: PlacementItemLogic): void {
    const type = source.curItemType;
    const copies = this.tempNode.children;
    const [from, to] = [source, target].map(({ node }) =>
      outPose.map((place) => this.tempNode.toLocal(node.toWorld(place))),
    );
    // Both pictures take the time of the first, so they stay together; a neighbour 168 away is
    // reached in 168 / 5000 = 0.034 seconds.
    const seconds = distance(from[0], to[0]) / this.moveSpeed;
    this.curClickItem = target;
    this.hasMoved = true;
    this.filled.delete(source);
    this.filled.add(target);
    // The slide out raised this holder, and it gets no slide in that would lower it again.
    source.node.zIndex = 0;
    showItem(source.parts, ItemType.None);
    showItem(copies, type);
    for (const [i, copy] of copies.entries()) tween(assign(copy, from[i])).to(seconds, to[i], ease.quadOut).start();
    this.scheduleOnce(() => {
      showItem(copies, ItemType.None);
      target.moveItemIn2(type, () => {
        PlaySoundMgr.playSound('fangxia');
        // Until here the source still counts as full. It must be emptied before updateItem, whose
        // checks read curItemType.
        source.curItemType = ItemType.None;
        this.updateItem();
      });
    }, seconds);
  }

  updateItem(): void {
    for (const holder of [this.curClickItem, this.lastClickItem]) if (holder) this.checkShowFinish(holder.itemType);
    // Read before the fields are cleared. A crayon that was only put back leaves curClickItem
    // undefined and brings no advice.
    const isPutDown = this.curClickItem !== undefined;
    this.curClickItem = undefined;
    this.lastClickItem = undefined;
    this.isMoving = false;
    // Sent after the reset, so a listener that taps at once isn't turned away by isMoving.
    App.inst.dispatchEventWith(PlacementRest);
    if (isPutDown) this.tellIfWrong();
    this.checkGameWin();
  }
  /** For who thinks that he is done: only the spare holder is empty, and all that is wrong he has put there himself. */
  private tellIfWrong(): void {
    const [spare, ...others] = this.itemLogicArr.filter(({ isEmpty }) => isEmpty);
    const wrong = this.itemLogicArr.filter((holder) => !holder.checKIsFinish());
    if (!spare || spare.itemType || others.length || !wrong.length || !wrong.every((one) => this.filled.has(one)))
      return;
    // There it hides no colour.
    const { x, y } = spare.node.worldPlace;
    sayAt(this.node, { x, y: y - 92 }, '有的颜色还不对');
  }
  /**
   * A colour is done when its crayons all lie in their sleeves and none of its sleeves holds a
   * stranger. An empty sleeve passes, but the crayon it lacks lies elsewhere and fails the first
   * test. The spare holder's None finds no items and stops here.
   */
  checkShowFinish(type: ItemType): void {
    const group = this.itemLogicArr.filter(({ itemType }) => itemType === type);
    const items = this.itemLogicArr.filter(({ isEmpty, curItemType }) => !isEmpty && curItemType === type);
    if (!items.length || !items.every((one) => one.checkIsPut()) || !group.every((one) => one.checKIsFinish())) return;
    for (const holder of group) holder.showFinish();
    PlaySoundMgr.playSound('成功');
    Onlooker.cheer(this.node);
  }
  checkGameWin(): void {
    // The spare holder passes only while it is empty, as its colour is None, so a crayon parked
    // there holds back the win.
    if (this.itemLogicArr.every((holder) => holder.checKIsFinish())) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
