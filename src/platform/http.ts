import { callBack } from '../engine';

/** The body of a good answer, or the status of a failed request; 0 when none came. */
export type Reply = { ok: true; text: string } | { ok: false; status: number };

/** Sends one request. The answer comes later, once. */
export function request(url: string, init: RequestInit, done: (reply: Reply) => void): void {
  const send = async (): Promise<Reply> => {
    try {
      const response = await fetch(url, init);
      const { status } = response;
      return status >= 200 && status < 400 ? { ok: true, text: await response.text() } : { ok: false, status };
    } catch {
      return { ok: false, status: 0 };
    }
  };
  void send().then((reply) => callBack(undefined, done, reply));
}

/** Undefined when the text is no JSON. */
export function parseJson(text: string): { value: unknown } | undefined {
  try {
    return { value: JSON.parse(text) };
  } catch {
    return undefined;
  }
}

/** An address as logs may show it: a login code opens the player's account. */
export const forLog = (address: string): string => address.replace(/([?&]code=)[^&]*/, '$1***');

/** Signs that would end a value are encoded; all else goes as it was written. */
export const inAddress = (value: unknown): string => String(value).replace(/[&=#?+\s]/g, encodeURIComponent);
