import { type Point, setApart } from '../../engine';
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
    // No place of its own: the first tap after it is a new one, however soon it comes.
    setApart(this.node, false);
    this.node.on('start', ({ location }) => (this.data as ((finger: Point) => void) | null)?.(location), this.node);
  }
  /** `answer` is told where the touches come that are held back. */
  static showUI(answer: ((finger: Point) => void) | null = null, callback?: () => void): void {
    UIWind.show(UIDef.Urls.UI.BlockTouchUI, answer, callback);
  }
  /** Whether somebody holds the touches back just now. */
  static get isUp(): boolean {
    return Boolean(UIWind.get(UIDef.Urls.UI.BlockTouchUI)?.isShowing);
  }
  override onInit(): void {
    super.onInit();
    this.sortingOrder = UIDef.SortingOrder.Max;
  }
}
