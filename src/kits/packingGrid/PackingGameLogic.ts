import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { Component, ease, Figure, Label, type Node, type Point, stage, type TouchEvent, tween } from '../../engine';
import { MainUIUtils } from '../../flow/levels/MainUIUtils';
import { playInTurn } from '../actors/playInTurn';
import { type Cell, isSameCell } from '../grids/cells';
import { isDrag } from '../input/isTap';
import { notYet } from '../input/notYet';
import { OneTake, OneTap } from '../input/OneTap';
import { EffectPool } from '../screen/EffectPool';
import { beckon, sayLocked } from '../screen/refusal';
import { dealLaid, dealWinnable, type PackingLevel } from './deal';
import { PackingBox } from './PackingBox';
import type { PackingLooks, PackingSettings } from './PackingDef';
import { PackingField } from './PackingField';
import { boxSize, PackingGrid, type Piece } from './PackingGrid';
import type { PackingPiece } from './PackingPiece';
import { boxNode } from './pieces';

/** One stage of a packing game. `grid` decides everything at once; this plays the moves and keeps the time. */
export class PackingGameLogic extends Component {
  /** The running stage, for the game's own player. */
  static inst?: PackingGameLogic;

  settings!: PackingSettings;
  looks!: PackingLooks;
  level!: PackingLevel;

  grid!: PackingGrid;
  field!: PackingField;
  isGameOver = false;
  /** Swap mode. */
  isChangePos = false;
  /** The sixth slot was bought in an earlier stage, and can be had only once a level. */
  isSlotSold = false;
  /** A box has only just arrived, or none is there: losses wait. */
  isMovingIn = true;

  private box!: PackingBox;
  private followingBox?: PackingBox;
  /** The cell chosen first in swap mode; −1 for none. */
  private lastTouchIndex = -1;
  /** A double tap would choose one cell twice, which ends the swap, or tap the piece that has just come there. */
  private readonly choices = new OneTap();
  private readonly takes = new OneTake();
  /** Whom each finger came down on. */
  private readonly grabbed = new WeakMap<TouchEvent['press'], Piece>();
  private tempIndex = 0;

  get isUnlock(): boolean {
    return !this.grid.slots.locked;
  }
  /** The box takes pieces, and nobody is on the way to a slot. */
  get isReady(): boolean {
    const { grid, field } = this;
    return !this.isGameOver && !!grid.wanted && !grid.slots.pieces.some((piece) => field.viewOf(piece).isMoving);
  }
  /** The box takes pieces, and those that it gets from the slots are counted: none of them is still on the way there. */
  get isRoomKnown(): boolean {
    const { grid, field } = this;
    return !!grid.wanted && !grid.slots.ofKind(grid.wanted).some((piece) => field.viewOf(piece).isMoving);
  }
  /** What the label counts. */
  protected get remaining(): number {
    return this.grid.remaining;
  }
  protected get isAnyoneBoarding(): boolean {
    return this.box.landed < this.grid.curInBoxNum;
  }

  override onLoad(): void {
    PackingGameLogic.inst = this;
    this.field = this.node.first(PackingField)!;
    const { lines, columns } = this.field.layout;
    const { lays } = this.level;
    const random = () => stage.random();
    const deal = lays
      ? dealLaid(lays[GamingData.curGameLevel % lays.length], random)
      : dealWinnable(this.level, this.settings, random);
    this.grid = new PackingGrid(lines, columns, deal);
    this.field.show(this.grid);
    this.initTouchNode();
    this.nextBox();
    this.showCurNum();
  }
  override onDisable(): void {
    if (PackingGameLogic.inst === this) PackingGameLogic.inst = undefined;
  }

  initTouchNode(): void {
    const { mapNode } = this.field;
    mapNode.on('start', this.grab, this);
    mapNode.on('end', this.touchMap, this);
    // Many drag a piece up to its box.
    mapNode.on('cancel', this.touchMap, this);
    for (const [i, slot] of this.part('topRoot').children.entries())
      for (const type of ['end', 'cancel'] as const)
        slot.child('place')!.on(type, (event) => this.touchSlot(i, slot, event), this);
  }
  /** Who waits there can do nothing but show whom the box wants instead. */
  private touchSlot(index: number, slot: Node, event: TouchEvent): void {
    if (event.interrupted || this.isGameOver) return;
    const { slots, wanted } = this.grid;
    if (index >= slots.slots.length) sayLocked(this.node.child('board')!, slot, this.isSlotSold, event);
    const piece = slots.slots[index];
    const view = piece && this.field.viewOf(piece);
    if (!view || view.isMoving) return;
    view.shake();
    if (wanted) beckon(this.box.node.child('wishes')!);
  }
  private cellAt(finger: Point): Cell | undefined {
    return this.field.layout.cellAt(this.field.mapNode.toLocal(finger));
  }
  private grab(event: TouchEvent): void {
    const cell = this.cellAt(event.startLocation);
    const piece = cell && this.field.pieceAt(cell);
    if (piece) this.grabbed.set(event.press, piece);
  }
  /** Wherever the finger is lifted, it means what it came down on. */
  touchMap(event: TouchEvent): void {
    const cell = this.cellAt(event.startLocation);
    if (!cell || this.isGameOver || event.interrupted || this.choices.tap(event)) return;
    if (!this.isChangePos) {
      this.choices.forget();
      if (this.takes.tap(event)) return;
    }
    PlaySoundMgr.playSound(this.settings.tapSound);
    const { location, press } = event;
    const grabbed = this.grabbed.get(press);
    const piece = grabbed && this.grid.cellOf(grabbed) && grabbed;
    if (this.isChangePos) {
      // Who lets go of a piece beside the grid has chosen none.
      const to = isDrag(event) ? this.cellAt(location) : cell;
      if (to) this.select(cell, to);
      else this.choices.forget();
    } else if (piece && this.settings.refusesSliding && this.field.viewOf(piece).upTag) notYet(location);
    else if (piece && this.grid.tappable.includes(piece)) this.touchPiece(piece);
    else if (piece) this.push(piece, this.grid.before(piece));
  }

  /** A piece that can't leave pushes against those in its way, the nearest first. */
  protected push(piece: Piece, others: readonly Piece[]): void {
    const { field } = this;
    const view = field.viewOf(piece);
    view.shake();
    for (const [i, other] of others.entries()) field.viewOf(other).nudge(0, 14, 0.06 * (i + 1));
    // Slots look free while those who hold them are still on their way.
    if (others.some((other) => field.viewOf(other).isMoving)) notYet(view.node.worldPlace);
  }

  touchPiece(piece: Piece): void {
    const { grid, field, settings } = this;
    const view = field.viewOf(piece);
    const cell = grid.cellOf(piece)!;
    const path = grid.findPath(cell);
    const slot = grid.take(piece);
    if (slot < 0) {
      this.push(piece, grid.slots.pieces);
      return;
    }
    this.showWorry();
    this.onColumnShrunk(cell.y);
    field.updateMapRow();
    const temp = this.lift(view);
    const end = temp.toLocal(this.part('topRoot').children[slot].worldPlace);
    const points = path.map((passed) => temp.toLocal(field.getWorldPos(passed)));
    view.moveToEndPos([...points, { x: end.x, y: end.y + (settings.slotLift ?? 0) }], () => this.checkWaitMove());
    if (field.zoom !== 1) tween(view.node).to(0.15, { scale: 1.1 }).start();
  }

  /** Sends the waiting pieces that fit into the box. */
  checkWaitMove(): void {
    const { grid, field } = this;
    const first = grid.curInBoxNum;
    const sent = grid.load((piece) => this.mayBoard(field.viewOf(piece)));
    for (const [i, piece] of sent.entries()) this.moveToBox(field.viewOf(piece), first + i);
    this.showCurNum();
    this.checkGameFail();
  }

  checkGameFail(): void {
    if (this.isGameOver || this.isMovingIn) return;
    this.showWorry();
    if (!this.getIsGameFail()) return;
    this.isGameOver = true;
    this.host.play('shibai', true);
    for (const piece of this.grid.slots.pieces) this.field.viewOf(piece).shake();
    // None of them is what the box still wants.
    beckon(this.box.node.child('wishes')!);
    if (this.isUnlock) MainUIUtils.showGameFail(1);
    else MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI, { selectIndex: 1 }));
  }
  protected getIsGameFail(): boolean {
    return this.grid.isLost;
  }

  /** Opens the sixth slot, with which a lost stage goes on. */
  addWaitPos(): void {
    if (!this.grid.slots.unlock()) return;
    this.isGameOver = false;
    const slot = this.part('topRoot').children.at(-1)!;
    slot.child('lock')!.active = false;
    this.showFlash(slot);
    this.host.play('daiji', true);
    this.showWorry();
  }

  startChange(): void {
    this.isChangePos = true;
    this.part('black').active = true;
  }

  clickSendBox(): void {
    if (this.grid.isBoxFull) CommonTipSystem.showCommonTip('当前无法使用该功能!');
    else this.sendBox();
  }

  /** A piece has left that column. */
  protected onColumnShrunk(_column: number): void {}
  /** A box sets off for its place. */
  protected onBoxComing(): void {}
  protected onBoxArrived(): void {}
  /** Whether a piece that holds a slot may go on to the box, also from its way there. */
  protected mayBoard(_view: PackingPiece): boolean {
    return true;
  }

  protected part(name: string): Node {
    return this.node.find(`board/${name}`)!;
  }
  private get host(): Figure {
    return this.part('host').get(Figure)!;
  }

  /** Taps choose two cells one after the other. Many drag the one onto the other instead. */
  private select(from: Cell, to: Cell): void {
    const isPair = !isSameCell(from, to) && [from, to].every((cell) => this.field.pieceAt(cell));
    if (!isPair || this.lastTouchIndex !== this.field.layout.indexOf(from)) this.showSelect(from);
    if (isPair && this.isChangePos) this.showSelect(to);
  }
  private showSelect(cell: Cell): void {
    const { layout } = this.field;
    const first: Cell | undefined = layout.cells[this.lastTouchIndex];
    this.field.cellNode(first ?? cell).child('select')!.active = !first;
    this.lastTouchIndex = first ? -1 : layout.indexOf(cell);
    if (!first) return;
    this.field.changePos(first, cell);
    this.isChangePos = false;
    this.part('black').active = false;
  }

  private sendBox(): void {
    const { grid, field } = this;
    const first = grid.curInBoxNum;
    const views = grid.fill().map((piece) => field.viewOf(piece));
    if (!views.length) return;
    for (const column of grid.columns.keys()) this.onColumnShrunk(column);
    field.updateClickNode();
    for (const view of views) {
      this.showFlash(view.node);
      this.lift(view);
    }
    this.bringIn(views, first);
    this.showCurNum();
  }

  /** Seats those whom the fill tool has taken, from the place `first` on; their columns close up after them. */
  protected bringIn(views: PackingPiece[], first: number): void {
    for (const [i, view] of views.entries()) this.sitDown(view, first + i, 0, 0.3);
    this.scheduleOnce(() => this.field.updateMapRow(), 0.5);
  }

  /** Takes a look out of the grid, above all others. */
  private lift(view: PackingPiece): Node {
    const temp = this.part('tempNode');
    view.stop();
    view.node.moveTo(temp, 'place');
    view.node.zIndex = ++this.tempIndex;
    return temp;
  }

  protected get door(): Point {
    return this.part('tempNode').toLocal(this.box.node.toWorld(this.settings.traffic.door));
  }

  protected moveToBox(view: PackingPiece, place: number): void {
    const { wait = 0, settle, rest = 0 } = this.settings.traffic.board;
    const go = () => view.moveToEndPos([this.door], () => this.sitDown(view, place, settle, rest));
    view.stop();
    if (wait) tween(view.node).delay(wait).call(go).start();
    else go();
  }

  /** The box leaves once: when the last of its three has sat down, whoever sent them. */
  private sitDown(view: PackingPiece, place: number, seconds: number, rest: number): void {
    const { box, looks } = this;
    const { motion } = this.settings.traffic.board;
    view.node.moveTo(box.content, 'pose');
    if (motion && seconds) view.playAnim(motion, false);
    tween(view.node)
      .to(seconds, { ...looks.seats[place], scale: looks.seatScale }, ease.quadOut)
      .call(() => {
        view.playAnim('daiji');
        box.admit(place);
        this.showFlash(view.node);
        PlaySoundMgr.playSound('水果放入箱子音效');
      })
      .delay(rest)
      .call(() => {
        if (++box.landed === boxSize) this.boxMoveOut();
      })
      .start();
  }

  protected boxMoveOut(): void {
    const { box } = this;
    const { sound, soundAt = 0, goAt, nextAt, seconds, ease: how } = this.settings.traffic.leave;
    this.isMovingIn = true;
    box.shut();
    playInTurn(this.host, ['shengli', 'daiji']);
    this.scheduleOnce(() => PlaySoundMgr.playSound(sound), soundAt);
    tween(box.node)
      .delay(goAt)
      .call(() => box.setMoving(true))
      .to(seconds, { x: 1000 }, how)
      .call(() => box.node.destroy())
      .start();
    this.scheduleOnce(() => {
      this.grid.nextBox();
      this.nextBox();
    }, nextAt);
  }

  private nextBox(): void {
    const { grid } = this;
    if (grid.isWon) {
      this.isGameOver = true;
      this.host.play('shengli', true);
      App.inst.dispatchEventWith(EventDef.SubGameOver);
      return;
    }
    const { stop, next, arriveSound } = this.settings.traffic;
    const box = this.followingBox ?? this.makeBox(grid.curBoxIndex)!;
    this.box = box;
    this.followingBox = this.makeBox(grid.curBoxIndex + 1);
    this.onBoxComing();
    if (this.followingBox) this.drive(this.followingBox, next);
    this.drive(box, stop, () => {
      if (arriveSound) PlaySoundMgr.playSound(arriveSound);
      box.open();
      grid.isBoxInPlace = true;
      this.onBoxArrived();
      this.checkWaitMove();
      this.scheduleOnce(() => {
        this.isMovingIn = false;
        this.checkGameFail();
      }, 0.1);
    });
  }

  private makeBox(index: number): PackingBox | undefined {
    const kind = this.grid.boxes[index];
    if (!kind) return undefined;
    const made = boxNode(this.looks, kind, this.settings.traffic.start);
    this.part('lane').add(made);
    return made.get(PackingBox);
  }

  private drive(box: PackingBox, { x, y }: Point, done?: () => void): void {
    box.setMoving(true);
    tween(box.node)
      .to(1, { x, y }, this.settings.traffic.comeEase)
      .call(() => {
        box.setMoving(false);
        done?.();
      })
      .start();
  }

  protected showCurNum(): void {
    this.part('showLabel').first(Label)!.text = `${this.settings.remainingText}${this.remaining}`;
  }

  /** The last free slot glows; when none is left, all do. Pieces that fit into the box only pass through theirs. */
  private showWorry(): void {
    const { slots, freeCount } = this.grid.slots;
    // The next box may take some of a full row: until it stands, the last slot goes on glowing.
    if (!freeCount && !this.grid.wanted) return;
    const passing = this.grid.slots.ofKind(this.grid.wanted);
    const isLast = freeCount + passing.length === 1;
    const isLost = this.getIsGameFail();
    for (const [i, slot] of this.part('topRoot').children.entries()) {
      const alarm = slot.child('alarm')!;
      const wasActive = alarm.active;
      alarm.active = i < slots.length && (isLost || (isLast && (!slots[i] || passing.includes(slots[i]))));
      if (alarm.active && !wasActive) beckon(alarm);
    }
  }

  private showFlash(at: Node): void {
    this.part('effects').get(EffectPool)!.play(at.worldPlace).scale = 0.6;
  }
}
