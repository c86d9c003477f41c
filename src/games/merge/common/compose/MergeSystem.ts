/*
 * Joins the rules of one merge game to its level, the player's record and the rewards. The
 * constructor registers the system, and `init` later builds a fresh model for the level that has
 * started, so most methods need `init` to have run. An action changes the model first, is saved at
 * once, and is then shown by the level's boards; the save therefore never waits for a motion. When
 * a change replaces all the cards, `layAnew` stops what moves before the model is touched. The
 * `refresh` methods only read the model and may be repeated at will.
 */
import { QuonEventDef, QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import { StorageData } from '../../../../core/save/StorageData';
import { CommonTipSystem } from '../../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { TimeSystem } from '../../../../core/services/TimeSystem';
import { UIDef } from '../../../../core/windows/UIDef';
import { UIWind } from '../../../../core/windows/UIWind';
import { Figure, Label, Sprite, stage } from '../../../../engine';
import { type ComposeSystem, composeSystems } from '../../../../flow/rules/composeSystem';
import { ChallengeSystem } from '../../../../menu/challenges/ChallengeSystem';
import { PokerSnackSystem } from '../../../../menu/challenges/PokerSnackSystem';
import { QuonSDKMgr } from '../../../../platform/QuonSDKMgr';
import { ReportSystem } from '../../../../platform/ReportSystem';
import { PokerComposeBoardType } from './boards';
import { displayKeys, enableKey } from './display';
import type { MergeBoardCom } from './MergeBoardCom';
import { MergeHistorySystem } from './MergeHistorySystem';
import type { MergeLevelCom } from './MergeLevelCom';
import { type Composed, MergeModel } from './MergeModel';
import { playLastAnim, stopLastAnim } from './roundEnd';
import type { MergeTwin } from './twin';

/** What the player's record keeps of one game. */
interface MergeRecord {
  /** 1 once the first look at the game is over. */
  guide?: unknown;
  /**
   * Set to 0 where it is absent, and only for a twin with `reports`.
   */
  washLevel?: unknown;
  /**
   * Checked by `readHistory` before use, hence `unknown`.
   */
  history?: unknown;
}

/** How many free places are left when the wash is offered. */
const crowded = 8;
/**
 * Length of the opening motion, during which the parts of the level are hidden and the game is
 * held.
 */
const entrySeconds = 2;

/** One merge game, from the start of the program to its end: leads its level, keeps the save up to date, rewards. */
export class MergeSystem implements ComposeSystem {
  readonly superAllTime = MergeModel.superDeals;
  readonly history = new MergeHistorySystem(this);
  /** The running level, or the last one. */
  levelCom?: MergeLevelCom;
  /**
   * Undefined until the first `init` in spite of its type, which is why `init`, `recordHistory`
   * and `superLeftTime` allow for its absence.
   */
  model!: MergeModel;
  /** What this page has saved last. */
  private recorded?: unknown;

  constructor(readonly twin: MergeTwin) {
    composeSystems.set(twin.kind, this);
  }

  /**
   * Looked up anew on each access, so a record that has been replaced in `playerData` is never
   * read from an old reference.
   */
  private get record(): MergeRecord {
    return StorageData.playerData[this.twin.save] as MergeRecord;
  }
  private get level(): MergeLevelCom {
    return this.levelCom!;
  }
  /** Each has five targets of its own. */
  get round(): number {
    // A first target of 5 gives (5 - 5) / 6 + 1 = round 1, a first target of 11 gives round 2.
    return Math.floor((this.model.getProgressNumList()[0] - 5) / 6) + 1;
  }

  // ── Coming and going ──

  init(level: MergeLevelCom): void {
    // The history does not contain this flag, so it is carried over from the former model by hand.
    // The super deals are not carried over and start at 0.
    const isWatchVideo = this.model?.isWatchVideo ?? false;
    this.levelCom = level;
    QuonEventDispatcher.on(QuonEventDef.recordChange, this.catchUp, this);
    this.model = new MergeModel(this.twin.rules, level.broadList, () => stage.random());
    this.model.isWatchVideo = isWatchVideo;
    // The model creates its boards in the order of `broadList`, so equal indexes belong together.
    // `boardOf` later finds a board by the identity of this pile.
    for (const [i, board] of level.broadList.entries()) board.pile = this.model.boards[i];
    if (this.twin.reports) this.record.washLevel ??= 0;
    // Read before `startGuide` sets the mark, because both the cards and the way in depend on it.
    const isFirst = !this.record.guide;
    if (isFirst) this.model.layFirstCards();
    else if (!this.model.resetHistory(this.record.history)) this.model.newRound();
    // Needs the piles assigned and the model filled, since the boards lay out what the rules hold.
    this.showRound();
    if (isFirst) this.startGuide();
    else {
      this.recordHistory();
      if (this.twin.hasEntry) this.playEntry();
    }
    this.refreshSuperTime();
    this.checkReport();
  }
  leave(level: MergeLevelCom): void {
    // A level that is disabled after another one has taken over must not hide the guide of its
    // successor.
    if (level !== this.levelCom) return;
    this.twin.guide.hide();
  }

  private startGuide(): void {
    // Marked and saved before the guide appears, so a guide that is broken off still counts as
    // seen.
    this.record.guide = 1;
    StorageData.savePlayerData();
    this.showGuide(this.level);
  }
  /** As soon as nothing covers the level any more. */
  private showGuide(level: MergeLevelCom): void {
    const isCovered = !!UIWind.get(UIDef.Urls.UI.ChangeSceneAniUI)?.isShowing;
    // `isTaught` makes `free` return early, so no motion that ends can open the game while the
    // level is covered. Both flags fall together once the cover has gone.
    level.isPlayAnim = level.isTaught = isCovered;
    if (isCovered) stage.after(50, () => this.showGuide(level), level);
    else this.twin.guide.showUI(level);
  }

  /** The boards are set out before the player's eyes. */
  private playEntry(): void {
    const { level } = this;
    PlaySoundMgr.playSound('dakaichouti');
    this.showParts(false);
    level.node.child('动画')!.get(Figure)!.play('animation');
    // `level.stop` clears this timer by its key, and then the callback never shows the parts
    // again; `layAnew` does so itself.
    level.hold('AnimBoard', entrySeconds, () => {
      this.showParts(true);
      this.popIn();
      level.free();
    });
  }
  /** The cards that lie there come in anew; the player need not wait for them. */
  private popIn(): void {
    PlaySoundMgr.playSound(this.twin.sounds.deal);
    for (const [i, board] of this.level.broadList.entries()) board.popIn(0.03 * i);
  }
  private showParts(areShown: boolean): void {
    const { node } = this.level;
    for (const name of ['配方', '本关目标', '目标', '台子', '容器']) {
      const part = node.child(name);
      // Parts that a level lacks are skipped.
      if (part) part.active = areShown;
    }
    const show = node.child('动画');
    if (show) show.active = !areShown;
  }

  recordHistory(): void {
    if (!this.model) return;
    console.log('...........记录history');
    const history = this.model.getHistory();
    // `catchUp` compares by identity, so a save counts as this page's own only while the record
    // holds this very object.
    this.recorded = history;
    if (this.twin.save === 'pokerHistory') StorageData.setPokerHistory(history);
    else StorageData.setMjongHistory(history);
  }

  /** Deals the present goals anew. */
  restart(): void {
    this.layAnew(() => this.model.restart());
  }
  /** The cards of another page, in which the player has gone on, take the place of these. */
  private catchUp(): void {
    const { history } = this.record;
    // The change came from this page itself; laying the cards anew would cut off the motion that
    // is running.
    if (history === this.recorded) return;
    // It knows only the cards that go.
    this.model.clearRevertHistory();
    this.history.refresh();
    // If the history is unusable, the model keeps its cards, and `layAnew` lays out and saves
    // those.
    this.layAnew(() => this.model.resetHistory(history));
  }
  private layAnew(change: () => void): void {
    const { level } = this;
    if (!level?.node.valid) return;
    stopLastAnim(level);
    // Gathers the old cards and drops waiting actions before the rules change, so no late callback
    // acts on the new cards.
    level.stop();
    this.showParts(true);
    change();
    this.showRound();
    this.popIn();
    this.recordHistory();
  }

  // ── Composing ──

  /** The rules, the rewards and the save, all at once; the show follows in `onCompose`. */
  compose(): Composed | undefined {
    // Taken before composing, because a higher value or a new round can shift the targets that
    // `reportProgress` compares.
    const first = this.model.getProgressNumList()[0];
    const composed = this.model.compose();
    if (!composed) return undefined;
    const player = StorageData.playerData;
    player.coinMaxNumToday = Math.max(player.coinMaxNumToday, composed.highest);
    if (composed.isRoundOver) {
      // The rules are already in the next round here, and so is the save below, while the screen
      // still shows the old cards.
      this.model.newRound();
      if (this.twin.givesSnack) PokerSnackSystem.gainRandomSnack();
      ChallengeSystem.gainMtPlayTime();
    }
    this.recordHistory();
    this.reportProgress(first);
    return composed;
  }

  /**
   * Runs when the `Compose` hold ends, with `isPlayAnim` already lowered. If a motion started here
   * raises it again, the level leaves the game closed.
   */
  onCompose({ handedOver, raised, highest, isRoundOver, isTarget }: Composed): void {
    const { level } = this;
    // The rules popped the cards of a slot in this same order, so each pop here yields the node of
    // the matching flight.
    for (const { from, to } of handedOver) level.boardOf(to).moveIn(level.boardOf(from).curPokerList.pop()!, 0, true);
    if (handedOver.length) this.refreshVideoBoard();
    if (!raised) return;
    // At 5 the strip changes from the opening goals 1 to 5 to the model's own targets, so it moves
    // as it does after a round.
    if (isRoundOver || highest === 5)
      level.strip.playProgressAnim(this.model.getProgressNumList(), this.model.curMaxNum, () => this.refreshProgress());
    if (isRoundOver) {
      playLastAnim(level, highest);
      // The refreshes below would already show the boards of the new round.
      return;
    }
    if (isTarget) PlaySoundMgr.playSound('xiaomubiao');
    this.refreshLevelBoard();
    this.refreshProgress();
  }

  private reportProgress(before: number): void {
    const [first] = this.model.getProgressNumList();
    // Most values leave the first target where it is; only a shift is reported.
    if (first === before) return;
    console.log('当前最小进度', first);
    if (this.twin.reports) ReportSystem.report('coin_level', { coin_level: String(first) });
  }
  /** Once a day. */
  private checkReport(): void {
    const player = StorageData.playerData;
    if (!this.twin.reports || !TimeSystem.isNextDay(player.coinMaxNumTodayTime)) return;
    player.coinMaxNumTodayTime = TimeSystem.getServerTime();
    QuonSDKMgr.report('coin_rank', { rank: String(this.model.curMaxNum) });
    StorageData.savePlayerData();
  }

  // ── Opening places ──

  unlockLevelBroad(board: MergeBoardCom): void {
    if (this.model.unlockLevelBroad(board.pile)) {
      board.playLevelLockAnim();
      this.refreshLevelBoard();
      // An opened level board adds its free places to the count, which can take the wash key away
      // again.
      this.refreshWash();
      PlaySoundMgr.playSound('kaiqicaowei');
    } else {
      board.shake();
      this.twin.showTip(this.model.getNextOpenLevel());
    }
    this.recordHistory();
  }
  unlockVideoBroad(board: MergeBoardCom): void {
    // Also sets `isWatchVideo`, which the next deal hands to its planning.
    this.model.unlockVideoBroad(board.pile);
    PlaySoundMgr.playSound('kaiqicaowei');
    this.refreshVideoBoard();
    this.refreshWash();
    this.recordHistory();
  }
  /** A move has emptied a temporary slot. */
  showClosedSlots(): void {
    PlaySoundMgr.playSound('kaiqicaowei');
    this.refreshVideoBoard();
  }

  // ── Super deals ──

  get superLeftTime(): number {
    return this.model?.superLeftTime ?? 0;
  }
  onClickSuper(): void {
    if (this.superLeftTime > 0) CommonTipSystem.showCommonTip('超级发牌生效中~');
    else UIWind.show(UIDef.Urls.UI.GameTipPokerUI);
  }
  /**
   * Sets the count to 10 rather than adding to it; each successful deal takes one off.
   */
  startSuper(): void {
    this.model.startSuper();
    this.refreshSuperTime();
  }

  resetRevertHistory(): void {
    this.history.resetRevertHistory();
  }

  // ── What the screen shows ──

  /** All boards as the rules have them, without any motion. */
  showRound(): void {
    for (const board of this.level.broadList) board.layPokers();
    this.refreshAll();
  }
  refreshAll(): void {
    for (const board of this.boardsOf(PokerComposeBoardType.默认开启)) board.refresh();
    this.refreshVideoBoard();
    this.refreshLevelBoard();
    this.refreshProgress();
    this.refreshWash();
    this.refreshClear();
    this.level.refreshCompose();
  }
  refreshVideoBoard(): void {
    for (const board of this.boardsOf(PokerComposeBoardType.临时槽位)) board.refreshVideoBroad();
  }
  /**
   * With curMaxNum 8 and boards waiting for 8, 9 and 10, the first shows 可解锁, or 已解锁 once opened,
   * and the others 不可解锁1 and 不可解锁2.
   */
  refreshLevelBoard(): void {
    let locked = 0;
    for (const board of this.boardsOf(PokerComposeBoardType.等级解锁)) {
      const target = this.model.targetOf(board.pile)!;
      board.showTarget(target);
      if (this.model.curMaxNum < target) board.refreshLevelBroad(`不可解锁${++locked}`);
      else board.refreshLevelBroad(this.model.isOpen(board.pile) ? '已解锁' : '可解锁');
    }
  }
  refreshProgress(): void {
    const { curMaxNum } = this.model;
    const targets = curMaxNum < 5 ? [1, 2, 3, 4, 5] : this.model.getProgressNumList();
    const { node, strip } = this.level;
    strip.refresh(targets, curMaxNum);
    const last = node.child('目标')?.get(Sprite);
    // The fifth target is the last of the round and so its goal.
    if (last) last.picture = this.twin.goal(targets[4], 'plain');
    node.child('本关目标')!.first(Label)!.text = `第 ${this.round} 轮`;
  }
  refreshWash(): void {
    // With 8 free places the wash is shown, with 9 it is not.
    this.level.showWash(this.model.freePlaces <= crowded);
  }
  refreshSuperTime(): void {
    const key = displayKeys()[this.twin.keys.super];
    // The display may lack this key, and the key may lack some of its children.
    if (!key) return;
    const left = this.superLeftTime;
    const [image, anim, time] = ['image', 'anim', 'time'].map((name) => key.getChild(name));
    if (image) image.visible = !left;
    if (anim) anim.visible = left > 0;
    if (!time) return;
    time.visible = left > 0;
    Object.assign(time, { text: `剩余次数:${left}次` });
  }
  refreshClear(): void {
    if (this.levelCom) enableKey(displayKeys()[this.twin.keys.clear], this.model.canClear);
  }

  /** The tools make way while something is celebrated below them. */
  hideTools(isHidden: boolean): void {
    const keys = displayKeys();
    for (const name of Object.values(this.twin.keys)) {
      const key = keys[name];
      if (key) key.visible = !isHidden;
    }
  }
  /** Without the keys of the display, the player sees only what there is to choose. */
  showKeys(areShown: boolean): void {
    const { revert, clear, super: superKey } = this.twin.keys;
    const keys = displayKeys();
    for (const name of [superKey, 'btnSnack', revert, clear, 'btnSetting'] as const) {
      const key = keys[name];
      if (key) key.visible = areShown;
    }
    // It would point at a key that does nothing meanwhile.
    const guide = this.twin.guide.Inst;
    if (guide) guide.visible = areShown;
  }

  /**
   * Keeps the order of `broadList`, on which the numbering of the locked boards rests.
   */
  private boardsOf(type: PokerComposeBoardType): MergeBoardCom[] {
    return this.level.broadList.filter(({ boardType }) => boardType === type);
  }
}
