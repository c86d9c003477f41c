import { CommonTipSystem } from '../../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  assign,
  Component,
  ease,
  Figure,
  type Node,
  type Point,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../../engine';
import { LevelTimers } from '../../../../flow/rules/LevelTimers';
import { OneTap } from '../../../../kits/input/OneTap';
import { sayTapSends } from '../../../../kits/screen/nudge';
import { QuonSDKMgr } from '../../../../platform/QuonSDKMgr';
import { canCompose, freePlaces } from './boards';
import { ClearMode } from './ClearMode';
import type { DealtCard } from './deal';
import { HeldRim } from './HeldRim';
import { LevelKey } from './LevelKey';
import { MergeBoardCom } from './MergeBoardCom';
import { MergeCardCom } from './MergeCardCom';
import type { MergeSystem } from './MergeSystem';
import { rearrange } from './rearrange';
import { TargetStrip } from './TargetStrip';
import type { MergeTwin } from './twin';

/** The level of a merge game: brings touches to the boards, runs its keys, lends and keeps the cards. */
export abstract class MergeLevelCom extends Component {
  abstract readonly system: MergeSystem;
  /** In the order in which touches, composing and washes go through them. */
  broadList: MergeBoardCom[] = [];
  cachePokerList: Node[] = [];
  /** A motion owns the game: touches and keys do nothing. */
  isPlayAnim = false;
  /** The guide is about to go on. */
  isTaught = false;
  /** The board whose top run is lifted. */
  curMoveBroad?: MergeBoardCom;
  strip!: TargetStrip;
  rim!: HeldRim;
  clearMode!: ClearMode;
  private waiting: (() => void)[] = [];
  private readonly taps = new OneTap();

  get twin(): MergeTwin {
    return this.system.twin;
  }
  get isClearMode(): boolean {
    return this.clearMode.isOn;
  }

  /** The deal key, as the cards measure: their holder may be scaled. */
  get dealPlace(): Point {
    return this.node.child('容器')!.toLocal(this.node.child('btnSend')!.worldPlace);
  }

  override start(): void {
    this.strip = this.node.first(TargetStrip)!;
    this.strip.twin = this.twin;
    this.rim = this.node.first(HeldRim)!;
    this.clearMode = new ClearMode(this);
    this.broadList = this.node.child('容器')!.children.flatMap((child) => child.get(MergeBoardCom) ?? []);
    for (const board of this.broadList) board.init(this);
    this.registTouch();
    this.system.init(this);
  }
  override onDisable(): void {
    this.system.leave(this);
  }

  // ── Touches ──

  registTouch(): void {
    const ground = this.node.child('touchBg')!;
    ground.passTouches = true;
    ground.on('start', this.onTouch, this);
    ground.on('end', this.onTouchEnd, this);
  }
  private onTouch(event: TouchEvent): void {
    const { location } = event;
    const isRepeated = this.taps.repeatsChoice(event, this.curMoveBroad?.isTouchNode(location) ?? false);
    if (this.isPlayAnim || isRepeated) return;
    if (this.isClearMode) this.clearMode.tryClearBroad(location);
    else this.broadList.some((board) => board.touchNode(location));
  }

  private onTouchEnd(event: TouchEvent): void {
    const { curMoveBroad: lifted, system } = this;
    // The guide says more than that.
    if (!lifted || this.isPlayAnim || system.twin.guide.Inst) return;
    const { model } = system;
    const takes = ({ pile }: MergeBoardCom) =>
      model.isOpen(pile) && model.isFitting(lifted.pile, pile) && freePlaces(pile) > 0;
    const holders = this.broadList.filter((board) => board === lifted || takes(board));
    sayTapSends(
      event,
      holders.map(({ node }) => node),
      lifted.node,
    );
  }

  /** Runs at once, or as soon as nothing moves. */
  whenFree(run: () => void): void {
    if (this.isPlayAnim) this.waiting.push(run);
    else run();
  }
  /** Gives the game back to the player. */
  free(): void {
    if (this.isTaught) return;
    this.isPlayAnim = false;
    this.refreshCompose();
    while (this.waiting.length && !this.isPlayAnim) this.waiting.shift()!();
  }
  /** Closes the game for a motion of this length. */
  hold(key: string, seconds: number, then: () => void): void {
    this.isPlayAnim = true;
    LevelTimers.scheduleOnce(this.twin.key + key, seconds, then);
  }

  /** The lifted run goes back without a word. */
  tryMoveDown(): void {
    this.curMoveBroad?.moveDownPoker();
    this.curMoveBroad = undefined;
  }

  /** Ends whatever moves, for boards that are laid anew. */
  stop(): void {
    for (const key of ['BoardMoveIn', 'Send', 'Compose', 'WashAnim', 'AnimBoard', 'Revert'])
      LevelTimers.scheduleClear(this.twin.key + key);
    const boards = this.node.child('容器')!;
    stopTweens(boards);
    boards.x = 0;
    this.node.child('旧容器')?.destroy();
    this.strip.stop();
    this.clearMode.end();
    this.rim.follow([]);
    this.gatherPokers();
    this.curMoveBroad = undefined;
    this.waiting = [];
    this.free();
  }

  // ── Moves ──

  /** As many cards of the lifted run as find room. */
  movePokers(from: MergeBoardCom, to: MergeBoardCom): void {
    const { system } = this;
    const { cards, turned, closed } = system.model.move(from.pile, to.pile);
    system.history.refresh();
    this.curMoveBroad = undefined;
    const moved = from.curPokerList.splice(from.curPokerList.length - cards.length);
    to.moveInAll(moved);
    from.moveDownPoker(!cards.length);
    from.checkShowHidePoker(turned);
    from.refreshProgress();
    this.hold('BoardMoveIn', 0.2 + 0.018 * cards.length, () => {
      if (closed) system.showClosedSlots();
      this.free();
    });
    system.recordHistory();
  }

  onClickSend(): void {
    const { system } = this;
    if (this.isPlayAnim || this.isClearMode) return;
    this.tryMoveDown();
    const reached = system.model.curMaxNum;
    const cards = system.model.deal();
    if (!cards) {
      CommonTipSystem.showCommonTip('没有空位了~');
      return;
    }
    system.history.refresh();
    PlaySoundMgr.playSound(this.twin.sounds.deal);
    const longest = this.sendPokers(cards);
    if (system.model.curMaxNum > reached) system.refreshProgress();
    system.refreshSuperTime();
    this.hold('Send', 0.28 + longest, () => {
      for (const board of this.broadList) board.refreshProgress();
      system.refreshWash();
      this.refreshClear();
      this.free();
    });
    system.recordHistory();
    this.twin.guide.clickSend();
  }
  /** Lets the dealt cards fly; answers how much later the last one lands than the first. */
  private sendPokers(cards: readonly DealtCard[]): number {
    const { x, y } = this.dealPlace;
    let longest = 0;
    let extra = 0;
    for (const [i, { board: pile, id, hidden }] of cards.entries()) {
      extra = cards[i - 1]?.board === pile ? extra + 0.05 : 0;
      longest = Math.max(longest, extra);
      const card = this.getPoker();
      card.get(MergeCardCom)!.init(this, id, hidden);
      assign(card, { x, y, opacity: 255 });
      const isLast = cards[i + 1]?.board !== pile;
      this.boardOf(pile).moveInSend(card, extra, isLast, 80 * (stage.randomLook() - 0.5));
    }
    return longest;
  }

  onClickCompose(): void {
    if (!this.isPlayAnim && !this.isClearMode) this.compose();
  }
  /** The key calls while there is something to compose. */
  refreshCompose(): void {
    this.node.child('btnCompose')!.get(LevelKey)!.calls = this.system.model.boards.some(canCompose);
  }
  private compose(): void {
    const { system } = this;
    this.tryMoveDown();
    const composed = system.compose();
    if (composed) {
      system.history.refresh();
      PlaySoundMgr.playSound('dangexiaochu');
      for (const pile of composed.boards) this.boardOf(pile).compose();
      this.refreshCompose();
      this.hold('Compose', 0.3, () => {
        this.isPlayAnim = false;
        system.onCompose(composed);
        system.refreshWash();
        if (!this.isPlayAnim) this.free();
      });
    } else CommonTipSystem.showCommonTip('10个相同的放在一起才能合成~');
    this.twin.guide.clickCompose();
  }

  onClickWash(): void {
    if (this.isPlayAnim) return;
    const reward = () => {
      if (this.node.valid) this.whenFree(() => this.startWash());
    };
    QuonSDKMgr.showVideo(reward, undefined, this.twin.reasons.wash);
  }
  /** All cards fly to where the rules have sorted them. */
  startWash(): void {
    const { system } = this;
    const { sounds } = this.twin;
    PlaySoundMgr.playSound(sounds.wash);
    this.tryMoveDown();
    system.model.wash();
    system.history.refresh();
    rearrange(this, 0.4);
    this.hold('WashAnim', 0.32, () => {
      if (sounds.washed) PlaySoundMgr.playSound(sounds.washed);
      system.refreshWash();
      this.free();
    });
    system.recordHistory();
  }

  /** Where there is hardly any room left, the two great keys make way for the wash. */
  showWash(isShown: boolean): void {
    const wash = this.node.child('btnWash')!;
    if (wash.active === isShown) return;
    wash.active = isShown;
    for (const name of ['btnSend', 'btnCompose']) this.node.child(name)!.get(LevelKey)!.drawIn(isShown);
    wash.scale = 0;
    if (isShown) tween(wash).delay(0.1).to(0.28, { scale: 1 }, ease.backOut).start();
  }

  // ── Clearing one board ──

  canClear(): boolean {
    return this.system.model.canClear;
  }
  refreshClear(): void {
    this.system.refreshClear();
  }
  startClear(): void {
    this.whenFree(() => {
      if (!this.canClear() || this.isClearMode) return;
      this.tryMoveDown();
      this.clearMode.start();
    });
  }

  // ── Cards ──

  boardOf(pile: MergeBoardCom['pile']): MergeBoardCom {
    return this.broadList.find((board) => board.pile === pile)!;
  }

  getPoker(): Node {
    const idle = this.cachePokerList.pop();
    const card = idle ?? this.node.child(this.twin.key)!.clone();
    assign(card, { scale: 1, active: true });
    if (!idle) this.node.find(`容器/${this.twin.key}Root`)!.add(card);
    return card;
  }
  cachePoker(card: Node): void {
    stopTweens(card);
    card.active = false;
    this.cachePokerList.push(card);
  }

  /** Takes back all cards, also those that a motion has taken off their boards. */
  private gatherPokers(): void {
    const holder = this.node.find(`容器/${this.twin.key}Root`)!;
    const template = this.node.child(this.twin.key);
    for (const { node: card } of this.node.all(MergeCardCom)) {
      if (card === template || this.cachePokerList.includes(card)) continue;
      if (card.parent !== holder) card.moveTo(holder, 'local');
      this.cachePoker(card);
    }
    for (const board of this.broadList) board.curPokerList = [];
  }

  /** Plays a copy of one of the level's effects, which goes when it has ended. */
  playOnce(name: string, { x, y }: Point, zIndex = 100): Node {
    const effect = this.node.child(name)!.clone();
    assign(effect, { x, y, zIndex, active: true });
    this.node.add(effect);
    effect.get(Figure)!.play('animation').onEnd = () => effect.destroy();
    return effect;
  }
}
