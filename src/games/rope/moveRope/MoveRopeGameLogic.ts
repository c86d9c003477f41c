/*
 * Turns rope drags into walks of the hero. A touch takes a rope's end from a stake, moves carry it
 * along, and the release hangs it or lets it spring back, after which `startFindMoveNode` looks
 * for someone to meet. A walk leads to `meet`, and `grow` starts the next search, so the chain
 * runs until nobody can be reached or a fight is lost. `isWaiting` is false from the first walk
 * until the chain ends with figures left, and touches have no effect meanwhile.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { assign, ease, type Node, type Point, PolygonCollider, type TouchEvent, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { refuseAt } from '../../../kits/screen/refusal';
import { stakeAt } from '../common/stakes/StakeRope';
import { RoleAnim, RoleType } from './MREvent';
import { MRRoleObjLogic } from './MRRoleObjLogic';
import { MRRopeLogic } from './MRRopeLogic';
import { afterMeeting, edgesOf, type Line, nextTarget } from './model';

/** After every release of a rope the hero meets, one after the other, all whom he can reach. */
export class MoveRopeGameLogic extends GameLogicBase {
  moveSpeed = 500;
  /** How long the cloud covers a fight. */
  ywTime = 1;

  zhuangNodeArr: Node[] = [];
  ropeCtrl: MRRopeLogic[] = [];
  /** Who is still to be met. */
  roleObjArr: MRRoleObjLogic[] = [];
  moveRole!: MRRoleObjLogic;
  curTouchRope?: MRRopeLogic;
  /** A finger has carried some rope's end along. */
  isRopeMoved = false;
  /** In the space of "gameRoot", which keeps them true when the screen changes. */
  borderLineArr: Line[] = [];
  private gameRoot!: Node;
  private readonly finger = new FirstFinger();
  /** The blocker does not stop a finger that is down already, nor one that comes before it is up. */
  private isWaiting = true;

  override onLoad(): void {
    super.onLoad();
    this.gameRoot = this.node.child('gameRoot')!;
    this.initMapBorder();
    this.initGame();
    this.initTouch();
  }

  private initMapBorder(): void {
    const map = this.node.child('map')!;
    // The corners go through world space because `map` and `gameRoot` are separate nodes, while
    // walls are compared with stakes and figures, which are children of `gameRoot`.
    const corners = map.get(PolygonCollider)!.points.map((point) => this.gameRoot.toLocal(map.toWorld(point)));
    this.borderLineArr = edgesOf(corners.map(({ x, y }) => ({ x: Math.round(x), y: Math.round(y) })));
  }
  private initGame(): void {
    const figures = this.gameRoot.all(MRRoleObjLogic);
    this.zhuangNodeArr = this.gameRoot.children.filter(({ name }) => name.includes('zhuang'));
    this.ropeCtrl = this.gameRoot.all(MRRopeLogic);
    this.moveRole = figures.findLast((one) => one.getRoleType() === RoleType.主角)!;
    this.roleObjArr = figures.filter((one) => one !== this.moveRole);
  }
  private initTouch(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.gameRoot.on(type, this.onTouch, this);
  }

  private onTouch(event: TouchEvent): void {
    // `leads` is asked first, so it also sees the events that are dropped during a walk.
    if (!this.finger.leads(event) || !this.isWaiting) return;
    const point = this.gameRoot.toLocal(event.location);
    const stake = stakeAt(this.zhuangNodeArr, point);
    if (event.type === 'start') {
      // A rope still held from an earlier touch goes back to its stakes before another is taken,
      // so none stays stretched to a finger.
      this.curTouchRope?.updateStartNode();
      // `checkStartNode` also makes the rope's other end the fixed one; `find` stops at the first
      // match, so of several ropes at one stake just one is prepared.
      this.curTouchRope = stake && this.ropeCtrl.find((rope) => rope.checkStartNode(stake));
      if (this.curTouchRope) PlaySoundMgr.playSound('xuanzhong');
    }
    const rope = this.curTouchRope;
    if (!rope) return;
    if (event.type === 'start' || event.type === 'move') {
      this.isRopeMoved ||= isDrag(event);
      rope.updateRope(point);
      return;
    }
    this.curTouchRope = undefined;
    // Both stakes of the rope itself are fine: on the old one nothing changes, on the fixed one
    // the rope is rolled up.
    if (event.type === 'end' && stake !== rope.getStartNode().startNode && stake !== rope.getStartNode().endNode) {
      if (!stake) refuseAt(this.node, event.location, '绳头要套在木桩上');
      else if (rope.isMaxLength) refuseAt(this.node, event.location, '绳子不够长');
    }
    // This has to follow the refusals: it redraws the rope between its stakes and so overwrites
    // `isMaxLength`, which they read.
    rope.updateStartNode(event.type === 'end' ? stake : undefined);
    PlaySoundMgr.playSound('fangxia');
    // A cancelled touch has put the rope back where it was, so there is nothing new to reach.
    if (event.type === 'end') this.startFindMoveNode();
  }

  private startFindMoveNode(): void {
    // Walls are read anew from the stakes at each search. A rolled-up rope has the same stake
    // twice and gives a wall without length.
    const ropes = this.ropeCtrl.map((rope) => rope.getStartNode());
    const walls = [
      ...ropes.map(({ startNode, endNode }) => ({ startPos: startNode, endPos: endNode })),
      ...this.borderLineArr,
    ];
    const target = nextTarget(this.moveRole.node, this.roleObjArr, ({ node: { x, y } }) => ({ x, y }), walls);
    if (target) {
      this.startMove(target.movePos, target.roleObj);
      return;
    }
    BlockTouchUI.hide();
    this.checkGameOver();
  }
  private checkGameOver(): void {
    this.isWaiting = this.roleObjArr.length > 0;
    if (this.isWaiting) return;
    this.moveRole.playAnim(RoleAnim.shengli, true);
    this.gameOver(true, this.winDelay);
  }

  private startMove(way: Point[], other: MRRoleObjLogic): void {
    const hero = this.moveRole.node;
    // Shown for the first walk of a chain only, because `isWaiting` stays false through the later
    // ones.
    if (this.isWaiting) BlockTouchUI.showUI(notYet);
    this.isWaiting = false;
    this.moveRole.playAnim(RoleAnim.move, true);
    const walk = tween(hero);
    for (const [i, { x, y }] of way.entries()) {
      // The hero has not moved yet while the tween is being built, so later legs start from the
      // point before them in `way`. A leg of 250 at speed 500 takes half a second; one with equal
      // x counts as leftward.
      const from = i ? way[i - 1] : hero;
      const scaleX = x <= from.x ? -1 : 1;
      walk.call(() => assign(hero.children[0], { scaleX }));
      walk.to(Math.hypot(x - from.x, y - from.y) / this.moveSpeed, { x, y });
    }
    walk.call(() => this.meet(other)).start();
  }

  private meet(other: MRRoleObjLogic): void {
    const hero = this.moveRole;
    const kind = other.getRoleType();
    const number = afterMeeting(hero.roleNum, kind, other.getCalType(), other.roleNum);
    // The figure must be off the list before the next search, or the hero would pick it again.
    this.roleObjArr = this.roleObjArr.filter((one) => one !== other);
    // The set changes before the idle motion starts, so that `daiji_2` is the one played.
    if (kind === RoleType.道具) hero.updateSubAnim();
    hero.playAnim(RoleAnim.daiji, true);
    // An undefined number means a lost fight, and then it is the hero who disappears.
    (number === undefined ? hero : other).node.remove();
    if (kind !== RoleType.敌人) {
      this.grow(number!);
      return;
    }
    const cloud = this.gameRoot.child('dajia')!;
    assign(cloud, { x: other.node.x, y: other.node.y, active: true });
    PlaySoundMgr.playSound('战斗');
    this.scheduleOnce(() => {
      cloud.active = false;
      if (number !== undefined) this.grow(number);
      else {
        other.playAnim(RoleAnim.shengli, true, false);
        this.gameOver(false, this.loseDelay);
      }
    }, this.ywTime);
  }

  private grow(number: number): void {
    const hero = this.moveRole;
    hero.roleNum = number;
    tween(hero.numLabel.node.parent!).set({ scale: 1.5 }).to(0.3, { scale: 1 }, ease.backOut).start();
    this.node.first(EffectPool)?.play(hero.node.worldPlace);
    PlaySoundMgr.playSound('xiaowan');
    // The chain goes on after 0.2 seconds, while the number is still shrinking back over 0.3.
    this.scheduleOnce(() => this.startFindMoveNode(), 0.2);
  }
}
