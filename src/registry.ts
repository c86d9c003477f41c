/*
 * Tells the engine where its bundles come from. Bundles of games are registered as loaders that
 * import their code when called, while pictures, icons and windows are added at once with their
 * content. Window files are imported eagerly, matched by file name with the lists in `windows`,
 * and merged into the components of their packages.
 */
import { gameIcon } from './art/icons';
import { resources } from './art/resources';
import { packages } from './art/ui/packages';
import { windows } from './core/UIDef';
import { addBundle, type BundleContent, registerBundle } from './engine';
import { GameHardAddConfig } from './flow/GameHardAddConfig.json';
import { gamePlaces } from './flow/GameLevelConfig.json';
import { GameTypeDef } from './flow/GameTypeDef';
import { MainUIGameConfigJson } from './flow/MainUIGameConfig.json';
import type { Definition, Package } from './gui';
import './core/EntranceScene';

type Loader = () => Promise<{ default: BundleContent }>;

/** Other games' assets lie under this name too. */
const sharedBundle = 'bundle1';

/** Finds all games, windows and shared assets. Nothing else knows which there are. */
export function registerAll(): void {
  const games = import.meta.glob<{ default: BundleContent }>('./games/*/*/bundle.ts');
  for (const [path, load] of Object.entries(games)) {
    // './games/a/b/bundle.ts' becomes 'a/b', the key in `gamePlaces`. One folder may serve several
    // names; a folder without an entry is passed over.
    const names = gamePlaces.get(path.slice('./games/'.length, -'/bundle.ts'.length));
    for (const name of names ?? []) if (name !== sharedBundle) registerBundle(name, load as Loader);
  }
  const classics = import.meta.glob<{ default: BundleContent }>('./classic/*/bundle.ts');
  // './classic/x/bundle.ts' splits into '.', 'classic', 'x' and 'bundle.ts', so index 2 is the
  // folder.
  for (const [path, load] of Object.entries(classics)) registerBundle(path.split('/')[2], load as Loader);
  registerBundle(sharedBundle, () => import('./art/bundle1'));
  // Icons are spread last, so they win over a picture with the same key.
  addBundle('resources', { ...resources, picture: { ...resources.picture, ...listIcons() } });
  addBundle('HardGameIcon', {
    picture: Object.fromEntries(GameHardAddConfig.map(({ GameName, GameType }) => [GameName, gameIcon(GameType)])),
  });
  addBundle('fgui', { package: uiPackages() });
}

/** The pictures of games in the menu's lists, in the covering between levels, and where one is recommended. */
function listIcons() {
  const menu = MainUIGameConfigJson.List.map(({ name, gameType }) => [name, gameType] as const);
  const hard = GameHardAddConfig.map(({ GameName, GameType }) => [GameName, GameType] as const);
  // Later entries win: a name in both lists gets the icon of its hard entry.
  const entries = [...menu, ...hard, ['主线关卡', GameTypeDef.Main] as const].flatMap(([name, kind]) => [
    [`sprite/gameIcon/${name}_bg`, gameIcon(kind)],
    [`sprite/changeSceneUI/${name}`, gameIcon(kind)],
    [`sprite/pushTipUI/${name}_bg`, gameIcon(kind)],
  ]);
  return Object.fromEntries(entries);
}

/** Gives each package its windows; their files also register the windows' classes. */
function uiPackages(): Record<string, Package> {
  // Without `eager` the values would be loaders, with no `content` to read.
  const files = import.meta.glob<{ content?: Definition }>(
    ['./**/*UI.ts', './flow/GamingUI*.ts', '!./gui/**', '!./art/**'],
    { eager: true },
  );
  const contents = new Map(
    Object.entries(files).map(([path, { content }]) => [path.slice(path.lastIndexOf('/') + 1, -'.ts'.length), content]),
  );
  // Each package needs a list in `windows`, even an empty one: the cast hides a missing one, and
  // `flatMap` would throw.
  const windowsIn = (pack: string) =>
    (windows[pack as keyof typeof windows] as readonly string[]).flatMap((name) => {
      const content = contents.get(name);
      // A name without content is dropped, or it would lay undefined over a component of the
      // package.
      return content ? [[name, content]] : [];
    });
  return Object.fromEntries(
    Object.entries(packages).map(([pack, content]) => [
      pack,
      { ...content, components: { ...content.components, ...Object.fromEntries(windowsIn(pack)) } },
    ]),
  );
}
