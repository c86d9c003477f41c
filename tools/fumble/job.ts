/** One run from the program's start. Without levels it stays with the menus and what they lead to. */
export interface Job {
  /** A kind's number, or "menu". */
  kind: string;
  seed: number;
  levels: number[];
  rounds: number;
  /** How long the fingers stay at a level, and then at whatever follows it. */
  seconds: number;
  /** By `Count`; shared with the lead, who sees by the steps that the run still moves. */
  counts: Int32Array;
}

export enum Count {
  touches,
  steps,
  /** Levels that the fingers had to themselves. */
  tried,
  won,
}

export const newCounts = () => new Int32Array(new SharedArrayBuffer(4 * Int32Array.BYTES_PER_ELEMENT));

export interface Fault {
  sort: 'error' | 'freeze' | 'lost';
  text: string;
  /** Enough to meet it again. */
  where: string;
}

export const placeIn = ({ kind, seed, counts }: Job) => `${kind} SEED=${seed} step ${counts[Count.steps]}`;
