/** The colours that one sees along the stage's upper and lower edge. */
export interface Ends {
  readonly top: string;
  readonly bottom: string;
}

const empty = 'rgb(0,0,0)';
/** How many places along an edge are looked at, and from which difference on two of them have different colours. */
const [places, different] = [48, 40];

/** Of the pixels in a row the colour that most of them have, of two equal ones the darker: a lawn's, not its flowers'. */
export function mainColour(pixels: Uint8Array): string {
  const step = pixels.length / 4 / places;
  const all = Array.from({ length: places }, (_, i) => {
    const at = 4 * Math.floor((i + 0.5) * step);
    return [...pixels.subarray(at, at + 3)];
  });
  all.sort((one, other) => one[0] + one[1] + one[2] - other[0] - other[1] - other[2]);
  // The closer, the more they count: the rim of a cloud is a little like the sky and a little like the cloud, but no match for either.
  const likeness = (one: number[], other: number[]) =>
    Math.max(0, different - Math.max(...one.map((part, i) => Math.abs(part - other[i]))));
  const shares = all.map((one) => all.reduce((sum, other) => sum + likeness(one, other), 0));
  return `rgb(${all[shares.indexOf(Math.max(...shares))]})`;
}

/** From the upper row and the lower one behind it. A canvas that the browser has emptied meanwhile tells nothing. */
function endsOf(pixels: Uint8Array): Ends | undefined {
  const half = pixels.length / 2;
  const [top, bottom] = [mainColour(pixels.subarray(0, half)), mainColour(pixels.subarray(half))];
  return top === empty && bottom === empty ? undefined : { top, bottom };
}

const soon = () => new Promise((done) => setTimeout(done, 20));

/**
 * Reads off the canvas in which colours the picture ends that was just drawn on it. The graphics card tells them once it
 * has drawn it, so that nothing waits for it meanwhile; the first version of WebGL can only tell them at once.
 */
export async function readEnds(gl: WebGL2RenderingContext): Promise<Ends | undefined> {
  const width = gl.drawingBufferWidth;
  const pixels = new Uint8Array(8 * width);
  const read = (row: number, into: Uint8Array | number) =>
    gl.readPixels(0, row, width, 1, gl.RGBA, gl.UNSIGNED_BYTE, into as number);
  // The outermost pixels may be half covered.
  const [top, bottom] = [gl.drawingBufferHeight - 3, 2];
  if (!('fenceSync' in gl)) {
    read(top, pixels.subarray(0, 4 * width));
    read(bottom, pixels.subarray(4 * width));
    return endsOf(pixels);
  }
  const buffer = gl.createBuffer();
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
  gl.bufferData(gl.PIXEL_PACK_BUFFER, pixels.length, gl.STREAM_READ);
  read(top, 0);
  read(bottom, 4 * width);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  const drawn = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0);
  gl.flush();
  do await soon();
  while (drawn && gl.clientWaitSync(drawn, 0, 0) === gl.TIMEOUT_EXPIRED);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, buffer);
  gl.getBufferSubData(gl.PIXEL_PACK_BUFFER, 0, pixels);
  gl.bindBuffer(gl.PIXEL_PACK_BUFFER, null);
  gl.deleteBuffer(buffer);
  gl.deleteSync(drawn);
  return endsOf(pixels);
}
