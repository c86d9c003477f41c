/*
 * Checks what each answer to the account question does to the stored progress, the host and the
 * program, including a host whose calls throw.
 */
import { expect, test, vi } from 'vitest';
import { program } from '../../core/app/program';
import { device, instantiate, stage } from '../../engine';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { GAME_TYPE } from '../data/My_Data';
import { tap, tryClassic } from '../trial';
import { logoutPrefab } from './logoutPrompt';

const fail = () => {
  throw new Error('not today');
};

// Each row gives the key, what stays stored, the calls of each host method, how the host behaves,
// and the restarts. In the last row `exit` throws, so the restart takes its place.
test.each([
  ['btn_Yes', undefined, 1, undefined, 0],
  ['btn_No', 'level 80', 0, undefined, 0],
  ['btn_Yes', undefined, 1, fail, 1],
])('deleting the account, %s: what stays is %s', (key, stays, calls, deed, restarts) => {
  const restart = vi.spyOn(program, 'restart').mockClear();
  tryClassic(GAME_TYPE.KouSuan, 'none', {});
  // Held on to because deleting swaps `device.storage` for another; the late save below must not
  // show up in this one.
  const kept = device.storage;
  kept.set('playerData', 'level 80');
  const host = { deleteAccount: vi.fn(deed), exit: vi.fn(deed) };
  Ad_Mgr.Instance.Host = host;
  stage.root.add(Object.assign(instantiate(logoutPrefab), { x: 375, y: 667 }));
  stage.run(0.5);
  tap(key);
  // A last save of the program that is ending.
  device.storage.set('playerData', 'level 80');
  expect(kept.get('playerData')).toBe(stays);
  expect([host.deleteAccount.mock.calls.length, host.exit.mock.calls.length]).toEqual([calls, calls]);
  expect(restart).toHaveBeenCalledTimes(restarts);
});
