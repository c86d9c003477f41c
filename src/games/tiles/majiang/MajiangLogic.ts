/*
 * Sits at the root of the level, decides which mode the board gets and looks after the hint and
 * shuffle keys. `onLoad` settles the mode first; `updateLevelNode` later passes it to the board
 * together with the nodes that the board writes to. Both tools go through `spend`, which works on
 * the save and redraws the key. The root enters itself in `running`, where the tip window finds
 * it.
 */
import type { Event } from '../../../core/app/Event';
import { StorageData } from '../../../core/save/StorageData';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { TimeSystem } from '../../../core/services/TimeSystem';
import { Label, type Node, type TouchEvent } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { OneTap } from '../../../kits/input/OneTap';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { RankMJUI } from '../../../menu/rankings/RankMJUI';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { EveryDayRewardUI } from './EveryDayRewardUI';
import { MaJiangUI } from './MaJiangUI';
import MajiangMoveLevel from './MajiangMoveLevel';
import { mjtype } from './modes';
import { running } from './running';

/** The field of the save that counts each tool. */
const stocks = { 提示: 'majiangTipNum', 洗牌: 'majiangXPNum' } as const;
type ToolName = keyof typeof stocks;

/** Chooses the board's mode, and keeps the stock of hints and shuffles. */
export class MajiangLogic extends ToolRoot<MajiangMoveLevel> {
  static get Init(): MajiangLogic | undefined {
    return running.root as MajiangLogic | undefined;
  }

  protected readonly logicType = MajiangMoveLevel;
  majiangMode = mjtype.新手模式;
  /** A double tap on a key would spend two of its few uses. */
  private readonly presses = new OneTap();

  override onLoad(): void {
    super.onLoad();
    running.root = this;
    PlaySoundMgr.playMusic('bgm');
    // The mode window and the win window hand a mode over in the same place.
    const handedOver = MaJiangUI.majiangMode;
    // Taken once: left in place, it would also decide a later load for which nobody chose a mode.
    MaJiangUI.majiangMode = null;
    const { isMajiangXS, majiangMode } = StorageData.playerData;
    // `??` keeps a handed over 0, which is the beginners' mode. With nothing handed over, a record
    // of 3 gives mode 2, the highest that is open.
    this.majiangMode = handedOver ?? (isMajiangXS ? majiangMode - 1 : mjtype.新手模式);
    if (!isMajiangXS) return;
    this.offerGift();
    // The mode window comes at 0.5 seconds, ahead of the gift at 0.6, unless the level has been
    // decided by then.
    if (handedOver === null) this.scheduleOnce(() => LevelOutcome.isDecided || MaJiangUI.showUI(), 0.5);
  }
  override onDisable(): void {
    super.onDisable();
    // A newer root may have entered itself already, and the old one must not wipe it out on
    // leaving.
    if (running.root === this) running.root = undefined;
  }

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    const board = this.levelLogic!;
    // Has to come before the board's `start`, which picks map, tiles and scale by this mode.
    board.typeMode = this.majiangMode;
    board.progress = this.node.child('Progress');
    board.caption = this.node.child('tip');
    this.showStocks();
  }

  onClickTip(event?: TouchEvent): void {
    this.spend('提示', (board) => board.tip(), event);
  }
  onClickXP(event?: TouchEvent): void {
    this.spend('洗牌', (board) => board.shuffle(), event);
  }
  onClickPM(): void {
    SoundMgr.playSound('click');
    RankMJUI.showUI();
  }
  onClickND(): void {
    SoundMgr.playSound('click');
    MaJiangUI.showUI();
  }

  showMJBtnTip(): void {
    this.showStock('提示');
  }
  showMJBtnXP(): void {
    this.showStock('洗牌');
  }

  private offerGift(): void {
    const noteDay = () => {
      StorageData.playerData.majiangTime = TimeSystem.getServerTime();
      StorageData.savePlayerData();
    };
    const { majiangTime } = StorageData.playerData;
    // The first visit merely notes the time, so a gift comes on a later day at the earliest.
    if (!majiangTime) noteDay();
    else if (TimeSystem.isNextDay(majiangTime))
      this.scheduleOnce(() => {
        // Only now: who leaves sooner has not seen it.
        noteDay();
        EveryDayRewardUI.showUI({ call: () => this.showStocks() });
      }, 0.6);
  }

  /** Uses one from the stock; without any, a video puts one into it. */
  private spend(tool: ToolName, use: (board: MajiangMoveLevel) => void, event?: TouchEvent): void {
    // Calls without an event skip the double tap test.
    if (event && this.presses.tap(event)) return;
    SoundMgr.playSound('click');
    const board = this.levelLogic;
    if (!board?.started) return;
    const add = (count: number) => {
      StorageData.playerData[stocks[tool]] += count;
      StorageData.savePlayerData();
      this.showStock(tool);
    };
    // A tool from the stock is used at once. A watched video adds one without using it, so the
    // player has to tap again.
    if (StorageData.playerData[stocks[tool]] > 0) {
      use(board);
      add(-1);
    } else QuonSDKMgr.showVideo(() => add(1), undefined, `${mjtype[this.majiangMode] ?? ''}挪对对${tool}`);
  }

  private showStocks(): void {
    this.showMJBtnTip();
    this.showMJBtnXP();
  }
  private showStock(tool: ToolName): void {
    // The video may end after the level is gone, and its callback still arrives here.
    if (!this.node.valid) return;
    const count = StorageData.playerData[stocks[tool]];
    const key = this.btnGroup.child(tool)!;
    // At 0 the `mark` stands in for the count; a stock of 3 reads x3.
    key.child('mark')!.active = count <= 0;
    key.child('lab')!.active = count > 0;
    key.child('lab')!.first(Label)!.text = `x${count}`;
  }
}
