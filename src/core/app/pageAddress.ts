/** One value of the page's address, from its query or from the part after "#". */
export function getQueryString(name: string, query?: string): string | null {
  const { search = '', hash = '' } = globalThis.location ?? {};
  const text = query ?? (search.slice(1) || hash.split('?')[1]) ?? '';
  const pair = text.split('&').find((one) => one.startsWith(`${name}=`));
  return pair === undefined ? null : decoded(pair.slice(name.length + 1));
}

function decoded(text: string): string {
  const signs = text.replace(/%u([0-9a-f]{4})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)));
  try {
    return decodeURIComponent(signs);
  } catch {
    return signs;
  }
}
