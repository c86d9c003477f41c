import { assign, Component, type Node } from '../../engine';
import { angleOf, lengthOf, type Spot } from '../../engine/geometry';

/** How a piece lies; with an opacity of 0 it is not there. */
export type Pose = Pick<Node, 'x' | 'y' | 'angle' | 'opacity'>;
/** What a step does to a piece, which is named by its number. */
export interface PieceMove {
  piece: number;
  to: Partial<Pose>;
}

/** A piece that is drawn along its x axis, `length` long, and is stretched between two others. */
export interface Cord {
  piece: number;
  length: number;
  from: number;
  to: number;
  /** How far above its middle the second one holds it. */
  above?: number;
}

/** What the fingers do in one step: each goes its way, or taps at one place, or at each of several. */
export interface Gesture {
  ways: readonly (readonly Spot[])[];
  /** 0: the fingers stay down. */
  taps: number;
  /** They go to and fro. */
  rubs?: boolean;
  /** They also do for the next one, with which it is one stroke. */
  goesOn?: boolean;
  /** Pieces that go along with the fingers. */
  moves?: readonly PieceMove[];
  /** What pieces do by themselves then. */
  settles?: readonly PieceMove[];
}

/** Units a second, and the shortest and the longest time of a way. */
const [pace, shortest, longest] = [520, 0.7, 3];
const secondsOfTap = 0.5;

/** What a tip asks the fingers to do, one after the other. The points lie in the space of its node. */
export class TipSteps extends Component {
  gestures: readonly Gesture[] = [];
  /** Those that the steps move, as they lie at first. */
  pieces: readonly Node[] = [];
  cords: readonly Cord[] = [];

  protected stretchCords(): void {
    for (const { piece, length, from, to, above = 0 } of this.cords) {
      const cord = this.pieces[piece];
      const [a, b] = [from, to].map((end) => cord.parent!.toLocal(this.pieces[end].worldPlace));
      const way = { x: b.x - a.x, y: b.y + above - a.y };
      assign(cord, { ...a, angle: angleOf(way), scaleX: Math.hypot(way.x, way.y) / length });
    }
  }

  secondsOf(step: number): number {
    const { ways, taps, rubs, goesOn } = this.gestures[step];
    if (taps) return taps * secondsOfTap;
    const isOneStroke = goesOn || this.gestures[step - 1]?.goesOn;
    const least = isOneStroke ? 0.05 : rubs ? 3 * shortest : shortest;
    return Math.min(longest, Math.max(least, ...ways.map((way) => lengthOf(way) / pace)));
  }
}
