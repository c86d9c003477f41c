/*
 * Shows a short animation at the touched point and reuses its nodes. Once start has loaded the
 * prefab, each touch takes a node from getEffect, and a TimeSystem timer hides it after half a
 * second and returns it to cacheList.
 */
import { assign, Component, Figure, instantiate, type Node, type Prefab } from '../../engine';
import { ResSystem } from '../loading/ResMgr';
import { TimeSystem } from './TimeSystem';

/** A small splash wherever the node is touched. */
export class ClickEffect extends Component {
  private prefab?: Prefab;
  private cacheList: Node[] = [];
  private static lastKey = 1;

  override start(): void {
    ResSystem.loadBundleRes('bundle1', 'clickEffect', 'prefab', (_error, prefab) => {
      this.prefab = prefab;
    });
  }

  getEffect(): Node | undefined {
    const idle = this.cacheList.pop();
    if (idle || !this.prefab) return idle;
    const made = instantiate(this.prefab);
    this.node.add(made);
    return made;
  }

  registTouch(): void {
    // What lies below feels the touch too.
    this.node.passTouches = true;
    this.node.on(
      'start',
      ({ location }) => {
        const effect = this.getEffect();
        if (!effect) return;
        const { x, y } = this.node.toLocal(location);
        assign(effect, { active: true, x, y });
        effect.first(Figure)?.play('animation', false);
        // Every touch needs a key of its own, since arming a used key would replace the running
        // timer and leave the earlier splash visible.
        TimeSystem.scheduleOnce(`ClickEffect${++ClickEffect.lastKey}`, 0.5, () => {
          // The timer outlives nodes, so the splash may be gone by now.
          if (!effect.valid) return;
          effect.active = false;
          this.cacheList.push(effect);
        });
      },
      this,
    );
  }
}
