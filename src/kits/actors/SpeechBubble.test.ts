/*
 * Checks the size of the bubble, its choice of lines and its timer on a fresh stage for each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { stage } from '../../engine';
import { SpeechBubble, speechBubble } from './SpeechBubble';

let bubble: SpeechBubble;
beforeEach(() => {
  stage.reset();
  stage.root.add(speechBubble({}, { opening: '你好' }));
  bubble = stage.root.first(SpeechBubble)!;
});

test('the paper grows round a long line', () => {
  const paper = bubble.node.find('body/paper')!;
  // Copied first, because `say` resizes this same paper node.
  const { width, height } = paper;
  bubble.say('你好'.repeat(12));
  expect(paper.width).toBeGreaterThan(Math.max(width, bubble.label.node.width));
  expect(paper.height).toBeGreaterThan(height);
});

test('lines by chance never repeat, unless there is only one', () => {
  const said = Array.from({ length: 40 }, () => {
    bubble.sayAny(['a', 'b', 'c']);
    return bubble.label.text;
  });
  expect(new Set(said).size).toBe(3);
  expect(said.filter((line, i) => line === said[i - 1])).toEqual([]);
  // With index 0 already picked no other index is left, so the choice falls back to 0.
  bubble.sayAny(['d']);
  bubble.sayAny(['d']);
  expect(bubble.label.text).toBe('d');
});

test('a new line stays, though the time of the old one runs out', () => {
  // The second `say` must unschedule the hiding due after 1 second, or the text would be empty
  // after 2.
  bubble.say('a', 1);
  bubble.say('b');
  stage.run(2);
  expect(bubble.label.text).toBe('b');
});
