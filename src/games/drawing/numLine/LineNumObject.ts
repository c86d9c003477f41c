import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point } from '../../../engine';
import { pop } from '../common/joining/pieces';

const reach = 46;

/** A numbered point. */
export class LineNumObject extends Component {
  Id = 1;
  /** In the node's own space. */
  worldTouchPolygon: readonly Point[] = Array.from({ length: 16 }, (_, i) => ({
    x: reach * Math.cos((i * Math.PI) / 8),
    y: reach * Math.sin((i * Math.PI) / 8),
  }));

  rest(): void {
    const look = this.node.child('look')!;
    look.child('waiting')!.active = true;
    look.child('lit')!.active = false;
  }
  showClickAnim(): void {
    // Only the look grows: the outline must not come after a finger that has just left it.
    const look = this.node.child('look')!;
    look.child('waiting')!.active = false;
    look.child('lit')!.active = true;
    pop(look);
    PlaySoundMgr.playSound('lianxian');
  }
}
