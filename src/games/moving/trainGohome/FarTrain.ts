/*
 * Moves a small train leftwards across the background in an endless loop that has no part in the
 * play.
 */
import { Component, component, type Node, pictureNode, tween } from '../../../engine';
import { farTrainPicture, viaductY } from './scenery';

const reach = 460;
const first = 190;
/** In a second. */
const speed = 38;

/** Crosses the viaduct at the horizon now and then. */
class FarTrain extends Component {
  override start(): void {
    // 650 units take 17.1 s, and after 3 s the last 270 take 7.1 s. The loop must end at `first`,
    // where it began, or the train would jump.
    tween(this.node)
      .to((first + reach) / speed, { x: -reach })
      .delay(3)
      .set({ x: reach })
      .to((reach - first) / speed, { x: first })
      .forever()
      .start();
  }
}

export const farTrain = (): Node =>
  pictureNode('farTrain', farTrainPicture(), { x: first, y: viaductY }, [component(FarTrain)]);
