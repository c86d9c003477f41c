/** The core in one place, for whatever is built on it. */

export { App } from '../core/app/App';
export { Scene } from '../core/app/Scene';
export { LoadFGUIPackTask } from '../core/loading/LoadFGUIPackTask';
export { Res } from '../core/loading/ResMgr';
export { UIWind } from '../core/windows/UIWind';
export { Platform } from '../platform/Platform';
