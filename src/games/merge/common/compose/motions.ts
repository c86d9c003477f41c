import { assign, ease, type Node, type Point, stopTweens, tween } from '../../../../engine';

/** How cards move. Every motion takes the card over from whatever moved it before. */

const take = (card: Node) => {
  stopTweens(card);
  assign(card, { scale: 1, angle: 0 });
};

/** Gives way under its own weight. */
function settle(card: Node): void {
  tween(card).to(0.05, { scaleX: 1.03, scaleY: 0.92 }, ease.quadOut).to(0.1, { scaleX: 1, scaleY: 1 }).start();
}

/** From pile to pile in a flat arc. */
export function fly(card: Node, to: Point, delay: number, seconds: number, onLaunch: () => void, onLand: () => void) {
  take(card);
  const far = Math.hypot(to.x - card.x, to.y - card.y);
  const rise = Math.min(70, 0.16 * far);
  const handle = (share: number) => ({
    x: card.x + share * (to.x - card.x),
    y: card.y + share * (to.y - card.y) + rise,
  });
  const way = [handle(0.3), handle(0.8), to] as const;
  tween(card)
    .delay(delay)
    .call(onLaunch)
    .along(seconds, way, ease.inOut(1.5))
    .call(() => {
      settle(card);
      onLand();
    })
    .start();
}

/** Out of the deal key onto a pile: small and turned at first. */
export function deal(card: Node, to: Point, seconds: number, turn: number, onLand: () => void): void {
  take(card);
  // Smaller, and it would have to be painted anew on the way.
  assign(card, { scale: 0.8, angle: turn });
  const middle = { x: card.x + 0.2 * (to.x - card.x), y: (card.y + to.y) / 2 };
  tween(card).to(seconds, { scale: 1, angle: 0 }, ease.quadOut).start();
  tween(card)
    .along(seconds, [middle, { x: to.x, y: to.y - 30 }, to], ease.sineOut)
    .call(() => {
      settle(card);
      onLand();
    })
    .start();
}

/** Picked up, it floats over its place. */
export function lift(card: Node, { x, y }: Point): void {
  take(card);
  card.x = x;
  tween(card)
    .to(0.1, { y: y + 20 }, ease.quadOut)
    .to(0.35, { y: y + 26 }, ease.sineOut)
    .call(() => {
      tween(card)
        .to(0.7, { y: y + 14 }, ease.smooth)
        .to(0.7, { y: y + 26 }, ease.smooth)
        .forever()
        .start();
    })
    .start();
}

/** Back onto its place, after a shake where it was refused. */
export function drop(card: Node, { x, y }: Point, shakes: boolean, onLand: () => void): void {
  take(card);
  const chain = tween(card);
  if (shakes) for (const way of [-11, 11, -11, 0]) chain.to(0.08, { x: x + way }, ease.smooth);
  chain.to(0.1, { x, y }, ease.quadIn).call(onLand).start();
}

/** A new card. */
export function pop(card: Node, delay = 0): void {
  take(card);
  card.scale = 0;
  tween(card).delay(delay).to(0.15, { scale: 1.1 }, ease.quadOut).to(0.05, { scale: 1 }).start();
}

/** Drawn into the card that they become. */
export function join(card: Node, to: Point, seconds: number, onGone: () => void): void {
  take(card);
  tween(card).to(seconds, { x: to.x, y: to.y }, ease.quadIn).call(onGone).start();
}
