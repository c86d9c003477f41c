/*
 * Runs the bead puzzle from touch to result. A touch is tested against the circle of each bead,
 * and hits gather in selectedBeads until the third one either removes all three or releases them.
 * Each frame is handed on to the role, which reports the end through the GameOver event on App;
 * onGameOver then halts the ceiling and passes the result to the base class.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../../engine';
import { BodyCircle, type RigidBody } from '../../../../engine/physics';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { EffectPool } from '../../../../kits/screen/EffectPool';
import { EliminateBeadBead } from './EliminateBeadBead';
import { EliminateBeadRole } from './EliminateBeadRole';

/** Three taps on beads of one colour take them out of the role's way, while the ceiling sinks. */
export class EliminateBeadGameLogic extends GameLogicBase {
  downDelay = 1;
  downSpeed = 10;
  /**
   * Must be set before downDelay has passed, when the scheduled call gives it its speed.
   */
  top!: RigidBody;
  beads: EliminateBeadBead[] = [];
  selectedBeads: EliminateBeadBead[] = [];
  private role!: EliminateBeadRole;

  override onLoad(): void {
    super.onLoad();
    this.beads = this.node.child('beadRoot')!.all(EliminateBeadBead);
    this.role = this.node.first(EliminateBeadRole)!;
    this.scheduleOnce(() => {
      this.top.velocity = { x: 0, y: -this.downSpeed };
    }, this.downDelay);
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.onTouchStart);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  override onUpdateFrameLoop(dt: number): void {
    this.role.onUpdate(dt);
  }

  onTouchStart({ location }: TouchEvent): void {
    // Removing beads replaces this.beads while the loop still walks the old array, so the valid
    // check skips beads destroyed by an earlier hit of the same touch.
    for (const bead of this.beads) if (bead.node.valid && this.hitTest(bead, location)) this.selectBead(bead);
  }
  /**
   * The touch is brought into the bead's own space, where the circle's offset and radius are
   * given.
   */
  hitTest({ node }: EliminateBeadBead, world: Point): boolean {
    const { offset, radius } = node.get(BodyCircle)!;
    const { x, y } = node.toLocal(world);
    return Math.hypot(x - offset.x, y - offset.y) < radius;
  }

  selectBead(bead: EliminateBeadBead): void {
    // A second tap on a selected bead changes nothing, so one bead cannot count twice towards the
    // three.
    if (this.selectedBeads.includes(bead)) return;
    this.selectedBeads.push(bead);
    bead.setSelect(true);
    if (this.selectedBeads.length < 3) return;
    if (this.selectedBeads.every(({ id }) => id === bead.id)) this.eliminateBeads();
    else this.clearSelectedBeads();
  }
  clearSelectedBeads(): void {
    for (const bead of this.selectedBeads.splice(0)) bead.setSelect(false);
  }
  eliminateBeads(): void {
    // Splicing empties the selection and keeps its beads at hand, so the next tap starts a new
    // set.
    const gone = this.selectedBeads.splice(0);
    this.beads = this.beads.filter((bead) => !gone.includes(bead));
    for (const { node } of gone) {
      // The effect needs the node's place, so it is played before the node is destroyed.
      this.node.first(EffectPool)?.play(node.worldPlace);
      node.destroy();
    }
  }

  onGameOver({ data: win }: Event<boolean>): void {
    this.top.velocity = { x: 0, y: 0 };
    if (win) PlaySoundMgr.playSound('shengli');
    else this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
