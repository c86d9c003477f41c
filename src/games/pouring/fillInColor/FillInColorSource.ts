import { SoundMgr } from '../../../core/services/SoundMgr';
import { type Color, ease, type Point, tween } from '../../../engine';
import { Touchable } from './Touchable';

/** Dropped on `target`, a source brings out `result`. */
interface DragInfo {
  target: FillInColorSource;
  result: FillInColorSource;
}

/** A pot of paint that is dragged onto regions. */
export class FillInColorSource extends Touchable {
  color: Color = '#FFFFFF';
  dragInfos: DragInfo[] = [];

  /** Whether the drop was one on another pot. */
  checkDrag(finger: Point = this.node.worldPlace): boolean {
    const info = this.dragInfos.find(({ target }) => target.hitTest(finger) || target.hitTest(this.node.worldPlace));
    if (!info) return false;
    const { node } = info.result;
    if (node.active) return true;
    SoundMgr.playSound('bianse');
    node.active = true;
    node.scale = 0.3;
    tween(node).to(0.3, { scale: 1 }, ease.backOut).start();
    return true;
  }
}
