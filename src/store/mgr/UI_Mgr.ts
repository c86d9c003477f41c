import { ease, instantiate, type Node, type Prefab, setApart, stage, stopTweens, tween } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import type { Scene_Base } from '../base/Scene_Base';
import { centred } from '../components/centred';
import { type Descriptor, Scene_Data } from '../data/Scene_Data';
import type { UI_Toast } from '../ui/UI_Toast';
import { Res_Mgr } from './Res_Mgr';
import { componentOf } from './sceneComponents';

/** Tags of the shared effects, so that one can be stopped without the others. */
const scaleTag = 9101;

/** Makes windows and pieces from their prefabs, and moves them. */
export class UI_Mgr {
  static readonly Instance = new UI_Mgr();

  private printing?: { stop(): void };

  /** A window goes on while the game below it stands still. */
  Get_UI_By_Prefab(prefab: Prefab): Node {
    const made = instantiate(prefab);
    if (prefab.name.startsWith('UI_')) setApart(made).timeScale = 1;
    return made;
  }
  Get_UI_By_Name(name: string, bundle?: string): Node {
    return this.Get_UI_By_Prefab(Res_Mgr.Instance.Get_Preb(name, bundle));
  }
  Get_UI({ _sceneName }: Descriptor, bundle?: string): Node {
    return this.Get_UI_By_Name(_sceneName, bundle);
  }

  Get_UI_Handler<S extends Scene_Base = Scene_Base>(node: Node, { _sceneName }: Descriptor): S | undefined {
    return componentOf(node, _sceneName) as S | undefined;
  }

  Show_Toast(text: string, parent: Node | undefined = Ad_Mgr.Instance._Top_Node): void {
    console.log('parent_Node : ', !parent);
    if (!parent) return;
    const { _Toast } = Scene_Data.UI;
    const toast = this.Get_UI(_Toast);
    toast.zIndex = 9999;
    if (parent === Ad_Mgr.Instance._Top_Node) centred(toast);
    parent.add(toast);
    this.Get_UI_Handler<UI_Toast>(toast, _Toast)?.show_Msg(text);
  }

  /** Pulses between two scales, each way in `seconds`; `times` 0: for ever. */
  Node_Scale(node: Node, on = true, seconds = 0.3, from = 1, to = 0.96, times = 0, onDone?: () => void): void {
    stopTweens(node, scaleTag);
    if (!on) return;
    node.scale = from;
    const chain = tween(node)
      .to(seconds, { scale: to }, ease.quadInOut)
      .to(seconds, { scale: from }, ease.quadInOut)
      .tag(scaleTag);
    if (times) chain.repeat(times).call(() => onDone?.());
    else chain.forever();
    chain.start();
  }

  /** A window comes in: the background fades, its layer of keys rises into place. */
  Node_To_Height(background: Node | undefined, layer: Node | undefined, onDone?: () => void): void {
    if (background) {
      const { opacity } = background;
      background.opacity = 0;
      tween(background).to(0.16, { opacity }).start();
    }
    if (!layer) {
      onDone?.();
      return;
    }
    const { y, opacity } = layer;
    layer.y = y - 120;
    layer.opacity = 0;
    tween(layer).to(0.16, { opacity }).start();
    tween(layer)
      .to(0.28, { y }, ease.backOut)
      .call(() => onDone?.())
      .start();
  }

  /** Prints something again and again, to watch a value. */
  Print_Start(value: () => unknown, seconds = 1): void {
    this.Print_Stop();
    let steps = 0;
    this.printing = stage.every(() => {
      if (++steps % Math.max(1, Math.round(60 * seconds)) === 0) console.log(value());
    });
  }
  Print_Stop(): void {
    this.printing?.stop();
    this.printing = undefined;
  }
}
