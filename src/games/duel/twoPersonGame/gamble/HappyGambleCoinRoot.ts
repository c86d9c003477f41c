/*
 * Runs the turns of a counting game in which two sides take units from a pile or put them there.
 * Each take goes out as an event with two callbacks: the first books the units and checks for the
 * end, the second passes the turn unless the game is over. init has to follow onLoad, because the
 * computer's opening move is worked out from the count set there.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { DataUtil } from '../../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, Figure } from '../../../../engine';
import { countToPlay } from '../../common/counting/rule';
import { announce } from '../../common/turns/announce';
import { HappyGambleGameLogic } from './HappyGambleGameLogic';
import { HappyGambleHandType, HGEventDef, HGGameType, type Take } from './HGDef';

const { 自己, AI } = HappyGambleHandType;

/** The pile: it passes the turn, plays for the computer and tells who has won. */
export class HappyGambleCoinRoot extends Component {
  static inst: HappyGambleCoinRoot;

  isPlayerTakeFirst = true;
  /** Seconds before the computer answers, and before it opens. */
  playerTakeAfterTime = 0.5;
  aiDelayTime = 2;
  /** The amount, where units are put. */
  initCount = 0;
  /** Whether the picture counts its stages over the whole game, or anew in every turn. */
  aniIsStep = true;

  canTakeNumArray: readonly number[] = [];
  /** The units still to go. */
  curCount = 0;
  allCount = 0;
  aiTaked = false;
  isGameOver = false;
  playCount = 0;
  playAllCount = 0;
  private skeleton?: Figure;

  override onLoad(): void {
    HappyGambleCoinRoot.inst = this;
    this.skeleton = this.node.first(Figure);
    // Where units are taken, each child of this node counts as one, so other children would
    // falsify the amount.
    this.curCount = HappyGambleGameLogic.inst.gameType === HGGameType.拿 ? this.node.children.length : this.initCount;
    this.allCount = this.curCount;
    this.listenTo(App.inst, HGEventDef.HappyGambleTakeAwayCoin, ({ data: count }: Event<number>) =>
      this.playerTakes(count),
    );
  }

  init(counts: readonly number[]): void {
    this.canTakeNumArray = counts;
    announce(HGEventDef.HappyGambleShowDialog, this.isPlayerTakeFirst ? 自己 : AI);
    if (this.isPlayerTakeFirst) return;
    this.scheduleOnce(() => {
      // Until this is set, playerTakes ignores the keys, so the player can't move before the
      // computer has opened.
      this.aiTaked = true;
      this.aiLogic();
    }, this.aiDelayTime);
  }

  /** What is left where units are carried off, else what is done. */
  countText(left: number): string {
    // With 20 units in all and 17 left, this gives "17/20" where they are carried off and "3/20"
    // otherwise.
    return `${HappyGambleGameLogic.inst.isHold ? left : this.allCount - left}/${this.allCount}`;
  }

  aiLogic(): void {
    const rules = { counts: this.canTakeNumArray, lastWins: HappyGambleGameLogic.inst.lastWins };
    this.dispatchEvent(countToPlay(this.curCount, rules, DataUtil.randomMinToMax), AI, () =>
      announce(HGEventDef.HappyGambleShowDialog, 自己),
    );
  }

  deleteCoin(isPlayer: boolean): void {
    // Books a single unit whatever count the caller passes, so a take of three coins needs three
    // calls.
    this.curCount--;
    this.checkGameOver(isPlayer);
  }

  playTakeAni(isPlayer: boolean, count: number, done: () => void): void {
    const { skeleton } = this;
    if (!skeleton) {
      console.error('没有找到动画！');
      done();
      return;
    }
    this.playAllCount = count;
    this.playCount = count;
    // Runs once for each unit and once more to finish; each run waits for the picture's animation
    // to end and then 0.1 seconds.
    const next = () => {
      if (this.playCount > 0 && !this.isGameOver) {
        this.curCount--;
        this.playCount--;
        // Say 10 units in all, 7 left and 2 being put: counted over the game this plays step_4 and
        // step_5, counted by turn step_1 and step_2.
        const step = this.aniIsStep ? this.allCount - this.curCount : this.playAllCount - this.playCount;
        PlaySoundMgr.playSound('tan');
        skeleton.play(`step_${step}`).onEnd = () => this.scheduleOnce(next, 0.1);
        return;
      }
      if (!this.aniIsStep) skeleton.play(this.curCount ? 'daiji' : 'shibai');
      // The end is checked before done, so that a callback run from there already sees isGameOver
      // and starts no further turn.
      this.checkGameOver(isPlayer);
      done();
    };
    next();
  }

  checkGameOver(isPlayer: boolean): void {
    if (this.curCount > 0) return;
    this.isGameOver = true;
    // True means that the player has won: either the player moved last and the last one wins, or
    // the computer did and the last one loses.
    announce(EventDef.GameOver, isPlayer === HappyGambleGameLogic.inst.lastWins);
  }

  private playerTakes(count: number): void {
    if (this.isGameOver || !(this.isPlayerTakeFirst || this.aiTaked)) return;
    PlaySoundMgr.playSound('click');
    // A key larger than the rest takes just the rest: 5 with 3 left counts as 3.
    this.dispatchEvent(Math.min(count, this.curCount), 自己, () => {
      announce(HGEventDef.HappyGambleShowDialog, AI);
      this.scheduleOnce(() => this.aiLogic(), this.playerTakeAfterTime);
    });
  }

  /** Sends a side's hand; `next` follows unless that turn ends the game. */
  private dispatchEvent(count: number, type: HappyGambleHandType, next: () => void): void {
    const { isHold } = HappyGambleGameLogic.inst;
    // Nothing has been booked yet, so the count after this take is worked out ahead for the text.
    announce(HGEventDef.HappyGambleUpdateCount, { type, count: this.countText(this.curCount - count) });
    // Coins come off the end of the list. The count must be at least 1, since slice(-0) would
    // return the whole pile.
    const held = isHold ? this.node.children.slice(-count) : [];
    announce(HGEventDef.HappyGamblePlayTakeAni, {
      coins: isHold ? held : Array.from({ length: count }),
      coinPosArr: held.map(({ worldPlace }) => worldPlace),
      type,
      moveCompleteCallback: isHold ? this.deleteCoin.bind(this) : this.playTakeAni.bind(this),
      callback: () => {
        if (!this.isGameOver) next();
      },
    } satisfies Take);
  }
}
