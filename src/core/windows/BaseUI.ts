import type { Definition, ShapeOf } from '../../gui';
import { modalWindows, type WindowName } from './UIDef';
import { UIWind } from './UIWind';

/** The base of nearly all windows: `class CoinUI extends BaseUI<typeof content>`. */
export class BaseUI<D = Definition> extends UIWind<ShapeOf<D>> {
  constructor(packName: string, resName: WindowName) {
    super(packName, resName);
  }

  /** Shows the window of the class that it is called on; `onShown` comes once it is there. */
  static showUI(data: unknown = null, onShown?: () => void): void {
    UIWind.show(UIWind.urlOf(this), data, onShown);
  }

  override onInit(): void {
    super.onInit();
    this.modal = modalWindows.has(this.resName as WindowName);
  }
}
