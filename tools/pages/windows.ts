// Shows one window over a sample level: /tools/pages/windows.html?ui=GameWinUI&data={"isChallenge":true}&type=52&level=3
// `won={"38":12}` pretends that levels of some games were won;
// `player={"coin":300}` changes the player's record.
import { fontUrl } from '../../src/art/drawing/font';
import { type WorldName, world } from '../../src/art/scenery/worlds';
import { GamingData } from '../../src/core/app/GamingData';
import { findLevel } from '../../src/core/catalogue/levelLookup';
import { StorageData } from '../../src/core/save/StorageData';
import { CommonTipSystem } from '../../src/core/services/CommonTipSystem';
import { TimeSystem } from '../../src/core/services/TimeSystem';
import { UIClassFactory } from '../../src/core/windows/UIClassFactory';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { Component, component, device, importBundle, node, pictureNode, stage } from '../../src/engine';
import { RankAreaSystem } from '../../src/menu/rankings/RankAreaSystem';
import { registerAll } from '../../src/start/registry';
import { loadFont } from '../../src/view/font';
import { browserStorage } from '../../src/view/storage';
import { attachView } from '../../src/view/view';

/**
 * Builds just enough of the program to show windows without playing up to them. The services, the
 * save and a background are set up once, in order, and the query then shapes the player's record
 * and the won levels. After that `show` turns a query into the current game, level and windows,
 * first for the page's address and later for each text given to the global `show`. The save is
 * shared by all these calls, so `player` and `won` count only in the address.
 */
const query = new URLSearchParams(location.search);

device.storage = browserStorage();
await loadFont(fontUrl);
registerAll();
await importBundle('bundle1');
await attachView(document.body);
const ground = pictureNode('ground', world((query.get('world') ?? 'meadow') as WorldName, stage.width, stage.height));
Object.assign(ground, stage.middle);
stage.root.add(ground);
UIClassFactory.init();
StorageData.init();
// Only the fields named in the query are replaced; the rest of the record stays as it is after
// `init`.
Object.assign(StorageData.playerData, JSON.parse(query.get('player') ?? '{}'));
RankAreaSystem.init();
/**
 * Passes the stage's time on to two services that take it through their own `update`.
 */
class Clock extends Component {
  override update(dt: number): void {
    TimeSystem.update(dt);
    CommonTipSystem.update(dt);
  }
}
stage.root.add(node('clock', {}, [component(Clock)]));
// Levels count from 1: `{"38":12}` unlocks game 38 and marks its levels 1 to 12.
for (const [kind, levels] of Object.entries(JSON.parse(query.get('won') ?? '{}') as Record<string, number>)) {
  StorageData.setGameTypeUnlock(Number(kind));
  for (let level = 1; level <= levels; level++) StorageData.setGameTypeLevelState(Number(kind), level);
}

/** Shows what a query asks for, alone. */
function show(asked: URLSearchParams): void {
  // The usual value stands in only for a missing name: an empty `level=` gives 0, not 12.
  const number = (name: string, usual: number) => Number(asked.get(name) ?? usual);
  UIWind.hideAll();
  GamingData.curGameType = number('type', 38);
  GamingData.curGameLevel = number('level', 12);
  const found = findLevel(GamingData.curGameLevel, GamingData.curGameType);
  // Later values win: the defaults here, then the level that was found, then `record`. Without a
  // level the defaults remain.
  GamingData.curGameLevelConfig = { folder: 'x', prefabId: 1, successTip: '', ...found?.levelCfg };
  Object.assign(GamingData.curGameLevelConfig, JSON.parse(asked.get('record') ?? '{}'));
  const data: unknown = JSON.parse(asked.get('data') ?? 'null');
  // Names parted by commas open in their order, and all get the same `data`, which is null if not
  // given.
  for (const name of (asked.get('ui') ?? 'GamingUI').split(','))
    UIWind.show(UIDef.Urls.UI[name as keyof typeof UIDef.Urls.UI], data);
}
show(query);
// For programs that look at many windows in one go.
Object.assign(globalThis, { ready: true, show: (text: string) => show(new URLSearchParams(text)) });
