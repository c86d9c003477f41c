/*
 * Builds the node tree of a level from a `Constellation`, and turns written moves and the winning
 * trail into strokes over its stars. The edges are used twice: as JSON for the game logic and as
 * dashed guides on the board, whose number the logic takes as its goal. The logic finds its nodes
 * by name and by child order, so names and nesting here cannot be changed alone.
 */
import { rabbit } from '../../../art/figures/cast/rabbit';
import { stars as sparks } from '../../../art/figures/effects';
import { assign, component, ease, Figure, type Node, node, pictureNode, prefab, tween } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Link } from '../../../kits/graphs/links';
import { dragThrough, runningStage } from '../../../kits/replay/onStage';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { asWay } from '../../../kits/tips/tipPicture';
import { strokeTip } from '../common/oneStroke/strokeTip';
import * as art from './art';
import { OneStrokeFinishGameLogic, stretch } from './OneStrokeFinishGameLogic';

export interface Constellation {
  shape: art.Shape;
  night: keyof typeof art.nights;
  /**
   * Positions with y up; facets, edges and trail refer to stars by their index in this list.
   */
  stars: readonly Spot[];
  facets: readonly art.Facet[];
  edges: readonly Link[];
  /** The stars in an order that wins. */
  trail: readonly number[];
  teaches?: boolean;
}

/**
 * The logic reads the name as the star's index, `children[0]` as the highlight and
 * `children[1].children[0]` as the sparks.
 */
const starNode = ([x, y]: Spot, index: number) =>
  pictureNode(String(index), art.sleepingStar(), { x, y }, [
    pictureNode('highlight', art.litStar(), { active: false }),
    node('holder', {}, [node('sparks', { active: false }, [component(Figure, { data: sparks })])]),
  ]);

function guideNode([x, y]: Spot, [toX, toY]: Spot): Node {
  // The picture has a whole number as its length; `stretch` then sets the exact width and the
  // angle.
  const picture = art.guide(Math.round(Math.hypot(toX - x, toY - y)));
  return stretch(pictureNode('guide', picture, { x, y, anchor: [0, 0.5] }), { x: toX, y: toY });
}

export function oneStrokeFinishLevel({ shape, night, stars, facets, edges, trail, teaches }: Constellation): Node {
  // Hidden until the first edge is traced, though its pulse of 0.9 seconds runs from the
  // beginning.
  const ring = pictureNode('ring', art.ring(), { active: false });
  tween(ring).to(0.45, { scale: 1.15 }, ease.smooth).to(0.45, { scale: 1 }, ease.smooth).forever().start();
  // Beams begin with width 0 and are anchored at their left middle, as `stretch` needs. On the
  // board the guides come first, then the beams, the ring and the stars. `GameNode` is far larger
  // than the board, which leaves room for touches beyond the picture.
  return node('oneStrokeFinish', {}, [
    component(OneStrokeFinishGameLogic, {
      winDelay: 1.2,
      loseDelay: 0.9,
      config: JSON.stringify(edges),
      linePrefab: prefab('line', () => assign(pictureNode('line', art.beam(), { anchor: [0, 0.5] }), { width: 0 })),
    }),
    backdrop(art.nights[night]),
    node('lookout', {}, [
      atEdge('bottom', 60),
      pictureNode('telescope', art.telescopePicture(), { x: 100, anchor: [0.5, 0.05] }),
      onlooker(rabbit, { x: -50, scale: 1.4 }),
    ]),
    node('board', { size: [702, 990] }, [
      fitBoard({ below: 290 }),
      pictureNode('shape', art.constellation(shape, stars, facets), { opacity: 40 }),
      node('xuxian', {}, [edges.map(([a, b]) => guideNode(stars[a], stars[b]))]),
      node('lineNode'),
      ring,
      node('GameNode', { size: [1600, 2400] }, [stars.map(starNode)]),
      !!teaches && guideHand(trail.map((i) => stars[i])),
    ]),
  ]);
}

/** "3 0 1" is one stroke over those stars. */
export function words(move: string): Solution {
  // Needs a running level, because the positions are taken from its live star nodes.
  const layer = runningStage(OneStrokeFinishGameLogic)!.part('GameNode');
  const way = move.split(' ').map((name) => layer.child(name)!);
  return [
    dragThrough(
      layer,
      way.map(({ x, y }) => [x, y]),
    ),
  ];
}

/**
 * Shows the stored trail as one stroke over the board.
 */
export const tips = (level: Node, { stars, trail }: Constellation): Node =>
  asWay(
    strokeTip(
      level,
      level.child('board')!,
      trail.map((star) => stars[star]),
    ),
  );
