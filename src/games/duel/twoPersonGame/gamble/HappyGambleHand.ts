/*
 * Plays a turn at the pile in two legs, out to the pile and home again. A take reaches both hands
 * as an app event, and a hand plays just the takes of its own type. The logic's isHold decides
 * where units are reported: held ones at home, where they are destroyed, and put ones at the pile.
 * The finish function ends the take and has the dialog hidden.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { ease, instantiate, type Node, type Point, type Prefab, tween } from '../../../../engine';
import { announce } from '../../common/turns/announce';
import { DuelHand } from '../../common/turns/DuelHand';
import { HappyGambleGameLogic } from './HappyGambleGameLogic';
import { HappyGambleHandType, HGEventDef, HGGameType, type Take } from './HGDef';

/** Units in a hand lie this far apart, so that they can be counted. */
const fan = 46;

export class HappyGambleHand extends DuelHand {
  /** Seconds of each leg. */
  moveTime = 0.25;
  handType = HappyGambleHandType.自己;
  movePos: Point = { x: 0, y: 0 };

  get isPlayer(): boolean {
    return this.handType === HappyGambleHandType.自己;
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, HGEventDef.HappyGamblePlayTakeAni, ({ data: take }: Event<Take>) => {
      if (take.type === this.handType) this.playAni(take);
    });
    this.listenTo(App.inst, EventDef.GameOver, ({ data: win }: Event<boolean>) => this.playGameResultAnimation(win));
  }

  playAni(take: Take): void {
    const { isHold, gameType } = HappyGambleGameLogic.inst;
    const { isPlayer, moveTime } = this;
    // Entries without a node have nothing to move, yet they count: the put mode reports
    // take.coins.length, so three empty entries move nothing and report 3.
    const coins = take.coins.filter((coin) => coin !== undefined);
    const finish = () => {
      take.callback();
      if (!isPlayer) announce(HGEventDef.HappyGamblePlayTakeAniFinish);
      announce(HGEventDef.HappyGambleHideDialog);
    };
    this.skeleton?.play('fangzhi_2', true);
    this.showRope(gameType === HGGameType.放);
    // Units and hand share moveTime and easing, so they reach the pile together.
    this.send(coins, this.movePos);
    tween(this.node)
      .to(moveTime, this.movePos, ease.smooth)
      .call(() => {
        this.arrive(take);
        this.skeleton?.play(isHold ? 'fangzhi_3' : 'daiji', !isHold);
        this.showRope(false);
        this.send(coins, this.nodePos);
        if (isHold) PlaySoundMgr.playSound('naqi');
        else take.moveCompleteCallback(isPlayer, take.coins.length, finish);
      })
      .to(moveTime, this.nodePos, ease.smooth)
      .call(() => {
        this.skeleton?.play('daiji', true);
        if (!isHold) return;
        // Held units go one by one, so three of them make three calls with 1, where the put mode
        // makes a single call with the total.
        for (const coin of coins) {
          coin.destroy();
          take.moveCompleteCallback(isPlayer, 1, finish);
        }
        finish();
      })
      .start();
  }

  protected arrive(_take: Take): void {}

  private showRope(shown: boolean): void {
    const rope = this.node.child('shengzi');
    if (rope) rope.active = shown;
  }
  /** The units go where the hand goes. */
  private send(coins: readonly Node[], to: Point): void {
    // Goes through world coordinates, because a unit may hang under another parent than the hand.
    // The row is centred on the target: three units get offsets of -46, 0 and 46, two get -23 and
    // 23.
    for (const [i, coin] of coins.entries()) {
      const { x, y } = coin.parent!.toLocal(this.node.parent!.toWorld(to));
      tween(coin)
        .to(this.moveTime, { x: x + fan * (i - (coins.length - 1) / 2), y }, ease.smooth)
        .start();
    }
  }
}

/** Plucks a sleeping tiger, which wakes at the end. */
export class HappyGambleHandTiger extends HappyGambleHand {
  tigerNode!: Node;
  scarPrefab?: Prefab;

  /**
   * Each hand gets the end event and does this swap; the second run sets the same flags again.
   */
  override playGameResultAnimation(win: boolean): void {
    super.playGameResultAnimation(win);
    this.tigerNode.child('up')!.active = false;
    this.tigerNode.child('down')!.active = true;
  }

  /**
   * Runs when the hand reaches the pile, before the units start for home.
   */
  protected override arrive({ coinPosArr }: Take): void {
    if (!this.scarPrefab) return;
    for (const place of coinPosArr) {
      const scar = instantiate(this.scarPrefab);
      this.tigerNode.add(scar);
      scar.worldPlace = place;
    }
  }
}
