import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, instantiate, type Point, type Prefab } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { SRBgBlock } from './SRBgBlock';
import { type RectRequest, rectAround, SREventDef } from './SREventDef';

/** How near a block's right end has to come to that of an exit. */
const exitReach = 20;
/** How far a block has to be in the exit's cell: in the gap between two blocks it can lean into one that is taken. */
const least = 5;

/** The grid: it keeps blocks inside, and lets the player's out at an exit. */
export class SRRectRoot extends Component {
  countX = 6;
  countY = 6;
  blockPrefab!: Prefab;
  /** Cells, counted row by row from the upper left. */
  exits: readonly number[] = [];

  override build(): void {
    this.initLayout();
  }
  override onLoad(): void {
    this.listenTo(App.inst, SREventDef.CheckBlockRect, this.onCheckBlockRect);
  }

  initLayout(): void {
    const { node, countX, countY } = this;
    node.destroyChildren();
    for (let i = 0; i < countX * countY; i++) {
      const cell = instantiate(this.blockPrefab);
      cell.x = ((i % countX) - (countX - 1) / 2) * cell.width;
      cell.y = ((countY - 1) / 2 - Math.floor(i / countX)) * cell.height;
      cell.get(SRBgBlock)!.isOut = this.exits.includes(i);
      node.add(cell);
      node.width = countX * cell.width;
      node.height = countY * cell.height;
    }
  }

  onCheckBlockRect({ data }: Event<RectRequest>): void {
    // Held inside first, or a quick finger would shoot past the exit and leave the block standing on it.
    const inside = this.heldInside(data);
    const rect = rectAround(inside, data.worldRect);
    const isReached = (cell: SRBgBlock) => {
      const box = cell.getBoundingBoxToWorld();
      const inner = rectAround(cell.node.worldPlace, { width: box.width - 2 * least, height: box.height - 2 * least });
      return cell.isOut && rectsMeet(inner, rect) && Math.abs(box.x + box.width - rect.x - rect.width) <= exitReach;
    };
    const exit = data.isPlayer ? this.node.all(SRBgBlock).find(isReached)?.node.worldPlace : undefined;
    if (exit) data.winCallback({ x: exit.x - inside.x, y: exit.y - inside.y });
    else data.callback(inside);
  }

  private heldInside({ worldPos, w2, h2 }: RectRequest): Point {
    const { node } = this;
    const { x, y } = node.toLocal(worldPos);
    const within = (value: number, reach: number) => Math.max(-reach, Math.min(reach, value));
    return node.toWorld({ x: within(x, node.width / 2 - w2), y: within(y, node.height / 2 - h2) });
  }
}
