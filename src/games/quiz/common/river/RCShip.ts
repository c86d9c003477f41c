/*
 * Runs the boat: it takes passengers aboard, seats them, carries them over and sets off the checks
 * for loss and win. A dropped passenger arrives as `PlayerTouchEnd` and is either accepted or sent
 * back through the callbacks it brought. The button starts a crossing, during which `ShipMove`
 * keeps passengers from being picked up until `arrive` releases them. The banks reach the boat
 * through `inst`, which `onLoad` sets, and `orignalSpace` has to be set before that.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../core/services/SoundMgr';
import { ease, type Node, type Point, type Tween, tween } from '../../../../engine';
import { beckon } from '../../../../kits/screen/refusal';
import { Outline } from '../../../../kits/shapes/outline';
import { RCCheckGameLose } from './RCCheckGameLose';
import { type Boarding, otherSpace, RCEventDef, RCGameType, RCSpace, type WinCheck } from './RCDef';
import { RCPlayer } from './RCPlayer';
import { RiverChallengeGameLogic } from './RiverChallengeGameLogic';
import { loadOf } from './rules';

export const seatWidth = 122;
/**
 * Centres the seats on 0: two lie at -61 and 61, three at -122, 0 and 122.
 */
export const seatX = (seat: number, seats: number): number => (seat - (seats - 1) / 2) * seatWidth;

export class RCShip extends RCCheckGameLose {
  static inst: RCShip;
  leftPos: Point = { x: 0, y: 0 };
  rightPos: Point = { x: 0, y: 0 };
  orignalSpace = RCSpace.左;
  moveTime = 1;
  maxPlayers = 2;
  /** Where it lies, or where it is heading. */
  curSpace = RCSpace.左;
  curWeight = 0;
  playerRoot!: Node;
  btnGo!: Node;
  private outline!: Outline;
  private moveTween?: Tween;
  private isSinking = false;

  override onLoad(): void {
    super.onLoad();
    RCShip.inst = this;
    this.outline = Outline.of(this.node);
    this.playerRoot = this.node.child('playerRoot')!;
    this.btnGo = this.node.child('btnGo')!;
    this.btnGo.active = false;
    this.curSpace = this.orignalSpace;
    this.listenTo(App.inst, RCEventDef.PlayerTouchEnd, this.onPlayerTouchEnd);
    this.listenTo(App.inst, RCEventDef.PlayerLeaveShip, this.onPlayerLeaveShip);
  }

  /** Shows those who tap somebody where he is to be pulled. Answers whether he would get aboard. */
  beckon(space: RCSpace): boolean {
    const canBoard = this.takes(space);
    if (canBoard) for (const hull of ['back', 'front']) beckon(this.node.child(hull)!);
    return canBoard;
  }
  private takes(space: RCSpace): boolean {
    // Whoever is picked up in the boat moves back under its slot at once, so it does not count
    // here and can be shifted about even in a full boat.
    return space === this.curSpace && this.playerRoot.children.length < this.maxPlayers;
  }

  onClickBtn(): void {
    const { node, gameType } = RiverChallengeGameLogic.inst;
    // Another finger may still hold somebody: it lets go first, and that may empty the boat.
    for (const player of node.all(RCPlayer)) player.letGo();
    if (!this.btnGo.active) return;
    SoundMgr.playSound('click');
    PlaySoundMgr.playSound('shui');
    this.btnGo.active = false;
    // Changes at departure, while the passengers aboard keep their old side until `arrive`.
    this.curSpace = otherSpace(this.curSpace);
    App.inst.dispatchEventWith(RCEventDef.ShipMove, true);
    const { x, y } = this.curSpace === RCSpace.左 ? this.leftPos : this.rightPos;
    // As a shift, so that an escape down the river adds to it.
    this.moveTween = tween(this.node)
      .by(this.moveTime, { x: x - this.node.x, y: y - this.node.y })
      .call(() => this.arrive())
      .start();
    // Those aboard have left their slots, so the banks are judged by who stays behind. In the 平衡
    // mode the check waits for the landing, since the passengers then count towards the bank they
    // reach.
    if (gameType !== RCGameType.平衡) App.inst.dispatchEventWith(RCEventDef.CheckGameLose);
  }

  stopMove(): void {
    this.moveTween?.stop();
  }

  sink(): void {
    if (this.isSinking) return;
    this.isSinking = true;
    // The loss is found at departure, so half of `moveTime` later the boat is about midway, and
    // `stopMove` holds it there before it lands.
    tween(this.node)
      .delay(this.moveTime / 2)
      .call(() => {
        this.stopMove();
        PlaySoundMgr.playSound('sink');
        for (const player of this.playerRoot.all(RCPlayer)) player.playAni('xialuo');
        tween(this.node).to(0.5, { angle: -24 }, ease.quadOut).start();
        this.goDown(1);
      })
      .start();
  }

  /** Slowly at first, and out of sight before it would be seen to pass over the bank. */
  goDown(seconds: number): void {
    this.btnGo.opacity = 0;
    // The seventh power holds the fall back: after 0.8 of the time the boat has gone about 210 of
    // the 1000 units, and by then the fade below has ended.
    tween(this.node)
      .by(seconds, { y: -1000 }, (t) => t ** 7)
      .start();
    tween(this.node)
      .to(0.8 * seconds, { opacity: 0 }, (t) => t ** 3)
      .start();
  }

  checkGameWin(): void {
    // The win concerns the bank where the boat began; whoever is still aboard prevents it.
    const check: WinCheck = { space: this.orignalSpace, shipPlayerCount: this.playerRoot.children.length };
    App.inst.dispatchEventWith(RCEventDef.CheckGameWin, check);
  }

  /** Everybody aboard moves to its seat; a newcomer takes the first free one. Nobody slips away from under a finger. */
  arrange(): void {
    const aboard = this.playerRoot.all(RCPlayer);
    const seats = Array.from({ length: this.maxPlayers }, (_, seat) => seat);
    for (const player of aboard) {
      // A seat once taken is kept. With seats 0 and 2 occupied a newcomer gets 1. One is always
      // free as long as `takes` has limited the number aboard.
      player.seatIndex ??= seats.find((seat) => aboard.every((other) => other.seatIndex !== seat))!;
      player.glideTo(seatX(player.seatIndex, this.maxPlayers), 0);
    }
  }

  protected onCheckGameLose(): void {
    this.judge(this.playerRoot, this);
  }

  private arrive(): void {
    this.btnGo.active = true;
    this.btnGo.child('arrow')!.angle += 180;
    App.inst.dispatchEventWith(RCEventDef.ShipMove, false);
    // Setting the side also makes each passenger ask the new bank for its slot, where it goes when
    // next picked up.
    for (const player of this.playerRoot.all(RCPlayer)) player.curSpace = this.curSpace;
    if (RiverChallengeGameLogic.inst.gameType === RCGameType.平衡) App.inst.dispatchEventWith(RCEventDef.CheckGameLose);
  }

  private onPlayerTouchEnd({ data: { space, polygon, success, fail } }: Event<Boarding>): void {
    const { playerRoot } = this;
    // The hull has to meet the passenger's outline, and a boat that is full or at the other side
    // refuses in the same way.
    if (!this.takes(space) || !this.outline.meets(polygon)) {
      fail(playerRoot);
      return;
    }
    // This puts the passenger under `playerRoot`, so it has to come before the sorting, seating
    // and weighing, which read who is there.
    success(playerRoot);
    this.btnGo.active = true;
    this.updateChildSort();
    this.arrange();
    this.updateWeight();
  }

  private onPlayerLeaveShip(): void {
    // The passenger already hangs in its slot on the bank, so both the load and the count leave it
    // out.
    this.updateWeight();
    if (!this.playerRoot.children.length) this.btnGo.active = false;
    this.checkGameWin();
  }

  private updateChildSort(): void {
    const aboard = this.playerRoot.all(RCPlayer);
    if (RiverChallengeGameLogic.inst.gameType !== RCGameType.配对 || aboard.length < 2) return;
    const isCouple = aboard[0].group === aboard[1].group;
    // A couple sits in the order of its places on the bank, others by number: with `mId` 5 and 2
    // aboard, 2 comes first.
    aboard.sort((a, b) => (isCouple ? a.groundOrigalPos.x - b.groundOrigalPos.x : a.mId - b.mId));
    for (const [index, player] of aboard.entries()) {
      player.node.siblingIndex = index;
      // Gives up the old seats so that `arrange`, called right afterwards, hands them out anew in
      // this order.
      player.seatIndex = undefined;
    }
  }

  private updateWeight(): void {
    this.curWeight = loadOf(this.playerRoot.all(RCPlayer));
    App.inst.dispatchEventWith(RCEventDef.UpdateWeight, this.curWeight);
  }
}
