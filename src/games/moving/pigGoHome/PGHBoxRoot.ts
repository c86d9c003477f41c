/*
 * Rings the pen with closed doors and ties the shared occupancy grid to the pen's life: start
 * sizes it, disabling empties it. PGHData is static, so there is one grid for all, and two pens at
 * once would overwrite each other's.
 */
import { assign, instantiate, type Node, type Point, type Prefab } from '../../../engine';
import { BoxRootBase } from '../../../kits/grids/BoxRootBase';
import { PGHData } from './PGHData';

/** The pen: its cells, and the fence round it. */
export class PGHBoxRoot extends BoxRootBase {
  doorRoot!: Node;
  closeDoorPrefab?: Prefab;

  override start(): void {
    PGHData.init(this.row, this.col);
  }
  override onDisable(): void {
    PGHData.clear();
  }

  /** One closed door for each cell at the edge: top, right, bottom, left. */
  override _updateCustom(): void {
    if (!this.closeDoorPrefab) return;
    const { row, col } = this;
    const { width, height } = this.node;
    // Old doors go first, or each update would add another ring.
    this.doorRoot.destroyChildren();
    const size = width / col;
    // Centres of the first cell: 5 columns in a width of 500 give a size of 100 and a left of
    // -200.
    const [left, top] = [size / 2 - width / 2, height / 2 - size / 2];
    this.createDoors(col, left, height / 2, size, { x: 1, y: 0 });
    this.createDoors(row, width / 2, top, size, { x: 0, y: -1 });
    this.createDoors(col, left, -height / 2, size, { x: 1, y: 0 });
    this.createDoors(row, -width / 2, top, size, { x: 0, y: -1 });
  }
  createDoors(count: number, x: number, y: number, size: number, edge: Point): void {
    for (let i = 0; i < count; i++) {
      const door = instantiate(this.closeDoorPrefab!);
      assign(door, { x: x + i * size * edge.x, y: y + i * size * edge.y, angle: edge.x ? 0 : 90 });
      this.doorRoot.add(door);
    }
  }
}
