import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, stage } from '../../../engine';
import { clearance, distanceToLine, type Line } from './enclosure';

export interface Fence {
  node: Node;
  /** In its node's space. */
  line: Line;
  /** Shown on either end while that meets another fence. */
  ties: readonly Node[];
}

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
  /** Whether a point of one fence is so near to another that nobody gets through. */
  meets(point: Point, own: number, lines = this.lines()): boolean {
    return lines.some((line, i) => i !== own && distanceToLine(point, line) < 2 * clearance - 6);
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
    for (const [i, { ties }] of this.fences.entries())
      for (const tie of ties) {
        const isMet = this.meets(this.placeOf(tie), i, lines);
        isNew ||= isMet && !tie.active;
        tie.active = isMet;
      }
    return isNew;
  }
}
