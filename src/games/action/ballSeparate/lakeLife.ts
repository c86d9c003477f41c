import { blowfish } from '../../../art/figures/cast/blowfish';
import { tropicalFish } from '../../../art/figures/cast/tropicalFish';
import { Component, component, Figure, type FigureData, node, pictureNode, stage, tween } from '../../../engine';
import { ScreenLayout } from '../../../kits/screen/playArea';
import { lakeBed } from './art';
import { waterLine } from './things';

/** Swims to the other side of the lake and back. */
class Swimmer extends Component {
  seconds = 8;

  override start(): void {
    const { node, seconds } = this;
    const { x } = node;
    const way = Math.sign(x);
    tween(node).set({ scaleX: -way }).to(seconds, { x: -x }).set({ scaleX: way }).to(seconds, { x }).forever().start();
  }
}

/** Lies on the screen's lower edge, but sinks out of a short screen before it would reach the boats. */
class Deep extends ScreenLayout {
  fit(): void {
    this.node.y = Math.min(-stage.height / 2, waterLine - 290);
  }
}

const swimmer = (data: FigureData, x: number, y: number, seconds: number) =>
  node('swimmer', { x, y }, [
    component(Swimmer, { seconds }),
    node('look', { scale: 0.75 }, [component(Figure, { data, auto: 'daiji' })]),
  ]);

export const lakeLife = () =>
  node('lakeLife', {}, [
    component(Deep),
    pictureNode('bed', lakeBed(), { anchor: [0.5, 0] }),
    swimmer(tropicalFish, -250, 170, 9),
    swimmer(blowfish, 220, 120, 13),
  ]);
