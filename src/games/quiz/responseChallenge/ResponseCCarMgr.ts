/*
 * Each accepted touch sends the waiting car down the road, and the next one starts to drive in at
 * once. A launched car goes back to the pool at the end of its drive, and createCar takes from
 * there before it makes a new one. underWay rises at a launch and falls at a crossing.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  Component,
  instantiate,
  type Picture,
  type Point,
  type Prefab,
  Sprite,
  stage,
  type TouchEvent,
} from '../../../engine';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { ResponseCCar } from './ResponseCCar';
import { ResponseCEventDef } from './ResponseCEventDef';

/** Keeps a car waiting at the start, and sends it off. */
export class ResponseCCarMgr extends Component {
  /**
   * Cars appear here, wait at carStartPos and leave for carEndPos.
   */
  carOriginPos: Point = { x: 0, y: 0 };
  carStartPos: Point = { x: 0, y: 0 };
  carEndPos: Point = { x: 0, y: 0 };
  carInitVelocity = 500;
  carMoveVelocity = 1000;
  carPrefab!: Prefab;
  carSkins: readonly Picture[] = [];
  /** Only while a car stands at the start. */
  canListenTouch = false;
  /** Cars between the start and the finish line. */
  underWay = 0;
  /** Whether those win the level if they get through: nobody has to wait for another one then. */
  isEnough = () => false;
  /**
   * Set while the car is still driving in, so canListenTouch has to tell whether it has arrived.
   */
  private waitCar?: ResponseCCar;
  private isOver = false;
  private readonly carPool: ResponseCCar[] = [];
  private readonly taps = new OneTap();

  override onLoad(): void {
    this.listenTo(App.inst, ResponseCEventDef.LaunchCar, this.launchCar);
    this.listenTo(App.inst, ResponseCEventDef.CarCrossTerminal, () => this.underWay--);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    this.createCar();
  }

  private createCar(): void {
    const car = this.carPool.pop() ?? instantiate(this.carPrefab).get(ResponseCCar)!;
    assign(car.node, this.carOriginPos, { active: true });
    // A car from the pool still has its parent.
    if (!car.node.parent) this.node.add(car.node);
    car.node.first(Sprite)!.picture = this.carSkins[Math.floor(stage.random() * this.carSkins.length)];
    this.waitCar = car;
    car.moveBy(this.carStartPos, this.carInitVelocity, () => {
      this.canListenTouch = true;
    });
  }

  private launchCar({ data: touch }: Event<TouchEvent>): void {
    // The call to tap comes first in the condition, so it hears of each touch, even one that
    // launches a car.
    if (!this.taps.tap(touch) && !this.canListenTouch && !this.isEnough()) notYet(touch.location);
    const car = this.waitCar;
    if (!car || !this.canListenTouch || this.isOver) return;
    // Closed before createCar runs, whose arrival callback opens it again, so one car cannot be
    // launched twice.
    this.canListenTouch = false;
    this.underWay++;
    PlaySoundMgr.playSound('changeScene');
    car.moveBy(this.carEndPos, this.carMoveVelocity, () => {
      car.node.active = false;
      this.carPool.push(car);
    });
    this.createCar();
  }

  private onGameOver(): void {
    this.isOver = true;
    for (const car of this.node.all(ResponseCCar)) car.stop();
  }
}
