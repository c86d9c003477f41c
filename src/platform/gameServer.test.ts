/*
 * Tests the server calls, the SDK start and the ad reports with real HTTP requests to a small
 * server on this machine. Each test sets the reply in `maker`, makes calls and compares what
 * `maker.asked` noted. The objects under test are shared singletons, so `beforeEach` points them
 * at the local server and empties the storage. It does not reset everything: thresholds and
 * `Platform.host` last from one test to the next.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { ServerStorageSystem } from '../core/save/ServerStorageSystem';
import { StorageData } from '../core/save/StorageData';
import { TimeSystem } from '../core/services/TimeSystem';
import { device, memoryStorage } from '../engine';
import { AdPushSystem } from './AdPushSystem';
import { GameServer } from './GameServer';
import { HttpSystem } from './HttpSystem';
import { Platform } from './Platform';
import { QuonSDKMgr } from './QuonSDKMgr';
import { ReportSystem } from './ReportSystem';
import { SDKMgrBase, SDKModelBase, TTSDKModel } from './SDKModel';

/** Answers everybody alike, and notes what it was asked. */
const maker = { status: 200, body: '{}', asked: [] as string[] };
let server: Server;
let address = '';

beforeAll(async () => {
  server = createServer((request, response) => {
    let body = '';
    request.on('data', (part) => {
      body += part;
    });
    request.on('end', () => {
      // An empty body adds nothing, so a GET is noted as "GET /x" and a POST as "POST /last
      // {...}".
      maker.asked.push(`${request.method} ${request.url}${body && ` ${body}`}`);
      response.statusCode = maker.status;
      response.end(maker.body);
    });
  });
  // Port 0 lets the system pick a free one, so the address is known only after listening has
  // begun.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => void server.close());

beforeEach(() => {
  // Restoring comes first, or it would undo the console spies set on the next line.
  vi.restoreAllMocks();
  for (const output of ['log', 'info', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  device.storage = memoryStorage();
  TimeSystem.clear();
  StorageData.init();
  Object.assign(maker, { status: 200, body: '{}', asked: [] });
  Object.assign(GameServer, { httpRoot: address, serVersion: '1.0.2', openId: 'me' });
  // Without `localData` the ad reports stay idle until a test calls `init`.
  Object.assign(AdPushSystem, { httpsAdress: `${address}/`, localData: undefined });
});

/**
 * Waits until the callback has run, then returns the arguments of its calls.
 */
const answered = async (heard: ReturnType<typeof vi.fn>) => {
  await vi.waitFor(() => expect(heard).toHaveBeenCalled());
  return heard.mock.calls;
};

test.each<[string, (done: (answer?: unknown) => void) => void, string]>([
  ['login', (done) => GameServer.login(done, 'a b'), 'login?gameId=982&openId=me&channel_id=a%20b&version=1.0.2'],
  ['blocked regions', (done) => GameServer.isPinBi(done), 'isPinbi?gameId=982&version=1.0.2'],
  ['user id', (done) => GameServer.getWxOpenId('x&y=1', done), 'getopenid?gameId=982&code=x%26y%3D1&version=1.0.2'],
  ['ad rate', (done) => GameServer.ovClickAd('7', done), 'ovrate?gameId=982&adid=7&type=click&version=1.0.2'],
  ['no value', (done) => GameServer.httpGet('admin/api/x', { a: null, b: 0, c: '' }, done), 'x?gameId=982&b=0&c='],
])('the game server is asked for %s', async (_name, ask, path) => {
  const heard = vi.fn();
  ask(heard);
  await answered(heard);
  expect(maker.asked).toEqual([`GET /admin/api/${path}`]);
});

// Each row holds the status, the body, and the arguments expected from `GameServer` and from
// `HttpSystem`. `[]` means a call without arguments, undefined means no call at all.
test.each([
  [399, '{"a":1}', [{ a: 1 }], [{ a: 1 }]],
  [400, '{"a":1}', [], [false]],
  [500, '', [], [false]],
  [200, '', undefined, [false]],
  [200, 'no JSON', undefined, undefined],
])('an answer of status %i with "%s"', async (status, body, fromServer, fromHttp) => {
  Object.assign(maker, { status, body });
  const [first, second, last] = [vi.fn(), vi.fn(), vi.fn()];
  GameServer.isPinBi(first);
  HttpSystem.Get(`${address}/x`, { a: null }, second);
  // The server reads `maker` when a request ends, so both must have arrived before the reply is
  // changed below.
  await vi.waitFor(() => expect(maker.asked).toHaveLength(2));
  Object.assign(maker, { status: 200, body: '{}' });
  // A callback that must stay silent cannot be awaited. This last request stands in for that wait:
  // its answer comes after the earlier two were served.
  HttpSystem.Post(`${address}/last`, { score: 3 }, last);
  await answered(last);
  expect(first.mock.calls).toEqual(fromServer ? [fromServer] : []);
  expect(second.mock.calls).toEqual(fromHttp ? [fromHttp] : []);
  expect(maker.asked.slice(1)).toEqual(['GET /x?a=null', 'POST /last {"score":3}']);
});

test('a login code stays out of the logs', async () => {
  // A failure makes `GameServer` log the address through `console.error` as well, so both outputs
  // are searched.
  Object.assign(maker, { status: 500 });
  const heard = vi.fn();
  GameServer.getWxOpenId('secret', heard);
  ServerStorageSystem.Get('admin/api/getopenid2', { gameId: 982, code: 'secret' }, heard);
  await vi.waitFor(() => expect(heard).toHaveBeenCalledTimes(2));
  const written = [console.log, console.error].flatMap((output) => vi.mocked(output).mock.calls);
  expect(JSON.stringify(written)).not.toContain('secret');
});

test('tuning values change thresholds and menus; nonsense changes nothing', async () => {
  const rates = [
    { key: 'ecpm', rate: '30' },
    { key: 'ipu', rate: 'many' },
    { key: 'ipu', rate: -2 },
    { key: 'huichuan', rate: '40' },
    null,
    { key: 'game', rate: { toString: 1 } },
    { key: 'game', rate: 'a,b' },
    { key: 'huichuan', rate: 0 },
    { key: 'pingbilebel', rate: 1 },
  ];
  const [heard, failed] = [vi.fn(), vi.fn()];
  maker.body = JSON.stringify({ rateJson: JSON.stringify(rates) });
  GameServer.getPingbiLevel(heard, failed);
  await answered(heard);
  // Only "30" gets through. "many" is no number, -2 is below 0, "40" is above the 1 that
  // `huichuan` allows, and its rate of 0 is skipped as falsy.
  expect([AdPushSystem.serverEcpm, AdPushSystem.serverIpu, AdPushSystem.serverHuichuan]).toEqual([30, 1, 1]);
  expect([GameServer.gameName, GameServer.isOpenNewYear, GameServer.getAdRate('ecpm')]).toEqual([
    ['a', 'b'],
    false,
    '30',
  ]);
  // The inner text parses to null instead of a list, so `failed` runs and `heard` stays at one
  // call.
  maker.body = '{"rateJson":"null"}';
  GameServer.getPingbiLevel(heard, failed);
  await answered(failed);
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a device keeps its id, and the first SDK stays', () => {
  const ready = vi.fn();
  const config = { GameId: '982', APIVersion: '2', AppID: '', VideoAdPos: '' };
  const [manager, model] = [new SDKMgrBase(), new SDKModelBase()];
  // The blocked flag is cleared before `onReady` runs, so `ready` is given false.
  manager.init(model, config, () => ready(model.isPingbi));
  const { openId } = GameServer;
  const other = new SDKModelBase();
  // Starts the first model again with the first configuration. The version stays "2", `other` is
  // never started and keeps its initial true, and `ready` runs a second time without arguments.
  manager.init(other, { ...config, APIVersion: '3' }, ready);
  // Thirteen digits of milliseconds and at least one random digit make 14 or more.
  expect(openId).toMatch(/^\d{14,}$/);
  expect([GameServer.openId, GameServer.serVersion, other.isPingbi, TTSDKModel.inst.ssk]).toEqual([
    openId,
    '2',
    true,
    false,
  ]);
  expect(ready.mock.calls).toEqual([[false], []]);
});

describe('reports to advertisers', () => {
  const launch = (query: Record<string, string>) => {
    // Spreading an undefined host adds nothing, so this also works for the first launch.
    Platform.host = { ...Platform.host!, launchQuery: () => query };
    AdPushSystem.init();
  };
  const stored = () => JSON.parse(device.storage.get('localStorageAdPush') ?? '{}').adPushMap;

  test('in a browser nothing is read, kept or sent, however long one plays', async () => {
    const fetched = vi.spyOn(globalThis, 'fetch');
    launch({ clickid: 'c' });
    AdPushSystem.showVideo();
    AdPushSystem.watchVideoEnd(true);
    QuonSDKMgr.showVideo(() => {});
    ReportSystem.reportGameStart();
    ReportSystem.reportGameEnd();
    StorageData.getCurrPlayerData().openId = '';
    // Each round plays one second for both systems, 1300 in all, far beyond the 60 after which a
    // scheduled question for costs would go out.
    for (let second = 0; second < 1300; second++) {
      TimeSystem.update(0.5);
      TimeSystem.update(0.5);
      for (let i = 0; i < 10; i++) ServerStorageSystem.update(0.1);
    }
    expect([fetched.mock.calls, stored()]).toEqual([[], undefined]);
  });

  test('a click is reported once, and again when the videos have earned enough', async () => {
    // Without this getter mock `init` returns at once and nothing is sent.
    vi.spyOn(AdPushSystem, 'isTTPlatform', 'get').mockReturnValue(true);
    launch({ clickid: 'c', ecpm: '20', ipu: '2' });
    // The stored click "c" stays and is already marked as reported, so this launch adds no
    // request.
    launch({ clickid: 'other' });
    await vi.waitFor(() => expect(maker.asked).toHaveLength(1));
    expect(maker.asked[0]).toMatch(/^GET \/sendBytedanceActiveEvent\?clickid=c&time=\d+$/);
    // Costs are asked for only when the record has an open id.
    AdPushSystem.localData!.openId = 'me';
    const earned = (...costs: [string, unknown][]) =>
      JSON.stringify({ data: { records: costs.map(([event_time, cost]) => ({ event_time, cost })) } });
    // Plays one video and lets 121 half seconds pass, just over the delay of 60. `requests` is 1
    // when only the costs are asked for and 2 when a report follows.
    const poll = async (body: string, requests: number) => {
      Object.assign(maker, { body, asked: [] });
      AdPushSystem.showVideo();
      AdPushSystem.watchVideoEnd(true);
      for (let i = 0; i < 121; i++) TimeSystem.update(0.5);
      await vi.waitFor(() => expect(maker.asked).toHaveLength(requests));
    };
    // One good view, one poor one, one that was counted before, one broken.
    await poll(earned(['2026-01-01 10:00', 2500], ['2026-01-01 10:01', 100], ['2026-01-01 10:00', 9000], ['x', 1]), 1);
    // 2000 / 100 is 20, exactly the bar from the launch, so this is the second fitting view and
    // meets the ipu bar of 2.
    await poll(earned(['2026-01-01 10:02', 2000]), 2);
    // The three counted costs average to about 15.33, and ipu is 2 because `showVideo` ran twice.
    expect(maker.asked[1]).toMatch(/^GET \/sendBytedanceEcpmEvent\?gameid=982&clickid=c&time=\d+&ecpm=15\.3\d*&ipu=2$/);
    expect(stored()).toMatchObject({ clickid: 'c', fitNum: 2, sumAdNum: 3 });
  });
});
