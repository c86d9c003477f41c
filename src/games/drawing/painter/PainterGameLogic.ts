/*
 * Runs the painter's game: a swipe becomes a slide, the slide paints the cells it crosses, and the
 * arrival counts the move and decides the game. onLoad reads the grid into cells and a matrix of
 * obstacles, from which roadOf finds how far he gets. The touch node is off from the start of a
 * slide until arrive() turns it on again, so slides don't overlap. Painted cells and used moves
 * are counted as they happen, and checkResult compares them with the totals.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import type { Cell } from '../../../kits/grids/cells';
import { PainterMapLogic } from '../../../kits/grids/PainterMapLogic';
import { swipeDirection } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { beyond, type MapMatrix, roadOf, SliderDir } from './PainterDef';
import { PainterGridNodeLogic } from './PainterGridNodeLogic';
import { PainterRoleLogic } from './PainterRoleLogic';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;
const dirs = { left: SliderDir.Left, right: SliderDir.Right, up: SliderDir.Up, down: SliderDir.Down };
/** How far a finger goes before it is a swipe. */
const moveDis = 50;

/** The painter slides until something stops him, and has only so many moves to paint the whole floor. */
export class PainterGameLogic extends GameLogicBase {
  /** The moves that are allowed. */
  moveTime = 3;
  /**
   * x is the line from the top and y the place within it, so a cell is cells[x][y]. The start must
   * be a free cell, because onLoad paints and counts it like the others.
   */
  currBrushPos: Cell = { x: 0, y: 0 };
  moveSpeed = 300;

  currMoveTime = 0;
  currPaintNum = 0;
  private totalPaintNum = 0;
  private mapMatrix: MapMatrix = [];
  private cells: PainterGridNodeLogic[][] = [];
  private touchNode!: Node;
  private role!: PainterRoleLogic;
  /**
   * Where the swipe began; undefined between touches and once the touch has made its slide.
   */
  private swipeFrom?: Point;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    this.touchNode = this.part('touchNode');
    this.role = this.part('painter').get(PainterRoleLogic)!;
    const mapNode = this.part('mapNode');
    const { line, row } = mapNode.get(PainterMapLogic)!;
    const all = mapNode.all(PainterGridNodeLogic);
    this.cells = Array.from({ length: line }, (_, r) => all.slice(r * row, (r + 1) * row));
    this.mapMatrix = this.cells.map((cells) => cells.map(({ isObstacle }) => Number(isObstacle)));
    this.totalPaintNum = all.filter(({ isObstacle }) => !isObstacle).length;
    this.showMoves();
    // The start counts as painted before the first move, as totalPaintNum includes it.
    this.paint(this.currBrushPos);
    this.standOn(this.currBrushPos);
    for (const type of touchTypes) this.listenTo(this.touchNode, type, this.onTouch);
  }

  private part(name: string): Node {
    return this.node.find(`board/${name}`)!;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const { type, location } = event;
    if (type !== 'move') this.swipeFrom = type === 'start' ? { ...location } : undefined;
    else if (this.swipeFrom && distance(this.swipeFrom, location) >= moveDis) {
      const dir = dirs[swipeDirection(this.swipeFrom, location)];
      // One touch gives one slide at most; for the next the finger has to be lifted and set down
      // again.
      this.swipeFrom = undefined;
      this.slide(dir);
    }
  }

  private slide(dir: SliderDir): void {
    this.touchNode.active = false;
    const painter = this.role.node;
    const road = roadOf(this.mapMatrix, this.currBrushPos, dir);
    const target = road.at(-1)!;
    // Cells and painter may have different parents, so the place goes through world coordinates
    // into those of his parent.
    const { x, y } = painter.parent!.toLocal(this.cells[target.x][target.y].node.worldPlace);
    const duration = distance(painter, { x, y }) / this.moveSpeed;
    // The first cell is painted after half a step and the others one step apart. For four cells in
    // 1.2 seconds the step is 0.3, and paint falls at 0.15, 0.45, 0.75 and 1.05, so the last cell
    // is done before arrive() checks the result.
    const step = duration / road.length;
    const painting = tween(painter);
    for (const [i, cell] of road.entries()) painting.delay(i ? step : step / 2).call(() => this.paint(cell));
    this.role.playMoveAnim(dir);
    // On his way down he is in front of all that he passes.
    this.orderAt(Math.max(target.x, this.currBrushPos.x));
    // If he is blocked at once, the road is his own cell alone: there is no sliding sound, but
    // arrive() still follows and the move counts.
    if (road.length > 1) PlaySoundMgr.playSound('刷');
    // The move ends when he has arrived, so that the next one never begins from the old cell.
    tween(painter)
      .all(tween(painter).to(duration, { x, y }), painting)
      .call(() => this.arrive(target, dir))
      .start();
  }

  private arrive(target: Cell, dir: SliderDir): void {
    this.role.playIdle();
    this.standOn(target);
    const { x, y } = beyond(target, dir);
    // A slide ends at an obstacle or at the edge of the map. Beyond the edge there is no cell, so
    // nothing is animated and the other sound plays.
    const obstacle = this.cells[x]?.[y]?.spLogic;
    obstacle?.playAnim();
    PlaySoundMgr.playSound(obstacle ? 'pengzhuang' : 'fangxia');
    // Must come before showMoves and checkResult, which both read it.
    this.currMoveTime++;
    this.showMoves();
    this.checkResult();
    this.touchNode.active = true;
  }

  private standOn(cell: Cell): void {
    this.currBrushPos = cell;
    this.orderAt(cell.x);
  }
  private orderAt(line: number): void {
    this.role.node.zIndex = 2 * line + 3;
  }

  private paint({ x, y }: Cell): void {
    const cell = this.cells[x][y];
    // A cell crossed again isn't counted, or the sum would reach the total with bare floor left.
    if (cell.isPinted) return;
    cell.setPaint();
    this.currPaintNum++;
  }

  private showMoves(): void {
    // With 3 moves allowed and 1 used it shows 2/3.
    this.part('timeLabel').first(Label)!.text = `剩余移动步数:(${this.moveTime - this.currMoveTime}/${this.moveTime})`;
  }

  private checkResult(): void {
    // Tested before the moves, so a last move that completes the floor still wins.
    if (this.currPaintNum >= this.totalPaintNum) {
      this.role.playWin();
      PlaySoundMgr.playSound('shengli');
      this.gameOver(true, this.winDelay);
    } else if (this.currMoveTime >= this.moveTime) {
      this.role.playFail();
      PlaySoundMgr.playSound('cuowu');
      // The cells that are still bare blink together with the move counter, to show what was
      // missed.
      const bare = this.cells.flat().filter(({ isObstacle, isPinted }) => !isObstacle && !isPinted);
      for (const missed of [this.part('timeLabel'), ...bare.map(({ node }) => node)])
        tween(missed).to(0.13, { opacity: 90 }).to(0.13, { opacity: 255 }).repeat(2).start();
      this.gameOver(false, this.loseDelay);
    }
  }
}
