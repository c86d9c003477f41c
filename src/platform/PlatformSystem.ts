/** Services that a store's platform may offer. */
interface StorePlatform {
  /**
   * Each member is optional, so a platform implements only what it has, and `PlatformSystem` must
   * call them with `?.`.
   */
  init?(): void;
  checkGetOpenId?(): void;
  checkGetUserId?(): void;
  getPlayerData?(onDone: (data: unknown) => void): void;
  savePlayerData?(data: unknown, onDone?: (ok: boolean) => void): void;
  isSupportFileData?(): boolean;
  isSupportServerData?(): boolean;
  isSupportCollect?(): boolean;
  isSupportDesk?(): boolean;
  follow?(): void;
  collect?(): void;
  addToDeskTop?(): void;
  islaunchFromSide?(): boolean;
  checkScene?(): boolean;
  navigateToScene?(): boolean;
}

/** Hands each request to the platform that is plugged in. Without one, nothing is supported. */
export const PlatformSystem = {
  curPlatform: undefined as StorePlatform | undefined,

  init(): void {
    // Called on the platform itself, so its `init` can use `this`.
    if (this.curPlatform?.init) this.curPlatform.init();
    else console.log('平台: browser');
  },
  checkGetOpenId(): void {
    this.curPlatform?.checkGetOpenId?.();
  },
  checkGetUserId(): void {
    this.curPlatform?.checkGetUserId?.();
  },
  getPlayerData(onDone: (data: unknown) => void): void {
    // If the platform does not offer this, `onDone` never runs, so nothing may wait for it
    // unconditionally.
    this.curPlatform?.getPlayerData?.(onDone);
  },
  savePlayerData(data: unknown, onDone?: (ok: boolean) => void): void {
    // The same holds here: without support `onDone` is not even told false.
    this.curPlatform?.savePlayerData?.(data, onDone);
  },
  isSupportFileData(): boolean {
    // `?? false` turns the undefined of a missing platform or method into a plain no; an answer
    // the platform gives stays as it is.
    return this.curPlatform?.isSupportFileData?.() ?? false;
  },
  isSupportServerData(): boolean {
    return this.curPlatform?.isSupportServerData?.() ?? false;
  },
  isSupportCollect(): boolean {
    return this.curPlatform?.isSupportCollect?.() ?? false;
  },
  isSupportDesk(): boolean {
    return this.curPlatform?.isSupportDesk?.() ?? false;
  },
  follow(): void {
    this.curPlatform?.follow?.();
  },
  collect(): void {
    this.curPlatform?.collect?.();
  },
  addToDeskTop(): void {
    this.curPlatform?.addToDeskTop?.();
  },
  islaunchFromSide(): boolean {
    return this.curPlatform?.islaunchFromSide?.() ?? false;
  },
  checkScene(): boolean {
    return this.curPlatform?.checkScene?.() ?? false;
  },
  // False can mean that the platform refused or that there is none to ask.
  navigateToScene(): boolean {
    return this.curPlatform?.navigateToScene?.() ?? false;
  },
  // These two do not ask `curPlatform`, so plugging one in does not change their answer.
  canFollow: (): boolean => false,
  canShowSideGift: (): boolean => false,
};
