import { ease, type Node, type Point, tween } from '../../engine';

/** Goes there and back for ever, and turns round at both ends. Its picture looks the way it sets out. */
export function toAndFro(swimmer: Node, to: Point, seconds: number): Node {
  const { x, y } = swimmer;
  tween(swimmer)
    .to(seconds, { x: to.x, y: to.y }, ease.smooth)
    .set({ scaleX: -1 })
    .to(seconds, { x, y }, ease.smooth)
    .set({ scaleX: 1 })
    .forever()
    .start();
  return swimmer;
}
