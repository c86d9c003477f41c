/*
 * Runs a chase on a graph of numbered places: hunters and the runner move in turn until the runner
 * has no step left or gets out. Drops come in as events, checkHunterPos accepts or refuses them,
 * and timers lead on to goNextRunPlace and checkRunOut, which gives the turn back with
 * DragCoolDown. The board (places, nowPostions, runerPos) changes at once and the tweens catch up
 * with it. Some levels bend this with a runner who can be dragged off the land, or a double tap
 * that adds a hunter.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { Figure, type Node, type Point, stage, stopTweens, type TouchEvent, tween } from '../../../engine';
import { ease } from '../../../engine/ease';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelTimers } from '../../../flow/rules/LevelTimers';
import { Actor } from '../../../kits/actors/Actor';
import { notYet } from '../../../kits/input/notYet';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { beckon, refuseAt, sayAt } from '../../../kits/screen/refusal';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { type ChaseMap, exitAt, numbersIn, readMap, stepsFrom } from './chase';
import { type HunterDrop, HunterManEventDef, type RunnerDrop } from './HunterManEventDef';
import { HunterMover } from './HunterMover';
import { HunterRunerMover } from './HunterRunerMover';

const free = 0;
const taken = 999;
const hunterStep = 0.1;
const runnerStep = 0.3;
const flight = { seconds: 0.7, distance: 600 };

/** Hunters and a runner take turns on a graph: the runner wants out, the hunters want to leave it nowhere to go. */
export class HunterManGameLogic extends GameLogicBase {
  static inst: HunterManGameLogic;

  /** Where the runner stands. */
  runerPos = -1;
  /** How often, in percent, it takes any way instead of the one with the lowest number. */
  runRandomRate = 0;
  outs = '1,2,3';
  /** The hunters' places, then for each place where hunters may go from there. */
  mapInfo: readonly string[] = [];
  hunters: Node[] = [];
  runer!: Node;
  /** Its child p is place p. */
  pos!: Node;
  /** The hunter whom a double tap on the land calls. */
  genHunter?: Node;

  places: number[] = [];
  /**
   * nowPostions[i] is the place of hunters[i], so both lists must grow together and keep their
   * order.
   */
  nowPostions: number[] = [];
  outArr: number[] = [];
  isRunOut = false;
  hasGenHunter = false;
  /** From an accepted drop until the runner rests again. */
  isRunersTurn = false;
  readonly time_touchBg = 1;
  private combo_tochBg = 0;
  private binbo_touchBg = false;
  private map: ChaseMap = { forward: [], all: [] };
  private bgNode?: Node;
  private isOver = false;

  get forwardMap(): ChaseMap['forward'] {
    return this.map.forward;
  }
  get allMap(): ChaseMap['all'] {
    return this.map.all;
  }

  // ── Set-up ──

  override onLoad(): void {
    HunterManGameLogic.inst = this;
    super.onLoad();
    this.listenTo(App.inst, HunterManEventDef.HunterMoveEnd, this.checkHunterPos);
    this.listenTo(App.inst, HunterManEventDef.RunerMoveEnd, this.checkRunerPos);
  }

  override start(): void {
    // Entry 0 of mapInfo lists the hunters, so index 0 stands for no place, and searches over
    // places leave it out.
    this.places = this.mapInfo.map(() => free);
    this.nowPostions = numbersIn(this.mapInfo[0] ?? '');
    for (const p of this.nowPostions) this.places[p] = taken;
    this.outArr = numbersIn(this.outs);
    if (this.runerPos > -1) this.places[this.runerPos] = taken;
    this.map = readMap(this.mapInfo);
    this.registerHunter();
    if (this.runerPos > -1) this.registerRuner();
    this.bgNode = this.node.child('bg');
    if (this.genHunter) this.registerBg();
  }

  /**
   * Gives each hunter its index and glides it to its first place. Drags open after 0.2 s, when the
   * glides of 0.1 s are over; a hunter without a HunterMover ends the set-up before that opening
   * is scheduled.
   */
  private registerHunter(): void {
    for (const [i, hunter] of this.hunters.entries()) {
      const mover = hunter.get(HunterMover);
      if (!mover) {
        console.warn('猎人没有HunterMove脚本');
        return;
      }
      mover.setIndex(i);
      this.hunterMove(i, this.nowPostions[i]);
    }
    if (this.runerPos < 0) console.warn('小偷没有起始点');
    this.scheduleOnce(this.openDrags, 0.2);
  }
  registerRuner(): void {
    this.glide(this.runer, this.runerPos, runnerStep);
    // Where a double tap calls somebody, one on the runner counts, too.
    if (!this.genHunter && !this.runer.get(HunterRunerMover)) this.runer.on('start', this.showHunters, this);
  }
  /** Who pulls at the runner sees whom to drag instead. */
  private showHunters(): void {
    if (this.isRunersTurn || this.isOver) return;
    for (const hunter of this.hunters) beckon(hunter.children[0]);
  }
  private registerBg(): void {
    const { bgNode } = this;
    if (!bgNode) {
      console.warn('需要bg节点！！！');
      return;
    }
    bgNode.on('start', this.TouchBgStart, this);
    bgNode.on('move', this.TouchBgMove, this);
    bgNode.on('end', this.TouchBgEnd, this);
    bgNode.on('cancel', this.TouchBgEnd, this);
  }

  // ── The player's turn ──

  readonly isFree = (p: number): boolean => this.places[p] === free;

  /** The pieces hear fingers from `onLoad` on, a step before `start` sets up the board. */
  private get takesDrops(): boolean {
    return this.places.length > 0 && !this.isOver;
  }

  /** Where a hunter may go now. */
  targetsOf(index: number): number[] {
    // An index of -1, which DragWish holds until a hunter has been touched, finds no place and
    // yields an empty list.
    return (this.forwardMap[this.nowPostions[index]] ?? []).filter(this.isFree);
  }

  /**
   * Judges where a hunter was dropped. An event without data comes from genNewHunter and is meant
   * for the movers, which lock at the same event.
   */
  checkHunterPos({ data }: Event<HunterDrop | undefined>): void {
    if (!data || !this.takesDrops) return;
    const { index, pos } = data;
    const from = this.nowPostions[index];
    // PieceMover reports the end of a touch even while drags are locked, so a drop can arrive on
    // the runner's turn; it then finds no target and the hunter goes back.
    const target = this.isRunersTurn ? undefined : this.targetsOf(index).find((p) => this.isAt(p, pos));
    if (target === undefined) {
      this.hunterMove(index, from);
      // A tap moves nobody: it is the hunter who wants to be dragged.
      if (this.isAt(from, pos)) beckon(this.hunters[index].children[0]);
      else if (!this.isRunersTurn) this.refuse(from, pos);
      else if (!this.isRunOut) notYet(pos);
      // Just longer than the glide back of 0.1 s, so that the hunter stands on its place before it
      // can be picked up again.
      this.scheduleOnce(this.openDrags, 0.11);
      return;
    }
    this.node.first(GuideHand)?.leave();
    // The board is updated before the tween starts, so that the runner's choice 0.5 s later
    // already sees the hunter on its new place.
    this.places[from] = free;
    this.places[target] = taken;
    this.nowPostions[index] = target;
    this.isRunersTurn = true;
    this.hunterMove(index, target);
    this.scheduleOnce(this.goNextRunPlace, 0.5);
  }

  /** Says why a hunter can't go from a place to where it was dropped. */
  private refuse(from: number, drop: Point): void {
    const to = this.places.findIndex((_, p) => p > 0 && this.isAt(p, drop));
    if (to < 0) return;
    // A free place in the forward list would have been accepted, so one that is linked all the
    // same lies against the arrow; without a link the drop was too far or off the ways.
    const wayWord = this.allMap[from].includes(to) ? '只能顺着箭头走' : '沿着路，一次走一步';
    // No chase wins where the runner itself can be dragged.
    const otherWay = this.runer.get(HunterRunerMover) ? '换个办法吧' : '要堵住去路';
    const why = to === this.runerPos ? `抓不住的，${otherWay}` : this.isFree(to) ? wayWord : undefined;
    refuseAt(this.node, this.pos.children[to].worldPlace, why);
  }

  checkRunerPos({ data }: Event<RunnerDrop | undefined>): void {
    if (!data) {
      console.log('小偷移动位置的判断 retutn');
      return;
    }
    console.log('小偷移动位置的判断', JSON.stringify(data));
    if (!this.takesDrops) return;
    // Over the land the runner just returns and the turn doesn't change; outside it the level ends
    // as a win.
    if (this.bgNode && UtilsSystem.touchInNode(this.bgNode, data.pos)) {
      this.runnerBack(this.runerPos);
      this.scheduleOnce(this.openDrags, hunterStep);
      return;
    }
    this.runnerDieAnim('落水');
    this.hunterWinAnim();
    this.end(true);
  }

  private readonly openDrags = () => {
    if (!this.isOver) App.inst.dispatchEventWith(HunterManEventDef.DragCoolDown);
  };

  // ── The runner's turn ──

  calNextRunPlace(): number {
    const steps = stepsFrom(this.map, this.runerPos, this.isFree);
    if (steps.length < 2) return steps[0] ?? -1;
    // With a rate of 30, a draw of 0.25 gives 25 and makes the move wild, while 0.5 gives 50 and
    // doesn't. The wild draw covers the whole list, so it can still pick steps[0].
    const isWild = this.runRandomRate > 0 && Math.floor(100 * stage.random()) < this.runRandomRate;
    return isWild ? steps[Math.floor(stage.random() * steps.length)] : steps[0];
  }

  readonly goNextRunPlace = (): void => {
    if (this.isOver) return;
    const next = this.calNextRunPlace();
    if (next === -1) {
      console.log('游戏结束，猎人胜利');
      this.winAnim();
      this.end(true);
      return;
    }
    const exit = exitAt(this.map, this.outArr, next, this.isFree);
    if (exit !== undefined && exit !== next) console.log('接近出口', exit);
    this.isRunOut = exit !== undefined;
    const last = exit ?? next;
    // The rules run ahead of the picture: runerPos is already the final place when the runner sets
    // off, and checkRunOut reads isRunOut after the animation.
    this.places[this.runerPos] = free;
    this.runerPos = last;
    this.places[last] = taken;
    if (this.isRunOut) this.runerSprint(next, last);
    else this.runerMove(next);
  };

  /** The end of a runner's move. */
  readonly checkRunOut = (): void => {
    if (this.isOver) return;
    this.act(this.runer, 'daiji');
    if (this.isRunOut) {
      // isRunersTurn stays true on this path, so no drop is accepted during the 0.7 s before end
      // sets isOver.
      this.flee();
      return;
    }
    this.isRunersTurn = false;
    this.raise(this.runer);
    this.openDrags();
  };

  /** What waits at the exit takes the runner away. */
  private flee(): void {
    for (const hunter of this.hunters) this.act(hunter, 'shibai');
    const { seconds, distance } = flight;
    const exit = this.pos.children[this.runerPos];
    sayAt(this.node, exit.worldPlace, '挨着空出口，溜走啦！');
    const carrier = exit.first(Figure);
    if (carrier) {
      carrier.play('yidong', true);
      tween(carrier.node).by(seconds, { x: -distance }, ease.sineOut).start();
    }
    stopTweens(this.runer);
    // Starting from the exit, the runner covers the same 600 to the left in the same time and with
    // the same easing as the carrier, so the two move as one.
    tween(this.runer)
      .to(seconds, { x: exit.x - distance }, ease.sineOut)
      .start();
    this.scheduleOnce(() => this.end(false), seconds);
  }

  // ── Pieces ──

  hunterMove(index: number, p: number): void {
    const hunter = this.hunters[index];
    if (hunter) this.glide(hunter, p, hunterStep);
    else console.warn(`没有[${index}]的猎人`);
  }
  runerMove(p: number): void {
    this.setOff(p);
    this.glide(this.runer, p, runnerStep);
    this.scheduleOnce(this.checkRunOut, runnerStep);
  }
  runerSprint(next: number, exit: number): void {
    this.setOff(next);
    const [a, b] = [next, exit].map((p) => this.pos.children[p]);
    stopTweens(this.runer);
    // Two legs of 0.3 s, hence the 0.6 s before checkRunOut. Where next is the exit itself, the
    // second leg goes nowhere and the runner waits there.
    tween(this.runer).to(runnerStep, { x: a.x, y: a.y }).to(runnerStep, { x: b.x, y: b.y }).start();
    this.scheduleOnce(this.checkRunOut, 2 * runnerStep);
  }
  runnerBack(p: number): void {
    this.glide(this.runer, p, hunterStep);
  }

  runnerDieAnim(kind: '失败' | '落水' = '失败'): void {
    if (kind === '失败') {
      this.act(this.runer, 'shibai');
      return;
    }
    const land = this.bgNode!;
    stopTweens(this.runer);
    const { siblingIndex } = land;
    this.runer.moveTo(land.parent!, 'place');
    this.runer.siblingIndex = siblingIndex;
    this.runer.children[0]?.first(Figure)?.play('luoshui');
    PlaySoundMgr.playSound('sink');
  }
  hunterWinAnim(): void {
    for (const hunter of this.hunters) this.act(hunter, 'shengli');
  }
  winAnim(): void {
    this.runnerDieAnim();
    this.hunterWinAnim();
  }

  private setOff(p: number): void {
    this.runer.children[0]?.get(Actor)?.face(this.pos.children[p].x - this.runer.x);
    this.act(this.runer, 'yidong');
    this.raise(this.runer);
  }
  private glide(piece: Node, p: number, seconds: number): void {
    const { x, y } = this.pos.children[p];
    stopTweens(piece);
    tween(piece).to(seconds, { x, y }).start();
  }
  private raise(piece: Node): void {
    piece.siblingIndex = Number.POSITIVE_INFINITY;
  }
  private act(piece: Node, motion: string): void {
    piece.children[0]?.get(Actor)?.play(motion);
  }
  private isAt(p: number, world: Point): boolean {
    return UtilsSystem.touchInNode(this.pos.children[p], world);
  }

  // ── The double tap ──

  TouchBgStart(): void {
    console.log('runner start');
    // A second touch before the timer has reset the count sets the flag. The timer leaves the flag
    // alone, so that second touch may be held for longer than a second; TouchBgEnd acts when it is
    // lifted.
    this.combo_tochBg++;
    LevelTimers.scheduleOnce('waitToSecondClick', this.time_touchBg, () => {
      this.combo_tochBg = 0;
    });
    if (this.combo_tochBg >= 2) this.binbo_touchBg = true;
  }
  TouchBgMove(): void {}
  TouchBgEnd(event: TouchEvent): void {
    console.log('runner end');
    if (event.interrupted) {
      this.combo_tochBg = 0;
      this.binbo_touchBg = false;
    }
    if (!this.binbo_touchBg) return;
    console.log('bingo!!');
    LevelTimers.scheduleClear('waitToSecondClick');
    this.combo_tochBg = 0;
    this.binbo_touchBg = false;
    this.findGenPos(event);
  }

  /** The free place nearest to the finger gets a hunter. */
  findGenPos({ location }: Pick<TouchEvent, 'location'>): void {
    if (this.hasGenHunter || this.isOver) return;
    let nearest = -1;
    let least = Number.POSITIVE_INFINITY;
    for (let p = 1; p < this.places.length; p++) {
      if (!this.isFree(p)) continue;
      const { x, y } = this.pos.children[p].worldPlace;
      const far = Math.hypot(x - location.x, y - location.y);
      // Because of >=, the lower number wins among places equally far away; if none is free,
      // nearest stays -1 and no hunter comes.
      if (far >= least) continue;
      least = far;
      nearest = p;
    }
    console.log('最近的i:', nearest);
    if (nearest > 0) this.genNewHunter(nearest, this.pos.children[nearest].worldPlace);
  }

  genNewHunter(p: number, worldPos: Point): void {
    this.hasGenHunter = true;
    this.node.first(GuideHand)?.leave();
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.bgNode?.off(type, undefined, this);
    const hunter = this.genHunter!.clone();
    hunter.active = true;
    this.hunters[0].parent!.add(hunter);
    hunter.worldPlace = worldPos;
    this.nowPostions.push(p);
    this.places[p] = taken;
    const mover = hunter.get(HunterMover)!;
    // The length before the hunter is added is its index: with hunters 0 and 1 it gets 2, which
    // matches its entry in nowPostions.
    mover.setIndex(this.hunters.length);
    // The last DragCoolDown went out before this hunter existed, so it has to be unlocked by hand.
    mover.coolDown();
    this.hunters = [...this.hunters, hunter];
    // The runner only looks round: it moves after the player's next move.
    if (stepsFrom(this.map, this.runerPos, this.isFree).length) {
      console.log('游戏继续，请移动猎人');
      return;
    }
    console.log('游戏结束，猎人胜利');
    // Without data the event moves nobody, but the movers lock at it. end sets isOver only 0.6 s
    // later, so touches are blocked until then.
    App.inst.dispatchEventWith(HunterManEventDef.HunterMoveEnd);
    BlockTouchUI.showUI();
    LevelTimers.scheduleOnce('waaitToOver', 0.6, () => {
      BlockTouchUI.hide();
      this.winAnim();
      this.end(true);
    });
  }

  private end(win: boolean): void {
    if (this.isOver) return;
    // Set before anything else: drops, openDrags and pending turns check it, and a second call
    // returns before it reaches gameOver.
    this.isOver = true;
    for (const mover of this.node.all(HunterMover)) mover.restAlitter();
    if (win) PlaySoundMgr.playSound('shengli');
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
