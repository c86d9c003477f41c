/*
 * Looks for the first thing in an SVG text that lies outside a fixed set of tags, attributes and
 * value forms, and answers an excerpt of it, or undefined. What isn't a well-formed tag is caught
 * first, on the raw text. Then the parsed tree is walked from the root, parents before children:
 * names are held against the tables, values against their forms, and references against the ids of
 * the same picture.
 */
import { type Element, parseMarkup } from '../../src/view/painter/markup';

/** What the painter reads of each element, besides what all have. */
const own: Readonly<Record<string, string>> = {
  svg: 'xmlns viewBox',
  g: '',
  defs: '',
  path: 'd',
  rect: 'x y width height rx ry',
  circle: 'cx cy r',
  ellipse: 'cx cy rx ry',
  line: 'x1 y1 x2 y2',
  polyline: 'points',
  polygon: 'points',
  use: 'href xlink:href x y width height',
  symbol: 'viewBox width height overflow',
  clipPath: '',
  linearGradient: 'x1 y1 x2 y2 gradientUnits gradientTransform',
  radialGradient: 'cx cy r fx fy fr gradientUnits gradientTransform',
  stop: 'offset stop-color stop-opacity',
};

const number = String.raw`[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?`;
const whole = (...forms: string[]) => new RegExp(`^\\s*(?:${forms.join('|')})\\s*$`, 'i');
const amount = whole(`${number}%?`);
/**
 * Numbers need a blank or comma between them here: "10-5" fails, though a path may hold it.
 */
const list = whole(`${number}(?:[\\s,]+${number})*`, 'none');
/**
 * Tests only the shape of a reference; faultIn looks up its id. Colour names such as "red" fail.
 */
const color = whole('none', '#[\\da-f]{3}', '#[\\da-f]{6}', 'url\\(#[^)]+\\)');
const rule = whole('nonzero', 'evenodd');
const anything = /^/;

/** How each attribute is written. Those that are only lengths or shares are left out. */
const forms: Readonly<Record<string, RegExp | ((value: string) => boolean)>> = {
  id: anything,
  xmlns: anything,
  d: isPath,
  transform: isTransform,
  gradientTransform: isTransform,
  viewBox: list,
  points: list,
  'stroke-dasharray': list,
  fill: color,
  stroke: color,
  'stop-color': color,
  'clip-path': color,
  'fill-rule': rule,
  'clip-rule': rule,
  'stroke-linecap': whole('butt', 'round', 'square'),
  'stroke-linejoin': whole('miter', 'round', 'bevel'),
  gradientUnits: whole('userSpaceOnUse', 'objectBoundingBox'),
  overflow: whole('visible', 'hidden'),
  href: anything,
  'xlink:href': anything,
};
const common = new Set([
  ...['id', 'transform', 'opacity', 'clip-path', 'clip-rule', 'fill', 'fill-opacity', 'fill-rule', 'stroke'],
  ...['width', 'opacity', 'linecap', 'linejoin', 'miterlimit', 'dasharray', 'dashoffset'].map((it) => `stroke-${it}`),
]);

/** How many numbers follow each letter of a path; an arc's two flags may run together with what follows. */
const counts: Readonly<Record<string, string>> = {
  ...{ m: 'nn', l: 'nn', h: 'n', v: 'n', c: 'nnnnnn', s: 'nnnn', q: 'nnnn', t: 'nn', a: 'nnnffnn', z: '' },
};
/**
 * Sticky, so each matches only at its lastIndex. A flag is a single digit: in "a5 5 0 0110 10" the
 * flags are 0 and 1, and 10 and 10 follow.
 */
const [letter, flag, coordinate] = ['([a-z])', '[01]', number].map((it) => new RegExp(`[\\s,]*${it}`, 'iy'));

/** A browser draws a path up to its first slip, and says nothing. */
function isPath(d: string): boolean {
  let at = 0;
  const take = (form: RegExp) => {
    // The expressions are shared by all calls, and a failed match resets lastIndex, so the place
    // is set anew each time.
    form.lastIndex = at;
    const found = form.exec(d);
    if (found) at = form.lastIndex;
    return found;
  };
  const end = d.trimEnd().length;
  if (!/^\s*m/i.test(d)) return false;
  while (at < end) {
    const needed = counts[take(letter)?.[1].toLowerCase() ?? ''];
    if (needed === undefined) return false;
    // A letter may serve several sets: "M0 0 10 10" reads two pairs. As z needs no numbers, it
    // must leave the loop at once, or it would turn without moving on.
    do for (const one of needed) if (!take(one === 'f' ? flag : coordinate)) return false;
    while (needed && at < end && !/^[\s,]*[a-z]/i.test(d.slice(at, at + 9)));
  }
  return true;
}

/**
 * Each digit in the table is an accepted count, so '13' lets rotate have one number or three. A
 * good call is cut out and a bad one becomes "?", so whatever is left means a fault.
 */
function isTransform(value: string): boolean {
  const sizes: Record<string, string> = {
    translate: '12',
    scale: '12',
    rotate: '13',
    skewX: '1',
    skewY: '1',
    matrix: '6',
  };
  const rest = value.replace(/(\w+)\(([^)]*)\)/g, (_, name: string, numbers: string) =>
    list.test(numbers) && sizes[name]?.includes(String(numbers.trim().split(/[\s,]+/).length)) ? '' : '?',
  );
  return !rest.trim();
}

/** What in a picture's text the painter would pass over or paint otherwise than meant, if there is anything. */
export function unreadable(svg: string): string | undefined {
  const left = svg.replace(/<\/?[a-zA-Z][\w:]*(?:\s+[\w:-]+="[^"<>]*")*\s*\/?>/g, '').trim();
  if (left) return left.slice(0, 80);
  const { root, ids } = parseMarkup(svg);
  // An unknown id gives an empty tag, which none of the patterns below matches.
  const names = (id: string, tag: RegExp) => tag.test(ids.get(id)?.tag ?? '');
  const faultIn = ({ tag, attributes, children }: Element): string | undefined => {
    // An empty entry splits into [''], so g counts as known; only a missing tag gives undefined.
    const known = own[tag]?.split(' ');
    if (!known) return `<${tag}>`;
    for (const [name, value] of Object.entries(attributes)) {
      const form = forms[name] ?? amount;
      const target = /^url\(#(.*)\)$/.exec(value)?.[1] ?? (name.endsWith('href') ? value.slice(1) : undefined);
      const isRead = known.includes(name) || common.has(name);
      const isWell = typeof form === 'function' ? form(value) : form.test(value);
      const kind = name.endsWith('href') ? /./ : name === 'clip-path' ? /^clipPath$/ : /Gradient$/;
      if (!isRead || !isWell || (target !== undefined && !names(target, kind)))
        return `<${tag} ${name}="${value.slice(0, 60)}">`;
    }
    for (const child of children) {
      const fault = faultIn(child);
      if (fault) return fault;
    }
  };
  return faultIn(root);
}
