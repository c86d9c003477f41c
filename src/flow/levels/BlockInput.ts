/*
 * Keeps one blocking node under the level root and switches it on and off. It is made on first
 * use, and again if the old one was destroyed; hiding never makes one.
 */
import { Res } from '../../core/loading/ResMgr';
import { instantiate, type Node } from '../../engine';
import { LevelRoot } from './LevelRoot';

/** Stops touches on the level, not those on windows. */
export class BlockInput {
  private static made?: Node;

  static get node(): Node {
    if (BlockInput.made?.valid) return BlockInput.made;
    const made = instantiate(Res.getRes('resources://prefab/blockInput', 'prefab')!);
    made.active = false;
    LevelRoot.inst.node.add(made);
    BlockInput.made = made;
    return made;
  }
  static show(): void {
    BlockInput.node.active = true;
  }
  static hide(): void {
    if (BlockInput.made?.valid) BlockInput.made.active = false;
  }
}
