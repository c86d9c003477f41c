/*
 * Runs a round in which cells are tapped against a clock and a limited number of misses. `onLoad`
 * looks up the labels and the grid, shows the starting counts and starts a one-second timer; from
 * then on each tap goes through `clickGrid` to `find` or `miss`. Clock, finds and misses all end
 * in `finish`, where `isGameOver` lets only the first outcome through. A subclass can replace
 * `clickGrid` and the title and still use the counting here.
 */
import { GamingData } from '../../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Label, type Node, stopTweens, type TouchEvent, tween } from '../../../../engine';
import { GameLogicBase, GameLogicState } from '../../../../flow/rules/GameLogicBase';
import { OneTap } from '../../../../kits/input/OneTap';
import { refuseAt } from '../../../../kits/screen/refusal';
import { Onlooker } from './Onlooker';

/** Faults are to be tapped within a time and a number of misses: here the wrong characters of a diary. */
export class FindFaultGameLogic extends GameLogicBase {
  /** Faults to find. */
  wrongNum = 12;
  totalTime = 60;
  /** Misses that end the level. */
  totalWrongNum = 3;
  /** What the student has written. */
  paper = '日记';

  currTime = 0;
  /**
   * Misses still allowed, not misses made: it starts at `totalWrongNum` and falls to 0.
   */
  currWrongNum = 0;
  currRightNum = 0;
  isGameOver = false;
  levelTitle!: Label;
  timeTitle!: Label;
  wrongTitle!: Label;
  wrongNode!: Node;
  gridNode!: Node;
  private onlooker?: Onlooker;
  private readonly taps = new OneTap();

  override onLoad(): void {
    super.onLoad();
    this.currTime = this.totalTime;
    this.currWrongNum = this.totalWrongNum;
    // The scene must bring its children under exactly these names, for nothing here checks that
    // they exist. Only the onlooker may be absent.
    const labelOf = (name: string) => this.node.child(name)!.get(Label)!;
    this.levelTitle = labelOf('levelTitle');
    this.timeTitle = labelOf('timeTitle');
    this.wrongTitle = labelOf('wrongTitle');
    this.wrongNode = this.node.child('wrong')!;
    this.gridNode = this.node.child('gridNode')!;
    this.onlooker = this.node.first(Onlooker);
    this.updateLevelTitle();
    this.updateTime();
    this.startCountDown();
    this.updateWrong();
    this.startGridTouch();
    this.playBgm();
  }

  playBgm(): void {
    PlaySoundMgr.playMusic('bgm');
  }

  startCountDown(): void {
    this.schedule(() => {
      // In any other state the timer goes on ticking, but no second is taken off.
      if (GamingData.gameState !== GameLogicState.Playing || this.isGameOver) return;
      this.currTime--;
      this.updateTime();
      this.onlooker?.watchClock(this.timeTitle, this.currTime);
      if (this.currTime > 0) return;
      this.unscheduleAll();
      this.finish(false, 1);
    }, 1);
  }

  startGridTouch(): void {
    for (const cell of this.gridNode.children) cell.on('start', this.clickGrid, this);
  }
  endGridTouch(): void {
    for (const cell of this.gridNode.children) cell.off('start', this.clickGrid, this);
  }

  clickGrid(event: TouchEvent): void {
    if (this.isGameOver) return;
    const { currentTarget: cell } = event;
    // A cell without children holds a right character, so tapping it is a miss. A fault must have
    // its three children in the order right, wrong, mark.
    if (!cell.children.length) {
      this.miss(event);
      return;
    }
    const [right, wrong, mark] = cell.children;
    // The title is renewed once the wrong character has shrunk away. `find` below has raised the
    // count long before that, so the title already shows the new number.
    tween(mark)
      .to(0.25, { scale: 1 })
      .then(tween(wrong).to(0.25, { scale: 0 }))
      .call(() => this.updateLevelTitle())
      .then(tween(right).to(0.5, { scale: 1.3 }).to(0.1, { scale: 1 }))
      .start();
    this.find(event, 1);
  }

  updateLevelTitle(): void {
    this.levelTitle.text = `帮学生批改${this.paper}，找出${this.toFind}个错别字。`;
  }
  updateWrong(): void {
    this.wrongTitle.text = `剩余错误次数:${this.currWrongNum}`;
  }

  protected get toFind(): number {
    return this.wrongNum - this.currRightNum;
  }

  /** Counts a cell, which from now on feels no finger. */
  protected find(event: TouchEvent, winDelay: number): void {
    const { currentTarget: cell } = event;
    // The answer is not needed here, but `miss` asks the same `OneTap`. Without this call the
    // second half of a double tap on a fault could count as a miss.
    this.taps.tap(event);
    cell.off('start', this.clickGrid, this);
    PlaySoundMgr.playSound('dui');
    this.onlooker?.seeFind(cell);
    this.currRightNum++;
    if (this.currRightNum >= this.wrongNum) this.finish(true, winDelay);
  }

  /** The finger gets a cross; so does the count of what is left. Who taps twice has found or missed once. */
  protected miss(event: TouchEvent): void {
    if (this.taps.tap(event)) return;
    refuseAt(this.node, event.location);
    PlaySoundMgr.playSound('cuo');
    this.currWrongNum--;
    this.updateWrong();
    // An earlier miss would take the marker away too soon.
    stopTweens(this.wrongNode);
    tween(this.wrongNode).to(0.3, { scale: 0.5 }).delay(1).to(0.3, { scale: 0 }).start();
    tween(this.wrongTitle.node).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).start();
    this.onlooker?.seeMiss(this.wrongTitle, this.currWrongNum);
    // With 3 misses allowed the label goes 2, 1, 0, and the third miss ends the level. The label
    // is renewed first, so the 0 is still seen.
    if (this.currWrongNum <= 0) this.finish(false, 1);
  }

  private updateTime(): void {
    this.timeTitle.text = `时间：${this.currTime}s`;
  }

  private finish(win: boolean, delay: number): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    // The cells let go at once, not after `delay`, so nothing more can be counted while the result
    // is on its way.
    this.endGridTouch();
    this.onlooker?.seeEnd(win);
    this.gameOver(win, delay);
  }
}
