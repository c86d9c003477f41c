/*
 * Runs a stage in which nuts are sorted by colour. A tap on a post lifts its top run into two
 * moving layers, and the next tap sends the run to the touched post or back. Nuts are counted
 * where their nodes hang, so a lifted run belongs to no post until settle puts it down. From
 * putDown to tidy, isBusy holds off further taps; then the stage looks for a win or a dead end.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import {
  assign,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { flyIn } from '../../../kits/moving/flyIn';
import { sayWish } from '../../../kits/screen/nudge';
import { runLength } from '../../../kits/stackSort/model';
import { isStuck } from '../../../kits/stackSort/solve';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { nutHeight } from './art';
import { nutRules } from './board';
import { heightOf, ScrewContainerLogic } from './ScrewContainerLogic';
import { SGContainerMaxNum } from './ScrewGroupEvent';
import { ScrewItemLogic } from './ScrewItemLogic';

type Nut = readonly [front: Node, back: Node];
const liftSeconds = 0.3;
const play = (half: Node, name: string) => half.get(ScrewItemLogic)!.playAnim(name, true);

/** One stage: runs of nuts are lifted and moved until every post holds one colour. */
export default class ScrewGroupGameLogic extends TimedStage {
  moveSpeed = 400;
  dropSpeed = 400;
  moveSpace = 0.03;
  containerPrefab!: Prefab;
  addPos: Point = { x: 0, y: 0 };
  MaxScrewNum = SGContainerMaxNum;
  maxPosY = 155;
  selectY = 100;
  containerLogicArr: ScrewContainerLogic[] = [];
  /** Where the lifted run came from. */
  source?: ScrewContainerLogic;
  isBusy = false;
  /** One more post can be had. */
  canAddPost = true;
  /** The top nut first. */
  private run: Nut[] = [];
  private containerRoot!: Node;
  private tempNode!: Node;
  private tempNode_hou!: Node;
  private readonly taps = new OneTap();

  override onLoad(): void {
    super.onLoad();
    const board = this.node.find('cabinet/board')!;
    this.containerRoot = board.child('containerRoot')!;
    this.tempNode = board.child('tempNode')!;
    this.tempNode_hou = board.child('tempNode_hou')!;
    for (const container of this.containerRoot.children) this.adopt(container);
  }

  /**
   * Does not look at canAddPost itself, so that is up to the caller.
   */
  addContainer(): void {
    const container = assign(instantiate(this.containerPrefab), this.addPos);
    this.containerRoot.add(container);
    this.adopt(container);
    this.canAddPost = false;
  }

  onTouchRoot(event: TouchEvent): void {
    const touched = event.currentTarget.get(ScrewContainerLogic)!;
    if (this.taps.repeatsChoice(event, touched === this.source)) return;
    // A second finger may come down in the step in which the blocker goes up.
    if (touched.getIsFinish() || this.isBusy) return;
    // With a run in the air the tap names a target, even if it is the post the run came from;
    // otherwise it chooses a post that has nuts.
    if (this.source) this.putDown(this.source, touched);
    else if (!touched.getIsEmpty()) this.lift(touched);
  }

  /**
   * Counts on checkFinish having run on the changed post, as getIsFinish returns a stored result.
   */
  checkWin(): void {
    if (!this.isGameOver && this.containerLogicArr.every((one) => one.getIsFinish() || one.getIsEmpty())) this.win();
  }
  getMoveTime(from: Point, to: Point, speed: number): number {
    return Math.hypot(to.x - from.x, to.y - from.y) / speed;
  }

  protected override mayStillWin(): boolean {
    return this.isBusy;
  }
  protected override deadEnd(): string | undefined {
    const stacks = this.containerLogicArr.map(({ names }) => names.map(Number));
    // While a run is lifted its nuts are missing from the stacks, so they cannot be judged.
    if (this.source || !isStuck(nutRules, stacks)) return undefined;
    return this.canAddPost ? '再挪也没用了，加一格或重置吧' : '再挪也没用了，重置吧';
  }
  private adopt(container: Node): void {
    this.containerLogicArr.push(container.get(ScrewContainerLogic)!);
    container.on('start', this.onTouchRoot, this);
    container.on('cancel', this.onDragOff, this);
  }
  /** Who drags the lifted nuts to another post learns that a tap sends them there. */
  private onDragOff(event: TouchEvent): void {
    if (!isDrag(event) || !this.source || this.isBusy) return;
    const posts = this.containerLogicArr;
    const target = posts.find(({ node }) => node.holds(event.location));
    if (!target || target.getIsFinish() || !this.roomOn(target)) return;
    // Over the shelf above, the word would seem to mean a post that stands there.
    const above = posts.findLast(({ node }) => node.y > target.node.y);
    sayWish(target.node, '点一下', above?.node);
  }
  /** A point above the foot of a post, in the moving layers' space. */
  private above(post: ScrewContainerLogic, y: number): Point {
    return this.tempNode.toLocal(post.frontItemRoot.toWorld({ x: 0, y }));
  }

  private lift(post: ScrewContainerLogic): void {
    PlaySoundMgr.playSound('xuanzhong');
    this.source = post;
    const { frontItemRoot: front, beforeItemRoot: back } = post;
    // The run is collected in full before a half is moved, because moving changes the children
    // that are counted from the end here.
    this.run = Array.from({ length: runLength(post.names.map(Number)) }, (_, k) => [
      front.children.at(-1 - k)!,
      back.children.at(-1 - k)!,
    ]);
    for (const [k, nut] of this.run.entries())
      for (const [side, half] of nut.entries()) {
        half.moveTo(side ? this.tempNode_hou : this.tempNode, 'place');
        half.zIndex = -k;
        play(half, 'animation2');
        // The top nut rises to selectY and each further one hangs a nut's height lower, so the run
        // keeps its shape.
        const { y } = this.above(post, this.selectY - front.y - k * nutHeight);
        tween(half)
          .to(liftSeconds, { y })
          .call(() => play(half, 'daiji'))
          .start();
      }
  }

  /** For how many of the lifted nuts a post has room. */
  private roomOn(target: ScrewContainerLogic): number {
    // Needs a lifted run when the target has nuts. A post with three nuts of the run's colour has
    // room for 4 − 3 = 1, an empty one for 4; the source or another colour on top gives 0.
    const { names } = target;
    const fits = target !== this.source && (!names.length || names.at(-1) === this.run[0][0].name);
    return fits ? this.MaxScrewNum - names.length : 0;
  }

  private putDown(source: ScrewContainerLogic, target: ScrewContainerLogic): void {
    this.isBusy = true;
    BlockTouchUI.showUI(notYet);
    const room = this.roomOn(target);
    // The run starts with the top nut, so with room for one of two the upper one moves and the
    // lower goes back. The rest is reversed because giveBack wants the lowest first.
    const moving = this.run.slice(0, room);
    // The second tap can come while the lift still runs, and its tween would pull against the new
    // movement.
    for (const half of this.run.flat()) stopTweens(half);
    this.giveBack(this.run.slice(room).reverse(), source);
    if (!moving.length) {
      PlaySoundMgr.playSound(target === source ? 'fangxia' : 'cuowu');
      // A sixtieth of a second longer than giveBack takes, so the nuts hang on their post again
      // before the run is forgotten and the stacks are judged.
      this.scheduleOnce(
        () => {
          this.tidy();
          this.tellIfStuck();
        },
        liftSeconds + 1 / 60,
      );
      return;
    }
    for (const [k, nut] of moving.entries()) this.moveOver(nut, k, source, target);
    target.node.zIndex = 1;
    this.scheduleOnce(() => {
      target.node.zIndex = 0;
      // checkFinish comes before checkWin, which reads its result, and tidy before tellIfStuck, as
      // deadEnd gives no word while source is set.
      target.checkFinish();
      if (target.getIsFinish() && !this.isGameOver) Onlooker.cheer(this.node);
      this.tidy();
      this.checkWin();
      this.tellIfStuck();
    }, liftSeconds + 0.01);
  }

  /** The lowest nut first. */
  private giveBack(nuts: Nut[], post: ScrewContainerLogic): void {
    for (const [k, nut] of nuts.entries())
      for (const half of nut) {
        play(half, 'animation');
        // The post does not count these nuts yet, hence + k: with two left on it, the first goes
        // to index 2 and the next to 3.
        tween(half)
          .to(liftSeconds, { y: this.above(post, heightOf(post.names.length + k)).y })
          .start();
      }
    this.scheduleOnce(() => {
      for (const nut of nuts) this.settle(nut, post);
    }, liftSeconds);
  }

  /** The k-th nut of a run sits on its new post at once; what is seen follows over both posts. */
  private moveOver(nut: Nut, k: number, source: ScrewContainerLogic, target: ScrewContainerLogic): void {
    // Noted before settle moves the halves, since the flight has to start where they were seen.
    const places = nut.map(({ worldPlace }) => worldPlace);
    this.settle(nut, target);
    const [a, b] = [source, target].map(({ frontItemRoot }) => frontItemRoot.toWorld({ x: 0, y: this.maxPosY }));
    const rise = this.getMoveTime(places[0], a, this.moveSpeed);
    const cross = this.getMoveTime(a, b, this.moveSpeed);
    const drop = this.getMoveTime(b, nut[0].worldPlace, this.dropSpeed);
    for (const [side, half] of nut.entries()) {
      play(half, 'animation');
      // With both speeds at 400, a way longer than 80 already reaches the limit of 0.2 seconds.
      flyIn(half, [places[side], a, b], {
        seconds: Math.min(rise + cross + drop, 0.2),
        wait: k * this.moveSpace,
        done: () => {
          half.get(ScrewItemLogic)!.playIdle();
          if (!side) PlaySoundMgr.playSound('fangxia');
        },
      });
    }
  }

  private settle(nut: Nut, post: ScrewContainerLogic): void {
    // Read once for both halves: as soon as the front half has moved, names is one longer, and the
    // back half would sit a place too high.
    const y = heightOf(post.names.length);
    for (const [side, half] of nut.entries()) {
      stopTweens(half);
      half.moveTo(side ? post.beforeItemRoot : post.frontItemRoot, 'local');
      assign(half, { x: 0, y, zIndex: 0 });
      half.get(ScrewItemLogic)!.playIdle();
    }
  }

  /**
   * Both ways through putDown end here; without it the blocker would stay up and further taps
   * would be ignored.
   */
  private tidy(): void {
    this.source = undefined;
    this.run = [];
    this.isBusy = false;
    BlockTouchUI.hide();
  }
}
