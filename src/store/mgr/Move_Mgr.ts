import type { Node, TouchEvent } from '../../engine';

type Handler = (event: TouchEvent) => void;

export class Move_Mgr {
  static readonly Instance = new Move_Mgr();

  /** Whether the two nodes' areas overlap in the world; touching edges do not. */
  static Is_Intersect(nodeA: Node, nodeB: Node): boolean {
    const [a, b] = [nodeA.worldBox(), nodeB.worldBox()];
    return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
  }

  /** Calls the four handlers, with `target` as `this`, for touches that begin on the node. */
  static On(
    node: Node,
    target: object,
    onStart?: Handler,
    onMove?: Handler,
    onEnd?: Handler,
    onCancel?: Handler,
  ): void {
    const handlers = { start: onStart, move: onMove, end: onEnd, cancel: onCancel };
    for (const [type, handler] of Object.entries(handlers))
      if (handler) node.on(type as keyof typeof handlers, handler, target);
  }

  Is_Intersect(nodeA: Node, nodeB: Node): boolean {
    return Move_Mgr.Is_Intersect(nodeA, nodeB);
  }
  On(...args: Parameters<typeof Move_Mgr.On>): void {
    Move_Mgr.On(...args);
  }
}
