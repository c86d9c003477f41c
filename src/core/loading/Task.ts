import { stage } from '../../engine';

export enum Status {
  None = 0,
  Running = 1,
  Success = 2,
  Failure = 3,
}

/** Work that takes more than one step. It advances itself once started, or is advanced by a list. */
export class Task {
  protected mStatus = Status.None;
  protected mProgress = 0;
  /** Ended, but the end has not been reported yet. */
  private latch = false;
  private onFinish?: (ok: boolean) => void;
  private finishTarget?: object;
  private progressUpdate?: (progress: number) => void;
  private progressTarget?: object;
  private ticker?: { stop(): void };

  get status(): Status {
    return this.mStatus;
  }
  get progress(): number {
    return this.mProgress;
  }
  get isRunning(): boolean {
    return this.mStatus === Status.Running;
  }

  protected onExecute(): void {}
  protected onUpdate(): void {}
  protected onStop(): void {}
  protected onReset(): void {}
  protected onForcedStop(): void {}

  setComplete(callback: (ok: boolean) => void, target?: object): this {
    this.onFinish = callback;
    this.finishTarget = target;
    return this;
  }
  setProgressUpdate(callback: (progress: number) => void, target?: object): this {
    this.progressUpdate = callback;
    this.progressTarget = target;
    return this;
  }

  /** Starts on its own; the first step comes from the frame loop, never within this call. */
  execute(): void {
    this.mProgress = 0;
    if (this.isRunning) return;
    this.ticker?.stop();
    this.ticker = stage.every(() => {
      const status = this.tick();
      if (status === Status.Running) {
        this.callProgressUpdate(this.progress);
        return;
      }
      this.ticker?.stop();
      this.callProgressUpdate(1);
      this.callFinished(status === Status.Success);
    });
  }

  /** One step; answers the status that it leaves. */
  tick(): Status {
    if (this.isRunning) {
      this.onUpdate();
      this.latch = false;
      return this.mStatus;
    }
    if (this.latch) {
      this.latch = false;
      return this.mStatus;
    }
    this.mStatus = Status.Running;
    this.onExecute();
    if (this.isRunning) this.onUpdate();
    return this.mStatus;
  }

  endAction(ok = true): void {
    if (!this.isRunning) {
      this.onForcedStop();
      return;
    }
    this.latch = true;
    this.mStatus = ok ? Status.Success : Status.Failure;
    this.mProgress = ok ? 1 : 0;
    this.onStop();
  }

  callFinished(ok: boolean): void {
    this.onFinish?.call(this.finishTarget, ok);
  }
  callProgressUpdate(value: number): void {
    this.progressUpdate?.call(this.progressTarget, value);
  }

  reset(): void {
    this.latch = false;
    this.mStatus = Status.None;
    this.ticker?.stop();
    this.onReset();
    this.onForcedStop();
  }
}
