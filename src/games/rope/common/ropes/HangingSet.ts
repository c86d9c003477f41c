import { App } from '../../../../core/app/App';
import type { Node } from '../../../../engine';
import { PhysicsRope } from './PhysicsRope';
import { RopedPiece } from './RopedPiece';

/** What still hangs from the wall through intact ropes, as the last line has left it; empty before the first. */
export class HangingSet {
  isAllRopeBroken = false;
  private readonly pieces = new Set<Node>();

  /** `breakAll` is the event at which the game's ropes break. */
  constructor(private readonly breakAll: string) {}

  /** Answers whether a rope on the wall is left. */
  rebuild(wallRopes: readonly Node[]): boolean {
    this.pieces.clear();
    const intact = wallRopes.map((rope) => rope.get(PhysicsRope)!).filter((rope) => !rope.getIsRopeBroken());
    for (const rope of intact) this.walk(rope);
    if (!intact.length) console.log('挂墙的绳子全断了');
    return intact.length > 0;
  }

  /** A piece touches the ground while a rope holds it: unless it hangs from the wall, it is let go. */
  onTiedTouch(piece: Node): void {
    if (!this.pieces.size) this.dropAll();
    else if (!this.pieces.has(piece)) piece.get(RopedPiece)!.brokenAllRope();
  }
  dropAll(): void {
    if (this.isAllRopeBroken) return;
    this.isAllRopeBroken = true;
    App.inst.dispatchEventWith(this.breakAll);
  }

  private walk(rope: PhysicsRope, from?: Node): void {
    const piece = rope.getIsConnectStatic() || !from ? rope.getConnectBodyNoStatic() : rope.getConnectBodyNode(from);
    if (this.pieces.has(piece)) return;
    this.pieces.add(piece);
    for (const next of piece.get(RopedPiece)?.getConnectRopeNode() ?? [])
      if (!next.getIsRopeBroken()) this.walk(next, piece);
  }
}
