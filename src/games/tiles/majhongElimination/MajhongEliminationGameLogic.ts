/*
 * Runs one stage from the deal to the last triple. On load it works out which tiles cover which,
 * deals kinds that a trial play can clear, and lets the tiles fall. A tap then sends a free tile
 * to the bar, from which undo, moving out and shuffle take or rearrange tiles. Tiles sit in three
 * lists, on the board, in the bar and set aside. Changes of the bar are announced through App, so
 * that the tool keys can follow.
 */
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { assign, ease, Label, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { polygonsMeet } from '../../../engine/geometry';
import { notYet } from '../../../kits/input/notYet';
import { OneTake } from '../../../kits/input/OneTap';
import { fairDeal } from '../../../kits/slots/deal';
import { reshuffle } from '../../../kits/slots/reshuffle';
import { dealSets, draws } from '../common/mahjong/dealing';
import { MahjongTypeArr } from '../common/mahjong/MahjongLineUtil';
import { CrushState, needShowMask } from '../common/mahjong/PileTile';
import { TripleStage } from '../common/mahjong/TripleStage';
import { copyOf, triplesLeft } from '../common/mahjong/triplePlayer';
import { MEMajhongItemLogic } from './MEMajhongItemLogic';
import { type BarNews, updateVideoBtn } from './things';

/** One stage: tiles fall into a heap, and what nothing covers can be taken. */
export class MajhongEliminationGameLogic extends TripleStage<MEMajhongItemLogic> {
  majhongTypeNum = 4;
  dropTime = 0.4;
  /** Between the starts of two falls. */
  dropDeltaTime = 0.05;
  /** How many have not vanished yet. */
  totalMajhongNum = 0;
  private levelNode!: Node;
  private tempNode!: Node;
  private slots!: Node;
  private readonly takes = new OneTake();

  override onLoad(): void {
    this.levelNode = this.node.child('levelNode')!;
    this.tempNode = this.node.child('tempNode')!;
    this.slots = this.node.child('posConatianer')!;
    // The order of this list counts later: it becomes the zIndex, and the ids of a deal or shuffle
    // are matched to it by position.
    this.crushCptList = this.levelNode.all(MEMajhongItemLogic);
    this.totalMajhongNum = this.crushCptList.length;
    this.openBar(7);
    // Has to come before dropLayers, which lifts the tiles by 1000: the outlines are measured
    // where the tiles will rest.
    this.findCovers();
    this.deal();
    this.showCount();
    this.node.on('start', this.clickItem, this);
    this.dropLayers();
  }

  private findCovers(): void {
    const tiles = this.crushCptList;
    const outlines = tiles.map((tile) => tile.outline.world());
    for (const [i, tile] of tiles.entries()) {
      tile.node.zIndex = i;
      tile.settle();
      // Only a strictly higher layer covers, so tiles of one layer never block each other even if
      // their outlines touch.
      tile.overCrushList = tiles.filter(
        (other, j) => other.layerIndex > tile.layerIndex && polygonsMeet(outlines[i], outlines[j]),
      );
    }
  }
  private deal(): void {
    const tiles = this.crushCptList;
    const isCleared = (ids: string[]) => {
      // The trial is played with the real tiles, so each try writes its ids into them, without
      // pictures yet.
      for (const [i, tile] of tiles.entries()) tile.crushId = ids[i];
      const cleared = !triplesLeft([...tiles], this.limitBottomNum);
      // Sets every tile back to the board, so that neither the next try nor the game starts from
      // the end of a trial.
      for (const tile of tiles) tile.curState = CrushState.InList;
      return cleared;
    };
    const ids = fairDeal(() => dealSets(MahjongTypeArr, this.majhongTypeNum, tiles.length, 3), isCleared);
    // Pictures are set once, after a deal has been settled on.
    for (const [i, tile] of tiles.entries()) tile.init(ids[i]);
  }

  /** Layer by layer, each from its last tile to its first. */
  private dropLayers(): void {
    BlockTouchUI.showUI(notYet);
    // The sort is stable, so the reversed order survives within each layer.
    const order = this.crushCptList.toReversed().sort((a, b) => a.layerIndex - b.layerIndex);
    for (const [i, tile] of order.entries()) {
      assign(tile.node, { y: tile.startY + 1000, opacity: 0 });
      tween(tile.node)
        .delay(i * this.dropDeltaTime)
        .set({ opacity: 255 })
        .to(this.dropTime, { y: tile.startY }, ease.inOut(1.5))
        .call(() => tile.refreshMask())
        .start();
    }
    // One step after the last tile starts: 20 tiles at 0.05 start from 0 to 0.95, this gives 1,
    // and the rest comes at 1.4, after the last landing at 1.35.
    const lastStart = order.length * this.dropDeltaTime;
    // Touches are free again while the last tiles still fall; isAtRest, which the tools wait for,
    // follows later.
    this.scheduleOnce(() => BlockTouchUI.hide(), lastStart);
    this.scheduleOnce(() => this.comeToRest(), lastStart + this.dropTime);
  }
  private comeToRest(): void {
    this.isAtRest = true;
    this.refreshMask();
  }

  private clickItem(event: TouchEvent): void {
    if (this.takes.tap(event)) return;
    const { location } = event;
    SoundMgr.playSound('click');
    if (this.bar.isFull) return;
    const isHit = (tile: MEMajhongItemLogic) => tile.outline.holds(location);
    let kept: MEMajhongItemLogic | undefined;
    // Among free tiles under the finger a later one takes over only if both its layer and its
    // zIndex are higher. With layers 0 and 1 at zIndex 3 and 8 the second is kept.
    for (const tile of this.crushCptList.filter((one) => !needShowMask(one) && isHit(one)))
      if (!kept || (tile.layerIndex > kept.layerIndex && tile.node.zIndex > kept.node.zIndex)) kept = tile;
    // Tiles set aside are tried only when no free board tile was hit, the last one first.
    const tile = kept ?? this.waitMajhongCptList.findLast(isHit);
    if (!tile) {
      this.crushCptList.findLast(isHit)?.wobble();
      return;
    }
    // Changes nothing for a tile from the board; one that was set aside must leave this list, or
    // it would count as waiting and in the bar at once.
    this.waitMajhongCptList = this.waitMajhongCptList.filter((other) => other !== tile);
    tile.node.moveTo(this.tempNode, 'local');
    tile.showShuState();
    this.flyToBottom(tile);
    this.refreshMask();
    this.tellBar();
  }

  /**
   * Needs a tile in the bar, which the root ensures by refusing while its undo mark is off. The
   * tile goes to its place on the board even if it was set aside in between.
   */
  backOne(): void {
    const tile = this.takeBack();
    tile.node.moveTo(this.levelNode, 'local');
    tile.goHome();
    this.refreshMask();
    this.tellBar();
  }

  onClickMoveOut(): void {
    // Takes the three oldest entries of the bar, or fewer if it holds fewer.
    const moved = this.bottomCptList.slice(0, 3);
    this.leaveBar(moved);
    const waiting = this.waitMajhongCptList;
    waiting.push(...moved);
    // Three tiles stand at x -120, 0 and 120, two at -120 and 0, and a single one in the middle,
    // lower down. The root allows this only while nothing is set aside, so three places are
    // enough.
    for (const [i, { node }] of waiting.entries())
      assign(node, waiting.length === 1 ? { x: 0, y: -350 } : { x: 120 * i - 120, y: -250 }, { scale: 1 });
    this.tellBar();
  }

  onClickMix(): void {
    const kindsOf = (tiles: readonly MEMajhongItemLogic[]) => tiles.map((tile) => tile.crushId);
    const tiles = this.crushCptList;
    const aside = this.waitMajhongCptList;
    const held = kindsOf(this.bottomCptList);
    // Only the kinds on the board are mixed. The bar and the tiles set aside keep theirs, but
    // count when a mix is judged.
    reshuffle(this, {
      pieces: kindsOf(tiles),
      // Plays each mix on copies, unlike the first deal, because the board is in use while mixes
      // are tried.
      leftBy: (ids) => {
        // What was moved out lies free.
        const free = aside.flatMap((tile) => copyOf([tile], [tile.crushId]));
        return triplesLeft([...copyOf(tiles, ids), ...free], this.limitBottomNum, held);
      },
      nodes: tiles.map(({ node }) => node),
      deal: (ids) => this.whirl(ids),
    });
  }
  /** The tiles whirl round once, and come back with other faces. */
  private whirl(ids: readonly string[]): void {
    BlockTouchUI.showUI(notYet);
    // Holds the tools back until comeToRest, so that no undo puts a tile into the list while ids
    // are matched to it by position.
    this.isAtRest = false;
    let [radius, angle] = [80, 0];
    for (const tile of this.crushCptList) {
      // Tiles are spread over rings. If each draw gave 10, the angles would be 40, 80 and so on up
      // to 400 for the tenth tile, and the eleventh would start a ring of radius 90 at 40.
      if (angle > 360) [radius, angle] = [radius + 10, 0];
      angle += 30 + draws.getRandomNum(0, 30);
      const turn = (angle * Math.PI) / 180;
      const out = (far: number) => ({ x: far * Math.cos(turn), y: far * Math.sin(turn) });
      tile.showShuState();
      tween(tile.node)
        .to(0.1, { ...out(radius), angle })
        .to(0.8, out(radius + 100))
        .start();
    }
    // Turns everything still on the board; tiles in the bar or set aside hang in tempNode and stay
    // still. It ends at 1.1 seconds, after the tiles' own 0.9, so no tween works against goHome.
    tween(this.levelNode)
      .delay(0.1)
      .to(1, { angle: 360 }, ease.smooth)
      .set({ angle: 0 })
      .call(() => {
        for (const [i, tile] of this.crushCptList.entries()) {
          tile.init(ids[i]);
          tile.goHome();
        }
        // Brings back the shades, which the change of pictures has switched off.
        this.comeToRest();
        BlockTouchUI.hide();
      })
      .start();
  }

  /**
   * Reads the place from the container's children, so their order is the order of the slots. The
   * eighth child is the lock, whose place serves even when it is hidden.
   */
  protected slotPlace(slot: number): Point {
    const { x, y } = this.slots.children[slot];
    return { x, y };
  }
  protected onSlotOpened(): void {
    // The news makes the root look at isAddPos again and switch off the mark of that key.
    this.slots.child('lock')!.active = false;
    this.tellBar();
  }
  protected override onCleared(): void {
    // Tiles in the bar or set aside still count: of 48 tiles, 45 are left once the first triple
    // vanishes.
    this.totalMajhongNum -= 3;
    this.showCount();
  }

  private showCount(): void {
    this.node.child('subLabel')!.get(Label)!.text = `剩余麻将数量:${this.totalMajhongNum}`;
  }
  private tellBar(): void {
    const news: BarNews = { bottomLength: this.bottomCptList.length, outLength: this.waitMajhongCptList.length };
    App.inst.dispatchEventWith(updateVideoBtn, news);
  }
}
