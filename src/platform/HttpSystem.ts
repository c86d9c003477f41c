/*
 * Sends GET and POST requests through `request` and lets `answer` settle both, so the two treat
 * replies alike.
 */
import { forLog, inAddress, parseJson, type Reply, request } from './http';

type Done = (answer: unknown) => void;

/** JSON requests to full addresses. A failed one answers with false. */
export const HttpSystem = {
  gameVersion: '1.0.0',

  // Unlike `GameServer.httpGet`, this keeps null values: `{ a: null }` is sent as `a=null`.
  Get(url: string, params: Record<string, unknown> = {}, onDone?: Done): void {
    const query = Object.entries(params).map(([key, value]) => `${key}=${inAddress(value)}`);
    const address = `${url}?${query.join('&')}`;
    console.log(`Get url=${forLog(address)}`);
    request(address, {}, (reply) => answer(reply, onDone));
  },

  Post(url: string, body: Record<string, unknown> = {}, onDone?: Done): void {
    console.log(`Post url=${url}`);
    console.log('Post postContent=', body);
    const headers = { 'Access-Control-Allow-Origin': '*', 'Content-type': 'application/json; charset=utf-8' };
    request(url, { method: 'POST', headers, body: JSON.stringify(body) }, (reply) => {
      if (reply.ok) console.log(reply.text);
      answer(reply, onDone);
    });
  },
};

function answer(reply: Reply, onDone?: Done): void {
  // An empty body counts as a failure even with a good status, so the caller gets false.
  if (reply.ok && reply.text) {
    // An answer that is no JSON reaches nobody.
    const parsed = parseJson(reply.text);
    // `parsed` wraps the value, so a JSON `null` still reaches the caller.
    if (parsed) onDone?.(parsed.value);
    return;
  }
  console.log(reply.ok ? 'HttpSystem 返回数据不存在' : 'HttpSystem 请求失败');
  onDone?.(false);
}
