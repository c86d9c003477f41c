/*
 * Runs the maze from the finished line to the result. A line's end arrives as an event with world
 * points; the bee then flies along them, and when it lands its box is tested against the goal's,
 * which decides between celebrating and failing. Where the goal can be dragged, dropping it on the
 * bee wins without a flight. The flight, once made, is kept, so it also marks that the one attempt
 * has been used.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { GamingData } from '../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Figure, type Node, type Point, tween } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { Flight } from '../../../kits/moving/Flight';
import { LineMazeEvent } from './LineMazeEvent';

const resultDelay = 1;

/** The bee flies along the drawn line, and has to end at the honey. */
export class LineMazeGameLogic extends GameLogicBase {
  startNode!: Node;
  endNode!: Node;
  isCanMoveMaze = false;
  isCanMoveEndNode = false;
  roleMoveSpeed = 400;
  faultEndNode?: Node;
  hideFaultEnd = false;
  beeSpine?: Figure;
  honeySpine?: Figure;
  private flight?: Flight;

  /**
   * Stays true after the landing too, because the flight is never cleared; a second line therefore
   * cannot start another.
   */
  get isBeeMove(): boolean {
    return this.flight !== undefined;
  }

  override onLoad(): void {
    super.onLoad();
    [this.beeSpine, this.honeySpine] = [this.startNode, this.endNode].map((one) => one.children[0]?.get(Figure));
    this.listenTo(App.inst, LineMazeEvent.EndDrawLine, this.onEndDrawLine);
    this.listenTo(App.inst, LineMazeEvent.EndNodeMoveEnd, this.onEndNodeMoveEnd);
    // Each event is sent once, so whoever may be dragged must be listening within this half
    // second. Until then nothing can be dragged, which is why the sample solutions wait 0.6 first.
    this.scheduleOnce(() => {
      if (this.isCanMoveEndNode) App.inst.dispatchEventWith(LineMazeEvent.EndNodeMoveRegist);
      if (this.isCanMoveMaze) App.inst.dispatchEventWith(LineMazeEvent.MazeNodeMoveRegist);
    }, 0.5);
    this.beeSpine?.play('daiji', true);
    this.honeySpine?.play('daiji', true);
    PlaySoundMgr.playMusic('bgm');
    PlaySoundMgr.playSound('fly', true);
  }
  override onDisable(): void {
    super.onDisable();
    this.stopLoopSound('fly');
  }

  stopLoopSound(name: string): void {
    SoundMgr.stopSoundByRes(`${GamingData.curGameLevelConfig.folder}/res/sound/${name}`);
  }

  override onUpdateFrameLoop(dt: number): void {
    this.flight?.advance(dt);
  }

  onEndNodeMoveEnd(): void {
    // A drop anywhere else has no result, so the goal may be picked up and dropped again.
    if (this.checkStartPosInEndPos()) this.onGameOver(true);
  }
  onEndDrawLine({ data: { pointArr } }: Event<{ pointArr: readonly Point[] }>): void {
    if (this.isBeeMove) return;
    const way = pointArr.map((point) => this.node.toLocal(point));
    this.beeSpine?.play('move', true);
    this.turnTo(way[0]);
    this.flight = new Flight(this.startNode, way, this.roleMoveSpeed, {
      // At each point the bee turns towards the one after it; past the last there is none, and it
      // keeps its facing.
      onPoint: (index) => this.turnTo(way[index + 1]),
      done: () => this.onGameOver(this.checkStartPosInEndPos()),
    });
  }

  /** Both boxes have their corner where the node stands. */
  checkStartPosInEndPos(): boolean {
    // Uses x and y as they stand, so the two nodes need the same parent for the test to mean
    // anything.
    const [role, goal] = [this.startNode, this.endNode].map(({ x, y, width, height }) => ({ x, y, width, height }));
    return rectsMeet(role, goal);
  }

  onGameOver(win: boolean): void {
    if (LevelOutcome.isDecided) return;
    this.stopLoopSound('fly');
    if (win) this.celebrate();
    else this.fail();
  }

  /** Unflipped, the role looks to the left. */
  private turnTo(next?: Point): void {
    const { startNode: role } = this;
    // With the bee at 40 and the next point at 100, the sign is -1 and the figure is mirrored to
    // look right. Steps under 2 sideways are skipped: they would make it flicker, and a difference
    // of 0 would give a scale of 0.
    if (next && Math.abs(next.x - role.x) >= 2) role.scaleX = Math.sign(role.x - next.x) * Math.abs(role.scaleX);
  }

  private celebrate(): void {
    LevelOutcome.pass(true);
    PlaySoundMgr.playSound('shengli');
    this.beeSpine?.play('shengli', true);
    for (const one of [this.node.child('mazeLogic'), this.node.child('honeyNode'), this.faultEndNode])
      if (one) tween(one).to(0.5, { opacity: 0 }).start();
    // The bee waits while the rest fades, then grows in the middle for another half second; the
    // sign of scaleX keeps its facing. The result is asked for only after that, a second in.
    tween(this.startNode)
      .delay(0.5)
      .to(0.5, { x: 0, y: 0, scaleX: 2 * Math.sign(this.startNode.scaleX), scaleY: 2 })
      .call(() => this.gameOver(true, resultDelay))
      .start();
  }

  private fail(): void {
    this.gameOver(false, resultDelay);
    const { faultEndNode: wrong } = this;
    // The wrong goal changes only what is shown, since the level is lost wherever the bee missed
    // the honey.
    const isAtWrong = wrong && rectsMeet(this.startNode.box(), wrong.box());
    this.beeSpine?.play(isAtWrong ? 'cuowu' : 'shibai', true);
    if (!isAtWrong) return;
    if (this.hideFaultEnd) wrong.active = false;
    else wrong.first(Figure)?.play('cuowu', true);
  }
}
