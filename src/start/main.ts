import '../engine/olderBrowsers';
import { fontUrl } from '../art/drawing/font';
import { renderAside } from '../art/sound/aside';
import { program } from '../core/app/program';
import { type BundleContent, device, instantiate, registerBundle, stage } from '../engine';
import { levelSeed } from '../flow/levels/levelSeed';
import { storeBundles } from '../store/bundles';
import { mainPortrait } from '../store/MyMain';
import { fetchPhoto } from '../view/photos';
import { browserStorage } from '../view/storage';
import { attachView } from '../view/view';
import { backEntry } from './backEntry';
import { followOtherPages } from './otherPages';
import { renewFiles } from './renewFiles';

/** All that the loading screen waits for is on its way while the first picture is made. */
const game = import('./collection');
const early = { ...storeBundles, game: () => game };
for (const [name, load] of Object.entries<() => Promise<{ default: BundleContent }>>(early)) {
  const loading = load();
  // Whether it arrives, the loading screen finds out.
  loading.catch(() => {});
  registerBundle(name, () => loading);
}
program.restart = () => renewFiles().then(() => location.reload());
/** Whether the page can be loaded now: without a network a player would land on the browser's own error page. */
const isInReach = () =>
  fetch(location.pathname, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(5000) }).then(
    ({ ok }) => ok,
    () => false,
  );
/** In addresses that lead back to where the player was. */
const again = 'again';
const restartWith = async (query: string, isWanted: () => boolean, onFail?: () => void) => {
  const [isThere] = await Promise.all([isInReach(), renewFiles()]);
  if (!isThere || (onFail && !program.keepsProgress)) onFail?.();
  else if (isWanted()) {
    const address = `${location.pathname}?${query}&${again}`;
    if (history.state === backEntry) {
      // In place, or the old page would still lie below it.
      history.replaceState(backEntry, '', address);
      location.reload();
    } else location.replace(address);
  }
};
program.restartAt = (kind, level, isWanted, onFail) => restartWith(`type=${kind}&level=${level}`, isWanted, onFail);
program.restartAtKey = (name, isWanted, onFail) => restartWith(`key=${name}`, isWanted, onFail);
program.isRestarted = new URLSearchParams(location.search).has(again);
// The page has come anew on the entry that it had laid, and nobody has touched it yet. In a frame, "back" might lead the
// page around it away.
if (history.state === backEntry && !program.isRestarted && parent === window) history.back();
const settled = new Promise<void>((done) => {
  program.settle = done;
});
program.settled = settled;
// The address leads back once. Browsers load a page anew that was away for long, and then it begins like any other.
if (program.isRestarted) {
  const forget = () => history.replaceState(history.state, '', location.pathname);
  settled.then(() => addEventListener('pointerdown', forget, { once: true }));
}
device.storage = browserStorage();
followOtherPages();
device.fetchPhoto = fetchPhoto;
// Browsers never fetch a module again that they failed to get, so nothing is tried without a network. The page may
// still come from this very machine.
device.connect = async () => navigator.onLine || fetch(location.pathname, { method: 'HEAD', cache: 'no-store' });
const restart = async (isWanted: () => boolean) => {
  if ((await isInReach()) && isWanted()) game.then((collection) => collection.restart(isWanted), program.restart);
};
// Set here and not by the page, whose own styles a strict host forbids.
const still = 'margin: 0; height: 100%; overflow: hidden; overscroll-behavior: none; touch-action: none;';
document.documentElement.style.cssText = still;
// Where the page fills the whole phone, a notch and a home bar lie over it.
const insets = ['top', 'right', 'bottom', 'left'].map((side) => `env(safe-area-inset-${side})`);
document.body.style.cssText = `${still} box-sizing: border-box; padding: ${insets.join(' ')};`;
// `then`, since iOS 15 and Chromium 86 know `await` in functions only.
attachView(document.body, { font: fontUrl, renderAside, restart }).then((view) => {
  // It was a script of somebody else that failed: apps bring their own into their web views.
  document.querySelector('.lost')?.remove();
  game.then(
    ({ typing, stayAtFirstBack }) => {
      typing.attach = view.attachField;
      stayAtFirstBack();
    },
    () => {},
  );
  settled.then(view.loadLaterFont);
  settled.then(view.openSpeaker);
  // Games that are no levels draw on from here; without this, each visit would bring the same luck.
  stage.seed(levelSeed.next());
  stage.root.add(instantiate(mainPortrait));
});
