import type { Point } from '../engine/math';
import { stage } from '../engine/stage';

/** Hands fingers and the mouse to the stage, as points of its world. `scale` answers CSS pixels for each unit. */
export function followPointers(canvas: HTMLCanvasElement, scale: () => number): () => void {
  /** The fingers that are down, in the order of our numbers. */
  const fingers: ({ pointer: number; at: Point } | undefined)[] = [];
  const numberOf = ({ pointerId }: PointerEvent) => fingers.findIndex((finger) => finger?.pointer === pointerId);
  const stop = new AbortController();
  const place = ({ clientX, clientY }: PointerEvent) => {
    const { left, bottom } = canvas.getBoundingClientRect();
    return { x: stage.left + (clientX - left) / scale(), y: stage.bottom + (bottom - clientY) / scale() };
  };
  const listen = (type: 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel', fn: (e: PointerEvent) => void) =>
    canvas.addEventListener(type, fn, { signal: stop.signal });
  // A cancelled touch has no place of its own: it ends where the finger was seen last.
  const cancel = (id: number, time = performance.now()) => {
    const finger = fingers[id];
    if (!finger) return;
    fingers[id] = undefined;
    stage.touches.put('cancel', id, finger.at, time);
  };

  listen('pointerdown', (event) => {
    if (event.button !== 0 || numberOf(event) >= 0) return;
    // Moves and the release come here too when the finger leaves the canvas or the window.
    canvas.setPointerCapture(event.pointerId);
    const free = fingers.indexOf(undefined);
    const id = free < 0 ? fingers.length : free;
    const at = place(event);
    fingers[id] = { pointer: event.pointerId, at };
    stage.touches.put('start', id, at, event.timeStamp);
  });
  listen('pointermove', (event) => {
    const id = numberOf(event);
    const finger = fingers[id];
    if (!finger) return;
    // The browser tells of moves once a picture, and keeps the way between; not every one does.
    const way = event.getCoalescedEvents?.() ?? [];
    for (const point of way.length ? way : [event]) {
      finger.at = place(point);
      stage.touches.put('move', id, finger.at, point.timeStamp);
    }
  });
  listen('pointerup', (event) => {
    const id = numberOf(event);
    if (id < 0) return;
    fingers[id] = undefined;
    stage.touches.put('end', id, place(event), event.timeStamp);
  });
  listen('pointercancel', (event) => cancel(numberOf(event)));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault(), { signal: stop.signal });
  // A window that loses the focus and a page that is left may never tell of a release.
  for (const type of ['blur', 'pagehide'])
    window.addEventListener(type, () => fingers.forEach((_, id) => cancel(id)), { signal: stop.signal });
  return () => stop.abort();
}
