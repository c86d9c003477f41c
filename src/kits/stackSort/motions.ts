import { assign, ease, type Node, stopTweens, tween } from '../../engine';

/** An item's look sinks into its place and springs back; `from` is how far off it still stands. */
export function land(item: Node, from = 0): void {
  const [look] = item.children;
  stopTweens(look);
  assign(look, { y: from, scale: 1 });
  tween(look)
    .to(0.05, { y: -3, scaleX: 1.1, scaleY: 0.84 }, ease.quadOut)
    .to(0.16, { y: 0, scaleX: 1, scaleY: 1 }, ease.backOut)
    .start();
}

/** Nothing to take here, but the finger was felt. */
export function bounce(holder: Node): void {
  const [look] = holder.children;
  if (!look) return;
  stopTweens(look);
  tween(look).to(0.06, { scale: 0.97 }).to(0.16, { scale: 1 }, ease.backOut).start();
}

/** What lies on top shakes its head: nothing else will go there. */
export function refuse(item: Node): void {
  const [look] = item.children;
  stopTweens(look);
  look.angle = 0;
  shakeHead(look, 9);
}
export function shakeHead(look: Node, angle: number): void {
  tween(look)
    .to(0.05, { angle })
    .to(0.09, { angle: -angle })
    .to(0.09, { angle: angle / 1.5 })
    .to(0.06, { angle: 0 })
    .start();
}
