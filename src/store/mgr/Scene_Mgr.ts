import { assign, instantiate, type Node, node, setApart, stage } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import type { Scene_Base } from '../base/Scene_Base';
import { type Descriptor, Scene_Data } from '../data/Scene_Data';
import { Game_Mgr } from './Game_Mgr';
import { Res_Mgr } from './Res_Mgr';
import { componentOf } from './sceneComponents';

const order = 9999;

/** What stands still while a window is open; result scenes lie over it and go on. */
const isGame = (name: string) => name.startsWith('Scene_Game_') && !name.startsWith('Scene_Game_End_');

/** Opens scenes above the panel, each in a layer of its own, the last one on top. */
export class Scene_Mgr {
  static readonly Instance = new Scene_Mgr();

  /** Named like their scenes, lowest first. */
  private layers: Node[] = [];

  /** Whether a scene covers the panel. */
  get isOpen(): boolean {
    return this.open.length > 0;
  }

  Add_Scene(name = '', bundle?: string): Node | undefined {
    if (!name) {
      console.warn('_sceneName is empty');
      return undefined;
    }
    console.log('Add_Scene -> ', name);
    const made = instantiate(Res_Mgr.Instance.Get_Preb(name, bundle));
    if (Ad_Mgr.Instance._Top_Node) {
      made.zIndex = order;
      Ad_Mgr.Instance._Ad_Buttons_Node?.add(made);
    }
    return made;
  }

  /** A scene that is open already is closed first, with all that lie above it. */
  Show_Scene({ _sceneName: name }: Descriptor, bundle?: string): Node {
    const made = instantiate(Res_Mgr.Instance.Get_Preb(name, bundle));
    const { open } = this;
    const old = open.findIndex((layer) => layer.name === name);
    if (old >= 0) this.close(open.slice(old));
    const layer = setApart(node(name, { zIndex: order }));
    // Scenes close by themselves and leave their layers behind.
    for (const empty of this.layers) if (!empty.children.length) empty.destroy();
    this.layers = [...this.open, layer];
    this.place(layer);
    layer.add(made);
    // A box that was asked for with the game may be open by now.
    if (Ad_Mgr.Instance._Is_Show_Box) this.hold(true);
    const handler = componentOf(made, name);
    if (handler) Scene_Data.Scene_Map.set(name, handler);
    return made;
  }

  /** The component of the open scene or window of that name. */
  Scene_Handler<S extends Scene_Base = Scene_Base>({ _sceneName: name }: Descriptor): S | undefined {
    const shown = Scene_Data.Scene_Map.get(name);
    if (shown?.node.valid) return shown as S;
    Scene_Data.Scene_Map.delete(name);
    for (const layer of this.open)
      for (const below of layer.subtree()) {
        const found = componentOf(below, name);
        if (found) return found as S;
      }
    return undefined;
  }

  /** Stops or releases the time of games; windows have a time of their own. */
  hold(still: boolean): void {
    for (const layer of this.open) if (isGame(layer.name)) layer.timeScale = still ? 0 : undefined;
  }

  private get open(): Node[] {
    return this.layers.filter((layer) => layer.valid && layer.children.length);
  }

  private close(layers: readonly Node[]): void {
    for (const layer of [...layers].reverse()) layer.destroy();
    Game_Mgr.Instance.resume();
  }

  /** Scenes have their origin in the middle of the screen, as the panel has. */
  private place(layer: Node): void {
    const { _Ad_Buttons_Node: panel } = Ad_Mgr.Instance;
    if (panel?.valid) panel.add(layer);
    else {
      assign(layer, stage.middle);
      stage.root.add(layer);
    }
  }
}
