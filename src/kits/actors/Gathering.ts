import { Component, component, ease, Figure, type FigureData, type Node, node, type Point, tween } from '../../engine';

const leapTime = 0.45;

/** Where those who were caught or freed come together and rejoice. It is only for the eye. */
export class Gathering extends Component {
  /** Taken in this order. */
  spots: readonly Point[] = [];
  figureScale = 1;

  /** The newcomer leaps in from a point of the world, or pops up on its spot. Answers its figure, if there was room. */
  admit(data: FigureData, from?: Point): Node | undefined {
    const count = this.node.children.length;
    const spot = this.spots[count];
    if (!spot) return undefined;
    const figure = node('figure', { scaleX: count % 2 ? -1 : 1 }, [component(Figure, { data, auto: 'shengli' })]);
    const guest = node('guest', { ...spot, scale: from ? this.figureScale : 0, zIndex: -Math.round(spot.y) }, [figure]);
    this.node.add(guest);
    if (from) guest.worldPlace = from;
    tween(guest)
      .to(leapTime, { ...spot, scale: this.figureScale })
      .start();
    tween(figure)
      .to(leapTime / 2, { y: 110 }, ease.quadOut)
      .to(leapTime / 2, { y: 0 }, ease.quadIn)
      .start();
    return figure;
  }
}
