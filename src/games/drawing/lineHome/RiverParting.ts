import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import { Component, component, Figure, type FigureData, node } from '../../../engine';
import { RiverGameObject } from './RiverGameObject';

/** What is fetched or rubbed away leaves with a sparkle. */
export class RiverParting extends Component {
  effect!: FigureData;
  sound = 'xiaowan';

  onDisable(): void {
    const { parent, x, y } = this.node;
    if (!this.node.get(RiverGameObject)?.needDestroy || !parent?.activeInTree) return;
    PlaySoundMgr.playSound(this.sound);
    const sparkle = node('sparkle', { x, y }, [component(Figure, { data: this.effect })]);
    parent.add(sparkle);
    sparkle.get(Figure)!.play('animation').onEnd = () => sparkle.destroy();
  }
}
