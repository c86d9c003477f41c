/*
 * Plays through the sign-in prompt with a fake host that refuses twice and then accepts. The
 * prompt must outlast both a tap on exit and a failed sign-in, and go once the host says yes.
 */
import { expect, test, vi } from 'vitest';
import { node, stage } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { huawei_Ad } from '../Ad/huawei_Ad';
import { GAME_TYPE } from '../data/My_Data';
import { seen, tap, tryClassic } from '../trial';
import { loginPrefab } from './loginPrompt';

test('a player who is not signed in is asked until he is', () => {
  tryClassic(GAME_TYPE.KouSuan, 'none', {});
  // One answer for each call of `login`: the first is used up by `init_Ad`, the others by the two
  // taps on `btn_Login`.
  const answers = [false, false, true];
  const host = { login: vi.fn((answer: (ok: boolean) => void) => answer(answers.shift()!)), exit: vi.fn() };
  const middle = node('Scene', { x: 375, y: 667 });
  stage.root.add(middle);
  Object.assign(Ad_Mgr.Instance, { Host: host, _Top_Node: undefined, _Cur_Node: middle });
  const layer = huawei_Ad.Instance;
  layer.host = host;
  layer.ad_Data.Login_Prefab = loginPrefab;
  const prompts = () => {
    stage.run(0.5);
    return seen('Huawei_Login').length;
  };
  layer.init_Ad();
  expect(prompts()).toBe(1);
  tap('btn_Exit');
  // The fake `exit` ends nothing, so the prompt must still be there.
  expect([prompts(), host.exit.mock.calls.length]).toEqual([1, 1]);
  tap('btn_Login');
  expect(prompts()).toBe(1);
  tap('btn_Login');
  expect([prompts(), host.login.mock.calls.length]).toEqual([0, 3]);
});
