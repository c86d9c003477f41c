/*
 * Runs one round from setting obstacles to win or loss. Obstacles are marked in a matrix, 1 for
 * blocked and 0 for free, indexed by row, then column. The start button or the last obstacle in
 * stock begins the run: the box stops listening, each mover plans its route on that matrix once,
 * and the frame loop moves them. Announced attacks can lose the round; it is won when all movers
 * have given up.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Label, type Point } from '../../../../engine';
import { DuelLogic } from '../../common/turns/DuelLogic';
import { AStarBox } from './AStarBox';
import { AStarEventDef, AStarGameObjectAniName } from './AStarDef';
import { AStarMoveTarget, AStarObstacleRoot, AStarStaticTarget } from './pieces';

/** The player sets his obstacles; then the movers run, and all of them must be stopped. */
export class AStarGameLogic extends DuelLogic {
  /** The stock; at least 1. */
  orignObscaleCount = 20;
  obscaleCount = 0;
  private _aStarMatrix: number[][] = [];
  /**
   * The start takes the number of movers off this. Two targets and two movers leave 0, so the
   * first attack brings it to -1 and loses the round.
   */
  private _curLiveTargetCount = 0;
  private _startTag = false;
  private box!: AStarBox;
  private layer!: AStarObstacleRoot;
  private movers: AStarMoveTarget[] = [];
  private targets: AStarStaticTarget[] = [];

  override onLoad(): void {
    super.onLoad();
    this.box = this.node.first(AStarBox)!;
    // Not in `start`: a finger may set an obstacle before the first step.
    this._aStarMatrix = Array.from({ length: this.box.line }, () => Array(this.box.row).fill(0));
    this.layer = this.node.first(AStarObstacleRoot)!;
    this.movers = this.node.all(AStarMoveTarget);
    this.targets = this.node.all(AStarStaticTarget);
    this._curLiveTargetCount = this.targets.length;
    this.setStock(this.orignObscaleCount);
    // The cell is blocked before the stock falls, because a stock of 0 starts the run at once and
    // the routes must already know the last obstacle.
    this.listenTo(App.inst, AStarEventDef.AddObscale, ({ data: place }: Event<Point>) => {
      this.block(place);
      this.setStock(this.obscaleCount - 1);
    });
    this.listenTo(App.inst, AStarEventDef.StaticTargetPlayAni, () => {
      if (--this._curLiveTargetCount <= 0 && !this.isGameOver) this.onGameOver(false);
    });
  }
  override start(): void {
    // These are the map's own obstacles; one that a finger has set by now is just marked again.
    for (const { worldPlace } of this.layer.allObscales) this.block(worldPlace);
  }

  onClickStartBtn(): void {
    // Both the button and the used-up stock lead here; a second pass would plan again and lower
    // the count twice.
    if (this._startTag) return;
    this._startTag = true;
    PlaySoundMgr.playSound('kaichang');
    this.node.child('btnStart')!.active = false;
    this.box.closeTouchListen();
    for (const mover of this.movers) mover.plan(this._aStarMatrix, this.box);
    for (const target of this.targets) target.playAnimation('jinzhang', true);
    this._curLiveTargetCount -= this.movers.length;
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!this._startTag) return;
    this.layer.order();
    for (const mover of this.movers) mover.onUpdate(dt);
    // `sucTag` is set when a stopped mover's attack animation ends, so the win waits for the last
    // of them.
    if (this.isGameOver || !this.movers.every(({ sucTag }) => sucTag)) return;
    for (const target of this.targets) target.playAnimation(AStarGameObjectAniName.shengli, true);
    this.onGameOver(true);
  }

  private block(world: Point): void {
    // A place outside the box gives no cell and marks nothing.
    const cell = this.box.getAStarPosByCCPos(world);
    if (cell) this._aStarMatrix[cell.y][cell.x] = 1;
  }
  private setStock(count: number): void {
    this.obscaleCount = count;
    this.node.child('ObscaleCountRoot')!.first(Label)!.text = `x${count}`;
    if (count === 0) this.onClickStartBtn();
  }
}
