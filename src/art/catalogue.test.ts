/*
 * Draws every entry of the catalogue and checks its markup as text, without a browser. One test
 * gathers all faults before it fails, so a single run names each broken picture; the other makes
 * sure that a painting's name stands for one drawing only.
 */
import { describe, expect, test } from 'vitest';
import { catalogue } from './catalogue';

const elements = new Set(
  'svg g path rect circle ellipse use symbol defs linearGradient radialGradient stop clipPath'.split(' '),
);
const attributes = new Set(
  (
    'xmlns viewBox id href d x y width height rx ry cx cy r x1 y1 x2 y2 fx fy gradientUnits gradientTransform offset ' +
    'stop-color stop-opacity fill fill-rule fill-opacity clip-rule clip-path opacity transform stroke stroke-width stroke-opacity ' +
    'stroke-linecap stroke-linejoin stroke-dasharray stroke-miterlimit'
  ).split(' '),
);

/** What our painter could not draw, or would draw wrongly. */
function faults(svg: string): string[] {
  const found: string[] = [];
  // Names of the elements not yet closed, innermost last.
  const open: string[] = [];
  // Of two elements with one id, the painter takes the first: they have to be the same.
  const ids = new Map<string, string>();
  // An id is found only as the first attribute of an element, with a closing tag of the same name
  // after it on the same line. This pass comes first, so that a reference may stand before what it
  // points to.
  for (const [whole, , id] of svg.matchAll(/<(\w+) id="([^"]+)".*?<\/\1>/g)) {
    // On its first sight an id is compared with itself and passes.
    if ((ids.get(id) ?? whole) !== whole) found.push(`two different #${id}`);
    ids.set(id, whole);
  }
  if (/NaN|undefined|Infinity|null/.test(svg)) found.push('a broken number');
  // Whatever is left once the tags are gone is text.
  if (svg.replace(/<[^<>]*>/g, '').trim()) found.push('text');
  for (const [, end, name, inside, alone] of svg.matchAll(/<(\/?)([\w:-]+)([^<>]*?)(\/?)>/g)) {
    if (end) {
      if (open.pop() !== name) found.push(`</${name}> closes nothing`);
      continue;
    }
    // An element that ends in a slash closes itself and never waits for an end tag.
    if (!alone) open.push(name);
    if (!elements.has(name)) found.push(`<${name}>`);
    const seen = new Set<string>();
    for (const [, key, value] of inside.matchAll(/([\w:-]+)="([^"]*)"/g)) {
      if (!attributes.has(key)) found.push(`${name} ${key}`);
      if (seen.has(key)) found.push(`${name} has ${key} twice`);
      seen.add(key);
      const reference = /url\(#([^)]+)\)/.exec(value)?.[1];
      if (reference && !ids.has(reference)) found.push(`#${reference} is not there`);
      if (/^(width|height|r|rx|ry)$/.test(key) && Number.parseFloat(value) < 0) found.push(`${name} ${key}=${value}`);
    }
  }
  if (open.length) found.push(`open: ${open.join(' ')}`);
  return found;
}

describe('the catalogue', () => {
  test('holds only what the painter can draw', () => {
    const broken = catalogue.flatMap(({ group, name, picture }) => {
      const { width, height, svg } = picture();
      const wrong = faults(svg());
      // Written as a negation so that NaN fails too; `width <= 0` would let it through.
      if (!(width > 0 && height > 0)) wrong.push(`${width} × ${height}`);
      return wrong.length ? [`${group} · ${name}: ${[...new Set(wrong)].join(', ')}`] : [];
    });
    expect(broken).toEqual([]);
  });

  test('gives each painting a name of its own', () => {
    const paintings = new Map<string, string>();
    for (const { picture } of catalogue) {
      const { name, svg } = picture();
      // The first picture of a name is compared with itself, later ones with the one before.
      expect(paintings.get(name) ?? svg(), name).toBe(svg());
      paintings.set(name, svg());
    }
  });
});
