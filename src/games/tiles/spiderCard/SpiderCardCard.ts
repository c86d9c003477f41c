/*
 * Builds a card's node from its colour and number and animates the turn, the glide into a pile and
 * the flight off the board. The outer node holds the logical place and answers touches, while its
 * first child carries the picture. Tweening that child alone lets a card be grabbed where it
 * belongs before its picture has arrived.
 */
import { cardBack, playingCard, suits } from '../../../art/panels/cards';
import {
  Component,
  component,
  ease,
  type Node,
  node,
  type Point,
  pictureNode,
  Sprite,
  stopTweens,
  tween,
} from '../../../engine';
import { type SpiderCardCardInfo, SpiderCardColor } from './SpiderCardDef';

export const glideTime = 0.14;

export class SpiderCardCard extends Component {
  color = SpiderCardColor.Heitao;
  num = 1;
  /**
   * Matches the back picture that cardNode puts on a new card; the setter skips equal values, so
   * the two must agree from the start.
   */
  private back = true;

  get isBack(): boolean {
    return this.back;
  }
  set isBack(back: boolean) {
    if (back === this.back) return;
    this.back = back;
    const { node, look } = this;
    look.get(Sprite)!.picture = back ? cardBack(node.width) : playingCard(suits[this.color], this.num, node.width);
    tween(node).set({ scaleX: 0.3 }).to(0.15, { scaleX: 1 }, ease.quadOut).start();
  }

  private get look(): Node {
    return this.node.children[0];
  }

  hitTest(point: Point): boolean {
    return this.node.holds(point);
  }

  /** Is seen to come from a point of the world, while it can be taken up at once where it lies. */
  glideFrom(start: Point): void {
    const { look } = this;
    // An older glide would go on pulling the picture while the new one runs.
    stopTweens(look);
    look.worldPlace = start;
    tween(look).to(glideTime, { x: 0, y: 0 }, ease.quadOut).start();
  }

  /** Flies to a point of the world, and is gone. */
  showEliminate(delay: number, goal: Point, onDone: () => void): void {
    const { node } = this;
    // The goal is turned into the parent's space, because that is where the node's own x and y
    // count.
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
export function cardNode(info: SpiderCardCardInfo, width: number): Node {
  const back = cardBack(width);
  return node('card', { size: [back.width, back.height] }, [
    component(SpiderCardCard, info),
    pictureNode('look', back),
  ]);
}
