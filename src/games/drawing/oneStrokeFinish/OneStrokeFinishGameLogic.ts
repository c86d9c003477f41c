/*
 * Lets one finger trace the edges of a star graph and decides whether the level is won or lost. A
 * touch on a star sets `startNode`, the following moves stretch a beam from it, and reaching a
 * star over an open edge closes that edge and makes the star the next start. `lineConfig` holds
 * the open edges, while `lineNum` counts the traced ones against `totalLineNum`. Lifting the
 * finger drops the unfinished beam but keeps the traced path, which can be resumed only at
 * `lastNode`.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  assign,
  ease,
  Figure,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  type TouchEvent,
  tween,
} from '../../../engine';
import { angleOf, distance } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import type { Link } from '../../../kits/graphs/links';
import { FirstFinger } from '../../../kits/input/FirstFinger';

const touchTypes = ['start', 'move', 'end', 'cancel'] as const;
/**
 * Stars are named after their index, so the name leads straight to a row of `lineConfig`.
 */
const indexOf = (star: Node) => Number(star.name);

/** Every dashed line between the stars has to be traced, each of them once. */
export class OneStrokeFinishGameLogic extends GameLogicBase {
  /** One drawn segment, anchored at its start. */
  linePrefab!: Prefab;
  /** How near a finger has to come to a star. */
  radis = 55;
  /** The edges, as a JSON list of pairs. */
  config = '';

  lineNum = 0;
  /** Where the traced path ends. */
  lastNode?: Node;
  /**
   * Counted from the dashed guides and not from `config`, so there must be exactly one guide for
   * each edge.
   */
  private totalLineNum = 0;
  /** 1 for an edge that is not traced yet. */
  private lineConfig: number[][] = [];
  private startNode?: Node;
  /**
   * The beam that still follows the finger; undefined between an arrival and the next move step.
   */
  private currLine?: Node;
  private gameNode!: Node;
  private readonly finger = new FirstFinger();
  private fingerPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.gameNode = this.part('GameNode');
    const stars = this.gameNode.children;
    this.lineConfig = stars.map(() => stars.map(() => 0));
    // The matrix starts at 0 for all pairs, its diagonal included, and only the listed edges are
    // opened.
    for (const [a, b] of JSON.parse(this.config) as Link[]) this.setEdge(a, b, 1);
    this.totalLineNum = this.part('xuxian').children.length;
    for (const type of touchTypes) this.gameNode.on(type, this.onTouch, this);
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  part(name: string): Node {
    return this.node.find(`board/${name}`)!;
  }

  private onTouch(event: TouchEvent): void {
    // Further fingers are ignored, and so is any touch after the level is decided.
    if (!this.finger.leads(event) || LevelOutcome.isDecided) return;
    const point = this.gameNode.toLocal(event.location);
    if (event.type === 'start') this.onTouchStart(point);
    else if (event.type !== 'move') this.onTouchEnd();
    else for (const step of stepsBetween(this.fingerPos, point)) this.onTouchMove(step);
    this.fingerPos = point;
  }

  private onTouchStart(point: Point): void {
    const star = this.starAt(point);
    if (!star || (this.lastNode && star !== this.lastNode)) {
      // Whoever begins elsewhere sees where a line may begin.
      for (const one of this.lastNode ? [this.lastNode] : this.gameNode.children) twinkle(one);
      return;
    }
    this.startNode = star;
    PlaySoundMgr.playSound('xuanzhong');
    twinkle(star);
    // A star without open edges would leave the player with no move.
    this.checkStuck(star);
  }

  private onTouchMove(point: Point): void {
    const { startNode, currLine } = this;
    // Checked again here because one event can bring several steps, and an earlier one may already
    // have decided the level.
    if (!startNode || LevelOutcome.isDecided) return;
    // The first step only lights the star and lays a beam there; a later step gives it length.
    if (!currLine) {
      startNode.children[0].active = true;
      this.currLine = assign(instantiate(this.linePrefab), { x: startNode.x, y: startNode.y });
      this.part('lineNode').add(this.currLine);
      return;
    }
    const star = this.starAt(point);
    // Without an open edge, as to the start star itself or along a traced edge, the beam simply
    // follows the finger.
    if (!star || !this.lineConfig[indexOf(startNode)][indexOf(star)]) {
      stretch(currLine, point);
      return;
    }
    this.setEdge(indexOf(startNode), indexOf(star), 0);
    // Snaps the beam to the star's centre, since the finger may be up to `radis` away from it.
    stretch(currLine, star);
    this.lineNum++;
    this.startNode = star;
    this.lastNode = star;
    this.currLine = undefined;
    this.showArrival(star);
    // On the last edge both checks run: with 6 of 6 traced, `checkWin` ends the level and
    // `checkStuck` returns early, although nothing leads on.
    this.checkWin();
    this.checkStuck(star);
  }

  private onTouchEnd(): void {
    if (!this.currLine) return;
    this.currLine.destroy();
    this.currLine = undefined;
    // Before any edge is traced the start is still free, so the star goes dark again. Later it
    // belongs to the path and stays lit.
    if (this.lineNum === 0) this.startNode!.children[0].active = false;
    this.startNode = undefined;
  }

  private starAt(point: Point): Node | undefined {
    // Where the circles of two stars overlap, the later child is taken, not the nearer one.
    return this.gameNode.children.findLast((star) => distance(star, point) <= this.radis);
  }
  private setEdge(a: number, b: number, open: number): void {
    // Both directions change together: an edge may be traced either way, and must then be closed
    // both ways.
    this.lineConfig[a][b] = open;
    this.lineConfig[b][a] = open;
  }

  /** The ring tells where a finger that was lifted has to go on. */
  private showArrival(star: Node): void {
    star.children[0].active = true;
    assign(this.part('ring'), { x: star.x, y: star.y, active: true });
    twinkle(star);
    PlaySoundMgr.playSound('lianxian');
  }

  private checkWin(): void {
    if (this.lineNum < this.totalLineNum) return;
    this.gameOver(true, this.winDelay);
    PlaySoundMgr.playSound('shengli');
    this.part('ring').active = false;
    tween(this.part('shape')).to(0.5, { opacity: 255 }).start();
    for (const star of this.gameNode.children) {
      // Relies on the order of a star's children: first the highlight, then a holder with the
      // sparks inside.
      const sparks = star.children[1].children[0];
      sparks.active = true;
      sparks.get(Figure)!.play('animation', false);
    }
  }

  private checkStuck(star: Node): void {
    // In the house, 0 1 2 3 0 uses up both edges of star 0 after 4 of 6, which is a dead end and
    // loses.
    if (this.lineConfig[indexOf(star)].includes(1) || this.lineNum >= this.totalLineNum) return;
    this.gameOver(false, this.loseDelay);
    PlaySoundMgr.playSound('cuowu');
    const guides = this.part('xuxian');
    for (const guide of guides.children) guide.color = '#FF5C7E';
    tween(guides).blink(0.6, 2).start();
  }
}

/**
 * Lays a segment from its own position to `to`. Both must be in the same space, and the segment
 * has to be anchored at its left middle, or it would turn and grow about another point.
 */
export function stretch(segment: Node, to: Point): Node {
  segment.width = distance(segment, to);
  segment.angle = angleOf({ x: to.x - segment.x, y: to.y - segment.y });
  return segment;
}

const twinkle = (star: Node) => tween(star).to(0.08, { scale: 1.35 }).to(0.22, { scale: 1 }, ease.backOut).start();
