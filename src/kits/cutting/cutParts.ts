import { tone, white } from '../../art/drawing/palette';
import { disc, drawing, rect } from '../../art/drawing/shapes';
import { component, Layout, type Node, type NodeProps, node, pictureNode, prefab } from '../../engine';
import { IncisionLine } from './IncisionLine';

const dash = drawing('cut dash', [0, 0, 20, 9], () => rect(0, 0, 20, 9, 4.5, white));
const tip = drawing('cut tip', [-16, -16, 32, 32], () => disc(0, 0, 16, white) + disc(0, 0, 10, tone.sun.base));
const linePrefab = prefab('dash', () => pictureNode('dash', dash));

/** What a cutting component needs below its node: the area in which cuts begin, and the dashed line. */
export const cutParts = (area: NodeProps, marker: Node = pictureNode('point_1', tip), line = IncisionLine): Node[] => [
  node('TouchNode', area),
  node('IncisionLine', { active: false }, [
    component(line, { linePrefab }),
    node('list', { anchor: [0, 0.5] }, [component(Layout, { spacingX: 10 })]),
    marker,
  ]),
];
