import raw from '~icons/fluent-emoji-flat/motor-scooter?raw';
import { ink, tone } from '../../../../art/drawing/palette';
import { drawing, faded, oval } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { tint } from '../../../../art/figures/build/colour';
import { smoke } from '../../../../art/figures/effects';
import { assign, component, ease, Figure, type Node, node, pictureNode, tween } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';
import { nudge } from '../../../../kits/screen/nudge';

const picture = () =>
  drawing('circleCat scooter', [-50, -84, 100, 100], () =>
    [oval(0, -2, 46, 7, ink, faded(0.22)), placed(tint(raw, tone.sky, '#F92F60'), 0, -48, 104)].join(''),
  );

/** Parked on a hidden cell, ready for the nearer side of the screen. It wobbles under a finger, but nothing blocks it. */
export function scooterOn(cell: number, [x, y]: Spot, pitch: number): Node {
  const scale = pitch / 92;
  const place = { x, y, zIndex: 4, scaleX: x > 0 ? -scale : scale, scaleY: scale };
  const made = pictureNode(`scooter${cell}`, picture(), place);
  // Its handlebar stands before the cell above.
  made.hitTest = (world) => Math.hypot(...Object.values(made.toLocal(world))) < 46;
  made.on('start', () => nudge(made, { angle: 10 }), made);
  return made;
}

/** The runner is off the screen half a second later, on the scooter if it stands beside one. */
export function getAway(runner: Node, scooter?: Node): void {
  const level = runner.parent!;
  const side = runner.x > 0 ? 1 : -1;
  const figure = runner.first(Figure)!;
  const dust = node('dust', { x: runner.x, y: runner.y - 20, scale: 0.7, zIndex: 15 }, [
    component(Figure, { data: smoke }),
  ]);
  level.add(dust);
  dust.get(Figure)!.play('animation').onEnd = () => dust.destroy();
  figure.play(scooter ? 'tiao1' : 'run', !scooter);
  tween(runner)
    .to(0.5, { x: 800 * side }, scooter ? ease.quadIn : ease.linear)
    .start();
  if (!scooter) return;
  const from = scooter.worldPlace;
  runner.add(scooter);
  assign(scooter, { worldPlace: from, zIndex: 1, scaleX: -side * Math.abs(scooter.scaleX) });
  tween(scooter)
    .to(0.15, { x: 12 * side })
    .start();
  // It may stand in another row.
  tween(figure.node)
    .to(0.15, { y: scooter.y - 32 * scooter.scaleY })
    .start();
}
