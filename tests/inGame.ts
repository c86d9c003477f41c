import { vi } from 'vitest';
import type { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { CommonTipSystem } from '../src/core/services/CommonTipSystem';
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { addBundle, type BundleContent, type Node, type Point, prefab, stage, type Type } from '../src/engine';
import type GameRootLogicBase from '../src/flow/rules/GameRootLogicBase';
import type GameReviveUI from '../src/flow/windows/GameReviveUI';
import { switchGame } from '../src/menu/lists/listedGames';
import { QuonSDKMgr } from '../src/platform/QuonSDKMgr';
import { registerShared } from '../src/start/registry';
import { startAnew } from '../src/start/startAnew';

registerShared();

/** The program has just started and knows the game. Answers the list of toasts and of videos' reasons. */
export function startedWith(bundle: BundleContent, ...names: string[]): (string | undefined)[] {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  for (const name of names) addBundle(name, bundle);
  startAnew();
  stage.run(0.5);
  const told: (string | undefined)[] = [];
  vi.spyOn(CommonTipSystem, 'showCommonTip').mockImplementation((text) => void told.push(text));
  vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementation((reward, _failure, reason) => {
    told.push(reason);
    reward();
  });
  return told;
}

export function enter(kind: GameTypeDef, level = 1): void {
  switchGame(kind, level, () => {});
  stage.run(4);
}

/** One finger through points of a node; one point is a tap. */
export function touch(space: Node, ...way: Point[]): void {
  const [first, ...rest] = (way.length ? way : [{ x: 0, y: 0 }]).map((point) => space.toWorld(point));
  const finger = stage.finger().down(first.x, first.y);
  stage.step();
  for (const { x, y } of rest) {
    finger.move(x, y);
    stage.step();
  }
  finger.up();
  stage.step();
}

/** Takes the offer of the revive window, which must be open. */
export function acceptRevive(): void {
  const offer = UIWind.get(UIDef.Urls.UI.GameReviveUI) as GameReviveUI | undefined;
  if (!offer?.isShowing) throw new Error('No revive is offered.');
  const { node } = offer.ui.btnGet;
  touch(node, { x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
  stage.run(0.5);
}

/** Waits for the revive window, takes its offer, and answers what it said. */
export function revive(): string | undefined {
  stage.run(5);
  const said = UIWind.get(UIDef.Urls.UI.GameReviveUI)?.data as { text?: string } | undefined;
  acceptRevive();
  stage.run(2);
  return said?.text;
}

/** Puts a stage of the test's own in place of the running one, and answers the root. */
export function withStage<R extends GameRootLogicBase>(type: Type<R>, make: () => Node): R {
  const root = stage.root.first(type)!;
  root.levelNode!.destroy();
  root.addStage(prefab('stage', make));
  stage.run(2);
  return root;
}
