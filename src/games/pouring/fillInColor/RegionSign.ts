/*
 * Waits for news of a colour change and compares its block's colour with the one it showed last,
 * so a sign reacts when its own region has a new colour.
 */
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { type Color, Component, ease, Sprite, stopTweens, tween } from '../../../engine';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { signPicture } from './art';
import type { FillInColorBlock } from './FillInColorBlock';
import { FillInColorEvent } from './FillInColorEvent';

/** Answers a region's new colour with that colour's sign, for those who tell colours poorly. */
export class RegionSign extends Component {
  block!: FillInColorBlock;
  private shown?: Color;

  override onEnable(): void {
    this.listenTo(App.inst, FillInColorEvent.colorChanged, this.show);
  }

  private show(): void {
    const { block, node } = this;
    // The handler is not told which block changed, so without `shown` every coloured region would
    // pop again at each change.
    if (!block.ischangedColor || block.color === this.shown) return;
    this.shown = block.color;
    SoundMgr.playSound('fangxia');
    node.get(Sprite)!.picture = signPicture(block.color);
    // A second colour within 0.25 s would otherwise leave two tweens pulling at the scale.
    stopTweens(node);
    node.scale = 2.2;
    tween(node).to(0.25, { scale: 1 }, ease.backOut).start();
    node.parent!.first(EffectPool)!.play(node.worldPlace);
  }
}
