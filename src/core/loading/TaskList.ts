/*
 * Runs child tasks as one task, stepping them with `tick` from its own `onUpdate`, so they need no
 * frame loop of their own. Each step goes through `advance`, which reports a child's end and fails
 * the whole list when the child fails. As a list is itself a task, lists can be nested.
 */
import { Status, Task } from './Task';

export enum ActionsExecutionMode {
  RunInSequence = 0,
  RunInParallel = 1,
}

/** Tasks one after the other, or side by side. */
export class TaskList extends Task {
  private actions: Task[] = [];
  private mCurIndex = 0;
  private finished = new Set<number>();

  constructor(private readonly executionMode: ActionsExecutionMode) {
    super();
  }

  /**
   * The mean over the children: one done and one half way give 0.75.
   */
  override get progress(): number {
    if (!this.actions.length) return 1;
    return this.actions.reduce((sum, task) => sum + task.progress, 0) / this.actions.length;
  }

  addTask(task: Task): this {
    this.actions.push(task);
    return this;
  }

  clear(): void {
    // Resets the children while the list still holds them.
    this.reset();
    this.onForcedStop();
    this.actions = [];
  }

  protected override onExecute(): void {
    this.mCurIndex = 0;
    this.finished.clear();
    this.mProgress = 0;
  }

  protected override onUpdate(): void {
    if (!this.actions.length) this.endAction(true);
    else if (this.executionMode === ActionsExecutionMode.RunInSequence) this.runInSequence();
    else this.runInParallel();
  }

  protected override onReset(): void {
    for (const task of this.actions) task.reset();
    this.mCurIndex = 0;
    this.finished.clear();
  }

  private runInSequence(): void {
    // Goes on within the same step after a success, so several quick tasks can end in one frame.
    for (; this.mCurIndex < this.actions.length; this.mCurIndex++)
      if (!this.advance(this.actions[this.mCurIndex])) return;
    this.endAction(true);
  }

  private runInParallel(): void {
    for (const [index, task] of this.actions.entries()) {
      // A finished child must be skipped, since another `tick` would start it anew.
      if (this.finished.has(index)) continue;
      if (this.advance(task)) this.finished.add(index);
      else if (!this.isRunning) return;
    }
    if (this.finished.size === this.actions.length) this.endAction(true);
  }

  /** Answers whether the child has succeeded; its failure ends the list. */
  private advance(task: Task): boolean {
    const status = task.tick();
    if (status === Status.Running) return false;
    // The list has already ended when the child's own callback runs.
    if (status === Status.Failure) this.endAction(false);
    task.callFinished(status === Status.Success);
    return status === Status.Success;
  }
}
