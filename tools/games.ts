// Writes the table of all games: npm run games
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { gameTable, tableFile } from './gameTable';

mkdirSync(dirname(tableFile), { recursive: true });
writeFileSync(tableFile, gameTable());
console.log(tableFile);
