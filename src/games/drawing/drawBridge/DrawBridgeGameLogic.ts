/*
 * Runs a round in which a lamb must reach its mother, from the first touch to the reported result.
 * A touch becomes a gesture, either the mode's own trick or whatever the plank grid offers, and
 * the moves and the release that follow go to that same gesture. The start button tests the mode's
 * condition and sends the lamb along the winning or the failing way, while the two sheep-dragging
 * modes win as soon as the outlines meet. Either ending is dispatched as GameOver and comes back
 * to onGameOver, whose flag shuts out further touches and a second result.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  Figure,
  Label,
  type Node,
  type Point,
  type Prefab,
  stage,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { distance, rectHolds } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { keepInReach } from '../../../kits/screen/playArea';
import { Outline } from '../../../kits/shapes/outline';
import { DrawBridgeMode, type DrawBridgePlaneInfo, type Gesture } from './DrawBridgeDef';
import { PlankGrid } from './PlankGrid';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;
/** Off the screen, on either side. */
const turningPoint = 501;
const fallDepth = 1600;

const randomNum = (min: number, max: number) => min + stage.random() * (max - min);
const play = (sheep: Node, name: string) => sheep.first(Figure)?.play(name, true);
/**
 * Takes a copy of the two coordinates, so a remembered place does not move along with the node it
 * was read from.
 */
const placeOf = ({ x, y }: Point): Point => ({ x, y });

/** The lamb has to get to its mother: over planks, or by the level's own trick. */
export class DrawBridgeGameLogic extends GameLogicBase {
  stickPrefab!: Prefab;
  rowColNum: Point = { x: 0, y: 0 };
  radius = 20;
  /** The lamb. */
  role!: Node;
  /** The ewe. */
  end!: Node;
  winRoleTargetNode!: Point;
  winEndTargetNode!: Point;
  mode = DrawBridgeMode.Normal;
  failMovePoints: readonly Point[] = [];
  winPath: readonly Point[] = [];
  turnedScaleX = -1;
  clouds: readonly Node[] = [];
  cloudTargets: readonly Node[] = [];
  /** The planks that are needed, each by its two pegs. */
  normalLinkInfos: readonly (readonly [x: number, y: number, z: number, w: number])[] = [];
  dragPlaneInfos: readonly DrawBridgePlaneInfo[] = [];
  /**
   * In units a second: a leg of 400 takes 2 seconds.
   */
  moveSpeed = 200;
  isGameOver = false;

  private _stepNum = 10;
  private grid!: PlankGrid;
  private lamb!: Outline;
  private ewe!: Outline;
  private gesture?: Gesture;
  private readonly finger = new FirstFinger();
  /**
   * A cloud in here lies on its target and can no longer be picked up.
   */
  private readonly placedClouds = new Set<Node>();
  private readonly filledTargets = new Set<Node>();

  get stepNum(): number {
    return this._stepNum;
  }
  /**
   * Before loading, the number is only stored; onLoad then writes it to the label.
   */
  set stepNum(steps: number) {
    this._stepNum = steps;
    if (this.loaded) this.freshStep();
  }

  override onLoad(): void {
    super.onLoad();
    this.freshStep();
    this.grid = new PlankGrid(this.node.child('drawRoot')!, this, this.mode === DrawBridgeMode.Normal);
    this.lamb = Outline.of(this.role);
    this.ewe = Outline.of(this.end);
    play(this.role, 'daiji');
    play(this.end, 'daiji');
  }
  /**
   * The first planks need the grid, which exists only once onLoad has run.
   */
  override start(): void {
    this.grid.createInitStick();
  }
  override onEnable(): void {
    for (const type of touchTypes) this.listenTo(this.node.child('touch')!, type, this.onTouch);
    // The event is also dispatched by this class itself, so its own endings and those from
    // elsewhere pass through the same handler.
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onClickStart(): void {
    this.node.child('startBtn')!.active = false;
    if (this.isGameOver) return;
    PlaySoundMgr.playSound('click');
    play(this.role, 'yidong');
    // The lamb would be lost among them.
    tween(this.node.find('drawRoot/pointRoot')!).to(0.3, { opacity: 70 }).start();
    if (this.isConditionSuc()) {
      this.moveToWin();
      return;
    }
    // A floor that is still in has its own drop, and the first such floor with a path decides; the
    // other modes share one failing route.
    const route =
      this.mode === DrawBridgeMode.DragPlane
        ? this.dragPlaneInfos.find((floor) => !floor.isDraged && floor.failMovePath.length)?.failMovePath
        : this.failMovePoints;
    // An empty failMovePoints still counts as a route: the lamb then drops from where it stands.
    if (route) this.moveByPath(route, () => this.fallDown());
  }

  /**
   * Only the first result counts. The flag is set before anything else happens, so a later event,
   * win or loss, changes nothing.
   */
  onGameOver({ data: win }: Event<boolean>): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    if (!win) this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }

  private freshStep(): void {
    this.node.child('stepLabel')!.first(Label)!.text = `剩余步数：${this._stepNum}`;
  }

  private onTouch(event: TouchEvent): void {
    // After the end even the release is ignored. Without that, a sheep dragged to a win would be
    // sent home by its gesture's end.
    if (!this.finger.leads(event) || this.isGameOver) return;
    const { type, location } = event;
    if (type === 'start') {
      const trick = this.trickAt(placeOf(location));
      if (trick) PlaySoundMgr.playSound('xuanzhong');
      this.gesture = trick ?? this.grid.onTouchStartNormal(location);
    } else if (type === 'move') this.gesture?.move?.(location);
    else {
      const { gesture } = this;
      // End and cancel both arrive here. An interrupted gesture without a drop of its own is
      // finished by end, so a dragged sheep still goes back to its place.
      if (event.interrupted && gesture?.drop) gesture.drop();
      else gesture?.end?.(location);
      this.gesture = undefined;
    }
  }

  /** The mode's own gesture, if the finger has hit what it is about. */
  private trickAt(from: Point): Gesture | undefined {
    switch (this.mode) {
      case DrawBridgeMode.DragFrom:
        return this.lamb.holds(from) ? this.onTouchStartDrag(this.role, from) : undefined;
      case DrawBridgeMode.DragTarget:
        return this.ewe.holds(from) ? this.onTouchStartDrag(this.end, from) : undefined;
      case DrawBridgeMode.TurnDir:
        return this.lamb.holds(from) ? this.onTouchStartTurn(from) : undefined;
      case DrawBridgeMode.Cloud: {
        const cloud = this.clouds.find((one) => !this.placedClouds.has(one) && rectHolds(one.worldBox(), from));
        return cloud && this.onTouchStartCloud(cloud, from);
      }
      case DrawBridgeMode.DragPlane: {
        const floor = this.dragPlaneInfos.find((one) => !one.isDraged && rectHolds(one.plane.worldBox(), from));
        return floor && this.onTouchStartPlane(floor, from);
      }
      default:
        return undefined;
    }
  }

  /**
   * Contact is tested after every move, so the win comes while the finger is still down; a release
   * without contact puts the sheep back where it stood.
   */
  private onTouchStartDrag(sheep: Node, from: Point): Gesture {
    const home = placeOf(sheep);
    const follow = follower(sheep, from);
    return {
      move: (location) => {
        follow(location);
        if (this.lamb.meets(this.ewe)) this.playWinAnim(sheep === this.end);
      },
      end: () => assign(sheep, home),
    };
  }

  private onTouchStartTurn(from: Point): Gesture {
    return {
      end: ({ x }) => {
        const side = this.end.x > this.role.x ? 1 : -1;
        // The swipe must lead away from the ewe. With the ewe on the right, side is 1, and a
        // finger going from x 100 to 60 gives 40, which has to exceed tremor.
        if ((from.x - x) * side > tremor) this.role.scaleX = this.turnedScaleX;
      },
    };
  }

  private onTouchStartCloud(cloud: Node, from: Point): Gesture {
    return {
      move: follower(cloud, from),
      end: () => {
        // The cloud's own place decides, not the finger's, so it counts even when it was gripped
        // at its edge. A cloud that misses stays free to be dragged again.
        const target = this.cloudTargets.find((one) => rectHolds(one.worldBox(), cloud.worldPlace));
        if (!target) {
          keepInReach(cloud);
          return;
        }
        cloud.worldPlace = target.worldPlace;
        this.placedClouds.add(cloud);
        this.filledTargets.add(target);
        PlaySoundMgr.playSound('fangxia');
      },
    };
  }

  private onTouchStartPlane(floor: DrawBridgePlaneInfo, from: Point): Gesture {
    return {
      end: ({ x }) => {
        // The pull counts only in the floor's direction: with dirX -1, going from x 200 to 120
        // gives 80, while the opposite way is negative and does nothing.
        if ((x - from.x) * floor.dirX <= tremor) return;
        // Set at once and not after the tween, so the floor cannot be pulled twice and already
        // counts as out if the start button is pressed meanwhile.
        floor.isDraged = true;
        tween(floor.plane).to(0.3, { width: floor.dragedWidth }).start();
        this.grid.drawRoot.active = false;
        PlaySoundMgr.playSound('dakaichouti');
      },
    };
  }

  private isConditionSuc(): boolean {
    switch (this.mode) {
      case DrawBridgeMode.Normal:
        // Each needed plank is looked up from its first peg, x and y, as a link to its second, z
        // and w. A missing peg fails the test, and surplus planks do no harm.
        return this.normalLinkInfos.every(([x, y, z, w]) => this.grid.at({ x, y })?.hasLinkPoint({ x: z, y: w }));
      case DrawBridgeMode.TurnDir:
        return this.role.scaleX === this.turnedScaleX;
      case DrawBridgeMode.Cloud:
        return this.cloudTargets.every((target) => this.filledTargets.has(target));
      case DrawBridgeMode.DragPlane:
        return this.dragPlaneInfos.every((floor) => floor.isDraged);
      // The modes in which a sheep is dragged are won by contact alone, so the start button leads
      // to the failing route there.
      default:
        return false;
    }
  }

  private moveToWin(): void {
    const { role, end } = this;
    const arrive = () => this.playWinAnim(false);
    if (this.mode !== DrawBridgeMode.TurnDir) {
      this.moveByPath(this.winPath, arrive);
      return;
    }
    // The turned lamb leaves by one side and comes back by the other: with scaleX -1 it walks to x
    // -501, is put at 501 on the ewe's height while out of sight, and walks on to her.
    const x = turningPoint * role.scaleX;
    this.moveByPath([{ x, y: role.y }], () => {
      assign(role, { x: -x, y: end.y });
      this.moveByPath([end], arrive);
    });
  }

  /**
   * All legs are planned before the lamb moves, so each is measured from the point before it and
   * only the first from the lamb itself. From (0, 0) by (300, 0) to (300, 400) at speed 200 they
   * take 1.5 and 2 seconds.
   */
  private moveByPath(route: readonly Point[], done: () => void): void {
    const walk = tween(this.role);
    for (const [i, point] of route.entries())
      walk.to(distance(route[i - 1] ?? this.role, point) / this.moveSpeed, placeOf(point));
    walk.call(done).start();
  }

  private playWinAnim(isEweDragged: boolean): void {
    const { role, end, winEndTargetNode, winRoleTargetNode } = this;
    App.inst.dispatchEventWith(EventDef.GameOver, true);
    // A lamb that was on its way to the drop does not fall after all.
    stopTweens(role);
    // This has to come after the lamb's tweens are stopped, since its last step to the meeting
    // place is a tween on the same node.
    const meet = isEweDragged
      ? tween(end).to(distance(role, winEndTargetNode) / this.moveSpeed, placeOf(winEndTargetNode))
      : tween(role).to(0.3, placeOf(winRoleTargetNode));
    const cheer = () => {
      play(role, 'shengli');
      play(end, 'shengli');
    };
    meet.call(cheer).start();
  }

  private fallDown(): void {
    // One depth, measured from the lamb, serves for the planks too; the random times and turns
    // keep them from falling as one block.
    const y = this.role.y - fallDepth;
    play(this.role, 'shibai');
    tween(this.role).to(randomNum(1.5, 2.5), { y }).start();
    for (const stick of this.grid.sticks)
      tween(stick)
        .to(randomNum(1.5, 2.5), { y, angle: stick.angle + randomNum(-90, 90) })
        .start();
    play(this.end, 'shibai');
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
}

/** Moves a node by as much as the finger has moved since it was told last. */
function follower(item: Node, from: Point): (location: Point) => void {
  // Working with differences keeps the gripped spot under the finger; setting the item to the
  // finger's place would make it jump at the first move.
  let last = from;
  return ({ x, y }) => {
    const place = item.worldPlace;
    item.worldPlace = { x: place.x + x - last.x, y: place.y + y - last.y };
    last = { x, y };
  };
}
