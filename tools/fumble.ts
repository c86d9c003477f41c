// Plays with random fingers and tells what breaks: errors, freezes, lost progress, and how much is won by chance.
// Rewarded videos end as in a store: late, and some without their reward.
//   npm run fumble                 the menus and all games
//   npm run fumble -- menu 52 103  the menus and these kinds
//   npm run fumble -- lineHome     a game's folder names it, too, by its name or path
//   npm run fumble -- brief        a short run of each, as in `npm test all`
// SEED=1 is the first of RUNS=2 seeds a kind, each ROUNDS=9 levels long. The same seed gives the same run.
import { availableParallelism } from 'node:os';
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { registerAll } from '../src/start/registry';
import { Fumbler } from './fumble/Fumbler';
import { Count, type Fault, type Job, newCounts, placeIn } from './fumble/job';
import { Watch } from './fumble/Watch';
import { byNumber } from './gameTable';
import { boardsWhere, ownBoards } from './proof/boards';
import { countSet } from './setting';

const thorough = { runs: 2, rounds: 9, seconds: 60 };
const brief = { runs: 1, rounds: 3, seconds: 10 };
/** Milliseconds without a step after which a run counts as hanging. */
const patience = 60000;

function jobsOf(words: readonly string[]): Job[] {
  registerAll();
  const { runs, rounds, seconds } = words.includes('brief') ? brief : thorough;
  const asked = words.filter((word) => word !== 'brief').map(byNumber);
  const boards = asked.length ? boardsWhere(({ kind }) => asked.includes(`${kind}`)) : ownBoards();
  const kinds = asked.length ? asked : ['menu', ...new Set(boards.map(({ kind }) => `${kind}`))];
  return kinds.flatMap((kind) => {
    const levels = boards.filter((board) => `${board.kind}` === kind).map(({ level }) => level);
    if (!levels.length && kind !== 'menu') {
      console.error(`${kind}: no such game is built`);
      process.exit(1);
    }
    return Array.from({ length: countSet('RUNS', runs) }, (_, run) => {
      const seed = Number(process.env.SEED ?? 1) + run;
      return { kind, seed, levels, rounds: countSet('ROUNDS', rounds), seconds, counts: newCounts() };
    });
  });
}

/** Each job has a thread of its own, so that it begins as the program does. */
async function runApart(job: Job, note: (fault: Fault) => void): Promise<void> {
  const worker = new Worker(new URL(import.meta.url), { workerData: job });
  worker.on('message', note);
  worker.on('error', (error) => note({ sort: 'error', text: `${error.stack}`, where: placeIn(job) }));
  let last = '';
  const guard = setInterval(() => {
    if (last === placeIn(job)) {
      note({ sort: 'freeze', text: `an endless step in ${job.kind}`, where: last });
      worker.terminate();
    }
    last = placeIn(job);
  }, patience);
  await new Promise((done) => worker.on('exit', done));
  clearInterval(guard);
}

function summarize(jobs: readonly Job[], faults: readonly Fault[]): void {
  const sum = (some: readonly Job[], what: Count) => some.reduce((all, { counts }) => all + counts[what], 0);
  for (const kind of new Set(jobs.map((job) => job.kind))) {
    const own = jobs.filter((job) => job.kind === kind);
    const touches = `${sum(own, Count.touches)} touches`;
    const chance = `${sum(own, Count.won)} of ${sum(own, Count.tried)} levels won by chance`;
    console.log(kind === 'menu' ? `menu: ${touches}` : `${kind} ${GameTypeDef[Number(kind)]}: ${touches}, ${chance}`);
  }
  const count = (sort: Fault['sort']) => faults.filter((fault) => fault.sort === sort).length;
  console.log(
    `${sum(jobs, Count.touches)} touches, ${count('error')} errors, ${count('freeze')} freezes, ${count('lost')} lost`,
  );
}

async function lead(): Promise<void> {
  const jobs = jobsOf(process.argv.slice(2));
  const faults = new Map<string, Fault>();
  /** A fault is told once, whatever numbers it names. */
  const note = (fault: Fault) => {
    const key = fault.sort === 'freeze' ? fault.text : fault.text.replace(/\d+|\ncfg.*/g, '');
    if (faults.has(key)) return;
    faults.set(key, fault);
    console.log(`${fault.sort.toUpperCase()} ${fault.text}\n  ${fault.where}`);
  };
  const queue = jobs.values();
  const work = async () => {
    for (const job of queue) await runApart(job, note);
  };
  await Promise.all(Array.from({ length: countSet('THREADS', availableParallelism()) }, work));
  summarize(jobs, [...faults.values()]);
  process.exit(faults.size ? 1 : 0);
}

async function work(job: Job): Promise<void> {
  await new Fumbler(job, new Watch(job, (fault) => parentPort!.postMessage(fault))).play();
  process.exit();
}

// Not awaited: modules that load later import this one, and would wait for it in turn.
if (isMainThread) lead();
else work(workerData as Job);
