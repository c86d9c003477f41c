/*
 * Runs cloud saves against a local HTTP server and checks which side wins when the local record
 * and the cloud copy differ in version. A test sets `cloud.copy` and `cloud.errcode` to choose the
 * answers, starts a transfer and waits until `cloud.asked`, `cloud.stored` or the record shows the
 * outcome. The server, the record and `serverDataVersion` live on between tests, so a test first
 * sets the values that it depends on.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { device, memoryStorage } from '../../engine';
import { GameServer } from '../../platform/GameServer';
import { Platform } from '../../platform/Platform';
import { Base64Helper } from './Base64Helper';
import { ServerStorageSystem } from './ServerStorageSystem';
import { StorageData } from './StorageData';

/** A game server with one copy; it notes what it was asked. */
const cloud = { copy: '', asked: [] as string[], stored: undefined as { version: number } | undefined, errcode: 0 };
let server: Server;

/**
 * On the wire a record is JSON, then Base64, then percent-encoded; `decoded` has to undo these
 * steps in the opposite order.
 */
const encoded = (record: unknown) => encodeURIComponent(Base64Helper.encode(JSON.stringify(record)));
const decoded = (text: string) => JSON.parse(Base64Helper.decode(decodeURIComponent(text)));

beforeAll(async () => {
  server = createServer((request, response) => {
    let body = '';
    request.on('data', (part) => {
      body += part;
    });
    request.on('end', () => {
      const path = request.url!;
      cloud.asked.push(path.split('?')[0].split('/').at(-1)!);
      // An id is given only if the login code `a&b` arrives as `a%26b`; sent raw, the ampersand
      // would end the parameter.
      if (path.includes('getopenid2'))
        response.end(JSON.stringify({ openid: path.endsWith('code=a%26b') ? 'me' : '' }));
      else if (path.includes('get_cloud')) {
        if (cloud.copy === 'down') response.statusCode = 500;
        response.end(JSON.stringify({ data: cloud.copy }));
      } else {
        // Noted before the answer is chosen, so a refused upload shows up in `cloud.stored` too.
        cloud.stored = decoded(JSON.parse(body).user_data);
        response.end(JSON.stringify(cloud.errcode ? { errcode: cloud.errcode } : { ok: 1 }));
      }
    });
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  GameServer.httpRoot = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  for (const output of ['log', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  device.storage = memoryStorage();
  StorageData.init();
});
afterAll(() => void server.close());

/**
 * The power of 77 tells a downloaded copy from the local record, which enters a row with 5. The
 * rows wrap this call in a function, since the table is built before `beforeAll` has loaded a
 * record.
 */
const copyOf = (version: number) => encoded({ ...StorageData.getCurrPlayerData(), powerCount: 77, version });

// In the row `equal`, 14 rises to 15 and meets a copy of 15, so nothing is sent; 15 rises to 16,
// which is newer and goes up. A copy of 40 beats 13, but is taken over only where the download is
// allowed.
test.each([
  // The comparison itself raises the local version by one.
  ['equal before the comparison', 15, () => copyOf(15), false, { local: 16, sent: 16 }],
  ['equal', 14, () => copyOf(15), false, { local: 15 }],
  ['no copy yet', 4, () => '', true, { local: 10, sent: 10 }],
  ['a newer copy at the start', 12, () => copyOf(40), true, { local: 41, power: 77 }],
  ['a newer copy later', 12, () => copyOf(40), false, { local: 13 }],
  ['a damaged copy', 20, () => '%%%', true, { local: 21, sent: 21 }],
  ['a copy that is no record', 20, () => encoded([1]), true, { local: 21, sent: 21 }],
  ['a server that fails', 30, () => 'down', true, { local: 31, sent: 31 }],
])('the newer save wins: %s', async (_name, version, copy, allowDownload, expected) => {
  const record = StorageData.getCurrPlayerData();
  Object.assign(record, { version, openId: 'me', powerCount: 5 });
  Object.assign(cloud, { copy: copy(), asked: [], stored: undefined });
  ServerStorageSystem.serverDataVersion = 0;
  ServerStorageSystem.checkUpdateOrUploadData(allowDownload);
  const requests = 'sent' in expected ? 2 : 1;
  await vi.waitFor(() => expect(cloud.asked).toHaveLength(requests));
  // A request is noted before its answer reaches the game, so the record may change a little later
  // and needs a wait of its own.
  await vi.waitFor(() => {
    const { version: local, powerCount } = StorageData.getCurrPlayerData();
    expect({ local, sent: cloud.stored?.version, power: powerCount }).toEqual({
      power: 5,
      sent: undefined,
      ...expected,
    });
  });
  // An answer that is still on its way would reach the next test.
  if ('sent' in expected) await vi.waitFor(() => expect(ServerStorageSystem.serverDataVersion).toBe(expected.sent));
});

test('a refused upload is tried again', async () => {
  Object.assign(StorageData.getCurrPlayerData(), { version: 50, openId: 'me' });
  ServerStorageSystem.serverDataVersion = 0;
  // An answer with an errcode leaves the known server version at 0, and version 50 is sent once
  // more; the accepted upload raises it to 50.
  for (const [errcode, answer, known] of [
    [3, { errcode: 3 }, 0],
    [0, { ok: 1 }, 50],
  ] as const) {
    Object.assign(cloud, { errcode, stored: undefined });
    // Calls from the round before must not satisfy the wait below.
    vi.mocked(console.log).mockClear();
    ServerStorageSystem.uploadPlayerData();
    await vi.waitFor(() => expect(console.log).toHaveBeenCalledWith('更新服务器用户数据上传返回:', answer));
    expect([cloud.stored, ServerStorageSystem.serverDataVersion]).toEqual([
      expect.objectContaining({ version: 50 }),
      known,
    ]);
  }
});

test('a mini-game platform logs in, keeps the save in a file and sends it', async () => {
  const path = 'ttfile://user/982Data';
  // The file breaks off in the middle of its JSON, so the start has to put it aside and build a
  // new record.
  const files = new Map([[path, '{"powerCount":']]);
  vi.spyOn(Platform, 'isMiniPlatform').mockReturnValue(true);
  Platform.host = {
    readText: (path) => files.get(path) ?? fail(),
    writeText: (path, text, done) => {
      files.set(path, text);
      done();
    },
    login: (done) => done({ code: 'a&b', anonymousCode: '' }),
  };
  Object.assign(cloud, { copy: '', asked: [], stored: undefined });
  ServerStorageSystem.serverDataVersion = 0;
  StorageData.init();
  await vi.waitFor(() => expect(cloud.stored).toMatchObject({ openId: 'me', version: 10 }));
  expect(cloud.asked).toEqual(['getopenid2', 'get_cloud_user_data', 'save_cloud_user_data']);
  expect(JSON.parse(files.get(path)!)).toMatchObject({ openId: 'me' });
  expect(files.get(`${path}.damaged`)).toBe('{"powerCount":');
});

const fail = (): never => {
  throw new Error('no such file');
};
