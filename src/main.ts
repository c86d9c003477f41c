import { fontUrl } from './art/font';
import { renderMusic } from './art/musicAside';
import { type BundleContent, device, instantiate, registerBundle, stage } from './engine';
import { storeBundles } from './store/bundles';
import { mainPortrait } from './store/MyMain';
import { program } from './store/scene/openGame';
import { browserStorage } from './view/storage';
import { attachView } from './view/view';

/** All that the loading screen waits for is on its way while the first picture is made. */
const early = { ...storeBundles, game: () => import('./gameBundle') };
for (const [name, load] of Object.entries<() => Promise<{ default: BundleContent }>>(early)) {
  const loading = load();
  // Whether it arrives, the loading screen finds out.
  loading.catch(() => {});
  registerBundle(name, () => loading);
}
program.restart = () => location.reload();
program.restartAt = (kind, level, onFail) => {
  fetch(location.pathname, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(5000) }).then(({ ok }) => {
    if (ok) location.replace(`${location.pathname}?type=${kind}&level=${level}`);
    else onFail();
  }, onFail);
};
device.storage = browserStorage();
await attachView(document.body, { font: fontUrl, renderMusic });
stage.root.add(instantiate(mainPortrait));
