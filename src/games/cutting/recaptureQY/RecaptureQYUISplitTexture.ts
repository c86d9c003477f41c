/*
 * Cuts ground into pieces, pushes them apart and lets those without a target sink. Pieces and
 * players are tied by gid: a pushed piece announces its outline and gid, so that whoever stands on
 * it can take the gid and move along, and a sinking piece announces its gid, so that they go down
 * too. The check for sinking therefore has to come after the push, when the gids are up to date.
 * If the ground may be dragged at all, it may be until that check has run.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Node, type Point, PolygonCollider, tween } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import type { IncisionData } from '../../../kits/cutting/incision';
import { UISplitTextureBase } from '../../../kits/cutting/UISplitTextureBase';
import { sayWish } from '../../../kits/screen/nudge';
import { worldPolygon } from '../../../kits/shapes/outline';
import { Grip } from './Grip';
import { IslandPiece, type Rim } from './IslandPiece';
import { type MovedPiece, RecaptureQYConstant, RecaptureQYEvent, type SinkingPiece } from './RecaptureQYDef';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYIncisionDraw } from './RecaptureQYIncisionDraw';
import { RecaptureQYPlayerRoot } from './RecaptureQYPlayerRoot';
import { RecaptureQYUtils } from './RecaptureQYUtils';
import { ripples } from './ripples';

/** Ground that strokes cut. What carries no target goes down, with all who stand on it. */
export class RecaptureQYUISplitTexture extends UISplitTextureBase<IslandPiece> {
  /** The player may drag it from under those who stand on it, until the first cut. */
  canDrag = false;
  /** How its sides look. */
  rim?: Rim;
  /** Where the finger has to take it, in its own space. */
  touchPolygons: readonly Point[] = [];

  override onLoad(): void {
    super.onLoad();
    const { node } = this;
    if (!this.canDrag) return;
    const collider = node.get(PolygonCollider);
    // The points are copied before the collider goes, since the hit test below still needs them.
    this.touchPolygons = (collider?.points ?? []).map(({ x, y }) => ({ x, y }));
    if (collider) node.removeComponent(collider);
    // Asks canDrag at every touch, so the ground stops taking touches as soon as the flag falls.
    node.hitTest = (world) => this.canDrag && pointInPolygon(node.toLocal(world), this.touchPolygons);
    const grip = node.addComponent(Grip);
    grip.onDrop = () => RecaptureQYGameLogic.checkDragActionPlayersInPolygons();
    grip.onTap = () => sayWish(node.child('handle') ?? this.textureRoot, '拖一拖');
  }

  get allWorldPolygon(): Point[][] {
    return this.textures.map((piece) => this.getTexWorldPolygon(piece));
  }
  getTexWorldPolygon({ node, polygon }: IslandPiece): Point[] {
    return worldPolygon(node, polygon);
  }

  override onStartIncision({ data }: Event<IncisionData>): void {
    const points = data as readonly Point[];
    // The points come in pairs, one pair for each straight cut: four points give the cuts 0-1 and
    // 2-3, never 1-2. A corner thus has to be there twice, and a single point left over is
    // ignored.
    for (let i = 0; i + 1 < points.length; i += 2) this.useLineCutPolygon(points[i], points[i + 1]);
    if (RecaptureQYIncisionDraw.isMoreLines) this.spread();
  }

  /** After a stroke with corners the pieces also draw back from those who shall be freed. */
  private spread(): void {
    for (const place of RecaptureQYPlayerRoot.beAttackersWorldPos) {
      const piece = this.textures.find((one) => pointInPolygon(place, this.getTexWorldPolygon(one)));
      if (!piece) continue;
      // The centre is copied out first, so all pieces are measured from the same place. The piece
      // under the target is at distance 0 and gets an offset of 0.
      const { x, y } = piece.centerPos;
      for (const one of this.textures) this.setSplitAfterPos(one, { x, y }, true);
    }
  }

  override setSplitAfterPos(piece: IslandPiece, from: Point, isSpread = false): void {
    // A tenth of the distance between the centres: a piece 200 away gets an offset of 20, so far
    // pieces draw back more than near ones.
    if (isSpread) this.splieOffset = Math.hypot(piece.centerPos.x - from.x, piece.centerPos.y - from.y) / 10;
    super.setSplitAfterPos(piece, from);
    PlaySoundMgr.playSound(RecaptureQYConstant.Sound.qiege);
    // What a player needs to decide whether it stands on this piece, and to go along:
    // RecaptureQYUtils.splitBlockMoveChild tests the outline, takes the gid and calls suc with the
    // player's node.
    const moved: MovedPiece = {
      gid: piece.gid,
      worldPolygon: this.getTexWorldPolygon(piece),
      suc: (node, position) => this.tweenMove(node, position),
    };
    App.inst.dispatchEventWith(RecaptureQYEvent.CheckPointInSplitPolygon, moved);
  }

  override executeSplitAfterLogic(): void {
    this.checkBlockDestroy();
    this.removeTouchListener();
  }
  removeTouchListener(): void {
    this.canDrag = false;
    const grip = this.node.get(Grip);
    if (grip) this.node.removeComponent(grip);
  }
  checkBlockDestroy(): void {
    // Who is held is read once, now; the sinking itself waits for tweenTime. The list is copied
    // because reverse() would turn the real one round.
    const held = RecaptureQYPlayerRoot.beAttackersGid;
    for (const piece of [...this.textures].reverse())
      if (!held.includes(piece.gid)) this.scheduleOnce(() => this.sink(piece), this.tweenTime);
  }

  private sink(piece: IslandPiece): void {
    const { node } = piece;
    // The node may have been destroyed during the wait.
    if (!node.valid) return;
    const { sinkY, sinkTime } = RecaptureQYGameLogic;
    piece.dive();
    tween(node).to(sinkTime, { opacity: 0 }).start();
    // The callback runs once for a piece, as one that is already sinking is turned away. It tells
    // players and things with this gid to sink by the same depth and time, then takes the piece
    // off the list.
    RecaptureQYUtils.rqySinkTweenAni(node, sinkY, sinkTime, () => {
      const sinking: SinkingPiece = { gid: piece.gid, sinkY, sinkTime };
      App.inst.dispatchEventWith(RecaptureQYEvent.SyncDestroyBlockBySameGid, sinking);
      this.textures.splice(this.textures.indexOf(piece), 1);
      // The ripples lie half the sinking depth below the centre, 50 for a depth of 100. They
      // belong to the ground and not to the piece, whose node is destroyed at the end.
      const { x, y } = piece.centerPos;
      this.node.add(ripples(this.node.toLocal(node.toWorld({ x, y: y - sinkY / 2 }))), 0);
    });
  }

  override addTexturePlusCtrl(node: Node): IslandPiece {
    return node.addComponent(IslandPiece, { rim: this.rim });
  }
}
