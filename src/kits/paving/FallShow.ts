/*
 * Gives falling ground its sights and sounds. A cut announced by StartIncision throws up crumbs at
 * its middle and startles a standing walker. Every update compares each piece's falling speed with
 * the one noted before, and a sudden drop counts as a landing, with dust and a thud. Both paths
 * place their short-lived effects through one helper, which also clears them away.
 */
import { smoke } from '../../art/effects';
import type { GroundKind } from '../../art/things/ground';
import { App } from '../../core/App';
import type { Event } from '../../core/Event';
import { PlaySoundMgr } from '../../core/PlaySoundMgr';
import { Component, Figure, Node, Particles, type Point } from '../../engine';
import { EventDef } from '../../flow/EventDef';
import type { Incision } from '../cutting/incision';
import { worldPolygon } from '../outline';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';
import type { CutPaveRoadTextuerPlusBase } from './CutPaveRoadTextuerPlusBase';
import { grounds } from './grounds';
import { crumbs } from './look';

/** Units a second: slower landings are quiet. */
const thud = 160;

/** What is seen and heard of falling ground: crumbs at the cut, dust and a thud where it lands, a startled walker. */
export class FallShow extends Component {
  kind: GroundKind = 'soil';
  /**
   * Downward speed of each piece at the previous update; a piece not met before counts as 0, so it
   * can't land on its first one.
   */
  private readonly speeds = new Map<CutPaveRoadTextuerPlusBase, number>();

  onLoad(): void {
    App.inst.on(EventDef.StartIncision, this.onCut, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.StartIncision, this.onCut, this);
  }

  update(): void {
    for (const { textures } of grounds.uiSplitTextures)
      for (const piece of textures) {
        const body = piece.textureRigidBody;
        if (!body) continue;
        // Negated, so that falling is positive.
        const speed = -body.velocity.y;
        const before = this.speeds.get(piece) ?? 0;
        this.speeds.set(piece, speed);
        // Landing takes a sharp loss of speed: from 300 to 100 counts, as 100 is below 120, but
        // 300 to 150 doesn't.
        if (before > thud && speed < 0.4 * before) this.land(piece);
      }
  }

  private onCut({ data }: Event<Incision>): void {
    const { startPoint, endPoint } = data;
    const dx = endPoint.x - startPoint.x;
    const dy = endPoint.y - startPoint.y;
    const place = { x: (startPoint.x + endPoint.x) / 2, y: (startPoint.y + endPoint.y) / 2 };
    const burst = this.put('crumbs', place, 0.8);
    // Longer cuts shed more widely: one of 100 units hands 60 to the recipe.
    burst.addComponent(Particles, { recipe: crumbs(this.kind, 0.6 * Math.hypot(dx, dy)), auto: true });
    const walker = this.node.first(CutPaveRoadRoleLogic);
    // A walker under way isn't interrupted; one who stands goes back to his looping animation
    // after the fright.
    if (!walker?.roleSpine || walker.isMoveForward) return;
    walker.roleSpine.play('chijing').onEnd = () => walker.playRoleAnimation('daiji', true);
  }

  /**
   * Dust rises under the leftmost and rightmost corners, 20 units above the lowest point.
   */
  private land(piece: CutPaveRoadTextuerPlusBase): void {
    const outline = worldPolygon(piece.node, piece.polygon);
    const low = Math.min(...outline.map(({ y }) => y));
    const xs = outline.map(({ x }) => x);
    for (const x of [Math.min(...xs), Math.max(...xs)])
      this.put('dust', { x, y: low + 20 }, 0.6)
        .addComponent(Figure, { data: smoke })
        .play('animation');
    PlaySoundMgr.playSound('pengzhuang');
  }

  private put(name: string, world: Point, seconds: number): Node {
    const node = new Node(name);
    // The place comes in world space, but the new node becomes a child of this one.
    Object.assign(node, this.node.toLocal(world));
    this.node.add(node);
    this.scheduleOnce(() => node.destroy(), seconds);
    return node;
  }
}
