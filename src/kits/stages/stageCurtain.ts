import { tone, white } from '../../art/drawing/palette';
import { ribbon } from '../../art/panels/panels';
import { Component, component, ease, label, type Node, node, pictureNode, stage, tween } from '../../engine';

/** Crosses the empty screen as soon as it is shown, and has just left when the next stage comes after 1.5 s. */
class Sweep extends Component {
  override onEnable(): void {
    const far = stage.width;
    this.node.x = -far;
    tween(this.node).to(0.3, { x: 0 }, ease.backOut).delay(0.85).to(0.35, { x: far }, ease.quadIn).start();
  }
}

/** Announces the next stage between two of them: the node "anim" of roots of games in stages. */
export const stageCurtain = (): Node =>
  node('anim', { active: false, zIndex: 60 }, [
    node('banner', { y: 60 }, [
      component(Sweep),
      pictureNode('ribbon', ribbon(430, 'sky')),
      node('title', { y: 12 }, [label('第 2 阶段', 60, { color: white, cut: tone.sky.deep })]),
    ]),
  ]);
