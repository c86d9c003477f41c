import { drawing } from '../../../art/drawing/shapes';
import { component, node, type Picture, pictureNode, prefab } from '../../../engine';
import { cover } from '../../../store/components/screen';
import { Map_1_Pelimo } from '../Map_1_Pelimo';
import { Torch } from '../Torch';
import type { Furniture } from './furniture';

/** What stands on which cells: the column and the row of its lower left corner, counted from 1, and its size in cells. */
type Wall = readonly [look: Furniture, column: number, row: number, columns: number, rows: number];

export interface MapLook {
  walls: readonly Wall[];
  /** What hides who has reached a spot, in the order of the spots. */
  covers: readonly Picture[];
  /** The floor and what lies around the map, from the map's upper left corner, y down. */
  ground: (view: View) => string;
}

/** The part of the plane that the screen shows. */
export interface View {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

const [pitch, width, height] = [40, 880, 1334];
const corner = { x: -width / 2, y: -height / 2 };

export const mapPrefab = (number: number, { walls, covers, ground }: MapLook) =>
  prefab(`Map_${number}_Pelimo`, () =>
    node(`Map_${number}_Pelimo`, {}, [
      component(Map_1_Pelimo, { covers }),
      cover('ground', (w, h) => {
        const [left, top] = [(width - w) / 2, (height - h) / 2];
        // Beyond the edge: where that lies within a pixel, the pixel is still filled.
        const view = { left, top, right: left + w + 2, bottom: top + h + 2 };
        const name = `hide-and-seek ${number} ${w}×${h}`;
        return drawing(name, [left, top, w, h], () => ground(view), 0);
      }),
      // Never seen: whoever wants to watch the search makes it active.
      node('Layer_Grid', { ...corner, active: false }),
      node(
        'Layer_Wall',
        corner,
        walls.map(([look, column, row, columns, rows], i) => {
          const [w, h] = [pitch * columns, pitch * rows];
          return pictureNode(`Wall_${i}`, look(w, h), {
            x: pitch * (column - 1) + w / 2,
            y: pitch * (row - 1) + h / 2,
          });
        }),
      ),
      node('Layer_Role'),
      node('Torch', {}, [component(Torch)]),
      node('Layer_Pos'),
    ]),
  );
