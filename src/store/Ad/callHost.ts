// Kept from before the game silences the console.
const tell = console.error;

/**
 * Calls the store's program, which is no part of the game: where it fails, at once or by a promise, that is logged and the
 * game goes on.
 */
export function callHost<T>(call: () => T, onFail?: () => void): T | undefined {
  const fail = (error: unknown) => {
    tell("The store's program has failed.", error);
    onFail?.();
  };
  try {
    const answer = call();
    Promise.resolve(answer).catch(fail);
    return answer;
  } catch (error) {
    fail(error);
    return undefined;
  }
}
