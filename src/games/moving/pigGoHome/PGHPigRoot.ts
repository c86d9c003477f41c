import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { distance, rectHolds } from '../../../engine/geometry';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { TouchBase } from '../../../kits/input/TouchBase';
import { fits, occupy, type Terminal, terminalOf } from './entering';
import type { PGHBoxRoot } from './PGHBoxRoot';
import { PGHEventDef } from './PGHEventDef';
import { PGHPig } from './PGHPig';

/** Hears the taps and sends the pigs in, one after the other. */
export class PGHPigRoot extends TouchBase {
  boxRoot!: PGHBoxRoot;
  /** After each entry it looks for pigs that can't come in any more. */
  isAutoCheckGameLose = false;
  /** The wolf catches who is stuck. */
  isHasWolf = false;
  hitEffectName = '叶子';
  pigs: PGHPig[] = [];
  private isOpen = true;
  /** Whom the last tap that counted was meant for. */
  private tapped?: PGHPig;
  /** Stuck pigs that are still blinking. */
  private stuck = 0;

  override onLoad(): void {
    super.onLoad();
    this.pigs = this.node.all(PGHPig);
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (event.interrupted) return;
    const tapped = this.pigUnder(event);
    if (!tapped) return;
    if (!this.isOpen) {
      // Neither for a second tap for good measure nor once somebody is stuck, which loses the level.
      if (tapped !== this.tapped && !this.stuck) notYet(event.location);
      return;
    }
    this.isOpen = false;
    this.tapped = tapped;
    PlaySoundMgr.playSound('猪');
    const pig = this.frontOf(tapped);
    const terminal = this.searchPigTerminalPos(pig);
    if (this.checkPigMoveHaveEnoughEmptyBox(pig, terminal)) {
      this.pigMove(terminal.isCol, terminal.isRow, terminal.index!, pig);
      return;
    }
    this.stuck = 1;
    const onBlinked = this.isHasWolf ? undefined : this.dispatchGameLose;
    if (terminal.index === null) pig.playErrorAnimation(onBlinked);
    else pig.playNoEmptyBoxAnimation(this.node.toLocal(this.getMoveWorldPos(terminal.index)), onBlinked);
  }

  /** A cart may also be swiped, roughly the way that it points. Whoever pulls it back doesn't want it to go. */
  private pigUnder(event: TouchEvent): PGHPig | undefined {
    const { startLocation: from, location: to } = event;
    const pigAt = (place: Point) => this.pigs.find((pig) => !pig.moveEnd && rectHolds(pig.worldBoundingBox, place));
    const pig = pigAt(from);
    // A tap may have begun just beside it.
    if (!isDrag(event)) return pig ?? pigAt(to);
    if (!pig) return undefined;
    // The pen counts its rows downwards.
    const { x, y } = pig.moveDir;
    const along = (x * (to.x - from.x) - y * (to.y - from.y)) / distance(from, to);
    // A tap may slide across its cart.
    return along > (pigAt(to) === pig ? -0.5 : 0.5) ? pig : undefined;
  }

  searchPigTerminalPos(pig: PGHPig): Terminal {
    const terminal = terminalOf(pig);
    if (terminal.index === null) {
      const { row, col } = this.boxRoot;
      console.warn('找不到对应的位置！ ===>', pig.initGridPos, pig.moveDir, col, row);
    }
    return terminal;
  }
  checkPigMoveHaveEnoughEmptyBox(pig: PGHPig, terminal: Terminal): boolean {
    return fits(pig, terminal);
  }

  pigMove(isCol: boolean, isRow: boolean, index: number, pig: PGHPig): void {
    occupy(pig, { index, isCol, isRow });
    const place = this.getMoveWorldPos(index);
    pig.move(this.node.toLocal(place), () => this.pigMoveEnd(place));
  }
  getMoveWorldPos(index: number): Point {
    return this.boxRoot.node.children[index].worldPlace;
  }

  pigMoveEnd(worldPos: Point): void {
    this.isOpen = true;
    App.inst.dispatchEventWith(PGHEventDef.CreateEffect, { worldPos, res: this.hitEffectName });
    if (this.checkGameWin()) App.inst.dispatchEventWith(EventDef.GameOver, true);
    else if (this.isAutoCheckGameLose) this.checkGameLose();
  }
  checkGameWin(): boolean {
    return this.pigs.every((pig) => pig.moveEnd);
  }
  checkGameLose(): void {
    const stuck = this.pigs.filter((pig) => !pig.moveEnd && pig.onBoxEdge && !fits(pig, terminalOf(pig)));
    if (!stuck.length) return;
    this.isOpen = false;
    this.stuck = stuck.length;
    for (const pig of stuck) pig.playErrorAnimation(this.dispatchGameLose);
  }
  /** When the last stuck pig has blinked, the level is lost. */
  readonly dispatchGameLose = () => {
    if (--this.stuck === 0) App.inst.dispatchEventWith(EventDef.GameOver, false);
  };

  /** Whoever of its queue stands at the gate. */
  private frontOf(tapped: PGHPig): PGHPig {
    const { initGridPos: at, moveDir: dir } = tapped;
    const isSame = (a: Point, b: Point) => a.x === b.x && a.y === b.y;
    return this.pigs.find((pig) => pig.onBoxEdge && isSame(pig.initGridPos, at) && isSame(pig.moveDir, dir)) ?? tapped;
  }
}
