import { assign, ease, Label, type Node, Particles, type Point, stopTweens, tween } from '../../../engine';

/** The burst where tiles meet, with their count. The point is in the space of `effects`. */
export function composeAnim(effects: Node, { x, y }: Point, count: number): void {
  const [final, flash, tip] = ['final', 'flash', 'tip'].map((name) => effects.child(name)!);
  stopTweens(final);
  stopTweens(tip);
  tween(final)
    .set({ x, y, scale: 1, opacity: 0 })
    .to(0.15, { scale: 1.1, opacity: 255, angle: 7 }, ease.sineOut)
    .to(0.15, { angle: 0, scale: 0 }, ease.sineIn)
    .start();
  assign(flash, { x, y });
  flash.get(Particles)!.play();
  tip.get(Label)!.text = `+${count}`;
  tween(tip)
    .set({ x, y: y + 50, opacity: 255 })
    .by(0.15, { y: 30 })
    .to(0.25, { opacity: 0 }, ease.quadIn)
    .start();
}
