export const fontFamily = 'Letters';

/** Must be done before the first letters are painted: they would keep the substitute's shapes for good. */
export async function loadFont(url: string): Promise<void> {
  const face = new FontFace(fontFamily, `url(${JSON.stringify(url)})`);
  document.fonts.add(await face.load());
}
