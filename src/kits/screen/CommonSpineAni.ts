import { GamingData } from '../../core/app/GamingData';
import { Res } from '../../core/loading/ResMgr';
import { type Component, Figure, instantiate, type Node, type Point } from '../../engine';

/** One of the running game's effects; nothing when the game has none of that name. */
export function putEffect(name: string, parent: Node, { x, y }: Point): Node | undefined {
  const { folder } = GamingData.curGameLevelConfig;
  const found = Res.getRes(`${folder}://${folder}/res/prefab/${name}`, 'prefab');
  if (!found) return undefined;
  const effect = instantiate(found);
  effect.x = x;
  effect.y = y;
  parent.add(effect);
  return effect;
}

/** Hits and explosions in the scene. */
export const CommonSpineAni = {
  /** Lives for so many seconds; with −1 it stays, and a delay tells when it is done. */
  showAttackEffect(
    parent: Node,
    position: Point,
    life: number,
    owner: Component,
    onShown?: () => void,
    onDone?: () => void,
    delay = 0,
  ): void {
    const effect = putEffect('AttackEffect', parent, position);
    onShown?.();
    if (life === -1) {
      if (delay) owner.scheduleOnce(() => onDone?.(), delay);
      return;
    }
    owner.scheduleOnce(() => {
      effect?.destroy();
      onDone?.();
    }, life);
  },

  showBoomEffect(parent: Node, position: Point, onDone?: () => void): void {
    const play = putEffect('Boom', parent, position)?.first(Figure)?.play('baozha');
    if (play) play.onEnd = onDone;
    else onDone?.();
  },
};
