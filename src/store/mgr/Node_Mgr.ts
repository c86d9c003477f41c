import type { Node, Point } from '../../engine';

export class Node_Mgr {
  static readonly Instance = new Node_Mgr();

  /** Where the node's anchor lies in the world. */
  get_Native_To_World_Pos(node: Node): Point {
    return node.worldPlace;
  }
}
