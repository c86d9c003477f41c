import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Whose pictures every player has got before he opens a game. */
const early = ['art/panels', 'art/ui', 'flow', 'menu', 'store'];
const icon = /~icons\/[\w/-]+\?raw/g;
const mark = '&drawn-by=';

/**
 * Gives every file of a game that draws with pictures of the set its own copies of them. Shared among games, they would
 * be hundreds of files of a few bytes, and a game would wait for a hundred of them.
 */
export function ownIcons(): Plugin {
  let shared: ReadonlySet<string>;
  return {
    name: 'own-icons',
    enforce: 'pre',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    configResolved({ root }) {
      shared = new Set(early.flatMap((folder) => iconsIn(join(root, 'src', folder))));
    },
    async resolveId(source, importer) {
      if (!importer || !source.startsWith('~icons/') || shared.has(source)) return undefined;
      const found = await this.resolve(source, importer, { skipSelf: true });
      return found && `\0${found.id}${mark}${importer}`;
    },
    async load(id) {
      if (!id.startsWith('\0~icons/')) return undefined;
      const { code } = await this.load({ id: id.slice(1, id.indexOf(mark)) });
      return code;
    },
  };
}

const iconsIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .flatMap((entry) => readFileSync(join(entry.parentPath, entry.name), 'utf8').match(icon) ?? []);
