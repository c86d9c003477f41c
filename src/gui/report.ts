import { runtime } from '../engine/runtime';

/** A fault in a window's content: ends a test, is only logged in play. */
export function report(message: string): void {
  runtime.onError(new Error(message));
}
