import { assign, ease, type Node, stopTweens, tween } from '../../../../engine';

/** A wave of joy runs through the looks of the items. */
export function ripple(items: readonly Node[]): void {
  items.forEach(({ children: [look] }, i) => {
    tween(look)
      .delay(0.05 * i)
      .to(0.12, { scale: 1.25 }, ease.quadOut)
      .to(0.22, { scale: 1 }, ease.backOut)
      .start();
  });
}

/**
 * The rules put a piece in its place at once; its look comes after it from where it was seen, in the world. One that was
 * refused shakes its head there first.
 */
export function glideFrom(piece: Node, seen: { x: number; y: number }, isRefused = false, scale = 1): void {
  const [look] = piece.children;
  stopTweens(look);
  assign(look, piece.toLocal(seen));
  const way = tween(look);
  if (isRefused) way.to(0.06, { angle: 14 }).to(0.1, { angle: -14 }).to(0.08, { angle: 8 });
  way.to(0.2, { x: 0, y: 0, scale, angle: 0 }, isRefused ? ease.quadInOut : ease.backOut).start();
}
