/*
 * Moves and animates what stands on the board. The root of the pieces adds a barrier for each
 * filled cell and keeps the drawing order. In the run a mover turns its planned cells into way
 * points; at the end of them it plays its attack, then either marks itself as stopped or announces
 * a hit. The target with the same number answers with its defeat animation, while the game logic
 * counts the hit.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, ease, Figure, instantiate, type Node, type Point, type Prefab, tween } from '../../../../engine';
import { RouteMove } from '../../../../kits/moving/RouteMove';
import { announce } from '../../common/turns/announce';
import type { AStarBox } from './AStarBox';
import { AStarGameObjectAniName as Ani, AStarEventDef } from './AStarDef';
import { type Matrix, planRoute } from './route';

/** Runs at its target, or as near as the obstacles let it. */
export class AStarMoveTarget extends RouteMove {
  /**
   * Must equal the `mId` of the target that stands at `aEndStarPos`.
   */
  attackId = 0;
  /** x is the column, y the row. */
  aStarStartPos: Point = { x: 0, y: 0 };
  aEndStarPos: Point = { x: 0, y: 0 };
  /** It found no route. */
  _sureSuc = false;
  /** It was stopped, and has given up. */
  sucTag = false;
  /**
   * The x at the previous `beforeMoveCallback`, or at planning; the figure's facing comes from the
   * difference.
   */
  private lastX = 0;

  private get skeleton(): Figure {
    return this.node.first(Figure)!;
  }

  plan(matrix: Matrix, box: AStarBox): void {
    const { cells, isStopped } = planRoute(matrix, this.aStarStartPos, this.aEndStarPos);
    this._sureSuc = isStopped;
    this.lastX = this.node.x;
    // Each cell goes through world places, since the box and this node's parent have different
    // origins.
    this.setWayPoints(cells.map((cell) => ({ point: this.node.parent!.toLocal(box.convertAStarPosToCCPos(cell)) })));
  }

  beforeMoveCallback(): void {
    const { node, skeleton } = this;
    skeleton.play(Ani.move, true);
    // A shift of 0.5 or less keeps the facing, so a run straight up or down does not turn the
    // figure, and the scale cannot become 0.
    if (Math.abs(node.x - this.lastX) > 0.5) node.scaleX = Math.sign(node.x - this.lastX);
    this.lastX = node.x;
  }
  moveAllCallback(): void {
    PlaySoundMgr.playSound(this._sureSuc ? 'pengzhuang' : '战斗');
    // A stopped mover strikes as well. The outcome waits for the end of the animation, so neither
    // win nor loss cuts it short.
    this.skeleton.play(Ani.gongji).onEnd = () => {
      this.sucTag = this._sureSuc;
      if (!this._sureSuc) announce(AStarEventDef.StaticTargetPlayAni, this.attackId);
      this.skeleton.play(Ani.idle, true);
    };
  }
}

/**
 * Each target hears every announced hit and answers only to its own number.
 */
export class AStarStaticTarget extends Component {
  mId = 0;

  override onLoad(): void {
    this.listenTo(App.inst, AStarEventDef.StaticTargetPlayAni, ({ data: id }: Event<number>) => {
      if (id === this.mId) this.playAnimation(Ani.shibai, false);
    });
  }
  playAnimation(name: string, loop: boolean): void {
    this.node.first(Figure)!.play(name, loop);
  }
}

/** Holds obstacles, movers and targets, the lower ones in front. */
export class AStarObstacleRoot extends Component {
  addObscalePrefab!: Prefab;

  get allObscales(): Node[] {
    // Obstacles are known by what they lack: a child of a new kind would count as one and block
    // its cell at the start.
    return this.node.children.filter((child) => !child.get(AStarMoveTarget) && !child.get(AStarStaticTarget));
  }

  override onLoad(): void {
    this.order();
    this.listenTo(App.inst, AStarEventDef.AddObscale, ({ data: place }: Event<Point>) => {
      const obstacle = instantiate(this.addObscalePrefab);
      this.node.add(obstacle);
      // Set once the node has its parent, on which a world place depends, and before `order`,
      // which reads y.
      obstacle.worldPlace = place;
      obstacle.scale = 0.4;
      tween(obstacle).to(0.2, { scale: 1 }, ease.backOut).start();
      this.order();
    });
  }

  order(): void {
    // A child at y -200 gets 200 and lies over one at y 100, which gets -100.
    for (const child of this.node.children) child.zIndex = -Math.round(child.y);
  }
}
