import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { type Node, stage } from '../../src/engine';
import { type GameTipUI, TipType } from '../../src/flow/windows/GameTipUI';
import { TipRoot, tipKey } from '../../src/kits/stages/TipRoot';

const { UI } = UIDef.Urls;

/** Whether the running level has a key for its tip, but nothing to show in the tip window. */
export function lacksTip(root: Node): boolean {
  const hasKey = root.first(TipRoot) || root.find(`btnGroup/${tipKey.name}`);
  if (!UIWind.get(UI.GamingUI)?.isShowing && !hasKey) return false;
  UIWind.show(UI.GameTipUI);
  stage.run(0.5);
  const window = UIWind.get(UI.GameTipUI) as GameTipUI | undefined;
  if (!window) return true;
  const { tip_text, tip_img } = window.ui;
  return window.tipType === TipType.Image ? !tip_img.content : !tip_text.text;
}
