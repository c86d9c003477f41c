/*
 * Runs a level of the climb. The first tap starts it, and later ones make the figure jump. In each
 * frame the blocks move first, then the figure, and only then are their shapes compared, so that
 * landing and collision are judged by the places of the same frame. A landing raises the height at
 * which the figure comes to rest, and the level is won once it rests on the last block. Wins and
 * losses both go out as a GameOver event, which comes back to onGameOver here.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GamingData } from '../../../core/app/GamingData';
import { StorageData } from '../../../core/save/StorageData';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, type Node, overlaps, type Rect, stage, stopTweens, type TouchEvent, tween } from '../../../engine';
import { polygonsMeet, rectCorners } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { outcomeOf } from '../../../flow/rules/LevelOutcome';
import { notYet } from '../../../kits/input/notYet';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { ReachTheTopBlock } from './ReachTheTopBlock';
import { ReachTheTopEvent, ReachTheTopRoleState } from './ReachTheTopDef';
import { ReachTheTopRole } from './ReachTheTopRole';

/**
 * The whole width of the shaking: the root strays by up to 5 to either side of its place.
 */
const shakeRange = 10;

/** Taps make the figure jump. A block under its feet is its next floor, one in its side ends the climb. */
export class ReachTheTopGameLogic extends GameLogicBase {
  /** The view climbs from the landing on this floor on. */
  moveFloor = 4;
  /** Where it then puts the floor, in this node's space. */
  floorTargetY = 0;
  /** The next floor. */
  curFloorIndex = 0;
  private root!: Node;
  private role!: ReachTheTopRole;
  private blocks: ReachTheTopBlock[] = [];
  private isStarted = false;
  private isEnded = false;
  /**
   * The overlaps switch is shared by the whole engine, so its former value is kept and put back on
   * disabling.
   */
  private hadOverlaps = true;
  /** The root's height once the view has climbed. */
  private restY = 0;

  override onLoad(): void {
    super.onLoad();
    this.root = this.node.find('mask/root')!;
    this.restY = this.root.y;
    this.role = this.root.first(ReachTheTopRole)!;
    // Sorted from the lowest up, because curFloorIndex counts floors by their place in this list.
    this.blocks = this.root
      .child('blockRoot')!
      .all(ReachTheTopBlock)
      .sort((a, b) => a.node.y - b.node.y);
    this.root.child('playTimes')!.get(Label)!.text = `已尝试\n${countTry()}次`;
    tween(this.node.child('startTip')!).blink(1, 1).forever().start();
  }
  override onEnable(): void {
    this.hadOverlaps = overlaps.enabled;
    overlaps.enabled = true;
    this.listenTo(this.node.child('touch')!, 'start', this.onTouchStart);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, ReachTheTopEvent.onFallDown, this.onFallDown);
  }
  override onDisable(): void {
    super.onDisable();
    overlaps.enabled = this.hadOverlaps;
  }

  onTouchStart({ location }: TouchEvent): void {
    // After the end taps do nothing, not even the hint that it is too early.
    if (this.isEnded) return;
    if (this.isStarted) {
      if (!this.role.jump()) notYet(location);
      return;
    }
    this.isStarted = true;
    const startTip = this.node.child('startTip')!;
    stopTweens(startTip);
    startTip.active = false;
    PlaySoundMgr.playSound('click');
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!this.isStarted) return;
    for (const block of this.blocks) block.onUpdate(dt);
    this.role.onUpdate(dt);
    this.checkRoleFallDown();
    this.checkCollide();
  }

  private meets(rect: Rect): boolean {
    return polygonsMeet(this.role.getCollidePoints(), rectCorners(rect));
  }

  private checkRoleFallDown(): void {
    if (this.role.state !== ReachTheTopRoleState.Fall) return;
    // Counts the floor it stands on, which is one before the next, and everything above it. At
    // curFloorIndex 0 there is none yet, and the ground catches the figure.
    const floors = this.blocks.slice(Math.max(0, this.curFloorIndex - 1)).map((block) => block.getBlockCollider());
    if ([...floors, this.root.child('ground')!.worldBox()].some((rect) => this.meets(rect))) this.role.readyFallDown();
  }

  private checkCollide(): void {
    // Floors already climbed are left out, or standing on one would count as landing again and
    // again.
    for (const block of this.blocks.slice(this.curFloorIndex)) {
      // Asked in every round, since a hit earlier in this loop may have ended the game.
      if (this.isEnded) return;
      const rect = block.getBlockCollider();
      if (!this.meets(rect)) continue;
      const feet = this.role.node.worldPlace;
      const top = { x: feet.x, y: rect.y + rect.height };
      // With a block from y 300 to 366, feet at 366 or higher land on it; feet at 365 are hit from
      // the side.
      if (feet.y < top.y) {
        this.fail(block);
        continue;
      }
      console.log('跳上去了');
      // The figure moves by its own y within the root, so the world height has to be converted.
      this.role.setStartY(this.root.toLocal(top).y);
      block.hideArrow();
      this.root.first(EffectPool)?.play(top);
      PlaySoundMgr.playSound('xiaowan');
      // The index is raised only afterwards, so the floor just reached is number curFloorIndex +
      // 1. With moveFloor 4 the view first climbs on the fourth.
      if (this.curFloorIndex + 1 >= this.moveFloor) this.moveRoot(block);
      this.curFloorIndex++;
    }
  }

  private fail(block: ReachTheTopBlock): void {
    console.log('撞飞了');
    this.shakeRoot();
    this.role.fly(block.speed);
    PlaySoundMgr.playSound('pengzhuang');
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
  private onFallDown(): void {
    // Touching the last block is not enough; the win waits until the figure has come to rest on
    // it.
    if (this.curFloorIndex >= this.blocks.length) this.win();
  }
  private win(): void {
    this.role.playWin();
    App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
  private onGameOver({ data }: Event): void {
    // Only the first outcome counts, so nothing that arrives later can turn a win into a loss.
    if (this.isEnded) return;
    this.isEnded = true;
    const { win } = outcomeOf(data);
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }

  private moveRoot({ node: block }: ReachTheTopBlock): void {
    // The wanted place in the block's own space, less where it is: if the target is at 100 and the
    // block at 300, the root moves by -200.
    const y = block.parent!.toLocal(this.node.toWorld({ x: 0, y: this.floorTargetY })).y - block.y;
    // Noted before the tween has run, so that a shake that interrupts the climb still knows where
    // it should end.
    this.restY = this.root.y + y;
    tween(this.root).by(0.2, { y }).start();
  }
  private shakeRoot(): void {
    const offset = () => (stage.randomLook() - 0.5) * shakeRange;
    // A climb still under way would pull against the shaking. The last step goes to restY and so
    // completes it.
    stopTweens(this.root);
    const shake = tween(this.root);
    for (let i = 0; i < 6; i++) shake.to(0.05, { x: offset(), y: this.restY + offset() });
    shake.to(0.05, { x: 0, y: this.restY }).start();
  }
}

/** Saves this try, and answers how many came before it. A level on a bare stage has no save. */
function countTry(): number {
  const played = StorageData.getCurrPlayerData()?.playerData.reachTheTopPlayedMap;
  if (!played) return 0;
  // With 2 tries saved this answers 2 and stores 3; a level not played yet answers 0.
  const count = played[GamingData.curGameLevel] ?? 0;
  played[GamingData.curGameLevel] = count + 1;
  StorageData.savePlayerData();
  return count;
}
