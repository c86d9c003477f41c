import type { Plugin } from 'vite';

type InfoOf = (id: string) => { readonly importedIds: readonly string[] } | null;

/** What the first screen needs, what it fetches at once for the start panel, and what comes right after it. */
const waves: Readonly<Record<string, readonly string[]>> = {
  start: ['/src/start/main.ts'],
  panel: ['/src/start/collection.ts', '/src/store/bundles/store.ts', '/src/store/bundles/audio.ts'],
  icons: ['/src/menu/lists/gameIcons.ts'],
};

/** What so many games share comes in one file too, with the first of them; the physics come with games that fall. */
const manyGames = 24;
const physics = /physics|planck/;

/** PixiJS would fetch these for programs that draw and listen by its own means. */
const unused = /\/pixi\.js\/lib\/(environment-\w+\/\w+All|spritesheet\/init)\.mjs$/;
/** Nobody here draws particles or by WebGPU: only its part for strict hosts needs these, and they come with that. */
const forStrictHosts = /\/pixi\.js\/lib\/.*(particle-container|GpuUbo|WGSL)/;

/**
 * Packs what the start needs into one file for each wave, and what most games share into one more: on a phone's network
 * dozens of small ones cost seconds. The second wave is fetched before the program asks for it.
 */
export function startChunks(): Plugin {
  let root = '';
  let members: Map<string, string> | undefined;
  const waveOf = (id: string, infoOf: InfoOf) => {
    members ??= collect(root, infoOf);
    return members.get(id) ?? null;
  };
  return {
    name: 'start-chunks',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    config: () => ({
      build: {
        rolldownOptions: {
          output: {
            codeSplitting: {
              includeDependenciesRecursively: false,
              groups: [
                {
                  debugName: 'waves',
                  name: (id, context) => waveOf(id, (module) => context.getModuleInfo(module)),
                },
                { name: 'games', minShareCount: manyGames, test: (id) => !physics.test(id) },
              ],
            },
          },
        },
      },
    }),
    configResolved(config) {
      root = config.root;
    },
    buildStart() {
      members = undefined;
    },
    load: (id) => (unused.test(id) ? '' : undefined),
    transformIndexHtml(_html, { bundle }) {
      const early = Object.values(bundle ?? {}).filter((file) =>
        file.type === 'chunk'
          ? file.name === 'panel' || waves.panel.some((name) => file.facadeModuleId === root + name)
          : /letters-[^/]*\.woff2$/.test(file.fileName),
      );
      if (!early.length) return [];
      // The font first: the first screen waits for its letters.
      early.sort((a, b) => Number(a.type === 'chunk') - Number(b.type === 'chunk'));
      const files = JSON.stringify(early.map(({ fileName }) => `./${fileName}`));
      return [{ tag: 'script', children: `(${fetchNext})(${files})`, injectTo: 'head' as const }];
    },
  };
}

/**
 * Runs in the page, on its own. Asked for at once, the second wave would share the network with the first screen's
 * program; asked for with the first answer, it arrives when that is through. On a slow line it would still come in
 * between. Such a line shows itself by the small font, which comes clearly later than the even smaller first file: there
 * the second wave waits until the program is in. Only the letters don't, since the first screen needs them too.
 */
function fetchNext(files: readonly string[]): void {
  const slow = 100;
  const isProgram = (href: string) => href.endsWith('.js');
  const fetchAll = (wanted: readonly string[]) => {
    for (const href of wanted) {
      const how = isProgram(href) ? { rel: 'modulepreload', fetchPriority: 'low' } : { rel: 'preload', as: 'font' };
      document.head.append(Object.assign(document.createElement('link'), { ...how, href, crossOrigin: '' }));
    }
  };
  const programs = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
  const font = document.querySelector<HTMLLinkElement>('link[as=font]');
  if (!programs.length || !font) return;
  const [first, last] = [programs[0], programs[programs.length - 1]];
  const arrival = ({ href }: HTMLLinkElement) =>
    (performance.getEntriesByName(href)[0] as PerformanceResourceTiming | undefined)?.responseEnd ?? 0;
  first.addEventListener('load', () => fetchAll(files.filter((href) => !isProgram(href))));
  font.addEventListener('load', () => {
    const fetchPrograms = () => fetchAll(files.filter(isProgram));
    if (arrival(font) - arrival(first) > slow && !arrival(last)) last.addEventListener('load', fetchPrograms);
    else fetchPrograms();
  });
}

/** Every module that a wave's files import, at whatever remove; the first wave that needs one gets it. */
function collect(root: string, infoOf: InfoOf): Map<string, string> {
  const found = new Map<string, string>();
  for (const [wave, files] of Object.entries(waves)) {
    const open = files.map((file) => root + file);
    for (let id = open.pop(); id; id = open.pop()) {
      if (found.has(id) || forStrictHosts.test(id)) continue;
      found.set(id, wave);
      open.push(...(infoOf(id)?.importedIds ?? []));
    }
  }
  return found;
}
