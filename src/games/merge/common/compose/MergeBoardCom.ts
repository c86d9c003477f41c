import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component, ease, type Node, type Point, Sprite, stopTweens, tween } from '../../../../engine';
import { UtilsSystem } from '../../../../kits/tools/UtilsSystem';
import { QuonSDKMgr } from '../../../../platform/QuonSDKMgr';
import { boardPlaces, canCompose, type MergeBoard, type MergeCard, PokerComposeBoardType, topRun } from './boards';
import { MergeCardCom } from './MergeCardCom';
import type { MergeLevelCom } from './MergeLevelCom';
import { deal, drop, fly, join, lift, pop } from './motions';

/** How a level board stands to its goal: the first locked one is clearer than those after it. */
type LevelBoardState = '已解锁' | '可解锁' | `不可解锁${number}`;

/** Above all piles and their covers. */
const above = 100;
/** Between two cards of one move. */
const follow = 0.018;

/** A place for one pile: takes the taps on it and shows what the rules have done with it. */
export class MergeBoardCom extends Component {
  boardId = 1;
  boardType = PokerComposeBoardType.默认开启;
  readonly maxNum = boardPlaces;
  /** From the bottom up; the cards may still be on their way. */
  curPokerList: Node[] = [];
  dishLevelCom!: MergeLevelCom;
  /** The pile as the rules have it. */
  pile!: MergeBoard;
  /** Its key or its curtain moves. */
  isPlayAnim = false;
  private isRising = false;
  private curtain!: Node;
  private btnUnlock!: Node;

  init(level: MergeLevelCom): void {
    this.dishLevelCom = level;
    this.curtain = (this.node.child('Maskanim') ?? this.node).child('anim')!;
    this.btnUnlock = (this.node.child('Mask') ?? this.node).child('btnUnlock')!;
  }

  // ── The pile ──

  getPokerPos(place: number): Point {
    const { x, y } = this.dishLevelCom.twin.slot(place);
    return { x: this.node.x + x, y: this.node.y + y };
  }
  getLeftNum(): number {
    return this.maxNum - this.curPokerList.length;
  }
  /** The cards that are lifted together, from the bottom up. */
  getTopPokers(): Node[] {
    return this.curPokerList.slice(this.curPokerList.length - topRun(this.pile).length);
  }

  /** Lays a card on the pile without any motion. */
  getPoker({ id, hidden }: MergeCard): Node {
    const card = this.dishLevelCom.getPoker();
    const place = this.curPokerList.push(card) - 1;
    card.get(MergeCardCom)!.init(this.dishLevelCom, id, hidden);
    assign(card, this.getPokerPos(place), { scale: 1, angle: 0, opacity: 255, zIndex: place });
    return card;
  }
  clearAll(): void {
    while (this.curPokerList.length) this.dishLevelCom.cachePoker(this.curPokerList.pop()!);
  }
  /** The pile as the rules have it, at once. */
  layPokers(): void {
    this.clearAll();
    for (const card of this.pile.cards) this.getPoker(card);
    this.resetAllZIndex();
    this.refreshProgress();
  }
  /** The cards come in one after the other. */
  popIn(delay: number): void {
    for (const [i, card] of this.curPokerList.entries()) pop(card, delay + 0.02 * i);
  }
  resetAllZIndex(): void {
    const views = this.curPokerList.map((card) => card.get(MergeCardCom)!);
    for (const [place, card] of this.curPokerList.entries()) {
      card.zIndex = place;
      if (views[place].isHidePoker && views[place + 1]?.isHidePoker === false) views[place].addQuestionMark();
    }
  }

  // ── Taps ──

  isTouchNode(point: Point): boolean {
    const top = this.curPokerList.at(-1);
    return UtilsSystem.touchInNode(this.node, point) || (!!top && UtilsSystem.touchInNode(top, point));
  }
  touchNode(point: Point): boolean {
    const isHit = this.isTouchNode(point);
    if (isHit) this.onClickBoard();
    return isHit;
  }

  onClickBoard(): void {
    const level = this.dishLevelCom;
    const { system, curMoveBroad: lifted } = level;
    if (!system.model.isOpen(this.pile)) {
      if (this.boardType === PokerComposeBoardType.等级解锁) system.unlockLevelBroad(this);
      else this.unlockByVideo(system.twin.reasons.slot);
      return;
    }
    system.twin.guide.clickPoker(this.node);
    if (!lifted) this.moveUpPoker();
    else if (lifted === this) {
      level.curMoveBroad = undefined;
      this.moveDownPoker();
      PlaySoundMgr.playSound(system.twin.sounds.putBack);
    } else if (system.model.isFitting(lifted.pile, this.pile)) level.movePokers(lifted, this);
    else {
      level.curMoveBroad = undefined;
      lifted.moveDownPoker(true);
    }
  }
  onClickUnlock(): void {
    if (!this.dishLevelCom.isPlayAnim) this.unlockByVideo(this.dishLevelCom.twin.reasons.slotKey);
  }
  private unlockByVideo(reason: string): void {
    const { system } = this.dishLevelCom;
    if (this.isPlayAnim) return;
    const reward = () => {
      if (this.node.valid && !system.model.isOpen(this.pile)) system.unlockVideoBroad(this);
    };
    QuonSDKMgr.showVideo(reward, undefined, reason);
  }

  // ── Cards in motion ──

  moveUpPoker(): void {
    if (!this.curPokerList.length) return;
    PlaySoundMgr.playSound('putton');
    this.dishLevelCom.curMoveBroad = this;
    this.resetAllZIndex();
    const run = this.getTopPokers();
    const first = this.curPokerList.length - run.length;
    for (const [i, card] of run.entries()) {
      card.zIndex = above + first + i;
      lift(card, this.getPokerPos(first + i));
    }
    this.dishLevelCom.rim.follow(run);
  }
  moveDownPoker(isError = false): void {
    if (isError) PlaySoundMgr.playSound('cuowu');
    const run = this.getTopPokers();
    const first = this.curPokerList.length - run.length;
    this.dishLevelCom.rim.follow([]);
    for (const [i, card] of run.entries())
      drop(card, this.getPokerPos(first + i), isError, () => {
        card.zIndex = first + i;
      });
  }

  /** Takes cards from another pile, the deepest first; the one that lay on top leaves first. */
  moveInAll(cards: readonly Node[], seconds = 0.2, isLoud = true): void {
    for (const [i, card] of cards.entries())
      this.moveIn(card, follow * (cards.length - 1 - i), i === 0, isLoud, seconds);
  }
  moveIn(card: Node, delay: number, isLast: boolean, isLoud = true, seconds = 0.2): void {
    const place = this.curPokerList.push(card) - 1;
    const launch = () => {
      card.zIndex = above + place;
    };
    fly(card, this.getPokerPos(place), delay, seconds, launch, () => {
      if (isLoud) PlaySoundMgr.playSound('danpaifanghao');
      if (isLast) this.resetAllZIndex();
    });
    this.refreshProgress();
  }
  /** Takes a dealt card; `extra` seconds after the first of its pile. */
  moveInSend(card: Node, extra: number, isLast: boolean, turn: number): void {
    const place = this.curPokerList.push(card) - 1;
    card.zIndex = above + place;
    deal(card, this.getPokerPos(place), 0.28 + extra, turn, () => {
      card.zIndex = place;
      if (isLast) this.resetAllZIndex();
    });
  }

  /** Turns the cards face up that the rules have turned. */
  checkShowHidePoker(turned: readonly MergeCard[]): void {
    if (!turned.length) return;
    for (const card of this.curPokerList.slice(-turned.length)) {
      card.get(MergeCardCom)!.showHidePoker();
      pop(card);
    }
    this.playGuang();
  }

  /** Ten cards are drawn into two of the next value. */
  compose(): void {
    const level = this.dishLevelCom;
    const id = this.curPokerList[0].get(MergeCardCom)!.pokerId + 1;
    const cards = this.curPokerList.splice(0).reverse();
    const heart = this.getPokerPos(0);
    for (const [i, card] of cards.entries())
      join(card, heart, 0.026 * i, () => {
        level.cachePoker(card);
        if (i < cards.length - 1) return;
        for (let n = 0; n < 2; n++) pop(this.getPoker({ id, hidden: false }));
        this.playGuang();
      });
    this.showFrames(false);
  }

  /** The light over a new card. */
  playGuang(): void {
    PlaySoundMgr.playSound('xiaowan');
    this.shineAt(this.dishLevelCom.twin.glow);
  }
  private shineAt(place: Point): void {
    const level = this.dishLevelCom;
    level.playOnce('guang', level.node.toLocal(this.node.toWorld(place)));
  }

  // ── Looks ──

  /** The frame of a pile that is ready, and the cover over its lower edge. */
  refreshProgress(): void {
    this.showFrames(canCompose(this.pile));
    if (this.cover) this.cover.active = this.dishLevelCom.system.model.isOpen(this.pile);
  }
  private showFrames(areShown: boolean): void {
    for (const frame of [this.node.child('kuang'), this.cover?.child('kuang2')]) if (frame) frame.active = areShown;
  }
  private get cover(): Node | undefined {
    const { twin, node } = this.dishLevelCom;
    return node.find(`容器/${twin.key}Root/挡住/${this.boardId}`);
  }

  refresh(): void {
    this.setAnimVisible(false);
    assign(this.btnUnlock, { active: false, y: this.node.height });
    this.node.child('锁')!.active = false;
    this.refreshProgress();
  }

  refreshVideoBroad(): void {
    const isOpen = this.dishLevelCom.system.model.isOpen(this.pile);
    this.setAnimVisible(false);
    this.node.child('锁')!.active = false;
    // On its way up the key counts as gone.
    if (isOpen === (this.btnUnlock.active && !this.isRising)) {
      if (isOpen) this.playUnlockAnim();
      this.btnUnlock.active = true;
      this.slide(this.btnUnlock, isOpen);
    }
    this.refreshProgress();
  }

  refreshLevelBroad(state: LevelBoardState): void {
    const lock = this.node.child('锁')!;
    this.btnUnlock.active = false;
    lock.active = state.startsWith('不可解锁');
    lock.opacity = state === '不可解锁1' ? 255 : 150;
    if (!this.isPlayAnim) this.setAnimVisible(state === '可解锁');
    this.refreshProgress();
  }

  /** The value that a locked board waits for. */
  showTarget(target: number): void {
    this.node.find('锁/target')!.get(Sprite)!.picture = this.dishLevelCom.twin.goal(target, 'plain');
  }
  /** Still locked. */
  shake(): void {
    const lock = this.node.child('锁')!;
    stopTweens(lock);
    const chain = tween(lock);
    for (const x of [10, -10, 10, -10, 0]) chain.to(0.055, { x });
    chain.start();
  }

  playLevelLockAnim(): void {
    this.playUnlockAnim();
    this.setAnimVisible(true);
    this.slide(this.curtain, true);
  }

  setAnimVisible(isShown: boolean): void {
    stopTweens(this.curtain);
    this.curtain.active = isShown;
    this.curtain.y = isShown ? 0 : this.node.height;
  }

  playUnlockAnim(): void {
    this.shineAt({ x: 0, y: 0 });
  }

  /** A curtain goes up and away, or comes down. */
  private slide(curtain: Node, isUp: boolean): void {
    this.isPlayAnim = true;
    this.isRising = isUp;
    stopTweens(curtain);
    tween(curtain)
      .to(0.5, { y: isUp ? this.node.height : 0 }, isUp ? ease.quadIn : ease.quadOut)
      .call(() => {
        if (isUp) curtain.active = false;
        this.isPlayAnim = this.isRising = false;
      })
      .start();
  }
}
