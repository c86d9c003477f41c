/*
 * Runs a jigsaw against the clock. Each drag step looks for an outline that the held piece matches
 * and remembers it; letting go either slides the piece there or sends it home. A piece enters
 * putNode only on arrival, and the level is won when that layer holds as many pieces as there are
 * outlines. Meanwhile a tick each second counts down to the loss.
 */
import { tone } from '../../../../art/drawing/palette';
import { GameLogicState, GamingData } from '../../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Label, type Node, type Point } from '../../../../engine';
import { polygonsMeet } from '../../../../engine/geometry';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { Outline } from '../../../../kits/shapes/outline';
import { JigsawLogicBase } from './JigsawLogicBase';
import { PuzzleNodeMoveLogic } from './PuzzleNodeMoveLogic';

/**
 * Turning taps keep adding to a piece's angle, so whole turns must not count: 450 and 90 differ by
 * 360 and match.
 */
const checkAngle = (a: Node, b: Node) => Math.abs(a.angle - b.angle) % 360 === 0;
/**
 * The points go through world space into the outline's own, where its recorded points can be
 * compared with them.
 */
const posChange = (outline: Node, points: readonly Point[], piece: Node) =>
  points.map((point) => outline.toLocal(piece.toWorld(point)));

/** Every piece has to lie on the outline of its name, turned and mirrored as that is, before the time is up. */
export class JigsawPuzzleGameLogic extends JigsawLogicBase {
  totalTime = 60;
  currTime = 0;
  private timeTitle!: Label;
  private currTipNode?: Node;
  private tipNodeColliderPoint: (readonly Point[])[] = [];

  override onLoad(): void {
    super.onLoad();
    this.timeTitle = this.node.child('timeLabel')!.get(Label)!;
    this.recordTipNodePoint();
    // totalTime is read here once, so a level has to set it before loading.
    this.currTime = this.totalTime;
    this.showTime();
    this.startCountDown();
    PlaySoundMgr.playMusic('bgm');
  }

  protected puzzleNodeMoveCallback(piece: Node): void {
    if (piece.parent === this.putNode) piece.moveTo(this.moveNode, 'local');
    const points = piece.get(PuzzleNodeMoveLogic)!.getColliderPoint();
    // The start of a drag brings the piece to full size, so its scale differs from the outline's
    // by mirroring alone. The index i pairs outlines with their recorded points, so the children
    // of tipNode must keep their order.
    const matches = (outline: Node, i: number) =>
      outline.name === piece.name &&
      checkAngle(piece, outline) &&
      piece.scaleX === outline.scaleX &&
      piece.scaleY === outline.scaleY &&
      polygonsMeet(posChange(outline, points, piece), this.tipNodeColliderPoint[i]);
    // Where several outlines match, the last child is taken.
    this.currTipNode = this.tipNode.children.filter(matches).at(-1);
    if (this.currTipNode) this.currTipNode.active = true;
    else this.resetTipNode();
  }
  protected puzzleNodeMoveEndCallback(piece: Node): void {
    const logic = piece.get(PuzzleNodeMoveLogic)!;
    const outline = this.currTipNode;
    // A drag without a step of its own must not find this one's outline.
    this.currTipNode = undefined;
    if (!outline) {
      logic.resetPos();
      piece.moveTo(this.moveNode, 'local');
      return;
    }
    // The outline's own x and y serve as the goal, so the layers of pieces and outlines have to
    // share one space.
    logic.slideTo(outline, () => {
      PlaySoundMgr.playSound('fangxia');
      piece.moveTo(this.putNode, 'local');
      this.onPlaced();
    });
  }
  protected onPlaced(): void {
    // A piece may arrive after the level has been decided, and must not win it then.
    if (!LevelOutcome.isDecided) this.checkWin();
  }

  protected checkWin(): void {
    if (this.putNode.children.length !== this.tipNode.children.length) return;
    this.win();
    this.playResultAnim();
  }
  protected override win(): void {
    // The clock stops first, so that no later tick can end a level already won.
    this.unschedule(this.countSecond);
    super.win();
    PlaySoundMgr.playSound('shengli');
  }

  private recordTipNodePoint(): void {
    this.tipNodeColliderPoint = this.tipNode.children.map((outline) => Outline.of(outline).points);
  }
  private resetTipNode(): void {
    for (const outline of this.tipNode.children) outline.active = false;
  }
  private startCountDown(): void {
    this.schedule(this.countSecond, 1);
  }
  private readonly countSecond = () => {
    // Ticks outside of play cost no time.
    if (GamingData.gameState !== GameLogicState.Playing) return;
    this.currTime--;
    this.showTime();
    if (this.currTime > 0) return;
    this.unscheduleAll();
    this.onTimeUp();
  };
  private onTimeUp(): void {
    // While a piece is still sliding this puts itself off and asks again, so the loss comes only
    // once nothing is under way.
    if (this.mayStillWin()) this.scheduleOnce(() => this.onTimeUp());
    else this.gameOver(false, 1);
  }
  private showTime(): void {
    this.timeTitle.text = `时间：${this.currTime}s`;
    // Time only runs down, so the colour never has to change back.
    if (this.currTime <= 10) this.timeTitle.color = tone.berry.base;
  }
}
