import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, sep } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';

const root = join(import.meta.dirname, '..');
const { resolve } = createRequire(import.meta.url);
const chineseFile = resolve('@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2');
const latinFile = resolve('@fontsource/fredoka/files/fredoka-latin-500-normal.woff2');

/** Digits, Latin letters and signs of arithmetic have a font of their own: in the Chinese one a 0 reads as a box. */
const latin = `${String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i))}×÷−`;

/** Chinese characters are all equally wide; only others are listed. */
const usualAdvance = 920;

/**
 * Gives the game its fonts as `virtual:font`. A build carries only the characters that stand somewhere in `src`, and
 * those that only games show in a file that comes after the start. The development server hands out the whole Chinese
 * font, so that new words need no restart.
 */
export function font(): Plugin {
  const id = '\0virtual:font';
  let building = false;
  return {
    name: 'font',
    configResolved(config) {
      building = config.command === 'build';
    },
    // The browser fetches it beside the program, not after it. The Chinese one is larger and comes with the second wave.
    transformIndexHtml(_html, { bundle }) {
      const fonts = Object.keys(bundle ?? {}).filter((name) => /latin-[^/]*\.woff2$/.test(name));
      return fonts.map((name) => ({
        tag: 'link',
        attrs: { rel: 'preload', as: 'font', type: 'font/woff2', href: `./${name}`, crossorigin: '' },
        injectTo: 'head' as const,
      }));
    },
    resolveId: (source) => (source === 'virtual:font' ? id : undefined),
    async load(wanted, options) {
      if (wanted !== id) return undefined;
      const advances = [...(await fontAdvances())].filter(([, advance]) => advance !== usualAdvance);
      const table = `export const advances = ${JSON.stringify(Object.fromEntries(advances))};`;
      // Programs without a screen measure texts but draw none.
      const files = options?.ssr ? {} : await fontFiles(building);
      const addresses = (['latin', 'chinese', 'later'] as const).map((name) =>
        files[name]
          ? `export { default as ${name} } from ${JSON.stringify(`${files[name]}?url`)};`
          : `export const ${name} = '';`,
      );
      return [table, ...addresses].join('\n');
    },
  };
}

async function fontFiles(building: boolean): Promise<{ latin?: string; chinese?: string; later?: string }> {
  const files = { latin: await cutFont('latin', latinFile, latin), chinese: chineseFile };
  if (!building) return files;
  const first = charactersInUse(isShownAtStart);
  const later = [...charactersInUse()].filter((character) => !first.has(character));
  return {
    ...files,
    chinese: await cutFont('letters', chineseFile, [...first].join('')),
    later: await cutFont('later', chineseFile, later.join('')),
  };
}

async function cutFont(name: string, file: string, characters: string): Promise<string> {
  const cut = await subsetFont(readFileSync(file), characters, {
    targetFormat: 'woff2',
    keepFeatures: [],
    noHinting: true,
  });
  const target = join(root, '.cache', `${name}.woff2`);
  mkdirSync(join(root, '.cache'), { recursive: true });
  writeFileSync(target, cut);
  return target;
}

/** Whether a file below `src` has words that may be seen before any game is opened. */
export const isShownAtStart = (file: string): boolean => !/^(games|classic|kits)\/|^art\/(sound|motions)/.test(file);

/** Space goes before a comment; without it, addresses and file patterns in strings would count as one. */
const comments = /(?:^|\s)(?:\/\/.*|\/\*[\s\S]*?\*\/)/gm;

/** Every character beyond ASCII that the code or level data of these files may show. */
export function charactersInUse(counts: (file: string) => boolean = () => true): Set<string> {
  const result = new Set<string>();
  for (const name of readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })) {
    if (!/\.(ts|json)$/.test(name) || /\.(test|d)\.ts$/.test(name) || !counts(name.replaceAll(sep, '/'))) continue;
    const text = readFileSync(join(root, 'src', name), 'utf8').replace(comments, '');
    for (const [character] of text.matchAll(/[^\0-\x7f]/gu)) result.add(character);
  }
  return result;
}

/** The advance of every character that can be shown, in thousandths of the letter size. */
export async function fontAdvances(): Promise<Map<string, number>> {
  const latinAdvances = [...(await advancesOf(latinFile))].filter(([character]) => latin.includes(character));
  return new Map([...(await advancesOf(chineseFile)), ...latinAdvances]);
}

async function advancesOf(file: string): Promise<Map<string, number>> {
  const data = await subsetFont(readFileSync(file), undefined, {
    keepAllGlyphs: true,
    targetFormat: 'truetype',
    keepFeatures: [],
  });
  const tables = new Map<string, number>();
  for (let i = 0; i < data.readUInt16BE(4); i++) {
    const at = 12 + i * 16;
    tables.set(data.toString('latin1', at, at + 4), data.readUInt32BE(at + 8));
  }
  const unitsPerSize = data.readUInt16BE(tables.get('head')! + 18);
  const lastAdvance = data.readUInt16BE(tables.get('hhea')! + 34) - 1;
  const result = new Map<string, number>();
  for (const [code, glyph] of characterMap(data, tables.get('cmap')!)) {
    const advance = data.readUInt16BE(tables.get('hmtx')! + 4 * Math.min(glyph, lastAdvance));
    result.set(String.fromCodePoint(code), Math.round((advance * 1000) / unitsPerSize));
  }
  return result;
}

/** Pairs of character code and glyph, from the map's table of segments (format 4). */
function* characterMap(data: Buffer, cmap: number): Generator<[code: number, glyph: number]> {
  const offsets = Array.from({ length: data.readUInt16BE(cmap + 2) }, (_, i) => data.readUInt32BE(cmap + 8 + i * 8));
  const table = offsets.map((offset) => cmap + offset).find((at) => data.readUInt16BE(at) === 4);
  if (table === undefined) throw new Error('The font has no character map that can be read here.');
  const size = data.readUInt16BE(table + 6);
  for (let i = 0; i < size; i += 2) {
    const [end, start] = [data.readUInt16BE(table + 14 + i), data.readUInt16BE(table + 16 + size + i)];
    const delta = data.readUInt16BE(table + 16 + 2 * size + i);
    const offsetAt = table + 16 + 3 * size + i;
    const offset = data.readUInt16BE(offsetAt);
    for (let code = start; code <= end && code < 0xffff; code++) {
      const stored = offset ? data.readUInt16BE(offsetAt + offset + 2 * (code - start)) : code;
      const glyph = stored && (stored + delta) & 0xffff;
      if (glyph) yield [code, glyph];
    }
  }
}
