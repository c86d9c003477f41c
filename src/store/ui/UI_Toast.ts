/*
 * Fits a panel to a short message, fades it in, keeps it for as long as reading takes and destroys
 * it.
 */
import { white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import { component, ease, label, node, prefab, Sprite, sprite, textWidth, tween, untilRead } from '../../engine';
import { Scene_Base } from '../base/Scene_Base';

/**
 * Used for drawing and for measuring the text; if the two differed, the panel would not fit.
 */
const size = 36;

/** A short message that goes by itself. */
export class UI_Toast extends Scene_Base {
  override _sceneName = 'UI_Toast';

  show_Msg(text: string): void {
    this.set_Label(this._view.lbl_Msg, text);
    const { node } = this;
    // Leaves 36 on either side: a text 250.4 wide gives 251 + 72 = 323. The picture is made after
    // this because it takes the new width.
    node.width = Math.ceil(textWidth(text, size)) + 72;
    node.get(Sprite)!.picture = toast(node.width, node.height);
    node.opacity = 0;
    node.scale = 0.8;
    tween(node).to(0.2, { scale: 1 }, ease.backOut).start();
    tween(node)
      .to(0.12, { opacity: 255 })
      .then(untilRead(1.3, text))
      .to(0.18, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }
}

export const toastPrefab = prefab('UI_Toast', () =>
  node('UI_Toast', { size: [270, 80] }, [
    sprite(undefined),
    component(UI_Toast),
    node('lbl_Msg', {}, [label('', size, { color: white })]),
  ]),
);
