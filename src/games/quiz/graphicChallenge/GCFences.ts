import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, stage } from '../../../engine';
import { alongWay, distanceToLine } from '../../../engine/geometry';
import { clearance, distanceBetween, type Line } from './enclosure';

export interface Fence {
  node: Node;
  /** In its node's space. */
  line: Line;
  /** Shown on either end while that meets another fence. */
  ties: readonly Node[];
}

/** Nobody gets through between fences that are nearer to each other. */
const tight = 2 * clearance - 6;

/** Places along a fence, as shares of it. */
const shares = Array.from({ length: 41 }, (_, i) => i / 40);

/** All pieces of fence, as they lie now in this node's space. */
export class GCFences extends Component {
  fences: readonly Fence[] = [];
  /** Changes when any piece moves. */
  private pose = 0;
  /** The ends of a joint meet one after the other, but they clack together. */
  private quietUntil = 0;

  lines(): Line[] {
    return this.fences.map(({ node, line }) => line.map((point) => this.node.toLocal(node.toWorld(point))));
  }
  placeOf(what: Node): Point {
    return this.node.toLocal(what.worldPlace);
  }
  /** Whether a fence meets another one, wherever along them. */
  isJoined(own: number): boolean {
    const lines = this.lines();
    return lines.some((line, i) => i !== own && distanceBetween(line, lines[own]) < tight);
  }
  /** Whether a fence that meets others goes on past them to this end, so that the pen is not open there. */
  sticksOut(tie: Node): boolean {
    const own = this.fences.findIndex(({ ties }) => ties.includes(tie));
    const lines = this.lines();
    const others = lines.filter((_, i) => i !== own);
    const way = lines[own].map(({ x, y }) => [x, y] as const);
    const met = shares.filter((share) => {
      const { place } = alongWay(way, share);
      return others.some((line) => distanceToLine(place, line) < tight);
    });
    if (!met.length) return false;
    const isLink = met.length <= shares.indexOf(met.at(-1)!) - shares.indexOf(met[0]);
    // Met in one place only, it is open at the farther end.
    return isLink || met[0] + met.at(-1)! < 1 === (tie === this.fences[own].ties[0]);
  }

  override start(): void {
    this.showTies();
  }
  override update(): void {
    const pose = this.fences.reduce((sum, { node }) => sum + node.x + 3 * node.y + 7 * node.angle, 0);
    if (pose === this.pose) return;
    this.pose = pose;
    if (!this.showTies() || stage.now < this.quietUntil) return;
    this.quietUntil = stage.now + 250;
    PlaySoundMgr.playSound('cha');
  }

  /** Answers whether there is a new one. */
  private showTies(): boolean {
    const lines = this.lines();
    let isNew = false;
    for (const [i, { node, ties }] of this.fences.entries())
      for (const tie of ties) {
        tie.angle = -node.angle;
        const end = this.placeOf(tie);
        const isMet = lines.some((line, k) => k !== i && distanceToLine(end, line) < tight);
        isNew ||= isMet && !tie.active;
        tie.active = isMet;
      }
    return isNew;
  }
}
