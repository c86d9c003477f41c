/*
 * Checks how far beside a thin piece a finger may land and still take it. Each row enters a level,
 * and its `begin` picks a piece and says where its box is and how to tell that it was taken. The
 * test then touches a little outside the given reach and a little inside it.
 */
import { expect, test } from 'vitest';
import { App } from '../src/core/app/App';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { type Node, type Point, type Rect, stage } from '../src/engine';
import { PackingEliminationGameLogic } from '../src/games/elimination/packingElimination/PackingEliminationGameLogic';
import { PPQItemLogic } from '../src/games/elimination/paPaQuan/PPQItemLogic';
import { FindFaultGameLogic } from '../src/games/find/common/faults/FindFaultGameLogic';
import { type DropQuery, IWEventDef } from '../src/kits/cutting/IWEventDef';
import { TexturePlusOld } from '../src/kits/cutting/TexturePlusOld';
import { enterStage, silence } from '../tools/proof/game';

/** The box of a piece in the world, and whether the last touch has reached it. */
interface Piece {
  box: Rect;
  isTaken: () => boolean;
}

const { FindFault, PackingElimination, PaPaQuan, IncisionWell } = GameTypeDef;

/**
 * The x of this moment is what later counts as unmoved, so the piece must be at rest when this is
 * called.
 */
const movable = (node: Node, box = node.worldBox()): Piece => {
  const { x } = node;
  return { box, isTaken: () => node.x !== x };
};

test.each<[kind: GameTypeDef, level: number, reach: number, begin: (root: Node) => Piece]>([
  [
    FindFault,
    100,
    20,
    (root) => {
      const rules = root.first(FindFaultGameLogic)!;
      return { box: rules.gridNode.children[0].worldBox(), isTaken: () => rules.currRightNum > 0 };
    },
  ],
  [PackingElimination, 1, 24, (root) => movable(root.first(PackingEliminationGameLogic)!.tray.dragBoxes[0]!.node)],
  [
    PaPaQuan,
    1,
    24,
    (root) => {
      const band = root.all(PPQItemLogic).at(-1)!;
      return { box: band.node.worldBox(), isTaken: () => band.isStartRoll };
    },
  ],
  [
    IncisionWell,
    1,
    30,
    (root) => {
      const piece = root.first(TexturePlusOld)!;
      const { _onlyId: id, curPrice: price, node } = piece;
      const [place] = root.find('AdsorbRoot')!.children;
      const callback = (at: Point) => void (node.worldPlace = at);
      const drop: DropQuery = { id, price, worldPos: place.worldPlace, callback };
      // The callback puts the piece on the place; its box and x are read only after that.
      App.inst.dispatchEventWith(IWEventDef.CheckAdsorb, drop);
      return movable(node, piece.worldBox());
    },
  ],
])('what a fingertip beside it means in kind %i', async (kind, level, reach, begin) => {
  silence();
  const { played } = await enterStage({ kind, level }, 0);
  stage.run(2);
  const { box, isTaken } = begin(played);
  const touchAbove = (away: number) => {
    const finger = stage.finger().down(box.x + box.width / 2, box.y + box.height + away);
    stage.step();
    finger.move(box.x + box.width / 2 + 30, box.y + box.height + away);
    stage.step();
    // Asked while the finger is still down; after `up` the board gets half a second to settle
    // before the next touch.
    const result = isTaken();
    finger.up();
    stage.run(0.5);
    return result;
  };
  // The miss comes first, as a piece that was taken may no longer be where `box` was measured.
  // With a reach of 24 the finger lands 27 and then 21 above the top edge.
  expect([touchAbove(reach + 3), touchAbove(reach - 3)]).toEqual([false, true]);
});
