/*
 * Turns touches on a stone into moves and shows who holds it. A tap asks `BBGameLogic1` for the
 * move and the stone answers with a bounce or a shake, while a drag off the player's own stone
 * only brings a hint. Board events swap the stone's picture, and `offered` runs the ring around
 * it.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { assign, ease, type Picture, type Point, Sprite, stopTweens, tween } from '../../../engine';
import { nearestNode } from '../../../kits/grids/underFinger';
import { sayWish } from '../../../kits/screen/nudge';
import { BBConfig } from './BBConfig';
import { BBEventDef, BBPlayerType } from './BBDef';
import { BBGameLogic1 } from './BBGameLogic1';
import { BBPointMgr } from './BBPointMgr';
import { TapPiece } from './TapPiece';

/** A place of a chase board; number 0 is the exit. */
export class BBPoint extends TapPiece {
  id = 0;
  private sprite!: Sprite;
  private free?: Picture;

  override onLoad(): void {
    super.onLoad();
    this.sprite = this.node.first(Sprite)!;
    // The picture it starts with is the one that `onResetPoint` puts back.
    this.free = this.sprite.picture;
    this.listenTo(App.inst, BBEventDef.ResetPoint, this.onResetPoint);
    this.listenTo(App.inst, BBEventDef.ChangePointSpr, this.onChangePointSpr);
  }

  /** A ring beats round the points that the player can go to. */
  set offered(isOffered: boolean) {
    const ring = this.node.child('ring')!;
    // The beat runs forever, so it is stopped before each change; the scale goes back to 1 because
    // it may stop in mid-beat.
    stopTweens(ring);
    assign(ring, { active: isOffered, scale: 1 });
    if (isOffered)
      tween(ring).to(0.5, { scale: 1.1 }, ease.quadOut).to(0.5, { scale: 1 }, ease.quadIn).forever().start();
  }

  protected onTap(): void {
    const stone = this.sprite.node;
    // A quick second tap may cut a shake short, which would leave the stone up to 7 off its place.
    stopTweens(stone);
    assign(stone, { x: 0, scale: 1 });
    if (BBGameLogic1.inst.selfSelectMovePoint(this.id))
      tween(stone).to(0.06, { scale: 0.86 }).to(0.2, { scale: 1 }, ease.backOut).start();
    else tween(stone).to(0.05, { x: -7 }).to(0.08, { x: 7 }).to(0.05, { x: 0 }).start();
  }

  /** Who drags the player's piece along its road learns that a tap sends it there. */
  protected onDragOff(finger: Point): void {
    const { playerPointMsg, choices } = BBGameLogic1.inst;
    // Here a finger rubs a road clear.
    if (this.node.passTouches || playerPointMsg[BBPlayerType.自己] !== this.id) return;
    // With no choices the list is empty and no hint appears.
    const nodes = BBPointMgr.inst.points.filter(({ id }) => choices.includes(id)).map(({ node }) => node);
    const nearest = nearestNode(nodes, finger);
    if (nearest) sayWish(nearest, '点一下');
  }

  private onResetPoint({ data }: Event<number>): void {
    if (data === this.id) this.sprite.picture = this.free;
  }
  private onChangePointSpr({ data }: Event<{ id: number; playerType: BBPlayerType }>): void {
    // The player type is the index into the pictures.
    if (data.id === this.id) this.sprite.picture = BBConfig.inst.pointSpriteFrame[data.playerType];
  }
}
