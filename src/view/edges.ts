/** The colours that one sees along the stage's upper and lower edge. */
export interface Ends {
  readonly top: string;
  readonly bottom: string;
}

/** How many places along an edge are looked at, and from which difference on two of them have different colours. */
const [places, alike] = [48, 40];

/** Of the pixels in a row the colour that most of them have, of two equal ones the darker: a lawn's, not its flowers'. */
export function mainColour(pixels: Uint8Array): string {
  const step = pixels.length / 4 / places;
  const all = Array.from({ length: places }, (_, i) => {
    const at = 4 * Math.floor((i + 0.5) * step);
    return [...pixels.subarray(at, at + 3)];
  });
  all.sort((one, other) => one[0] + one[1] + one[2] - other[0] - other[1] - other[2]);
  const isAlike = (one: number[], other: number[]) => one.every((part, i) => Math.abs(part - other[i]) < alike);
  const counts = all.map((one) => all.filter((other) => isAlike(one, other)).length);
  return `rgb(${all[counts.indexOf(Math.max(...counts))]})`;
}

/**
 * Reads off the canvas in which colours its picture ends. The graphics card answers later, so that nobody waits for it;
 * the first version of WebGL can only answer at once.
 */
export class Edges {
  private pending?: { done: WebGLSync | null; buffer: WebGLBuffer | null; width: number };

  constructor(private readonly gl: WebGL2RenderingContext) {}

  /** Right after a picture was drawn. Answers how an earlier one ended, once that is known. */
  look(): Ends | undefined {
    const { gl, pending } = this;
    const [width, height] = [gl.drawingBufferWidth, gl.drawingBufferHeight];
    // The outermost pixels may be half covered.
    const rows = [height - 3, 2];
    const read = (row: number, into: Uint8Array | number) =>
      gl.readPixels(0, rows[row], width, 1, gl.RGBA, gl.UNSIGNED_BYTE, into as number);
    if (!('fenceSync' in gl)) {
      const [top, bottom] = rows.map((_, row) => {
        const pixels = new Uint8Array(4 * width);
        read(row, pixels);
        return mainColour(pixels);
      });
      return { top, bottom };
    }
    if (!pending) {
      const buffer = gl.createBuffer();
      gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
      gl.bufferData(gl.PIXEL_PACK_BUFFER, 8 * width, gl.STREAM_READ);
      rows.forEach((_, row) => void read(row, 4 * width * row));
      gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
      this.pending = { done: gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0), buffer, width };
      return undefined;
    }
    const state = pending.done ? gl.clientWaitSync(pending.done, 0, 0) : gl.WAIT_FAILED;
    if (state === gl.TIMEOUT_EXPIRED) return undefined;
    const pixels = new Uint8Array(8 * pending.width);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, pending.buffer);
    gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, pixels);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
    gl.deleteBuffer(pending.buffer);
    gl.deleteSync(pending.done);
    this.pending = undefined;
    // The browser has taken the context away meanwhile.
    if (state === gl.WAIT_FAILED) return undefined;
    return {
      top: mainColour(pixels.subarray(0, pixels.length / 2)),
      bottom: mainColour(pixels.subarray(pixels.length / 2)),
    };
  }
}
