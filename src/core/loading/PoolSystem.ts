/*
 * Keeps GUI objects in named pools and moves them between layers: taking one adds it to its pool's
 * parent, returning it adds it to a hidden layer. `initMain` must run before a pool is filled
 * here, since returning needs that hidden layer.
 */
import { Com, createObject, root, type UIObject } from '../../gui';
import { type Pool, PoolMgr } from './PoolMgr';

/** Pools of UI components, with a place above the windows and one where they rest. */
class UIPools {
  /** The floating messages of games. */
  readonly TipCom = 'TipCom';
  isInitMain = false;
  uiHideRoot!: Com;
  uiRoot!: Com;

  initMain(): void {
    // Builds everything again once the old layer's node is no longer valid.
    if (this.isInitMain && this.uiRoot.node.valid) return;
    this.isInitMain = true;
    this.uiHideRoot = root().addChild(new Com());
    this.uiHideRoot.visible = false;
    this.uiRoot = root().addChild(new Com());
    this.uiRoot.sortingOrder = 99;
    // `createPool` would answer the old pool, whose `init` still adds to the former `uiRoot`.
    PoolMgr.destroyPool(this.TipCom);
    this.createUIObjPool(this.TipCom, 'ui://Main/TipCom', 3, this.uiRoot);
  }

  createUIObjPool(flag: string, url: string, count?: number, parent?: Com): Pool<UIObject> {
    return PoolMgr.createPool<UIObject>(flag, () => createObject(url), count, {
      init: (object) => parent?.addChild(object) ?? object,
      onRevert: (object) => this.uiHideRoot.addChild(object),
      onDestroy: (object) => object.dispose(),
    });
  }
  createObj(flag: string): UIObject | undefined {
    return PoolMgr.createObj(flag) as UIObject | undefined;
  }
  revert(flag: string, object: UIObject): void {
    PoolMgr.revert(flag, object);
  }
}

export const PoolSystem = new UIPools();
