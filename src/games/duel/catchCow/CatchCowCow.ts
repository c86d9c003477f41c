/*
 * Moves an animal across the field and, if it is caught, hangs it in a loop until it is destroyed.
 * The run is a tween with a gallop sound repeated beside it; a catch ends both, plays the rearing
 * clip and then swaps the first display for the second. From then on update() makes the node
 * follow the loop.
 */
import { Component, Figure, type FigureData, type Node, type Point, type Tween, tween } from '../../../engine';
import { worldPolygon } from '../../../kits/shapes/outline';
import { CatchCowSoundMgr } from './CatchCowSoundMgr';

/** An animal: it runs across the field, or ends in the loop. */
export class CatchCowCow extends Component {
  shape: readonly Point[] = [];
  private run?: Tween;
  /**
   * Set once the animal has reared; until then update() does nothing.
   */
  private hangsOn?: Node;
  /**
   * Kept in a field because unschedule needs the very function that was scheduled.
   */
  private readonly gallop = () => CatchCowSoundMgr.playCowRunSound();

  get worldPolygon(): Point[] {
    return worldPolygon(this.node, this.shape);
  }
  get look(): FigureData {
    return this.displays[0].get(Figure)!.data!;
  }
  /**
   * The order of the children is fixed: first the running figure, then the caught one.
   */
  private get displays(): readonly Node[] {
    return this.node.child('Spine')!.children;
  }

  override onLoad(): void {
    this.displays[0].get(Figure)!.play('run', true);
  }
  override update(): void {
    if (!this.hangsOn) return;
    const [loop, neck, own] = [this.hangsOn, this.node.child('CatchPoint')!, this.node].map(
      ({ worldPlace }) => worldPlace,
    );
    // Shifts the whole node by the distance from neck to loop. With the node at 100, its neck at
    // 120 and the loop at 300, it goes to 280, which brings the neck to 300.
    this.node.worldPlace = { x: own.x + loop.x - neck.x, y: own.y + loop.y - neck.y };
  }

  moveEndPos(end: Point, seconds: number): void {
    this.schedule(this.gallop, 1);
    this.run = tween(this.node)
      .to(seconds, end)
      .call(() => {
        // The sound is stopped before the node goes, as an animal that gets away has no later step
        // to do it.
        CatchCowSoundMgr.stopCowRunSound();
        this.node.destroy();
      })
      .start();
  }

  /** It rears, then hangs in the loop for that many seconds. */
  playBeCatch(loop: Node, delayHide: number, onDone: () => void): void {
    const [running, caught] = this.displays;
    // Without this the run would carry on during the rearing, and its end would destroy the animal
    // in the loop.
    this.run?.stop();
    this.unschedule(this.gallop);
    CatchCowSoundMgr.stopCowRunSound();
    running.get(Figure)!.play('taoniu').onEnd = () => {
      // The caller hears of the catch only when the rearing clip is over, just before the displays
      // are swapped.
      onDone();
      running.active = false;
      caught.active = true;
      caught.get(Figure)!.play('animation', true);
      this.hangsOn = loop;
      this.scheduleOnce(() => this.node.destroy(), delayHide);
    };
  }

  /**
   * The run may not have begun, hence the optional call. Both figures are frozen, so it does not
   * matter which one is showing.
   */
  onPauseGame(): void {
    this.run?.pause();
    for (const display of this.displays) display.get(Figure)!.timeScale = 0;
  }
  onResumeGame(): void {
    this.run?.resume();
    for (const display of this.displays) display.get(Figure)!.timeScale = 1;
  }
}
