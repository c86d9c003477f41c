import { Component, type Graphics, type Node, node, type Point } from '../../engine';
import { area } from '../../engine/geometry';
import { subtract } from '../../engine/geometry/clipping';
import { BodyPolygon, RigidBody } from '../../engine/physics';

type Path = readonly Point[];

/** Smaller crumbs can't be seen, yet they would hold a ball. */
const crumb = 60;
const areaOf = (paths: readonly Path[]) => paths.reduce((sum, path) => sum + area(path), 0);

/** The earth that is left, cell by cell: its bodies and its drawing. A cut must be wider than a cell. */
export class BSPhysicsPolygonColliderEx extends Component {
  /** Draws the dug edges; it lies below the earth. */
  edges?: Graphics;
  friction = 0.1;
  cells: (readonly Path[])[] = [];

  private graphics!: Graphics;
  private commands: (readonly [brush: Path, cell: number])[] = [];
  private readonly bodies: Node[] = [];
  private readonly dug = new Set<number>();

  init(cells: readonly (readonly Path[])[], graphics: Graphics): void {
    this.cells = [...cells];
    this.graphics = graphics;
    for (const cell of cells.keys()) this.raise(cell);
    this.draw();
  }

  pushCommand(_name: 'polyDifference', args: readonly [brush: Path, cell: number]): void {
    this.commands.push(args);
  }

  override update(): void {
    this.flush();
  }

  /** Works off what is queued, and tells whether any earth went. */
  flush(): boolean {
    if (!this.commands.length) return false;
    const changed = new Set<number>();
    for (const [brush, cell] of this.commands) {
      const before = this.cells[cell];
      if (!before.length) continue;
      const after = subtract(before, [brush]).filter((path) => area(path) >= crumb);
      if (areaOf(before) - areaOf(after) < 1) continue;
      this.cells[cell] = after;
      changed.add(cell);
      this.dug.add(cell);
    }
    this.commands = [];
    for (const cell of changed) this.raise(cell);
    if (changed.size) this.draw();
    return changed.size > 0;
  }

  private raise(cell: number): void {
    this.bodies[cell]?.destroy();
    const body = node('cell');
    body.addComponent(RigidBody, { type: 'static' });
    for (const points of this.cells[cell]) body.addComponent(BodyPolygon, { points, friction: this.friction });
    this.bodies[cell] = body;
    this.node.add(body);
  }

  /** The edges are stroked below all the fills, which hides the seams between cells. */
  private draw(): void {
    const { graphics, edges } = this;
    graphics.clear();
    edges?.clear();
    for (const [cell, paths] of this.cells.entries())
      for (const path of paths) {
        graphics.polygon(path);
        graphics.fill();
        if (!this.dug.has(cell)) continue;
        edges?.polygon(path);
        edges?.stroke();
      }
  }
}
