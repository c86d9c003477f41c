/** Base64 of a text's UTF-8 bytes. */
export const Base64Helper = {
  encode(text: string): string {
    const bytes = new TextEncoder().encode(text);
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  },
  /** An empty text when it can't be decoded. */
  decode(text: string): string {
    try {
      const bytes = Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));
      return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
    } catch {
      return '';
    }
  },
};
