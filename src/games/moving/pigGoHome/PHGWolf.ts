/*
 * Turns the call of a stuck pig into a lost level. PGHPig sends its place and side when it has
 * done blinking; the wolf runs there, hides its own figure, asks for the scuffle over the bus and
 * reports the loss itself, since PGHPigRoot leaves that to it when there is a wolf.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { AutoListener } from '../../../core/loading/AutoListener';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure, type Node, type Point, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { PGHEventDef } from './PGHEventDef';
import type { PGHPig } from './PGHPig';

interface Stuck {
  pigPos: Point;
  posDir: number;
  pigLogic: PGHPig;
}

/** Lies in wait for a pig that doesn't get into the pen. */
export class PHGWolf extends AutoListener {
  moveSpeed = 500;
  private figure?: Figure;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PGHEventDef.PigMoveEnd, this.wolfMove);
    this.wake();
  }
  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    if (data === this.node) this.wake();
  }

  /** In two straight legs to the pig. */
  wolfMove({ data: { pigPos, posDir, pigLogic } }: Event<Stuck>): void {
    const { node } = this;
    const pig = node.parent!.toLocal(pigPos);
    // At the left and below it first runs across, elsewhere first down.
    const isAcrossFirst = posDir === 3 || posDir === 4;
    // With the wolf at (-300, 400), a pig below at (0, -500) gives the corner (0, 400): legs of
    // 300 and 900, so 0.6 and 1.8 seconds at speed 500.
    const corner = isAcrossFirst ? { x: pig.x, y: node.y } : { x: node.x, y: pig.y };
    const end = isAcrossFirst ? pig : { x: pig.x + 100, y: pig.y };
    this.figure?.play('yidong', true);
    const run = tween(node);
    if (!isAcrossFirst) run.set({ angle: -90 });
    run
      .to(this.getMoveTime(node, corner), corner)
      .set({ angle: isAcrossFirst ? -90 : 0 })
      .to(this.getMoveTime(corner, pig), end)
      .call(() => this.catch(pigLogic, pigPos, !isAcrossFirst))
      .start();
  }
  getMoveTime(from: Point, to: Point): number {
    return distance(from, to) / this.moveSpeed;
  }

  private catch(pig: PGHPig, worldPos: Point, loops: boolean): void {
    this.figure?.play('gongji', loops);
    if (this.figure) this.figure.node.active = false;
    App.inst.dispatchEventWith(PGHEventDef.CreateEffect, { worldPos, res: '打斗' });
    PlaySoundMgr.playSound('猪被抓住了');
    pig.playAnimation('shibai', true);
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }

  /** Its figure is drawn looking left, and turned round here. */
  private wake(): void {
    const figure = this.node.first(Figure);
    // Waking comes from onLoad and again when resources are in. The same figure must not pass
    // twice, or the second flip of scaleX would undo the first.
    if (!figure || figure === this.figure) return;
    this.figure = figure;
    figure.play('daiji', true);
    figure.node.scaleX *= -1;
  }
}
