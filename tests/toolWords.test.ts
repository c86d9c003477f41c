/*
 * Checks how three helpers read what is typed for the tools: a number from the environment, a list
 * of boards, and the order for a picture.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { oneByOne } from '../tools/proof/boards';
import { countSet } from '../tools/setting';
import { readOrder } from '../tools/shot/order';

afterEach(() => void vi.unstubAllEnvs());

// Whatever is no positive number falls back to the given 8.
test.each([
  ['3', 3],
  [undefined, 8],
  ['', 8],
  ['two', 8],
  ['0', 8],
  ['-1', 8],
])('THREADS=%s starts %i threads', (value, count) => {
  vi.stubEnv('THREADS', value);
  expect(countSet('THREADS', 8)).toBe(count);
});

test.each([
  ['52:1,7,20-22', ['52:1', '52:7', '52:20', '52:21', '52:22']],
  ['52:7', ['52:7']],
  ['52', ['52']],
  ['menu', ['menu']],
  // These name no level, and are told as they were written.
  ['52:7-3', ['52:7-3']],
  ['52:1,', ['52:1,']],
  ['52:', ['52:']],
])('"%s" names %j', (word, words) => {
  expect(oneByOne(word)).toEqual(words);
});

test('a picture can be asked for after touches', () => {
  const args = ['?type=52', 'out.png', '--wait', '0.5', '--tap', '375,1200', '--drag', '1,2:3,4', '--size', '375x667'];
  const acts = [
    [375, 1200],
    [1, 2, 3, 4],
  ];
  // `acts` keeps the order of the options: a tap has two numbers, a drag four. The ratio of 2
  // wasn't asked for and is filled in.
  expect(readOrder(args)).toEqual({ query: '?type=52', file: 'out.png', wait: 0.5, size: [375, 667], ratio: 2, acts });
});

// An option right after `--wait` isn't taken for its number.
test.each([
  ['--wait', /^--wait needs numbers/],
  ['--wait --tap 3,4', /^--wait needs numbers/],
  ['--tap 3,', /^--tap needs numbers/],
  ['--tap 3', /^--tap needs numbers/],
  ['--help', /^What is --help/],
])('shot refuses "%s"', (words, fault) => {
  expect(() => readOrder(words.split(' '))).toThrow(fault);
});
