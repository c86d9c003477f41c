/** What most modules take from the core. */
export { Platform } from '../../platform/Platform';
export { LoadFGUIPackTask } from '../loading/LoadFGUIPackTask';
export { Res } from '../loading/ResMgr';
export { UIWind } from '../windows/UIWind';
export { App } from './App';
export { Scene } from './Scene';
