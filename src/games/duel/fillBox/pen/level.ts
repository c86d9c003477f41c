/*
 * Turns the text map of a pen level into a node tree that can be seen and played. `penLayout` fits
 * square cells to the map and gives the middle of each, on which figures, obstacles and the
 * guiding hand are placed. Cells are numbered row by row, the first row included, and that one
 * number picks the map letter, the spot and the child of the box. `penLevel` puts the parts
 * together and hands the stock, the grid size and the ends of the routes to the components that
 * run the game.
 */
import barrier from '~icons/fluent-emoji-flat/construction?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import paws from '~icons/fluent-emoji-flat/paw-prints?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { at, drawing, faded, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { dog, fox, hen, pig, rabbit, sheep, tiger, wolf } from '../../../../art/figures/cast';
import { key, keyBuild } from '../../../../art/panels/keys';
import { counter } from '../../../../art/panels/panels';
import { asBoard } from '../../../../art/scenery/behind';
import { groundPicture } from '../../../../art/scenery/beyond';
import type { Ground } from '../../../../art/scenery/seasons';
import { Button, component, type FigureData, label, type Node, node, pictureNode, prefab } from '../../../../engine';
import { Onlooker } from '../../../../kits/actors/Onlooker';
import { peeking } from '../../../../kits/actors/peeking';
import { CellLayout } from '../../../../kits/grids/underFinger';
import type { Spot } from '../../../../kits/replay/solution';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { figureNode } from '../../common/turns/look';
import { AStarBox, AStarBoxNode } from './AStarBox';
import { AStarGameLogic } from './AStarGameLogic';
import { AStarMoveTarget, AStarObstacleRoot, AStarStaticTarget } from './pieces';

export interface PenLevel {
  ground: Ground;
  /**
   * Rows from the top: "#" an obstacle, "W" a mover, "S" a target. The first row lies outside the drawn board, yet is
   * walked and filled like the others.
   */
  map: readonly string[];
  /**
   * `AStarGameLogic` starts the run as soon as this is used up, so a level needs at least 1.
   */
  stock: number;
  /** The cell that a hand shows. */
  guide?: number;
}

/**
 * Picked by the level's number: 4 takes the first pair, 5 the second.
 */
const casts: readonly (readonly [mover: FigureData, target: FigureData])[] = [
  [fox, hen],
  [tiger, rabbit],
  [wolf, sheep],
  [wolf, pig],
];
const growth: Readonly<Record<Ground, string>> = { meadow: tree, beach: rock, autumn: tree, snow: fir, dusk: fir };
/**
 * How far the board's middle is moved up. `field` and `Box` are shifted by it as nodes, while the
 * spots already contain it, so `pieces` stays at 0. If one changes without the other, the figures
 * leave their cells.
 */
const middleY = 58;

/** Where the cells of a map lie in the level. */
export function penLayout(map: PenLevel['map']) {
  // The tighter side decides: 7 columns and 9 rows allow about 96.6 and 93.3, so a cell is 93.
  // Rounding down keeps the board within 676 by 840.
  const size = Math.floor(Math.min(676 / map[0].length, 840 / map.length));
  const layout = new CellLayout(map.length, map[0].length, size);
  const spots = layout.cells.map((cell): Spot => [layout.middleOf(cell).x, layout.middleOf(cell).y + middleY]);
  return { size, spots };
}

/**
 * The frame is a square about the middle, and `under` is drawn before the icon, so it lies
 * beneath. The size belongs in the name, as the barrier is drawn at cell size on the board and at
 * 80 beside the count.
 */
const thing = (name: string, raw: string, size: number, under: string) =>
  drawing(
    `fillBox ${name} ${size}`,
    [-size / 2, -size / 2, size, size],
    () => under + placed(raw, 0, -0.06 * size, 0.92 * size),
  );
const barrierPicture = (size: number) =>
  thing(
    'barrier',
    barrier,
    size,
    rect(4 - size / 2, 4 - size / 2, size - 8, size - 8, 14, tone.navy.base) +
      rect(10 - size / 2, 10 - size / 2, size - 20, size - 20, 10, tone.navy.hi),
  );

/** The board under its first row; there only tracks in the grass give away that somebody walks by. */
const field = (map: PenLevel['map'], size: number, number: number) => {
  const [width, height] = [map[0].length * size, map.length * size];
  return drawing(
    `fillBox field ${number}`,
    [0, 0, width, height],
    () => {
      const cells = map.flatMap((row, y) =>
        [...row].map((held, x) => {
          // No tile here: a blocked cell of this row shows nothing but its obstacle's own picture,
          // which is a separate node.
          if (y === 0)
            return held === '#'
              ? ''
              : at((x + 0.5) * size, size / 2 - 4, placed(paws, 0, 0, 0.5 * size), 1, 60, faded(0.22));
          // Cells that hold something at the start get a colour of their own; free ones alternate
          // as x + y is odd or even.
          const colour =
            { '#': '#D9BE8C', W: tone.berry.hi, S: tone.sky.hi }[held] ?? ((x + y) % 2 ? tone.paper.base : '#FBEBC8');
          return rect(x * size + 3, y * size + 3, size - 6, size - 6, 14, colour);
        }),
      );
      // Both plates begin about one row down, which leaves the first row on open ground. They end
      // 26 and 13 past the lowest cells, so a lip of 13 shows below the wood.
      return [
        rect(-13, size, width + 26, height - size + 26, 26, material.woodLip),
        rect(-13, size - 6, width + 26, height - size + 19, 26, material.wood),
        ...cells,
      ].join('');
    },
    30,
  );
};

export function penLevel({ ground, map, stock, guide }: PenLevel, number: number): Node {
  const { size, spots } = penLayout(map);
  const columns = map[0].length;
  // Gives the cells that hold any one of these letters, so '#WS' leaves out just the free ones.
  const cellsOf = (kinds: string) => [...map.join('')].flatMap((held, i) => (kinds.includes(held) ? [i] : []));
  const on = (cell: number) => ({ x: spots[cell][0], y: spots[cell][1] });
  const place = (cell: number) => ({ x: cell % columns, y: Math.floor(cell / columns) });
  const [mover, target] = casts[number % casts.length];
  // Figures grow with the cell, at full scale for a size of 118, and sit 0.38 of a cell below its
  // middle.
  const body = (data: FigureData) => figureNode('figure', data, { y: -0.38 * size, scale: size / 118 });
  const targets = cellsOf('S');
  const plant = thing(
    `growth ${ground}`,
    growth[ground],
    size,
    oval(0, 0.36 * size, 0.34 * size, 0.1 * size, ink, faded(0.18)),
  );
  // `AStarGameLogic` looks up `ObscaleCountRoot` and `btnStart` by name and writes to the label
  // inside the first, so a new name must change there too. Obstacles, movers and targets are
  // siblings in `pieces`, because its root sorts its direct children by height. The guide is
  // compared with undefined, since 0 is a valid cell.
  return node('pen', {}, [
    component(AStarGameLogic, { orignObscaleCount: stock }),
    backdrop(groundPicture(ground, number % 3, { name: 'pen', cover: (_x, y) => y > 150 && y < 1200 })),
    peeking('shepherd', dog, component(Onlooker)),
    pictureNode('field', asBoard(field(map, size, number)), { y: middleY }),
    node('Box', { y: middleY }, [
      component(AStarBox, {
        boxPrefab: prefab('cell', () => node('cell', { size: [size, size] }, [component(AStarBoxNode)])),
        line: map.length,
        row: columns,
        untouchable: cellsOf('#WS'),
      }),
    ]),
    node('pieces', {}, [
      component(AStarObstacleRoot, {
        addObscalePrefab: prefab('barrier', () => pictureNode('barrier', barrierPicture(size))),
      }),
      cellsOf('#').map((cell) => pictureNode('obstacle', plant, on(cell))),
      targets.map((cell, mId) => node('target', on(cell), [component(AStarStaticTarget, { mId }), body(target)])),
      cellsOf('W').map((cell, i) => {
        // Shares out the targets in turn: three movers and two targets give 0, 1, 0. The number
        // equals the target's `mId`, and the route ends at that target's cell. The map needs at
        // least one "S" for this.
        const attackId = i % targets.length;
        const ends = { aStarStartPos: place(cell), aEndStarPos: place(targets[attackId]) };
        return node('mover', on(cell), [
          component(AStarMoveTarget, { moveSpeed: 560, attackId, ...ends }),
          body(mover),
        ]);
      }),
    ]),
    pictureNode('ObscaleCountRoot', counter(250, 104), { x: -170, y: -452 }, [
      pictureNode('sign', barrierPicture(80), { x: -52 }),
      node('count', { x: 48 }, [label('', 58)]),
    ]),
    pictureNode('btnStart', key(300, 116, 'leaf'), { x: 150, y: -452 }, [
      component(Button, { method: 'onClickStartBtn' }),
      node('title', { y: keyBuild(116).lip / 2 }, [label('开始', 54, { color: white, cut: tone.leaf.deep })]),
    ]),
    guide !== undefined && guideHand([spots[guide]]),
  ]);
}
