/*
 * Builds the scene of a level from its data and translates solution words into drags. Grid cells
 * become hubs, and the places from `layOut` become petals, all under one tilted `blocks` node that
 * carries the board's logic. Beds, gardeners and the guiding hand lie outside that node, so they
 * get places that are already tilted. `circleWords` works on a level that has been built, because
 * it reads the hubs' current angles.
 */
import { cat } from '../../../art/figures/cast/cat';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { asBoard } from '../../../art/scenery/behind';
import { landscape } from '../../../art/scenery/beyond';
import { component, Figure, type Node, node, type Point, pictureNode } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import * as art from './art';
import { CirclePuzzleGameLogic } from './CirclePuzzleGameLogic';
import { CPBlock } from './CPBlock';
import { CPBlockMgr } from './CPBlockMgr';
import { CPBlockType } from './CPDef';
import { CPTouch } from './CPTouch';
import { Gardener } from './Gardener';
import { type CircleLevel, discOutline, layOut, petalOutline, pitch, radius, readTurn, turned } from './model';

/**
 * Indexed by colour, so it needs an entry for each of `colourNames`.
 */
const gardeners = [pig, panda, cat, frog, rabbit, fox];

/** A finger's way round a hub, beginning on one of its corners. */
const arcWay = (hub: Node, quarters: number): Point[] =>
  Array.from({ length: 9 }, (_, i) => {
    // The way starts about 120 from the middle, well clear of the zone where `CPTouch` is slow to
    // see a stroke. Nine points make eight equal steps: for −1 quarter each is −11.25 degrees.
    const { x, y } = turned({ x: 85, y: 85 }, hub.angle + (90 * quarters * i) / 8);
    return { x: hub.x + x, y: hub.y + y };
  });
const spot = ({ x, y }: Point): Spot => [x, y];

export function circleLevel({ cells, tilt, colours, petals, solution, teaches }: CircleLevel, number: number): Node {
  const centres = cells.map(([x, y]) => turned({ x: x * pitch, y: y * pitch }, tilt));
  // The extent of the tilted centres, from which the board's middle and size follow.
  const [[left, right], [low, high]] = (['x', 'y'] as const).map((k) =>
    [Math.min, Math.max].map((end) => end(...centres.map((centre) => centre[k]))),
  );
  // Grid cell to board place, with the middle of the extent at the origin.
  const placeOf = (x: number, y: number) => {
    const point = turned({ x: x * pitch, y: y * pitch }, tilt);
    return { x: point.x - (left + right) / 2, y: point.y - (low + high) / 2 };
  };
  // Turned back by the tilt, because the parent `blocks` adds it again; the hub ends up at
  // `placeOf` of its cell.
  const hubs = cells.map((cell, i) =>
    node('hub', turned(placeOf(...cell), -tilt), [
      component(CPBlock, { blockType: CPBlockType.中心, blockId: colours[i], radius, outline: discOutline }),
      pictureNode('look', art.hub(colours[i])),
      pictureNode('rim', art.rim(), { active: false }),
    ]),
  );
  // `petals` must be in the order of `layOut`; a gap of −1 yields no node at all.
  const edges = layOut(cells).places.map(
    ({ x, y, angle }, i) =>
      petals[i] >= 0 &&
      node('petal', { ...turned(placeOf(x, y), -tilt), angle }, [
        component(CPBlock, { blockId: petals[i], outline: petalOutline }),
        pictureNode('look', art.petal(petals[i])),
      ]),
  );
  // Hubs snap to quarters of their own angle, so the tilt is their parent's.
  const blocks = node('blocks', { angle: tilt }, [hubs, edges]);
  const middles = cells.map((cell) => placeOf(...cell));
  const board = blocks.addComponent(CPBlockMgr);
  const [first, quarters] = readTurn(solution[0]);
  // Half of it, 220, is the radius of a bed with its wooden edge, so the outermost beds just fit.
  const margin = 2 * radius + 40;
  return node('circlePuzzle', {}, [
    component(CirclePuzzleGameLogic, { winDelay: 0.8 }),
    backdrop(landscape(number % 3 ? 'meadow' : 'park', number % 5)),
    node('board', { size: [right - left + margin, high - low + margin] }, [
      fitBoard({ largest: 1.45 }),
      component(CPTouch),
      [...art.bedLayers, ...(petals.includes(-1) ? [art.soil] : [])].flatMap((layer) =>
        middles.map(({ x, y }) => pictureNode('bed', asBoard(layer), { x, y })),
      ),
      blocks,
      middles.map(({ x, y }, i) =>
        node('gardener', { x, y: y - 56, scale: 0.8 }, [
          component(Figure, { data: gardeners[colours[i]] }),
          component(Gardener, { board, hub: hubs[i].get(CPBlock) }),
        ]),
      ),
      teaches && guideHand(arcWay(hubs[first], quarters).map((point) => spot(turned(point, tilt)))),
    ]),
  ]);
}

/**
 * Hubs live in the tilted space of `blocks`, so each point goes through the world into the level's
 * space.
 */
export function circleWords(word: string, level = LevelRoot.inst.levelNode!): Solution {
  const [index, quarters] = readTurn(word);
  const { node: board, blockRoots } = level.first(CPBlockMgr)!;
  return [{ drag: arcWay(blockRoots[index].node, quarters).map((point) => spot(level.toLocal(board.toWorld(point)))) }];
}
