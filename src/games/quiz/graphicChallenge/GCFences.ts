import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, stage } from '../../../engine';
import { clearance, distanceBetween, distanceToLine, type Line } from './enclosure';

export interface Fence {
  node: Node;
  /** In its node's space. */
  line: Line;
  /** Shown on either end while that meets another fence. */
  ties: readonly Node[];
}

/** Nobody gets through between fences that are nearer to each other. */
const tight = 2 * clearance - 6;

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
        const end = this.placeOf(tie);
        const isMet = lines.some((line, k) => k !== i && distanceToLine(end, line) < tight);
        isNew ||= isMet && !tie.active;
        tie.active = isMet;
      }
    return isNew;
  }
}
