import { Component, type Node, type Point } from '../../../engine';
import { polygonMeetsCircle } from '../../../engine/geometry';
import { carSize } from './art';
import { homeOf } from './home';
import type { TGTrain } from './TGTrain';
import { TGUtils } from './TGUtils';

const speed = 400;

/** The train of one station. It holds all its cars from the start, hidden until they are due. */
export class TGTrainRoot extends Component {
  terminal!: Node;
  /** The picture of the engine that waits in the station. */
  waiting?: Node;
  /** Which station's colour the cars wear. */
  livery = 0;
  private way?: { points: readonly Point[]; count: number };
  private cars?: TGTrain[];
  private driven = 0;

  addWay(points: readonly Point[], count: number): void {
    this.way = { points, count };
  }
  haveWay(): boolean {
    return !!this.way;
  }
  /** The rail ends where no car touches its terminal, whichever way it stands there. */
  isAstray(): boolean {
    const end = this.way?.points.at(-1);
    return !!end && !polygonMeetsCircle(homeOf(this.terminal), end, Math.hypot(...carSize) / 2);
  }
  isStartCreate(): boolean {
    return !!this.cars;
  }

  startCreateTrain(): void {
    const { points, count } = this.way!;
    if (this.waiting) this.waiting.active = false;
    this.cars = Array.from({ length: count }, (_, i) => {
      const car = TGUtils.createTrain(`${i ? 'wagon' : 'engine'} ${this.livery}`, this.node, points, speed, i === 0);
      car.setTerminal(this.terminal);
      car.node.active = i === 0;
      car.node.zIndex = -i;
      return car;
    });
  }

  onUpdate(dt: number): void {
    this.driven += speed * dt;
    for (const [i, car] of this.cars!.entries()) {
      if (!car.node.valid || this.driven < i * carSize[0]) continue;
      car.node.active = true;
      car.onUpdate(dt);
    }
  }
}
