/** A sound, made from a recipe. Rules may read `seconds`; only the view asks for the samples. */
export interface Clip {
  readonly name: string;
  readonly kind: 'effect' | 'music';
  readonly seconds: number;
  /** Mono samples from −1 to 1. Pure: the same clip gives the same samples, in a browser, a worker and Node.js. */
  render(sampleRate: number): Float32Array;
}
