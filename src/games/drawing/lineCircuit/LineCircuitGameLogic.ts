/*
 * Turns the strokes of one finger into wires and decides the game. A stroke begins on a free join
 * point, is drawn piece by piece, and ends on the point with the same id on the other side; from
 * then on the point where it began sends electrons along the recorded way. Each frame is passed to
 * the points, which move their electrons, and the electrons report back through setSuccess and
 * setBoomAnim. The result travels as a GameOver event, which onGameOver answers once.
 */
import { tone } from '../../../art/drawing/palette';
import { cableLook } from '../../../art/things/lines';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  type Color,
  Figure,
  type Graphics,
  instantiate,
  type Node,
  node,
  type Point,
  type Prefab,
  type TouchEvent,
} from '../../../engine';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { LookLine } from '../../../kits/drawing/LookLine';
import { StrokeRecorder, stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { refuseAt } from '../../../kits/screen/refusal';
import { pop } from '../common/joining/pieces';
import { wireTones } from './art';
import { isHit, LineCircuitJoinPoint } from './LineCircuitJoinPoint';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;

/** Pairs are joined by wires. Wires may cross, but the electrons on them must not meet. */
export class LineCircuitGameLogic extends GameLogicBase {
  lineWidth = 10;
  boomPrefab!: Prefab;

  electricRoot!: Node;
  startJoinPoints: LineCircuitJoinPoint[] = [];
  endJoinPoints: LineCircuitJoinPoint[] = [];
  /**
   * One wire for each pair, keyed by the id its two ends share, so it is the same wire whichever
   * end the stroke begins at.
   */
  readonly graphicsMap = new Map<number, Graphics>();
  /** The lines that have delivered an electron. */
  readonly sucIds = new Set<number>();
  isGameOver = false;
  /** In the world. */
  private readonly wayPoints = new StrokeRecorder();
  /**
   * The finger that owns the stroke. Moves and ends of other fingers are ignored.
   */
  private touchId?: number;
  /**
   * Keeps its value after a stroke is over, so it means something just while isDrawing holds.
   */
  private drawId = 0;
  private fromJoinPoint?: LineCircuitJoinPoint;
  private targetJoinPoints: LineCircuitJoinPoint[] = [];
  private touch!: Node;
  private boom!: Node;

  get isDrawing(): boolean {
    return this.wayPoints.isOpen;
  }

  override onLoad(): void {
    super.onLoad();
    const child = (name: string) => this.node.child(name)!;
    const pointsOf = (name: string) => child(name).children.map((one) => one.get(LineCircuitJoinPoint)!);
    this.touch = child('touch');
    this.electricRoot = child('electricRoot');
    child('xingxing').active = false;
    this.startJoinPoints = pointsOf('startRoot');
    this.endJoinPoints = pointsOf('endRoot');
    for (const point of [...this.startJoinPoints, ...this.endJoinPoints]) point.levelLogic = this;
    // Keyed by the base colour of the tone, because a wire knows its look by its strokeColor. The
    // colour of a join point must be exactly that string.
    const looks = new Map(wireTones.map((name) => [tone[name].base as Color, cableLook(name, this.lineWidth)]));
    for (const { id, color } of this.startJoinPoints) {
      const wire = node('wire');
      child('graphicsRoot').add(wire);
      this.graphicsMap.set(id, wire.addComponent(LookLine, { strokeColor: color, lineWidth: this.lineWidth, looks }));
    }
    // Made once and kept hidden until a crash.
    this.boom = assign(instantiate(this.boomPrefab), { active: false });
    this.node.add(this.boom);
  }
  override onEnable(): void {
    for (const type of touchTypes) this.listenTo(this.touch, type, this.onTouch);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    this.onStartGame();
  }

  override onUpdateFrameLoop(dt: number): void {
    // Both sides are driven, since a wire may be begun at either end. A point that sends nothing
    // returns at once.
    for (const point of [...this.startJoinPoints, ...this.endJoinPoints]) point.onUpdate(dt);
  }

  setSuccess(id: number): void {
    // Every electron that arrives calls this, but the first one of a wire is what counts. With
    // three pairs the third different id wins the game.
    if (this.sucIds.has(id)) return;
    this.sucIds.add(id);
    this.light(id);
    if (this.sucIds.size < this.startJoinPoints.length) return;
    this.node.child('xingxing')!.active = true;
    App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
  setBoomAnim(world: Point): void {
    this.boom.worldPlace = world;
    this.boom.active = true;
    this.boom.first(Figure)!.play('animation', true);
  }
  onGameOver({ data: win }: Event<boolean>): void {
    // The first result stands. Several electrons may touch in one crash, and each contact sends
    // its own event.
    if (this.isGameOver) return;
    this.isGameOver = true;
    if (!win) this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    PlaySoundMgr.playSound(win ? 'shengli' : 'baozha');
  }

  private onTouch(event: TouchEvent): void {
    const { type, id, location, touches } = event;
    if (type === 'start') {
      // The owner may have gone without a word.
      if (this.touchId !== id && touches.some((finger) => finger.id === this.touchId)) {
        event.wait();
        return;
      }
      // Clears what an earlier stroke left unfinished before the new finger takes over.
      this.release();
      this.touchId = id;
      if (!this.isGameOver) this.begin(location);
    } else if (id !== this.touchId) return;
    else if (type !== 'move') {
      // Must come before release(), which closes the stroke and makes isDrawing false.
      if (this.isDrawing && isMereTap(event, tremor)) sayWish(this.fromJoinPoint!.node, '拖一拖');
      this.release();
    } else if (!this.isGameOver)
      for (const step of stepsBetween(this.wayPoints.last, location)) if (this.isDrawing) this.extend(step);
  }

  /**
   * Opens a stroke at a point that can still be drawn from. Start points are asked first, and the
   * other side becomes the list of targets.
   */
  private begin(at: Point): void {
    const isUnder = (point: LineCircuitJoinPoint) => point.canDraw && isHit(point.node, at);
    const start = this.startJoinPoints.find(isUnder);
    const from = start ?? this.endJoinPoints.find(isUnder);
    if (!from) {
      // No free point was hit, so one that is hit here is already joined, and the player is told
      // that its wire stays.
      const joined = [...this.startJoinPoints, ...this.endJoinPoints].find(({ node }) => isHit(node, at));
      if (joined) refuseAt(this.node, joined.node.worldPlace, '接好的线不能改，可以点重来');
      return;
    }
    this.fromJoinPoint = from;
    this.targetJoinPoints = start ? this.endJoinPoints : this.startJoinPoints;
    this.drawId = from.id;
    this.wayPoints.begin(at);
    const wire = this.graphicsMap.get(from.id)!;
    // The wire is drawn from the centre of the point, while the recorded way begins under the
    // finger. The first piece closes the distance between them.
    const { x, y } = wire.node.toLocal(from.node.worldPlace);
    wire.moveTo(x, y);
    wire.node.parent!.add(wire.node);
    this.drawTo(at);
    pop(from.node.child('look')!);
    PlaySoundMgr.playSound('xuanzhong');
  }

  /**
   * Called for each small step of a move, so a quick finger cannot leap over a point or the edge.
   * It may end the stroke, which is why the caller asks isDrawing again before every step.
   */
  private extend(at: Point): void {
    // Off the board the wire is dropped. As touchId is gone too, the finger has to be put down
    // again to draw.
    if (!isHit(this.touch, at)) {
      this.release();
      return;
    }
    if (this.wayPoints.add(at)) this.drawTo(at);
    // Just the partner with the same id counts; the stroke passes over the points of other pairs.
    const target = this.targetJoinPoints.find((point) => point.id === this.drawId && isHit(point.node, at));
    if (!target) return;
    const from = this.fromJoinPoint!;
    // Both ends are locked together, so a free point can never have a locked partner.
    target.canDraw = from.canDraw = false;
    // The way ends at the centre of the target, wherever in its box the finger arrived.
    this.wayPoints.add(target.node.worldPlace, true);
    this.drawTo(target.node.worldPlace);
    // Set before the transfer, which sends the first electron at once. Ending the stroke here also
    // keeps release() from clearing the joined wire when the finger lifts.
    from.targetPoint = target;
    from.startTransfer(this.wayPoints.end()!);
    this.fromJoinPoint = undefined;
    this.targetJoinPoints = [];
    pop(target.node.child('look')!);
    PlaySoundMgr.playSound('cha');
  }

  /** A wire that has not arrived is taken away. */
  private release(): void {
    this.touchId = undefined;
    if (this.wayPoints.end()) this.graphicsMap.get(this.drawId)!.clear();
  }

  private drawTo(world: Point): void {
    const wire = this.graphicsMap.get(this.drawId)!;
    const { x, y } = wire.node.toLocal(world);
    // Strokes the newest piece alone. The moveTo afterwards sets the start of the next piece at
    // the end of this one.
    wire.lineTo(x, y);
    wire.stroke();
    wire.moveTo(x, y);
  }

  private light(id: number): void {
    // The bulb is looked up among the end points, so it lights up even when the electrons ran from
    // the bulb to the battery.
    const look = this.endJoinPoints.find((point) => point.id === id)!.node.child('look')!;
    look.child('lit')!.active = true;
    pop(look);
    PlaySoundMgr.playSound('dui');
    Onlooker.cheer(this.node);
  }
}
