import { App } from '../../src/core/app/App';
import type { Event } from '../../src/core/app/Event';
import { EventDef } from '../../src/core/app/EventDef';
import { GamingData } from '../../src/core/app/GamingData';
import { importBundle, instantiate, registerBundle, seeded, seedOf, stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelOutcome } from '../../src/flow/rules/LevelOutcome';
import type { GameProof } from '../../src/kits/gameBundle';
import { playOut } from '../../src/kits/replay/playOut';
import { switchGame } from '../../src/menu/lists/listedGames';
import { storeBundles } from '../../src/store/bundles';
import { mainPortrait } from '../../src/store/MyMain';
import { moveBars } from '../proof/changingHeight';
import { Fingers } from './Fingers';
import { Count, type Job } from './job';
import { exitKey, grid, isBare, isHome, keyNamed, middleOf, windows } from './screen';
import { slowVideos } from './slowVideos';
import type { Watch } from './Watch';

/** A browser's bars go and come back, whatever the fingers do meanwhile; each `next()` is one step. */
function* bars(): Generator<unknown> {
  for (let steps = 0; ; steps++) yield moveBars(steps, 100);
}

/** A player who starts the program, then round after round enters a level, touches anything, and finds the menu again. */
export class Fumbler {
  private readonly random: () => number;
  private readonly fingers: Fingers;
  /** Stages won since the level was entered. */
  private wins = 0;
  /** While a window lies over the level behind which the fingers go on. */
  private looksAside = false;

  constructor(
    private readonly job: Job,
    private readonly watch: Watch,
  ) {
    this.random = seeded(seedOf(job.kind, job.seed));
    this.fingers = new Fingers(this.random, () => job.counts[Count.touches]++);
  }

  async play(): Promise<void> {
    const { levels, rounds, seconds } = this.job;
    await this.start();
    for (let round = 0; (await this.goHome()) && round < rounds; round++) {
      if (levels.length) await this.playLevel(round);
      await this.fumble(levels.length ? seconds : 2 * seconds, () => isBare() && this.random() < 0.85);
    }
  }

  private async start(): Promise<void> {
    const early = { ...storeBundles, game: () => import('../../src/start/collection') };
    for (const [name, load] of Object.entries(early)) registerBundle(name, load);
    stage.root.add(instantiate(mainPortrait));
    await this.watch.run(4);
    // With luck of its own: the fingers do the same however the videos end.
    slowVideos(seeded(seedOf(this.job.kind, this.job.seed, 'videos')));
    App.inst.on(EventDef.LevelOutcome, this.onOutcome, this);
  }
  private onOutcome({ data }: Event<{ win: boolean }>): void {
    if (data.win) this.wins++;
  }

  private async playLevel(round: number): Promise<void> {
    const { kind, seed, levels, seconds, counts } = this.job;
    // The first seed begins with both ends of the list.
    const level = (seed === 1 && [levels[0], levels.at(-1)][round]) || levels[this.fingers.upTo(levels.length)];
    switchGame(Number(kind), level, () => {});
    await this.watch.outwait();
    this.wins = 0;
    // Every third level is solved, so that the fingers also meet what follows a win.
    if (round % 3 === 2) return this.solve();
    const isWon = () => this.wins >= (GamingData.curGameLevelConfig.arrayParam?.length ?? 1);
    // What a key of the board has opened may be used and closed; a pause or a result leads away from the level.
    const boardOnly = () => isBare() || this.looksAside || LevelOutcome.isDecided;
    await this.fumble(seconds, boardOnly, () => isWon() || !LevelRoot.inst.levelNode);
    counts[Count.tried]++;
    if (isWon()) counts[Count.won]++;
  }

  /** Odd seeds have a second, slower finger. */
  private async fumble(seconds: number, boardOnly: () => boolean, isDone = () => false): Promise<void> {
    const rests = this.job.seed % 2 ? [8, 90] : [8];
    const hands = [
      ...rests.map((rest, id) => this.fingers.hand(id, rest, boardOnly)),
      this.lookAside(rests.length),
      bars(),
    ];
    const end = stage.now + seconds * 1000;
    while (stage.now < end && !isDone()) {
      for (const hand of hands) hand.next();
      if (this.random() < 0.005) await this.watch.outwait();
      await this.watch.run(1 / 60);
    }
    for (const id of rests.keys()) stage.touches.put('cancel', id, this.fingers.anywhere());
  }

  /** Opens a window over the level now and then, while the other fingers go on behind it; each `next()` is one step. */
  private *lookAside(id: number): Generator<unknown> {
    const press = (...names: string[]) => {
      const key = keyNamed(names);
      if (key) stage.finger(id).down(middleOf(key).x, middleOf(key).y).up();
    };
    for (;;) {
      this.looksAside = false;
      yield;
      if (this.random() > 0.004 || !isBare()) continue;
      press('Pause', 'Tip');
      this.looksAside = true;
      for (let steps = 20 + this.fingers.upTo(60); steps > 0; steps--) yield;
      if (!isBare()) press('Back', 'Exit');
    }
  }

  /** Whether the solution still wins so late is the proof's matter, not ours. */
  private async solve(): Promise<void> {
    const { folder, prefabId, arrayParam } = GamingData.curGameLevelConfig;
    const bundle = await importBundle(folder);
    bundle.load(`${folder}/proof`, 'json', () => {});
    await this.watch.run(1 / 60);
    const proof = bundle.get(`${folder}/proof`, 'json')?.content as GameProof | undefined;
    const solution = proof?.solutions[arrayParam ? `level${arrayParam[0]}` : prefabId];
    const level = LevelRoot.inst.levelNode;
    if (!level || !solution) return;
    try {
      const root = level.child('levelRoot')?.children[0] ?? level;
      const hands = [this.lookAside(2), bars()];
      const watch = () => {
        for (const hand of hands) hand.next();
      };
      playOut({ ...proof, root, solution, seconds: this.job.seconds, watch });
    } catch {
      // A move that no longer fits the board. The game's own errors arise in steps, and are heard there.
    }
  }

  /**
   * By the keys that lead back; where there is none, as under a guide, by whatever can be touched. Chance seldom hits
   * the one piece that a tool waits for, so in the end the whole screen is tried.
   */
  private async goHome(): Promise<boolean> {
    const { watch, fingers } = this;
    const untried = grid();
    for (let tries = 0, most = 100 + untried.length; tries < most && !isHome(); tries++) {
      if (tries % 20 === 0) await watch.outwait();
      const key = exitKey();
      const { x, y } = key ? middleOf(key) : ((tries < 100 ? fingers.aim(false) : untried.pop()) ?? fingers.anywhere());
      stage.finger().down(x, y).up();
      await watch.run(0.6);
    }
    if (!isHome()) watch.report('freeze', `no way back to the menu from [${windows()}]`);
    else if (windows().length > 1) watch.report('error', `${windows()[0]} stays open under the menu`);
    return isHome();
  }
}
