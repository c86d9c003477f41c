import { assign } from '../assign';
import { Component } from '../component';
import type { FigureData, Motion, PartPose } from '../figureData';
import { Change, callBack } from '../runtime';
import { stage } from '../stage';

/** One call of `play`. */
export interface Play {
  /** After every round. */
  onComplete?: () => void;
  /** After the last one. */
  onEnd?: () => void;
}

interface Track {
  name: string;
  /** Without one it only waits. */
  motion?: Motion;
  seconds: number;
  time: number;
  rounds: number;
  loop: boolean;
  /** A loop whose motion has not been there yet. */
  waits: boolean;
  ended: boolean;
  play: Play;
  /** What it blends from, and for how long still. */
  from?: Track;
  blend: number;
}

const figures = new Set<Figure>();
const missing = new Set<string>();
stage.systems.figures = (dt) => {
  for (const figure of figures) figure.advance(dt);
};

/** The one player for characters and effects. */
export class Figure extends Component {
  skin = '';
  /** Seconds of blending between two motions, as "first>second"; 0.1 where none is named. */
  mix: Record<string, number> = {};
  /** 0 freezes, 2 doubles, −1 runs backwards from where it stands. */
  timeScale = 1;
  /** Plays this as soon as it is shown. */
  auto?: string;
  /** One listener for all plays; setting it replaces the old one. */
  onComplete?: (name: string, track: number) => void;
  onEvent?: (event: string) => void;
  private shown?: FigureData;
  private readonly tracks = new Map<number, Track>();

  get data(): FigureData | undefined {
    return this.shown;
  }
  /** May be swapped in play; the motions that run start again in the new figure. */
  set data(value: FigureData | undefined) {
    if (value === this.shown) return;
    this.shown = value;
    for (const track of this.tracks.values()) {
      const isOver = track.ended && track.time >= track.seconds;
      track.motion = value?.motion(track.name);
      track.seconds = track.motion?.seconds ?? (value ? 0.5 : 0);
      // Played before the figure had arrived.
      if (track.waits && track.motion) assign(track, { loop: true, ended: false, waits: false });
      if (isOver) track.time = track.seconds;
      else if (!track.ended) track.time = 0;
      track.from = undefined;
    }
    this.node?.changed(Change.drawing);
  }

  override onLoad(): void {
    if (this.auto && !this.tracks.size) this.play(this.auto, true);
  }
  override onEnable(): void {
    figures.add(this);
  }
  override onDisable(): void {
    figures.delete(this);
  }

  has(name: string): boolean {
    return this.shown?.names.includes(name) ?? false;
  }

  /** The motion that runs on a track. */
  playing(track = 0): string | undefined {
    const running = this.tracks.get(track);
    return running && !running.ended ? running.name : undefined;
  }

  play(name: string, loop: boolean | number = false, track = 0): Play {
    const old = this.tracks.get(track);
    if (old && loop === true && old.loop && old.name === name && !old.ended) return old.play;
    const motion = this.shown?.motion(name);
    if (this.shown && !motion) reportMissing(this.shown.name, name);
    const play: Play = {};
    this.tracks.set(track, {
      name,
      motion,
      // No level hangs on a missing motion; a figure that has not arrived yet ends at once.
      seconds: motion?.seconds ?? (this.shown ? 0.5 : 0),
      time: this.timeScale < 0 ? (motion?.seconds ?? 0) : 0,
      rounds: typeof loop === 'number' ? Math.max(1, loop) : 1,
      loop: loop === true && Boolean(motion),
      waits: loop === true && !this.shown,
      ended: false,
      play,
      from: old?.motion ? { ...old, from: undefined } : undefined,
      blend: old ? (this.mix[`${old.name}>${name}`] ?? 0.1) : 0,
    });
    return play;
  }

  /** Keeps the present pose. */
  stop(track = 0): void {
    const running = this.tracks.get(track);
    if (running) running.ended = true;
  }

  /** Stands on one frame of a motion, counted in sixtieths of a second. */
  hold(name: string, frame: number): void {
    this.play(name);
    const track = this.tracks.get(0)!;
    assign(track, { time: Math.min(track.seconds, frame / 60), ended: true, from: undefined });
  }

  advance(dt: number): void {
    const step = dt * this.timeScale * this.node.timePace;
    if (!step) return;
    for (const [number, track] of [...this.tracks]) this.move(number, track, step);
  }

  /** Writes the present pose of all parts; poses come in at rest. */
  pose(part: (name: string) => PartPose): void {
    for (const track of this.tracks.values()) {
      const { motion, from } = track;
      const share = from ? Math.min(1, track.time / (track.blend || 1e-6)) : 1;
      if (share >= 1 || !from?.motion) motion?.pose(shareOf(track), part);
      else blend(from, track, share, part);
    }
  }

  private move(number: number, track: Track, step: number): void {
    const backwards = step < 0;
    // Ended at one end, it still runs back from there when the time scale turns.
    if (track.ended && !(backwards ? track.time > 0 && track.rounds === 0 : false)) return;
    const before = track.time;
    track.time += step;
    for (const { at, name } of track.motion?.events ?? [])
      if (at > before && at <= track.time + 0.000001 && this.onEvent) callBack(this, this.onEvent, name);
    // A listener may have replaced it.
    if (this.tracks.get(number) !== track) return;
    const over = backwards ? -track.time : track.time - track.seconds;
    if (over < -0.000001) return;
    track.time = backwards ? 0 : track.seconds;
    if (!track.loop && --track.rounds <= 0) {
      track.ended = true;
      track.rounds = 0;
    } else {
      track.time = backwards ? track.seconds - over : Math.max(0, over);
      track.from = undefined;
    }
    this.finish(number, track);
  }

  private finish(number: number, track: Track): void {
    const { play, ended, name } = track;
    if (play.onComplete) callBack(this, play.onComplete, undefined);
    if (this.onComplete) callBack(this, () => this.onComplete?.(name, number), undefined);
    if (ended && play.onEnd) callBack(this, play.onEnd, undefined);
  }
}

const shareOf = ({ time, seconds }: Track) => (seconds ? time / seconds : 1);

const restPose = (): PartPose => ({ x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, opacity: 1 });

function blend(from: Track, to: Track, share: number, part: (name: string) => PartPose): void {
  const poses = new Map<string, [PartPose, PartPose]>();
  const take = (which: 0 | 1) => (name: string) => {
    let pair = poses.get(name);
    if (!pair) {
      const rest = part(name);
      pair = [
        { ...restPose(), opacity: rest.opacity },
        { ...restPose(), opacity: rest.opacity },
      ];
      poses.set(name, pair);
    }
    return pair[which];
  };
  from.motion?.pose(shareOf(from), take(0));
  to.motion?.pose(shareOf(to), take(1));
  for (const [name, [a, b]] of poses) {
    const pose = part(name);
    for (const key of ['x', 'y', 'angle', 'scaleX', 'scaleY', 'opacity'] as const)
      pose[key] = a[key] + (b[key] - a[key]) * share;
    pose.picture = b.picture;
  }
}

function reportMissing(figure: string, name: string): void {
  const key = `${figure} ${name}`;
  if (missing.has(key)) return;
  missing.add(key);
  console.warn(`The figure "${figure}" has no motion "${name}".`);
}
