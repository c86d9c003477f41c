/*
 * Builds the nodes of one board from plain data: a pile of shapes and, if given, figures caught
 * beneath it. The objects are made first, because a figure is handed the `OCObj` components of
 * those that lie on it. The objects share one `OneTake`, and come after the figures among the
 * board's children.
 */
import { glyph } from '../../../../art/drawing/glyphs';
import {
  component,
  Figure,
  type FigureData,
  type Node,
  node,
  type Pieces,
  PolygonCollider,
  pictureNode,
} from '../../../../engine';
import { OneTake } from '../../../../kits/input/OneTap';
import { fitTable, tableSize } from '../../../../kits/pens/desk';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { piledPicture } from './art';
import { OCObj } from './OCObj';
import { OCObjRoot } from './OCObjRoot';
import { OCPlayer } from './OCPlayer';
import { outlineOf, type Piled, type Trapped, trappedScale } from './shapes';

export interface Pile {
  /** The lowest first. */
  pile: Piled[];
  trapped?: Trapped[];
  guide?: boolean;
}

function objectNode(piece: Piled, index: number, takes: OneTake): Node {
  const { x, y, angle } = piece;
  // An object leaves towards the side it lies on: from (-120, 40) it goes to (-950, 340). One at x
  // = 0 goes right.
  const leavePos = { x: x < 0 ? -950 : 950, y: y + 300 };
  // The `error` mark is turned by `-angle`, which cancels the object's own turn and keeps it
  // upright.
  return node(`object${index}`, { x, y, angle }, [
    component(OCObj, { takes, leavePos, leaveUpHeight: 30, leaveUpTime: 0.14, leaveTime: 0.3 }),
    pictureNode('picture', piledPicture(piece), {}, [component(PolygonCollider, { points: outlineOf(piece) })]),
    pictureNode('error', glyph('wrong', 72), { angle: -angle, active: false }),
  ]);
}

export function pileBoard({ pile, trapped = [], guide }: Pile, cast: readonly FigureData[]): Pieces {
  const takes = new OneTake();
  const objects = pile.map((piece, index) => objectNode(piece, index, takes));
  const top = pile.at(-1)!;
  // `under` holds indexes into `pile`, so reordering the pile means renumbering them. The cast
  // repeats when it is shorter than `trapped`.
  const players = trapped.map(({ x, y, under }, i) =>
    node('player', { x, y, scale: trappedScale }, [
      component(OCPlayer, {
        bindObjs: under.map((index) => objects[index].get(OCObj)),
        moveDir: { x: x < 0 ? -700 : 700, y },
      }),
      component(Figure, { data: cast[i % cast.length] }),
    ]),
  );
  return [
    node('board', { size: tableSize }, [
      fitTable(),
      players,
      node('objects', {}, [component(OCObjRoot), objects]),
      guide && guideHand([[top.x, top.y]]),
    ]),
  ];
}
