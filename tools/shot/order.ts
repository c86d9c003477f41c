/**
 * Turns the command line of a picture into one Order. A word without two dashes is the picture
 * file if it ends in `.png`, otherwise the query; a word with them takes the next word as its
 * numbers. The defaults stand until a word replaces them, and a later word wins over an earlier
 * one. Only taps and drags gather, in one list that keeps their order.
 */
const usage = 'npm run shot -- "?query" out.png [--wait s] [--tap x,y] [--drag x,y:x,y] [--size 390x844] [--ratio 2]';

interface Order {
  query: string;
  file: string;
  wait: number;
  size: [number, number];
  ratio: number;
  acts: number[][];
}

/** What the words of `npm run shot` ask for. */
export function readOrder(args: readonly string[]): Order {
  const order: Order = { query: '', file: 'shot.png', wait: 1, size: [390, 844], ratio: 2, acts: [] };
  for (let i = 0; i < args.length; i++) {
    const word = args[i];
    if (!word.startsWith('--')) {
      if (word.endsWith('.png')) order.file = word;
      else order.query = word;
      continue;
    }
    // The usage text is also the list of known options: `--tap` passes because `[--tap ` stands in
    // it.
    if (!usage.includes(`[${word} `)) throw new Error(`What is ${word}? Use: ${usage}`);
    // Nothing at all would pass for a 0.
    const numbers = (args[++i] ?? '').split(/[,:x]/).map((part) => (part ? Number(part) : Number.NaN));
    // One part that is no number makes the count 0, which each branch below refuses: `390x` gives
    // 390 and NaN.
    const count = numbers.some(Number.isNaN) ? 0 : numbers.length;
    if (word === '--wait' && count) order.wait = numbers[0];
    else if (word === '--ratio' && count) order.ratio = numbers[0];
    else if (word === '--size' && count === 2) order.size = [numbers[0], numbers[1]];
    else if ((word === '--tap' && count === 2) || (word === '--drag' && count >= 4)) order.acts.push(numbers);
    else throw new Error(`${word} needs numbers. Use: ${usage}`);
  }
  return order;
}
