import { fontUrl } from './art/font';
import { device, instantiate, registerBundle, stage } from './engine';
import { registerStoreBundles } from './store/bundles';
import { mainPortrait } from './store/MyMain';
import { browserStorage } from './view/storage';
import { attachView } from './view/view';

device.storage = browserStorage();
registerStoreBundles();
registerBundle('game', () => import('./gameBundle'));
await attachView(document.body, { font: fontUrl });
stage.root.add(instantiate(mainPortrait));
