import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import type { Component, Node, Type } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import GameRootLogicBase from '../../flow/rules/GameRootLogicBase';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { hush } from '../screen/refusal';

/** The rules of one stage, as far as its root drives them. */
interface StageLogic extends Component {
  onUpdate?(dt: number): void;
}

/** A help that costs a video. */
export interface Tool {
  /** What the report of the video says. */
  reason?: string;
  /** Tells its key from the game's others, where no reason of its own does. */
  name?: string;
  /** A sentence that says why it can't be had now. Asked before the video and again at its reward. */
  refuse?: () => string | undefined | false;
  /** Whether the pieces rest. The reward waits until they do. */
  isReady?: () => boolean;
  apply: () => void;
  /** False: the game plays its own sound, or none. */
  clicks?: boolean;
}

/** Leads through a level's stages, drives the running one and sells its tools. */
export abstract class ToolRoot<L extends StageLogic> extends GameRootLogicBase {
  /** The running stage's rules; none between two stages. */
  levelLogic?: L;
  /** Tools that are paid for and wait until the pieces rest. */
  private readonly awaited = new Set<string | undefined>();

  /** Which component holds a stage's rules. */
  protected abstract readonly logicType: Type<L>;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.AddSubLevelPefab, this.updateLevelNode);
  }
  override onEnable(): void {
    super.onEnable();
    this.enterLevel(GamingData.curGamePro);
  }
  override onDisable(): void {
    super.onDisable();
    this.btnGroup.active = false;
  }

  updateLevelNode({ data }: Event<{ levelNode: Node }>): void {
    this.levelLogic = data.levelNode.first(this.logicType);
    this.btnGroup.active = true;
  }
  override onUpdateFrameLoop(dt: number): void {
    this.levelLogic?.onUpdate?.(dt);
  }
  override onGameEnd(): void {
    super.onGameEnd();
    this.levelLogic = undefined;
    this.btnGroup.active = false;
  }

  /**
   * Sells a tool. Its reward counts only in the stage in which it was asked for, and only until that is won. Until it
   * comes, more presses of the same key are the same press.
   */
  useTool({ reason, name = reason, refuse, isReady, apply, clicks = true }: Tool): void {
    const { levelLogic } = this;
    // Nobody watches a video for a stage that has just been taken away.
    if (!levelLogic?.node.valid) return;
    if (clicks) SoundMgr.playSound('click');
    if (this.awaited.has(name)) return;
    const refusal = refuse?.();
    if (refusal) {
      CommonTipSystem.showCommonTip(refusal);
      return;
    }
    const grant = () => {
      this.awaited.delete(name);
      if (this.levelLogic !== levelLogic || !levelLogic.node.valid) return;
      // A tool may hold off touches while it works, which under a pause would never end; nor would the lock of pieces on
      // their way, if the tool opened a window over them. A lost stage gets it with its revive.
      const isBusy = LevelRoot.still || BlockTouchUI.isUp || LevelOutcome.isDecided;
      if (isBusy || (isReady && !isReady())) {
        this.awaited.add(name);
        this.scheduleOnce(grant);
        return;
      }
      // What it was for may have gone meanwhile.
      const late = refuse?.();
      if (late) CommonTipSystem.showCommonTip(late);
      else {
        // It may have been said that nothing else helps any more.
        hush(levelLogic.node);
        apply();
      }
    };
    QuonSDKMgr.showVideo(grant, undefined, reason);
  }
}
