// The levels of a game as a phone shows them, with their solutions: /tools/pages/levels.html?type=52&from=21
// `levels=1,5-8` names them, `spread` takes some from all over the list, `plain` leaves the solutions out, `tip`
// opens the tip window; `size=390x844`, `ratio=2` and `wait=3` (seconds) say how and when they are seen. `play`
// shows each while its solution is played, `moves=[…]` while those moves are.
// Games that list no levels show their sample boards: ?type=8, ?type=40.
import { fontUrl } from '../../src/art/drawing/font';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { numbersOf } from '../../src/core/catalogue/levelRecords';
import { importBundle } from '../../src/engine';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { registerAll } from '../../src/start/registry';
import { loadFont, loadLaterFont } from '../../src/view/font';
import { boardsWhere } from '../proof/boards';
import { proofOf, silence, takeErrors } from '../proof/game';
import { stageNames } from '../proof/stages';
import { listSamples } from '../sheet/samples';
import { openScreen, picturesOfPlay } from '../sheet/screens';
import { ideaLines, type Listed, lengthsByTenths, spread } from '../sheet/summary';

const query = new URLSearchParams(location.search);
const kind = Number(query.get('type') ?? 52);
const [width, height] = (query.get('size') ?? '390x844').split('x').map(Number);
const ratio = Number(query.get('ratio') ?? 1);
const [perPage, heading, gap] = [12, 46, 8];
const sheet = document.querySelector('canvas')!;
const faults: string[] = [];

/** Every stage of every level that is built. */
async function listStages(): Promise<(Listed & { index: number })[]> {
  const listed = [];
  for (const board of boardsWhere((board) => board.kind === kind)) {
    const { solutions, ideas } = await proofOf(board);
    for (const [index, name] of stageNames(board).entries())
      listed.push({ level: board.level, index, idea: ideas[name], solution: solutions[name] });
  }
  return listed;
}

function levelsAsked(count: number, isStaged: boolean): number[] {
  if (query.has('levels')) return numbersOf(query.get('levels')!);
  if (query.has('spread')) return spread(count, isStaged ? 9 : perPage);
  return Array.from({ length: perPage }, (_, i) => Number(query.get('from') ?? 1) + i);
}

async function draw(shown: readonly (Listed & { index: number })[], isStaged: boolean): Promise<void> {
  const wait = query.has('wait') ? Number(query.get('wait')) : undefined;
  const screen = await openScreen({ width, height, ratio, marks: !query.has('plain'), tip: query.has('tip'), wait });
  const moves = query.has('moves') ? JSON.parse(query.get('moves')!) : undefined;
  const isPlayed = query.has('play') || query.has('moves');
  const each = isPlayed ? picturesOfPlay : 1;
  const columns = isPlayed ? each : Math.min(shown.length, shown.length > 18 ? 8 : 6);
  sheet.width = ratio * (columns * (width + gap) - gap);
  sheet.height = ratio * Math.ceil((each * shown.length) / columns) * (heading + height);
  const pen = sheet.getContext('2d', { willReadFrequently: true })!;
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.scale(ratio, ratio);
  pen.fillStyle = '#000';
  for (const [place, { level, index, idea = '' }] of shown.entries()) {
    const title = isStaged ? `${level}.${index + 1}` : String(level);
    let at = place * each;
    const keep = (picture: HTMLCanvasElement, words = idea) => {
      const x = (at % columns) * (width + gap);
      const y = Math.floor(at++ / columns) * (heading + height) + heading;
      pen.font = 'bold 36px sans-serif';
      pen.fillText(title, x + 4, y - 9);
      const taken = pen.measureText(title).width + 18;
      pen.font = '26px sans-serif';
      pen.fillText(words, x + taken, y - 10, width - taken);
      pen.drawImage(picture, x, y, width, height);
    };
    try {
      if (isPlayed) await screen.inPlay({ kind, level }, index, keep, moves);
      else await screen.atRest({ kind, level }, index, keep);
    } catch (error) {
      faults.push(`level ${title}: ${error}`);
    }
    faults.push(...takeErrors().map((error) => `level ${title}: ${error}`));
  }
}

async function show(): Promise<string[]> {
  const listed = await listStages();
  if (!listed.length) throw new Error(`Game ${kind} is not built.`);
  const count = LevelSystem.getLevelTotalCount(kind);
  for (let from = 1; from <= count; from += perPage) {
    const link = { href: `?type=${kind}&from=${from}${query.has('plain') ? '&plain' : ''}`, textContent: `${from}…` };
    document.querySelector('nav')!.append(Object.assign(document.createElement('a'), link));
  }
  const isStaged = listed.some(({ index }) => index > 0);
  const shown = levelsAsked(count, isStaged).flatMap((asked) => listed.filter(({ level }) => level === asked));
  if (!shown.length) throw new Error(`Game ${kind} has only ${count} levels.`);
  await draw(shown, isStaged);
  const lengths = [...new Set(listed.map(({ index }) => index))].map((index) => {
    const own = listed.filter((one) => one.index === index);
    return `moves by tenths${isStaged ? `, stage ${index + 1}` : ''}: ${lengthsByTenths(own)}`;
  });
  return [`${kind} ${GameTypeDef[kind]}: ${count} levels, ${listed.length} boards`, ...ideaLines(listed), ...lengths];
}

silence();
registerAll();
listSamples(kind);
// Levels are entered without a pause in which these could arrive.
await Promise.all([
  loadFont(fontUrl),
  loadLaterFont(fontUrl),
  ...['bundle1', 'sprite', 'HardGameIcon'].map(importBundle),
]);
// The game, which starts anew for each picture, would take this address for its own.
history.replaceState(null, '', location.pathname);
const lines = await show().catch((error) => {
  faults.push(String(error));
  return [];
});
history.replaceState(null, '', `?${query}`);
document.querySelector('pre')!.textContent = [...lines, ...faults].join('\n');
// For `npm run sheet`.
Object.assign(globalThis, { result: { lines, faults } });
