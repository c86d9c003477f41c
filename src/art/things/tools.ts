import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, num, oval, rect } from '../drawing/shapes';

/** A knife, blade down: whole, cracked after a hard thing, golden after a good row, or broken off. */
export function knife(state: 'whole' | 'cracked' | 'golden' | 'broken' = 'whole'): Picture {
  const gold = state === 'golden';
  const [hi, base, lip] = gold
    ? [tone.sun.hi, tone.sun.base, tone.sun.lip]
    : [material.metalHi, material.metal, material.metalLip];
  return drawing(`knife ${state}`, [-30, 0, 60, 240], () => {
    const blade =
      state === 'broken'
        ? 'M-22 78H22V150L10 138L0 156L-12 140L-22 148z'
        : 'M-22 78H22V210Q22 232 2 238Q-22 214-22 180z';
    return [
      rect(-15, 4, 30, 84, 14, tone.cocoa.deep),
      rect(-15, 0, 26, 84, 13, tone.cocoa.base),
      rect(-9, 8, 6, 56, 3, tone.cocoa.hi),
      disc(0, 24, 4, material.metalHi),
      disc(0, 56, 4, material.metalHi),
      area(blade, lip),
      clipped(
        'blade',
        area(blade, white),
        rect(-22, 70, 34, 180, 0, base) +
          area('M-22 78H-10V220H-22z', hi) +
          area('M-20 150L20 110V130L-20 170z', hi, faded(0.8)),
      ),
      rect(-24, 74, 48, 12, 6, gold ? tone.berry.base : tone.grey.lip),
      state === 'cracked' ? line('M22 128L6 138L12 150L-4 160M12 150L20 158', '#4A5073', 4) : '',
    ].join('');
  });
}

/** A pencil lying, tip to the right; `length` from end to tip. */
export function pen(name: ToneName, length = 240, clip: 'none' | 'clip' | 'lock' = 'none'): Picture {
  const t = tone[name];
  return drawing(`pen ${name} ${length} ${clip}`, [0, 0, length, 44], () => {
    const l = length;
    return [
      rect(4, 14, l - 40, 36, 14, ink, faded(0.16)),
      area(`M${l - 46} 2L${l} 20a3 3 0 0 1 0 4L${l - 46} 42z`, '#F3C892'),
      area(`M${l - 16} 13L${l} 20a3 3 0 0 1 0 4L${l - 16} 31z`, t.deep),
      rect(0, 2, 40, 40, 12, tone.pink.lip),
      rect(0, 2, 40, 34, 12, tone.pink.base),
      rect(26, 2, 20, 40, 0, material.metalLip),
      rect(26, 2, 20, 34, 0, material.metal),
      rect(44, 2, l - 90, 40, 0, t.lip),
      rect(44, 2, l - 90, 32, 0, t.base),
      rect(44, 2, l - 90, 11, 0, t.hi),
      clip === 'none'
        ? ''
        : rect(l / 2 - 20, -3, 40, 50, 9, clip === 'lock' ? tone.sun.lip : material.metalLip) +
          rect(l / 2 - 20, -3, 40, 44, 9, clip === 'lock' ? tone.sun.base : material.metal),
      clip === 'lock' ? disc(l / 2, 16, 6, tone.sun.deep) + rect(l / 2 - 3, 16, 6, 14, 3, tone.sun.deep) : '',
    ].join('');
  });
}

/** A zipper: its open or closed teeth, and the slider that runs along them. */
export function zipper(part: 'closed' | 'open' | 'slider', length = 300): Picture {
  if (part === 'slider') {
    return drawing('zipper slider', [-26, -26, 52, 100], () =>
      [
        area('M-22-20a8 8 0 0 1 8-6H14a8 8 0 0 1 8 6L14 16a8 8 0 0 1-8 6H-6a8 8 0 0 1-8-6z', tone.sun.lip),
        area('M-22-23a8 8 0 0 1 8-4H14a8 8 0 0 1 8 4L14 11a8 8 0 0 1-8 6H-6a8 8 0 0 1-8-6z', tone.sun.base),
        rect(-9, 6, 18, 60, 9, tone.sun.lip),
        rect(-9, 4, 18, 56, 9, tone.sun.hi),
        rect(-4, 40, 8, 14, 4, tone.sun.lip),
      ].join(''),
    );
  }
  const gap = part === 'open' ? 16 : 0;
  return drawing(`zipper ${part} ${length}`, [-40, 0, 80, length], () => {
    const parts = [
      rect(-34 - gap / 2, 0, 30, length, 4, tone.navy.lip),
      rect(4 + gap / 2, 0, 30, length, 4, tone.navy.lip),
    ];
    for (let y = 6, i = 0; y < length - 8; y += 11, i++) {
      parts.push(
        rect((i % 2 ? -4 : -14) + (i % 2 ? gap / 2 : -gap / 2), y, 18, 7, 3, i % 2 ? material.metal : material.metalHi),
      );
    }
    return parts.join('');
  });
}

/** A straight stick of a heap; the one on top is taken first. */
export function stick(name: ToneName, length = 300): Picture {
  const t = tone[name];
  return drawing(`stick ${name} ${length}`, [0, 0, length, 26], () =>
    [
      rect(3, 8, length - 3, 24, 12, ink, faded(0.16)),
      rect(0, 0, length, 26, 13, t.lip),
      rect(0, 0, length, 21, 10.5, t.base),
      rect(12, 4, length - 24, 5, 2.5, t.hi),
      rect(18, 0, 10, 21, 0, white, faded(0.75)),
      rect(length - 28, 0, 10, 21, 0, white, faded(0.75)),
    ].join(''),
  );
}

/** A gate to run through; what it does to the crowd is a label on its panel, 26 below the upper edge. */
export function gate(good = true, width = 240, height = 170): Picture {
  const t = good ? tone.sky : tone.berry;
  return drawing(`gate ${good} ${width}×${height}`, [0, 0, width, height], () =>
    [
      light(t),
      oval(14, height, 22, 6, ink, faded(0.18)),
      oval(width - 14, height, 22, 6, ink, faded(0.18)),
      rect(14, 16, width - 28, height - 26, 8, t.base, faded(0.4)),
      ...[4, width - 24].map((x) => rect(x, 10, 20, height - 10, 10, t.lip) + rect(x, 10, 14, height - 12, 7, t.base)),
      rect(0, 4, width, 84, 22, t.lip),
      rect(0, 0, width, 78, 22, lit(t)),
    ].join(''),
  );
}

/** A thick arrow to the right around its middle; turn it for other directions. */
export function arrow(name: ToneName = 'sun', size = 96): Picture {
  const t = tone[name];
  return drawing(`arrow ${name} ${size}`, [0, 0, size, size], () => {
    const d = 'M-34-12H0V-32L38 0L0 32V12H-34z';
    const round = (c: string) => `stroke="${c}" stroke-width="12" stroke-linejoin="round"`;
    return at(
      size / 2,
      size / 2,
      at(0, 7, area(d, t.lip, round(t.lip))) + area(d, t.base, round(t.base)) + line('M-34-12H-2', t.hi, 6),
      size / 96,
    );
  });
}

/** A door in its frame. */
export function door(open = false, name: ToneName = 'cocoa', width = 110, height = 170): Picture {
  const t = tone[name];
  return drawing(`door ${open} ${name} ${width}×${height}`, [0, 0, width, height], () => {
    const [w, h] = [width, height];
    const inner = `M12 ${h}V40a28 28 0 0 1 28-28H${w - 40}a28 28 0 0 1 28 28V${h}z`;
    const leaf = open ? `M12 ${h}V40a28 28 0 0 1 10-20L40 34V${h + 8}z` : inner;
    return [
      light(t),
      area(`M0 ${h}V40A40 40 0 0 1 40 0H${w - 40}a40 40 0 0 1 40 40V${h}z`, '#FFF1D6'),
      area(inner, open ? '#3A2A44' : t.lip),
      area(leaf, open ? t.base : lit(t)),
      open
        ? disc(33, 0.58 * h, 4, tone.sun.hi)
        : rect(26, 40, w - 52, 0.28 * h, 12, t.lip, faded(0.35)) +
          rect(26, 0.6 * h, w - 52, 0.28 * h, 12, t.lip, faded(0.35)) +
          disc(w - 26, 0.54 * h, 7, tone.sun.hi),
    ].join('');
  });
}

/** A banknote; its value is a label in the middle. */
export function banknote(name: ToneName = 'leaf', width = 190): Picture {
  const t = tone[name];
  return drawing(`note ${name} ${width}`, [0, 0, width, width / 2], () =>
    at(
      0,
      0,
      [
        rect(0, 7, 190, 95, 12, ink, faded(0.18)),
        rect(0, 0, 190, 95, 12, t.base),
        rect(7, 7, 176, 81, 8, 'none', `stroke="${t.hi}" stroke-width="4"`),
        oval(95, 47, 46, 30, t.hi, faded(0.9)),
        disc(26, 47, 9, t.hi),
        disc(164, 47, 9, t.hi),
      ].join(''),
      width / 190,
    ),
  );
}

/** A receipt or a torn note: paper with a toothed lower edge. */
export function receipt(width = 240, height = 320): Picture {
  return drawing(`receipt ${width}×${height}`, [0, 0, width, height], () => {
    const teeth = Math.round(width / 24);
    let d = `M0 10A10 10 0 0 1 10 0H${width - 10}a10 10 0 0 1 10 10V${height - 12}`;
    for (let i = 0; i < teeth; i++) d += `l${num(-width / teeth / 2)} 12l${num(-width / teeth / 2)}-12`;
    return (
      at(0, 8, area(`${d}z`, ink), 1, 0, faded(0.18)) +
      area(`${d}z`, white) +
      line(`M24 70H${width - 24}M24 ${height - 80}H${width - 24}`, '#D8D2E4', 4, 'stroke-dasharray="10 12"')
    );
  });
}

/** Boards for short texts: a wooden sign on its post, a price tag, a number plate, a pinned note, a diary page. */
export function board(look: 'wood' | 'tag' | 'plate' | 'note' | 'page', width: number, height: number): Picture {
  return drawing(
    `board ${look} ${width}×${height}`,
    [0, 0, width, height],
    () => {
      const [w, h] = [width, height];
      const shadow = rect(0, 8, w, h, 16, ink, faded(0.18));
      if (look === 'wood') {
        return [
          rect(w / 2 - 11, h - 10, 22, 60, 6, material.woodLip),
          shadow,
          rect(0, 0, w, h, 16, material.woodLip),
          rect(0, 0, w, h - 10, 16, material.wood),
          rect(10, 5, w - 20, 7, 3.5, material.woodHi),
          line(`M22 ${num(0.3 * h)}h26M${w - 50} ${num(0.66 * h)}h28`, material.woodGrain, 5),
        ].join('');
      }
      if (look === 'tag') {
        const d = `M${h / 2} 0H${w - 14}a14 14 0 0 1 14 14V${h - 14}a14 14 0 0 1-14 14H${h / 2}L6 ${h / 2 + 8}a11 11 0 0 1 0-16z`;
        return at(0, 7, area(d, ink), 1, 0, faded(0.18)) + area(d, tone.sun.base) + disc(h / 2 - 4, h / 2, 8, white);
      }
      if (look === 'plate')
        return (
          shadow +
          rect(0, 0, w, h, 14, tone.sky.base) +
          rect(6, 6, w - 12, h - 12, 9, 'none', `stroke="${white}" stroke-width="4"`)
        );
      if (look === 'note')
        return (
          shadow +
          rect(0, 0, w, h, 6, '#FFF0A8') +
          area(`M${w - 34} ${h}L${w} ${h - 34}V${h - 40}H${w - 40}V${h}z`, '#EBCF6A') +
          disc(w / 2, 10, 11, tone.berry.lip) +
          disc(w / 2, 7, 11, tone.berry.base) +
          disc(w / 2 - 3, 4, 3.5, tone.berry.hi)
        );
      let rules = '';
      for (let y = 64; y < h - 20; y += 46) rules += `M34 ${y}H${w - 24}`;
      const holes = [];
      for (let y = 30; y < h - 16; y += 46) holes.push(disc(16, y, 6, '#D8D2E4'));
      return shadow + rect(0, 0, w, h, 16, white) + line(rules, '#DCE6F5', 3) + holes.join('');
    },
    64,
  );
}

/** The whirl that leads elsewhere. */
export function portal(name: ToneName = 'leaf', size = 130): Picture {
  const t = tone[name];
  return drawing(`portal ${name} ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        disc(0, 0, 64, t.hi, faded(0.35)),
        disc(0, 0, 54, t.base),
        disc(0, 0, 43, t.lip),
        disc(0, 0, 31, t.deep),
        line('M-40-14A42 42 0 0 1 20-37M40 14A42 42 0 0 1-20 37', t.hi, 7),
        line('M-22 10A24 24 0 0 0 18 16M22-10A24 24 0 0 0-18-16', t.base, 6),
        disc(0, 0, 7, white),
      ].join(''),
      size / 130,
    ),
  );
}

/** A block of a wall, `size` square: walls of boards are laid of them without gaps. */
export function wall(look: 'brick' | 'stone' | 'crate' | 'hedge' = 'brick', size = 84): Picture {
  return drawing(
    `wall ${look} ${size}`,
    [0, 0, size, size],
    () => {
      const k = size / 84;
      if (look === 'brick') {
        const rows = [0, 1, 2].map((i) => {
          const y = 25 * i;
          const cut = i % 2 ? 56 : 28;
          return (
            rect(1, y + 1, cut - 2, 22, 5, i % 2 ? '#E08A62' : '#D97B54') +
            rect(cut + 1, y + 1, 82 - cut, 22, 5, i % 2 ? '#D97B54' : '#E08A62') +
            rect(5, y + 3, cut - 10, 4, 2, '#F2AE8C') +
            rect(cut + 5, y + 3, 74 - cut, 4, 2, '#F2AE8C')
          );
        });
        return at(0, 0, rect(0, 0, 84, 84, 6, '#9B4B30') + rows.join(''), k);
      }
      if (look === 'stone') {
        return at(
          0,
          0,
          rect(0, 0, 84, 84, 14, '#6C7592') +
            rect(0, 0, 84, 75, 14, '#C3CADB') +
            rect(0, 5, 84, 70, 13, '#AEB6CA') +
            line('M18 26l14 8l-4 14M58 22v14', '#8C95B0', 5),
          k,
        );
      }
      if (look === 'hedge') {
        return at(
          0,
          0,
          rect(0, 0, 84, 84, 18, '#3F9A4A') +
            rect(0, 0, 84, 76, 18, '#98E08C') +
            rect(0, 6, 84, 70, 18, '#6CC56A') +
            line('M20 26a10 10 0 0 1 14-5M50 46a10 10 0 0 1 14-5M22 56a8 8 0 0 1 11-3', '#98E08C', 5),
          k,
        );
      }
      return at(
        0,
        0,
        [
          rect(0, 0, 84, 84, 10, material.woodLip),
          rect(0, 0, 84, 76, 10, material.wood),
          line('M14 12L70 64M70 12L14 64', material.woodGrain, 11),
          rect(5, 5, 74, 66, 7, 'none', `stroke="${material.woodHi}" stroke-width="9"`),
        ].join(''),
        k,
      );
    },
    0,
  );
}

/** A claw, stamp or magnet cap in a colour: the foot of machines that come from above. */
export function rod(name: ToneName = 'grey', height = 200): Picture {
  const t = tone[name];
  return drawing(
    `rod ${name} ${height}`,
    [-16, 0, 32, height],
    () =>
      light(t) +
      rect(-16, 0, 32, height, 8, t.lip) +
      rect(-16, 0, 24, height, 8, lit(t)) +
      rect(-9, 0, 5, height, 2.5, t.hi),
  );
}
