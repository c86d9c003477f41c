import { com, screen } from '../../gui';
import { UIClass } from './DecorateFunction';
import { UIDef } from './UIDef';
import { UIWind } from './UIWind';

export const content = com({ ...screen, opaque: true });

/** Takes all touches while something must not be disturbed. One `hide` lowers it for everybody. */
@UIClass()
export class BlockTouchUI extends UIWind {
  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.BlockTouchUI);
  }
  static showUI(data: unknown = null, callback?: () => void): void {
    UIWind.show(UIDef.Urls.UI.BlockTouchUI, data, callback);
  }
  /** Whether somebody holds the touches back just now. */
  static get isUp(): boolean {
    return Boolean(UIWind.get(UIDef.Urls.UI.BlockTouchUI)?.isShowing);
  }
  onInit(): void {
    super.onInit();
    this.sortingOrder = UIDef.SortingOrder.Max;
  }
}
