/*
 * Keeps the pond below the rings alive. Each lily watches the ring it was made for and opens once
 * when that ring is gone, while the fish need nothing but the time. Lily finds its pictures by the
 * child names that the lily function gives them, so the two must agree.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { Component, component, ease, type Node, node, pictureNode, stage, tween } from '../../../engine';
import { budPicture, fishPicture, lilyPicture, padPicture, ripplePicture } from './pond';
import type { RRRingNodeLogic } from './RRRingNodeLogic';
import type { Ring } from './things';

/** Flowers when its ring has left, so that a solved board is a pond in bloom. */
class Lily extends Component {
  ring!: RRRingNodeLogic;
  private isOpen = false;

  override update(): void {
    if (this.isOpen || !this.ring.isRemove) return;
    // Set before the tweens, because update goes on being called while the ring stays removed and
    // would start them anew.
    this.isOpen = true;
    const [ripple, bud, flower] = ['ripple', 'bud', 'flower'].map((name) => this.node.child(name)!);
    ripple.opacity = 255;
    tween(ripple).to(0.8, { scale: 3.2, opacity: 0 }, ease.quadOut).start();
    tween(bud).delay(0.15).to(0.2, { scale: 0 }).start();
    tween(flower).delay(0.2).to(0.5, { scale: 1, angle: 45 }, ease.backOut).start();
  }
}

/** Without a bud where an animal stands. */
export const lily = ({ x, y, radius }: Ring, ring: RRRingNodeLogic, colour: ToneName, hasBud: boolean): Node =>
  node('lily', { x, y, scale: Math.min(radius - 20, 58) / 50 }, [
    component(Lily, { ring }),
    pictureNode('ripple', ripplePicture(), { opacity: 0 }),
    pictureNode('pad', padPicture(), { angle: x + 2 * y }),
    pictureNode('bud', budPicture(colour), { active: hasBud }),
    pictureNode('flower', lilyPicture(colour), { scale: 0 }),
  ]);

/** Swims to and fro under the rings, and turns out of sight. */
class Fish extends Component {
  time = 0;
  depth = 0;

  override update(dt: number): void {
    this.time += dt;
    const phase = this.time / 7;
    // The turning points lie 70 beyond the sides of the stage; a swim there and back takes 2π × 7,
    // about 44 seconds.
    this.node.x = (stage.width / 2 + 70) * Math.sin(phase);
    this.node.y = this.depth * stage.height + 14 * Math.sin(this.time);
    // A positive cosine means that x is growing, and for the way to the right the picture is
    // mirrored.
    this.node.scaleX = Math.cos(phase) > 0 ? -1 : 1;
  }
}

/**
 * Start times 19 seconds apart spread the fish along their path.
 */
export const shoal = (level: number): Node[] =>
  [0.29, -0.3, -0.27, 0.03].map((depth, i) =>
    pictureNode('fish', fishPicture(level + i), { opacity: 150 }, [component(Fish, { depth, time: 19 * i + level })]),
  );
