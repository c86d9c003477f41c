// Makes a game's levels anew and writes its levels.json: npm run levels blocksUpgrade, or the path of that folder
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { levelNews, levelsIn } from './levelNews';

/** A maker gives each level under its prefab's number. */
interface Maker {
  make(): Record<string, unknown> | Promise<Record<string, unknown>>;
}

const makers = import.meta.glob<Maker>('../src/{games,classic}/**/maker.ts');
const [wanted = 'No game'] = process.argv.slice(2);
const folder = relative('', wanted).replaceAll('\\', '/');
const found = Object.keys(makers).filter((path) => path.endsWith(`/${folder}/maker.ts`));
if (found.length !== 1) {
  const folders = Object.keys(makers).map((path) => path.split('/').at(-2));
  console.error(`${wanted}: there are makers for ${folders.sort().join(', ')}`);
  process.exit(1);
}
const [path] = found;
// Levels that are tried out talk like the running game.
const { log } = console;
for (const output of ['log', 'info', 'warn', 'error'] as const) console[output] = () => {};
const levels = await (await makers[path]()).make();
const lines = Object.entries(levels).map(([number, level]) => `${JSON.stringify(number)}: ${JSON.stringify(level)}`);
const file = join(dirname(path).replace('../', ''), 'levels.json');
const before = existsSync(file) ? levelsIn(readFileSync(file, 'utf8')) : {};
// One level to a line, so that changes can be read.
writeFileSync(file, `{\n${lines.join(',\n')}\n}\n`);
log(`${file}: ${levelNews(before, levels).join('; ')}`);
