/*
 * Paints a strip of five goals and slides a second strip in when a new set replaces the old. Shown
 * at once or sliding, goals go through the same painting of slots, arrows and bar, measured
 * against the stored highest value. While the slide runs, a refresh only stores that value, so the
 * caller has to refresh again once it has ended: stopping puts the first strip back with the old
 * goals still on it.
 */
import { assign, Component, ease, type Node, ProgressBar, Sprite, stopTweens, tween } from '../../../../engine';
import type { MergeTwin } from './twin';

/** The five goals of the round: those reached are ticked, the next one breathes. */
export class TargetStrip extends Component {
  twin!: MergeTwin;
  /** The strip moves on to the next goals; until it has, it shows nothing else. */
  isPlayProgressAnim = false;
  private curMaxNum = 0;
  private list: readonly number[] = [];

  private get shown(): Node {
    return this.node.find('mask/moveNode')!;
  }
  private get incoming(): Node {
    return this.node.find('mask/moveNode2')!;
  }

  refresh(list: readonly number[], curMaxNum: number): void {
    this.curMaxNum = curMaxNum;
    if (this.isPlayProgressAnim) return;
    this.list = list;
    this.refreshTargetList(this.shown, list);
    this.showEnd(list);
  }

  refreshTargetList(strip: Node, list: readonly number[]): void {
    let next: number | undefined;
    for (const [i, value] of list.entries()) {
      const slot = strip.child(`p${i + 1}`)!;
      const isReached = value <= this.curMaxNum;
      const isNext = !isReached && next === undefined;
      if (isNext) next = i;
      this.showSlot(slot, value, isReached, isNext);
      showArrow(strip, i + 1, isReached || isNext);
    }
    showArrow(strip, 6, list[4] <= this.curMaxNum);
    const bar = strip.child('progress')?.get(ProgressBar);
    // Five goals stand four equal steps apart: with 5, 6, 7, 9, 10 and a highest value of 7,
    // `next` is 3 and the bar stands at 0.75. Once all are reached there is no next goal and the
    // bar keeps its value.
    if (bar && next !== undefined) bar.progress = 0.25 * next;
  }

  /** The old goals, all reached, make room for the new ones. */
  playProgressAnim(list: readonly number[], curMaxNum: number, onEnd: () => void): void {
    const { shown, incoming } = this;
    const way = this.node.child('mask')!.width;
    this.curMaxNum = curMaxNum;
    this.isPlayProgressAnim = true;
    // `this.list` still holds the former goals here, while the highest value is already the new
    // one, so the old strip gets its last ticks before it leaves.
    this.refreshTargetList(shown, this.list);
    this.refreshTargetList(incoming, list);
    this.showEnd(list);
    for (const strip of [shown, incoming]) stopTweens(strip);
    assign(incoming, { active: true, x: way });
    shown.x = 0;
    tween(incoming).to(0.5, { x: 0 }, ease.smooth).start();
    tween(shown)
      .to(0.5, { x: -way }, ease.smooth)
      .call(() => {
        this.stop();
        onEnd();
      })
      .start();
  }

  stop(): void {
    for (const strip of [this.shown, this.incoming]) stopTweens(strip);
    this.shown.x = 0;
    this.incoming.active = false;
    this.isPlayProgressAnim = false;
  }

  /** The very first goals, from 1 on, only lead to those of the first round: nothing is given for them. */
  private showEnd([first]: readonly number[]): void {
    for (const [name, isShown] of [
      ['gift', first > 1],
      ['guang', first > 1],
      ['more', first === 1],
    ] as const) {
      const part = this.node.child(name);
      if (part) part.active = isShown;
    }
  }
  private showSlot(slot: Node, value: number, isReached: boolean, isNext: boolean): void {
    const [select, gray, finish, face] = ['select', 'gray', 'finish', 'poker'].map((name) => slot.child(name)!);
    // Has to be read before `select.active` changes below. Only a goal that was already waiting on
    // screen pops its tick in, and one that goes on waiting keeps its pulse instead of starting
    // over with every refresh.
    const wasWaiting = select.active && slot.activeInTree;
    face.get(Sprite)!.picture = this.twin.goal(value, 'plain');
    gray.get(Sprite)!.picture = this.twin.goal(value, 'off');
    gray.active = !isReached && !isNext;
    select.active = isNext;
    if (isReached && !finish.active && wasWaiting) {
      finish.scale = 0;
      tween(finish).to(0.26, { scale: 1 }, ease.backOut).start();
    }
    finish.active = isReached;
    if (isNext && wasWaiting) return;
    stopTweens(slot);
    slot.scale = 1;
    if (isNext) tween(slot).to(0.5, { scale: 1.12 }, ease.smooth).to(0.5, { scale: 1 }, ease.smooth).forever().start();
  }
}

function showArrow(strip: Node, number: number, isOpen: boolean): void {
  const arrow = strip.child(`箭头${number}`);
  if (!arrow) return;
  arrow.child('open')!.active = isOpen;
  arrow.child('close')!.active = !isOpen;
}
