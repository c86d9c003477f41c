import type { Point } from '../engine/math';
import { isKeyAt, rollWheel } from '../engine/mouse';
import { stage } from '../engine/stage';

/** CSS pixels for a wheel's step, by what it counts in: pixels, lines, pages. */
const wheelStep = [1, 32, 600];
/** Milliseconds between two looks at what lies under the mouse; keys also come and go while it rests. */
const glance = 80;

/** What only a mouse has: the wheel, and a cursor that shows keys. `scale` answers CSS pixels for each unit. */
export function followMouse(canvas: HTMLCanvasElement, scale: () => number, signal: AbortSignal): void {
  let mouse: MouseEvent | undefined;
  const place = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, bottom } = canvas.getBoundingClientRect();
    return { x: stage.left + (clientX - left) / scale(), y: stage.bottom + (bottom - clientY) / scale() };
  };
  const track = (event: PointerEvent) => {
    mouse = event.type === 'pointermove' && event.pointerType === 'mouse' ? event : undefined;
  };
  const roll = (event: WheelEvent) => {
    const { ctrlKey, deltaX, deltaY, deltaMode } = event;
    // With the control key the wheel zooms the page.
    if (ctrlKey) return;
    event.preventDefault();
    const way = Math.abs(deltaX) > Math.abs(deltaY) ? deltaX : deltaY;
    rollWheel(place(event), (way * wheelStep[deltaMode]) / scale());
  };
  canvas.addEventListener('pointermove', track, { signal });
  canvas.addEventListener('pointerleave', track, { signal });
  canvas.addEventListener('wheel', roll, { signal, passive: false });
  const timer = setInterval(() => {
    if (mouse) canvas.style.cursor = isKeyAt(place(mouse)) ? 'pointer' : '';
  }, glance);
  signal.addEventListener('abort', () => clearInterval(timer));
}
