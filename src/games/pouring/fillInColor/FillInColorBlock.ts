import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { type Color, tween } from '../../../engine';
import { FillInColorEvent } from './FillInColorEvent';
import { Touchable } from './Touchable';

/** A region of the figure. */
export class FillInColorBlock extends Touchable {
  /** Only this list counts when this region is coloured. */
  nearBlocks: FillInColorBlock[] = [];
  canClickChangeColor = false;
  doubleClickColor: Color = '#000000';
  ischangedColor = false;

  get color(): Color {
    return this.node.color;
  }
  set color(value: Color) {
    this.node.opacity = 255;
    this.ischangedColor = true;
    this.node.color = value;
    // A clash goes first, so that it loses on the last region too.
    this.checkNearColors();
    App.inst.dispatchEventWith(FillInColorEvent.colorChanged);
  }

  isNear(block: FillInColorBlock): boolean {
    return this.nearBlocks.includes(block);
  }

  checkNearColors(): void {
    const rival = this.nearBlocks.find((block) => block.ischangedColor && block.color === this.color);
    if (!rival) return;
    for (const { node } of [this, rival])
      tween(node).to(0.18, { opacity: 70 }).to(0.18, { opacity: 255 }).repeat(4).start();
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
}
