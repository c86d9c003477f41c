/*
 * Builds the site once, in memory, and checks the size and content of what the page needs at the
 * start. `beforeAll` fills three lists that the tests only read: the files that `index.html`
 * names, the modules inside those, and all chunks by file name. The last two tests go beyond the
 * start and look at all chunks.
 */
import { gzipSync } from 'node:zlib';
import { build, parseAst, type Rolldown } from 'vite';
import { beforeAll, expect, test } from 'vitest';

const kilobyte = 1000;
let files: (Rolldown.OutputChunk | Rolldown.OutputAsset)[];
let modules: [id: string, code: string][];
let chunks: Map<string, Rolldown.OutputChunk>;

/** Of the built site, what a browser fetches before the start panel can be used. */
beforeAll(async () => {
  const { output } = (await build({ logLevel: 'silent', build: { write: false } })) as Rolldown.RolldownOutput;
  chunks = new Map(output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file]] : [])));
  const page = String(output.find((file): file is Rolldown.OutputAsset => file.fileName === 'index.html')?.source);
  // A file belongs to the start if its name stands anywhere in the page's text, so chunks that are
  // only imported later on, and not named there, stay out.
  files = output.filter(({ fileName }) => page.includes(fileName));
  modules = files.flatMap((file) =>
    file.type === 'chunk'
      ? Object.entries(file.modules).map(([id, { code }]): [string, string] => [id, code ?? ''])
      : [],
  );
}, 120000);

test('the start stays below 600 KB', () => {
  const sizes = files.map((file) => (file.type === 'chunk' ? gzipSync(file.code) : file.source).length);
  const sum = sizes.reduce((a, b) => a + b);
  // An upper limit alone would also pass if hardly any file had been matched by name.
  expect(sum).toBeGreaterThan(200 * kilobyte);
  expect(sum).toBeLessThan(600 * kilobyte);
});

test("it holds neither the games' characters nor more figures than it shows", () => {
  expect(files.filter(({ fileName }) => fileName.includes('later-'))).toEqual([]);
  const figures = modules.filter(([id]) => id.includes('/art/figures/cast/'));
  expect(figures.length, 'menus and windows import a figure from its own file, not from cast.ts').toBeLessThan(20);
});

test('all games together bring along little more than their lists', () => {
  const code = modules.flatMap(([id, text]) => (/\/src\/(games|kits)\//.test(id) ? [text] : [])).join('');
  expect(gzipSync(code).length, "sentences belong in the `texts` of a game's bundle").toBeLessThan(80 * kilobyte);
});

test('a game comes in about a dozen files, on average', () => {
  // `found` is shared by the whole recursion, so a chunk that is reached in two ways counts once
  // and a circle of imports ends. The game's own chunk counts as well.
  const withImports = (name: string, found = new Set<string>()): Set<string> => {
    if (found.has(name)) return found;
    found.add(name);
    for (const next of chunks.get(name)?.imports ?? []) withImports(next, found);
    return found;
  };
  const games = [...chunks.values()].filter(({ facadeModuleId }) => facadeModuleId?.match(/\/games\/.*\/bundle\.ts$/));
  const counts = games.map(({ fileName }) => withImports(fileName).size);
  expect(counts.length).toBeGreaterThan(150);
  expect(counts.reduce((a, b) => a + b) / counts.length).toBeLessThan(20);
});

test('phones of a few years ago can read all of it', () => {
  const codes = [...chunks.values()].map(({ fileName, code }): [string, string] => [fileName, code]);
  const behind = codes.filter(([, code]) => /\(\?<[=!]/.test(code));
  expect(
    behind.map(([name]) => name),
    'iOS 15 knows no expressions that look behind',
  ).toEqual([]);
  // The word alone may stand in a string, so it only picks the chunks that are worth parsing; the
  // tree then decides.
  const awaits = codes.filter(([, code]) => /\bawait\b/.test(code) && waitsOutside(parseAst(code).body));
  expect(
    awaits.map(([name]) => name),
    'they know `await` in functions only',
  ).toEqual([]);
});

/** Whether a program waits for something before it has begun. */
function waitsOutside(part: unknown): boolean {
  // Strings, numbers and null end the walk. Arrays have no `type` and are walked through like
  // nodes.
  if (typeof part !== 'object' || !part) return false;
  const type = 'type' in part ? String(part.type) : '';
  return (
    type === 'AwaitExpression' || (!/Function|PropertyDefinition/.test(type) && Object.values(part).some(waitsOutside))
  );
}
