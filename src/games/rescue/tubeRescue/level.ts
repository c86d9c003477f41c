/*
 * Builds the playable level from its record, for the game as well as for the trials in maker.ts
 * and the tests. `tubeRescueLevel` turns the signs of the wall and the pipes into nodes, and hands
 * the objects that several components share to each of them. `tubeWords` tells a replay where the
 * start key is. `tubeTip` rearranges a copy of the finished tree into the solved wall, so it
 * depends on the names and the order of the nodes made here.
 */
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { key } from '../../../art/panels/keys';
import { asBoard } from '../../../art/scenery/behind';
import { world } from '../../../art/scenery/worlds';
import { DataUtil } from '../../../core/services/DataUtil';
import { assign, Button, component, Figure, label, type Node, node, pictureNode, sprite, stage } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { gestureHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { doubleTapMark } from '../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../kits/tips/tipPicture';
import { MetaBallsRenderer } from '../../../kits/water/MetaBallsRenderer';
import { barsAlong, pointOf, solid } from '../common/water/solid';
import { thirstyLand } from '../common/water/thirstyLand';
import { groundY, tub } from '../common/water/tub';
import { stream } from '../common/water/WaterCtrl';
import * as art from './art';
import { openings } from './flow';
import { TRGridItemLogic } from './TRGridItemLogic';
import { TRWaterCtrl } from './TRWaterCtrl';
import { TRWaterSensor } from './TRWaterSensor';
import {
  cellSize,
  cellSpot,
  gridTop,
  homeOf,
  inTray,
  noCell,
  type Pipe,
  side,
  TubeItemRotaType,
  TubeItemType,
  type TubeLevel,
  trayY,
} from './TubeDef';
import { TubeItemLogic } from './TubeItemLogic';
import { TubeRescueGameLogic } from './TubeRescueGameLogic';
import { thirstyTurtle } from './thirstyTurtle';

/**
 * The clock beside the start key. maker.ts measures its routes against it too, so levels made for
 * one value may not suit another.
 */
export const pourSeconds = 5;
const size = [cellSize, cellSize] as const;
/**
 * Shared by the key and `tubeWords`, so that a replayed "start" hits the key. On a stage 1600 high
 * the tap is at y = 80 - 800 = -720.
 */
const startKey = { x: 104, aboveEdge: 80 };
/** By `TubeItemRotaType`. */
const pipeTones: readonly ToneName[] = ['leaf', 'grape', 'orange'];
/** The corner round which each bend runs. */
// biome-ignore format: a row of points
const pivots: Spot[] = [[1, 0], [1, 1], [0, 1], [0, 0]];
// biome-ignore format: a row of points
const stoneOutline: Spot[] = [[-52, -52], [52, -52], [52, 52], [-52, 52]];

/**
 * The water starts empty, at range 0. For a straight pipe the node is turned and not the picture,
 * so that the fill turns with it. A bend takes the turned picture, and its radial fill is centred
 * on the corner between the two openings: orientation 1 opens right and down, so its pivot is [1,
 * 0], the lower right.
 */
function waterIn(type: TubeItemType, rota: number): Node {
  const empty = { kind: 'filled', range: 0 } as const;
  return type === TubeItemType.双向
    ? node('water', { size, angle: -90 * (rota - 1) }, [sprite(art.water(type, 1), empty)])
    : node('water', { size }, [
        sprite(art.water(type, rota), { ...empty, fill: 'radial', fillCentre: pivots[rota - 1] }),
      ]);
}

/**
 * Adds one picture with its own water for each orientation of the shape, two or four, in the order
 * of `openings`. A pipe without `turns` is fixed and grey; the others take their colour from the
 * rule by which they turn.
 */
function pipePiece(pipe: Pipe, pipes: readonly Pipe[], finger: FirstFinger): Node {
  const { type, rota, turns, cell } = pipe;
  const isFixed = turns === undefined;
  const colour = isFixed ? 'grey' : pipeTones[turns];
  return node('tube', { ...pointOf(homeOf(pipe, pipes)), size }, [
    component(TubeItemLogic, {
      curTubeItemType: type,
      curRotaType: rota,
      curTubeItemRotaType: turns,
      isCanNotMove: isFixed,
      curItemPos: cell === undefined ? noCell : DataUtil.getMatrixXY(side, cell),
      finger,
    }),
    node('turns', {}, [
      openings[type].map((_, i) =>
        pictureNode(`rota_${i + 1}`, art.pipe(type, i + 1, colour), {}, [waterIn(type, i + 1)]),
      ),
    ]),
    !!turns && pictureNode('badge', art.badge(colour, turns === TubeItemRotaType.可旋转1次), { x: -30, y: 30 }),
  ]);
}

/**
 * The signs are tested in turn, and whatever is left over becomes a chute that falls to the left.
 * The "o" that maker.ts writes into a wall for its own check must therefore not get here.
 */
function fixture(sign: string, cell: number): Node | undefined {
  const place = pointOf(cellSpot(cell));
  if (sign === '.') return undefined;
  if (sign === 'T') return pictureNode('tap', art.tank(), place);
  if (sign === '#') return pictureNode('stone', art.stone(), place, solid([stoneOutline]));
  const facing = sign === '>' ? 1 : -1;
  const way = art.chuteWay.map(([x, y]): Spot => [facing * x, y]);
  return node('chute', place, [solid(barsAlong(way, 20)), pictureNode('look', art.chute(), { scaleX: facing })]);
}

export function tubeRescueLevel({ wall, tub: column, pipes, place: look = 0, guide }: TubeLevel): Node {
  const place = art.places[look];
  // Joined row by row, so an index is also a cell number: a `T` that opens the third row of six
  // columns is cell 12.
  const signs = [...wall.join('')];
  const tap = signs.indexOf('T');
  const [tapX, tapY] = cellSpot(tap);
  // A column number is also the number of a cell in the top row, which is enough to find x.
  const [tubX] = cellSpot(column);
  // 1 if the tub stands right of the middle, -1 if left. The turtle stands on the inner side and
  // looks towards the tub. With an even number of columns it can't be 0, which would scale the
  // turtle to nothing.
  const toTub = Math.sign(tubX);
  // Goes into the tree and to the game logic, as the renderer below goes into the tree and to the
  // water control; both takers need the same instance.
  const pet = component(Figure, { data: thirstyTurtle });
  const metaBallsRenderer = component(MetaBallsRenderer);
  const finger = new FirstFinger();
  const spare = inTray(pipes).length;
  return node('tubeRescue', {}, [
    component(TubeRescueGameLogic, {
      startPos: DataUtil.getMatrixXY(side, tap),
      wall,
      tub: column,
      turtle: pet,
      winDelay: 1.2,
    }),
    backdrop((width, height) => world(place.world, width, height, column)),
    spare > 0 && pictureNode('tray', art.tray(spare, place), { y: trayY }),
    pictureNode('wall', asBoard(art.wall(place)), { y: gridTop + 20, anchor: [0.5, 1] }),
    node('gridItemRoot', {}, [
      signs.map((sign, cell) =>
        node('gridItem', { ...pointOf(cellSpot(cell)), size }, [
          component(TRGridItemLogic, { isBlocked: sign !== '.' }),
        ]),
      ),
    ]),
    pipes.map((pipe) => pipe.turns === undefined && pictureNode('plate', art.plate(), pointOf(homeOf(pipe, pipes)))),
    pictureNode('mark', art.mark(), { active: false }),
    node('water', {}, [
      component(TRWaterCtrl, { ...stream, isHideWater: true, metaBallsRenderer }),
      node('particleBox'),
      node('metaBalls', {}, [metaBallsRenderer]),
    ]),
    signs.map(fixture),
    pictureNode('valve', art.valve(), { x: tapX - 11, y: tapY }),
    thirstyLand(look, false),
    tub(tubX, 76, component(TRWaterSensor, { percent: 4 })),
    node('turtle', { x: tubX - 212 * toTub, y: groundY - 6, scaleX: 2.1 * toTub, scaleY: 2.1 }, [pet]),
    pictureNode('wish', art.wish(), { x: tubX - 246 * toTub, y: groundY + 152, scaleX: -toTub }),
    node('tubeItemRoot', {}, [pipes.map((pipe) => pipePiece(pipe, pipes, finger))]),
    node('keys', {}, [
      atEdge('bottom', startKey.aboveEdge),
      countDown(pourSeconds, { x: -120 }),
      pictureNode('btnStart', key(216, 100, 'leaf'), { x: startKey.x }, [
        component(Button, { method: 'clickBtnStart' }),
        node('text', { y: 6 }, [label('放水', 46, { color: white, cut: tone.leaf.deep })]),
      ]),
    ]),
    node('inputNode', { size: [2000, 2400], active: false }, [component(Button, { presses: false })]),
    guide && gestureHand(guide),
  ]);
}

/** The only word is "start": that key moves with the lower edge of the screen. */
export const tubeWords = (): Solution => [{ tap: [startKey.x, startKey.aboveEdge - stage.height / 2] }];

/** The wall with every pipe in its place. */
export const tubeTip = (level: Node, { pipes }: TubeLevel) =>
  solvedTip(level, (copyOf) => {
    const root = level.child('tubeItemRoot')!;
    for (const [i, piece] of root.children.entries()) {
      // The pieces were added in the order of `pipes`, so the index pairs them.
      const { goal, rota } = pipes[i];
      if (!goal) continue;
      const place = pointOf(cellSpot(goal[0]));
      assign(copyOf(piece), place);
      if (goal[1] !== rota) copyOf(root).add(doubleTapMark(place));
      // Orientations count from 1, children from 0: goal 3 shows the child at 2 and hides the
      // others.
      for (const [turn, look] of piece.child('turns')!.children.entries()) copyOf(look).active = turn === goal[1] - 1;
    }
  });
