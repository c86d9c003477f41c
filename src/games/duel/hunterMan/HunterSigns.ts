/*
 * Reads the state of the rules after each update and eases figures and rings towards it, without
 * changing the rules. While a hunter is held, the rings of its targets come up and the ready rings
 * fade.
 */
import { Component, type Node, stage } from '../../../engine';
import { HunterManGameLogic } from './HunterManGameLogic';
import { HunterMover } from './HunterMover';

const beat = 0.9;
/** Where a figure stands on its place. */
export const figureFoot = -14;
/** How high a hunter in hand is held. */
const lift = 16;

/** Shows whom the player can move, and where the hunter in hand may go. */
export class HunterSigns extends Component {
  private readonly strength = new Map<Node, number>();

  override lateUpdate(): void {
    const { hunters, pos, nowPostions } = HunterManGameLogic.inst;
    const movers = hunters.flatMap((hunter) => hunter.get(HunterMover) ?? []);
    const held = movers.find(({ draging }) => draging);
    const targets = held ? HunterManGameLogic.inst.targetsOf(held.index) : [];
    const ready = held
      ? []
      : movers
          .filter(({ canDrag, index }) => canDrag && HunterManGameLogic.inst.targetsOf(index).length)
          .map(({ index }) => nowPostions[index]);
    for (const { node, draging } of movers) {
      const figure = node.children[0];
      const [low, high] = [figureFoot, figureFoot + lift];
      // Covers 35 % of the remaining way per update: lifted from -14 towards 2, the figure goes to
      // -8.4, then to -4.76.
      figure.y += ((draging ? high : low) - figure.y) * 0.35;
    }
    // Swings between 0 and 1 once in 0.9 s, as stage.now counts milliseconds.
    const pulse = 0.5 + 0.5 * Math.sin((stage.now / 1000 / beat) * 2 * Math.PI);
    for (const [p, place] of pos.children.entries()) {
      this.show(place.child('ready'), ready.includes(p) ? 0.55 + 0.35 * pulse : 0, 1);
      this.show(place.child('target'), targets.includes(p) ? 1 : 0, 1 + 0.1 * pulse);
    }
  }

  private show(ring: Node | undefined, wish: number, scale: number): void {
    if (!ring) return;
    // A ring starts unseen. With a wish of 1 its strength goes 0.25, 0.4375 and so on, which gives
    // opacities of 64 and 112.
    const old = this.strength.get(ring) ?? 0;
    const now = old + (wish - old) * 0.25;
    this.strength.set(ring, now);
    ring.opacity = Math.round(255 * now);
    ring.scale = scale;
  }
}
