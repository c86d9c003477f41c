import { UIWind } from './UIWind';

/** Collects the window classes as their modules load, and makes all windows at the start. */
export class UIClassFactory {
  private static readonly uiClass: (new () => UIWind)[] = [];

  static registerUIClass(windowClass: new () => UIWind): void {
    UIClassFactory.uiClass.push(windowClass);
  }
  static init(): void {
    for (const windowClass of UIClassFactory.uiClass) UIWind.add(windowClass);
  }
}
