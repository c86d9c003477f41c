import type { Figure } from '../../engine';

/** Plays each motion once and the last one on and on. The list stays as it is. */
export function playInTurn(figure: Figure, [name, ...rest]: readonly string[], loops = true): void {
  if (!name) return;
  const play = figure.play(name, !rest.length && loops);
  if (rest.length) play.onEnd = () => playInTurn(figure, rest, loops);
}
