/*
 * Keeps one node for each tile and one back for each cell, and draws them from the rows and
 * columns in the map. placeOf and cellAt convert between cells and places, with the middle of the
 * grid at zero and row 1 at the bottom. slide only displaces nodes during a push, and redraw sets
 * them on the cells the map gives, so a change of positions in the map shows after redraw. flip
 * and highlight run tweens on the same nodes.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, type Node, node, type Point, pictureNode, sprite, stopTweens, tween } from '../../../engine';
import { refuseAt } from '../../../kits/screen/refusal';
import { tileSize } from '../common/mahjong/art';
import { backPicture, dimmer, pokerPicture, tray } from './art';
import { srcPokerHeight, srcPokerWidth } from './modes';
import type { MoveInfo, Poker, PokerMap } from './PokerMap';

const size = tileSize(srcPokerWidth + 1);
const flipTime = 0.15;
const breathing = 1;

export const pokerNode = (id: number, place: Point, scale: number): Node =>
  node('poker', { ...place, scale }, [node('icon', { size, y: -1 }, [sprite(pokerPicture(id))])]);

/** Shows a `PokerMap` on the board's node: tiles, the backs on empty cells, and the shade of a selection. */
export class PokerView {
  readonly pokerWidth: number;
  readonly pokerHeight: number;
  readonly pokerRoot: Node;
  private readonly pokerMask: Node;
  private readonly nodes = new Map<Poker, Node>();
  private readonly backMap: { row: number; col: number; back: Node }[] = [];

  /**
   * Tiles get their nodes only here, so the map must be filled before; nodeOf has nothing for a
   * tile that comes later.
   */
  constructor(
    board: Node,
    private readonly map: PokerMap,
    readonly scaleValue: number,
  ) {
    this.pokerWidth = srcPokerWidth * scaleValue;
    this.pokerHeight = srcPokerHeight * scaleValue;
    this.pokerRoot = board.child('pokerRoot')!;
    const grid = [map.mapWidth * this.pokerWidth, map.mapHeight * this.pokerHeight] as const;
    // A grid of 8 by 10 cells at scale 1 is 496 by 790, which makes a tray of 524 by 818 with a
    // rim of 14 on each side.
    const background = tray(Math.round(grid[0] + 28), Math.round(grid[1] + 28));
    board.add(pictureNode('背景', background), 0);
    for (const framed of [board, board.child('touchBg')!])
      assign(framed, { width: background.width, height: background.height });
    // Its zIndex of 1 lies between the 0 and the 2 that highlight gives to resting and chosen
    // tiles.
    this.pokerMask = node('pokerMask', { size: grid, opacity: 150, zIndex: 1, active: false }, [sprite(dimmer)]);
    this.pokerRoot.add(this.pokerMask);
    for (let row = 1; row <= map.mapHeight; row++)
      for (let col = 1; col <= map.mapWidth; col++) {
        const place = this.placeOf({ row, col });
        const back = node('back', { ...place, size, scale: scaleValue, opacity: 70 }, [sprite(backPicture)]);
        board.child('backRoot')!.add(back);
        this.backMap.push({ row, col, back });
        const poker = map.at(row, col);
        if (!poker) continue;
        this.nodes.set(poker, pokerNode(poker.id, place, scaleValue));
        this.pokerRoot.add(this.nodeOf(poker));
      }
    this.backFind();
  }

  nodeOf(poker: Poker): Node {
    return this.nodes.get(poker)!;
  }
  placeOf({ row, col }: { row: number; col: number }): Point {
    const { mapWidth, mapHeight } = this.map;
    // With 8 columns 62 wide, column 1 lies at 62 × (1 - 4.5) = -217 and column 8 at 217.
    return { x: this.pokerWidth * (col - (mapWidth + 1) / 2), y: this.pokerHeight * (row - (mapHeight + 1) / 2) };
  }
  /** Row and column under a point of the world; they may lie outside the grid. */
  cellAt(world: Point): [row: number, col: number] {
    const { x, y } = this.pokerRoot.toLocal(world);
    const { mapWidth, mapHeight } = this.map;
    return [Math.ceil(y / this.pokerHeight + mapHeight / 2), Math.ceil(x / this.pokerWidth + mapWidth / 2)];
  }

  /** Draws pushed tiles so many cells from their own. */
  slide({ moveList, way }: MoveInfo, cells: number): void {
    // Measured from the tile's own cell and not from where it was last drawn, so repeated calls do
    // not add up.
    for (const poker of moveList)
      assign(this.nodeOf(poker), this.placeOf({ row: poker.row + way[1] * cells, col: poker.col + way[0] * cells }));
  }
  /** Every tile on its cell. */
  redraw(): void {
    for (const poker of this.map.all) assign(this.nodeOf(poker), this.placeOf(poker));
    this.backFind();
  }
  /** Empty cells show their backs; during a push, those that would be empty after so many steps. */
  backFind(info?: MoveInfo, steps = 0): void {
    // The real map is pushed for a moment and pushed back by the negative steps, so the two calls
    // must stay a pair.
    if (info) this.map.push(info, steps);
    for (const { row, col, back } of this.backMap) back.active = !this.map.at(row, col);
    if (info) this.map.push(info, -steps);
  }

  /** It has met nothing like it. */
  refuse(poker: Poker): void {
    refuseAt(this.pokerRoot, this.nodeOf(poker).worldPlace, '要和一样的牌面对面');
  }

  /** A removed tile turns over. */
  flip(poker: Poker, done: () => void): void {
    PlaySoundMgr.playSound('翻牌');
    const tile = this.nodeOf(poker);
    const { back } = this.backMap.find(({ row, col }) => row === poker.row && col === poker.col)!;
    // The back waits until the tile has shrunk to nothing, then unfolds; done is called at that
    // turning point, before the back is fully seen.
    tween(back).set({ scaleX: 0 }).delay(flipTime).to(flipTime, { scaleX: this.scaleValue }).start();
    tween(tile)
      .to(flipTime, { scaleX: 0 })
      .call(() => {
        tile.destroy();
        done();
      })
      .start();
  }

  /** Shades the board but for these tiles, which breathe; or lets them rest again. */
  highlight(pokers: readonly Poker[], isOn: boolean): void {
    this.pokerMask.active = isOn;
    const { scaleValue: scale } = this;
    for (const tile of pokers.map((poker) => this.nodeOf(poker))) {
      // A running tween would overwrite the scale set next, and a second highlight would pile up
      // on the first.
      stopTweens(tile, breathing);
      assign(tile, { scale, zIndex: isOn ? 2 : 0 });
      if (isOn)
        tween(tile)
          .to(0.5, { scale: 1.1 * scale })
          .to(0.5, { scale })
          .forever()
          .tag(breathing)
          .start();
    }
  }
}
