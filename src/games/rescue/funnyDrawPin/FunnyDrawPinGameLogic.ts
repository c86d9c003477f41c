import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Figure } from '../../../engine';
import { unitsPerMetre } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { ParticleType } from './PinDef';
import { basinTop } from './plumbing';
import { WaterSpawnLogic } from './WaterSpawnLogic';

/** So few drops of a kind decide nothing. */
const dregs = 5;
/** Long enough for the last drops to land and to mix. */
const patience = 2.5;

/** Ends the level on the spawner's word, or when all that could win it has run off. */
export class FunnyDrawPinGameLogic extends GameLogicBase {
  override winDelay = 1.4;
  override loseDelay = 1.2;
  private spawner!: WaterSpawnLogic;
  private drySeconds = 0;

  override onLoad(): void {
    super.onLoad();
    this.spawner = this.node.first(WaterSpawnLogic)!;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  override onUpdateFrameLoop(dt: number): void {
    if (this.spawner.isGameOver) return;
    this.drySeconds = this.hasHope() ? 0 : this.drySeconds + dt;
    if (this.drySeconds < patience) return;
    this.spawner.fishLogic?.node.first(Figure)?.play('shibai');
    this.node.child('dry')!.active = true;
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
  }

  onGameOver({ data: { result } }: Event<{ result: boolean }>): void {
    if (this.spawner.isGameOver) return;
    this.spawner.isGameOver = true;
    this.gameOver(result, result ? this.winDelay : this.loseDelay);
  }

  /** Whether water, or lava for a shark, is still above the basins. */
  private hasHope(): boolean {
    const { particleSystem: drops, shaYuLogic, waterParInfoArr } = this.spawner;
    const isOfUse = (kind: ParticleType) => kind === ParticleType.Water || (kind === ParticleType.Lave && !!shaYuLogic);
    const line = this.node.toWorld({ x: 0, y: basinTop }).y / unitsPerMetre;
    let left = 0;
    for (let i = 0; i < drops.count; i++) if (drops.y[i] > line && isOfUse(drops.kind[i])) left++;
    return left > dregs || waterParInfoArr.some(({ isInfinite, parType }) => isInfinite && isOfUse(parType));
  }
}
