import { smoke } from '../../../../art/figures/effects';
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../core/services/SoundMgr';
import {
  assign,
  component,
  ease,
  Figure,
  type FigureData,
  type Node,
  type NodeProps,
  node,
  type Point,
  stage,
  type TouchEvent,
  type Tween,
  tween,
} from '../../../../engine';
import { tremor } from '../../../../engine/units';
import { isDrag } from '../../../../kits/input/isTap';
import { notYet } from '../../../../kits/input/notYet';
import { TapCounter } from '../../../../kits/input/TapCounter';
import { TouchBase } from '../../../../kits/input/TouchBase';
import { sayWish } from '../../../../kits/screen/nudge';
import { Outline } from '../../../../kits/shapes/outline';
import { type Boarding, RCEventDef, RCKindPlayerType, RCSpace, type SlotWish } from './RCDef';
import { RiverChallengeGameLogic } from './RiverChallengeGameLogic';

/** What a passenger needs of the boat and the banks. */
export interface Surroundings {
  ship: { readonly playerRoot: Node; arrange(): void; beckon(space: RCSpace): boolean; checkGameWin(): void };
  /** By side. */
  banks: readonly { node: Node; land: Outline }[];
}

/** A passenger: a child of its slot on a bank, or of the boat's holder. */
export class RCPlayer extends TouchBase {
  kind = RCKindPlayerType.类1;
  group = 0;
  mId = 0;
  weight = 0;
  isSupervisor = false;
  /** With these two it looks different on land and in the boat. */
  groundSprite?: Node;
  riverSprite?: Node;
  /** What a double tap makes of it. */
  changeSpine?: FigureData;
  around!: Surroundings;
  /** Makes a still picture of it. */
  likeness?: (place: NodeProps) => Node;

  onRiver = false;
  /** In the boat, as long as it is aboard. */
  seatIndex?: number;
  groundOrigalPos: Point = { x: 0, y: 0 };
  /** Its slot on the bank of its side. */
  orignalParent!: Node;
  private space = RCSpace.左;
  private canTouch = true;
  private isHeld = false;
  private isTouchMoving = false;
  /** The finger's last move. */
  private move!: TouchEvent;
  private isHasDoubleClick = false;
  private lastIndex = 0;
  private glide?: Tween;
  /** Where it rests, or will when its glide is over. */
  private lastPos: Point = { x: 0, y: 0 };
  private outline!: Outline;
  /** Its lower half: who leaves the boat and stands close to it is not leaning in. */
  private stance!: Outline;
  private figure?: Figure;
  private readonly taps = new TapCounter('fromFirst');

  init(space: RCSpace): void {
    this.space = space;
  }
  get curSpace(): RCSpace {
    return this.space;
  }
  set curSpace(space: RCSpace) {
    this.space = space;
    const success = (slot: Node) => {
      this.orignalParent = slot;
    };
    App.inst.dispatchEventWith(RCEventDef.SetPlayerOrignalParent, { space, id: this.mId, success } satisfies SlotWish);
  }

  override onLoad(): void {
    super.onLoad();
    this.orignalParent = this.node.parent!;
    this.groundOrigalPos = { x: this.orignalParent.x, y: this.orignalParent.y };
    this.outline = Outline.of(this.node);
    const points = this.outline.points.map(({ x, y }) => ({ x, y: Math.min(y, 66) }));
    this.stance = new Outline(this.node, points);
    this.figure = this.node.first(Figure);
    this.listenTo(App.inst, RCEventDef.ShipMove, this.onShipMove);
    this.listenTo(App.inst, RCEventDef.PlayLoseAni, this.onPlayLoseAni);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.canTouch) {
      notYet(event.location);
      return;
    }
    super.onTouchStart(event);
    SoundMgr.playSound('click');
    this.isHeld = true;
    this.changeSrite(true);
    this.glide?.stop();
    this.lift(1.12);
    if (this.onRiver) {
      this.lastIndex = this.node.siblingIndex;
      this.node.moveTo(this.orignalParent, 'place');
    }
    this.updateSiblingIndex();
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isHeld) return;
    const { location, startLocation, delta } = event;
    this.isTouchMoving ||= Math.hypot(location.x - startLocation.x, location.y - startLocation.y) > tremor;
    const { x, y } = this.node.worldPlace;
    this.node.worldPlace = { x: x + delta.x, y: y + delta.y };
    this.move = event;
    this.updateSiblingIndex();
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // Broken off, it goes back as if it had only been tapped.
    if (event.interrupted) this.isTouchMoving = false;
    const isTap = this.isHeld && !this.isTouchMoving && !event.interrupted;
    this.letGo();
    if (!isTap) return;
    if (this.changeSpine) {
      if (this.taps.tap(event)) this.transform();
      else if (!this.isHasDoubleClick) sayWish(this.node, '双击');
    } else if (!this.onRiver && this.around.ship.beckon(this.space)) sayWish(this.node, '拖一拖');
  }

  /** Ends the touch that holds it, if there is one. */
  letGo(): void {
    if (!this.isHeld) return;
    const wasDragged = this.isTouchMoving;
    this.isHeld = this.isTouchMoving = false;
    this.lift(1);
    if (wasDragged) this.touchEndFun();
    else this.goBack();
    this.updateSiblingIndex();
  }

  playAni(name: string): void {
    this.figure?.play(name, true);
  }
  /** Only the figure turns, so that what is written on it stays readable. */
  face(way: 1 | -1): void {
    if (this.figure) this.figure.node.scaleX = way * Math.abs(this.figure.node.scaleX);
  }
  /** Marks it as the one who was left in danger. */
  alarm(): void {
    const mark = this.node.child('alarm')!;
    assign(mark, { active: true, scale: 0 });
    tween(mark).to(0.3, { scale: 1 }, ease.backOut).start();
  }

  glideTo(x: number, y: number): void {
    this.glide?.stop();
    this.lastPos = { x, y };
    this.glide = tween(this.node).to(0.14, { x, y }, ease.quadOut).start();
  }

  private lift(scale: number): void {
    tween(this.node.child('look')!).to(0.08, { scale }).start();
  }

  private touchEndFun(): void {
    SoundMgr.playSound('close');
    const { canRandomDrag } = RiverChallengeGameLogic.inst;
    if (this.onRiver && !canRandomDrag) {
      this.glideTo(0, 0);
      this.stepAshore();
      return;
    }
    if (this.onRiver && this.isPulledAshore()) {
      this.canDragRandomTouchFailFn();
      return;
    }
    const boarding: Boarding = {
      space: this.space,
      polygon: (this.onRiver ? this.stance : this.outline).world(),
      success: (holder) => this.setOnShip(holder),
      fail: () => (canRandomDrag ? this.canDragRandomTouchFailFn() : this.glideTo(0, 0)),
    };
    App.inst.dispatchEventWith(RCEventDef.PlayerTouchEnd, boarding);
  }

  /** Who is taken by the face may be held over the bank already: pulled another way, he is only shifted in the boat. */
  private isPulledAshore(): boolean {
    const { location, startLocation } = this.move;
    const up = location.y - startLocation.y;
    const isLandward = (this.space === RCSpace.左 ? -up : up) > tremor;
    return isLandward && isDrag(this.move) && this.bankAt(location) === this.space;
  }

  /** A free drop beside the boat. The finger holds the body, and so lies on the bank before the feet do: they follow. */
  private canDragRandomTouchFailFn(): void {
    const { node } = this;
    let feet = node.worldPlace;
    if (this.bankAt(feet) < 0) feet = this.move.location;
    const space = this.bankAt(feet);
    const standThere = () => {
      const { x, y } = node.parent!.toLocal(feet);
      this.glideTo(x, y);
    };
    if (space === this.space) {
      standThere();
      this.stepAshore();
    } else if (space < 0 || this.onRiver || !RiverChallengeGameLogic.inst.canDragCrossRiver) this.goBack();
    else {
      this.curSpace = space;
      node.moveTo(this.orignalParent, 'place');
      standThere();
      this.askForChecks();
    }
  }

  /** Whose land it is; −1 for the water. */
  private bankAt(place: Point): number {
    return this.around.banks.findIndex(({ land }) => land.holds(place));
  }

  /** To where the touch found it. */
  private goBack(): void {
    if (!this.onRiver) {
      this.glideTo(this.lastPos.x, this.lastPos.y);
      return;
    }
    const { ship } = this.around;
    this.setOnShip(ship.playerRoot);
    this.node.siblingIndex = this.lastIndex;
    ship.arrange();
  }

  private setOnShip(holder: Node): void {
    this.node.moveTo(holder, 'place');
    this.onRiver = true;
    this.changeSrite(false);
  }
  private stepAshore(): void {
    this.onRiver = false;
    this.seatIndex = undefined;
    App.inst.dispatchEventWith(RCEventDef.PlayerLeaveShip);
  }
  private changeSrite(isOnLand: boolean): void {
    if (!this.groundSprite || !this.riverSprite) return;
    this.groundSprite.active = isOnLand;
    this.riverSprite.active = !isOnLand;
  }

  /** Who stands lower is drawn in front, and the bank of the one in hand over the other. */
  private updateSiblingIndex(): void {
    for (const [space, { node: bank }] of this.around.banks.entries()) {
      bank.zIndex = space === this.space ? 2 : 1;
      for (const slot of bank.children) slot.zIndex = -Math.round(slot.y + (slot.children[0]?.y ?? 0));
    }
  }

  private transform(): void {
    if (this.isHasDoubleClick) return;
    this.isHasDoubleClick = true;
    this.playBoomEffect();
    this.scheduleOnce(() => {
      this.figure!.data = this.changeSpine;
      this.playAni('daiji');
      this.node.find('look/magic')?.destroy();
      this.isSupervisor = !this.isSupervisor;
      this.askForChecks();
    }, 0.05);
  }
  private playBoomEffect(): void {
    PlaySoundMgr.playSound('bianshen');
    const burst = component(Figure, { data: smoke });
    this.node.add(node('BoomEffect', { y: 70, scale: 1.3 }, [burst]));
    burst.play('baozha').onEnd = () => burst.node.destroy();
  }

  private askForChecks(): void {
    App.inst.dispatchEventWith(RCEventDef.CheckGameLose);
    stage.defer(() => this.around.ship.checkGameWin());
  }

  private onShipMove({ data }: Event<boolean>): void {
    this.canTouch = !data;
  }
  private onPlayLoseAni({ data }: Event<RCPlayer>): void {
    if (data === this) this.playAni(this.onRiver && this.figure?.has('shibai2') ? 'shibai2' : 'shibai');
  }
}
