import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { assign, Component, type Node, type Point } from '../../../engine';
import { angleOf, pointInPolygon } from '../../../engine/geometry';
import { BodyBox, RigidBody } from '../../../engine/physics';
import { type BorderNews, CutFeedEvent } from './CutFeedDef';
import { MoveItem } from './MoveItem';

const thickness = 10;

/** An unseen wall outside one edge of the ground, whose corners run clockwise. */
export class CutFeedBorderLogic extends Component {
  initBorderNode(start: Point, end: Point): void {
    const along = { x: end.x - start.x, y: end.y - start.y };
    const width = Math.max(2, Math.hypot(along.x, along.y));
    assign(this.node, { x: start.x + along.x / 2, y: start.y + along.y / 2, angle: angleOf(along) });
    this.node.addComponent(RigidBody, { type: 'static' });
    this.node.addComponent(BodyBox, {
      size: { width, height: thickness },
      offset: { x: 0, y: thickness / 2 },
      friction: 0,
    });
  }
}

/** On the walkers' parent: whom a new border squeezes out is put back, or the next cut would lose through no fault. */
export class KeepWalkersIn extends Component {
  private ground: readonly Point[] = [];
  private readonly lastInside = new Map<Node, Point>();

  override onEnable(): void {
    this.listenTo(App.inst, CutFeedEvent.updateBorder, this.onBorder);
  }
  override update(): void {
    for (const walker of this.node.children) {
      if (!walker.get(MoveItem)) continue;
      if (pointInPolygon(walker, this.ground)) this.lastInside.set(walker, { x: walker.x, y: walker.y });
      else assign(walker, this.lastInside.get(walker));
    }
  }

  private onBorder({ data }: Event<BorderNews>): void {
    this.ground = data.polygon;
    this.lastInside.clear();
    this.update();
  }
}
