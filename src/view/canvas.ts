export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

/**
 * A canvas of its own in main memory. Whatever is painted here is uploaded as a texture, which would mean a slow
 * way back from the graphics card without `willReadFrequently`.
 */
export function newContext(width: number, height: number): Context {
  if (typeof document === 'undefined')
    return new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true })!;
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas.getContext('2d', { willReadFrequently: true })!;
}
