/*
 * Hands six drafts to layTangles, numbered from 70001. In a weave each letter is a rope, a for the
 * first colour, and stands twice, once for each half. A rope is held while a crossing rope has a
 * half between its two, so baab frees a before b.
 */
import { layTangles, type TangleDraft } from '../common/loops/layTangle';

/** The last three have the colours of the first three, in the same order, with more ropes of each. */
const drafts: readonly TangleDraft[] = [
  {
    idea: 'the rope that passes through the other goes first',
    colours: ['sky', 'berry'],
    weave: 'baab',
    face: [0, 190],
  },
  { idea: 'a chain of three', colours: ['berry', 'leaf', 'sky'], weave: 'cbaabc', face: [0, 130] },
  { idea: 'a chain of four', colours: ['sun', 'sky', 'leaf', 'berry'], weave: 'dcbaabcd', face: [0, 130] },
  { idea: 'two of one colour', colours: ['sky', 'sky', 'berry', 'berry'], weave: 'dcbaabcd', face: [0, 260] },
  {
    idea: 'lying on top holds nothing',
    colours: ['berry', 'berry', 'leaf', 'leaf', 'sky'],
    weave: 'edcaabbcde',
    face: [0, 250],
  },
  {
    idea: 'a chain of six',
    colours: ['sun', 'sky', 'sky', 'leaf', 'leaf', 'berry'],
    weave: 'fedcbaabcdef',
    face: [0, 280],
  },
];

export const make = () => layTangles(70001, drafts, { clear: 100, head: 135 });
