/*
 * Hands tunes to a single worker that is kept between calls, and matches each answer to its
 * promise by the clip's name.
 */
import type { Clip } from '../../engine/clip';
import type { MusicOrder } from './musicWorker';

type Answer = (samples: Float32Array) => void;

let worker: Worker | undefined;
const waiting = new Map<string, { done: Answer; failed: (error: unknown) => void }>();

/** A tune's samples, worked out in a worker. */
export function renderMusic({ name }: Clip, rate: number): Promise<Float32Array> {
  worker ??= start();
  worker.postMessage({ name, rate } satisfies MusicOrder);
  return new Promise((done, failed) => waiting.set(name, { done, failed }));
}

function start(): Worker {
  const made = new Worker(new URL('./musicWorker.ts', import.meta.url), { type: 'module' });
  made.onmessage = ({ data }: MessageEvent<{ name: string; samples: Float32Array }>) => {
    waiting.get(data.name)?.done(data.samples);
    waiting.delete(data.name);
  };
  // The event does not tell which tune failed, so all that wait are refused. Without a worker, the
  // next request starts a new one.
  made.onerror = (event) => {
    for (const { failed } of waiting.values()) failed(event.message);
    waiting.clear();
    made.terminate();
    worker = undefined;
  };
  return made;
}
