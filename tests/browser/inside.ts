// Runs in the page, beside the program: tells where things are, so that real touches can meet them.
import { App } from '../../src/core/app/App';
import type { Event } from '../../src/core/app/Event';
import { EventDef } from '../../src/core/app/EventDef';
import { GamingData } from '../../src/core/app/GamingData';
import { StorageData } from '../../src/core/save/StorageData';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { importBundle, type Node, stage } from '../../src/engine';
import { liesOver } from '../../src/engine/underPoint';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelOutcome } from '../../src/flow/rules/LevelOutcome';
import type { GameProof } from '../../src/kits/gameBundle';
import { ownerAt, within } from '../../tools/fumble/screen';

export type Spot = [x: number, y: number];

/** How the levels ended so far. */
const endings: boolean[] = [];
App.inst.on(EventDef.LevelOutcome, ({ data }: Event<{ win: boolean }>) => void endings.push(data.win), endings);

/** CSS pixels of a place in the world. */
export function toPage({ x, y }: { x: number; y: number }): Spot {
  const { left, top, height } = document.querySelector('canvas')!.getBoundingClientRect();
  const unit = height / stage.height;
  return [left + (x - stage.left) * unit, top + (stage.top - y) * unit];
}

/** The nodes in sight that have this name, as they are drawn: the last one lies on top. */
export function allSeen(name: string): Node[] {
  return stage.root.subtree().filter((node) => node.name === name && node.activeInTree);
}

function centre(node: Node) {
  const { x, y, width, height } = node.worldBox();
  return { x: x + width / 2, y: y + height / 2 };
}

/** The middle of a node, in CSS pixels. */
export const middle = (node: Node): Spot => toPage(centre(node));

/** The middle of the first of several alike. */
export const firstOf = (name: string): Spot => middle(allSeen(name)[0]);

/** While one level gives way to the next, or begins again, nothing takes touches. */
const isCovered = () =>
  [UIDef.Urls.UI.ChangeSceneAniUI, UIDef.Urls.UI.BlockTouchUI].some((url) => UIWind.get(url)?.isShowing);

/** Whether a finger on the node's middle would touch something else that lies on top there. */
function isBelow(node: Node): boolean {
  const owner = ownerAt(centre(node));
  return owner !== undefined && !within(owner, node) && liesOver(owner, node);
}

/** The middle of a node that the player sees and can touch. */
export function middleOf(name: string): Spot | undefined {
  // While the next screen is painted, the one before is still seen.
  const node = isCovered() || stage.touches.isBlind ? undefined : allSeen(name).at(-1);
  return node && !isBelow(node) ? middle(node) : undefined;
}

/** The ways of a level's stored solution, in CSS pixels. */
export async function solution(): Promise<Spot[][]> {
  const { folder, prefabId } = GamingData.curGameLevelConfig;
  const bundle = await importBundle(folder);
  const proof = await new Promise<GameProof | undefined>((resolve) =>
    bundle.load(`${folder}/proof`, 'json', (_error, asset) => resolve(asset?.content as GameProof)),
  );
  const root = LevelRoot.inst.levelNode!;
  return (proof?.solutions[prefabId] ?? []).flatMap((move) =>
    typeof move === 'object' && 'drag' in move ? [move.drag.map(([x, y]): Spot => toPage(root.toWorld({ x, y })))] : [],
  );
}

export const place = () => ({
  kind: GamingData.curGameType,
  level: GamingData.curGameLevel,
  endings,
  /** The level has ended, and what follows has not begun. */
  isDecided: LevelOutcome.isDecided,
  won: (StorageData.levelMsgMap[GamingData.curGameType ?? 0] ?? []).flatMap((state, i) => (state === true ? [i] : [])),
});
