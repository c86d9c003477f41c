import type { Clip } from './clip';
import { callBack, runtime } from './runtime';

/** What makes the sounds heard; without a screen nobody does. */
export interface Speaker {
  /** An effect will soon be asked for. */
  prepare(clip: Clip): void;
  /** `voice` names the sound in later calls. */
  play(voice: number, clip: Clip, loop: boolean, volume: number): void;
  stop(voice: number): void;
  /** Of one voice, or of all effects. */
  pause(voice?: number): void;
  resume(voice?: number): void;
  setVolume(kind: Clip['kind'], volume: number): void;
}

interface Voice {
  id: number;
  clip: Clip;
  loop: boolean;
  /** The step in which an effect has sounded out. */
  ends: number;
  onEnd?: () => void;
}

/** Music and effects. Without a screen the calls are only counted, and ends come by step. */
export class Audio {
  speaker?: Speaker;
  /** What has been asked for, newest last; for tests. */
  readonly log: string[] = [];
  private voices: Voice[] = [];
  private last = 0;
  private tune?: Voice;
  private volumes = { effect: 1, music: 1 };

  /** The music that plays already goes on; a missing clip changes nothing. */
  music(clip: Clip | undefined, loop = true): void {
    const { tune } = this;
    if (!clip || (tune?.clip.name === clip.name && (tune.loop || runtime.step < tune.ends))) return;
    this.stopMusic();
    this.tune = this.begin(clip, loop);
  }
  stopMusic(): void {
    if (this.tune) this.speaker?.stop(this.tune.id);
    this.tune = undefined;
  }
  pauseMusic(): void {
    if (this.tune) this.speaker?.pause(this.tune.id);
  }
  resumeMusic(): void {
    if (this.tune) this.speaker?.resume(this.tune.id);
  }
  get musicName(): string | undefined {
    return this.tune?.clip.name;
  }

  /** Makes an effect beforehand, so that it comes at once. */
  prepare(clip: Clip): void {
    if (clip.kind === 'effect') this.speaker?.prepare(clip);
  }

  /** Answers the sound's handle. */
  effect(clip: Clip, loop = false, onEnd?: () => void): number {
    const voice = this.begin(clip, loop);
    voice.onEnd = onEnd;
    this.voices.push(voice);
    return voice.id;
  }

  stop(handle: number): void {
    if (!this.voices.some(({ id }) => id === handle)) return;
    this.voices = this.voices.filter(({ id }) => id !== handle);
    this.speaker?.stop(handle);
  }
  pause(handle?: number): void {
    this.speaker?.pause(handle);
  }
  resume(handle?: number): void {
    this.speaker?.resume(handle);
  }
  stopAll(): void {
    for (const { id } of this.voices) this.speaker?.stop(id);
    this.voices = [];
    this.stopMusic();
  }

  volume(kind: Clip['kind']): number {
    return this.volumes[kind];
  }
  setVolume(kind: Clip['kind'], volume: number): void {
    this.volumes[kind] = volume;
    this.speaker?.setVolume(kind, volume);
  }

  /** Once a step: tells who waits for the end of an effect. */
  step(): void {
    const over = this.voices.filter(({ loop, ends }) => !loop && runtime.step >= ends);
    if (!over.length) return;
    this.voices = this.voices.filter((voice) => !over.includes(voice));
    for (const { onEnd } of over) if (onEnd) callBack(undefined, onEnd, undefined);
  }

  private begin(clip: Clip, loop: boolean): Voice {
    const id = ++this.last;
    this.log.push(clip.name);
    if (this.log.length > 200) this.log.splice(0, 100);
    this.speaker?.play(id, clip, loop, this.volumes[clip.kind]);
    return { id, clip, loop, ends: runtime.step + Math.ceil(clip.seconds * 60) };
  }
}

export const audio = new Audio();
