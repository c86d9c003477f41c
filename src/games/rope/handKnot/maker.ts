/*
 * Holds the drafts of the six knot levels and passes them to the shared layout maker. In each
 * weave every letter occurs twice, and there are as many letters as colours: `cbaabc` has three of
 * both.
 */
import { layTangles, type TangleDraft } from '../common/loops/layTangle';

const drafts: readonly TangleDraft[] = [
  {
    idea: 'the loop that passes through the other goes first',
    colours: ['berry', 'sun', 'sky'],
    weave: 'cbaabc',
    face: [0, 170],
  },
  { idea: 'two loops hold one', colours: ['leaf', 'grape', 'orange', 'sky'], weave: 'dcaabbcd', face: [0, 90] },
  { idea: 'a chain of five', colours: ['grape', 'sun', 'berry', 'sky', 'leaf'], weave: 'edcbaabcde', face: [0, 110] },
  {
    idea: 'two chains, one on top of the other',
    colours: ['sky', 'orange', 'pink', 'leaf', 'grape', 'sun'],
    weave: 'cbaabcfeddef',
    face: [0, 250],
  },
  {
    idea: 'two chains end in one loop',
    colours: ['sun', 'leaf', 'berry', 'sky', 'pink', 'grape'],
    weave: 'febaabdccdef',
    face: [0, 60],
  },
  {
    idea: 'a chain of seven',
    colours: ['orange', 'sky', 'pink', 'leaf', 'grape', 'sun', 'berry'],
    weave: 'gfedcbaabcdefg',
    face: [0, 280],
  },
];

/**
 * The first number must agree with the one that the level builder subtracts to choose a scene.
 */
export const make = () => layTangles(210401, drafts, { clear: 86, head: 108 });
