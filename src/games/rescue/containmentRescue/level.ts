/*
 * Builds the node tree of a level from a StakeField and translates written moves for replay and
 * for the tip. The map's signs become cells with their markings, while characters go into
 * gameNode, where the rules add the stakes later. The rules component gets direct references to
 * map, gameNode, hammer and stake prefab. containmentWords needs such a level to be the current
 * one in LevelRoot, whereas containmentTip works on the copies that solvedTip hands out.
 */
import { tone, white } from '../../../art/drawing/palette';
import { mallet } from '../../../art/figures/drawn/mallet';
import { key } from '../../../art/panels/keys';
import { plaque } from '../../../art/panels/panels';
import { Button, component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import type { Cell } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { solvedTip } from '../../../kits/tips/tipPicture';
import { checkedField, countryside, groundOf } from '../common/country/countryside';
import { cellsWith } from '../common/country/plan';
import { answerMark, casts, cellSize, looseStake, malletSign, paving, plantedStake, standingRing } from './art';
import { ContainmentRescueGameLogic } from './ContainmentRescueGameLogic';
import { CRGameObject, CRGameObjectType } from './CRGameObject';
import { CRMapItemLogic } from './CRMapItemLogic';
import { CRMapNodeLogic } from './CRMapNodeLogic';
import { CRZhuangLogic } from './CRZhuangLogic';

export interface StakeField {
  /** "W" is a catcher, "r" a captive, "#" a stake, "=" paving. */
  map: readonly string[];
  /**
   * What the player may set; the "#" stakes of the map are not included. If the solution uses
   * fewer, it has to end with "mallet".
   */
  stakes: number;
  /** The hand goes over the cells of the solution. */
  guide?: boolean;
  /** "3,4" sets a stake in that line and column; "mallet" strikes. */
  solution: readonly string[];
}

/**
 * The anchor is the middle of the lower edge, so a stake's y is the ground it stands on.
 */
const standing = [0.5, 0] as const;

/**
 * CRZhuangLogic takes the first two children by position, so loose and planted must keep their
 * places; the mallet is found by its name. The loose one starts at 70 and is brought down to 0 by
 * startDrop.
 */
const zhuangPrefab = prefab('zhuang', () =>
  node('zhuang', {}, [
    component(CRZhuangLogic),
    pictureNode('loose', looseStake, { y: 70, anchor: standing }),
    pictureNode('planted', plantedStake, { anchor: standing, active: false }),
    node('chuizi', { y: 100, scale: 0.6, active: false }, [component(Figure, { data: mallet, timeScale: 2.8 })]),
  ]),
);

/**
 * x is the line and y the column, so "3,4" becomes x 3, y 4. The mallet has no cell and is left
 * out.
 */
const cellsOf = (solution: readonly string[]): Cell[] =>
  solution
    .filter((move) => move !== 'mallet')
    .map((move) => move.split(',').map(Number))
    .map(([x, y]) => ({ x, y }));

/**
 * The first line sets the width for all, so the map needs at least one line and lines of equal
 * length.
 */
const layoutOf = (map: readonly string[]) => new CellLayout(map.length, map[0].length, cellSize);

export function containmentLevel({ map, stakes, guide, solution }: StakeField, number: number): Node {
  // The five casts and grounds take turns: levels 1 and 6 both get 0, level 5 gets 4.
  const turn = (number + 4) % 5;
  const layout = layoutOf(map);
  const signs = [...map.join('')];
  const gridPrefab = prefab('cell', () => {
    // Every cell built takes the next sign, so cells have to be made line by line, once for each
    // sign.
    const sign = signs.shift()!;
    // The marker has to be the first child and the tip the second: the rules and the map read them
    // by position.
    return node('cell', { size: [cellSize, cellSize] }, [
      component(CRMapItemLogic, { refuses: 'Wr='.includes(sign) }),
      node('marker', { active: sign === '#' }),
      node('tip', {}, [label('', 26)]),
      sign === '=' && pictureNode('paving', paving),
      'Wr'.includes(sign) && pictureNode('ring', standingRing(sign === 'W')),
    ]);
  });
  // The map lays its cells half a unit to the left for each column.
  const shift = layout.columns / 2;
  // Map and gameNode are both moved right by shift, so stakes can use a cell's position as it is.
  // Characters are placed by the layout instead and take the shift off first: with 7 columns, 3.5
  // off and 3.5 on.
  const characters = cellsWith(map, 'Wr').map((curPos) => {
    const isCatcher = map[curPos.x][curPos.y] === 'W';
    const curObjectType = isCatcher ? CRGameObjectType.抓捕者 : CRGameObjectType.被抓捕者;
    const data = casts[turn][isCatcher ? 0 : 1];
    const { x, y } = layout.middleOf(curPos);
    // The scale brings the figure's longer side to 128 for a catcher and 112 for a captive,
    // whatever its own size; a side of 256 gives a catcher 0.5.
    return node('character', { x: x - shift, y }, [
      component(CRGameObject, { curObjectType, curPos, moveSpeed: 520 }),
      node('figure', { y: -32, scale: (isCatcher ? 128 : 112) / Math.max(data.width, data.height) }, [
        component(Figure, { data }),
      ]),
    ]);
  });
  const mapNode = node('map', { x: shift }, [
    component(CRMapNodeLogic, { gridPrefab, line: layout.lines, row: layout.columns }),
  ]);
  const gameNode = node('gameNode', { x: shift }, [characters]);
  const hammer = pictureNode('hammer', key(280, 108, 'sun'), {}, [
    atEdge('bottom', 86),
    component(Button),
    pictureNode('sign', malletSign, { x: -72, y: 6 }),
    node('title', { x: 36, y: 6 }, [label('敲定', 48, { color: white, cut: tone.sun.deep })]),
  ]);
  const [width, height] = layout.size;
  const way = cellsOf(solution).map((cell) => layout.middleOf(cell));
  // Held in a constant because the guide hand's condition reads totalNum from it, which turns true
  // once the first stake is set.
  const rules = component(ContainmentRescueGameLogic, {
    winDelay: 1.1,
    totalNum: stakes,
    mapNode,
    gameNode,
    hammer,
    zhuangPrefab,
    loseDelay: 0.9,
  });
  // numLabel has to hang directly under this root, where showCount looks it up by name.
  return node('containmentRescue', {}, [
    rules,
    countryside(groundOf(turn), number),
    node('board', { size: [width + 28, height + 40] }, [
      fitBoard({ above: 270, largest: 1.4, spareAbove: 0.65 }),
      pictureNode('field', checkedField(groundOf(turn), layout.lines, layout.columns, cellSize)),
      mapNode,
      gameNode,
      guide &&
        guideHand(
          way.map(({ x, y }) => [x, y]),
          false,
          () => rules.totalNum < stakes,
        ),
    ]),
    pictureNode('numLabel', plaque(380, 68, 34, 6), {}, [
      atEdge('top', 204),
      pictureNode('stake', plantedStake, { x: -150, y: -8, scale: 0.6, anchor: [0.5, 0.3] }),
      node('text', { x: 26 }, [label('', 38)]),
    ]),
    hammer,
  ]);
}

export function containmentWords(move: string): Solution {
  const { mapNode, hammer } = LevelRoot.inst.levelNode!.get(ContainmentRescueGameLogic)!;
  // A move without a cell, as "mallet", leaves this undefined and taps the hammer. With 7 columns
  // "3,4" taps child 3 * 7 + 4 = 25.
  const [cell] = cellsOf([move]);
  return [{ tap: spotOf(cell ? mapNode.children[cell.x * mapNode.get(CRMapNodeLogic)!.row + cell.y] : hammer) }];
}

/** The field with the missing stakes, not yet driven in. */
export const containmentTip = (level: Node, { map, solution }: StakeField): Node =>
  solvedTip(level, (copyOf) => {
    for (const name of ['hammer', 'numLabel']) copyOf(level.child(name)!).active = false;
    for (const cell of cellsOf(solution)) {
      const { x, y } = layoutOf(map).middleOf(cell);
      // Half a cell below the middle is the lower edge, where the rules put their stakes too.
      const place = { x, y: y - cellSize / 2, anchor: standing };
      const board = copyOf(level.child('board')!);
      board.add(pictureNode('mark', answerMark, { x, y }));
      board.add(pictureNode('stake', looseStake, place));
    }
  });
