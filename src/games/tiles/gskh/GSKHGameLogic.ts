/*
 * Deals tiles into cabinets and plays the stage by taps: the first lifts the top run of a cabinet,
 * the second sends it on or is refused. The id lists change at once, while copies of the tiles
 * fly; showCabAndInmage then redraws, starts removals and tests for the win. Animations run
 * through mask, whose callback leads to the next step, from a move to a removal to the next
 * waiting group. While its count is above zero, touches are dropped. Tools let go of the lifted
 * tiles before they change a list, as the selection stores positions.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import {
  ease,
  Label,
  type Node,
  type Point,
  pictureNode,
  Sprite,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../engine';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { isRefusedDrag, sayTapSends } from '../../../kits/screen/nudge';
import { sayUntilTouch } from '../../../kits/screen/refusal';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { isFinished, movable, runLength } from '../../../kits/stackSort/model';
import { isStuck } from '../../../kits/stackSort/solve';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { cheer } from '../common/parlour/parts';
import { tileFace } from './art';
import { Cabinet, cancelAnim, selectAnim, selectErrorAnim } from './Cabinet';
import { type C_MJ_TYPE, groupAlike, kong, quickWin, rules, shuffledGroups, shuffledPlaces } from './model';

/** A tile where it lies. */
interface Placed {
  cab: Cabinet;
  xb: number;
  id: number;
}

/** Far more than any stage needs; it keeps a faulty one from freezing the game. */
const mostDeals = 500;

/** One stage: runs of equal tiles go from cabinet to cabinet, and four equal ones in a cabinet leave. */
export class GSKHGameLogic extends TimedStage {
  mjMaxNum = 4;
  mjTypeList: readonly C_MJ_TYPE[] = [];
  override extraSeconds = 180;
  /** Without the waiting cabinet. */
  cabList: Cabinet[] = [];
  /** The groups that wait, the next one first. */
  queue: number[][] = [];
  board!: Node;

  private waitCab?: Cabinet;
  /** The top tile first. */
  private selectList: Placed[] = [];
  /** The cabinet that has just taken none of them. */
  private refusing?: Cabinet;
  /**
   * The id lists of all cabinets before each move. Emptied by a removal, so that going back never
   * brings removed tiles in again.
   */
  private actionList: number[][][] = [];
  private isWon = false;
  /** Animations under way. */
  private running = 0;
  private readonly taps = new OneTap();
  /** Whether the latest finger came down at what is lifted: any other one only brushes over the board. */
  private isAtLifted = false;

  /** The cabinet whose tiles are lifted. */
  get source(): Cabinet | undefined {
    return this.selectList[0]?.cab;
  }
  /** While it is, touches are dropped and tools wait. */
  get isMasked(): boolean {
    return this.running > 0;
  }

  private get openCabs(): Cabinet[] {
    return this.cabList.filter((cab) => cab.isTouch);
  }
  private get isSpareClosed(): boolean {
    return this.cabList.some((cab) => !cab.videoKey);
  }

  override start(): void {
    this.board = this.node.child('board')!;
    this.cabList = this.board.child('level')!.all(Cabinet);
    this.waitCab = this.board.child('waiting')?.get(Cabinet);
    this.initData();
    const touch = this.board.child('touch')!;
    touch.on('start', this.touchEvent, this);
    touch.on('start', this.noteFinger, this);
    touch.on('end', this.onTouchEnd, this);
  }

  /** The kind that the removal would take. */
  isToolRemove(): number | false {
    // Tiles that still wait are not counted; the first kind, from the bottom of the first cabinet
    // on, with four tiles in the cabinets wins.
    const ids = this.cabList.flatMap((cab) => cab.idList);
    return ids.find((id) => ids.filter((other) => other === id).length >= kong) ?? false;
  }
  isToolBack(): boolean {
    return this.actionList.length > 0;
  }

  toolBack(): void {
    this.dropSelection();
    const snapshot = this.actionList.pop();
    if (!snapshot) return;
    for (const [i, cab] of this.cabList.entries()) {
      // A video cabinet that the move emptied was closed by it and opens again here. One that is
      // empty before and after keeps its state, so it stays open if the video has just been
      // watched.
      if (cab.video && (cab.idList.length || snapshot[i].length)) cab.videoKey = snapshot[i].length > 0;
      cab.idList = snapshot[i];
    }
    this.showCabAndInmage();
  }

  /** Where the open cabinets are but for four places full, hardly any order of the tiles can be won. */
  canShuffleHelp(): boolean {
    // With the video cabinet closed, 5 open ones have 20 places: 15 tiles leave 5 free, which is
    // enough, 16 leave 4, which is not.
    return !this.isSpareClosed || kong * this.openCabs.length - this.allTiles().length > kong;
  }
  toolShuffle(): void {
    this.dropSelection();
    const tiles = this.allTiles();
    const open = this.openCabs;
    const places = shuffledPlaces(open.length);
    // Behind them stands one that can still be opened.
    const isLent = (i: number) => !open[i] || open[i].video;
    const stacksOf = (drawn: readonly Placed[]) => {
      const stacks: number[][] = open.map(() => []);
      for (const [i, { id }] of groupAlike([...drawn]).entries()) stacks[places[i]].push(id);
      return stacks;
    };
    reshuffle(this, {
      pieces: tiles,
      // 0 for a deal that quickWin clears with the open cabinets, 1 if it takes the closed one as
      // well, as an added empty stack, 2 for the rest.
      leftBy: (drawn) => {
        const stacks = stacksOf(drawn);
        if (quickWin(stacks, this.queue, isLent)) return 0;
        return this.isSpareClosed && quickWin([...stacks, []], this.queue, isLent) ? 1 : 2;
      },
      nodes: tiles.map(({ cab, xb }) => cab.tile(xb)),
      perStep: 1,
      deal: (drawn) => this.layAnew(groupAlike(drawn)),
    });
  }
  private layAnew(tiles: readonly Placed[]): void {
    const open = this.openCabs;
    const places = shuffledPlaces(open.length).map((i) => open[i]);
    // Cleared first, so that push counts from zero: the first tile of a cabinet makes its length 1
    // and thus gets slot 0.
    for (const cab of this.cabList) {
      cab.idList = [];
      cab.showTiles();
    }
    for (const [i, { cab, xb, id }] of tiles.entries())
      this.fly(id, cab.tile(xb), places[i].slot(places[i].idList.push(id) - 1), 0.3);
    this.mask(0.3, () => this.showCabAndInmage());
    this.mask(0.37);
  }

  toolRemove(): void {
    this.dropSelection();
    const kind = this.isToolRemove();
    if (!kind) return;
    SoundMgr.playSound('xiaochu1');
    const taken = this.allTiles()
      .filter(({ id }) => id === kind)
      .slice(0, kong);
    for (const { cab, xb } of taken) {
      // -1 holds the place open, so the positions of the other taken tiles stay right and a
      // waiting group can land in just these places.
      cab.idList[xb] = -1;
      cab.showTiles();
      this.effect('消除', cab.slot(xb).worldPlace);
    }
    this.actionList = [];
    if (this.queue.length) {
      this.bringIn(taken, 0.3);
      return;
    }
    for (const { cab } of taken) {
      cab.idList = cab.idList.filter((id) => id > 0);
      if (!cab.idList.length) cab.close();
    }
    this.showCabAndInmage();
  }

  /** Tiles in the air may be the last kong. */
  protected override mayStillWin(): boolean {
    return this.isMasked;
  }

  protected override deadEnd(): string | undefined {
    // The lists may be about to change while something moves, so no verdict is given then.
    if (this.isMasked) return undefined;
    const stacks = this.openCabs.map((cab) => cab.idList);
    if (!isStuck(rules, stacks)) return undefined;
    return this.isSpareClosed ? '凑不出杠了，打开临时柜吧' : '凑不出杠了，洗牌吧';
  }

  /** Deals again, unseen, until a quick player clears the deal without tools. */
  private initData(): void {
    const open = this.openCabs;
    // Cabinets that start empty get nothing, each other open one gets a group, and with a waiting
    // cabinet the rest of the groups queue up. The loop stops at the first deal that quickWin
    // clears; if none does, the last one stands.
    for (let deals = 0; deals < mostDeals; deals++) {
      const groups = shuffledGroups(UtilsSystem, this.mjMaxNum, this.mjTypeList);
      for (const cab of open) cab.idList = cab.isSpare ? [] : groups.shift()!;
      this.queue = this.waitCab ? groups : [];
      if (
        quickWin(
          open.map((cab) => cab.idList),
          this.queue,
        )
      )
        break;
    }
    this.showInCabNum();
    this.showCabAndInmage();
  }

  private allTiles(): Placed[] {
    return this.cabList.flatMap((cab) => cab.idList.map((id, xb) => ({ cab, xb, id })));
  }

  /** Draws, then looks for kongs and for the win. */
  private showCabAndInmage(): void {
    for (const cab of this.cabList) cab.show();
    for (const cab of this.cabList) if (isFinished(cab.idList, kong)) this.removeItem(cab);
    // removeItem empties its list at once, so the last kong already wins here. The flag stops a
    // second win when licensing comes through again 0.9 s later.
    if (this.isWon || !this.isWin()) return;
    this.isWon = true;
    this.win();
  }
  private isWin(): boolean {
    return !this.queue.length && !this.allTiles().length;
  }

  private showInCabNum(): void {
    if (!this.waitCab) return;
    this.waitCab.idList = this.queue[0] ?? [];
    this.waitCab.showTiles();
    this.waitCab.node.find('numBg/num')!.get(Label)!.text = String(this.queue.length);
  }

  private removeItem(cab: Cabinet): void {
    this.actionList = [];
    // The list is emptied before the copies land. Both masks start together: the effect comes
    // after 0.1 s, the refill or closing after 0.9 s.
    for (const [xb, id] of cab.idList.splice(0).entries()) this.fly(id, cab.slot(xb), cab.slot(0), 0.1);
    cab.showTiles();
    this.mask(0.1, () => {
      SoundMgr.playSound('xiaochu');
      this.effect('杠', cab.node.worldPlace);
      cheer(this.board);
    });
    this.mask(0.9, () => this.licensing(cab));
  }

  private licensing(cab: Cabinet): void {
    if (this.queue.length)
      this.bringIn(
        [0, 1, 2, 3].map((xb) => ({ cab, xb })),
        0.4,
      );
    else {
      cab.close();
      this.showCabAndInmage();
    }
  }

  /** The next waiting group fills four places. */
  private bringIn(places: readonly Omit<Placed, 'id'>[], seconds: number): void {
    // Needs a waiting group. Tile k leaves waiting place k; its id counts at once, but it is drawn
    // when the flight ends.
    const group = this.queue.shift()!;
    for (const [k, { cab, xb }] of places.entries()) {
      cab.idList[xb] = group[k];
      this.fly(group[k], this.waitCab!.slot(k), cab.slot(xb), seconds);
    }
    this.showInCabNum();
    this.mask(seconds, () => this.showCabAndInmage());
  }

  private touchEvent(event: TouchEvent): void {
    const { location } = event;
    if (this.isGameOver) return;
    const cab = this.cabList.find(({ node }) => UtilsSystem.touchInNode(node, location));
    // A refusal masks the board with its own shaking, so during it a repeated tap is compared with
    // the cabinet that refused; otherwise with the one whose tiles are lifted.
    const answered = this.isMasked ? this.refusing : this.source;
    if (this.taps.repeatsChoice(event, cab !== undefined && cab === answered)) return;
    if (this.isMasked) {
      if (cab) notYet(location);
      return;
    }
    if (cab) this.touchCab(cab, event);
    if (cab && !cab.videoKey) QuonSDKMgr.showVideo(() => this.unlock(cab), undefined, '杠上开花解锁柜子');
    for (const { cab: holder, xb } of this.selectList) selectAnim(holder.tile(xb));
  }

  private noteFinger({ location }: TouchEvent): void {
    const tiles = this.selectList.map(({ cab, xb }) => cab.tile(xb));
    // Lifted tiles may stick out of their cabinet, so they are tested too.
    this.isAtLifted = [this.source?.node, ...tiles].some((one) => one?.holds(location));
  }
  private onTouchEnd(event: TouchEvent): void {
    const { source } = this;
    if (!source || this.isMasked || this.deadEnd()) return;
    const target = this.openCabs.find(({ node }) => node.holds(event.location));
    if (!target || target === source) return;
    // A drag that ends on a fitting cabinet is answered by sayTapSends instead of a move; one that
    // does not fit is treated like a tap there and refused.
    if (movable(rules, [source.idList, target.idList], [0, 1])) sayTapSends(event, [target.node]);
    else if (this.isAtLifted && isRefusedDrag(event, this.taps)) this.touchCab(target, event);
  }

  private touchCab(cab: Cabinet, event: TouchEvent): void {
    const { source } = this;
    this.refusing = undefined;
    if (!source) {
      SoundMgr.playSound('dianji');
      // Top tile first: of 3, 5, 5 the places 2 and 1 are kept and the 3 is cut off.
      this.selectList = cab.idList
        .map((id, xb) => ({ cab, xb, id }))
        .reverse()
        .slice(0, runLength(cab.idList));
    } else if (source === cab) this.dropSelection();
    else if (cab.isTouch) {
      const count = movable(rules, [source.idList, cab.idList], [0, 1]);
      if (count) this.moveTouch(source, cab, count);
      else this.refuse(source, cab, event);
    }
  }
  private refuse(source: Cabinet, target: Cabinet, event: TouchEvent): void {
    this.dropSelection(selectErrorAnim);
    this.refusing = target;
    // Equal top tiles fit, so only a lack of room can have refused them.
    const isAlike = source.idList.at(-1) === target.idList.at(-1);
    const { x, y, width, height } = target.node.worldBox();
    // With a height of 200 and cabinets at 0, 30 and 260, a target at 0 has 0 and 30 in its row;
    // the word goes to 30 + 200 - 60 = 170.
    const row = this.cabList.map(({ node }) => node.worldBox().y).filter((other) => Math.abs(other - y) < height / 2);
    // Over the cabinet, whose tiles the word is about, and over those beside it, which may stand higher.
    const over = { x: x + width / 2, y: Math.max(...row) + height - 60 };
    const hasEmpty = this.openCabs.some((cab) => !cab.idList.length);
    const rule = hasEmpty ? '接在一样的牌上，或放进空柜' : '只能接在一样的牌上';
    sayUntilTouch(this.node, over, isAlike ? '这柜放满了' : rule, event);
  }

  private unlock(cab: Cabinet): void {
    if (!this.on) return;
    cab.videoKey = true;
    cab.show();
  }

  private moveTouch(source: Cabinet, target: Cabinet, count: number): void {
    this.actionList.push(this.cabList.map((cab) => [...cab.idList]));
    // Turned round so that the lower tile goes first. From 3, 5, 5 to a cabinet with one 5, count
    // 2: the fives land in slots 1 and 2, and the source keeps the 3.
    for (const { xb, id } of this.selectList.splice(0, count).reverse()) {
      const tile = source.tile(xb);
      source.idList.pop();
      // Called before the tile is put down, so the copy starts at its lifted height.
      this.fly(id, tile, target.slot(target.idList.push(id) - 1), 0.2);
      stopTweens(tile);
      tile.y = 0;
      tile.get(Sprite)!.picture = undefined;
    }
    if (source.video && !source.idList.length) source.close();
    this.dropSelection();
    this.mask(0.2, () => {
      SoundMgr.playSound('麻将');
      this.showCabAndInmage();
    });
  }

  private dropSelection(motion = cancelAnim): void {
    for (const { cab, xb } of this.selectList.splice(0)) this.mask(motion(cab.tile(xb)));
  }

  private mask(seconds: number, then?: () => void): void {
    // A count, since masks overlap. The callback runs after the decrement and before tellIfStuck:
    // a removal it starts has already raised the count again, and deadEnd gives no verdict in
    // between.
    this.running++;
    // A tween, as the flights are, so that a tile is drawn in the step in which its copy lands.
    tween(this.board)
      .delay(seconds)
      .call(() => {
        this.running--;
        then?.();
        this.tellIfStuck();
      })
      .start();
  }

  private fly(id: number, from: Node, to: Node, seconds: number): void {
    const { board } = this;
    const copy = pictureNode('flying', tileFace(id), board.toLocal(from.worldPlace));
    board.add(copy);
    tween(copy)
      .to(seconds, board.toLocal(to.worldPlace), ease.quadOut)
      .call(() => copy.destroy())
      .start();
  }

  private effect(name: string, place: Point): void {
    this.board.child(name)!.get(EffectPool)!.play(place);
  }
}
