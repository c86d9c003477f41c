/*
 * Runs a stage from the dealing to the undoing of moves: it gives the hung tiles their kinds,
 * sends touched tiles to the bar and keeps the columns in order. `typeList` holds the kinds of the
 * hung tiles first; dealing shifts them off, and what stays is the reserve for short columns. When
 * tiles arrive or come back, the lists of what covers them are made anew before the masks are
 * refreshed.
 */
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, type Node, type Point, pictureNode, Sprite, type TouchEvent, tween } from '../../../engine';
import { OneTake } from '../../../kits/input/OneTap';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { rack, rackSlot } from '../common/mahjong/art';
import { covers, needShowMask } from '../common/mahjong/PileTile';
import { TripleStage } from '../common/mahjong/TripleStage';
import { copyOf } from '../common/mahjong/triplePlayer';
import { CrushComponent, crushItem } from './CrushComponent';
import { closeUp, makeRoom, placeBelow } from './columns';
import { randomCrushIds, tilesLeft } from './deal';
import { MahjongLevelCom } from './MahjongLevelCom';
import { aboveBar, areamPer } from './things';

export const slotOpened = 'mahjongSlotOpened';
/**
 * Six slots give 86 * 5 + 150 = 580. `slotPlace` sets them 92 apart, so 60 remain beyond each
 * outer centre, and 57 with seven slots.
 */
export const barWidth = (slots: number) => 86 * (slots - 1) + 150;

function flipOpen(tile: Node): void {
  for (const part of tile.children) tween(part).set({ scaleX: 0 }).to(0.2, { scaleX: 1 }).start();
}

/** One stage: tiles hang in columns, and the lowest of each can be taken. */
export class MahjongBoard extends TripleStage<CrushComponent> {
  private level!: Node;
  private readonly takes = new OneTake();

  private get tileNodes(): Node[] {
    return this.crushCptList.map((tile) => tile.node);
  }

  override onLoad(): void {
    this.level = this.node.child('level')!;
    this.initLevel(this.level.get(MahjongLevelCom)!);
    this.playMoveInAnim();
    this.node.child('touchBg')!.on('start', this.onTouch, this);
  }

  private initLevel(rules: MahjongLevelCom): void {
    this.crushCptList = this.level.all(CrushComponent);
    // Later tiles of the layout lie above earlier ones. All of them must have moved before the
    // dealing, which compares places and layers.
    for (const [i, node] of this.tileNodes.entries())
      assign(node, { x: node.x + rules.offX, y: node.y + rules.offY, zIndex: i + 1 });
    this.typeList = randomCrushIds(rules, this.tileNodes);
    for (const tile of this.crushCptList) this.dealTo(tile);
    this.openBar(rules.posNum);
    this.refreshBottom();
  }
  private dealTo(tile: CrushComponent): void {
    tile.settle();
    tile.init(this.typeList.shift()!);
    this.autoResetOverList(tile);
    tile.refreshMask();
  }
  /**
   * Compares where tiles hang now, so it has to run again when neighbours come or go.
   */
  private autoResetOverList(tile: CrushComponent): void {
    tile.overCrushList = this.crushCptList.filter((other) => covers(other.node, tile.node, areamPer));
  }
  private playMoveInAnim(): void {
    this.level.y = 1600;
    tween(this.level)
      .to(0.5, { y: 0 })
      .call(() => {
        this.isAtRest = true;
        this.refreshMask();
      })
      .start();
  }

  private onTouch(event: TouchEvent): void {
    // `tap` comes first, so it gets the touch even while the bar is full.
    if (this.takes.tap(event) || this.bar.isFull) return;
    const { location } = event;
    const hit = this.crushCptList
      .filter(({ node }) => node.holds(location))
      .sort((a, b) => b.node.zIndex - a.node.zIndex);
    const open = this.crushCptList.filter((one) => !needShowMask(one));
    // Of a heap's lower tiles only the edge looks out: who touches that means the tile that hides nearly all of it.
    const isOnTop = (one: CrushComponent) => hit.length > 0 && covers(one.node, hit[0].node, 0.6);
    // The topmost open tile under the finger wins. Otherwise an open tile may stand in for the
    // topmost one hit, but not for those beneath that.
    const tile = hit.find((one) => open.includes(one)) ?? open.find(isOnTop);
    if (!tile) {
      hit[0]?.wobble();
      return;
    }
    SoundMgr.playSound('yangclick');
    SoundMgr.playSound('click');
    // The tile must leave the list before `checkMoveDown`: counted in its own column, it would
    // make the spacing 0.
    this.flyToBottom(tile);
    this.checkMoveDown(tile);
    this.refreshMask();
  }

  private checkMoveDown(taken: CrushComponent): void {
    // `makeRoom` itself lowers the tiles that stay. The lowest fresh tile comes first, so each
    // next one finds those that hang over it already in the list when it is dealt.
    for (const place of makeRoom(taken.node, this.tileNodes, this.typeList.length)) {
      const fresh = crushItem(place);
      this.level.add(fresh);
      const tile = fresh.get(CrushComponent)!;
      this.crushCptList.push(tile);
      this.dealTo(tile);
      flipOpen(fresh);
    }
  }

  shuffle(): void {
    const tiles = this.crushCptList;
    const held = this.bottomCptList.map((tile) => tile.crushId);
    reshuffle(this, {
      pieces: tiles.map((tile) => tile.crushId),
      // Trying a shuffle uses up the reserve it is given, hence the copy of `typeList`.
      leftBy: (kinds) => tilesLeft(copyOf(tiles, kinds), [...this.typeList], this.limitBottomNum, held),
      nodes: this.tileNodes,
      // Only the kinds change; places, layers and what covers what stay.
      deal: (kinds) => {
        for (const [i, tile] of tiles.entries()) {
          tile.init(kinds[i]);
          flipOpen(tile.node);
        }
        this.refreshMask();
      },
    });
  }

  backOne(): void {
    // Worked out while the tile is still off the board, or it would count as part of the column.
    // Under tiles at 400 and 326 it goes to 326 - 74 = 252; with fewer than two there, it returns
    // to `startY`.
    const below = placeBelow(this.moveCptList.at(-1)!.startX, this.tileNodes);
    const tile = this.takeBack();
    assign(tile.node, { x: tile.startX, y: below ?? tile.startY });
    const column = this.tileNodes.filter((node) => node.x === tile.startX);
    closeUp(column, this.node.child('bottomBg')!.y + aboveBar);
    // What covered it when it was taken, if anything, has not come back yet.
    for (const node of column) if (node !== tile.node) this.autoResetOverList(node.get(CrushComponent)!);
    this.refreshMask();
  }

  protected slotPlace(slot: number): Point {
    // With six slots, slot 0 stands at 92 * -2.5 = -230 and slot 5 at 230.
    return { x: 92 * (slot - (this.limitBottomNum - 1) / 2), y: this.node.child('bottomBg')!.y + 7 };
  }
  /**
   * One more slot shifts all the others, as they stand around the middle: from six to seven, slot
   * 0 goes from -230 to -276. So the tiles in the bar line up anew.
   */
  protected onSlotOpened(): void {
    this.refreshBottom();
    this.lineUp();
    App.inst.dispatchEventWith(slotOpened);
  }
  private refreshBottom(): void {
    const [posList, bottomBg] = [this.node.child('posList')!, this.node.child('bottomBg')!];
    bottomBg.width = barWidth(this.limitBottomNum);
    bottomBg.get(Sprite)!.picture = rack(bottomBg.width);
    posList.destroyChildren();
    for (let i = 0; i < this.limitBottomNum; i++) posList.add(pictureNode(`pos${i + 1}`, rackSlot, this.slotPlace(i)));
  }
}
