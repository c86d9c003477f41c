/*
 * Checks rules that the built figures must keep: the order and names of parts, the use of picture
 * names, the SVG tags, and how outfits, skins and tints change a figure. The first three tests
 * gather faults into a list and expect it empty, so a failure shows the culprits by name.
 */
import { describe, expect, it } from 'vitest';
import { tone } from '../drawing/palette';
import { tint } from './build/colour';
import { boy, bus, crown, dagger, inColours, pig } from './cast';
import { everyone } from './everyone';
import { players, ranks } from './players';

describe('the cast', () => {
  it('lists parents before their parts, each name once', () => {
    const faults = [...Object.values(everyone), ...players, ...ranks].flatMap(({ name, parts }) =>
      parts.flatMap((part, i) => {
        const before = parts.slice(0, i).map((other) => other.name);
        // A part is at fault if its parent has not come earlier, or if its own name already has.
        return (part.parent && !before.includes(part.parent)) || before.includes(part.name)
          ? [`${name} ${part.name}`]
          : [];
      }),
    );
    expect(faults).toEqual([]);
  });

  it('never gives two looks one name, since pictures of one name share one painting', () => {
    const seen = new Map<string, string>();
    const figures = [
      ...Object.values(everyone),
      ...players,
      ...ranks,
      boy.with({ colour: tone.leaf }),
      bus.with({ colour: tone.sky }),
    ];
    const clashes = figures.flatMap(({ parts }) =>
      parts.flatMap(({ picture }) => {
        const svg = picture.svg();
        // The first SVG seen under a name is kept as the measure; a later picture of that name
        // must match it exactly.
        const known = seen.get(picture.name) ?? svg;
        seen.set(picture.name, known);
        return known === svg ? [] : [picture.name];
      }),
    );
    expect(clashes).toEqual([]);
  });

  it('draws only what the painter knows', () => {
    const known = /^(svg|g|path|rect|circle|ellipse|use|symbol|defs|linearGradient|radialGradient|stop|clipPath)$/;
    // Only opening tags match, as a closing one has a slash after the bracket.
    const tags = Object.values(everyone).flatMap(({ name, parts }) =>
      parts.flatMap(({ picture }) =>
        [...picture.svg().matchAll(/<([a-zA-Z]+)/g)]
          .filter(([, tag]) => !known.test(tag))
          .map(([, tag]) => `${name} ${tag}`),
      ),
    );
    expect([...new Set(tags)]).toEqual([]);
  });

  it('dresses figures without changing the first one', () => {
    // The second `with` must keep the crown from the first, and `boy` itself must stay without
    // one.
    const hero = boy.with({ wears: [crown] }).with({ colour: tone.berry });
    expect(hero.parts.some(({ name }) => name === 'crown')).toBe(true);
    expect(boy.parts.some(({ name }) => name === 'crown')).toBe(false);
    const armed = pig.with({ wears: [dagger] }).parts.find(({ name }) => name === 'held');
    expect(armed?.parent).toBe('handR');
  });

  it('tells callers only of the names that a figure lists itself', () => {
    expect(pig.names).toEqual([]);
    expect(pig.with({ motions: { pouring: pig.motion('daiji')! } }).names).toEqual(['pouring']);
  });

  it('has a skin for each colour, which touches only what is coloured', () => {
    const { skins } = inColours(boy, { hong: tone.berry, lan: tone.sky });
    expect(Object.keys(skins!)).toEqual(['hong', 'lan']);
    expect(skins!.hong).toHaveProperty('torso');
    // A toy's colour changes its body but not its head picture, so the skin must leave the head
    // out.
    expect(skins!.hong).not.toHaveProperty('head');
  });

  it('turns the main colour and its shades, and leaves the rest', () => {
    const raw = '<path fill="#f8312f"/><path fill="#ca0b4a"/><path fill="#26c9fc"/><path fill="#fff"/>';
    const turned = tint(raw, tone.leaf);
    expect(turned).toContain(tone.leaf.base);
    expect(turned).not.toMatch(/#f8312f|#ca0b4a/);
    expect(turned).toContain('#26c9fc');
    // The closing quote makes sure that the white is still exactly `#fff`, not the start of a
    // longer value.
    expect(turned).toContain('#fff"');
  });
});
