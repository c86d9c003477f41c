/*
 * Adds sight and sound to the falling of ground without steering it. Events start the effects of a
 * cut, of the finished road and of a win, while landings are found by comparing each piece's speed
 * with that of the step before. The short-lived effects go through put, which places them by world
 * point and removes them again. The walker and the goal are looked up under the parent node, and
 * the pieces come from the shared list in grounds.
 */
import { confetti, smoke } from '../../../../art/figures/effects';
import type { GroundKind } from '../../../../art/things/ground';
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  assign,
  Component,
  ease,
  Figure,
  type FigureData,
  Node,
  node,
  Particles,
  type Point,
  sprite,
  tween,
} from '../../../../engine';
import type { Incision } from '../../../../kits/cutting/incision';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { worldPolygon } from '../../../../kits/shapes/outline';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';
import type { CutPaveRoadTextuerPlusBase } from './CutPaveRoadTextuerPlusBase';
import { grounds } from './grounds';
import { turf } from './growth';
import { crumbs, flashPicture, tread } from './look';

/** Units a second: slower landings are quiet. */
const thud = 160;

/** From now on it is drawn as deep as the ground that it joins. */
const sink = ({ polgonSprite }: CutPaveRoadTextuerPlusBase): void => {
  polgonSprite!.node.y = -tread;
};

/**
 * What is seen and heard of falling ground: a flash and crumbs at the cut, dust and a thud where it lands, a startled
 * walker; and confetti over a goal that is reached.
 */
export class FallShow extends Component {
  kind: GroundKind = 'soil';
  /**
   * Downward speed of each falling piece in the step before. A piece seen for the first time
   * counts as 0, so it can't land in that step.
   */
  private readonly speeds = new Map<CutPaveRoadTextuerPlusBase, number>();

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.StartIncision, this.onCut);
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
    this.listenTo(App.inst, RopeCutRescueEvent.DrawLineEnd, this.onRoad);
  }

  override update(): void {
    for (const { textures } of grounds.uiSplitTextures)
      for (const piece of textures) {
        const body = piece.textureRigidBody;
        if (!body) continue;
        const speed = -body.velocity.y;
        const before = this.speeds.get(piece) ?? 0;
        this.speeds.set(piece, speed);
        // A landing is a sudden loss of speed: from 200 to 70 counts, as 70 is below 80, but from
        // 200 to 90 does not. A bounce makes the speed negative and so counts too, if the fall
        // before it was faster than thud.
        if (before > thud && speed < 0.4 * before) this.land(piece);
      }
  }

  private onCut({ data }: Event<Incision>): void {
    const { startPoint, endPoint } = data;
    const dx = endPoint.x - startPoint.x;
    const dy = endPoint.y - startPoint.y;
    const length = Math.hypot(dx, dy);
    const place = { x: (startPoint.x + endPoint.x) / 2, y: (startPoint.y + endPoint.y) / 2 };
    // A cut from (0, 0) to (300, 400) gives a flash 500 long, centred on (150, 200) and turned by
    // about 53 degrees.
    this.flash(place, length, (Math.atan2(dy, dx) * 180) / Math.PI);
    const burst = this.put('crumbs', place, 0.8);
    burst.addComponent(Particles, { recipe: crumbs(this.kind, 0.6 * length), auto: true });
    const walker = this.node.parent!.first(CutPaveRoadRoleLogic);
    // Somebody who is already walking isn't startled, as the fright would replace the walking
    // motion.
    if (!walker?.roleSpine || walker.isMoveForward) return;
    walker.roleSpine.play('chijing').onEnd = () => walker.playRoleAnimation('daiji', true);
  }

  /** Before anybody sets foot on it, the new way turns green like the old one. */
  private onRoad(): void {
    for (const { textures } of grounds.uiSplitTextures)
      for (const piece of textures) {
        // Only pieces that a cut has freed have a body; standing ground is skipped.
        if (!piece.textureRigidBody) continue;
        sink(piece);
        // The strips become children of the piece and move with it. The piece's present angle is
        // passed along, since it may have turned in its fall.
        for (const strip of turf(piece.polygon, piece.node.angle, this.kind)) {
          strip.scaleY = 0;
          piece.node.add(strip);
          tween(strip).to(0.25, { scaleY: 1 }, ease.backOut).start();
        }
      }
  }

  private onOutcome({ data }: Event<{ win: boolean }>): void {
    const goal = this.node.parent!.child('end');
    if (data.win && goal) this.burst('joy', confetti, { x: goal.worldPlace.x, y: goal.worldPlace.y + 60 });
  }

  private flash(place: Point, length: number, angle: number): void {
    const line = this.put('flash', place, 0.25);
    assign(line, { angle, scaleX: length / flashPicture.width });
    line.add(node('picture', {}, [sprite(flashPicture)]));
    // The fade takes 0.22 seconds and the node lives for 0.25, so it isn't removed in mid-fade.
    tween(line).to(0.22, { scaleY: 0.1, opacity: 0 }, ease.sineIn).start();
  }

  private land(piece: CutPaveRoadTextuerPlusBase): void {
    sink(piece);
    // The outline is taken in world space, so a tilted piece gets its dust at its real extremes.
    // If it reaches from x 100 to 260 with its top at 40, the puffs appear at (100, 50) and (260,
    // 50).
    const outline = worldPolygon(piece.node, piece.polygon);
    const top = Math.max(...outline.map(({ y }) => y));
    const xs = outline.map(({ x }) => x);
    // In front of a gap's walls it would hide where the piece lies.
    for (const x of [Math.min(...xs), Math.max(...xs)]) this.burst('dust', smoke, { x, y: top + 10 }, 0.6);
    PlaySoundMgr.playSound('pengzhuang');
  }

  private burst(name: string, data: FigureData, world: Point, size = 1): void {
    const made = this.put(name, world, 0.7);
    made.scale = size;
    made.addComponent(Figure, { data }).play('animation');
  }
  private put(name: string, world: Point, seconds: number): Node {
    const made = new Node(name);
    assign(made, this.node.toLocal(world));
    this.node.add(made);
    this.scheduleOnce(() => made.destroy(), seconds);
    return made;
  }
}
