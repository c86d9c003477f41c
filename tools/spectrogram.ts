/*
 * Draws a sound as a piece of SVG that the caller places in its own picture. For each column,
 * spectrum() answers the power of the samples around the column's middle, which becomes a grey
 * byte in each row, and the highest sample of the column becomes a stroke of the envelope. When
 * all columns are done, png() packs the bytes with the help of chunk(), and the result goes into
 * the tile as base64.
 */
import { deflateSync } from 'node:zlib';

const WIDTH = 230;
const HEIGHT = 110;
const WAVE = 30;
const WINDOW = 1024;
const [LOW, HIGH] = [60, 16000];

/** An SVG tile: pitch upwards from 60 Hz to 16 kHz, lines at 300 Hz, 1 and 4 kHz, the envelope below. */
export function spectrogram(samples: Float32Array, rate: number, title: string): string {
  // Filled with zeros, so the filter byte of each row, which the loop never writes, stays 0.
  const pixels = Buffer.alloc((WIDTH + 1) * HEIGHT);
  const envelope: string[] = [];
  for (let x = 0; x < WIDTH; x++) {
    const middle = Math.floor(((x + 0.5) / WIDTH) * samples.length);
    // Near both ends the window reaches beyond the sound, even to negative places; spectrum()
    // takes silence there.
    const power = spectrum(samples, middle - WINDOW / 2);
    for (let y = 0; y < HEIGHT; y++) {
      // Equal steps up are equal ratios of pitch: y = 0 is 16,000 Hz, and y = 55, halfway, about
      // 980 Hz.
      const pitch = LOW * (HIGH / LOW) ** (1 - y / HEIGHT);
      const bin = Math.round((pitch / rate) * WINDOW);
      // Half the sample rate is the highest pitch there is: at a rate of 22,050 the rows above
      // about 11 kHz stay black. The tiny addend keeps silence at -120 dB instead of minus
      // infinity.
      const loud = bin < WINDOW / 2 ? 10 * Math.log10(power[bin] + 1e-12) : -120;
      // One byte before each row names its filter: none.
      pixels[y * (WIDTH + 1) + 1 + x] = Math.max(0, Math.min(255, (loud + 85) * 3.6));
    }
    let highest = 0;
    const from = Math.floor((x / WIDTH) * samples.length);
    const to = Math.floor(((x + 1) / WIDTH) * samples.length);
    for (let i = from; i < to; i++) highest = Math.max(highest, Math.abs(samples[i]));
    envelope.push(`M${x} ${HEIGHT + 14 + WAVE}v${(-highest * WAVE).toFixed(1)}`);
  }
  const lines = [300, 1000, 4000].map((pitch) => {
    // The pitch formula of the rows, turned round: 1000 Hz comes to 54.6, plus 14 for the title.
    const y = HEIGHT * (1 - Math.log(pitch / LOW) / Math.log(HIGH / LOW));
    return `M0 ${(y + 14).toFixed(1)}h${WIDTH}`;
  });
  return (
    `<text y="11" font-size="11" font-family="sans-serif" fill="#fff">${title}</text>` +
    `<image y="14" width="${WIDTH}" height="${HEIGHT}" href="data:image/png;base64,${png(pixels).toString('base64')}"/>` +
    `<path d="${lines.join('')}" stroke="#fa0" stroke-opacity=".4"/><path d="${envelope.join('')}" stroke="#6cf"/>`
  );
}

/**
 * A fast Fourier transform in place, which works only while WINDOW is a power of two.
 */
function spectrum(samples: Float32Array, from: number): Float64Array {
  const real = new Float64Array(WINDOW);
  const imaginary = new Float64Array(WINDOW);
  for (let i = 0; i < WINDOW; i++) {
    let mirrored = 0;
    // Turns the ten bits of the index round, so 1 goes to 512 and 3 to 768. The passes below need
    // this order to leave their results in the usual one.
    for (let bit = 1, back = WINDOW >> 1; bit < WINDOW; bit <<= 1, back >>= 1) if (i & bit) mirrored |= back;
    const hann = 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / WINDOW);
    real[mirrored] = (samples[from + i] ?? 0) * hann;
  }
  // Each pass joins neighbouring transforms of half the size into one, from pairs up to the whole
  // window.
  for (let size = 2; size <= WINDOW; size *= 2) {
    for (let k = 0; k < size / 2; k++) {
      const [cos, sin] = [Math.cos((2 * Math.PI * k) / size), -Math.sin((2 * Math.PI * k) / size)];
      for (let a = k; a < WINDOW; a += size) {
        const b = a + size / 2;
        const re = real[b] * cos - imaginary[b] * sin;
        const im = real[b] * sin + imaginary[b] * cos;
        real[b] = real[a] - re;
        imaginary[b] = imaginary[a] - im;
        real[a] += re;
        imaginary[a] += im;
      }
    }
  }
  // The Hann window leaves a full sine a peak of WINDOW / 4, so dividing by that makes it 0 dB.
  return real.map((re, i) => (re * re + imaginary[i] ** 2) / (WINDOW / 4) ** 2);
}

/** A grey picture from rows of bytes. */
function png(rows: Buffer): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  // Eight bits a pixel; the bytes after it stay 0, which means grey and not interlaced.
  header[8] = 8;
  const signature = Buffer.from('89504e470d0a1a0a', 'hex');
  return Buffer.concat([signature, chunk('IHDR', header), chunk('IDAT', deflateSync(rows)), chunk('IEND')]);
}

function chunk(type: string, data = Buffer.alloc(0)): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  let crc = ~0;
  for (const byte of body) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  const frame = Buffer.alloc(body.length + 8);
  // The length counts the data alone, while the checksum covers the type as well: IEND has length
  // 0 but fills 12 bytes.
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  // Bit operations answer signed numbers, and writeUInt32BE() throws on a negative one; `>>> 0`
  // makes it unsigned.
  frame.writeUInt32BE(~crc >>> 0, frame.length - 4);
  return frame;
}
