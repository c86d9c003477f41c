import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { importsOf, programFiles } from '../tools/imports';

/** The floors of the program around the games, from the ground up: each builds on those before it. */
const program = ['core', 'store', 'platform', 'flow', 'menu'];
const below = ['art', 'gui', 'engine'];
/** Who reaches up all the same, and why. */
const exceptions: Record<string, readonly string[]> = {
  // The save lives where the host keeps it, and on the game server.
  'core/save/saveStore.ts': ['platform/Platform'],
  'core/save/ServerStorageSystem.ts': ['platform/Platform', 'platform/GameServer', 'platform/HttpSystem'],
  // Once the save is read, the host is asked who plays.
  'core/save/StorageData.ts': ['platform/PlatformSystem'],
  // Each window that opens asks the store for its ad.
  'core/windows/UIWind.ts': ['store/Ad/Ad_Mgr'],
  // The start panel leads into the collection, and tells two classic games what was chosen before they are loaded.
  'store/panel/doors.ts': ['platform/ReportSystem'],
  'store/panel/classicGames.ts': ['classic/AnZanTing/AnZanTing_Data', 'classic/Pelimo/Pelimo_Data'],
  // The way back from a pause depends on what was chosen there.
  'store/ui/UI_Pause.ts': ['classic/AnZanTing/AnZanTing_Data'],
  // Classic games celebrate like levels, and the gift box holds a level up.
  'store/components/resultFrame.ts': ['flow/results/celebration'],
  'store/ui/UI_Box.ts': ['flow/levels/LevelRoot'],
  // An outcome shows the chosen figure, and names windows while debugging.
  'flow/results/resultPage.ts': ['menu/skins/SkinSystem'],
  'flow/levels/MainUIUtils.ts': ['menu/GameDrive'],
};
/** The folders that files of a folder may import besides their own. */
const allowed: Record<string, readonly string[]> = {
  engine: [],
  view: ['engine'],
  gui: ['engine'],
  art: ['gui', 'engine'],
  ...Object.fromEntries(program.map((name, floor) => [name, [...program.slice(0, floor), ...below]])),
  kits: [...program, ...below],
  games: ['kits', ...program, ...below],
  classic: ['kits', ...program, ...below],
  // The entrance finds games and kits without naming them.
  start: ['view', ...program, ...below],
};
/** Games are rooms of their own: what two of them need belongs in their group's `common`, or in the kits. */
const rooms: Record<string, number> = { games: 3, classic: 2 };

const files = programFiles();

function mayImport(file: string, target: string): boolean {
  const parts = file.split('/');
  const [folder, group] = parts;
  const own = parts.slice(0, rooms[folder] ?? 1).join('/');
  const open = [
    own,
    ...(allowed[folder] ?? []),
    ...(folder === 'games' ? [`games/${group}/common`] : []),
    ...(exceptions[file] ?? []),
  ];
  return open.some((room) => `${target}/`.startsWith(`${room}/`));
}

const wrongImports = (file: string): string[] =>
  importsOf(file)
    .filter((target) => !mayImport(file, target))
    .map((target) => `${file} imports ${target}`);

test.each([
  ['games/a/one/level.ts', 'games/a/common/cups/Cup', true],
  ['games/a/common/cups/Cup.ts', 'games/a/common/pipes/Pipe', true],
  ['games/a/one/level.ts', 'games/a/oneMore/level', false],
  ['games/a/one/level.ts', 'games/b/common/cups/Cup', false],
  ['games/a/common/cups/Cup.ts', 'games/a/one/level', false],
  ['kits/shapes/outline.ts', 'games/a/common/cups/Cup', false],
])('%s may import %s: %s', (file, target, may) => {
  expect(mayImport(file, target)).toBe(may);
});

test('imports go one way, and no game knows another', () => {
  expect(files.flatMap(wrongImports)).toEqual([]);
});

test('in games, chance comes from seeded sources', () => {
  const rules = files.filter((file) => /^(kits|games|classic)\//.test(file));
  expect(rules.filter((file) => /\bMath\.random\b/.test(readFileSync(join('src', file), 'utf8')))).toEqual([]);
});
