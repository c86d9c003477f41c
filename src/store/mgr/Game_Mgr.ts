import type { Join } from '../../core/save/joins';
import { StorageDataMgr } from '../../core/save/StorageDataMgr';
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
    return StorageDataMgr.getObject(entry(key), fallback, (value) => isLike(value, fallback));
  }
  /** `join` says how it comes together with what another page of the game has stored meanwhile. */
  set_Item(key: string, value: unknown, join?: Join): void {
    StorageDataMgr.setObject(entry(key), value, join);
  }
}
