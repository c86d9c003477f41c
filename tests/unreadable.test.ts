/*
 * Tests `unreadable` from both sides: it returns undefined for drawings the painter can read, and
 * otherwise a text that names the part at fault.
 */
import { expect, test } from 'vitest';
import { unreadable } from '../tools/proof/unreadable';

const svg = (inner: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-4 -4 40 40">${inner}</svg>`;

// The first path runs its numbers together as SVG allows: `2-3.5.5` is 2, -3.5 and .5, and in
// `01.5.5` the arc's two flags come before .5 and .5.
test.each([
  '<path d="M1 2-3.5.5l1e-2,3zm4 4a1 1 0 01.5.5 2 2 0 1 0 3 3H4v-1" fill="#FFF" stroke-dasharray="4 2"/>',
  '<linearGradient id="a" x2="0"><stop offset="50%" stop-color="#00F"/></linearGradient><g fill="url(#a)"/>',
  '<g id="a"/><use href="#a" transform="translate(1 2) rotate(-4, 5 6)scale(.5)"/>',
])('the painter reads %s', (inner) => {
  expect(unreadable(svg(inner))).toBeUndefined();
});

// The second column only needs to occur somewhere in the answer.
test.each([
  ['<text x="1">3</text>', '3'],
  ['<mask/>', '<mask>'],
  ['<rect width=4 height="4"/>', '<rect width=4'],
  ['<rect width="NaN" height="4"/>', 'width="NaN"'],
  ['<rect cx="4"/>', 'cx="4"'],
  ['<g class="toy"/>', 'class="toy"'],
  ['<g fill="undefined"/>', 'fill="undefined"'],
  ['<g fill="url(#none)"/>', 'fill="url(#none)"'],
  ['<use href="#none"/>', 'href="#none"'],
  ['<g transform="turn(4)"/>', 'transform="turn(4)"'],
  ['<g transform="translate(NaN 4)"/>', 'transform='],
  ['<path d="M0 0L4"/>', 'd="M0 0L4"'],
  ['<path d="M0 0Lundefined 4"/>', 'd='],
  ['<path d="L0 0"/>', 'd='],
])('the painter can not read %s', (inner, named) => {
  expect(unreadable(svg(inner))).toContain(named);
});
