import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, num, oval, rect } from '../drawing/shapes';

const { wood, woodHi, woodLip, woodGrain } = material;
const card = { hi: '#F0CFA0', base: '#DDB07A', lip: '#A87848', dark: '#B98A58' };

/** A carton from above with places for goods, `cell` apart and 18 from its edges. */
export function box(columns: number, rows: number, cell = 92, look: 'carton' | 'chest' = 'carton'): Picture {
  const [w, h] = [columns * cell + 36, rows * cell + 36];
  const t = look === 'carton' ? card : { hi: woodHi, base: wood, lip: woodLip, dark: '#B57B49' };
  return drawing(`box ${columns}×${rows} ${cell} ${look}`, [0, 0, w, h], () => {
    const parts = [
      rect(0, 18, w, h, 20, ink, faded(0.18)),
      rect(0, 10, w, h, 20, t.lip),
      rect(0, 0, w, h, 20, t.hi),
      rect(0, 5, w, h - 5, 18, t.base),
      rect(12, 12, w - 24, h - 24, 14, t.lip),
    ];
    for (let y = 0; y < rows; y++) {
      for (let x = 0; x < columns; x++) parts.push(rect(20 + x * cell, 21 + y * cell, cell - 4, cell - 5, 12, t.dark));
    }
    return parts.join('');
  });
}

/** The lid that closes such a box, taped shut. */
export function lid(columns: number, rows: number, cell = 92, name?: ToneName): Picture {
  const [w, h] = [columns * cell + 36, rows * cell + 36];
  const tape = name ? tone[name] : tone.sun;
  return drawing(`lid ${columns}×${rows} ${cell} ${name}`, [0, 0, w, h], () =>
    [
      rect(0, 10, w, h, 20, card.lip),
      rect(0, 0, w, h, 20, card.hi),
      rect(0, 5, w, h - 5, 18, card.base),
      line(`M${w / 2} 14V${h - 12}`, card.lip, 4),
      rect(w / 2 - 22, 0, 44, h, 0, tape.base, faded(0.85)),
      rect(w / 2 - 22, 0, 44, 6, 0, tape.hi),
    ].join(''),
  );
}

/** An open crate from the front: goods stand behind its `front`. */
export function bin(width = 180, height = 110, part: 'back' | 'front' = 'front', name?: ToneName): Picture {
  const t = name ? tone[name] : { hi: woodHi, base: wood, lip: woodLip, deep: '#6B3F20' };
  return drawing(`bin ${width}×${height} ${part} ${name}`, [0, 0, width, height], () => {
    if (part === 'back')
      return rect(8, 0, width - 16, height, 12, t.deep, faded(0.85)) + rect(8, 0, width - 16, 10, 5, t.lip);
    const slats = [0, 1, 2].map((i) => {
      const h = height / 3;
      return (
        rect(0, i * h, width, h - 3, 9, t.lip) +
        rect(0, i * h, width, h - 9, 9, t.base) +
        rect(8, i * h + 4, width - 16, 5, 2.5, t.hi)
      );
    });
    return [
      oval(width / 2, height + 2, width / 2, 8, ink, faded(0.18)),
      ...slats,
      ...[16, width - 16].flatMap((x) => [0, 1, 2].map((i) => disc(x, (i + 0.45) * (height / 3), 4, t.lip))),
    ].join('');
  });
}

/** A cabinet: boards `gap` apart, things stand on them. */
export function cabinet(floors = 4, width = 300, gap = 130): Picture {
  const h = floors * gap + 22;
  return drawing(`cabinet ${floors} ${width} ${gap}`, [0, 0, width, h], () => {
    const parts = [
      rect(0, 8, width, h + 4, 18, ink, faded(0.18)),
      rect(0, 0, width, h, 18, woodLip),
      rect(0, 0, width, h - 8, 18, wood),
      rect(6, 4, width - 12, 6, 3, woodHi),
    ];
    for (let i = 0; i < floors; i++) {
      const y = 18 + i * gap;
      parts.push(
        rect(16, y, width - 32, gap - 18, 8, '#8A5631'),
        rect(16, y + 9, width - 32, gap - 27, 8, '#A56D3F'),
        rect(16, y + gap - 24, width - 32, 7, 0, woodHi),
      );
    }
    return parts.join('');
  });
}

/** A pot from the side; what cooks or grows in it is drawn behind its front. */
export function pot(name: ToneName = 'berry', width = 190, part: 'back' | 'front' = 'front'): Picture {
  const t = tone[name];
  return drawing(`pot ${name} ${width} ${part}`, [0, 0, width, 0.66 * width], () =>
    at(
      0,
      0,
      part === 'back'
        ? oval(95, 22, 80, 20, t.deep) + oval(95, 26, 72, 15, '#F7B267')
        : [
            light(t),
            oval(95, 122, 70, 8, ink, faded(0.18)),
            line('M16 48H2M174 48H188', t.lip, 15),
            area('M14 26A81 20 0 0 0 176 26L166 92q-4 30-34 30H58q-30 0-34-30z', t.lip),
            area('M14 22A81 20 0 0 0 176 22L166 84q-4 30-34 30H58q-30 0-34-30z', lit(t)),
            `<path d="M14 22A81 20 0 0 0 176 22" fill="none" stroke="${t.hi}" stroke-width="8" stroke-linecap="round"/>`,
            line('M32 58L38 86', white, 8, faded(0.75)),
          ].join(''),
      width / 190,
    ),
  );
}

/** The three parts of a pair of scales; the beam turns around its middle, the pans hang from its ends. */
export function balance(part: 'stand' | 'beam' | 'pan', width = 420): Picture {
  if (part === 'stand') {
    return drawing('balance stand', [-80, 0, 160, 230], () =>
      [
        light(tone.sun),
        oval(0, 228, 82, 9, ink, faded(0.18)),
        rect(-70, 202, 140, 26, 13, tone.sun.lip),
        rect(-70, 196, 140, 24, 12, lit(tone.sun)),
        rect(-9, 10, 18, 190, 9, tone.sun.lip),
        rect(-9, 10, 12, 190, 6, tone.sun.base),
        disc(0, 16, 18, tone.sun.lip),
        disc(0, 13, 17, tone.sun.hi),
        disc(0, 13, 7, tone.berry.base),
      ].join(''),
    );
  }
  if (part === 'beam') {
    return drawing(`balance beam ${width}`, [-width / 2, -12, width, 28], () =>
      [
        rect(-width / 2, -6, width, 18, 9, tone.sun.lip),
        rect(-width / 2, -9, width, 16, 8, tone.sun.base),
        rect(-width / 2 + 12, -7, width - 24, 5, 2.5, tone.sun.hi),
      ].join(''),
    );
  }
  return drawing('balance pan', [-84, 0, 168, 128], () =>
    [
      line('M0 0L-70 96M0 0L70 96', tone.grey.lip, 4),
      area('M-84 94H84Q70 128 0 128T-84 94z', tone.sun.lip),
      area('M-84 92H84Q70 120 0 120T-84 92z', tone.sun.base),
      rect(-84, 88, 168, 10, 5, tone.sun.hi),
      disc(0, 0, 7, tone.grey.lip),
    ].join(''),
  );
}

/** A conveyor belt from the side; its chevrons are 60 apart, so that it runs on when shifted by that. */
export function belt(length: number, height = 70): Picture {
  return drawing(`belt ${length}×${height}`, [0, 0, length, height], () => {
    const parts = [
      rect(0, 8, length, height, height / 2, ink, faded(0.18)),
      rect(0, 0, length, height, height / 2, '#3A3F5C'),
      rect(0, 0, length, 12, 6, '#6A7196'),
    ];
    for (let x = height / 2; x < length - height / 4; x += 60) {
      parts.push(
        disc(x, height / 2 + 3, height * 0.27, material.metalLip),
        disc(x, height / 2 + 1, height * 0.24, material.metal),
        disc(x, height / 2 + 1, 5, '#3A3F5C'),
      );
    }
    return parts.join('');
  });
}

/** A belt from above, with chevrons that show where it runs (to the right). */
export function beltTop(length: number, width = 110): Picture {
  return drawing(`belt top ${length}×${width}`, [0, 0, length, width], () => {
    let arrows = '';
    for (let x = 24; x < length - 20; x += 60)
      arrows += `M${x} ${num(0.32 * width)}l20 ${num(0.18 * width)}l-20 ${num(0.18 * width)}`;
    return [
      rect(0, 8, length, width, 16, material.metalLip),
      rect(0, 0, length, width, 16, material.metal),
      rect(0, 12, length, width - 24, 0, '#4A5073'),
      line(arrows, '#7A82A8', 9),
      rect(0, 12, length, 6, 0, ink, faded(0.25)),
    ].join('');
  });
}

/** The front of a shop desk; people stand behind it. */
export function desk(width = 750, height = 220, name: ToneName = 'sky'): Picture {
  const t = tone[name];
  return drawing(`desk ${width}×${height} ${name}`, [0, 0, width, height], () => {
    const parts = [light(t), rect(0, 20, width, height - 20, 0, t.lip), rect(0, 20, width, height - 20, 0, lit(t))];
    for (let x = 30; x < width - 40; x += 150) parts.push(rect(x, 76, 120, height - 106, 18, t.lip, faded(0.35)));
    parts.push(
      rect(0, 30, width, 18, 0, ink, faded(0.14)),
      rect(0, 0, width, 40, 10, woodLip),
      rect(0, 0, width, 30, 10, wood),
      rect(6, 4, width - 12, 7, 3.5, woodHi),
    );
    return parts.join('');
  });
}

/** What carries things in a row; `n` places, 74 apart. Skewers and lamps hang or stand upright, the others lie. */
export function holder(kind: 'skewer' | 'branch' | 'rail' | 'string' | 'rack', n = 4): Picture {
  const length = 74 * n + 50;
  if (kind === 'skewer') {
    return drawing(`skewer ${n}`, [-14, 0, 28, length], () =>
      [
        area(`M0 0L6 22V${length - 50}H-6V22z`, woodLip),
        area(`M0 0L2 22V${length - 50}H-6V22z`, woodHi),
        rect(-12, length - 54, 24, 54, 12, tone.berry.lip),
        rect(-12, length - 54, 19, 50, 9.5, tone.berry.base),
        rect(-7, length - 44, 5, 26, 2.5, tone.berry.hi),
      ].join(''),
    );
  }
  return drawing(`${kind} ${n}`, [0, 0, length, 60], () => {
    const places = Array.from({ length: n }, (_, i) => 62 + 74 * i);
    const end = length - 12;
    if (kind === 'branch') {
      return [
        line(`M12 32Q${length / 2} 16 ${end} 30`, woodLip, 24),
        line(`M12 28Q${length / 2} 12 ${end} 26`, woodGrain, 17),
        line(`M24 23Q${length / 2} 8 ${end - 20} 21`, woodHi, 5),
        ...places
          .filter((_, i) => i % 2 === 0)
          .map((x) =>
            at(
              x + 24,
              10,
              area('M0 4Q4-16 26-14Q24 6 0 4z', tone.leaf.base) + line('M4 0Q12-8 20-10', tone.leaf.hi, 3),
            ),
          ),
      ].join('');
    }
    if (kind === 'string') {
      return [
        line(`M8 14Q${length / 2} 40 ${length - 8} 14`, material.ropeLip, 8),
        line(`M8 12Q${length / 2} 38 ${length - 8} 12`, material.ropeHi, 4),
        ...[8, length - 8].map((x) => disc(x, 14, 8, tone.berry.base)),
      ].join('');
    }
    return [
      rect(0, 18, length, 24, 12, kind === 'rail' ? material.metalLip : woodLip),
      rect(0, 14, length, 22, 11, kind === 'rail' ? material.metal : wood),
      rect(10, 17, length - 20, 5, 2.5, kind === 'rail' ? material.metalHi : woodHi),
      ...places.map((x) => line(`M${x} 36v8a7 7 0 0 1-12 4`, material.metalLip, 5)),
    ].join('');
  });
}
