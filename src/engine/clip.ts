/** A sound, made from a recipe. Rules may read `seconds`; only the view asks for the samples. */
export interface Clip {
  readonly name: string;
  readonly kind: 'effect' | 'music';
  readonly seconds: number;
  /** Its end runs into its start. */
  readonly loops?: boolean;
  /** Seconds of each phrase of a tune that goes on where it was stopped. */
  readonly phrase?: number;
  /** It sounds a step higher each time that it soon follows the last one. */
  readonly climbs?: boolean;
  /** By which a worker makes the same clip; what has none can only be made here. */
  readonly order?: readonly unknown[];
  /** Mono samples from −1 to 1. Pure: the same clip gives the same samples, in a browser, a worker and Node.js. */
  render(sampleRate: number): Float32Array | Promise<Float32Array>;
}

/** A sound that is made at once. */
export interface ReadyClip extends Clip {
  render(sampleRate: number): Float32Array;
}
