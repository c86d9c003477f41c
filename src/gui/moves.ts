import { ease, stopTweens, tween } from '../engine';
import type { EaseName } from '../engine/ease';
import type { Com } from './com';
import type { UIObject } from './object';
import { report } from './report';

type Way = number | readonly [from: number, to: number];

/** What one object does for a while. Its first values hold from the beginning of the whole transition. */
export interface MoveStep {
  /** A child's name or path, or several; the component itself without one. */
  of?: string | readonly string[];
  from?: number;
  for?: number;
  set: {
    visible?: boolean;
    alpha?: Way;
    scale?: Way;
    scaleX?: Way;
    scaleY?: Way;
    angle?: Way;
    /** From the resting place. */
    dx?: Way;
    dy?: Way;
  };
  ease?: EaseName;
}

/** One property's way through the whole transition, its parts in order of time. */
interface Track {
  object: UIObject;
  key: string;
  parts: { from: number; length: number; start: number | boolean; end: number | boolean; ease: EaseName }[];
}

export interface PlayOptions {
  delay?: number;
  reverse?: boolean;
}

/** A prepared motion of a component's parts. */
export class Transition {
  private readonly tracks: Track[] = [];
  private readonly seconds: number;
  private clock = 0;
  /** The moment that it plays to. */
  private goal?: number;

  constructor(
    private readonly com: Com,
    steps: readonly MoveStep[],
  ) {
    this.seconds = Math.max(0, ...steps.map((step) => (step.from ?? 0) + (step.for ?? 0)));
    for (const step of steps) for (const object of this.objectsOf(step)) this.addStep(object, step);
    for (const { parts } of this.tracks) parts.sort((a, b) => a.from - b.from);
  }

  /** Starts afresh. The first values hold from now on, also during the delay. */
  play(onEnd?: () => void, { delay = 0, reverse = false }: PlayOptions = {}): void {
    this.stop();
    const { seconds } = this;
    const end = reverse ? 0 : seconds;
    this.time = seconds - end;
    this.aim(end);
    const chain = tween<Transition>(this, this.com.node);
    if (delay > 0) chain.delay(delay);
    chain.to(seconds, { time: end });
    if (onEnd) chain.call(onEnd);
    chain.start();
  }

  playReverse(onEnd?: () => void, delay = 0): void {
    this.play(onEnd, { delay, reverse: true });
  }

  /** Stays as it is now. */
  stop(): void {
    stopTweens(this);
    this.aim(undefined);
  }

  get time(): number {
    return this.clock;
  }
  /** Shows the state at this moment. */
  set time(now: number) {
    this.clock = now;
    for (const { object, key, parts } of this.tracks) {
      let part = parts[0];
      for (const next of parts) if (next.from <= now + 0.000001) part = next;
      const share = part.length ? Math.min(1, Math.max(0, (now - part.from) / part.length)) : 1;
      const own = object as unknown as Record<string, number | boolean>;
      // What appears or goes does so when its part begins.
      if (typeof part.start !== 'number' || typeof part.end !== 'number')
        own[key] = now + 0.000001 < part.from ? part.start : part.end;
      else own[key] = share === 1 ? part.end : part.start + (part.end - part.start) * ease[part.ease](share);
    }
    if (now === this.goal) this.aim(undefined);
  }

  /** Tells which scales its objects will have at that moment; without one they keep theirs. */
  private aim(goal: number | undefined): void {
    if (goal === this.goal) return;
    this.goal = goal;
    for (const { object, key, parts } of this.tracks)
      if (key === 'scale')
        object.node.growsTo = goal === undefined ? undefined : Number(goal ? parts.at(-1)!.end : parts[0].start);
  }

  private objectsOf({ of }: MoveStep): UIObject[] {
    if (of === undefined) return [this.com];
    return [of].flat().flatMap((path) => {
      const object = this.com.find(path as string);
      if (!object) report(`A transition moves "${path}", which isn't there.`);
      return object ?? [];
    });
  }

  private addStep(object: UIObject, { from = 0, for: length = 0, set, ease: how = 'quadOut' }: MoveStep): void {
    for (const [key, way] of Object.entries(set)) {
      let track = this.tracks.find((other) => other.object === object && other.key === key);
      if (!track) this.tracks.push((track = { object, key, parts: [] }));
      const [start, end] = typeof way === 'boolean' ? [!way, way] : typeof way === 'number' ? [way, way] : way;
      track.parts.push({ from, length, start, end, ease: how });
    }
  }
}
