import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Node, stopTweens, type TouchEvent, tween } from '../../../engine';
import { isTap } from '../../../kits/input/isTap';
import { nudge } from '../../../kits/screen/nudge';
import { report } from '../common/scenes/ReportedLogic';
import { ActionGameGameLogic } from './ActionGameGameLogic';

/** Degrees that the tree must swing for a shake to count, and the shakes that loosen its fruit. */
const lean = 3;
const shakesNeeded = 4;
/** A sweep over its crown may begin so many units beside it; lower down its hungry friend stands there. */
const margin = 60;
const crownFrom = 440;

/** Fruit that nothing reaches comes down when its tree is shaken. */
export class AGG3 extends ActionGameGameLogic {
  tree!: Node;
  fruit: readonly Node[] = [];
  floor = 0;
  private angle = 0;
  /** Its angle where the finger last turned back. */
  private turn = 0;
  private side = 0;
  private shakes = 0;

  override onLoad(): void {
    super.onLoad();
    this.tree.hitTest = (place) => {
      const reach = this.tree.toLocal(place).y > crownFrom ? margin : 0;
      return [-reach, reach].some((off) => this.tree.holds({ x: place.x + off, y: place.y }));
    };
    this.tree.on('move', this.bend, this);
    for (const type of ['end', 'cancel'] as const) this.tree.on(type, this.letGo, this);
  }

  private bend({ delta }: TouchEvent): void {
    stopTweens(this.tree);
    // It follows the finger back from wherever that turns, also from far beside the place where it came down.
    this.angle = Math.max(-7, Math.min(7, this.angle - delta.x / 9));
    this.tree.angle = this.angle;
    const side = Math.sign(this.angle - this.turn);
    const isSwing = side !== this.side && Math.abs(this.angle - this.turn) >= lean;
    if (isSwing || side === this.side) this.turn = this.angle;
    if (!isSwing) return;
    this.side = side;
    PlaySoundMgr.playSound('xipai');
    for (const one of this.fruit)
      tween(one)
        .to(0.1, { angle: 30 * this.side })
        .to(0.3, { angle: 0 })
        .start();
    if (++this.shakes === shakesNeeded) this.drop();
  }
  private letGo(event?: TouchEvent): void {
    this.angle = this.turn = this.side = 0;
    tween(this.tree).to(0.4, { angle: 0 }, ease.backOut).start();
    if (!event || !isTap(event)) return;
    // A tap on the tree or one of its apples shows that they hang loose.
    const apple = this.fruit.find((one) => one.holds(event.startLocation));
    PlaySoundMgr.playSound('xipai');
    nudge(apple ?? this.tree, { angle: apple ? 22 : 2.5 });
  }
  private drop(): void {
    for (const [i, one] of this.fruit.entries()) {
      one.moveTo(this.node, 'place');
      const y = this.floor - 24 * (i % 3);
      tween(one)
        .delay(0.08 * i)
        .to(0.45, { y }, ease.quadIn)
        .to(0.14, { y: y + 50 }, ease.quadOut)
        .to(0.14, { y }, ease.quadIn)
        .start();
    }
    this.letGo();
    report(true);
  }
}
