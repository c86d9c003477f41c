/*
 * Plays the rules without a scene, so that the maker can try many games fast. One half tells which
 * screws are in reach for a given set left, the other keeps count of boxes and slots.
 */
import { hangingTurn } from '../common/plates/drafting';
import { depthIn, platesOf, pointOf, turned } from '../common/plates/plates';
import type { JamLevel } from './ScrewJamEvent';

export type Layout = Pick<JamLevel, 'picture' | 'screws'>;

/** Answers which of the screws that are left can be tapped with ease, once every plate hangs still. */
export function sight({ picture, screws }: Layout): (left: readonly number[]) => number[] {
  const plates = platesOf(picture);
  // Lists the screws behind plate i that it hides. The negative limit counts those just outside
  // the edge too, with a wider margin for a plate that hangs turned.
  const coveredBy = (i: number, pin?: number[]) => {
    const { outline } = plates[i];
    const hung = pin ? outline.map((p) => turned(p, hangingTurn(plates[i], pointOf(pin)), pointOf(pin))) : outline;
    return screws.flatMap((screw, s) => (screw[2] < i && depthIn(hung, pointOf(screw)) > (pin ? -40 : -18) ? [s] : []));
  };
  const standing = plates.map((_, i) => coveredBy(i));
  // A plate that had one screw from the start doesn't turn, so its drawn pose counts.
  const hanging = screws.map((screw) =>
    screws.some((other) => other !== screw && other[2] === screw[2]) ? coveredBy(screw[2], screw) : standing[screw[2]],
  );
  return (left) => {
    const covered = plates.flatMap((_, i) => {
      const pins = left.filter((s) => screws[s][2] === i);
      return pins.length > 1 ? standing[i] : pins.length ? hanging[pins[0]] : [];
    });
    return left.filter((s) => !covered.includes(s));
  };
}

/** Boxes and slots for a player who lets everything come to rest between two taps. */
export class Bench {
  box = 0;
  slots: number[] = [];
  private inBox = 0;

  constructor(private readonly boxes: JamLevel['boxes']) {}

  get colour(): number | undefined {
    return this.boxes[this.box]?.[0];
  }
  get isLost(): boolean {
    return this.slots.length >= 5;
  }

  take(colour: number): void {
    this.slots.push(colour);
    // A box that leaves may be followed by one that parked screws fit. With two of colour 2
    // parked, the last screw for box 1 also fills a next box that wants two of colour 2. After the
    // last box the colour is undefined and the loop ends.
    for (let at = this.slots.indexOf(this.colour!); at >= 0; at = this.slots.indexOf(this.colour!)) {
      this.slots.splice(at, 1);
      if (++this.inBox < this.boxes[this.box][1]) continue;
      this.box++;
      this.inBox = 0;
    }
  }
}
