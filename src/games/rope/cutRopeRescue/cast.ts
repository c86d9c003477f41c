/*
 * Composes the look of an animal from its place and role. `animalLook` returns a mark, the figure
 * and the knot in that order, back to front, for the caller to attach.
 */
import {
  bear,
  type CastFigure,
  duck,
  ghost,
  hamster,
  lion,
  monkey,
  ogre,
  panda,
  pig,
  rabbit,
  shark,
  sheep,
  tiger,
  wolf,
} from '../../../art/figures/cast';
import { component, Figure, type FigureData, type Node, node, pictureNode } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { danger, knot, spell } from './art';
import { middleOf, type PlaceName, type Role, stature } from './things';

/**
 * Prey takes the second figure of its place; other roles take the first, except the ghost, which
 * looks the same everywhere.
 */
const pairs: Record<PlaceName, readonly [attacker: CastFigure, prey: CastFigure]> = {
  forest: [wolf, rabbit],
  autumn: [bear, hamster],
  snow: [wolf, panda],
  blossom: [tiger, pig],
  jungle: [lion, monkey],
  night: [ogre, sheep],
  sea: [shark, duck],
  camp: [wolf, sheep],
};

/** Who hangs in the air stands on no shadow. */
const aloft = (figure: FigureData): FigureData => ({
  ...figure,
  parts: figure.parts.filter(({ name }) => name !== 'shadow'),
});

/** An animal around its middle: what marks it, its figure, and the rope that it is bound with. */
export function animalLook(place: PlaceName, role: Role, knotName = 'knot'): Node[] {
  const figure = role === 'ghost' ? ghost : pairs[place][role === 'prey' ? 1 : 0];
  // Figures lower than 120 are shown whole, enlarged more and without the knot.
  const isWhole = figure.height < 120;
  const scale = isWhole ? 1.42 : 1.14;
  const middle = middleOf(role);
  // Figures are placed by their feet. One of height 100 is drawn 142 high, so its feet go 71 below
  // the middle; a tall one is set by the common `stature` instead.
  const y = middle - (isWhole ? figure.height * scale : stature.height) / 2;
  // Prey still gets an empty `mark`, and the knot is switched off instead of left out, so the same
  // three nodes exist for every role.
  return [
    role === 'prey'
      ? node('mark')
      : pictureNode('mark', role === 'bewitched' ? spell : danger, {
          y: middle + (isWhole ? 0 : 30),
          scale: isWhole ? 1.15 : 1.08,
        }),
    node('spineNode', { y, scale }, [component(Figure, { data: aloft(figure) }), component(Actor)]),
    pictureNode(knotName, knot, { y: -36, scale: 1.08, active: !isWhole }),
  ];
}
