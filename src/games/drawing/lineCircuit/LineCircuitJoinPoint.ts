/*
 * Sends a steady row of electrons from one end of a joined wire. startTransfer stores the way and
 * releases the first electron; after that onUpdate counts the time, adds new ones and moves those
 * on their way. An electron that arrives takes itself off the list through removeElectric. An end
 * that was merely reached stays passive and just shows the flash.
 */
import {
  assign,
  type Color,
  Component,
  Figure,
  instantiate,
  type Node,
  type Point,
  PolygonCollider,
  type Prefab,
} from '../../../engine';
import { pointInPolygon, rectHolds } from '../../../engine/geometry';
import { LineCircuitElectric } from './LineCircuitElectric';
import type { LineCircuitGameLogic } from './LineCircuitGameLogic';

/** One end of a line. The end at which the line was begun sends the electrons. */
export class LineCircuitJoinPoint extends Component {
  id = 1;
  color: Color = '#FFFFFF';
  electric!: Prefab;
  displayAnimPrefab?: Prefab;
  moveSpeed = 50;
  createDT = 1;
  skin = '';
  flashSkin = '';

  /**
   * Set to false on both ends when their wire is joined.
   */
  canDraw = true;
  isStartTransfer = false;
  /** Seconds since the last electron. */
  timeout = 0;
  electrics: readonly LineCircuitElectric[] = [];
  /** In the world. */
  moveWayPoints: readonly Point[] = [];
  targetPoint?: LineCircuitJoinPoint;
  levelLogic!: LineCircuitGameLogic;

  startTransfer(wayPoints: readonly Point[]): void {
    this.moveWayPoints = wayPoints;
    this.isStartTransfer = true;
    this.createElectric();
  }

  onUpdate(dt: number): void {
    if (!this.isStartTransfer) return;
    this.timeout += dt;
    if (this.timeout >= this.createDT) {
      // Subtracting keeps the remainder, so the rhythm does not drift: with an interval of 0.06 a
      // timeout of 0.07 leaves 0.01.
      this.timeout -= this.createDT;
      this.createElectric();
    }
    // An electron may remove itself during this loop. That is harmless because removeElectric puts
    // a new array in place and leaves this one untouched.
    for (const electric of this.electrics) electric.onUpdate(dt);
  }

  createElectric(): void {
    const { electricRoot } = this.levelLogic;
    // Electrons live in a common root, so the place of the point is converted to that root's
    // coordinates.
    const made = assign(instantiate(this.electric), electricRoot.toLocal(this.node.worldPlace));
    const electric = made.get(LineCircuitElectric)!;
    electric.jointPoint = this;
    electricRoot.add(made);
    this.createAnim();
    electric.playAnim(this.skin, 'animation');
    this.electrics = [...this.electrics, electric];
  }
  removeElectric(electric: LineCircuitElectric): void {
    this.electrics = this.electrics.filter((one) => one !== electric);
  }

  createAnim(): void {
    if (!this.displayAnimPrefab) return;
    const flash = instantiate(this.displayAnimPrefab);
    this.node.add(flash, 0);
    const figure = flash.first(Figure)!;
    figure.skin = this.flashSkin;
    figure.play('animation').onEnd = () => flash.destroy();
  }
}

/** By the node's polygon, or by its box where it has none. */
export function isHit(node: Node, world: Point): boolean {
  const outline = node.get(PolygonCollider);
  return outline ? pointInPolygon(node.toLocal(world), outline.points) : rectHolds(node.worldBox(), world);
}
