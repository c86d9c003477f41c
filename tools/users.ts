// Names the games that use some folders of src, as one line to copy: node tools/run.mjs users src/kits/pens
import { posix } from 'node:path';
import { GameLevelConfigJson } from '../src/core/catalogue/GameLevelConfig.json';
import { placeOf } from './gameTable';
import { importsOf, programFiles } from './imports';

const nameOf = (file: string) => file.replace(/(\/index)?\.ts$/, '');
const folders = process.argv.slice(2).map((folder) => nameOf(posix.relative('src', folder.replaceAll('\\', '/'))));
const isAsked = (name: string) => folders.some((folder) => !folder || `${name}/`.startsWith(`${folder}/`));

const imports = new Map(programFiles().map((file) => [nameOf(file), importsOf(file)]));
// They and all that import them, at whatever remove.
const users = new Set([...imports.keys()].filter(isAsked));
for (let known = 0; known < users.size; ) {
  known = users.size;
  for (const [name, targets] of imports) if (targets.some((target) => users.has(target))) users.add(name);
}

const games = GameLevelConfigJson.filter((game) => game.config.length && placeOf(game));
const found = games.filter((game) => users.has(`${placeOf(game)}/bundle`));
const which = found.length < games.length ? ` -- ${found.map(({ gameType }) => gameType).join(' ')}` : '';
console.log(found.length ? `Win the levels that use it, too: npm run prove${which}` : 'No level uses it.');
