import { cardBack, playingCard, suits } from '../../../art/panels/cards';
import { Component, component, ease, type Node, type Point, pictureNode, Sprite, tween } from '../../../engine';
import { type SpiderCardCardInfo, SpiderCardColor } from './SpiderCardDef';

export class SpiderCardCard extends Component {
  color = SpiderCardColor.Heitao;
  num = 1;
  private back = true;

  get isBack(): boolean {
    return this.back;
  }
  set isBack(back: boolean) {
    if (back === this.back) return;
    this.back = back;
    const { node } = this;
    node.get(Sprite)!.picture = back ? cardBack(node.width) : playingCard(suits[this.color], this.num, node.width);
    tween(node).set({ scaleX: 0.3 }).to(0.15, { scaleX: 1 }, ease.quadOut).start();
  }

  hitTest(point: Point): boolean {
    return this.node.holds(point);
  }

  /** Flies to a point of the world, and is gone. */
  showEliminate(delay: number, goal: Point, onDone: () => void): void {
    const { node } = this;
    tween(node)
      .delay(delay)
      .to(0.3, { ...node.parent!.toLocal(goal), scale: 0.3, angle: 200 }, ease.sineIn)
      .call(() => {
        node.destroy();
        onDone();
      })
      .start();
  }
}

/** Face down. */
export const cardNode = (info: SpiderCardCardInfo, width: number): Node =>
  pictureNode('card', cardBack(width), {}, [component(SpiderCardCard, info)]);
