import { fontUrl } from './art/font';
import { renderMusic } from './art/musicAside';
import { worldInSight } from './art/worldInSight';
import { type WorldName, worldEnds } from './art/worlds';
import { type BundleContent, device, instantiate, registerBundle, stage } from './engine';
import { storeBundles } from './store/bundles';
import { mainPortrait } from './store/MyMain';
import { browserStorage } from './view/storage';
import { attachView } from './view/view';

/** All that the loading screen waits for is on its way while the first picture is made. */
const game = import('./gameBundle');
const early = { ...storeBundles, game: () => game };
for (const [name, load] of Object.entries<() => Promise<{ default: BundleContent }>>(early)) {
  const loading = load();
  // Whether it arrives, the loading screen finds out.
  loading.catch(() => {});
  registerBundle(name, () => loading);
}
device.storage = browserStorage();
const ask = () => fetch(location.href, { method: 'HEAD', cache: 'no-store' });
// Without a network the page may still come from this very machine.
device.connect = async () => navigator.onLine || ask();
// Whoever can't get the page again keeps the one that is there.
device.restart = () =>
  void ask().then(
    () => location.reload(),
    () => {},
  );
const view = await attachView(document.body, { font: fontUrl, renderMusic });
game.then(
  ({ typing }) => {
    typing.attach = view.attachField;
  },
  () => {},
);
stage.root.add(instantiate(mainPortrait));

// In a wide window the colours of the background go on beside the stage.
let border: WorldName | undefined;
setInterval(() => {
  const seen = worldInSight(stage.root);
  if (!seen || seen === border) return;
  border = seen;
  view.setBorder(worldEnds[seen].top, worldEnds[seen].bottom);
}, 250);
