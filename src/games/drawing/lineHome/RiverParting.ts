/*
 * Swings the picture of a piece if `swings` is set, and marks its leaving with a sound and a
 * sparkle once `needDestroy` has been set on it.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, component, ease, Figure, type FigureData, node, Sprite, tween } from '../../../engine';
import { RiverGameObject } from './RiverGameObject';

/** What is fetched or rubbed away leaves with a sparkle. */
export class RiverParting extends Component {
  effect!: FigureData;
  sound = 'xiaowan';
  /** It moves a little, to be noticed. */
  swings = false;

  override start(): void {
    if (this.swings)
      tween(this.node.first(Sprite)!.node)
        .to(0.7, { angle: 9 }, ease.smooth)
        .to(0.7, { angle: -9 }, ease.smooth)
        .forever()
        .start();
  }

  override onDisable(): void {
    const { parent, x, y } = this.node;
    // Being disabled for any other reason, or together with the parent, leaves no sparkle.
    if (!this.node.get(RiverGameObject)?.needDestroy || !parent?.activeInTree) return;
    PlaySoundMgr.playSound(this.sound);
    const sparkle = node('sparkle', { x, y }, [component(Figure, { data: this.effect })]);
    // The parent holds the sparkle, which has to outlast this node.
    parent.add(sparkle);
    sparkle.get(Figure)!.play('animation').onEnd = () => sparkle.destroy();
  }
}
