import type { Clip } from '../../engine/clip';
import type { SoundOrder } from './soundWorker';

/** Makes one sound after the other in a worker. */
class Aside {
  private worker?: Worker;
  private waiting: { done: (samples: Float32Array) => void; failed: (error: unknown) => void }[] = [];

  // Async, so that a browser that allows no worker fails like one whose worker breaks.
  async render({ order }: Clip, rate: number): Promise<Float32Array> {
    if (!order) throw new Error('Only the page itself can make this sound.');
    this.worker ??= this.start();
    this.worker.postMessage({ order, rate } satisfies SoundOrder);
    return new Promise((done, failed) => this.waiting.push({ done, failed }));
  }

  private start(): Worker {
    const worker = new Worker(new URL('./soundWorker.ts', import.meta.url), { type: 'module' });
    worker.onmessage = ({ data }: MessageEvent<Float32Array>) => this.waiting.shift()?.done(data);
    // Answers come in the order of the questions, so one that is lost ends them all.
    worker.onerror = worker.onmessageerror = ({ type }: Event) => {
      for (const { failed } of this.waiting.splice(0)) failed(type);
      worker.terminate();
      this.worker = undefined;
    };
    return worker;
  }
}

/** A tune takes long, and no tap waits for it. */
const workers = { music: new Aside(), effect: new Aside() };

/** A sound's samples, worked out in a worker. */
export const renderAside = (clip: Clip, rate: number): Promise<Float32Array> => workers[clip.kind].render(clip, rate);
