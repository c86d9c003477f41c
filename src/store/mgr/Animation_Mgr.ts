import { Figure, type Node } from '../../engine';
import { Res_Data } from '../data/Res_Data';
import { Asset_Mgr } from './Asset_Mgr';

const { Animations } = Res_Data.BUNDLE_NAME;

/** Plays the animations on nodes that carry a figure. */
export class Animation_Mgr {
  static readonly Instance = new Animation_Mgr();

  /** Fills the node's figure with the data "<name>_ske", within the call; an armature is one of its skins. */
  async Get_Ani_Dragon(node: Node, name: string, armature = '', bundle?: string): Promise<Figure | undefined> {
    const figure = node.get(Figure);
    if (!figure) {
      console.warn('There is no figure on the node.', node);
      return undefined;
    }
    const key = `${name}_ske`;
    figure.data = bundle
      ? Asset_Mgr.Instance.Get_Res(bundle, `animations/${key}`, 'figure')
      : Asset_Mgr.Instance.Get_Res(Animations, key, 'figure');
    figure.skin = armature || 'armatureName';
    return figure;
  }

  /** Plays it so many times (0: for ever) at the given pace, then calls back. */
  Play_Ani_Dragon(node: Node, animation: string, times = 1, onDone?: () => void, pace = 1): void {
    const figure = node.get(Figure);
    if (!figure) {
      console.warn('There is no figure on the node.', node);
      return;
    }
    figure.timeScale = pace;
    figure.play(animation, times || true).onEnd = onDone;
  }

  Ani_Dragon_Stop_Frame(node: Node, animation: string, frame = 0): void {
    node.get(Figure)?.hold(animation, frame);
  }

  /** Plays it and then stands on one of its frames. */
  Play_Ani_Dragon_Stop_Frame(node: Node, animation: string, times = 1, _unused?: unknown, frame = 0, pace = 1): void {
    this.Play_Ani_Dragon(node, animation, times, () => this.Ani_Dragon_Stop_Frame(node, animation, frame), pace);
  }
}
