/*
 * Runs a stage from the first deal to the win or loss. Colours wait in a queue and fill rows of
 * balloons, front row first; a tap sends a free one to the first empty disk, and each landing
 * checks for three alike or a full set of disks. When the front row is empty the others move up
 * and the queue supplies a new one. Changes to the board must be followed by a refresh, since the
 * front pictures depend on the neighbours, and running moves are counted so that taps wait for
 * them.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import {
  assign,
  Component,
  ease,
  Figure,
  instantiate,
  Label,
  type Node,
  type Point,
  type Prefab,
  type TouchEvent,
  tween,
} from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { notYet } from '../../../kits/input/notYet';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { canMatch, reshuffle } from '../../../kits/slots/reshuffle';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { MergingBalloonBalloonCom, type MergingBalloonColorInfo } from './MergingBalloonBalloonCom';
import { MergingBalloonDiskCom } from './MergingBalloonDiskCom';
import {
  type BalloonLevel,
  type Bunch,
  beside,
  fairQueue,
  inRows,
  isFree,
  leftBy,
  type MergingBalloonColor,
  quickTap,
  type Rows,
} from './model';

type Balloon = MergingBalloonBalloonCom;

const coloursOf = (rows: Rows<Balloon>): Rows<MergingBalloonColor> =>
  rows.map((line) => line.map((balloon) => balloon?.color));

/** In units of `fator`; they sum to zero. */
const shakeSteps = [
  [-1, -1],
  [2, 1],
  [-1, 1],
  [-1, -1],
  [2, -1],
  [-2, 2],
  [1, -1],
];

/** One stage: free balloons fly to the disks, where three alike pop. */
export default class MergingBalloonGameLogic extends Component {
  level!: BalloonLevel;
  balloonPrefab!: Prefab;
  colorInfos: MergingBalloonColorInfo[] = [];
  createStartPos: Point = { x: -318, y: -100 };
  /**
   * Across, the distance between columns; upwards, how much higher the odd columns hang.
   */
  balloolSpacing: Point = { x: 75, y: 33 };
  rowSpacing = 100;
  smallestScale = 0.8;
  readonly fator = 2;

  balloonRoot!: Node;
  diskRoot!: Node;
  colorInfoMap = new Map<MergingBalloonColor, MergingBalloonColorInfo>();
  /** The colours that are not on the board yet. */
  balloonColorArr: MergingBalloonColor[] = [];
  /**
   * Row 0 is the front. A balloon that leaves is replaced by undefined, so the others keep their
   * columns.
   */
  balloons: Rows<Balloon> = [];
  allDiskComs: MergingBalloonDiskCom[] = [];
  /**
   * Counts down as balloons are laid out, so later rows lie behind earlier ones.
   */
  curZIndex = 0;
  /**
   * While set, the next tap on a balloon in a disk pops its whole colour.
   */
  isFillIn = false;
  isRevived = false;
  /** From a loss to its revive. */
  isStuck = false;
  /**
   * The number of running shakes and moves. Each adds one at its start and takes it off at its
   * end.
   */
  private animations = 0;
  /**
   * Change it through totalBalloonCount, which also writes the label.
   */
  private left = 0;

  get isPlayAnim(): boolean {
    return this.animations > 0;
  }
  /**
   * Unlike isPlayAnim, this also waits for balloons on their way to a disk.
   */
  get isAtRest(): boolean {
    return !this.isPlayAnim && !this.isStuck && !this.allDiskComs.some((disk) => disk.isAdding);
  }
  /**
   * With 7 columns it is 3, so columns 0 to 6 lie from -3 to 3 around the middle.
   */
  get centerIndex(): number {
    return (this.level.maxColCount - 1) / 2;
  }
  get openedDiskComs(): MergingBalloonDiskCom[] {
    return this.allDiskComs.filter(({ node }) => node.active);
  }
  /** By colour, how many have arrived in the disks. */
  get diskHasColors(): number[] {
    // The index is the colour's own number, which is why checkDiskRemove can use it as a colour.
    return MergingBalloonDiskCom.ColorSkinString.map((_, color) => this.disksOf(color).length);
  }
  get totalBalloonCount(): number {
    return this.left;
  }
  set totalBalloonCount(count: number) {
    this.left = count;
    this.node.child('countLabel')!.first(Label)!.text = `当前剩余气球：${count}`;
  }
  /** What a quick player would tap, unless it is time to wait. */
  get nextBalloon(): Node | undefined {
    const { rows, held, disks } = this.bunch;
    const place = this.isPlayAnim || held.length === disks ? undefined : quickTap(rows, held);
    return place && this.balloons[place[0]][place[1]]!.node;
  }
  /**
   * A snapshot for the functions of the model. Held balloons include those still flying, since
   * their disks are taken already.
   */
  private get bunch(): Bunch {
    const disks = this.openedDiskComs;
    return {
      rows: coloursOf(this.balloons),
      waiting: inRows(this.balloonColorArr, this.level.maxColCount),
      held: disks.flatMap(({ balloon }) => balloon?.color ?? []),
      disks: disks.length,
    };
  }
  /**
   * Listed from the front row back and left to right. Both the search for the tapped balloon and
   * the choice in removeGroup rely on that order.
   */
  private get placed() {
    return this.balloons.flatMap((line, row) => line.flatMap((balloon, col) => (balloon ? { balloon, row, col } : [])));
  }

  /**
   * The order counts: dealing needs the colour map, the roots and the queue. Disks are looked up
   * by name, so their index follows the number in the name.
   */
  override onLoad(): void {
    this.colorInfoMap = new Map(this.colorInfos.map((info) => [info.color, info]));
    this.balloonRoot = this.node.child('balloonRoot')!;
    this.diskRoot = this.node.child('diskRoot')!;
    this.allDiskComs = this.diskRoot.children.map(
      (_, i) => this.diskRoot.child(`container${i}`)!.get(MergingBalloonDiskCom)!,
    );
    this.initBalloon();
    this.createBalloon();
  }
  override onEnable(): void {
    this.listenTo(this.node.child('touch')!, 'start', this.touchStart);
  }

  isAllDiskOpened(): boolean {
    return this.allDiskComs.every(({ node }) => node.active);
  }
  isOpenedDiskAllEmpty(): boolean {
    return this.openedDiskComs.every((disk) => disk.isEmpty);
  }
  /**
   * Also ends the stuck state after a loss, so that taps work again. Without a closed disk it
   * changes nothing.
   */
  openDisk(): void {
    const disk = this.allDiskComs.find(({ node }) => !node.active);
    if (!disk) return;
    disk.node.active = true;
    this.node.find(`locks/${disk.node.name}`)!.active = false;
    this.isStuck = false;
    this.scheduleOnce(() => this.sortOpenedDisks());
  }
  canShuffleHelp(): boolean {
    const { held, disks } = this.bunch;
    const board = this.placed.map(({ balloon }) => balloon.color);
    return canMatch({ board, held, room: disks - held.length, later: this.balloonColorArr });
  }
  shuffleAll(): void {
    const { bunch } = this;
    const width = this.level.maxColCount;
    reshuffle(this, {
      pieces: this.balloons.flat(),
      // Candidates come as flat cells with their gaps and are cut into rows again by the same
      // width, so that each gap keeps its meaning as an empty cell.
      leftBy: (cells) => leftBy({ ...bunch, rows: coloursOf(inRows(cells, width)) }),
      deal: (cells) => this.layAnew(inRows(cells, width)),
      nodes: this.placed.map(({ balloon }) => balloon.node),
    });
  }
  private layAnew(rows: Rows<Balloon>): void {
    this.balloons = rows;
    const cells = rows.flat();
    // Raised by as many as the loop takes off again, gaps included. With 21 cells it rises by 21
    // and ends where it was, so rows added later still go behind.
    this.curZIndex += cells.length;
    for (const line of this.balloons) for (const [col, balloon] of line.entries()) this.order(balloon, col);
    this.checkFirstRowClear();
    this.moveBalloonsToPos();
    this.refreshBalloons();
  }
  fillIn(): void {
    this.isFillIn = true;
    this.node.child('mask')!.active = true;
  }
  /** Pops a colour's balloons in the disks, and from the board what is missing to three. */
  removeGroup(color: MergingBalloonColor): void {
    this.isFillIn = false;
    this.node.child('mask')!.active = false;
    const disks = this.disksOf(color);
    // Two in the disks take one from the board, and three or more take none. Those nearest the
    // front go first.
    const others = this.placed.filter(({ balloon }) => balloon.color === color).slice(0, Math.max(0, 3 - disks.length));
    this.popDisks(disks);
    for (const { balloon, row, col } of others) {
      this.balloons[row][col] = undefined;
      // The pop reads the balloon's world place, so it has to come before the node is destroyed.
      this.destroyBalloonAnim(balloon);
      balloon.node.destroy();
    }
    this.checkFirstRowClear();
    this.refreshBalloons();
  }

  private initBalloon(): void {
    this.balloonColorArr = fairQueue(this.level, (colours) => {
      UtilsSystem.shuffle(colours);
      return colours;
    });
    // Counts the whole queue before anything is dealt, so balloons still waiting are included.
    this.totalBalloonCount = this.balloonColorArr.length;
  }
  private createBalloon(): void {
    this.curZIndex = this.balloonColorArr.length + 1;
    while (this.balloonColorArr.length && this.balloons.length < this.level.maxRowCount) this.addRow();
    this.refreshBalloons();
  }
  private addRow(): void {
    const row = this.balloons.length;
    // Takes the head of the queue; the last row may be shorter than the others. The row's index is
    // read before the line is pushed, so the balloons are made in their final place.
    const line = this.balloonColorArr.splice(0, this.level.maxColCount).map((color, col) => {
      const made = assign(instantiate(this.balloonPrefab), this.cellPose(row, col));
      this.balloonRoot.add(made);
      const balloon = made.get(MergingBalloonBalloonCom)!;
      balloon.setColor(this.colorInfoMap.get(color)!);
      this.order(balloon, col);
      return balloon;
    });
    this.balloons.push(line);
  }
  private order(balloon: Balloon | undefined, col: number): void {
    // Odd columns go 5 lower, behind their neighbours. The count goes on for a gap too, which
    // layAnew relies on.
    if (balloon) balloon.node.zIndex = this.curZIndex - (col % 2) * 5;
    this.curZIndex--;
  }
  private cellPose(row: number, col: number) {
    // Rows shrink evenly towards the back: with 5 rows, row 2 has scale 1 - 2 / 4 * 0.2 = 0.9, so
    // column 0 of 7 lies at -3 * 75 * 0.9 = -202.5 and at height -100 + 200 * 0.9 = 80. There must
    // be at least two rows, or this divides by zero.
    const scale = 1 - (row / (this.level.maxRowCount - 1)) * (1 - this.smallestScale);
    const x = (col - this.centerIndex) * this.balloolSpacing.x * scale;
    return { x, y: this.createStartPos.y + (row * this.rowSpacing + (col % 2) * this.balloolSpacing.y) * scale, scale };
  }
  private refreshBalloons(): void {
    for (const { balloon, row, col } of this.placed) balloon.isFront = isFree(this.balloons, row, col);
  }

  private touchStart({ location }: TouchEvent): void {
    // A lost stage ignores taps silently, while a running move answers with a hint. The click
    // sounds only if a balloon was hit.
    if (this.isStuck) return;
    if (this.isPlayAnim) {
      notYet(location);
      return;
    }
    if (this.isFillIn) {
      const disk = this.openedDiskComs.find(({ balloon, node }) => balloon?.covers(node.toLocal(location)));
      if (!disk) return;
      this.removeGroup(disk.balloon!.color);
    } else {
      const hit = this.placed.find(({ balloon }) => balloon.covers(balloon.node.toLocal(location)));
      if (!hit) return;
      if (hit.balloon.isFront) this.addToDisk(hit.row, hit.col);
      else this.shakeTargetAndFront(hit.row, hit.col);
    }
    SoundMgr.playSound('click');
  }
  private addToDisk(row: number, col: number): void {
    // Disks in flight are not empty, so two quick taps get two different disks.
    const disk = this.openedDiskComs.find(({ isEmpty }) => isEmpty);
    if (!disk) {
      CommonTipSystem.showCommonTip('容器已满');
      return;
    }
    disk.addBalloon(this.balloons[row][col]!, this.node.child('mergingRoot')!, () => this.checkDiskRemove());
    this.balloons[row][col] = undefined;
    // Needed even if the front row stays, since checkFirstRowClear returns early then and would
    // not refresh the balloons set free.
    this.refreshBalloons();
    this.checkFirstRowClear();
  }
  private shakeTargetAndFront(row: number, col: number): void {
    // Shakes the tapped balloon and its neighbours; cells off the board or empty are skipped.
    // Seven steps of 0.05 bring each back to its place after 0.35 seconds, and taps wait that
    // long.
    for (const [r, c] of [[row, col], ...beside(row, col)]) {
      const balloon = this.balloons[r]?.[c];
      if (!balloon) continue;
      const shake = tween(balloon.node);
      for (const [x, y] of shakeSteps) shake.by(0.05, { x: x * this.fator, y: y * this.fator });
      this.animations++;
      shake.call(() => this.animations--).start();
    }
  }

  private disksOf(color: MergingBalloonColor): MergingBalloonDiskCom[] {
    return this.openedDiskComs.filter((disk) => disk.CurColor === color);
  }
  private checkDiskRemove(): void {
    // Should two colours have three at once, the one with the higher number pops.
    const color = this.diskHasColors.findLastIndex((count) => count >= 3);
    if (color >= 0) this.popDisks(this.disksOf(color));
    // A balloon that still flies may be somebody's third.
    else if (this.openedDiskComs.every((disk) => !disk.isEmpty && !disk.isAdding)) this.fail();
  }
  private fail(): void {
    this.isStuck = true;
    for (const { node } of this.openedDiskComs)
      tween(node.children[0]).by(0.08, { angle: 8 }).by(0.16, { angle: -16 }).by(0.08, { angle: 8 }).repeat(3).start();
    // A revive is offered once, and only while there is a closed disk left to open for it.
    if (this.isRevived || this.isAllDiskOpened()) {
      MainUIUtils.showGameFail(1);
      return;
    }
    this.isRevived = true;
    MainUIUtils.showGameFailRevive(1, () =>
      UIWind.show(UIDef.Urls.UI.GameReviveUI, { selectIndex: 1, call: () => this.openDisk() }),
    );
  }
  private popDisks(disks: readonly MergingBalloonDiskCom[]): void {
    Onlooker.cheer(this.node);
    for (const disk of disks) {
      // The pop comes first, as removeBalloon destroys the node whose place and colour it needs.
      this.destroyBalloonAnim(disk.balloon!);
      disk.removeBalloon();
    }
    this.sortOpenedDisks();
  }
  private destroyBalloonAnim({ node, color }: Balloon): void {
    const pop = this.node.child('qiqiuSpines')!.get(EffectPool)!.play(node.worldPlace);
    pop.get(Figure)!.skin = MergingBalloonDiskCom.ColorSkinString[color];
    PlaySoundMgr.playSound('气球爆炸');
    // Counts down through the setter, so the label follows. Balloons in the queue and the disks
    // count as well, so the stage ends with the very last pop.
    if (--this.totalBalloonCount === 0) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
  private sortOpenedDisks(): void {
    const disks = this.openedDiskComs;
    const held = disks.flatMap(({ balloon }) => balloon ?? []);
    // All disks are emptied before any is filled, or a balloon moved to the left could be wiped
    // out again. Balloons in disks 0 and 3 end up in 0 and 1.
    for (const disk of disks) disk.removeBalloon(false);
    for (const [i, balloon] of held.entries())
      disks[i].addBalloon(balloon, this.node.child('mergingRoot')!, undefined, 0.1);
  }

  private checkFirstRowClear(): void {
    // The length is checked first, because a cleared board has no row 0 to look at.
    if (!this.balloons.length || this.balloons[0].some(Boolean)) return;
    this.balloons.shift();
    // The new row is added after the shift, so it gets the last index and already stands where the
    // move would bring it.
    if (this.balloonColorArr.length) this.addRow();
    this.moveBalloonsToPos();
    // The new row may stand behind cells that are empty already.
    this.refreshBalloons();
  }
  private moveBalloonsToPos(): void {
    for (const { balloon, row, col } of this.placed) {
      const pose = this.cellPose(row, col);
      // Poses come from the same formula, so equal ones match exactly. Skipping them keeps
      // balloons that are already in place from holding up taps.
      if (pose.x === balloon.node.x && pose.y === balloon.node.y) continue;
      this.animations++;
      tween(balloon.node)
        .to(0.3, pose, ease.quadOut)
        .call(() => this.animations--)
        .start();
    }
  }
}
