import { smoke } from '../../../art/figures/effects';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, component, Figure, node, type TouchEvent, tween } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { TapCounter } from '../../../kits/input/TapCounter';
import { sayWish } from '../../../kits/screen/nudge';
import { pop } from '../common/joining/pieces';

/** Stands in for a point's picture, until a double tap turns it into the point. */
export class KingDisguise extends Component {
  private readonly taps = new TapCounter('pairs', 400);

  override onLoad(): void {
    this.node.on('start', this.onTap, this);
    // Something stirs in it.
    const { node } = this;
    // One sway takes 0.07 + 0.14 + 0.07 = 0.28 seconds after a rest of 1.6, and ends at angle 0,
    // so that the rounds join without a jump.
    tween(node).delay(1.6).to(0.07, { angle: 9 }).to(0.14, { angle: -9 }).to(0.07, { angle: 0 }).forever().start();
  }

  private onTap(event: TouchEvent): void {
    if (LevelOutcome.isDecided) return;
    if (!this.taps.tap(event)) {
      pop(this.node);
      PlaySoundMgr.playSound('click');
      sayWish(this.node, '双击');
      return;
    }
    const point = this.node.parent!;
    const picture = point.child('SprNode')!;
    this.node.active = false;
    picture.active = true;
    pop(picture);
    // The puff hangs on the point, not on this node, which has just been deactivated.
    const puff = node('puff', {}, [component(Figure, { data: smoke })]);
    point.add(puff);
    puff.get(Figure)!.play('animation').onEnd = () => puff.destroy();
    PlaySoundMgr.playSound('bianshen');
  }
}
