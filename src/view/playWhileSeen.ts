import type { WebGLRenderer } from 'pixi.js';
import type { WebSpeaker } from './speaker';

/** Milliseconds after which a browser gives back a lost graphics card, or never does. */
const patience = 5000;

/**
 * Begins anew, if it can: the browser has taken away the means to draw, and doesn't give them back. Asked again and again;
 * they may come back while it finds out whether it can.
 */
export type Restart = (isWanted: () => boolean) => void;

interface Play {
  /** Plays on for so many milliseconds and draws a picture. */
  frame: (now: number, passed: number) => void;
  speaker: WebSpeaker;
  restart?: Restart;
}

/** Asks for one picture after the other. While nothing can be seen, the game stands still, and so do its sounds. */
export function playWhileSeen(renderer: WebGLRenderer, { frame, speaker, restart }: Play, signal: AbortSignal): void {
  let last = 0;
  let request = 0;
  let loss: ReturnType<typeof setInterval> | undefined;
  const next = (now: number) => {
    request = requestAnimationFrame(next);
    const passed = Math.max(0, now - last);
    last = now;
    frame(now, passed);
  };
  const isLost = () => renderer.gl.isContextLost();
  const stop = () => {
    cancelAnimationFrame(request);
    clearInterval(loss);
  };
  const follow = () => {
    stop();
    const isUnseen = document.hidden || isLost();
    if (isLost() && !document.hidden && restart) loss = setInterval(restart, patience, isLost);
    speaker.rest(isUnseen);
    if (isUnseen) return;
    last = performance.now();
    request = requestAnimationFrame(next);
  };
  renderer.canvas.addEventListener('webglcontextlost', follow, { signal });
  renderer.canvas.addEventListener('webglcontextrestored', follow, { signal });
  document.addEventListener('visibilitychange', follow, { signal });
  signal.addEventListener('abort', stop);
  follow();
}
