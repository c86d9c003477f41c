/*
 * Runs the end of a rope game: once the stroke is finished the rope tightens, things move and the
 * countdown runs, and when the rope is done the things are judged. A subclass says which things
 * there are, how they move, how a loss looks and what is cleared away. The shared game state makes
 * sure that only the first verdict counts.
 */
import type { Event } from '../../../../core/app/Event';
import { GameLogicState, GamingData } from '../../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { distance, pointInPolygon } from '../../../../engine/geometry';
import { DLPConstant } from '../rope/DLPDef';
import { DLPSpineObject } from '../rope/DLPSpineObject';
import { DrawlinePuzzleGameLogic } from '../rope/DrawlinePuzzleGameLogic';
import type { DLPColliderBase } from './DLPColliderBase';

const { Pull, Win, Lose } = DLPConstant.SpineAni;
/** A stroke that begins so near to a post begins there. */
const reach = 120;
const isOver = () => GamingData.gameState === GameLogicState.GameOver;

/** The rope shall hold all wanted things and no others. */
export abstract class EnclosureLogic extends DrawlinePuzzleGameLogic {
  player!: DLPSpineObject;
  abstract readonly gameObjects: readonly DLPColliderBase[];
  /** The stroke itself held the right things, but began far from both posts: the rope has gone round by them. */
  isAstray?: boolean;

  override onLoad(): void {
    this.player = this.node.first(DLPSpineObject)!;
    super.onLoad();
  }

  override onUpdateFrameLoop(dt: number): void {
    super.onUpdateFrameLoop(dt);
    if (this.rope.drawFinish) {
      // Before the rope has moved anything.
      this.isAstray ??= this.isDrawnAstray();
      this.player.playAnimation(Pull, true);
      this.moveObjects();
      this.countDown.onUpdate(dt);
    }
    // The rope is judged only when it is done; until then each frame ends here.
    if (!this.rope.deleteFinish) return;
    this.countDown.node.active = false;
    this.onGameOver({ data: this.checkGameOver() });
  }

  /**
   * Both posts must be farther than 120 from the start of the stroke; a start 100 from either one
   * is not astray. The things are tested against the stroke as drawn, not against the rope.
   */
  private isDrawnAstray(): boolean {
    const { drawn, ropeStartPos, ropeEndPos } = this.rope;
    return (
      [ropeStartPos, ropeEndPos].every((post) => distance(post, drawn[0]) > reach) &&
      this.gameObjects.every(({ node, isWanted }) => pointInPolygon(node, drawn) === isWanted)
    );
  }

  isInside({ node }: DLPColliderBase): boolean {
    // Asks the rope as it lies now, so the answer can change while it tightens.
    return pointInPolygon(node, this.rope.getAllRopeNodePoint());
  }
  checkIsAllBallInPolygon(): boolean {
    return this.gameObjects.every((thing) => !thing.isWanted || this.isInside(thing));
  }
  checkIsNoShoeInPolygon(): boolean {
    return this.gameObjects.every((thing) => thing.isWanted || !this.isInside(thing));
  }
  checkGameOver(): boolean {
    return this.checkIsAllBallInPolygon() && this.checkIsNoShoeInPolygon();
  }

  onCountDownTimeFinish(): void {
    this.onGameOver({ data: this.checkIsAllBallInPolygon() });
  }

  onGameOver({ data }: Pick<Event<unknown>, 'data'>): void {
    // This can be called again in later frames, and must then neither play the sound nor clear
    // anything twice.
    if (isOver()) return;
    const win = data === true;
    if (win) PlaySoundMgr.playSound(DLPConstant.Sound.shengli);
    this.gameOver(win, this.failDelayTime);
    this.player.playAnimation(win ? Win : this.loseAni(), true);
    // Comes last, since the choice of the losing motion may still ask which things lie in the
    // rope.
    this.clearObjects(win);
  }

  override gameOver(win: boolean, delay = 0): void {
    if (isOver()) return;
    // Set before the base class is told, so that a call made from there finds the game already
    // over.
    GamingData.gameState = GameLogicState.GameOver;
    super.gameOver(win, delay);
  }

  protected moveObjects(): void {}
  protected loseAni(): string {
    return Lose;
  }
  protected clearObjects(_win: boolean): void {}
}
