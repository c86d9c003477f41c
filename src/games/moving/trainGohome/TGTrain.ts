/*
 * Moves one car and decides what its contacts and the end of its route mean for the level. `init`
 * places the car and gives it its route; whoever owns it then calls `onUpdate`. A car that is done
 * destroys its node, and its owners read that as the signal: traffic sends another lorry, and a
 * train with no cars left is home.
 */
import { smoke } from '../../../art/figures/effects';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Collider, Figure, type Node, node, type Point, PolygonCollider } from '../../../engine';
import { angleOf, polygonsMeet } from '../../../engine/geometry';
import { homeOf } from './home';
import { TGRouteMove } from './TGRouteMove';

const effectScale = { yan: 1.1, 尾气: 0.4 };

/** One car. Those of a station share its terminal; traffic and parked wagons have none. */
export class TGTrain extends TGRouteMove {
  exhaustPos: Point = { x: 0, y: 0 };
  private terminal?: Node;
  private isLost = false;
  private moveEndHide = false;

  init(
    parent: Node,
    points: readonly Point[],
    speed: number,
    exhaust = false,
    moveEndHide = false,
    convert = true,
  ): void {
    // Rails come in world space, but traffic already gives its way in the parent's space and
    // passes `convert` as false.
    const route = points.map((point) => (convert ? parent.toLocal(point) : point));
    // A route of a single point stands in for its own second point.
    const [first, second = first] = route;
    this.put(first);
    this.node.angle = angleOf({ x: second.x - first.x, y: second.y - first.y });
    parent.add(this.node);
    this.setWayPoints(route.map((point) => ({ point })));
    this.moveSpeed = speed;
    this.moveEndHide = moveEndHide;
    if (exhaust) this.node.add(assign(this.getEffect('尾气'), this.exhaustPos));
  }

  setTerminal(terminal: Node): void {
    this.terminal = terminal;
  }
  getTerminal(): Node | undefined {
    return this.terminal;
  }

  onCollisionEnter(other: Collider): void {
    this.checkGameOver(other);
  }

  moveAllCallback(): void {
    const { node: car, terminal } = this;
    // Traffic goes first, as it has no terminal to reach. A car with neither flag nor terminal is
    // left as it is.
    if (this.moveEndHide) car.destroy();
    else if (terminal && polygonsMeet(car.get(PolygonCollider)!.worldShape().points, homeOf(terminal))) {
      PlaySoundMgr.playSound('进站');
      car.destroy();
    } else if (terminal) {
      // Stops the cars under the same parent, that is, of this station's train.
      for (const train of car.parent!.all(TGTrain)) train.pauseMove();
      App.inst.dispatchEventWith(EventDef.GameOver, false);
    }
  }

  private checkGameOver({ node: other }: Collider): void {
    const train = other.get(TGTrain);
    // Cars with the same terminal may touch. Two lorries both have undefined and pass as well,
    // while a train car and a parked wagon differ and crash.
    const isWrong = other.name.includes('end')
      ? other !== this.terminal
      : train && train.getTerminal() !== this.terminal;
    if (!isWrong || this.isLost) return;
    this.isLost = true;
    this.node.add(this.getEffect('yan'));
    if (train) other.add(this.getEffect('yan'));
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }

  private getEffect(name: keyof typeof effectScale): Node {
    const effect = node(name, { scale: effectScale[name] });
    effect.addComponent(Figure, { data: smoke }).play('animation', true);
    return effect;
  }
}
