/*
 * Holds the car of one place and decides what a touch on that place does. The game logic announces
 * the empty place, and each place with a car and a lane to it keeps that target ready. A touch
 * then closes the input by RoundStart, lets the car drive, hands it over on arrival and announces
 * the place it left, which starts the next round.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, tween } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { beckon, refuseAt } from '../../../kits/screen/refusal';
import type { PMCarNode } from './PMCarNode';
import { type Link, type MoveInfo, PMEventDef, TypeEnum } from './PMType';

/** The angle of a car that looks from one place to another: above 0, up to 360. */
export const facing = (from: Point, to: Point) => 180 + angleOf({ x: from.x - to.x, y: from.y - to.y });

/** A parking place. Touched, it sends its car to the empty place, if a lane leads there. */
export class PMPointNode extends Component {
  /** "P,L": a car may drive from here to point P by lane L. */
  connecConfig: readonly string[] = [];
  currPointType = TypeEnum.None;
  currCar?: PMCarNode;
  /**
   * Keyed by the place a lane leads to, so two lanes to the same place would leave only the later
   * one.
   */
  private readonly links = new Map<number, Link>();
  private emptyPoint?: PMPointNode;
  private armed?: { target: Node; link: Link };

  override onLoad(): void {
    this.initConnectInfo();
    this.listenTo(App.inst, PMEventDef.UpdateMoveInfo, this.onUpdateMoveInfo);
    this.node.on('start', this.touchPointStart, this);
  }

  getCurrPointType(): TypeEnum {
    return this.currPointType;
  }
  checkIsParkRight(): boolean {
    return this.currCar?.getCurrCarType() === this.currPointType;
  }
  updateCurrCar(car?: PMCarNode): void {
    this.currCar = car;
    this.showTick();
  }
  override start(): void {
    this.showTick();
  }

  private showTick(): void {
    const tick = this.node.child('tick');
    if (tick) tick.active = this.checkIsParkRight();
  }

  private initConnectInfo(): void {
    for (const text of this.connecConfig) {
      const [point, lane] = text.split(',').map(Number);
      this.links.set(point, [point, lane]);
    }
  }

  private onUpdateMoveInfo({ data }: Event<MoveInfo>): void {
    this.emptyPoint = data.emptyPointNode.get(PMPointNode);
    const link = this.links.get(data.emptyPoint);
    // Returns without clearing an older target; the touch handler copes with that by checking that
    // the target is still free.
    if (!this.currCar || !link) return;
    this.armed = { target: data.emptyPointNode, link };
    // False for the first announcement, when the level has already turned the cars.
    if (data.isRotation)
      tween(this.currCar.node)
        .to(0.3, { angle: facing(this.node, data.emptyPointNode) })
        .start();
  }

  private touchPointStart(): void {
    const { currCar: car, armed } = this;
    if (!car) {
      this.callCars();
      return;
    }
    // An older target may have been filled since it was stored, so its car is checked as well.
    const target = armed?.target.get(PMPointNode);
    if (!armed || !target || target.currCar) {
      PlaySoundMgr.playSound('喇叭');
      tween(car.node).to(0.07, { scale: 0.9 }).to(0.1, { scale: 1 }).start();
      // A lane known to the empty place but not to this one can only run the other way.
      const isOneWay = this.emptyPoint?.links.has(Number(this.node.name));
      const why = isOneWay ? '单行道，不能逆行' : '没有路直通空位';
      refuseAt(this.node.parent!.parent!, this.node.worldPlace, why);
      return;
    }
    App.inst.dispatchEventWith(PMEventDef.RoundStart);
    car.carMove(armed.target, armed.link, () => this.updateMoveInfo(car, target));
  }

  /** Whoever touches the empty place sees which cars can come there. */
  private callCars(): void {
    for (const { armed, currCar } of this.node.parent!.all(PMPointNode))
      if (currCar && armed?.target === this.node) beckon(currCar.node);
  }

  private updateMoveInfo(car: PMCarNode, target: PMPointNode): void {
    // Both places must be up to date before the event goes out, because its listeners look for
    // cars to arm and check the win at once.
    target.updateCurrCar(car);
    if (target.checkIsParkRight()) PlaySoundMgr.playSound('xiaowan');
    this.updateCurrCar(undefined);
    this.armed = undefined;
    App.inst.dispatchEventWith(PMEventDef.UpdateEmptyPoint, { emptyPoint: this.node.name });
  }
}
