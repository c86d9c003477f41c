import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { assign, type Collider, Component, type Point } from '../../../../engine';
import { flyAlong } from '../../../../kits/moving/Flight';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { Tag } from '../../common/ropes/RopeDef';

type Line = Event<{ posArr: readonly Point[] }>;

/** A blade that travels, and reports every rope that it touches. */
abstract class Knife extends Component {
  moveSpeed = 800;
  private state: 'rests' | 'travels' | 'arrived' = 'rests';

  /** After this step's collision check, so that a rope under the last point is cut too. */
  override lateUpdate(): void {
    if (this.state === 'arrived') this.finish();
  }
  onCollisionEnter({ tag, node: ropeNode }: Collider): void {
    if (tag === Tag.rope && this.state !== 'rests')
      App.inst.dispatchEventWith(RopeCutRescueEvent.CutRope, { knifePos: this.node.worldPlace, ropeNode });
  }

  protected abstract putAway(): void;

  protected travel(line: readonly Point[]): void {
    const [first, ...way] = line.map((point) => this.node.parent!.toLocal(point));
    assign(this.node, first);
    if (!way.length) {
      this.finish();
      return;
    }
    this.state = 'travels';
    flyAlong(this.node, way, this.moveSpeed, { done: () => (this.state = 'arrived') });
  }

  private finish(): void {
    this.state = 'rests';
    this.putAway();
    App.inst.dispatchEventWith(RopeCutRescueEvent.KnifeMoveEnd);
  }
}

/** Walks along the drawn stroke, once. */
export class KnifeNodeLogic extends Knife {
  override onLoad(): void {
    this.listenTo(App.inst, RopeCutRescueEvent.DrawLineEnd, this.startCut);
  }

  startCut({ data }: Line): void {
    this.node.children[0].active = true;
    this.travel(data.posArr);
  }
  protected putAway(): void {
    this.node.active = false;
  }
}

/** Goes along a straight line that it is handed, and back to its place. */
export class KnifeNodeLogic3 extends Knife {
  private home: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.home = { x: this.node.x, y: this.node.y };
  }

  startCut({ data }: Line): void {
    this.travel(data.posArr.slice(0, 2));
  }
  protected putAway(): void {
    assign(this.node, this.home);
  }
}
