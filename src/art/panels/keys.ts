import type { Picture } from '../../engine/picture';
import { type ToneName, tone } from '../drawing/palette';
import { drawing, glint, light, lit, rect, shade } from '../drawing/shapes';
import { asBoard } from '../scenery/behind';

/** `up` waits for a finger, `down` is held, `off` is not available: a tap shakes it. */
export type KeyState = 'up' | 'down' | 'off';

/** How a key of this height is built: its corners, its thickness, how far its face sinks under a finger. */
export function keyBuild(height: number, round = false): { radius: number; lip: number; sink: number } {
  const big = height > 120;
  const lip = round ? 8 : big ? Math.min(16, Math.max(12, Math.round(height / 11))) : 10;
  const radius = big ? Math.min(60, Math.max(48, 0.36 * height)) : Math.min(44, 0.36 * height);
  return { radius: round ? height : radius, lip, sink: lip - 4 };
}

function build(width: number, height: number, name: ToneName, state: KeyState, radius: number, lip: number): string {
  const colours = tone[state === 'off' ? 'off' : name];
  const sink = state === 'down' ? lip - 4 : 0;
  const r = Math.min(radius, width / 2, (height - lip) / 2);
  const shiny = state !== 'off' && name !== 'paper' && name !== 'off';
  return [
    light(colours),
    `<rect y="${sink ? 5 : 8}" width="${width}" height="${height}" rx="${r}" ${shade()}/>`,
    rect(0, sink, width, height - sink, r, colours.lip),
    rect(0, sink, width, height - lip, r, lit(colours)),
    shiny ? glint(r, Math.max(5, 0.05 * height), 0, sink) : '',
  ].join('');
}

/** A key to press. Its label is centred on the face: `height - keyBuild(height).lip` high, sinking with it. */
export function key(
  width: number,
  height: number,
  name: ToneName = 'sun',
  state: KeyState = 'up',
  radius?: number,
): Picture {
  const { radius: usual, lip } = keyBuild(height);
  const r = radius ?? usual;
  return asBoard(
    drawing(`key ${width}×${height} ${name} ${state} ${r}`, [0, 0, width, height], () =>
      build(width, height, name, state, r, lip),
    ),
  );
}

/** A round key, `size` across and 8 higher for its lip. */
export function roundKey(name: ToneName = 'paper', state: KeyState = 'up', size = 92): Picture {
  return drawing(`round ${size} ${name} ${state}`, [0, 0, size, size + 8], () =>
    build(size, size + 8, name, state, size / 2, 8),
  );
}

/** The keys in the corners of a board: sign above, word below. Paper ones are 104 wide, the help key 120. */
export function hudKey(
  name: ToneName = 'paper',
  state: KeyState = 'up',
  width = name === 'paper' ? 104 : 120,
): Picture {
  return key(width, 112, name, state, 32);
}
