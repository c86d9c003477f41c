/*
 * Plays whole touches on two pieces of a board scaled by 2, so places in the world are twice those
 * on the board. A small subclass writes down whether a touch ended as a drop or a tap. Both pieces
 * share one `FirstFinger`, made anew for each test along with the stage.
 */
import { beforeEach, expect, test } from 'vitest';
import { component, node, stage } from '../../engine';
import { DragToPlace } from './DragToPlace';
import { FirstFinger } from './FirstFinger';

class Piece extends DragToPlace {
  heard: string[] = [];
  protected onDrop(): void {
    this.heard.push('drop');
  }
  protected override onTap(): void {
    this.heard.push('tap');
  }
}

let a: Piece;
let b: Piece;
const placeOf = (piece: Piece) => [piece.node.x, piece.node.y].map(Math.round);

beforeEach(() => {
  stage.reset();
  const finger = new FirstFinger();
  const pieces = [100, 200].map((x) => node('piece', { x, y: 100, size: [60, 60] }, [component(Piece, { finger })]));
  stage.root.add(node('board', { scale: 2 }, pieces));
  [a, b] = stage.root.all(Piece);
});

// World x 320 is 160 on the board. `anchor` goes there; `grip` stays 10 short, having been taken
// 10 right of the origin; `steps` adds only the last 80, halved to 40, since the move that starts
// the drag leaves the piece alone.
test.each([
  { follows: 'anchor', place: [160, 100] },
  { follows: 'grip', place: [150, 100] },
  { follows: 'steps', place: [140, 100] },
] as const)('on a scaled board a piece follows by its $follows', ({ follows, place }) => {
  a.follows = follows;
  const finger = stage.finger().down(220, 200).move(240, 200);
  stage.step();
  expect([...placeOf(a), a.node.zIndex]).toEqual([100, 100, 999]);
  finger.move(320, 200).up();
  stage.step();
  expect([...placeOf(a), a.node.zIndex, ...a.heard]).toEqual([...place, 0, 'drop']);
});

test('a piece that grows in the hand keeps the point by which it was taken', () => {
  a.follows = 'grip';
  const finger = stage.finger().down(220, 200).move(240, 200);
  stage.step();
  // The grip (10, 0) now lies 15 from the origin on the board, so the piece has to stop at 145 for
  // it to stay under the finger.
  a.node.scale = 1.5;
  finger.move(320, 200).up();
  stage.step();
  expect(a.node.toWorld({ x: 10, y: 0 })).toEqual({ x: 320, y: 200 });
});

test('a second finger moves neither the held piece nor another', () => {
  const first = stage.finger().down(200, 200);
  stage.finger(1).down(400, 200).move(400, 300).move(400, 400).up();
  stage.finger(2).down(200, 200).move(200, 300).move(200, 400).up();
  // Exactly 10 from its start is not yet farther than the threshold, so this still ends as a tap.
  first.move(210, 200).up();
  stage.step();
  expect([placeOf(a), placeOf(b), a.heard, b.heard]).toEqual([[100, 100], [200, 100], ['tap'], []]);
});

test('a piece that is tapped on its way home gets there', () => {
  b.settleAt(a.node.worldPlace, 0.3);
  stage.run(0.15);
  const { x, y } = b.node.worldPlace;
  // Half-way through the glide; only the start of a drag stops it, not the touch itself.
  stage.finger().down(x, y).up();
  stage.run(0.3);
  expect([placeOf(b), b.heard]).toEqual([[100, 100], ['tap']]);
});

test('a piece that is locked in mid-drag stays and is not dropped', () => {
  const finger = stage.finger().down(200, 200).move(240, 200);
  stage.step();
  finger.move(300, 200);
  stage.step();
  // The move to 300 has already brought the piece to 150. From here moves are ignored, and the
  // release only lets go.
  a.canDrag = false;
  finger.move(500, 500).up();
  stage.step();
  expect([placeOf(a), a.heard, a.isHeld]).toEqual([[150, 100], [], false]);
});
