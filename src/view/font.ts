/** Where the font files lie. */
export interface FontUrl {
  readonly latin: string;
  readonly chinese: string;
  /** The characters that the start can do without; empty where there are none. */
  readonly later: string;
}

/** A letter comes from the first of these that has it. */
export const fontFamily = 'Latin, Letters, LaterLetters';

let loaded = 0;
/** How many font files have arrived: what was painted before the last one may have the substitute's shapes. */
export const fontsLoaded = (): number => loaded;

async function load(family: string, url: string): Promise<void> {
  document.fonts.add(await new FontFace(family, `url(${JSON.stringify(url)})`).load());
  loaded++;
}

/** What must be there before the first letters are painted. */
export async function loadFont({ latin, chinese }: FontUrl): Promise<void> {
  await Promise.all([load('Latin', latin), load('Letters', chinese)]);
}

export async function loadLaterFont({ later }: FontUrl): Promise<void> {
  if (later) await load('LaterLetters', later);
}
