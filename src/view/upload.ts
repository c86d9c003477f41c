import { TextureSource, type WebGLRenderer } from 'pixi.js';
import type { Change, Page } from './atlas';

/** Pixels that go to the graphics card at once. Twice as many don't fit the browser's way there, and take 30 times as long. */
const piece = 128 * 1024;

/** An empty texture for what is painted on a page. Its `resource` only tells which canvas that is: `upload` copies it. */
export const sourceOf = ({ context, width, height }: Page, repeats = false): TextureSource =>
  new TextureSource({
    resource: context.canvas,
    width,
    height,
    addressMode: repeats ? 'repeat' : 'clamp-to-edge',
  });

/** Pages that the graphics card has had. */
const sent = new WeakSet<Page>();

/**
 * Copies what has changed on a page to its texture; all of it if the graphics card has lost the rest. A new texture is
 * clear, as a new page is around its first paintings.
 */
export function upload({ texture, gl, uid }: WebGLRenderer, page: Page, source: TextureSource, change?: Change): void {
  const isNew = !sent.has(page);
  const isThere = source._gpuData[uid] || (isNew && change);
  const part = isThere ? change : { x: 0, y: 0, width: page.width, height: page.height };
  if (!part) return;
  sent.add(page);
  // Bound anew: a texture that is bound already would leave another one active, which would get the pixels.
  texture.unbind(source);
  texture.bindSource(source, 0);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
  const { x, width } = part;
  const rows = Math.max(1, Math.floor(piece / width));
  const bottom = part.y + part.height;
  for (let y = part.y; y < bottom; y += rows) copy(gl, page, x, y, width, Math.min(rows, bottom - y));
}

function copy(
  gl: WebGL2RenderingContext,
  { context }: Page,
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  const { TEXTURE_2D, RGBA, UNSIGNED_BYTE, UNPACK_SKIP_PIXELS, UNPACK_SKIP_ROWS } = gl;
  if (!UNPACK_SKIP_PIXELS) {
    // The first version of WebGL takes whole canvases only.
    gl.texSubImage2D(TEXTURE_2D, 0, x, y, RGBA, UNSIGNED_BYTE, context.getImageData(x, y, width, height));
    return;
  }
  gl.pixelStorei(UNPACK_SKIP_PIXELS, x);
  gl.pixelStorei(UNPACK_SKIP_ROWS, y);
  gl.texSubImage2D(TEXTURE_2D, 0, x, y, width, height, RGBA, UNSIGNED_BYTE, context.canvas);
  gl.pixelStorei(UNPACK_SKIP_PIXELS, 0);
  gl.pixelStorei(UNPACK_SKIP_ROWS, 0);
}
