/*
 * Runs the change from one scene to the next. `addScene` keeps one instance for each class;
 * `gotoScene` finds it, and `enter` lets its `onLoad` collect tasks and then executes them. Once
 * they are complete, the old scene is left and the new one entered.
 */
import type { AssetType } from '../../engine';
import { LoadResGroupTask } from '../loading/LoadResGroupTask';
import { Res } from '../loading/ResMgr';
import type { Task } from '../loading/Task';
import { ActionsExecutionMode, TaskList } from '../loading/TaskList';

export type SceneClassOf<S extends Scene = Scene> = new () => S;

/** A part of the program that loads what it needs before it begins: the menu, a game. */
export class Scene {
  private static readonly allScenes = new Map<SceneClassOf, Scene>();
  /**
   * Undefined until the first scene has loaded; during a change it is still the old one.
   */
  static curScene: Scene | undefined;

  private loadResTask!: LoadResGroupTask;
  private loadTask!: TaskList;

  /** Asks for what it needs. */
  onLoad(_data?: unknown): void {}
  onEnter(_data?: unknown): void {}
  onExit(): void {}

  addRes(url: string, type: AssetType, isKeepInMemory = false): void {
    this.loadResTask.addRes(url, type, isKeepInMemory);
  }
  addTask(task: Task): void {
    this.loadTask.addTask(task);
  }

  enter(data: unknown, onComplete: () => void, onProgress?: (share: number) => void): void {
    // The instance is reused, so each entry starts with new lists. They must exist before
    // `onLoad`, which fills them through `addRes` and `addTask`.
    this.loadResTask = new LoadResGroupTask();
    // The resources come first in the sequence, so tasks from `addTask` can count on their turn
    // coming later.
    this.loadTask = new TaskList(ActionsExecutionMode.RunInSequence).addTask(this.loadResTask);
    this.onLoad(data);
    this.loadTask.setComplete(onComplete);
    if (onProgress) this.loadTask.setProgressUpdate(onProgress);
    this.loadTask.execute();
  }

  static addScene(sceneClass: SceneClassOf): void {
    if (!Scene.allScenes.has(sceneClass)) Scene.allScenes.set(sceneClass, new sceneClass());
  }

  /** Changes once the new scene has loaded, never within the call. */
  static gotoScene(
    sceneClass: SceneClassOf,
    data?: unknown,
    onDone?: () => void,
    onProgress?: (share: number) => void,
  ): void {
    if (Scene.curScene instanceof sceneClass) {
      console.warn('无法重复进入相同场景');
      return;
    }
    const scene = Scene.allScenes.get(sceneClass);
    if (!scene) {
      console.error('要进入的场景不存在', sceneClass);
      return;
    }
    // Paired with `popRes` in `change`, which follows `onEnter`: the loading, the old scene's exit
    // and the new one's entry all lie between the two.
    Res.pushRes();
    const change = () => {
      Scene.curScene?.onExit();
      Scene.curScene = scene;
      scene.onEnter(data);
      Res.popRes();
      onDone?.();
    };
    scene.enter(data, change, onProgress);
  }
}
