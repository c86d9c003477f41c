/** What most modules take from the core. */
export { Platform } from '../platform/Platform';
export { App } from './App';
export { LoadFGUIPackTask } from './LoadFGUIPackTask';
export { Res } from './ResMgr';
export { Scene } from './Scene';
export { UIWind } from './UIWind';
