/*
 * Turns each announced shot into a flying bullet and takes back those that are marked or have left
 * the area. Removed bullets wait in a pool and are used again before new ones are made.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { assign, Component, instantiate, type Node, type Prefab } from '../../../engine';
import { FSBullet } from './FSBullet';
import { FSEventDef, type Shot } from './FSEventDef';

/** Its node is the flight area, and its children are the bullets in flight. */
export class FSBulletMgr extends Component {
  bullet!: Prefab;
  private readonly pool: Node[] = [];

  override onLoad(): void {
    this.listenTo(App.inst, FSEventDef.CreateBullet, this.onCreateBullet);
  }
  override onDisable(): void {
    // Emptying the pool in the same step keeps a destroyed node from being handed out later.
    for (const idle of this.pool.splice(0)) idle.destroy();
  }

  onUpdate(): void {
    // Goes through a copy, because removing a child changes the list.
    for (const child of [...this.node.children].reverse()) {
      const bullet = child.get(FSBullet)!;
      if (!bullet.needDestroy && this.node.holds(child.worldPlace)) continue;
      child.remove();
      this.pool.push(child);
      bullet.unuse();
    }
  }

  onCreateBullet({ data: { pos, impulse, gravity } }: Event<Shot>): void {
    const made = this.pool.pop() ?? instantiate(this.bullet);
    assign(made, this.node.toLocal(pos));
    this.node.add(made);
    made.get(FSBullet)!.shoot(impulse, gravity);
  }
}
