// Shows one window over a sample level: /windows.html?ui=GameWinUI&data={"isChallenge":true}&type=52&level=3
import { fontUrl } from '../src/art/font';
import { type WorldName, world } from '../src/art/worlds';
import { StorageData } from '../src/core/StorageData';
import { UIClassFactory } from '../src/core/UIClassFactory';
import { UIDef } from '../src/core/UIDef';
import { UIWind } from '../src/core/UIWind';
import { device, importBundle, pictureNode, stage } from '../src/engine';
import { GamingData } from '../src/flow/GamingData';
import { findLevel } from '../src/flow/levelLookup';
import { registerAll } from '../src/registry';
import { loadFont } from '../src/view/font';
import { browserStorage } from '../src/view/storage';
import { attachView } from '../src/view/view';

const query = new URLSearchParams(location.search);

// Each `await` holds up what follows, so font, bundle and view are done before the first window is
// shown.
device.storage = browserStorage();
await loadFont(fontUrl);
registerAll();
await importBundle('bundle1');
await attachView(document.body);
const ground = pictureNode('ground', world((query.get('world') ?? 'meadow') as WorldName, stage.width, stage.height));
ground.x = stage.width / 2;
ground.y = stage.height / 2;
stage.root.add(ground);
UIClassFactory.init();
StorageData.init();

/** Shows what a query asks for, alone. */
function show(asked: URLSearchParams): void {
  // Only a missing name takes the usual number: an empty one, as in `type=`, gives 0.
  const number = (name: string, usual: number) => Number(asked.get(name) ?? usual);
  // show() can be called again on the same page, so the windows of the last query go first.
  UIWind.hideAll();
  GamingData.curGameType = number('type', 38);
  GamingData.curGameLevel = number('level', 12);
  const found = findLevel(GamingData.curGameLevel, GamingData.curGameType);
  // Later entries win: first these defaults, then the level's own record, then `record` from the
  // query. A level that isn't found adds nothing. The object is a new one, so the query's fields
  // aren't written into the record that findLevel() answers.
  GamingData.curGameLevelConfig = { folder: 'x', prefabId: 1, successTip: '', ...found?.levelCfg };
  Object.assign(GamingData.curGameLevelConfig, JSON.parse(asked.get('record') ?? '{}'));
  const data: unknown = JSON.parse(asked.get('data') ?? 'null');
  // Several names may stand with commas between them; all their windows get the same data, or null
  // without any.
  for (const name of (asked.get('ui') ?? 'GamingUI').split(','))
    UIWind.show(UIDef.Urls.UI[name as keyof typeof UIDef.Urls.UI], data);
}
// Runs before `ready` is set, so that whoever waits for that finds the windows already asked for.
show(query);
// For programs that look at many windows in one go.
Object.assign(globalThis, { ready: true, show: (text: string) => show(new URLSearchParams(text)) });
