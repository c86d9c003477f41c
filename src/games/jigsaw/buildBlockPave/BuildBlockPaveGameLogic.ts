/*
 * Runs a round: checks where blocks may lie, starts the walk and settles the outcome. While blocks
 * are being laid, their callbacks come here and are answered by isInTheWay, which knows the ground
 * and the other blocks. The start button locks the blocks and sends GameStart; from then on the
 * frame loop feeds both the countdown and the walker. Whoever ends the round sends GameOver, and
 * onGameOver alone turns that into the result, the sounds and the ghost.
 */
import { white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import { assign, Figure, type Node, type Point } from '../../../engine';
import { polygonsMeet } from '../../../engine/geometry';
import { BodyPolygon } from '../../../engine/physics';
import { CountDown } from '../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { worldPolygon } from '../../../kits/shapes/outline';
import { BBPMoveNodeLogic } from './BBPMoveNodeLogic';
import { BBPRoleNodeLogic } from './BBPRoleNodeLogic';
import { BuildBlockPaveLogicType, GameStart, type RoleReport } from './BuildBlockPaveDef';
import { turned } from './things';

const red = '#FF0000';

/** Blocks are laid into the gaps of a road; at the press of a button the role tries to walk across. */
export class BuildBlockPaveGameLogic extends GameLogicBase {
  /** Who waits at the goal. */
  endSpine?: Figure;
  version = BuildBlockPaveLogicType.OriginalVersion;
  isHideEndRole = false;
  @autoFindNode('moveNode') moveNode!: Node;
  @autoFindNode('mapNode') mapNode!: Node;
  @autoFindNode('btnStart') btnStart!: Node;
  @autoFindNode('youlingSpine') youlingSpine!: Node;
  private countDown!: CountDown;
  private role!: BBPRoleNodeLogic;
  private blocks: BBPMoveNodeLogic[] = [];
  private isStarted = false;
  private isGameOver = false;

  override onLoad(): void {
    super.onLoad();
    this.countDown = this.node.first(CountDown)!;
    this.role = this.node.first(BBPRoleNodeLogic)!;
    // The walker's onLoad reads the version, so it has to be handed over before that runs.
    this.role.setVersion(this.version);
    this.blocks = this.moveNode.all(BBPMoveNodeLogic);
    for (const block of this.blocks) {
      block.setVersion(this.version);
      block.setIsCanMove(true);
      block.setTouchCallBack(this.touchNodeMoveCallback.bind(this), this.touchNodeEndCallback.bind(this));
      block.setDoubleClickCallback(this.doubleClickCallback.bind(this));
      // Handed over as a question and not as an answer, since the room changes with every block
      // that is moved.
      block.hasRoomToTurn = () => this.hasRoomToTurn(block.node, block.outline.points);
    }
    this.btnStart.on('start', this.clickBtnStart, this);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.endSpine?.play('daiji', true);
    PlaySoundMgr.playMusic('bgm');
  }

  override onUpdateFrameLoop(dt: number): void {
    // The time does not run while blocks are being laid, and neither time nor walker goes on after
    // the end.
    if (!this.isStarted || this.isGameOver) return;
    this.countDown.onUpdate(dt);
    this.role.onUpdate(dt);
  }

  /** Whether an outline of the world meets the ground, or any block but this one. */
  isInTheWay(block: Node, outline: readonly Point[]): boolean {
    return (
      this.mapNode.children.some((land) => polygonsMeet(worldPolygon(land, land.get(BodyPolygon)!.points), outline)) ||
      this.blocks.some((other) => other.node !== block && other.meets(outline))
    );
  }

  private touchNodeMoveCallback(block: Node, outline: readonly Point[]): void {
    // Keeps the walker in front of the block that is being carried past.
    this.role.node.zIndex = block.zIndex + 1;
    // The outline comes in the block's own coordinates and is brought into the world first, where
    // ground and blocks are compared.
    block.color = this.isInTheWay(block, worldPolygon(block, outline)) ? red : white;
  }
  private touchNodeEndCallback(block: Node, outline: readonly Point[]): void {
    // Tells the block whether it lies in the way, so that it can decide where to go.
    block.get(BBPMoveNodeLogic)!.resetPos(this.isInTheWay(block, worldPolygon(block, outline)));
  }
  private doubleClickCallback(block: Node, outline: readonly Point[]): void {
    // The angle stays below 360: from 270 a turn leads to 0.
    if (this.hasRoomToTurn(block, outline)) block.angle = (block.angle + 90) % 360;
  }
  private hasRoomToTurn(block: Node, outline: readonly Point[]): boolean {
    // Tests the outline as it would lie after a quarter turn, before anything moves. A block that
    // leans or is in the middle of a turn, say at 45, is refused, since its angle is no multiple
    // of 90.
    return block.angle % 90 === 0 && !this.isInTheWay(block, worldPolygon(block, turned(outline, 1)));
  }

  private clickBtnStart(): void {
    // Locked before the event goes out, so that no block can be moved once the walk is under way.
    for (const block of this.blocks) block.setIsCanMove(false);
    App.inst.dispatchEventWith(GameStart);
    this.isStarted = true;
    // Removed after the first press, so a second one cannot send GameStart again.
    this.btnStart.off('start', this.clickBtnStart, this);
  }
  private onCountDownTimeFinish(): void {
    if (this.isGameOver) return;
    // Sent without isPlayYl, so running out of time shows no ghost; the walker stops through its
    // own listener to the same countdown event.
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
    this.role.playRoleAnimation('shibai', false);
  }
  private onGameOver({ data: { result, isPlayYl } }: Event<RoleReport>): void {
    this.isGameOver = true;
    this.gameOver(result, result ? this.winDelay : this.loseDelay);
    if (result) {
      PlaySoundMgr.playSound('shengli');
      this.endSpine?.play('shengli', true);
      if (this.endSpine && this.isHideEndRole) this.endSpine.node.active = false;
    } else if (isPlayYl) {
      // The ghost takes over the walker's local position as it is, which fits only if both nodes
      // have parents with the same coordinates.
      const { x, y } = this.role.node;
      assign(this.youlingSpine, { x, y, active: true });
      this.youlingSpine.first(Figure)!.play('shibai');
    }
  }
}
