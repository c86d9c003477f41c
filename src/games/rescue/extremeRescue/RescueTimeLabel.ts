import { Component, ease, Label, tween } from '../../../engine';

/** The seconds that are left; it beats with each of them. */
export class RescueTimeLabel extends Component {
  get visible(): boolean {
    return this.node.active;
  }
  set visible(visible: boolean) {
    this.node.active = visible;
  }
  get text(): string {
    return this.node.first(Label)!.text;
  }
  set text(text: string) {
    this.node.first(Label)!.text = text;
    tween(this.node).set({ scale: 1.25 }).to(0.3, { scale: 1 }, ease.backOut).start();
  }
}
