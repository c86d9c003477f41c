/** The colours that one sees along the stage's upper and lower edge. */
export interface Ends {
  readonly top: string;
  readonly bottom: string;
}

const empty = 'rgb(0,0,0)';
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
  private buffer: WebGLBuffer | null = null;
  /** Until the card has done what it was asked for: how long a row is, and what tells that it is there. */
  private asked?: { width: number; done: WebGLSync };

  constructor(private readonly gl: WebGL2RenderingContext) {}

  /** In each frame, after the drawing; only a picture that was just drawn can be read. Answers how an earlier one ended. */
  look(isDrawn: boolean): Ends | undefined {
    const told = this.asked && this.answer(this.asked);
    if (!isDrawn || this.asked) return told;
    return this.ask() ?? told;
  }

  private ask(): Ends | undefined {
    const { gl } = this;
    const width = gl.drawingBufferWidth;
    // The outermost pixels may be half covered.
    const [top, bottom] = [gl.drawingBufferHeight - 3, 2];
    if (!('fenceSync' in gl)) {
      const pixels = new Uint8Array(8 * width);
      this.read(top, width, pixels.subarray(0, 4 * width));
      this.read(bottom, width, pixels.subarray(4 * width));
      return endsOf(pixels);
    }
    // A context that was lost has taken it along.
    if (!this.buffer || !gl.isBuffer(this.buffer)) this.buffer = gl.createBuffer();
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, this.buffer);
    gl.bufferData(gl.PIXEL_PACK_BUFFER, 8 * width, gl.STREAM_READ);
    this.read(top, width, 0);
    this.read(bottom, width, 4 * width);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
    const done = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0);
    this.asked = done ? { width, done } : undefined;
    return undefined;
  }

  private read(row: number, width: number, into: Uint8Array | number): void {
    this.gl.readPixels(0, row, width, 1, this.gl.RGBA, this.gl.UNSIGNED_BYTE, into as number);
  }

  private answer({ width, done }: { width: number; done: WebGLSync }): Ends | undefined {
    const { gl } = this;
    const state = gl.clientWaitSync(done, 0, 0);
    if (state === gl.TIMEOUT_EXPIRED) return undefined;
    this.asked = undefined;
    gl.deleteSync(done);
    if (state === gl.WAIT_FAILED) return undefined;
    const pixels = new Uint8Array(8 * width);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, this.buffer);
    gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, pixels);
    gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
    return endsOf(pixels);
  }
}

/** From the upper row and the lower one behind it. A canvas that the browser has emptied meanwhile tells nothing. */
function endsOf(pixels: Uint8Array): Ends | undefined {
  const half = pixels.length / 2;
  const [top, bottom] = [mainColour(pixels.subarray(0, half)), mainColour(pixels.subarray(half))];
  return top === empty && bottom === empty ? undefined : { top, bottom };
}
