/**
 * Asks the server for all files of this page anew, for five seconds at most: a host or a proxy may once have sent something
 * else in place of one, and the browser keeps that for as long as it was told. Those that are right needn't come again.
 *
 * The page's own script calls it too, where the program doesn't arrive. `vite.config.ts` puts it there as text, so it uses
 * nothing from outside, and only what old browsers know.
 */
export function renewFiles(): Promise<unknown> {
  const folder = new URL('assets/', location.href).href;
  const files = performance.getEntriesByType('resource').filter(({ name }) => name.startsWith(folder));
  const limit = new AbortController();
  setTimeout(() => limit.abort(), 5000);
  const renew = ({ name }: PerformanceEntry) =>
    fetch(name, { cache: 'no-cache', signal: limit.signal }).then((answer) => answer.blob());
  return Promise.allSettled(files.map(renew));
}
