// Shows a classic game from its first scene, or from another one: /tools/pages/classic.html?game=WuGui&scene=Scene_Game_WuGui
// `type=WenZi` names the game where one folder holds two; `level=2` chooses a hide-and-seek map, a house, or a level
// of the stopped pictures, `mode=3` the way to play them. In the console, `run(10)` lets ten seconds pass at once,
// `open('Scene_…')` shows another scene, and `handler('Scene_…')` is the component of an open one.
import { fontUrl } from '../../src/art/drawing/font';
import { AnZanTing_Data } from '../../src/classic/AnZanTing/AnZanTing_Data';
import { FangWuPinTu_Data } from '../../src/classic/FangWuPinTu/FangWuPinTu_Data';
import { Pelimo_Data } from '../../src/classic/Pelimo/Pelimo_Data';
import { device, hasBundle, node, registerBundle, stage } from '../../src/engine';
import { registerAll } from '../../src/start/registry';
import { Ad_Mgr } from '../../src/store/Ad/Ad_Mgr';
import { storeBundles } from '../../src/store/bundles';
import { centred } from '../../src/store/components/centred';
import { GAME_TYPE, My_Data } from '../../src/store/data/My_Data';
import { Asset_Mgr } from '../../src/store/mgr/Asset_Mgr';
import { GameData_Mgr } from '../../src/store/mgr/GameData_Mgr';
import { Res_Mgr } from '../../src/store/mgr/Res_Mgr';
import { Scene_Mgr } from '../../src/store/mgr/Scene_Mgr';
import { classicGames } from '../../src/store/panel/classicGames';
import { browserStorage } from '../../src/view/storage';
import { attachView } from '../../src/view/view';

const query = new URLSearchParams(location.search);
const game = query.get('game') ?? GAME_TYPE.Pelimo;

// A level that is asked for comes also where the browser remembers another one.
if (!query.has('level')) device.storage = browserStorage();
registerAll();
for (const [name, load] of Object.entries(storeBundles)) registerBundle(name, load);
registerBundle('game', async () => ({ default: {} }));
await attachView(document.body, { font: fontUrl });

const top = node('top', { x: stage.left, y: stage.top });
const panel = centred(node('panel'));
top.add(panel);
stage.root.add(top);
Object.assign(Ad_Mgr.Instance, { _Top_Node: top, _Ad_Buttons_Node: panel });
My_Data.Instance._Select_Game_Type = (query.get('type') ?? game) as GAME_TYPE;
const level = Number(query.get('level') ?? 1);
Pelimo_Data.Instance._Select_Level_Index = level;
AnZanTing_Data.Instance._Select_Level = level;
FangWuPinTu_Data.Instance._Select_Level_Id = level;
AnZanTing_Data.Instance._Cur_Mode = Number(query.get('mode') ?? 1);
stage.seed(Number(query.get('seed') ?? 1));

const open = (scene: string) =>
  Scene_Mgr.Instance.Show_Scene({ _sceneName: scene }, game === Pelimo_Data.Bundle_Name ? game : undefined);
Asset_Mgr.Instance.Load_Subpackage(() =>
  Res_Mgr.Instance.Load_AllRes(() => {
    GameData_Mgr.Instance.init();
    if (!hasBundle(game)) throw new Error(`There is no classic game "${game}".`);
    Res_Mgr.Instance.Load_Game(game, () => {
      const { first } = Object.values(classicGames).find(({ folder }) => folder === game)!;
      open(query.get('scene') ?? first()._sceneName);
      const handler = (name: string) => Scene_Mgr.Instance.Scene_Handler({ _sceneName: name });
      Object.assign(globalThis, { ready: true, open, handler, run: (seconds: number) => stage.run(seconds) });
    });
  }),
);
