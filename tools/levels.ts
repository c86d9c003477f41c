// Makes the levels of games anew and writes each levels.json: npm run levels -- 52 blocksUpgrade, or the path of a folder
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { folderOf } from './gameTable';
import { levelNews, levelsIn } from './levelNews';

/** A maker gives each level under its prefab's number. */
interface Maker {
  make(): Record<string, unknown> | Promise<Record<string, unknown>>;
}

const makers = import.meta.glob<Maker>('../src/{games,classic}/**/maker.ts');
const words = process.argv.slice(2);
const makersNamed = (word: string) => {
  const folder = folderOf(word);
  return Object.keys(makers).filter((path) => path.endsWith(`/${folder}/maker.ts`));
};
const unknown = words.length ? words.filter((word) => makersNamed(word).length !== 1) : ['No game'];
if (unknown.length) {
  const folders = Object.keys(makers).map((path) => path.split('/').at(-2));
  console.error(`${unknown.join(', ')}: there are makers for ${folders.sort().join(', ')}`);
  process.exit(1);
}
// Levels that are tried out talk like the running game.
const { log } = console;
for (const output of ['log', 'info', 'warn', 'error'] as const) console[output] = () => {};
for (const path of new Set(words.flatMap(makersNamed))) {
  const levels = await (await makers[path]()).make();
  const lines = Object.entries(levels).map(([number, level]) => `${JSON.stringify(number)}: ${JSON.stringify(level)}`);
  const file = join(dirname(path).replace('../', ''), 'levels.json');
  const before = existsSync(file) ? levelsIn(readFileSync(file, 'utf8')) : {};
  // One level to a line, so that changes can be read.
  writeFileSync(file, `{\n${lines.join(',\n')}\n}\n`);
  log(`${file}: ${levelNews(before, levels).join('; ')}`);
}
