/*
 * Builds the nodes that an exit board looks up by name: the map with its cells, the row of boxes,
 * the count label and the touch area. Names and child order are therefore a contract with
 * ExitBoardStage, TCGridMap and PackContainerBoxBase. Pictures count y downwards from the floor's
 * top left corner, while nodes are placed around their centre with y upwards, so row 0 is on top
 * in both.
 */
import { ink, type Tones, tone, white } from '../../art/drawing/palette';
import { at, drawing, faded, line, rect } from '../../art/drawing/shapes';
import { plaque } from '../../art/panels/panels';
import { slot } from '../../art/things/boards';
import { type Component, component, label, type Node, node, type Picture, pictureNode } from '../../engine';
import type { Floor } from './floor';
import { TCGridMap } from './TCGridMap';

export interface FloorLook {
  name: string;
  wall: Tones;
  ground: string;
  tile: string;
}

const rim = 22;

/** A walled floor with a gap and an arrow at each door. */
function floorPicture({ rows, cols, exits }: Floor, pitch: number, { name, wall, ground, tile }: FloorLook): Picture {
  const [w, h] = [cols * pitch, rows * pitch];
  // Drawn as for a door at the front, around the middle of its cell. It reaches 8 into the cell,
  // where the ground, drawn later, covers it.
  const doorway =
    rect(-pitch / 2 + 7, -pitch / 2 - rim, pitch - 14, rim + 8, 5, tone.leaf.base) +
    at(0, -pitch / 2 - rim / 2 + 3, line('M-14 5L0-6L14 5', white, 6));
  // The remainder is 0 in the first and last column, so a door in a back corner faces sideways.
  // With 5 rows and 6 columns, (4, 2) turns by 180, (4, 5) by 90 and (4, 0) by -90. In row 0 even
  // a corner faces front.
  const turnOf = (row: number, col: number) =>
    row === 0 ? 0 : row === rows - 1 && col % (cols - 1) ? 180 : col ? 90 : -90;
  const doors = exits.map(({ x, y }) => `${x}.${y}`).join(' ');
  return drawing(`${name} floor ${rows}×${cols} ${pitch} ${doors}`, [-rim, -rim, w + 2 * rim, h + 2 * rim], () =>
    [
      rect(-rim, -rim + 12, w + 2 * rim, h + 2 * rim, 30, wall.lip),
      rect(-rim, -rim, w + 2 * rim, h + 2 * rim, 30, wall.base),
      rect(-rim + 4, -rim + 4, w + 2 * rim - 8, h + 2 * rim - 8, 26, 'none', `stroke="${wall.hi}" stroke-width="4"`),
      ...exits.map(({ x, y }) => at((y + 0.5) * pitch, (x + 0.5) * pitch, doorway, 1, turnOf(x, y))),
      rect(0, 0, w, h, 12, ground),
      ...Array.from({ length: rows * cols }, (_, i) =>
        rect((i % cols) * pitch + 4, Math.floor(i / cols) * pitch + 4, pitch - 8, pitch - 8, 16, tile),
      ),
      rect(0, 0, w, 7, 3, ink, faded(0.12)),
    ].join(''),
  );
}

/** What lies under a piece that can leave. */
const litTile = (size: number): Picture =>
  drawing(`lit tile ${size}`, [0, 0, size, size], () => rect(4, 4, size - 8, size - 8, 16, tone.paper.base));

/** The node "map", whose front wall lies at `top`. */
export function gridMap(floor: Floor, pitch: number, top: number, look: FloorLook): Node {
  const { rows, cols } = floor;
  // With 2 rows, 3 columns and a pitch of 100, cell 4 is row 1, column 1, at (0, -50). "lit" has
  // to stay the first child, since GridCell switches that one.
  const cell = (i: number) =>
    node('cell', { x: ((i % cols) - (cols - 1) / 2) * pitch, y: ((rows - 1) / 2 - Math.floor(i / cols)) * pitch }, [
      pictureNode('lit', litTile(pitch), { active: false }),
    ]);
  return pictureNode('map', floorPicture(floor, pitch, look), { y: top - rim - (rows * pitch) / 2 }, [
    component(TCGridMap, { floor }),
    node('cells', {}, [Array.from({ length: rows * cols }, (_, i) => cell(i))]),
  ]);
}

/** The node "boxRoot": a row of `open` boxes and `locked` ones, `pitch` apart. */
export function holdingBoxes(open: number, locked: number, pitch: number, y: number, box: () => Component): Node {
  const count = open + locked;
  const size = [pitch - 8, pitch] as const;
  // "look" comes first because the stage tints a box's first child when the game fails. Locked
  // boxes stand at the right end: 4 open and 1 locked at a pitch of 100 run from -200 to 200, with
  // the lock at 200.
  return node('boxRoot', { y }, [
    Array.from({ length: count }, (_, i) =>
      node('box', { x: (i - (count - 1) / 2) * pitch, size }, [
        pictureNode('look', slot('open', ...size)),
        pictureNode('lock', slot('locked', ...size), { active: i >= open }),
        box(),
      ]),
    ),
  ]);
}

/**
 * The text starts empty; the stage finds this Label by the node's name and fills it in
 * `refreshLabel`.
 */
export const countPlaque = (width: number, x: number, y: number): Node =>
  pictureNode('countLabel', plaque(width, 58, 29, 6), { x, y }, [node('text', {}, [label('', 34)])]);

export const touchNode = (): Node => node('touch', { size: [2400, 3600] });
