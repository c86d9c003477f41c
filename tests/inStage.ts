import { App } from '../src/core/App';
import { UIDef } from '../src/core/UIDef';
import { UIWind } from '../src/core/UIWind';
import { type Node, prefab, stage, type Type } from '../src/engine';
import { EventDef } from '../src/flow/EventDef';
import type GameRootLogicBase from '../src/flow/GameRootLogicBase';
import { LevelOutcome } from '../src/flow/LevelOutcome';

/** Puts a stage of the test's own in place of the running one, and answers the root. */
export function withStage<R extends GameRootLogicBase>(type: Type<R>, make: () => Node): R {
  const root = stage.root.first(type)!;
  root.levelNode!.destroy();
  root.addStage(prefab('stage', make));
  stage.run(2);
  return root;
}

/** Waits for the revive window, revives, and answers what the window said. */
export function revive(): string | undefined {
  stage.run(5);
  const window = UIWind.get(UIDef.Urls.UI.GameReviveUI);
  if (!window?.isShowing) return undefined;
  const { text } = (window.data ?? {}) as { text?: string };
  window.hide();
  LevelOutcome.open();
  App.inst.dispatchEventWith(EventDef.GameRevive);
  App.inst.dispatchEventWith(EventDef.ResumeGame);
  stage.run(2);
  return text;
}
