import type { ToneName } from '../../../../art/drawing/palette';
import { confetti } from '../../../../art/figures/effects';
import { plaque } from '../../../../art/panels/panels';
import { ownSound } from '../../../../art/sound/sounds';
import {
  assign,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Picture,
  type Pieces,
  type Point,
  PolygonCollider,
  pictureNode,
} from '../../../../engine';
import { onlooker } from '../../../../kits/actors/Onlooker';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { doubleTapHand, guideHand } from '../../../../kits/screen/GuideHand';
import { framePicture, trayPicture, type View } from '../table/art';
import { boundsOf, frame, layOutTray, minus, plus, type Size, tray } from '../table/layout';
import { badgePicture } from './art';
import type { ChangingPiece } from './ChangingPiece';
import { type Change, ChangeType, posed, startPose, wrongPoses } from './JigsawPuzzleDef';

export const pieceSounds = ['xuanzhong', 'fangxia', 'shengli', ownSound('change', 'xuanzhong', 7)];

/** A piece before it is laid into the tray. */
export interface Loose {
  name: string;
  picture: Picture;
  /** Round the piece's origin. */
  outline: Point[];
  /** The centres of its cells, for a piece of a cell map. */
  cells?: Point[];
  /** Where its origin belongs. */
  goal: Point;
  change?: Change;
}

/** Two pieces, by their indexes, that are stuck together; the second lies `shift` from the first. The pair is named by the first, plus 100. */
export type Joint = readonly [first: number, second: number, shiftX: number, shiftY: number];

/** So small that it never reaches into two map cells at once. */
const cellCore = [-3.9, 3.9].flatMap((x) => [
  { x, y: x },
  { x, y: -x },
]);
const cellNodes = (cells: readonly Point[]) =>
  cells.map(({ x, y }) => node('cell', { x, y }, [component(PolygonCollider, { points: cellCore })]));

const pieceNode = ({ name, picture, outline, cells }: Loose, place: object) =>
  pictureNode(name, picture, place, cells ? cellNodes(cells) : [component(PolygonCollider, { points: outline })]);

/** What lies in the tray: its node, the room that it needs in all its poses, and where its badge sits. */
interface Item extends Size {
  piece: Node;
  change?: Change;
  badgeOn: Node;
  badgeAt: Point;
}

function single(loose: Loose): Item {
  const { outline, change, cells } = loose;
  const piece = pieceNode(loose, startPose(change));
  const corners = [outline, ...wrongPoses(change).map((pose) => posed(outline, pose))].flat();
  const { width, height } = boundsOf(
    corners.flatMap(({ x, y }) => [
      { x, y },
      { x: -x, y: -y },
    ]),
  );
  // On the rim, where it hides little of the picture.
  const reach = ({ x, y }: Point) => Math.hypot(x - 0.4 * piece.width, y - 0.4 * piece.height);
  const rim = outline.reduce((best, point) => (reach(point) < reach(best) ? point : best));
  const badge = cells
    ? { badgeOn: piece.children[0], badgeAt: { x: 0, y: 0 } }
    : { badgeOn: piece, badgeAt: { x: 0.8 * rim.x, y: 0.8 * rim.y } };
  return { piece, change, width: Math.max(width, piece.width), height: Math.max(height, piece.height), ...badge };
}

function joined(first: Loose, second: Loose, shift: Point): Item {
  const box = boundsOf([...first.outline, ...second.outline.map((point) => plus(point, shift))]);
  const places = [minus({ x: 0, y: 0 }, box), minus(shift, box)];
  const both = [first, second];
  const parts = both.map((loose, i) => pieceNode(loose, places[i]));
  const [outlines, cells] = (['outline', 'cells'] as const).map((key) =>
    both.map((loose, i) => (loose[key] ?? []).map((point) => plus(point, places[i]))),
  );
  const piece = node(
    `p${100 + Number(first.name.slice(1))}`,
    { size: [box.width, box.height] },
    first.cells
      ? [node('diison', {}, parts), cellNodes(cells.flat())]
      : [component(PolygonCollider, { points: outlines[0] }), parts],
  );
  const seam = { x: (places[0].x + places[1].x) / 2, y: (places[0].y + places[1].y) / 2 };
  const badgeOn = first.cells ? piece.children[1] : parts[1];
  // The parts need room to spring apart.
  const room = { width: box.width + (shift.x ? 60 : 0), height: box.height + (shift.y ? 60 : 0) };
  return { piece, change: { type: ChangeType.Division, taps: 1 }, ...room, badgeOn, badgeAt: minus(seam, badgeOn) };
}

function trayPieces(kind: new () => ChangingPiece, pieces: readonly Loose[], joints: readonly Joint[]): Item[] {
  const isJoined = (i: number) => joints.some(([first, second]) => first === i || second === i);
  const items = [
    ...pieces.filter((_, i) => !isJoined(i)).map(single),
    ...joints.map(([first, second, x, y]) => joined(pieces[first], pieces[second], { x, y })),
  ];
  const { scale, places } = layOutTray(items);
  const finger = new FirstFinger();
  for (const [i, { piece, change, badgeOn, badgeAt }] of items.entries()) {
    assign(piece, places[i]);
    piece.addComponent(kind, {
      finger,
      trayScale: scale,
      currChangeType: change?.type ?? ChangeType.None,
      rotationNum: change?.by ?? 90,
    });
    if (change && change.type !== ChangeType.None)
      badgeOn.add(pictureNode('badge', badgePicture(change.type), { ...badgeAt, scale: 0.75 / scale }));
  }
  return items;
}

function guideFor(items: readonly Item[], pieces: readonly Loose[]): Node {
  const changing = items.find(({ change }) => change);
  const { x, y, name } = (changing ?? items[0]).piece;
  if (changing) return doubleTapHand(x, y);
  const { goal } = pieces.find((piece) => piece.name === name)!;
  return guideHand([
    [x, y],
    [goal.x, goal.y],
  ]);
}

interface Board {
  view: View;
  felt: ToneName;
  friend: FigureData;
  kind: new () => ChangingPiece;
  pieces: readonly Loose[];
  joints?: readonly Joint[];
  /** Pieces that belong nowhere. */
  strays?: readonly Loose[];
  /** What lies under the pieces, and the outlines or map cells. */
  bed: Pieces;
  tips: Pieces;
  /** Above the pieces, and hidden with them. */
  over?: Node;
  /** The hand shows the double tap, or the drag where no piece changes. */
  guide?: boolean;
}

/** Frame, tray and the layers that the rules look for. */
export function jigsawBoard({
  view,
  felt,
  friend,
  kind,
  pieces,
  joints = [],
  strays = [],
  bed,
  tips,
  over,
  guide,
}: Board): Pieces {
  const items = trayPieces(kind, [...pieces, ...strays], joints);
  return [
    pictureNode('frame', framePicture(view)),
    pictureNode('tray', trayPicture(felt), { y: tray.y }),
    node('gameNode', { zIndex: 1 }, [
      bed,
      node('tipNode', {}, tips),
      node('putNode'),
      node(
        'moveNode',
        {},
        items.map(({ piece }) => piece),
      ),
      over,
    ]),
    onlooker(friend, { x: -296, y: -frame.height / 2 - 26, scale: 1.05, zIndex: 2 }),
    node(
      'answer',
      { active: false, zIndex: 1 },
      pieces.map(({ picture, goal }) => pictureNode('piece', picture, goal)),
    ),
    node('caidaiNode', { active: false, zIndex: 3, scale: 1.5, y: -150 }, [component(Figure, { data: confetti })]),
    guide && guideFor(items, pieces),
  ];
}

/** Clocks hang on the frame's upper edge. */
export const clockPlace = { y: frame.height / 2 + 2 };

export const timeLabel = (): Pieces => [
  pictureNode('timePlaque', plaque(236, 60, 30, 6), clockPlace),
  node('timeLabel', clockPlace, [label('', 36)]),
];
