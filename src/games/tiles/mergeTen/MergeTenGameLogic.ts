/*
 * Runs a timed board of number tiles in which the player frames rectangles that sum to the target,
 * and scores one point for each tile taken. The numbers live in matrix, and the cell nodes under
 * center mirror it by index, so both change together. TenSelection turns touches into an Area and
 * hands it to onSelect, which merges or refuses. Tips and shuffles pass through sell, which
 * applies them when the video's reward arrives. The opening sets loop, running out of time clears
 * it, and revive sets it again. The end leads through uiAnim1 to the result window.
 */
import { white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { MergeTenCfg } from '../../../core/save/MergeTenCfg';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { ease, Label, type Node, node, ProgressBar, Sprite, sprite, type TouchEvent, tween } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { OneTap } from '../../../kits/input/OneTap';
import { refuseAt, sayStuck } from '../../../kits/screen/refusal';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { ChallengeSystem } from '../../../menu/challenges/ChallengeSystem';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { cheer } from '../common/parlour/parts';
import { numberTile } from './art';
import { composeAnim } from './composeAnim';
import { TenSelection } from './TenSelection';
import {
  type Area,
  cellsOf,
  columns,
  findTen,
  middleOf,
  pngHeight,
  pngWidth,
  rows,
  sumOf,
  target,
  wholeBoard,
} from './tens';

const { config, numberGen } = MergeTenCfg;
const tagColor = '#FFB27A';
const reviveSeconds = 30;
const usedUpOpacity = 125;

/** The timed score game of the daily challenge. It is never won or lost: its score goes to the result window. */
export class MergeTenGameLogic extends GameLogicBase {
  /**
   * Indexed as matrix[row][column] with row 0 at the bottom; 0 marks a cleared cell.
   */
  matrix: number[][] = [];
  /** Touches, clock and tools act only while it is set. */
  loop = false;
  score = 0;
  remainTime = config.gameTimer;
  center!: Node;

  private board!: Node;
  private uiAnimNode!: Node;
  private _dt = 0;
  private hasTipTime = 0;
  private hasWashTime = 0;
  /** A double tap on a key would spend two of its few uses. */
  private readonly presses = new OneTap();
  private isCanRevive = true;
  /** The result is on its way. */
  private isClosing = false;
  tagingArr: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    this.board = this.node.child('board')!;
    this.center = this.board.child('center')!;
    this.uiAnimNode = this.node.child('uiAnim')!;
    this.center.addComponent(TenSelection, { judge: this, transNode: this.board.child('transNode')! });
    this.listenTo(App.inst, EventDef.ViewMtTip, this.uiAnim0);
    this.listenTo(App.inst, EventDef.GameRevive, this.revive);
    this.listenTo(App.inst, EventDef.SubGameOver, this.end);
  }

  override start(): void {
    // One set is drawn at random: main holds at index n how many tiles show n, and ramain lists
    // further numbers singly. With main [0, 2, 1] the flatMap yields 1, 1, 2; index 0 adds
    // nothing, since 0 means cleared.
    const { main, ramain } = UtilsSystem.shuffle([...numberGen])[0];
    const numbers = UtilsSystem.shuffle([...main.flatMap((count, n) => Array<number>(n && count).fill(n)), ...ramain]);
    this.matrix = Array.from({ length: rows }, (_, row) => numbers.slice(row * columns, (row + 1) * columns));
    // Cells must be added row by row, because cell() and TenSelection find them at row * columns +
    // column. They stay invisible until showAll.
    for (const [r, c] of cellsOf(wholeBoard))
      this.center.add(
        node('cell', { ...middleOf(r, c), size: [pngWidth, pngHeight], opacity: 0 }, [
          sprite(numberTile(this.matrix[r][c])),
        ]),
      );
    // On the first entry the rules open instead, and the opening waits for the ViewMtTip event.
    if (ChallengeSystem.firstEnter) this.uiAnim0();
    else {
      ChallengeSystem.firstEnter = true;
      UIWind.show(UIDef.Urls.UI.MergeTenTipUI);
    }
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!this.loop) return;
    // The clock ticks once the sum passes one second, and the excess is dropped, so a long frame
    // costs the player a single second.
    this._dt += dt;
    if (this._dt <= 1) return;
    this._dt = 0;
    this.deSecond();
  }

  onSelect(area: Area): void {
    // While loop is off sum is false, and a frame around cleared cells alone gives 0; both are
    // ignored silently.
    const sum = this.loop && sumOf(this.matrix, area);
    if (sum === target) this.merge(area);
    else if (sum) this.refuse(area);
    // Runs after merge has zeroed the matrix, so the search sees what is left. If that merge ended
    // the game, nothing is said.
    if (sum) this.tellIfStuck();
  }
  private refuse({ bottom, top, left, right }: Area): void {
    const middle = middleOf((bottom + top) / 2, (left + right) / 2);
    // Who taps single tiles has not found out yet how they are taken, or finds none any more.
    const needsHelp = this.tilesIn({ bottom, top, left, right }).length === 1 && findTen(this.matrix);
    refuseAt(this.board, this.center.toWorld(middle), needsHelp ? '拖个框，圈住加起来是10的牌' : undefined);
  }

  /** The clock may have minutes to run. */
  private tellIfStuck(): void {
    if (!this.loop || findTen(this.matrix)) return;
    sayStuck(this.node, this.hasWashTime < config.washTime ? '凑不出10了，洗牌吧' : '凑不出10了');
  }

  forceFind(event?: TouchEvent): void {
    if (!this.loop || (event && this.presses.tap(event))) return;
    if (this.hasTipTime >= config.tipTime) CommonTipSystem.showCommonTip('提示次数用尽');
    else this.sell(() => this.findAnswer(), '麻将合十提示');
  }

  washMatrix(event?: TouchEvent): void {
    if (!this.loop || (event && this.presses.tap(event))) return;
    if (this.hasWashTime >= config.washTime) CommonTipSystem.showCommonTip('洗牌次数用尽');
    else this.sell(() => this.washFunc(), '麻将合十洗牌');
  }

  private cell(row: number, column: number): Node {
    return this.center.children[row * columns + column];
  }
  private tilesIn(area: Area): [row: number, column: number][] {
    return cellsOf(area).filter(([r, c]) => this.matrix[r][c]);
  }

  private uiAnim0(): void {
    // One opening a game, however often the rules are closed.
    App.inst.off(EventDef.ViewMtTip, this.uiAnim0, this);
    this.node.child('dark')!.active = false;
    tween(this.uiAnimNode.children[0])
      .to(1, { scale: 1 }, ease.backOut)
      .call(() => this.showAll())
      .delay(1)
      .to(0.5, { scale: 0 }, ease.sineIn)
      .call(() => {
        // A game skipped during the opening is already closing and must not start.
        this.loop = !this.isClosing;
      })
      .start();
  }

  private showAll(): void {
    // Columns fade in from the left with shrinking gaps: they wait 0, 0.1, 0.192, 0.276 seconds
    // and so on.
    for (let c = 0, wait = 0; c < columns; wait += 0.1 - 0.008 * c++)
      for (let r = 0; r < rows; r++) tween(this.cell(r, c)).delay(wait).to(0.2, { opacity: 255 }, ease.sineIn).start();
  }

  private deSecond(): void {
    this.remainTime = Math.max(0, this.remainTime - 1);
    this.showTime();
    if (!this.remainTime) this.overIt();
  }
  private showTime(): void {
    this.board.first(ProgressBar)!.progress = this.remainTime / config.gameTimer;
  }

  private merge(area: Area): void {
    PlaySoundMgr.playSound('xiaochu');
    const taken = this.tilesIn(area);
    const [takenRows, takenColumns] = [taken.map(([r]) => r), taken.map(([, c]) => c)];
    const spread = (list: number[]) => Math.max(...list) - Math.min(...list);
    const mean = (list: number[]) => list.reduce((sum, n) => sum + n) / list.length;
    // Flight time grows with the spread: columns 0 and 1 of one row give 0.02, raised to 0.1;
    // columns 0 and 7 give 0.14.
    const seconds = Math.max(0.1, 0.02 * (spread(takenRows) + spread(takenColumns)));
    // The mean of the tiles, not of the frame: columns 0, 1 and 5 meet at column 2.
    const meeting = middleOf(mean(takenRows), mean(takenColumns));
    for (const [r, c] of taken) {
      // Zeroed at once, while the tile still flies, so a quick second frame cannot count it again.
      // The node is only deactivated, which keeps the child indices valid.
      this.matrix[r][c] = 0;
      tween(this.cell(r, c)).to(seconds, meeting, ease.sineIn).set({ active: false }).start();
    }
    this.scheduleOnce(() => composeAnim(this.board.child('effects')!, meeting, taken.length), seconds);
    this.clearTag();
    cheer(this.board);
    this.addScore(taken.length);
  }

  private addScore(count: number): void {
    this.score += count;
    const score = this.board.child('score')!;
    score.get(Label)!.text = String(this.score);
    tween(score).to(0.08, { scale: 1.3 }).to(0.15, { scale: 1 }).start();
    this.board.child('score2')!.get(Label)!.text = `前${100 - ChallengeSystem.getDefeatName(this.score)}%`;
    // A point stands for one taken tile, so this many points mean an empty board.
    if (this.score >= rows * columns) this.end();
  }

  /** A reward that comes after the end, or after the level was left, is void. */
  private sell(apply: () => void, reason?: string): void {
    QuonSDKMgr.showVideo(() => this.on && this.loop && apply(), undefined, reason);
  }

  /** Only lines are told for one video. By the end of the second the board may have another answer. */
  private findAnswer(isPaid = false): void {
    const found = findTen(this.matrix);
    // A search in vain returns before tagAnswer and uses up no tip.
    if (!found) {
      console.log('暴力矩形找不到');
      CommonTipSystem.showCommonTip('没有可以合成的方法');
    } else if (found.isLine || isPaid) this.tagAnswer(found.area);
    else this.sell(() => this.findAnswer(true));
  }

  private tagAnswer(area: Area): void {
    this.clearTag();
    this.tagingArr = this.tilesIn(area).map(([r, c]) => this.cell(r, c));
    for (const cell of this.tagingArr) {
      cell.color = tagColor;
      tween(cell).to(0.15, { scale: 1.25 }).to(0.15, { scale: 1 }).repeat(3).start();
    }
    if (++this.hasTipTime >= config.tipTime) this.node.find('btnGroup/BtnTip')!.opacity = usedUpOpacity;
  }
  private clearTag(): void {
    for (const cell of this.tagingArr.splice(0)) cell.color = white;
  }

  private washFunc(): void {
    // Only cells that still hold a tile take part, so gaps stay where they are and the score is
    // untouched.
    const tiles = this.tilesIn(wholeBoard);
    const numbers = UtilsSystem.shuffle(tiles.map(([r, c]) => this.matrix[r][c]));
    for (const [i, [r, c]] of tiles.entries()) {
      this.matrix[r][c] = numbers[i];
      this.cell(r, c).get(Sprite)!.picture = numberTile(numbers[i]);
      tween(this.cell(r, c)).set({ scaleX: 0 }).to(0.25, { scaleX: 1 }, ease.backOut).start();
    }
    // Counted before tellIfStuck, whose words depend on whether a shuffle remains.
    if (++this.hasWashTime >= config.washTime) this.node.find('btnGroup/BtnWash')!.opacity = usedUpOpacity;
    // The marked cells carry other numbers now, so an old tip would mislead.
    this.clearTag();
    this.tellIfStuck();
  }

  private overIt(): void {
    this.uiAnim1();
    this.loop = false;
  }
  /** For good: a cleared board has nothing to go on with, and who skips the game wants its result. */
  private end(): void {
    this.isCanRevive = false;
    this.overIt();
  }

  private uiAnim1(): void {
    // The first call offers a revive; declining calls this method again, now with the flag off,
    // and goes on to the result.
    if (this.isCanRevive) {
      this.isCanRevive = false;
      UIWind.show(UIDef.Urls.UI.GameReviveUI, { selectIndex: 2, failCallback: () => this.uiAnim1() });
      return;
    }
    // A further end, such as a skip during the closing banner, must not record or show the result
    // twice.
    if (this.isClosing) return;
    this.isClosing = true;
    // Settled before the three seconds of banner, so closing the program in between does not lose
    // the outcome.
    ChallengeSystem.endGame();
    // Who left now would lose what the game was worth.
    BlockTouchUI.showUI();
    this.node.child('dark')!.active = true;
    this.uiAnimNode.children[0].active = false;
    tween(this.uiAnimNode.children[1])
      .to(1, { scale: 1 }, ease.backOut)
      .delay(1)
      .to(1, { scale: 0 }, ease.sineIn)
      .call(() => {
        BlockTouchUI.hide();
        MainUIUtils.showChangeOver({ score: this.score });
      })
      .start();
  }

  private revive(): void {
    // Adds to what is left, which is 0 after a timeout, giving 30.
    this.remainTime += reviveSeconds;
    this.showTime();
    this.loop = true;
    this.tellIfStuck();
  }
}
