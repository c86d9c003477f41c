/*
 * Turns a finger's stroke over the pegs into planks, each of which costs one step.
 * onTouchStartNormal hands back a gesture that collects the touched pegs while it draws a trail;
 * on release the path goes to createStickByPath, which checks steps and neighbours and lets
 * createStick link two pegs and show the plank. The step count lives in the settings object handed
 * in, so whoever holds that object sees it fall. createInitStick lays the given planks at no cost.
 */
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Graphics, instantiate, type Node, type Point, type Prefab, tween } from '../../../engine';
import { angleOf, distance } from '../../../engine/geometry';
import { StrokeRecorder } from '../../../kits/drawing/StrokeRecorder';
import type { Gesture } from './DrawBridgeDef';
import { DrawBridgePoint } from './DrawBridgePoint';

interface Settings {
  readonly stickPrefab: Prefab;
  readonly rowColNum: Point;
  readonly radius: number;
  stepNum: number;
}

/** The pegs under "drawRoot", and the planks that strokes lay between them. */
export class PlankGrid {
  readonly sticks: Node[] = [];
  private readonly points: DrawBridgePoint[];
  private readonly trail: Graphics;

  constructor(
    readonly drawRoot: Node,
    private readonly settings: Settings,
    /** Planks are the answer here, so every release tells that none is left. */
    private readonly insists: boolean,
  ) {
    this.trail = drawRoot.child('graphics')!.get(Graphics)!;
    this.points = drawRoot.child('pointRoot')!.all(DrawBridgePoint);
    const { y: count } = settings.rowColNum;
    // The pegs have to be listed column by column: with 4 to a column, index 6 becomes x 1, y 2.
    for (const [i, point] of this.points.entries()) point.rowCol = { x: Math.floor(i / count), y: i % count };
  }

  at({ x, y }: Point): DrawBridgePoint | undefined {
    return this.points.find(({ rowCol }) => rowCol.x === x && rowCol.y === y);
  }

  createInitStick(): void {
    for (const point of this.points)
      for (const other of point.initLinkPoints) if (!point.hasLinkPoint(other)) this.createStick(point, other);
  }

  /** A stroke that does not begin on a peg draws nothing. */
  onTouchStartNormal(from: Point): Gesture {
    const { drawRoot, trail } = this;
    if (!drawRoot.active) return {};
    const first = this.getTouchPoint(from);
    // An empty path lays nothing, but where planks are the answer its release still tells that no
    // step is left.
    if (!first) return { end: () => this.createStickByPath([]) };
    const path = [first];
    const recorder = new StrokeRecorder();
    recorder.begin(trail.node.toLocal(from));
    answer(first);
    return {
      move: (location) => {
        // Taken before add moves the recorder on, since the new piece of the trail starts here.
        const { last } = recorder;
        if (recorder.add(trail.node.toLocal(location))) {
          trail.moveTo(last.x, last.y);
          trail.lineTo(recorder.last.x, recorder.last.y);
          trail.stroke();
        }
        const point = this.getTouchPoint(location);
        // Resting on a peg adds it once; coming back to it after another peg adds it again.
        if (!point || point === path.at(-1)) return;
        path.push(point);
        answer(point);
      },
      end: () => {
        this.createStickByPath(path);
        trail.clear();
      },
      drop: () => trail.clear(),
    };
  }

  private getTouchPoint(world: Point): DrawBridgePoint | undefined {
    return this.points.find(({ node }) => distance(node.toLocal(world), { x: 0, y: 0 }) <= this.settings.radius);
  }

  private createStickByPath(path: readonly DrawBridgePoint[]): void {
    const { settings, sticks } = this;
    // Asking also shows the tip. The loop therefore tests the length first: a path that ends just
    // as the steps run out stays silent.
    const isSpent = () => {
      if (settings.stepNum <= 0) CommonTipSystem.showCommonTip('步数不足');
      return settings.stepNum <= 0;
    };
    if (this.insists && isSpent()) return;
    const before = sticks.length;
    for (let i = 1; i < path.length && !isSpent(); i++) {
      const [from, { rowCol: to }] = [path[i - 1], path[i]];
      // The larger of the two offsets, so diagonals count as neighbours: (0, 0) to (1, 1) gives 1.
      // A pair farther apart or already linked costs no step, and the path goes on from its second
      // peg.
      const apart = Math.max(Math.abs(from.rowCol.x - to.x), Math.abs(from.rowCol.y - to.y));
      if (apart !== 1 || from.hasLinkPoint(to)) continue;
      settings.stepNum--;
      this.createStick(from, to);
    }
    if (sticks.length > before) PlaySoundMgr.playSound('fangxia');
  }

  /**
   * Both pegs get the link, so either end can be asked for it. The angle is folded into the range
   * from -90 to below 90: 135 becomes 405, then 45, then -45.
   */
  private createStick(from: DrawBridgePoint, rowCol: Point): void {
    const to = this.at(rowCol);
    if (!to) {
      console.error('连接点位置超出行列数上限');
      return;
    }
    from.addLinkPoint(rowCol);
    to.addLinkPoint(from.rowCol);
    const [a, b] = [from.node, to.node];
    const stick = instantiate(this.settings.stickPrefab);
    this.drawRoot.child('stickRoot')!.add(stick);
    // Planks and pegs hang under different parents, so the middle goes through world coordinates.
    // Both pegs must share one parent.
    stick.worldPlace = a.parent!.toWorld({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    stick.width = distance(a, b);
    // Never upside down.
    stick.angle = ((angleOf({ x: b.x - a.x, y: b.y - a.y }) + 270) % 180) - 90;
    stick.scaleY = 0;
    tween(stick).to(0.2, { scaleY: 1 }, ease.backOut).start();
    this.sticks.push(stick);
  }
}

function answer({ node }: DrawBridgePoint): void {
  tween(node.child('picture')!).to(0.08, { scale: 1.5 }).to(0.2, { scale: 1 }).start();
}
