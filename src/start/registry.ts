import { resources, usualSounds } from '../art/resources';
import { packages } from '../art/ui/packages';
import { program } from '../core/app/program';
import { gamePlaces } from '../core/catalogue/GameLevelConfig.json';
import { windows } from '../core/windows/UIDef';
import { addBundle, audio, type BundleContent, registerBundle } from '../engine';
import type { Definition, Package } from '../gui';
import '../flow/levels/EntranceScene';

type Loader = () => Promise<{ default: BundleContent }>;

/** Other games' assets lie under this name too. */
const sharedBundle = 'bundle1';

/**
 * The icons of all games are many, so a browser gets them when the first one is asked for. Tests and proofs,
 * which never wait for the outside, have them from the start.
 */
const loadIcons = async () => {
  await program.settled;
  return import('../menu/lists/gameIcons');
};
const icons = import.meta.env.SSR ? (await loadIcons()).default : undefined;

/** Finds all games, windows and shared assets. Nothing else knows which there are. */
export function registerAll(): void {
  registerGames();
  registerShared();
}

function registerGames(): void {
  const games = import.meta.glob<{ default: BundleContent }>('../games/*/*/bundle.ts');
  for (const [path, load] of Object.entries(games)) {
    const names = gamePlaces.get(path.slice('../games/'.length, -'/bundle.ts'.length));
    for (const name of names ?? []) if (name !== sharedBundle) registerBundle(name, load as Loader);
  }
  const classics = import.meta.glob<{ default: BundleContent }>('../classic/*/bundle.ts');
  for (const [path, load] of Object.entries(classics)) registerBundle(path.split('/')[2], load as Loader);
}

/** Windows and shared assets, for tests that bring games of their own. */
export function registerShared(): void {
  registerBundle(sharedBundle, () => import('../art/bundle1'));
  // Shared sounds came with the program: from the first time on, who starts one can stop it.
  addBundle('resources', resources).keepAll('sound');
  for (const clip of usualSounds) audio.prepare(clip);
  for (const name of ['sprite', 'HardGameIcon'])
    if (icons) addBundle(name, icons);
    else registerBundle(name, loadIcons);
  addBundle('fgui', { package: uiPackages() });
}

/** Gives each package its windows; their files also register the windows' classes. */
function uiPackages(): Record<string, Package> {
  const files = import.meta.glob<{ content?: Definition }>(
    ['../**/*UI.ts', '../flow/windows/GamingUI*.ts', '!../gui/**', '!../art/**'],
    { eager: true },
  );
  const contents = new Map(
    Object.entries(files).map(([path, { content }]) => [path.slice(path.lastIndexOf('/') + 1, -'.ts'.length), content]),
  );
  const windowsIn = (pack: string) =>
    (windows[pack as keyof typeof windows] as readonly string[]).flatMap((name) => {
      const content = contents.get(name);
      return content ? [[name, content]] : [];
    });
  return Object.fromEntries(
    Object.entries(packages).map(([pack, content]) => [
      pack,
      { ...content, components: { ...content.components, ...Object.fromEntries(windowsIn(pack)) } },
    ]),
  );
}
