import { GamingData } from '../../src/core/app/GamingData';
import { device, runtime, seeded, stage } from '../../src/engine';
import { Count, type Fault, type Job, placeIn } from './job';
import { liveNodes, lock, windows } from './screen';

/** Seconds that a player would wait before he calls the game frozen. */
const patience = 20;
/** Milliseconds of a step that is a freeze even on a crowded machine. */
const longestStep = 5000;

const wordsOf = (part: unknown) => String((part as Error)?.stack ?? part).replace(/file:\S*\//g, '');

/** Runs the stage of this thread so that a seed always gives the same run, and tells what goes wrong in it. */
export class Watch {
  /** Modules on their way. The stage waits for them, so that they always come in the same step. */
  private loading = 0;
  private saved = '';
  /** "kind:level" of all that the save holds as won. */
  private progress: string[] = [];

  constructor(
    private readonly job: Job,
    private readonly tell: (fault: Fault) => void,
  ) {
    this.hearErrors();
    this.fixLuckAndClock();
    this.followSteps();
  }

  report(sort: Fault['sort'], text: string): void {
    const place = `kind ${GamingData.curGameType} level ${GamingData.curGameLevel} [${windows()}]`;
    this.tell({ sort, text, where: `${placeIn(this.job)}: ${place}` });
  }

  async run(seconds: number, isDone = () => false): Promise<void> {
    for (let left = seconds * 60; left > 0 && !isDone(); left--) {
      stage.step();
      while (this.loading) await new Promise((next) => setTimeout(next, 1));
    }
  }

  /** Whatever keeps touches away must end by itself. */
  async outwait(): Promise<void> {
    await this.run(patience, () => !lock());
    if (lock()) this.report('freeze', `${lock()} holds kind ${GamingData.curGameType} for ${patience} s`);
  }

  private hearErrors(): void {
    const tell = (...parts: unknown[]) => this.report('error', parts.map(wordsOf).join(' ').split('\n', 4).join('\n'));
    for (const output of ['log', 'info', 'warn'] as const) console[output] = () => {};
    // The program replaces the console's functions at its start.
    Object.defineProperty(console, 'error', { get: () => tell, set: () => {} });
  }

  private fixLuckAndClock(): void {
    Math.random = seeded(this.job.seed);
    Date.now = () => Date.UTC(2030, 0, 9) + Math.round(stage.now);
    globalThis.Date = new Proxy(Date, {
      construct: (Real, parts) => Reflect.construct(Real, parts.length ? parts : [Real.now()]),
    });
  }

  private followSteps(): void {
    const { answer, step } = stage;
    device.connect = async () => this.loading++;
    stage.answer = (fn) => {
      if (!runtime.inStep) this.loading = Math.max(0, this.loading - 1);
      answer.call(stage, fn);
    };
    stage.step = () => {
      const begun = performance.now();
      step.call(stage);
      if (performance.now() - begun > longestStep) this.report('freeze', `a step takes seconds in ${this.job.kind}`);
      if (Atomics.add(this.job.counts, Count.steps, 1) % 20) return;
      this.inspectPlaces();
      this.inspectSave();
    };
  }

  private inspectPlaces(): void {
    const bad = liveNodes().find(
      ({ x, y, angle, scaleX, scaleY, width, height }) =>
        !Number.isFinite(x + y + angle + scaleX + scaleY + width + height),
    );
    if (bad) this.report('error', `NaN in the place of ${bad.parent?.name}/${bad.name}`);
  }

  private inspectSave(): void {
    const text = device.storage.get('playerData') ?? '';
    if (text === this.saved) return;
    this.saved = text;
    try {
      const kinds: unknown[][] = JSON.parse(text).levelMsgMap;
      const now = kinds.flatMap((states, kind) => (states ?? []).flatMap((won, at) => (won ? [`${kind}:${at}`] : [])));
      for (const entry of this.progress) if (!now.includes(entry)) this.report('lost', `the save has lost ${entry}`);
      this.progress = now;
    } catch {
      this.report('lost', 'the save does not parse');
    }
  }
}
