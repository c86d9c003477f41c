import type { Picture } from '../../engine/picture';
import { sign } from '../drawing/glyphs';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, dashes, disc, drawing, faded, light, line, lit, oval, rect } from '../drawing/shapes';

const dark = '#3A3F5C';

/** A plug: prongs to the viewer, from the side with its prongs up, or the flat one of phones. */
export function plug(kind: 'front' | 'side' | 'usb' = 'side', name: ToneName = 'sky'): Picture {
  const t = tone[name];
  return drawing(`plug ${kind} ${name}`, [0, 0, 76, kind === 'front' ? 76 : 104], () => {
    if (kind === 'front') {
      return (
        light(t) +
        disc(38, 42, 34, t.lip) +
        disc(38, 36, 34, lit(t)) +
        rect(22, 26, 9, 22, 4, material.metalHi) +
        rect(45, 26, 9, 22, 4, material.metalHi)
      );
    }
    const prongs =
      kind === 'usb'
        ? rect(22, 0, 32, 36, 5, material.metalLip) +
          rect(22, 0, 32, 32, 5, material.metal) +
          rect(28, 8, 8, 9, 2, dark) +
          rect(40, 8, 8, 9, 2, dark)
        : rect(18, 0, 10, 40, 4, material.metalLip) +
          rect(18, 0, 7, 40, 3.5, material.metal) +
          rect(48, 0, 10, 40, 4, material.metalLip) +
          rect(48, 0, 7, 40, 3.5, material.metal);
    return [
      light(t),
      prongs,
      rect(30, 84, 16, 20, 6, t.lip),
      area('M8 40a8 8 0 0 1 8-8H60a8 8 0 0 1 8 8V62q0 28-22 30H30Q8 90 8 62z', t.lip),
      area('M8 40a8 8 0 0 1 8-8H60a8 8 0 0 1 8 8V58q0 28-22 30H30Q8 86 8 58z', lit(t)),
      line('M18 44V58', white, 6, faded(0.8)),
    ].join('');
  });
}

/** A strip of `n` sockets, 92 apart, with a lamp that shows whether it has power. */
export function socketStrip(n: number, live = false): Picture {
  const width = 92 * n + 60;
  return drawing(`sockets ${n} ${live}`, [0, 0, width, 110], () => {
    const lamp = live ? tone.leaf : tone.berry;
    const parts = [
      light(tone.paper),
      rect(0, 8, width, 110, 30, ink, faded(0.18)),
      rect(0, 0, width, 110, 30, tone.grey.lip),
      rect(0, 0, width, 100, 30, lit(tone.paper)),
      disc(30, 50, 12, lamp.lip),
      disc(30, 49, 9, lamp.hi),
    ];
    for (let i = 0; i < n; i++) {
      const x = 92 * i + 100;
      parts.push(
        disc(x, 50, 36, tone.grey.base),
        disc(x, 53, 34, tone.grey.hi),
        rect(x - 16, 40, 8, 24, 4, dark),
        rect(x + 8, 40, 8, 24, 4, dark),
      );
    }
    return parts.join('');
  });
}

/** A phone that waits for power, takes it, or is full. */
export function phone(state: 'empty' | 'charging' | 'full' = 'empty'): Picture {
  return drawing(`phone ${state}`, [0, 0, 92, 160], () => {
    const level = { empty: 0.16, charging: 0.55, full: 1 }[state];
    const t = state === 'empty' ? tone.berry : tone.leaf;
    return [
      oval(46, 158, 44, 7, ink, faded(0.18)),
      rect(0, 0, 92, 158, 18, '#23213A'),
      rect(0, 0, 92, 152, 18, dark),
      rect(8, 10, 76, 130, 10, state === 'empty' ? '#23213A' : tone.navy.deep),
      rect(36, 40, 20, 8, 3, white),
      rect(26, 46, 40, 62, 9, 'none', `stroke="${white}" stroke-width="5"`),
      rect(32, 52 + 50 * (1 - level), 28, 50 * level, 4, t.base),
      state === 'charging' ? area('M48 56L36 80H45L42 100L56 74H47z', tone.sun.hi) : '',
    ].join('');
  });
}

/** A battery, plus pole up. */
export function battery(name: ToneName = 'leaf', height = 120): Picture {
  const t = tone[name];
  return drawing(`battery ${name} ${height}`, [0, 0, (64 * height) / 120, height], () =>
    at(
      0,
      0,
      [
        light(t),
        rect(20, 0, 24, 18, 5, material.metalLip),
        rect(2, 10, 60, 110, 12, material.metalLip),
        rect(2, 10, 60, 104, 12, dark),
        area('M2 44H62V102a12 12 0 0 1-12 12H14A12 12 0 0 1 2 102z', lit(t)),
        line('M32 20v16M24 28h16M24 96h16', white, 5),
        line('M12 54V84', white, 6, faded(0.6)),
      ].join(''),
      height / 120,
    ),
  );
}

/** A bulb, dark or lit with its rays. */
export function bulb(on: boolean, size = 110): Picture {
  return drawing(`bulb ${on} ${size}`, [0, 0, size, 1.2 * size], () => {
    const t = on ? tone.sun : tone.off;
    return at(
      (size * 55) / 110,
      (size * 56) / 110,
      [
        on ? disc(0, 0, 54, tone.sun.hi, faded(0.35)) + line(dashes(8, 52, 62, 22.5), tone.sun.base, 7) : '',
        area('M-17 34H17V52q0 12-17 12T-17 52z', material.metalLip),
        line('M-15 42H15M-13 52H13', material.metalHi, 5),
        area('M0-42A40 40 0 0 1 24 30Q18 36 18 42H-18Q-18 36-24 30A40 40 0 0 1 0-42z', t.base),
        area('M0-42A40 40 0 0 1 30 16Q0 30-30 16A40 40 0 0 1 0-42z', t.hi),
        line('M-9 38V10L0 18L9 10V38', on ? tone.sun.lip : t.lip, 4),
        line('M-27-6Q-24-22-12-28', white, 6, faded(0.9)),
      ].join(''),
      size / 110,
    );
  });
}

/** What flows through hoses: each has a tone and a sign of its own. */
export const liquids = {
  water: { tone: 'sky', name: 'shui' },
  ice: { tone: 'teal', name: 'bin' },
  poison: { tone: 'lime', name: 'du' },
  fire: { tone: 'orange', name: 'huo' },
  power: { tone: 'sun', name: 'neng' },
  none: { tone: 'grey', name: 'None' },
} as const satisfies Record<string, { tone: ToneName; name: string }>;
export type Liquid = keyof typeof liquids;

export const liquidSigns: Record<Liquid, string> = {
  water: 'M0-20C10-6 15 0 15 8A15 15 0 0 1-15 8C-15 0-10-6 0-20z',
  ice: 'M-3-20H3V-5L16-13L19-8L6 0L19 8L16 13L3 5V20H-3V5L-16 13L-19 8L-6 0L-19-8L-16-13L-3-5z',
  poison:
    'M0-18A17 17 0 0 1 11 8V18H-11V8A17 17 0 0 1 0-18zM-7-6A4 4 0 1 0-7 2A4 4 0 1 0-7-6zM7-6A4 4 0 1 0 7 2A4 4 0 1 0 7-6z',
  fire: 'M2-22C4-10 16-6 16 7A16 15 0 0 1-16 7C-16-1-10-4-9-11C-5-9-3-6-3-3C2-8 3-14 2-22z',
  power: 'M5-21L-13 4H-2L-5 21L13-5H2z',
  none: 'M-12-3H12V3H-12z',
};

/** A source, converter or receiver for a liquid; hoses end at the ring below. */
export function tank(liquid: Liquid = 'water', part: 'source' | 'converter' | 'receiver' = 'source'): Picture {
  const t = tone[liquids[liquid].tone];
  return drawing(`tank ${liquid} ${part}`, [0, 0, 120, 130], () => {
    const round = part === 'converter' ? 54 : part === 'receiver' ? 20 : 34;
    return [
      light(t),
      rect(0, 8, 120, 118, round, ink, faded(0.18)),
      disc(60, 112, 20, material.metalLip),
      disc(60, 110, 15, material.metal),
      disc(60, 110, 8, dark),
      rect(0, 0, 120, 112, round, t.lip),
      rect(0, 0, 120, 102, round, lit(t)),
      disc(60, 51, 34, white, faded(0.9)),
      at(60, 51, area(liquidSigns[liquid], t.lip, 'fill-rule="evenodd"'), 1.1),
      part === 'receiver' ? sign('down', 100, 16, 30, white) : '',
    ].join('');
  });
}
