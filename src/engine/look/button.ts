import { Component } from '../component';
import { markKey } from '../keys';
import { callBack } from '../runtime';
import { stage } from '../stage';
import type { TouchEvent } from '../touchEvent';
import { tween } from '../tween';

/** A node that is clicked by releasing a touch over it. */
export class Button extends Component {
  /** The method to call, of the nearest component above that has it. */
  method = '';
  /** Handed to the method after the event. */
  text = '';
  /** Called as well; for buttons that code makes. */
  onClick?: (event: TouchEvent) => void;
  /** Sinks a little while pressed. */
  presses = true;
  private restScale = 1;

  override onLoad(): void {
    this.restScale = this.node.scale;
    // A cover over the whole screen is no key.
    markKey(this.node, () => this.on && (this.presses || this.node.width < stage.width));
    this.node.on('start', this.press, this);
    this.node.on('cancel', this.release, this);
    this.node.on('end', this.click, this);
    // A misspelt one is told at once: hardly anybody tries every key.
    if (this.method) this.findMethod();
  }

  private findMethod(): ((event: TouchEvent) => void) | undefined {
    for (let node = this.node.parent; node; node = node.parent)
      for (const component of node.components) {
        const method = (component as unknown as Record<string, unknown>)[this.method];
        if (typeof method === 'function')
          return (event) => callBack(component, () => method.call(component, event, this.text), undefined);
      }
    console.error(`Nothing above "${this.node.name}" has the method "${this.method}".`);
    return undefined;
  }

  private press(): void {
    if (!this.on) return;
    if (this.presses)
      tween(this.node)
        .to(0.06, { scale: this.restScale * 0.94 })
        .start();
  }

  private release(): void {
    if (this.presses) tween(this.node).to(0.16, { scale: this.restScale }).start();
  }

  private click(event: TouchEvent): void {
    this.release();
    if (!this.on || !stage.touches.fires(this.node, event)) return;
    if (this.onClick) callBack(this, this.onClick, event);
    if (this.method) this.findMethod()?.(event);
  }
}
