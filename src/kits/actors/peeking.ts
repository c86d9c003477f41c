import { type Component, component, Figure, type FigureData, type Node, node } from '../../engine';
import { atEdge } from '../screen/playArea';

/** How far the head reaches into the screen: a little more than the keys do. */
const shown = 186;

/** A large figure that looks in over the lower edge, where a whole one would have to be tiny. */
export const peeking = (name: string, data: FigureData, role: Component, { x = 0, height = 280 } = {}): Node =>
  node(name, { x, scale: height / data.height }, [
    atEdge('bottom', shown - height),
    role,
    component(Figure, { data, auto: 'daiji' }),
  ]);
