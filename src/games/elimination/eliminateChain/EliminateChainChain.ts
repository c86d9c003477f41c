/*
 * Shows one link and moves it, with each kind of motion on its own node: the outer node holds the
 * place, `size` the shrinking on the way to a slot, and `look` the pulse, shake and pop. A slide
 * can therefore be stopped without cutting off a shake. The game logic calls the moves and passes
 * the frame time on to the flight.
 */
import {
  assign,
  Component,
  component,
  type Node,
  node,
  type Point,
  Sprite,
  sprite,
  stage,
  stopTweens,
  tween,
} from '../../../engine';
import { Flight } from '../../../kits/moving/Flight';
import { linkPicture, pitch } from './art';
import type { EliminateChainColor } from './model';

const moveSpeed = 1000;
const shakeRange = 10;

/** A link as it is seen: on the board, in flight, in the row. */
export class EliminateChainChain extends Component {
  private flight?: Flight;
  private isShaking = false;

  private get look(): Node {
    return this.node.find('size/look')!;
  }

  setColor(color: EliminateChainColor, clickable: boolean): void {
    this.look.get(Sprite)!.picture = linkPicture(color, clickable);
  }
  pulse(): void {
    tween(this.look).to(0.1, { scale: 1.1 }).to(0.1, { scale: 1 }).start();
  }
  shake(): void {
    // A second tap during the 0.35 seconds of a shake adds no further jumps.
    if (this.isShaking) return;
    this.isShaking = true;
    // With a range of 10 each offset lies between -5 and 5.
    const off = () => shakeRange * (stage.random() - 0.5);
    const jumps = tween(this.look);
    for (let i = 0; i < 6; i++) jumps.to(0.05, { x: off(), y: off() });
    jumps
      .to(0.05, { x: 0, y: 0 })
      .call(() => (this.isShaking = false))
      .start();
  }

  /** A link in flight takes the place as its new goal. */
  goTo({ x, y }: Point): void {
    stopTweens(this.node);
    if (this.flight?.isFlying) this.flight.end = { x, y };
    else tween(this.node).to(0.2, { x, y }).start();
  }
  putAt({ x, y }: Point): void {
    // An undo can come in mid-flight, so flight, slide and shrinking all end before the place is
    // set.
    this.flight?.stop();
    stopTweens(this.node);
    assign(this.node, { x, y, zIndex: 1 });
    stopTweens(this.look.parent!);
    this.look.parent!.scale = 1;
  }
  /** It shrinks to the size of a slot on the way. */
  movePath(points: Point[], done: () => void): void {
    stopTweens(this.node);
    // Dividing by the parent's scale cancels it: under 1.5 the link shrinks to two thirds.
    tween(this.look.parent!)
      .to(0.2, { scale: 1 / this.node.parent!.scale })
      .start();
    // Above the joints, which lie at 3.
    this.node.zIndex = 4;
    this.flight = new Flight(this.node, points, moveSpeed, { done });
  }
  onUpdate(dt: number): void {
    this.flight?.advance(dt);
  }
  eliminate(): void {
    tween(this.look)
      .to(0.1, { scale: 1.1 })
      .to(0.2, { scale: 0 })
      .call(() => (this.node.active = false))
      .start();
  }
}

export const chainPrefab = (): Node =>
  node('link', { size: [pitch, pitch] }, [
    node('size', {}, [node('look', { size: [pitch, pitch] }, [sprite(undefined)])]),
    component(EliminateChainChain),
  ]);
