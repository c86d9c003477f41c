/*
 * Runs one board from the deal to the last pair. A tap goes through clickItem, which keeps a first
 * tile as lastClickItem and hands a second one to drawPathLine or refuse; both ways end in letGo,
 * which drops the choice and opens the board again. They share isAtRest as a gate: it is false
 * while the tiles drop in, while a pair is handled and during a shuffle, and taps change nothing
 * then. mapLogic keeps its own picture of which tiles stand, so updateMapInfo has to follow a
 * change of the tiles before paths are searched again.
 */
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { Graphics, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { notYet } from '../../../kits/input/notYet';
import { OneTap } from '../../../kits/input/OneTap';
import { sayTapSends } from '../../../kits/screen/nudge';
import { sayUntilTouch } from '../../../kits/screen/refusal';
import { fairDeal } from '../../../kits/slots/deal';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { UndoStack } from '../../../kits/stages/UndoStack';
import { dealSets } from '../common/mahjong/dealing';
import { MahjongTypeArr } from '../common/mahjong/MahjongLineUtil';
import { covers, isOnBoard } from '../common/mahjong/PileTile';
import { celebrate, pointAt } from '../common/mahjong/table';
import { areInStep, checkIsCanLine, freeTiles, lineAToB, linksLeft, nextLink, partnerOf } from './links';
import { MLCrushComponent } from './MLCrushComponent';
import { MLLevelCom } from './MLLevelCom';
import { MLMapLogic } from './MLMapLogic';
import { areamPer, updateIsCanBack } from './things';

/** One stage: two free tiles that match vanish if a line with at most two turns links them. */
export class MahjongLineGameLogic extends TimedStage {
  /**
   * Stays complete for the whole stage: a vanished tile remains listed, and tilesLeft filters it
   * out.
   */
  crushCptList: MLCrushComponent[] = [];
  /** Before each pair: the tiles on the board, and their kinds. */
  readonly recordArr = new UndoStack<Map<MLCrushComponent, string>>((count) =>
    App.inst.dispatchEventWith(updateIsCanBack, { isCanBack: count > 0 }),
  );
  /** The first of two chosen tiles. */
  lastClickItem?: MLCrushComponent;
  /** Whether no pair is being linked or refused, and the tiles lie still. */
  isAtRest = false;
  private board!: Node;
  private mapLogic!: MLMapLogic;
  private graphics!: Graphics;
  private readonly taps = new OneTap();

  get tilesLeft(): MLCrushComponent[] {
    return this.crushCptList.filter(isOnBoard);
  }
  private get freeTiles(): MLCrushComponent[] {
    return freeTiles(this.crushCptList);
  }
  /** What a quick player would tap now: a chosen tile that has no partner is put down. */
  get nextTile(): MLCrushComponent | undefined {
    // The search for a partner overwrites mapLogic.path, so the points of a line must be taken
    // from the map before this is read.
    const { mapLogic, lastClickItem: chosen } = this;
    return chosen
      ? (partnerOf(mapLogic, chosen, this.freeTiles) ?? chosen)
      : nextLink(mapLogic, this.crushCptList)?.[0];
  }

  override onLoad(): void {
    super.onLoad();
    this.board = this.node.child('board')!;
    this.mapLogic = this.board.first(MLMapLogic)!;
    this.graphics = this.board.first(Graphics)!;
    // The deal is tried out on the map and the covers, so initLevel has to fill both first. The
    // masks follow once the trial has put all tiles back.
    this.initLevel();
    this.randomCrushIds();
    this.refreshMask();
    this.board.on('start', this.clickItem, this);
    this.board.on('end', this.onTouchEnd, this);
    const levelNode = this.board.child('levelNode')!;
    levelNode.y = 1600;
    tween(levelNode)
      .to(0.5, { y: 0 })
      .call(() => {
        this.isAtRest = true;
        this.guide();
      })
      .start();
  }

  private initLevel(): void {
    const tiles = this.board.all(MLCrushComponent);
    this.crushCptList = tiles;
    this.mapLogic.initMapInfo(tiles);
    for (const [i, tile] of tiles.entries()) tile.node.zIndex = i + 1;
    for (const tile of tiles) {
      tile.settle();
      // A tile one layer up lies half a cell aside both ways and hides about a quarter of the one
      // below, which is more than areamPer with its 1/7.
      tile.overCrushList = tiles.filter((other) => covers(other.node, tile.node, areamPer));
    }
  }
  private randomCrushIds(): void {
    const tiles = this.crushCptList;
    // A deal passes if the quick player clears the whole board with it. The trial leaves its own
    // kinds on the tiles, so init has to follow with the ids that were chosen.
    const ids = fairDeal(
      () => dealSets(MahjongTypeArr, this.node.get(MLLevelCom)!.typeNum, tiles.length, 2),
      (dealt) => !linksLeft(this.mapLogic, tiles, dealt),
    );
    for (const [i, tile] of tiles.entries()) tile.init(ids[i]);
  }
  private refreshMask(): void {
    for (const tile of this.crushCptList) tile.refreshMask();
  }
  private guide(): void {
    pointAt(this.board, () => this.nextTile?.node);
  }

  private clickItem(event: TouchEvent): void {
    const tile = this.freeTiles.find(({ node }) => node.holds(event.location));
    const first = this.lastClickItem;
    const isRepeated = this.taps.repeatsChoice(event, tile !== undefined && tile === first);
    if (!tile || !this.isAtRest || isRepeated) return;
    SoundMgr.playSound('xuanzhong');
    // False for a second tap on the chosen tile, which takes the mark off it.
    tile.showSelect(tile !== first);
    if (first && first !== tile) {
      this.hold();
      // Kinds are compared first, so no path is searched for tiles that don't match. No match
      // gives false and no line gives undefined; both lead to refuse.
      const points = checkIsCanLine(first, tile) && lineAToB(this.mapLogic, first, tile);
      if (points) this.drawPathLine(points, [first, tile]);
      else this.refuse(first, tile, event);
      return;
    }
    if (first) SoundMgr.playSound('fangxia');
    this.lastClickItem = first ? undefined : tile;
    this.guide();
  }

  private onTouchEnd(event: TouchEvent): void {
    const chosen = this.lastClickItem;
    if (!chosen || !this.isAtRest) return;
    // Also those that no line reaches now: a tap there tells why.
    const alike = this.freeTiles.filter((tile) => tile !== chosen && checkIsCanLine(chosen, tile));
    sayTapSends(
      event,
      alike.map(({ node }) => node),
    );
  }

  private refuse(first: MLCrushComponent, second: MLCrushComponent, event: TouchEvent): void {
    SoundMgr.playSound('fangxia');
    const pair = [first, second];
    for (const tile of pair) tile.shakeNode();
    // Two alike look right. Where no pair is left at all, that is what has to be said.
    if (checkIsCanLine(first, second) && !this.isStuck)
      sayUntilTouch(
        this.node,
        second.node.worldPlace,
        areInStep(first, second) ? '线最多拐两个弯' : '错开半张的，线只能拐一个弯',
        event,
      );
    // The board stays closed until the shake has had its 0.3 seconds.
    this.scheduleOnce(() => this.letGo(pair), 0.3);
  }

  /** A point every hundredth of a second. */
  private drawPathLine(points: Point[], pair: MLCrushComponent[]): void {
    const { graphics } = this;
    const pen = { drawn: 1 };
    // With 4 points and drawn at 2.3, slice(1, 3) takes the line to the second and third point; at
    // 4 it is complete. Each step wipes the line and draws it anew from the start.
    const draw = () => {
      graphics.clear();
      graphics.moveTo(points[0].x, points[0].y);
      for (const { x, y } of points.slice(1, Math.ceil(pen.drawn))) graphics.lineTo(x, y);
      graphics.stroke();
    };
    tween(pen, this)
      .to(0.01 * points.length, { drawn: points.length })
      .onUpdate(draw)
      .call(() => this.clearPair(pair))
      .start();
  }
  private clearPair(pair: MLCrushComponent[]): void {
    // Must come before hideNode: the record takes the tiles that are still on the board, and an
    // undo restores the pair only if it is among them.
    this.setRecord();
    this.scheduleOnce(() => {
      SoundMgr.playSound('xiaochu');
      const nodes = pair.map((tile) => tile.node);
      celebrate(this.board, nodes);
      for (const tile of pair) tile.hideNode();
    }, 0.1);
    this.scheduleOnce(() => this.graphics.clear(), 0.2);
    this.scheduleOnce(() => {
      // letGo looks for the next pair at once, so the map must have dropped this one before.
      for (const tile of pair) this.mapLogic.updateMapInfo(tile);
      this.letGo(pair);
      this.refreshMask();
      if (!this.tilesLeft.length) this.win();
    }, 0.4);
  }

  private hold(): void {
    this.isAtRest = false;
    BlockTouchUI.showUI(notYet);
  }
  private release(): void {
    // Set first, as deadEnd gives its text only at rest.
    this.isAtRest = true;
    BlockTouchUI.hide();
    this.guide();
    this.tellIfStuck();
  }
  private letGo(pair: MLCrushComponent[]): void {
    for (const tile of pair) tile.showSelect(false);
    this.lastClickItem = undefined;
    this.release();
  }

  private get isStuck(): boolean {
    return this.tilesLeft.length > 0 && !nextLink(this.mapLogic, this.tilesLeft);
  }
  protected override deadEnd(): string | undefined {
    return this.isAtRest && this.isStuck ? '没有能连的牌了，洗牌吧' : undefined;
  }
  protected override mayStillWin(): boolean {
    // While the last pair is being linked the board may yet be cleared, so a time-out then is no
    // loss so far.
    return !this.isAtRest;
  }

  private setRecord(): void {
    this.recordArr.push(new Map(this.tilesLeft.map((tile) => [tile, tile.crushId])));
  }
  setBack(): void {
    // A record holds all tiles that stand now and more, so none has to be taken away here. The
    // kinds come back too, which undoes a shuffle made since. With no record left the loop does
    // nothing.
    for (const [tile, id] of this.recordArr.pop() ?? []) {
      tile.resetInit(id);
      this.mapLogic.updateMapInfo(tile);
    }
    this.refreshMask();
  }

  mixNode(): void {
    // Should the time run out meanwhile, that waits.
    this.isAtRest = false;
    // Only tiles still on the board may go in: linksLeft ends by setting all that it was given
    // back to lying there, and would revive vanished ones.
    const tiles = this.tilesLeft;
    for (const tile of tiles) tile.hideTypeNode();
    reshuffle(this, {
      pieces: tiles.map((tile) => tile.crushId),
      leftBy: (ids) => linksLeft(this.mapLogic, tiles, ids),
      nodes: tiles.map(({ node }) => node),
      perStep: 6,
      deal: (ids) => {
        this.hold();
        this.scheduleOnce(() => {
          for (const [i, tile] of tiles.entries()) tile.resetInit(ids[i]);
          this.release();
        }, 0.3);
      },
    });
  }
}
