/*
 * Runs the liquids of a pin level from source to outcome. Each source feeds drops into one shared
 * particle system on a timer. Every update reads that system's contacts to count hits on fish and
 * shark and to let water turn into what it touches; the late update then drops what has fallen
 * away and lays pictures over the rest. The outcome leaves as a GameOver event, and the game logic
 * that hears it sets isGameOver here, which stops the counting. The physics works in metres and
 * the nodes in units, so positions are converted on the way in and out.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { assign, Component, instantiate, type Node, type Point, type Prefab, stage } from '../../../engine';
import { type Drops, physics } from '../../../engine/physics';
import { unitsPerMetre } from '../../../engine/units';
import type { MetaBallsRenderer } from '../../../kits/water/MetaBallsRenderer';
import type { CCFishLogic } from './CCFishLogic';
import type { CCShaYuNodeLogic } from './CCShaYuNodeLogic';
import { ParticleType, type WaterParticleInfo } from './PinDef';
import type { SeaCreature } from './SeaCreature';
import { WaterShowPrefabLogic } from './WaterShowPrefabLogic';

const dropRadius = 8;
/** Drops that have fallen so far below the screen are gone. */
const depth = 200;
const mixSeconds = 0.05;

/** Makes the liquids, shows their drops, mixes them, and counts what reaches fish and shark. */
export class WaterSpawnLogic extends Component {
  waterDensity = 1;
  waterGravityScale = 1;
  waterParInfoArr: readonly WaterParticleInfo[] = [];
  fishLogic?: CCFishLogic;
  shaYuLogic?: CCShaYuNodeLogic;
  showPrefab!: Prefab;
  /** Joins the drops into one surface. */
  surface?: MetaBallsRenderer;

  particleSystem!: Drops;
  isGameOver = false;
  /** Pictures from this number on are free in this frame. */
  private shown = 0;

  /**
   * The sources start last, because their ticks add to the particle system made here. Its maximum
   * sums up the finite sources only; an endless one adds 0.
   */
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.particleSystem = physics.liquid({
      owner: this,
      radius: dropRadius / unitsPerMetre,
      density: this.waterDensity,
      gravityScale: this.waterGravityScale,
      maxCount: this.waterParInfoArr.reduce((sum, { isInfinite, parNum }) => sum + (isInfinite ? 0 : parNum), 0),
    });
    this.surface?.SetParticles(this.particleSystem);
    for (const source of this.waterParInfoArr) this.open(source);
  }
  override onDisable(): void {
    this.particleSystem.destroy();
  }

  onGameOver(): void {
    // Stops the sources, and also any mixing that is still waiting.
    this.unscheduleAll();
  }

  override update(): void {
    if (this.isGameOver) return;
    const { bodyContacts, particleContacts } = this.particleSystem;
    for (const { id, shape } of bodyContacts) {
      if (shape.node.name === this.fishLogic?.node.name) this.hitFish(this.fishLogic, id);
      if (shape.node.name === this.shaYuLogic?.node.name) this.harm(this.shaYuLogic, id, true);
    }
    const spoilt = particleContacts.filter(({ first }) => this.kindOf(first) === ParticleType.Water);
    if (!spoilt.length) return;
    this.scheduleOnce(() => {
      for (const { first, second } of spoilt) {
        // Read only now, after the delay: a drop that has gone meanwhile gives None, which is 0
        // and is skipped. If water drop 7 touched lava drop 9, drop 7 becomes lava.
        const kind = this.kindOf(second);
        if (kind) this.particleSystem.setKind(first, kind);
      }
    }, mixSeconds);
  }

  override lateUpdate(): void {
    const drops = this.particleSystem;
    const lowest = (stage.bottom - depth) / unitsPerMetre;
    // Runs backwards, since each removal shortens the list that is being walked.
    for (let i = drops.count - 1; i >= 0; i--) if (drops.y[i] <= lowest) drops.remove(drops.id[i]);
    this.returnAll();
    const origin = this.node.worldPlace;
    for (let i = 0; i < drops.count; i++) {
      const speck = this.getQiu();
      speck.get(WaterShowPrefabLogic)!.showPar(drops.kind[i]);
      // Takes off only this node's position, so the pictures fit the drops only while the node is
      // neither scaled nor turned.
      speck.x = drops.x[i] * unitsPerMetre - origin.x;
      speck.y = drops.y[i] * unitsPerMetre - origin.y;
    }
    // Spare pictures are hidden and kept for later frames. Children are matched by index, so this
    // node must hold nothing but specks.
    for (const [i, speck] of this.node.children.entries()) speck.active = i < this.shown;
  }

  /** A free picture of a drop. */
  getQiu(): Node {
    // The pool grows only when every picture is in use, up to the largest number of drops shown at
    // once.
    if (this.shown === this.node.children.length) this.node.add(assign(instantiate(this.showPrefab), { scale: 0.25 }));
    return this.node.children[this.shown++];
  }
  returnAll(): void {
    this.shown = 0;
  }
  convertToPWorld({ x, y }: Point): Point {
    return { x: x / unitsPerMetre, y: y / unitsPerMetre };
  }

  private open({ parType, isInfinite, parNum, parPosNode }: WaterParticleInfo): void {
    // A copy, because the tick shifts x.
    const point = { ...parPosNode.worldPlace };
    const interval = isInfinite ? 0.2 : 0.04;
    const total = isInfinite ? Number.POSITIVE_INFINITY : Math.max(1, parNum);
    let [seconds, ticks] = [0, 0];
    // Counted here, since a timer would round the interval up to whole steps.
    const tick = (dt: number) => {
      seconds += dt;
      // Measures against the total time, so lateness does not pile up: at 60 steps a second and
      // 0.04 s, the first drop comes at step 3 (0.05 s) and the second at step 5 (0.083 s). The
      // tiny allowance absorbs rounding errors.
      if (seconds < (ticks + 1) * interval - 1e-9) return;
      // The shifts run 0, +8, -8, so the drops start at x, x + 8, x and do not all fall in one
      // column.
      point.x += dropRadius * ((++ticks % 3) - 1);
      this.particleSystem.add(this.convertToPWorld(point), parType);
      if (ticks === total) this.unschedule(tick);
    };
    this.schedule(tick);
  }

  private kindOf(id: number): ParticleType {
    const drops = this.particleSystem;
    const at = drops.id.indexOf(id);
    // Entries from count on are not live drops, so a match there counts as None.
    return at >= 0 && at < drops.count ? drops.kind[at] : ParticleType.None;
  }

  private hitFish(fish: CCFishLogic, id: number): void {
    // With a limit of 20, the 21st different drop of water saves the fish; a drop that keeps
    // touching it counts once.
    if (this.kindOf(id) !== ParticleType.Water) this.harm(fish, id, false);
    else if (exceeds(fish.hitWaterArr, id, fish.waterNum)) {
      fish.playWinAni();
      announce(true);
    }
  }

  /**
   * Lava ends the level for both creatures, but lavaWins makes it a win for the shark and a loss
   * for the fish; venom loses either way. With a limit of 10 the 11th drop decides.
   */
  private harm(creature: SeaCreature, id: number, lavaWins: boolean): void {
    const kind = this.kindOf(id);
    if (kind === ParticleType.Lave && exceeds(creature.hitLaveArr, id, creature.laveNum)) {
      creature.playLaveAni();
      announce(lavaWins);
    } else if (kind === ParticleType.venom && exceeds(creature.hitVenomArr, id, creature.venomNum)) {
      creature.playDuyeAnim();
      announce(false);
    }
  }
}

/** Counts a drop, and tells whether it is a new one beyond the limit. */
const exceeds = (hits: Set<number>, id: number, limit: number) => !hits.has(id) && hits.add(id).size > limit;

const announce = (result: boolean) => App.inst.dispatchEventWith(EventDef.GameOver, { result });
