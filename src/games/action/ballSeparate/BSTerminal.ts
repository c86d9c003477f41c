/*
 * Keeps the count of one cup and shows it on a label. The level's logic sets the need with `init`,
 * tests balls against `rangePolygon` and calls `addBall` for each that enters. Rubbing off the
 * cover sends an event that all cups hear, and the one it targets takes on its kind and picture.
 */
import { tone, white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Label, type Point, PolygonCollider, Sprite, stopTweens, tween } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { type Behind, BSEventDef, type RubHandle } from './BSEventDef';
import { BSGameObject } from './BSGameObject';

/** A cup. It counts every ball that comes in, and is full with exactly as many as there are of its kind. */
export class BSTerminal extends BSGameObject {
  /** Whether a cover hides its kind and its count. */
  canRub = false;
  needBallCount = 0;
  haveBall = 0;
  rangePolygon: readonly Point[] = [];

  /**
   * The event's `type` picks the entry; type 0 uncovers the cup and shows its count.
   */
  private readonly rubHandleList = [
    ({ behindId, behindSpr }: Behind) => {
      this.mId = behindId;
      this.node.get(Sprite)!.picture = behindSpr;
      this.node.child('count')!.active = true;
    },
  ];

  /**
   * Equal, not at least: a cup at 5/4 is no longer full, so it holds up the win.
   */
  get isFillBall(): boolean {
    return this.haveBall === this.needBallCount;
  }

  override onLoad(): void {
    // The collider only brings the outline. Its points are copied before it goes, and stay in the
    // cup's own coordinates.
    const range = this.node.get(PolygonCollider)!;
    this.rangePolygon = [...range.points];
    this.node.removeComponent(range);
    this.node.child('count')!.active = !this.canRub;
    this.listenTo(App.inst, BSEventDef.ExecuteRubHandle, this.onExecuteRubHandle);
  }

  init(count: number): void {
    this.needBallCount = count;
    this.showCount();
  }
  addBall(): void {
    this.haveBall++;
    PlaySoundMgr.playSound('jinqiu');
    this.showCount();
    const count = this.node.child('count')!;
    count.active = true;
    stopTweens(count);
    tween(count).set({ scale: 1.4 }).to(0.25, { scale: 1 }, ease.backOut).start();
    // The onlooker is told true at 4/4 and false at 5/4.
    if (this.haveBall >= this.needBallCount) this.node.first(Onlooker)?.feel(this.isFillBall);
  }
  onExecuteRubHandle({ data: { target, type, data } }: Event<RubHandle>): void {
    if (target === this.node) this.rubHandleList[type](data);
  }

  private showCount(): void {
    const label = this.node.child('count')!.get(Label)!;
    label.text = `${this.haveBall}/${this.needBallCount}`;
    label.color = this.haveBall > this.needBallCount ? tone.berry.hi : white;
  }
}
