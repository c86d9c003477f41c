// What a player would see, read from the nodes.

import { GameLogicState, GamingData } from '../../src/core/app/GamingData';
import { type Node, stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelOutcome } from '../../src/flow/rules/LevelOutcome';
import { root } from '../../src/gui';
import { Scene_Mgr } from '../../src/store/mgr/Scene_Mgr';

export interface Point {
  x: number;
  y: number;
}

export const windows = () => root().windows.map(({ name }) => name);
export const liveNodes = (top = stage.root) => top.subtree().filter((node) => node.activeInTree);
export const within = (node: Node | undefined, top: Node): boolean =>
  node === top || (!!node && within(node.parent, top));
/** The node that would get a touch there. */
export const ownerAt = (point: Point): Node | undefined => stage.touches.ownersAt(point)[0];

/** A level shows, and over it nothing but its display. */
export const isBare = () => !!LevelRoot.inst.levelNode && windows().every((name) => name.startsWith('GamingUI'));
export const isHome = () => windows().at(-1) === 'MainUI' && !Scene_Mgr.Instance.isOpen && !LevelRoot.inst.levelNode;

/** What keeps touches away, or a level from going on. */
export function lock(): string | undefined {
  const covering = windows().find((name) => name === 'BlockTouchUI' || name === 'ChangeSceneAniUI');
  if (covering || !isBare()) return covering;
  if (LevelRoot.inst.node.child('blockInput')?.active) return 'BlockInput';
  if (LevelRoot.inst.root.timeScale === 0 || GamingData.gameState === GameLogicState.Pause) return 'a pause';
  return LevelOutcome.isDecided ? 'an outcome without a result' : undefined;
}

const screenBox = () => ({ x: stage.left, y: stage.bottom, width: stage.width, height: stage.height });

/** The point at these shares of a box's width and height, kept on the screen. */
export const pointIn = (share: () => number, { x, y, width, height } = screenBox()) => ({
  x: Math.min(stage.right, Math.max(stage.left, x + width * share())),
  y: Math.min(stage.top, Math.max(stage.bottom, y + height * share())),
});
export const middleOf = (node: Node): Point => pointIn(() => 0.5, node.worldBox());

/** Points all over the screen, closer together than a piece is wide. */
export function grid(gap = 70): Point[] {
  const along = (length: number) => Array.from({ length: Math.floor(length / gap) }, (_, i) => gap * (i + 0.5));
  return along(stage.height).flatMap((y) =>
    along(stage.width).map((x) => ({ x: stage.left + x, y: stage.bottom + y })),
  );
}

/** The keys that lead toward the menu, without their "btn", the surest first. */
const exits = 'BackMain _Main Exit Corner Close Cancel _Close Pause _Pause Setting Back _Back'.split(' ');

/** The surest key toward the menu that a finger can reach. */
export const exitKey = () => keyNamed(exits);

/** The first key that a finger can reach, by these names without their "btn". */
export function keyNamed(names: readonly string[]): Node | undefined {
  const nodes = liveNodes().reverse();
  const keys = names.flatMap((name) => nodes.filter((node) => node.name === `btn${name}`));
  return keys.find((key) => within(ownerAt(middleOf(key)), key));
}
