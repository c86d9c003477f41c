import { component, Figure, type FigureData, type Node, type NodeProps, node } from '../../../../engine';

/** A figure that stands with its feet on the node's place. */
export const figureNode = (data: FigureData, place: NodeProps = {}, auto = 'daiji'): Node =>
  node('figure', { size: [100, 140], anchor: [0.5, 0], ...place }, [component(Figure, { data, auto })]);
