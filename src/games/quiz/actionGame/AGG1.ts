/*
 * Judges what is dropped on either end of a seesaw. The answer of take has the form that
 * AGOffer.dropped expects: true keeps the gift, false sends it back. Only the balloons on the
 * heavy one win.
 */
import { ease, type Node, tween } from '../../../engine';
import { report } from '../common/scenes/ReportedLogic';
import { ActionGameGameLogic } from './ActionGameGameLogic';
import type { AGOffer } from './AGOffer';
import { overlap } from './shapeOf';

/** The seesaw: no load makes the light one heavy enough, but balloons make the heavy one light. */
export class AGG1 extends ActionGameGameLogic {
  beam!: Node;
  light!: Node;
  heavy!: Node;
  balloons!: Node;
  say?: (line: string) => void;
  private readonly tilt = 11;

  override onLoad(): void {
    super.onLoad();
    this.beam.angle = -this.tilt;
  }

  take({ node: gift }: AGOffer): boolean {
    const lifts = gift === this.balloons;
    if (overlap(gift, this.heavy)) {
      if (lifts) return this.lift();
      this.say?.('它已经够重啦！');
    } else if (overlap(gift, this.light)) {
      this.say?.(lifts ? '我已经够轻啦！' : '不行，还是它重……');
      const angle = -this.tilt;
      // The beam gives way from -11 to -7 degrees and springs back, so the added load is felt but
      // changes nothing.
      if (!lifts)
        tween(this.beam)
          .to(0.15, { angle: angle + 4 })
          .to(0.3, { angle }, ease.backOut)
          .start();
    }
    return false;
  }

  private lift(): true {
    // This comes before the balloons are placed, since they take their position from the
    // coordinates the heavy one has after the move.
    this.heavy.moveTo(this.node, 'pose');
    this.balloons.x = this.heavy.x + 10;
    this.balloons.y = this.heavy.y + 400;
    for (const rising of [this.heavy, this.balloons]) tween(rising).by(1.4, { y: 330 }, ease.quadInOut).start();
    tween(this.beam).delay(0.3).to(0.7, { angle: this.tilt }, ease.backOut).start();
    report(true);
    return true;
  }
}
