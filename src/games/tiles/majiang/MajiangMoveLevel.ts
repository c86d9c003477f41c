/*
 * Runs a board from its first layout to the win or the dead end. `start` builds the map with the
 * rules, then the view that draws it, then the hint that points into the view; touches come in
 * through `PokerTouch`. A removed pair leaves the map at once, while the end test waits for the
 * callback of `view.flip`. That test leads to the win, to `MajiangTipUI` or to further play, and a
 * shuffle comes back to it after its last pass.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { StorageData } from '../../../core/save/StorageData';
import { Component, Label, type Node, ProgressBar } from '../../../engine';
import { GameWinNewUI } from '../../../flow/results/GameWinNewUI';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { FitBoard } from '../../../kits/screen/playArea';
import { RankMJSystem } from '../../../menu/rankings/ScoreRank';
import { draws } from '../common/mahjong/dealing';
import { celebrate } from '../common/mahjong/table';
import { clearableList } from './generate';
import { MajiangTipUI } from './MajiangTipUI';
import { mjtype, modes } from './modes';
import { PokerHint } from './PokerHint';
import { type Move, type Poker, PokerMap } from './PokerMap';
import { PokerTouch } from './PokerTouch';
import { PokerView } from './PokerView';
import { running } from './running';

const passTime = 0.3;
/** A shuffle that finds no move gives up after so many more passes. */
const mostExtraPasses = 30;

/** One board: equal tiles vanish when they see each other, and tiles are pushed to make them do so. */
export default class MajiangMoveLevel extends Component {
  static get Inst(): MajiangMoveLevel | undefined {
    return running.board as MajiangMoveLevel | undefined;
  }
  static getScoreList(mode: mjtype): readonly number[] {
    return modes[mode]?.bonuses ?? [0, 0, 0, 0];
  }
  /**
   * `reduce` has no start value and would throw on an empty list; an unknown mode gets four zeros,
   * which add up to 0.
   */
  static getWinScore(mode: mjtype): number {
    return MajiangMoveLevel.getScoreList(mode).reduce((sum, bonus) => sum + bonus);
  }

  /** The root gives it before the board starts, as it does `progress` and `caption`. */
  typeMode = mjtype.新手模式;
  progress?: Node;
  /** Comes with the first hint that nobody asked for. */
  caption?: Node;
  pokerMap!: PokerMap;
  view!: PokerView;
  touch = new PokerTouch(this);
  /** Out of moves, and the player has been told. */
  gameOver = false;
  isShuffling = false;
  /** A beginner who waits so many seconds gets a hint. */
  readonly time = 2;
  private timer = 0;
  private isTimer = true;
  private isWon = false;
  private tilesAtStart = 0;
  private passesLeft = 0;
  private hint!: PokerHint;

  override start(): void {
    running.board = GameWinNewUI.majiangBoard = this;
    const mode = modes[this.typeMode];
    this.createLevel(mode.mapSize[0], clearableList(mode), mode.scaleValue);
    this.touch.registTouch(this.node.child('touchBg')!);
  }
  override onDestroy(): void {
    // Another board may have taken the place by now, and its entry has to stay.
    if (running.board !== this) return;
    running.board = undefined;
    GameWinNewUI.majiangBoard = null;
  }

  createLevel(columns: number, ids: readonly number[], scale = 1): void {
    this.pokerMap = new PokerMap(columns, ids);
    // Later progress is measured against this count, so it is taken while the board is still full.
    this.tilesAtStart = this.getLeftPokerNum();
    this.view = new PokerView(this.node, this.pokerMap, scale);
    this.hint = new PokerHint(this.node, this.view);
    this.node.get(FitBoard)!.fit();
    this.refreshProgress();
  }

  override update(dt: number): void {
    // Hints come unasked only until the beginners' mode has been won. `tip` stops the clock, so
    // the next one waits until a touch ends or a shuffle starts it again.
    if (!this.isTimer || this.typeMode !== mjtype.新手模式 || StorageData.playerData.isMajiangXS) return;
    this.timer += dt;
    if (this.timer < this.time || LevelOutcome.isDecided) return;
    this.timer = 0;
    this.tip();
    if (this.caption) this.caption.active = true;
  }

  // ── Play ──

  onTouchBegan(): void {
    this.setTimer(false);
    // The finger goes as soon as the player touches; the pair keeps its glow until the touch ends.
    this.hint.hideTip();
  }
  onTouchEnded(): void {
    this.setTimer(true);
    this.hint.hideTipFinger();
  }
  removePair(pair: readonly Poker[]): void {
    const nodes = pair.map((poker) => this.view.nodeOf(poker));
    celebrate(this.node, nodes);
    for (const poker of pair) this.removePoker(poker);
    this.view.backFind();
    this.refreshProgress();
  }
  private removePoker(poker: Poker): void {
    this.pokerMap.remove(poker);
    this.view.flip(poker, () => this.win());
  }
  private setTimer(isRunning: boolean): void {
    this.isTimer = isRunning;
    this.timer = 0;
  }

  /** Shows a move, or says that there is none. */
  tip(): void {
    this.isTimer = false;
    this.hint.hide();
    // A pair that the touch already offers comes before any search. If the search fails too,
    // `checkMoves` opens the tip window.
    const move = this.touch.offeredPair() ?? this.checkMoves();
    if (move) this.hint.show(move);
  }

  /** No shuffle can help any more. */
  isGameOver(): boolean {
    return this.typeMode === mjtype.噩梦模式 && this.pokerMap.isWalledOff();
  }

  /** The end test, after each tile. */
  private win(): void {
    // The order counts: empty, then beyond help, then merely stuck. During a shuffle the search
    // for a move is left out, as the tiles are still changing places; `shufflePass` calls this
    // again when it is done.
    if (!this.getLeftPokerNum()) this.finish();
    else if (this.isGameOver()) this.giveOut(1);
    else if (!this.isShuffling) {
      this.hint.hide();
      this.checkMoves();
    }
  }
  private checkMoves(): Move | undefined {
    const move = this.pokerMap.findMove();
    if (!move && this.getLeftPokerNum()) this.giveOut(0);
    return move;
  }
  private giveOut(type: 0 | 1): void {
    // Each tile of a pair runs the end test, so the flag keeps a second window from opening. The
    // window clears it on hiding.
    if (this.gameOver || LevelOutcome.isDecided) return;
    console.log(type ? '完全失败' : '游戏结束');
    this.gameOver = true;
    MajiangTipUI.showUI({ type });
  }
  private finish(): void {
    // The last two tiles can both find the board empty; without this the score would be added
    // twice.
    if (this.isWon) return;
    this.isWon = true;
    // Winning mode 1 with 2 on record raises the record to 3; winning it again finds 3 and changes
    // nothing.
    const { playerData } = StorageData;
    if (this.typeMode === mjtype.新手模式) playerData.isMajiangXS = true;
    // The record counts one beyond the highest open mode.
    else if (this.typeMode < mjtype.噩梦模式 && playerData.majiangMode === this.typeMode + 1) playerData.majiangMode++;
    // This also saves, and so stores the record changed above.
    this.addWinScore();
    GameWinNewUI.majiangMode = this.typeMode;
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }

  // ── Shuffle ──

  /** Goes on beyond its passes until the board has a move. */
  shuffle(passes = 7): void {
    this.setTimer(true);
    this.hint.hide();
    this.touch.drop();
    this.showShuffle(true);
    this.passesLeft = passes;
    // A call during a shuffle starts the count anew instead of running two chains of passes.
    this.unschedule(this.shufflePass);
    this.scheduleOnce(this.shufflePass, passTime);
  }
  private readonly shufflePass = (): void => {
    this.setTimer(true);
    const { pokerMap } = this;
    // Obstacles are not among `tiles` and stay put. Tiles trade places with tiles, so the empty
    // cells stay the same too.
    const { tiles } = pokerMap;
    // `swap` rewrites row and col of the live tiles, so the loop walks over copies of the cells as
    // they were.
    for (const { row, col } of tiles.map((poker) => ({ ...poker })))
      pokerMap.swap(pokerMap.at(row, col)!, draws.getRandomFromArr(tiles)!);
    this.view.redraw();
    // A walled off board gains nothing from more passes, and an empty one needs no move.
    const isStuck = () => tiles.length > 0 && !this.isGameOver() && !pokerMap.findMove();
    // The seventh of 7 passes brings the counter to 0. From there it goes on only while stuck,
    // down to -30, which makes 37 passes or about 11 seconds at most.
    if (--this.passesLeft > 0 || (this.passesLeft > -mostExtraPasses && isStuck())) {
      this.scheduleOnce(this.shufflePass, passTime);
      return;
    }
    // Switched off before `win`, which would otherwise skip the search and leave a stuck board
    // unreported.
    this.showShuffle(false);
    this.touch.closeDeadSelection();
    this.win();
  };
  private showShuffle(isOn: boolean): void {
    this.isShuffling = isOn;
    this.node.child('animation')!.active = isOn;
  }

  // ── Score ──

  getLeftPokerNum(): number {
    return this.pokerMap.tiles.length;
  }
  addWinScore(): void {
    StorageData.playerData.majiangScore += MajiangMoveLevel.getWinScore(this.typeMode);
    RankMJSystem.checkUploadScore();
    StorageData.savePlayerData();
  }
  lostDelScore(points: number): void {
    if (this.typeMode === mjtype.新手模式) return;
    // The score stops at 0: 7 points less 10 leaves 0, not -3.
    StorageData.playerData.majiangScore = Math.max(0, StorageData.playerData.majiangScore - points);
    StorageData.savePlayerData();
  }

  /** The score is shown with the bonuses reached so far; they are stored only with the win. */
  refreshProgress(): void {
    const { progress } = this;
    if (!progress) return;
    const counts = this.typeMode !== mjtype.新手模式;
    const cleared = 1 - this.getLeftPokerNum() / this.tilesAtStart;
    let score = StorageData.playerData.majiangScore;
    for (const [i, bonus] of MajiangMoveLevel.getScoreList(this.typeMode).entries()) {
      const marker = progress.child(`p${i + 1}`)!;
      marker.active = counts;
      marker.child('num')!.get(Label)!.text = `+${bonus}`;
      // With 100 tiles at the start and 40 left, 0.6 is cleared: the bonuses at 0.25 and 0.5
      // count, the one at 0.75 does not. The fourth comes with the win alone.
      if (i < 3 && cleared >= (i + 1) / 4) score += bonus;
    }
    progress.find('积分/lab')!.get(Label)!.text = `${score}`;
    if (counts) progress.child('mjProgress')!.get(ProgressBar)!.progress = cleared;
  }
}
