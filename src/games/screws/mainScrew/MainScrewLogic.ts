/*
 * Runs the tool keys around a main screw level of two stages. Each click handler describes its
 * tool as a reason, an optional refusal and an action, and passes it to useTool, or to useOnceFree
 * where a hidden mark on the key stands for a free use. Boring and unlocking arrive as events of
 * QuonEventDispatcher, so the bubble and the marks follow them whoever sends them. The keys
 * outlive a stage, so updateLevelNode arranges them anew for the one that has just come.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { GameLogicState, GamePro, GamingData } from '../../../core/app/GamingData';
import { QuonEventDispatcher } from '../../../core/app/QuonEvent';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { type Node, tween } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { TipRoot } from '../../../kits/stages/TipRoot';
import type { Tool } from '../../../kits/stages/ToolRoot';
import { RankAreaSystem } from '../../../menu/rankings/RankAreaSystem';
import { FunnyScrewGameEvent } from '../common/boards/FunnyScrewGameEvent';
import { FunnyScrewGameLogic } from '../common/boards/FunnyScrewGameLogic';
import { HoleNode } from '../common/boards/HoleNode';
import { ScrewHistory } from '../common/boards/ScrewHistory';
import { ScrewNode } from '../common/boards/ScrewNode';

/**
 * The mark is found by position, so it has to stay the first child of its key.
 */
const markOf = (key: Node) => key.children[0];
const keyGap = 24;

/** Leads through two boards and sells undo, boring, the answer, reset and time. */
export default class MainScrewLogic extends TipRoot<FunnyScrewGameLogic> {
  protected readonly logicType = FunnyScrewGameLogic;
  protected readonly tipReason = '打螺丝关卡';
  protected override readonly tipReasonEnd = '提示';
  protected override readonly bannerDelay = 0.5;
  btnBack!: Node;
  btnZuanKong!: Node;
  btnReset!: Node;
  zhuankongTip!: Node;
  /** The locked holes have been bored open. */
  isZuanKong = false;

  override onLoad(): void {
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
    [this.btnBack, this.btnZuanKong, this.btnReset] = ['撤回', '打孔', '重置'].map(
      (name) => this.btnGroup.child(name)!,
    );
    this.zhuankongTip = this.node.child('tip')!;
    tween(this.btnTip.child('sign')!).to(0.5, { scale: 1.1 }).to(0.5, { scale: 0.8 }).forever().start();
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.ShowTip, this.showZKTip);
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.HoleBought, this.noteBored);
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.Unlock, this.onUnlock);
  }

  // Playing and pausing is left to the stage, which is a level logic itself.
  override onStartGame(): void {}
  override onPauseGame(): void {}
  override onResumeGame(): void {}

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    // Boring belongs to the second stage only. This is settled before the layout below, which
    // counts just the active keys.
    this.btnZuanKong.active = this.curSubLevel === GamePro.level2;
    this.node.child('加时')!.active = true;
    const keys = this.btnGroup.children.filter(({ active }) => active);
    // Centres the row on x = 0: three keys 100 wide stand at -124, 0 and 124, which leaves keyGap
    // between neighbours.
    for (const [i, key] of keys.entries()) key.x = (key.width + keyGap) * (i - (keys.length - 1) / 2);
    GamingData.gameState = GameLogicState.None;
    App.inst.dispatchEventWith(EventDef.StartGame);
  }

  override onGameEnd(): void {
    this.zhuankongTip.active = this.node.child('加时')!.active = false;
    // With its mark showing, a key no longer takes the free path of useOnceFree. This also brings
    // back the mark that noteBored hid.
    for (const key of this.btnGroup.children) markOf(key).active = true;
    if (this.curSubLevel === GamePro.level2) {
      RankAreaSystem.passLevel();
      SoundMgr.playMusic('bgm');
    }
    super.onGameEnd();
  }

  /** What boring would open: the board's key opens the same locks. */
  private get hasLock(): boolean {
    const stage = this.levelLogic?.node;
    // Holes and screws can both carry a lock, so both are searched; without a stage the answer is
    // false.
    return !!stage && [...stage.all(HoleNode), ...stage.all(ScrewNode)].some(({ isLock }) => isLock);
  }
  showZKTip(): void {
    // The bubble appears only while boring would still achieve something: on the second stage, not
    // yet bored, and with a lock left.
    if (this.isZuanKong || this.curSubLevel !== GamePro.level2 || !this.levelLogic || !this.hasLock) return;
    this.zhuankongTip.active = true;
    // The stage's own word has stood in that place long enough to be read.
    this.hideKeyNote();
  }
  private onUnlock(): void {
    this.zhuankongTip.active = false;
    this.hideKeyNote();
  }
  private hideKeyNote(): void {
    const note = this.levelLogic?.node.child('keyNote');
    if (note) note.active = false;
  }

  onClickBack(): void {
    this.useOnceFree(this.btnBack, {
      reason: '打螺丝撤回',
      // An empty history is refused before a running animation. If neither applies, the value is
      // falsy and counts as no refusal.
      refuse: () => (ScrewHistory.canBack() ? this.levelLogic?.isPlayAnim && '播放动画中,请稍后~' : '不能回退了~'),
      // The free path never asks this; there the animation test in refuse does the same work.
      isReady: () => !this.levelLogic?.isPlayAnim,
      apply: () => ScrewHistory.back(),
    });
  }

  onClickBore(): void {
    const refuse = () => (this.isZuanKong ? '已经打过孔了' : !this.hasLock && '锁已经开了');
    const apply = () => {
      // Noted before the event goes out, so listeners to Unlock already find isZuanKong set. The
      // event itself also hides the bubble, through onUnlock.
      this.noteBored();
      QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.Unlock);
    };
    this.useTool({ reason: '打螺丝打孔', refuse, apply });
  }

  onClickShowTip(): void {
    if (this.levelLogic) this.onClickTip();
  }

  onClickReset(): void {
    this.useOnceFree(this.btnReset, {
      reason: '打螺丝重置',
      apply: () => {
        // The board that comes back has its locks again, so the flag, the bubble and the key's
        // mark must return to their state before boring.
        this.isZuanKong = this.zhuankongTip.active = false;
        markOf(this.btnZuanKong).active = true;
        // Dropped before entering again, so that until a new logic is set the handlers that ask
        // for one do nothing.
        this.levelLogic = undefined;
        this.enterLevel(this.curSubLevel);
      },
    });
  }

  onClickAddTime(): void {
    this.useTool({
      reason: '主线螺丝加时',
      clicks: false,
      // No clock is kept here: the extra time is asked for by event.
      apply: () => App.inst.dispatchEventWith(EventDef.GameRevive),
    });
  }

  private noteBored(): void {
    this.isZuanKong = true;
    markOf(this.btnZuanKong).active = false;
  }

  /** Costs nothing while the key's mark is hidden, and shows the mark then. */
  private useOnceFree(key: Node, tool: Tool): void {
    // Clicks without a stage, or after the outcome is decided, are dropped without a word.
    if (!this.levelLogic || LevelOutcome.isDecided) return;
    if (markOf(key).active) {
      this.useTool(tool);
      return;
    }
    // The free path goes round useTool, so the click sound and the refusal have to be given here.
    SoundMgr.playSound('click');
    const refusal = tool.refuse?.();
    if (refusal) CommonTipSystem.showCommonTip(refusal);
    else {
      // Reached only without a refusal, so a vain attempt does not use up the free turn.
      markOf(key).active = true;
      tool.apply();
    }
  }
}
