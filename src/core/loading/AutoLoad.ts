import { Component, instantiate } from '../../engine';
import { App } from '../app/App';
import { EventDef } from '../app/EventDef';
import { GamingData } from '../app/GamingData';
import { Res } from './ResMgr';

/** Loads a part of the level by itself and adds it below its node. */
export class AutoLoad extends Component {
  private static readonly loading = new Set<AutoLoad>();

  /** The part's name in the game's folder "autoLoad". */
  url = '';

  /** How many parts of the running level are still on their way. */
  static get loadCount(): number {
    for (const part of AutoLoad.loading) if (!part.node.valid) AutoLoad.loading.delete(part);
    return AutoLoad.loading.size;
  }

  override start(): void {
    AutoLoad.loading.add(this);
    const { folder } = GamingData.curGameLevelConfig;
    Res.loadRes(`${folder}://${folder}/autoLoad/${this.url}`, false, 'prefab', (prefab) => {
      AutoLoad.loading.delete(this);
      if (!prefab || !this.node.valid) return;
      this.node.add(instantiate(prefab));
      App.inst.dispatchEventWith(EventDef.GameLevelAutoLoadResFinish, this.node);
    });
  }
}
