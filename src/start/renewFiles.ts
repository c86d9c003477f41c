/**
 * Before the page comes anew: a host or a proxy may once have sent a web page in place of a file, or that there is none, and
 * the browser keeps that for as long as it was told. Such files are fetched again, for five seconds at most. All others stay
 * untouched, since the browser would forget those that a slow server doesn't confirm in time.
 *
 * The page's own script calls it too, where the program doesn't arrive. `vite.config.ts` puts it there as text, so it uses
 * nothing from outside, and only what old browsers know.
 */
export function renewFiles(): Promise<unknown> {
  const folder = new URL('assets/', location.href).href;
  const fetched = performance.getEntriesByType('resource').map(({ name }) => name);
  // A file that didn't come is listed once for each try.
  const files = new Set(fetched.filter((name) => name.startsWith(folder)));
  const limit = new AbortController();
  setTimeout(() => limit.abort(), 5000);
  const { signal } = limit;
  const renew = async (name: string) => {
    const kept = await fetch(name, { cache: 'force-cache', signal });
    if (!kept.ok || kept.headers.get('content-type')?.includes('html'))
      await (await fetch(name, { cache: 'reload', signal })).blob();
  };
  return Promise.allSettled([...files].map(renew));
}
