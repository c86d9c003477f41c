import type { Plugin } from 'vite';

const steps = /([a-z])([^a-z]*)/gi;
const numbers = /-?(?:\d+\.?\d*|\.\d+)/g;
/** How many numbers a step takes. */
const sizes: Readonly<Record<string, number>> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/**
 * Writes the pictures of the set with two decimals, so that games download less. They are 32 units wide: on a phone's
 * whole width that is a tenth of a pixel.
 */
export function slimIcons(): Plugin {
  return {
    name: 'slim-icons',
    // The tools get them whole: makers take outlines from them, and would no longer come to the levels that are stored.
    apply: (_, { isSsrBuild }) => !isSsrBuild,
    transform: (code, id) =>
      /^~icons\/.*\?raw$/.test(id) ? code.replace(/(?<= d=\\?")[^"\\]+/g, slimPath) : undefined,
  };
}

/** Each step starts where the last one ends in the new writing, so that errors don't add up along a line. */
export function slimPath(path: string): string {
  let text = '';
  const write = (value: number, exactly = false) => {
    const next = short(value, exactly ? 1000 : 100);
    const runsOn = /[a-z]$/i.test(text) || next[0] === '-' || (next[0] === '.' && /\.\d*$/.test(text));
    text += runsOn ? next : ` ${next}`;
  };
  /** Where the pen is, across and down, as drawn and as written. */
  const drawn = [0, 0];
  const written = [0, 0];
  const start = [0, 0, 0, 0];
  for (const [, letter, rest] of path.matchAll(steps)) {
    const kind = letter.toLowerCase();
    const isRelative = letter === kind;
    const all = (rest.match(numbers) ?? []).map(Number);
    text += letter;
    if (kind === 'z') {
      [drawn[0], drawn[1], written[0], written[1]] = start;
      continue;
    }
    const size = sizes[kind];
    for (let at = 0; at < all.length; at += size) {
      const from = [...drawn];
      const base = isRelative ? [...written] : [0, 0];
      const exactly = kind === 'a' && isHalfRound(all.slice(at, at + size), isRelative ? [0, 0] : from);
      // Its way from the last point would change.
      if (exactly && !isRelative) return path;
      for (let i = 0; i < size; i++) {
        const value = all[at + i];
        if (kind === 'a' && i < 5) {
          write(value, exactly);
          continue;
        }
        const axis = kind === 'v' ? 1 : kind === 'a' ? i - 5 : i % 2;
        const target = isRelative ? from[axis] + value : value;
        const step = exactly ? value : Math.round((target - base[axis]) * 100) / 100;
        write(step, exactly);
        // Only the last point of a curve moves the pen.
        if (i < size - 2) continue;
        drawn[axis] = target;
        written[axis] = base[axis] + step;
      }
      if (kind === 'm' && at === 0) start.splice(0, 4, ...drawn, ...written);
    }
  }
  return text;
}

/** Whether an arc is so near to half a circle that a hundredth more or less would move its middle. */
const isHalfRound = ([rx, ry, , , , x, y]: readonly number[], [fromX, fromY]: readonly number[]): boolean =>
  Math.hypot(x - fromX, y - fromY) > 1.7 * Math.min(rx, ry);

const short = (value: number, parts: number): string =>
  String(Math.round(value * parts) / parts || 0).replace(/^(-?)0\./, '$1.');
