/*
 * Builds the scene of one level from its rows of marks: a board of cushions, a crate with the
 * residents waiting, an inactive picture of the answer and, if asked for, a guiding hand. Board
 * and stack are separate components that meet through events, so this function has to give them
 * matching cell counts, sizes and node names. Both are built by hand once their nodes are in
 * place, and the board's holes are hidden afterwards.
 */
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, rect } from '../../../art/drawing/shapes';
import { cat } from '../../../art/figures/cast/cat';
import { girl } from '../../../art/figures/cast/girl';
import { scuffle } from '../../../art/figures/effects';
import { shapedPanel } from '../../../art/things/boards';
import { crate } from '../../../art/things/wood';
import { component, Figure, label, type Node, node, PolygonCollider, pictureNode, prefab } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { onlooker } from '../../../kits/actors/Onlooker';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';
import { clickInput } from '../../../kits/input/clickInput';
import { guideHand } from '../../../kits/screen/GuideHand';
import { TapWish } from '../../../kits/screen/TapWish';
import { cellsIn } from '../common/grid/shapes';
import { outdoorLevel } from '../common/table/Table';
import { NeighbourBox } from './NeighbourBox';
import { NeighbourBoxItem } from './NeighbourBoxItem';
import { NeighbourDragCtrl } from './NeighbourDragCtrl';
import { NeighbourGameLogic } from './NeighbourGameLogic';
import { NeighbourPlayer } from './NeighbourPlayer';
import { NeighbourRoot } from './NeighbourRoot';
import { boardY, layoutOf, type PlanningLevel, seatsOf } from './things';

const stackY = -350;
/**
 * The level number modulo 5 picks the cloth: level 1 is sky and level 5 is teal again.
 */
const cloths: readonly ToneName[] = ['teal', 'sky', 'grape', 'pink', 'navy'];

/**
 * The measures follow the size, so that one drawing fits any pitch: at 180 the sides are 164 long
 * and the corners rounded by 50.4. Colour and size are both part of the drawing's name, which
 * keeps the variants apart.
 */
const cushion = (name: ToneName, size: number) =>
  drawing(`reasonablePlanning cushion ${name} ${size}`, [0, 0, size, size], () => {
    const { hi, base, lip } = tone[name];
    const side = size - 16;
    const seam = `stroke="${white}" stroke-width="3" stroke-dasharray="8 7" ${faded(0.7)}`;
    return (
      rect(8, 12, side, side - 2, 0.28 * size, lip) +
      rect(8, 6, side, side - 4, 0.28 * size, base) +
      rect(18, 15, side - 20, side - 24, 0.2 * size, hi) +
      rect(24, 21, side - 32, side - 36, 0.16 * size, 'none', seam) +
      disc(size / 2, size / 2 - 4, 6, base)
    );
  });

export function reasonablePlanningLevel({ rows, guide }: PlanningLevel, number: number): Node {
  // The pitch shrinks as the grid grows: 3 cells a side would allow 220 but are capped at 180,
  // while 6 a side give 110.
  const { lines, columns, cellWidth: pitch, size } = layoutOf(rows);
  const [width, height] = size;
  // The length of this list sets how many residents need a seat. Their places are used for the
  // answer and the guiding hand, not for judging: any peaceful seating of that many wins.
  const seats = seatsOf(rows);
  // A new node is made at each call, since residents and answer both need figures of their own.
  // The anchor is at the feet: at a pitch of 180 the cat is scaled by 1.2 and stands 61.2 below
  // the middle of its cell.
  const figure = () =>
    node('figure', { y: -0.34 * pitch, size: [100, 140], anchor: [0.5, 0], scale: pitch / 150 }, [
      component(Figure, { data: cat }),
    ]);
  const box = component(NeighbourBox, {
    line: lines,
    row: columns,
    boxPrefab: prefab('cell', () =>
      pictureNode('cell', cushion(cloths[number % cloths.length], pitch), {}, [component(NeighbourBoxItem)]),
    ),
  });
  // The touch area is the full rectangle of the grid, holes included; a tap on a hole reaches the
  // box and is refused there.
  const board = node('board', { y: boardY }, [
    box,
    component(PolygonCollider, { points: rectCorners({ x: -width / 2, y: -height / 2, width, height }) }),
    component(ClickCtrl, { clickEvents: [(touch) => box.onClick(touch)] }),
  ]);
  box.build();
  // Holes are hidden, not left out, because cell indexes must run on without gaps for neighboursOf
  // to find the cells above and below by arithmetic.
  for (const [i, mark] of [...rows.join('')].entries()) box.getChildCtrlByIndex(i).isVisible = mark !== '.';
  const stack = component(NeighbourRoot, {
    totoalCount: seats.length,
    addItemPrefab: prefab('resident', () => {
      const player = component(NeighbourPlayer);
      // Read anew at each call, so the wish follows the resident as it sits down or is sent back.
      const isWaiting = () => player.tagIndex === undefined;
      return node('resident', { size: [pitch, pitch] }, [
        figure(),
        player,
        component(NeighbourDragCtrl),
        component(TapWish, { isOpen: isWaiting }),
      ]);
    }),
    attackPrefab: prefab('fight', () =>
      node('fight', { scale: pitch / 110 }, [component(Figure, { data: scuffle, auto: 'animation' })]),
    ),
  });
  // NeighbourRoot looks up NumRoot and ItemRoot by these names and writes its counter into the
  // first label under NumRoot.
  const root = node('stack', {}, [
    stack,
    node('NumRoot', { y: stackY }, [
      node('ItemRoot'),
      pictureNode('crate', crate(200, 100), { y: -0.2 * pitch, anchor: [0.5, 1] }),
      node('count', { x: 190, y: -60 }, [label(`x${seats.length}`, 80, { color: white, cut: tone.cocoa.deep })]),
    ]),
  ]);
  // Must come after the nodes above are joined, because the residents are added to the ItemRoot
  // found below the stack's node.
  stack.build();
  return outdoorLevel(
    'reasonablePlanning',
    number,
    [
      pictureNode('rug', shapedPanel(cellsIn(rows), pitch, 'wood'), { y: boardY }),
      board,
      onlooker(girl, { x: -230, y: stackY - 126, scale: 1.3 }),
      root,
      node(
        'answer',
        { active: false },
        seats.map((seat) => node('resident', seat, [figure()])),
      ),
      guide &&
        guideHand(
          [
            [0, stackY],
            [seats[0].x, seats[0].y],
          ],
          false,
          // A tap on a seat calls somebody there.
          () => board.all(NeighbourBoxItem).some(({ haveTag }) => haveTag),
        ),
      clickInput(),
      component(NeighbourGameLogic),
    ],
    // As large as the smallest play area: it is never scaled, so residents keep pace with the finger.
    [702, 1004],
  );
}
