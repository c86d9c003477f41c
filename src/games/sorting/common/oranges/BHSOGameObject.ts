import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, ease, type Point, stopTweens, type TouchEvent, tween } from '../../../../engine';
import { isTap } from '../../../../kits/input/isTap';
import { TouchBase } from '../../../../kits/input/TouchBase';
import { glideFrom } from '../scenery/motions';
import { BHSOEventDef, type PutRequest } from './BHSOEventDef';

/** An orange that can be dragged. */
export class BHSOGameObject extends TouchBase {
  /** It has not left the starting area yet. */
  isInOrignalRect = false;
  /** The box that it lies in. */
  lastIndex = 0;
  /** Where the drag began, in the box grid's space: the screen may change its size under a finger. */
  private from: Point = { x: 0, y: 0 };
  /** The finger that holds it. */
  private finger?: number;
  /** It is small in a large heap. */
  private scaleInHeap = 1;

  get startPos(): Point {
    return this.node.parent!.toWorld(this.from);
  }

  override onLoad(): void {
    super.onLoad();
    this.scaleInHeap = this.node.children[0].scale;
  }

  override onTouchStart(event: TouchEvent): void {
    const oranges = this.node.parent!.all(BHSOGameObject);
    if (oranges.some(({ finger }) => finger !== undefined)) return;
    super.onTouchStart(event);
    this.finger = event.id;
    this.from = { x: this.node.x, y: this.node.y };
    this.node.zIndex = 1 + Math.max(...oranges.map(({ node }) => node.zIndex));
    PlaySoundMgr.playSound('click');
    const [look] = this.node.children;
    stopTweens(look);
    if (!this.node.holds(event.location)) {
      // Taken from beside it, it comes under the finger: it is put down where it is.
      const seen = look.worldPlace;
      this.node.worldPlace = event.location;
      look.worldPlace = seen;
    }
    tween(look).to(0.12, { x: 0, y: 0, scale: 1.3 }, ease.backOut).start();
  }

  override onTouchMove({ id, delta }: TouchEvent): void {
    if (id !== this.finger) return;
    this.node.x += delta.x;
    this.node.y += delta.y;
  }

  override onTouchEnd(event: TouchEvent): void {
    if (event.id !== this.finger) return;
    super.onTouchEnd(event);
    this.finger = undefined;
    if (event.interrupted) {
      this.goTo(this.startPos);
      return;
    }
    // At the edge of its box a fingertip that rolls would else put it into the next one.
    if (isTap(event)) this.goTo(this.startPos);
    else this.askForPlace();
    PlaySoundMgr.playSound('close');
  }

  private askForPlace(): void {
    const { lastIndex, isInOrignalRect, startPos, node } = this;
    const request: PutRequest = {
      lastIndex,
      isInOrignalRect,
      worldBoundingBox: node.worldBox(),
      startWorldPos: startPos,
      curWorldPos: node.worldPlace,
      suc: (place, hasLeftStart, index) => {
        if (hasLeftStart) this.isInOrignalRect = false;
        this.goTo(place);
        this.lastIndex = index;
      },
      fail: () => this.goTo(startPos),
    };
    App.inst.dispatchEventWith(BHSOEventDef.CheckCanPut, request);
  }

  private goTo(place: Point): void {
    const seen = this.node.worldPlace;
    assign(this.node, this.node.parent!.toLocal(place));
    glideFrom(this.node, seen, false, this.isInOrignalRect ? this.scaleInHeap : 1);
  }
}
