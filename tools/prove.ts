// Wins every level by its stored solution, and sees that none is won by waiting:
//   npm run prove                  all games
//   npm run prove -- 52 103        these kinds
//   npm run prove -- 52:1,7,20-23  these levels; a game's folder names it, too: lineHome:7, src/games/drawing/lineHome
//   npm run prove -- brief         the first, a middle and the last level of every game
//   npm run prove -- --hand 52     wins them with a hand as people have it, on a slow phone
//   npm run prove -- --hand        so the same three levels of every game
// SEED=2 is another hand. The same seed gives the same run.
import { availableParallelism } from 'node:os';
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { registerAll } from '../src/start/registry';
import { byNumber } from './gameTable';
import { boardsNamed, oneByOne, sampleBoards } from './proof/boards';
import { proveByHand } from './proof/byHand';
import { type Board, silence } from './proof/game';
import { PictureBook, type Print, pictureBook } from './proof/pictures';
import { prove } from './proof/prove';
import { countSet } from './setting';

interface Work {
  boards: Board[];
  byHand: boolean;
  /** The next board that nobody has taken. */
  next: SharedArrayBuffer;
}
interface Result {
  at: number;
  fault?: string;
  seconds: number;
  pictures: Print[];
}

async function work({ boards, byHand, next }: Work): Promise<void> {
  const counter = new Int32Array(next);
  const write = console.error;
  silence();
  for (let at = Atomics.add(counter, 0, 1); at < boards.length; at = Atomics.add(counter, 0, 1)) {
    const begun = performance.now();
    const fault = await (byHand ? proveByHand : prove)(boards[at]);
    const seconds = (performance.now() - begun) / 1000;
    parentPort!.postMessage({ at, fault, seconds, pictures: pictureBook.takeNews() } satisfies Result);
  }
  console.error = write;
}

async function lead(): Promise<void> {
  registerAll();
  const words = process.argv
    .slice(2)
    .filter((word) => word !== '--hand')
    .map(byNumber)
    .flatMap(oneByOne);
  const byHand = process.argv.includes('--hand');
  const isBrief = words.length ? `${words}` === 'brief' : byHand;
  const { boards, missing } = isBrief ? { boards: sampleBoards(), missing: [] } : boardsNamed(words);
  const results: Result[] = [];
  const workerData: Work = { boards, byHand, next: new SharedArrayBuffer(4) };
  const count = Math.min(boards.length, countSet('THREADS', availableParallelism()));
  await Promise.all(
    Array.from(
      { length: count },
      () =>
        new Promise<void>((resolve, reject) => {
          const worker = new Worker(new URL(import.meta.url), { workerData });
          worker.on('message', (result: Result) => results.push(result));
          worker.on('error', reject);
          worker.on('exit', () => resolve());
        }),
    ),
  );
  // Each thread has compared only the pictures of its own boards.
  const book = new PictureBook();
  for (const result of results) {
    for (const print of result.pictures) book.addPrint(print);
    const [clash] = book.takeFaults();
    result.fault ??= clash;
  }
  const kinds = [...new Set(boards.map(({ kind }) => kind))];
  for (const kind of kinds) {
    const own = results.filter(({ at }) => boards[at].kind === kind);
    const failed = own.filter(({ fault }) => fault).sort((a, b) => a.at - b.at);
    const seconds = own.reduce((sum, result) => sum + result.seconds, 0);
    const name = `${kind} ${GameTypeDef[kind]}`;
    console.log(
      `${name}: ${own.length} boards, ${own.length - failed.length} proven, ${failed.length} failed, ${seconds.toFixed(1)} s`,
    );
    for (const { at, fault } of failed.slice(0, 20)) console.log(`  level ${boards[at].level}: ${fault}`);
    if (failed.length > 20) console.log(`  and ${failed.length - 20} more`);
  }
  const passed = results.filter(({ fault }) => !fault).length;
  for (const word of missing.slice(0, 20)) console.log(`${word}: no such level is built`);
  if (missing.length > 20) console.log(`and ${missing.length - 20} more`);
  const failed = boards.length - passed + missing.length;
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

if (isMainThread) await lead();
else await work(workerData as Work);
