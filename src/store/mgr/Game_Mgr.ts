import { device } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { Scene_Mgr } from './Scene_Mgr';

const entry = (key: string) => `classic.${key}`;

/** Anything but a record or a list is only as good as its type. */
function isLike(value: unknown, model: unknown): boolean {
  if (model === undefined || model === null) return true;
  return typeof value === typeof model && value !== null && Array.isArray(value) === Array.isArray(model);
}

/** Halts the running classic game, and keeps its values across runs. */
export class Game_Mgr {
  static readonly Instance = new Game_Mgr();

  /** Timers, tweens and figures of the game's scene stand still; touches and its windows go on. */
  pause(): void {
    Scene_Mgr.Instance.hold(true);
  }
  /** Not under a box: that lets go itself. */
  resume(): void {
    if (Ad_Mgr.Instance._Is_Show_Box) return;
    Scene_Mgr.Instance.hold(false);
  }

  /** What was kept under the key; the default when that is missing, broken or of another type. */
  get_Item<T>(key: string, fallback: T): T {
    const text = device.storage.get(entry(key));
    if (text === undefined) return fallback;
    try {
      const value: unknown = JSON.parse(text);
      return isLike(value, fallback) ? (value as T) : fallback;
    } catch {
      return fallback;
    }
  }
  set_Item(key: string, value: unknown): void {
    device.storage.set(entry(key), JSON.stringify(value));
  }
}
