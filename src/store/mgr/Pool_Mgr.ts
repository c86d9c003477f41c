import type { Node } from '../../engine';
import type { Descriptor } from '../data/Scene_Data';

const nameOf = (key: Descriptor | string) => (typeof key === 'string' ? key : key._sceneName);

/** Nodes that wait for their next use. */
export class Pool_Mgr {
  static readonly Instance = new Pool_Mgr();

  private readonly pools = new Map<string, Node[]>();

  /** Takes the node off its parent; without `keep` it is destroyed. */
  put_One(key: Descriptor | string, node: Node, keep = true): void {
    if (!node.valid) return;
    node.remove();
    if (!keep) {
      node.destroy();
      return;
    }
    const pool = this.pools.get(nameOf(key)) ?? [];
    this.pools.set(nameOf(key), pool);
    if (!pool.includes(node)) pool.push(node);
  }
}
